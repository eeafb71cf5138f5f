import { afterAll, expect, test } from 'vitest'
import { ageAt, birthOf } from '@/modules/activity_cid_testing/identity'
import { startOfDay } from '@/utils/localDay'
import { playedToday } from '../server/playTime'
import { now } from '../server/time'
import { Duelist } from './play/Duelist'
import { openGame } from './play/startGame'

const game = await openGame({ host: 'weChatMinor' })
afterAll(() => game.stop())

const MINUTE = 60_000
const TWELVE = `110105${new Date(game.date).getFullYear() - 12}01010023`

/** The page stays open, and the client says now and then that it is there. */
async function play(minutes: number): Promise<void> {
  for (let passed = 0; passed < minutes; passed++) {
    await game.hide(MINUTE)
    await game.wait(100)
  }
  await game.wait(2000)
}

async function answer(name: string, number: string): Promise<void> {
  await game.write('txt_input_name', name)
  await game.write('txt_input_cid', number)
  await game.tap('btn_testing')
}

test.each([
  ['11010519491231002X', '19491231'],
  ['110105491231002', '19491231'],
  ['1101051949123100', undefined],
  ['11010519491331002X', undefined],
  ['11010520230101002X', undefined],
])('the number %s holds the birth date %s', (number, birth) => {
  expect(birthOf(number, new Date(2022, 5, 1).getTime())).toBe(birth)
})

test('a year of age is full on the birthday', () => {
  expect([24, 25].map(day => ageAt('20031225', new Date(2021, 11, day).getTime()))).toEqual([17, 18])
})

test('a player of unknown age is asked who they are, until name and number can be true', async () => {
  // From ten in the morning of a day that is no holiday.
  const tomorrow = new Date(startOfDay(now() * 1000, 1))
  const days = tomorrow.getDate() <= 3 ? 5 : 1
  await game.hide(startOfDay(now() * 1000, days) + 600 * MINUTE - now() * 1000)
  await game.tap('btn_create')
  await game.reachHome()
  await game.see('ViewCidTesting')
  await game.wait(500)
  await answer('Tom', TWELVE)
  await game.see('请输入真实的中文姓名')
  await answer('张小明', '110105299901010023')
  await game.see('请输入正确的身份证号')
  await answer('张小明', TWELVE)
  await game.see('ViewOfflineAlert', '未满16周岁')
  expect(await game.sees('ViewCidTesting')).toBe(false)
  expect(JSON.stringify(game.onServer.role)).not.toMatch(/张小明|110105/)
  await game.wait(500)
  await game.tap('btn_ensure')
})

test('a minor is reminded of their time, sent offline at its end, and not let in again that day', async () => {
  const { seconds } = playedToday(game.onServer.role)
  // The phone is locked.
  await game.hide(4 * MINUTE)
  await game.wait(2000)
  expect(playedToday(game.onServer.role).seconds).toBeLessThan(seconds + 90)
  await play(30)
  await game.see('ViewAlert', '已经在线30分钟')
  await game.tap('btn_ensure')
  await play(28)
  const duelist = new Duelist(game)
  await duelist.findBattle()
  await play(3)
  expect(await game.sees('ViewAlert')).toBe(false)
  await duelist.giveUp()
  await duelist.goHome()
  await game.see('ViewAlert', '已经在线6')
  await game.wait(500)
  await game.tap('btn_ensure')
  await play(23)
  await game.see('ViewAlert', '还剩5分钟')
  await game.tap('btn_ensure')
  await duelist.findBattle()
  await play(5)
  expect(await game.sees('ViewCountdown')).toBe(false)
  await duelist.giveUp()
  await duelist.goHome()
  await game.see('ViewCountdown', '已经用完')
  await game.wait(500)
  await game.tap('btn_ok')
  await game.wait(1000)
  await game.tap('btn_begin')
  await game.see('ViewAlert', '该休息了')
})

test('in the evening a minor reads how long it is until the night', async () => {
  await game.hide(startOfDay(now() * 1000, 1) + 1230 * MINUTE - now() * 1000)
  await game.wait(500)
  await game.tap('btn_ensure')
  await game.tap('btn_begin')
  await game.reachHome()
  expect(await game.see('ViewCountdown > txt_time')).toMatch(/^(30|29)分/)
})
