/*
 * Answers the equipment messages: putting pieces on heroes, taking them off, feeding them
 * experience, forging stars and resetting them. A piece's level sits on its stack, while its exp,
 * star and owner are read with stateOf and written with setState; owner is the uuid of the wearing
 * hero, or 0. The wearing messages all end in wear or takeOff, whether they concern one piece or
 * several heroes. Stacks that were altered are then passed to change. The feature also derives
 * item records, attributes, fight value and battle functions from what is worn.
 */
import { afterGain, expAsFood, expSpent } from '@/modules/herocultivatemain/itemheroequip/equipRules'
import { herocultivate } from '@/modules/protocol/herocultivate'
import { Refusal } from '@/modules/protocol/Refusal'
import { ItemEquipPieceTableData, ItemHeroEquipPosLockTableData } from '@/staticdata/equipment'
import { ItemHeroTableData } from '@/staticdata/heroes'
import type { HashMap } from '@/utils/HashMap'
import type { Int64 } from '@/utils/Int64'
import { sumOf } from '@/utils/sumOf'
import { allPieces, EQUIP_EXP, WHETSTONE } from '../../content/equipment'
import { item } from '../../content/rows'
import { answering } from '../answering'
import { change, give, isBagFull, type Stack, stackOf, stacksOf, take } from '../bag'
import {
  expOf,
  maxLevelOf,
  pieceRowOf,
  setState,
  starsOf,
  stateOf,
  useUp,
  wornAttributes,
  wornBy,
  wornFunctions,
  wornValue,
} from '../equipment'
import type { Feature } from '../features'
import { levelRowOf } from '../heroes'
import type { Role } from '../roles'
import { rowOf, rowsOf } from '../tables'
import { int64Of, mapOf } from '../wire'

// Each rule gives an error code, and changes nothing unless that is 0.

const ResetRefusal = { notHeld: 1, nothingToUndo: 2 } as const

/**
 * Undefined both for a uuid the role does not hold and for a stack that is no equipment, so
 * callers need only one check.
 */
function pieceOf(role: Role, uuid: Int64): Stack | undefined {
  const stack = stackOf(role, uuid)
  return stack && pieceRowOf(stack) && stack
}

/**
 * A hero is recognised by having a row for its id at its current level, which tells heroes from
 * materials and equipment.
 */
const isHero = (stack: Stack | undefined): stack is Stack => !!stack && !!levelRowOf(stack.id, stack.level)
/**
 * Joins the level from the stack with the exp from the state, the form in which the shared equip
 * rules take progress.
 */
const progressOf = (role: Role, piece: Stack) => ({ level: piece.level, exp: stateOf(role, piece).exp })

// --- wearing ---

interface Wish {
  readonly targetHeroUUID: Int64
  /** By position. */
  readonly equip: HashMap<number, Int64>
}

/**
 * Works in two passes: the first checks every wish and collects pairs, the second applies them.
 * One bad entry in a batch therefore leaves all heroes as they were.
 */
function wear(role: Role, wishes: readonly Wish[]): number {
  const pairs: [hero: Stack, piece: Stack][] = []
  for (const { targetHeroUUID, equip } of wishes)
    for (const [at, pos] of equip.keys.entries()) {
      // The hero is looked up per position, so a wish with an empty map is never checked and
      // simply adds nothing.
      const hero = stackOf(role, targetHeroUUID)
      const piece = pieceOf(role, equip.values[at])
      // Comparing with the pairs chosen so far stops one piece from being given to two heroes or
      // positions in the same batch; the owner check alone would miss this, as no owner is set
      // yet.
      if (!isHero(hero) || !piece || pairs.some(([, chosen]) => chosen === piece)) return Refusal.invalid
      const refusal = whyNotWorn(role, hero, piece, pos)
      if (refusal) return refusal
      pairs.push([hero, piece])
    }
  const changed = pairs.flatMap(([hero, piece]) => {
    // Looks up what is worn at the moment this pair is applied, so at most the pieces of the same
    // position come off and the other positions stay.
    const replaced = wornBy(role, hero).filter(worn => pieceRowOf(worn)!.pos === pieceRowOf(piece)!.pos)
    for (const worn of replaced) setState(role, worn, { owner: 0 })
    setState(role, piece, { owner: hero.uuid })
    return [...replaced, piece, hero]
  })
  // A hero who gets three pieces occurs three times in the list; the set reports it once. Heroes
  // are included because their item record lists what they wear.
  change(role, [...new Set(changed)])
  return 0
}

