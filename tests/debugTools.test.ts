/*
 * Checks three developer aids in one running game: the mark on a selected monster, the outline of
 * a struck area, and the switches that hold back waves and spare lives. The tests share the battle
 * that the first one finds, so they depend on their order. The singletons of the game are set and
 * read directly, and short waits let its frames run in between.
 */
import { afterAll, expect, test, vi } from 'vitest'
import { PveMonsterControl } from '@/modules/battle/base/monster/PveMonsterControl'
import { PveActionControl } from '@/modules/battle/base/PveActionControl'
import { BattleScreen } from '@/modules/battle/base/render/BattleScreen'
import { RoleBase } from '@/modules/battle/base/render/RoleBase'
import { VOBattleDebug } from '@/modules/battle/base/render/VOBattleDebug'
import { extras } from '@/modules/battle/base/seams/extras'
import { VOPveControl } from '@/modules/battle/base/vos/VOPveControl'
import { BattleGMToolsControl } from '@/modules/battle/public_ui/panel_pve_gmtools/BattleGMToolsControl'
import { words } from '../content/words'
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
  // The ring is known by difference: it is the child that was not there before the selection,
  // whatever its name or class.
  const ring = children().find(child => !before.includes(child))!
  expect(ring).toBeDefined()
  await game.wait(100)
  expect(debug.getSelectMonster()).toBe(monster)
  monsters.destroy()
  await game.wait(100)
  expect(debug.getSelectMonster()).toBeUndefined()
  expect(children()).not.toContain(ring)
})

test('a developer sees for a moment where an attack strikes', async () => {
  const tools = BattleGMToolsControl.getInstance()
  const drawn = vi.spyOn(BattleScreen.getInstance().m_viewPveContainer, 'addToTopLayer')
  const strike = (): void => extras.outlineArea(100, 200, 30)
  strike()
  // With both switches off nothing is drawn, so the first recorded call further down belongs to
  // the second strike.
  expect(drawn).not.toHaveBeenCalled()
  Object.assign(tools, { active: true, areasOutlined: true })
  strike()
  // The switches go off at once, but the shape already drawn stays until its own time is over,
  // within 800 ms.
  Object.assign(tools, { active: false, areasOutlined: false })
  const [[shape]] = drawn.mock.calls
  expect(shape.parent?.name).toBe('topLayer')
  await game.wait(800)
  expect(shape.parent).toBeUndefined()
})

test('waves stand still and lives are kept, for as long as the developer says so', async () => {
  const tools = BattleGMToolsControl.getInstance()
  const monsters = () => PveMonsterControl.getInstance().getMonsterVectorByType().length
  const hitPlayer = () => PveActionControl.getInstance().playerBloodChange(1, 1)
  const lives = () => VOPveControl.getInstance().m_playerInfoMe.hp
  Object.assign(tools, { active: true, wavePause: true, whosyourdaddy: true })
  await game.wait(3000)
  hitPlayer()
  await game.see(words.hint_text_24.ch)
  expect([monsters(), lives()]).toEqual([0, 3])
  // The other two switches stay on. Without `active` they count for nothing: the same hit now
  // takes a life, 3 to 2, and monsters come again.
  tools.active = false
  hitPlayer()
  expect(lives()).toBe(2)
  await game.until('a monster', monsters)
})
