import { component } from '#views'
import { theme } from '../../theme'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ItemHeroIcon } from '../basic_component/ItemHeroIcon'
import { popIn } from '../theme/motion'
import { Card } from '../theme/Panel'
import { Heading, Sentences } from '../theme/texts'

/** One of the heroes that may be picked next. */
export const ItemArenaOffer = component(
  { width: 200, height: 580, transitions: { show: popIn({ child: 'item_hero' }) } },
  <Card fill align="center" gap={6} padding={[22, 8, 22, 8]}>
    <ItemHeroIcon name="item_hero" />
    <Heading
      name="txt_name"
      sample={['火焰法师', 'Fire mage']}
      size={24}
      align="center"
      width={180}
      height={40}
    />
    <column grow={1}>
      <Sentences
        name="txt_info"
        sample="hero_info_140033"
        size={20}
        lineGap={4}
        color={theme.colours.inkSoft}
        width={184}
        most={290}
      />
    </column>
    <ButtonMain name="btn_pick" title={['选择', 'Pick']} width={170} />
  </Card>,
)
