import type { Numbers } from '../numbers'
import { settings } from '../settings'

export default {
  begins: settings.minor_day_begins.value,
  ends: settings.minor_day_ends.value,
  minutes: settings.minor_play_seconds.value / 60,
} satisfies Numbers
