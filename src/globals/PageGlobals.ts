import { TypePlatform } from '@/consts/TypePlatform'

const page = globalThis as Record<string, unknown>

const flag = (name: string) => (): boolean => !!page[name]
const text = (name: string) => (): string => String(page[name] ?? '')
const number = (name: string) => (): number => Number(page[name]) || 0
const record =
  <T extends object>(name: string) =>
  (): Readonly<Partial<T>> =>
    (page[name] ?? {}) as T

/** Calls a function of the page or its host; where there is none, nothing happens. */
export function callPage(name: string, ...values: readonly unknown[]): void {
  const call = page[name]
  if (typeof call === 'function') call(...values)
}

/** An operation that is no more than the call of a function of the page. */
export const toPage =
  <Values extends readonly unknown[] = []>(name: string) =>
  (...values: Values): void =>
    callPage(name, ...values)

/** Gives the page values, or functions that its host may call. */
export function tellPage(values: Readonly<Record<string, unknown>>): void {
  Object.assign(page, values)
}

/**
 * What the page and its host say about the game they run. Game code asks here and never reads a page
 * global itself. Every call reads anew; what a host does not say is false, 0 or "".
 */
export class PageGlobals {
  // --- host and edition ---

  /** Whether the game runs in a mini-game host, whichever. */
  static isWeChatGame = flag('__isWeChatGame')
  /** In WeChat itself. */
  static isWxGame = flag('__isWxGame')
  static isQQGame = flag('__isQQGame')
  static is4399Game = flag('__is4399Game')
  static isFbGame = flag('__isFbGame')
  /** The overseas edition. */
  static isForeignGame = flag('__isForeignGame')
  static isQucikGame = flag('__isQuickGame')
  /** The host has a customer support that the game can open. */
  static hasSupport = flag('__support')
  /** Answers of the support that the player has not read yet. */
  static getSupportNum = number('__supportNum')
  /** Prices are shown in the host's coins, ten for a yuan. */
  static hasPlayMoney = flag('__playMoney')
  static hasVideoAds = flag('__videoAdEnable')
  static isTikTokIOS = flag('__isTikTokIOS')
  static isAlipayHomeVersion = flag('__isAlipayHomeVersion')
  /** Whether players of this channel may neither share nor chat. */
  static isShieldShareAndChat = flag('__isShieldShareAndChat')
  /** Nothing may be offered for money. */
  static getIOSShieldingRecharge = flag('__iosShieldingRecharge')
  /** No share leaves this channel. */
  static get__isForbidSharing = (): boolean => !!page.__isForbidSharing || PageGlobals.isShieldShareAndChat()
  static get__isToutiao = flag('__isToutiao')
  /** Whether the player lets the game see the host's name and picture of them. */
  static login_is_authorization_userInfo = flag('_is_userInfo')
  static getTTAuditSwitch = flag('__ttAuditSwitch')
  static getIsReleaseMode = flag('__isReleaseMode')
  /** Whether there is sound at all. */
  static isSound = flag('__isSound')
  /** Whether the page's console gets the game's log. */
  static getLogOnOff = flag('m_log_on_off')
  /** Whether the screen is covered while the player waits for a reply. */
  static getProtocolWait = flag('m_protocol_wait')
  static getShowGm = flag('m_show_gm')
  static getShowFps = flag('m_show_fps')
  /** Whether the log can be read on the screen. */
  static getIsShowDebuggerLog = flag('m_show_debugger_log')
  static getShowTestCharge = flag('__showTestCharge')
  /** The build is under review. */
  static getIsBanshu = flag('__isBanshu')
  /** Servers for testers, as the server list would name them. None: the list is asked for. */
  static getZGtestservers = (): unknown => page.__testServers ?? false
  static getShowPvpEndPing = flag('__showPvpEndPing')
  /** The host lets new players choose their server, and takes who comes back straight to where they played. */
  static remembersServer = flag('__remembersServer')

  // --- identities, addresses, what the host knows ---

