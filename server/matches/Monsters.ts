import { FIGHT_RULES } from '@/modules/battle/base/fightTypes'
import { MonsterKind, partsOfGid } from '@/modules/battle/base/monster/monsterKinds'
import type { PTCL_TDropBlood } from '@/modules/protocol/fight'
import type { GreatBoss } from './GreatBoss'
import type { Match } from './Match'
import {
  canBe,
  canBeOf,
  GREAT_BOSS,
  killsOf,
  MOST_MONSTERS,
  MOST_MONSTERS_IN_ALL,
  monstersOfWave,
} from './possible'

export interface Blood {
  curBlood: number
  maxBlood: number
  curShield: number
  maxShield: number
}

interface Monster extends Blood {
  /** The seats whose clients have told its maxima. */
  toldBy: readonly number[]
  /** As which its death counts. */
  type?: number
}

/** The seat on whose path it comes. */
const ownerOf = (gid: number): number => partsOfGid(gid).side - 1

const within = (value: number, most: number): number => Math.min(Math.max(value, 0), most)

/** The hit points of a round's monsters, by id. The server first hears of a monster when it is hit. */
export class Monsters {
  readonly blood = new Map<number, Monster>()
  /**
   * By teller, and by wave, side and teller: how many were told. Nobody who makes some up leaves no room for those of the
   * other client.
   */
  private readonly counts = new Map<string, number>()
  /** By wave, of those that it brings. */
  private readonly fallen = new Map<number, number>()

  constructor(
    private readonly match: Match,
    private readonly boss?: GreatBoss,
  ) {}

  isDead(gid: number): boolean {
    return this.blood.get(gid)?.curBlood === 0
  }

  /** All that the running wave of partners brings have fallen. */
  get isWaveCleared(): boolean {
    return (this.fallen.get(this.match.wave) ?? 0) >= monstersOfWave(this.match)
  }

  /** In a race: it has died as one of this type, and none of those have been made up. */
  hasFallenAs(gid: number, type: number): boolean {
    const isKnown = this.isDead(gid) && this.blood.get(gid)!.type === type
    return isKnown && this.match.fight!.kills![type] === killsOf(this.match, type)
  }

  /** In a race: how many have died on the path of this seat, where only its heroes strike. */
  killsOnPath(at: number): number {
    return [...this.blood.keys()].filter(gid => ownerOf(gid) === at && this.isDead(gid)).length
  }

  /** Nothing for one that was never hit. */
  leftOf(gid: number): number | undefined {
    const blood = this.blood.get(gid)
    return blood && blood.curBlood + blood.curShield
  }

  /**
   * Whether the client of this seat may be told of it. Before it has told the maxima itself, it would take over those of the
   * other one. In a race, where it counts what has died, it first says so of those on its own path.
   */
  isKnownTo(gid: number, at: number): boolean {
    const isToSay = FIGHT_RULES[this.match.fightType]?.isRace && ownerOf(gid) === at
    const isKnownDead = this.isDead(gid) && !isToSay
    return gid === GREAT_BOSS || isKnownDead || !!this.blood.get(gid)?.toldBy.includes(at)
  }

  /**
   * What the client of the seat `teller` says that heroes have done to a monster: those of the seat `by`, or of nobody for
   * whom it speaks. False if that changes nothing.
   */
  hit(gid: number, drops: PTCL_TDropBlood, teller: number, by?: number): boolean {
    const { monsterType, dropBlood, dropShield } = drops
    if (!canBe(gid, this.match) || !canBeOf(monsterType, gid)) return false
    if (gid === GREAT_BOSS) return by !== undefined && this.hitBoss(dropBlood, by)
    const isNew = this.meet(gid, drops, teller)
    if (by === undefined || !this.blood.has(gid)) return isNew
    this.lose(gid, monsterType, dropBlood, dropShield)
    return true
  }

