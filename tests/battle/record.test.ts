/*
 * Plays battles from a seed or from a record and checks that the same input leads to the same
 * battle, tick for tick. Live play goes through act, which leaves each action in the record;
 * replay runs that record again, and hashOfBattle turns the whole state into one string to
 * compare. The later tests check how a battle ends and what becomes of a tower that is dragged.
 * All of them work on the same singletons, so a battle has to be ended or destroyed before another
 * is played.
 */
import { describe, expect, it } from 'vitest'
import { Robot } from '../../content/robots'
import { rows } from '../../content/rows'
import { pairToMix } from '../../src/modules/battle/base/ai/pairToMix'
import { BattleLoop } from '../../src/modules/battle/base/BattleLoop'
import { PveMonsterControl } from '../../src/modules/battle/base/monster/PveMonsterControl'
import { PveControl } from '../../src/modules/battle/base/PveControl'
import type { BattleRecord, PlayerAction } from '../../src/modules/battle/base/record/BattleRecord'
import { hashOfBattle } from '../../src/modules/battle/base/record/hashOfBattle'
import { PlayerActions } from '../../src/modules/battle/base/record/PlayerActions'
import { replay } from '../../src/modules/battle/base/record/replay'
import { TICK_MS } from '../../src/modules/battle/base/rules'
import { transport } from '../../src/modules/battle/base/seams/transport'
import { EffectType } from '../../src/modules/battle/base/skilleffect/effectTypes'
import { PveTowerControl } from '../../src/modules/battle/base/tower/PveTowerControl'
import { PveTweenControl } from '../../src/modules/battle/base/tween/PveTweenControl'
import { CSVSkillEffectTableData, CSVSkillTableData } from '../../src/staticdata/skills'
import { play } from '../../tools/battle/play'
import { ladderBattle, playerOf, robotBattle, USUAL_DECK } from '../../tools/battle/setups'
import { build, endBattle, pass, player, startBattle, until } from './fixture'
import { watch, watchEffects } from './watch'

const act = (action: PlayerAction) => PlayerActions.getInstance().act(action)
/**
 * Pairs of square and merge level for the own camp, in the order in which the towers were built,
 * not by square.
 */
const board = () =>
  PveTowerControl.getInstance()
    .getTowerArrayByCamp(1)
    .map(({ voRole }) => [voRole.m_voTowerPosition.index, voRole.mixData.level])

it('plays the same battle again, whatever was played in between', () => {
  startBattle()
  endBattle()
  const others = [
    playerOf('1', [106, 107, 108, 109, 110, 111], Robot.hard),
    playerOf('2', [112, 113, 114, 115, 116], Robot.easy),
  ] as const
  // Each battle is played again after a different one, so anything left behind in the singletons
  // would show as a difference.
  const [first, between] = [play(robotBattle(7)), play(ladderBattle(8, others))]
  expect(play(robotBattle(7))).toEqual(first)
  expect(play(ladderBattle(8, others))).toEqual(between)
  // Two battles that broke off at once would also be equal, so this one must have been decided
  // after some waves.
  expect(first.result).not.toBe('undecided')
  expect(first.waves).toBeGreaterThan(2)
})

it('takes good robots some minutes, in which their pieces grow', () => {
  startBattle()
  endBattle()
  // One battle may be short; six of them show how battles are.
  const battles = [1, 2, 3, 4, 5, 6].map(seed => play(robotBattle(seed)))
  const minutes = battles.reduce((sum, { ticks }) => sum + (ticks * TICK_MS) / 60_000, 0) / battles.length
  expect(minutes).toBeGreaterThan(3)
  expect(minutes).toBeLessThan(10)
  // Counts the towers of merge level 3 or more in both camps together; the check below is on their
  // average per battle.
  const grown = battles
    .flatMap(({ camps }) => camps)
    .flatMap(({ heroes }) => heroes.flatMap(hero => hero.mixLevels))
    .filter(level => level >= 3)
  expect(grown.length / battles.length).toBeGreaterThan(6)
})

it("replays a person's battle, at every tick and however the frames fell", () => {
  const players = [playerOf('1', USUAL_DECK), playerOf('2', USUAL_DECK, Robot.hard)] as const
  startBattle({ players, waves: true, opening: true })
  const hashes = new Map<number, string>()
  for (let frame = 0; frame < 6000; frame++) {
    // Frames last from 5 to 33 milliseconds in turn, so they do not line up with the ticks. The
    // replay has no such frames and must still arrive at the same state.
    PveTweenControl.getInstance().refresh(5 + (frame % 29))
    const pair = frame % 700 === 699 && pairToMix(player(1))
    if (pair) act({ type: 'merge', camp: 1, from: pair[0], to: pair[1] })
    if (frame % 90 === 0) act({ type: 'summon', camp: 1 })
    // Not in the tick of a hash, which is taken before it.
    if (frame === 3010) act({ type: 'levelUp', camp: 1, heroId: 101 })
    if (frame % 1000 === 999) hashes.set(BattleLoop.getInstance().ticks, hashOfBattle())
  }
  expect(board().some(([, level]) => level > 1)).toBe(true)
  // The trip through JSON shows that a record survives being stored or sent. It also gives a copy
  // that the replays below cannot change.
  const record: BattleRecord = JSON.parse(JSON.stringify(PlayerActions.getInstance().record))
  const replayed = (one: BattleRecord, tick?: number): string => {
    PveControl.getInstance().destroy()
    replay(one, tick)
    return hashOfBattle()
  }
  for (const [tick, hash] of hashes) expect(replayed(record, tick)).toBe(hash)
  const [first, ...rest] = record.actions
  // Leaving out the first action has to change the outcome; otherwise equal hashes could come from
  // a replay that ignores the actions.
  expect(replayed({ ...record, actions: rest })).not.toBe(replayed({ ...record, actions: [first, ...rest] }))
})

