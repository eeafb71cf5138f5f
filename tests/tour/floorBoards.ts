import { startEvent } from '../../server/events/course'
import { openInHub, takeRewards, tap } from '../play/eventLife'
import type { Tour } from '../play/Tour'

export default (async (game, station) => {
  await openInHub(game, 10052)
  await station('stars shown', 'btn_star')
  await game.tap('btn_star')
  await station('shuffle', undefined, 950)
  await station('stars hidden', 'btn_oneKey')
  await tap(game, 'btn_detail')
  await station('floors', 'ViewLuckyStarRewardItem')
  await tap(game, 'ViewLuckyStarRewardItem > btn_close', 'box_btn')
  await station('star box', 'ViewChooseBox')
  await tap(game, 'ViewChooseBox > btn_close', 'btn_loader_add')
  await station('packs', 'ViewActivityLuckyStarRecharge')
  await tap(game, 'ViewActivityLuckyStarRecharge > btn_close', 'btn_oneKey')
  await station('open all', 'ViewAlert')
  await game.tap('btn_ensure')
  await station('flipping', undefined, 2200)
  await takeRewards(game)
  await station('next floor', 'ViewLuckyStarTips')
  await tap(game, 'btn_sure', 'ViewActivity > btn_close', 'entrance_train')
  await station('train', 'ViewTrainMain')
  await tap(game, 'btn_oneKey', 'btn_ensure')
  await station('shots', undefined, 700)
  await takeRewards(game)
  await tap(game, 'btn_sure', 'ViewTrainMain > btn_close')

  startEvent(game.onServer.role, 10140)
  await tap(game, 'entrance_anniversary', 'entry_annBlindBox')
  await station('boxes', 'ViewActivityBlindBox')
  await game.tap('btn_oneKey')
  await station('unboxing', undefined, 1500)
  await takeRewards(game)
  await station('figure', 'ViewFigureGetPage')
  await tap(game, 'btn_teach')
  await station('course', 'ViewBlindBoxCourse')
}) satisfies Tour
