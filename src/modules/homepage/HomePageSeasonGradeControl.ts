import { secondsUntil, serverSeconds } from '@/common/time/serverClock'
import { timer } from '@/engine/Timer'
import type { UI_ItemHomeSeasonGrade } from '@/guicode/viewuicode/game_homepage'
import { VODropItemControl } from '@/modules/item_datas/VODropItemControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { FunctionId } from '@/modules/newopenfunction/FunctionId'
import { NewOpenFunctionControl } from '@/modules/newopenfunction/NewOpenFunctionControl'
import {
  RoleScoreGradeTableDataUtils as Grades,
  SeasonScorePrizeTableDataUtils,
} from '@/modules/utils/scores'
import { setting } from '@/modules/utils/setting'
import { StatueTableData } from '@/staticdata/looks'
import { TimeUtils } from '@/utils/TimeUtils'
import { HomePageControl } from './panel_homepage/HomePageControl'
import { openSeason } from './season/seasonWays'
import { showStretch } from './season/showStretch'
import { ScoreReward } from './vos/VOItemSeasonPrize'
import { VOSeasonControl } from './vos/VOSeasonControl'

const store = VOSeasonControl.getInstance
/** The bar has room for one thing: the next grade's trophies, the grade's name and the season's time take turns. */
const TURN_SECONDS = 4

/** The season's strip on the home page. */
export class HomePageSeasonGradeControl {
  constructor(private readonly view: UI_ItemHomeSeasonGrade) {
    view.m_btn_season.onClick(this, () => openSeason())
    view.m_btn_reward.onClick(this, () => openSeason(store().firstUntaken))
  }

  updateData(): void {
    this.showGrade()
    this.showRewardIcon()
    timer.loop(1000, this, this.showTime)
    this.showTime()
  }

  private showGrade(): void {
    const { view } = this
    const score = Math.max(0, MeControl.getInstance().voRole.score)
    const season = store().getCurSeasonID() || store().getLastSeasonID()
    const top = SeasonScorePrizeTableDataUtils.getSeasonMaxScore(season) || score
    const { grade = 0, statueID = 0 } = Grades.getGradeTableDataByScore(Math.min(score, top), season) ?? {}
    const next = Grades.getGradeTableDataList().find(row => row.grade === grade + 1)
    const statue = StatueTableData.getData(statueID)
    view.m_loader_statue.url = statue?.statueBigUrl ?? ''
    view.m_loader_name.url = statue?.statueBigNameUrl ?? ''
    view.m_txt_next.text = next && store().getCurSeasonID() ? next.id : ''

    const stops = store().getCurrentStageDataByGrade(next ? grade : grade - 1)
    view.m_list_progress.fill(stops, (cell, stop) => {
      cell.width = Math.floor(view.m_list_progress.width / stops.length)
      showStretch(cell, stop)
    })
  }

  private showRewardIcon(): void {
    const button = this.view.m_btn_reward
    const road = store().m_voItemSeasonPrizeList
    const waiting = store().firstUntaken
    const next = road.find(stop => stop.scoreReward === ScoreReward.unreached && !stop.isPrize)
    const drop = (waiting ?? next)?.prize[0]
    button.visible = !!drop
    button.icon = (drop && VODropItemControl.getInstance().getVoItemByDropItem(drop)?.getIcon(true)) ?? ''
    button.c_state.pageIf('can be claimed', waiting)
  }

  private showTime(): void {
    const end = store().m_currentSeasonData?.seasonEndTime
    const isShown =
      end && NewOpenFunctionControl.getInstance().checkIsOpenBuildingOpenState(FunctionId.seasonChallenge)
    const left = isShown ? secondsUntil(end) : 0
    const little = setting('season_count_down_min_time')
    this.view.m_txt_time.text = left > 0 ? TimeUtils.formaterTwoUnit(left) : ''
    const isShort = left <= little
    const turns: (typeof this.view.c_time.page)[] = ['grade']
    if (this.view.m_txt_next.text) turns.unshift('goal')
    if (left > 0) turns.push(isShort ? 'running out' : 'usual')
    this.view.c_time.page = turns[Math.floor(serverSeconds() / TURN_SECONDS) % turns.length]
    if (turns.length === 1 || !HomePageControl.getInstance().isOnStage) timer.clear(this, this.showTime)
  }
}
