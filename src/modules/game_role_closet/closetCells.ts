import { showRedPoint } from '@/common/scene/showRedPoint'
import { word } from '@/globals/word'
import type {
  UI_ItemClosetChoose,
  UI_ItemClosetStage,
  UI_ItemEquipment,
} from '@/guicode/viewuicode/game_role_closet'
import type { RealItem } from '@/modules/item_datas/VOItemBase'
import { ItemFashionTableDataUtils } from '@/modules/utils/fashion'
import { FashionShowPositionTableData, ItemFashionTableData } from '@/staticdata/fashion'
import type { UIList } from '@/uikit/uikit_extension_core/UIList'
import { dress, POSITIONS } from './dress'
import { levelRowOf, VORoleClosetControl } from './vos/VORoleClosetControl'

// What the closet and its preview both show.

/** A fashion with its level; one that the player lacks is grey, and has its name. In a preview nothing is levelled. */
export function showFashion(cell: UI_ItemEquipment, fashion: RealItem, isPreview = false): void {
  const isTop = !levelRowOf(fashion)?.cost.length
  cell.c_state.page = fashion.isMe ? 'owned' : 'missing'
  cell.c_quality.selectedIndex = fashion.baseData.quality
  cell.m_loader_icon.url = fashion.getIcon(true)
  cell.m_loader_position.url = ItemFashionTableData.getData(fashion.id)?.type_url ?? ''
  cell.m_txt_name.text = fashion.getName()
  cell.m_txt_lv.text = !fashion.isMe
    ? ''
    : isTop
      ? word('closet_top_level')
      : word('common_level', fashion.serverData.level)
  showRedPoint(cell, !isPreview && fashion.isMe && VORoleClosetControl.getInstance().isEquipmentLvUp(fashion))
}

/** The figure between its six slots. `tap` hears of a slot and what is in it. */
export function showStage(
  stage: UI_ItemClosetStage,
  fashionAt: (position: number) => RealItem | undefined,
  tap: (position: number, fashion: RealItem | undefined) => void,
  isPreview = false,
): void {
  dress(stage.m_item_role, VORoleClosetControl.getInstance().dressedIn(fashionAt))
  stage.m_item_role.setClick(stage, () => stage.m_item_role.t_cheer.play())
  for (const position of POSITIONS) {
    const [cell, fashion] = [stage[`m_ItemEquipment${position}`], fashionAt(position)]
    cell.setClick(cell, () => tap(position, fashion))
    if (fashion) showFashion(cell, fashion, isPreview)
    else showSlot(cell, position, isPreview)
  }
}

function showSlot(cell: UI_ItemEquipment, position: number, isPreview: boolean): void {
  const store = VORoleClosetControl.getInstance()
  const row = FashionShowPositionTableData.getData(position)
  cell.c_state.page = store.whyClosed(position) ? 'closed' : 'empty'
  cell.m_loader_icon.url = row?.typeIconUrl ?? ''
  cell.m_loader_position.url = ''
  cell.m_txt_name.text = word(row?.name ?? '')
  cell.m_txt_lv.text = ''
  showRedPoint(cell, !isPreview && store.isBare(position))
}

/** A button for all positions (0), and one for each. */
export function showFilter(
  list: UIList<UI_ItemClosetChoose>,
  chosen: number,
  choose: (position: number) => void,
): void {
  list.fill([undefined, ...ItemFashionTableDataUtils.fashionShowPostion], (button, row) => {
    button.name = `filter_${row?.id ?? 0}`
    button.icon = row?.typeIconUrl ?? ''
    button.c_fashion_type.pageIf('position', row)
    button.setClick(button, () => choose(row?.id ?? 0))
  })
  list.selectedIndex = chosen
}
