/*
 * Works out what a single hit does, from the bullet's impact to the health lost, and whom it
 * reaches. A test starts a battle with its own skills, buffs and effects, gives the attacker exact
 * attributes and spawns monsters. The hit is then made by hand and resolved at once by
 * PveHurtUtils, so no time passes and no bullet flies. Results are read from lost health and
 * shield, from a marker buff and from counters on the attacker. With an attack of 100 the expected
 * damage can be read as a percentage.
 */
import { afterEach, describe, expect, onTestFinished, test, vi } from 'vitest'
import { rows } from '../../content/rows'
import { BuffType } from '../../src/modules/battle/base/buff/buffTypes'
import { PveBuffControl } from '../../src/modules/battle/base/buff/PveBuffControl'
import { chance } from '../../src/modules/battle/base/chance'
import type { IBOPveRole } from '../../src/modules/battle/base/IBOPveRole'
import { BattleState, MonsterState, RoleType, Side } from '../../src/modules/battle/base/kinds'
import type { MonsterSpawn } from '../../src/modules/battle/base/monster/MonsterSpawn'
import { MonsterType } from '../../src/modules/battle/base/monster/monsterKinds'
import { PveHurtUtils } from '../../src/modules/battle/base/PveHurtUtils'
import { HEIGHT } from '../../src/modules/battle/base/rules'
import { extras } from '../../src/modules/battle/base/seams/extras'
import { show } from '../../src/modules/battle/base/seams/show'
import { AbsSkillEffect } from '../../src/modules/battle/base/skilleffect/AbsSkillEffect'
import { EffectType } from '../../src/modules/battle/base/skilleffect/effectTypes'
import { PveSkillEffectControl } from '../../src/modules/battle/base/skilleffect/PveSkillEffectControl'
import { PveStateControl } from '../../src/modules/battle/base/state/PveStateControl'
import { VORole } from '../../src/modules/battle/base/vos/VORole'
import { VORoleBullet } from '../../src/modules/battle/base/vos/VORoleBullet'
import { CSVPveBuffData, CSVSkillEffectTableData, CSVSkillTableData } from '../../src/staticdata/skills'
import { build, player, startBattle } from './fixture'
import { fixed, spawn, Test, testMonsters } from './monsters'

/** All that a hero's hit asks for in a versus battle, in order, when it is critical, fiery and meets a shield. */
const HOOKS = `
  attributeAsDamage damageScale meteor damagePerHeroLevel damagePerHitInARow spareSkillDamage3
  spareSkillDamage2 doubleKill spareSkillDamage6 spareSkillDamage4 spareSkillDamage1 spareSkillDamage5
  spareSkillDamage7 equipBuffTarget artillery damageRateByMorale freeze
  critAgainstBuff anubisCrit critByKills critDecision buffAtCritical
  damageRateByRollersHits spareDamage1 meteorExtra shareOfHitPoints spareHitDamage2 gathersEnergy
  spareHitDamage1 spareHitDamage3 spareDamage2 vegaSquareDamage guanYuDamage monkeyKingDamage
  damageRateByMergeLevels damageRateByCombos damageRateByHeroLevel damageRateAtMergeLevels spareDamage3
  spareDamage4 damageRateByEnergy spareDamage5 spareDamage6
  spareHitDamage4 damageRateAfterKills damageRateByFrozen damageRateByIngots spareDamage7 spareDamage8
  magicPillSpirits magicPillCalm magicPillCompany spareDamage9 spareDamage10 spareDamage11 spareDamage12
  vegaFieldDamage spareDamage13 spareDamage14 damageRateByReleases spareDeckDamage
  randomDamage trainerDamage trainerElementAttack elementStrength trainerWeakensResistance trainerShieldBreak
  elementStrength
  damageScale artilleryRank artilleryDistance damageByFightPower spareDamageShare`
  .trim()
  .split(/\s+/)
  .map(name => EffectType[name as keyof typeof EffectType])