function whyNotWorn(role: Role, hero: Stack, piece: Stack, pos: number): number {
  const row = pieceRowOf(piece)!
  const lock = rowsOf(ItemHeroEquipPosLockTableData).find(one => one.heroID === hero.id && one.pos === pos)
  // The position must exist for this hero, match the piece's own position, and the hero's job must
  // be in the piece's group.
  if (!lock || row.pos !== pos || !row.heroGroup.includes(rowOf(ItemHeroTableData, hero.id)!.heroJob))
    return Refusal.invalid
  if (hero.level < lock.level) return Refusal.notReached
  // Any owner blocks the piece, even the same hero: it has to be taken off before it can be put on
  // again.
  return stateOf(role, piece).owner ? Refusal.notAllowed : 0
}

function takeOff(role: Role, pieces: readonly Stack[]): number {
  // Owners must be read before the loop sets them to 0, or the heroes who lose a piece could no
  // longer be found and reported.
  const owners = pieces.map(piece => stateOf(role, piece).owner)
  for (const piece of pieces) setState(role, piece, { owner: 0 })
  change(role, [...pieces, ...stacksOf(role).filter(({ uuid }) => owners.includes(uuid))])
  return 0
}

function undress(role: Role, uuids: readonly Int64[]): number {
  // Heroes named twice collapse into one. An unknown uuid gives undefined, which fails isHero and
  // refuses the whole request before anything is taken off.
  const heroes = [...new Set(uuids.map(uuid => stackOf(role, uuid)))]
  if (!heroes.every(isHero)) return Refusal.invalid
  return takeOff(
    role,
    heroes.flatMap(hero => wornBy(role, hero)),
  )
}

// --- growing ---

/** The experience that so much of a stack gives; 0 if it may not be fed. Equipment is eaten whole. */
function nourishment(role: Role, food: Stack, amount: number): number {
  // Locked or worn equipment yields 0 and so cannot be eaten. The amount is ignored here.
  if (pieceRowOf(food))
    return food.locked || stateOf(role, food).owner ? 0 : expAsFood(progressOf(role, food), expOf(food))
  // Anything without a row in this table is worth 0. With 10 exp each and 50 held, an amount of 20
  // gives 200, while 60 gives 0.
  const each = rowOf(ItemEquipPieceTableData, food.id)?.exp ?? 0
  return amount > 0 && amount <= food.count ? amount * each : 0
}

function strengthen(role: Role, uuid: Int64, cost: HashMap<Int64, number>): number {
  const piece = pieceOf(role, uuid)
  // Unknown keys are dropped here, which would shift the positions of the foods against
  // cost.values. The length check below refuses that case before the two are matched by index.
  const foods = cost.keys.flatMap(key => stackOf(role, key) ?? [])
  if (!piece || !cost.size || foods.length < cost.size || foods.includes(piece)) return Refusal.invalid
  const maxLevel = maxLevelOf(role, piece)
  if (piece.level >= maxLevel) return Refusal.limit
  const gains = foods.map((food, at) => nourishment(role, food, cost.values[at]))
  // A single worthless food refuses the whole meal, before any of it is consumed.
  if (gains.includes(0)) return Refusal.lacking
  for (const [at, food] of foods.entries())
    if (pieceRowOf(food)) useUp(role, food)
    else food.count -= cost.values[at]
  const gain = sumOf(gains)
  // The level cap goes into the calculation, since a large gain may span several levels.
  const { level, exp } = afterGain(progressOf(role, piece), gain, maxLevel, expOf(piece))
  piece.level = level
  setState(role, piece, { exp })
  change(role, [piece, ...foods])
  return 0
}

function forge(role: Role, uuid: Int64, cost: HashMap<Int64, number>): number {
  const piece = pieceOf(role, uuid)
  if (!piece) return Refusal.invalid
  // The star table is indexed by star: a piece with 2 stars needs entry 3, and a missing entry
  // means it is fully forged.
  const next = starsOf(piece)[stateOf(role, piece).star + 1]
  if (!next) return Refusal.limit
  // Only untouched, unworn copies of the same item count, so no invested growth is lost as
  // material.
  const isFreshCopy = (copy: Stack) => {
    const { exp, star, owner } = stateOf(role, copy)
    return copy !== piece && copy.id === piece.id && !copy.level && !exp && !star && !owner
  }
  const copies = cost.keys.flatMap(key => stackOf(role, key) ?? []).filter(isFreshCopy)
  // The copies are counted first because take spends extCost when it succeeds; in the other order
  // a wrong number of copies would still cost the player.
  if (copies.length !== next.equipCost[0].dropNum || !take(role, next.extCost)) return Refusal.lacking
  for (const copy of copies) useUp(role, copy)
  setState(role, piece, { star: next.star })
  change(role, [piece, ...copies])
  return 0
}

