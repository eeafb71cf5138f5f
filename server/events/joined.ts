import { kept } from '../roles'
import type { Round } from './calendar'

/** By activity: the round in which a role takes part, until it has been paid for that. */
export const joined = kept('event rounds', (): Record<number, Round> => ({}))
