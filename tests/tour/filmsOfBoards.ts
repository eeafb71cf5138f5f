import { EventType } from '@/modules/activitys/EventType'
import { endEvent, startEvent } from '../../server/events/course'
import { openInHub } from '../play/eventLife'
import { film } from '../play/film'
import { takeRewards, tap } from '../play/steps'
import type { Tour } from '../play/Tour'

// The shows of the draw boards, five pictures each.

export default (async (game, station) => {
  const { role } = game.onServer
  const strip = (name: string, start: string, ...moments: number[]) =>
    film(game, station, name, start, moments)
  endEvent(role)
  for (const clientType of [
    EventType.luckyStar,
    EventType.turntable,
    EventType.oceanAdventure,
    EventType.train,
    EventType.treasureHunt,
    EventType.blindBox,
  ])
    startEvent(role, clientType)

  await openInHub(game, EventType.luckyStar)
  await strip('shuffle', 'btn_star', 200, 500, 900, 1200, 1600)
  await game.see('btn_oneKey')
  await tap(game, 'btn_oneKey')
  await strip('stars', 'btn_ensure', 300, 900, 1600, 2400, 3200)
  await takeRewards(game)
  await tap(game, 'btn_sure')

  await openInHub(game, EventType.turntable)
  await strip('wheel', 'btn_ten', 300, 1500, 2600, 3400, 4200)
  await takeRewards(game)

  await openInHub(game, EventType.oceanAdventure)
  await tap(game, 'btn_wish', 'btn_choose#0')
  await strip('ocean', 'btn_draw', 200, 500, 1200, 1700, 2000)
  await takeRewards(game)

  await tap(game, 'ViewActivity > btn_close', 'entrance_train', 'btn_oneKey')
  await strip('train', 'btn_ensure', 200, 450, 900, 1700, 2800)
  await takeRewards(game)

  await tap(game, 'btn_sure', 'ViewTrainMain > btn_close', 'entrance_treasureBingo')
  await strip('hunt', 'btn_several', 300, 800, 1400, 2000, 2600)
  await takeRewards(game)

  await tap(game, 'ViewTreasureHuntMain > btn_close', 'entrance_anniversary', 'entry_annBlindBox')
  await strip('boxes', 'btn_oneKey', 250, 700, 1200, 1800, 2500)
}) satisfies Tour
