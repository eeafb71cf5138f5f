import { BOSS_EVERY } from '../coopWaves'
import type { Numbers } from '../numbers'

export default { waves: BOSS_EVERY } satisfies Numbers
