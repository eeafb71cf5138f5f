import { button } from '#views'
import { emptyCell } from '../../art/frames'
import { icon } from '../../art/icons'
import { done, mark } from '../../art/marks'
import { theme } from '../../theme'
import { ItemHead } from '../basic_component/ItemHead'
import { Note } from '../theme/texts'

const filled = { state: ['friend', 'can be claimed', 'claimed'] }

/** An invited friend with their most trophies, or the place for one. */
export const ItemDeedFriendSlot = button(
  {
    width: 110,
    height: 146,
    controllers: { state: ['empty', 'friend', 'can be claimed', 'claimed'] },
    sample: [{}, { pages: { state: 'can be claimed' } }],
  },
  <>
    <stack center="x" top={8} width={84} height={84}>
      <image fill src={emptyCell()} show={{ state: 'empty' }} />
      <image src={mark('plus', 48)} show={{ state: 'empty' }} />
      <ItemHead name="item_head" show={filled} />
      <image src={icon('wrapped-gift', 46)} right={-13} top={-10} show={{ state: 'can be claimed' }} />
      <image src={done(36)} right={-12} top={-8} show={{ state: 'claimed' }} />
    </stack>
    <row live left={0} right={0} top={94} height={26} gap={4} justify="center" show={filled}>
      <Note name="txt_place" sample="12" size={18} color={theme.colours.ink} />
      <Note name="txt_name" sample="小火龙勇..." size={18} />
    </row>
    <Note
      name="txt_score"
      sample="2400"
      size={20}
      color={theme.colours.ink}
      align="center"
      left={0}
      right={0}
      top={118}
      height={26}
      show={filled}
    />
  </>,
)
