import { describe, expect, it, vi } from 'vitest'
import { PveBuffControl } from '../../../src/modules/battle/base/buff/PveBuffControl'
import { TowerState } from '../../../src/modules/battle/base/kinds'
import { DURATION, TICK_MS } from '../../../src/modules/battle/base/rules'
import { renders } from '../../../src/modules/battle/base/seams/renders'
import { transport } from '../../../src/modules/battle/base/seams/transport'
import { EffectType } from '../../../src/modules/battle/base/skilleffect/effectTypes'
import { build, pass, until } from '../fixture'
import {
  Animation,
  ATTACK_SKILL,
  actions,
  at,
  Buff,
  boardOf,
  buildWith,
  Hero,
  hear,
  hearEffects,
  setOnlineTable,
  setTable,
  skillWith,
  square,
  towers,
} from './table'

const ticksOf = (ms: number) => Math.ceil(ms / TICK_MS) * TICK_MS

describe('neighbours', () => {
  it.each([
    [1, 1, false, [6, 2]],
    [1, 5, false, [10, 4]],
    [1, 6, true, [6, 1, 11, 7]],
    [2, 1, false, [6, 2, 7]],
    [2, 8, false, [3, 13, 7, 9, 2, 4, 12, 14]],
    [2, 15, false, [10, 14, 9]],
    [3, 1, false, [2, 3, 4, 5, 6, 11]],
    [3, 8, true, [6, 7, 8, 9, 10, 3, 13]],
    [4, 8, true, []],
  ])('of shape %d around square %d, itself %s: %j', (shape, index, withSelf, expected) => {
    setTable()
    for (let i = 15; i >= 1; i--) for (const camp of [1, 2]) build(camp, Hero.plain, i)
    const found = towers().getTowersByAuraType(shape, at(index, 2)!, withSelf)
    expect(found.map(({ voRole }) => voRole)).toEqual(expected.map(i => at(i, 2)))
  })

  it('have an aura once, for as long as they stand beside its giver', () => {
    setTable({ deck: [Hero.plain, Hero.aura] })
    const gains = () => [2, 3].map(i => at(i, 2)!.getCurrentAttributeByType(1) - 10)
    build(2, Hero.plain, 2)
    const giver = build(2, Hero.aura, 1).voRole
    build(2, Hero.plain, 3)
    const far = build(2, Hero.plain, 8).voRole
    expect(gains()).toEqual([7, 0])

    const seeds = [giver.randomSeed, far.randomSeed]
    towers().swapTower(giver, far)
    expect(gains()).toEqual([0, 7])
    expect([at(8, 2), giver.x, giver.y]).toEqual([giver, square(8, 2).x, square(8, 2).y])
    expect([square(1, 2).isHaveTower, square(8, 2).isHaveTower]).toEqual([true, true])
    expect(giver.randomSeed === seeds[0] && far.randomSeed === seeds[1]).toBe(true)

    towers().removeTower(giver.gid)
    expect(gains()).toEqual([0, 0])
  })
})

describe('states', () => {
  it('go from building to rest, and through an attack that tells its effects', () => {
    setTable()
    square(1).isLeftDirectX = false
    const heard = hearEffects()
    const record = buildWith([EffectType.buffAfterAttack], 1)
    const tower = towers().getTowerByGid(record.gid)!
    expect(until(() => tower.stateType === TowerState.rest)).toBe(ticksOf(DURATION.towerBuilding))

    heard.length = 0
    record.skillSpeedPercent = 2
    tower.switchState(TowerState.attack)
    expect(record.animationId).toBe(Animation.attack)
    expect(until(() => tower.stateType === TowerState.afterAttack)).toBe(ticksOf(DURATION.towerAttack / 2))
    expect([record.animationId, heard]).toEqual([Animation.idle, ['buffAfterAttack']])

    tower.switchState(TowerState.skill)
    expect(until(() => tower.stateType === TowerState.rest)).toBe(ticksOf(DURATION.towerSkill))
  })

  it('face as the square says, unless told once to keep their angle', () => {
    setTable()
    square(1).isLeftDirectX = true
    const tower = build(1, Hero.plain, 1)
    const shown = () => {
      tower.switchState(TowerState.building)
      return tower.voRole.animationId
    }
    Object.assign(tower.voRole, { angle: 0, isKeepAngle: true })
    expect([shown(), shown()]).toEqual([Animation.building, Animation.building + Animation.left])
  })

  it('stay locked until the wave ends, and tell their render', () => {
    setTable()
    const render = {
      born() {},
      levelUp() {},
      moved() {},
      addBoneEffect() {},
      release: vi.fn(),
      setLocked: vi.fn(),
    }
    hear(renders, 'tower').mockReturnValue(render as never)
    const tower = build(1, Hero.plain, 1)
    PveBuffControl.getInstance().addBuff(Buff.lock, tower, undefined, undefined)
    pass(5000)
    expect([tower.isCanOperate(), towers().getTowerArrayByCampNoLock(1)]).toEqual([false, []])
    towers().clearTowerLock()
    expect([tower.isCanOperate(), PveBuffControl.getInstance().getAllBuffByTarget(tower)]).toEqual([true, []])
    expect(render.setLocked.mock.calls).toEqual([[true], [false]])

    tower.switchState(TowerState.removal)
    tower.switchState(TowerState.attack)
    expect([boardOf(1), square(1).isHaveTower, tower.isRemove, tower.stateType]).toEqual([[], false, true, 0])
    expect(render.release).toHaveBeenCalledOnce()
  })
})

