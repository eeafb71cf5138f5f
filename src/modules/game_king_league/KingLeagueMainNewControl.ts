import { UI_ViewKingLeagueMainNew } from '@/guicode/viewuicode/game_kingLeague'
import { TEAM_SIZE } from '@/modules/battle/base/rules'
import type { PTCL_S_Role_FightBalance } from '@/modules/protocol/fight'
import type { KingsLeagueTableData } from '@/staticdata/leagues'
import { single } from '@/utils/single'
import { KingLeagueDanChangeControl } from './dan_change/KingLeagueDanChangeControl'
import { KingLeagueDanInfoControl } from './dan_info/KingLeagueDanInfoControl'
import { KingLeagueHistoryControl } from './history/KingLeagueHistoryControl'
import { KingLeagueMainControl } from './KingLeagueMainControl'
import { KingLeaguePage } from './KingLeaguePage'
import { hoursOf } from './leagueTexts'
import { kingLeagueScenes } from './scenes'
import { showDan } from './showDan'

/** The league as a climb: the own dan, and the prizes for wins. */
export class KingLeagueMainNewControl extends KingLeaguePage<UI_ViewKingLeagueMainNew> {
  static readonly getInstance = single(
    () => new KingLeagueMainNewControl(UI_ViewKingLeagueMainNew, kingLeagueScenes.main),
  )

  protected readonly showsTeam = false

  override initOnceWhenOnShow(): void {
    const { view } = this
    super.initOnceWhenOnShow()
    view.m_item_dan.onClick(this, () => KingLeagueDanInfoControl.getInstance().scene.showScene())
    view.m_btn_history.onClick(this, () => KingLeagueHistoryControl.getInstance().scene.showScene())
    view.m_btn_zone.onClick(this, () => this.turnTo(KingLeagueMainControl.getInstance()))
    this.redPoint(view.m_btn_zone, () => this.store.wantsReset)
  }

  protected drawLeague(row: KingsLeagueTableData): void {
    const { view } = this
    const { seasonLevel, leagueScore } = this.store.serverData
    showDan(view.m_item_dan, seasonLevel)
    view.m_txt_score.text = leagueScore
    view.m_txt_battle_time.text = hoursOf(row)
    this.drawLadder()
  }

  protected cameBack({ bWin }: PTCL_S_Role_FightBalance): void {
    const { scorelevel, serverData } = this.store
    KingLeagueDanChangeControl.getInstance().openScene(scorelevel[1], serverData.seasonLevel, bWin)
  }

  /** The other page has the all-star line-up, and the reset of a run. */
  protected override refused(): void {
    const { isRunOver, serverData } = this.store
    const isIncomplete = serverData.heroMap.size < TEAM_SIZE
    if (isIncomplete || (isRunOver && serverData.resetNum > 0))
      this.turnTo(KingLeagueMainControl.getInstance())
  }

  /** The honour prizes take the place of the others once those are all taken. */
  private drawLadder(): void {
    const { view, store } = this
    const isHonour = !!store.winPrize?.honorPrize
    if (isHonour !== (view.c_honorPrize.page === 'honour prizes')) view.t_change.play()
    view.c_honorPrize.pageIf('honour prizes', isHonour)
    this.drawPrizes(store.rewardlist.filter(({ honorPrize }) => honorPrize === isHonour))
  }
}
