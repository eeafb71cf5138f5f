import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { setAttribute } from '../../server/attributes'
import { worldOf } from '../../server/roles'
import type { Tour } from '../play/Tour'

export const fromTheStart = true
export const host = 'weChat'

export default (async (game, station) => {
  await game.tap('btn_create')
  await game.reachHome()
  const { role } = game.onServer
  const comeHome = async () => {
    await game.tap('btn_heros')
    await game.seeNo('btn_season')
    await game.tap('btn_pvp')
  }

  await game.tap('btn_setting')
  await station('menu', 'btn_official_accounts')
  await game.tap('btn_official_accounts')
  await station('official', 'ViewWechatOfficial')
  await game.tap('ViewWechatOfficial > btn_close')
  await game.seeNo('ViewWechatOfficial')

  // A month has passed for the zone, and a night for the role. A season is known by its end, so the new one needs another.
  ;(worldOf(role).kept['shared seasons'] as { firstDay: number }).firstDay -= 30
  role.kept.calendar = { day: 0, week: 0 }
  await game.tap('btn_setting')
  await game.tap('btn_log')
  await game.tap('ViewUpdateLog > btn_close')
  await game.seeNo('ViewUpdateLog')
  for (const score of [290, 320]) setAttribute(role, Attr.ROLE_ATTR_SCORE, score)
  await comeHome()
  await station('grade', 'ViewStatueChange')
  await game.tap('ViewStatueChange > btn_close')
  await station('season', 'ViewSeasonInfo')
}) satisfies Tour
