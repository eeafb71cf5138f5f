import { browser } from '@/engine/browser'
import { frameLoop } from '@/engine/FrameLoop'
import { startScreen } from '@/engine/pixi/screen'
import { report } from '@/engine/report'
import { stage } from '@/engine/Stage'
import { Statistics } from '@/engine/Statistics'
import { version } from '../package.json'
import { GameEntry } from './GameEntry'

// The stage is there for whoever looks into a running game: a console, or a test.
Object.assign(window, { init_h5_game_version: version, stage })
// What a host can have said otherwise before.
const usual = {
  __isSound: true,
  m_log_on_off: true,
  __login_Fail_Back_To_Game: () => browser.reload(),
}
for (const [name, value] of Object.entries(usual))
  if (!(name in window)) Object.assign(window, { [name]: value })

if (import.meta.env.DEV) report.note = text => console.debug(text)

const opening = document.querySelector<HTMLImageElement>('#opening')!

/** The page's first script. Until the canvas shows something, the page itself shows the opening picture. */
async function start(): Promise<void> {
  await openingPainted()
  const screen = startScreen(document.querySelector('canvas')!)
  // Its files load while the screen gets ready.
  new GameEntry(() => opening.remove())
  await screen
  frameLoop.start()
  if ((window as { m_show_fps?: unknown }).m_show_fps) new Statistics()
}

/** Getting the screen ready keeps the page busy, so the picture must be on the display before. */
async function openingPainted(): Promise<void> {
  await opening.decode().catch(() => {})
  await new Promise(painted => requestAnimationFrame(() => setTimeout(painted)))
}

start().catch(error => {
  console.error(error)
  document.querySelector('#trouble')!.textContent =
    '这台设备的浏览器不支持 WebGL。 This browser cannot draw the game: it lacks WebGL.'
})