const messages = answering(herocultivate, {
  __cs__p_role_equipposup: ({ targetHeroUUID, equipUUID, targetPos }, { role }) => ({
    errorcode: wear(role, [{ targetHeroUUID, equip: mapOf([[targetPos, equipUUID]]) }]),
    equipUUID,
  }),
  __cs__p_role_equipposallup: (wish, { role }) => ({ errorcode: wear(role, [wish]) }),
  __cs__p_role_batchequipposup: ({ equips }, { role }) => ({ errCode: wear(role, equips) }),

  __cs__p_role_equipposdown({ equipUUID }, { role }) {
    const piece = pieceOf(role, equipUUID)
    return { errorcode: piece ? takeOff(role, [piece]) : Refusal.invalid }
  },
  __cs__p_role_equipposalldown: ({ heroUUID }, { role }) => ({ errorcode: undress(role, [heroUUID]) }),
  __cs__p_role_batchequipposdown: ({ heros }, { role }) => ({ errCode: undress(role, heros) }),

  __cs__p_role_equiplevelup: ({ equipUUID, cost }, { role }) => ({
    errorcode: strengthen(role, equipUUID, cost),
  }),
  __cs__p_role_equip_starup: (context, { role }) => ({
    errCode: forge(role, context.equipUUID, context.cost),
    context,
  }),

  __cs__p_role_equip_reset({ equipUUID }, { role }) {
    const piece = pieceOf(role, equipUUID)
    if (!piece) return { errCode: ResetRefusal.notHeld }
    // Includes the entry of the current star: at star 2 these are entries 0, 1 and 2. If they cost
    // 0, 1 and 2 copies, 3 come back. What extCost took is not restored.
    const forged = starsOf(piece).slice(0, stateOf(role, piece).star + 1)
    const copies = sumOf(forged, ({ equipCost }) => equipCost[0]?.dropNum ?? 0)
    // Has to be worked out before level and exp are cleared below.
    const exp = expSpent(progressOf(role, piece), expOf(piece))
    const restore = [item(piece.id, copies), item(EQUIP_EXP, exp)].filter(({ dropNum }) => dropNum)
    if (!restore.length) return { errCode: ResetRefusal.nothingToUndo }
    // Else forging would make room for more and more pieces, and all of them would come back.
    if (copies && isBagFull(role)) return { errCode: Refusal.full }
    piece.level = 0
    setState(role, piece, { exp: 0, star: 0 })
    change(role, [piece])
    give(role, restore)
    return { errCode: 0, restore }
  },
})

const itemRecord: Feature['itemRecord'] = (role, stack) => {
  if (pieceRowOf(stack)) {
    const { exp, star, owner } = stateOf(role, stack)
    return { itemExp: exp, itemStar: star, ownUUID: int64Of(owner) }
  }
  // Heroes carry a map from position to worn piece, nested under the hero's id; other stacks and
  // bare heroes add nothing.
  const worn = isHero(stack) ? wornBy(role, stack) : []
  if (!worn.length) return {}
  const slots = mapOf(worn.map(piece => [pieceRowOf(piece)!.pos, { equipUUID: int64Of(piece.uuid) }]))
  return { itemInfoData: { itemHeroInfoData: mapOf([[stack.id, { itemHeroEquipInfoData: slots }]]) } }
}

/** One of everything, and a copy to forge with of what is better than common. */
const veteran = (role: Role): void =>
  give(role, [
    ...allPieces.map(({ id, quality }) => item(id, quality >= 4 ? 2 : 1)),
    item(WHETSTONE, 200),
    item(EQUIP_EXP, 500),
  ])

export const feature: Feature = {
  messages,
  itemRecord,
  heroAttributes: wornAttributes,
  fightValue: (role, heroIds) => sumOf(heroIds, id => wornValue(role, id)),
  // Functions that several worn pieces share are listed once for the whole team.
  battleGear: (role, heroIds) => ({
    pveFunctions: [...new Set(heroIds.flatMap(id => wornFunctions(role, id)))],
  }),
  veteran,
}
