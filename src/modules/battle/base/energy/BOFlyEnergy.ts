import type { IPoolObject } from '@/common/pool/IPoolObject'
import { ObjectPoolItemUtils } from '@/utils/ObjectPoolItemUtils'
import type { ITick } from '../ITick'

const FLY_MS = 1500
/** The end of its way. Whoever shows it leads it on to the player's counter. */
export const GOAL = { x: 50, y: 40 }
/** How far its curve swings out and down. */
const SWING = 100

/** An amount of energy on its way to the energy bar. Whoever shows it reads `x` and `y`. */
export class BOFlyEnergy implements ITick, IPoolObject {
  static readonly pool = new ObjectPoolItemUtils(BOFlyEnergy)

  m_gid = 0
  energy = 0
  x = 0
  y = 0
  private m_bornX = 0
  private m_bornY = 0
  private m_passTime = 0

  /** From 0 to 1. */
  get progress(): number {
    return this.m_passTime / FLY_MS
  }

  get hasLanded(): boolean {
    return this.m_passTime >= FLY_MS
  }

  start(x: number, y: number, amount: number): void {
    this.x = this.m_bornX = x
    this.y = this.m_bornY = y
    this.energy = amount
    this.m_passTime = 0
  }

  refresh(elapsedMs: number): void {
    this.m_passTime = Math.min(this.m_passTime + elapsedMs, FLY_MS)
    const t = this.progress
    // They swing left and right in turn: a mere look must not use up a draw.
    const aside = this.m_bornX + (this.m_gid % 2 ? -SWING : SWING)
    this.x = bezier(t, this.m_bornX, aside, aside, GOAL.x)
    this.y = bezier(t, this.m_bornY, this.m_bornY + SWING, this.m_bornY + 2 * SWING, GOAL.y)
  }

  resetToPool(): void {
    this.m_gid = 0
  }
}

function bezier(t: number, p1: number, p2: number, p3: number, p4: number): number {
  const rest = 1 - t
  return rest * rest * rest * p1 + 3 * t * rest * rest * p2 + 3 * t * t * rest * p3 + t * t * t * p4
}
