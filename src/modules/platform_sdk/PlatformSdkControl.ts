import { MessageManager } from '@/common/net/MessageManager'
import { browser } from '@/engine/browser'
import { guarded } from '@/engine/report'
import { storage } from '@/engine/Storage'
import { timer } from '@/engine/Timer'
import { callPage, isOverseas, PageGlobals, tellPage, toPage } from '@/globals/PageGlobals'
import { word } from '@/globals/word'
import { hint } from '@/modules/hint/hint'
import { askSurely } from '@/modules/home/askSurely'
import { endGains } from '@/modules/item_datas/gains'
import { MeControl } from '@/modules/me_data/MeControl'
import { login, SendLogin } from '@/modules/protocol/login'
import { VOServeControl } from '@/modules/servechoose/vos/VOServeControl'
import { game } from '@/modules/utils/game'
import type { RechargeTableData } from '@/staticdata/shop'
import { Int64 } from '@/utils/Int64'
import { LogUtils } from '@/utils/LogUtils'
import { NumberUtils } from '@/utils/NumberUtils'
import { RandomUtils } from '@/utils/RandomUtils'
import { single } from '@/utils/single'
import { AccountBindControl, BindType } from './AccountBindControl'
import { earnedShareTask } from './shareScreens'

/** What `reportShareBehavior` counts. */
export const ShareAction = { offered: 1, started: 2, declined: 3, finished: 4, failed: 5 } as const
/** When the host is told who plays. */
export const GameInfo = { validated: 2, roleCreated: 3, loading: 6 } as const

/** What a player shows off. The host makes a title and a picture of it. */
export interface FlauntRequest {
  readonly shareID: number | string
  _masterID?: string
  _intoGameType?: number
  readonly [more: string]: unknown
}

/** The shares whose progress the host is told. */
export const TRACKED_SHARES: readonly number[] = [5, 6, 7, 8, 11, 14]
/** Whoever comes by a share is offered its sender as their master. */
const BIND_MASTER = 2
const SHARE_HINT_MS = 100
/** Where the device keeps an order that this role has paid, until the server has delivered it. */
const paidOrderOf = (strId: string): string => `PAID_ORDER ${strId}`

/** By the first two letters of the host's text. */
const BINDINGS = {
  gg: { m_bindType: BindType.google, m_bindGG: true },
  fb: { m_bindType: BindType.facebook, m_bindFB: true },
  em: { m_bindType: BindType.mail, m_bindEM: true },
} as const

/** Nothing that goes wrong in the host stops the game. */
const tellHost = (name: string, ...values: unknown[]): void =>
  void guarded(name, callPage, undefined, [name, ...values])

/**
 * The game's one door to the services of its host: paying, sharing, reports, accounts, buttons. Each ends in a
 * function of the page, which the host's adapter defines; what a host doesn't offer does nothing.
 */
export class PlatformSdkControl {
  static readonly getInstance = single(() => new PlatformSdkControl())

  /** What is being paid, and the server's order for it. */
  chargeTableData: RechargeTableData | null = null
  rechargeValue = ''
  /** Who pays: the connection may be gone when the host comes back. */
  private payer = ''
  /**
   * The share task that pays for the share under way, and then for the one that is done: its screen may be closed by then.
   */
  private promised: number | undefined
  private owed: number | undefined
  /** Hears how a share has ended. The share control puts itself here. */
  onShareFinish = (_success: boolean, _shareID: number): void => {}

  /** From now on the host can answer. */
  init(): void {
    tellPage({
      paySuccessCallback: this.__paySuccess.bind(this),
      shareRewardFake: this.shareRewardFake.bind(this),
      showShareRewardHint: this.showShareRewardHint.bind(this),
      bindAccountInfoCallback: this.__bindAccountInfoCallback.bind(this),
      changeAccountCallback: this.__changeAccountCallback.bind(this),
    })
    LogUtils.reportError = text => this.notifyFunDeubug(text)
  }

  // --- paying ---

  isFBGameIOS(): boolean {
    return PageGlobals.isFbGame() && (browser.onIOS || PageGlobals.isOnIOS())
  }

  /** Whether the host hides from players on iOS what is sold. */
  isShielded(): boolean {
    return PageGlobals.getIOSShieldingRecharge() || this.isFBGameIOS()
  }

