import { onDemand } from '@/common/subloading/onDemand'
import { countdownTo } from '@/modules/activity_timelimit_seckill/saleClock'
import { VoTimeLimitSeckillControl } from '@/modules/activity_timelimit_seckill/VoTimeLimitSeckillControl'
import { EventType } from '@/modules/activitys/EventType'
import { addEvent, eventNews, refreshEvents } from '@/modules/activitys/events'
import { onChanges } from '@/modules/home/changes'
import { AreaButtonsControl } from '@/modules/homepage/areabtn/AreaButtonsControl'
import { EntranceId } from '@/modules/homepage/areabtn/EntranceId'
import { PopSceneControl } from '@/modules/homepage/PopSceneControl'
import { PopType } from '@/modules/homepage/PopType'
import { VoMallScoreRechargeControl } from '@/modules/mall/vo/VoMallScoreRechargeControl'
import { RecieveActivity, SendActivity } from '@/modules/protocol/activity'
import { game } from '@/modules/utils/game'
import { flashSaleScenes } from './scenes'
import { VoTimeLimitGroupControl } from './VoTimeLimitGroupControl'

const FLASH_SALES = [EventType.weekendSale, EventType.midweekSale]

const withPage = onDemand(() => import('./TimeLimitGroupControl'))
const open = (asGreeting: boolean): void =>
  withPage(({ TimeLimitGroupControl }) => TimeLimitGroupControl.getInstance().openScene(asGreeting))

export function plugIn(): void {
  const store = VoTimeLimitGroupControl.getInstance()
  for (const clientType of FLASH_SALES)
    addEvent(clientType, {
      sync: ({ m_atyID: activityID }) =>
        SendActivity.__cs__p_activity_limitedtimeseckill_syncdata({ activityID }),
    })
  onChanges(
    [
      [VoTimeLimitSeckillControl.getInstance(), 'SALE_CHANGE'],
      [VoMallScoreRechargeControl.getInstance(), 'CHANGE_SCORE_RECHARGEDATA'],
    ],
    refreshEvents,
  )
  AreaButtonsControl.getInstance().add(EntranceId.flashSale, {
    open: () => open(false),
    wanted: () => store.m_GroupData.length > 0 && game.mayRecharge(),
    countdown: { key: () => countdownTo('main200059', store.minRefreshTime), over: refreshEvents },
    changes: [[eventNews, 'EVENT_NEWS']],
  })
  PopSceneControl.getInstance().add(PopType.flashSale, {
    scene: flashSaleScenes.main,
    isDue: () => store.popConditionSecKill(),
    open: () => open(true),
  })
  RecieveActivity.handle({ __sc__p_activity_limitedtimeseckill_syncdata: reply => store.take(reply) })
}
