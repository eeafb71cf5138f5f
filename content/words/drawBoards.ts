import { elfShop } from '../elfShop'
import type { Numbers } from '../numbers'

export default { wins: elfShop.perWin!.times } satisfies Numbers
