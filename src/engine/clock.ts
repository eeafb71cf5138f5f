/**
 * The one source of time and chance of the engine layer. Tests put their own in its place,
 * so that a minute passes in a millisecond and a draw comes out as they say.
 */
export const clock = {
  /**
   * Milliseconds since an arbitrary moment; never goes back. Whole ones: whatever moves counts them in every frame, and
   * each sum with a fraction would be an object of its own.
   */
  now: (): number => Math.floor(performance.now()),
  /** The device's date in UTC milliseconds. */
  date: (): number => Date.now(),
  /** A number from 0 up to, not including, 1. */
  random: (): number => Math.random(),
}
