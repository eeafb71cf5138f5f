import { describe, expect, onTestFinished, test } from 'vitest'
import { rows } from '../../content/rows'
import { caculatTowerSkillHurtMonster } from '../../src/modules/battle/base/damage/towerDamage'
import { caculatTrainerSkillHurtMonster } from '../../src/modules/battle/base/damage/trainerDamage'
import { VOPveExtSkillControl } from '../../src/modules/battle/base/ext_skill/VOPveExtSkillControl'
import { FightType } from '../../src/modules/battle/base/fightTypes'
import type { IBOPveRole } from '../../src/modules/battle/base/IBOPveRole'
import { NetMod, RoleType } from '../../src/modules/battle/base/kinds'
import { PveMonsterControl } from '../../src/modules/battle/base/monster/PveMonsterControl'
import { PveWaveControl } from '../../src/modules/battle/base/PveWaveControl'
import { extras } from '../../src/modules/battle/base/seams/extras'
import { show } from '../../src/modules/battle/base/seams/show'
import { transport } from '../../src/modules/battle/base/seams/transport'
import { AbsSkillEffect } from '../../src/modules/battle/base/skilleffect/AbsSkillEffect'
import { EffectType, MARKERS, type MomentType } from '../../src/modules/battle/base/skilleffect/effectTypes'
import { PveSkillEffectControl } from '../../src/modules/battle/base/skilleffect/PveSkillEffectControl'
import type { BOTower } from '../../src/modules/battle/base/tower/BOTower'
import { PveTowerControl } from '../../src/modules/battle/base/tower/PveTowerControl'
import { Hostile, PveTowerShieldUtils } from '../../src/modules/battle/base/utils/PveTowerShieldUtils'
import type { VOMonster } from '../../src/modules/battle/base/vos/VOMonster'
import { VOPveControl } from '../../src/modules/battle/base/vos/VOPveControl'
import { VORole } from '../../src/modules/battle/base/vos/VORole'
import { CSVPveBuffData, CSVSkillEffectTableData, CSVSkillTableData } from '../../src/staticdata/skills'
import { addMonster, amount, buffs, HERO, listen, OTHER_HERO, STRIKE, start } from './buffKit'
import { type BattleOptions, build, endBattle, pass, player } from './fixture'

const ROGUELIKE = 18

const Buff = {
  plain: 70000,
  once: 70001,
  lasting: 70002,
  first: 70003,
  second: 70004,
  bingo: 70005,
  more: 70006,
  slow: 70007,
}

/** Each is a skill with these effect rows. */
const SKILLS = {
  scales: [
    { type: EffectType.damageScale, p4: 2 },
    { type: EffectType.damageScale, p4: 1.5 },
  ],
  cooling: [
    { type: EffectType.damageScale, p4: 2, cd: 1000 },
    { type: EffectType.damageScale, p4: 1.5 },
  ],
  onceOnly: [
    { type: EffectType.damageRateByHeroLevel, p4: 2 },
    { type: EffectType.damageRateByHeroLevel, p4: 1.5 },
  ],
  nesting: [
    { type: EffectType.meteorExtra, p4: 2 },
    { type: EffectType.damageScale, p4: 1 },
    { type: EffectType.anubisMoreCounted, p4: 3 },
  ],
  timed: [{ type: EffectType.summonsInTime, p1: 300 }],
  retained: [{ type: EffectType.summonsInTime, p1: 300, removeSourceRetain: true }],
  atOnce: [{ type: EffectType.summonsInTime, p1: 0 }],
  ofBoss: [{ type: EffectType.monsterLeaves, p1: 300, removeSourceRetain: true }],
  hearing: [
    { type: EffectType.equipBuffAtBuffCount },
    { type: EffectType.equipTwinBuff },
    { type: EffectType.shieldResetsSkill },
  ],
  sun: [{ type: EffectType.sun }, { type: EffectType.highSun }],
  yinYang: [{ type: EffectType.yinYang }, { type: EffectType.yinYangBuff }],
  set: [{ type: EffectType.equipAtSameLevel }],
  greedy: [{ type: EffectType.equipKillEnergy, p4: 2 }],
  lich: [{ type: 1565, p1: Buff.slow }],
  collecting: [
    { type: EffectType.markersByKills },
    { type: EffectType.equipTrophies, p4: 3 },
    { type: EffectType.equipKillEnergy, p4: 2 },
  ],
  aiming: [{ type: EffectType.snipe }],
  trainer: [
    { type: EffectType.trainerStealsEnergy },
    { type: EffectType.trainerBuffsShielded },
    { type: EffectType.trainerBuffsNewMonsters },
    { type: EffectType.freeze },
    { type: EffectType.trainerMoreUsesByHits },
  ],
  atBirth: [{ type: EffectType.equipMonsterBorn }, { type: EffectType.equipMonsterBorn }],
  ofHitPoints: [
    { type: EffectType.hitPointsChange },
    { type: EffectType.bossSkillAtHitPoints },
    { type: EffectType.monsterLeaves },
  ],
}