it('has a hash that feels the smallest change', () => {
  startBattle({ waves: true })
  build(1, 101, 1)
  // The monster has to have walked a little: a distance of 0 would stay 0 when it is multiplied
  // below.
  pass(3000)
  const [{ voRole: monster }] = PveMonsterControl.getInstance().getBOMonstersDic().list
  const [{ voRole: tower }] = PveTowerControl.getInstance().getTowerDic().list
  // The changes add up, and each hash must differ from all before it. The first change does
  // nothing and gives the hash to start from. The smallest is in the last bits of a distance;
  // drawing a random number just moves the tower's generator on.
  const changes = [
    () => {},
    () => (monster.curMoveDistance *= 1 + Number.EPSILON),
    () => monster.hp--,
    () => tower.randomSeed?.getRandom(),
    () => player(2).loveNum++,
    () => player(2).m_heroList[4].level++,
  ]
  const hashes = changes.map(change => {
    change()
    return hashOfBattle()
  })
  expect(new Set(hashes).size).toBe(changes.length)
})

it.each([
  ['won', 1, true],
  ['lost', 2, false],
])('is %s when only camp %i has towers', (_, camp, isWon) => {
  startBattle({ waves: true })
  const report = watch(transport, 'reportResult')
  for (const [i, hero] of USUAL_DECK.entries()) build(camp, hero, i + 1, 4)
  until(() => report.mock.calls.length)
  const ticks = BattleLoop.getInstance().ticks
  pass(1000)
  // The result was reported exactly once, even after another second. The camp with towers has lost
  // none of its 3 lives; 3 - camp is the other camp.
  expect([report.mock.calls, player(camp).hp, player(3 - camp).hp]).toEqual([[[isWon]], 3, 0])
  // The loop stands still once the result is out.
  expect(BattleLoop.getInstance().ticks).toBe(ticks)
})

describe('a dragged tower', () => {
  const [SWAPS, ROOTED] = [80001, 80002]
  const own = [
    rows(
      CSVSkillTableData,
      [SWAPS, ROOTED].map(id => ({ id, skillEffectVec: [id] })),
    ),
    rows(CSVSkillEffectTableData, [
      { id: SWAPS, type: EffectType.movesAnywhere, p1: 1 },
      { id: ROOTED, type: EffectType.gourd },
    ]),
  ]
  const hero = (heroID: number, ...superSkills: number[]) => ({ heroID, level: 1, superSkills })

  // The last two columns are the square that is aimed at and the one where the tower ends up. It
  // starts on 3, and a hero without the skill to move stands on 4.
  it.each([
    ['moves if its hero can', [SWAPS], 9, 9],
    ['stays if it cannot', [], 9, 3],
    ['stays if it is rooted', [SWAPS, ROOTED], 9, 3],
    ['stays if the square is taken', [SWAPS], 4, 3],
    ['stays if there is no such square', [SWAPS], 16, 3],
  ])('%s', (_, skills, to, square) => {
    startBattle({ rows: own, deck: [hero(101, ...skills), 102] })
    build(1, 102, 4)
    // Merge level 2 tells this tower from the other one in the result, where it comes second
    // because it was built second.
    build(1, 101, 3, 2)
    act({ type: 'move', camp: 1, from: 3, to })
    expect(board()).toEqual([
      [4, 1],
      [square, 2],
    ])
  })

  it('merges with its like, and leaves any other to its effect', () => {
    startBattle({ rows: own, deck: [hero(101, SWAPS), 102] })
    const acted = watchEffects(EffectType.movesAnywhere as never)
    for (const [square, heroId] of [101, 101, 102].entries()) build(1, heroId, square + 1)
    pass(1000)
    act({ type: 'merge', camp: 1, from: 1, to: 3 })
    // The heroes differ, so nothing merges: the effect of the dragged tower acts and all three
    // towers remain.
    expect([acted, board().length]).toEqual([[SWAPS], 3])
    act({ type: 'merge', camp: 1, from: 1, to: 2 })
    // Two towers of the same hero and level become one of level 2 on the target square. The effect
    // has not acted a second time, and the merged tower now comes after the one on square 3.
    expect([acted, board()[1]]).toEqual([[SWAPS], [2, 2]])
  })
})
