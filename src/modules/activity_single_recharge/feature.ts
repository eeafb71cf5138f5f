import { EventType } from '@/modules/activitys/EventType'
import { addEvent, eventNews, hasRedPoint, openEvent, shownEvent } from '@/modules/activitys/events'
import { gearsOf } from '@/modules/activitys/gears'
import { addDriftingButton } from '@/modules/homepage/panel_homepage/driftingButtons'
import { VOActivityRechargeControl } from '@/modules/mall/vo/VOActivityRechargeControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { setting } from '@/modules/utils/setting'
import { SINGLE_RECHARGE_ICON } from './singleRecharge'

export function plugIn(): void {
  addEvent(EventType.singleCharge, {
    page: async () => (await import('./SingleRechargeControl')).SingleRechargeControl,
    // Gears that the player can't see yet keep it open too.
    wanted: ({ m_atyID }) =>
      MeControl.getInstance().voRole.maxScore >= setting('activity_single_recharge_open_score') &&
      VOActivityRechargeControl.getInstance()
        .getVecVOActivityAllGearData(m_atyID)
        .some(gear => !gear.m_isReceive),
    prizes: () =>
      gearsOf(EventType.singleCharge).flatMap(({ isDue, m_tabledata }) => (isDue ? m_tabledata.prize : [])),
    isForMoney: true,
  })
  addDriftingButton({
    area: 1,
    icon: SINGLE_RECHARGE_ICON,
    title: `event_${EventType.singleCharge}`,
    wanted: () => !!shownEvent(EventType.singleCharge),
    open: () => openEvent(EventType.singleCharge),
    redPoint: () => hasRedPoint(EventType.singleCharge),
    deadline: () => shownEvent(EventType.singleCharge)?.endTime ?? 0,
    changes: [[eventNews, 'EVENT_NEWS']],
  })
}
