import type { Tour } from '../play/Tour'

export default (async (game, station) => {
  const close = async (view: string) => {
    await game.tap(`${view} > btn_close`)
    await game.seeNo(view)
  }
  await game.tap('btn_team')
  await station('patrol', 'ViewPatrolMain')
  await game.tap('ViewPatrolMain > btn_rank')
  await station('charm', 'list > txt_name')
  await close('ViewRoleClosetRank')
  await game.tap('ViewPatrolMain > btn_info_2')
  await station('box', 'ViewChestInfo')
  await close('ViewChestInfo')
  await game.tap('item_patrol')
  await station('finds', 'ViewPatrolReward')
  await close('ViewPatrolReward')
  await game.tap('btn_buy_vip')
  await station('pass', 'ViewRoundsVipBuy')
  await close('ViewRoundsVipBuy')
  await game.tap('btn_farm')
  await game.tap('btn_land#4')
  await station('lease', 'ViewFarmLease')
  await close('ViewFarmLease')
  for (const crop of [1, 3]) {
    await game.tap(`btn_land#${crop}`)
    await station('crops', 'list_crop')
    await game.tap(`btn_plant#${crop}`)
    await game.seeNo('list_crop')
  }
  await game.tap('btn_free')
  await station('speed up', 'ViewFarmSpeedUp')
  await close('ViewFarmSpeedUp')
  await game.tap('btn_land#1')
  await game.tap('btn_speedup')
  await game.see('btn_cost')
  await game.wait(600)
  await game.tap('btn_cost')
  await station('farm', 'btn_reward')
  await game.tap('btn_reward')
  await station('harvest', 'ViewFarmRewardGet')
}) satisfies Tour
