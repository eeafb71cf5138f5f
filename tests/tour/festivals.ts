import { EventType } from '@/modules/activitys/EventType'
import { startEvent } from '../../server/events/course'
import { openInHub } from '../play/eventLife'
import { takeRewards, tap } from '../play/steps'
import type { Tour } from '../play/Tour'
import { endBattle } from '../play/verdict'

export default (async (game, station) => {
  await game.until('the festival', async () => {
    // The button may have drifted on before the finger comes down.
    if (await game.sees('drifting_2')) await tap(game, 'drifting_2')
    return game.sees('ViewQixiFestival')
  })
  for (let feather = 0; feather < 8; feather++) await tap(game, 'btn_setUp')
  for (const tab of ['shop', 'gifts', 'bridge']) {
    await tap(game, `tab_${tab}`)
    await station(tab, 'ViewQixiFestival')
  }
  await tap(game, 'btn_task')
  await station('qixi-tasks', 'ViewFestivalTask')
  await tap(game, 'ViewFestivalTask > btn_close', 'btn_award_show')
  await station('qixi-prizes', 'ViewQiXiAwardPreView')
  await tap(game, 'btn_confirm', 'ViewQixiFestival > btn_close')

  startEvent(game.onServer.role, EventType.benediction)
  await openInHub(game, EventType.benediction)
  await station('three gods', 'ViewActivityBeless')
  await tap(game, 'item_god_1')
  await takeRewards(game)
  await game.wait(1000)
  await station('gods', 'ViewActivityBeless')
  await tap(game, 'ViewActivity > btn_close')

  startEvent(game.onServer.role, EventType.weekParty)
  await endBattle(game, { won: false, damage: [[900, 100], [500]] })
  await station('lost at a party', 'item_consolation', 2500)
}) satisfies Tour
