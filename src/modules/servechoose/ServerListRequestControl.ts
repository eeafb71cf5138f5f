import { LanguageContorl } from '@/common/language/LanguageContorl'
import { askAgain } from '@/common/opening/askAgain'
import { browser } from '@/engine/browser'
import { escapeMarkup } from '@/engine/escapeMarkup'
import { HttpRequest } from '@/engine/HttpRequest'
import { GameConfig } from '@/globals/GameConfig'
import { callPage, isOverseas, PageGlobals } from '@/globals/PageGlobals'
import { word } from '@/globals/word'
import { AlertButtons, AlertControl } from '@/modules/alert/panel_normal_alert/AlertControl'
import { takeNewBuild } from '@/modules/login/takeNewBuild'
import { PlatformSdkControl } from '@/modules/platform_sdk/PlatformSdkControl'
import { LogUtils } from '@/utils/LogUtils'
import { single } from '@/utils/single'
import { ServeChooseAnnoucementControl } from './panel_annoucement/ServeChooseAnnoucementControl'
import { ListError, type ServerList } from './vos/serverList'
import { VOServeControl } from './vos/VOServeControl'

/** Replies after which asking again at once is of no use. */
const REFUSALS: Readonly<Record<number, string | undefined>> = {
  [ListError.maintenance]: 'txt_alert_server_maintenance',
  [ListError.closed]: 'txt_alert_server_close',
}

/** What would let others into the account. */
const SECRET = /token|sign|session|passw|key|secret/i
const MOST_LETTERS = 200

const withoutSecrets = (reply: unknown): string =>
  JSON.stringify(reply ?? null, (name, value) => (SECRET.test(name) ? undefined : value)).slice(
    0,
    MOST_LETTERS,
  )

const isGood = (reply: ServerList | undefined): reply is ServerList =>
  (reply?.error === ListError.none || reply?.ret === 0) && Array.isArray(reply.servers)

/** Asks the web service to let the account in and to name the zones. */
export class ServerListRequestControl {
  static readonly getInstance = single(() => new ServerListRequestControl())

  /** On: the player waits for the list and hears of each failure. Until then it is asked for again in silence. */
  isAlert = false
  /** Runs after every good reply. */
  serverListCompleteHandler: (() => void) | undefined

  private readonly hr = new HttpRequest()
  /** Silent tries that are left, for the whole run. */
  private _requestTimes = 5
  /** The zones are closed, and a notice says why. */
  private m_isAnnounce = false
  private isUnderWay = false
  /** The word for a refusal that came before there were words. */
  private untold: string | undefined

  constructor() {
    this.hr.on('complete', this, this.onReply)
    this.hr.on('error', this, this.onFailure)
  }

  /** Hosts that log the player in themselves hand the list over, too. */
  requestServerList(): void {
    this.isUnderWay = true
    if (PageGlobals.isWeChatGame() || PageGlobals.is4399Game()) return void callPage('__requestServerList')
    const url = PageGlobals.getServerJsonUrl()
    // The query holds the player's token.
    LogUtils.info('Asking for the server list:', url.split('?')[0].split('/').at(-1))
    this.hr.send(LanguageContorl.getInstance().asking(url), null, 'get', 'json')
  }

  /** Asks for a newer list than the one there is. Testers' servers stay as they are. */
  refresh(): void {
    this.isAlert = true
    if (!GameConfig.assign_testservers) this.requestServerList()
  }

  /** The player waits from now on: for the request under way, else for a new one. */
  waitForList(completeHandler: () => void): void {
    this.isAlert = true
    this.serverListCompleteHandler = completeHandler
    if (this.untold) this.refuse(this.untold)
    else if (!this.isUnderWay) this.requestServerList()
  }

  /** Takes a reply: the web service's, or the one that a host got from it. */
  onReply(reply: ServerList | undefined): void {
    this.isUnderWay = false
    const error = reply?.error
    const refusal = REFUSALS[error!]
    if (isGood(reply)) this.take(reply)
    else if (refusal) this.refuse(refusal)
    else {
      const isAnnounced = error === ListError.announcement
      if (isAnnounced && (browser.isConchApp || PageGlobals.isFbGame())) this.m_isAnnounce = true
      this.onFailure(reply && !isAnnounced ? `Error:${error}:${withoutSecrets(reply)}` : undefined, true)
    }
  }

  private take(reply: ServerList): void {
    if (isOverseas()) PlatformSdkControl.getInstance().vkPrintInfo('getServerSuc')
    if (this.m_isAnnounce) ServeChooseAnnoucementControl.getInstance().hideScene()
    this.m_isAnnounce = false
    if (VOServeControl.getInstance().m_isSucc) void takeNewBuild()
    VOServeControl.getInstance().parseServerList(reply)
    this.serverListCompleteHandler?.()
  }

  private refuse(why: string): void {
    this.untold = this.isAlert ? undefined : why
    if (!this.isAlert) return
    // Without a list there is no screen to stay on: the player asks again when they like.
    const offerRetry = (): void => {
      if (!VOServeControl.getInstance().m_isSucc) askAgain(() => this.requestServerList(), word(why))
    }
    AlertControl.getInstance().alertOnlyText(word(why), AlertButtons.confirm, offerRetry)
  }

  /** `isShown`: the reason is for the player to read, and to pass on to the support. */
  private onFailure(reason: string | undefined, isShown = false): void {
    this.isUnderWay = false
    LogUtils.warn('The server list did not come:', reason, 'isAlert', this.isAlert)
    if (!this.isAlert) {
      if (this._requestTimes-- > 0) this.requestServerList()
    } else if (this.m_isAnnounce)
      ServeChooseAnnoucementControl.getInstance().showWhileClosed(() => this.requestServerList())
    else if (!VOServeControl.getInstance().m_isSucc) {
      const detail = isShown && reason ? `\n[color=#5c6b8a]${escapeMarkup(reason)}[/color]` : ''
      const text = word('serverlistrequest_prompt') + detail
      AlertControl.getInstance().alertOnlyText(text, AlertButtons.confirm, () => this.requestServerList())
    }
  }
}
