import { afterAll, expect, test } from 'vitest'
import { clock } from '@/engine/clock'
import { word } from '@/globals/word'
import { FightType } from '@/modules/battle/base/fightTypes'
import { PveActionControl } from '@/modules/battle/base/PveActionControl'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { allHeroes } from '../content/heroes'
import { battleEnded } from '../server/battleEnd'
import { Duelist } from './play/Duelist'
import { newPlayer } from './play/startGame'

const game = await newPlayer()
afterAll(() => game.stop())

const duelist = new Duelist(game)
const cards = () =>
  allHeroes.reduce((sum, { id }) => sum + VOItemControl.getInstance().getCountByStaticId(id), 0)

test('a victory brings a chest, which is unlocked and opened; its cards are in the bag', async () => {
  await duelist.findBattle()
  PveActionControl.getInstance().playerBloodChange(2, 3)
  await game.see('ViewPvpEnd')
  await duelist.goHome()
  await game.see('ItemFlyGoods')
  await game.see('ButtonHomeThemeBox', '90')
  await game.see('slot_1 > txt_unlock', '30')
  const before = cards()

  await game.tap('slot_1')
  await duelist.confirm('ViewOpenTimeLockBox', 'btn_timeUnlock')
  await game.wait(30_000)
  await game.tap('slot_1')
  await duelist.confirm('ViewOpenTimeLockBox', 'btn_open')
  await game.see('itemCard')
  await game.tap('btn_skip')
  await duelist.confirm('ViewOpenCompensateRewardInfo', 'btn_confirm')
  await game.see('slot_1 > txt_empty')
  expect(cards()).toBeGreaterThanOrEqual(before + 6)
})

test('the last blow is seen before the result, and a tap goes on', async () => {
  await duelist.findBattle()
  PveActionControl.getInstance().playerBloodChange(1, 3)
  await game.see('lastBlow')
  expect(await game.sees('ViewPvpEnd')).toBe(false)
  const before = clock.now()
  await game.tap('lastBlow')
  await game.see('ViewPvpEnd')
  expect(clock.now() - before).toBeLessThan(300)
  await duelist.goHome()
})

test('the chest that fills the last slot says so', async () => {
  const win = () =>
    battleEnded(game.onServer.role, { fightType: FightType.ladder, isWon: true, hasFought: true })
  for (let won = 0; won < 3; won++) win()
  await game.wait(3000)
  expect(await game.sees('ViewHintItem')).toBe(false)
  win()
  await game.see('ViewHintItem', word('time_lock_full'))
})
