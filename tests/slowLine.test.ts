import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { AssetControl } from '@/common/assets/AssetControl'
import { placeHero } from '@/modules/item_datas/lineUps'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { attribute } from '../server/attributes'
import { lineUpOf } from '../server/lineUps'
import { circle } from '../server/people'
import { worldOf } from '../server/roles'
import { type NodeGame, openGame } from './play/startGame'

// The server's answers take long, as in a train.
const LAG_MS = 1500

let game: NodeGame
beforeAll(async () => {
  game = await openGame()
  game.lagMs = LAG_MS
  await game.logInAsVeteran()
  await game.reachHome()
  await game.closeGreetings()
  await game.wait(2 * LAG_MS)
})
afterAll(() => game.stop())

const seen = (...things: string[]) => Promise.all(things.map(thing => game.sees(thing)))

test('the way into a battle opens at the tap', async () => {
  await game.tap('pvpModerl')
  await game.wait(400)
  expect(await seen('ViewSelectMatch', 'panel_wait')).toEqual([true, false])
  await game.taps('ViewSelectMatch > btn_close')
})

test("a panel's files are asked for beside its script, not after it", async () => {
  const asked = vi.spyOn(AssetControl.getInstance(), 'fetchAhead')
  await game.tap('ButtonHomeThemeBox')
  expect(asked.mock.calls.flatMap(([files]) => files.map(({ assetName }) => assetName))).toContain(
    'gui/ThemeBox.fui',
  )
  await game.see('ViewThemeBox')
  await game.taps('ViewThemeBox > btn_close')
})

test('a list that is on its way shows the wait, not that there is nothing, and who leaves it takes the sign along', async () => {
  const { role } = game.onServer
  circle(role).applications[worldOf(role).residents[20].id] = 1
  await game.taps('entrance_friends', 'tab_friends')
  await game.see('btn_friend_request')
  await game.wait(2 * LAG_MS)
  const look = () => seen('ViewFriendApply', 'panel_wait', 'ViewFriendApply > txt_null', 'btn_agree')
  await game.tap('btn_friend_request')
  await game.wait(700)
  expect(await look()).toEqual([true, true, false, false])
  await game.tap('ViewFriendApply > btn_close')
  await game.wait(300)
  expect((await look()).slice(0, 2)).toEqual([false, false])
  await game.tap('btn_friend_request')
  await game.see('btn_agree')
  expect(await look()).toEqual([true, false, false, true])
  await game.taps('ViewFriendApply > btn_close', 'btn_close')
})

test('the shop has heard at the login how many free draws are left', async () => {
  await game.taps('btn_shop', 'mall_tab_6')
  const first = await game.see('txt_free', '1/1')
  await game.wait(2 * LAG_MS)
  expect(await game.reads('txt_free')).toBe(first)
})

test('what covers the screen until the answer is there shows so soon, and darkens only a longer wait', async () => {
  await game.taps('btn_union', 'Lionheart')
  await game.see('btn_apply')
  // It springs up first.
  await game.wait(600)
  await game.tap('btn_apply')
  await game.wait(500)
  expect(await seen('wait_blocker', 'panel_wait', 'wait_mask')).toEqual([true, false, false])
  await game.wait(300)
  expect(await seen('wait_blocker', 'panel_wait', 'wait_mask')).toEqual([true, true, false])
  await game.wait(400)
  expect(await seen('wait_blocker', 'panel_wait', 'wait_mask')).toEqual([true, true, true])
  await game.see('ViewJoinUnionSuccessful')
  expect(await seen('wait_blocker', 'panel_wait', 'wait_mask')).toEqual([false, false, false])
})

test('line-ups show each tap at once, and the last one counts; what the server refuses goes back', async () => {
  const bag = VOItemControl.getInstance()
  const shown = () => bag.getDefaultSlots().map(hero => hero?.id)
  await game.taps('btn_i_kown', 'btn_heros')
  await game.see('slot_1')
  for (const at of [2, 3, 1]) {
    await game.tap(`btn_index${at}`)
    await game.wait(60)
    expect(bag.voHeroBattleArrayIDData.m_defineID).toBe(at)
  }
  const [first, second, third, ...others] = shown()
  await game.drag('slot_1', 'slot_3')
  await game.drag('slot_3', 'slot_2')
  expect(shown()).toEqual([third, first, second, ...others])
  await game.wait(2 * LAG_MS)
  expect(shown()).toEqual([third, first, second, ...others])
  expect(bag.voHeroBattleArrayIDData.m_defineID).toBe(1)
  expect(lineUpOf(game.onServer.role, 1)).toEqual(shown())

  // Nobody stands in an array twice.
  placeHero(1, 1, bag.getDefaultSlots()[1]!.serverData.uuid)
  expect(shown()[0]).toBe(first)
  await game.wait(LAG_MS + 100)
  expect(shown()).toEqual([third, first, second, ...others])
})

test('of many quick choices the last one counts, also when the line breaks, and nobody waits for any', async () => {
  const me = MeControl.getInstance()
  const { role } = game.onServer
  await game.taps('btn_pvp', 'itemHead', 'btn_head')
  await game.see('look_1002')
  const changes: number[] = []
  me.on('RESORCE_CHANGE', changes, () => changes.push(me.voRole.headID))
  for (const head of [1002, 624301, 1001]) {
    await game.tap(`look_${head}`)
    expect(me.voRole.headID).toBe(head)
  }
  game.cutLine()
  await game.wait(5 * LAG_MS)
  // None of the answers has brought an earlier one back.
  expect(changes.slice(2)).toEqual(changes.slice(2).fill(1001))
  expect([me.voRole.headID, attribute(role, Attr.ROLE_ATTR_HEADID)]).toEqual([1001, 1001])
  me.offAllCaller(changes)
})