type Name = keyof typeof SKILLS
const names = Object.keys(SKILLS) as Name[]
const idOf = (name: Name) => 70000 + 10 * names.indexOf(name)

const ROWS = [
  rows(
    CSVSkillEffectTableData,
    names.flatMap(name => SKILLS[name].map((row, i) => ({ id: idOf(name) + i, ...row }))),
  ),
  // They are never due, and name one effect row that doesn't exist.
  rows(
    CSVSkillTableData,
    names.map(name => ({
      id: idOf(name),
      ...STRIKE,
      cdTime: amount(1e9),
      skillEffectVec: [69999, ...SKILLS[name].map((_, i) => idOf(name) + i)],
    })),
  ),
  rows(CSVPveBuffData, [
    { id: Buff.plain, type: 1001, effectType: 7 },
    {
      id: Buff.once,
      type: 1012,
      effectType: 12,
      paramVecInt: [1, 2],
      param1VecInt: [44, 45],
      paramFloat: 31,
    },
    { id: Buff.lasting, type: 1012, effectType: 13, paramVecInt: [1], paramInt: 1 },
    { id: Buff.first, type: 1001, effectType: 44 },
    { id: Buff.second, type: 1003, effectType: 45 },
    {
      id: Buff.bingo,
      type: 1203,
      paramStruct: amount(100),
      param1Int: 1,
      paramFloat: 0.1,
      invalidHeros: [OTHER_HERO],
    },
    { id: Buff.more, type: 1211, paramStruct: amount(0.5), invalidHeros: [OTHER_HERO] },
    { id: Buff.slow, type: 1101 },
  ]),
]

const effects = () => PveSkillEffectControl.getInstance()
const begin = (options?: BattleOptions) => start(ROWS, options)
const register: typeof PveSkillEffectControl.standIn = (effectClass, types) => {
  const undo = PveSkillEffectControl.standIn(effectClass, types)
  onTestFinished(undo)
  return undo
}

/** A tower that is built with the skill. */
function towerWith(name: Name, square = 1, camp = 1, mixLevel = 1): BOTower {
  const skills = VOPveExtSkillControl.getInstance()
  skills.addTowerExtSkill(idOf(name), HERO)
  const tower = build(camp, HERO, square, mixLevel)
  skills.destroy()
  return tower
}

const hit = (tower: BOTower, name: Name, monster: VOMonster) =>
  caculatTowerSkillHurtMonster(tower.voRole, monster, CSVSkillTableData.getData(idOf(name))!)

class Scale extends AbsSkillEffect<number> {
  check(): number {
    return this.data * this.skillData!.p4
  }
}

/** Notes each trigger of these types as [type, square of the source, value, ext]. */
function hear(...types: MomentType[]): unknown[][] {
  const heard: unknown[][] = []
  class Heard extends AbsSkillEffect {
    check(): void {
      const square = PveTowerControl.getInstance().getTowerByGid(this.attackTarget?.gid ?? 0)?.voRole
        .m_voTowerPosition.index
      heard.push([this.type, square, this.data, this.extData])
    }
  }
  register(Heard, types)
  return heard
}

