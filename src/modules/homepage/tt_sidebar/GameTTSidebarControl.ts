import { PanelControl } from '@/common/scene/PanelControl'
import { type UI_ItemTTSidebarAward, UI_ViewGameTTSidebar } from '@/guicode/viewuicode/game_homepage'
import { VODropItemControl } from '@/modules/item_datas/VODropItemControl'
import type { VOItemBase } from '@/modules/item_datas/VOItemBase'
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
    this.view.m_list_award.m_listItemRender = (_, row: UI_ItemTTSidebarAward, item: VOItemBase) => {
      ItemGoodsControl.getInstance().createItemGoods(this.scene.sceneId, item, row.m_item, true)
      row.c_receive.pageIf('claimed', this.task.state === SideBarState.taken)
    }
    game.taskEvents.on('TASK_CHANGE', this, this.updateData)
  }

  override updateOnShow(): void {
    this.updateData()
  }

  updateData(): void {
    if (!this.isOnStage) return
    const { state, m_taskID } = this.task
    this.view.c_receive.selectedIndex = state ?? SideBarState.taken
    const row = state === undefined ? undefined : TaskTableData.getData(m_taskID)
    if (row)
      this.view.m_list_award.dataSource = VODropItemControl.getInstance().getShowDropItemListById(row.prizeID)
  }

  private goOn(): void {
    if (this.task.state === SideBarState.running) PlatformSdkControl.getInstance().navigateToScene()
    else if (this.task.state === SideBarState.finished) this.task.take()
    else this.hideScene()
  }
}
