import type { Given } from '@/common/net/Message'
import { type Drop, DropType, ItemId, ItemType } from '@/modules/item_datas/itemKinds'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { role as messages, type PTCL_T_Role_ItemData } from '@/modules/protocol/role'
import { ItemCompanionLevelUpTableData } from '@/staticdata/fashion'
import { ItemTableData } from '@/staticdata/items'
import { ItemHeroSkinGroupTableData } from '@/staticdata/looks'
import type { Int64 } from '@/utils/Int64'
import { sumOf } from '@/utils/sumOf'
import { bubbles } from '../content/chat'
import { heroIds } from '../content/heroes'
import { coopCards, scrolls, stones } from '../content/prizes'
import { item } from '../content/rows'
import { settings } from '../content/settings'
import { attribute, setAttribute } from './attributes'
import { did } from './deeds'
import { times } from './drops'
import { askFeatures } from './features'
import { kept } from './kept'
import { lineUps } from './lineUps'
import { type Role, tell } from './roles'
import { rowOf, rowsOf } from './tables'
import { now } from './time'
import { int64Of, mapOf, merged } from './wire'

// What roles own. Other features change it through `give`, `take` and `change`, which tell the player.

export interface Stack {
  readonly uuid: number
  readonly id: number
  count: number
  level: number
  /** UTC seconds. */
  readonly created: number
  expires?: number
  locked?: boolean
}

interface Bag {
  stacks: Stack[]
  lastUuid: number
}

const FIRST_HEROES = heroIds(
  'wizard',
  'ninja',
  'elf',
  'vampire',
  'king',
  'princess',
  'tiger',
  'fox',
  'panda',
  'frog',
  'rabbit',
  'penguin',
)
const FIRST_ITEMS = [
  ...FIRST_HEROES.map(id => item(id)),
  item(ItemId.gold, 2000),
  item(ItemId.diamond, 200),
  item(ItemId.rainbow, 20),
  item(ItemId.doubleMedalCard),
  ...[coopCards(4), stones(30), scrolls(5)],
  // Two heads, the standard frame and the first board.
  ...[1001, 1002, 50001, 70001].map(id => item(id)),
  ...[bubbles[0].id, ...settings.battle_default_expressions.value.split(',')].map(id => item(Number(id))),
]

/** Rewards that are numbers of the role. */
const ATTRIBUTES: Readonly<Record<number, number>> = {
  [DropType.score]: Attr.ROLE_ATTR_SCORE,
  [DropType.experience]: Attr.ROLE_ATTR_EXP,
  [DropType.roguelikePower]: Attr.ROLE_ATTR_GAMEPOWER,
}

const bagOf = kept('bag', (): Bag => {
  const bag = { stacks: [], lastUuid: 0 }
  for (const { dropID, dropNum } of FIRST_ITEMS) put(bag, rowFor(dropID), dropNum)
  return bag
})

const isOver = ({ expires }: Stack): boolean => expires !== undefined && expires <= now()

/** All that a role holds. */
export const stacksOf = (role: Role): Stack[] => bagOf(role).stacks.filter(stack => !isOver(stack))

/** Then no chest can be chosen from and no forged piece reset, as either may bring many pieces. Prizes still come. */
export const isBagFull = (role: Role): boolean => stacksOf(role).length >= settings.bag_capacity.value

/** The stack that a request names. */
export function stackOf(role: Role, uuid: Int64): Stack | undefined {
  const wanted = uuid.toNumber()
  return stacksOf(role).find(stack => stack.uuid === wanted)
}

export const countOf = (role: Role, id: number): number =>
  sumOf(stacksOf(role), stack => (stack.id === id ? stack.count : 0))

/** Whether all of it fits. Of some things a role can have only so many. */
export const hasRoomFor = (role: Role, rewards: readonly Drop[]): boolean =>
  sums(rewards, DropType.item).every(([id, count]) => {
    const { maxNum, expiryTime } = rowFor(id)
    return (
      !maxNum || expiryTime > 0 || countOf(role, id) + count <= maxNum + levelsAhead(bagOf(role).stacks, id)
    )
  })

