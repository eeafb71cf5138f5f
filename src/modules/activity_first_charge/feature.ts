import { panelOnDemand } from '@/common/subloading/onDemand'
import { browser } from '@/engine/browser'
import { PageGlobals } from '@/globals/PageGlobals'
import { EventType } from '@/modules/activitys/EventType'
import { addEvent, type EventPlug, hasGift, refreshEvents, shownEvent } from '@/modules/activitys/events'
import { checkFirstRedPoint } from '@/modules/activitys/firstLook'
import { gearsOf } from '@/modules/activitys/gears'
import { greetWith } from '@/modules/activitys/greeting'
import { AreaButtonsControl } from '@/modules/homepage/areabtn/AreaButtonsControl'
import { EntranceId } from '@/modules/homepage/areabtn/EntranceId'
import { PopType } from '@/modules/homepage/PopType'
import { confirmed, rewarded } from '@/modules/panels/replies'
import { RecieveActivity, SendActivity } from '@/modules/protocol/activity'
import { RecieveEveryDayPrizeData, SendEveryDayPrizeData } from '@/modules/protocol/everydayprizedata'
import { RecieveLogin } from '@/modules/protocol/login'
import { RechargeControl } from '@/modules/recharge/RechargeControl'
import { game } from '@/modules/utils/game'
import { firstChargeScenes } from './scenes'
import { VoFirstChargeControl } from './vos/VoFirstChargeControl'
import { ONE_YUAN_COUNTDOWN, VoFirstRMBChargeTimeLimit } from './vos/VoFirstRMBChargeTimeLimit'
import { VoUserNewFirstChargeControl } from './vos/VoUserNewFirstChargeControl'

const openOneYuan = panelOnDemand(
  () => import('./panel_first_charge_timeLimit/FirstRMBChargeTimeLimitControl'),
  'FirstRMBChargeTimeLimitControl',
)

export function plugIn(): void {
  offerFirstCharge()
  offerOneYuan()
  offerTiers()
  addEvent(EventType.channelCharge, {
    page: async () =>
      (await import('./panel_first_recharge_Tovrel/FirstRechargeForTovrelControl'))
        .FirstRechargeForTovrelControl,
    isForMoney: true,
  })
}

function offerFirstCharge(): void {
  const store = VoFirstChargeControl.getInstance()
  const page = async () => (await import('./panel_first_charge/FirstChargeControl')).FirstChargeControl
  const mayStillMakeFirst = (): boolean => {
    const first = shownEvent(EventType.firstCharge)
    return !!first && !store.recordOf(first.m_atyID)?.isOpen
  }
  const charge: EventPlug = {
    page,
    sync: ({ m_atyID: activityID }) => SendEveryDayPrizeData.__cs__p_activity_getdayprizedata({ activityID }),
    wanted: ({ m_atyID }) => store.daysOf(m_atyID).some(({ state }) => state !== 'claimed'),
    prizes: ({ m_atyID }) => store.dueDay(m_atyID)?.prize ?? [],
    isForMoney: true,
    isBought: ({ m_atyID }) => store.recordOf(m_atyID)?.isOpen,
  }
  addEvent(EventType.firstCharge, {
    ...charge,
    // Douyin's players are not offered it.
    wanted: activity => !browser.onTTMiniGame && charge.wanted!(activity),
    entrance: {
      id: EntranceId.firstCharge,
      redPoint: () => hasGift(EventType.firstCharge) || hasGift(EventType.newPlayerBox),
    },
  })
  addEvent(EventType.secondCharge, {
    ...charge,
    wanted: activity => !mayStillMakeFirst() && charge.wanted!(activity),
    entrance: EntranceId.secondCharge,
  })
  addEvent(EventType.newPlayerBox, {
    page,
    wanted: () => gearsOf(EventType.newPlayerBox).some(box => box.leftNum),
    firstLook: 'daily',
    isForMoney: true,
    entrance: {
      id: EntranceId.newPlayerBox,
      wanted: () => !!shownEvent(EventType.newPlayerBox) && !shownEvent(EventType.firstCharge),
    },
  })
  RecieveEveryDayPrizeData.handle({
    __sc__p_activity_getdayprizedata: reply => store.take(reply),
    __sc__p_activity_receivedayprize: confirmed(() => store.refreshRewardData()),
  })
}

function offerOneYuan(): void {
  const offer = VoFirstRMBChargeTimeLimit.getInstance()
  RecieveLogin.handle({ __sc__p_role_synroledata: () => offer.refreshChargeTime() })
  for (const id of [EntranceId.oneYuan, EntranceId.oneYuanDouyin])
    AreaButtonsControl.getInstance().add(id, {
      open: openOneYuan,
      wanted: () =>
        id === (PageGlobals.isTikTokIOS() ? EntranceId.oneYuanDouyin : EntranceId.oneYuan) &&
        offer.refreshFirstRMBChargeTimeLimitBtn(),
      // When it ends, the raffle takes its place on the page.
      countdown: { key: () => ONE_YUAN_COUNTDOWN, over: refreshEvents },
      changes: [[RechargeControl.getInstance(), 'EVENT_RECHARGE_CHANGE']],
    })
}

function offerTiers(): void {
  const store = VoUserNewFirstChargeControl.getInstance()
  addEvent(EventType.chargeTiers, {
    page: async () =>
      (await import('./panel_user_new_firstcharge/UserNewFirstChargeControl')).UserNewFirstChargeControl,
    sync: ({ m_atyID: activityID }) => SendActivity.__cs__p_activity_newfirstrecharge_getdata({ activityID }),
    wanted: ({ m_atyID }) => store.isOffered(m_atyID),
    prizes: ({ m_atyID }) => store.duePrizes(m_atyID),
    isForMoney: true,
    isBought: ({ m_atyID }) => store.isOffered(m_atyID, store.boughtTiers(m_atyID)),
    firstLook: 'once',
    entrance: EntranceId.chargeTiers,
  })
  greetWith(
    PopType.firstCharge,
    firstChargeScenes.tiers,
    EventType.chargeTiers,
    () => checkFirstRedPoint(EventType.chargeTiers) && game.mayRecharge(),
  )
  RecieveActivity.handle({
    __sc__p_activity_newfirstrecharge_getdata: reply => store.take(reply),
    __sc__p_activity_newfirstrecharge_receiveprize: rewarded(),
  })
}
