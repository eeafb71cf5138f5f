import { PanelControl } from '@/common/scene/PanelControl'
import { UI_ViewGoldLeagueReward } from '@/guicode/viewuicode/game_goldLeague'
import { showDrops } from '@/modules/panels/drops'
import { RankListPrizeTableDataUtils } from '@/modules/utils/leagues'
import { single } from '@/utils/single'
import { goldLeagueScenes } from '../scenes'
import { VOGoldLeagueControl } from '../vos/VOGoldLeagueControl'

const MEDALS = ['first', 'second', 'third'] as const

/** What each place gets at the league's end. */
export class GoldLeagueRewardControl extends PanelControl<UI_ViewGoldLeagueReward> {
  static readonly getInstance = single(
    () => new GoldLeagueRewardControl(UI_ViewGoldLeagueReward, goldLeagueScenes.reward),
  )

  protected override draw(): void {
    const rankType = VOGoldLeagueControl.getInstance().activityInfo?.m_activityTableData.param8 ?? 0
    const brackets = Object.values(RankListPrizeTableDataUtils.getRankPrizeListByType(rankType) ?? {})
    this.view.m_list_prize.fill(brackets, (row, places, at) => {
      const [{ rankid, prize }] = places
      row.c_rank.page = MEDALS[at] ?? 'number'
      row.m_txt_rank.text = places.length > 1 ? `${rankid}-${rankid + places.length - 1}` : String(rankid)
      showDrops(row.m_list_reward, prize, cell => cell.c_special.pageIf('highlighted', at === 0))
    })
  }
}
