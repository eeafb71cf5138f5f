import { describe, expect, it } from 'vitest'
import { PveBuffControl } from '../../../src/modules/battle/base/buff/PveBuffControl'
import { VOPveExtAttributeControl } from '../../../src/modules/battle/base/ext_attribute/VOPveExtAttributeControl'
import { NetMod } from '../../../src/modules/battle/base/kinds'
import { EffectType } from '../../../src/modules/battle/base/skilleffect/effectTypes'
import { raisedAttack, raisedAttackSpeed, withBuffs } from '../../../src/modules/battle/base/tower/attributes'
import { VORole } from '../../../src/modules/battle/base/vos/VORole'
import { HitKind } from '../../../src/modules/battle/base/vos/VOTower'
import { build } from '../fixture'
import { amount, Buff, buildWith, Hero, hearEffects, setTable, towers } from './table'

describe('the formulas', () => {
  it.each([
    [-100, 0, 1],
    [-50, 4, 2 / 1.5],
    [0, 8, 2],
    [50, 12, 4],
    [75, 14, 8],
    [100, 16, 200],
    [250, 28, 200],
  ])('%d percent make an attack of 8 into %d, and an attack speed of 2 into %d', (percent, attack, speed) => {
    expect([raisedAttack(8, percent), raisedAttackSpeed(2, percent)]).toEqual([attack, speed])
  })

  it.each([
    [1, 1001, 5, 17],
    [1, 2001, 0.5, 17],
    [2, 1002, 1.5, 15],
    [3, 1003, -2, 10],
  ])(
    'attribute %d of base 10, now 12, with buffs of type %d worth %d is %d',
    (type, buffType, value, result) => {
      expect(withBuffs(type, 10, 12, buffType, value)).toBe(result)
    },
  )
})

describe("a tower's attributes", () => {
  const brought = {
    heroID: Hero.plain,
    level: 1,
    attr: [{ type: 1, value: 9000 }],
    equipAttr: [{ type: 1, value: 100 }],
  }
  const player = (roleID: string) => ({ roleID, score: 0, critValue: 230, heroes: [brought] })

  // The level adds 5 and the merge level 40 to the attack; the hero's row has 10, its level outside 3.
  it.each([
    ["the server's sums", NetMod.robot, 2, 135, 200],
    ["offline, the tables and the player's additions", NetMod.offline, 1, 59, 235],
    ['offline in the other camp, only the rows', NetMod.offline, 2, 55, 205],
  ])('come from %s', (_, netMod, camp, attack, critDamage) => {
    setTable({ netMod, players: [player('1'), player('2')] })
    const tower = build(camp, Hero.plain, 1, 3, 2).voRole
    expect([1, 4, 0, 44].map(type => tower.getCurrentAttributeByType(type))).toEqual([
      attack,
      critDamage,
      0,
      0,
    ])
  })

  it('take extras into the base, and buffs on top; a copy bears no buffs', () => {
    setTable()
    const extra = VOPveExtAttributeControl.getInstance()
    extra.addExtAttribute(1, amount(10, 1), -1, -1, -1)
    extra.addExtAttribute(1, amount(0, 1, 0.1), -1, -1, 2)
    extra.addExtAttribute(1, amount(Number.NaN, 1))
    extra.addExtAttribute(1, amount(20, 11))
    extra.addExtAttribute(1, amount(50, 12))
    const tower = build(2, Hero.plain, 1, 3)
    const record = tower.voRole
    record.extStorngData.push({ arrtibuteStruct: amount(4, 1) })
    for (const id of [Buff.halfMore, Buff.aura])
      PveBuffControl.getInstance().addBuff(id, tower, record, record)

    expect(record.getTableDataAttributeByType(1)).toBe(50)
    expect(record.getBaseAttributeByType(1)).toBe(50 * 1.2 + 30 + 10 + 4)
    expect(record.getCurrentAttributeByType(1)).toBe(104 + 7 + 52)
    expect(record.getBaseAttributeByType(2)).toBe(4)
    expect(record.cloneTower().getCurrentAttributeByType(1)).toBe(100)
  })

  it('follow an effect on the attack at every reading, and can still be read after the tower has left', () => {
    setTable()
    let factor = 2
    hearEffects({ [EffectType.kings]: hundredths => (hundredths as number) * factor })
    const tower = buildWith([EffectType.kings], 1, 2)
    expect(tower.getCurrentAttributeByType(1)).toBe(20)
    factor = 3
    towers().removeTower(tower.gid)
    build(2, Hero.other, 1, 4)
    expect([tower.heroID, tower.getCurrentAttributeByType(1)]).toEqual([Hero.plain, 30])
  })
})

it('counts hits on one target until another target, or a new kind of hit, comes', () => {
  setTable()
  const tower = build(1, Hero.plain, 1).voRole
  const { single, range } = HitKind
  const hits = [
    [5, single],
    [5, single],
    [5, single],
    [5, range],
    [5, single],
    [6, range],
  ]
  const counts = hits.map(([gid, kind]) => {
    tower.recordAttackTarget(Object.assign(new VORole(), { gid }), kind)
    return tower.m_attack_target[single]?.attackNum
  })
  expect(counts).toEqual([0, 1, 2, 0, 1, 0])
})
