import type { Drop } from '@/modules/item_datas/itemKinds'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { login } from '@/modules/protocol/login'
import { mall } from '@/modules/protocol/mall'
import { Refusal } from '@/modules/protocol/Refusal'
import { CardType } from '@/modules/task/new_monthcard/cards'
import { RandShopItemTableData, RandShopPositionTableData, RandShopTableData } from '@/staticdata/shop'
import { answering, DONE, INVALID } from '../answering'
import { attribute } from '../attributes'
import { give, hasRoomFor, take } from '../bag'
import { did } from '../deeds'
import { dice } from '../dice'
import type { Feature } from '../features'
import { heroesOf, levelRowOf } from '../heroes'
import { keptDaily, owesNothing } from '../kept'
import { isUnlocked } from '../legends'
import { privilegesOf } from '../monthCards'
import { type Role, tell } from '../roles'
import { rowOf, rowsOf } from '../tables'
import { now } from '../time'
import { numberMapOf } from '../wire'

// Shops whose goods are drawn anew on every day, and for a video.

interface Stall {
  positions: Record<number, { shopItemID: number; buyNum: number }>
  refreshes: number
  /** UTC seconds from which it may be refreshed again. */
  readyAt: number
}

const stalls = keptDaily('randomShops', (): Record<number, Stall> => ({}), owesNothing)

const messages = answering(mall, {
  __cs__p_role_getrandshop({ shopID }, { role }) {
    const shop = rowOf(RandShopTableData, shopID)
    if (shop) tellStall(role, shop)
    return { errorcode: shop ? 0 : Refusal.invalid, shopID }
  },

  __cs__p_role_randshopbuy({ shopID, shopItemID, shopPosition }, { role }) {
    const shop = rowOf(RandShopTableData, shopID)
    const position = shop && stallOf(role, shop).positions[shopPosition]
    const row = rowOf(RandShopItemTableData, shopItemID)
    if (!shop || !row || position?.shopItemID !== shopItemID) return { errorcode: Refusal.closed }
    if (row.buyNum && position.buyNum >= row.buyNum) return { errorcode: Refusal.limit }
    if (!hasRoomFor(role, row.give)) return { errorcode: Refusal.full }
    if (!take(role, row.cost)) return { errorcode: Refusal.lacking }
    position.buyNum++
    give(role, row.give)
    did(role, 'bought', { exchange: 0 })
    tellStall(role, shop)
    return { errorcode: 0, prize: row.give }
  },

  __cs__p_role_randshoprefresh({ shopID }, { role }) {
    const shop = rowOf(RandShopTableData, shopID)
    if (!shop) return INVALID
    const stall = stallOf(role, shop)
    const waits = shop.dayCDRefreshNum
    const card = privilegesOf(role, CardType.luxury)
    const most = waits.length + (card?.randShopType.includes(shopID) ? card.randShopAddRefreshNum : 0)
    if (stall.refreshes >= most || now() < stall.readyAt) return { errorcode: Refusal.limit }
    stall.readyAt = now() + (waits[stall.refreshes++] ?? waits.at(-1) ?? 0)
    stall.positions = stocked(role, shop, stall.positions)
    tellStall(role, shop)
    return DONE
  },
})

export const feature: Feature = {
  messages,
  welcome: tellAll,
  newDay: tellAll,
}

function stallOf(role: Role, shop: RandShopTableData): Stall {
  const all = stalls(role)
  all[shop.id] ??= { positions: stocked(role, shop), refreshes: 0, readyAt: 0 }
  return all[shop.id]
}

/** Nobody needs a second look of a kind, nor cards for a hero at the top level. */
function hasUseFor(role: Role, goods: readonly Drop[]): boolean {
  const hero = heroesOf(role).find(({ id }) => id === goods[0].dropID)
  return hasRoomFor(role, goods) && (!hero || !!levelRowOf(hero.id, hero.level)?.cost.length)
}

const isLeft = ({ shopItemID, buyNum }: Stall['positions'][number]): boolean =>
  buyNum < (rowOf(RandShopItemTableData, shopItemID)?.buyNum || Infinity)

/**
 * Heroes that aren't open yet aren't sold. No goods stand in two places; a place for which none are left stays empty. What
 * is of no use comes last, and before it what the player has seen `before` and not wanted.
 */
function stocked(role: Role, shop: RandShopTableData, before: Stall['positions'] = {}): Stall['positions'] {
  const seen = Object.values(before).flatMap(position => (isLeft(position) ? position.shopItemID : []))
  const score = attribute(role, Attr.ROLE_ATTR_MAX_SCORE)
  const left = new Set(
    rowsOf(RandShopItemTableData).filter(
      row =>
        score >= row.minScore &&
        (!row.maxScore || score <= row.maxScore) &&
        isUnlocked(role, row.give[0].dropID),
    ),
  )
  const positions: Stall['positions'] = {}
  for (const id of shop.position) {
    const group = rowOf(RandShopPositionTableData, id)?.group
    const fitting = [...left].filter(row => row.group === group)
    const useful = fitting.filter(({ give: goods }) => hasUseFor(role, goods))
    const fresh = useful.filter(({ id }) => !seen.includes(id))
    const best = [fresh, useful, fitting].find(({ length }) => length)
    const row = best && dice.byWeight(best)
    if (row) left.delete(row)
    positions[id] = { shopItemID: row?.id ?? 0, buyNum: 0 }
  }
  return positions
}

function tellStall(role: Role, shop: RandShopTableData): void {
  const { positions, refreshes, readyAt } = stallOf(role, shop)
  const shopData = {
    positions: numberMapOf(positions),
    dayRefreshNum: refreshes,
    dayCDTime: Math.max(0, readyAt - now()),
  }
  tell(role, login.Role_SynRandShopData, { shopID: shop.id, shopData })
}

function tellAll(role: Role): void {
  for (const shop of rowsOf(RandShopTableData)) tellStall(role, shop)
}
