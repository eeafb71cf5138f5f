const GOLDEN_ANGLE = 2.4

/** The timeline of so many flying copies: they spring out in a spiral. `round` is how far each swings aside. */
export const wave = (copies: number) =>
  Object.fromEntries(
    Array.from({ length: copies }, (_, i) => {
      const offset = (along: (angle: number) => number) =>
        String(Math.round(along(i * GOLDEN_ANGLE) * 36 * Math.sqrt(i)))
      return [
        i,
        {
          time: String(40 * i),
          offsetX: offset(Math.cos),
          offsetY: offset(Math.sin),
          round: String(i % 2 ? 70 : -70),
        },
      ]
    }),
  )
