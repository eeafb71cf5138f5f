import { button } from '#views'
import { emptyCell } from '../../art/frames'
import { icon } from '../../art/icons'
import { done, mark } from '../../art/marks'
import { ItemHead } from '../basic_component/ItemHead'
import { Count, Note } from '../theme/texts'

const filled = { state: ['friend', 'can be claimed', 'claimed'] }

/** An invited friend with their most trophies, or the place for one. */
export const ItemDeedFriendSlot = button(
  {
    width: 110,
    height: 128,
    controllers: { state: ['empty', 'friend', 'can be claimed', 'claimed'] },
    sample: [{}, { pages: { state: 'can be claimed' } }],
  },
  <>
    <stack center="x" top={10} width={84} height={84}>
      <image fill src={emptyCell()} show={{ state: 'empty' }} />
      <image src={mark('plus', 48)} show={{ state: 'empty' }} />
      <ItemHead name="item_head" show={filled} />
      <Count
        name="txt_score"
        sample="2400"
        size={18}
        left={4}
        right={6}
        bottom={6}
        height={24}
        show={filled}
      />
      <Count
        name="txt_place"
        sample="12"
        size={22}
        align={undefined}
        left={8}
        top={5}
        width={40}
        height={30}
        show={filled}
      />
      <image src={icon('wrapped-gift', 46)} right={-13} top={-10} show={{ state: 'can be claimed' }} />
      <image src={done(36)} right={-12} top={-8} show={{ state: 'claimed' }} />
    </stack>
    <Note
      name="txt_name"
      sample="小火龙勇..."
      size={19}
      align="center"
      left={0}
      right={0}
      bottom={0}
      height={28}
      show={filled}
    />
  </>,
)
