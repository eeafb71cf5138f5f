import { PanelControl } from '@/common/scene/PanelControl'
import { UI_ViewGameTTSidebar } from '@/guicode/viewuicode/game_homepage'
import { VODropItemControl } from '@/modules/item_datas/VODropItemControl'
import { ItemGoodsControl } from '@/modules/items/ItemGoodsControl'
import { PlatformSdkControl } from '@/modules/platform_sdk/PlatformSdkControl'
import { game } from '@/modules/utils/game'
import { TaskTableData } from '@/staticdata/home'
import { single } from '@/utils/single'
import { homeScenes } from '../scenes'
import { SideBarState, SideBarTask } from './SideBarTask'

/** Shows the reward for entering from the side bar, leads there, and takes it. */
export class GameTTSidebarControl extends PanelControl<UI_ViewGameTTSidebar> {
  static readonly getInstance = single(
    () => new GameTTSidebarControl(UI_ViewGameTTSidebar, homeScenes.sideBar),
  )

  private readonly task = SideBarTask.getInstance()

  override initOnceWhenOnShow(): void {
    this.view.m_btn_link.onClick(this, this.goOn)
  }

  override updateOnShow(): void {
    this.watch(game.taskEvents, 'TASK_CHANGE')
  }

  protected override draw(): void {
    const { state, m_taskID } = this.task
    this.view.c_receive.selectedIndex = state ?? SideBarState.taken
    const row = state === undefined ? undefined : TaskTableData.getData(m_taskID)
    if (!row) return
    const prizes = VODropItemControl.getInstance().getShowDropItemListById(row.prizeID)
    this.view.m_list_award.fill(prizes, (cell, item) => {
      ItemGoodsControl.getInstance().createItemGoods(this.scene.sceneId, item, cell.m_item, true)
      cell.c_receive.pageIf('claimed', state === SideBarState.taken)
    })
  }

  private goOn(): void {
    if (this.task.state === SideBarState.running) PlatformSdkControl.getInstance().navigateToScene()
    else if (this.task.state === SideBarState.finished) this.task.take()
    else this.hideScene()
  }
}
