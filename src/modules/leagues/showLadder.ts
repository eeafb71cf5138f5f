import { word } from '@/globals/word'
import type { UI_ItemWinLadder } from '@/guicode/viewuicode/basic_component'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { showItem } from '@/modules/panels/drops'
import type { UIList } from '@/uikit/uikit_extension_core/UIList'
import { type LadderStep, StepState } from './winLadder'

/** A step has room for so many cells; on a longer one each stands for several wins. */
const MOST_CELLS = 2

/** A tap on a prize that waits takes it; on any other it tells what it is, by `explain` if that is given. */
export function showLadder(
  list: UIList<UI_ItemWinLadder>,
  steps: readonly LadderStep[],
  wins: number,
  take: (winNum: number) => void,
  explain?: (row: UI_ItemWinLadder, prize: Drop, winNum: number) => void,
): void {
  list.fill(steps, (row, { winNum, startWin, prize, state }) => {
    const cells = Math.min(MOST_CELLS, winNum - startWin)
    const areWon = Array.from(
      { length: cells },
      (_, at) => wins >= startWin + ((at + 1) * (winNum - startWin)) / cells,
    )
    row.name = `step_${winNum}`
    row.c_state.selectedIndex = state
    row.m_txt_win.text = word('league_wins', winNum)
    row.m_list_progress.fill(areWon, (cell, isWon) => cell.c_state.pageIf('won', isWon))
    showItem(row, prize[0], state !== StepState.earned && !explain)
    row.m_click.setClick(row, () =>
      state === StepState.earned ? take(winNum) : explain?.(row, prize[0], winNum),
    )
    if (state === StepState.earned) row.t_shake.play(null, -1)
    else row.t_shake.stop()
  })
}
