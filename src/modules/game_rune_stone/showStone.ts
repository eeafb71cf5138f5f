import { showRedPoint } from '@/common/scene/showRedPoint'
import { word } from '@/globals/word'
import type { UI_ItemRuneInfo, UI_ItemRuneStone } from '@/guicode/viewuicode/game_rune_stone'
import { RuneStoneTableDataUtils } from '@/modules/utils/gems'
import { ItemTableDataUtils, qualityOf } from '@/modules/utils/items'
import type { ItemGemTableData } from '@/staticdata/gems'
import { ItemTableData } from '@/staticdata/items'
import { ItemUtils } from '@/utils/ItemUtils'
import { StoneLabel } from './inlay'
import { getRunePvpCondAttr, type Stones } from './vos/stoneLists'

export const iconOf = (id: number): string => ItemTableData.getData(id)?.icon ?? ''

/** The stone alone, without count or marks. */
export function showStone(cell: UI_ItemRuneStone, { id }: ItemGemTableData): void {
  cell.c_quality.selectedIndex = qualityOf(id)
  cell.m_loader_icon.url = iconOf(id)
  cell.m_txt_num.text = ''
  cell.c_lock.page = 'free'
  cell.c_inBattleArray.page = 'nowhere'
  cell.c_is_new.page = 'seen'
  showRedPoint(cell, false)
}

export function showStones(cell: UI_ItemRuneStone, { item, row, count }: Stones): void {
  showStone(cell, row)
  cell.name = `stone_${row.id}`
  cell.m_txt_num.text = `x${count}`
  cell.c_lock.pageIf('locked', item.serverData.lock)
  cell.c_inBattleArray.selectedIndex = item.inBattleArray
}

/** What a stone does; with an array, also how far its condition has come there. */
export function effectOf(stone: ItemGemTableData, arrayID = 0): string {
  const progress = arrayID ? getRunePvpCondAttr(stone, arrayID) : undefined
  const gain = ItemTableDataUtils.getSource(stone.id)
  const state = progress
    ? word('panel_aside', gain, word('rune_stone_word_txt_inlay') + progress.join('/'))
    : gain
  return [state, ItemTableDataUtils.getInfo(stone.id)].filter(Boolean).join('\n')
}

export function showRuneInfo(card: UI_ItemRuneInfo, stone: ItemGemTableData, arrayID: number): void {
  const part = RuneStoneTableDataUtils.getRuneStoneTypeByPart(StoneLabel.part, stone.slotType)
  const school = RuneStoneTableDataUtils.getRuneStoneDataBySuitType(stone.suitType)
  showStone(card.m_item_rune, stone)
  card.m_txt_name.text = ItemTableDataUtils.getName(stone.id)
  card.m_txt_part.text = word('rune_stone_word_part_type_position') + word(part?.name ?? '')
  card.m_txt_quality.text =
    word('rune_stone_word_part_type_quality') + ItemUtils.getQualityName(qualityOf(stone.id))
  card.m_txt_school.text = school ? word('rune_stone_word_part_type_school', word(school.name)) : ''
  card.m_txt_score.text = word('legend_stone_info_text_fight_value') + stone.baseFightValue
  card.m_txt_info.text = effectOf(stone, arrayID)
}
