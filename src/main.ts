import '@/engine/olderBrowsers'

import { LanguageContorl } from '@/common/language/LanguageContorl'
import { startScreen } from '@/engine/canvas/screen'
import { frameLoop } from '@/engine/FrameLoop'
import { askAhead } from '@/engine/HttpRequest'
import { loader } from '@/engine/Loader'
import { report } from '@/engine/report'
import { stage } from '@/engine/Stage'
import { Statistics } from '@/engine/Statistics'
import { PageGlobals } from '@/globals/PageGlobals'
import { VersionInit } from '@/globals/VersionInit'
import { meetHost } from '@/platform/meetHost'
import { declarePage, hasHost } from '@/platform/page'
import { guestLoginUrl } from '@/platform/webService'
import { version } from '../package.json'
import { GameEntry } from './GameEntry'

// The stage is there for whoever looks into a running game: a console, or a test.
Object.assign(window, { stage })
declarePage(version)

if (import.meta.env.DEV) report.note = text => console.debug(text)

const opening = document.querySelector<HTMLImageElement>('#opening')!

/** The page's first script. Until the canvas shows something, the page itself shows the opening picture. */
async function start(): Promise<void> {
  // The longest way: it comes while the screen gets ready. Who needs it then hears if it failed.
  import('./game').catch(() => {})
  // The title waits for the reply, and so does a player on the way back into the game.
  if (!hasHost()) {
    askAhead(LanguageContorl.getInstance().asking(guestLoginUrl()))
    // It names all other files.
    loader.load(VersionInit.getConfigFirstUrl())
  }
  await Promise.all([openingPainted(), meetHost()])
  const screen = startScreen(document.querySelector('canvas')!)
  // Its files load while the screen gets ready.
  new GameEntry(() => opening.remove())
  await screen
  frameLoop.start()
  const isTestBuild = !VersionInit.isVersionRelease && !PageGlobals.isForeignGame()
  if (isTestBuild || PageGlobals.getShowFps()) new Statistics()
}

/** Getting the screen ready keeps the page busy, so the picture must be on the display before. */
async function openingPainted(): Promise<void> {
  await opening.decode().catch(() => {})
  await new Promise(painted => requestAnimationFrame(() => setTimeout(painted)))
}

start().catch(error => {
  console.error(error)
  document.querySelector('#trouble')!.textContent =
    "这台设备的浏览器不支持 WebGL。\n\nThis browser can't draw the game, because it has no WebGL."
})
