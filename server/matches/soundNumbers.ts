/** Clients count on from each other's numbers, and must still be able to send the sums. */
const MOST_TOLD = 2 ** 32
/** A crowded field has a few thousand. */
const MOST_NUMBERS = 30_000

/** Holds what a client says to numbers from which the other one can count on. False if they are too many. */
export function holdNumbers(told: object): boolean {
  let count = 0
  const isSound = (holder: Record<string, unknown>): boolean =>
    Object.entries(holder).every(([name, part]) => {
      if (typeof part !== 'number') return typeof part !== 'object' || !part || isSound(part as typeof holder)
      if (!(Math.abs(part) <= MOST_TOLD)) holder[name] = Math.sign(part) * MOST_TOLD || 0
      return ++count <= MOST_NUMBERS
    })
  return isSound(told as Record<string, unknown>)
}
