import { afterAll, expect, test } from 'vitest'
import { word } from '@/globals/word'
import { FightType } from '@/modules/battle/base/fightTypes'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { countOf } from '../server/bag'
import { battlesLeft, bestWave } from '../server/cooperation'
import { did } from '../server/deeds'
import { encouragement } from '../server/versus'
import { Partner } from './play/Partner'
import { rewardsShown } from './play/prizes'
import { newPlayer } from './play/startGame'

const game = await newPlayer()
const { role } = game.onServer
const partner = new Partner(game)
afterAll(() => game.stop())

test('the first co-op battle is free and guided, stands still under a slide, and comes once', async () => {
  const battles = battlesLeft(role)
  await game.tap('ButtonHomeCooperate')
  await game.see(word('coop_tip_together'))
  await game.tap('text_close')
  expect((await partner.glance()).isOver && (await game.sees('text_close'))).toBe(true)
  await game.see(word('UI_describe_38'))
  await game.tap('text_close')
  await game.seeNo('text_close')
  await game.see('mark_me')
  await partner.skip(300_000)
  // They have held out, so their castle stands.
  await game.see('last_victory')
  expect([await game.sees('last_defeat'), await game.sees('img_alarm')]).toEqual([false, false])
  await game.see('ViewPvpEndCoopration', word('pve_battle_wave', 5))
  expect(bestWave(role).wave).toBe(5)
  await partner.goHome()
  await game.see('ButtonHomeCooperate', word('coop_left_today', battles))
  // It brings a chest as every other one does.
  await game.see('slot_1 > txt_unlock')
})

test('a beginner who does nothing is shown what to do, also beside a partner', async () => {
  await partner.findBattle()
  await game.see('ViewGameBattleHelper')
  await game.tap('random_dice_me')
  await game.seeNo('ViewGameBattleHelper')
  // It doesn't point into what is being read.
  for (const [open, close] of [
    ['btn_sceneBuff', 'txt_buff_title'],
    ['btn_expression', 'panel_expression'],
  ]) {
    await game.tap(open)
    await game.wait(3000)
    expect(await game.sees('ViewGameBattleHelper')).toBe(false)
    await game.tap(close)
    await game.see('ViewGameBattleHelper')
  }
  await partner.skip(300_000)
  await game.see('last_defeat')
  expect(await game.sees('img_alarm')).toBe(true)
  await game.see('ViewPvpEndCoopration > btn_ensure')
  await partner.goHome()
})

test('in the first hour nobody is asked to watch a video', async () => {
  await partner.open('pvpModerl', 'ViewSelectMatch')
  expect(await game.sees('btn_encourage')).toBe(false)
  await partner.confirm('ViewSelectMatch', 'btn_close')
})

test('after many battles the guard asks until an answer is right, and waits for it over midnight', async () => {
  const RIGHT = {
    guard_question_1: '15',
    guard_question_2: '5',
    guard_question_3: '2',
    guard_question_4: '3',
  } as const
  async function answer(isRight: boolean): Promise<void> {
    await game.tap('pvpModerl')
    await game.see('list_option')
    await game.wait(500)
    if (isRight) await game.passDays()
    for (const key of Object.keys(RIGHT) as (keyof typeof RIGHT)[])
      if (await game.sees(word(key)))
        await game.tap(isRight ? `list_option > ${RIGHT[key]}` : 'list_option > title#3')
  }
  for (let count = 0; count < 12; count++) did(role, 'fought', { fightType: FightType.ladder })
  // Home had asked before these.
  await partner.open('pvpModerl', 'ViewSelectMatch')
  await partner.confirm('ViewSelectMatch', 'btn_close')
  await answer(false)
  await game.see(word('guard_question_false_answer'))
  await game.seeNo('ViewGuardQuestion')
  const gold = countOf(role, ItemId.gold)
  const shown = rewardsShown()
  await answer(true)
  await game.tap('btn_confirm')
  expect(countOf(role, ItemId.gold)).toBe(gold + shown(ItemId.gold))
  await partner.open('pvpModerl', 'ViewSelectMatch')
})

test('a video encourages the next win, and is not offered again', async () => {
  await game.tap('btn_encourage')
  await game.until('the encouragement', () => encouragement(role).isDue)
  await game.seeNo('btn_encourage')
})
