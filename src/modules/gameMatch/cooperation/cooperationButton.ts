import { showRedPoint } from '@/common/scene/showRedPoint'
import { serverSeconds, untilMidnight } from '@/common/time/serverClock'
import { word } from '@/globals/word'
import { UI_ButtonHomeCooperate } from '@/guicode/viewuicode/game_homepage'
import { ask } from '@/modules/alert/ask'
import { FightType } from '@/modules/battle/base/fightTypes'
import { hint } from '@/modules/hint/hint'
import type { HomePart } from '@/modules/homepage/panel_homepage/homeParts'
import { VOTimeLockBoxControl } from '@/modules/homepage/vos/VOTimeLockBoxControl'
import { canPay } from '@/modules/mall/purchases'
import { MeControl } from '@/modules/me_data/MeControl'
import { FunctionId } from '@/modules/newopenfunction/FunctionId'
import { NewOpenFunctionControl } from '@/modules/newopenfunction/NewOpenFunctionControl'
import { PlatformSdkControl } from '@/modules/platform_sdk/PlatformSdkControl'
import { SendRole } from '@/modules/protocol/role'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { ClientSlot } from '@/modules/utils/ClientSlot'
import { game } from '@/modules/utils/game'
import { FightBuyCooperationTableDataUtils } from '@/modules/utils/pve'
import { setting } from '@/modules/utils/setting'
import { HOUR_SECONDS } from '@/utils/localDay'
import { ServiceMatchControl } from '../vos/ServiceMatchControl'
import { VOMatchLimitControl } from '../vos/VOMatchLimitControl'
import { isGuidedFirst, today } from './coopDay'
import { hasRoundReward, isLimitChallengeDue } from './coopTasks'
import { openCooperation } from './coopWays'

/** Whoever would pay so shortly before midnight is told when the free battles come. */
const SOON_SECONDS = HOUR_SECONDS
/** After so many the button is pointed at. */
const FIRST_DUELS = 3

const me = MeControl.getInstance
const limits = VOMatchLimitControl.getInstance

function stateNow(): UI_ButtonHomeCooperate['c_state_enough']['page'] {
  if (isGuidedFirst()) return 'guided first co-op'
  if (today().cooperationDayNum >= limits().m_cooperation_daily_max) return "day's maximum reached"
  if (today().cooperationDayLeftNum <= 0) return 'none left'
  return limits().chekckIsMaxPrize() ? 'prizes of the day used up' : 'battles left'
}

/** Whoever still has a reward to take there may come all the same. */
export const isDayOver = (): boolean => stateNow() === "day's maximum reached" && !hasRoundReward()

/** The tutorial leads into duels and their chests. */
function knowsDuels(): boolean {
  const duels = me().getFightData(FightType.ladder)
  return !!duels && duels.winNum + duels.lostNum >= FIRST_DUELS
}

export const startCooperation = (): void => enterCooperation(openCooperation)

/**
 * `open` shows a panel, if the player may search now, or has a reward to take there. If not, they are told or offered what
 * comes first.
 */
export function enterCooperation(open: () => void): void {
  if (!NewOpenFunctionControl.getInstance().checkIsOpenAndShowMsg(FunctionId.cooperation)) return
  if (!game.clientData(ClientSlot.coopWasPlayed)) game.setClientData(ClientSlot.coopWasPlayed, 1)
  const state = stateNow()
  if (state === 'guided first co-op')
    ServiceMatchControl.getInstance().requestMatch_fight(FightType.cooperationGuide, [
      setting('battle_cooperation_guide_robotGroup'),
    ])
  else if (isDayOver()) hint('match_cooperation_day_max')
  else if (state === 'none left' && !hasRoundReward()) offerAnother()
  else {
    PlatformSdkControl.getInstance().authorizationApp()
    open()
  }
}

function offerAnother(): void {
  const { cooperationDayBuyNum, cooperationDayGiveNum } = today()
  const price = FightBuyCooperationTableDataUtils.getBuyCooperationDataByNum(cooperationDayBuyNum + 1)
    ?.cost[0]
  if (!price) return
  const offer = word('coor_addText', price.dropNum, cooperationDayGiveNum)
  const text = limits().chekckIsMaxPrize() ? `${limits().whatStillComes}\n${offer}` : offer
  const buy = (): void => void (canPay([price]) && SendRole.__cs__p_role_addcooperationnum({}))
  const wait = untilMidnight()
  const midnight = { endTime: serverSeconds() + wait, timeLabel: word('coop_free_soon') }
  ask(text, 'buy', buy, wait > SOON_SECONDS ? {} : midnight)
}

export const cooperationButton: HomePart<UI_ButtonHomeCooperate> = {
  view: UI_ButtonHomeCooperate,
  init: button => button.onClick(undefined, startCooperation),
  get changes() {
    return [
      [me(), 'INFORMATION_CHANGE'],
      [VOTaskControl.getInstance(), 'TASK_CHANGE'],
      [VOTimeLockBoxControl.getInstance(), 'TIME_LOCK_CHANGE'],
    ] as const
  },
  update(button) {
    const isFirst = isGuidedFirst()
    showRedPoint(button, hasRoundReward())
    button.c_limit_challenge.pageIf('limit challenge runs', isLimitChallengeDue())
    button.c_state_enough.page = stateNow()
    button.grayed = isDayOver()
    // Home's hand points at one thing at a time, and a chest that soon opens comes first.
    const isHandFree = !VOTimeLockBoxControl.getInstance().quickBox
    const isPointedAt = isFirst && !game.clientData(ClientSlot.coopWasPlayed) && knowsDuels() && isHandFree
    button.c_guide.pageIf('pointing hand before the first use', isPointedAt)
    button.m_txt_num.text = isFirst
      ? word('coop_first_time')
      : word('coop_left_today', today().cooperationDayLeftNum)
  },
}
