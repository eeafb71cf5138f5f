import { playerOf, type Role } from './roles'
import { after } from './time'

/** So long a list that was just told stays as it is. */
const REST_MS = 2000
/** And a millisecond longer for so many bytes: else whoever changes a long list all the time would fill a phone's line. */
export const BYTES_A_MS = 20

const toldTo = (role: Role): number => playerOf(role)?.told ?? 0

/**
 * For a list that others can change, and that is told as a whole: a crowd that changes it all the time would fill a phone's
 * line. It is told at once, and again after a rest if it has changed since then.
 */
export function toldWithRests(tellList: (role: Role) => void): (role: Role) => void {
  /** Whose list was just told, and whether it has changed since then. */
  const resting = new Map<Role, boolean>()
  return function changed(role) {
    const isResting = resting.has(role)
    resting.set(role, isResting)
    if (isResting) return
    const before = toldTo(role)
    tellList(role)
    after(REST_MS + (toldTo(role) - before) / BYTES_A_MS, () => {
      const hasChanged = resting.get(role)
      resting.delete(role)
      if (hasChanged) changed(role)
    })
  }
}
