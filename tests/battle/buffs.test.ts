import { describe, expect, test } from 'vitest'
import { type RowOf, rows } from '../../content/rows'
import { buffClasses } from '../../src/modules/battle/base/buff/buffClasses'
import type { IPveBuffable } from '../../src/modules/battle/base/buff/IPveBuffable'
import { PveBuffUtils } from '../../src/modules/battle/base/buff/PveBuffUtils'
import { PveBulletControl } from '../../src/modules/battle/base/bullet/PveBulletControl'
import { NetMod, RoleType, TowerState } from '../../src/modules/battle/base/kinds'
import { PveMonsterControl } from '../../src/modules/battle/base/monster/PveMonsterControl'
import { extras } from '../../src/modules/battle/base/seams/extras'
import { show } from '../../src/modules/battle/base/seams/show'
import { transport } from '../../src/modules/battle/base/seams/transport'
import { PveTowerControl } from '../../src/modules/battle/base/tower/PveTowerControl'
import { VORole } from '../../src/modules/battle/base/vos/VORole'
import { CSVPveBuffData, CSVPveBuffGroup, CSVSkillTableData } from '../../src/staticdata/skills'
import {
  AVATAR,
  addMonster,
  amount,
  buffs,
  HERO,
  listen,
  OTHER_HERO,
  readyTower,
  STRIKE,
  share,
  start,
} from './buffKit'
import { type BattleOptions, endBattle, pass, player, until } from './fixture'

const Group = { one: 70001, two: 70002, three: 70003, atMost: 70004, atLeast: 70005 }
const Skill = { plain: 70001, slowing: 70002, burning: 70003, stunning: 70004, marking: 70005, aura: 70006 }

const lasts = (ms: number) => ({ workTime: amount(ms), workCount: 1 })
const worth = (value: number) => ({ propertySourceTower: amount(value) })
const renewing = { groupID: Group.one, isRefreshOneLevel: true }

const BUFFS = {
  renews: { type: 1001, groupID: Group.two, level: 1, isRefreshOneLevel: true, ...lasts(5000) },
  keeps: { type: 1001, groupID: Group.two, level: 1, ...lasts(5000) },
  higher: { type: 1001, groupID: Group.two, level: 2, isRefreshOneLevel: true, ...lasts(100) },
  stacking: { type: 1001, groupID: Group.three, ...worth(5), effectType: 7 },
  untold: { type: 1001, effectType: 19, isDebuff: true },
  ending: { type: 1014, ...lasts(100), skillVecbuffEnd: [Skill.plain] },
  immune: { type: 1013, paramInt: 77 },
  once: { type: 1014, oneTime: true },
  speedUp: { type: 1002, towerAttackSpeedLevel: 1, ...worth(20) },
  speedDown: { type: 1002, towerAttackSpeedLevel: 1, ...worth(-10) },
  speedApart: { type: 1002, towerAttackSpeedLevel: 2, ...worth(50) },
  capped: { type: 1004, groupID: Group.atMost, ...worth(75) },
  floored: { type: 1004, groupID: Group.atLeast, ...worth(50) },
  percentCapped: { type: 2001, paramInt: 30, propertySourceFix: true, ...worth(50) },
  percentOfOwn: { type: 2002, param1Int: 1, ...worth(50) },
  ofTrained: { type: 1009, paramInt: OTHER_HERO, propertySourceTower: { ...share(0.5, 1), paramAbs: 70 } },
  ofUnfielded: { type: 1009, paramInt: 5, ...worth(130) },
  love: { type: 1222, param1Int: 10, paramStruct: amount(5) },
  greatLove: { type: 1222, param1Int: 10, paramStruct: amount(5), param2Int: 20, param3Int: 1, paramInt: 7 },
  following: { type: 1001, propertySourceTower: share(0.5, 1) },
  fixed: { type: 1001, propertySourceTower: share(0.5, 1), propertySourceFix: true },
  lock: { type: 1302, groupID: Group.two },
  loneLock: { type: 1302, groupID: Group.one, ...lasts(5000) },
  sleep: { type: 1206 },
  shape: { type: 1011, paramInt: AVATAR + 1 },
  otherShape: { type: 1011, paramInt: AVATAR + 2 },
  slow: { type: 1101, ...renewing, ...lasts(1500), ...worth(-30) },
  deepSlow: { type: 1101, ...worth(-60) },
  burn: { type: 1201, ...renewing, workTime: amount(1500), workCount: 2, propertySourceTower: share(0.2, 1) },
  poison: { type: 1201, workTime: amount(100), workCount: 3, propertySourceTower: share(0.1, 1) },
  stun: { type: 1202, ...lasts(500) },
  mark: { type: 1024, ...renewing, ...lasts(5000), ...worth(50) },
  attackAura: { type: 2001, effectType: 1, ...worth(20) },
  speedAura: { type: 1002, effectType: 1, ...worth(-100) },
  back: { type: 1204, paramInt: 9, oneTime: true, oneTimeEffect: 8 },
  artillery: { type: 1219, param1Int: 100, paramInt: 10000, paramFloat: 0.5, ...lasts(100) },
  trap: { type: 1207, paramInt: 4, ...lasts(300) },
  deathSkill: { type: 1109, param1Int: Skill.plain },
  leavingSkill: { type: 1111, param1Int: Skill.plain },
  forTowers: { type: 1216, paramInt: 70003 },
  forMonsters: { type: 1215, paramInt: 70003 },
  renewedForTowers: { type: 1216, paramInt: 70003, ...renewing, ...lasts(1000) },
  unrenewedForTowers: { type: 1216, paramInt: 70003, groupID: Group.one, ...lasts(1000) },
} satisfies Record<string, Omit<RowOf<typeof CSVPveBuffData.columns>, 'id'>>

