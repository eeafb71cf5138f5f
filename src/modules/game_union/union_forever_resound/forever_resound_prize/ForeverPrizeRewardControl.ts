import { UI_ViewRewardPrize } from '@/guicode/viewuicode/game_union_war'
import { itemsOf, showItem } from '@/modules/panels/drops'
import { single } from '@/utils/single'
import { LeaguePanel } from '../LeaguePanel'
import { guildLeagueScenes } from '../scenes'

function showLoot(list: UI_ViewRewardPrize['m_list_win'], drop: number, rates: readonly string[]): void {
  list.fill(itemsOf(drop), (cell, item, at) => {
    showItem(cell, item)
    cell.m_txt_rate.text = rates[at] ?? ''
  })
}

/** What a win and a defeat bring, and how often. */
export class ForeverPrizeRewardControl extends LeaguePanel<UI_ViewRewardPrize> {
  static readonly getInstance = single(
    () => new ForeverPrizeRewardControl(UI_ViewRewardPrize, guildLeagueScenes.matchPrizes),
  )

  protected override draw(): void {
    const row = this.league.serverData?.m_foreverTab
    if (!row) return
    showLoot(this.view.m_list_win, row.winPrize, row.winRate)
    showLoot(this.view.m_list_loser, row.losePrize, row.lostRate)
  }
}
