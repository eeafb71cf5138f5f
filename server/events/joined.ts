import { kept } from '../kept'
import type { Round } from './calendar'

/** By activity that is for who asks: the begin of the round for which the role's client has asked. */
export const askedFor = kept('asked events', (): Record<number, number> => ({}))

/** By activity: the round in which a role takes part, until it has been paid for that. */
export const joined = kept('event rounds', (): Record<number, Round> => ({}))
