import { afterAll, expect, test } from 'vitest'
import { PveMonsterControl } from '@/modules/battle/base/monster/PveMonsterControl'
import { RoleBase } from '@/modules/battle/base/render/RoleBase'
import { VOBattleDebug } from '@/modules/battle/base/render/VOBattleDebug'
import { Duelist } from './play/Duelist'
import { veteran } from './play/startGame'

const game = await veteran()
afterAll(() => game.stop())

test("a selected monster's ring goes with it, and is not left on its render", async () => {
  const debug = VOBattleDebug.getInstance()
  const monsters = PveMonsterControl.getInstance()
  await new Duelist(game).findBattle()
  await game.until('a monster', () => monsters.getMonsterVectorByType().length)
  const [monster] = monsters.getMonsterVectorByType()
  const render = RoleBase.of(monster.voRole)!
  const children = () => Array.from({ length: render.numChildren }, (_, at) => render.getChildAt(at))
  const before = children()
  debug.setSelectMonster(monster)
  const ring = children().find(child => !before.includes(child))!
  expect(ring).toBeDefined()
  await game.wait(100)
  expect(debug.getSelectMonster()).toBe(monster)
  monsters.destroy()
  await game.wait(100)
  expect(debug.getSelectMonster()).toBeUndefined()
  expect(children()).not.toContain(ring)
})
