import type { Numbers } from '../numbers'
import { PATROL_ROUND } from '../patrol'
import { settings } from '../settings'

export default {
  hours: settings.patrol_common_last_time.value / 3600,
  minutes: PATROL_ROUND / 60,
} satisfies Numbers
