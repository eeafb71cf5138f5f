import { FightType } from '@/modules/battle/base/fightTypes'
import { kept, keptDaily, owesNothing } from './kept'
import { tallyOf } from './matches/tallies'
import type { Role } from './roles'

// What a role has of its battles for trophies. `modes/ladder.ts` settles them.

export const ladderToday = keptDaily(
  'ladderToday',
  () => ({
    battlesOfDay: 0,
    videoBonuses: 0,
    /** The prize for sharing the first win: not earned yet, on offer, or taken or declined. */
    firstWin: 'none' as 'none' | 'offered' | 'settled',
  }),
  owesNothing,
)

/** What the end of the last battle offers. It is still on the screen after midnight. */
export const endOffers = kept('ladder offers', () => ({ video: false, share: false }))

export const ladderOf = (role: Role) => ({ tally: tallyOf(role, FightType.ladder) })
