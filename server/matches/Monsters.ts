import { partsOfGid } from '@/modules/battle/base/monster/monsterKinds'
import type { PTCL_TDropBlood } from '@/modules/protocol/fight'
import type { Match } from './Match'
import { canBe, canBeOf, GREAT_BOSS, MOST_MONSTERS, mostHarm, secondsOf } from './possible'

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
    /** What is left of the boss of a guild, which others have fought before. */
    private readonly bossHp?: number,
  ) {}

  /** What the great boss has lost; nothing where there is none. */
  get bossLoss(): number | undefined {
    return this.bossHp === undefined ? undefined : (this.match.fight?.bossLoss ?? 0)
  }

  get isBossDead(): boolean {
    return this.bossLoss !== undefined && this.bossLoss === this.bossHp
  }

  isDead(gid: number): boolean {
    return this.blood.get(gid)?.curBlood === 0
  }

  /** Nothing for one that was never hit. */
  leftOf(gid: number): number | undefined {
    const blood = this.blood.get(gid)
    return blood && blood.curBlood + blood.curShield
  }

  /** False if there can be no such monster. */
  hit(gid: number, drops: PTCL_TDropBlood): boolean {
    const { dropBlood, dropShield, maxBlood, maxShield, monsterType } = drops
    const known = this.blood.get(gid)
    if (!canBe(gid, this.match) || !canBeOf(monsterType, gid)) return false
    if (!known && !this.hasRoomFor(gid)) return false
    const blood = known ?? { curBlood: Math.max(maxBlood, 1), maxBlood, curShield: 0, maxShield: 0 }
    if (known && !known.curBlood) return true
    // Moved to the map's end, so that the dead stand there in the order in which they died.
    this.blood.delete(gid)
    this.blood.set(gid, blood)
    if (gid === GREAT_BOSS) {
      this.hitBoss(blood, dropBlood)
      return true
    }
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
    const bossLeft =
      gid === GREAT_BOSS && this.bossHp !== undefined ? this.bossHp - this.bossLoss! : undefined
    this.blood.set(gid, { ...blood, curBlood: bossLeft ?? blood.curBlood })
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

  private hitBoss(blood: Blood, drop: number): void {
    const { match, bossHp = 0 } = this
    const loss = within((match.fight!.bossLoss ?? 0) + drop, Math.min(bossHp, mostHarm(secondsOf(match))))
    match.fight!.bossLoss = loss
    blood.maxBlood = Math.max(blood.maxBlood, bossHp)
    blood.curBlood = bossHp - loss
  }

  private countKill(monsterType: number): void {
    const fight = this.match.fight!
    fight.kills ??= {}
    fight.kills[monsterType] = (fight.kills[monsterType] ?? 0) + 1
  }
}
