import { word } from '@/globals/word'
import type { UI_ItemWinStep } from '@/guicode/viewuicode/game_playassemble'
import { winsLabel } from '@/modules/playassemble/kit/showRun'
import { type Explanation, showSteps } from '@/modules/playassemble/kit/showSteps'
import { stepOf } from '@/modules/playassemble/steps'
import type { UIList } from '@/uikit/uikit_extension_core/UIList'
import { type LadderStep, StepState } from './winLadder'

interface WinPrizes {
  readonly m_txt_wins: { text: string | number }
  readonly m_list_prize: UIList<UI_ItemWinStep>
}

/** Fills `WinPrizes`. A tap on a prize that waits takes it; any other tells what it is. */
export function showWinPrizes(
  view: WinPrizes,
  ladder: readonly LadderStep[],
  wins: number,
  take: (winNum: number) => void,
  explanation?: Explanation,
): void {
  const steps = ladder.map(({ winNum, startWin, prize, state }) => ({
    ...stepOf(winNum, prize, wins, state === StepState.taken),
    progress: (wins - startWin) / (winNum - startWin),
  }))
  view.m_txt_wins.text = word('league_wins', wins)
  showSteps(view.m_list_prize, steps, winsLabel, ({ need }) => take(need), explanation)
}
