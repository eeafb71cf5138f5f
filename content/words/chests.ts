import type { Numbers } from '../numbers'
import { settings } from '../settings'

export default { hours: settings.time_lock_box_key_seconds.value / 3600 } satisfies Numbers
