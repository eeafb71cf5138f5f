import { VideoPlace } from '@/modules/Advert/VideoPlace'
import { addEvent, hasGift } from '@/modules/activitys/events'
import { giveForVideo, hasFreeGear } from '@/modules/activitys/gears'
import { drawn } from '@/modules/activitys/kit/DrawCourse'
import { confirmed } from '@/modules/panels/replies'
import { RecieveWishingPool, SendWishingPool } from '@/modules/protocol/wishingpool'
import { POOLS, VoWishingPoolControl } from './vos/VoWishingPoolControl'

export function plugIn(): void {
  const store = VoWishingPoolControl.getInstance()
  for (const [clientType, shelf] of Object.entries(POOLS)) {
    addEvent(Number(clientType), {
      page: async () =>
        (await import('./panel_wishing_pool/ActivityWishingPoolControl')).ActivityWishingPoolControl,
      sync: ({ m_atyID: activityID }) =>
        SendWishingPool.__cs__p_activity_syncactivitywishingpooldata({ activityID }),
      redPoint: ({ m_atyID }) => store.canWish(m_atyID) || hasGift(shelf),
    })
    giveForVideo(VideoPlace.wishingPool, shelf)
    addEvent(shelf, {
      page: async () =>
        (await import('./panel_wishing_pool_recharge/ActivityWishingPoolRechargeControl'))
          .ActivityWishingPoolRechargeControl,
      firstLook: 'daily',
      redPoint: () => hasFreeGear(shelf),
    })
  }
  RecieveWishingPool.handle({
    __sc__p_activity_syncactivitywishingpooldata: data => store.take(data),
    __sc__p_activity_chooseactivitywishingpoolfinalreward: confirmed(),
    __sc__p_activity_activitywishingpoolinput: drawn(({ rewards }) => rewards),
  })
}
