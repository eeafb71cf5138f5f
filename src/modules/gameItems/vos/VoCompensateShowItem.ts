import { word } from '@/globals/word'
import { type Compensation, VOItemControl } from '@/modules/item_datas/VOItemControl'
import { VOItemPartner } from '@/modules/item_datas/VOItemPartner'
import { ItemTableDataUtils } from '@/modules/utils/items'

/** Pages of a row's `show`. */
export const RowState = { item: 0, text: 1, partner: 2 } as const

/** One line of what duplicates were turned into. */
export class VoCompensateShowItem {
  /** What was given, and how much of it. */
  m_typeID = 0
  m_typeIDCount = 0
  /** The duplicates. */
  m_itemName: string[] = []
  m_show_state: number = RowState.item
  m_rep = ''
  /** 1: in the full form, also with one name. */
  m_chooseIndex = 0

  constructor(values: Partial<VoCompensateShowItem>) {
    Object.assign(this, values)
  }

  /** One line for each item that was given in place of others. */
  static getResetItemDataByItemType(compensations: readonly Compensation[]): VoCompensateShowItem[] {
    const rows = new Map<number, VoCompensateShowItem>()
    const m_rep = word('UI_describe_46')
    for (const { m_compensateItemID: id, compensateVec } of compensations) {
      const [given] = compensateVec
      if (!given || (!rows.has(given.dropID) && isGrowingPartner(id))) continue
      const row = rows.get(given.dropID) ?? new VoCompensateShowItem({ m_typeID: given.dropID, m_rep })
      row.m_itemName.push(ItemTableDataUtils.getName(id))
      row.m_typeIDCount += given.dropNum
      rows.set(given.dropID, row)
    }
    return [...rows.values()]
  }
}

/** Its duplicates are its material, of which the partners' own line tells. */
export function isGrowingPartner(id: number): boolean {
  const partner = VOItemControl.getInstance().getItemByStaticId(id)
  return partner instanceof VOItemPartner && partner.isMe && !partner.isMax
}