describe('skills', () => {
  it('come and go with their clocks and their effects', () => {
    setTable()
    const tower = towers().getTowerByGid(
      buildWith([EffectType.buffAfterAttack, EffectType.monkeyKing], 1).gid,
    )!
    tower.insteadSkill(ATTACK_SKILL, skillWith(EffectType.buffAfterAttack))
    tower.addSkillByID(123_456_789)
    expect(tower.getskillRefresher().map(clock => clock.getSkillData().id)).toEqual([
      skillWith(EffectType.monkeyKing),
      ATTACK_SKILL,
    ])
    expect([...tower.voRole.skillEffectMap.keys()]).toEqual([EffectType.monkeyKing])
    until(() => tower.stateType === TowerState.attack, 3000)
  })

  it('end in the middle of a tick when one of them has the tower replaced', () => {
    setTable()
    const heard = hearEffects({ [EffectType.throwsAtRelease]: () => build(1, Hero.other, 1) })
    const tower = towers().getTowerByGid(
      buildWith([EffectType.throwsAtRelease, EffectType.turnsIntoHero], 1).gid,
    )!
    for (const type of [EffectType.throwsAtRelease, EffectType.turnsIntoHero])
      tower.activeSkill(skillWith(type))
    pass(1000)
    expect([heard.includes('throwsAtRelease'), heard.includes('turnsIntoHero'), boardOf(1)]).toEqual([
      true,
      false,
      ['1:9002/1'],
    ])
  })
})

it.each([
  [[EffectType.snipe], 'm_energy_num'],
  [[EffectType.summonsInTime, EffectType.markersByKills], 'm_summonNum'],
  [[EffectType.markersByKills], 'markersNum'],
  [[EffectType.formAfterMerges], 'm_beMixNum'],
  [[EffectType.gourd], 'm_summonGourdNum'],
  [[EffectType.gourdBuff], 'm_summonGourdNum'],
] as const)('a tower with %j gets its %s back as it was kept', (types, field) => {
  setTable()
  const tower = buildWith(types, 1)
  towers().setCollectParamInt(towers().getTowerByGid(tower.gid)!, 6)
  expect([tower[field], towers().getCollectParamInt(tower)]).toEqual([6, 6])
})

it.each([
  [
    [EffectType.equipEnergyAtRecycling, EffectType.loveAtRecycling, EffectType.recycled],
    'recycled buffAtSameLevel+1 clock anubis loveAtRecycling:true left 1:9001/1, gid 0 equipEnergyAtRecycling',
  ],
  // It comes back, so nothing is paid for it.
  [
    [
      EffectType.equipEnergyAtRecycling,
      EffectType.loveAtRecycling,
      EffectType.guanYuReturns,
      EffectType.recycled,
    ],
    'recycled guanYuReturns buffAtSameLevel+1 clock anubis loveAtRecycling:true left 1:9001/1, gid 0',
  ],
])('only a tower whose effects answer to it can be recycled: %j', (types, answers) => {
  setTable()
  const heard = hearEffects({
    [EffectType.loveAtRecycling]: (_, { attackTarget }) =>
      heard.push(`left ${boardOf(1)}, gid ${attackTarget?.gid}`),
  })
  const plain = buildWith([], 1)
  const tower = buildWith(types, 2)
  heard.length = 0
  for (const one of [plain, tower, tower]) towers().recoverTower(one)
  expect(heard.join(' ')).toBe(answers)
})

it('a recycled tower tells its effects that it was transformed, and the other client that it is gone', () => {
  setOnlineTable()
  const tower = buildWith([EffectType.loveAtRecycling], 4)
  PveBuffControl.getInstance().addBuff(Buff.shape, towers().getTowerByGid(tower.gid), tower, tower)
  const heard = hearEffects()
  const sent = hear(transport, 'requestBattle_towerStateSync')
  towers().recoverTower(tower)
  const [[states]] = sent.mock.calls
  expect([heard.at(-1), square(4).isHaveTower]).toEqual(['loveAtRecycling', false])
  expect([states.keys, states.values]).toMatchObject([[4], [{ state: TowerState.removal, roleIdentity: 1 }]])
})

it('a row that is missing leaves the square free, and a level without a row changes nothing', () => {
  setTable({ deck: [Hero.plain, Hero.broken] })
  const tries = [
    [Hero.broken, 1, 2],
    [Hero.plain, 4, 1],
    [Hero.plain, 1, 5],
    [Hero.other, 1, 1],
  ]
  for (const [id, level, mixLevel] of tries)
    expect(towers().buildTower({ id }, square(1), level, mixLevel, 1)).toBeUndefined()
  expect(square(1).isHaveTower).toBe(false)

  const tower = towers().addTower({ id: Hero.plain }, square(1))!.voRole
  expect(towers().addTower({ id: Hero.plain }, square(1))).toBeUndefined()
  expect(actions().buildTower(1, Hero.broken, 1, 1, 2, 1, 1)).toBeUndefined()
  towers().levelUpTower(4, { id: Hero.plain }, 1)
  expect([at(1), tower.levelUpData.level]).toEqual([tower, 1])
})
