/*
 * Describes five boards for the draw tests, three paid with a coin of their event and two with
 * diamonds, at 10 and 30 a draw. For these two the test of a lacking coin opens with 9 and 29.
 */
import { EventType } from '@/modules/activitys/EventType'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { DAY_SECONDS } from '@/utils/localDay'
import { BINGO_BALL } from '../../content/events/bingo'
import { VAULT_TICKET } from '../../content/events/braveTreasure'
import { WISHING_COIN } from '../../content/events/wishingPool'
import { startEvent } from '../../server/events/course'
import type { DrawBoard } from '../play/drawBoard'
import { buyOneYuanOffer } from '../play/oneYuan'
import { tap } from '../play/steps'

/** A veteran who lacks diamonds is led to those that wait on the season's road. */
const DIAMONDS_WAIT = 'ViewSeasonMain'

export default [
  {
    clientType: EventType.braveTreasure,
    page: 'ViewActivityBraveTreasure',
    coin: VAULT_TICKET,
    price: 1,
    single: 'btn_once',
    multiple: ['btn_ten'],
    lacking: 'ViewAlert',
  },
  {
    clientType: EventType.bingo,
    way: ['entrance_bingo'],
    page: 'ViewBingoMain',
    coin: BINGO_BALL,
    price: 1,
    single: 'btn_draw',
    // Where a free one waits.
    lacking: 'list_shop',
  },
  {
    clientType: EventType.wishingPool,
    page: 'ViewActivityWishingPoolHall',
    coin: WISHING_COIN,
    price: 1,
    // Runs once the page is open, so a hero is chosen and confirmed before a test taps
    // `btn_gowish`.
    prepare: game => tap(game, 'hero_card', 'choice_105', 'btn_conform'),
    single: 'btn_gowish',
  },
  {
    clientType: EventType.luckRaffle,
    way: ['entrance_luckRaffle'],
    page: 'ViewActivityLuckRaffle',
    coin: ItemId.diamond,
    price: 10,
    // Only draws that were missed are paid for.
    arrange(role) {
      buyOneYuanOffer(role)
      // Replaces the start that `open` has just made. The negative offset puts the beginning a
      // full day back, so a day's draw has already been missed and can be paid for.
      startEvent(role, EventType.luckRaffle, { inSeconds: -DAY_SECONDS })
    },
    single: 'btn_sign',
    lacking: DIAMONDS_WAIT,
  },
  {
    clientType: EventType.captainTreasure,
    page: 'ViewCaptainTreasure',
    coin: ItemId.diamond,
    price: 30,
    single: 'btn_open',
    lacking: DIAMONDS_WAIT,
  },
] satisfies DrawBoard[]
