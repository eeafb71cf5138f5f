import { beforeEach, describe, expect, test, vi } from 'vitest'
import { browser } from '@/engine/browser'
import { TestTime } from '@/engine/node/TestTime'
import { callPage, PageGlobals, tellPage } from '@/globals/PageGlobals'
import { SimulatedApp } from '../../../tools/hosts/SimulatedApp'
import { declarePage } from '../page'
import { cardOf } from './boasts'
import { startBridge } from './bridge'
import type { NativeRuntime } from './NativeRuntime'

type System = NativeRuntime['os']
const [ANDROID, IOS, HARMONY] = ['Conch-android', 'Conch-ios', 'Conch-ohos'] as const
const WHO = {
  openID: 'ann',
  token: 'a&b',
  sdkID: 9,
  sdkType: 6,
  systematic: 1,
  anVersion: '3',
  extjson: '{}',
}

const time = new TestTime()
browser.address = 'https://game.test/'
declarePage('3.1.1')
beforeEach(() => tellPage({ __serverJsonUrl: '', __bridgeSettings: undefined }))

/** The app notes the calls, and answers only what it is asked at the start. */
function start(os: System, data: object, replies = {}) {
  const app = new SimulatedApp(os, { ...WHO, ...data }, () => {})
  Object.assign(app.replies, replies)
  const started = vi.fn()
  startBridge(app, started)
  return { app, started }
}

describe('the start', () => {
  test.each<[System, string, string[]]>([
    [IOS, 'JSBridge', ['forceUpdate:', 'getServeList:']],
    [ANDROID, 'demo.JSBridge', ['forceUpdate', 'getServeList']],
    [HARMONY, '', ['getServeList']],
  ])('%s is asked who plays before the game starts', (os, className, methods) => {
    const { app, started } = start(os, { plat: 2 })
    expect([app.className, app.calls.map(([method]) => method)]).toEqual([className, methods])
    expect(started).toHaveBeenCalledOnce()
  })

  test.each(['0', '', undefined])(
    'an app that answers %j to the update query starts no game',
    forceUpdate => {
      const { app, started } = start(ANDROID, {}, { forceUpdate })
      expect([app.got('getServeList'), started.mock.calls]).toEqual([[], []])
    },
  )

  test.each([JSON.stringify({ anVersion: '' }), 'rubbish'])(
    'an old shell shows the update page: %s',
    getServeList => {
      const { app, started } = start(ANDROID, {}, { getServeList })
      expect(app.got('enterGame')).toHaveLength(1)
      expect([app.webView, started.mock.calls]).toEqual(['https://game.test/update.html?time=3.1.1', []])
    },
  )

  test('an update page that somebody could change on its way is not shown', () => {
    tellPage({ __bridgeSettings: { updatePage: 'http://elsewhere.test/' } })
    expect(start(ANDROID, { anVersion: '' }).app.webView).toBe('')
  })

  test('a host that answers twice starts one game', () => {
    const started = vi.fn()
    const twice = (reply: (text: string) => void, method: string): void => {
      for (const _ of [1, 2]) reply(method === 'forceUpdate' ? '1' : JSON.stringify(WHO))
    }
    const app = new SimulatedApp(ANDROID, {}, () => {})
    app.createObject = () => ({ call() {}, callWithReply: twice })
    startBridge(app, started)
    expect(started).toHaveBeenCalledOnce()
  })
})

const LIVE = 'gmsys/weblogic/webc/'
const DEV = 'gmsys_tessik_dev/weblogic/webc/'
const TESTS = 'gmsys_tessik_test/weblogic/webc/'
const SORBE = 'sorbegamelogin.php?systematic=1&token=a%26b&open_id=ann&channel_id=9'
const DRELLIN = 'ktgamelogin.php?systematic=1&sessionId=a%26b&openId=ann&indulge=0'
const QUICK = 'quickgamelogin.php?systematic=1&token=a%26b&uid=ann&indulge=0'

