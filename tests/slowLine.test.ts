import { afterAll, beforeAll, expect, test } from 'vitest'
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

test('what covers the screen until the answer is there shows so soon, and darkens only a longer wait', async () => {
  await game.taps('btn_union', 'Lionheart')
  await game.see('btn_apply')
  // It springs up first.
  await game.wait(600)
  await game.tap('btn_apply')
  await game.wait(300)
  expect(await seen('wait_blocker', 'panel_wait', 'wait_mask')).toEqual([true, false, false])
  await game.wait(300)
  expect(await seen('wait_blocker', 'panel_wait', 'wait_mask')).toEqual([true, true, false])
  await game.wait(600)
  expect(await seen('wait_blocker', 'panel_wait', 'wait_mask')).toEqual([true, true, true])
  await game.see('ViewJoinUnionSuccessful')
  expect(await seen('wait_blocker', 'panel_wait', 'wait_mask')).toEqual([false, false, false])
})
