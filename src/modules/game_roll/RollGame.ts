import { TypeGameRollConst as Roll } from '@/consts/TypeGameRollConst'
import { CSVGameRollUtils } from '@/modules/utils/pve'
import { CSVGameRollMonsterTableData } from '@/staticdata/minigames'
import { RandomUtils } from '@/utils/RandomUtils'
import type { RollHero, Skill } from './RollHero'

/** The road, in points from its upper left. Monsters come down it; the hero stands on its lower edge. */
const ROAD = { width: 480, height: 780 } as const
const LINE_GAP = 26
const RADIUS = { [Roll.monster.normal]: 40, [Roll.monster.boss]: 80, [Roll.monster.special]: 44 } as Record<
  number,
  number
>

export interface Monster {
  readonly csvMonster: CSVGameRollMonsterTableData
  readonly x: number
  y: number
  hp: number
}

export interface Bullet {
  readonly csvSkill: Skill
  readonly x: number
  y: number
  /** The monsters that it has hit. */
  readonly passed: Monster[]
}

/** The rules of the roll game. It computes without a display; whoever shows it reads its lists. */
export class RollGame {
  /** Where the hero stands. */
  x = ROAD.width / 2
  time = 0
  outcome: 'won' | 'lost' | undefined
  readonly monsters = new Set<Monster>()
  readonly bullets = new Set<Bullet>()
  onHit = (_monster: Monster, _damage: number, _isCritical: boolean): void => {}
  onBlast = (_at: Monster, _range: number): void => {}

  /** Those that are still to come, in the order of their rows. */
  readonly monsterWave: { enemyID: number; timeline: number; wave_hp: number }[]

  /** A test neither is won nor lost. */
  constructor(
    level: number,
    readonly hero: RollHero,
    private readonly isTest = false,
  ) {
    this.monsterWave = (CSVGameRollUtils.getMonsterByLevel(level) ?? []).flatMap(row =>
      Array.from({ length: row.enemyNum }, (_, num) => ({
        enemyID: row.enemyId,
        timeline: row.timeline + row.interval * num,
        wave_hp: row.hp,
      })),
    )
  }

  moveTo(x: number): void {
    this.x = Math.max(0, Math.min(ROAD.width, x))
  }

  refresh(ms: number): void {
    if (this.outcome) return
    this.time += ms
    this.hero.refresh(ms, skill => this.createBullet(skill))
    if (this.monsterWave[0]?.timeline < this.time) this.createMonster()
    for (const bullet of this.bullets) this.fly(bullet, ms)
    for (const monster of this.monsters) this.walk(monster, ms)
    if (!this.isTest && !this.monsterWave.length && !this.monsters.size) this.outcome ??= 'won'
  }

  private createBullet(csvSkill: Skill): void {
    const { lines } = this.hero
    for (let line = 0; line < lines; line++)
      this.bullets.add({
        csvSkill,
        x: this.x + (line - (lines - 1) / 2) * LINE_GAP,
        y: ROAD.height,
        passed: [],
      })
  }

  private createMonster(): void {
    const { enemyID, wave_hp } = this.monsterWave.shift()!
    const csvMonster = CSVGameRollMonsterTableData.getData(enemyID)
    if (csvMonster)
      this.monsters.add({ csvMonster, x: startOf(csvMonster), y: 0, hp: csvMonster.hp + wave_hp })
  }

  private fly(bullet: Bullet, ms: number): void {
    const { csvSkill: skill, passed } = bullet
    const from = bullet.y
    bullet.y -= (skill.flyspeed * ms) / 1000
    const passes =
      skill.effectType === Roll.effect.monkeyKing
        ? Number.POSITIVE_INFINITY
        : this.hero.valueOfParam(skill.hp)
    for (const monster of this.monsters) {
      const reach = RADIUS[monster.csvMonster.type]
      const isInLine = Math.abs(monster.x - bullet.x) < reach + (skill.size[0] || 20) / 2
      if (!isInLine || monster.y + reach < bullet.y || monster.y - reach > from || passed.includes(monster))
        continue
      this.strike(bullet, monster)
      if (passed.push(monster) > passes) break
    }
    if (passed.length > passes || bullet.y < 0) this.bullets.delete(bullet)
  }

  private strike(bullet: Bullet, struck: Monster): void {
    const range = this.hero.valueOfParam(bullet.csvSkill.range)
    if (range) this.onBlast(struck, range)
    for (const monster of this.monsters)
      if (monster === struck || Math.hypot(monster.x - struck.x, monster.y - struck.y) < range)
        this.hurt(bullet, monster)
  }

  private hurt({ csvSkill: skill, passed }: Bullet, monster: Monster): void {
    const { hero } = this
    const [percent = 0, most = 0] = skill.paramVec
    const isCritical = RandomUtils.getRandomResultHundred(hero.base(Roll.attribute.cirt))
    let damage = hero.valueOfParam(skill.damage) * (1 + hero.fury / 100)
    if (skill.effectType === Roll.effect.centesisAddHurt) damage *= 1 + (percent * passed.length) / 100
    if (skill.effectType === Roll.effect.remainHpAddPercentHurt) damage += (monster.hp * percent) / 100
    if (skill.effectType === Roll.effect.cirtToHurt && isCritical)
      hero.fury = Math.min(most, hero.fury + percent)
    damage = Math.ceil(isCritical ? damage * hero.base(Roll.attribute.cirtDamage) : damage)
    monster.hp -= damage
    this.onHit(monster, damage, isCritical)
    if (monster.hp > 0) return
    this.monsters.delete(monster)
    hero.killNum++
    hero.addBuff(monster.csvMonster.portableSkill)
  }

  /** A special monster only carries its gift past the hero; any other ends the game. */
  private walk(monster: Monster, ms: number): void {
    monster.y += (monster.csvMonster.movespeed * ms) / 1000
    if (monster.y < ROAD.height) return
    if (this.isTest || monster.csvMonster.type === Roll.monster.special) this.monsters.delete(monster)
    else this.outcome = 'lost'
  }
}

function startOf({ type, runway }: CSVGameRollMonsterTableData): number {
  const isAside = runway !== Roll.runway.middle || type === Roll.monster.special
  if (!isAside) return RandomUtils.randomMinMaxInt(0, ROAD.width)
  return (runway || RandomUtils.randomMinMaxInt(Roll.runway.left, Roll.runway.right)) === Roll.runway.left
    ? 0
    : ROAD.width
}
