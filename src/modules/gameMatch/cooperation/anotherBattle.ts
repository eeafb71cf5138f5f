import { ServerTimeControl } from '@/common/time/ServerTimeControl'
import { serverSeconds } from '@/common/time/serverClock'
import { word } from '@/globals/word'
import { AlertButtons, AlertControl } from '@/modules/alert/panel_normal_alert/AlertControl'
import { hint } from '@/modules/hint/hint'
import { canPay } from '@/modules/mall/purchases'
import { SendRole } from '@/modules/protocol/role'
import { FightBuyCooperationTableDataUtils } from '@/modules/utils/pve'
import { VOMatchLimitControl } from '../vos/VOMatchLimitControl'
import { today } from './coopDay'

/** Whoever would pay so shortly before midnight is told when the free battles come. */
const SOON_SECONDS = 3600

const limits = VOMatchLimitControl.getInstance

export const isDayFull = (): boolean => today().cooperationDayNum >= limits().m_cooperation_daily_max

/** Offers one for diamonds to a player who has none left today, until the day's maximum is reached. */
export function offerAnother(): void {
  const { cooperationDayBuyNum, cooperationDayGiveNum } = today()
  const price = FightBuyCooperationTableDataUtils.getBuyCooperationDataByNum(cooperationDayBuyNum + 1)
    ?.cost[0]
  if (isDayFull() || !price) return void hint('match_cooperation_day_max')
  const offer = word('coor_addText', price.dropNum, cooperationDayGiveNum)
  const text = limits().chekckIsMaxPrize() ? `${limits().whatStillComes}\n${offer}` : offer
  const buy = (): void => void (canPay([price]) && SendRole.__cs__p_role_addcooperationnum({}))
  const wait = ServerTimeControl.getInstance().getNextTimePassSec(0, 0)
  const alerts = AlertControl.getInstance()
  if (wait > SOON_SECONDS) return void alerts.alertOnlyText(text, AlertButtons.both, buy)
  const midnight = serverSeconds() + wait
  alerts.alertTextAndTimer(text, AlertButtons.both, buy, null, midnight, word('coop_free_soon'))
}
