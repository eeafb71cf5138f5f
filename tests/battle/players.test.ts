/*
 * Checks what players bring into a battle and what comes of it there: seeds, runes, awakening,
 * skins, weapons, deck skills, artillery and energy. Tests about what is brought start through
 * bringing, which adds the rows below to the battle. Bonuses are then read with gains, which
 * builds three towers and returns one attribute of each. Skills are read from a log of the effects
 * that acted, after pass has moved the clock. The controls are singletons, so a test has to start
 * its own battle before it reads from them.
 */
import { describe, expect, it } from 'vitest'
import { rows } from '../../content/rows'
import { monsters } from '../../content/skeletons/monsters'
import type { HeroSetup, PlayerSetup } from '../../src/modules/battle/base/BattleSetup'
import { PveEnergyControl } from '../../src/modules/battle/base/energy/PveEnergyControl'
import { FightType } from '../../src/modules/battle/base/fightTypes'
import { VOPveHeroWeaponControl } from '../../src/modules/battle/base/heroweapon/VOPveHeroWeaponControl'
import { BattleState, Side } from '../../src/modules/battle/base/kinds'
import { PveActionControl } from '../../src/modules/battle/base/PveActionControl'
import { PveHitEffectControl } from '../../src/modules/battle/base/PveHitEffectControl'
import { PveRuneControl } from '../../src/modules/battle/base/rune/PveRuneControl'
import { hud } from '../../src/modules/battle/base/seams/hud'
import { EffectType } from '../../src/modules/battle/base/skilleffect/effectTypes'
import { PveStateControl } from '../../src/modules/battle/base/state/PveStateControl'
import { BattleHeroSkillControl } from '../../src/modules/battle/base/vos/BattleHeroSkillControl'
import { VOPveControl } from '../../src/modules/battle/base/vos/VOPveControl'
import { VORandomSeedControl } from '../../src/modules/battle/base/vos/VORandomSeedControl'
import { game } from '../../src/modules/utils/game'
import { ItemHeroSkinGroupTableData } from '../../src/staticdata/looks'
import {
  CSVArtilleryHeroLevel,
  CSVSkillEffectTableData,
  CSVSkillTableData,
} from '../../src/staticdata/skills'
import {
  BattleHeroAwakenTableData,
  BattleHeroLevelMaxTableData,
  BattleHeroWeaponTableData,
  BattleRuneFinalTableData,
  BattleRuneTableData,
  BattleRuneUnionSkillTableData,
} from '../../src/staticdata/towers'
import { playerOf } from '../../tools/battle/setups'
import { type BattleOptions, build, pass, player, startBattle } from './fixture'
import { spawn } from './monsters'
import { watch, watchEffects } from './watch'

/** An attribute that no hero has by itself. */
const SHIELD_BREAK = 42
/**
 * There is no multiplier, and heroes have none of this attribute themselves, so what a tower ends
 * up with is the plain sum of the amounts that reached it.
 */
const more = (paramAbs: number) => [{ paramMult: 0, paramAbs, paramAttribute: SHIELD_BREAK }]
/** Skills with one effect row of the same id. */
const Skill = { quiet: 1, answering: 2, start: 3, deck: 4, always: 5, pill: 6, artillery: 7, support: 8 }
/** A skill without a period, whose effect acts for the hero as a whole. */
const UNTIMED = 9
const DECK_EFFECT = EffectType.gundamGauge
const AWAKENED = 50

/**
 * The attribute amounts differ in size, so that a sum tells which rows counted: 43 is 1 and 2 from
 * the two runes and 40 from the final rune. Skill.always is the one skill with ignoreOnBattle set,
 * which lets it run while its hero has no tower.
 */
