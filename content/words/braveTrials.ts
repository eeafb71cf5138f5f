import type { Numbers } from '../numbers'
import { settings } from '../settings'

export default { pieces: settings.pve_equip_max_num.value } satisfies Numbers
