import events from '../events/newYearCash'
import type { Numbers } from '../numbers'

export default { diamonds: events[0].param2 } satisfies Numbers
