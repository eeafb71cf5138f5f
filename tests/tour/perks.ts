import { EventType } from '@/modules/activitys/EventType'
import { activityredpacket } from '@/modules/protocol/activityredpacket'
import { Packets } from '../../content/events/dailyPerks'
import { did } from '../../server/deeds'
import { tell } from '../../server/roles'
import { openInHub } from '../play/eventLife'
import { tap } from '../play/steps'
import type { Tour } from '../play/Tour'
import { endBattle } from '../play/verdict'

export default (async (game, station) => {
  const { role } = game.onServer
  // As if the packet's wait were over.
  tell(role, activityredpacket.Activity_SyncDayRedPacketData, {
    activityID: Packets.newcomer,
    aggregateTime: 600,
  })
  await station('packet at home', 'drifting_0')
  await tap(game, 'drifting_0')
  await station('packet', 'ViewRedPacket')
  await tap(game, 'ViewRedPacket > btn_close', 'entrance_growthFund')
  await station('level fund', 'ViewGrowUpFundMain')
  await tap(game, `tab_fund_${EventType.coopFund}`)
  await station('co-op fund')
  await tap(game, `tab_fund_${EventType.trialFund}`)
  await station('trial fund')
  await tap(game, 'ViewGrowUpFundMain > btn_close')

  did(role, 'bought', { exchange: 3, count: 13 })
  await tap(game, 'entrance_boxRebate')
  await station('rebate', 'ViewOpenBoxRebate')
  await tap(game, 'ViewOpenBoxRebate > btn_close')

  did(role, 'recharged', { recharge: 852612, count: 1800 })
  did(role, 'openedChest', { item: 0, count: 7 })
  const pages = {
    'daily rebate': EventType.dailyRebate,
    'big rebate': EventType.totalRebate,
    'login fund': EventType.loginFund,
    growth: EventType.growthPacks,
    unboxing: EventType.chestFever,
    pig: EventType.firstPig,
    'task fund': EventType.growthFund,
    'summoner fund': EventType.summonerFund,
  }
  for (const [name, clientType] of Object.entries(pages)) {
    await openInHub(game, clientType)
    await station(name)
  }
  await tap(game, 'ViewActivity > btn_close')
  await endBattle(game, { won: true })
  await game.wait(1500)
  await tap(game, 'btn_ensure')
  await station('pig after a win', 'ViewImpactGoldPig')
}) satisfies Tour
