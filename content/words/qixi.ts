import events, { BEST_PERCENT } from '../events/qixi'
import type { Numbers } from '../numbers'

export default { wins: events[0].parts[0].perWin!.times, best: BEST_PERCENT } satisfies Numbers
