import { panelOnDemand } from '@/common/subloading/onDemand'
import { AreaButtonsControl } from '@/modules/homepage/areabtn/AreaButtonsControl'
import { EntranceId } from '@/modules/homepage/areabtn/EntranceId'
import { RecieveRole, SendRole } from '@/modules/protocol/role'
import { game } from '@/modules/utils/game'
import { countdownTo } from './saleClock'
import { VoTimeLimitSeckillControl } from './VoTimeLimitSeckillControl'

const openPage = panelOnDemand(() => import('./TimeLimitSeckillControl'), 'TimeLimitSeckillControl')

export function plugIn(): void {
  const store = VoTimeLimitSeckillControl.getInstance()
  AreaButtonsControl.getInstance().add(EntranceId.flashBag, {
    open: openPage,
    wanted: () => store.m_timeLimitSeckillData.length > 0 && game.mayRecharge(),
    countdown: {
      key() {
        const [first] = store.m_timeLimitSeckillData.sort((a, b) => a.refreshTime - b.refreshTime)
        return countdownTo(`CD_TIMELIMIT_SECKILL_TIME${first.groupID}`, first.refreshTime)
      },
      over: () => SendRole.__cs__p_role_getseckillrecharge({}),
    },
    changes: [[store, 'SALE_CHANGE']],
  })
  RecieveRole.handle({ __sc__p_role_getseckillrecharge: reply => store.responseSeckillRecharge(reply) })
}
