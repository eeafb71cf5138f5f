import { expect, it } from 'vitest'
import { SceneBuff } from '../../content/events/arenas'
import { Robot } from '../../content/robots'
import { rows } from '../../content/rows'
import { heroes } from '../../content/skeletons/heroes'
import { AIPlayerControl } from '../../src/modules/battle/base/ai/AIPlayerControl'
import { pairToMix } from '../../src/modules/battle/base/ai/pairToMix'
import { FightType } from '../../src/modules/battle/base/fightTypes'
import { NetMod } from '../../src/modules/battle/base/kinds'
import { PveActionControl } from '../../src/modules/battle/base/PveActionControl'
import { PveControl } from '../../src/modules/battle/base/PveControl'
import { PveWaveControl } from '../../src/modules/battle/base/PveWaveControl'
import { outside } from '../../src/modules/battle/base/seams/outside'
import { PveTowerControl } from '../../src/modules/battle/base/tower/PveTowerControl'
import { CSVGuideAutoBuildTower } from '../../src/staticdata/guide'
import { AIConfigTableData } from '../../src/staticdata/monsters'
import { playerOf, USUAL_DECK } from '../../tools/battle/setups'
import { type BattleOptions, build, pass, player, startBattle, until } from './fixture'
import { watch } from './watch'

const [SLOW, BEGINNER, HASTY, KEEN, THRIFTY, LATE] = [81, 82, 83, 84, 85, 86]
const own = [
  rows(AIConfigTableData, [
    {
      id: SLOW,
      level: 1,
      mixTime: -1,
      priorityKeyVec: [0, 20],
      delayTimeBuildVec: [
        { min: 2000, max: 3000 },
        { min: 9000, max: 9000 },
      ],
    },
    { id: BEGINNER, level: 1, mixTime: -1 },
    { id: HASTY, level: 0, mixTime: -1 },
    { id: KEEN, level: 2, mixTime: -1 },
    { id: THRIFTY, level: 3, mixTime: -1 },
    { id: LATE, level: 1, mixTime: 60000 },
  ]),
]

const against = (aiid: number, options?: BattleOptions) =>
  startBattle({
    rows: own,
    players: [playerOf('1', USUAL_DECK), playerOf('2', USUAL_DECK, aiid)],
    ...options,
  })
const towers = (camp = 2) => PveTowerControl.getInstance().getTowerArrayByCamp(camp)

it('thinks for a second, then waits as long as its stage of the battle says', () => {
  against(SLOW)
  const first = until(() => towers().length === 1)
  expect(first).toBeGreaterThanOrEqual(3000)
  expect(first).toBeLessThan(4100)
  expect(until(() => towers().length === 2)).toBe(1023 + 9009)
  expect([player(2).sp, player(2).random_sp, towers(1)]).toEqual([70, 30, []])
})

it.each([
  ['online', { netMod: NetMod.online }],
  ['in the first lesson', { fightType: FightType.guide, guide: { isFirstLevel: true, bossTime: 0 } }],
  ['during the opening', { opening: true }],
])('does nothing %s', (_, options) => {
  against(BEGINNER, options)
  const summon = watch(PveActionControl.getInstance(), 'randomTower')
  pass(1400)
  expect(summon).not.toHaveBeenCalled()
})

it('plays the own camp once it is switched on, and rests during its pause', () => {
  against(BEGINNER)
  AIPlayerControl.getInstance().setAIActive(1, true)
  AIPlayerControl.getInstance().setAIPause(true)
  pass(5000)
  expect([towers(1), towers(2)]).toEqual([[], []])
  AIPlayerControl.getInstance().setAIPause(false)
  until(() => towers(1).length, 5000)
})

it("summons only the featured hero where that is the battle's rule", () => {
  const deck = [...USUAL_DECK.slice(1), heroes.dragon.id]
  const players = [playerOf('1', deck), playerOf('2', deck, KEEN)] as const
  against(KEEN, { players, sceneBuffs: [SceneBuff.call] })
  until(() => towers().length === 4)
  expect(new Set(towers().map(tower => tower.voRole.heroID))).toEqual(new Set([heroes.dragon.id]))
})

it('merges only to make room, and never levels as a beginner', () => {
  against(BEGINNER)
  player(2).setSP(1e6)
  until(() => towers().length === 15)
  expect(towers().every(({ voRole }) => voRole.mixData.level === 1)).toBe(true)
  until(() => towers().length === 14, 1200)
  pass(60_000)
  expect(player(2).m_heroList.map(hero => hero.level)).toEqual([1, 1, 1, 1, 1])
})

