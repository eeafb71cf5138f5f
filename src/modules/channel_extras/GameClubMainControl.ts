/*
 * Shows the tasks of the host's game club in two tabs and keeps the host's native button in step
 * with the panel. That button belongs to the host and not to this scene, so it has to be placed
 * and removed explicitly as scenes open, close and cover each other. A visit to the club is
 * reported by the page or by the game's own button, and both lead to the same counting function.
 * Task changes are watched while the panel is shown.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import { SceneControl } from '@/common/scene/SceneControl'
import { tellPage } from '@/globals/PageGlobals'
import { UI_ViewGameClub } from '@/guicode/viewuicode/gameclub'
import { AreaButtonsControl } from '@/modules/homepage/areabtn/AreaButtonsControl'
import { EntranceId } from '@/modules/homepage/areabtn/EntranceId'
import { inTaskOrder, showTask } from '@/modules/panels/showTask'
import { standBelow } from '@/modules/panels/standBelow'
import { Tabs } from '@/modules/panels/Tabs'
import { PlatformSdkControl } from '@/modules/platform_sdk/PlatformSdkControl'
import { shownTask } from '@/modules/task/shownTask'
import { duePrizesIn, VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { ClientSlot } from '@/modules/utils/ClientSlot'
import { markSeenToday } from '@/modules/utils/seenToday'
import { hostButton } from '@/utils/hostButton'
import { single } from '@/utils/single'
import { clubTasks, clubTypes, count, taskOf } from './channelState'
import { channelScenes } from './scenes'

/** The host's game club and its tasks. The host lays a button of its own over the game's, and tells of a visit. */
export class GameClubMainControl extends PanelControl<UI_ViewGameClub> {
  static readonly getInstance = single(() => new GameClubMainControl(UI_ViewGameClub, channelScenes.gameClub))

  /**
   * `declare` emits no field, so nothing can reset the value to undefined. It is set at the first
   * show, and `updateOnShow` and `draw` rely on that.
   */
  declare private tabs: Tabs<'gift' | 'task'>

  override initOnceWhenOnShow(): void {
    this.tabs = new Tabs(
      this,
      {
        gift: { title: 'gameclub_tab_gift', prizes: () => duePrizesIn(clubTasks().gift) },
        task: { title: 'gameclub_tab_task', prizes: () => duePrizesIn(clubTasks().task) },
      },
      { list: this.view.m_list_tab, fillsWidth: true },
    )
    // The page gets the callback because a press on the host's button never reaches the game's
    // view.
    tellPage({ gameClubVisited: visited })
    this.view.m_btn_gameClub.onClick(this, visited)
  }

  override updateOnShow(): void {
    const scenes = SceneControl.getInstance()
    this.tabs.openLit(this.tabs.current)
    // Marked before the red point is refreshed, because the red point asks whether the club was
    // seen today. No task event comes with the mark, so the refresh is explicit.
    markSeenToday(ClientSlot.gameClubSeen)
    AreaButtonsControl.getInstance().updateRedPoint(EntranceId.gameClub)
    this.watch(VOTaskControl.getInstance(), 'TASK_CHANGE')
    // Another scene opening or closing may cover or uncover this one, so the place of the host's
    // button is decided anew each time.
    for (const event of ['EVENT_SCENE_OPEN', 'EVENT_SCENE_CLOSE'] as const)
      this.hear(scenes, event, this.updateOnAnimationComplete)
  }

  /** The host's button would lie over whatever opens above the panel, too. */
  override updateOnAnimationComplete(): void {
    const host = PlatformSdkControl.getInstance()
    // The button is laid only while this scene is the last one, at the spot of the game's own
    // button.
    if (SceneControl.getInstance().getLastScene() === this.scene)
      host.setGameClubButton(hostButton(this.view.m_btn_gameClub))
    else host.destroyGameClubButton()
  }

  override updateOnHide(): void {
    // Without this the host's button would outlive the panel.
    PlatformSdkControl.getInstance().destroyGameClubButton()
  }

  protected override draw(): void {
    const { view, tabs } = this
    view.m_txt_restar.visible = tabs.current === 'task'
    view.m_list_task.fill(inTaskOrder(clubTasks()[tabs.current].map(shownTask)), showTask)
    standBelow(view.m_host, view.m_list_task)
  }
}

/**
 * A visit counts for the first exclusive and the first daily task; general ones are not touched.
 * Tasks that are not open are skipped by `count`, so several reports of one visit do no harm once
 * they are finished.
 */
function visited(): void {
  for (const type of [clubTypes().exclusive, clubTypes().daily]) count(taskOf(type))
}
