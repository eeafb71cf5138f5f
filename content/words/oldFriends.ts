import type { Numbers } from '../numbers'
import { RETURN_DAYS } from '../oldFriends'

export default { days: RETURN_DAYS } satisfies Numbers
