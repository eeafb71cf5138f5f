import { AssetControl } from '@/common/assets/AssetControl'
import { askAgain } from '@/common/opening/askAgain'
import { browser } from '@/engine/browser'
import { AT_ONCE, loader, WHEN_IDLE } from '@/engine/Loader'
import { guarded, report } from '@/engine/report'
import type { Sprite } from '@/engine/Sprite'
import { timer } from '@/engine/Timer'
import { filesOf } from '../scene/filesOf'
import type { ISubloading, SubloadItem } from './ISubloading'
import { PanelSubloadingControl } from './PanelSubloadingControl'

/** Scripts that have been asked for and have not come yet. */
export const scriptsUnderWay = new Set<Promise<unknown>>()

export const scriptHooks = {
  /** A battle needs the processor for itself: no script comes that nobody waits for. */
  isInBattle: (): boolean => false,
}

const PAUSE_MS = 2000
/**
 * Some browsers never ask again for a script that failed once. After so many tries, a tap on the box loads the page anew.
 */
const MOST_TRIES = 5
/** From the middle of the page, where the sign of waiting turns. */
const BELOW_SIGN = 150

interface Panel {
  readonly scene: ISubloading & { showScene(): void }
}

/** What is fetched before a tap. */
interface Expected {
  readonly scene: ISubloading
  /** What it shows first, beside the files of its scene: for these it doesn't wait. */
  firstFiles?(): readonly SubloadItem[]
}

interface Fetch<Script> {
  (): Promise<Script>
  /** The address of the view that the script shows. The build puts it here: `vite.config.ts`. */
  readonly view?: string
}

export interface OnDemand<Script> {
  (use: (script: Script) => void): void
  /**
   * Fetches it and the files of a panel as soon as the line has nothing else to do, so that the panel opens at once. For the
   * few that most players open.
   */
  whenIdle(panelOf: (script: Script) => Expected, priority?: number): void
}

/**
 * Code that is a script of its own, fetched when it is first needed; from then on `use` runs at once.
 *
 *     const withShop = onDemand(() => import('./MallMainControl'))
 *     withShop(({ MallMainControl }) => MallMainControl.getInstance().openScene(rowID))
 *
 * Of several taps during the wait the last one counts; none does once all panels were closed meanwhile. What fails is tried
 * again until it comes, and a box says so. One that `lasts` is used also if the player has gone to another tab of home; one
 * that `isUnasked` comes without the sign of waiting.
 */
export function onDemand<Script>(
  fetch: Fetch<Script>,
  options: Pick<ISubloading, 'lasts' | 'isUnasked'> = {},
): OnDemand<Script> {
  const load = Object.assign(() => fetch(), options)
  let script: Script | undefined
  let wanted: (script: Script) => void
  let isAsked = false

  let failures = 0
  let box: Sprite | undefined

  async function fetchScript(): Promise<void> {
    const coming = load().catch(error => void (failures++ || report.error('script', error)))
    scriptsUnderWay.add(coming)
    script = await coming
    scriptsUnderWay.delete(coming)
    box?.destroy()
    const isWanted = PanelSubloadingControl.getInstance().end(load)
    if (!script && isWanted) return tryLater()
    failures = 0
    isAsked = false
    if (script && isWanted) guarded('script', wanted, undefined, [script])
  }

  function tryLater(): void {
    PanelSubloadingControl.getInstance().begin(load)
    timer.once(PAUSE_MS, load, fetchScript)
    box = askAgain(() => {
      if (failures > MOST_TRIES) return browser.reload()
      timer.clear(load, fetchScript)
      void fetchScript()
    })
    box.centerY = BELOW_SIGN
  }

  const withScript: OnDemand<Script> = use => {
    if (script) return use(script)
    wanted = use
    PanelSubloadingControl.getInstance().begin(load)
    if (!isAsked) {
      if (fetch.view && !options.isUnasked)
        AssetControl.getInstance().fetchAhead(filesOf({ url: fetch.view }), AT_ONCE)
      void fetchScript()
    }
    isAsked = true
  }

  withScript.whenIdle = (panelOf, priority = WHEN_IDLE) => {
    if (browser.savesData || script) return
    loader.whenIdle(async () => {
      if (scriptHooks.isInBattle()) return
      // Whoever wants it tries again.
      const early = await load().catch(() => undefined)
      if (!early) return
      script = early
      const panel = panelOf(early)
      const files = [...panel.scene.getSubloadlist(), ...(panel.firstFiles?.() ?? [])]
      AssetControl.getInstance().fetchAhead(files, priority)
    }, priority)
  }
  return withScript
}

/**
 * Opens a panel whose code is a script of its own, as `onDemand` fetches it.
 *
 *     const openMailbox = panelOnDemand(() => import('./EmailControl'), 'EmailControl')
 *
 * `openMailbox.whenIdle()` fetches it ahead.
 */
export function panelOnDemand<Name extends string>(
  fetch: Fetch<Record<Name, { getInstance(): Panel }>>,
  name: Name,
): { (): void; whenIdle(priority?: number): void } {
  const withScript = onDemand(fetch)
  const panelOf = (script: Record<Name, { getInstance(): Panel }>): Panel => script[name].getInstance()
  return Object.assign(() => withScript(script => panelOf(script).scene.showScene()), {
    whenIdle: (priority?: number) => withScript.whenIdle(panelOf, priority),
  })
}
