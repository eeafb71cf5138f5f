import events from '../events/qixi'
import type { Numbers } from '../numbers'

export default { wins: events[0].parts[0].perWin!.times } satisfies Numbers
