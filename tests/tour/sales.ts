import { EventType } from '@/modules/activitys/EventType'
import { did } from '../../server/deeds'
import { startEvent } from '../../server/events/course'
import { openInHub } from '../play/eventLife'
import { tap } from '../play/steps'
import type { Tour } from '../play/Tour'

export default (async (game, station) => {
  const { role } = game.onServer
  for (const clientType of [
    EventType.weekendSale,
    EventType.giftsOfWeekend,
    EventType.weekParty,
    EventType.chargeRanks,
  ])
    startEvent(role, clientType)
  // It comes a while after the others, and moves them.
  await game.findEntrance('entrance_weekParty')
  await tap(game, 'entrance_flashBag')
  await tap(game, 'btn_right_bag')
  await station('bag', 'ViewSeckillGiftBag')
  await tap(game, 'ViewSeckillGiftBag > btn_close', 'entrance_flashSale')
  await station('flash sale', 'ViewSeckillGiftGroup')
  await tap(game, 'ViewSeckillGiftGroup > btn_close', 'entrance_weekParty')
  await station('party', 'ViewWeekPartyReward')
  await tap(game, 'ViewWeekPartyReward > btn_close')

  did(role, 'recharged', { recharge: 0, count: 6800 })
  await tap(game, 'entrance_rechargeRanks')
  await station('ranking', 'item_rank_me')
  await tap(game, 'item_rank_1 > btn_box')
  await station('rank prize', 'ViewAnniAwardPreview')
  await tap(game, 'ViewAnniAwardPreview > btn_confirm', 'btn_help')
  await station('rank rules', 'ViewAnniRechargeRankHelp')
  await tap(game, 'ViewAnniRechargeRankHelp > btn_confirm', 'ViewAnniRechargeRank > btn_close')

  startEvent(role, EventType.anniversaryChargeRanks)
  await tap(game, 'entrance_anniversary', 'entry_annRecharge')
  await station('anniversary ranking', 'ViewAnniversaryRecharge')
  await tap(game, 'ViewAnniversaryRecharge > btn_close', 'btn_close')

  await openInHub(game, EventType.giftShop)
  await tap(game, 'tab_day')
  await station('day packs', 'ViewCheapGift')
  await tap(game, 'tab_week')
  await station('week packs')
  for (const [name, clientType] of Object.entries({
    trail: EventType.giftTrail,
    picks: EventType.giftPicks,
    stairs: EventType.giftStairs,
    gems: EventType.gemTrail,
    runes: EventType.runePicks,
  })) {
    await openInHub(game, clientType)
    await station(name, 'ViewActivityMakeMoney')
  }
}) satisfies Tour
