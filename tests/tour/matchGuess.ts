/*
 * Shows the guessing event at three times of its course by restarting it on the server with an
 * earlier start. The first pass places a stake and looks at the pairs and the shop; the later ones
 * show the finalists and the results. The view is closed before each restart and opened anew after
 * it.
 */
import { EventType } from '@/modules/activitys/EventType'
import { startEvent } from '../../server/events/course'
import { tap } from '../play/steps'
import type { Tour } from '../play/Tour'

export default (async (game, station) => {
  const { role } = game.onServer
  startEvent(role, EventType.matchGuess)
  await tap(game, 'entrance_matchGuess')
  await station('standing', 'list_others')
  await tap(game, 'btn_me')
  await station('no stakes', 'btn_go')
  await tap(game, 'btn_go', 'btn_support#0')
  await station('stake', 'ViewMatchGuessSupport')
  await tap(game, 'ViewMatchGuessSupport > btn_support')
  await station('pairs', 'pair_1')
  await tap(game, 'btn_1')
  await station('final', 'pair_29')
  await tap(game, 'btn_8', 'tab_me')
  await station('mine', 'btn_guess')
  await tap(game, 'tab_shop')
  await station('shop', 'good_1')
  await tap(game, 'ViewActivityMatchGuess > btn_close')
  // Negative seconds put the start in the past: five days are 432,000 s, and the next restart
  // moves it one day further back.
  startEvent(role, EventType.matchGuess, { inSeconds: -5 * 86_400 })
  // In the evening, when guessing is closed, another button stands in the middle.
  await tap(game, 'entrance_matchGuess', 'btn_me', 'tab_guess')
  await station('finalists', 'pair_29')
  await tap(game, 'ViewActivityMatchGuess > btn_close')
  startEvent(role, EventType.matchGuess, { inSeconds: -6 * 86_400 })
  await tap(game, 'entrance_matchGuess')
  await station('results', 'ItemChampion')
  await tap(game, 'btn_check')
  await station('decided', 'pair_29')
}) satisfies Tour
