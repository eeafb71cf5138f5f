import { STONES_FROM } from '../heroGrowth'
import type { Numbers } from '../numbers'

export default { stoneLevel: STONES_FROM } satisfies Numbers
