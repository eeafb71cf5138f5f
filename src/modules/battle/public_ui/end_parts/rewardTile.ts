import { timer } from '@/engine/Timer'
import { withCommas } from '@/engine/text/withCommas'
import { word } from '@/globals/word'
import type { UI_ItemEndReward } from '@/guicode/viewuicode/basic_component'
import type { UI_PanelAddAdditional } from '@/guicode/viewuicode/game_pve'
import { VoRunesType } from '@/modules/game_runes/vos/VoRunesType'
import { ItemType } from '@/modules/item_datas/itemKinds'
import { VOHeroEquip } from '@/modules/item_datas/VOHeroEquip'
import type { VOItemBase } from '@/modules/item_datas/VOItemBase'
import { ItemRuneTableData } from '@/staticdata/gems'
import type { ScrollPane } from '@/uikit/ScrollPane'
import type { UIList } from '@/uikit/uikit_extension_core/UIList'
import { UIKitUtils } from '@/utils/UIKitUtils'

/** `param` of the items that activities add to a prize. */
const BONUS_PARAM = 1301

/** So long each end of a row can be read. */
const READ_MS = 1600

/** A row of tiles. */
export function fillRewards(list: UIList<UI_ItemEndReward>, items: readonly VOItemBase[]): void {
  list.fill(items, showRewardTile)
  passRewards(list)
}

/**
 * Shows a row from its beginning. Tiles that have no room in it then come into view by themselves, since nobody looks for
 * them, and it goes back. A player who moves it is left alone.
 */
export function passRewards({ scrollPane: row }: UIList<UI_ItemEndReward>): void {
  if (!row) return
  row.scrollTo(0, 0)
  timer.once(READ_MS, row, goToEnd, [row])
}

function goToEnd(row: ScrollPane): void {
  if (row.underWay || row.scrollX || !row.hasRoom(-1, 0)) return
  row.scrollTo(row.contentWidth, 0, true)
  timer.once(READ_MS, row, goBack, [row])
}

function goBack(row: ScrollPane): void {
  if (!row.underWay && !row.hasRoom(-1, 0)) row.scrollTo(0, 0, true)
}

/** One tile of a grid of rewards. An amount of 0 tells that a limit was reached. */
export function showRewardTile(tile: UI_ItemEndReward, item: VOItemBase): void {
  const { baseData: row, isVirtualItem, count } = item
  const page = UIKitUtils.selectedIndexByControl
  const rune = row?.type === ItemType.rune ? ItemRuneTableData.getData(item.id) : undefined
  tile.c_virtual.pageIf('virtual item', isVirtualItem)
  page(tile.c_type, row?.type ?? 0)
  page(tile.c_virtualID, isVirtualItem ? item.id : 0)
  page(tile.c_quality, item.quality)
  tile.m_loader_icon.url = isVirtualItem ? '' : item.getIcon(true)
  tile.m_loader_virtual_icon.url = isVirtualItem ? item.getIcon(true) : ''
  tile.m_loader_level_icon.url = rune?.levelIcon ?? ''
  page(tile.c_solt_bg_icon, rune?.level_bg_icon ?? 0)
  page(tile.c_rune_level_animontion, rune?.runeLevel ?? 0)
  page(tile.c_identifying, item.identifying)
  page(tile.m_item_equip_type.c_type, jobOf(item))
  tile.c_icon_odds.pageIf('large rune mark', rune && rune.holeType !== VoRunesType.SMALL_RUNE_SLOT)
  tile.m_txt_name.text = item.getName()
  tile.m_txt_num.text = `x${withCommas(count)}`
  tile.c_max.pageIf('count shown', count)
  tile.m_txt_box_max.text = word('pvpend_box_max')
  tile.m_txt_theme_max.text = word('pvpend_theme_max')
  tile.c_prize_tital.pageIf('bonus title', item.param === BONUS_PARAM)
}

/** Whose heroes wear a piece of equipment. One for everybody has no mark. */
function jobOf(item: VOItemBase): number {
  const jobs = item instanceof VOHeroEquip ? (item.equipTabData?.heroGroup ?? []) : []
  return jobs.length === 1 ? jobs[0] : 0
}

type Amounts = Pick<UI_PanelAddAdditional, 'm_item_score' | 'm_item_gold' | 'm_item_diamond' | 'c_reward_num'>

/** The first three of some rewards, side by side. What was not granted is grey. */
export function showAmounts(view: Amounts, items: readonly VOItemBase[]): void {
  UIKitUtils.selectedIndexByControl(view.c_reward_num, items.length)
  for (const [at, slot] of [view.m_item_score, view.m_item_gold, view.m_item_diamond].entries()) {
    const item = items[at]
    if (!item) return
    slot.m_loader_icon.url = item.getIcon(!item.isVirtualItem)
    slot.m_txt_num.text = item.count
    slot.c_gray.pageIf('usual', item.count)
  }
}
