import { did } from '../../server/deeds'
import { endEvent, startEvent } from '../../server/events/course'
import { openInHub, takeRewards, tap } from '../play/eventLife'
import type { Tour } from '../play/Tour'
import { visitsOf } from '../play/visits'

export default (async (game, station) => {
  const { role } = game.onServer
  const { glance } = visitsOf(game, station)
  endEvent(role)
  for (const clientType of [10801, 10028, 15401, 15402, 15403]) startEvent(role, clientType)
  did(role, 'won', { fightType: 1, count: 2 })
  did(role, 'fought', { fightType: 1, count: 3 })

  await openInHub(game, 10801)
  await station('vault', 'ViewActivityBraveTreasure')
  await game.tap('btn_ten')
  await game.wait(1000)
  await station('vault-light', undefined, 0)
  await game.wait(1500)
  await station('vault-stop', undefined, 0)
  await takeRewards(game)
  await glance('btn_preview', 'vault-odds', 'ViewActivityBraveTreasureHelp')
  await glance('btn_shop', 'vault-shop', 'ViewActivityBraveTreasureShop')

  await openInHub(game, 10028)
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

  await openInHub(game, 15401)
  await tap(game, 'piece_854511')
  await takeRewards(game)
  await station('jigsaw', 'ViewActivityLegendaryJigsaw')
  await openInHub(game, 15402)
  await station('christmas', 'ViewChristmas')
  await openInHub(game, 15403)
  await station('captain', 'ViewCaptainTreasure')
  await openInHub(game, 10801)
  await tap(game, 'btn_shop', 'gear_854101 > btn_buy', 'btn_ensure')
  await takeRewards(game)
  await station('captain-nearer', 'ViewCaptainTreasurePopup', 0)
}) satisfies Tour
