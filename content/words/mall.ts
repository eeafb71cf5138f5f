import type { Numbers } from '../numbers'
import { trophiesFor } from '../openingTrophies'

export default {
  gemTrophies: trophiesFor(1048),
  runeTrophies: trophiesFor(1060),
  skinTrophies: trophiesFor(1053),
} satisfies Numbers
