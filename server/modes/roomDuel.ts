import { FightType } from '@/modules/battle/base/fightTypes'
import { give } from '../bag'
import type { Mode } from '../matches/Mode'
import { withFightSpeed } from '../versus'

/** Two friends fight for nothing but the honour. */
export default {
  fightType: FightType.roomDuel,
  hasRooms: true,
  ...withFightSpeed,
  settle(role, { prizes }) {
    give(role, prizes)
    return {}
  },
} satisfies Mode
