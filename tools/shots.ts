import { mkdir, rm, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { format } from 'node:util'
import type { Tour } from '../tests/play/Tour'
import { byName } from './building/byName'
import { buildContent } from './content'
import type { HostName } from './hosts/simulateHost'
import { buildPage } from './page/build'
import { contactSheets, type Shot } from './page/contactSheet'
import { prepareMachine } from './page/machine'

/**
 * Walks the tours of `tests/tour/` in Chromium and puts their stations on contact sheets, Chinese above English:
 * `npm run shots -- [part of a tour's name ...] [ch | en] [tall | wide]`.
 */
const PICTURES = 'pictures/shots'
const LANGUAGES = ['ch', 'en'] as const
const WINDOWS = {
  short: { width: 640, height: 1136 },
  tall: { width: 640, height: 1386 },
  wide: { width: 1280, height: 720 },
}
/** Between two frames of a page: pictures need few. */
const FRAME_MS = 80
/** Long enough for a screen's pictures to come and its movements to end. */
const SETTLE_MS = 900

type TourFile = { default: Tour; fromTheStart?: boolean; host?: HostName }
type Language = (typeof LANGUAGES)[number]

const tours = byName(import.meta.glob<TourFile>('../tests/tour/*.ts'))
const given = process.argv.slice(2)
const window =
  (Object.keys(WINDOWS) as (keyof typeof WINDOWS)[]).find(word => given.includes(word)) ?? 'short'
const asked = given.filter(word => word !== window)
const words = asked.filter(word => !LANGUAGES.includes(word as Language))
const languages = LANGUAGES.filter(language => words.length === asked.length || asked.includes(language))
const names = Object.keys(tours).filter(
  name => !words.length || words.some(word => (word in tours ? name === word : name.includes(word))),
)
if (!names.length) throw new Error(`There is no such tour, only: ${Object.keys(tours).join(', ')}`)

prepareMachine()
await buildContent()
const [{ startPage }] = await Promise.all([import('../tests/play/startPage'), buildPage()])
const { error } = console
for (const name of names) {
  // A page may tell of the same error in every frame.
  const told = new Set<string>()
  console.error = (...values) => {
    const text = format(...values)
    if (!told.has(text)) error(`${name}: ${text}`)
    told.add(text)
    process.exitCode = 1
  }
  const tour = await tours[name]()
  await keep(name, await Promise.all(languages.map(language => walk(tour, language))))
}
process.exit()

/** A walk that cannot go on ends with a picture of where it stands. */
async function walk(tour: TourFile, language: Language): Promise<Shot[]> {
  const shots: Shot[] = []
  const game = await startPage(undefined, language, tour.host)
  await game.page.setViewportSize(WINDOWS[window])
  // Also after a reload.
  await game.page.addInitScript(drawForPictures, FRAME_MS)
  await game.page.evaluate(drawForPictures, FRAME_MS)
  const shoot = async (station: string): Promise<void> => {
    await game.page.evaluate('drawAgain()')
    const picture = await game.page.screenshot()
    await game.page.evaluate('drawNothing()')
    shots.push({ name: `${shots.length + 1} ${station} ${language}`, picture })
  }
  try {
    if (!tour.fromTheStart) await game.logInAsVeteran().then(() => game.reachHome())
    await tour.default(game, async (station, thing, settleMs = SETTLE_MS) => {
      if (thing) await game.see(thing)
      await game.wait(settleMs)
      await shoot(station)
    })
  } catch (error) {
    console.error(`${language}: ${error}`)
    await shoot('FAILED')
  }
  await game.stop()
  return shots
}

/**
 * On the page: drawing without a graphics card is what keeps the processor busy, so the page draws only for a picture. What
 * waits for the same frame still comes in one.
 */
function drawForPictures(pauseMs: number): void {
  const next = requestAnimationFrame.bind(globalThis)
  let waiting: FrameRequestCallback[] = []
  const frame = (time: number): void => {
    const due = waiting
    waiting = []
    for (const each of due) each(time)
  }
  globalThis.requestAnimationFrame = each => {
    if (waiting.push(each) === 1) setTimeout(next, pauseMs, frame)
    return 0
  }

  const chip = WebGL2RenderingContext.prototype
  const { clear, drawElements } = chip
  const drawNothing = (): void => {
    chip.clear = chip.drawElements = () => {}
  }
  const drawAgain = async (): Promise<void> => {
    Object.assign(chip, { clear, drawElements })
    // What stands still is drawn anew only when the window changes.
    dispatchEvent(new Event('resize'))
    for (let frames = 0; frames < 3; frames++) await new Promise(requestAnimationFrame)
  }
  Object.assign(globalThis, { drawNothing, drawAgain })
  drawNothing()
}

/** The sheets, and beside them each picture in its full size. */
async function keep(name: string, walks: readonly Shot[][]): Promise<void> {
  const folder = join(PICTURES, window === 'short' ? name : `${name}-${window}`)
  await rm(folder, { recursive: true, force: true })
  await mkdir(folder, { recursive: true })
  for (const shot of walks.flat())
    await writeFile(join(folder, `${shot.name.replace(/[^\p{L}\d]+/gu, '-')}.png`), shot.picture)
  for (const [i, sheet] of (await contactSheets(walks)).entries()) {
    const file = join(folder, `sheet${i + 1}.png`)
    await writeFile(file, sheet)
    console.log(file)
  }
}