/** No class answers these: what counts is that a piece carries them. */
const CARRIED: readonly number[] = [
  ...Object.values(MARKERS),
  EffectType.cardGauge,
  EffectType.doubleKill,
  EffectType.gathersEnergy,
  EffectType.vampireSkill,
  EffectType.yinYang,
]

/** Nobody asks for these: a weapon, or a buff that ends, sets off all effects of its own, whatever their types. */
const UNASKED: readonly number[] = [
  EffectType.equipEnergyInTime,
  EffectType.equipLevelUpInTime,
  EffectType.levelUpHero,
  EffectType.weaponMarksSquares,
  EffectType.weaponRecruits,
  EffectType.weaponReleases,
  EffectType.weaponShields,
  EffectType.weaponSummons,
  EffectType.weaponTransforms,
]

const battleFiles = import.meta.glob<string>(
  ['../../src/modules/battle/**/*.ts', '!**/*.test.ts', '!**/effectTypes.ts'],
  { eager: true, query: '?raw', import: 'default' },
)

test("every type is declared once; the content's effects are asked for, and a class answers them", () => {
  const types: number[] = Object.values(EffectType)
  expect(types.filter((type, i) => types.indexOf(type) !== i)).toEqual([])
  start([])
  const used = new Set(Object.values(CSVSkillEffectTableData.parseAllData()).map(({ type }) => type))
  // To register a class is not to ask for it.
  const code = Object.values(battleFiles)
    .join('')
    .replace(/\.register\([^)]*\)/g, '')
  const asked = new Set(code.match(/(?<=\bEffectType\.)\w+/g))
  const faults = Object.entries(EffectType).flatMap(([name, type]) => {
    if (!used.delete(type)) return []
    if (!CARRIED.includes(type) && !PveSkillEffectControl.isAnswered(type)) return `no class answers ${name}`
    return UNASKED.includes(type) || asked.has(name) ? [] : `nobody asks for ${name}`
  })
  expect([...faults, ...used]).toEqual([])
})

describe('a hit', () => {
  test.each([
    ['scales', [], 100],
    ['scales', [EffectType.damageScale], 300],
    ['scales', [EffectType.meteor], 100],
    ['onceOnly', [EffectType.damageRateByHeroLevel], 200],
  ] as const)('with the rows of %s and classes for %j deals %i', (name, types, damage) => {
    begin()
    register(Scale, types)
    expect(hit(towerWith(name), name, addMonster().voRole)).toBe(damage)
  })

  test('a cool-down holds back all rows of the type, for that tower, in that battle', () => {
    register(Scale, [EffectType.damageScale])
    const open = () => {
      begin()
      const [first, second, monster] = [towerWith('cooling'), towerWith('cooling', 2), addMonster().voRole]
      return [first, second].map(tower => () => hit(tower, 'cooling', monster))
    }
    const [first, second] = open()
    expect(first()).toBe(200)
    pass(990)
    expect([first(), second()]).toEqual([100, 200])
    pass(33)
    expect([first(), second()]).toEqual([200, 100])
    expect(open()[0]()).toBe(200)
  })

  test('a nested trigger has its own object, also of the same class', () => {
    class Nesting extends Scale {
      override check(): number {
        const more =
          this.type === EffectType.meteorExtra
            ? effects().checkByVORole(this.attackTarget, undefined, EffectType.anubisMoreCounted, 1)
            : 0
        return super.check() + more
      }
    }
    begin()
    register(Nesting, [EffectType.meteorExtra, EffectType.anubisMoreCounted])
    expect(hit(towerWith('nesting'), 'nesting', addMonster().voRole)).toBe(203)
  })

  test('an empty answer empties the value, so such a class is refused where a damage passes', () => {
    class Silent extends AbsSkillEffect {
      check(): void {}
    }
    begin()
    // @ts-expect-error: it answers no number
    register(Silent, [EffectType.damageRateByHeroLevel])
    expect(
      effects().checkOnceByVORole(
        towerWith('onceOnly').voRole,
        undefined,
        EffectType.damageRateByHeroLevel,
        100,
      ),
    ).toBeUndefined()
    expect(() => PveSkillEffectControl.register(Scale, [EffectType.damageRateByHeroLevel])).toThrow()
  })

  test.each([
    [Buff.bingo, HERO, 1100],
    [Buff.bingo, OTHER_HERO, 100],
    [Buff.more, HERO, 150],
    [Buff.more, OTHER_HERO, 100],
  ])('with buff %i of another tower, hero %i deals %i', (buffId, heroId, damage) => {
    begin()
    const [tower, giver] = [build(1, heroId, 1), build(1, HERO, 2)]
    buffs().addBuff(buffId, tower, undefined, giver.voRole)
    expect(hit(tower, 'scales', addMonster().voRole)).toBe(damage)
  })

  test("the lucky share draws from its giver's generator whatever the monster is", () => {
    const nextDraws = [false, true].map(hits => {
      begin()
      const [tower, giver, monster] = [build(1, HERO, 1), build(1, HERO, 2).voRole, addMonster().voRole]
      monster.csvMonsterData = { ...monster.csvMonsterData, type: 3 }
      buffs().addBuff(Buff.bingo, tower, undefined, giver)
      if (hits) expect(hit(tower, 'scales', monster)).toBe(100)
      else giver.randomSeed?.randomMinMaxInt(1, 100)
      return giver.randomSeed?.randomMinMaxInt(1, 9999)
    })
    expect(nextDraws[1]).toBe(nextDraws[0])
  })
})

