import { callPage, tellPage } from '@/globals/PageGlobals'
import type { NativeRuntime } from '@/platform/native/NativeRuntime'
import { type Later, SimulatedApp } from './SimulatedApp'

// Stand-ins for the hosts that can't be had on one machine. Like the real ones they only set globals of the page
// before the game's first script runs. No build contains them.

const ANDROID = { systematic: 1, anVersion: '9', sdkID: 7, sdkType: 6 }

const APPS = {
  android: ['Conch-android', { ...ANDROID, plat: 2 }],
  tapTap: ['Conch-android', { ...ANDROID, plat: 4 }],
  /** Its publisher says that the player is twelve. */
  androidMinor: ['Conch-android', { ...ANDROID, plat: 3, adultStatus: 1, age: 12 }],
  ios: ['Conch-ios', { systematic: 2, plat: 2, sdkID: 7, sdkType: 6, upName: '5.0.6' }],
  harmony: ['Conch-ohos', { systematic: 3, plat: 7, sdkID: 7, sdkType: 6 }],
} satisfies Record<string, [NativeRuntime['os'], object]>

const miniGame = (type: number, flag: string, more = {}) => ({
  __isWeChatGame: true,
  __littleGameType: type,
  __hostFlags: ['onMiniGame', flag],
  ...more,
})
const quickGame = { __isQuickGame: true }
const NEXT_STREAM = { noticeId: 'simulated', reservable: true, state: 0 }
const weChat = miniGame(0, 'onWXMiniGame', { __isWxGame: true, __channelsLiveNoticeInfo: NEXT_STREAM })

const PAGES = {
  weChat,
  weChatIOS: { ...weChat, __platform: 2, __iosShieldingRecharge: true },
  /** Its players make a role before they see a title. */
  roleFirst: { ...weChat, __gameType: 1 },
  /** Nobody knows the player's age yet. */
  weChatMinor: { ...weChat, isMinor: true },
  qq: miniGame(1, 'onQQMiniGame', { __isQQGame: true, __platformQQ: 1 }),
  oppo: miniGame(2, 'onOPPOMiniGame', quickGame),
  vivo: miniGame(3, 'onVVMiniGame', quickGame),
  huawei: miniGame(4, 'onHWMiniGame', quickGame),
  douyin: miniGame(5, 'onTTMiniGame'),
  douyinIOS: miniGame(5, 'onTTMiniGame', { __platform: 2, __isTikTokIOS: true }),
  honor: miniGame(6, 'onHonorMiniGame', { ...quickGame, __isHonorGame: true }),
  alipay: miniGame(0, 'onAlipayMiniGame', { __isAlipayHomeVersion: true }),
  portal: { __is4399Game: true },
  facebook: { __isFbGame: true },
}

export type HostName = keyof typeof APPS | keyof typeof PAGES
export const HOST_NAMES = [...Object.keys(APPS), ...Object.keys(PAGES)] as HostName[]

/** What a scenario can ask of any simulated host. */
export interface SimulatedHost {
  /** The app, if the host is one. */
  readonly app?: SimulatedApp
  /** The arguments of all calls of an app's method, or of another host's function on the page. */
  got(name: string): unknown[]
}

/** Functions of the page that a host only has to take note of. */
const NOTED =
  `__TDAppEvent __dnsdkTrackByType __reportShareBehavior __exitMiniGame __gmTitles __setClipboardData
  __setGameClubButton __destroyGameClubButton __pullUpSubscribeMessage __startGameRecorder __endGameRecorder
  __postOpenDataMessage __removeOpenDataView
  __openChannelsLive __openChannelsLiveCollection setActivityID setFightType
  __shareRecording __openAlipayGameCenter __navigateToScene __reportGameCharacterCreated`.split(/\s+/)

/** Each host has one account on the local server, which `address` leads to. */
export function simulateHost(name: HostName, address: string, later: Later): SimulatedHost {
  const account = `${name}-player`
  if (name in APPS) {
    const [os, data] = APPS[name as keyof typeof APPS]
    const who = { openID: account, openid: account, token: 'simulated', authorization_code: 'simulated' }
    const app = new SimulatedApp(os, { ...data, ...who }, later)
    tellPage({ nativeRuntime: app, __videoAdEnable: true })
    return { app, got: method => app.got(method) }
  }
  const { isMinor, ...globals }: Record<string, unknown> = PAGES[name as keyof typeof PAGES]
  const service = new URL('gmsys/weblogic/webc/', address).href
  const login = `${service}sorbegamelogin.php?open_id=${account}&token=simulated&indulge=${isMinor ? 1 : 0}`
  const calls: Record<string, unknown[] | undefined> = {}
  const functions = { ...Object.fromEntries(NOTED.map(each => [each, () => {}])), ...services(login, later) }
  for (const [key, act] of Object.entries<(...values: any[]) => void>(functions))
    tellPage({
      [key](...values: unknown[]) {
        calls[key] = [...(calls[key] ?? []), values]
        act(...values)
      },
    })
  tellPage({
    platform_id: 100,
    __platform: 1,
    __videoAdEnable: true,
    __serverJsonUrl: login,
    __noticeUrl: `${service}getgamenoticebysdktype.php`,
    __rankUrl: `${service}ranklistgetranklist.php`,
    __hallOfFameUrl: `${service}ranklistgethalloffame.php`,
    ...globals,
  })
  return { got: key => calls[key] ?? [] }
}

type Answer = (value: unknown) => void
const STREAM = { liveInfoList: [{ totalCheerCount: 12, totalAudienceCount: 5, liveDurationInSeconds: 600 }] }

/** Every ad is watched, every share done and every payment made. */
function services(login: string, later: Later) {
  const share = (id: number): void =>
    later(() => {
      callPage('shareRewardFake', id, 1)
      for (const slot of ['showShareRewardHint', 'shareMessageSuccessCallback']) callPage(slot)
    })
  return {
    async __requestServerList() {
      // It asks about the page, which isn't there yet when a host's own script runs.
      const { LanguageContorl } = await import('@/common/language/LanguageContorl')
      const list = await (await fetch(LanguageContorl.getInstance().asking(login))).json()
      later(() => callPage('serverListCallback', list))
    },
    openVideoAD: () => later(() => callPage('closeVideoAD', true)),
    __shareeAppMessage: (_title: string, _picture: string, _type: number, id: number) => share(id),
    __shareFlauntResults: ({ shareID }: { shareID: number }) => share(shareID),
    __saveApkShortcutQuick: () => later(() => callPage('addShortcutSuccessCallback')),
    __startGameLive: () => later(() => callPage('onLiveState', true)),
    __getUserCurrentGameliveInfo: (answer: Answer) => later(() => answer({ feedId: 'simulated' })),
    __getGameLiveDetails: (_feedId: string, answer: Answer) => later(() => answer(JSON.stringify(STREAM))),
    __reserveChannelsLive: () =>
      later(() => tellPage({ __channelsLiveNoticeInfo: { ...NEXT_STREAM, state: 1 } })),
    __getChannelsLiveInfo: (answer: Answer) => later(() => answer({ status: 2 })),
    __pay: () => later(() => callPage('paySuccessCallback', true)),
  }
}
