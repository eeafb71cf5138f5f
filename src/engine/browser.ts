import { Dispatcher } from './Dispatcher'

/** The page's window; absent in Node, where every question has a plain answer and every order does nothing. */
const page: Window | undefined = typeof document === 'undefined' ? undefined : window

const isDevice = (name: RegExp): boolean => name.test(page?.navigator.userAgent ?? '')
const hostSays = (name: string): unknown => (globalThis as Record<string, unknown>)[name]

/** What `miniGameType` says. 0 also stands for no such host at all. */
export const MiniGame = { weChat: 0, qq: 1, oppo: 2, vivo: 3, huawei: 4, toutiao: 5, honor: 6 } as const

/** As `index.html` declares them: page pixels that a notch or the system's bars cover at each side. */
function coveredSides() {
  const style = page?.getComputedStyle(page.document.documentElement)
  const side = (name: string): number =>
    Number.parseFloat(style?.getPropertyValue(`--covered-${name}`) ?? '') || 0
  return { left: side('left'), top: side('top'), right: side('right'), bottom: side('bottom') }
}

/** So many presses of the back button can be kept from leaving the page. */
const MOST_HELD = 5

/**
 * The one door to the browser. Fires "back", "resize", "visibilitychange" and "online", and "touch" at every press or key,
 * inside the browser's own event: there, and only there, a page may start sound or write the clipboard.
 */
export class Browser extends Dispatcher {
  /** Whether the game runs in the native host; its adapter says so, as do those of the mini-game hosts below. */
  isConchApp = false
  onMiniGame = false
  onWXMiniGame = false
  onQQMiniGame = false
  onQGMiniGame = false
  onVVMiniGame = false
  onHWMiniGame = false
  onTTMiniGame = false
  onOPPOMiniGame = false
  onHonorMiniGame = false
  onAlipayMiniGame = false
  onLimixiu = false

  /** Where the page is; without one, whoever starts the game says where it would be. */
  address = page?.location.href ?? ''

  /** The language that the player reads, as "en-GB"; "" without a page. */
  language = page?.navigator.language ?? ''

  /** The player pays for every byte, or there is no page: nothing is fetched that may never be needed. */
  readonly savesData =
    !page || !!(page.navigator as { connection?: { saveData?: boolean } }).connection?.saveData

  readonly onIOS = isDevice(/iPhone|iPad|iPod/)
  readonly onAndroid = isDevice(/Android/)
  readonly onMobile = this.onIOS || this.onAndroid || isDevice(/Mobile/)
  readonly onPC = !this.onMobile

  /** The game keeps clear of these sides. */
  covered = coveredSides()

  /** Presses of the back button that the page hears as "back"; the next one leaves it. */
  private held = page?.history.state?.held ?? 0

  private awake: Promise<WakeLockSentinel | undefined> | undefined

  constructor() {
    super()
    if (!page) return
    page.addEventListener('resize', () => {
      this.covered = coveredSides()
      this.event('resize')
    })
    page.document.addEventListener('visibilitychange', () => this.event('visibilitychange'))
    page.addEventListener('online', () => this.event('online'))
    page.addEventListener('popstate', ({ state }) => {
      const before = this.held
      this.held = state?.held ?? 0
      if (this.held < before) this.event('back')
    })
    // On iPhones the end of a touch surely lets sound begin, that of a pointer perhaps.
    for (const type of ['pointerup', 'touchend', 'keydown'])
      page.addEventListener(type, () => this.event('touch'), { capture: true })
  }

  /** One of `MiniGame`. */
  miniGameType(): number {
    return Number(hostSays('__littleGameType')) || 0
  }

  isQucikGame(): boolean {
    return !!hostSays('__isQuickGame')
  }

  isHonorGame(): boolean {
    return !!hostSays('__isHonorGame')
  }

  /** Page pixels that nothing covers. */
  get clientWidth(): number {
    return page ? page.document.documentElement.clientWidth - this.covered.left - this.covered.right : 640
  }

  get clientHeight(): number {
    return page ? page.document.documentElement.clientHeight - this.covered.top - this.covered.bottom : 1136
  }

  /** Device pixels per page pixel. */
  get pixelRatio(): number {
    return page?.devicePixelRatio ?? 1
  }

