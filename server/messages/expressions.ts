import { ItemType } from '@/modules/item_datas/itemKinds'
import { role as roleMessages } from '@/modules/protocol/role'
import { ItemTableData } from '@/staticdata/items'
import { settings } from '../../content/settings'
import { answering, DONE, INVALID } from '../answering'
import { type Stack, stackOf, stacksOf } from '../bag'
import type { Feature } from '../features'
import { kept } from '../kept'
import { type Role, tell } from '../roles'
import { rowOf } from '../tables'
import { int64Of, mapOf } from '../wire'

const SLOTS = settings.expression_slot_num.value

const isEmote = ({ id }: Stack): boolean => rowOf(ItemTableData, id)?.type === ItemType.expression
const isSlot = (slot: number): boolean => slot >= 1 && slot <= SLOTS

/** The uuid of the emote in each slot; 0 for an empty one. */
const loadout = kept('expressions', role => {
  const owned = stacksOf(role).filter(isEmote)
  return Array.from({ length: SLOTS }, (_, at) => owned[at]?.uuid ?? 0)
})

function tellLoadout(role: Role): void {
  const filled = loadout(role).flatMap((uuid, at) =>
    uuid ? [[at + 1, { expressionUUID: int64Of(uuid) }] as const] : [],
  )
  tell(role, roleMessages.Role_SynExpressionArrayData, { arrayData: mapOf(filled) })
}

/** An emote that stands in another slot changes places with the one here. */
function put(role: Role, slot: number, uuid: number, from = loadout(role).indexOf(uuid) + 1) {
  const slots = loadout(role)
  if (from) slots[from - 1] = slots[slot - 1]
  slots[slot - 1] = uuid
  tellLoadout(role)
  return DONE
}

const messages = answering(roleMessages, {
  __cs__p_role_expressionarrayup({ arrayIndex, itemUUID }, { role }) {
    const stack = stackOf(role, itemUUID)
    if (!stack || !isEmote(stack) || !isSlot(arrayIndex)) return INVALID
    return put(role, arrayIndex, stack.uuid)
  },
  __cs__p_role_expressionarraychange({ arrayIndex1, arrayIndex2 }, { role }) {
    if (!isSlot(arrayIndex1) || !isSlot(arrayIndex2)) return INVALID
    return put(role, arrayIndex2, loadout(role)[arrayIndex1 - 1], arrayIndex1)
  },
})

export const feature: Feature = {
  messages,
  welcome: tellLoadout,
}
