/*
 * Tours the gift events that run by the day, first inside the anniversary page and then in the
 * hub. Events are started on the server just before they are opened where the tour needs them
 * running. In the legend week it also chooses a hero and pays, to show the panel after the
 * purchase.
 */
import { EventType } from '@/modules/activitys/EventType'
import { startEvent } from '../../server/events/course'
import { openInHub } from '../play/eventLife'
import { pay, takeRewards, tap } from '../play/steps'
import type { Tour } from '../play/Tour'

export default (async (game, station) => {
  startEvent(game.onServer.role, EventType.anniversary)
  await tap(game, 'entrance_anniversary', 'entry_annDailyGift')
  await station('festive', 'ViewEveryDayGiftNew')
  await tap(game, 'ViewEveryDayGiftNew > btn_close', 'entry_annSignIn')
  await station('signIn', 'ViewSignInSendGifts')
  await tap(game, 'tab_premium', 'btn_sign')
  await station('unlock', 'ViewSignInSendGiftsVipRewardPreview')
  await tap(
    game,
    'ViewSignInSendGiftsVipRewardPreview > btn_close',
    'ViewSignInSendGifts > btn_close',
    'btn_close',
  )

  startEvent(game.onServer.role, EventType.channelCharge)
  await openInHub(game, EventType.channelCharge)
  await station('channel', 'ViewFirstRechargeForTovrel')
  // Both weeks share one view, so the event type goes into the picture's name to keep the two
  // apart.
  for (const week of [EventType.dailyGifts, EventType.dailyJewels]) {
    startEvent(game.onServer.role, week)
    await openInHub(game, week)
    await station(`week${week}`, 'ViewEveryDayGoodGift')
  }
  await openInHub(game, EventType.chargeDays)
  await station('totalDays', 'ViewActivityTotalDayGift')
  await openInHub(game, EventType.legendWeek)
  await game.see('ViewSevenDayLegend')
  await tap(game, 'btn_qiehuan')
  await station('chooser', 'ViewAddHeroCard')
  await tap(game, 'ViewAddHeroCard > hero_115')
  // The chooser must be gone before buying, or it would still cover the button.
  await game.seeNo('ViewAddHeroCard')
  await pay(game, 'btn_buy')
  // The rewards of the purchase are taken first, so that they don't hide the panel in its picture.
  await takeRewards(game)
  await station('sevenDays', 'ViewSevenDayLegend')
  await openInHub(game, EventType.legendJourney)
  await station('journey', 'ViewActivityLegendJourner')
  await tap(game, 'btn_qiehuan', 'ViewAddHeroCard > hero_115')
  await station('journeyHero', 'item_card')
}) satisfies Tour
