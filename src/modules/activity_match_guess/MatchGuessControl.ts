import type {
  UI_ItemMatchGuess,
  UI_ItemMatchGuessFinal,
  UI_ViewMatchGuess,
} from '@/guicode/viewuicode/activity_match_guess'
import { standBelow } from '@/modules/panels/standBelow'
import { setting } from '@/modules/utils/setting'
import { TimeUtils } from '@/utils/TimeUtils'
import { fansText, showContender } from './positions'
import { StagePage } from './StagePage'
import { showSupport } from './supportButton'
import type { VoMatchGuessGroupData } from './vos/VoMatchGuessGroupData'
import type { VoMatchGuessPlayer } from './vos/VoMatchGuessPlayer'

const FINAL = 3
/** By status. */
const OUTCOMES = ['open', 'won', 'lost'] as const

/** The pairs of a group, to stake on. That of the final has a panel of its own. */
export class MatchGuessControl extends StagePage<UI_ViewMatchGuess> {
  protected drawGroup({ groupVec, row, closes }: VoMatchGuessGroupData): void {
    const { view } = this
    const { m_panel_final: final } = view
    const pairs = groupVec.flatMap((right, at) => (at % 2 ? [[groupVec[at - 1], right] as const] : []))
    const isFinal = row.state === FINAL
    view.c_result.pageIf('final', isFinal)
    view.m_list_match_guess.fill(isFinal ? [] : pairs, showPair)
    view.m_list_match_guess.openAt(
      pairs.findIndex(pair => pair.some(({ hasWinnings }) => hasWinnings)),
      true,
      row,
    )
    if (!isFinal || !pairs.length) return
    const idle = setting('match_guessing_idle_time')
    showPair(final, pairs[0])
    standBelow(view.m_host, final)
    final.m_txt_date.text = groupVec[0].m_activity?.m_bBegin ? TimeUtils.getUTCDateText(closes + idle) : ''
  }
}

function showPair(
  row: UI_ItemMatchGuess | UI_ItemMatchGuessFinal,
  [left, right]: readonly [VoMatchGuessPlayer, VoMatchGuessPlayer],
): void {
  const { m_progressbar_hot: bar } = row
  for (const [cell, position] of [
    [row.m_item_player_left, left],
    [row.m_item_player_right, right],
  ] as const) {
    showContender(cell, position)
    showSupport(cell.m_btn_support, position)
    cell.c_success.page = position.isTaken ? OUTCOMES[position.status] : 'unknown'
  }
  row.name = `pair_${left.posID}`
  bar.visible = !!(left.m_activity?.m_bBegin || left.status)
  bar.max = left.hot + right.hot
  bar.value = left.hot
  bar.m_txt_left.text = fansText(left)
  bar.m_txt_right.text = fansText(right)
}
