import { askAgain } from '@/common/opening/askAgain'
import { browser } from '@/engine/browser'
import { guarded, report } from '@/engine/report'
import { PanelSubloadingControl } from './PanelSubloadingControl'

/** Scripts that have been asked for and have not come yet. */
export const scriptsUnderWay = new Set<Promise<unknown>>()

/**
 * Code that is a script of its own, fetched when it is first needed; from then on `use` runs at once.
 *
 *     const withPanel = onDemand(() => import('./MailControl'))
 *     withPanel(({ MailControl }) => MailControl.getInstance().scene.showScene())
 *
 * Of several taps during the wait the last one counts; none does once all panels were closed meanwhile.
 */
export function onDemand<Script>(load: () => Promise<Script>): (use: (script: Script) => void) => void {
  let script: Script | undefined
  let wanted: (script: Script) => void
  let isAsked = false

  async function fetchScript(): Promise<void> {
    const coming = load().catch(error => void report.error('script', error))
    scriptsUnderWay.add(coming)
    script = await coming
    scriptsUnderWay.delete(coming)
    const isWanted = PanelSubloadingControl.getInstance().end(load)
    // A script that failed once stays failed as long as the page does.
    if (!script) askAgain(() => browser.reload())
    else if (isWanted) guarded('script', wanted, undefined, [script])
    isAsked = false
  }

  return use => {
    if (script) return use(script)
    wanted = use
    PanelSubloadingControl.getInstance().begin(load)
    if (!isAsked) void fetchScript()
    isAsked = true
  }
}