function roomFor(role: Role, { id, maxNum, expiryTime }: ItemTableData): number {
  if (expiryTime) return isOutlasted(role, id) ? 0 : Number.POSITIVE_INFINITY
  return maxNum ? Math.max(0, maxNum - countOf(role, id)) : Number.POSITIVE_INFINITY
}

/** Who has a skin for good gains nothing by a week of it. */
const isOutlasted = (role: Role, id: number): boolean =>
  rowsOf(ItemHeroSkinGroupTableData).some(
    ({ heroSkinID, heroPermanentSkinID: lasting }) => heroSkinID.includes(id) && countOf(role, lasting) > 0,
  )

/** Adds rewards. What goes beyond an item's limit is turned into its compensation. */
export function give(role: Role, rewards: readonly Drop[]): void {
  // Nothing is given unless all of it can be.
  const items = sums(rewards, DropType.item)
    .map(([id, count]) => [rowFor(id), count] as const)
    // Trials come last: what comes for good beside them outlasts them.
    .sort(([one], [other]) => Number(!!one.expiryTime) - Number(!!other.expiryTime))
  removeExpired(role)
  const bag = bagOf(role)
  const changed: Stack[] = []
  const compensate: [number, { itemNum: number; compensateVec: Drop[] }][] = []
  for (const [row, count] of items) {
    const itemNum = Math.max(0, count - roomFor(role, row))
    changed.push(...put(bag, row, count - itemNum))
    const grown = row.type === ItemType.partner ? raisePartner(bag, row.id, itemNum) : []
    changed.push(...grown)
    const turned = itemNum - grown.length
    const compensateVec = turned ? times(row.maxNumCompensate, turned) : []
    if (!grown.length && !compensateVec.length) continue
    compensate.push([row.id, { itemNum, compensateVec }])
    for (const { dropID, dropNum } of compensateVec) changed.push(...put(bag, rowFor(dropID), dropNum))
  }
  if (changed.length)
    tell(role, messages.Role_SynItemData, {
      changeItem: recordsOf(role, [...new Set(changed)]),
      compensate: mapOf(compensate),
    })
  for (const { dropType, dropNum } of rewards) addToAttribute(role, dropType, dropNum)
  for (const [{ id }, count] of items) did(role, 'gained', { item: id, count })
  for (const [, count] of sums(rewards, DropType.themeMedals)) did(role, 'gainedMedals', { count })
}

/** Takes costs: all of them, or none and gives false. */
export function take(role: Role, costs: readonly Drop[]): boolean {
  const items = sums(costs, DropType.item)
  const others = costs.filter(({ dropType }) => dropType !== DropType.item)
  const owed = (type: number) => sumOf(sums(others, type), ([, count]) => count)
  const canPay =
    costs.every(({ dropNum }) => Number.isInteger(dropNum) && dropNum >= 0) &&
    items.every(([id, count]) => countOf(role, id) >= count) &&
    others.every(({ dropType }) => attribute(role, ATTRIBUTES[dropType]) >= owed(dropType))
  if (!canPay) return false
  const paid = items.flatMap(([id, count]) => drain(role, id, count))
  change(role, paid)
  for (const { dropType, dropNum } of others) addToAttribute(role, dropType, -dropNum)
  for (const [id, count] of items) did(role, 'spent', { item: id, count })
  return true
}

/** Gives goods for their price, or nothing and false. What is free is no purchase. */
export function buy(role: Role, price: readonly Drop[], goods: readonly Drop[]): boolean {
  if (!take(role, price)) return false
  give(role, goods)
  if (price.length) did(role, 'bought', { exchange: 0 })
  return true
}

