import type { Tour } from '../play/Tour'

export default (async (game, station) => {
  await game.tap('entrance_tasks')
  await station('daily', 'list_task')
  for (let swipe = 0; swipe < 4; swipe++) await game.scroll('list_task', 400)
  await station('videos', 'list_step', 2000)
  await game.tap('btn_refresh#2')
  await station('swap', 'ViewAdRefreshTask')
  await game.tap('ViewAdRefreshTask > btn_close')
  await game.seeNo('ViewAdRefreshTask')
  await game.tap('tab_achievements')
  await station('achievements', 'list_achievement')
  await game.tap('btn_look')
  await station('points', 'list_phase')
}) satisfies Tour
