import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import type { WordKey } from '@/globals/words'
import { type UI_ItemPartnerExplore, UI_ViewPartnerExplore } from '@/guicode/viewuicode/game_partner'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { VOItemFactory } from '@/modules/item_datas/VOItemFactory'
import { VOItemPartner } from '@/modules/item_datas/VOItemPartner'
import { ItemCompanionTableDataUtils } from '@/modules/utils/items'
import { ItemCompanionSceneTableData } from '@/staticdata/fashion'
import { single } from '@/utils/single'
import { currentPartner, openPartnerLevels } from './partnerWays'
import { partnerScenes } from './scenes'

const HEADING = 48
const LINE = 116

/** A partner, or the heading above those that are owned or not. */
type Row = VOItemPartner | 'role_head_group_have' | 'role_head_group_not_have'

/** One scene, and what each of its partners does there. */
export class PartnerExploreControl extends PanelControl<UI_ViewPartnerExplore> {
  static readonly getInstance = single(
    () => new PartnerExploreControl(UI_ViewPartnerExplore, partnerScenes.explore),
  )

  private m_sceneID = 0

  openScene(sceneID: number): void {
    this.m_sceneID = sceneID
    this.scene.showScene()
  }

  protected override draw(): void {
    const partners = (ItemCompanionTableDataUtils.getCompanionsByScene(this.m_sceneID) ?? [])
      .map(
        ({ id }) => VOItemControl.getInstance().getItemByStaticId(id) ?? VOItemFactory.createItemDataBy(id),
      )
      .filter(item => item instanceof VOItemPartner)
    const group = (heading: Row, isMe: boolean): Row[] => {
      const members = partners.filter(partner => partner.isMe === isMe)
      return members.length ? [heading, ...members] : []
    }
    this.view.m_loader_scene.url = ItemCompanionSceneTableData.getData(this.m_sceneID)?.sceneUrl ?? ''
    this.view.m_list_info.fill(
      [...group('role_head_group_have', true), ...group('role_head_group_not_have', false)],
      showRow,
    )
  }
}

function showRow(row: UI_ItemPartnerExplore, entry: Row): void {
  const isHeading = typeof entry === 'string'
  row.c_content.pageIf('heading', isHeading)
  row.height = isHeading ? HEADING : LINE
  row.setClick(row, () => isHeading || openPartnerLevels(entry.id))
  if (isHeading) {
    row.m_txt_title.text = word(entry)
    return
  }
  row.c_state.page = entry.id === currentPartner()?.id ? 'carried' : entry.isMe ? 'owned' : 'not owned'
  row.m_loader_icon.url = entry.getIcon()
  row.m_txt_content.text = `${entry.getName()}：${word(entry.partnerLevelData?.exploreInfo as WordKey)}`
}
