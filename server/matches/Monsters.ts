import { MonsterType } from '@/modules/battle/base/monster/monsterKinds'
import type { PTCL_TDropBlood } from '@/modules/protocol/fight'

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
  isBossDead = false
  /** Of the boss, once it has been hit. */
  bossLoss: number | undefined

  constructor(
    /** What is left of the boss of a guild, which others have fought before. */
    private readonly bossHp?: number,
    private readonly died = (_monsterType: number): void => {},
  ) {}

  isDead(gid: number): boolean {
    return this.blood.get(gid)?.curBlood === 0
  }

  /** Nothing for one that was never hit. */
  leftOf(gid: number): number | undefined {
    const blood = this.blood.get(gid)
    return blood && blood.curBlood + blood.curShield
  }

  hit(gid: number, { dropBlood, dropShield, maxBlood, maxShield, monsterType }: PTCL_TDropBlood): void {
    const bossHp = monsterType === MonsterType.unionBoss ? this.bossHp : undefined
    const blood = this.blood.get(gid) ?? {
      curBlood: Math.max(bossHp ?? maxBlood, 1),
      maxBlood,
      curShield: 0,
      maxShield: 0,
    }
    if (!blood.curBlood) return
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
    if (!blood.curBlood) this.died(monsterType)
    if (bossHp === undefined) return
    this.bossLoss = bossHp - blood.curBlood
    this.isBossDead = !blood.curBlood
  }
}
