import { partsOfGid } from '@/modules/battle/base/monster/monsterKinds'
import type { PTCL_TDropBlood } from '@/modules/protocol/fight'
import { GREAT_BOSS, type GreatBoss } from './GreatBoss'
import type { Match } from './Match'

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

  /** What the heroes of the seat `by` have done to a monster. */
  hit(gid: number, { dropBlood, dropShield, monsterType, ...most }: PTCL_TDropBlood, by: number): void {
    if (this.boss && gid === GREAT_BOSS) {
      this.hitBoss(this.boss, dropBlood, by)
      return
    }
    const [maxBlood, maxShield] = [Math.max(most.maxBlood, 1), Math.max(most.maxShield, 0)]
    const blood = this.blood.get(gid) ?? { curBlood: maxBlood, maxBlood, curShield: maxShield, maxShield }
    if (!blood.curBlood) return
    blood.curBlood = within(blood.curBlood - dropBlood, blood.maxBlood)
    blood.curShield = within(blood.curShield - dropShield, blood.maxShield)
    // Moved to the map's end, so that the dead stand there in the order in which they died.
    this.blood.delete(gid)
    this.blood.set(gid, blood)
    if (!blood.curBlood) this.countKill(monsterType)
  }

  /** As a scene has it. What the great boss has lost stays lost. */
  recall(gid: number, blood: Blood): void {
    const curBlood = gid === GREAT_BOSS && this.boss ? this.boss.left : blood.curBlood
    this.blood.set(gid, { ...blood, curBlood })
  }

  /** They have left the field with their waves. */
  forgetBefore(wave: number): void {
    for (const gid of this.blood.keys()) if (partsOfGid(gid).wave < wave) this.blood.delete(gid)
  }

  private hitBoss(boss: GreatBoss, drop: number, by: number): void {
    boss.hit(drop, by)
    const { left: curBlood, hp: maxBlood } = boss
    this.blood.set(GREAT_BOSS, { curBlood, maxBlood, curShield: 0, maxShield: 0 })
  }

  private countKill(monsterType: number): void {
    const fight = this.match.fight!
    fight.kills ??= {}
    fight.kills[monsterType] = (fight.kills[monsterType] ?? 0) + 1
  }
}
