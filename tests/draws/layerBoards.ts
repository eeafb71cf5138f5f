/*
 * Describes three boards for the draw tests that cost one coin a draw and are drawn from by
 * tapping `cell_2`.
 */
import { EventType } from '@/modules/activitys/EventType'
import { LUCKY_COIN } from '../../content/events/luckyStar'
import { SHELL } from '../../content/events/train'
import type { DrawBoard } from '../play/drawBoard'

/**
 * Spread first into each entry, so what a board states itself wins: the blind box replaces
 * `multiple` by a single tap, without an alert to confirm.
 */
const board = {
  price: 1,
  single: 'cell_2',
  multiple: ['btn_oneKey', 'ViewAlert > btn_ensure'],
  // Where a free one waits.
  lacking: 'ViewActivityLuckyStarRecharge',
}

export default [
  {
    ...board,
    clientType: EventType.luckyStar,
    page: 'ViewActivityLuckyStarHall',
    coin: LUCKY_COIN,
    async prepare(game) {
      await game.tap('btn_star')
      await game.see('btn_oneKey')
    },
  },
  { ...board, clientType: EventType.train, way: ['entrance_train'], page: 'ViewTrainMain', coin: SHELL },
  {
    ...board,
    clientType: EventType.blindBox,
    way: ['entrance_anniversary', 'entry_annBlindBox'],
    page: 'ViewActivityBlindBox',
    coin: 14,
    multiple: ['btn_oneKey'],
  },
] satisfies DrawBoard[]
