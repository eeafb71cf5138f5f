import { ServerTimeControl } from '@/common/time/ServerTimeControl'
import { browser, MiniGame } from '@/engine/browser'
import { PageGlobals } from '@/globals/PageGlobals'
import { word } from '@/globals/word'
import { AlertButtons, AlertControl } from '@/modules/alert/panel_normal_alert/AlertControl'
import { hint } from '@/modules/hint/hint'
import { MeControl } from '@/modules/me_data/MeControl'
import { LimitTimeTableData } from '@/staticdata/events'
import type { RechargeTableData } from '@/staticdata/shop'
import { rechargeHooks } from './rechargeHooks'

// Why a player may not pay for a product. Each refusal tells them, and gives true.

const IOS = 2
const NATIVE_WITHOUT_LIMITS = 5
const NATIVE_THAT_TELLS_AGE = 6
const NOTICE_NO_AGE = 22

/** By rising age: the notice's row, and the yuan allowed in a month and at once. */
const MINORS = [
  { below: 8, notice: 15, month: 0, once: 0 },
  { below: 16, notice: 16, month: 200, once: 50 },
  { below: 18, notice: 18, month: 400, once: 100 },
]

/** Of a date written as 20100131; 0 without one. */
function ageOf(birth: number): number {
  const date = new Date(ServerTimeControl.getInstance().serverUtcTime)
  const today = date.getFullYear() * 10_000 + (date.getMonth() + 1) * 100 + date.getDate()
  return birth ? Math.max(0, Math.floor((today - birth) / 10_000)) : 0
}

export function refusesMinor({ money }: RechargeTableData): boolean {
  const variant = PageGlobals.get__platform_weiduan()
  if (!browser.isConchApp || variant === NATIVE_WITHOUT_LIMITS || PageGlobals.getOS() === 'Conch-ohos')
    return false
  const { attrIndulgeBirth, montherChargeNum } = MeControl.getInstance().voRole
  const age = variant === NATIVE_THAT_TELLS_AGE ? PageGlobals.get__age() : ageOf(attrIndulgeBirth)
  const limit = MINORS.find(({ below }) => age < below)
  if (!limit) return false
  const left = Math.max(0, limit.month * 100 - montherChargeNum)
  if (left > money && money <= limit.once * 100) return false
  const notice = !age && rechargeHooks.isBIndulge() ? NOTICE_NO_AGE : limit.notice
  rechargeHooks.showLimitAlert(
    LimitTimeTableData.getData(notice)?.timeTips ?? '',
    limit.month ? left / 100 : undefined,
  )
  return true
}

export function hostRefuses(): boolean {
  const isIOS = PageGlobals.get__platform() === IOS
  const isUnderReview = Number(PageGlobals.getLoginParams().examine) === 1
  if (isIOS && PageGlobals.isQucikGame())
    AlertControl.getInstance().alertOnlyText(word('quick_game_no_ad'), AlertButtons.confirm)
  else if (isIOS && isUnderReview && browser.miniGameType() !== MiniGame.toutiao) hint('recharge_unlock')
  else if (PageGlobals.get__isToutiao() || PageGlobals.get__platformQQ() === IOS)
    hint('common_prompt_no_top_up')
  else return false
  return true
}
