import { describe, expect, it } from 'vitest'
import { rows } from '../../../content/rows'
import { PveBuffControl } from '../../../src/modules/battle/base/buff/PveBuffControl'
import { FightType } from '../../../src/modules/battle/base/fightTypes'
import { NetMod, Side } from '../../../src/modules/battle/base/kinds'
import { MonsterType } from '../../../src/modules/battle/base/monster/monsterKinds'
import { extras } from '../../../src/modules/battle/base/seams/extras'
import { outside } from '../../../src/modules/battle/base/seams/outside'
import { show } from '../../../src/modules/battle/base/seams/show'
import { transport } from '../../../src/modules/battle/base/seams/transport'
import { EffectType } from '../../../src/modules/battle/base/skilleffect/effectTypes'
import { PveTweenControl } from '../../../src/modules/battle/base/tween/PveTweenControl'
import { VOPveReportControl } from '../../../src/modules/battle/base/vos/VOPveReportControl'
import { VORole } from '../../../src/modules/battle/base/vos/VORole'
import { VORuneFirstTowerResult } from '../../../src/modules/battle/base/vos/VORuneFirstTowerResult'
import { CSVMonsterData } from '../../../src/staticdata/monsters'
import { build, player, startBattle, until } from '../fixture'
import { spawn, Test, testMonsters } from '../monsters'
import {
  ATTACK_SKILL,
  actions,
  at,
  Buff,
  boardOf,
  Hero,
  HIGHEST,
  hear,
  hearEffects,
  hearTransport,
  setOnlineTable,
  setTable,
  skillWith,
  square,
  towers,
} from './table'

describe('summons', () => {
  it('grow dearer until the energy is gone, and free ones until the board is full', () => {
    setTable()
    const left: number[] = []
    while (actions().randomTower(1)) left.push(player(1).sp)
    expect(left).toEqual([90, 70, 40, 0])
    for (let i = 0; i < 11; i++) expect(actions().randomTower(1, true)).toBeDefined()
    expect(actions().randomTower(1, true, { square: square(1) })).toBeUndefined()
    expect([player(1).sp, player(1).random_sp, boardOf(2)]).toEqual([0, 50, []])
    expect(boardOf(1).map(one => Number.parseInt(one, 10))).toEqual(
      Array.from({ length: 15 }, (_, i) => i + 1),
    )
    expect(towers().randomBuildData(1)?.isEmpty).toBe(true)
  })

  it.each([
    [{}, 2, 1],
    [{ levelUpLevel: 3, mixLevel: 9 }, 3, HIGHEST],
  ])('with %j are of level %d and merge level %d', (wish, level, mixLevel) => {
    setTable()
    player(1).getBattleHeroByID(Hero.other)!.setLevel(2)
    const tower = actions().randomTower(1, false, { ...wish, excludedHeroIds: [Hero.plain] })!.voRole
    expect([tower.heroID, tower.levelUpData.level, tower.mixData.level]).toEqual([
      Hero.other,
      level,
      mixLevel,
    ])
  })

  it.each([
    ['every hero is excluded', { excludedHeroIds: [Hero.broken] }],
    ['the hero is not in the deck', { heroId: Hero.plain }],
    ['a row is missing', { mixLevel: 2 }],
  ])('are not paid, sent or counted when %s', (_, wish) => {
    setOnlineTable({ deck: [Hero.broken] })
    const sent = hearTransport()
    const counted = hear(VOPveReportControl.getInstance(), 'updateHerosBuild')
    expect(actions().randomTower(1, false, wish)).toBeUndefined()
    expect([player(1).sp, player(1).random_sp, sent, counted.mock.calls]).toEqual([100, 10, [], []])
  })

  it.each([
    [1, [Hero.plain]],
    [3, []],
  ])('offline come from the first %d heroes of the deck, if it has so many', (count, heroes) => {
    setTable({ netMod: NetMod.offline, settings: { battle_test_init_tower_index_test: count } })
    const drawn = Array.from({ length: 15 }, () => actions().randomTower(1, true)?.voRole.heroID ?? [])
    expect([...new Set(drawn.flat())]).toEqual(heroes)
  })

  it("of the player pass through the trainer's effects, the first one through one more", () => {
    setTable()
    const trainer = new VORole()
    for (const type of [EffectType.trainerSummonLevel, EffectType.firstSummon])
      trainer.addEffectMapByID(skillWith(type))
    hear(extras, 'trainer').mockReturnValue({ voRole: trainer } as never)
    const first = Object.assign(new VORuneFirstTowerResult(3, Hero.other), { buffs: [Buff.aura] })
    const heard = hearEffects({
      [EffectType.trainerSummonLevel]: () => 2,
      [EffectType.firstSummon]: () => first,
    })
    const built = [false, true, true].map(isPlayerSummon =>
      actions().randomTower(1, false, { isPlayerSummon, heroId: Hero.plain }),
    )
    const buffs = PveBuffControl.getInstance()
    expect(
      built.map(one => [one?.voRole.heroID, one?.voRole.mixData.level, buffs.getAllBuffByTarget(one).length]),
    ).toEqual([
      [Hero.plain, 1, 0],
      [Hero.other, 3, 1],
      [Hero.plain, 2, 0],
    ])
    expect(heard.filter(one => /^(trainer|firstSummon)/.test(one))).toEqual([
      'trainerSummonLevel:1+20',
      'firstSummon',
      'trainerSummonLevel:1+30',
    ])
  })

  it('of the tutorial stand where it says, and cost like any other', () => {
    setTable()
    actions().randomTowerGuide(1, Hero.other, 7, 1, 2)
    expect([boardOf(1), player(1).sp]).toEqual([['7:9002/2'], 90])
  })
})

