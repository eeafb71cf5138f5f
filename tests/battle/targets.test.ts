/*
 * Pins down which monster an aim picks by putting a handful on the field and comparing the ids
 * that come back. Ids follow the place in the list given to `line`, so an expected 2 means the
 * second one listed. A fresh battle precedes each test, and the hero shares one seed object with
 * the tests, so `seed.getIndex()` tells how many random draws an aim has used.
 */
import { beforeEach, expect, test } from 'vitest'
import { rows } from '../../content/rows'
import { BuffType } from '../../src/modules/battle/base/buff/buffTypes'
import { PveBuffControl } from '../../src/modules/battle/base/buff/PveBuffControl'
import { BattleState, MonsterState, Side } from '../../src/modules/battle/base/kinds'
import type { BOMonster } from '../../src/modules/battle/base/monster/BOMonster'
import type { MonsterSpawn } from '../../src/modules/battle/base/monster/MonsterSpawn'
import { PveStateControl } from '../../src/modules/battle/base/state/PveStateControl'
import { FindEnemy, FindTargetUtils as find } from '../../src/modules/battle/base/utils/FindTargetUtils'
import { VORole } from '../../src/modules/battle/base/vos/VORole'
import { CSVPveBuffData, CSVSkillTableData } from '../../src/staticdata/skills'
import { RandomSeed } from '../../src/utils/RandomSeed'
import { startBattle } from './fixture'
import { spawn, Test, testMonsters } from './monsters'

const SLOW = 9301
const Skill = { slowing: 9401, plain: 9402 }
const ROWS = [
  testMonsters,
  rows(CSVPveBuffData, [{ id: SLOW, type: BuffType.monsterSpeed }]),
  rows(CSVSkillTableData, [
    { id: Skill.slowing, buffsInitHurt: [{ id: SLOW, receiverType: 2 }] },
    { id: Skill.plain },
  ]),
]

let hero: VORole
let seed: RandomSeed

/** Their ids are 1, 2, … */
const line = (...spawns: Partial<MonsterSpawn>[]) =>
  spawns.map((values, i) => spawn({ ...values, gid: i + 1 }))
const idOf = (monster: BOMonster | undefined) => monster?.voRole.gid
const slow = (monster: BOMonster) => PveBuffControl.getInstance().addBuff(SLOW, monster, undefined, undefined)

beforeEach(() => {
  startBattle({ rows: ROWS })
  seed = new RandomSeed(1)
  hero = Object.assign(new VORole(), { campId: 1, randomSeed: seed })
})

// Equals are not settled alike by all rules. With two monsters at distance 50 `front` takes the
// later, while of two with 80 hit points `mostHp` takes the earlier, even though the other stands
// further ahead.
test.each<[string, number, Partial<MonsterSpawn>[], number | undefined]>([
  [
    'the foremost, of equals the later',
    FindEnemy.front,
    [{ distance: 50 }, { distance: 50 }, { distance: 9 }],
    2,
  ],
  ['one at the very start', FindEnemy.front, [{}], 1],
  [
    'the strongest, of equals the earlier',
    FindEnemy.mostHp,
    [{ hp: 5 }, { hp: 80 }, { hp: 80, distance: 9 }],
    2,
  ],
  [
    'the foremost without the buff, of equals the earlier',
    FindEnemy.withoutBuff,
    [{}, { distance: 9 }, { distance: 9 }],
    2,
  ],
  [
    'the greatest threat, of equals the foremost',
    FindEnemy.threat,
    [{ distance: 90 }, { id: Test.threat, distance: 9 }, { id: Test.threat }],
    2,
  ],
  ['no threat below 0', FindEnemy.threat, [{ id: Test.harmless }], undefined],
  ['nobody by an unknown rule', 6, [{}], undefined],
])('a skill aims at %s', (_, kind, spawns, wanted) => {
  line(...spawns)
  // Each of these would be everybody's choice.
  const best = { id: Test.threat, hp: 999, distance: 900 }
  // One is on the other side, one is still being born and one has lost all its 999 hit points, so
  // none may be picked despite the better values.
  spawn({ ...best, homeaway: Side.away })
  spawn({ ...best, state: MonsterState.born })
  spawn(best).voRole.reduceHp(999, 1)
  expect(idOf(find.getMonsterByType(kind, hero, SLOW))).toBe(wanted)

  PveStateControl.getInstance().switchState(BattleState.boss)
  expect(find.getMonsterByType(kind, hero, SLOW)).toBeUndefined()
})

