import { DAY_SECONDS } from '@/utils/localDay'
import { setAttribute } from '../../server/attributes'
import { now } from '../../server/time'
import { Enum_ROLE_ATTR_VALUES as Attr } from '../../src/modules/protocol/data/enum/role'
import type { Tour } from '../play/Tour'

export const fromTheStart = true

/** How far somebody is who plays eight battles a day. */
const LATER = [
  { day: 3, level: 6, trophies: 480 },
  { day: 5, level: 8, trophies: 780 },
]

/** A role that has just begun, for which little is open; and its first days. */
export default (async (game, station) => {
  await game.logIn()
  await game.reachHome()
  await station('home', 'pvpModerl', 2500)
  await game.tap('pvpModerl')
  await station('versus', 'ViewSelectMatch')
  await game.tap('ViewSelectMatch > btn_close')
  await game.wait(600)
  await game.tap('btn_shop')
  await station('shop', 'ViewMall')
  await game.tap('btn_heros')
  await station('heroes', 'list_have_hero')
  await game.tap('btn_null_union')
  await station('locked', undefined, 300)

  const { role } = game.onServer
  for (const { day, level, trophies } of LATER) {
    role.created = now() - (day - 1) * DAY_SECONDS
    setAttribute(role, Attr.ROLE_ATTR_CREATETIME, role.created)
    setAttribute(role, Attr.ROLE_ATTR_LEVEL, level)
    setAttribute(role, Attr.ROLE_ATTR_SCORE, trophies)
    await game.open()
    await game.see('opening')
    await game.reachHome()
    // On a busy machine greetings come a while after home, and after each other.
    do await game.wait(4000)
    while (await game.closeGreetings())
    await station(`home on day ${day}`, 'pvpModerl', 2000)
    await game.tap('entrance_activities')
    await station(`events on day ${day}`, 'ViewActivity', 2500)
    await game.tap('ViewActivity > btn_close')
  }
  await game.tap('btn_season')
  await game.see('stop_300')
  await game.scroll('list_prize', -400)
  await station('heroes of the next grade', 'stop_300')
}) satisfies Tour
