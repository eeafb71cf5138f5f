/** Clients count on from each other's numbers, and must still be able to send the sums. */
const MOST_TOLD = 2 ** 32

/** Holds what a client says to numbers from which the other one can count on. */
export function holdNumbers(told: object): void {
  const holder = told as Record<string, unknown>
  for (const [name, part] of Object.entries(holder))
    if (typeof part === 'object' && part) holdNumbers(part)
    else if (typeof part === 'number' && !(Math.abs(part) <= MOST_TOLD))
      holder[name] = Math.sign(part) * MOST_TOLD || 0
}