describe('running effects', () => {
  /** They wait `p1` ms, then note their source's camp. */
  function timers(type: MomentType, atEnd = () => {}) {
    const log = { done: [] as (number | undefined)[], pooled: 0 }
    class Timer extends AbsSkillEffect {
      private left = 0
      check(): void {
        this.left = this.skillData!.p1
        if (!this.left) this.refresh(0)
      }
      override isAutoPool = () => false
      override refresh(elapsedMs: number): void {
        this.left -= elapsedMs
        if (this.left > 0) return
        log.done.push(this.attackTarget?.campId)
        effects().poolSkillEffectByType(type, this)
        atEnd()
      }
      override resetToPool(): void {
        log.pooled++
        super.resetToPool()
      }
    }
    register(Timer, [type])
    begin()
    return log
  }

  test('begin at a build, and end by themselves while others are walked', () => {
    const log = timers(EffectType.summonsInTime)
    towerWith('timed')
    towerWith('timed', 1, 2)
    towerWith('atOnce', 2)
    pass(297)
    expect(log).toEqual({ done: [1], pooled: 1 })
    pass(1000)
    expect(log).toEqual({ done: [1, 1, 2], pooled: 3 })
  })

  test('one that another ends is not refreshed any more', () => {
    const log = timers(EffectType.summonsInTime, () =>
      effects().removeSkillEffectByTypeAndCamp(EffectType.summonsInTime, 1),
    )
    for (const [square, camp] of [
      [1, 1],
      [2, 1],
      [1, 2],
    ])
      towerWith('timed', square, camp)
    pass(1000)
    expect(log).toEqual({ done: [1, 2], pooled: 3 })
  })

  test.each([
    ['timed', []],
    ['retained', [1]],
  ] as const)('a %s one whose tower leaves', (name, done) => {
    const log = timers(EffectType.summonsInTime)
    PveTowerControl.getInstance().removeTower(towerWith(name).voRole.gid)
    pass(1000)
    expect(log).toEqual({ done, pooled: 1 })
  })

  test('one that outlives a monster still knows it when its record serves another', () => {
    const log = timers(EffectType.monsterLeaves)
    VOPveExtSkillControl.getInstance().addMonsterExtSkill(idOf('ofBoss'), -1)
    PveMonsterControl.getInstance().removeMonster(addMonster({}, 2).voRole.gid)
    addMonster()
    pass(1000)
    expect(log.done).toEqual([2])
  })

  test('one that aims at a monster does not pass on to the next that gets its record', () => {
    const aims: unknown[] = []
    class Aiming extends AbsSkillEffect {
      check(): void {}
      override isAutoPool = () => false
      override refresh(): void {
        for (const { gid, hp } of [this.hurtTarget, this.extData] as VOMonster[]) aims.push([gid, hp])
      }
    }
    register(Aiming, [EffectType.snipe])
    begin()
    const [tower, monster] = [towerWith('aiming').voRole, addMonster().voRole]
    const { gid } = monster
    effects().checkByVORole(tower, monster, EffectType.snipe, false, monster)
    PveMonsterControl.getInstance().removeMonster(gid)
    expect(addMonster().voRole).toBe(monster)
    pass(1)
    expect(aims).toEqual([
      [gid, 0],
      [gid, 0],
    ])
  })

  test('end with the battle', () => {
    const log = timers(EffectType.summonsInTime)
    towerWith('retained')
    endBattle()
    expect(log).toEqual({ done: [], pooled: 1 })
  })
})

