/*
 * Lists the achievements of one kind at a time, beside the player's points and the prize they lead
 * to next. The kinds are a second set of tabs within this page, and the current one decides which
 * tasks `draw` fetches. Tasks of the kind `phase` have no tab: they feed the display of points
 * here and the separate panel that its button opens.
 */
import { word } from '@/globals/word'
import type { UI_ItemTaskAchievementPage } from '@/guicode/viewuicode/game_task'
import { DropType } from '@/modules/item_datas/itemKinds'
import { PartControl } from '@/modules/panels/PartControl'
import { type Tab, Tabs } from '@/modules/panels/Tabs'
import { game } from '@/modules/utils/game'
import { ACHIEVEMENT_POINTS, Achievement, TaskState } from '../taskKinds'
import { type LeaveFor, showStep, showTaskRow, stepOf } from '../taskRows'
import { duePrizesIn, VOTaskControl } from '../vo/VOTaskControl'
import { TaskAchievementPhaseControl } from './TaskAchievementPhaseControl'

type Kind = Exclude<keyof typeof Achievement, 'phase'>

/** The second tab of the task panel. */
export class TaskAchievementControl extends PartControl<UI_ItemTaskAchievementPage> {
  private readonly store = VOTaskControl.getInstance()
  private kinds!: Tabs<Kind>

  constructor(
    view: UI_ItemTaskAchievementPage,
    private readonly leaveFor: LeaveFor,
  ) {
    super(view)
  }

  override initOnceWhenOnShow(): void {
    const { view } = this
    // The kind serves both as the key into `Achievement` and as the end of the title's text key. A
    // new kind therefore needs a text named `Task_Button_` plus the kind, or a title passed in as
    // for `hero`.
    const tab = (kind: Kind, title: Tab['title'] = `Task_Button_${kind}`): Tab => ({
      title,
      prizes: () => duePrizesIn(this.store.getTaskListByClientType(Achievement[kind])),
      // All kinds share one list, so without this a new kind could appear scrolled to where the
      // last one was left.
      opened: () => view.m_list_achievement.scrollPane?.scrollToTop(),
    })
    const tabs = {
      fight: tab('fight'),
      cooperation: tab('cooperation'),
      // `Task_Button_hero` begins a line on the page of gear, so in English it is one hero.
      hero: tab('hero', 'hero_page_tab_heroes'),
      other: tab('other'),
    }
    this.kinds = new Tabs(this, tabs, { list: view.m_list_kind, fillsWidth: true })
    view.m_item_Points.m_btn_look.onClick(this, () =>
      TaskAchievementPhaseControl.getInstance().scene.showScene(),
    )
  }

  override updateOnShow(): void {
    this.kinds.openLit(this.kinds.current)
  }

  protected override draw(): void {
    const tasks = this.store.getTaskListByClientType(Achievement[this.kinds.current])
    this.view.m_list_achievement.fill(tasks, (row, task) => showTaskRow(row, task, this.leaveFor))
    this.showPoints()
  }

  private showPoints(): void {
    const { m_txt_point, m_txt_phase, m_item_reward } = this.view.m_item_Points
    const phases = this.store.getTaskListByClientType(Achievement.phase)
    // Relies on the store giving the phases in order. With states taken, taken, open the third is
    // shown. Once all are taken the last one stays, without the text of a goal; with no phases at
    // all the reward is hidden.
    const phase = phases.find(({ state }) => state !== TaskState.taken) ?? phases.at(-1)
    m_txt_point.text = game.ownCount(ACHIEVEMENT_POINTS, DropType.item)
    const isOpen = phase && phase.state !== TaskState.taken
    m_txt_phase.text = isOpen ? word('Task_achievement_points', phase.tableData.info3) : ''
    m_item_reward.visible = !!phase
    if (phase) showStep(m_item_reward, stepOf(phase), 'task_more_points')
  }
}
