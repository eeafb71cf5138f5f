/*
 * Describes one board for the draw tests; it names no `way`, so it is reached through the
 * activities entrance.
 */
import { EventType } from '@/modules/activitys/EventType'
import { WHEEL_COIN } from '../../content/events/turntable'
import type { DrawBoard } from '../play/drawBoard'

export default [
  {
    clientType: EventType.turntable,
    page: 'ViewActivityLuckyTurnTable',
    coin: WHEEL_COIN,
    price: 1,
    single: 'btn_once',
    multiple: ['btn_ten'],
    lacking: 'ViewAlert',
  },
] satisfies DrawBoard[]