test.each([
  [0, [1]],
  [2, [2]],
  [3, [1, 2]],
  [7, [1]],
])('a boss effect of camp type %i acts on %j', (bossCampType, camps) => {
  const effect = new Scale()
  effect.skillData = { ...new CSVSkillEffectTableData(), bossCampType }
  effect.getBossSkillCampVec(2)
  expect(effect.getBossSkillCampVec(1)).toEqual(camps)
})

test('a unit hears of buffs that come and go', () => {
  begin()
  const heard = hear(EffectType.equipBuffAtBuffCount, EffectType.equipTwinBuff)
  const tower = towerWith('hearing', 4)
  buffs().addBuff(Buff.plain, tower, undefined, undefined)
  buffs().removeAllBuffFormEffectType(tower, 7)
  expect(heard).toEqual([5023, 5025, 5025].map(type => [type, 4, 1001, 7]))
})

describe('the moments of monsters and waves', () => {
  /** Gives both camps a trainer, and notes each trigger of these types as [type, camp of the source, ext]. */
  function withTrainers(types: MomentType[], options?: BattleOptions) {
    const heard: unknown[][] = []
    class Heard extends AbsSkillEffect {
      check(): void {
        heard.push([this.type, this.camp, this.extData])
      }
    }
    register(Heard, types)
    begin(options)
    const trainers = [1, 2].map(campId => {
      const voRole = Object.assign(new VORole(), { roleType: RoleType.trainer, campId, gid: campId })
      for (const i of SKILLS.trainer.keys()) voRole.addEffectMapByID(idOf('trainer') + i)
      return { voRole } as IBOPveRole
    })
    listen(extras, 'trainer').mockImplementation(camp => trainers[camp - 1])
    return { heard, trainers }
  }

  test.each([
    ['versus', FightType.ladder, [2]],
    ['co-op', FightType.cooperation, [1, 2]],
  ])('%s: trainers get the monster that is born or hurt', (_, fightType, camps) => {
    const { heard } = withTrainers([EffectType.trainerBuffsShielded, EffectType.trainerBuffsNewMonsters], {
      fightType,
    })
    const monster = addMonster({}, 2)
    monster.voRole.reduceHp(1, 2)
    const told = camps.map(camp => [EffectType.trainerBuffsShielded, camp])
    expect(heard.map(([type, camp]) => [type, camp])).toEqual([
      [EffectType.trainerBuffsNewMonsters, 2],
      ...told,
      ...told,
    ])
    expect(heard.map(([, , ext]) => ext === monster)).not.toContain(false)
  })

  test('trainers hear of the end of a wave, but not of one that is replayed', () => {
    const { heard } = withTrainers([EffectType.trainerStealsEnergy])
    PveWaveControl.getInstance().nextUnit(true)
    PveWaveControl.getInstance().nextUnit()
    expect(heard).toEqual([1, 2].map(camp => [EffectType.trainerStealsEnergy, camp, undefined]))
  })

  test("a trainer's hit sets off its own effects", () => {
    const { heard, trainers } = withTrainers([EffectType.freeze, EffectType.trainerMoreUsesByHits])
    const skill = CSVSkillTableData.getData(idOf('scales'))!
    caculatTrainerSkillHurtMonster(trainers[1].voRole, addMonster().voRole, skill)
    expect(heard).toEqual(
      [EffectType.freeze, EffectType.trainerMoreUsesByHits].map(type => [type, 2, undefined]),
    )
  })

  test.each([
    [ROGUELIKE, 1],
    [FightType.ladder, 0],
  ])('in fight type %i the whole deck answers a birth %i times', (fightType, times) => {
    const heard = hear(EffectType.equipMonsterBorn)
    begin({ fightType })
    for (const id of [HERO, OTHER_HERO])
      VOPveExtSkillControl.getInstance().addBattleHeroSkill(idOf('atBirth'), id)
    addMonster()
    expect(heard).toHaveLength(times)
  })

  test.each([
    ['a kill on the own path', FightType.ladder, 1, [20, 0]],
    ["a kill on the rival's path", FightType.ladder, 2, [0, 10]],
    ["a partner's kill", FightType.cooperation, 2, [20, 10]],
  ])('%s gives markers, and only the own share of its reward is raised', (_, fightType, camp, gains) => {
    const heard = hear(EffectType.markersByKills)
    register(Scale, [EffectType.equipTrophies, EffectType.equipKillEnergy])
    begin({ fightType })
    const trophies = listen(extras, 'addTrophies')
    for (const each of [1, 2]) towerWith('collecting', each, each)
    const before = [player(1).sp, player(2).sp]
    const monster = addMonster({ sp: 10, trophy: 5 }, camp).voRole
    monster.reduceHp(monster.hp, camp)
    expect(heard).toEqual([[EffectType.markersByKills, camp, camp, 0]])
    expect(before.map((sp, i) => player(i + 1).sp - sp)).toEqual(gains)
    expect(trophies.mock.calls).toEqual([[monster, 15]])
  })

  test('a monster hears of its hit points before and after they change, while it lives, and of its removal', () => {
    const heard: unknown[][] = []
    class Heard extends AbsSkillEffect {
      check(): void {
        heard.push([this.type, this.data, (this.attackTarget as VOMonster).hp, monster.isAlive])
      }
    }
    register(Heard, [EffectType.hitPointsChange, EffectType.bossSkillAtHitPoints, EffectType.monsterLeaves])
    begin()
    VOPveExtSkillControl.getInstance().addMonsterExtSkill(idOf('ofHitPoints'), -1)
    const monster = addMonster({ hp: 50 })
    monster.voRole.reduceHp(60, 1)
    pass(1000)
    expect(heard).toEqual([
      [EffectType.hitPointsChange, -10, 50, true],
      [EffectType.bossSkillAtHitPoints, -10, -10, true],
      [EffectType.monsterLeaves, true, -10, false],
    ])
  })
})

