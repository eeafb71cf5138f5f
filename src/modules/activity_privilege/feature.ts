import { panelOnDemand } from '@/common/subloading/onDemand'
import { EventType } from '@/modules/activitys/EventType'
import { addEvent } from '@/modules/activitys/events'
import { AreaButtonsControl } from '@/modules/homepage/areabtn/AreaButtonsControl'
import { EntranceId } from '@/modules/homepage/areabtn/EntranceId'
import { MeControl } from '@/modules/me_data/MeControl'
import { rewarded } from '@/modules/panels/replies'
import { RecieveRole, SendRole } from '@/modules/protocol/role'
import { game } from '@/modules/utils/game'
import { setting } from '@/modules/utils/setting'
import { VoActivityPrivilegeVipControl } from './VoActivityPrivilegeVipControl'

const openAmbassador = panelOnDemand(() => import('./NobleAmbassadorControl'), 'NobleAmbassadorControl')

export function plugIn(): void {
  const store = VoActivityPrivilegeVipControl.getInstance()
  const me = MeControl.getInstance()
  addEvent(EventType.privilege, {
    page: async () => (await import('./ActivityPrivilegeControl')).ActivityPrivilegeControl,
    sync: () => SendRole.__cs__p_role_syncvipgiftdata({}),
    redPoint: () => store.hasNewLevel,
    prizes: () => store.duePrizes,
    // The gifts cost diamonds, and only the levels cost money.
    wanted: () => game.mayRecharge() || store.listVip.some(({ state }) => state === 'open'),
    entrance: EntranceId.privilege,
    changes: [
      [store, 'VIP_CHANGE'],
      [me, 'RESORCE_CHANGE'],
    ],
  })
  AreaButtonsControl.getInstance().add(EntranceId.nobleAmbassador, {
    open: openAmbassador,
    wanted: () => me.voRole.rechargeNum / 100 >= setting('noble_ambassador_need_money'),
  })
  RecieveRole.handle({
    __sc__p_role_syncvipgiftdata: reply => store.receiveSyncVipGiftData(reply),
    __sc__p_role_buyvipgift: rewarded(),
  })
}
