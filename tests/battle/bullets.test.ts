/*
 * Fires bullets and runs skill cooldowns in a simulated battle, then checks positions, damage and
 * release times tick by tick. A test starts its own battle, mostly with ROWS laid over the skill
 * table, builds a silenced tower and sets a motionless monster before it. Time moves through pass
 * in steps of 33 ms, or through bullets.refresh where only flight matters. The bullet control is
 * one shared instance, so starting the battle comes before any use of it. The last group measures
 * whole heroes by the health they take from a row of monsters.
 */
import { describe, expect, onTestFinished, test, vi } from 'vitest'
import { allHeroes } from '../../content/heroes'
import { rows } from '../../content/rows'
import { SkillMove } from '../../src/modules/battle/base/bullet/move/AbsSkillMove'
import { PveBulletControl } from '../../src/modules/battle/base/bullet/PveBulletControl'
import { BattleState, MonsterState, TowerState } from '../../src/modules/battle/base/kinds'
import { MonsterKind } from '../../src/modules/battle/base/monster/monsterKinds'
import { PveMonsterControl } from '../../src/modules/battle/base/monster/PveMonsterControl'
import { HEIGHT } from '../../src/modules/battle/base/rules'
import { show } from '../../src/modules/battle/base/seams/show'
import { dropFromSky } from '../../src/modules/battle/base/skilleffect/deeds'
import { PveStateControl } from '../../src/modules/battle/base/state/PveStateControl'
import { PveTowerControl } from '../../src/modules/battle/base/tower/PveTowerControl'
import { CSVMonsterData } from '../../src/staticdata/monsters'
import { CSVSkillTableData } from '../../src/staticdata/skills'
import { build, pass, startBattle, until } from './fixture'

const ELF = 103
/**
 * So much health that hits of 1 can't kill, and HP minus the current hp is the number of hits so
 * far.
 */
const HP = 1_000_000
const ms = (paramAbs: number) => ({ paramMult: 0, paramAbs, paramAttribute: 1 })

/** Each of their hits deals 1. */
const skills = {
  homing: { id: 1, typeSkillMove: 2, flySpeed: 0.4, flyDuration: 1, targetType: 2 },
  straight: { id: 2, typeSkillMove: 2, flySpeed: 0.4, flyDuration: 1, targetType: 1 },
  parabola: { id: 3, typeSkillMove: 1, flyDuration: 1000, targetType: 1 },
  bezier: { id: 4, typeSkillMove: 3, flyDuration: 1000, targetType: 1 },
  instant: { id: 5, flyDuration: 0, hitSoundId: 77 },
  burst: { id: 6, hitCount: 3, hitIntervale: 100 },
  cutShort: { id: 7, hitCount: 30, hitIntervale: 100, animationIdBoom: 1 },
  double: { id: 8, flyDuration: 0, bulletsInitFly: [{ id: 5 }] },
  slow: { id: 11, cdTime: ms(2000), cdTimeInit: ms(500), releaseSkillDelay: 300 },
  hasty: { id: 12, cdTime: ms(10) },
  bounded: { id: 13, cdTime: ms(10), cdTimeMax: 200 },
  waiting: { id: 14, cdTime: ms(990), isWaitMonster: true, typeFindEnemy: 1 },
  unlockable: { id: 15, cdTime: ms(990), ignoreLock: 1 },
  atOnce: { id: 16, cdTime: ms(9000), skillType: 2 },
  further: { id: 17, cdTime: ms(990), isBullet: true, isWaitMonster: true, typeFindEnemy: 1, flyDuration: 0 },
}
const ROWS = [rows(CSVSkillTableData, Object.values(skills))]
const bullets = PveBulletControl.getInstance()

/** A monster that stands on camp 1's path. */
function target(homeaway = 1, distance = 400) {
  // The first row of the monster table serves, since speed, health and place are overridden below.
  const [{ id }] = Object.values(CSVMonsterData.parseAllData())
  const spawn = {
    id,
    homeaway,
    distance,
    kind: MonsterKind.timeline,
    hp: HP,
    speed: 0,
    state: MonsterState.walk,
  }
  return PveMonsterControl.getInstance().addMonster(spawn)!.voRole
}

/** A tower that does nothing by itself. */
function quietTower(camp = 1) {
  const tower = build(camp, ELF, 8)
  // Silencing reaches the skills the tower has at that moment; one added later by addSkillByID
  // still runs, which the skill clock tests rely on.
  until(() => tower.stateType === TowerState.rest)
  tower.setAllSkillEnable(false)
  return tower
}

