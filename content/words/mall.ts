import { FunctionId } from '../../src/modules/newopenfunction/FunctionId'
import type { Numbers } from '../numbers'
import { opensAt } from '../opening'

export default {
  gemTrophies: opensAt(FunctionId.legendGems),
  runeTrophies: opensAt(FunctionId.runeStones),
  skinLevel: opensAt(FunctionId.skinShop),
} satisfies Numbers
