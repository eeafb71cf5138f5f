import { type Drop, ONLY_OWNED } from '@/modules/item_datas/itemKinds'
import { Refusal } from '@/modules/protocol/Refusal'
import { role as roleMessages } from '@/modules/protocol/role'
import { ItemBoxTableData, ItemChooseBoxTableData } from '@/staticdata/items'
import type { Int64 } from '@/utils/Int64'
import { item } from '../../content/rows'
import { answering, DONE, INVALID } from '../answering'
import { countOf, give, isBagFull, stackOf, take } from '../bag'
import { openChests } from '../chests'
import { did } from '../deeds'
import { dice } from '../dice'
import { summed } from '../drops'
import type { Feature } from '../features'
import type { Role } from '../roles'
import { rowOf } from '../tables'

/** As many as a client opens. */
const MOST_AT_ONCE = 10

const itemIn = (role: Role, uuid: Int64): number => stackOf(role, uuid)?.id ?? 0

const messages = answering(roleMessages, {
  __cs__p_role_openbox({ itemUUID, num }, { role }) {
    const itemID = itemIn(role, itemUUID)
    if (!rowOf(ItemBoxTableData, itemID) || num < 1 || num > MOST_AT_ONCE) return INVALID
    if (!take(role, [item(itemID, num)])) return { errorcode: Refusal.lacking }
    return { ...DONE, itemID, prize: openChests(role, itemID, num) }
  },
  __cs__p_role_openchoosebox({ itemUUID, chooses }, { role }) {
    const box = rowOf(ItemChooseBoxTableData, itemIn(role, itemUUID))
    if (isBagFull(role)) return { errorcode: Refusal.full }
    const picked = box && pick(role, box, chooses)
    if (!picked || !take(role, [item(box.id)])) return INVALID
    const prize = summed(picked.map(({ dropType, dropID, dropNum }) => ({ dropType, dropID, dropNum })))
    give(role, prize)
    did(role, 'openedChest', { item: box.id })
    return { ...DONE, prize }
  },
})

export const feature: Feature = { messages }

/** What is drawn, or chosen by its places in the box's list. Nothing for a choice that the box doesn't allow. */
function pick(
  role: Role,
  box: ItemChooseBoxTableData,
  chooses: readonly number[],
): readonly Drop[] | undefined {
  const options = box.boxInfo.filter(({ dropID }) => box.condType !== ONLY_OWNED || countOf(role, dropID))
  if (!options.length) return box.condCompensate
  if (box.autoChoose) {
    const chances = options.map(drop => ({ drop, weight: drop.dropWeight }))
    return Array.from({ length: box.chooseNum }, () => dice.byWeight(chances).drop)
  }
  const chosen = [...new Set(chooses)].map(place => box.boxInfo[place])
  const isAllowed =
    chosen.length === Math.min(box.chooseNum, options.length) && chosen.every(one => options.includes(one))
  return isAllowed ? chosen : undefined
}
