import { FightType } from '@/modules/battle/base/fightTypes'
import { type Drop, ItemId } from '@/modules/item_datas/itemKinds'
import { Refusal } from '@/modules/protocol/Refusal'
import { CardType } from '@/modules/task/new_monthcard/cards'
import { CoopGuideRationRoundTableData } from '@/staticdata/matches'
import { Robot } from '../../content/robots'
import { item } from '../../content/rows'
import { settings } from '../../content/settings'
import { countOf, give, take } from '../bag'
import { battlesLeft, coopToday, coopVip, isDayOver, rewardsLeft, roundRow } from '../cooperation'
import { roll, summed, times } from '../drops'
import { robotFor } from '../fighters'
import type { Seat, Wish } from '../matches/Match'
import type { Mode } from '../matches/Mode'
import { tallyOf } from '../matches/tallies'
import { holdsWeekCard, privilegesOf } from '../monthCards'
import type { Role } from '../roles'
import { rowsOf } from '../tables'
import { mapOf } from '../wire'

/** How many rewards the player wants for one battle, as far as they may. */
const multipleOf = (role: Role, { params: [, wanted = 1] }: Wish): number =>
  privilegesOf(role, CardType.luxury) ? Math.max(1, Math.min(wanted, rewardsLeft(role))) : 1

const priceOf = (multiple: number): number =>
  (multiple - 1) * settings.match_cooperation_multi_diamond_cost.value

/** A partner is no rival: it plays as well as a robot can. */
const partnerFor = ({ fighter }: Seat) => ({ ...robotFor(fighter), aiid: Robot.hard })

function pay(role: Role, rewards: readonly Drop[]) {
  const prize = summed(rewards)
  give(role, prize)
  return { coopration: mapOf([[0, { prize }]]) }
}

/** Counts the battle and takes what it costs. Gives how many times its round's prize is due. */
function charge(role: Role, wish: Wish, wave: number): number {
  const today = coopToday(role)
  const wanted = multipleOf(role, wish)
  const isRewarded = wave > 0 && rewardsLeft(role) > 0
  const multiple =
    isRewarded && wanted > 1 && take(role, [item(ItemId.diamond, priceOf(wanted))]) ? wanted : 1
  const isDoubled = isRewarded && today.isDoubling && holdsWeekCard(role) && battlesLeft(role) > 1
  today.used += isDoubled ? 2 : 1
  today.played += multiple
  if (!isRewarded) return 0
  today.rewards += multiple
  today.isDoubling = false
  if (isDoubled) today.doubled++
  return multiple + Number(isDoubled)
}

/** Two partners against the waves. Nothing is taken before the end, so a battle that never begins costs nothing. */
const cooperation: Mode<boolean> = {
  fightType: FightType.cooperation,
  hasQueue: true,
  hasRooms: true,
  refusal(role, wish) {
    if (!battlesLeft(role) || isDayOver(role)) return Refusal.limit
    return countOf(role, ItemId.diamond) < priceOf(multipleOf(role, wish)) ? Refusal.lacking : undefined
  },
  enter: role => coopVip(role).isUse,
  extra: ({ note }) => ({ cooperationVipData: mapOf([[0, { isUse: Number(note) }]]) }),
  fillIn: partnerFor,
  settle(role, { own, wave, prizes }) {
    const due = charge(role, own.wish, wave)
    if (!due) return pay(role, prizes)
    const { prize, companionDrop } = roundRow(wave)!
    return pay(role, [...times(roll(prize), due), ...companionDrop.flatMap(id => roll(id)), ...prizes])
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
