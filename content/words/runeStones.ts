import { FunctionId } from '../../src/modules/newopenfunction/FunctionId'
import type { Numbers } from '../numbers'
import { opensAt } from '../opening'

export default { trophies: opensAt(FunctionId.runeStones) } satisfies Numbers
