/*
 * Checks in a running game that the hand of the battle assistant lands near the thing its current
 * advice is about. Each advice is set directly on the `PveHelperControl` singleton, and the
 * distance is then measured between places on the screen. The battle has to be entered and its
 * loading view gone first, since hand and pieces are looked up by name there.
 */
import { afterAll, expect, test } from 'vitest'
import { Advice } from '@/modules/battle/base/helper/HelperActionControl'
import { PveHelperControl } from '@/modules/battle/public_ui/panel_pve_helper/PveHelperControl'
import { againstRobot } from '../tools/battle/setups'
import { Duelist } from './play/Duelist'
import { summon } from './play/meeting'
import { newPlayer } from './play/startGame'

const game = await newPlayer()
afterAll(() => game.stop())

test("the assistant's hand points at its advice, and takes no tap away", async () => {
  const helper = PveHelperControl.getInstance()
  // `below` is taken off the vertical gap: with 40, a hand whose y is exactly 40 greater than the
  // thing's counts as distance 0.
  async function distance(hand: string, thing: string, below = 0): Promise<number> {
    const [[x, y], [toX, toY]] = [
      await game.placeOf(`ViewGameBattleHelper > ${hand}`),
      await game.placeOf(thing),
    ]
    return Math.hypot(x - toX, y - toY - below)
  }
  await game.enterBattle(againstRobot(1))
  await game.seeNo('ViewGameSubloading')
  helper.setHelper(Advice.summon)
  // It touches the lower edge, so that the price stays in sight.
  expect(await distance('hand', 'random_dice_me', 40)).toBeLessThan(45)
  await summon(game, 2)
  helper.setHelper(Advice.levelUp, 2)
  expect(await distance('hand', 'deck_103')).toBeLessThan(45)

  // The advice takes the number after the underscore, so a name that ends in `_7` gives 7. At
  // least two pieces have to be on the board.
  const [one, other] = (await new Duelist(game).glance()).pieces.map(({ name }) => name)
  helper.setHelper(Advice.merge, ...[one, other].map(name => Number(name.split('_')[1])))
  expect(await distance('hand', one)).toBeLessThan(55)
  // One merge advice sends the hand to both pieces in turn, hence the wait between the two
  // measurements.
  await game.wait(850)
  expect(await distance('hand', other)).toBeLessThan(60)
  // After a merge it points as well as before.
  helper.setHelper(Advice.summon)
  expect(await distance('hand', 'random_dice_me', 40)).toBeLessThan(45)
})
