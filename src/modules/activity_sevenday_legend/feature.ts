import { EventType } from '@/modules/activitys/EventType'
import { addEvent } from '@/modules/activitys/events'
import { showRewards } from '@/modules/gameItems/showRewards'
import { confirmed, rewarded } from '@/modules/panels/replies'
import { RecieveRole, SendRole } from '@/modules/protocol/role'
import { game } from '@/modules/utils/game'
import { VoSevenDayLegendControl } from './vos/VoSevenDayLegendControl'

export function plugIn(): void {
  const store = VoSevenDayLegendControl.getInstance()
  addEvent(EventType.legendWeek, {
    page: async () => (await import('./ActivitySevenDayLegendControl')).ActivitySevenDayLegendControl,
    sync: () => SendRole.__cs__p_role_sevendaylegendsync({}),
    // A hero that was earned elsewhere can be claimed also where no money is taken.
    wanted: () => store.serverdata && (game.mayRecharge() || store.isHeroDue),
    prizes: () => store.duePrizes,
    firstLook: 'once',
    isWorthALook: () => store.isCanBuy,
    changes: [[store, 'LEGEND_CHANGE']],
  })
  RecieveRole.handle({
    __sc__p_role_sevendaylegendsync: reply => store.receiveSevenDayLegendSync(reply),
    __sc__p_role_sevendaylegendselectprize: confirmed(),
    __sc__p_role_sevendaylegendgetprize: rewarded(),
    __sc__p_role_sevendaylegendgetrechargeprize: ({ prize }) => showRewards(prize),
  })
}
