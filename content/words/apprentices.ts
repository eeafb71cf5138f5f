import type { Numbers } from '../numbers'
import { settings } from '../settings'

export default { waitHours: settings.apprentice_active_leave_limit_time.value / 3600 } satisfies Numbers
