import { BOSS_BONUS } from '../coopWaves'
import type { Numbers } from '../numbers'
import { liveItems } from '../tables/mapSkins'

export default {
  bossEnergy: BOSS_BONUS.addSp,
  chickEnergy: liveItems.rows[0].hitEffectVec![0].param,
} satisfies Numbers
