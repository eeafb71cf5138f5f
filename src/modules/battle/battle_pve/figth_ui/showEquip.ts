/*
 * Fills the equipment bag's list and runs the popup that tells of one piece. `showBag` gives each
 * filled cell a click that leads to `showDetail`, which creates the popup once and refills it from
 * then on. The lists share that one popup, so at most one piece is told of at a time. Whether it
 * is open is read from its `parent`, not from a flag.
 */
import { boxIn } from '@/common/scene/boxIn'
import { pointAt } from '@/common/scene/pointAt'
import { PopPlace, popViewPlace } from '@/common/scene/popViewPlace'
import { stage } from '@/engine/Stage'
import { word } from '@/globals/word'
import {
  type UI_ItemPveEquip,
  type UI_ItemPveEquipIcon,
  UI_ViewEquipInfo,
} from '@/guicode/viewuicode/game_fight_pve'
import type { CSVPveEquipTableData } from '@/staticdata/skills'
import { root } from '@/uikit/root'
import type { UIObject } from '@/uikit/UIObject'
import type { UIList } from '@/uikit/uikit_extension_core/UIList'
import { VOFightShowInfoControl } from './VOFightShowInfoControl'

const BELOW_THE_LINES = 42

let detail: UI_ViewEquipInfo | undefined

export function showEquipIcon(view: UI_ItemPveEquipIcon, { icon, level }: CSVPveEquipTableData): void {
  // Levels count from 1 and pages from 0, so level 3 selects page 2.
  view.c_level.selectedIndex = level - 1
  view.m_loader_icon.url = icon
}

/** A tap on a piece tells of it above the list, or below one that stands at the top. The next tap closes that. */
export function showBag(list: UIList<UI_ItemPveEquip>): void {
  list.fill(VOFightShowInfoControl.getInstance().getEquipBagArrayList(), (cell, equip, slot) => {
    cell.name = `bag_${slot + 1}`
    // An empty slot returns before its click is set, so this also keeps a handler from an earlier
    // fill from answering.
    cell.touchable = !!equip
    cell.c_haveEquip.pageIf('equipment', equip)
    if (!equip) return
    showEquipIcon(cell.m_item_equip, equip)
    cell.setClick(cell, () => showDetail(equip, cell))
  })
}

function showDetail(equip: CSVPveEquipTableData, cell: UIObject): void {
  detail ??= UI_ViewEquipInfo.createInstance()
  detail.setClick(detail, hideEquipInfoView)
  showEquipIcon(detail.m_item_equip, equip)
  detail.m_txt_name.text = word(equip.name)
  detail.m_txt_des.text = VOFightShowInfoControl.getInstance().allLinesOf(equip).join('\n')
  // Must follow the text, whose height it uses, and precede the placing, which compares this
  // height. A text at y 100 that is 60 high gives 202.
  detail.height = detail.m_txt_des.y + detail.m_txt_des.height + BELOW_THE_LINES
  const box = boxIn(root, cell)
  // A cell at y 150 has no room above it for a popup 202 high, so that one goes below. Only the
  // top is taken from the result, as the popup is centred across the screen.
  const [, top] = popViewPlace(box.y > detail.height ? PopPlace.above : PopPlace.below, box, detail, root)
  root.showPopup(detail, (root.width - detail.width) / 2, top)
  pointAt(detail, box)
}

/** For a press on what decides something: while a piece is told of, the tap only closes that. */
export function decideNothingYet(): void {
  if (detail?.parent) stage.pointer.cancelClick()
}

export function hideEquipInfoView(): void {
  if (detail?.parent) root.hidePopup(detail)
}
