import { OpeningScreen } from '@/common/opening/OpeningScreen'
import { browser } from '@/engine/browser'
import { loader } from '@/engine/Loader'
import { report } from '@/engine/report'
import { stage } from '@/engine/Stage'
import { PageGlobals } from '@/globals/PageGlobals'
import { VersionInit } from '@/globals/VersionInit'
import type { PackageFile } from '@/uikit/format'
import { LogUtils } from '@/utils/LogUtils'

/** Packages that stay for the whole run, and whatever pages their pictures are on. */
const PACKAGES = ['basic_component'].map(name => `resource/gui/${name}`)

/** The game starts without them, but they should be there at the first tap. */
const SOUNDS = [
  'resource/gui/basic_component_a98mhgw9f.mp3',
  'resource/gui/basic_component_js2ghgw9e.mp3',
  'resource/gui/basic_component_ofgc1f.mp3',
  'resource/sound/main.mp3',
]

/** Brings the game from the first picture to the point where it is ready to launch. */
export class GameEntry {
  private readonly screen = OpeningScreen.getInstance()

  constructor() {
    stage.frameRate = 'slow'
    LogUtils.m_log_on_off = PageGlobals.getLogOnOff()
    VersionInit.init()
    loader.load(OpeningScreen.PICTURES, () => {
      this.screen.show()
      void this.loadGame()
    })
  }

  /** Loads the game's script and base files while the bar moves. The player can try again what fails. */
  private async loadGame(): Promise<void> {
    const game = await import('./game').catch(error => report.error('game script', error))
    // A script that failed once stays failed as long as the page does.
    if (!game) return this.screen.askAgain(() => browser.reload())
    const config = VersionInit.getConfigFirstUrl()
    const needed = [config, ...PACKAGES.map(path => `${path}.fui`)]
    const isWhole = (await this.load(needed, 0, SOUNDS)) && (await this.load(PACKAGES.flatMap(pagesOf), 1))
    if (!isWhole || !game.readConfig(config)) return this.screen.askAgain(() => this.loadGame())
    game.setUp(PACKAGES)
    this.screen.whenLoaded?.()
  }

  /** Loads one half of the files. Tells whether all that are needed came. */
  private load(needed: string[], half: 0 | 1, useful: string[] = []): Promise<boolean> {
    return new Promise(resolve =>
      loader.load(
        [...needed, ...useful],
        () => resolve(needed.every(url => loader.getRes(url))),
        (share: number) => this.screen.progress(half + share, 2),
      ),
    )
  }
}

/** The atlas pages of a loaded package. */
function pagesOf(path: string): string[] {
  const file: PackageFile = JSON.parse(new TextDecoder().decode(loader.getRes<ArrayBuffer>(`${path}.fui`)))
  return file.atlas.map(page => path.slice(0, path.lastIndexOf('/') + 1) + page)
}