describe('bullets', () => {
  // The parabola's height follows 500 · 4t(1 − t): half of its 1000 ms gives 500, a quarter gives
  // 375. The bezier peaks at 135 in the same way, while its x eases by 3t² − 2t³: a quarter of the
  // time covers 0.15625 of 285, which is 44.53125.
  test.each([
    ['parabola', 100, 500, 0, -500],
    ['parabola', 100, 1000, 0, 0],
    ['parabola', 2500, 250, 500, -375],
    ['bezier', 285, 500, 142.5, -135],
    ['bezier', 285, 250, 44.53125, -101.25],
    ['straight', 100, 200, 0, 0],
  ] as const)('a %s over %d points is after %d ms at %d, %d', (skill, far, time, x, y) => {
    startBattle({ rows: ROWS })
    const tower = quietTower().voRole
    bullets.addBulletByAssginPoint(skills[skill].id, tower, tower.x + far, tower.y - HEIGHT.shot)
    const bullet = bullets.bullets[0].voRole
    // Just short of the impact, which would put it on the target.
    bullets.refresh(time - 1e-9)
    expect(bullet.x - bullet.bornX).toBeCloseTo(x, 4)
    expect(bullet.y - bullet.bornY).toBeCloseTo(y, 4)
  })

  test('what falls from the sky is seen until it strikes', () => {
    startBattle()
    const falling = Object.values(CSVSkillTableData.parseAllData()).filter(
      ({ typeSkillMove }) => typeSkillMove === SkillMove.parabola,
    )
    // Without this an empty list would skip the loop and pass having tested nothing.
    expect(falling).not.toEqual([])
    const tower = quietTower().voRole
    for (const { id, flyDuration } of falling) {
      dropFromSky(id, tower, { x: 300, y: 400 })
      const bullet = bullets.bullets[0].voRole
      bullets.refresh(flyDuration - 1)
      expect(Math.hypot(bullet.x - 300, bullet.y - 400)).toBeLessThan(50)
      // Clears the list, so that index 0 is the next skill's bullet in the following round.
      bullets.destroy()
    }
  })

  test('a homing bullet comes nearer with every tick, and hurts only when it is there', () => {
    startBattle({ rows: ROWS })
    const [tower, monster] = [quietTower().voRole, target()]
    bullets.addBullet(skills.homing.id, tower, monster)
    const bullet = bullets.bullets[0].voRole
    const away = () => Math.hypot(monster.x - bullet.x, monster.y - bullet.y)
    // flySpeed is taken as distance per millisecond, so one tick covers about 13 units.
    const flight = away() / 0.4
    pass(33)
    for (let time = 66; time < flight; time += 33) {
      const before = away()
      pass(33)
      expect(away()).toBeLessThan(before)
      expect(monster.hp).toBe(HP)
    }
    pass(33)
    expect([monster.hp, bullet.x, bullet.y]).toEqual([HP - 1, monster.x, monster.y - HEIGHT.hit])
    // The bullet that struck stays in the list until the following tick removes it.
    pass(33)
    expect(bullets.bullets).toEqual([])
  })

  test('a bullet whose target has gone spares the monster that took over its record', () => {
    startBattle({ rows: ROWS })
    const [tower, gone] = [quietTower().voRole, target()]
    bullets.addBullet(skills.homing.id, tower, gone)
    // The removal and the new spawn happen with no tick between them, so the bullet first moves
    // when the record already belongs to the newcomer.
    PveMonsterControl.getInstance().removeMonster(gone.gid)
    const next = target()
    pass(3000)
    expect([next.hp, bullets.bullets.length]).toEqual([HP, 0])
  })

  test('the bullets of a tower leave with it', () => {
    startBattle({ rows: ROWS })
    const [tower, monster] = [quietTower().voRole, target()]
    bullets.addBullet(skills.homing.id, tower, monster)
    PveTowerControl.getInstance().removeTower(tower.gid)
    pass(3000)
    expect(monster.hp).toBe(HP)
  })

  test.each([
    ['instant', [0]],
    ['double', [0, 0]],
    ['burst', [33, 165, 297]],
    ['cutShort', [33, 165, 297, 429]],
  ] as const)('%s hits at %j', (skill, times) => {
    startBattle({ rows: ROWS })
    const [tower, monster] = [quietTower().voRole, target()]
    bullets.addBullet(skills[skill].id, tower, monster)
    const hits: number[] = []
    // The health is read before the first tick, so a hit made inside addBullet is noted as 0. The
    // inner loop notes one entry per lost point, which is why double gives two zeros. An interval
    // of 100 shows as 132, because three ticks make just 99 and the fourth is needed. Of the
    // thirty hits of cutShort, four land.
    for (let time = 0; time < 2000; time += 33, pass(33))
      while (hits.length < HP - monster.hp) hits.push(time)
    expect(hits).toEqual(times)
    expect(bullets.bullets).toEqual([])
  })

  test('only own impacts are heard', () => {
    startBattle({ rows: ROWS })
    const heard = vi.spyOn(show, 'attackSound')
    onTestFinished(() => heard.mockRestore())
    // Both hits land within addBullet, as flyDuration is 0, so no time has to pass before the
    // calls are read.
    for (const camp of [1, 2]) bullets.addBullet(skills.instant.id, quietTower(camp).voRole, target(camp))
    expect(heard.mock.calls.map(([sound]) => sound)).toEqual([77])
  })
})