/**
 * damageScale and elementStrength are asked twice in one hit, so the order list has repeats, while
 * the table needs one row per type.
 */
const HOOK_TYPES = [...new Set(HOOKS)]
const effectId = (type: number) => 900_000 + type

const HERO = 101
const Skill = {
  plain: 9401,
  fire: 9402,
  noDamage: 9403,
  unchanged: 9404,
  area: 9405,
  strip: 9406,
  hooked: 9407,
}
/**
 * The id of the marker buff; the buffs under test take the ids right after it.
 */
const MARK = 9300

const valued = (type: number, value: number, more = {}) => ({
  type,
  propertySourceTower: fixed(value),
  ...more,
})
const BUFFS = {
  factor: valued(BuffType.damageChange, 150),
  factorForOthers: valued(BuffType.damageChange, 150, { invalidHeros: [HERO] }),
  share: valued(BuffType.damageShare, 50),
  againstBosses: valued(BuffType.damageShareByMonsterType, 50, { paramVecInt: [MonsterType.boss] }),
  percent: { type: BuffType.moreDamagePercent, paramStruct: fixed(25) },
  playerSkill: valued(1220, 200),
  fromCritDamage: {
    type: BuffType.attackPercent,
    propertySourceTower: { paramMult: 0.5, paramAbs: 0, paramAttribute: 4 },
  },
  fixed: valued(BuffType.fixedDamage, 7),
  final: valued(BuffType.finalDamagePercent, 50),
  finishOff: valued(BuffType.finishOff, 30),
  taken: valued(BuffType.damageTaken, 50),
  firstHits: { type: BuffType.firstHitsWeak, paramInt: 1 },
  untouchable: { type: BuffType.untouchable },
}
type BuffName = keyof typeof BUFFS
/**
 * The id comes from the position in BUFFS: factor is 9301, factorForOthers 9302. A name that isn't
 * there has index −1 and so yields MARK itself.
 */
const buffId = (name: string) => MARK + 1 + Object.keys(BUFFS).indexOf(name)

/**
 * Deals the full attack once and leaves the MARK buff on whoever was struck, so a test can tell a
 * hit that took effect from one that did not, apart from its damage.
 */
const hitting = {
  skillReleaseType: 1,
  skillDamage: { paramMult: 1, paramAbs: 0, paramAttribute: 1 },
  buffsInitHurt: [{ id: MARK, receiverType: 2, auraType: 0 }],
}
const ROWS = [
  testMonsters,
  rows(
    CSVSkillEffectTableData,
    HOOK_TYPES.map(type => ({ id: effectId(type), type })),
  ),
  rows(CSVPveBuffData, [
    { id: MARK, type: BuffType.silenced },
    ...Object.entries(BUFFS).map(([name, row]) => ({ id: buffId(name), ...row })),
  ]),
  rows(CSVSkillTableData, [
    { ...hitting, id: Skill.plain },
    { ...hitting, id: Skill.fire, elementType: 1, skillReleaseType: 5 },
    { ...hitting, id: Skill.noDamage, skillReleaseType: 2 },
    { ...hitting, id: Skill.unchanged, ignoreRuneDamageChange: true },
    { ...hitting, id: Skill.area, damageRange: fixed(50), maxDamageCount: 3 },
    {
      ...hitting,
      id: Skill.strip,
      damageType: 2,
      damageRectRange: { width: 20, height: 100 },
      maxDamageCount: 9,
    },
    { ...hitting, id: Skill.hooked, elementType: 1, skillEffectVec: HOOK_TYPES.map(effectId) },
  ]),
]

type Attributes = Record<number, number>

/** Its attack is 100 and its critical damage 200 percent; other attributes are 0 unless they are given. */
function withAttributes<Role extends VORole>(role: Role, given: Attributes = {}): Role {
  const attributes: Attributes = { 1: 100, 4: 200, ...given }
  // Replacing the getter on this one object cuts out hero tables and levels, so the expected
  // numbers don't move when game content does. An attribute not listed reads as 0.
  role.getTableDataAttributeByType = type => attributes[type] ?? 0
  return role
}

