import { showRedPoint } from '@/common/scene/showRedPoint'
import { word } from '@/globals/word'
import type {
  UI_ItemEquip,
  UI_ItemEquipSummary,
  UI_ItemForgeStar,
} from '@/guicode/viewuicode/game_hero_equip'
import { VOHeroEquip } from '@/modules/item_datas/VOHeroEquip'
import type { RealItem } from '@/modules/item_datas/VOItemBase'
import { showItem } from '@/modules/panels/drops'
import { ItemTableDataUtils } from '@/modules/utils/items'
import type { UIList } from '@/uikit/uikit_extension_core/UIList'
import { ItemUtils } from '@/utils/ItemUtils'
import { fightValueOfPiece } from './vos/VoItemHeroEquipControl'
import { SlotState, type VoItemHeroEquipData } from './vos/VoItemHeroEquipData'

const FEW_JOBS = 2

// The rows count positions and jobs from 1, their names from 0.
export const positionName = (pos: number): string => ItemUtils.getEquipTypeName(pos - 1)
const jobName = (job: number): string => ItemUtils.getJobName(job - 1)

/** Shows an item or nothing, and none of the marks of the one before. */
export function showCell(cell: UI_ItemEquip, item: RealItem | undefined, withWearer = false): void {
  const piece = item instanceof VOHeroEquip ? item : undefined
  if (piece) piece.hideLv = piece.hideStar = false
  const goods = showItem(cell, item, false)
  if (goods) goods.renderSelf.m_txt_num.text = ''
  if (withWearer && piece?.bundleHero) goods?.setEquipHeroLoader(piece.bundleHero)
  cell.c_state.page = item ? 'filled' : 'empty'
  cell.c_choice.page = 'plain'
  cell.m_img_lock.visible = !!item?.serverData.lock
  cell.m_img_add.visible = cell.m_mark_new.visible = cell.m_btn_choose.visible = false
  cell.m_txt_num.text = ''
}

/** A row of a list, under the name of its kind. */
export function showListed(cell: UI_ItemEquip, item: RealItem, tap?: () => void): void {
  showCell(cell, item, true)
  cell.name = `piece_${item.id}`
  cell.setClick(cell, () => tap?.())
}

export function showSlot(cell: UI_ItemEquip, slot: VoItemHeroEquipData): void {
  showCell(cell, slot.m_equipBaseData)
  cell.name = `position_${slot.m_type}`
  cell.c_state.selectedIndex = slot.m_state
  cell.c_pos.selectedIndex = slot.m_type - 1
  cell.m_img_add.visible = slot.m_state === SlotState.empty && slot.m_hasEquip
  showRedPoint(cell, slot.m_hasChange)
}

export function showSummary(view: UI_ItemEquipSummary, piece: VOHeroEquip): void {
  const { pos = 0, heroGroup = [] } = piece.equipTabData ?? {}
  const jobs = heroGroup.length > FEW_JOBS ? [word('equip_any_job')] : heroGroup.map(jobName)
  showCell(view.m_item_equip, piece, true)
  view.m_txt_name.text = piece.getName()
  view.m_txt_job_info.text = [
    ItemUtils.getQualityName(piece.baseData.quality),
    positionName(pos),
    ...jobs,
  ].join(' · ')
  view.m_itemFightValue.m_txt_fighting.text = fightValueOfPiece(piece)
}

/** What it does beyond its attributes. */
export function effectOf({ id }: VOHeroEquip): string {
  const effect = ItemTableDataUtils.getInfo(id)
  return effect && `${effect}\n${word('equip_effect_once')}`
}

/** The first `lit` of so many stars shine, and the one after them beckons. */
export function showStars(list: UIList<UI_ItemForgeStar>, count: number, lit: number): void {
  list.fill(
    Array.from({ length: count }, (_, at) => at),
    (star, at) => {
      star.c_state.page = at < lit ? 'lit' : at === lit ? 'next' : 'unlit'
    },
  )
}
