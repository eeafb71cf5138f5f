/*
 * Enters battles through the page and checks what surrounds them: what they leave behind, how
 * their time passes while the page is hidden or the line is cut, and whether they start without
 * some of their pictures. The battle loop is one shared object, and its tick count tells how far a
 * battle has come. Hashes of the battle's state show whether two runs went the same way. The tests
 * end by going home, so that the next one doesn't start inside a battle.
 */
import { afterAll, expect, test } from 'vitest'
import type { Sprite } from '@/engine/Sprite'
import { stage } from '@/engine/Stage'
import { BattleLoop } from '@/modules/battle/base/BattleLoop'
import { PveMonsterControl } from '@/modules/battle/base/monster/PveMonsterControl'
import { PveControl } from '@/modules/battle/base/PveControl'
import { hashOfBattle } from '@/modules/battle/base/record/hashOfBattle'
import { BattleFrames } from '@/modules/battle/base/render/BattleFrames'
import { BattleScreen } from '@/modules/battle/base/render/BattleScreen'
import { TICK_MS } from '@/modules/battle/base/rules'
import { outside } from '@/modules/battle/base/seams/outside'
import { PveTowerControl } from '@/modules/battle/base/tower/PveTowerControl'
import { enterGame } from '@/modules/battle/battleScript'
import { BoneLoadControl } from '@/modules/bone/BoneLoadControl'
import { DragDropControl } from '@/modules/dragdrop/DragDropControl'
import { TweenControl } from '@/uikit/uikit_extension_core/tween/TweenControl'
import { againstRobot, robotBattle } from '../tools/battle/setups'
import { newPlayer } from './play/startGame'

const game = await newPlayer()
afterAll(() => game.stop())

const loop = BattleLoop.getInstance()
/**
 * Lists a parent before its children, at any depth, so comparing two lists also notices a changed
 * order or a doubled piece.
 */
const namesIn = (sprite: Sprite): string[] =>
  sprite.children.flatMap(child => [child.name, ...namesIn(child)])

async function goHome(): Promise<void> {
  outside.goHome()
  await game.see('pvpModerl')
}

test('nothing of a battle stays for the next, though it is left paused, shaking, and with a piece in the hand', async () => {
  const field = BattleScreen.getInstance().m_viewPveContainer
  await game.enterBattle(robotBattle(3))
  // The empty field is measured after a first battle and not before it, so parts that are built
  // once and kept don't count as leftovers.
  await goHome()
  const empty = namesIn(field)
  const hashes: string[] = []
  for (const _ of [1, 2]) {
    await game.enterBattle(robotBattle(3))
    await game.wait(20_000)
    // Hashes can be compared only at the same tick, so the loop is stepped by hand from wherever
    // the frames have brought it up to 700.
    while (loop.ticks < 700) loop.tick()
    hashes.push(hashOfBattle())
    const [{ voRole }] = PveTowerControl.getInstance().getTowerArrayByCamp(1)
    await game.hold(`ItemTower_${voRole.m_voTowerPosition.index}`)
    PveControl.getInstance().shakeScene(50)
    PveControl.getInstance().pauseGame()
    await game.wait(100)
    // Makes sure that the drag and the fast frame rate are really there, as otherwise the checks
    // after going home would prove nothing.
    expect([DragDropControl.getInstance().dragging, stage.frameRate]).toEqual([true, 'fast'])

    await goHome()
    // The finger lets go only at home, when the piece it held belongs to a battle that is over.
    await game.letGo([0, 0])
    expect(namesIn(field)).toEqual(empty)
    expect([field.displayed, field.vibrateX, field.vibrateY]).toEqual([false, 0, 0])
    // The pause must not outlast the battle either: tweens run again at home, and the stage is
    // back at its slow rate.
    expect([
      DragDropControl.getInstance().dragging,
      TweenControl.getInstance().isStop,
      stage.frameRate,
    ]).toEqual([false, false, 'slow'])
    expect([
      BattleFrames.getInstance().count,
      BoneLoadControl.getInstance().hasBone('bone/merge.json'),
    ]).toEqual([0, false])
  }
  expect(hashes[1]).toBe(hashes[0])
})

test('a battle that is entered from within another one, or while that loads, begins as from home', async () => {
  const hashOf = async (): Promise<string> => {
    await game.enterBattle(robotBattle(4))
    while (loop.ticks < 500) loop.tick()
    return hashOfBattle()
  }
  const fromHome = await hashOf()
  // The second call enters while the first battle still stands at tick 500. The third comes 100 ms
  // after another battle was asked for.
  expect(await hashOf()).toBe(fromHome)
  enterGame(robotBattle(9))
  await game.wait(100)
  expect(await hashOf()).toBe(fromHome)
  await game.wait(2000)
  // The loop has to go on by itself from 500, so the battle that was replaced while loading hasn't
  // stopped it.
  expect(loop.ticks).toBeGreaterThan(550)
  await goHome()
})

test('a hidden page costs the player a second of the battle at most, and it goes on from there', async () => {
  await game.enterBattle(againstRobot(5))
  await game.until('a monster', () => PveMonsterControl.getInstance().getBOMonstersDic().list.length)
  const before = loop.ticks
  await game.hide(10 * 60_000)
  // Ten minutes hidden may cost one second, with one tick more allowed for rounding.
  expect((loop.ticks - before) * TICK_MS).toBeLessThanOrEqual(1000 + TICK_MS)
  const shownAgain = loop.ticks
  await game.wait(30 * TICK_MS)
  // Exactly 30 ticks in the time of 30 means that the rest of the hidden time isn't made up for
  // later.
  expect(loop.ticks - shownAgain).toBe(30)
  await game.see('ViewPveContainer')
  await goHome()
})

test('a robot battle goes on in a short tunnel, but waits behind the panel of a long one', async () => {
  await game.enterBattle(againstRobot(5))
  // Being offline is set before the line is cut, so the game can't connect again at once and the
  // panel gets to appear.
  game.isOffline = true
  game.cutLine()
  await game.see('ViewOffNet')
  const covered = loop.ticks
  expect(covered).toBeGreaterThan(100)
  await game.wait(5000)
  expect(loop.ticks).toBe(covered)
  game.isOffline = false
  await game.seeNo('ViewOffNet')
  await game.wait(1000)
  // A precision of -3 allows a difference of less than 500 ms, so the battle has to run on at
  // about its normal pace without catching up on the 5 seconds it waited.
  expect((loop.ticks - covered) * TICK_MS).toBeCloseTo(1000, -3)
  await goHome()
})

test('a battle begins though a skeleton and a picture are lost', async () => {
  // Marked as lost before the battle is entered, so that its loading meets the gaps. A piece on
  // the screen then shows that it has begun.
  game.lost.add('resource/bone/born.json').add('resource/map/meadow_far.png')
  await game.enterBattle(robotBattle(6))
  await game.until('a piece', async () => (await game.screen()).includes('ItemTower_'))
  await goHome()
})
