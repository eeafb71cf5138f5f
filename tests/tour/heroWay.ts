import type { Tour } from '../play/Tour'

export default (async (game, station) => {
  await game.tap('entrance_heroWay')
  await station('first day', 'ViewHeroWay')
}) satisfies Tour
