/*
 * Fills the page of the player's own stakes in one group of a stage. The base class picks the
 * group and calls drawGroup, which keeps the positions that carry a stake, gives each a row with
 * the shared position helpers, and opens the list at the first one with winnings.
 */
import type { UI_ViewMatchGuessMine } from '@/guicode/viewuicode/activity_match_guess'
import { standBelow } from '@/modules/panels/standBelow'
import { showContender, showShare } from './positions'
import { StagePage } from './StagePage'
import { showSupport } from './supportButton'
import { GroupStage, type VoMatchGuessGroupData } from './vos/VoMatchGuessGroupData'

/** The positions of a group on which the player has staked. */
export class MatchGuessMeControl extends StagePage<UI_ViewMatchGuessMine> {
  protected override firstOf(groups: readonly VoMatchGuessGroupData[]): VoMatchGuessGroupData | undefined {
    // Winnings come before mere stakes: a group that only holds a stake is opened when no group
    // has anything to collect.
    return super.firstOf(groups) ?? groups.find(({ groupVec }) => groupVec.some(one => one.guessingNum > 0))
  }

  protected drawGroup({ groupVec, stage, row: group }: VoMatchGuessGroupData): void {
    const staked = groupVec.filter(({ guessingNum }) => guessingNum > 0)
    this.view.c_type.page = staked.length ? 'stakes' : stage === GroupStage.guessing ? 'none yet' : 'none'
    this.view.m_list_my_guess.fill(staked, (row, position) => {
      row.c_success.selectedIndex = position.status
      showContender(row, position)
      showShare(row.m_progress_hot, position)
      showSupport(row.m_btn_guess, position)
    })
    standBelow(this.view.m_host, this.view.m_list_my_guess)
    this.view.m_list_my_guess.openAt(
      staked.findIndex(({ hasWinnings }) => hasWinnings),
      true,
      group,
    )
  }
}
