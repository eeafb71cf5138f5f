/*
 * Builds the web addresses that the game reads as page globals, from the app's settings and the
 * data of the host's login. The constructor settles the channel and whether the test service
 * applies. From these, all() has a Login chosen by system and channel, addressOf adds its encoded
 * query, and script() resolves the file name against the right service and folder. Nothing is
 * changed after construction, so new login data needs a new object.
 */
import { browser } from '@/engine/browser'
import { clock } from '@/engine/clock'
import type { BridgeSettings } from './bridgeSettings'
import type { System } from './Host'

/** The publishers of the app. Any other number is Toutiao's. */
export const Channel = {
  weChat: 1,
  sorbe: 2,
  drellin: 3,
  tapTap: 4,
  douyin: 5,
  quick: 6,
  harmony: 7,
} as const

type Value = string | number | undefined

/** What the host's login has found out. Hosts write numbers as they like, also as texts. */
export interface LoginData {
  plat: Value
  openID: Value
  token: Value
  /**
   * Goes out as channelid, channel_id or channel_code, depending on the login script, and also
   * selects variants of some logins.
   */
  sdkID: Value
  sdkType: Value
  systematic: Value
  pid: Value
  code: Value
  packageID: Value
  isTourist: Value
  upName: Value
  anVersion: Value
  sha1Value: Value
  enterID: Value
  /**
   * Sent under the name indulge.
   */
  adultStatus: Value
  age: Value
  extjson: Value
  // HarmonyOS.
  openid: Value
  unionID: Value
  authorization_code: Value
}

/**
 * Pairs appear in the address in the order in which the keys were added.
 */
type Query = Record<string, Value>

/** A channel's login script with its query. */
interface Login {
  /**
   * A file name, or a complete address, which script() then leaves as it is.
   */
  script: string
  query: Query
  /** Some lie in another folder of the test service. */
  isAmongTests?: boolean
  /** For the notice, where it is not the channel's id. */
  enterID?: Value
}

/** Drellin's own number for a login through WeChat. */
const BY_WECHAT = 1
const IOS_WITH_EXTJSON = 20001
/**
 * The closing slash matters: without it, resolving a file name would replace the last folder.
 */
const SCRIPTS = 'weblogic/webc/'

/** The addresses of the web service for one app and its login. Every value of the host's is encoded. */
export class Endpoints {
  /**
   * Number turns "4" into 4, so that it can equal a Channel value. An undefined plat gives NaN,
   * which matches no channel.
   */
  private readonly channel: number
  private readonly isTest: boolean

  constructor(
    private readonly settings: BridgeSettings,
    private readonly system: System,
    private readonly data: Partial<LoginData>,
  ) {
    this.channel = Number(data.plat)
    // iOS compares versions, Android looks at a switch, and HarmonyOS is never on the test
    // service.
    this.isTest =
      system === 'ios'
        ? isAtLeast(String(data.upName ?? ''), settings.iosUpName)
        : system === 'android' && settings.androiduUpVersion === 1
  }

  /** As the page globals that the game reads; none for a channel that the system doesn't have. */
  all(): Record<string, string> {
    // Undefined on iOS for channels other than sorbe and on HarmonyOS for those other than
    // harmony; Android has a login for any number.
    const login = this.login()
    if (!login) return {}
    const { sdkType, sdkID } = this.data
    const notice = { sdkType, os: this.system === 'ios' ? 2 : 1, enterID: login.enterID ?? sdkID }
    const hasCommunity = this.system === 'android' && (this.is('sorbe') || this.is('tapTap'))
    return {
      __serverJsonUrl: this.addressOf(login),
      __noticeUrl: this.addressOf({ script: 'getgamenoticebysdktype.php', query: notice }),
      __rankUrl: this.script('ranklistgetranklist.php'),
      __hallOfFameUrl: this.script('ranklistgethalloffame.php'),
      __tapJumpUrl: hasCommunity ? `${this.script('getTapTapJump.php')}?${clock.date()}` : '',
    }
  }

  /** Drellin's login after the host has logged in again by itself. */
  renewedLogin(sessionId: string, openId: string): string {
    // Only the session and open id are new; the other two values still come from the first login.
    const { systematic, adultStatus: indulge } = this.data
    return this.addressOf({ script: 'ktgamelogin.php', query: { systematic, sessionId, openId, indulge } })
  }

  /**
   * Ends in "?" with no query yet. The `true` picks the other test folder and has no effect
   * outside the test service.
   */
  preOrder(): string {
    return `${this.script('rizevazudeduduruvoded.php', true)}?`
  }

