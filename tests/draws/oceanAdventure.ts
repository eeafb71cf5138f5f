/*
 * Describes one board for the draw tests, whose `prepare` picks the first choice of a wish before
 * any draw; having no `multiple`, it skips that test.
 */
import { EventType } from '@/modules/activitys/EventType'
import { SEASHELL } from '../../content/events/oceanAdventure'
import type { DrawBoard } from '../play/drawBoard'
import { tap } from '../play/steps'

export default [
  {
    clientType: EventType.oceanAdventure,
    page: 'ViewOceanAdventureMain',
    coin: SEASHELL,
    price: 1,
    prepare: game => tap(game, 'btn_wish', 'btn_choose#0'),
    single: 'btn_draw',
    // Where free ones wait.
    lacking: 'ViewActivityLuckyStarRecharge',
  },
] satisfies DrawBoard[]
