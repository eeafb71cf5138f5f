import { EventType } from '@/modules/activitys/EventType'
import { DAY_SECONDS } from '@/utils/localDay'
import { balls } from '../../content/events/bingo'
import { give } from '../../server/bag'
import { did } from '../../server/deeds'
import { dice } from '../../server/dice'
import { endEvent, startEvent } from '../../server/events/course'
import { openInHub } from '../play/eventLife'
import { film } from '../play/film'
import { buyOneYuanOffer } from '../play/oneYuan'
import { takeRewards, tap } from '../play/steps'
import type { Tour } from '../play/Tour'

// The shows of vault, pool, jigsaw, captain, raffle and bingo, five pictures each.

export default (async (game, station) => {
  const { role } = game.onServer
  const strip = (name: string, start: string, ...moments: number[]) =>
    film(game, station, name, start, moments)
  const confirm = 'ViewOpenCompensateRewardInfo > btn_confirm'
  endEvent(role)
  for (const clientType of [
    EventType.braveTreasure,
    EventType.wishingPool,
    EventType.jigsaw,
    EventType.captainTreasure,
    EventType.bingo,
  ])
    startEvent(role, clientType)
  startEvent(role, EventType.luckRaffle, { inSeconds: -DAY_SECONDS })
  did(role, 'fought', { fightType: 1, count: 3 })
  // Every draw is a grand prize, and bingo's cells come row by row.
  dice.next = () => 0

  await openInHub(game, EventType.braveTreasure)
  await strip('vault', 'btn_ten', 600, 1900, 2400, 3600, 6600)
  await takeRewards(game)

  await openInHub(game, EventType.wishingPool)
  await tap(game, 'hero_card', 'choice_105', 'btn_conform')
  await game.seeNo('hero_card > img_ask')
  await strip('pool', 'btn_gowish', 150, 400, 700, 950, 1200)
  await takeRewards(game)

  await openInHub(game, EventType.jigsaw)
  await tap(game, 'piece_854511')
  await game.wait(2000)
  await strip('jigsaw', confirm, 150, 300, 450, 650, 900)

  await openInHub(game, EventType.captainTreasure)
  await strip('captain', 'btn_open', 200, 500, 800, 1100, 1400)
  await takeRewards(game)

  buyOneYuanOffer(role)
  await tap(game, 'ViewActivity > btn_close', 'entrance_luckRaffle')
  await strip('raffle', 'btn_sign', 300, 1500, 2800, 3800, 4400)
  await takeRewards(game)

  await tap(game, 'ViewActivityLuckRaffle > btn_close', 'entrance_bingo')
  await game.seeNo('ViewCaptainTreasurePopup')
  await strip('bingo', 'btn_draw', 150, 500, 1050, 1200, 1400)
  await takeRewards(game)
  give(role, [balls(20)])
  await tap(game, 'item_skip')
  for (let cell = 2; cell <= 15; cell++) {
    await tap(game, 'btn_draw')
    if (cell === 5) {
      await game.wait(2000)
      await strip('line', confirm, 100, 250, 400, 600, 900)
    } else await takeRewards(game)
    if (cell % 5 === 0) await game.wait(3000)
  }
  await tap(game, 'btn_refresh', 'btn_ensure')
  await game.wait(2000)
  await strip('new card', confirm, 400, 800, 1200, 1600, 2200)
  Reflect.deleteProperty(dice, 'next')
}) satisfies Tour