type Name = keyof typeof BUFFS
const idOf = (name: Name) => 70000 + Object.keys(BUFFS).indexOf(name)
const onHit = (id: number, name: Name) => ({
  id,
  ...STRIKE,
  buffsInitHurt: [{ id: idOf(name), receiverType: 2 }],
})
const halfOfBase = { attributeType: 4, limitType: 2, limit: 0.5 }

const ROWS = [
  rows(
    CSVPveBuffData,
    Object.entries(BUFFS).map(([name, row]) => ({ id: idOf(name as Name), ...row })),
  ),
  rows(CSVPveBuffGroup, [
    { id: Group.one, maxNum: 1 },
    { id: Group.two, maxNum: 2 },
    { id: Group.three, maxNum: 3, animationIdVec: [11, 12, 13].map(id => ({ id, zOrder: id + 100 })) },
    { id: Group.atMost, maxNum: 9, limitType: 1, attributeLimit: halfOfBase },
    { id: Group.atLeast, maxNum: 9, limitType: -1, attributeLimit: halfOfBase },
  ]),
  rows(CSVSkillTableData, [
    { id: Skill.plain, ...STRIKE },
    onHit(Skill.slowing, 'slow'),
    onHit(Skill.burning, 'burn'),
    onHit(Skill.stunning, 'stun'),
    onHit(Skill.marking, 'mark'),
    {
      id: Skill.aura,
      cdTime: amount(1e9),
      aurasInitSkillStart: [idOf('attackAura'), idOf('speedAura')].map(id => ({
        id,
        receiverType: 1,
        auraType: 1,
      })),
    },
  ]),
]

function begin(options?: BattleOptions) {
  start(ROWS, options)
  return readyTower()
}

const give = (name: Name, holder: IPveBuffable, giver: VORole = holder.voRole) =>
  buffs().addBuff(idOf(name), holder, holder.voRole, giver)
const take = (name: Name, holder: IPveBuffable) => buffs().removeBuffByID(holder, idOf(name), true)
const heldBy = (holder: IPveBuffable) =>
  buffs()
    .getAllBuffByTarget(holder)
    .map(buff => Object.keys(BUFFS)[buff.buffId - 70000])
const bulletCount = () => PveBulletControl.getInstance().bullets.length

/** Stands for a trainer or a player's skill. */
function unitOf(roleType: number, campId = 1): IPveBuffable {
  const voRole = Object.assign(new VORole(), { roleType, campId, gid: 1 })
  return {
    voRole,
    render: undefined,
    stateType: 0,
    isRemove: false,
    switchState() {},
    onHurt() {},
    refresh() {},
  }
}

