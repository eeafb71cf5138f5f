import { UI_ViewForeverRankPrize } from '@/guicode/viewuicode/game_union_war'
import { Tabs } from '@/modules/panels/Tabs'
import { rowsBy } from '@/modules/utils/shapes'
import { HallOfFameTableData } from '@/staticdata/matches'
import { single } from '@/utils/single'
import { showPlacePrize } from '../../union_battle/showWar'
import { LeaguePanel } from '../LeaguePanel'
import { PrizesOf } from '../leagueRules'
import { guildLeagueScenes } from '../scenes'

const tiersOf = rowsBy(HallOfFameTableData, 'id')

/** What the places bring at the season's end. */
export class ForeverRankPrizeControl extends LeaguePanel<UI_ViewForeverRankPrize> {
  static readonly getInstance = single(
    () => new ForeverRankPrizeControl(UI_ViewForeverRankPrize, guildLeagueScenes.rankPrizes),
  )

  declare private tabs: Tabs<keyof typeof PrizesOf>

  override initOnceWhenOnShow(): void {
    this.tabs = new Tabs(
      this,
      {
        guilds: { title: 'union_forever_tab_guild_prizes' },
        members: { title: 'union_forever_tab_member_prizes' },
      },
      { list: this.view.m_list_tab, fillsWidth: true },
    )
  }

  protected override draw(): void {
    const tiers = tiersOf(PrizesOf[this.tabs.current]) ?? []
    this.view.m_list.fill(tiers, (row, { num, prize }, at) =>
      showPlacePrize(row, [(tiers[at - 1]?.num ?? 0) + 1, num], prize),
    )
  }
}
