/*
 * Opens the hero way from home, takes a reward from its task list and stops at the reward view.
 */
import type { Tour } from '../play/Tour'

export default (async (game, station) => {
  await game.tap('entrance_heroWay')
  await station('first day', 'ViewHeroWay')
  await game.tap('task_list > btn_receive')
  await station('stars', 'ViewOpenCompensateRewardInfo', 1500)
}) satisfies Tour
