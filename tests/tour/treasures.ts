import { EventType } from '@/modules/activitys/EventType'
import { did } from '../../server/deeds'
import { endEvent, startEvent } from '../../server/events/course'
import { openInHub } from '../play/eventLife'
import { panelSteps } from '../play/panelSteps'
import { takeRewards, tap } from '../play/steps'
import type { Tour } from '../play/Tour'

export default (async (game, station) => {
  const { role } = game.onServer
  const { glance } = panelSteps(game, station)
  endEvent(role)
  for (const clientType of [
    EventType.braveTreasure,
    EventType.wishingPool,
    EventType.jigsaw,
    EventType.christmas,
    EventType.captainTreasure,
  ])
    startEvent(role, clientType)
  did(role, 'won', { fightType: 1, count: 2 })
  did(role, 'fought', { fightType: 1, count: 3 })

  await openInHub(game, EventType.braveTreasure)
  await station('vault', 'ViewActivityBraveTreasure')
  await game.tap('btn_ten')
  await game.wait(1000)
  await station('vault-light', undefined, 0)
  await game.wait(1500)
  await station('vault-stop', undefined, 0)
  await takeRewards(game)
  await glance('btn_preview', 'vault-odds', 'ViewActivityBraveTreasureHelp')
  await glance('btn_shop', 'vault-shop', 'ViewActivityBraveTreasureShop')

  await openInHub(game, EventType.wishingPool)
  await station('pool', 'ViewActivityWishingPoolHall')
  await tap(game, 'hero_card', 'choice_105')
  await station('pool-choice', 'ViewActivityWishingPoolChoice')
  await tap(game, 'btn_conform')
  await game.seeNo('hero_card > img_ask')
  await game.tap('btn_gowish')
  await game.wait(900)
  await station('pool-wish', undefined, 0)
  await takeRewards(game)
  await glance('btn_reward', 'pool-rounds', 'ViewActivityWishingPoolReward')
  await glance('btn_packs', 'pool-packs', 'ViewActivityWishingPoolRecharge')

  await openInHub(game, EventType.jigsaw)
  await tap(game, 'piece_854511')
  await takeRewards(game)
  await station('jigsaw', 'ViewActivityLegendaryJigsaw')
  await openInHub(game, EventType.christmas)
  await station('christmas', 'ViewChristmas')
  await openInHub(game, EventType.captainTreasure)
  await station('captain', 'ViewCaptainTreasure')
  await openInHub(game, EventType.braveTreasure)
  await tap(game, 'btn_shop', 'gear_854101 > btn_buy', 'btn_ensure')
  await takeRewards(game)
  await station('captain-nearer', 'ViewCaptainTreasurePopup', 0)
}) satisfies Tour