describe('families', () => {
  const typesAndSquares = (heard: unknown[][]) => heard.splice(0).map(([type, square]) => [type, square])

  test("the sun speaks through the camp's first carrier, then through the first of all", () => {
    begin()
    towerWith('sun', 7, 2)
    const heard = hear(EffectType.sun, EffectType.highSun)
    effects().checkSunEffect(1)
    expect(typesAndSquares(heard)).toEqual([[EffectType.highSun, 7]])
    towerWith('sun', 3)
    expect(typesAndSquares(heard)).toEqual([
      [EffectType.sun, 3],
      [EffectType.highSun, 7],
    ])
  })

  test.each([
    [FightType.ladder, [], [0, 1]],
    [FightType.cooperation, [[EffectType.yinYangBuff, 7]], [1, 1]],
  ])(
    "in fight type %i, the other camp's carriers count only for a partner",
    (fightType, triggers, slowed) => {
      begin()
      const monsters = [addMonster(), addMonster({}, 2)]
      towerWith('yinYang', 7, 2)
      towerWith('lich', 8, 2)
      VOPveControl.getInstance().typeMod = fightType
      const heard = hear(EffectType.yinYang, EffectType.yinYangBuff)
      effects().checkYinYangEffect(1)
      effects().checkLichKingAddLowerSpeedBuff(1)
      expect(typesAndSquares(heard)).toEqual(triggers)
      expect(monsters.map(monster => buffs().getAllBuffByTarget(monster).length)).toEqual(slowed)
    },
  )

  test('a set reaches new towers of its merge level; merge levels are summed', () => {
    begin()
    towerWith('set', 1, 1, 2)
    towerWith('set', 2, 1, 3)
    towerWith('set', 3, 2, 1)
    const heard = hear(EffectType.equipAtSameLevel)
    build(1, HERO, 4, 1)
    build(1, HERO, 5, 3)
    expect(typesAndSquares(heard)).toEqual([[EffectType.equipAtSameLevel, 2]])
    expect([
      effects().getHeroMixLvFormSkillType(EffectType.equipAtSameLevel, 1),
      effects().getHeroMixLvFormSkillTypeAll(EffectType.equipAtSameLevel),
    ]).toEqual([5, 6])
  })

  test("only the own camp's carriers raise a kill's energy", () => {
    begin()
    register(Scale, [EffectType.equipKillEnergy])
    towerWith('greedy', 1, 2)
    expect(effects().checkDieMonsterAddSpNum(3)).toBe(3)
    towerWith('greedy', 1)
    towerWith('greedy', 2)
    expect(effects().checkDieMonsterAddSpNum(3)).toBe(6)
  })

  test('effects of the whole board run without a carrier', () => {
    begin()
    const heard = hear(EffectType.buffAtSameLevel)
    build(2, HERO, 1)
    expect(heard).toEqual([[EffectType.buffAtSameLevel, undefined, undefined, 2]])
  })

  test('a hero of the deck threads the value through its own rows', () => {
    begin()
    register(Scale, [EffectType.damageScale])
    VOPveExtSkillControl.getInstance().addBattleHeroSkill(idOf('scales'), HERO)
    const heroes = [player(1), player(2)].flatMap(one => one.m_heroList)
    const answers = [...heroes, undefined].map(hero =>
      effects().checkByVOBattleHero(undefined, undefined, hero, EffectType.damageScale, 10),
    )
    expect(answers).toEqual([30, 10, 30, 10, undefined])
  })
})

