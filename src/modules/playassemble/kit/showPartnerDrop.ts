import type { UI_ItemPartnerDrop } from '@/guicode/viewuicode/basic_component'
import { VODropItemControl } from '@/modules/item_datas/VODropItemControl'
import { VOItemFactory } from '@/modules/item_datas/VOItemFactory'
import { go } from '@/modules/utils/go'
import { ItemCompanionDropSceneTableData } from '@/staticdata/fashion'

/** The partner that a mode's battles may bring, as long as it `mayCome`. */
export const showPartnerDrop = (view: UI_ItemPartnerDrop, dropScene: number, mayCome = true): void =>
  showPartner(
    view,
    mayCome ? ItemCompanionDropSceneTableData.getData(dropScene)?.cond[0]?.companionId : undefined,
  )

/** The partner that a drop may bring. */
export function showPartnerOfDrop(view: UI_ItemPartnerDrop, dropId = 0): void {
  showPartner(view, dropId && VODropItemControl.getInstance().getShowDropItemListById(dropId)[0]?.id)
}

/** A tap tells of it. Hidden where there is none. */
export function showPartner(view: UI_ItemPartnerDrop, id: number | undefined): void {
  const partner = id ? VOItemFactory.createItemDataBy(id) : undefined
  view.visible = !!partner
  if (!partner) return
  view.m_loader_icon.url = partner.getIcon(true)
  view.setClick(view, () => go.partnerInfo(partner))
}