  /** One of `TypePlatform.CLIENT_SYSTEM_...`; mini-game hosts also say 0. */
  static get__platform = number('__platform')
  /** The native app's publisher. */
  static get__platform_weiduan = number('__platform_weiduan')
  static get__platformQQ = number('__platformQQ')
  static isOnIOS = (): boolean => PageGlobals.get__platform() === TypePlatform.CLIENT_SYSTEM_IOS
  static isOnAndroid = (): boolean => PageGlobals.get__platform() === TypePlatform.CLIENT_SYSTEM_ANDROID
  static isQQOnIOS = (): boolean => PageGlobals.get__platformQQ() === TypePlatform.CLIENT_SYSTEM_IOS
  static isQQOnAndroid = (): boolean => PageGlobals.get__platformQQ() === TypePlatform.CLIENT_SYSTEM_ANDROID
  /** "Conch-ios", "Conch-android" or "Conch-ohos". */
  static getOS = text('os')
  /** 200 on the native app's page. */
  static getServerPlatformId = number('platform_id')
  /** Who published this build: the channel, its kind of build, its way to log in, and its package. */
  static getChannelId = number('__gameChannelId')
  static getPlatformType = number('__myplatformtype')
  static getSdkType = number('__sdkType')
  static getSdkAID = text('m_sdkAID')
  static get__gameType = number('__gameType')
  /** The client's version, or "${version}" when the page was not stamped by the build. */
  static getVersion = text('init_h5_game_version')
  /** The content's root; "" where it lies beside the page. */
  static getCDN = text('__cdn')
  /** Holds the player's token: it is never logged or shown. */
  static getServerJsonUrl = text('__serverJsonUrl')
  static getLoginKey = text('__loginKey')
  static getNoticeUrl = text('__noticeUrl')
  static getRankUrl = text('__rankUrl')
  static getHallOfFameUrl = text('__hallOfFameUrl')
  /** A JSON text with `message`, or such a record. */
  static getNoticeData = (): string | { readonly message?: string } => page.__noticeData ?? ''
  static getTapJumpUrl = text('__tapJumpUrl')
  static getPhoneIMEI = text('phone_IMEI')
  /** Plays without an account of their own. */
  static isGuest = (): boolean => Number(page.__isTourism) > 0 || page.__isTourism === true
  /** `examine` 1: the build is under review. */
  static getLoginParams = record<{ examine: number }>('__loginParams')
  static get__age = number('__age')
  static get__age_drellin = number('__age')
  static getUserInfo_WeChat = record<{ avatarUrl: string }>('__userInfo')
  static getTTGameCdkey = text('__ttGameCdkey')
  /** Which entry of the host's feed started the game: 1 to 3, or "". */
  static getTTFeedSceneID = text('__ttFeedSceneID')
  static getChannelsLiveNoticeInfoObject = record<{ noticeId: string; reservable: boolean; state: number }>(
    '__channelsLiveNoticeInfo',
  )
  /** The host wants to be asked before every login. */
  static hasHostLogin = flag('__login')
  static hasVoIPChat = flag('__activeJoinVoIPChat')
  /** The host itself asks who plays next. */
  static switchesAccounts = flag('__exchangeAccount')
  static hasClipboard = flag('__setClipboardData')
  static opensLinks = flag('__jumpToURL')
  static isIntoVoIPChat = flag('__isIntoVoIPChat')
  static isSaveAPKShortcut = flag('__isSaveAPKShortcut')

  // --- what brought the player here ---

  /** 0 nothing special, 1 a room's fight, 2 a master, 3 a room's fight at one tap. */
  static getIntoGameType = number('__intoGameType')
  /** Who shared the game with this player; "" or "0" for nobody. */
  static getShareDeedFriendMasterID = text('__shareDeedFriendMasterID')
  static getLiveMasterID = text('__liveMasterID')
  static getFightType = number('__fightType')
  static getRoomID = number('__roomId')
  static getLongRoomID = text('__longRoomId')
  /** A JSON text. */
  static getExtraParams = text('__extraParams')

  // --- requests ---

  /** Gives false, now or later, if the text could not be copied. Most hosts say nothing. */
  static setClipboardData = (text: string): unknown =>
    (page.__setClipboardData as ((text: string) => unknown) | undefined)?.(text)

  /** Tells the native host that the game has started. */
  static hideCordovaAppLauncher = toPage('hideAppLauncher')
  static reportTagLoginLodingJS = toPage('reportTagLoginLoding')
  static reportTagLoadingGameJS = toPage('reportTagLoadingGame')
  static reportTagEnterGameJS = toPage('reportTagEnterGame')
  static PopUpSorbeFangChenMiPanel = toPage('__PopUpSorbeFangChenMiPanel')
  /** Whether the host knows the page outside on which the codes of figures are redeemed. */
  static hasFigureExchangeLink = flag('__setBlindBoxFigureExchangeLink')
  static setBlindBoxFigureExchangeLink = toPage<[platformState: number, teaching: number]>(
    '__setBlindBoxFigureExchangeLink',
  )
  /** The player wants the game's files loaded anew. */
  static login_Fail_Back_To_Game = toPage('__login_Fail_Back_To_Game')
  static reserveChannelsLive = toPage('__reserveChannelsLive')
  static detectionAPKShortcutInstallStatus = toPage('__detectionAPKShortcutInstallStatus')
  static saveApkShortcutQuick = toPage('__saveApkShortcutQuick')
  /** Tells the host's advertising what the player did: one of the actions below. */
  static dnsdkTrackByType = toPage<[action: number, value?: string]>('__dnsdkTrackByType')

  static readonly DATANEXUS_REGISTER = 1
  static readonly DATANEXUS_CREATE_ROLE = 2
  static readonly DATANEXUS_PURCHASE = 3
  static readonly DATANEXUS_UPDATE_LEVEL = 4
  static readonly DATANEXUS_RE_ACTIVE = 5
  static readonly DATANEXUS_TUTORIAL_FINISH = 6
  static readonly DATANEXUS_VIEW_CONTENT_MALL = 7
}

/** The edition for players abroad, in its own app or on Facebook. */
export const isOverseas = (): boolean => PageGlobals.isForeignGame() || PageGlobals.isFbGame()
