/*
 * Connects the events to the rest of the client once `plugIn` is called. Replies of the server go
 * into the registry of activities and into the recharge gears. These two and other sources, from
 * the bag to the clock, announce their changes, and `refreshEvents` follows. The hub gets its
 * button at home, and `go.activity` lets other features lead to an event by its client type.
 */
import { PageGlobals } from '@/globals/PageGlobals'
import { VideoAdControl } from '@/modules/Advert/VideoAdControl'
import { REWARDS_CLOSED, rewardEvents } from '@/modules/gameItems/rewardEvents'
import { onChanges } from '@/modules/home/changes'
import { HomeControl } from '@/modules/home/control/HomeControl'
import { AreaButtonsControl } from '@/modules/homepage/areabtn/AreaButtonsControl'
import { EntranceId } from '@/modules/homepage/areabtn/EntranceId'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { VOActivityRechargeControl } from '@/modules/mall/vo/VOActivityRechargeControl'
import { VOExchangeControl } from '@/modules/mall/vo/VOExchangeControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { rewarded } from '@/modules/panels/replies'
import { RecieveActivity } from '@/modules/protocol/activity'
import { RecieveActivityRecharge } from '@/modules/protocol/activityrecharge'
import { RechargeControl } from '@/modules/recharge/RechargeControl'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { go } from '@/modules/utils/go'
import { ActivityInfoTableData } from '@/staticdata/activities'
import { ZeroTimeRefreshControl } from '@/utils/ZeroTimeRefreshControl'
import { eventNews, openEvent, refreshEvents, shownEvent } from './events'
import { ActivitysControl } from './panel_activitys/ActivitysControl'
import { ActivityEntranceUtils } from './vos/ActivityEntranceUtils'
import { VOActivityConditionsControl } from './vos/VOActivityConditionsControl'
import { VOActivityControl } from './vos/VOActivityControl'

export function plugIn(): void {
  const registry = VOActivityControl.getInstance()
  const gears = VOActivityRechargeControl.getInstance()
  const hub = ActivitysControl.getInstance()
  const me = MeControl.getInstance()

  // No caller is given, so this handler can't rely on `this`, unlike `fetchAhead` below, which
  // gets `hub`.
  registry.on('ACTIVITY_DUE', undefined, ActivityEntranceUtils.checkDoWhenActivityEntranceOpen)
  // What an event offers rests on more than its own data: `isInReach` depends on what the player
  // can pay, `freeOf` on whether a video is ready. A source left out here would not bring about a
  // refresh by itself.
  onChanges(
    [
      [registry, 'event_activity_change'],
      [gears, 'CHANGE_ActivityGetREechargeData'],
      [VOActivityConditionsControl.getInstance(), 'CONDITIONS_MET'],
      [VOExchangeControl.getInstance(), 'EXCHANGE_UPDATE'],
      [RechargeControl.getInstance(), 'EVENT_RECHARGE_CHANGE'],
      [VOTaskControl.getInstance(), 'TASK_CHANGE'],
      [VOItemControl.getInstance(), 'ITEM_CHANGE'],
      [me, 'ADD_MAXSCORE'],
      [VideoAdControl.getInstance(), 'VIDEO_CHANGE'],
      [rewardEvents, REWARDS_CLOSED],
      // The clock here may come to midnight a moment after the server has told of the new day.
      [ZeroTimeRefreshControl.getInstance(), 'ZERO_TIME_REFRESH'],
    ],
    refreshEvents,
  )

  HomeControl.getInstance().on('EVENT_ARRIVED', hub, hub.fetchAhead)
  AreaButtonsControl.getInstance().add(EntranceId.activities, {
    open: () => hub.showScene(),
    // Both must hold: even while events run, the button stays away where recharging is shielded on
    // iOS.
    wanted: () => hub.hasEvents && !PageGlobals.getIOSShieldingRecharge(),
    redPoint: () => hub.hasGift,
    changes: [[eventNews, 'EVENT_NEWS']],
  })
  go.activity = clientType => {
    // The hub takes only a type that is shown now and has a row in the table. Any other goes to
    // `openEvent`.
    if (shownEvent(clientType) && clientType in ActivityInfoTableData.parseAllData())
      hub.quickOpenByActivityType(clientType)
    else openEvent(clientType)
  }

  RecieveActivity.handle({
    __sc__p_activity_syncactivitydata: list => registry.receiveAllData(list),
    __sc__p_activity_syncactivityitemdata: change => registry.receiveItemData(change),
  })
  // The second is the reply to what `claimGear` sends.
  RecieveActivityRecharge.handle({
    __sc__p_activity_getrechargedata: reply => gears.setActivityGetREechargeData(reply),
    __sc__p_activity_rechargereceiveprize: rewarded(),
  })
}