const own = [
  rows(CSVSkillEffectTableData, [
    { id: Skill.quiet, type: EffectType.runeBuffWhenBuilt },
    { id: Skill.answering, type: EffectType.runeBuffWhenBuilt, p1: 9 },
    { id: Skill.start, type: EffectType.runeEnergyAtStart },
    { id: Skill.deck, type: DECK_EFFECT, groupSkillEffect: 1 },
    { id: Skill.always, type: DECK_EFFECT },
    { id: UNTIMED, type: DECK_EFFECT, groupSkillEffect: 1 },
    { id: Skill.pill, type: EffectType.magicPill },
    { id: Skill.artillery, type: EffectType.artillery, structIntVec_ext: [10, 200] },
    { id: Skill.support, type: 1, supportLevelUp: 1 },
  ]),
  rows(
    CSVSkillTableData,
    Object.values(Skill).map(id => ({
      id,
      skillEffectVec: [id],
      cdTimeMax: 1000,
      ignoreOnBattle: +(id === Skill.always),
    })),
  ),
  rows(CSVSkillTableData, [{ id: UNTIMED, skillEffectVec: [UNTIMED] }]),
  rows(BattleRuneTableData, [
    { id: 1, attributeVec: more(1), groupID: 1 },
    { id: 2, attributeVec: more(2), groupID: 2 },
  ]),
  rows(BattleRuneUnionSkillTableData, [{ groupID: 1, level: 2, skillVec: [Skill.quiet] }]),
  rows(BattleRuneFinalTableData, [
    { runeId: 9, level: 1, attributeVec: more(40), skillVec: [Skill.answering, Skill.start] },
  ]),
  rows(
    BattleHeroAwakenTableData,
    [1, 3].flatMap(mixLevel => [
      {
        heroId: 101,
        trainLevel: AWAKENED,
        mixLevel,
        attributeVec: more(1),
        attributeTarget: -1,
        attributeRate: -1,
      },
      {
        heroId: 102,
        trainLevel: AWAKENED,
        mixLevel,
        attributeVec: more(10),
        attributeTarget: 5,
        attributeRate: 3,
      },
    ]),
  ),
  rows(ItemHeroSkinGroupTableData, [
    { heroID: 101, heroSkinGroupID: 77, extAttribute: more(1), extAttributeSelf: more(10) },
  ]),
  rows(BattleHeroWeaponTableData, [
    { weaponId: 77, level: 2, upperLimit: 2 },
    {
      weaponId: 77,
      level: 5,
      upperLimit: 3,
      battleSkillVec: [Skill.always, Skill.support].map(skillID => ({ triggerLevel: 2, skillID })),
    },
    { weaponId: 77, level: 10, upperLimit: 4 },
    { weaponId: 78, level: 1, upperLimit: 4, battleSkillVec: [{ triggerLevel: 2, skillID: UNTIMED }] },
  ]),
  rows(BattleHeroLevelMaxTableData, [{ id: 102, upperLimit: [1, 2] }]),
  rows(
    CSVArtilleryHeroLevel,
    [0, 20, 50].map((exp, id) => ({ id, exp })),
  ),
]

const hero = (heroID: number, made: Partial<HeroSetup> = {}): HeroSetup => ({ heroID, level: 1, ...made })

/** The own player brings something; the other one has plain heroes 101 and 102. */
function bringing(brought: Partial<PlayerSetup>, options: BattleOptions = {}) {
  // What is brought is spread last and replaces whole fields: a given list of heroes takes the
  // place of 101 and 102 and is not merged with them.
  const players = [{ ...playerOf('1', [101, 102]), ...brought }, playerOf('2', [101, 102])] as const
  // Options come after the rows and players set here, so passing either of those in options would
  // replace them.
  return startBattle({ rows: own, players, ...options })
}

/** What heroes 101 and 102 of the own camp, and 101 of the other, have got at merge level 3. */
const gains = () =>
  [build(1, 101, 1, 3), build(1, 102, 2, 3), build(2, 101, 1, 3)].map(({ voRole }) =>
    voRole.getCurrentAttributeByType(SHIELD_BREAK),
  )

