/*
 * Draws the tab of daily tasks and claims its prizes. Each draw builds one list from offers, task
 * rows and the strip of videos, then refreshes the claim button, the boxes and the countdown. The
 * strip's place depends on a flag that is set when the page is shown, not on each draw. Claiming
 * everything may take two rounds: the finished tasks go out as one batch, and its reply, heard as
 * `TASKS_TAKEN`, sets off the claims for the boxes.
 */
import { ServerTimeControl } from '@/common/time/ServerTimeControl'
import { word } from '@/globals/word'
import {
  UI_ItemTaskAchievement,
  UI_ItemTaskAdStrip,
  type UI_ItemTaskDailyPage,
} from '@/guicode/viewuicode/game_task'
import { VideoAdControl, watchAd } from '@/modules/Advert/VideoAdControl'
import { VideoPlace } from '@/modules/Advert/VideoPlace'
import { hint } from '@/modules/hint/hint'
import { line, showLines } from '@/modules/mall/shelves/lines'
import { VoTimeBoxControl } from '@/modules/mall/vo/VoTimeBoxControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { PartControl } from '@/modules/panels/PartControl'
import type { TaskBoxTableData } from '@/staticdata/home'
import { startOfDay } from '@/utils/localDay'
import { CardState, CardType } from './new_monthcard/cards'
import { VoNewMonthCardControl } from './new_monthcard/VoNewMonthCardControl'
import { monthCardLines, videoBoxLines } from './offerLines'
import type { DailyLine } from './openTasks'
import { TaskGroup, TaskState } from './taskKinds'
import { type LeaveFor, showStep, showTaskRow, stepOf } from './taskRows'
import { ServiceTask } from './vo/ServiceTask'
import { VOTaskControl } from './vo/VOTaskControl'

/** Its line heads the list, so it belongs to all that can be claimed there. */
const isMonthCardDue = (): boolean =>
  VoNewMonthCardControl.getInstance().checkMonthCardState() === CardState.toClaim

/** The first tab of the task panel. */
export class TaskDailyControl extends PartControl<UI_ItemTaskDailyPage> {
  private readonly store = VOTaskControl.getInstance()
  /** Whether a video's prize waited as the page opened. Until it closes, the strip of videos stays where it is then. */
  private isStripDue = false

  constructor(
    view: UI_ItemTaskDailyPage,
    private readonly leaveFor: LeaveFor,
    private readonly lineToShow: () => DailyLine | undefined,
  ) {
    super(view)
  }

  override initOnceWhenOnShow(): void {
    this.view.m_btn_get_all.onClick(this, this.takeAll)
  }

  override updateOnShow(): void {
    this.watch(VoTimeBoxControl.getInstance(), 'TIME_BOX_CHANGE')
    this.watch(MeControl.getInstance(), 'RESORCE_CHANGE')
    // The points of a batch may have filled some.
    this.hear(this.store, 'TASKS_TAKEN', this.takeBoxes)
    this.view.m_list_task.scrollPane?.scrollToTop()
    // Must not move into `draw`: claiming the last video prize would then make the strip jump down
    // the list while the player is looking at it.
    this.isStripDue = this.store.getLimitVecTaskID(this.store.getEveryDayADTaskList()).length > 0
  }

  protected override draw(): void {
    const { view, store } = this
    const tasks = store.getNonAutomaticDisplayList()
    const lines = tasks.map(task =>
      line(UI_ItemTaskAchievement, row => showTaskRow(row, task, this.leaveFor)),
    )
    const strip = line(UI_ItemTaskAdStrip, row => this.showStrip(row))
    // Picked before the strip goes in, because only until then do `lines` and `tasks` share their
    // positions. If no random task is open, the index is -1 and `swap` is undefined.
    const swap = lines[tasks.findIndex(one => one.randTaskIndex >= 0 && one.state === TaskState.open)]
    // Behind all tasks, or with a prize to claim, right behind the finished ones.
    lines.splice(this.isStripDue ? store.getLimitVecTaskID(tasks).length : tasks.length, 0, strip)
    const offers = [...monthCardLines(), ...videoBoxLines()]
    showLines(view.m_list_task, [...offers, ...lines], this)
    const wanted = this.lineToShow()
    // The position is looked up after the strip has been inserted, and the offers in front are
    // added. With 2 offers and the wanted line at 3, the list opens at 5.
    if (wanted) view.m_list_task.openAt(offers.length + lines.indexOf(wanted === 'videos' ? strip : swap))
    // Graying is only a look here; a click with nothing to claim is answered by the hint in
    // `takeAll`.
    view.m_btn_get_all.grayed = !this.hasPrize
    this.showBoxes()
    this.countdown(view.m_txt_time, startOfDay(ServerTimeControl.getInstance().serverUtcTime, 1) / 1000)
  }

