import { LUCKY_COIN } from '../../content/events/luckyStar'
import { SHELL } from '../../content/events/train'
import type { DrawBoard } from '../play/drawBoard'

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
    clientType: 10052,
    page: 'ViewActivityLuckyStarHall',
    coin: LUCKY_COIN,
    async prepare(game) {
      await game.tap('btn_star')
      await game.see('btn_oneKey')
    },
  },
  { ...board, clientType: 1040501, way: ['entrance_train'], page: 'ViewTrainMain', coin: SHELL },
  {
    ...board,
    clientType: 10140,
    way: ['entrance_anniversary', 'entry_annBlindBox'],
    page: 'ViewActivityBlindBox',
    coin: 14,
    multiple: ['btn_oneKey'],
  },
] satisfies DrawBoard[]