describe('seeds', () => {
  // Seed number i is 1000 + i, so a seed read back tells its place in the list.
  const seeds = Array.from({ length: 100 }, (_, i) => 1000 + i)

  it('are drawn if the server gives none, and handed out in turn', () => {
    startBattle()
    const control = VORandomSeedControl.getInstance()
    const table = control.getSeedArray()
    // Filtering before counting checks two things at once: a seed outside 1 to 10000, or one drawn
    // twice, would bring the count below 100.
    expect(new Set(table.filter(seed => seed >= 1 && seed <= 10000)).size).toBe(100)
    // The 101st seed is the first one again, because the list starts over when it is used up.
    expect(Array.from({ length: 101 }, () => control.getSeedObject().getSeed())).toEqual([...table, table[0]])
  })

  it("give a side's families the same generators on both clients", () => {
    // Starts the same battle as seen by the client on the given side, but reads the generators of
    // the home player both times. If they depended on who is looking, the two clients would drift
    // apart.
    const ofHome = (homeaway: number) => {
      startBattle({ seeds, homeaway })
      const battle = VOPveControl.getInstance()
      const home = player(battle.getCampByHomeAway(Side.home))
      const generators = [home.monkeyKingSeed, home.guanYuSeed, home.meteorSeed, home.yinYangSeed]
      return [battle.getMaxScorePlayer().homeaway, ...generators.map(generator => generator.getSeed())]
    }
    expect(ofHome(Side.away)).toEqual(ofHome(Side.home))
  })

  it('of the magic pill follow from the merge levels on the field', () => {
    bringing({ heroes: [hero(101, { superSkills: [Skill.pill] })] }, { seeds })
    // This is the seed at index 5, taken before any tower stands. After the towers are built and
    // the seed is reset, the other player's comes from index 9.
    expect(player(1).magicPillSeed.getSeed()).toBe(1005)
    build(1, 101, 1, 3)
    build(2, 101, 1, 2)
    player(2).resetMagicPillSeed(101)
    expect(player(2).magicPillSeed.getSeed()).toBe(1009)
  })
})

describe('runes', () => {
  const final = { runeId: 9, level: 1 }

  it('raise all heroes of their side; one without a row does nothing', () => {
    // The number 404 has no row among the runes or the final runes, so it adds nothing and must
    // not stop those after it from counting.
    bringing({ runes: [1, 404, 2], finalRunes: [{ runeId: 404, level: 1 }, final] })
    expect(gains()).toEqual([43, 43, 0])
  })

  it('take effect once, however often the round opens', () => {
    bringing({ runes: [1] })
    // Opening the round a second time would make the gains 2 if the rune were applied again.
    PveStateControl.getInstance().switchState(BattleState.start)
    expect(gains()).toEqual([1, 1, 0])
  })

  it('act in turn until one answers', () => {
    const acted = watchEffects(EffectType.runeEnergyAtStart, EffectType.runeBuffWhenBuilt)
    // Rune 1 is brought twice, and its group has a union row for level 2, so Skill.quiet is there
    // twice. Rune 2 has no union row for its group. The final rune, also brought twice, adds
    // Skill.answering and Skill.start each time.
    bringing({ runes: [1, 2, 1], runeUnionLevel: 2, finalRunes: [final, final] })
    // Both start skills have acted by now. Taking them out with splice empties the log, so that
    // the last check sees just what the questions below cause.
    expect(acted.splice(0)).toEqual([Skill.start, Skill.start])
    const runes = PveRuneControl.getInstance()
    expect([
      runes.checkRuneSkill(EffectType.runeBuffWhenBuilt, 1, 0),
      runes.checkRuneSkill(EffectType.runeBuffWhenBuilt, 2, 0),
    ]).toEqual([9, 0])
    // The quiet skills give no answer, so the search goes on. The first answering skill returns
    // its p1, 9, and ends it, which is why the second one is missing here. The other camp has no
    // runes and gets 0.
    expect(acted).toEqual([Skill.quiet, Skill.quiet, Skill.answering])
  })
})

it.each([
  [FightType.ladder, [3, 13, 0]],
  [FightType.cooperation, [3, 13, 3]],
])(
  'awakening in fight type %i reaches all heroes by their merge level, or its own',
  (fightType, expected) => {
    // The rows ask for level 50, and hero 101 is one level above that, so a level past the row
    // counts as well.
    bringing({ heroes: [hero(101, { level: AWAKENED + 1 }), hero(102, { level: AWAKENED })] }, { fightType })
    // At merge level 3 the row of 101 gives 3 to every hero of the side, and the row of 102 gives
    // 10 to 102 alone, hence 3 and 13. In cooperation the 3 reaches the partner's tower too, but
    // the 10 does not.
    expect(gains()).toEqual(expected)
  },
)

it('a skin raises its side and its hero', () => {
  bringing({ heroes: [hero(101, { skinGroupID: 77 }), hero(102)] })
  // Both heroes get the 1 that the skin gives to its side, and 101 gets another 10 as its wearer.
  expect(gains()).toEqual([11, 1, 0])
})

