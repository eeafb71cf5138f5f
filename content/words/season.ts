import type { Numbers } from '../numbers'
import { SEASON_DAYS, SEASON_FROM } from '../seasons'
import { buffs } from '../tables/seasonBuffs'

export default {
  attack: buffs.rows[0].attributeVec![0].paramAbs,
  floor: SEASON_FROM,
  weeks: SEASON_DAYS / 7,
} satisfies Numbers
