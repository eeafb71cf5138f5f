import { filesOf } from '@/common/scene/filesOf'
import { PanelSubloadingControl } from '@/common/subloading/PanelSubloadingControl'
import { timer } from '@/engine/Timer'
import { UI_ViewDebuggerLog } from '@/guicode/viewuicode/a_debugger_log'
import { LOG_LEVELS, type LogLevel, LogUtils } from '@/utils/LogUtils'
import { single } from '@/utils/single'
import { DebuggerView } from './DebuggerView'

/** The kind that holds the entries of all levels; each level has the number after its place in the list. */
const ALL = 0
const MOST_ENTRIES = 9999
/** The game's own first screen comes before the view. */
const VIEW_MS = 1000

type Write = (...values: unknown[]) => void

/** Keeps the latest log entries, of each level and of all, for the log viewer. Records from `init` on. */
export class DebuggerControl implements Readonly<Record<LogLevel, Write>> {
  static readonly getInstance = single(() => new DebuggerControl())

  readonly log = this.writer('log')
  readonly info = this.writer('info')
  readonly warn = this.writer('warn')
  readonly error = this.writer('error')
  readonly msg = this.writer('msg')

  private log_on_off = false
  private readonly _logDict: string[][] = []
  private view: DebuggerView | undefined

  /** Records from now on, and shows the entries a little later. */
  init(): void {
    this.log_on_off = true
    LogUtils.viewer = this
    PanelSubloadingControl.getInstance().start({
      getSubloadlist: () => filesOf(UI_ViewDebuggerLog),
      onloadComplete: () => timer.once(VIEW_MS, this, this.show),
    })
  }

  /** The entries of a kind, the oldest first: 0 all, 1 log, 2 info, 3 warn, 4 error, 5 msg. */
  getLogsByType(kind: number): string[] {
    this._logDict[kind] ??= []
    return this._logDict[kind]
  }

  private show(): void {
    this.view = new DebuggerView(kind => this.getLogsByType(kind))
  }

  private writer(level: LogLevel): Write {
    const kind = LOG_LEVELS.indexOf(level) + 1
    return (...values) => {
      if (this.log_on_off) this.addLogToType(kind, values)
    }
  }

  private addLogToType(kind: number, values: readonly unknown[]): void {
    const entry = values.map(String).join('')
    for (const entries of [this.getLogsByType(ALL), this.getLogsByType(kind)]) {
      entries.push(entry)
      if (entries.length > MOST_ENTRIES) entries.shift()
    }
    this.view?.refresh()
  }
}
