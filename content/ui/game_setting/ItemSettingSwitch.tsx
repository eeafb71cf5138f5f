import { button } from '#views'
import { theme } from '../../theme'
import { Card } from '../theme/Panel'
import { Heading } from '../theme/texts'

/** Something that is on or off. */
export const ItemSettingSwitch = button(
  { width: 530, height: 76, press: 0.99, controllers: { state: ['off', 'on'] } },
  <Card row fill padding={[4, 18, 10, 22]}>
    <Heading name="title" sample="setting_assist" size={26} grow={1} height={44} />
    <stack width={92} height={46}>
      <graph fill radius={23} color={theme.tints.grey[1]} show={{ state: 'off' }} />
      <graph fill radius={23} color={theme.tints.green[1]} show={{ state: 'on' }} />
      <graph
        shape="ellipse"
        left={4}
        top={4}
        width={38}
        height={38}
        color={theme.colours.white}
        on={{ state: { on: { move: [46, 0] } } }}
      />
    </stack>
  </Card>,
)
