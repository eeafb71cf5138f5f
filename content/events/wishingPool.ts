import { EventType, partType } from '../../src/modules/activitys/EventType'
import { firstDays, inTurn } from '../calendar'
import { type Activity, type GameEvent, type Gear, newStartNextTime } from '../gameEvent'
import { diamonds } from '../prizes'
import { item } from '../rows'

export const WISHING_COIN = 654003
export const WISHING_POOLS = { newcomers: 854800, usual: 854820 }

export const coins = (count: number) => item(WISHING_COIN, count)

const packs: readonly Omit<Gear, 'id'>[] = [
  // With three wins a day, it brings whoever comes daily through two rounds.
  { name: 'event_pack_free', prize: [coins(3)] },
  { name: 'event_pack_small', money: 600, times: 3, prize: [coins(6), diamonds(30)] },
  { name: 'event_pack_middle', money: 1800, times: 2, prize: [coins(20), diamonds(90)] },
  { name: 'event_pack_large', money: 6800, prize: [coins(80), diamonds(340)] },
]

/** A pool, the shelf that sells its coins, and each pack on it as an activity of its own. */
function pool(event: Omit<GameEvent, 'kind'>, shelf: number): GameEvent {
  const onShelf = packs.map((pack, at): Activity => {
    const id = event.id + 2 + at
    return {
      id,
      kind: 'RECHARGE',
      clientType: partType(shelf, at + 1),
      daily: true,
      gears: [{ id, ...pack }],
    }
  })
  return {
    ...event,
    kind: 'WISHINGPOOL',
    perWin: { prize: [coins(1)], times: 3 },
    parts: [{ id: event.id + 1, kind: 'EMPTY', clientType: shelf }, ...onShelf],
  }
}

const help = ['fountain', 'wish_pool_help'] as const

export default [
  pool(
    {
      id: WISHING_POOLS.newcomers,
      clientType: EventType.firstWishes,
      when: firstDays(7, 4),
      // It comes once in a role's life.
      rules: [help, ['alarm-clock', 'first_wishes_rule_end']],
      hub: { icon: 'shooting-star', order: 32 },
    },
    EventType.firstWishPacks,
  ),
  pool(
    {
      id: WISHING_POOLS.usual,
      clientType: EventType.wishingPool,
      when: inTurn('hub'),
      rules: [help, newStartNextTime],
      summonerLv: 9,
      hub: { icon: 'fountain', order: 33 },
      veteran: [coins(15)],
    },
    EventType.wishPacks,
  ),
] satisfies GameEvent[]