test("the content's buffs have a class and a group", () => {
  begin()
  const types = buffClasses().flatMap(buffClass => buffClass.types)
  expect(new Set(types).size).toBe(types.length)
  const isSound = (row: CSVPveBuffData) =>
    types.includes(row.type) && (!row.groupID || CSVPveBuffGroup.getData(row.groupID))
  expect(Object.values(CSVPveBuffData.parseAllData()).filter(row => !isSound(row))).toEqual([])
})

describe('the store', () => {
  test.each([
    ['renews', true, [3000, 5000]],
    ['keeps', false, [3000, 1000]],
  ] as const)('a third buff in a group of two that %s', (name, isKept, lifetimes) => {
    const tower = begin()
    for (const ms of [3000, 1000]) give(name, tower)!.lifetime = ms
    expect(!!give(name, tower)).toBe(isKept)
    expect(
      buffs()
        .getAllBuffByTarget(tower)
        .map(buff => buff.lifetime),
    ).toEqual(lifetimes)
  })

  test('a higher level stays, however little is left of it', () => {
    const tower = begin()
    for (const name of ['higher', 'renews', 'renews'] as const) give(name, tower)
    expect(heldBy(tower)).toEqual(['higher', 'renews'])
  })

  test('a buff ends in the pass after its time, and only then fires its skills', () => {
    const { voRole: giver } = begin()
    const monster = addMonster()
    give('ending', monster, giver)
    take('ending', monster)
    give('ending', monster, giver)
    buffs().refresh(150)
    expect([heldBy(monster), bulletCount()]).toEqual([['ending'], 0])
    buffs().refresh(1)
    expect([heldBy(monster), bulletCount()]).toEqual([[], 1])
  })

  test('an immune unit takes nothing, a one-time buff comes once, and a class takes only its kind of unit', () => {
    const tower = begin()
    const shown = listen(show, 'boneEffect')
    give('once', tower)
    take('once', tower)
    expect(give('once', tower)).toBeUndefined()
    expect(give('stun', tower)).toBeUndefined()
    expect(buffs().addBuff(69999, tower, undefined, undefined)).toBeUndefined()
    give('immune', tower)
    expect([give('stacking', tower), give('immune', tower)]).toEqual([undefined, undefined])
    expect(heldBy(tower)).toEqual(['immune'])
    expect(shown).toHaveBeenLastCalledWith(tower.voRole, 77)
  })

  test('one skeleton stands for a stack', () => {
    const tower = begin()
    const shown = listen(show, 'buffStack')
    for (let i = 0; i < 3; i++) give('stacking', tower)
    take('stacking', tower)
    expect(shown).toHaveBeenLastCalledWith(tower.voRole, 1001, Group.three, 12, 112)
    buffs().removeBuffByID(tower, idOf('stacking'))
    expect(shown.mock.calls.map(call => call[3])).toEqual([11, 12, 13, 12, 11, 0])
  })

  test('buffs are found and removed by id, effect type, harm and giver', () => {
    const tower = begin()
    const [boss, other] = [addMonster(), addMonster()]
    give('stacking', tower, boss.voRole)
    give('stacking', tower, other.voRole)
    give('untold', tower)
    const count = (id: number, effectType: number) =>
      buffs().checkRoleBuff(1001, tower, id, effectType)?.length
    expect([count(0, 0), count(idOf('stacking'), 0), count(0, 19), count(idOf('stacking'), 19)]).toEqual([
      3,
      2,
      1,
      undefined,
    ])

    // Its record serves the next monster, which must not pass for the giver.
    const { gid } = boss.voRole
    PveMonsterControl.getInstance().removeMonster(gid)
    buffs().removeBuffByIDAndSource(tower, idOf('stacking'), addMonster().voRole.gid)
    expect(heldBy(tower)).toHaveLength(3)
    buffs().removeBuffByIDAndSource(tower, idOf('stacking'), gid)
    buffs().removeAllDeBuff(tower)
    expect(
      buffs()
        .getAllBuffByTarget(tower)
        .map(buff => buff.source),
    ).toEqual([other.voRole])
  })

  test('nothing reaches the next battle', () => {
    const { voRole: giver } = begin()
    give('leavingSkill', addMonster(), giver)
    give('stacking', unitOf(RoleType.trainer))
    endBattle()
    expect([buffs().all.length, bulletCount()]).toEqual([0, 0])
  })
})

