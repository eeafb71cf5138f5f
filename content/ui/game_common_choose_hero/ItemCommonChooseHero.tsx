import { button } from '#views'
import { plate } from '../../art/frames'
import { icon } from '../../art/icons'
import { ItemHeroIcon } from '../basic_component/ItemHeroIcon'
import { Caption } from '../theme/texts'

/** A hero of the pickers, in the list or in a slot, with the number of the team that has it. */
export const ItemCommonChooseHero = button(
  {
    width: 108,
    height: 130,
    controllers: { team: ['none', 'numbered'], lock: ['free', 'locked'] },
    sample: [{}, { pages: { team: 'numbered', lock: 'locked' } }],
  },
  <>
    <ItemHeroIcon name="item_hero" center />
    <stack left={0} top={0} width={40} height={38} show={{ team: 'numbered' }}>
      <image fill src={plate('gold')} />
      <Caption name="txt_team" sample="2" size={22} width={32} height={28} margin={[0, 0, 4, 0]} />
    </stack>
    <image right={0} bottom={4} src={icon('locked', 36)} show={{ lock: 'locked' }} />
  </>,
)
