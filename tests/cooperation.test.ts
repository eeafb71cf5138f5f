import { expect, onTestFinished, test } from 'vitest'
import { word } from '@/globals/word'
import { settings } from '../content/settings'
import { countOf } from '../server/bag'
import { battlesLeft, coopToday } from '../server/cooperation'
import { Partner } from './play/Partner'
import { veteran } from './play/startGame'

const CARD = settings.item_id_cooparationCard.value

test('a veteran holds out beside a robot, and is paid once for the wave that they came to', async () => {
  const game = await veteran()
  onTestFinished(() => game.stop())
  const { role } = game.onServer
  const [cards, battles] = [countOf(role, CARD), battlesLeft(role)]
  const partner = new Partner(game)
  await partner.findBattle()
  expect(await partner.play(60_000)).toBe(true)
  await partner.giveUp()

  const { bestWave } = coopToday(role)
  expect(bestWave).toBeGreaterThan(2)
  await game.see(word('pve_battle_wave', bestWave))
  await partner.goHome()
  expect([countOf(role, CARD), battlesLeft(role)]).toEqual([cards + Math.ceil(bestWave / 2), battles - 1])
})
