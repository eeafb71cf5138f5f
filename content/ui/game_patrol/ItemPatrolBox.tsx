import { button } from '#views'
import { chestPicture } from '../../art/chests'
import { cell, cellHighlight } from '../../art/frames'
import { ItemPartnerDrop } from '../basic_component/ItemPartnerDrop'
import { popIn } from '../theme/motion'
import { Caption, Count } from '../theme/texts'

/** One kind of patrol box, and how many the player has. Without any it has no colours. */
export const ItemPatrolBox = button(
  {
    width: 186,
    height: 178,
    controllers: { select: ['plain', 'chosen'], owned: ['some', 'none'] },
    transitions: { grow: { auto: 1, page: ['select', 'chosen'], steps: popIn({ child: 'icon' }) } },
  },
  <>
    <image fill src={cell('none')} on={{ select: { chosen: { src: cell('blue') } } }} />
    <loader
      name="icon"
      center="x"
      top={14}
      width={116}
      height={116}
      sample={chestPicture('silver')}
      on={{ owned: { none: { grayed: true } } }}
    />
    <Caption name="title" left={8} right={8} bottom={16} size={24} sample="item_name_610003" />
    <Count name="txt_num" right={12} top={92} width={80} size={28} align="right" sample="x120" />
    <ItemPartnerDrop name="item_partner" left={8} top={8} width={58} height={58} />
    <image fill src={cellHighlight()} show={{ select: 'chosen' }} />
  </>,
)
