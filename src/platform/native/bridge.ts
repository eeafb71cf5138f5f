import { browser } from '@/engine/browser'
import { callPage, PageGlobals, tellPage, toPage } from '@/globals/PageGlobals'
import { LogUtils } from '@/utils/LogUtils'
import { type BridgeSettings, bridgeSettings } from './bridgeSettings'
import { offerCallbacks } from './callbacks'
import { offerCalls } from './calls'
import { Channel, Endpoints, type LoginData } from './endpoints'
import { Host, recordOf } from './Host'
import type { NativeRuntime } from './NativeRuntime'
import { offerShares } from './shares'

const UP_TO_DATE = '1'
const WITH_AGE: readonly number[] = [Channel.drellin, Channel.douyin, Channel.quick]

/**
 * The only code that speaks to the native app: a script of its own, which no other host loads. It asks whether the
 * app is new enough and who plays, and calls `startGame` once the page knows that. An app that is too old never starts.
 */
export function startBridge(runtime: NativeRuntime, startGame: () => void): void {
  const given = (globalThis as { __bridgeSettings?: Partial<BridgeSettings> }).__bridgeSettings
  const settings = { ...bridgeSettings, ...given }
  const host = new Host(runtime)
  browser.isConchApp = true
  tellPage({ os: runtime.os })
  if (settings.isHostTest) offerHostTest(host)
  else new Bridge(host, settings, startGame).start()
}

function offerHostTest(host: Host): void {
  tellPage({
    __pay: (argument: string) => host.call({ method: 'testString', argument }),
    __addShortcut: toPage('addShortcutSuccessCallback'),
    __shareMessage: toPage('shareMessageSuccessCallback'),
  })
}

class Bridge {
  /** Absent until the host has said who plays. */
  private endpoints: Endpoints | undefined
  private account: Partial<LoginData> = { openID: '-1', sdkID: 0 }

  constructor(
    private readonly host: Host,
    private readonly settings: BridgeSettings,
    private readonly startGame: () => void,
  ) {}

  start(): void {
    const { host } = this
    offerCalls(host)
    offerCallbacks()
    offerShares(host, this.settings)
    tellPage({
      __login: this.login.bind(this),
      __weChat_Game_BoltLink: this.logInByItself.bind(this),
      __reconnectSuccess: this.onLoggedInAgain.bind(this),
      __payPre: (text: string) => callPage('payPreCallBack', this.endpoints?.preOrder(), text),
    })
    if (host.system === 'harmony') {
      // Its app has no call for shares.
      tellPage({ __isForbidSharing: true })
      host.runtime.onMessage(this.onMessage.bind(this))
    } else host.ask('forceUpdate', JSON.stringify(this.versions()), this.onUpdateChecked.bind(this))
  }

  // --- the start ---

  private versions(): object {
    const { settings } = this
    if (this.host.system === 'ios')
      return { upState: settings.iosUpVersion, versionCode: settings.iosVersionCode }
    const { apkURL, apkDYURL, apkTapTapURL, apkDYWXURL } = settings
    return {
      upState: settings.androiduUpVersion,
      versionCode: settings.androidVersionCode,
      versionWxCode: settings.androidBaseVersionCode,
      versionDYCode: settings.androidDyVersionCode,
      versionTapTapCode: settings.androidTapTapVersionCode,
      versionDYWXCode: settings.androidDyWxVersionCode,
      versionVAZavuzorCode: settings.androidVaZavuzorVersionCode,
      apkURL,
      apkDYURL,
      apkTapTapURL,
      apkDYWXURL,
    }
  }

  /** At any other reply the host updates itself. */
  private onUpdateChecked(reply: string): void {
    LogUtils.info('The app is up to date:', reply === UP_TO_DATE)
    if (reply === UP_TO_DATE) this.host.ask('getServeList', '{}', this.onLoginData.bind(this))
  }

  private onMessage(key: string, value: string): void {
    if (key === 'OSGetServerList') this.host.call({ method: 'getServeList', on: ['harmony'] })
    if (key === 'getServeList' && !this.endpoints) this.onLoginData(value)
    if (key !== 'login') return
    const { openid, sdkType, sdkID, sha1Value } = recordOf<LoginData>(value) ?? {}
    this.account = { openID: openid, sdkType, sdkID }
    tellPage({ __sha1Value: sha1Value })
    this.onLoggedIn()
  }

  /** With data that make no sense the game still starts, and tells the player that it finds no server. */
  private onLoginData(text: string): void {
    const { system } = this.host
    const data = recordOf<LoginData>(text) ?? {}
    const channel = Number(data.plat)
    LogUtils.info('The login data have come, of channel', channel)
    if (system === 'android' && !data.anVersion) return void this.askForUpdate()
    this.account = { ...data, openID: data.openID ?? data.openid }
    this.endpoints = new Endpoints(this.settings, system, data)
    tellPage({
      __load: true,
      __platform: system === 'ios' ? 2 : 1,
      __platform_weiduan: channel,
      __isToutiao: system === 'android' && !(channel >= Channel.weChat && channel <= Channel.quick),
      __isTourism: data.isTourist,
      __sha1Value: data.sha1Value,
      ...(WITH_AGE.includes(channel) && { __adultStatus: data.adultStatus, __age: data.age }),
      ...this.endpoints.all(),
    })
    this.startGame()
  }

  private askForUpdate(): void {
    const { updatePage } = this.settings
    callPage('hideAppLauncher')
    if (!updatePage) return
    const page = new URL(updatePage, browser.address)
    page.searchParams.set('time', PageGlobals.getVersion())
    const isSafe = page.protocol === 'https:' || page.origin === new URL(browser.address).origin
    if (isSafe)
      this.host.runtime.openWebView(page.href, 0, 0, browser.clientWidth, browser.clientHeight, true)
    else LogUtils.error('The update page must be reached by https')
  }

  // --- logging in ---

  private login({ callback }: { callback(): void }): void {
    tellPage({ loginResultCallback: callback })
    this.host.call({ method: 'login', on: ['harmony'] })
    this.host.ask('login', 'no', () => this.onLoggedIn())
  }

  private onLoggedIn(): void {
    const { sdkType, sdkID, openID: accountName } = this.account
    callPage('__getBind')
    tellPage({ __loginKey: JSON.stringify({ sdkType, sdkID, accountName, sign: '' }) })
    callPage('loginResultCallback')
  }

  private logInByItself(): string {
    const channel = PageGlobals.get__platform_weiduan()
    if (channel === Channel.drellin || channel === Channel.douyin)
      this.host.call({ method: 'autoLogin', filler: 'true' })
    return ''
  }

  private onLoggedInAgain(session: string, token: string): void {
    if (this.endpoints && PageGlobals.get__platform_weiduan() === Channel.drellin)
      tellPage({ __serverJsonUrl: this.endpoints.renewedLogin(session, token) })
    callPage('boltLinkSuccessfulCallback')
  }
}
