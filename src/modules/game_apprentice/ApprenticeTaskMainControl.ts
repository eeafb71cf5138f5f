import { serverSeconds } from '@/common/time/serverClock'
import { PageGlobals } from '@/globals/PageGlobals'
import { word } from '@/globals/word'
import type { UI_ItemApprenticeTaskList, UI_ViewApprenticeTask } from '@/guicode/viewuicode/game_apprentice'
import { openPrivateChat } from '@/modules/chat/chatWays'
import { decideOnce } from '@/modules/panels/decideOnce'
import { showItem } from '@/modules/panels/drops'
import { PartControl } from '@/modules/panels/PartControl'
import { Tabs } from '@/modules/panels/Tabs'
import { SendApprenticeSystem } from '@/modules/protocol/apprenticesystem'
import { setting } from '@/modules/utils/setting'
import { TaskTableData } from '@/staticdata/home'
import { Lesson, relieveLockEnd } from './apprenticeRules'
import { showHalf } from './cards'
import { graduate, RelieveRelationshipControl } from './panel_common/RelieveRelationshipControl'
import {
  graduationType,
  isFinished,
  isGraduationDue,
  isLessonWanted,
  lessonsOf,
  progress,
  rewardRows,
  taskOf,
  type VoApprenticeTaskData,
} from './vos/lessons'
import { VoApprenticePageControl } from './vos/VoApprenticePageControl'

const canBeHandedIn = ({ row, state }: VoApprenticeTaskData): boolean =>
  state === 'set' && isFinished(row.taskID)

/** What the player can do something about comes first: the list shows three of them. */
const STATES = ['finished', 'offered', 'set', 'done'] as const

const stateOf = (lesson: VoApprenticeTaskData): (typeof STATES)[number] =>
  canBeHandedIn(lesson) ? 'finished' : lesson.state

const placeOf = (lesson: VoApprenticeTaskData): number => STATES.indexOf(stateOf(lesson))

/** A pair at work: the apprentice's tasks, the way to the graduation, and the way out. */
export class ApprenticeTaskMainControl extends PartControl<UI_ViewApprenticeTask> {
  private readonly store = VoApprenticePageControl.getInstance()
  declare private tabs: Tabs<'required' | 'elective'>

  override initOnceWhenOnShow(): void {
    const { view, store } = this
    const tips = RelieveRelationshipControl.getInstance()
    const hasResult = (kind: number): boolean => lessonsOf(kind).some(canBeHandedIn)
    this.tabs = new Tabs(
      this,
      {
        required: { title: 'apprentice_tab_required', redPoint: () => hasResult(Lesson.required) },
        elective: {
          title: 'apprentice_tab_elective',
          redPoint: () => isLessonWanted() || hasResult(Lesson.elective),
        },
      },
      { list: view.m_list_tab, fillsWidth: true },
    )
    this.redPoint(view.m_btn_gradu, isGraduationDue)
    view.m_btn_chat.visible = !PageGlobals.isShieldShareAndChat()
    view.m_btn_chat.onClick(this, () => store.role.other && openPrivateChat(store.role.other))
    view.m_btn_register.onClick(this, () => store.change({ isEditing: true }))
    view.m_btn_relieve.onClick(this, () => tips.openViewByType('relieve'))
    view.m_loader_gift1.onClick(this, () => tips.openViewByType('prize', 1))
    view.m_loader_gift2.onClick(this, () => tips.openViewByType('prize', 2))
    view.m_btn_gradu.onClick(this, () =>
      isGraduationDue() ? graduate() : tips.openViewByType('graduate', graduationType()),
    )
  }

  /** The other's presence is asked for anew. */
  override updateOnShow(): void {
    this.keepFresh(() => SendApprenticeSystem.__cs__p_apprentice_getapprentice({}))
  }

  protected override draw(): void {
    const { view } = this
    const { own, other } = this.store.role
    const [usual, perfect] = rewardRows()
    const lessons = lessonsOf(Lesson[this.tabs.current]).sort((a, b) => placeOf(a) - placeOf(b))
    showHalf(view.m_item_own, own)
    if (other) showHalf(view.m_item_other, other, true)
    view.m_progress.max = perfect.score
    view.m_progress.value = Math.min(progress().score, perfect.score)
    view.m_txt_bar1.text = usual.score
    view.m_txt_bar2.text = perfect.score
    view.m_list_task.fill(lessons, (row, lesson) => this.drawLesson(row, lesson))
    view.c_empty.pageIf('tasks', lessons.length || !other)
    this.refreshBtnState()
  }

  private refreshBtnState(): void {
    const { view } = this
    const { activeLeave, apprenticeDataInfo } = this.store.role.own
    const now = serverSeconds()
    const lockEnd =
      activeLeave > now
        ? activeLeave
        : relieveLockEnd(apprenticeDataInfo.becomeTime, setting('apprentice_relieve_btn_cd_time'))
    view.c_btn_relieve_state.page = graduationType() ? 'graduate' : lockEnd > now ? 'locked' : 'relieve'
    view.m_btn_gradu.title = word(graduationType() === 2 ? 'apprentice_perfect' : 'apprentice_graduate_title')
    this.countdown(view.m_txt_lock, lockEnd, { word: 'apprentice_relieve_time', ended: () => this.redraw() })
  }

  private drawLesson(row: UI_ItemApprenticeTaskList, lesson: VoApprenticeTaskData): void {
    const { taskID, showDrop } = lesson.row
    const { info = '', finishCount = 1 } = TaskTableData.getData(taskID) ?? {}
    const about = { taskID, otherRoleID: this.store.role.other?.roleID }
    row.c_state.page = stateOf(lesson)
    row.c_side.pageIf('master', this.store.isMaster)
    row.m_txt_title.text = word(info, finishCount)
    showItem(row, showDrop)
    row.m_progress.max = finishCount
    row.m_progress.value = lesson.state === 'done' ? finishCount : (taskOf(taskID)?.fenzi ?? 0)
    row.m_btn_report.setClick(row, () =>
      SendApprenticeSystem.__cs__p_apprentice_reportapprenticetaskinfo(about),
    )
    decideOnce(row.m_btn_choose, row, () =>
      SendApprenticeSystem.__cs__p_apprentice_addstudentelectivetask(about),
    )
  }
}
