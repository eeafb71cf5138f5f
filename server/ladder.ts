import { FightType } from '@/modules/battle/base/fightTypes'
import { tallyOf } from './matches/tallies'
import { keptDaily, owesNothing, type Role } from './roles'

// What a role has of its battles for trophies. `modes/ladder.ts` settles them.

export const ladderToday = keptDaily(
  'ladderToday',
  () => ({
    battlesOfDay: 0,
    videoBonuses: 0,
    /** The last battle was won, and its video bonus is still to be had. */
    isBonusDue: false,
    /** The prize for sharing the first win: not earned yet, on offer, or taken or declined. */
    firstWin: 'none' as 'none' | 'offered' | 'settled',
  }),
  owesNothing,
)

export const ladderOf = (role: Role) => ({ tally: tallyOf(role, FightType.ladder) })
