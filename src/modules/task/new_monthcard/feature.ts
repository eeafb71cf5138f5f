import { EventType } from '@/modules/activitys/EventType'
import { addEvent } from '@/modules/activitys/events'
import { MeControl } from '@/modules/me_data/MeControl'
import { rewarded } from '@/modules/panels/replies'
import { RecieveMonthCardRewardPrizeMsg } from '@/modules/protocol/monthcardrewardprizemsg'
import { game } from '@/modules/utils/game'
import { VoNewMonthCardControl } from './VoNewMonthCardControl'

export function plugIn(): void {
  addEvent(EventType.monthCards, {
    page: async () => (await import('./NewVipMonthCardControl')).NewVipMonthCardControl,
    wanted: () => game.mayRecharge() || VoNewMonthCardControl.getInstance().isOfUse,
    prizes: () => VoNewMonthCardControl.getInstance().duePrizes,
    changes: [[MeControl.getInstance(), 'RESORCE_CHANGE']],
  })
  RecieveMonthCardRewardPrizeMsg.handle({
    __sc__p_role_receivemonthcardprize: rewarded(),
    __sc__p_role_receiveluxurymonthcardprize: rewarded(),
  })
}
