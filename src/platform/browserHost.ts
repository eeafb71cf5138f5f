import { browser } from '@/engine/browser'
import { storage } from '@/engine/Storage'
import { timer } from '@/engine/Timer'
import { callPage, tellPage } from '@/globals/PageGlobals'
import { settingOf } from '@/globals/settings'
import { word } from '@/globals/word'
import { ask } from '@/modules/alert/ask'
import { AlertButtons, AlertControl } from '@/modules/alert/panel_normal_alert/AlertControl'
import { GameState, GameStateControl } from '@/modules/gamestate/GameStateControl'
import { hint } from '@/modules/hint/hint'
import { priceText } from '@/modules/recharge/priceText'
import { hearBackButton } from './backButton'
import { GUEST_KEY, guestLoginUrl, serviceUrl } from './webService'

/** Its `platform_id`. */
const BROWSER_PAGE = 100

/**
 * A plain browser is a host of its own. The web service is the one beside the page. It has no ads and no share
 * screen, and its till takes play money: settings say how each of them ends.
 */
export function beBrowserHost(): void {
  GameStateControl.getInstance().on('EVENT_WHEN_SWITCH', undefined, warnOfLoss)
  GameStateControl.getInstance().on('EVENT_WHEN_SWITCH', browser, keepAwake)
  browser.on('visibilitychange', browser, keepAwake)
  hearBackButton()
  tellPage({
    platform_id: BROWSER_PAGE,
    __remembersServer: true,
    __serverJsonUrl: guestLoginUrl(),
    __noticeUrl: serviceUrl('getgamenoticebysdktype.php'),
    __rankUrl: serviceUrl('ranklistgetranklist.php'),
    __hallOfFameUrl: serviceUrl('ranklistgethalloffame.php'),
    __shareDeedFriendMasterID: new URL(browser.address).searchParams.get('shareDeedFriendMasterID') ?? '',
    __videoAdEnable: true,
    openVideoAD: () => later(() => callPage('closeVideoAD', isOn(settingOf('browser_ad_result')))),
    __shareeAppMessage: (_title: string, _picture: string, _type: number, id: number) => share(id),
    __shareFlauntResults: ({ shareID }: { shareID: number }) => share(shareID),
    __playMoney: true,
    __pay: askToPay,
    __setClipboardData: (text: string) => browser.copy(text, word('browser_copy_by_hand')),
    __jumpToURL: (url: string) => browser.open(url),
  })
}

/** On the title screen, if neither page nor server can keep the guest's secret in this browser. */
function warnOfLoss(state: number): void {
  if (state !== GameState.serverChoice || storage.lasts(GUEST_KEY) || browser.keepsCookies) return
  AlertControl.getInstance().alertOnlyText(word('browser_keeps_nothing'), AlertButtons.confirm)
}

/** Who only watches a battle for a while would lose it to a phone that falls asleep. */
function keepAwake(): void {
  const state = GameStateControl.getInstance().getTypeStateCurrent()
  browser.keepAwake(browser.isVisible && (state === GameState.battle || state === GameState.secondBattle))
}

const isOn = (setting: string | undefined): boolean => Number(setting) === 1

/** No host answers before the call has returned, and the game relies on that. */
const later = (answer: () => void): void => void timer.once(1, answer, answer)

function share(id: number): void {
  later(() => {
    const isDone = isOn(settingOf('browser_share_result'))
    callPage('shareRewardFake', id, isDone ? 1 : 0)
    const slots = isDone ? ['showShareRewardHint', 'shareMessageSuccessCallback'] : ['shareMessageCancel']
    for (const slot of slots) callPage(slot)
  })
}

function askToPay({ rmb, buyName }: { rmb: number; buyName: string }): void {
  const question = word('recharge_play_money', priceText(Math.round(rmb * 100)), buyName)
  const decline = () => callPage('paySuccessCallback', false)
  ask(question, 'pay', endPayment, { refused: decline })
}

function endPayment(): void {
  const isPaid = isOn(settingOf('browser_pay_result'))
  if (!isPaid) hint('recharge_failure')
  callPage('paySuccessCallback', isPaid)
}
