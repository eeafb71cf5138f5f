import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { setAttribute } from '../../server/attributes'
import { catchUp } from '../../server/days'
import { worldOf } from '../../server/roles'
import type { Tour } from '../play/Tour'

export const fromTheStart = true
export const host = 'weChat'

export default (async (game, station) => {
  await game.tap('btn_create')
  await game.reachHome()
  const { role } = game.onServer
  await game.tap('btn_setting')
  await station('menu', 'btn_official_accounts')
  await game.tap('btn_official_accounts')
  await station('official', 'ViewWechatOfficial')
  await game.tap('ViewWechatOfficial > btn_close')
  await game.seeNo('ViewWechatOfficial')

  // The greetings wait for whoever comes home.
  await game.tap('btn_heros')
  await game.seeNo('btn_season')
  // A month has passed for the zone, and a night for the role. A season is known by its end, so the new one needs another.
  ;(worldOf(role).kept['shared seasons'] as { firstDay: number }).firstDay -= 30
  role.kept.calendar = { day: 0, week: 0 }
  catchUp(role)
  for (const score of [290, 320]) setAttribute(role, Attr.ROLE_ATTR_SCORE, score)
  await game.tap('btn_pvp')
  await station('grade', 'ViewStatueChange')
  await game.tap('ViewStatueChange > btn_close')
  await station('season', 'ViewSeasonInfo')
}) satisfies Tour