  /**
   * Joins the ids from the listed tasks and from the daily videos, so that one batch request
   * covers both.
   */
  private get finished(): number[] {
    const { store } = this
    return store.getLimitVecTaskID([...store.getNonAutomaticDisplayList(), ...store.getEveryDayADTaskList()])
  }

  private get readyBoxes(): TaskBoxTableData[] {
    return this.store
      .getBoxes(TaskGroup.daily)
      .filter(box => this.store.getBoxState(box) === TaskState.finished)
  }

  /**
   * Decides both the look of the claim button and the hint, so the two agree. A new kind of prize
   * has to be added here as well as in `takeAll`.
   */
  private get hasPrize(): boolean {
    return isMonthCardDue() || this.finished.length > 0 || this.readyBoxes.length > 0
  }

  /**
   * The month card has a request of its own. After that either the batch or the boxes are
   * requested, not both: points from the batch may fill further boxes, so these wait for its
   * reply. With no finished task there is no batch to wait for, and the boxes are claimed at once.
   */
  private takeAll(): void {
    if (!this.hasPrize) hint('task_nothing_to_take')
    if (isMonthCardDue()) VoNewMonthCardControl.getInstance().requestDailyPrize(CardType.ordinary)
    if (this.finished.length) ServiceTask.getInstance().requestC_Role_BatchTaskGetPrize(this.finished)
    else this.takeBoxes()
  }

  /**
   * Asks the store anew for the ready boxes, so a call after a batch includes those that its
   * points have filled. With none ready nothing is sent.
   */
  private takeBoxes(): void {
    for (const { boxID, groupType } of this.readyBoxes)
      ServiceTask.getInstance().requestC_Role_TakeTaskBox(boxID, groupType)
  }

  private showBoxes(): void {
    const { m_list_box, m_progress_box } = this.view.m_item_boxes
    const boxes = this.store.getBoxes(TaskGroup.daily)
    // The 1 keeps the maximum positive when there are no boxes. With boxes at 20, 60 and 100 and
    // 130 points gathered, the bar stands at 100 of 100.
    m_progress_box.max = Math.max(1, ...boxes.map(box => box.needBoxItemNum))
    m_progress_box.value = Math.min(this.store.getGroupPoints(TaskGroup.daily), m_progress_box.max)
    m_list_box.fill(boxes, (cell, box) => {
      const take = () => ServiceTask.getInstance().requestC_Role_TakeTaskBox(box.boxID, box.groupType)
      const step = {
        state: this.store.getBoxState(box),
        need: box.needBoxItemNum,
        prizeID: box.prizeID,
        take,
      }
      showStep(cell, step, 'Task_NoAchieveTarget')
    })
  }

  private showStrip(row: UI_ItemTaskAdStrip): void {
    const tasks = this.store.getEveryDayADTaskList()
    row.m_txt_num.text = word('task_videos_today', this.store.everyDayADTaskCount)
    // Needs an open video task as well as a video on offer; with all tasks finished or taken the
    // button disappears, though the steps stay.
    row.m_btn_video.visible =
      tasks.some(({ state }) => state === TaskState.open) && VideoAdControl.getInstance().isOffered
    row.m_btn_video.setClick(row, () => watchAd(VideoPlace.elsewhere, () => {}))
    row.m_list_step.fill(tasks, (cell, task) => showStep(cell, stepOf(task), 'task_watch_more'))
  }
}