describe('skill clocks', () => {
  /** When a tower with only this skill releases it. */
  function releases(
    skill: keyof typeof skills,
    within: number,
    arrange?: (tower: ReturnType<typeof build>) => void,
  ) {
    startBattle({ rows: ROWS })
    const tower = quietTower()
    tower.addSkillByID(skills[skill].id)
    arrange?.(tower)
    const times: number[] = []
    // Read after arrange, so that releases during the preparation don't count. The energy serves
    // as a release counter: a rise beyond the times already noted means a new release in this
    // tick.
    const before = tower.voRole.skillEnergy
    for (let time = 33; time <= within; time += 33) {
      pass(33)
      if (tower.voRole.skillEnergy - before > times.length) times.push(time)
    }
    return times
  }

  // A release falls on the first tick at or after its due time. For slow the first is due at 2000
  // − 500 + 300 = 1800 and comes at 1815; later ones follow 2300 after the last, so 4115 becomes
  // 4125. With bounded the 200 outweighs the shorter cooldown of 10, giving gaps of 231.
  test.each([
    ['slow', 6500, [1815, 4125, 6435]],
    ['hasty', 200, [66, 132, 198]],
    ['bounded', 500, [231, 462]],
    ['atOnce', 1000, [33]],
    ['waiting', 3000, []],
  ] as const)('%s, within %d ms: %j', (skill, within, times) => {
    expect(releases(skill, within)).toEqual(times)
  })

  test('a skill that found no monster counts its whole cooldown again', () => {
    const times = releases('waiting', 1000, () => {
      // 1100 ms take 34 ticks, or 1122 ms. The cooldown of 990 ended in vain and began anew, so
      // 132 of the second round are already gone when the count starts, and 990 − 132 leaves 858.
      pass(1100)
      target()
    })
    expect(times).toEqual([858])
  })

  test('a further shot goes where its hero last aimed, and elsewhere once nobody is left there', () => {
    startBattle({ rows: ROWS })
    const tower = quietTower()
    // The leader stands at 400, ahead of the other at 300, so a hit on the one behind can come
    // only from the remembered hurtTarget.
    const [aimedAt, leader] = [target(1, 300), target()]
    tower.voRole.hurtTarget = aimedAt
    tower.addSkillByID(skills.further.id)
    pass(1000)
    expect([aimedAt.hp, leader.hp]).toEqual([HP - 1, HP])
    PveMonsterControl.getInstance().removeMonster(aimedAt.gid)
    // The second release is due at 1980, inside this second stretch, and the third is not.
    pass(1000)
    expect(leader.hp).toBe(HP - 1)
  })

  test('a lock stops the clocks that do not ignore it, and no clock counts between the waves', () => {
    const lock = (tower: ReturnType<typeof build>) => tower.switchState(TowerState.locked)
    expect(releases('hasty', 1000, lock)).toEqual([])
    // 990 is exactly 30 ticks, so the release comes without rounding.
    expect(releases('unlockable', 1000, lock)).toEqual([990])
    expect(
      releases('hasty', 1000, () => PveStateControl.getInstance().switchState(BattleState.waveEnd)),
    ).toEqual([])
  })
})

describe('the heroes', () => {
  /** What a hero takes from five monsters that stand together, in twenty seconds. */
  function harm(heroId: number, neighbour?: number): number {
    // flat drops the empty list, so a hero without a neighbour gets a deck of one.
    startBattle({ deck: [heroId, neighbour ?? []].flat() })
    const monsters = [0, 1, 2, 3, 4].map(i => target(1, 400 + 20 * i))
    build(1, heroId, 8)
    // The neighbour's own skills are off, so the gain measured is what it lends and not damage it
    // deals.
    if (neighbour) build(1, neighbour, 9).setAllSkillEnable(false)
    pass(20_000)
    return monsters.reduce((sum, { hp }) => sum + HP - hp, 0)
  }

  test.each(allHeroes)('$name fights', ({ id }) => {
    expect(harm(id)).toBeGreaterThan(300)
  })

  test.each([106, 107])('hero %d strengthens its neighbour', helper => {
    expect(harm(ELF, helper)).toBeGreaterThan(harm(ELF) * 1.05)
  })
})
