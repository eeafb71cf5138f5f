import { readFirstConfig } from '@/common/configs/firstConfig'
import { askAgain } from '@/common/opening/askAgain'
import { OpeningScreen } from '@/common/opening/OpeningScreen'
import { browser } from '@/engine/browser'
import type { Handler } from '@/engine/Callback'
import { ImageSprite } from '@/engine/ImageSprite'
import { loader } from '@/engine/Loader'
import { guarded, report } from '@/engine/report'
import { stage } from '@/engine/Stage'
import { Texture } from '@/engine/Texture'
import { callPage, PageGlobals } from '@/globals/PageGlobals'
import { VersionInit } from '@/globals/VersionInit'
import { LogUtils } from '@/utils/LogUtils'

/** Brings the game from the first picture to the point where its own script takes over. */
export class GameEntry {
  /** It comes beside the opening pictures. One that failed once stays failed as long as the page does. */
  private readonly script = import('./game').then(
    game => {
      game.begin()
      return game
    },
    error => report.error('game script', error),
  )

  /** Calls `shown` within the frame that first draws the loading screen. */
  constructor(shown: Handler = () => {}) {
    // OPPO, vivo and Huawei: half of what these hosts offer would be too little.
    stage.frameRate = [2, 3, 4].includes(browser.miniGameType()) ? 'fast' : 'slow'
    LogUtils.m_log_on_off = PageGlobals.getLogOnOff()
    loader.basePath = PageGlobals.getCDN()
    VersionInit.init()
    // Before the pictures: much has to wait for it, and a browser asks whether there is a newer one.
    const config = VersionInit.getConfigFirstUrl()
    loader.load(config, (file: unknown) => file && readFirstConfig(config))
    const { files } = OpeningScreen.getInstance().pictures
    // The graphics chip takes each while the others come.
    for (const file of files)
      loader.load(file, picture => picture instanceof Texture && ImageSprite.getReady(picture))
    loader.load(files, () => {
      OpeningScreen.getInstance().show(shown)
      if (browser.isConchApp) tellNativeHost()
      void this.loadGame()
    })
  }

  /** Loads the game's script and its first configuration. The player can try again what fails. */
  private async loadGame(): Promise<void> {
    const config = VersionInit.getConfigFirstUrl()
    const loaded = new Promise(resolve => loader.load(config, resolve))
    const game = await this.script
    if (!game) return void askAgain(() => browser.reload())
    await loaded
    if (!readFirstConfig(config)) return void askAgain(() => this.loadGame())
    game.setUp()
  }
}

/** Its own launch screen can go. Abroad it may also have an invitation for the player, or answers of its support. */
function tellNativeHost(): void {
  PageGlobals.hideCordovaAppLauncher()
  if (!PageGlobals.isForeignGame()) return
  for (const name of ['__requireRoom', '__requireSupportNum']) guarded(name, callPage, undefined, [name])
}