describe('a weapon', () => {
  // The columns are hero, hero level, weapon level and the expected highest level. Weapon level 7
  // has reached the rows for 2 and 5 but not the one for 10, so the limit is 3. Hero 102 lists
  // limits for its levels 1 and 2; at level 2 its own 2 beats the weapon's 4, and at level 3 there
  // is no entry, so the 4 stands.
  it.each([
    ['below its first row leaves the highest level', 101, 1, 1, 5],
    ['sets it by the last row that it has reached', 101, 1, 7, 3],
    ["gives way to the hero's own limit", 102, 2, 10, 2],
    ['stands where that names none', 102, 3, 10, 4],
  ])('%s', (_, heroID, level, weaponLevel, levelMax) => {
    bringing({ heroes: [hero(heroID, { level, weapon: { id: 77, level: weaponLevel } })] })
    expect(player(1).m_heroList[0].levelMax).toBe(levelMax)
  })

  it('switches its skills on at their level', () => {
    const acted = watchEffects(DECK_EFFECT as never)
    bringing({ heroes: [hero(101, { weapon: { id: 77, level: 5 } })] })
    const [armed] = player(1).m_heroList
    const supports = () => VOPveHeroWeaponControl.getInstance().boolSkillTypeSupportLevelUp(armed)
    // The period is 1000, so this is long enough for the skill to act once if it were on. Its
    // trigger level is 2 and the hero has not been levelled up yet.
    pass(1100)
    expect([acted, supports()]).toEqual([[], false])
    player(1).levelUp(101)
    pass(1100)
    // No tower was built in this test, so the skill acts from the deck alone.
    expect([acted, supports(), player(1).sp]).toEqual([[Skill.always], true, 0])
  })

  it('releases a skill without a period once, when the hero reaches its level', () => {
    const acted = watchEffects(DECK_EFFECT as never)
    bringing({ heroes: [hero(101, { weapon: { id: 78, level: 1 } })] })
    build(1, 101, 1)
    player(1).sp = 1000
    // Returns a copy of the log. The log itself keeps growing, and without the copy both results
    // would be the same list and show the final state twice.
    const afterLevel = (level: number) => {
      PveActionControl.getInstance().levelupTower(1, 101, level)
      pass(200)
      return [...acted]
    }
    expect([2, 3].map(afterLevel)).toEqual([[UNTIMED], [UNTIMED]])
  })
})

describe("a deck hero's own skill", () => {
  it('counts only in play and while the hero stands on its board', () => {
    const acted = watchEffects(DECK_EFFECT as never)
    const bar = watch(hud, 'updateDeckBar')
    bringing({ heroes: [hero(101, { superSkills: [Skill.deck] })] })
    const [skill] = player(1).m_heroList[0].m_voSkillActive
    // Hero 101 of the other camp stands on its own board, which must not start the clock of this
    // camp's skill.
    build(2, 101, 1)
    pass(2000)
    expect([acted, bar.mock.calls]).toEqual([[], []])
    build(1, 101, 1)
    // The skill acts once its 1000 are full, at 1023, and the clock then starts again from 0. The
    // extra 23 are dropped: the bar shows 330 afterwards, not 353.
    pass(1023 + 330)
    expect([acted, bar.mock.lastCall]).toEqual([[Skill.deck], [101, 'gundam', 330, 1000]])
    PveStateControl.getInstance().switchState(BattleState.waveEnd)
    pass(1000)
    // The clock stood at 330 when the wave ended and has not moved since, which leaves 670 of
    // 1000.
    expect(skill.getRemainTime()).toBe(670)
  })

  it('has no clock without a period', () => {
    const acted = watchEffects(DECK_EFFECT as never)
    bringing({ heroes: [hero(101, { superSkills: [UNTIMED] })] })
    build(1, 101, 1)
    pass(200)
    // The same skill does act when a weapon brings it and the hero reaches its level; in a deck,
    // standing on the board is not enough.
    expect(acted).toEqual([])
  })

  it("is had once, keeps its time when added again, and never fills the other camp's bars", () => {
    const bar = watch(hud, 'updateDeckBar')
    bringing({})
    const control = BattleHeroSkillControl.getInstance()
    const [other] = player(2).m_heroList
    control.addSkillByID(Skill.always, other, 400)
    // Adding the skill again without a time neither makes a second one nor sets the first back
    // from 400, so 33 later there is a single clock at 433.
    control.addSkillByID(Skill.always, other)
    pass(33)
    expect(other.m_voSkillActive.map(skill => skill.getSkillCurrentCDValue())).toEqual([433])
    expect([other.skillEffectMapGroup.has(DECK_EFFECT), bar.mock.calls]).toEqual([true, []])
    control.removeSkillByID(Skill.always, other)
    expect(other.skillEffectMapGroup.has(DECK_EFFECT)).toBe(false)
  })
})

