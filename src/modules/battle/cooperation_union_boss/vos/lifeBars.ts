/**
 * A boss's hit points as bars of one size: what is left of the current one, and the full ones under it. Size 0: all in one.
 */
export function lifeBars(hp: number, size: number): { bar: number; lifeNum: number } {
  const lifeNum = size ? Math.max(0, Math.ceil(hp / size) - 1) : 0
  return { bar: hp - lifeNum * size, lifeNum }
}

/** The last life has the first colour; the others take turns with the rest. */
export const colourOfLife = (lives: number, colours: number): number =>
  lives > 1 ? ((lives - 1) % (colours - 1)) + 1 : 0
