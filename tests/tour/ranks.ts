import { skipCompetitions } from '../../server/messages/competitions'
import type { Tour } from '../play/Tour'

export default (async (game, station) => {
  skipCompetitions(game.onServer.role)
  // It comes when the race's entrance has gone.
  await game.see('entrance_ranks')
  await game.tap('entrance_ranks')
  await station('hall', 'list_player')
  await game.tap('tab_battle')
  await station('trophies', 'item_me')
  await game.tap('tab_cooperation')
  await station('waves', 'item_me')
}) satisfies Tour
