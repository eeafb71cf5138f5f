/**
 * What the page and its host say about the game they run. Game code asks here and never reads a page
 * global itself. Every call reads anew; what a host does not say is false, 0 or "".
 */
export class PageGlobals {
  /** The client's version, or "${version}" when the page was not stamped by the build. */
  static getVersion(): string {
    return text('init_h5_game_version')
  }

  /** The overseas edition. */
  static isForeignGame(): boolean {
    return flag('__isForeignGame')
  }

  static isFbGame(): boolean {
    return flag('__isFbGame')
  }

  /** Whether players of this channel may neither share nor chat. */
  static isShieldShareAndChat(): boolean {
    return flag('__isShieldShareAndChat')
  }

  /** Whether there is sound at all. */
  static isSound(): boolean {
    return flag('__isSound')
  }

  /** Whether the page's console gets the game's log. */
  static getLogOnOff(): boolean {
    return flag('m_log_on_off')
  }

  /** Whether the log can be read on the screen. */
  static getIsShowDebuggerLog(): boolean {
    return flag('m_show_debugger_log')
  }
}

/** The edition for players abroad, in its own app or on Facebook. */
export const isOverseas = (): boolean => PageGlobals.isForeignGame() || PageGlobals.isFbGame()

/** Calls a function of the page or its host; where there is none, nothing happens. */
export function callPage(name: string, ...values: readonly unknown[]): void {
  const call = read(name)
  if (typeof call === 'function') call(...values)
}

const read = (name: string): unknown => (globalThis as Record<string, unknown>)[name]
const flag = (name: string): boolean => !!read(name)
const text = (name: string): string => String(read(name) ?? '')
