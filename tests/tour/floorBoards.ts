import { EventType } from '@/modules/activitys/EventType'
import { SHELL } from '../../content/events/train'
import { item } from '../../content/rows'
import { countOf, take } from '../../server/bag'
import { openInHub } from '../play/eventLife'
import { takeRewards, tap } from '../play/steps'
import type { Tour } from '../play/Tour'

export default (async (game, station) => {
  await openInHub(game, EventType.luckyStar)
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
  await tap(game, 'btn_sure', 'ViewActivity > btn_close')
  await game.wait(1000)
  await tap(game, 'entrance_train')
  await station('train', 'ViewTrainMain')
  await tap(game, 'btn_oneKey', 'btn_ensure')
  await station('shots', undefined, 700)
  await takeRewards(game)
  await tap(game, 'btn_sure')
  const { role } = game.onServer
  take(role, [item(SHELL, countOf(role, SHELL))])
  await station('no shells', 'ViewTrainMain')
  await tap(game, 'ViewTrainMain > btn_close')

  await tap(game, 'entrance_anniversary', 'entry_annBlindBox')
  await station('boxes', 'ViewActivityBlindBox')
  await game.tap('btn_oneKey')
  await station('unboxing', undefined, 1500)
  await takeRewards(game)
  await station('figure', 'ViewFigureGetPage')
  await tap(game, 'btn_teach')
  await station('course', 'ViewBlindBoxCourse')
  await tap(game, 'ViewBlindBoxCourse > btn_close', 'ViewFigureGetPage > btn_close', 'ViewAlert > btn_ensure')
  await station('next shelf', 'ViewActivityBlindBox')
  await tap(game, 'ViewActivityBlindBox > btn_close', 'ViewAnniversaryCelebration > btn_close')
  await game.wait(1000)
  await openInHub(game, EventType.blindBoxPacks)
  await station('boxes in the hub', 'ViewBlindBoxInner')
  await tap(game, 'btn_loader_add')
  await station('box packs', 'btn_boxes')
}) satisfies Tour
