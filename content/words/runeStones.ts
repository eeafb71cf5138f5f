import { FunctionId } from '../../src/modules/newopenfunction/FunctionId'
import type { Numbers } from '../numbers'
import { trophiesFor } from '../openingTrophies'

export default { trophies: trophiesFor(FunctionId.runeStones) } satisfies Numbers
