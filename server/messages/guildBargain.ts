import { Refusal } from '@/modules/protocol/Refusal'
import { sociaty } from '@/modules/protocol/sociaty'
import { SociatyBargainirgTableData } from '@/staticdata/guild'
import { item } from '../../content/rows'
import { settings } from '../../content/settings'
import { answering } from '../answering'
import { buy } from '../bag'
import { dice } from '../dice'
import type { Feature } from '../features'
import { type Guild, guildOf, keptByGuildDaily, levelRowOf, membersOf } from '../guilds/guilds'
import { keptDaily, owesNothing } from '../kept'
import { isResident, type Role, tell } from '../roles'
import { rowOf, rowsOf } from '../tables'
import { dayOf, now } from '../time'
import { int64Of } from '../wire'

// One offer a day for each guild. Every member may cut its price once, and then buy it once.

const BOUGHT_TODAY = 9
/** Some residents cut as it opens, and one more after every so many hours: it pays to wait. */
const RESIDENT_CUTS = { first: 3, hoursBetween: 2 }
/** A cut takes between these shares of the full price, and the last ones no more than half of what is left. */
const CUT = { least: 0.05, most: 0.11 }

interface Offer {
  readonly id: number
  price: number
  readonly cuts: { readonly role: string; readonly value: number; isBuy: boolean }[]
}

const offerOf = keptByGuildDaily('bargain', (guild): Offer => {
  const rows = rowsOf(SociatyBargainirgTableData)
  const { id, cost } = rows[(dayOf() + guild.id) % rows.length]
  return { id, price: cost[0].dropNum, cuts: [] }
})

/** Changing the guild brings no second purchase. */
const today = keptDaily('bargain', () => ({ hasBought: false }), owesNothing)

function cut(offer: Offer, role: Role): void {
  const full = rowOf(SociatyBargainirgTableData, offer.id)!.cost[0].dropNum
  const value = Math.min(dice.between(full * CUT.least, full * CUT.most), offer.price >> 1)
  offer.price -= value
  offer.cuts.push({ role: role.id, value, isBuy: today(role).hasBought })
}

const areCutsUsedUp = (offer: Offer, guild: Guild): boolean =>
  offer.cuts.length >= levelRowOf(guild).bargainirgNum

function letResidentsCut(offer: Offer, guild: Guild, hoursOpen: number): void {
  const residents = membersOf(guild).filter(isResident)
  const left = residents.filter(({ id }) => !offer.cuts.some(({ role }) => role === id))
  const due = RESIDENT_CUTS.first + Math.floor(hoursOpen / RESIDENT_CUTS.hoursBetween)
  for (const role of dice.someOf(left, due - (residents.length - left.length)))
    if (!areCutsUsedUp(offer, guild)) cut(offer, role)
}

/**
 * The client sees by the player's own line that they have bought, perhaps in another guild since then. Whoever came too late
 * for a cut gets one worth nothing.
 */
function logFor(role: Role, offer: Offer, guild: Guild) {
  const log = offer.cuts.map(each => ({
    roleID: int64Of(each.role),
    bargainirgValue: each.value,
    isBuy: each.isBuy || (each.role === role.id && today(role).hasBought),
  }))
  const isLate = areCutsUsedUp(offer, guild) && !offer.cuts.some(each => each.role === role.id)
  return isLate && today(role).hasBought
    ? [...log, { roleID: int64Of(role.id), bargainirgValue: 0, isBuy: true }]
    : log
}

/** `act` gives an error code, or 0. */
function withOffer(role: Role, act: (offer: Offer, guild: Guild) => number) {
  const guild = guildOf(role)
  const hour = new Date(now() * 1000).getHours()
  if (!guild) return { error: Refusal.notAllowed }
  if (hour < settings.union_bargain_begin_hour.value || hour >= settings.union_bargain_end_hour.value)
    return { error: Refusal.closed }
  const offer = offerOf(guild)
  letResidentsCut(offer, guild, hour - settings.union_bargain_begin_hour.value)
  const error = act(offer, guild)
  return { error, data: { currID: offer.id, currPrice: offer.price, log: logFor(role, offer, guild) } }
}

const messages = answering(sociaty, {
  __cs__p_sociaty_getbargainirgdata: (_, { role }) => withOffer(role, () => 0),

  __cs__p_sociaty_bargainirg: (_, { role }) =>
    withOffer(role, (offer, guild) => {
      if (offer.cuts.some(each => each.role === role.id)) return Refusal.taken
      if (areCutsUsedUp(offer, guild)) return Refusal.limit
      cut(offer, role)
      return 0
    }),

  __cs__p_sociaty_buybargainirggoods(_, { role }) {
    const reply = withOffer(role, (offer, guild) => {
      const { cost, prize } = rowOf(SociatyBargainirgTableData, offer.id)!
      const own = offer.cuts.find(each => each.role === role.id)
      if (today(role).hasBought) return BOUGHT_TODAY
      if (!own && !areCutsUsedUp(offer, guild)) return Refusal.notReached
      if (!buy(role, [item(cost[0].dropID, offer.price)], prize)) return Refusal.lacking
      today(role).hasBought = true
      if (own) own.isBuy = true
      return 0
    })
    return {
      ...reply,
      prize: reply.error ? [] : rowOf(SociatyBargainirgTableData, reply.data!.currID)!.prize,
    }
  },
})

export const feature: Feature = {
  messages,
  sharedReplies: [{ message: sociaty.Sociaty_GetBargainirgData }],
  // The home page's red point knows whether the player has had their cut.
  welcome(role) {
    const offer = withOffer(role, () => 0)
    if (!offer.error) tell(role, sociaty.Sociaty_GetBargainirgData, offer)
  },
}
