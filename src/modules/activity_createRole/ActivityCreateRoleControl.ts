/*
 * Shows the tasks of one chosen day under a score that counts up. Showing the page picks the day
 * and sets the shown score and its goal to the same number. A later draw that finds another score
 * in the store moves the goal and starts a tween on `shownScore`, whose setter redraws the prizes
 * step by step. Hiding the page stops that tween.
 */
import { showRedPoint } from '@/common/scene/showRedPoint'
import { tweens } from '@/engine/Tweens'
import { word } from '@/globals/word'
import { UI_ViewActivityCreateRole } from '@/guicode/viewuicode/activity_create_role'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { showMilestone, showMilestones } from '@/modules/activitys/kit/milestoneTrack'
import { withWay } from '@/modules/activitys/kit/taskList'
import { hint } from '@/modules/hint/hint'
import { inTaskOrder, type ShownTask, showTask } from '@/modules/panels/showTask'
import { flyTaskPrizesOver } from '@/modules/task/flyTaskPrizesOver'
import { TaskState, TaskType } from '@/modules/task/taskKinds'
import { ServiceTask } from '@/modules/task/vo/ServiceTask'
import type { VOTask } from '@/modules/task/vo/VOTask'
import { ItemTableData } from '@/staticdata/items'
import { single } from '@/utils/single'
import { TimeUtils } from '@/utils/TimeUtils'
import { welcomeScenes } from './scenes'
import { VoActivityCreateRoleControl, type WelcomeDay } from './VoActivityCreateRoleControl'

const COUNT_MS = 600

/** The tasks of one day, under the prizes for points. Their rewards fly to the counters, without a pop-up. */
export class ActivityCreateRoleControl extends EventPage<UI_ViewActivityCreateRole> {
  static readonly getInstance = single(
    () => new ActivityCreateRoleControl(UI_ViewActivityCreateRole, welcomeScenes.main),
  )

  private readonly store = VoActivityCreateRoleControl.getInstance()
  /**
   * Kept between draws, so a reply from the server doesn't move the player to another day; showing
   * the page picks it anew.
   */
  private chosenDay = 1
  /** The score on the screen counts up to its goal, and the bars fill with it. */
  private readonly score = { shown: 0, goal: 0 }

  get shownScore(): number {
    return this.score.shown
  }

  /**
   * The tween writes fractions, but only a new whole number redraws: from 10, a step to 10.4 does
   * nothing and 10.5 draws 11.
   */
  set shownScore(score: number) {
    if (Math.round(score) === this.score.shown) return
    this.score.shown = Math.round(score)
    this.drawScore()
  }

  override initOnceWhenOnShow(): void {
    flyTaskPrizesOver(this)
    // Its bar comes from the prizes beside it.
    const { m_item_special: last } = this.view
    // An item 100 wide gets a bar from -50 to 50, which reaches back over the gap to the prizes
    // before it.
    last.m_pro_value.x = -last.width / 2
    last.m_pro_value.width = last.width
  }

  override updateOnShow(): void {
    const days = this.store.daylist(this.activityID)
    // The first day with something to claim, else the last open one, else day 1. With days 1 to 3
    // open and a finished task on day 2, that is day 2; without it, day 3.
    this.chosenDay = (days.find(({ isRed }) => isRed) ?? days.findLast(({ isOpen }) => isOpen))?.dayIndex ?? 1
    // Both are equal, so opening the page shows the score at once without counting.
    this.score.shown = this.score.goal = this.store.score(this.activity)
  }

  protected override draw(): void {
    const { view, store, activity } = this
    const days = store.daylist(this.activityID)
    const tasks = days.find(({ dayIndex }) => dayIndex === this.chosenDay)?.tasks ?? []
    view.m_loader_score.url = ItemTableData.getData(activity.m_activityTableData.param1)?.icon_small ?? ''
    this.countdown(view.m_txt_left, activity.endTime, {
      format: seconds => word('activity_new_player_day_left_time') + TimeUtils.formaterTwoUnit(seconds),
    })
    this.drawDays(days)
    // Each row is handed all tasks of the day, because its claim takes every finished one.
    view.m_list_task.fill(inTaskOrder(tasks.map(task => shown(task, tasks))), showTask)
    view.m_list_task.openAt(0, true, this.chosenDay)
    // Needed even if the score stands still, since a prize may have been taken meanwhile and
    // `refreshScore` then returns early.
    this.drawScore()
    this.refreshScore()
  }

  override updateOnHide(): void {
    // The tween would otherwise go on drawing a page that is hidden.
    tweens.clearAll(this)
    if (!this.activity.m_bBegin) hint('activity_new_player_day_close')
  }

  private drawDays(days: readonly WelcomeDay[]): void {
    const list = this.view.m_list_days
    list.fill(days, (tab, { dayIndex, isOpen, isRed }) => {
      tab.name = `tab_${dayIndex}`
      tab.title = dayIndex
      tab.c_lock.pageIf('open', isOpen)
      showRedPoint(tab, isRed)
      tab.setClick(tab, () => {
        if (isOpen) this.chosenDay = dayIndex
        else hint('welcome_day_locked', dayIndex)
        // Runs after a tap on a locked day as well, which sets the list's selection back to the
        // chosen day.
        this.redraw()
      })
    })
    list.selectedIndex = days.findIndex(({ dayIndex }) => dayIndex === this.chosenDay)
  }

  /** The last prize is always in view. */
  private drawScore(): void {
    const { view, store } = this
    // Built from the score on the screen and not the real one, so each prize is reached as the
    // count passes it.
    const rewards = store.rewardlist(this.activity, this.shownScore)
    const claim = (need: number) => store.requestPrize(this.activityID, need)
    view.m_txt_score.text = this.shownScore
    showMilestones(view.m_list_award, rewards.slice(0, -1), claim)
    // Relies on the activity having at least one prize row.
    showMilestone(view.m_item_special, rewards.at(-1)!, claim)
    view.m_txt_line.visible = rewards.at(-1)!.state === 'not reached'
  }

  private refreshScore(): void {
    const goal = this.store.score(this.activity)
    // An unchanged goal leaves a running count alone, since a draw may come in the middle of it.
    if (goal === this.score.goal) return
    this.score.goal = goal
    // The old tween goes first, so that two never write the same score. The new one starts from
    // the number now shown.
    tweens.clearAll(this)
    tweens.to(this, { shownScore: goal }, COUNT_MS)
  }
}

/** One tap takes all that is finished of the day. */
function shown(task: VOTask, ofTheDay: readonly VOTask[]): ShownTask {
  // Money tasks are shown in hundredths of their count: 600 of 1000 reads 6 of 10.
  const unit = task.tableData.type === TaskType.money ? 100 : 1
  const finished = ofTheDay.flatMap(({ id, state }) => (state === TaskState.finished ? id : []))
  return {
    ...withWay(task),
    count: task.fenzi / unit,
    goal: task.fenmu / unit,
    // The same list of ids is sent whichever row is tapped.
    claim: () => ServiceTask.getInstance().requestC_Role_BatchTaskGetPrize(finished),
  }
}
