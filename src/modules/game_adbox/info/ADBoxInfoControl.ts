import { PanelControl } from '@/common/scene/PanelControl'
import { SceneControl } from '@/common/scene/SceneControl'
import { word } from '@/globals/word'
import { UI_ViewADBoxInfo } from '@/guicode/viewuicode/game_adbox'
import { eventNews } from '@/modules/activitys/events'
import { fitToList } from '@/modules/panels/fitToList'
import { all } from '@/modules/utils/shapes'
import { TotalWatchADBoxInfoClientTableData } from '@/staticdata/shop'
import { single } from '@/utils/single'
import { adBoxScenes } from '../scenes'
import { places } from './places'

/** Where videos are to be seen, how many of today's are left there, and the way. */
export class ADBoxInfoControl extends PanelControl<UI_ViewADBoxInfo> {
  static readonly getInstance = single(() => new ADBoxInfoControl(UI_ViewADBoxInfo, adBoxScenes.info))

  override updateOnShow(): void {
    // Midnight brings all videos back, one store after the other.
    this.watch(eventNews, 'EVENT_NEWS')
  }

  protected override draw(): void {
    const sources = all(TotalWatchADBoxInfoClientTableData).filter(({ id }) => places[id]?.isOpen?.() ?? true)
    this.view.m_list_ad_box_info.fill(sources, (row, { id, info }) => {
      const { watched = 1, most } = places[id]?.today?.() ?? {}
      row.name = info
      row.m_task_info.text = word(info)
      row.m_progress_bar.max = most || 1
      row.m_progress_bar.value = most ? Math.min(watched, most) : 1
      if (!most) row.m_progress_bar.title = '-/-'
      row.m_btn_leave.visible = !most || watched < most
      row.m_btn_leave.setClick(this, () => this.leaveFor(id))
    })
    fitToList(this.view, this.view.m_list_ad_box_info)
  }

  private leaveFor(source: number): void {
    for (const { id } of Object.values(adBoxScenes)) SceneControl.getInstance().popSceneByID(id)
    places[source]?.go()
  }
}