function start(attributes?: Attributes, fightType = 1) {
  startBattle({ rows: ROWS, fightType })
  const tower = build(1, HERO, 1)
  // Has to follow build, which creates the role whose getter is replaced.
  withAttributes(tower.voRole, attributes)
  return tower
}

function hit(attacker: VORole, target: VORole, skillId = Skill.plain, extData?: unknown): void {
  // Here attackTarget is the one who strikes and hurtTarget the one who is struck.
  const bullet = Object.assign(new VORoleBullet(), {
    attackTarget: attacker,
    hurtTarget: target,
    campId: 1,
    extData,
  })
  bullet.csvSkillData = CSVSkillTableData.getData(skillId)!
  bullet.x = target.x
  // Places the bullet at the height where hits land on a monster, not at its feet.
  bullet.y = target.y - HEIGHT.hit
  PveHurtUtils.hurtByBullet(bullet)
}

const give = (name: BuffName, holder: IBOPveRole) =>
  PveBuffControl.getInstance().addBuff(buffId(name), holder, holder.voRole, holder.voRole)
const isMarked = (monster: IBOPveRole) =>
  !!PveBuffControl.getInstance().checkRoleBuff(BuffType.silenced, monster)
/**
 * Shield and health are added up, so damage that a shield soaks up counts the same as damage to
 * health.
 */
const lost = ({ voRole }: ReturnType<typeof spawn>) =>
  voRole.hp_max + voRole.shield_max - voRole.hp - voRole.shield

// Spies sit on shared objects such as show, chance and extras, and would otherwise carry over into
// the next test.
afterEach(() => vi.restoreAllMocks())

interface Case {
  skill?: number
  hero?: Attributes
  monster?: Partial<MonsterSpawn>
  buffs?: BuffName[]
  monsterBuffs?: BuffName[]
  fightType?: number
}
/**
 * A draw from 1 to 100 is critical when it is below the rate, so 100 would still miss at the draw
 * of 100 and 101 is needed.
 */
const ALWAYS = { 3: 101 }

