import { EventType } from '@/modules/activitys/EventType'
import { openInHub } from '../play/eventLife'
import { tap } from '../play/steps'
import type { Tour } from '../play/Tour'

export default (async (game, station) => {
  await openInHub(game, EventType.cupid)
  await station('growth', 'ViewActivityNewHeroMain')
  await tap(game, 'tab_road')
  await station('road', 'task_list')
  await tap(game, 'btn_top')
  await station('top picks', 'ViewTopHeroRecommend')
  await tap(game, 'ViewTopHeroRecommend > btn_close')
  await openInHub(game, EventType.monkeyKing)
  await tap(game, 'tab_shop')
  await station('shop', 'good_1')
  await openInHub(game, EventType.risingHeroes)
  await station('newcomers', 'btn_receive')
}) satisfies Tour
