import { HONOUR_POINTS } from '../looks'
import type { Numbers } from '../numbers'

export default { points: HONOUR_POINTS } satisfies Numbers