// Some numbers traced: 1.9 doubled by a critical is 3.8 and becomes 3, where rounding first would
// give 2. The shares add up to 50 + 25 + 50 − 25 = 100 percent more, hence 200, as the boss share
// doesn't apply to a plain monster. Factors multiply, 1.5 · 2 · 1.25 = 3.75: the one barred for
// this hero is left out, and the second percent buff adds nothing. Two taken buffs do stack, 1.5 ·
// 1.5 = 2.25. Full resistance still lets a tenth through.
test.each<[string, Case, number]>([
  ['plain', {}, 100],
  ['of a skill that deals no damage', { skill: Skill.noDamage, hero: ALWAYS }, 1],
  ['rounded down, after all steps', { hero: { 1: 1.9, ...ALWAYS } }, 3],
  ['never healing', { hero: { 1: -50 } }, 0],
  ['critical, against a resistance', { hero: ALWAYS, monster: { resistCritDamage: 50 } }, 150],
  ['critical, but the rate is resisted', { hero: ALWAYS, monster: { resistCritrate: 101 } }, 100],
  ['physical', { monster: { physicalReduce: 0.25, magicReduce: 0.5, resistElementFire: 50 } }, 75],
  ['magic', { skill: Skill.fire, monster: { physicalReduce: 0.25, magicReduce: 0.5 } }, 50],
  [
    'with an element',
    {
      skill: Skill.fire,
      hero: { 31: 50, 37: 100, 32: 900 },
      monster: { resistElementFire: 50, resistElementIce: 9 },
    },
    150,
  ],
  ['on a shield', { hero: { 42: 50, 43: 100 }, monster: { shield: 900, shieldReduce: 25 } }, 150],
  ['where no shield is', { hero: { 42: 50 }, monster: { shieldReduce: 25 } }, 100],
  ['finally reduced', { monster: { finalReduce: 0.75 } }, 25],
  [
    'changed by all shares together',
    { hero: { 15: 0.5, 30: 25 }, buffs: ['share', 'againstBosses'], monster: { resistDamageChange: 25 } },
    200,
  ],
  ['changed against a boss', { buffs: ['againstBosses'], monster: { id: Test.boss } }, 150],
  ['against full resistance', { monster: { resistDamageChange: 100 } }, 10],
  [
    'of a skill that ignores shares, but not factors',
    { skill: Skill.unchanged, buffs: ['factor'], monster: { resistDamageChange: 50 } },
    150,
  ],
  ['with factors', { buffs: ['factor', 'factorForOthers', 'playerSkill', 'percent', 'percent'] }, 375],
  ['with attack from critical damage', { buffs: ['fromCritDamage'] }, 200],
  ['with the same, resisted', { buffs: ['fromCritDamage'], monster: { resistCritDamage: 50 } }, 175],
  ['on a monster that takes more', { monsterBuffs: ['taken', 'taken'] }, 225],
  ['fixed, and then raised', { buffs: ['fixed', 'final', 'factor'] }, 10],
  ['on one that shrugs off its first hit', { monsterBuffs: ['firstHits'] }, 1],
  ['with equipment', { hero: { 22: 5000, 21: 100, 28: 100 } }, 150],
  ['with equipment in a roguelike battle', { hero: { 22: 5000, 21: 100, 28: 100 }, fightType: 18 }, 600],
])("a hero's hit, %s", (_, { skill, hero, monster, buffs = [], monsterBuffs = [], fightType }, damage) => {
  const tower = start(hero, fightType)
  const target = spawn({ hp: 10_000, ...monster })
  // Order matters little for the reader, but not the holder: buffs sit on the tower and change
  // what it deals, monsterBuffs sit on the target and change what it takes.
  for (const name of buffs) give(name, tower)
  for (const name of monsterBuffs) give(name, target)
  hit(tower.voRole, target.voRole, skill)
  expect(lost(target)).toBe(damage)
})

test('a rate of 10 is critical at nine of the hundred draws', () => {
  const tower = start({ 3: 10 })
  const target = spawn({ hp: 1e6 })
  const shown = vi.spyOn(show, 'addHurtNumber')
  let draw = 0
  // Feeds the draws 1 to 100 one by one. This works because a hit takes exactly one draw; a second
  // draw per hit would leave fewer than a hundred hits.
  vi.spyOn(chance, 'randomMinMaxInt').mockImplementation(() => ++draw)
  while (draw < 100) hit(tower.voRole, target.voRole)
  expect(lost(target)).toBe(91 * 100 + 9 * 200)
  // Indexes 8 and 9 are the draws 9 and 10, the two sides of the limit: 9 is below the rate and
  // critical, 10 is not. The third value is the style of the number, 1 for a critical.
  expect(shown.mock.calls.slice(8, 10).map(([, damage, style]) => [damage, style])).toEqual([
    [200, 1],
    [100, 0],
  ])
  // The damage tally holds 100 per hit, 10,000 in all, although the monster lost 10,900: the extra
  // of the criticals isn't in it.
  expect(tower.voRole).toMatchObject({ m_damage: 10_000, m_energy_num: 100 })
})

test('a hero finishes off the weak, but no boss', () => {
  const tower = start()
  give('finishOff', tower)
  const left = [
    [Test.plain, 299],
    [Test.plain, 300],
    [Test.boss, 299],
  ].map(([id, hp]) => {
    const monster = spawn({ id, hp: 1000 }).voRole
    // Set after spawning, so the maximum stays 1000 and 30 percent of it is 300. The limit is
    // strict and looks at the health before the hit: 299 is finished off, while 300 drops to 200
    // and lives.
    monster.hp = hp
    hit(tower.voRole, monster)
    return monster.hp
  })
  expect(left).toEqual([0, 200, 199])
})

