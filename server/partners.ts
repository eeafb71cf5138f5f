import { carriedOf } from '@/modules/game_partner/carried'
import { type Drop, ItemType } from '@/modules/item_datas/itemKinds'
import { ItemCompanionLevelUpTableData } from '@/staticdata/fashion'
import { ItemTableData } from '@/staticdata/items'
import { stacksOf } from './bag'
import type { Role } from './roles'
import { rowOf, rowsOf } from './tables'

/** What the carried partner adds to a victory. */
export function partnerPrize(role: Role): Drop[] {
  const held = stacksOf(role).filter(
    ({ id, count }) => count && rowOf(ItemTableData, id)?.type === ItemType.partner,
  )
  const partner = carriedOf(held, ({ id }) => rowOf(ItemTableData, id)!.quality)
  const levels = rowsOf(ItemCompanionLevelUpTableData).filter(
    ({ companionId }) => companionId === partner?.id,
  )
  return [...((levels.findLast(({ level }) => level <= partner!.level) ?? levels[0])?.carryPrize ?? [])]
}