  /** The server has made an order: the host takes the money. */
  popPayTips(row: RechargeTableData, rechargeValue: string): void {
    this.chargeTableData = row
    this.rechargeValue = rechargeValue
    const { roleId, strId, level, playName, roleCreatTime, rechargeNum } = MeControl.getInstance().voRole
    this.payer = strId
    const name = word(row.name)
    const rmb = row.money / 100
    callPage('__pay', {
      rmb,
      chargeId: row.id,
      buyTitle: row.info || name,
      buyName: name,
      goodNum: 1,
      roleLevel: level,
      roleName: playName,
      // As digits: a number would lose the last ones.
      roleID: browser.isConchApp || isOverseas() ? strId : roleId.toBigInt().toString(),
      ...(isOverseas() && { serverID: VOServeControl.getInstance().m_zone }),
      ...(PageGlobals.is4399Game() && { param: NumberUtils.parseSecretMoney(rmb) }),
      objJson: rechargeValue,
      productld: row.id,
      productDesc: name,
      createRoleTime: roleCreatTime,
      rechargeNum,
      roleIDStr: strId,
    })
  }

  /** The host has ended the payment. Mini-game hosts and the browser don't tell the server themselves. */
  __paySuccess(ok = true): void {
    if (!ok) endGains()
    if (!ok || !this.chargeTableData) return
    this.chargeTableData = null
    if (!PageGlobals.isWeChatGame() && !PageGlobals.hasPlayMoney()) return
    storage.setItem(paidOrderOf(this.payer), this.rechargeValue)
    this.rechargeValue = ''
    this.confirmPayment()
    // Until the goods come nothing shows that they were paid, and a second tap would pay again.
    MessageManager.getInstance().await(login.Recharge_Role_Recharge)
  }

  /** Also after a login: whoever was long at the till may have lost the connection, and this message with it. */
  confirmPayment(): void {
    const orderuuid = storage.getItem(paidOrderOf(MeControl.getInstance().voRole.strId))
    if (orderuuid) SendLogin.__cs__p_recharge_role_weixingamemidaspay({ orderuuid })
  }

  /** The server has delivered what was paid. */
  forgetPayment(): void {
    const key = paidOrderOf(MeControl.getInstance().voRole.strId)
    if (storage.getItem(key)) storage.setItem(key, '')
  }

  paySucessSendToApp = toPage<[row: RechargeTableData]>('__paySucessSendToApp')
  sendvip = toPage<[rechargeNum: number, languageType: number, playName: string, strId: string]>('__sendvip')
  payDouyin = toPage<[json: string]>('__payDouyin')

  // --- sharing ---

  shareeAppMessage =
    toPage<[title: string, picture: string, pictureType: number, shareID: number, query: string]>(
      '__shareeAppMessage',
    )
  /** With one of `ShareAction`. */
  reportShareBehavior = toPage<[action: number, shareType: number]>('__reportShareBehavior')

  shareFlauntResults(request: FlauntRequest): void {
    if (PageGlobals.isShieldShareAndChat()) {
      hint('txt_share_chat_shield')
      return
    }
    request._masterID = MeControl.getInstance().voRole.strId
    request._intoGameType = BIND_MASTER
    this.promised = earnedShareTask()
    tellHost('__shareFlauntResults', request)
    const shareID = Number.parseInt(String(request.shareID), 10)
    if (TRACKED_SHARES.includes(shareID)) this.reportShareBehavior(ShareAction.started, shareID)
  }

  /** A share is done, or counted: asks for the reward of the screen that it was made from. */
  showShareRewardHint(): void {
    const task = earnedShareTask() ?? this.owed
    this.owed = undefined
    if (task) askSurely(() => this.requestShareRewardTask(task))
  }

  requestShareRewardTask(taskType: number): void {
    if (game.takeShareReward(taskType)) this.owed = taskType
  }

  /** The host has judged a share: 1 done, else failed. */
  shareRewardFake(shareID: number, result: number): void {
    this.owed = result === 1 ? this.promised : undefined
    this.promised = undefined
    const [words, count] = result === 1 ? ['share_hint_success_word_', 3] : ['share_hint_fail_word_', 10]
    const word: string = words + (RandomUtils.randomMinMaxInt(0, count - 1) + 1)
    this.sendShareFinish(shareID, result)
    timer.once(SHARE_HINT_MS, this, () => hint(word))
  }