test('a hit asks every effect in its order, each with what those before it have left', () => {
  const asked: [type: number, value: unknown, ext: unknown][] = []
  const answers: Record<number, (value: any) => unknown> = {
    [EffectType.attributeAsDamage]: () => 20,
    [EffectType.artillery]: damage => damage + 5,
    [EffectType.critByKills]: () => 0,
    [EffectType.critDecision]: () => true,
    [EffectType.vegaFieldDamage]: damage => damage + 10,
    [EffectType.randomDamage]: damage => damage * 2,
    [EffectType.spareDamageShare]: () => 0.5,
  }
  class Witness extends AbsSkillEffect<any> {
    check() {
      asked.push([this.type, this.data, this.extData])
      // An effect without an entry in answers hands its value on unchanged, so the damage is
      // shaped by the listed answers alone.
      return answers[this.type]?.(this.data) ?? this.data
    }
  }
  onTestFinished(PveSkillEffectControl.standIn<any>(Witness as never, HOOK_TYPES))
  const tower = start().voRole
  const target = spawn({ shield: 5000 })
  for (const type of HOOK_TYPES) tower.addEffectMapByID(effectId(type))
  // The target carries critDecision as well, yet HOOKS lists it once: when the first answer is
  // true, the second holder isn't asked.
  target.voRole.addEffectMapByID(effectId(EffectType.critDecision))
  for (const type of [EffectType.damageRateByReleases, EffectType.spareDeckDamage])
    player(1).m_heroList[0].skillEffectMapGroup.set(type, tower.skillEffectMap.get(type)!)
  // These three sit outside the effect list, so each gets a different sum of its own and shows in
  // the total where it was applied.
  vi.spyOn(extras, 'playerSkillDamage').mockImplementation((_, damage) => damage + 1)
  vi.spyOn(extras, 'damageByFightPower').mockImplementation((_, __, damage) => damage + 17)
  vi.spyOn(extras, 'mythicPlusDamage').mockImplementation((_, damage) => damage * 2)
  const shown = vi.spyOn(show, 'addHurtNumber')

  // The text launch travels as the bullet's extData, and the check below finds the six hooks that
  // receive it.
  hit(tower, target.voRole, Skill.hooked, 'launch')
  expect(asked.map(([type]) => type)).toEqual(HOOKS)
  expect(asked.filter(([, , ext]) => ext === 'launch').map(([type]) => type)).toEqual([
    EffectType.damageRateByRollersHits,
    EffectType.spareDamage1,
    EffectType.shareOfHitPoints,
    EffectType.spareHitDamage3,
    EffectType.spareDamage2,
    EffectType.vegaSquareDamage,
  ])
  // The extra value here is the attribute concerned. elementStrength is asked twice, first with 31
  // for the element and then with 42 for the shield.
  expect(
    asked
      .filter(([type]) =>
        [
          EffectType.trainerElementAttack,
          EffectType.elementStrength,
          EffectType.trainerWeakensResistance,
          EffectType.trainerShieldBreak,
        ].some(one => one === type),
      )
      .map(([, , ext]) => ext),
  ).toEqual([31, 31, 14, 1, 42])
  // Step by step: 100 + 20 + 5 = 125, doubled by the critical to 250, plus 1 and 10 makes 261,
  // doubled by randomDamage to 522, half as much again is 783, plus 17 is 800, and the last
  // doubling gives 1600. The shield of 5000 takes all of it.
  expect(lost(target)).toBe((((100 + 20 + 5) * 2 + 1 + 10) * 2 * 1.5 + 17) * 2)
  expect(shown.mock.calls).toEqual([[target.voRole, lost(target), 4]])
})

