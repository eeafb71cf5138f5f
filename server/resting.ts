import { after } from './time'

/** So long a list that was just told stays as it is. */
const REST_MS = 2000

/**
 * For a list that others can change, and that is told as a whole: a crowd that changes it all the time would fill a phone's
 * line. It is told at once, and again after a rest if it has changed since then.
 */
export function toldWithRests<Whose extends object>(
  tellList: (whose: Whose) => void,
): (whose: Whose) => void {
  /** Whose list was just told, and whether it has changed since then. */
  const resting = new Map<Whose, boolean>()
  return function changed(whose) {
    const isResting = resting.has(whose)
    resting.set(whose, isResting)
    if (isResting) return
    tellList(whose)
    after(REST_MS, () => {
      const hasChanged = resting.get(whose)
      resting.delete(whose)
      if (hasChanged) changed(whose)
    })
  }
}
