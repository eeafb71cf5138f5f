import type { Numbers } from '../numbers'
import { settings } from '../settings'

export default {
  waitHours: settings.apprentice_active_leave_limit_time.value / 3600,
  // The present day is one of the setting's.
  awayDays: settings.apprentice_logout_time_can_leave.value - 1,
} satisfies Numbers
