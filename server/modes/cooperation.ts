import { FightType } from '@/modules/battle/base/fightTypes'
import { NetMod } from '@/modules/battle/base/kinds'
import { paysOnlyOnce } from '@/modules/gameMatch/cooperation/coopRules'
import { type Drop, ItemId } from '@/modules/item_datas/itemKinds'
import { Refusal } from '@/modules/protocol/Refusal'
import { CoopGuideRationRoundTableData } from '@/staticdata/matches'
import { item } from '../../content/rows'
import { settings } from '../../content/settings'
import { countOf, give, take } from '../bag'
import {
  battlesLeft,
  bestWave,
  coopRights,
  coopToday,
  coopVip,
  isDayOver,
  rewardsLeft,
  roundRow,
} from '../cooperation'
import { did } from '../deeds'
import { roll, summed, times } from '../drops'
import { partnerFor } from '../fighters'
import { partnerOrMate } from '../guilds/guildMates'
import { isPerson, type Seat, type Wish } from '../matches/Match'
import type { Mode } from '../matches/Mode'
import { tallyOf } from '../matches/tallies'
import type { Role } from '../roles'
import { rowsOf } from '../tables'
import { dayOf } from '../time'
import { mapOfOne } from '../wire'

type Day = ReturnType<typeof coopToday>

/** Kept with a seat. A battle that outlasts midnight is one of the day on which it began, and so of the cards held then. */
interface Entry {
  readonly isFast: boolean
  readonly day: number
  readonly counts: Day
  readonly rights: ReturnType<typeof coopRights>
}

/** How many rewards the player wants for one battle, as far as they may. */
const multipleOf = (
  role: Role,
  { params: [, wanted = 1] }: Wish,
  day = coopToday(role),
  rights = coopRights(role),
): number => (rights.rewards ? Math.max(1, Math.min(wanted, rewardsLeft(role, day, rights))) : 1)

const priceOf = (multiple: number): number =>
  (multiple - 1) * settings.match_cooperation_multi_diamond_cost.value

function pay(role: Role, rewards: readonly Drop[]) {
  const prize = summed(rewards)
  give(role, prize)
  return { coopration: mapOfOne({ prize }) }
}

/** Counts the battle and takes what it costs. Gives how many times its round's prize is due. */
function charge(role: Role, day: Day, wish: Wish, wave: number, rights: Entry['rights']): number {
  const wanted = multipleOf(role, wish, day, rights)
  const isRewarded = wave > 0 && rewardsLeft(role, day, rights) > 0
  const multiple =
    isRewarded && wanted > 1 && take(role, [item(ItemId.diamond, priceOf(wanted))]) ? wanted : 1
  const isDoubled = isRewarded && day.isDoubling && rights.mayDouble && battlesLeft(role, day) > 1
  day.used += isDoubled ? 2 : 1
  day.played += multiple
  if (!isRewarded) return 0
  day.rewards += multiple
  day.isDoubling = false
  if (isDoubled) {
    day.doubled++
    // It has taken the place of another battle, and counts as that one too.
    did(role, 'fought', { fightType: FightType.cooperation })
  }
  return multiple + Number(isDoubled)
}

const wasLetDown = (role: Role, other: Seat | undefined, wave: number): boolean =>
  !!other && isPerson(other) && paysOnlyOnce(wave, bestWave(role).wave)

/** Two partners against the waves. Nothing is taken before the end, so a battle that never begins costs nothing. */
const cooperation: Mode<Entry> = {
  fightType: FightType.cooperation,
  hasQueue: true,
  hasRooms: true,
  refusal(role, wish) {
    if (!battlesLeft(role) || isDayOver(role)) return Refusal.limit
    return countOf(role, ItemId.diamond) < priceOf(multipleOf(role, wish)) ? Refusal.lacking : undefined
  },
  enter: role => ({
    isFast: coopVip(role).isUse,
    day: dayOf(),
    counts: { ...coopToday(role) },
    rights: coopRights(role),
  }),
  extra: ({ note }) => ({ cooperationVipData: mapOfOne({ isUse: Number(!!note.isFast) }) }),
  fillIn: partnerOrMate,
  settle(role, { match, own, other, wave, prizes }) {
    // Battles of earlier versions know neither their day nor the cards.
    const { day = dayOf(), counts, rights = coopRights(role) } = own.note
    // Nobody pays for several rewards of a battle that stopped when they had to leave, or that they never saw.
    const isCutShort =
      (own.hasLeft && (match.netMod === NetMod.robot || !own.playedSeconds)) || wasLetDown(role, other, wave)
    const due = charge(
      role,
      day === dayOf() ? coopToday(role) : counts,
      isCutShort ? { ...own.wish, params: [] } : own.wish,
      wave,
      isCutShort ? { ...rights, mayDouble: false } : rights,
    )
    if (!due) return pay(role, prizes)
    const { prize, companionDrop } = roundRow(wave)!
    // Each reward that is taken with this battle has its own chance of a partner.
    const partners = Array.from({ length: due }, () => companionDrop.flatMap(id => roll(id))).flat()
    return pay(role, [...times(roll(prize), due), ...partners, ...prizes])
  },
}

/** The first co-op battle: short, free, and only once. */
const guided: Mode = {
  fightType: FightType.cooperationGuide,
  hasQueue: true,
  isNeverShared: true,
  isNeverRestored: true,
  refusal(role) {
    const { winNum, lostNum } = tallyOf(role, FightType.cooperationGuide)
    return winNum + lostNum ? Refusal.taken : undefined
  },
  fillIn: partnerFor,
  settle(role, { wave, prizes }) {
    const row = rowsOf(CoopGuideRationRoundTableData).findLast(({ id }) => id <= wave)
    return pay(role, [...(row ? roll(row.prize) : []), ...prizes])
  },
}

export default [cooperation, guided]