describe('values', () => {
  test.each([
    [['speedUp', 'speedApart', 'speedDown'], 2, (1.2 / 1.1) * 1.5],
    [['capped', 'capped'], 4, 300],
    [['floored'], 4, 300],
    [['capped', 'floored', 'capped'], 4, 400],
    [['stacking', 'percentCapped'], 1, 135],
    [['percentOfOwn'], 12, 50],
    [['ofTrained'], 9, 1.2],
    [['ofUnfielded'], 9, 1.3],
  ] as const)('%j make attribute %i %f', (names, attribute, value) => {
    const tower = begin()
    for (const name of names) give(name, tower)
    const read = () => tower.voRole.getCurrentAttributeByType(attribute)
    expect([read(), read()]).toEqual([expect.closeTo(value, 10), expect.closeTo(value, 10)])
  })

  test.each([
    ['love', 25, 1.1],
    ['greatLove', 19, 1.12],
    ['greatLove', 20, 3.17],
  ] as const)('%s at %i is a factor of %f', (name, loveNum, factor) => {
    const tower = begin()
    player(1).loveNum = loveNum
    expect(give(name, tower)?.getSourceAttribute()).toBe(factor)
  })

  test('a value follows its giver unless it is fixed, and towers that feed each other come to an end', () => {
    const giver = begin()
    const tower = readyTower(2)
    const given = [give('following', tower, giver.voRole), give('fixed', tower, giver.voRole)]
    give('stacking', giver)
    expect(given.map(buff => buff?.getSourceAttribute())).toEqual([52.5, 50])
    give('following', giver, tower.voRole)
    expect(tower.voRole.getCurrentAttributeByType(1)).toBe(100 + 155 / 2 + 50)
  })
})

describe('what a buff does lasts until the last of its type has left', () => {
  test('lock', () => {
    const tower = begin()
    give('lock', tower)
    give('lock', tower)
    take('lock', tower)
    expect(tower.stateType).toBe(TowerState.locked)
    take('lock', tower)
    expect(tower.stateType).toBe(TowerState.rest)

    give('loneLock', tower)
    pass(100)
    expect(give('loneLock', tower)).toBeUndefined()
    expect(tower.stateType).toBe(TowerState.locked)
  })

  test('sleep', () => {
    const tower = begin()
    const monster = addMonster().voRole
    tower.addSkillByID(Skill.plain)
    tower.voRole.m_energy_num = 5
    give('sleep', tower)
    give('sleep', tower)
    take('sleep', tower)
    tower.addSkillByID(Skill.marking)
    pass(1500)
    expect([monster.hp, tower.voRole.m_energy_num]).toEqual([10000, 5])
    take('sleep', tower)
    expect(tower.voRole.m_energy_num).toBe(0)
    pass(1500)
    expect(monster.hp).toBe(9800)
  })

  test.each(['tower', 'monster'])('the shape of a %s', kind => {
    const [tower, monster] = [begin(), addMonster()]
    const unit = kind === 'tower' ? tower : monster
    const shape = () =>
      (kind === 'tower' ? tower.voRole.csvHeroAvataTableData : monster.voRole.csvMonsterAvataTableData).id -
      AVATAR
    give('shape', unit)
    give('otherShape', unit)
    expect(shape()).toBe(2)
    take('otherShape', unit)
    expect(shape()).toBe(1)
    take('shape', unit)
    expect(shape()).toBe(0)
  })

  test('stun', () => {
    begin()
    const monster = addMonster()
    give('stun', monster)
    give('stun', monster)
    take('stun', monster)
    expect(monster.voRole.isStatic).toBe(true)
    take('stun', monster)
    expect(monster.voRole.isStatic).toBe(false)
  })
})