describe('shields', () => {
  function shielded(netMod: number, ...ids: number[]) {
    begin({ netMod })
    const tower = towerWith('hearing', 6)
    for (const id of ids) buffs().addBuff(id, tower, undefined, undefined)
    const held = () =>
      buffs()
        .getAllBuffByTarget(tower)
        .map(buff => buff.buffId)
    return { tower: tower.voRole, held, sent: listen(transport, 'requestBattle_NoticeOtherEffect') }
  }

  test.each([
    [NetMod.online, Hostile.player, false, true],
    [NetMod.online, Hostile.monster, false, false],
    [NetMod.online, Hostile.monster, true, true],
    [NetMod.robot, Hostile.player, true, false],
  ])('in net mode %i one of kind %i (forced: %s) is used up; told: %s', (netMod, kind, isForced, isTold) => {
    const { tower, held, sent } = shielded(netMod, Buff.once, Buff.first, Buff.second, Buff.plain)
    hear(EffectType.shieldResetsSkill)
    const shown = listen(show, 'boneEffect')
    expect([1, 2].map(() => PveTowerShieldUtils.checkShield(tower, kind, isForced))).toEqual([true, false])
    expect(held()).toEqual([Buff.plain])
    expect(shown.mock.calls).toEqual([[tower, 31]])
    const records = [12, 44, 45].map(effectType => ({ type: 4, buffVec: [6, effectType, tower.homeaway] }))
    expect(sent.mock.calls).toMatchObject(isTold ? [[records]] : [])
  })

  test('a lasting one blocks its kind every time, and leaves other kinds to the next', () => {
    const { tower, held, sent } = shielded(NetMod.online, Buff.lasting, Buff.once)
    const heard = hear(EffectType.shieldResetsSkill)
    const block = (kind: number) => PveTowerShieldUtils.checkShield(tower, kind)
    expect([block(1), block(1), sent.mock.calls.length, held().length]).toEqual([true, true, 0, 2])
    expect([block(2), block(2), held()]).toEqual([true, false, [Buff.lasting]])
    expect(heard).toHaveLength(3)
  })
})