test.each<[System, object, isTest: number, string]>([
  [ANDROID, { plat: 1, code: 'c' }, 0, `${LIVE}weixinlogin.php?systematic=1&code=c`],
  [ANDROID, { plat: 1 }, 1, DEV + SORBE],
  [ANDROID, { plat: '4' }, 0, `${LIVE}${SORBE}&extjson=%7B%7D`],
  [ANDROID, { plat: 3 }, 0, `${LIVE}${DRELLIN}&channelid=9`],
  [ANDROID, { plat: 3, enterID: 5 }, 0, `${LIVE}${DRELLIN}&channelid=9&enterID=5`],
  [ANDROID, { plat: 3, enterID: 5 }, 1, `${TESTS}${DRELLIN}&channel_id=9`],
  [ANDROID, { plat: 3, sdkID: 1 }, 1, `${DEV}${DRELLIN}&channelid=1&extjson=%7B%7D`],
  [ANDROID, { plat: 5 }, 0, `${LIVE}vazavuzorgamelogin.php?systematic=1&access_token=a%26b&channelid=9`],
  [ANDROID, { plat: 6 }, 0, `${LIVE}${QUICK}&channel_code=9&enterID=9`],
  [ANDROID, { plat: 6, sdkID: 1 }, 1, `${TESTS}${QUICK}&channel_code=1&extjson=%7B%7D`],
  [ANDROID, { plat: 8 }, 0, LIVE + SORBE],
  [IOS, { plat: 2, upName: '5.0.6' }, 0, LIVE + SORBE],
  [IOS, { plat: 2, upName: '5.0.10' }, 0, DEV + SORBE],
  [IOS, { plat: 3 }, 0, ''],
  [
    HARMONY,
    { plat: 7, authorization_code: 'x+y', openid: 'o', unionID: 'u' },
    0,
    `${LIVE}harmonygamelogin.php?authorization_code=x%2By&systematic=1&openid=o&unionid=u`,
  ],
])('%s with %j (test service: %i) logs in at its own address', (os, data, androiduUpVersion, address) => {
  tellPage({ __bridgeSettings: { androiduUpVersion } })
  start(os, { adultStatus: 0, ...data })
  expect(PageGlobals.getServerJsonUrl().replace(browser.address, '')).toBe(address)
})

test.each<[string, unknown[], ios: unknown, android: unknown, harmony: unknown]>([
  ['__pay', [{ rmb: 6 }], ['pay:', '{"rmb":6}'], ['pay', '{"rmb":6}'], ['pay', '{"rmb":6}']],
  ['__openVideoAD', [], ['beginAd:', 'true'], ['beginAd'], ['beginAd', '']],
  ['hideAppLauncher', [], ['enterGame:', 'yes'], ['enterGame'], ['loadGame', '']],
  [
    '__talkingToTalkingData',
    ['x'],
    ['talkingToTalkingData:', 'ios_x'],
    ['talkingToTalkingData', 'android_x'],
    undefined,
  ],
  ['__jumpThirdShop', [], ['jumpLinkedApplet'], ['jumpLinkedApplet'], undefined],
  ['__gotoAppStarRating', [], ['gotoAppStarRating:', 'yes'], undefined, undefined],
  ['sendInfoAboutGame', [5, {}], undefined, ['sendInfoAboutGame', '{}'], ['savePlayerRole', '{}']],
])('%s reaches each system in its own words', (name, values, ...wanted) => {
  const calls = [IOS, ANDROID, HARMONY].map(os => {
    const { app } = start(os, { plat: 2 })
    app.calls.length = 0
    callPage(name, ...values)
    return app.calls[0]
  })
  expect(calls).toEqual(wanted)
})

test.each<[System, number, number]>([
  [ANDROID, 3499, 0],
  [ANDROID, 3500, 1],
  [IOS, 1600, 1],
])('on %s a share from which the player is back after %i ms is judged %i, once', (os, ms, result) => {
  const { app } = start(os, { plat: 2 })
  const shareRewardFake = vi.fn()
  tellPage({ shareRewardFake })
  callPage('__shareeAppMessage', 'Look', 'a.jpg', 1, 14, 'a=1')
  time.pass(ms, ms)
  for (const _ of [1, 2]) callPage('__shareAppMessageCallBack')
  expect(shareRewardFake.mock.calls).toEqual([[14, result]])
  expect(JSON.parse(app.got('shareeAppMessage')[0]!)).toMatchObject({
    p_shareImgUrl: 'https://game.test/resource/share/a.jpg',
    p_query: '?a=1&entranceID=60000',
  })
})

test.each([
  [{ type: 4, seriesWinNum: 5 }, ''],
  [{ type: 4, seriesWinNum: 21 }, 'camp/share_liansheng20.jpg'],
  [{ type: 2, statueID: 3, score: 0 }, 'Dan/share_tongyongsaiji_statue_3.jpg'],
  [{ type: 2, statueID: 3, score: 8500 }, 'Dan/share_tongyongsaiji_8000.jpg'],
  [{ type: 3, pvp_end_coop_round: 19 }, ''],
  [{ type: 3, pvp_end_coop_round: 140 }, 'duel/share_huihe100.jpg'],
  [{ type: 9 }, ''],
])('the boast %j has the picture "%s"', (boast, picture) => {
  expect(cardOf(boast)[1]).toBe(picture)
})
