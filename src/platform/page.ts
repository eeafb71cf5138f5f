import { LanguageContorl } from '@/common/language/LanguageContorl'
import { browser } from '@/engine/browser'
import { callPage, PageGlobals } from '@/globals/PageGlobals'
import { LogUtils } from '@/utils/LogUtils'

/** `platform_id` of the native app's page. */
const NATIVE_PAGE = 200
const MILESTONES = ['CloseNotice', 'EnterGame', 'LoadingGame', 'CreateRole', 'LoginLoding']
const OWN_MACHINE = ['localhost', '127.0.0.1', '[::1]']

/** The services of others that a host may have put on the page, and their settings. No key stands in the game. */
interface Services {
  __isTalkingDataEnable?: boolean | number
  TDAPP?: { onEvent(eventId: string, label: string, map: object): void }
  __isAdjustEnable?: boolean | number
  __adjust?: { appToken: string; environment: string; logLevel: string; events?: Record<number, string> }
  Adjust?: { initSdk(settings: object): void; trackEvent(event: object): void }
  /** Which of the browser's flags hold in this host: "onAlipayMiniGame". */
  __hostFlags?: readonly string[]
  __errorReports?: { notify(name: string, message: string): void }
}

const page = globalThis as Services
/** Whether a host's own script has prepared the page. */
export const hasHost = (): boolean =>
  browser.isConchApp ||
  'nativeRuntime' in page ||
  PageGlobals.isWeChatGame() ||
  PageGlobals.is4399Game() ||
  !!PageGlobals.getServerJsonUrl()

const isNativePage = (): boolean => PageGlobals.getServerPlatformId() === NATIVE_PAGE
const adjust = (): Services['Adjust'] => (page.__isAdjustEnable ? page.Adjust : undefined)

/** The page's values. Those that are false, 0 or "" until a host says otherwise needn't stand here. */
const values = {
  platform_id: NATIVE_PAGE,
  __isSound: true,
  __isReleaseMode: true,
  m_log_on_off: true,
  m_protocol_wait: true,
  _is_userInfo: true,
}

/** The page's functions, through which game and host call each other. */
const functions = {
  loadLib,
  int: (value: unknown): number => Number.parseInt(String(value).trim(), isHex(value) ? 16 : 10),
  __login_Fail_Back_To_Game: () => browser.reload(),
  ...Object.fromEntries(MILESTONES.map(name => [`reportTag${name}`, () => LogUtils.log(`reportTag${name}`)])),

  open_Video_AD: () => callPage(isNativePage() ? '__openVideoAD' : 'openVideoAD'),
  close_Video_AD: () => callPage('closeVideoAD'),
  close_Video_AD_weduan(result: unknown): void {
    if (isNativePage()) callPage('closeVideoAD', result)
  },
  load_Video_AD() {},
  load_Video_AD_Over: () => callPage('loadVideoADOver', ...(isNativePage() ? [true] : [])),
  load_weiduan_AD(role: string): void {
    if (isNativePage()) callPage('__sendAvailVideo', role)
  },

  // Hosts call these too, and replace them where they have something to do.
  sendInfoAboutGame() {},
  __initFunDeubug() {},
  __creat_userInfoButton() {},
  __setBtnSize() {},
  __btn_state() {},

  __notifyFunDeubug: (name: string, message: string) => page.__errorReports?.notify(name, message),
  __TDAppEvent(eventId: string, label: string, map: object): void {
    if (page.__isTalkingDataEnable) page.TDAPP?.onEvent(eventId, label, map)
    if (isNativePage()) callPage('__talkingToVk', label, map)
  },
  __initAdjust(): void {
    const { events: _, ...settings } = page.__adjust ?? {}
    adjust()?.initSdk(settings)
  },
  __AdjustTrack: (eventToken: string, roleId: string) =>
    adjust()?.trackEvent({ eventToken, callbackParams: [{ key: 'roleId', value: roleId }] }),
  __AdjustTrackWithoutPara(n: number): void {
    const eventToken = page.__adjust?.events?.[n]
    if (eventToken) adjust()?.trackEvent({ eventToken })
  },
}

const isHex = (value: unknown): boolean => /^\s*[+-]?0x/i.test(String(value))

/** Gives the page its values and functions. What a host's script has said before stays. */
export function declarePage(version: string): void {
  for (const [name, value] of Object.entries({ init_h5_game_version: version, ...values, ...functions }))
    if (!(name in page)) Object.assign(page, { [name]: value })
  for (const flag of page.__hostFlags ?? [])
    if (/^on\w*MiniGame$/.test(flag)) Object.assign(browser, { [flag]: true })
  callPage('__initAdjust')
  // Here, since the loading screen already speaks.
  if (!hasHost()) LanguageContorl.takeBrowserLanguage()
}

/**
 * Runs a script of the content's, after those that were asked for before. Code from anywhere else is refused, and
 * so is code that somebody could change on its way. Tells whether it ran.
 */
export async function loadLib(path: string): Promise<boolean> {
  const root = new URL('.', new URL(PageGlobals.getCDN(), browser.address))
  const { href, protocol, hostname } = new URL(path, root)
  const isSafe = protocol === 'https:' || OWN_MACHINE.includes(hostname)
  if (isSafe && href.startsWith(root.href)) return browser.runScript(href)
  LogUtils.error('A script is refused:', href.split('?')[0])
  return false
}
