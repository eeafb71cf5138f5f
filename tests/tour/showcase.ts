import { EventType } from '@/modules/activitys/EventType'
import { Duelist } from '../play/Duelist'
import { openInHub } from '../play/eventLife'
import { tap } from '../play/steps'
import type { Tour } from '../play/Tour'

/** Half of the pictures at the top of the README. The others are "story 3" of `tutorial.ts` and "skin" of `skinDraw.ts`. */
export default (async (game, station) => {
  await openInHub(game, EventType.turntable)
  await station('event', 'ViewActivityLuckyTurnTable')
  await tap(game, 'ViewActivity > btn_close')
  const duelist = new Duelist(game)
  await duelist.findBattle()
  await duelist.play(50_000)
  await station('battle', undefined, 1500)
}) satisfies Tour
