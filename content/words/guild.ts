import { MEDALS_PER_DEED } from '../guild'
import type { Numbers } from '../numbers'

export default { medals: MEDALS_PER_DEED } satisfies Numbers
