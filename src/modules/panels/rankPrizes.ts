import type { UI_ItemRankPrize } from '@/guicode/viewuicode/basic_component'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { RankListPrizeTableDataUtils } from '@/modules/utils/leagues'
import type { UIList } from '@/uikit/uikit_extension_core/UIList'
import { showDrops } from './drops'
import { rankPageOf } from './players'

/** So many places from the first one on get the same prize. */
export interface RankBand {
  readonly first: number
  readonly places: number
  readonly prize: readonly Drop[]
}

export const bandsOfList = (rankType: number): RankBand[] =>
  Object.values(RankListPrizeTableDataUtils.getRankPrizeListByType(rankType) ?? {}).map(rows => ({
    first: rows[0].rankid,
    places: rows.length,
    prize: rows[0].prize,
  }))

export function showRankPrizes(list: UIList<UI_ItemRankPrize>, bands: readonly RankBand[]): void {
  list.fill(bands, (row, { first, places, prize }) => {
    row.c_rank.page = places > 1 ? 'number' : rankPageOf(first)
    row.m_txt_rank.text = places > 1 ? `${first}-${first + places - 1}` : String(first)
    showDrops(row.m_list_reward, prize)
  })
}
