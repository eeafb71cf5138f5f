import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { MessageManager } from '@/common/net/MessageManager'
import type { Sprite } from '@/engine/Sprite'
import { stage } from '@/engine/Stage'
import type { Controller } from '@/uikit/Controller'
import { RELIC_SHARD } from '../content/equipment'
import { item } from '../content/rows'
import { give } from '../server/bag'
import { circle } from '../server/people'
import { worldOf } from '../server/roles'
import { type NodeGame, openGame } from './play/startGame'

// The commonest taps, on a phone's line: each shows something at once, and an impatient finger pays nothing twice.

const LAG_MS = 500
const AT_ONCE_MS = 100

let game: NodeGame
beforeAll(async () => {
  game = await openGame()
  game.lagMs = LAG_MS
  await game.logInAsVeteran()
  await game.reachHome()
  const { role } = game.onServer
  // Enough for several levels.
  give(role, [item(RELIC_SHARD, 1000)])
  for (const { id } of worldOf(role).residents.slice(20, 23)) circle(role).applications[id] = 1
  await game.closeGreetings()
  await game.wait(4 * LAG_MS)
})
afterAll(() => game.stop())

const WAITS = ['wait_blocker', 'panel_wait']

/** All that shows on a thing, but for numbers, which count by themselves, and signs that the player waits. */
function look(sprite: Sprite = stage): string[] {
  if (!sprite.visible || !sprite.alpha || WAITS.includes(sprite.name)) return []
  const { text = '' } = sprite as { text?: unknown }
  const { url, controllers = [] } = (sprite.owner ?? {}) as { url?: string; controllers?: Controller[] }
  const pages = controllers.map(({ selectedIndex }) => selectedIndex)
  const words = String(text).replace(/\d+/g, '')
  return [
    [sprite.name, words, url, pages, sprite.alpha.toFixed(1)].join('|'),
    ...sprite.drawOrder.flatMap(look),
  ]
}

const differences = (one: readonly string[], other: readonly string[]): string[] => [
  ...other.filter(line => !one.includes(line)),
  ...one.filter(line => !other.includes(line)),
]

/** What else shows soon after a tap than what moves by itself. */
async function newsAfter(tap: () => Promise<void>): Promise<string[]> {
  const before = look()
  await game.wait(AT_ONCE_MS)
  const seen = look()
  await tap()
  await game.wait(AT_ONCE_MS)
  const nameOf = (line: string): string => line.split('|')[0]
  const restless = new Set(differences(before, seen).map(nameOf))
  return differences(seen, look()).filter(line => !restless.has(nameOf(line)))
}

/** Taps on while the player has to wait, and as the answer comes: nobody can have read it. */
async function insist(place: readonly [number, number]): Promise<void> {
  for (let isWaiting = true; isWaiting; ) {
    isWaiting = await game.sees('wait_blocker')
    await game.hold(place)
    await game.letGo(place)
    await game.wait(33)
  }
}

const REWARDS = 'ViewOpenCompensateRewardInfo > btn_confirm'

test.each<[name: string, thing: string, way?: readonly string[]]>([
  ['the shop', 'btn_shop'],
  ['a good', 'ware_place_102'],
  ['buying it', 'btn_type'],
  ['another shelf', 'mall_tab_6', [REWARDS]],
  ['a draw', 'btn_extract'],
  ['the heroes', 'btn_heros', [REWARDS]],
  ['another team', 'btn_index2'],
  ['a hero', 'slot_1'],
  ['their page', 'btn_information'],
  ['a higher level', 'btn_upgrade'],
  ['the relics', 'tab_relics', ['txt_close', 'btn_close']],
  ['a better relic', 'btn_strengthen', ['relics_102']],
  ['the closet', 'btn_closet', ['btn_close', 'tab_heroes']],
  ['other clothes', 'btn_use_equipment', ['ItemEquipment3']],
  ['the guild', 'btn_union', ['btn_close']],
  ['a guild', 'Lionheart'],
  ['joining it', 'btn_apply'],
  ['home', 'btn_pvp', ['btn_i_kown']],
  ['the chest', 'btn_open_ten'],
  [
    'a chest that was won',
    'slot_1',
    ['ViewOpenSpecialCards > btn_confirm', 'ViewOpenChestInfo > btn_confirm'],
  ],
  ['opening it', 'ViewOpenTimeLockBox > btn_open'],
  ['a battle', 'pvpModerl', ['btn_skip', REWARDS]],
  ['the profile', 'panel_userInfo', ['ViewSelectMatch > btn_close']],
  ['the heads', 'btn_head'],
  ['a head', 'look_1002'],
  ['the frames', 'tab_frame'],
  ['friends', 'entrance_friends', ['ViewRoleHead > btn_close', 'btn_close']],
  ['strangers', 'tab_add', ['tab_friends']],
  ['asking one', 'btn_add_friend'],
  ['who has asked', 'btn_friend_request', ['tab_list']],
  ['accepting one', 'btn_agree'],
  ['the tasks', 'entrance_tasks', ['ViewFriendApply > btn_close', 'btn_close']],
  ['a prize', 'task_811001 > btn_get'],
  ['the menu', 'btn_setting', [REWARDS, 'btn_close']],
  ['the mailbox', 'btn_mail'],
  ['a letter', 'list_email > txt_title#0'],
  ['all gifts', 'btn_one_key_get', ['ViewEmailInfo > btn_close']],
  ['the season road', 'btn_reward', [REWARDS, 'ViewEmail > btn_close']],
  ['the patrol', 'btn_team', ['ViewSeasonMain > btn_close']],
  ['its finds', 'item_patrol'],
])('%s', async (_, thing, way = []) => {
  for (const one of way) {
    await game.taps(one)
    await game.wait(2 * LAG_MS)
  }
  const place = await game.placeOf(thing)
  // It springs up first.
  await game.wait(600)
  const send = vi.spyOn(MessageManager.getInstance(), 'loadMsg')
  const news = await newsAfter(() => game.tap(thing))
  await insist(place)
  const done = send.mock.calls.flatMap(([, message]) => (message.awaited ? message.id : []))
  send.mockRestore()
  await game.wait(3 * LAG_MS)
  expect(news).not.toEqual([])
  expect(new Set(done).size).toBe(done.length)
})