test("a trainer's hit knows no armour, and counts its damage change in percent", () => {
  // Only opens the battle; the tower it builds deals no hit here.
  start()
  const trainer = withAttributes(Object.assign(new VORole(), { campId: 1, roleType: RoleType.trainer }), {
    ...ALWAYS,
    15: 75,
    31: 50,
  })
  const target = spawn({ hp: 10_000, magicReduce: 0.9, finalReduce: 0.5, resistDamageChange: 25 })
  const shown = vi.spyOn(show, 'addHurtNumber')
  hit(trainer, target.voRole, Skill.fire)
  expect(shown.mock.calls).toEqual([[target.voRole, lost(target), 1]])
  // The factors are the critical, the fire attribute of 50, the damage change of 75 less the
  // resisted 25, and the final reduction. The magicReduce of 0.9 leaves no trace, or the result
  // would be a tenth of this.
  expect([lost(target), isMarked(target)]).toEqual([100 * 2 * 1.5 * 1.5 * 0.5, true])
})

describe('whom a hit reaches', () => {
  test('a single one: nobody who is being born, untouchable or dead, and then it is not counted', () => {
    const tower = start().voRole
    const [born, stone, dead] = [spawn({ state: MonsterState.born }), spawn(), spawn()]
    give('untouchable', stone)
    // This first hit kills, so the one in the loop strikes a dead monster. That second hit adds
    // neither damage nor to hitNums, and the energy of 1 stems from the first.
    hit(tower, dead.voRole)
    for (const { voRole } of [born, stone, dead]) hit(tower, voRole)
    expect([born, stone, dead].map(monster => [lost(monster), isMarked(monster)])).toEqual([
      [0, false],
      [0, false],
      [100, false],
    ])
    expect([tower.m_energy_num, dead.voRole.hitNums]).toEqual([1, 1])
  })

  test("an area: one more than its count, by their ids, on the bullet's path and in range", () => {
    const tower = start().voRole
    // The range is 50 around the aim at 100, with its edge included: 150 and 50 are struck, 151 is
    // not.
    const [beyond, stone] = [spawn({ distance: 151 }), spawn({ distance: 100 })]
    give('untouchable', stone)
    const rival = spawn({ homeaway: Side.away, gid: 1 })
    const crowd = [150, 50, 100, 90, 100, 100].map((distance, i) =>
      spawn({ distance, state: i ? MonsterState.walk : MonsterState.born }),
    )
    // Moved onto the very spot of the target, so its side is the one thing that spares it, even
    // with the low gid of 1.
    Object.assign(rival.voRole, { x: stone.voRole.x, y: stone.voRole.y })
    hit(tower, stone.voRole, Skill.area)
    // With a maximum of 3, four are struck, and they are the first four of the crowd by spawn
    // order and not the nearest. The one being born is among them, unlike with a single hit.
    expect([beyond, stone, rival, ...crowd].map(lost)).toEqual([0, 0, 0, 100, 100, 100, 100, 0, 0])
    // The aimed monster is untouchable and loses nothing, yet the area hit counts for the hero's
    // energy.
    expect([isMarked(crowd[0]), tower.m_energy_num]).toEqual([true, 1])
  })

  test('a strip: those behind the target, as the hero sees it', () => {
    const tower = start().voRole
    const row = [490, 500, 590, 610].map(distance => spawn({ distance }))
    // Puts the hero level with the target and to its side, so the strip runs along the row. It
    // reaches 100 beyond the target at 500: 590 lies within, 610 is past its end and 490 is in
    // front.
    Object.assign(tower, { x: 0, y: row[1].voRole.y })
    hit(tower, row[1].voRole, Skill.strip)
    expect(row.map(lost)).toEqual([0, 100, 100, 0])
  })

  test('an area while a boss enters: nobody, yet it counts', () => {
    const tower = start().voRole
    const target = spawn()
    PveStateControl.getInstance().switchState(BattleState.boss)
    hit(tower, target.voRole, Skill.area)
    // The energy is counted per hit made, even when hitNums shows that nobody was struck.
    expect([target.voRole.hitNums, tower.m_energy_num]).toEqual([0, 1])
  })
})
