import { Enum_RANKLIST_TYPE as List } from '@/modules/protocol/data/enum/activity'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { Refusal } from '@/modules/protocol/Refusal'
import { role as roleMessages } from '@/modules/protocol/role'
import {
  FashionShowPositionTableData,
  ItemFashionLevelTableData,
  ItemFashionTableData,
} from '@/staticdata/fashion'
import { sumOf } from '@/utils/sumOf'
import { ClosetGood, fashions, outfitFor, positions, SETS } from '../../content/fashions'
import { item } from '../../content/rows'
import { answering, DONE, INVALID } from '../answering'
import { attribute } from '../attributes'
import { change, give, type Stack, stackOf, stacksOf, take } from '../bag'
import { outfitOf } from '../closet'
import type { Feature } from '../features'
import { ofRoles } from '../ranks'
import { strengthOf } from '../residents'
import { type Role, tell } from '../roles'
import { rowOf, rowsOf } from '../tables'
import { int64Of, mapOf } from '../wire'

/** Of the residents. */
const BEST_CHARM = 600

const positionOf = (stack: Stack | undefined): number =>
  rowOf(ItemFashionTableData, stack?.id ?? 0)?.position ?? 0
const levelRowOf = ({ id, level }: Stack): ItemFashionLevelTableData =>
  rowsOf(ItemFashionLevelTableData).find(row => row.fashionID === id && row.fashionLevel === level)!
const ownedRows = (role: Role): ItemFashionLevelTableData[] =>
  stacksOf(role).filter(positionOf).map(levelRowOf)
const charmOf = (role: Role): number => sumOf(ownedRows(role), ({ charm }) => charm)

function isOpen(role: Role, position: number): boolean {
  const { condLevel, condMaxScore, condCharm } = rowOf(FashionShowPositionTableData, position)!
  return (
    attribute(role, Attr.ROLE_ATTR_LEVEL) >= condLevel &&
    attribute(role, Attr.ROLE_ATTR_MAX_SCORE) >= condMaxScore &&
    charmOf(role) >= condCharm
  )
}

function tellCloset(role: Role): void {
  const worn = stacksOf(role).filter(stack => outfitOf(role)[positionOf(stack)] === stack.id)
  tell(role, roleMessages.Role_SynFashionShowData, {
    charm: charmOf(role),
    fashionShowData: mapOf(worn.map(stack => [positionOf(stack), { FashionUUID: int64Of(stack.uuid) }])),
  })
}

const messages = answering(roleMessages, {
  __cs__p_role_fashionup({ fashionUUID }, { role }) {
    const stack = stackOf(role, fashionUUID)
    const position = positionOf(stack)
    if (!stack || !position) return INVALID
    if (!isOpen(role, position)) return { errorcode: Refusal.locked }
    outfitOf(role)[position] = stack.id
    tellCloset(role)
    return DONE
  },

  __cs__p_role_fashiondown({ fashionUUID }, { role }) {
    const stack = stackOf(role, fashionUUID)
    if (!stack || outfitOf(role)[positionOf(stack)] !== stack.id) return INVALID
    delete outfitOf(role)[positionOf(stack)]
    tellCloset(role)
    return DONE
  },

  __cs__p_role_fashionlevelup({ fashionUUID }, { role }) {
    const stack = stackOf(role, fashionUUID)
    if (!stack || !positionOf(stack)) return INVALID
    const { cost } = levelRowOf(stack)
    if (!cost.length) return { errorcode: Refusal.limit }
    if (!take(role, cost)) return { errorcode: Refusal.lacking }
    stack.level++
    change(role, [stack])
    tellCloset(role)
    return DONE
  },
})

export const feature: Feature = {
  messages,
  heroAttributes: role => ownedRows(role).flatMap(({ allAttr }) => allAttr),
  welcome: tellCloset,
  deed(role, deed) {
    if (deed.name === 'gained' && rowOf(ItemFashionTableData, deed.item)) tellCloset(role)
  },
  standings: (world, { rankType }) =>
    rankType === List.RANKLIST_TYPE_FASHIONSHOW
      ? ofRoles(world, charmOf, { best: BEST_CHARM, seed: 'charm', unit: 5 })
      : undefined,
  veteran(role) {
    const owned = fashions.filter(({ suit, position }) => suit < 2 || position === 1)
    give(role, [
      ...owned.map(({ id }) => item(id)),
      item(ClosetGood.thread, 200),
      item(ClosetGood.button, 150),
    ])
    for (const { id, position } of owned.filter(({ suit, position }) => !suit && position > 2))
      outfitOf(role)[position] = id
  },
  resident(role, dice) {
    // The fine suits take charm, of which strong residents have most.
    const finest = Math.ceil(SETS * strengthOf(role)) - 1
    const without = dice.between(0, positions.length)
    // Each piece from a suit of its own: on a podium, three strangers in one suit would look like one person.
    positions.forEach((_, at) => {
      const piece = outfitFor(dice.between(Math.max(0, finest - 1), finest), without)[at + 1]
      if (piece) outfitOf(role)[at + 1] = piece
    })
  },
  refusesExchange: (role, { condCharm }) => condCharm > 0 && charmOf(role) < condCharm,
}
