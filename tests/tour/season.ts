import type { Tour } from '../play/Tour'

export default (async (game, station) => {
  await station('strip', 'btn_season')
  await game.tap('btn_reward')
  await station('road', 'stop_60')
  await game.tap('stop_0 > loader_statue')
  await station('statue', 'ViewStatueInfo')
  await game.tap('ViewStatueInfo > btn_close')
  await game.seeNo('ViewStatueInfo')
  await game.tap('stop_130 > item_prize')
  await station('extra', 'ViewSeasonRewards')
  await game.tap('ViewSeasonRewards > btn_close')
  await game.seeNo('ViewSeasonRewards')
  await game.tap('stop_300 > loader_myth')
  await station('myths', 'ViewCommonShowHeros')
  await game.tap('ViewCommonShowHeros > btn_close')
  // It leads from prize to prize.
  await game.until('where the player stands', async () => {
    if (!(await game.sees('btn_return'))) return true
    await game.taps('btn_return')
  })
  await station('current', 'stop_2300')
  await game.tap('btn_statues')
  await station('statues', 'ViewSeasonOpen')
  await game.tap('ViewSeasonOpen > btn_close')
  await game.seeNo('ViewSeasonOpen')
  await game.tap('btn_challenge')
  await station('challenge', 'list_task')
  for (const tab of ['gifts', 'recharge', 'exchange']) {
    await game.tap(`tab_${tab}`)
    await station(tab)
  }
}) satisfies Tour
