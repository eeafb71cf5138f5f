/*
 * Plays four mini games from their list, each opened by its translated name. The tower is climbed
 * by blind taps, while the eliminate game is played by reckoning on a board of its own that
 * follows the page's moves. Each game has to be left before the next is opened.
 */
import { Board } from '@/modules/miniGame/eliminate/Board'
import { MiniGameEliminateLevelData } from '@/staticdata/minigames'
import { rowsOf } from '../../server/tables'
import { bestSwap, settle } from '../play/eliminate'
import { film } from '../play/film'
import type { Tour } from '../play/Tour'

export default (async (game, station) => {
  const open = async (name: 'climbTheTower' | 'eliminate' | 'supperzzle' | 'roll') => {
    await game.wait(400)
    await game.tap(game.word(`miniGame_${name}`))
  }
  await game.tap('entrance_miniGames')
  await station('list', 'list_game')
  await open('climbTheTower')
  await station('tower', 'item_hero')
  // Up to three rounds of three floors make nine taps at most. The end is checked before each tap
  // too, because it can come between two floors.
  for (let round = 0; round < 3 && !(await game.sees('ViewMiniGameEnd')); round++)
    for (const floor of [1, 2, 3]) {
      if (!(await game.sees('ViewMiniGameEnd'))) await game.tap(`item_tower_right > floor${floor}`)
      await game.wait(1700)
    }
  await station('end', 'ViewMiniGameEnd')
  await game.tap('btn_back')
  await station('levels', 'list_level')
  await game.tap('btn_close')
  await open('supperzzle')
  await game.tap('ItemSupperzzleHero#2')
  await station('pairs')
  await game.tap('btn_close')
  await open('eliminate')
  await game.see('item7')
  await game.wait(500)
  await game.tap('item7')
  await station('eliminate')
  // Swaps take two taps each; this second tap on item7 keeps the count even before the first of
  // them.
  await game.tap('item7')
  const board = new Board(rowsOf(MiniGameEliminateLevelData)[0])
  // Stops with one step left, which is kept for the film. Only settle carries the swap over to
  // this board, so without it the next taps would be reckoned from old places.
  for (; board.m_step > 1; await game.wait(6000)) {
    const swap = bestSwap(board)
    for (const place of swap) await game.tap(`item${place}`)
    settle(board, swap)
  }
  const [one, other] = bestSwap(board)
  await game.tap(`item${one}`)
  // The second tap of the swap starts the film, so the times count from the move itself.
  await film(game, station, 'last swap', `item${other}`, [700, 1600, 3400, 3700, 4000, 4300])
  await game.tap('btn_back')
  await game.tap('btn_close')
  await open('roll')
  await station('heroes', 'ViewGameRollChoose')
  await game.tap('btn_fight')
  await game.until('kills', async () => await game.sees('ItemMonster#1'))
  await station('roll')
}) satisfies Tour
