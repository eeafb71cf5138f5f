import { addEvent } from '@/modules/activitys/events'
import { prizePlaces } from '@/modules/item_datas/unclaimed'
import { MeControl } from '@/modules/me_data/MeControl'
import { rewarded } from '@/modules/panels/replies'
import { RecieveMonthCardRewardPrizeMsg } from '@/modules/protocol/monthcardrewardprizemsg'
import { game } from '@/modules/utils/game'
import { go } from '@/modules/utils/go'
import { MONTH_CARD_ACTIVITY } from './cards'
import { VoNewMonthCardControl } from './VoNewMonthCardControl'

export function plugIn(): void {
  addEvent(MONTH_CARD_ACTIVITY, {
    page: async () => (await import('./NewVipMonthCardControl')).NewVipMonthCardControl,
    wanted: () => game.mayRecharge() || VoNewMonthCardControl.getInstance().isOfUse,
    redPoint: () => VoNewMonthCardControl.getInstance().hasPrizeToTake,
    changes: [[MeControl.getInstance(), MeControl.RESORCE_CHANGE]],
  })
  prizePlaces.push({
    prizes: () => VoNewMonthCardControl.getInstance().duePrizes,
    open: () => go.activity(MONTH_CARD_ACTIVITY),
  })
  RecieveMonthCardRewardPrizeMsg.handle({
    __sc__p_role_receivemonthcardprize: rewarded(),
    __sc__p_role_receiveluxurymonthcardprize: rewarded(),
  })
}
