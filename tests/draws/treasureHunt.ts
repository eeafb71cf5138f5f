/*
 * Describes one board for the draw tests, with its own entrance, one button for a single draw and
 * another for several.
 */
import { EventType } from '@/modules/activitys/EventType'
import { COMPASS } from '../../content/events/treasureHunt'
import type { DrawBoard } from '../play/drawBoard'

export default [
  {
    clientType: EventType.treasureHunt,
    way: ['entrance_treasureBingo'],
    page: 'ViewTreasureHuntMain',
    coin: COMPASS,
    price: 1,
    single: 'btn_once',
    multiple: ['btn_several'],
    // Where free ones wait.
    lacking: 'list_task',
  },
] satisfies DrawBoard[]
