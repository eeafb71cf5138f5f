import { component } from '#views'
import { icon } from '../../art/icons'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { Card } from '../theme/Panel'
import { Body, Heading } from '../theme/texts'

/** What the shop does for the player: one line, and the way there. */
export const ItemMallService = component(
  { width: 604, height: 124 },
  <Card row fill gap={12} padding={[8, 18, 16, 14]}>
    <loader name="loader_icon" width={80} height={80} sample={icon('recycling-symbol', 80)} />
    <column grow={1} gap={2}>
      <Heading name="txt_title" sample={['分解皮肤', 'Break up skins']} height={36} />
      <Body
        name="txt_info"
        sample={['把多余的皮肤换成英雄精髓', 'Turn spare skins into Hero Essence']}
        size={20}
        valign={undefined}
        height={50}
      />
    </column>
    <ButtonSecond name="btn_use" sample={{ title: ['前往', 'Go'] }} width={150} />
  </Card>,
)
