import type { Numbers } from '../numbers'
import { settings } from '../settings'

export default { days: settings.account_deletion_days.value } satisfies Numbers
