import type { Numbers } from '../numbers'
import { trophiesFor } from '../openingTrophies'

export default { trophies: trophiesFor(1060) } satisfies Numbers
