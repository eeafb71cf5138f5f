import { addEvent } from '@/modules/activitys/events'
import { showRewards } from '@/modules/gameItems/showRewards'
import { confirmed, rewarded } from '@/modules/panels/replies'
import { RecieveRole, SendRole } from '@/modules/protocol/role'
import { VoSevenDayLegendControl } from './vos/VoSevenDayLegendControl'

export function plugIn(): void {
  const store = VoSevenDayLegendControl.getInstance()
  addEvent(10600, {
    page: async () => (await import('./ActivitySevenDayLegendControl')).ActivitySevenDayLegendControl,
    sync: () => SendRole.__cs__p_role_sevendaylegendsync({}),
    wanted: () => store.serverdata,
    firstLook: 5113,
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
