import { component } from '#views'
import { cellHighlight } from '../../art/frames'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { CellCount, ClaimedMark, ClaimGlow, ItemSlot, paleWhenClaimed, rewardStates } from '../theme/cells'
import { itemKinds } from '../theme/pages'
import { Note } from '../theme/texts'

/** Reward of a grade or a season. */
export const ItemGradeReward = component(
  {
    width: 108,
    height: 124,
    controllers: {
      state: rewardStates,
      item_type: itemKinds,
      icon_odds: ['plain', 'rune of a big slot'],
      show_icon: ['item cell', 'picture'],
    },
    sample: [
      {},
      { pages: { state: 'can be claimed', show_icon: 'picture' } },
      { pages: { state: 'claimed' } },
    ],
  },
  <column align="center" gap={4}>
    <stack width={theme.cell.size} height={theme.cell.size}>
      <ClaimGlow />
      <ItemSlot on={paleWhenClaimed} show={{ show_icon: 'item cell' }} />
      <loader
        name="loader_icon"
        fill
        sample={icon('wrapped-gift', 92)}
        on={paleWhenClaimed}
        show={{ show_icon: 'picture' }}
      />
      <image fill src={cellHighlight()} show={{ icon_odds: 'rune of a big slot' }} />
      <loader
        name="loader_rune_level"
        right={4}
        top={4}
        width={30}
        height={30}
        show={{ item_type: 'rune' }}
      />
      <CellCount />
      <ClaimedMark />
    </stack>
    <Note
      name="txt_name"
      sample={['钻石', 'Gems']}
      size={20}
      align="center"
      alignSelf="stretch"
      height={28}
    />
  </column>,
)
