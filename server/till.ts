import { Enum_ErrorCode_Recharge_Client as Code } from '@/modules/protocol/data/enum/errors'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { login } from '@/modules/protocol/login'
import { RechargeTableData } from '@/staticdata/shop'
import { sumOf } from '@/utils/sumOf'
import { PAID_BACK_MAIL } from '../content/mall'
import { item } from '../content/rows'
import { settings } from '../content/settings'
import type { WordKey } from '../content/words'
import { setAttribute } from './attributes'
import { give } from './bag'
import { did } from './deeds'
import { times } from './drops'
import { askFeatures } from './features'
import { kept, owesNothing } from './kept'
import { sendMail } from './mailbox'
import { type Role, tell } from './roles'
import { keptForSeason } from './seasons'
import { rowOf, rowsOf } from './tables'
import { allows, counted, current, type Tally } from './tally'
import { dayOf, mondayOf, now, startOf, weekOf } from './time'
import { mapOf } from './wire'

// What roles have bought for money.

declare module './features' {
  interface Feature {
    /** True forbids a product of the feature's own. It is asked at the order, and again before the delivery. */
    refusesRecharge?: (role: Role, row: RechargeTableData, count: number, ordered: number) => boolean
  }
}

const MOST_AT_ONCE = 10

const purchases = kept('recharges', () => ({
  tallies: {} as Record<number, Tally>,
  /** Products whose bonus for the first purchase has been had. */
  firsts: [] as number[],
}))

/** Of products that are limited by the season. */
const inSeason = keptForSeason('seasonRecharges', (): Record<number, number> => ({}), owesNothing)

export const purchasesOf = (role: Role, rechargeID: number): Tally =>
  current(purchases(role).tallies[rechargeID])

export function maySell(role: Role, row: RechargeTableData, count: number, ordered = now()): boolean {
  const limits = {
    total: row.limitMaxNum,
    day: row.limitMaxDayNum,
    week: row.limitWeekNum,
    month: row.limitMonthNum,
  }
  return (
    count <= MOST_AT_ONCE &&
    (!row.limitSeasonNum || (inSeason(role)[row.id] ?? 0) + count <= row.limitSeasonNum) &&
    allows(purchasesOf(role, row.id), count, limits) &&
    !askFeatures('refusesRecharge', role, row, count, ordered).includes(true)
  )
}

/** Gives a product that has been paid, and the reply that says so. */
export function deliver(role: Role, row: RechargeTableData, count: number, ordered = now()) {
  const { tallies, firsts } = purchases(role)
  const isFirst = !firsts.includes(row.id)
  give(role, [...times([...row.prize, ...row.extraPrize], count), ...(isFirst ? row.firstPrize : [])])
  if (isFirst) firsts.push(row.id)
  tallies[row.id] = counted(tallies[row.id], count)
  if (row.limitSeasonNum) inSeason(role)[row.id] = (inSeason(role)[row.id] ?? 0) + count
  tellPurchases(role)
  for (let each = 0; each < count; each++)
    did(role, 'recharged', { recharge: row.id, count: row.money, ordered })
  did(role, 'bought', { exchange: 0, count })
  return { errorcode: Code.ErrorCode_Recharge_Client_Success, rechargeID: row.id }
}

/**
 * It was ordered in time and paid when it is no longer sold. What the role has bought in another way since then, or what
 * opens something that is over and has no goods of its own, is paid back in recharge tickets.
 */
export function deliverLate(
  role: Role,
  row: RechargeTableData,
  count: number,
  hasBoughtSince: boolean,
  ordered?: number,
) {
  if (row.prize.length && !hasBoughtSince) return deliver(role, row, count, ordered)
  const tickets = item(settings.recharge_ticket_id.value, row.ticketNum * count)
  sendMail(role, { mailID: PAID_BACK_MAIL, sources: [row.name as WordKey], annex: [tickets] })
  return { errorcode: Code.ErrorCode_Recharge_Client_AgainOrder, rechargeID: row.id }
}

export const hasHadFirstBonus = (role: Role, rechargeID: number): boolean =>
  purchases(role).firsts.includes(rechargeID)

export function renewFirstBonuses(role: Role, rechargeIDs: readonly number[]): void {
  purchases(role).firsts = purchases(role).firsts.filter(id => !rechargeIDs.includes(id))
  tellPurchases(role)
}

export function rechargeDataOf(role: Role) {
  const records = Object.keys(purchases(role).tallies)
    .map(Number)
    .map(id => {
      const { day: dayNum, total } = purchasesOf(role, id)
      const totalNum = rowOf(RechargeTableData, id)?.limitSeasonNum ? (inSeason(role)[id] ?? 0) : total
      return [id, { bFirstPrize: hasHadFirstBonus(role, id), dayNum, totalNum }] as const
    })
  return { recharges: mapOf(records) }
}

/** In cents. */
const spentIn = (role: Role, period: 'total' | 'month' | 'week' | 'day'): number =>
  sumOf(rowsOf(RechargeTableData), ({ id, money }) => money * purchasesOf(role, id)[period])

/**
 * What the role has paid since a round of an event began, before it was far enough to take part, as far as this week's
 * purchases tell: who pays on their first day loses nothing by it.
 */
export function paidBefore(role: Role, begin: number): number {
  if (begin > startOf(dayOf())) return 0
  return spentIn(role, begin > startOf(mondayOf(weekOf())) ? 'day' : 'week')
}

/** The same for what each purchase of at least so much brings on its day: how many there were today. */
export const ordersBefore = (role: Role, begin: number, least: number): number =>
  begin > startOf(dayOf())
    ? 0
    : sumOf(rowsOf(RechargeTableData), ({ id, money }) => (money >= least ? purchasesOf(role, id).day : 0))

/** With the sums of what the role has spent. */
export function tellPurchases(role: Role): void {
  setAttribute(role, Attr.ROLE_ATTR_RECHARGENUM, spentIn(role, 'total'))
  setAttribute(role, Attr.ROLE_ATTR_MONTHRECHARGENUM, spentIn(role, 'month'))
  tell(role, login.Role_SynRoleRechargeData, { _data: rechargeDataOf(role) })
}
