/*
 * Reads the shop's wares from the static tables and works out how many of one can still be bought.
 */
import { word } from '@/globals/word'
import { rowsOf } from '@/modules/utils/shapes'
import { MysticRealmExchangeGroupTableData, MysticRealmExchangeTableData } from '@/staticdata/pve'
import type { VOMythicPlusSyncData } from '../vos/VOMythicPlusSyncData'

export const groups = rowsOf(MysticRealmExchangeGroupTableData)
const all = rowsOf(MysticRealmExchangeTableData)
/**
 * A row counts as a ware only if some group lists its id.
 */
export const wares = () =>
  all().filter(({ id }) => groups().some(({ exchangeIDs }) => exchangeIDs.includes(id)))

/** The tightest of its limits. */
export function limitOf(
  { id, condDayNum, condWeekNum, condSeasonNum }: MysticRealmExchangeTableData,
  { exchangeData }: VOMythicPlusSyncData,
) {
  // A ware with no record counts as not bought yet, so the used amounts are 0.
  const { dayNum = 0, weekNum = 0, totleNum = 0 } = exchangeData.groups.getObj(id) ?? {}
  const limits = [
    ['mythic_limit_day', condDayNum, dayNum],
    ['mythic_limit_week', condWeekNum, weekNum],
    ['mythic_limit_season', condSeasonNum, totleNum],
  ] as const
  // A maximum of 0 means no such limit and is dropped. With 1 of 2 used today, 5 of 5 this week
  // and no season limit, the lefts are 1 and 0, so the week comes first.
  const [tightest] = limits
    .flatMap(([key, most, used]) => (most ? { left: most - used, text: word(key, most - used) } : []))
    .sort((a, b) => a.left - b.left)
  // Infinity lets callers compare left with 0, or take a minimum, without a special case.
  return tightest ?? { left: Number.POSITIVE_INFINITY, text: '' }
}
