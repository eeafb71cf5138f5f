import { CardType } from '@/modules/task/new_monthcard/cards'
import { CoopRationRoundTableData } from '@/staticdata/matches'
import { settings } from '../content/settings'
import { kept, keptDaily, keptWeekly, owesNothing } from './kept'
import { holdsWeekCard, privilegesOf } from './monthCards'
import { grownIn } from './ranks'
import { isResident, type Role } from './roles'
import { rowsOf } from './tables'
import { mondayOf, startOf, weekOf } from './time'

// What a role has of its co-op battles. `modes/cooperation.ts` settles them.

export const bestWave = kept('bestWave', () => ({ wave: 0 }))

export const coopWeek = keptWeekly('coopWeek', () => ({ bestWave: 0 }), owesNothing)

/** The best wave of this week, by which players are ranked. Residents come a bit further each day, up to their best. */
export function waveOfWeek(role: Role): number {
  if (!isResident(role)) return coopWeek(role).bestWave
  const [begin, end] = [0, 1].map(weeks => startOf(mondayOf(weekOf() + weeks)))
  return Math.ceil(bestWave(role).wave * grownIn({ begin, end }))
}

/** The privilege of faster battles. */
export const coopVip = kept('coopVip', () => ({ isRecharge: false, isUse: false }))

export const coopToday = keptDaily(
  'coopToday',
  () => ({
    /** Of the day's free and bought battles. */
    used: 0,
    bought: 0,
    /** A battle that pays several rewards counts as so many. */
    played: 0,
    rewards: 0,
    bestWave: 0,
    /** The week card's double reward: whether the next battle has it, and how many have had it. */
    isDoubling: false,
    doubled: 0,
  }),
  owesNothing,
)

export const battlesLeft = (role: Role, { used, bought } = coopToday(role)): number =>
  Math.max(0, settings.match_cooperation_day_give_num.value + bought - used)

/** What the role's cards allow. */
export const coopRights = (role: Role) => ({
  /** Further ones a day, and several for one battle. */
  rewards: privilegesOf(role, CardType.luxury)?.cooperationGivePrizeNum ?? 0,
  mayDouble: holdsWeekCard(role),
})

export const rewardsLeft = (role: Role, { rewards } = coopToday(role), rights = coopRights(role)): number =>
  Math.max(0, settings.match_cooperation_day_prize_num.value + rights.rewards - rewards)

/** The week card's double reward takes two of the day's battles. */
export const canDouble = (role: Role): boolean =>
  rewardsLeft(role) > 0 &&
  battlesLeft(role) > 1 &&
  coopToday(role).doubled < settings.week_card_add_double_cooperation_prize_num.value

export const isDayOver = (role: Role): boolean =>
  coopToday(role).played >= settings.match_cooperation_day_max_num.value

/** Nothing before the first wave. */
export const roundRow = (wave: number): CoopRationRoundTableData | undefined =>
  rowsOf(CoopRationRoundTableData).findLast(({ id }) => id <= wave)
