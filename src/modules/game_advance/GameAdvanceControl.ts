import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { type UI_ItemGameAdvance, UI_ViewGameAdvance } from '@/guicode/viewuicode/game_advance'
import { all } from '@/modules/utils/shapes'
import { EvolutionHandbookTableData } from '@/staticdata/looks'
import { single } from '@/utils/single'
import { advanceScenes } from './scenes'

/** The handbook: short tips on how to get stronger. */
export class GameAdvanceControl extends PanelControl<UI_ViewGameAdvance> {
  static readonly getInstance = single(
    () => new GameAdvanceControl(UI_ViewGameAdvance, advanceScenes.handbook),
  )

  override initOnceWhenOnShow(): void {
    this.view.m_list_content.m_listItemRender = (
      _,
      item: UI_ItemGameAdvance,
      row: EvolutionHandbookTableData,
    ) => {
      item.m_loader_icon.url = row.icon
      item.m_txt_title.text = word(row.title)
      item.m_txt_content.text = word(row.details)
    }
  }

  override updateOnShow(): void {
    this.view.m_list_content.dataSource = all(EvolutionHandbookTableData)
  }
}
