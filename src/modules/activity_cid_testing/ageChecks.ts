import { GameCDControl } from '@/common/cdmgr/GameCDControl'
import { onDemand } from '@/common/subloading/onDemand'
import { ServerTimeControl } from '@/common/time/ServerTimeControl'
import { browser } from '@/engine/browser'
import { PageGlobals } from '@/globals/PageGlobals'
import { OfflineAlertControl } from '@/modules/alert/panel_normal_alert/OfflineAlertControl'
import { LoginControl } from '@/modules/login/LoginControl'
import { ReconnectControl } from '@/modules/login/ReconnectControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { setting } from '@/modules/utils/setting'
import { all } from '@/modules/utils/shapes'
import { IndulgeTimeTableData } from '@/staticdata/player'
import { LimitText } from './LimitText'
import { CD_PROTECT_UNDER_AGE, limitText, VOCidTesting } from './vos/VOCidTesting'

const withRealName = onDemand(() => import('./panel_cid_testing/CidTestingControl'))
const withCountdown = onDemand(() => import('./panel_countdown/CountdownControl'))
const withRechargeAlert = onDemand(() => import('./panel_recharge_alert/ViewRechargeAlertControl'))

const Channel = { douyin: 5, quick: 6 } as const
/** Pages of the offline alert's buttons. */
const Buttons = { withRealName: 0, confirmOnly: 1 } as const

/** What holds below each age; amounts in yuan. */
const AGES = [
  { below: 8, notice: LimitText.under8, refusal: LimitText.payUnder8 },
  { below: 16, notice: LimitText.under16, refusal: LimitText.payUnder16, atOnce: 50, aMonth: 200 },
  { below: 18, notice: LimitText.under18, refusal: LimitText.payUnder18, atOnce: 100, aMonth: 400 },
]

const store = (): VOCidTesting => VOCidTesting.getInstance()

export const askRealName = (mayClose: boolean): void =>
  withRealName(({ CidTestingControl }) => CidTestingControl.getInstance().openScene(mayClose))

const showCountdown = (text: number): void =>
  withCountdown(({ CountdownControl }) => CountdownControl.getInstance().openScene(limitText(text)))

/** At home, or when the server says that the time has come: asks who plays, or tells how long they still may. */
export function __ageHandler(isFromHome: boolean): void {
  const { isBIndulge, indulgeResidueTime, indulgeDayOnlineTime } = store().role
  if (!isBIndulge) return
  if (store().isAgeUnknown) {
    // In the app the publisher asks.
    if (!browser.isConchApp) askRealName(isFromHome && indulgeResidueTime > 0)
  } else if (store().isUnderAge) {
    const isHoliday = holidaySeconds() === indulgeResidueTime + indulgeDayOnlineTime
    showCountdown(isHoliday ? LimitText.holiday : LimitText.weekday)
  }
}

function holidaySeconds(): number | undefined {
  const time = ServerTimeControl.getInstance()
  return all(IndulgeTimeTableData).find(
    ({ month, day }) => month === time.getMonth() && day === time.getData(),
  )?.indulgeTime
}

/** The birth date has come: a minor reads what holds for them. */
export function verifySuccessfully(): void {
  const { isBIndulge, m_isCertification } = store().role
  const age = store().getAgeForbirthday()
  const rules = AGES.find(({ below }) => age < below)
  if (m_isCertification || !isBIndulge || !age || !rules) return
  store().m_isFangChenMi = true
  OfflineAlertControl.getInstance().showOfflineAlert(limitText(rules.notice), false, Buttons.withRealName)
}

export function tellOfAdult(): void {
  store().m_isFangChenMi = false
  ReconnectControl.getInstance().isOffAutoReconnect = false
  OfflineAlertControl.getInstance().showOfflineAlert(limitText(LimitText.adult), false, Buttons.confirmOnly)
}

/** The hours in which minors may play. */
function isDay(): boolean {
  const hour = ServerTimeControl.getInstance().getHours()
  return hour >= setting('minor_day_begins') && hour < setting('minor_day_ends')
}

/** The server ends the session. By day the countdown says why; else the player reads it at the login. */
export function mandatoryOffline(): void {
  ReconnectControl.getInstance().isOffAutoReconnect = true
  if (store().role.isBIndulge && store().isUnderAge && isDay()) {
    GameCDControl.getInstance().update(CD_PROTECT_UNDER_AGE, 0)
    showCountdown(LimitText.sentOffline)
  } else LoginControl.getInstance().logOut(limitText(LimitText.noTimeLeft))
}

/** Whether the player is old enough for a payment of so many cents in the app. If not, they are told why. */
export function mayPay(cents: number): boolean {
  const channel = PageGlobals.get__platform_weiduan()
  if (!browser.isConchApp || channel === Channel.douyin || PageGlobals.getOS() === 'Conch-ohos') return true
  const age = channel === Channel.quick ? PageGlobals.get__age() : store().getAgeForbirthday()
  const rules = AGES.find(({ below }) => age < below)
  if (!rules) return true
  const { aMonth, atOnce = 0 } = rules
  const left = aMonth && Math.max(0, aMonth - MeControl.getInstance().voRole.montherChargeNum / 100)
  if (left && left > cents / 100 && cents / 100 <= atOnce) return true
  const text = limitText(!age && store().role.isBIndulge ? LimitText.payUnknownAge : rules.refusal)
  withRechargeAlert(({ ViewRechargeAlertControl }) =>
    ViewRechargeAlertControl.getInstance().openScene(text, left),
  )
  return false
}