it('artillery gains one level at a time, up to its highest', () => {
  const attr = [
    { type: 7, value: 200 },
    { type: 8, value: 150 },
  ]
  bringing({ heroes: [hero(101, { superSkills: [Skill.artillery], attr })] })
  const { artilleryExp } = player(1)
  const error = watch(game, 'hintError')
  // The player without the artillery skill is asked at every step too, to show that this gives no
  // experience and no error.
  const steps = [0, 3, 1, 2, 1, 2].map(monsterType => {
    for (const camp of [1, 2]) player(camp).artilleryExp.addArtilleryExpByMonsterType(monsterType)
    return [artilleryExp.getCueLevel(), artilleryExp.getCueExp()].join(':')
  })
  // Types 0 and 3 give nothing. Types 1 and 2 give 10 and 200, raised to 15 and 300 by the
  // attribute of 150. At 315 both thresholds, 20 and 50, are passed, yet the level rises by one;
  // the next gain brings the second. At the highest level experience stops at 330.
  expect(steps).toEqual(['0:0', '0:0', '0:15', '1:315', '2:330', '2:330'])
  expect([player(2).artilleryExp.getCueExp(), error.mock.calls]).toEqual([0, []])
  artilleryExp.resetExp(30)
  // An experience of 30 lies between the thresholds 20 and 50: level 1, with 10 gained since it
  // began, out of the 30 that it spans.
  expect([
    artilleryExp.getCueLevel(),
    artilleryExp.getCueLevelExpSurplus(),
    artilleryExp.getCueLevelExpSection(),
  ]).toEqual([1, 10, 30])

  for (const homeaway of [Side.home, Side.away])
    spawn({ id: monsters.mushroom.id, homeaway }).voRole.reduceHp(1e6, 1)
  // One monster died on each side, but just one of the two kills counts: 30 and 15 make 45.
  expect(artilleryExp.getCueExp()).toBe(45)
})

describe('the energy of hit effects', () => {
  const energy = PveEnergyControl.getInstance()
  const gives = (param: number, rate = 100) => ({ efftctType: 1, rate, param })

  it('has a maximum that only special gains pass', () => {
    startBattle()
    // The changes build on each other, so their order matters. An ordinary gain at 10004 adds
    // nothing but does not pull the energy back to 9999 either; only the loss of 5 does that.
    // Below zero it stops at 0.
    const changes = [
      () => energy.addEnergy(10000),
      () => energy.specialAddEnergy(5),
      () => energy.addEnergy(1),
      () => energy.addEnergy(-5),
      () => energy.setEnergy(-3),
    ]
    const values = changes.map(change => {
      change()
      return energy.getEnergy()
    })
    expect(values).toEqual([9999, 10004, 10004, 9999, 0])
  })

  it('counts at once without a place, else when it lands or the battle ends', () => {
    startBattle()
    // Just the first of these three counts: the second has a rate of 0 and the third another type.
    PveHitEffectControl.hitEffect([gives(1), gives(500, 0), { ...gives(500), efftctType: 2 }], 0, 120)
    PveHitEffectControl.hitEffect([gives(10)], 300, 800)
    const [flying] = energy.m_flyEnergyDic.list
    pass(1485)
    // The gain of 10 has a place to fly from and is still on its way, so it is missing from the
    // 101.
    expect(energy.getEnergy()).toBe(101)
    PveHitEffectControl.hitEffect([gives(20), gives(30)], 300, 800)
    pass(330)
    expect([flying.x, flying.y, energy.getEnergy()]).toEqual([50, 40, 111])
    energy.stop()
    // The gains of 20 and 30 were in flight when the battle stopped and are credited at once, so
    // nothing earned is lost.
    expect(energy.getEnergy()).toBe(161)
  })
})
