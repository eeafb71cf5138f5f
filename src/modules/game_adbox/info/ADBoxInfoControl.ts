import { PanelControl } from '@/common/scene/PanelControl'
import { SceneControl } from '@/common/scene/SceneControl'
import { word } from '@/globals/word'
import { UI_ViewADBoxInfo } from '@/guicode/viewuicode/game_adbox'
import { HomeControl } from '@/modules/home/control/HomeControl'
import { HomeTab } from '@/modules/home/homeTabs'
import { openMall } from '@/modules/mall/mallWays'
import { openTasks } from '@/modules/task/openTasks'
import { TotalWatchADBoxInfoClientTableData } from '@/staticdata/shop'
import { single } from '@/utils/single'
import { adBoxScenes } from '../scenes'

/** The shop's row for each source that lies there; but for the guild's, the others are among the tasks. */
const SHOP_ROWS: Record<number, number | undefined> = { 2: 5, 3: 3, 10: 7, 12: 15 }
const GUILD_SOURCE = 11

/** Where videos are to be seen, and the way there. */
export class ADBoxInfoControl extends PanelControl<UI_ViewADBoxInfo> {
  static readonly getInstance = single(() => new ADBoxInfoControl(UI_ViewADBoxInfo, adBoxScenes.info))

  protected override draw(): void {
    const sources = Object.values(TotalWatchADBoxInfoClientTableData.parseAllData())
    this.view.m_list_ad_box_info.fill(sources, (row, { id, info }) => {
      row.m_task_info.text = word(info)
      row.m_btn_leave.setClick(this, () => this.leaveFor(id))
    })
  }

  private leaveFor(source: number): void {
    for (const { id } of Object.values(adBoxScenes)) SceneControl.getInstance().popSceneByID(id)
    if (SHOP_ROWS[source]) openMall(SHOP_ROWS[source])
    else if (source === GUILD_SOURCE) HomeControl.getInstance().setHomeButtonIndex(HomeTab.guild)
    else openTasks()
  }
}
