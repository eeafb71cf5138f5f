import type { PageGame } from './startPage'
import type { Station } from './Tour'

/** The page's time goes on by so much in each frame. */
const FRAME_MS = 50
/** Long enough for the server's reply. */
const REPLY_MS = 800

/**
 * Keeps pictures of a movement at so many milliseconds after its start: a tap on a thing, or whatever else sets it off.
 * Meanwhile the page's clock is moved by hand, so that they come out the same on a slow machine.
 */
export async function film(
  game: PageGame,
  station: Station,
  name: string,
  start: string | (() => Promise<unknown>),
  moments: readonly number[],
): Promise<void> {
  const begin = typeof start === 'string' ? await aim(game, start) : start
  await game.page.evaluate(async () => {
    const stopped = performance.now()
    performance.now = () => stopped
    // The game's frames still owe the time up to here.
    for (let frames = 0; frames < 2; frames++) await new Promise(requestAnimationFrame)
  })
  await begin()
  await game.wait(REPLY_MS)
  for (const [at, moment] of moments.entries()) {
    // A tour draws only for its pictures, and no frame comes while the clock stands: these must be drawn as it goes on.
    await game.page.evaluate('globalThis.drawAgain?.()')
    await game.page.evaluate(
      async ([ms, step]) => {
        for (let gone = 0; gone < ms; gone += step) {
          const now = performance.now() + step
          performance.now = () => now
          await new Promise(requestAnimationFrame)
        }
      },
      [moment - (moments[at - 1] ?? 0), FRAME_MS],
    )
    await station(`${name} ${moment}`, undefined, 0)
  }
  await game.page.evaluate(() => {
    const real = (): number => Performance.prototype.now.call(performance)
    const behind = real() - performance.now()
    performance.now = () => real() - behind
  })
}

/** The tap on a thing, once that has come to rest. */
async function aim(game: PageGame, thing: string): Promise<() => Promise<unknown>> {
  await game.see(thing)
  await game.standsStill(thing)
  const place = await game.placeOf(thing)
  return () => game.tap(place)
}
