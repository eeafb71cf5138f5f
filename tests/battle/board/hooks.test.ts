import { describe, expect, it } from 'vitest'
import { PveMonsterControl } from '../../../src/modules/battle/base/monster/PveMonsterControl'
import { ServicePlayerActionSyncControl } from '../../../src/modules/battle/base/net/ServicePlayerActionSyncControl'
import { TICK_MS } from '../../../src/modules/battle/base/rules'
import { CSVMonsterData } from '../../../src/staticdata/monsters'
import { CSVSkillEffectTableData } from '../../../src/staticdata/skills'
import { build, pass, player } from '../fixture'
import {
  actions,
  buildWith,
  EFFECT_TYPES,
  Hero,
  hearEffects,
  setOnlineTable,
  setTable,
  skillWith,
  towers,
} from './table'

// Both clients must ask effects in the same order. The towers here carry every type there is.

const words = (text: string) => text.trim().split(/\s+/)

function giveDeckHero(camp: number, type: number) {
  const row = CSVSkillEffectTableData.getData(skillWith(type))!
  player(camp).getBattleHeroByID(Hero.plain)!.skillEffectMapGroup.set(type, [row])
}

describe('a build', () => {
  const ALWAYS = `
    1027 1551:2 1027 1031 1053 1059 1037+2 1035 1033 1049 1040 1042 1068 1045+false 1065:2 1076:2 1566:2 1597:2
    1054 1071 1096 1504+2 1513:true 1525:true 1529:true 1545:true 1548 1549 1520:2 1522:2 1601:true 8008:true`
  const fresh = (reason: number) => `
    1604:0 1019:${reason} 1056:true 1060:true 1600:true 1064+true 1069+true 1081 1082:${reason} 1581:${reason}
    1083 1085 1092 1517 1591 7004 7014`

  it.each([
    ['a new tower', {}, ALWAYS + fresh(0)],
    ['a transformed one', { hookParam: 2 }, `${ALWAYS}${fresh(2)} 1556:2`],
    ['a restored one', { skipOnceHooks: true }, ALWAYS],
  ])('of %s', (_, options, expected) => {
    setTable()
    giveDeckHero(2, 1551)
    const heard = hearEffects()
    buildWith(EFFECT_TYPES, 1, 2, options)
    expect(heard).toEqual(words(expected))
  })

  it('of a plain tower reaches the families that watch their camp, and the average a tick later', () => {
    setTable()
    buildWith(EFFECT_TYPES, 1, 2)
    const heard = hearEffects()
    build(2, Hero.other, 2)
    expect(heard.splice(0)).toEqual(
      words('1037+2 1033 1049 1042 1068 1065:2 1076:2 1566:2 1597:2 1504+2 1548 1549 1604:0 7004'),
    )
    pass(TICK_MS)
    expect(heard).toEqual(['1505:2'])
  })
})

describe('a removal', () => {
  it('is heard by the copy, then by those who stay', () => {
    setTable()
    hearEffects()
    buildWith(EFFECT_TYPES, 1, 2)
    const leaving = buildWith(EFFECT_TYPES, 2, 2)
    const sources: unknown[] = []
    const heard = hearEffects({ 1027: (_, { attackTarget }) => sources.push(attackTarget?.gid) })
    towers().removeTower(leaving.gid)
    expect(heard).toEqual(
      words(`1027 1548 1027 1042 1068 1548 1031 1053 1037+2 1054 1056 1059 1083 1085 1591
        1504+2 1033 1049 1065:2 1076:2 1597:2 1529 1549`),
    )
    expect(sources).toEqual([0, towers().getTowerDic().list[0].voRole.gid])
  })

  it.each([
    [[1604, 1566, 1042], '1042', true],
    [[1604, 1566], '1566:2+true', true],
    [[1604, 1501], '1604:2', false],
    [[1565], '1037+2', true],
  ])('of a tower with %j begins with %s; the average is checked: %s', (types, first, checksAverage) => {
    setTable()
    buildWith([1505], 1, 2)
    const leaving = buildWith(types, 2, 2)
    const heard = hearEffects()
    towers().removeTower(leaving.gid)
    pass(TICK_MS)
    expect(heard).toEqual([first, '1504+2', '1033', '1049', ...(checksAverage ? ['1505:2'] : [])])
  })
})

it.each([
  [1, ''],
  [2, '1601 1601'],
])('a swap in camp %d', (camp, gourds) => {
  setTable()
  giveDeckHero(camp, 1551)
  const pair = [1, 2].map(index => buildWith(EFFECT_TYPES, index, camp))
  const heard = hearEffects()
  towers().swapTower(pair[0], pair[1])
  expect(heard).toEqual(
    words(`1042 1068 1548 1551:${camp} 1027 1548 1027 1042 1068 1548 ${gourds}
      1056 1604:1 1065:${camp} 1076:${camp} 1566:${camp} 1597:${camp}`),
  )
})

describe('a merge', () => {
  const bothSides = (camp: number) => `
    1045+true 1039 1055:${camp} 1066 1090 1028 1521 1062 1577 1589 1526 5007 5008 5009 5010 5024 1563 1546:0 1562:0`

  /** What is asked until the dragged tower leaves. */
  function heardOfMerge(camp: number, merge: () => void): string[] {
    giveDeckHero(camp, 1589)
    hearEffects()
    const types = EFFECT_TYPES.filter(type => type !== 1579)
    for (const index of [1, 2]) buildWith(types, index, camp)
    const heard = hearEffects()
    merge()
    expect(heard.filter(one => one === '1026')).toHaveLength(1)
    return heard.slice(0, heard.indexOf('1027'))
  }

  it('is decided and applied by the client that acts', () => {
    setOnlineTable()
    expect(heardOfMerge(1, () => actions().mixTower(1, 1, 2))).toEqual(
      words(`1074 1503:-1 1008 1032 1024 1099:1 1095 1046 1502 1527 1610 1556 ${bothSides(1)}`),
    )
  })

  it('is only followed by the other one', () => {
    setOnlineTable()
    const replay = () => ServicePlayerActionSyncControl.getInstance().mixTower(2, 1, 2, Hero.other, 1, 2, 5)
    expect(heardOfMerge(2, replay)).toEqual(words(bothSides(2)))
  })
})

it('a tower that one of its effects replaces as it is built is asked nothing more', () => {
  setTable()
  const heard = hearEffects({ 1019: () => build(1, Hero.other, 1) })
  buildWith([1019, 1056, 7004, 7014], 1)
  expect(heard.filter(one => /^(1019|1056|70)/.test(one))).toEqual(['1019:0'])
})

it('a kill is counted by the tower that carries the effect for it, else by the hero in the deck', () => {
  setTable()
  giveDeckHero(1, 1587)
  const sources: unknown[] = []
  hearEffects({ 1587: (_, { attackTarget }) => sources.push(attackTarget) })
  const kill = () => {
    const [{ id }] = Object.values(CSVMonsterData.parseAllData())
    const { voRole } = PveMonsterControl.getInstance().addMonster({ id, homeaway: 1, kind: 5 })!
    actions().monsterHpChange(voRole, 1, voRole.hp)
  }
  kill()
  const tower = buildWith([1587], 1)
  kill()
  expect(sources).toEqual([undefined, tower])
})
