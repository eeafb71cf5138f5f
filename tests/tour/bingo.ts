/*
 * Starts bingo and the raffle on the server, then draws in each and pictures the boards, tasks,
 * prizes, goods and odds. Rewards pop up after a draw and have to be taken before the panel
 * beneath can be used.
 */
import { EventType } from '@/modules/activitys/EventType'
import { DAY_SECONDS } from '@/utils/localDay'
import { endEvent, startEvent } from '../../server/events/course'
import { buyOneYuanOffer } from '../play/oneYuan'
import { panelSteps } from '../play/panelSteps'
import { takeRewards, tap } from '../play/steps'
import type { Tour } from '../play/Tour'

// The events of luck that have entrances of their own: bingo and the raffle.

export default (async (game, station) => {
  const { role } = game.onServer
  const { glance } = panelSteps(game, station)
  endEvent(role)
  // A negative offset places the start one day back, so both events are already under way.
  // `endEvent` runs before this loop and so cannot end them.
  for (const clientType of [EventType.bingo, EventType.luckRaffle])
    startEvent(role, clientType, { inSeconds: -DAY_SECONDS })
  buyOneYuanOffer(role)

  await tap(game, 'entrance_bingo', 'btn_draw')
  await takeRewards(game)
  await station('bingo', 'ViewBingoMain')
  await glance('btn_get', 'bingo-tasks', 'ViewBingoTask')
  await glance('btn_total_reward', 'bingo-prizes', 'ViewBingoTotalRewardPreview')
  await tap(game, 'btn_exchange')
  await station('bingo-goods')
  await tap(game, 'btn_shop')
  await station('bingo-packs')
  await tap(game, 'ViewBingoMain > btn_close')

  await tap(game, 'entrance_luckRaffle')
  await station('raffle', 'ViewActivityLuckRaffle')
  await tap(game, 'btn_draw')
  // The raffle is caught mid-spin: 2.5 seconds after the draw, with no further wait.
  await game.wait(2500)
  await station('raffle-spin', undefined, 0)
  await takeRewards(game)
  await station('raffle-pause')
  await glance('btn_info', 'raffle-odds', 'ViewActivityLuckRaffleInfo')
}) satisfies Tour
