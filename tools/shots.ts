import { theme } from '../content/theme'
import { startPage } from '../tests/play/startPage'
import { buildContent } from './content'
import { prepareMachine } from './machine'

/** Long enough for a screen's pictures to come and its movements to end. */
const SETTLE_MS = 900
const WINDOWS = [
  ['tall', 640, 1386],
  ['wide', 1280, 720],
] as const

/** Plays the main road through the game and keeps a picture of each station in `pictures/shots/`. */
prepareMachine()
await buildContent()
const game = await startPage()

async function station(name: string, thing?: string): Promise<void> {
  if (thing) await game.see(thing)
  await game.wait(SETTLE_MS)
  await game.picture(name)
}

try {
  await game.see('txt_percent')
  await game.picture('1-loading')
  await station('2-server-choice', 'btn_begin')
  await game.tap('btn_select')
  await station('3-server-list', 'list_all')
  await game.tap('btn_close')
  await game.seeNo('list_all')
  await game.tap('btn_begin')
  await station('4-create-role', 'btn_create')
  await game.tap('btn_create')
  await game.reachHome()
  await station('5-home')
  for (const [name, width, height] of WINDOWS) {
    await game.page.setViewportSize({ width, height })
    await station(`5-home-${name}`)
  }
  await game.page.setViewportSize(theme.stage)
  await game.open()
  await game.see('opening')
  await game.reachHome()
  await station('6-home-after-reload')
  await game.tap('entrance_mail')
  await station('7-mail', 'list_email')
} finally {
  await game.stop()
}
console.log('The pictures are in pictures/shots/.')
