let state = 0

/**
 * The draws that only this client makes, such as the hero of a summon or a critical hit. They follow from the setup's
 * `chanceSeed`, so a record repeats them. What only changes looks or sounds must not draw here.
 */
export const chance = {
  reset(seed: number): void {
    state = seed | 0
  },

  /** For the hash of a battle. */
  get state(): number {
    return state
  },

  /** From 0 up to, not including, 1. */
  random(): number {
    state = (state + 0x6d2b79f5) | 0
    let mixed = Math.imul(state ^ (state >>> 15), state | 1)
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61)
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 0x1_0000_0000
  },

  /** A whole number from min to max, both included; 0, and no draw, if there is none. */
  randomMinMaxInt(min: number, max: number): number {
    return min > max ? 0 : (Math.floor(chance.random() * 10000) % (max + 1 - min)) + min
  },

  /** Whether a chance of so many percent comes true. */
  getRandomResultHundred(percent: number): boolean {
    return percent >= chance.randomMinMaxInt(1, 100)
  },
}
