import type { Drop } from '@/modules/item_datas/itemKinds'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { ExtraType } from '@/modules/recharge/products'
import { CardType } from '@/modules/task/new_monthcard/cards'
import { MonthCardPrivilegeTableData } from '@/staticdata/shop'
import { settings } from '../content/settings'
import { attribute, setAttribute } from './attributes'
import { askFeatures } from './features'
import { keptDaily, owesNothing } from './kept'
import type { Role } from './roles'
import { rowsOf } from './tables'
import { dayOf, startOf } from './time'

// The cards that run by the month. All that is known of them stands in the role's attributes.

declare module './features' {
  interface Feature {
    /** What the feature adds to the daily prize of a month card, which is named by its drop. */
    monthCardBonus?: (role: Role, dropID: number) => readonly Drop[]
  }
}

export const monthlyCards = {
  [CardType.ordinary]: {
    extraType: ExtraType.monthCard,
    began: Attr.ROLE_ATTR_PRIVILEGE_MONTHCARDTIME,
    bought: Attr.ROLE_ATTR_MONTH_CARD_NUM,
    claimed: Attr.ROLE_ATTR_PRIVILEGE_MONTHCARDPRIZE,
    days: settings.privilege_month_card_day.value,
    prize: settings.privilege_month_card_prizeid.value,
  },
  [CardType.luxury]: {
    extraType: ExtraType.luxuryMonthCard,
    began: Attr.ROLE_ATTR_PRIVILEGE_LUXURYMONTHCARDTIME,
    bought: Attr.ROLE_ATTR_LUXURY_MONTN_CARD_NUM,
    claimed: Attr.ROLE_ATTR_PRIVILEGE_LUXURYMONTHCARDPRIZE,
    days: settings.privilege_luxury_month_card_day.value,
    prize: settings.privilege_luxury_month_card_prizeid.value,
  },
}

export type MonthlyCard = (typeof monthlyCards)[keyof typeof monthlyCards]

const lasts = (began: number, days: number): boolean => began > 0 && dayOf() < dayOf(began) + days

export const holds = (role: Role, card: MonthlyCard): boolean =>
  lasts(attribute(role, card.began), card.days * attribute(role, card.bought))

/** One for each day of the card up to `last`, which is today unless said otherwise. */
export const cardPrizes = (role: Role, card: MonthlyCard, last = dayOf()) => {
  const begin = dayOf(attribute(role, card.began))
  const days = attribute(role, card.began) ? card.days * attribute(role, card.bought) : 0
  const until = Math.min(last, begin + days - 1)
  return {
    prizes: Array.from({ length: Math.max(0, until - begin + 1) }, (_, at) => ({
      key: begin + at,
      prize: askFeatures('monthCardBonus', role, card.prize).flat(),
      drop: card.prize,
    })),
    taken: {
      includes: (day: number) => day <= dayOf(attribute(role, card.claimed)),
      push: (day: number) => setAttribute(role, card.claimed, startOf(day)),
    },
  }
}

export const holdsWeekCard = (role: Role): boolean =>
  lasts(attribute(role, Attr.ROLE_ATTR_PRIVILEGE_WEEKCARDTIME), settings.week_card_day.value)

/** Only while the role holds the card. */
export const privilegesOf = (
  role: Role,
  type: keyof typeof monthlyCards,
): MonthCardPrivilegeTableData | undefined =>
  holds(role, monthlyCards[type])
    ? rowsOf(MonthCardPrivilegeTableData).find(row => row.monthCardType === type)
    : undefined

export const cardWinsToday = keptDaily('monthCardWins', () => ({ count: 0 }), owesNothing)

/** What the ordinary card adds to this victory, unpaid. It counts as one of the day's. */
export function monthCardWinPrize(role: Role): readonly Drop[] {
  const card = privilegesOf(role, CardType.ordinary)
  if (!card || cardWinsToday(role).count >= card.battleWinAddScoreNum) return []
  cardWinsToday(role).count++
  return card.battleWinAddScore
}
