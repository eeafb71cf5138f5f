import type { Numbers } from '../numbers'
import { DAYS_AWAY, RETURN_DAYS } from '../oldFriends'
import { settings } from '../settings'

export default {
  days: RETURN_DAYS,
  away: DAYS_AWAY,
  record: settings.old_friend_active_cond_score.value,
} satisfies Numbers