  /** As a scene has it. What the great boss has lost stays lost. */
  recall(gid: number, blood: Blood): void {
    const curBlood = gid === GREAT_BOSS && this.boss ? this.boss.left : blood.curBlood
    if (!curBlood && !this.isDead(gid)) this.noteFall(gid)
    this.blood.set(gid, { ...blood, curBlood, toldBy: [] })
  }

  forgetAll(): void {
    for (const each of [this.blood, this.counts, this.fallen]) each.clear()
  }

  /** They have left the field with their waves. */
  forgetBefore(wave: number): void {
    for (const gid of this.blood.keys()) if (partsOfGid(gid).wave < wave) this.blood.delete(gid)
    this.counts.clear()
  }

  private hasRoomFor(gid: number, teller: number): boolean {
    const { wave, side } = partsOfGid(gid)
    const isWaveFull = this.count(`${wave} ${side} ${teller}`) > MOST_MONSTERS
    return !isWaveFull && this.count(`${teller}`) <= MOST_MONSTERS_IN_ALL
  }

  private count(key: string): number {
    const count = (this.counts.get(key) ?? 0) + 1
    this.counts.set(key, count)
    return count
  }

  /**
   * The client has this monster on its field. Nothing raises a monster's maxima, so of two clients the lesser ones count: no
   * lie makes it immortal. True if that is news.
   */
  private meet(gid: number, { maxBlood, maxShield, monsterType }: PTCL_TDropBlood, teller: number): boolean {
    const known = this.blood.get(gid)
    if (known ? known.toldBy.includes(teller) : !this.hasRoomFor(gid, teller)) return false
    const [blood, shield] = [Math.max(maxBlood, 1), Math.max(maxShield, 0)]
    // Written out, and with all its fields from the start: so thousands of them take a third of the memory.
    const monster: Monster = known ?? {
      curBlood: blood,
      maxBlood: blood,
      curShield: shield,
      maxShield: shield,
      toldBy: [],
      type: undefined,
    }
    const [tooMuch, tooMuchShield] = [monster.maxBlood - blood, monster.maxShield - shield].map(more =>
      Math.max(more, 0),
    )
    monster.toldBy = [...monster.toldBy, teller]
    if (teller === ownerOf(gid)) this.setType(monster, monsterType)
    monster.maxBlood -= tooMuch
    monster.maxShield -= tooMuchShield
    this.blood.set(gid, monster)
    this.lose(gid, monsterType, tooMuch, tooMuchShield)
    return true
  }

  private hitBoss(drop: number, by: number): boolean {
    if (!this.boss) return false
    this.boss.hit(drop, by)
    const { left: curBlood, hp: maxBlood } = this.boss
    this.blood.set(GREAT_BOSS, { curBlood, maxBlood, curShield: 0, maxShield: 0, toldBy: [] })
    return true
  }

  private lose(gid: number, monsterType: number, drop: number, dropOfShield: number): void {
    const monster = this.blood.get(gid)!
    if (!monster.curBlood) return
    monster.curBlood = within(monster.curBlood - drop, monster.maxBlood)
    monster.curShield = within(monster.curShield - dropOfShield, monster.maxShield)
    // Moved to the map's end, so that the dead stand there in the order in which they died.
    this.blood.delete(gid)
    this.blood.set(gid, monster)
    monster.type ??= monsterType
    if (monster.curBlood) return
    this.noteFall(gid)
    this.countKill(monster.type, 1)
  }

  private noteFall(gid: number): void {
    const { wave, kind } = partsOfGid(gid)
    if (kind === MonsterKind.timeline) this.fallen.set(wave, (this.fallen.get(wave) ?? 0) + 1)
  }

  /** The client on whose path it comes knows best: the other one's word may have counted until now. */
  private setType(monster: Monster, type: number): void {
    if (!monster.curBlood && monster.type !== undefined) {
      this.countKill(monster.type, -1)
      this.countKill(type, 1)
    }
    monster.type = type
  }

  private countKill(monsterType: number, more: number): void {
    const fight = this.match.fight!
    fight.kills ??= {}
    fight.kills[monsterType] = (fight.kills[monsterType] ?? 0) + more
  }
}
