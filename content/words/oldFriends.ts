import type { Numbers } from '../numbers'
import { DAYS_AWAY, RETURN_DAYS } from '../oldFriends'

export default {
  days: RETURN_DAYS,
  away: DAYS_AWAY,
} satisfies Numbers
