import { FunctionId } from '../../src/modules/newopenfunction/FunctionId'
import type { Numbers } from '../numbers'
import { trophiesFor } from '../openingTrophies'

export default {
  gemTrophies: trophiesFor(FunctionId.legendGems),
  runeTrophies: trophiesFor(FunctionId.runeStones),
  skinTrophies: trophiesFor(FunctionId.skinShop),
} satisfies Numbers
