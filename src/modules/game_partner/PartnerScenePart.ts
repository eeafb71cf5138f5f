/*
 * Draws one scene's picture and a single list of its partners, the owned ones before the others,
 * each group under a heading. Headings and partners share the list as entries of two types, a word
 * key or an item, and `showRow` tells them apart by that. A click on a partner opens its levels.
 */
import { word } from '@/globals/word'
import type { UI_ItemPartnerExplore, UI_ItemPartnerScene } from '@/guicode/viewuicode/game_hero_cultivate'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { VOItemFactory } from '@/modules/item_datas/VOItemFactory'
import { VOItemPartner } from '@/modules/item_datas/VOItemPartner'
import { PartControl } from '@/modules/panels/PartControl'
import { ItemCompanionTableDataUtils } from '@/modules/utils/items'
import { ItemCompanionSceneTableData } from '@/staticdata/fashion'
import { currentPartner, openPartnerLevels } from './partnerWays'

const HEADING = 48
const LINE = 116

/** A partner, or the heading above those that are owned or not. */
type Row = VOItemPartner | 'role_head_group_have' | 'role_head_group_not_have'

/** One scene, and what each of its partners does there. */
export class PartnerScenePart extends PartControl<UI_ItemPartnerScene> {
  /**
   * `sceneID` is asked again at every draw, so the owner can change scenes without making a new
   * part.
   */
  constructor(
    view: UI_ItemPartnerScene,
    private readonly sceneID: () => number,
  ) {
    super(view)
  }

  protected override draw(): void {
    const sceneID = this.sceneID()
    // A partner that the player has no item for gets one made from its id, so that both kinds can
    // be drawn alike. Anything that isn't a `VOItemPartner` is left out.
    const partners = (ItemCompanionTableDataUtils.getCompanionsByScene(sceneID) ?? [])
      .map(
        ({ id }) => VOItemControl.getInstance().getItemByStaticId(id) ?? VOItemFactory.createItemDataBy(id),
      )
      .filter(item => item instanceof VOItemPartner)
    // An empty group yields no rows at all, not even its heading: 2 owned and 0 missing make 3
    // rows, 2 and 1 make 5.
    const group = (heading: Row, isMe: boolean): Row[] => {
      const members = partners.filter(partner => partner.isMe === isMe)
      return members.length ? [heading, ...members] : []
    }
    this.view.m_loader_scene.url = ItemCompanionSceneTableData.getData(sceneID)?.sceneUrl ?? ''
    this.view.m_list_info.fill(
      [...group('role_head_group_have', true), ...group('role_head_group_not_have', false)],
      showRow,
    )
  }
}

function showRow(row: UI_ItemPartnerExplore, entry: Row): void {
  const isHeading = typeof entry === 'string'
  row.c_content.pageIf('heading', isHeading)
  // Set for both kinds, so a row that is filled again with the other kind doesn't keep the wrong
  // height.
  row.height = isHeading ? HEADING : LINE
  // Replaces the click for headings as well; there it stops at `isHeading` and opens nothing.
  row.setClick(row, () => isHeading || openPartnerLevels(entry.id))
  if (isHeading) {
    row.m_txt_title.text = word(entry)
    return
  }
  // The carried partner is tested first, because it would otherwise pass as merely owned.
  row.c_state.page = entry.id === currentPartner()?.id ? 'carried' : entry.isMe ? 'owned' : 'not owned'
  row.m_loader_icon.url = entry.getIcon()
  row.m_txt_content.text = word('panel_named', entry.getName(), word(entry.partnerLevelData?.exploreInfo))
}
