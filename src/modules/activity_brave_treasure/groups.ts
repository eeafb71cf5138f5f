import { word } from '@/globals/word'
import { AlertButtons, AlertControl } from '@/modules/alert/panel_normal_alert/AlertControl'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { tapCell } from '@/modules/items/cellTap'
import { itemOfDrop } from '@/modules/mall/shelves/wares'
import {
  ActivityBraveTreasureTableDataUtils,
  ActivityLuckDrawGroupTableDataUtils,
  ActivityLuckDrawPoolTableDataUtils,
} from '@/modules/utils/draws'
import type { ActivityBraveTreasurePoolTableData } from '@/staticdata/activityDraws'
import type { UIObject } from '@/uikit/UIObject'

export interface PrizeGroup {
  readonly tabledata: ActivityBraveTreasurePoolTableData
  /** The prizes of a grand group; the others are shown as a whole. */
  readonly pool: readonly Drop[]
}

/** In the order of the board. */
export const groupsOf = (activityID: number): PrizeGroup[] =>
  (ActivityBraveTreasureTableDataUtils.getPoolGroupData(activityID) ?? []).map(tabledata => {
    const odds = ActivityLuckDrawGroupTableDataUtils.getGroupDataByID(activityID, tabledata.groupId)
    const pool = odds && tabledata.isGrand ? ActivityLuckDrawPoolTableDataUtils.getPoolPrize(odds.pool) : []
    return { tabledata, pool: pool ?? [] }
  })

/** What a tap on a group does. The text of a grand one may name its prizes. */
export function tellOfGroup({ tabledata: { dropItem, desc }, pool }: PrizeGroup, cell: UIObject): void {
  const item = dropItem.dropID && itemOfDrop(dropItem)
  if (item) return void tapCell(item, cell)
  const names = pool.map(prize => itemOfDrop(prize)?.getName()).join(word('list_comma'))
  if (desc) AlertControl.getInstance().alertOnlyText(word(desc, names), AlertButtons.confirm)
}
