import { FightType } from '@/modules/battle/base/fightTypes'
import { give } from '../bag'
import { summed } from '../drops'
import type { Mode } from '../matches/Mode'
import { withFightSpeed } from '../versus'
import { mapOfOne } from '../wire'

/** Two friends fight for nothing but the honour, and what events give for any victory. */
export default {
  fightType: FightType.roomDuel,
  hasRooms: true,
  ...withFightSpeed,
  settle(role, { prizes }) {
    give(role, prizes)
    return { battle: mapOfOne({ winner: { prize: summed(prizes) } }) }
  },
} satisfies Mode
