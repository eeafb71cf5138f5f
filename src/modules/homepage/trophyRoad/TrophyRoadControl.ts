import { PanelControl } from '@/common/scene/PanelControl'
import { TypeItemInfoButton } from '@/consts/TypeItemInfoButton'
import { withCommas } from '@/engine/text/withCommas'
import { word } from '@/globals/word'
import { type UI_ItemHomeAchievement, UI_ViewTrophyRoad } from '@/guicode/viewuicode/game_homepage'
import type { UI_ItemTrackPrize } from '@/guicode/viewuicode/game_items'
import { withChestInfo } from '@/modules/gameItems/chests'
import { middleOf } from '@/modules/gameItems/flyItem/counters'
import { shownTracks, showTrackPrize } from '@/modules/gameItems/trackPrize'
import { expectGains } from '@/modules/item_datas/gains'
import { MeControl } from '@/modules/me_data/MeControl'
import { SendRole } from '@/modules/protocol/role'
import { PrizeKind } from '@/modules/themebox/vos/themeRules'
import { VoThemeBoxControl } from '@/modules/themebox/vos/VoThemeBoxControl'
import { setting } from '@/modules/utils/setting'
import { ItemBoxTableData } from '@/staticdata/items'
import type { ProgressBar } from '@/uikit/ProgressBar'
import { DisplayUtils } from '@/utils/DisplayUtils'
import { single } from '@/utils/single'
import { homeScenes } from '../scenes'
import { type AchievementStep, RewardCode, VOItemAchievementControl } from '../vos/VOItemAchievementControl'

const STEP_WIDTH = 140
/** With the line below it. Where no pass is sold, nobody sees it. */
const PASS_ROW_HEIGHT = 150

/** The trophy road, with a reward for all and one for the season pass at each step. */
export class TrophyRoadControl extends PanelControl<UI_ViewTrophyRoad> {
  static readonly getInstance = single(() => new TrophyRoadControl(UI_ViewTrophyRoad, homeScenes.trophyRoad))

  private readonly store = VOItemAchievementControl.getInstance()

  override updateOnShow(): void {
    this.watch(this.store, 'ACHIEVEMENT_CHANGE')
    // The pass ends with the season.
    this.watch(VoThemeBoxControl.getInstance(), 'THEME_BOX_CHANGE')
    this.draw()
    this.updateScrollPanel()
  }

  private get hasPass(): boolean {
    return !!VoThemeBoxControl.getInstance().m_dataThemebox?.isRecharge
  }

  protected override draw(): void {
    const { view } = this
    const hasPassRow = shownTracks(this.hasPass) === 'both'
    view.m_txt_pass.visible = !this.hasPass && hasPassRow
    view.height = view.designHeight - (hasPassRow ? 0 : PASS_ROW_HEIGHT)
    DisplayUtils.centerGObjectByStage(view)
    view.m_list_achievement.fill(this.store.m_voItemAchievementList, (row, step) => this.showStep(row, step))
  }

  /** To the first reward that waits, or else to where the player stands. */
  private updateScrollPanel(): void {
    const steps = this.store.m_voItemAchievementList
    const waiting = steps.findIndex(step => this.store.duePrizesOf(step).length)
    const place = waiting >= 0 ? waiting : steps.findIndex(step => step.isCurrent)
    const offset = setting('achievement_scroll_offset')
    this.view.m_list_achievement.scrollPane!.scrollX = Math.max(0, place * STEP_WIDTH - offset)
  }

  private showStep(row: UI_ItemHomeAchievement, step: AchievementStep): void {
    const { score, maxScore } = MeControl.getInstance().voRole
    const { nextMax, nextValue, nextValueBest, isTop } = step
    const showBar = (bar: ProgressBar, value: number, text: number | false): void => {
      bar.max = nextMax || 1
      bar.value = isTop ? 1 : Math.max(0, Math.min(value, nextMax))
      bar.title = text === false ? '' : withCommas(text)
    }
    row.m_txt_value.text = step.tableData.needMaxScore
    row.c_state.pageIf('reached', step.isFinish)
    row.c_next_progress.pageIf('bar', nextMax > 0 || isTop)
    row.c_best_progress.pageIf('bar', nextMax > 0 && maxScore > score)
    showBar(row.m_progress_current, nextValue, step.isCurrent && score)
    showBar(row.m_progress_best, nextValueBest, false)
    const isBestHere = maxScore > score && nextValueBest > 0 && nextValueBest < nextMax
    row.m_txt_best.text = isBestHere ? word('trophy_road_best', maxScore) : ''
    this.showReward(row.m_item_top, step, PrizeKind.free)
    this.showReward(row.m_item_bottom, step, PrizeKind.pass)
  }

  private showReward(cell: UI_ItemTrackPrize, step: AchievementStep, type: number): void {
    const kind = type === PrizeKind.free ? 'scoreReward' : 'privilegeScoreReward'
    const [prize] = step.tableData[kind]
    const isReached = step[kind] !== RewardCode.unreached
    const send = (): void => {
      expectGains()
      SendRole.__cs__p_role_take_score_achievement({ type, id: step.tableData.id })
    }
    showTrackPrize(cell, {
      prize,
      isReached,
      isTaken: step[kind] === RewardCode.taken,
      needsPass: type === PrizeKind.pass && !this.hasPass,
      passNeeded: isReached ? 'trophy_road_pass' : 'track_step_and_pass',
      take: () => {
        this.store.m_moveStartPoint = middleOf(cell)
        if (ItemBoxTableData.getData(prize.dropID))
          withChestInfo(panel => panel.showInfoScene(prize.dropID, TypeItemInfoButton.TYPE_CONFIRM, send))
        else send()
      },
    })
  }
}
