import { PanelControl } from '@/common/scene/PanelControl'
import { UI_ViewGoldLeagueReward } from '@/guicode/viewuicode/game_goldLeague'
import { fitToList } from '@/modules/panels/fitToList'
import { bandsOfList, showRankPrizes } from '@/modules/panels/rankPrizes'
import { single } from '@/utils/single'
import { goldLeagueScenes } from '../scenes'
import { VOGoldLeagueControl } from '../vos/VOGoldLeagueControl'

/** What each place gets at the league's end. */
export class GoldLeagueRewardControl extends PanelControl<UI_ViewGoldLeagueReward> {
  static readonly getInstance = single(
    () => new GoldLeagueRewardControl(UI_ViewGoldLeagueReward, goldLeagueScenes.reward),
  )

  protected override draw(): void {
    const rankType = VOGoldLeagueControl.getInstance().activityInfo?.m_activityTableData.param8 ?? 0
    showRankPrizes(this.view.m_list_prize, bandsOfList(rankType))
    fitToList(this.view, this.view.m_list_prize)
  }
}
