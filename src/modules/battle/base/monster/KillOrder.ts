import type { CSVMonsterData } from '@/staticdata/monsters'
import { PveIDUtils } from '../PveIDUtils'
import { MonsterKind, partsOfGid } from './monsterKinds'

/** Monsters of these kinds are born on both clients for certain. */
const CERTAIN: readonly number[] = [MonsterKind.timeline, MonsterKind.sentByKill]

/**
 * The kills of one wave between two people, in the order in which the server has told them. What they send to the rival
 * gets its id by that order, so both clients must follow it, even for a monster that here has arrived already or is not
 * born yet.
 */
export class KillOrder {
  private readonly rows = new Map<number, CSVMonsterData>()
  private readonly told = new Set<number>()
  private readonly waiting: number[] = []

  constructor(private readonly send: (side: number, row: CSVMonsterData) => void) {}

  born(gid: number, row: CSVMonsterData): void {
    this.rows.set(gid, row)
    this.goOn()
  }

  killed(gid: number): void {
    if (this.told.has(gid)) return
    const { kind, side, number } = partsOfGid(gid)
    const isComing = CERTAIN.includes(kind) && number > PveIDUtils.getMonsterCount(kind, side)
    this.told.add(gid)
    // One that has been and is not known died before the scene that this client was given.
    if (this.rows.has(gid) || isComing) this.waiting.push(gid)
    this.goOn()
  }

  reset(): void {
    this.rows.clear()
    this.told.clear()
    this.waiting.length = 0
  }

  private goOn(): void {
    while (this.rows.has(this.waiting[0])) {
      const gid = this.waiting.shift()!
      this.send(partsOfGid(gid).side, this.rows.get(gid)!)
    }
  }
}
