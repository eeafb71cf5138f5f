import { EventType } from '@/modules/activitys/EventType'
import { Duelist } from '../play/Duelist'
import { openInHub } from '../play/eventLife'
import { tap } from '../play/steps'
import type { Tour } from '../play/Tour'

/** The four pictures at the top of the README. */
export default (async (game, station) => {
  await station('home', undefined, 6000)
  await tap(game, 'btn_heros')
  await station('heroes', 'list_have_hero')
  await tap(game, 'btn_pvp')
  await openInHub(game, EventType.turntable)
  await station('event', 'ViewActivityLuckyTurnTable')
  await tap(game, 'ViewActivity > btn_close')
  const duelist = new Duelist(game)
  await duelist.findBattle()
  await duelist.play(50_000)
  await station('battle', undefined, 1500)
}) satisfies Tour
