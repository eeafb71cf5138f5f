import { component } from '#views'
import { theme } from '../../theme'
import { PrizeSlot, shakePrize, trackStates } from '../theme/cells'
import { Count } from '../theme/texts'
import { ItemWinCell } from './ItemWinCell'

const reward = { null: 'reward' }

/** Step of a win ladder: a cell for each win, then the reward. Above it is room for the red point. */
export const ItemWinLadder = component(
  {
    width: 154,
    height: 132,
    controllers: {
      state: trackStates,
      end: ['inner step', 'first step', 'last step'],
      null: ['reward', 'no reward'],
    },
    transitions: { shake: shakePrize() },
    sample: [{ pages: { state: 'claimed' } }, { pages: { state: 'can be claimed' } }, {}],
  },
  <>
    {/* The string on which wins and prizes hang. */}
    <graph
      left={-6}
      right={30}
      top={theme.cell.size / 2 + 2}
      height={16}
      color={theme.colours.night}
      opacity={0.75}
    />
    <row left={0} right={0} top={10} gap={4} align="center" height={theme.cell.size}>
      <list
        name="list_progress"
        of={ItemWinCell}
        layout="row"
        scroll={false}
        align="end"
        gap={4}
        grow={1}
        height={28}
        sample={[{ pages: { state: 'won' } }, {}]}
        passThrough
      />
      <PrizeSlot show={reward} />
    </row>
    <Count
      name="txt_win"
      sample="3"
      align="center"
      right={0}
      bottom={0}
      width={theme.cell.size}
      height={30}
      show={reward}
    />
    <graph name="click" fill />
  </>,
)