/** Tells the player of stacks that a feature has changed. Empty ones leave the bag. */
export function change(role: Role, stacks: readonly Stack[]): void {
  if (!stacks.length) return
  const bag = bagOf(role)
  const gone = stacks.filter(stack => stack.count <= 0 || isOver(stack))
  const left = stacks.filter(stack => !gone.includes(stack))
  bag.stacks = bag.stacks.filter(stack => !gone.includes(stack))
  tell(role, messages.Role_SynItemData, {
    changeItem: recordsOf(role, left),
    deleteItem: gone.map(stack => int64Of(stack.uuid)),
  })
}

export const removeExpired = (role: Role): void => change(role, bagOf(role).stacks.filter(isOver))

export function recordsOf(role: Role, stacks: readonly Stack[]): Given<PTCL_T_Role_ItemData>[] {
  const { chosen, arrays } = lineUps(role)
  const recordOf = ({ uuid, id, count, level, created, expires, locked }: Stack) => ({
    ItemUUID: int64Of(uuid),
    itemID: id,
    itemNum: count,
    itemLevel: level,
    itemPos: arrays[chosen].indexOf(id) + 1,
    createTime: created,
    expiryCDTime: expires === undefined ? 0 : expires - now(),
    isLock: locked,
  })
  return stacks.map(stack => merged([recordOf(stack), ...askFeatures('itemRecord', role, stack)]))
}

function rowFor(id: number): ItemTableData {
  const row = rowOf(ItemTableData, id)
  if (!row) throw new Error(`There is no item ${id}.`)
  return row
}

/** Of the drops of one type: how many of each id. */
function sums(drops: readonly Drop[], type: number): [id: number, count: number][] {
  const counts = new Map<number, number>()
  for (const { dropType, dropID, dropNum } of drops)
    if (dropType === type) counts.set(dropID, (counts.get(dropID) ?? 0) + dropNum)
  return [...counts]
}

/** Gives the stacks that grew or are new. Another one of a timed item makes the first last longer. */
function put(bag: Bag, row: ItemTableData, count: number): Stack[] {
  if (count <= 0) return []
  const make = (units: number): Stack => {
    const level = row.type === ItemType.heroEquip ? 0 : 1
    const stack = { uuid: ++bag.lastUuid, id: row.id, count: units, level, created: now() }
    bag.stacks.push(stack)
    return stack
  }
  if (!row.expiryTime && !row.canStacking) return Array.from({ length: count }, () => make(1))
  const stack = bag.stacks.find(({ id }) => id === row.id) ?? make(row.expiryTime ? 1 : 0)
  if (row.expiryTime) stack.expires = (stack.expires ?? now()) + count * row.expiryTime
  else stack.count += count
  return [stack]
}

/** How many more of a partner that is held will raise it; 0 for anything else. */
function levelsAhead(stacks: readonly Stack[], id: number): number {
  const level = stacks.find(stack => stack.id === id)?.level
  const levels = rowsOf(ItemCompanionLevelUpTableData).filter(({ companionId }) => companionId === id)
  return level ? Math.max(0, levels.length - level) : 0
}

/** Each further one of a partner raises its level, up to the highest. Gives its stack once for each level. */
function raisePartner(bag: Bag, id: number, copies: number): Stack[] {
  const stack = bag.stacks.find(each => each.id === id)
  const risen = Math.min(copies, levelsAhead(bag.stacks, id))
  if (!stack || !risen) return []
  stack.level += risen
  return Array.from({ length: risen }, () => stack)
}

/** Gives the stacks that it took from. */
function drain(role: Role, id: number, count: number): Stack[] {
  let left = count
  return stacksOf(role).filter(stack => {
    const taken = stack.id === id ? Math.min(left, stack.count) : 0
    stack.count -= taken
    left -= taken
    return taken
  })
}

function addToAttribute(role: Role, dropType: number, amount: number): void {
  const index = ATTRIBUTES[dropType]
  if (index !== undefined) setAttribute(role, index, attribute(role, index) + amount)
}
