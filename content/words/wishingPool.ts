import events from '../events/wishingPool'
import type { Numbers } from '../numbers'

export default { wins: events[0].perWin!.times } satisfies Numbers