  sendShareFinish(shareID: number, result: number): void {
    this.onShareFinish(result === 1, shareID)
  }

  /** The invitation that brought the player has been dealt with. */
  resetIntoGameType(): void {
    tellPage({ __intoGameType: 0 })
  }

  /** Nor does a reload lead to the same room, which is closed by then. */
  resetFightRoomParam(): void {
    browser.dropParameter('intoGameType')
    tellPage({ __intoGameType: 0, __fightType: 0, __roomId: 0, __longRoomId: '', __extraParams: '' })
  }

  // --- reports ---

  /** Tells the host who plays, as soon as that is known. With one of `GameInfo`. */
  sendInfoAboutGameByGame(type: number): void {
    const me = MeControl.getInstance()
    const { roleId, playName, level, roleCreatTime, gold } = me.voRole
    if (roleId.isZero()) return
    tellHost('sendInfoAboutGame', type, {
      roleID: Int64.NumberToShowID(roleId),
      roleName: playName,
      roleLevel: level,
      roleCreatTime,
      gold,
      isVip: me.isVip(),
      creatRole: type === GameInfo.roleCreated ? 1 : 0,
    })
  }

  notifyFunDeubug(error: string): void {
    callPage('__notifyFunDeubug', 'error', error)
  }

  tdAppEvent = toPage<[eventId: string, label: string, map: object]>('__TDAppEvent')
  talkingToTalkingData = toPage<[label: string]>('__talkingToTalkingData')
  adjustTrack = toPage<[eventToken: string, strId: string]>('__AdjustTrack')
  vkPrintInfo = toPage<[tag: string]>('__vkPrintInfo')
  sorbeReport = toPage<[label: string, value1: string, value2: string]>('__sorbeReport')
  levelUpReport = toPage<[level: string]>('__levelUpReport')
  reportRegister = toPage('__reportRegister')
  reportGameCharacterCreated = toPage<[record: { initial: boolean }]>('__reportGameCharacterCreated')
  onReportTTScene = toPage('__onReportTTScene')

  // --- accounts, and ways out ---

  /** The host tells a binding: two letters for its kind, then the account. */
  __bindAccountInfoCallback(text: string): void {
    if (!text) return
    const kind = BINDINGS[text.slice(0, 2) as keyof typeof BINDINGS]
    Object.assign(AccountBindControl.getInstance(), kind, { m_bindInfo: text.slice(2) })
  }

  /** Back to where the host asks who plays: that comes before the game, so the page starts anew. */
  __changeAccountCallback(): void {
    browser.reload()
  }

  exchangeAccount = toPage('__exchangeAccount')
  /** Makes a guest's account a lasting one. The host answers by `accountFormalSuccess`. */
  accountToInformal = toPage('__accountToInformal')
  authorizationApp = toPage('__authorizationApp')
  exitGame = toPage('exitGame')
  exitMiniGame = toPage('__exitMiniGame')

  // --- the host's own screens and buttons ---

  isIntoVoIPChat(): boolean {
    return PageGlobals.isIntoVoIPChat()
  }

  gmTitles = toPage<[text: string]>('__gmTitles')
  __jumpToURL = toPage<[url: string]>('__jumpToURL')
  gotoAppStarRating = toPage('__gotoAppStarRating')
  openAlipayGameCenter = toPage('__openAlipayGameCenter')
  navigateToScene = toPage('__navigateToScene')
  support = toPage<[languageType: number, playName: string, strId: string]>('__support')
  startGameRecorder = toPage('__startGameRecorder')
  endGameRecorder = toPage('__endGameRecorder')
  triggerGC = toPage('__triggerGC')
  setGameClubButton = toPage<[place: object]>('__setGameClubButton')
  destroyGameClubButton = toPage('__destroyGameClubButton')
  setTTContactButton = toPage<[place: object]>('__setTTContactButton')
  showTTContactButton = toPage('__showTTContactButton')
  hideTTContactButton = toPage('__hideTTContactButton')
  destroyTTContactButton = toPage('__destroyTTContactButton')
  resetLinkAppAdPosition = toPage<[place: object]>('__resetLinkAppAdPosition')
  pullUpSubscribeMessage =
    toPage<[request: { type: number; groupID: number }, flag?: number]>('__pullUpSubscribeMessage')
  requestTTFeedSubscribe = toPage<[request: object]>('__requestTTFeedSubscribe')
}
