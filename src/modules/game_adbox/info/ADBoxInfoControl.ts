import { PanelControl } from '@/common/scene/PanelControl'
import { SceneControl } from '@/common/scene/SceneControl'
import { TypeMatching } from '@/consts/TypeMatching'
import { word } from '@/globals/word'
import { UI_ViewADBoxInfo } from '@/guicode/viewuicode/game_adbox'
import { enterCooperation } from '@/modules/gameMatch/cooperation/cooperationButton'
import { openSelectMatch } from '@/modules/gameMatch/panel_matching/selectWays'
import { HomeControl } from '@/modules/home/control/HomeControl'
import { HomeTab } from '@/modules/home/homeTabs'
import { openMall } from '@/modules/mall/mallWays'
import { openTasks } from '@/modules/task/openTasks'
import { TotalWatchADBoxInfoClientTableData } from '@/staticdata/shop'
import { single } from '@/utils/single'
import { adBoxScenes } from '../scenes'

/** By source. Those that aren't named are among the tasks. */
const WAYS: Record<number, (() => void) | undefined> = {
  2: () => openMall(5),
  3: () => openMall(3),
  5: () => openSelectMatch(),
  6: () => openSelectMatch(),
  7: () => enterCooperation(() => openSelectMatch(TypeMatching.MATCH_TYPE_COOPER)),
  10: () => openMall(7),
  11: () => HomeControl.getInstance().setHomeButtonIndex(HomeTab.guild),
  12: () => openMall(15),
}

/** Where videos are to be seen, and the way there. */
export class ADBoxInfoControl extends PanelControl<UI_ViewADBoxInfo> {
  static readonly getInstance = single(() => new ADBoxInfoControl(UI_ViewADBoxInfo, adBoxScenes.info))

  protected override draw(): void {
    const sources = Object.values(TotalWatchADBoxInfoClientTableData.parseAllData())
    this.view.m_list_ad_box_info.fill(sources, (row, { id, info }) => {
      row.name = info
      row.m_task_info.text = word(info)
      row.m_btn_leave.setClick(this, () => this.leaveFor(id))
    })
  }

  private leaveFor(source: number): void {
    for (const { id } of Object.values(adBoxScenes)) SceneControl.getInstance().popSceneByID(id)
    const leave = WAYS[source] ?? openTasks
    leave()
  }
}