  private is(channel: keyof typeof Channel): boolean {
    return this.channel === Channel[channel]
  }

  private login(): Login | undefined {
    const { systematic, sdkID, openid, unionID: unionid, authorization_code } = this.data
    if (this.system === 'android') return this.androidLogin()
    if (this.system === 'ios')
      return this.is('sorbe') ? this.sorbeLogin(Number(sdkID) === IOS_WITH_EXTJSON) : undefined
    const query = { authorization_code, systematic, openid, unionid }
    return this.is('harmony') ? { script: 'harmonygamelogin.php', query } : undefined
  }

  private androidLogin(): Login {
    const { systematic, token, sdkID, code } = this.data
    // On the test service WeChat passes all these conditions by and ends at sorbeLogin without
    // extjson, as does an unknown channel.
    if (this.is('weChat') && !this.isTest)
      return { script: new URL(this.settings.weChatLogin, browser.address).href, query: { systematic, code } }
    if (this.is('drellin')) return this.drellinLogin()
    if (this.is('quick')) return this.quickLogin()
    if (this.is('douyin'))
      return {
        script: 'vazavuzorgamelogin.php',
        query: { systematic, access_token: token, channelid: sdkID },
      }
    return this.sorbeLogin(this.is('sorbe') || this.is('tapTap'))
  }

  /**
   * Without hasExtra the key extjson is missing altogether, not sent empty.
   */
  private sorbeLogin(hasExtra: boolean): Login {
    const { systematic, token, openID, sdkID, extjson } = this.data
    const query = { systematic, token, open_id: openID, channel_id: sdkID, ...(hasExtra && { extjson }) }
    return { script: 'sorbegamelogin.php', query }
  }

  /**
   * The WeChat case comes first, so with sdkID 1 even a test app stays in the usual test folder.
   * The other test case names its key channel_id, not channelid.
   */
  private drellinLogin(): Login {
    const { systematic, token, openID, adultStatus, sdkID, extjson, enterID } = this.data
    const who = { systematic, sessionId: token, openId: openID, indulge: adultStatus }
    const login = { script: 'ktgamelogin.php', enterID }
    if (Number(sdkID) === BY_WECHAT) return { ...login, query: { ...who, channelid: sdkID, extjson } }
    if (this.isTest) return { ...login, query: { ...who, channel_id: sdkID }, isAmongTests: true }
    // An undefined enterID is left out here, since addressOf would send it as "enterID=".
    return { ...login, query: { ...who, channelid: sdkID, ...(enterID !== undefined && { enterID }) } }
  }

  private quickLogin(): Login {
    // The fallback to sdkID reaches both the query and, through the returned Login, the notice.
    const { systematic, token, openID, adultStatus, sdkID, extjson, enterID = sdkID } = this.data
    const who = { systematic, token, uid: openID, indulge: adultStatus, channel_code: sdkID }
    const isAmongTests = this.isTest && Number(sdkID) === BY_WECHAT
    const query = { ...who, ...(isAmongTests ? { extjson } : { enterID }) }
    return { script: 'quickgamelogin.php', query, isAmongTests, enterID }
  }

  /**
   * Encodes values but not keys, and keeps an undefined one as empty: { a: 'x y', b: undefined }
   * becomes "a=x%20y&b=". A 0 stays 0.
   */
  private addressOf({ script, query, isAmongTests }: Login): string {
    const pairs = Object.entries(query).map(([key, value]) => `${key}=${encodeURIComponent(value ?? '')}`)
    return `${this.script(script, isAmongTests)}?${pairs.join('&')}`
  }

  /**
   * The service's setting may be relative to the page, and needs a closing slash: "/ws/" leads to
   * "/ws/gmsys/weblogic/webc/", while "/ws" would lose its last part.
   */
  private script(name: string, isAmongTests = false): string {
    const { webService, testWebService } = this.settings
    const testFolder = isAmongTests ? 'gmsys_tessik_test/' : 'gmsys_tessik_dev/'
    const root = new URL(this.isTest ? testWebService : webService, browser.address)
    return new URL(name, new URL((this.isTest ? testFolder : 'gmsys/') + SCRIPTS, root)).href
  }
}

/** Number by number: 5.0.10 comes after 5.0.7. */
const isAtLeast = (version: string, bound: string): boolean =>
  version.localeCompare(bound, 'en', { numeric: true }) >= 0
