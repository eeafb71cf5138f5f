/*
 * Plays short battles on a prepared board and measures what pieces deal, as a percent of their
 * attack or as the time between hits. A damage test first puts its pieces down with stand, then
 * sets counts and attributes on the player or the piece, and only then lets a hit fall, because
 * the hit reads them at that moment. The registry tests ask the effect and buff controls directly,
 * without waiting for a strike. The last test plays whole battles from seeds and compares their
 * outcomes.
 */
import { describe, expect, onTestFinished, test } from 'vitest'
import type { HeroName } from '../../content/heroes'
import { Awakening } from '../../content/roster/terms'
import { MonsterAttribute } from '../../src/modules/battle/base/monster/monsterKinds'
import { AbsSkillEffect } from '../../src/modules/battle/base/skilleffect/AbsSkillEffect'
import { EffectType } from '../../src/modules/battle/base/skilleffect/effectTypes'
import { PveSkillEffectControl } from '../../src/modules/battle/base/skilleffect/PveSkillEffectControl'
import { CSVSkillEffectTableData } from '../../src/staticdata/skills'
import { play } from '../../tools/battle/play'
import { playTricks, randomDeckBattle } from '../../tools/battle/randomDecks'
import { useContent } from '../../tools/battle/useContent'
import { build, pass, player, until } from './fixture'
import {
  buffs,
  drag,
  firstHit,
  gainsAt,
  heroOf,
  idOf,
  type Piece,
  pieceAt,
  Row,
  stand,
  towers,
} from './heroBoard'
import { spawn } from './monsters'

// Each row states the percent for one hero under one condition. The two boxer rows stand on either
// side of a threshold: 59 kills still give 100 percent, and the 60th gives 125.
describe('a hit', () => {
  type Counts = Partial<Pick<ReturnType<typeof player>, 'killValue' | 'ingotNum' | 'loveNum' | 'combosNum'>>

  // biome-ignore format: a line for each case
  test.each<[HeroName, level: number, others: Piece[], Counts, percent: number]>([
    ['boxer', 1, [], { killValue: 59 }, 100],
    ['boxer', 1, [], { killValue: 60 }, 125],
    ['pixiu', 1, [], { ingotNum: 30 }, 180],
    ['cupid', 1, [], { loveNum: 10 }, 120],
    ['drummer', 1, [['elf', 1, 4], ['elf', 2, 3]], {}, 116],
    ['fox', 4, [['fox', 1, 2]], {}, 112],
    ['fox', 10, [], { combosNum: 20 }, 160],
    ['bigShot', 10, [['bigShot', 1, 3]], {}, 125],
    ['joker', 10, [], {}, 130],
  ])('of %s at level %i beside %j with %j deals %d percent', (name, level, others, counts, percent) => {
    stand([[name, 8, 4], ...others], level)
    // Damage is rounded down, so it must be large to tell a percent.
    pieceAt(8).voRole.extStorngData.push({ arrtibuteStruct: { paramAttribute: 1, paramMult: 0, paramAbs: 10_000 } })
    // The counts go in after stand, which sets up the player they belong to, and before firstHit,
    // which measures with them.
    Object.assign(player(1), counts)
    expect(Math.abs(firstHit() - percent)).toBeLessThan(1)
  })
})

test('the owl strikes as often as her page says: aiming is a part of her interval', () => {
  const swing = 180
  stand([['owl', 8]])
  const { voRole: monster } = spawn({ hp: 1000_000 })
  const hits: number[] = []
  // The update clause stores the hp after each step, so the body compares it with the hp 33 ms
  // later. A hit is noted at the start of the step in which it fell.
  for (let [ms, hp] = [0, monster.hp]; hits.length < 3; ms += 33, hp = monster.hp) {
    pass(33)
    if (monster.hp < hp) hits.push(ms)
  }
  // The interval is in seconds and the swing in milliseconds, so an interval of 1 would give 1180
  // ms. Three hits span two intervals; halving the span also halves the error that the 33 ms steps
  // bring in, which keeps it well under the 50 allowed.
  const shown = 1000 * heroOf('owl').interval + swing
  expect(Math.abs((hits[2] - hits[0]) / 2 - shown)).toBeLessThan(50)
})