describe('in a fight', () => {
  /** Up to the first hit. */
  function strike(skillId: number) {
    const tower = begin()
    const monster = addMonster().voRole
    tower.addSkillByID(skillId)
    until(() => monster.hp < 10000, 2000)
    return { tower, monster }
  }
  const leave = (tower: IPveBuffable) => PveTowerControl.getInstance().removeTower(tower.voRole.gid)

  test.each([
    ['slowed', Skill.slowing, 70],
    ['stunned', Skill.stunning, 0],
  ])('a monster that is hit is %s for a while', (_, skillId, speed) => {
    const { tower, monster } = strike(skillId)
    const pace = () => {
      const from = monster.curMoveDistance
      pass(330)
      return (monster.curMoveDistance - from) / 0.33
    }
    leave(tower)
    expect(pace()).toBeCloseTo(speed)
    pass(1300)
    expect(pace()).toBeCloseTo(100)
  })

  test.each([
    [1, 50, 70],
    [2, 0, 20],
  ])('%i deep slows against a resistance of %i leave a speed of %i', (count, resistSpeed, speed) => {
    begin()
    const monster = addMonster({ resistSpeed })
    for (let i = 0; i < count; i++) give('deepSlow', monster)
    expect(monster.voRole.getCurrentAttributeByType(1)).toBeCloseTo(speed)
  })

  test('a burn goes on when its tower has left', () => {
    const { tower, monster } = strike(Skill.burning)
    leave(tower)
    pass(5000)
    expect(monster.hp).toBe(10000 - 100 - 2 * 20)
  })

  test('a burn that is renewed before it works still works', () => {
    const { monster } = strike(Skill.burning)
    pass(3300)
    expect(monster.hp).toBe(10000 - 4 * 100 - 2 * 20)
  })

  test('a mark raises hits and poison, and poison kills', () => {
    const { tower, monster } = strike(Skill.marking)
    const marked = PveMonsterControl.getInstance().getMonsterByGid(monster.gid)!
    const weak = addMonster({ hp: 15, sp: 7 })
    const energy = player(1).sp
    for (const unit of [marked, weak]) give('poison', unit, tower.voRole)
    pass(1200)
    expect(monster.hp).toBe(10000 - 100 - 150 - 3 * 15)
    expect(player(1).sp).toBe(energy + 7)
  })

  test('an aura strengthens and quickens its neighbours while its tower stands', () => {
    const { tower, monster } = strike(Skill.plain)
    const far = readyTower(15)
    const giver = readyTower(2)
    giver.addSkillByID(Skill.aura)
    for (let i = 0; i < 2; i++) PveTowerControl.getInstance().refreshTowerAura(1)
    const nextHit = () => {
      const { hp } = monster
      return [until(() => monster.hp < hp, 2000), hp - monster.hp]
    }
    nextHit()
    nextHit()
    expect(nextHit()).toEqual([528, 120])
    expect(heldBy(far)).toEqual([])
    leave(giver)
    expect(heldBy(tower)).toEqual([])
    expect(nextHit()).toEqual([1023, 100])
  })

  test('death sets off a trap and a skill, and running out does not', () => {
    const { voRole: giver } = begin()
    const laid = listen(extras, 'layTrap')
    const monster = addMonster()
    give('trap', monster, giver)
    pass(500)
    expect(laid).not.toHaveBeenCalled()
    for (const name of ['trap', 'deathSkill', 'leavingSkill'] as const) give(name, monster, giver)
    take('leavingSkill', monster)
    expect(bulletCount()).toBe(1)
    monster.voRole.reduceHp(10000, 1)
    expect(bulletCount()).toBe(2)
    expect(laid.mock.calls).toEqual([[giver, 4, giver.homeaway, monster.voRole.curMoveDistance]])
  })

  test.each([
    [RoleType.playerSkill, 1_000_000, 200],
    [RoleType.playerSkill, 5000, 100],
    [RoleType.trainer, 1_000_000, 1],
  ])('artillery of role type %i at a fight power of %i burns for %i', (roleType, fightPower, damage) => {
    begin()
    player(1).roleInfo = { ...player(1).roleInfo, fightPower }
    const monster = addMonster()
    give('artillery', monster, unitOf(roleType).voRole)
    pass(500)
    expect(monster.voRole.hp).toBe(10000 - damage)
  })

  test.each([
    ['alone', NetMod.robot, 2, {}, { distance: 0, marks: 1, sent: 0 }],
    ['online, for the own camp', NetMod.online, 1, {}, { distance: 0, marks: 1, sent: 1 }],
    ['online, for the other', NetMod.online, 2, {}, { distance: 50, marks: 0, sent: 0 }],
    ['for a player who left', NetMod.online, 2, { isTrusteeship: true }, { distance: 0, marks: 1, sent: 0 }],
    ['when it is restored', NetMod.online, 1, { isRecovery: true }, { distance: 50, marks: 1, sent: 0 }],
  ])(
    'sending a monster back %s',
    (_, netMod, camp, how: { isTrusteeship?: boolean; isRecovery?: boolean }, expected) => {
      begin({ netMod })
      const giver = readyTower(2, camp).voRole
      player(2).isTrusteeship = !!how.isTrusteeship
      const [marks, sent] = [listen(show, 'oneTimeEffect'), listen(transport, 'requestBattle_effectSync')]
      const monster = addMonster({ distance: 50 }, camp)
      buffs().addBuff(idOf('back'), monster, undefined, giver, how.isRecovery)
      expect({
        distance: monster.voRole.curMoveDistance,
        marks: marks.mock.calls.length,
        sent: sent.mock.calls.length,
      }).toEqual(expected)
    },
  )

  test.each([
    ['forTowers', RoleType.playerSkill, [1, 0, 0, 0, 0]],
    ['forTowers', RoleType.trainer, [1, 0, 0, 0, 1]],
    ['forTowers', RoleType.duelSkill, [1, 1, 0, 0, 0]],
    ['forMonsters', RoleType.playerSkill, [0, 0, 1, 0, 0]],
    ['forMonsters', RoleType.duelSkill, [0, 0, 1, 1, 0]],
  ] as const)('a buff %s on role type %i hands another on, and takes it back', (name, roleType, expected) => {
    const holder = unitOf(roleType)
    const units = [begin(), readyTower(1, 2), addMonster(), addMonster({}, 2), holder]
    const counts = () => units.map(unit => heldBy(unit).filter(held => held === 'stacking').length)
    give(name, holder)
    expect(counts()).toEqual(expected)
    take(name, holder)
    expect(counts()).toEqual([0, 0, 0, 0, 0])
  })

  test.each(['renewedForTowers', 'unrenewedForTowers'] as const)(
    'what a buff %s hands on outlasts a second one in its full group',
    name => {
      const [tower, holder] = [begin(), unitOf(RoleType.playerSkill)]
      give(name, holder)
      pass(500)
      give(name, holder)
      expect([heldBy(holder), heldBy(tower)]).toEqual([[name], ['stacking']])
      pass(1100)
      expect([heldBy(holder), heldBy(tower)]).toEqual([[], []])
    },
  )
})

