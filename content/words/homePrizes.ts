import type { Numbers } from '../numbers'
import { settings } from '../settings'

export default {
  medals: settings.theme_medal_max_num.value,
  minutes: settings.theme_medal_refill_seconds.value / 60,
} satisfies Numbers
