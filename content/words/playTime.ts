import type { Numbers } from '../numbers'
import { settings } from '../settings'

export default {
  begins: settings.minor_day_begins.value,
  ends: settings.minor_day_ends.value,
} satisfies Numbers