describe('entries', () => {
  test('go to giver, target or object, and pass over those who have left', () => {
    const tower = begin()
    const [monster, gone, object] = [addMonster(), addMonster(), unitOf(RoleType.bullet)]
    const entries = (['mark', 'stacking', 'once', 'untold'] as const).map((name, i) => ({
      id: idOf(name),
      receiverType: [2, 1, 3, 4][i],
      auraType: 0,
    }))
    const copy = gone.voRole.cloneMonster()
    PveMonsterControl.getInstance().removeMonster(copy.gid)
    PveBuffUtils.addBuffs(entries, object, tower.voRole, monster.voRole)
    PveBuffUtils.addBuffs(entries, undefined, tower.voRole, copy)
    expect([tower, monster, object].map(heldBy)).toEqual([['stacking', 'stacking'], ['mark'], ['once']])
    expect(monster.voRole.voParam).toBe(tower.voRole)
  })

  test.each([
    [NetMod.online, 1, 'stacking', 1],
    [NetMod.online, 1, 'untold', 0],
    [NetMod.online, 2, 'stacking', 0],
    [NetMod.robot, 1, 'stacking', 0],
  ] as const)(
    'in net mode %i, camp %i gives a list with %s and sends %i requests',
    (netMod, camp, name, requests) => {
      begin({ netMod })
      const sent = listen(transport, 'requestBattle_NoticeOtherEffect')
      const [tower, { voRole: giver }] = [readyTower(4, camp), readyTower(9, camp, HERO, 3)]
      const ids = [idOf('stacking'), idOf(name)]
      PveBuffUtils.addBuffsAndSync(ids, tower.voRole, giver)
      expect(heldBy(tower)).toHaveLength(2)
      const towerData = {
        heroID: HERO,
        roleIdentity: giver.homeaway,
        posIndex: 9,
        levelUpLevel: 1,
        mixLevel: 3,
      }
      const records = ids.map(id => ({ type: 1, buffVec: [id], paramIntVec: [4, giver.homeaway], towerData }))
      expect(sent.mock.calls).toEqual(requests ? [[records]] : [])
    },
  )
})
