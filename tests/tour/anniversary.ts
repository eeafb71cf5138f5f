/*
 * Walks through the old-friends event, the anniversary pages and four seasonal passes, taking a
 * picture at each stop. It plays the client by taps and changes the server role directly where a
 * page needs something to have happened. Panels stack up, so each part closes what it opened
 * before the next entrance is tapped.
 */
import { EventType } from '@/modules/activitys/EventType'
import { did } from '../../server/deeds'
import { dice } from '../../server/dice'
import { startEvent } from '../../server/events/course'
import { beginReturn } from '../../server/messages/oldFriends'
import { pay, takeRewards, tap } from '../play/steps'
import type { Tour } from '../play/Tour'

export default (async (game, station) => {
  const { role } = game.onServer
  // Each tab is pictured under page and tab name, for example `friends-invite`.
  const tabs = async (page: string, ...names: string[]): Promise<void> => {
    for (const name of names) {
      await tap(game, `tab_${name}`)
      await station(`${page}-${name}`, `tab_${name}`)
    }
  }

  await tap(game, 'entrance_oldFriends')
  await tabs('friends', 'invite', 'invited', 'activity')
  // The return begins only after the first three tabs are pictured, because `bind` and the tabs
  // after it are awaited as its result.
  beginReturn(role)
  did(role, 'fought', { fightType: 1 })
  await game.see('tab_bind')
  await tabs('friends', 'bind', 'sign', 'gift', 'cards')
  await tap(game, 'ViewFriendsActivityMain > btn_close')

  await tap(game, 'entrance_anniversaryGift')
  await station('birthday', 'ViewCelebrationNewMain')
  await tap(game, 'ViewCelebrationNewMain > btn_close', 'entrance_anniversary')
  await station('anniversary', 'ViewAnniversaryCelebration')
  await tap(game, 'entry_annPass')
  await game.wait(3200)
  await tabs('pass', 'levels', 'tasks', 'lottery')
  // Seeding just before the draw makes its outcome the same on every run, so the picture can be
  // compared.
  dice.seed(1)
  await tap(game, 'btn_play')
  await station('pass-light', 'btn_play')
  await takeRewards(game)
  await tap(game, 'btn_unlock')
  await station('pass-offer', 'ViewActivityWinterRecharge')
  await pay(game, 'btn_unlock_award')
  await station('token', 'ViewActivityWinterMain')
  await tap(
    game,
    'ViewActivityWinterMain > btn_close',
    'entry_annBlindBox',
    'ViewActivityBlindBox > btn_elf_shop',
  )
  await station('elf-shop', 'ViewElfShop')
  await tap(game, 'btn_levels')
  await station('elf-levels', 'ViewElfShopHelp')
  await tap(game, 'ViewElfShopHelp > btn_close', 'ite_top_reward')
  await game.wait(1000)
  await station('elf-buy', 'ViewElfShop')
  // The shop has two views: `ViewElfShop`, opened from the blind box, and `ViewActivityElfShop`,
  // opened from the anniversary page. The first and the blind box must be closed to reach the
  // second button.
  await tap(game, 'btn_close', 'ViewElfShop > btn_close', 'ViewActivityBlindBox > btn_close', 'btn_elf_shop')
  await station('elf-inner', 'ViewActivityElfShop')
  await tap(game, 'ViewActivityElfShop > btn_close', 'ViewAnniversaryCelebration > btn_close')
  for (const [season, clientType] of [
    ['spring', EventType.springPass],
    ['summer', EventType.summerPass],
    ['autumn', EventType.autumnPass],
    ['lantern', EventType.lanternPass],
  ] as const) {
    // The event has to be running before its entrance is tapped. All four passes open the same
    // main view, so it is closed before the next one starts.
    startEvent(role, clientType)
    await tap(game, `entrance_${season}Pass`)
    await station(`${season} pass`, 'tab_levels')
    await tap(game, 'ViewActivityWinterMain > btn_close')
  }
}) satisfies Tour
