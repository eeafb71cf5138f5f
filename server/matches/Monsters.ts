import { partsOfGid } from '@/modules/battle/base/monster/monsterKinds'
import type { PTCL_TDropBlood } from '@/modules/protocol/fight'
import type { GreatBoss } from './GreatBoss'
import type { Match } from './Match'
import { canBe, canBeOf, GREAT_BOSS, MOST_MONSTERS } from './possible'

export interface Blood {
  curBlood: number
  maxBlood: number
  curShield: number
  maxShield: number
}

const within = (value: number, most: number): number => Math.min(Math.max(value, 0), most)

/** The hit points of a round's monsters, by id. The server first hears of a monster when it is hit. */
export class Monsters {
  readonly blood = new Map<number, Blood>()
  /** By wave and side: how many are known. */
  private readonly counts = new Map<string, number>()

  constructor(
    private readonly match: Match,
    private readonly boss?: GreatBoss,
  ) {}

  isDead(gid: number): boolean {
    return this.blood.get(gid)?.curBlood === 0
  }

  /** Nothing for one that was never hit. */
  leftOf(gid: number): number | undefined {
    const blood = this.blood.get(gid)
    return blood && blood.curBlood + blood.curShield
  }

  /** By the heroes of the seat `by`. False if there can be no such monster. */
  hit(gid: number, drops: PTCL_TDropBlood, by: number): boolean {
    const { dropBlood, dropShield, maxBlood, maxShield, monsterType } = drops
    const known = this.blood.get(gid)
    if (!canBe(gid, this.match) || !canBeOf(monsterType, gid)) return false
    if (gid === GREAT_BOSS) return this.hitBoss(dropBlood, by)
    if (!known && !this.hasRoomFor(gid)) return false
    const blood = known ?? { curBlood: Math.max(maxBlood, 1), maxBlood, curShield: 0, maxShield: 0 }
    if (known && !known.curBlood) return true
    // Moved to the map's end, so that the dead stand there in the order in which they died.
    this.blood.delete(gid)
    this.blood.set(gid, blood)
    // A skill that raises a maximum gives as much.
    const [grown, shielded] = [maxBlood - blood.maxBlood, maxShield - blood.maxShield].map(by =>
      Math.max(by, 0),
    )
    blood.maxBlood += grown
    blood.maxShield += shielded
    blood.curBlood = within(blood.curBlood + grown - dropBlood, blood.maxBlood)
    blood.curShield = within(blood.curShield + shielded - dropShield, blood.maxShield)
    if (!blood.curBlood) this.countKill(monsterType)
    return true
  }

  /** As a scene has it. What the great boss has lost stays lost. */
  recall(gid: number, blood: Blood): void {
    this.blood.set(gid, gid === GREAT_BOSS && this.boss ? { ...blood, curBlood: this.boss.left } : blood)
  }

  /** They have left the field with their waves. */
  forgetBefore(wave: number): void {
    for (const gid of this.blood.keys()) if (partsOfGid(gid).wave < wave) this.blood.delete(gid)
  }

  private hasRoomFor(gid: number): boolean {
    const { wave, side } = partsOfGid(gid)
    const count = (this.counts.get(`${wave} ${side}`) ?? 0) + 1
    this.counts.set(`${wave} ${side}`, count)
    return count <= MOST_MONSTERS
  }

  private hitBoss(drop: number, by: number): boolean {
    this.boss?.hit(drop, by)
    if (this.boss)
      this.blood.set(GREAT_BOSS, {
        curBlood: this.boss.left,
        maxBlood: this.boss.hp,
        curShield: 0,
        maxShield: 0,
      })
    return !!this.boss
  }

  private countKill(monsterType: number): void {
    const fight = this.match.fight!
    fight.kills ??= {}
    fight.kills[monsterType] = (fight.kills[monsterType] ?? 0) + 1
  }
}