it('thinks of merging from its time on, and even then keeps its board full', () => {
  against(LATE)
  player(2).setSP(1e6)
  const waited = until(() => towers().some(({ voRole }) => voRole.mixData.level > 1))
  expect(waited).toBeGreaterThan(60_000)
  expect(waited).toBeLessThan(61_200)
  for (let second = 0; second < 60; second++) {
    pass(1000)
    expect(towers().length).toBeGreaterThanOrEqual(14)
  }
})

it.each([
  [
    'the lowest pair',
    [
      [101, 3],
      [101, 3],
      [102, 1],
      [103, 1],
      [103, 1],
    ],
    [4, 5],
  ],
  [
    'the older of two pairs',
    [
      [102, 2],
      [101, 2],
      [101, 2],
      [102, 2],
    ],
    [1, 4],
  ],
  [
    'the tallest pair, if it is hasty,',
    [
      [101, 1],
      [101, 1],
      [102, 3],
      [102, 3],
    ],
    [3, 4],
    HASTY,
  ],
  [
    'none at the highest level',
    [
      [101, 7],
      [101, 7],
      [101, 6],
    ],
    undefined,
  ],
])('chooses %s', (_, pieces, pair, robot = BEGINNER) => {
  against(robot)
  for (const [i, [hero, level]] of pieces.entries()) build(2, hero, i + 1, level)
  build(1, 102, 1)
  expect(pairToMix(player(2))).toEqual(pair)
})

it.each([
  ['feeds a dumpling to the hero of whom there is most', heroes.dumpling.id, 1, [1, 4]],
  ['lets a joker become the hero of whom there is most', heroes.joker.id, 1, [1, 4]],
  ['merges dumplings that can feed nobody', heroes.dumpling.id, 2, [1, 5]],
])('%s', (_, helper, level, pair) => {
  const deck = [...USUAL_DECK.slice(0, 4), helper]
  against(BEGINNER, { players: [playerOf('1', deck), playerOf('2', deck, BEGINNER)] })
  build(2, helper, 1, level)
  build(2, 101, 2, 1)
  build(2, 102, 3, 3)
  build(2, 102, 4, 1)
  build(2, helper, 5, level)
  expect(pairToMix(player(2))).toEqual(pair)
})

it('spares the heroes that it has levelled, if it is careful', () => {
  against(THRIFTY)
  for (const [i, hero] of [101, 101, 102, 102].entries()) build(2, hero, i + 1)
  player(2).setSP(1e6)
  PveActionControl.getInstance().levelupTower(2, 101, 2)
  expect(pairToMix(player(2))).toEqual([3, 4])
})

it.each([
  ['summons while that is cheap', KEEN, 10, 1000, undefined],
  ['levels the hero of whom it has most', KEEN, 300, 1000, 102],
  ['takes what it can pay', KEEN, 300, 1, undefined],
  ['saves up', THRIFTY, 300, 1, 102],
])('%s', (_, robot, summonCost, energy, heroId) => {
  against(robot)
  build(2, 101, 1, 2)
  build(2, 102, 2, 4)
  player(2).random_sp = summonCost
  player(2).setSP(energy)
  expect(player(2).getAILevelupHero()?.heroID).toBe(heroId)
  pass(1100)
  expect(towers()[1].voRole.levelUpData.level).toBe(heroId && energy > 1 ? 2 : 1)
})

it("follows the tutorial's script, which can also put its camp back", () => {
  against(BEGINNER)
  const row = Object.assign(new CSVGuideAutoBuildTower(), {
    camp: 2,
    heroId: 104,
    index: 8,
    level: 1,
    mixLevel: 3,
  })
  watch(outside, 'guideBuildTower').mockReturnValue(row)
  build(1, 101, 1)
  until(() => towers().length)
  const { m_voTowerPosition, mixData } = towers()[0].voRole
  expect([mixData.heroId, mixData.level, m_voTowerPosition.index]).toEqual([104, 3, 8])
  PveControl.getInstance().guideGameObjectReset(2, { towers: true, energy: true })
  expect([towers().length, towers(1).length, player(2).sp, player(2).random_sp]).toEqual([0, 1, 100, 20])
})

it('comes to the tenth wave in clearly less time with the speed-up that co-op sells', () => {
  const [usual, quick] = [821001, 821002].map(campaignId => {
    startBattle({
      fightType: FightType.cooperation,
      campaignId,
      waves: true,
      players: [playerOf('1', USUAL_DECK, Robot.middle), playerOf('2', USUAL_DECK, Robot.middle)],
    })
    return until(() => PveWaveControl.getInstance().getWave() === 10)
  })
  expect(quick / usual).toBeLessThan(0.85)
})
