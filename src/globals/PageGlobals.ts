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

  /** Whether the game runs in a mini-game host. */
  static isWeChatGame(): boolean {
    return flag('__isWeChatGame')
  }

  /** Whether the player lets the game see the host's name and picture of them. */
  static login_is_authorization_userInfo(): boolean {
    return flag('_is_userInfo')
  }

  static getUserInfo_WeChat(): { readonly avatarUrl?: string } {
    return (read('__userInfo') ?? {}) as object
  }

  /** Which entry of the host's feed started the game: 1 to 3, or "". */
  static getTTFeedSceneID(): string {
    return text('__ttFeedSceneID')
  }

  static PopUpSorbeFangChenMiPanel(): void {
    callPage('__PopUpSorbeFangChenMiPanel')
  }

  /** The player wants the game's files loaded anew. */
  static login_Fail_Back_To_Game(): void {
    callPage('__login_Fail_Back_To_Game')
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
