import { FightType } from '@/modules/battle/base/fightTypes'
import { give } from '../bag'
import type { Mode } from '../matches/Mode'

/** Two friends fight for nothing but the honour. */
export default {
  fightType: FightType.roomDuel,
  hasRooms: true,
  settle(role, { prizes }) {
    give(role, prizes)
    return {}
  },
} satisfies Mode
