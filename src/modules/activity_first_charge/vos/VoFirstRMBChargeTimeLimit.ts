import { GameCDControl } from '@/common/cdmgr/GameCDControl'
import { secondsUntil } from '@/common/time/serverClock'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { RechargeControl } from '@/modules/recharge/RechargeControl'
import { game } from '@/modules/utils/game'
import { setting } from '@/modules/utils/setting'
import { RechargeTableData } from '@/staticdata/shop'
import { LogUtils } from '@/utils/LogUtils'
import { DAY_SECONDS } from '@/utils/localDay'
import { single } from '@/utils/single'
import { TimeUtils } from '@/utils/TimeUtils'
import { ONE_YUAN_OFFER } from '../offers'

export const ONE_YUAN_COUNTDOWN = 'CD_FIRST_CHARGE_TIME_LIMIT'

/** The offer of a role's first days, which can be bought once. */
export class VoFirstRMBChargeTimeLimit {
  static readonly getInstance = single(() => new VoFirstRMBChargeTimeLimit())

  refreshChargeTime(): void {
    const days = setting('first_rmb_charge_time_limit_open_day')
    const end = TimeUtils.roleCreatTime() + days * DAY_SECONDS
    GameCDControl.getInstance().update(ONE_YUAN_COUNTDOWN, secondsUntil(end))
  }

  refreshFirstRMBChargeTimeLimitBtn(): boolean {
    return (
      game.mayRecharge() &&
      !RechargeControl.getInstance().countOf(ONE_YUAN_OFFER).totalNum &&
      GameCDControl.getInstance().getLeftSecond(ONE_YUAN_COUNTDOWN) > 0
    )
  }

  getFirstRMBChargeTimeLimitData(): readonly Drop[] {
    const shown = setting('first_rmb_charge_time_limit_id')
    if (shown !== ONE_YUAN_OFFER)
      LogUtils.warn(`The one-yuan offer shows recharge ${shown} and sells ${ONE_YUAN_OFFER}`)
    return RechargeTableData.getData(shown)?.prize ?? []
  }
}
