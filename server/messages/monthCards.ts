import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { monthcardrewardprizemsg } from '@/modules/protocol/monthcardrewardprizemsg'
import { ExtraType } from '@/modules/recharge/products'
import { CardType } from '@/modules/task/new_monthcard/cards'
import { RechargeTableData } from '@/staticdata/shop'
import { answering } from '../answering'
import { attribute, setAttribute } from '../attributes'
import { canDouble } from '../cooperation'
import { did } from '../deeds'
import { summed } from '../drops'
import type { Feature } from '../features'
import {
  cardPrizes,
  cardWinsToday,
  holds,
  holdsWeekCard,
  type MonthlyCard,
  monthlyCards,
} from '../monthCards'
import { claimOne, mailAll } from '../prizes'
import type { Role } from '../roles'
import { rowOf } from '../tables'
import { dayOf, now, startOf } from '../time'

const cards = Object.values(monthlyCards)

const messages = answering(monthcardrewardprizemsg, {
  __cs__p_role_receivemonthcardprize: (_, { role }) => claim(role, monthlyCards[CardType.ordinary]),
  __cs__p_role_receiveluxurymonthcardprize: (_, { role }) => claim(role, monthlyCards[CardType.luxury]),
})

export const feature: Feature = {
  messages,
  information: role => ({ monthCardAddBattleAddScoreNum: cardWinsToday(role).count }),
  /**
   * Mails yesterday's prizes, and clears the beginnings of cards that have ended: by these, features see whether a card is
   * held.
   */
  newDay(role) {
    mailAll(role, 'event_10155', () => cards.map(card => cardPrizes(role, card, dayOf() - 1)))
    const ended = cards
      .filter(card => !holds(role, card))
      .flatMap((card): number[] => [card.began, card.bought])
    if (!holdsWeekCard(role)) ended.push(Attr.ROLE_ATTR_PRIVILEGE_WEEKCARDTIME)
    for (const index of ended) if (attribute(role, index)) setAttribute(role, index, 0)
  },
  deed(role, deed) {
    const extraType = deed.name === 'recharged' && rowOf(RechargeTableData, deed.recharge)?.extraType
    // If nothing is left that it could double today, its time begins tomorrow.
    if (extraType === ExtraType.weeksCard)
      setAttribute(
        role,
        Attr.ROLE_ATTR_PRIVILEGE_WEEKCARDTIME,
        canDouble(role) ? now() : startOf(dayOf() + 1),
      )
    if (extraType === ExtraType.lifeTimeCard) {
      setAttribute(role, Attr.ROLE_ATTR_LIFTTIME_CARD, 1)
      setAttribute(role, Attr.ROLE_ATTR_FIGHTSPEED, 1)
    }
    if (extraType === ExtraType.vipCard) setAttribute(role, Attr.ROLE_ATTR_PRIVILEGE_VIP, 1)
    const card = cards.find(each => each.extraType === extraType)
    if (card) extend(role, card)
  },
  refusesRecharge: (role, { extraType }, count) =>
    (extraType === ExtraType.weeksCard && (count > 1 || holdsWeekCard(role))) ||
    (extraType === ExtraType.vipCard && (count > 1 || attribute(role, Attr.ROLE_ATTR_PRIVILEGE_VIP) > 0)),
}

function extend(role: Role, card: MonthlyCard): void {
  const isHeld = holds(role, card)
  setAttribute(role, card.bought, isHeld ? attribute(role, card.bought) + 1 : 1)
  if (!isHeld) setAttribute(role, card.began, now())
  if (cards.every(each => holds(role, each))) did(role, 'heldBothCards')
}

function claim(role: Role, card: MonthlyCard) {
  const prize = claimOne(role, cardPrizes(role, card), dayOf())
  return typeof prize === 'number' ? { errorcode: prize } : { errorcode: 0, prize: summed(prize) }
}