  /** How the device is held, however much of its screen the page has. Undefined: it doesn't tell. */
  get isUpright(): boolean | undefined {
    // Older Safaris lack it.
    return page?.screen.orientation?.type.startsWith('portrait')
  }

  get isVisible(): boolean {
    return !page?.document.hidden
  }

  /** "https:" or "http:"; "" without a page. */
  get protocol(): string {
    return page?.location.protocol ?? ''
  }

  /** What the device keeps for this page; undefined where it keeps nothing or forbids it. */
  get localStorage(): Storage | undefined {
    try {
      return page?.localStorage
    } catch {
      return undefined
    }
  }

  /** Tried out, since some browsers that keep none say that they do. */
  get keepsCookies(): boolean {
    if (!page) return true
    const { document } = page
    document.cookie = 'kept=1; SameSite=Strict'
    const isKept = document.cookie.includes('kept=1')
    document.cookie = 'kept=; Max-Age=0'
    return isKept
  }

  onAnimationFrame(fn: () => void): void {
    page?.requestAnimationFrame(fn)
  }

  /** Fetches a script and runs it after those that were asked for before. Tells whether it came. */
  runScript(url: string): Promise<boolean> {
    return new Promise(done => {
      if (!page) return done(false)
      const script = page.document.createElement('script')
      Object.assign(script, { src: url, async: false, onload: () => done(true), onerror: () => done(false) })
      page.document.head.append(script)
    })
  }

  /** Stops the page until the player has read the text. */
  alert(text: string): void {
    page?.alert(text)
  }

  reload(): void {
    page?.location.reload()
  }

  /** Whether the server has another build by now: its page names another script than this one runs. */
  async isOutdated(): Promise<boolean> {
    const own = page?.document.querySelector('script[type=module]')?.getAttribute('src')
    if (!page || !own) return false
    try {
      const present = await (await fetch(page.location.href, { cache: 'no-store' })).text()
      return present.includes('type="module"') && !present.includes(own)
    } catch {
      return false
    }
  }

  /**
   * While on, the display doesn't go dark by itself. The browser forgets it when the page is hidden, and older ones can't.
   */
  keepAwake(on: boolean): void {
    void this.awake?.then(lock => lock?.release())
    this.awake = on ? page?.navigator.wakeLock?.request('screen').catch(() => undefined) : undefined
  }

  /** Has the page hear one more press of the back button. To be asked at a touch, as browsers count only one for each. */
  holdBack(): void {
    if (this.held < MOST_HELD) page?.history.pushState({ held: ++this.held }, '')
  }

  /** The next press leaves the page. */
  releaseBack(): void {
    const { held } = this
    this.held = 0
    if (held) page?.history.go(-held)
  }

  /** A reload opens the page without this parameter of its address. */
  dropParameter(name: string): void {
    const address = new URL(this.address)
    if (!address.searchParams.has(name)) return
    address.searchParams.delete(name)
    this.address = address.href
    page?.history.replaceState(page.history.state, '', address)
  }

  /** Opens a web address in a new page. Anything but http(s) is refused, whoever it comes from. */
  open(url: string): boolean {
    if (!/^https?:\/\//i.test(url)) return false
    page?.open(url, '_blank', 'noopener')
    return true
  }

  /** Tells whether the text is in the clipboard now. If it can't be, the player has been shown it to copy it by hand. */
  async copy(text: string, byHand: string): Promise<boolean> {
    if (!page) return false
    try {
      // Pages that come over plain http from another device have no clipboard of their own.
      if (page.navigator.clipboard) await page.navigator.clipboard.writeText(text)
      else if (!copySelected(page.document, text)) throw new Error('refused')
      return true
    } catch {
      page.prompt(byHand, text)
      return false
    }
  }
}

/** The older way to copy, which takes what is selected on the page. */
function copySelected(document: Document, text: string): boolean {
  const field = document.createElement('textarea')
  field.value = text
  field.readOnly = true
  field.style.cssText = 'position:fixed;top:0;opacity:0;user-select:text;-webkit-user-select:text'
  document.body.append(field)
  field.select()
  const isCopied = document.execCommand('copy')
  field.remove()
  return isCopied
}

export const browser = new Browser()