describe('a level-up', () => {
  it("is paid, and raises that hero's towers of that camp, their clocks too", () => {
    setTable()
    for (const [camp, hero, index] of [
      [1, Hero.plain, 1],
      [1, Hero.other, 2],
      [2, Hero.plain, 1],
    ])
      build(camp, hero, index)
    const tower = towers().getTowerByPositionAndCamp(1, 1)!
    tower.addSkillByID(ATTACK_SKILL)
    expect(tower.getSkillRefreshByID(ATTACK_SKILL)?.cd).toBe(1300)
    expect(actions().levelupTower(1, Hero.plain, 2)).toBe(true)
    expect([at(1), at(2), at(1, 2)].map(one => one?.getCurrentAttributeByType(1))).toEqual([18, 10, 10])
    expect([player(1).sp, tower.getSkillRefreshByID(ATTACK_SKILL)?.cd]).toEqual([60, 1800])
  })

  it.each([
    ['an empty board', undefined, 1, ['pve_fight_levelUP_no_tower']],
    ['the highest level', Hero.plain, 3, ['pve_fight_levelUP_max']],
    ['a hero without a tower', Hero.other, 1, ['pve_fight_levelUP_exist']],
    ['too little energy', Hero.plain, 2, []],
  ])('is refused for %s', (_, standing, level, hints) => {
    setTable()
    const hint = hear(show, 'hint')
    const hero = player(1).getBattleHeroByID(Hero.plain)!
    if (standing) build(1, standing, 1)
    hero.setLevel(level)
    Object.assign(player(1), { sp: 79, autoLevelUp: true })
    expect(actions().levelupTower(1, Hero.plain, level + 1)).toBe(false)
    expect([hint.mock.calls.flat(), player(1).autoLevelUp]).toEqual([hints, !hints.length])
    expect([hero.level, player(1).sp]).toEqual([level, 79])
  })
})

describe('lives against a robot', () => {
  const lives = () => [player(1).hp, player(2).hp]

  it('end the battle with the last one, and that is told once', () => {
    setTable()
    const told = hear(transport, 'reportResult')
    actions().playerBloodChange(2, 2)
    actions().playerBloodChange(1, 1)
    expect([lives(), told.mock.calls, PveTweenControl.getInstance().isStop]).toEqual([[2, 1], [], false])
    actions().playerBloodChange(2, 1)
    actions().playerBloodChange(1, 3)
    expect([told.mock.calls, PveTweenControl.getInstance().isStop]).toEqual([[[true]], true])

    setTable()
    actions().playerBloodChange(1, 3)
    expect(told.mock.calls).toEqual([[true], [false]])
  })

  it.each([
    ['more lives', [2, 1], [900, 100], true],
    ['fewer lives', [1, 2], [100, 900], false],
    ['the more wounded boss', [2, 2], [400, 500], true],
    ['the less wounded boss', [2, 2], [500, 400], false],
    ['nothing to tell them apart', [2, 2], [500, 500], false],
  ])('that both camps lose in one tick, with %s', (_, lives, hitPoints, isWon) => {
    for (const homeaway of [Side.home, Side.away]) {
      startBattle({ rows: [testMonsters], homeaway })
      const told = hear(transport, 'reportResult').mockClear()
      for (const camp of [1, 2]) {
        player(camp).hp = lives[camp - 1]
        spawn({ id: Test.boss, homeaway: player(camp).homeaway, hp: hitPoints[camp - 1] })
      }
      until(() => player(1).hp <= 0)
      expect(told.mock.calls).toEqual([[isWon]])
    }
  })

  it('that one monster takes from both hunters are a loss once none is left', () => {
    setTable({ fightType: FightType.huntingRace })
    const told = hear(transport, 'reportResult')
    actions().playerBloodChange([2, 1], 1)
    expect(told.mock.calls).toEqual([])
    actions().playerBloodChange([2, 1], player(1).hp)
    expect(told.mock.calls).toEqual([[false]])
  })

  it('are not lost while the result could not be told', () => {
    setTable()
    hear(outside, 'isLoggedIn').mockReturnValue(false)
    actions().playerBloodChange(1, 3)
    expect(lives()).toEqual([3, 3])
  })
})

it.each([
  ['a guild boss loses its shield and takes the hit', FightType.unionBoss, MonsterType.unionBoss, [70, 0]],
  ['its escort keeps behind its shield', FightType.unionBoss, MonsterType.normal, [100, 20]],
  ['so does its like in any other battle', FightType.ladder, MonsterType.unionBoss, [100, 20]],
])('with a robot beside it, %s', (_, fightType, type, left) => {
  const row = { id: 9300, monsterAvata: 201, type }
  startBattle({ rows: [rows(CSVMonsterData, [row])], fightType })
  const { voRole } = spawn({ id: row.id, hp: 100, shield: 50 })
  actions().monsterHpChange(voRole, 1, 30)
  expect([voRole.hp, voRole.shield]).toEqual(left)
})
