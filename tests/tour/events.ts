import { EventType } from '@/modules/activitys/EventType'
import { openInHub } from '../play/eventLife'
import { tap } from '../play/steps'
import type { Tour } from '../play/Tour'

export default (async (game, station) => {
  await openInHub(game, EventType.rookiePacks)
  await station('rookie', 'ViewActivityNoviceToPup')
  await openInHub(game, EventType.lineUpPacks)
  await station('decks', 'gear_812021')
  await tap(game, 'btn_info')
  await station('deck', 'ViewActivityNoviceToPupInfo')
  await tap(game, 'ViewActivityNoviceToPupInfo > btn_close')
  await openInHub(game, EventType.starMarket)
  await station('market', 'ViewCommonConvert')
  await tap(game, 'btn_help')
  await station('rules', 'ViewAcitivityCommonInfo')
  await tap(game, 'btn_confrim')
  await tap(game, 'good_2 > btn_cost')
  await station('trade', 'btn_type')
  await tap(game, 'btn_close')
  await openInHub(game, EventType.shellMarket)
  await station('shells', 'ViewCommonConvert')
  await openInHub(game, EventType.harvestMarket)
  await station('harvest', 'ViewCommonConvert')
  await tap(game, 'good_1')
  await station('crate', 'ViewRandomChestInfo')
  await tap(game, 'ViewRandomChestInfo > btn_close')
  await openInHub(game, EventType.songOfSun)
  await station('sun', 'ViewSongOfSun')
}) satisfies Tour
