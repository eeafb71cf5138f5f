import { skipCompetitions } from '../../server/messages/competitions'
import type { Tour } from '../play/Tour'

export default (async (game, station) => {
  skipCompetitions(game.onServer.role)
  await game.tap('entrance_ranks')
  await station('hall', 'list_player')
  await game.tap('tab_battle')
  await station('trophies', 'item_me')
  await game.tap('tab_cooperation')
  await station('waves', 'item_me')
}) satisfies Tour
