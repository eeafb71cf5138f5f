import type { UI_ItemPartnerDrop } from '@/guicode/viewuicode/basic_component'
import { VOItemFactory } from '@/modules/item_datas/VOItemFactory'
import { go } from '@/modules/utils/go'
import { ItemCompanionDropSceneTableData } from '@/staticdata/fashion'

/** The partner that a mode's battles may bring; a tap tells of it. Hidden where there is none. */
export function showPartnerDrop(view: UI_ItemPartnerDrop, dropScene: number): void {
  const id = ItemCompanionDropSceneTableData.getData(dropScene)?.cond[0]?.companionId
  const partner = id ? VOItemFactory.createItemDataBy(id) : undefined
  view.visible = !!partner
  if (!partner) return
  view.m_loader_icon.url = partner.getIcon(true)
  view.setClick(view, () => go.partnerInfo(partner))
}
