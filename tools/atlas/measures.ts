// Apart from what draws: tables need these, and shouldn't wait for the picture libraries to load.

/** Pixels of the atlas per point. */
export const SCALE = 2

type Size = { width: number; height: number }

/** Frames, and the skies, whose lines become as wide as the screen: one flawed pixel would be a stripe. */
export const isStretched = ({ grid, width, height }: Size & { grid?: unknown }): boolean =>
  !!grid || height > 8 * width

/** Where a frame stands on a sheet of equal ones. */
export const placeOnSheet = (index: number, columns: number, { width, height }: Size) => ({
  left: (index % columns) * width,
  top: Math.floor(index / columns) * height,
})
