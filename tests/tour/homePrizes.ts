/*
 * Follows the chests and prizes reachable from home: the waiting line, a timed unlock, the trophy
 * road, ten chests at once, the theme box and the passes. Wins are reported straight to the
 * server, so no battle is played in the page. Each view has to be gone before the next home button
 * is tapped.
 */
import { FightType } from '@/modules/battle/base/fightTypes'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { setAttribute } from '../../server/attributes'
import { battleEnded } from '../../server/battleEnd'
import { now } from '../../server/time'
import type { Tour } from '../play/Tour'

export default (async (game, station) => {
  await station('home', 'slot_1')
  const { role } = game.onServer
  // Set before the wins, so that battleEnded already runs with this attribute in place.
  setAttribute(role, Attr.ROLE_ATTR_PRIVILEGE_LUXURYMONTHCARDTIME, now())
  // Eight won ladder battles go through the server's own battle ending, which fills the chest line
  // shown next.
  for (let won = 0; won < 8; won++)
    battleEnded(role, { fightType: FightType.ladder, isWon: true, hasFought: true })
  await station('waiting line', 'list_wait', 2000)
  await game.tap('slot_2')
  await game.tap('itemHeroList > txt_num#1')
  await station('time chest')
  await game.tap('btn_timeUnlock')
  await game.seeNo('ViewOpenTimeLockBox')
  await game.tap('ButtonHomeRoad')
  await station('trophy road', 'list_achievement')
  await game.tap('item_top#1')
  await station('chest', 'ViewChestInfo')
  await game.tap('ViewChestInfo > btn_close')
  // Two views lie on top of each other here, so the chest's must go before the road's button is
  // tapped.
  await game.seeNo('ViewChestInfo')
  await game.tap('ViewTrophyRoad > btn_close')
  await game.seeNo('ViewTrophyRoad')
  await game.tap('btn_open_ten')
  await station('ten chests', 'ViewOpenSpecialCards > btn_confirm')
  await game.tap('btn_confirm')
  await station('opened', 'ViewOpenChestInfo')
  await game.tap('btn_confirm')
  await station('unlocking')
  await game.tap('ButtonHomeThemeBox')
  await station('theme box', 'list_theme', 4500)
  await game.tap('btn_vip')
  await station('passes', 'free_list')
  await game.tap('free_list > ItemPassPrize#0')
  await station('random chest', 'ViewRandomChestInfo')
}) satisfies Tour
