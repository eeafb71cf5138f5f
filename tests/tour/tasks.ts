import type { Tour } from '../play/Tour'

export default (async (game, station) => {
  await game.tap('entrance_tasks')
  await station('daily', 'list_task')
  await game.tap('btn_refresh#0')
  await station('swap', 'ViewAdRefreshTask')
  await game.tap('ViewAdRefreshTask > btn_close')
  await game.seeNo('ViewAdRefreshTask')
  await game.drag([320, 850], [320, 100])
  await station('videos', 'list_step', 1500)
  await game.tap('tab_achievements')
  await station('achievements', 'list_achievement')
  await game.tap('btn_look')
  await station('points', 'list_phase')
}) satisfies Tour