test('a slowing skill spreads its buff, and then goes on with the foremost', () => {
  const monsters = line({ distance: 10 }, { distance: 30 }, { distance: 20 })
  const aim = (id: number) =>
    find.getMonsterByType(FindEnemy.withoutBuff, hero, CSVSkillTableData.getData(id))
  // Slowing each target changes the next choice: 2 at distance 30, then 3 at 20, then 1 at 10. By
  // the fourth aim all three are slowed, and the foremost, 2, is taken again.
  const order = [0, 1, 2, 3].map(() => {
    const target = aim(Skill.slowing)!
    slow(target)
    return monsters.indexOf(target) + 1
  })
  expect([order, aim(Skill.plain)]).toEqual([[2, 3, 1, 2], undefined])
})

test("a random aim follows from the hero's seed, which rests while there is no monster", () => {
  expect([find.getMonsterByType(FindEnemy.random, hero), seed.getIndex()]).toEqual([undefined, 0])
  // Four monsters are on the hero's side, and here the one still being born counts. The results
  // fit a draw's remainder by four as index: 186 gives 2, hence id 3, and the other draws give 0,
  // hence id 1.
  line({}, {}, { state: MonsterState.born }, {}, { homeaway: Side.away })
  // The seed's first draws are 186, 352, 8396 and 7536 of ten thousand.
  expect([0, 1, 2, 3].map(() => idOf(find.getMonsterByType(FindEnemy.random, hero)))).toEqual([3, 1, 1, 1])
})

test('split bullets count from the front', () => {
  line({ distance: 10 }, { distance: 30 }, { distance: 10 }, { distance: 99, homeaway: Side.away })
  const at = (camp: number, isWrapping: boolean) =>
    [0, 1, 2, 3, 4, 5, 6].map(
      index => idOf(find.skillFindMonsterMinDistanceByIndex(camp, index, isWrapping)) ?? 0,
    )
  // Indexes start at 1, so 0 finds nobody even with wrapping. Over three monsters 4 and 5 wrap to
  // the first two, and 6, with remainder 0, to the foremost. Camp -1 sees both sides, so the away
  // monster at 99 leads.
  expect(at(1, false)).toEqual([0, 2, 1, 3, 0, 0, 0])
  expect(at(1, true)).toEqual([0, 2, 1, 3, 2, 1, 2])
  expect(at(-1, false)).toEqual([0, 4, 2, 1, 3, 0, 0])
})

test('a volley takes the foremost without a draw, and nobody twice', () => {
  line({ distance: 10 }, { distance: 30 }, { homeaway: Side.away })
  // Four are asked for, but two are on the hero's side: the foremost is taken outright and one
  // draw yields the other.
  expect([find.gunTowerSkillFindMonster(hero, 4).map(idOf), seed.getIndex()]).toEqual([[2, 1], 1])
  expect(find.duelTowerSkillFindMonster(9).map(idOf).sort()).toEqual([1, 2, 3])
  expect(find.duelTowerSkillFindMonster(2)).toHaveLength(2)
})

test('by place: the nearest in range, the first near a trap, the middle of a crowd', () => {
  const [{ voRole: first }] = line(
    { distance: 100 },
    { distance: 140 },
    ...[200, 250, 290].map(distance => ({ id: Test.threat, distance })),
  )
  const nearest = (range: number, up: number) => idOf(find.getMonsterByBullet(range, first.x, first.y - up))
  // This range is inclusive: a monster 20 away is hit with range 20 and missed with 19.
  expect([nearest(20, 20), nearest(99, 25), nearest(19, 20)]).toEqual([1, 2, undefined])
  // Here the radius is exclusive: from 130, monster 1 at 100 is exactly 30 away and falls out at
  // radius 30. At 31 it is found, and wins although monster 2 is only 10 away.
  expect([30, 31].map(radius => idOf(find.skillFindMonsterInRangeMinDistance(130, radius, 1)))).toEqual([
    2, 1,
  ])
  const lying = { curDistance: 130, csvTrapData: { radius: 30 }, csvRollerData: { radius: 31 } }
  expect(idOf(find.skillFindMonsterInRangeMinDistanceByVOTrap(lying, 1))).toBe(2)
  expect(idOf(find.skillFindMonsterInRangeMinDistanceByVORoller(lying, 1))).toBe(1)
  expect(idOf(find.skillFindMonster2())).toBe(4)
  expect(
    find.getDistanceByAllMovePoints(
      [0, 1, 3, 6].map(x => ({ x, y: 0 })),
      1,
      { x: 1, y: 3 },
    ),
  ).toBe(9 + 4 + 25)
})
