/*
 * Shows the task panel with its two tabs and decides which one opens. `openSceneByType` stores the
 * wished tab and line before it shows the scene; `updateOnShow` then reads the tab, and the daily
 * part asks for the line when it draws. Tasks, items and the change of day are watched from here.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import { UI_ViewTaskMain } from '@/guicode/viewuicode/game_task'
import { HomeTab } from '@/modules/home/homeTabs'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { openMall } from '@/modules/mall/mallWays'
import { fitToScreen } from '@/modules/panels/fitToScreen'
import { Tabs } from '@/modules/panels/Tabs'
import { go } from '@/modules/utils/go'
import { single } from '@/utils/single'
import { ZeroTimeRefreshControl } from '@/utils/ZeroTimeRefreshControl'
import { TaskAchievementControl } from './achievement/TaskAchievementControl'
import type { DailyLine } from './openTasks'
import { taskScenes } from './scenes'
import { TaskDailyControl } from './TaskDailyControl'
import { VOTaskControl } from './vo/VOTaskControl'

/** The task panel: the tasks of the day, and achievements. */
export class TaskMainControl extends PanelControl<UI_ViewTaskMain> {
  static readonly getInstance = single(() => new TaskMainControl(UI_ViewTaskMain, taskScenes.main))

  private readonly store = VOTaskControl.getInstance()
  private tabs!: Tabs<'daily' | 'achievements'>
  private firstTab: number | undefined
  /**
   * Handed to the daily part as a function, since that part is built once while this value changes
   * with each opening.
   */
  private lineToShow: DailyLine | undefined

  /**
   * Tab 0 means the daily tasks and 1 the achievements; without a number `openLit` chooses, given
   * the daily tab. Both fields are overwritten on each call, so leaving out the arguments also
   * clears the wishes of the last opening.
   */
  openSceneByType(tab?: number, at?: DailyLine): void {
    this.firstTab = tab
    this.lineToShow = at
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    const { view, store } = this
    // Shared by both parts: a row that leads elsewhere hides the whole panel before its target
    // opens.
    const leaveFor = (homeTab: number): void => {
      this.hideScene()
      // Where the shop has no tab, it can still be opened.
      if (homeTab === HomeTab.shop) openMall()
      else go.homeTab(homeTab)
    }
    this.tabs = new Tabs(
      this,
      {
        daily: {
          title: 'UI_describe_112',
          part: new TaskDailyControl(view.m_task_daily, leaveFor, () => this.lineToShow),
          prizes: () => store.duePrizesOfDay,
        },
        achievements: {
          title: 'UI_describe_113',
          part: new TaskAchievementControl(view.m_task_achievement, leaveFor),
          prizes: () => store.dueAchievementPrizes,
        },
      },
      { list: view.m_list_tab, fillsWidth: true, pages: view.c_btn },
    )
  }

  override updateOnShow(): void {
    fitToScreen(this)
    this.watch(this.store, 'TASK_CHANGE')
    // The achievement points on show are the count of an owned item, so watching the tasks alone
    // would not cover them.
    this.watch(VOItemControl.getInstance(), 'ITEM_CHANGE')
    // The clock here may come to midnight a moment after the server has told of the new day.
    this.watch(ZeroTimeRefreshControl.getInstance(), 'ZERO_TIME_REFRESH')
    if (this.firstTab === undefined) this.tabs.openLit('daily')
    else this.tabs.open(this.firstTab ? 'achievements' : 'daily')
  }
}
