/*
 * Pictures the contest's tasks, ranking and prizes, then the lucky-time page. Two fights are
 * recorded before the contest opens, and the lucky box is offered before the activity list is
 * opened to look for it.
 */
import { did } from '../../server/deeds'
import { offerLuckyBox } from '../../server/messages/luckyTime'
import { tap } from '../play/steps'
import type { Tour } from '../play/Tour'

export default (async (game, station) => {
  const { role } = game.onServer
  did(role, 'fought', { fightType: 1, count: 2 })
  await tap(game, 'entrance_expContest')
  await station('tasks', 'list_task')
  await tap(game, 'tab_rank')
  await station('ranking', 'item_me')
  await tap(game, 'btn_rank')
  await station('prizes', 'ViewRankPrizes')
  await tap(game, 'ViewRankPrizes > btn_close', 'ViewPlayerCompletitionMain > btn_close')
  offerLuckyBox(role)
  await tap(game, 'btn_activity')
  await game.see('list_activity')
  await tap(game, 'btn_pvp')
  await station('luckyTime', 'ViewLuckyTime')
}) satisfies Tour