test.each<[string, HeroName, act: () => void, percent: number]>([
  ['a shot as it merges away', 'robot', () => drag(8, 9), 400],
  [
    'an arrow from the sky',
    'cupid',
    () =>
      PveSkillEffectControl.getInstance().checkByVORole(
        pieceAt(8).voRole,
        undefined,
        EffectType.loveArrows,
        false,
      ),
    20 * 1.4,
  ],
])('%s is as strong as its hero is on the board', (_, name, act, percent) => {
  stand(
    [
      [name, 8],
      [name, 9],
      ['knight', 7],
    ],
    Awakening.second,
  )
  player(1).loveNum = 20
  // With the skills of every piece switched off, the only damage the monster can take is what act
  // sets loose.
  for (const piece of towers().getTowerDic().list) piece.setAllSkillEnable(false)
  const { voRole: tower } = pieceAt(8)
  // As equipment does.
  tower.extStorngData.push({ arrtibuteStruct: { paramAttribute: 1, paramMult: 0, paramAbs: 10_000 } })
  // The attack is read before act, because the drag merges this tower away. The hp lost is then
  // set against it: four times the attack reads as 400, and 20 love at 1.4 each as 28.
  const attack = tower.getCurrentAttributeByType(1)
  const { voRole: monster } = spawn({ hp: 1e9, distance: 300, speed: 0 })
  act()
  until(() => monster.hp < 1e9, 3000)
  expect(Math.abs((100 * (1e9 - monster.hp)) / attack - percent)).toBeLessThan(1)
})

describe('the registry', () => {
  test('leaves a value as it was when an effect makes no number of it', () => {
    class Broken extends AbsSkillEffect<number> {
      check = () => 0 / 0
    }
    // standIn returns the function that undoes it, so the real effect is back for later tests even
    // if this one fails. The broken effect answers 0 / 0, which is NaN, and the duck must still
    // deal its plain 100 percent.
    onTestFinished(PveSkillEffectControl.standIn(Broken, [EffectType.damageRateByHeroLevel]))
    stand([['duck', 8, 4]])
    expect(Math.round(firstHit())).toBe(100)
  })

  test('gives the copies of two towers a cool-down each', () => {
    stand([])
    const row = CSVSkillEffectTableData.getData(Row.cooling)
    const [one, other] = [1, 2].map(camp => build(camp, idOf('elf'), 1, 1, 2).voRole)
    // Each call passes a fresh clone, so the cool-down has to follow the tower behind the clone.
    // The first tower gets 5, the other gets its own 5, and the first, asked again at once, gets
    // 0.
    const ask = (tower: typeof one) =>
      PveSkillEffectControl.getInstance().check(
        tower.cloneTower(),
        undefined,
        row,
        EffectType.damagePerHeroLevel,
        0,
      )
    expect([one, other, one].map(ask)).toEqual([5, 5, 0])
  })

  test('an immune piece keeps its auras when the board changes', () => {
    stand([
      ['king', 1],
      ['elf', 2],
    ])
    const gains = gainsAt(2)
    // The buff comes after the gains are read, and the elf built next makes the board count again.
    // Checking that the first gain is above zero keeps the test from passing on a king who gave
    // nothing.
    buffs().addBuff(Row.immune, pieceAt(2), undefined, undefined)
    build(1, idOf('elf'), 15)
    expect([gains[0] > 0, gainsAt(2)]).toEqual([true, gains])
  })

  test('buffs raise the element damage that a monster takes', () => {
    stand([])
    const monster = spawn()
    buffs().addBuff(Row.burning, monster, undefined, undefined)
    expect(monster.voRole.getCurrentAttributeByType(MonsterAttribute.elementTaken)).toBe(30)
  })
})

test('battles of random decks end, and the same each time', () => {
  useContent()
  // Seed 1 is played first and last, with two other battles between, so anything that leaks from
  // one battle into the next would show as a difference.
  const outcomes = [1, 2, 3, 1].map(seed => play(randomDeckBattle(seed), playTricks))
  expect(outcomes.map(({ result }) => result)).not.toContain('undecided')
  expect(outcomes[3]).toEqual(outcomes[0])
})
