import { single } from '@/utils/single'
import type { ITick } from '../ITick'
import { PveIDUtils } from '../PveIDUtils'
import { Units } from '../Units'
import { BOFlyEnergy } from './BOFlyEnergy'

const MAX_ENERGY = 9999
const INIT_ENERGY = 100

/** The energy that hit effects give. What camps spend on their towers is `sp` of their players. */
export class PveEnergyControl implements ITick {
  static readonly getInstance = single(() => new PveEnergyControl())

  /** For whoever shows them. */
  readonly m_flyEnergyDic = new Units<BOFlyEnergy>()
  private m_energyCurrent = 0

  start(): void {
    this.setEnergy(INIT_ENERGY)
  }

  /** What is still flying lands at once. */
  stop(): void {
    for (const flying of this.m_flyEnergyDic.list) this.removeFlyEnergy(flying)
  }

  refresh(elapsedMs: number): void {
    if (!this.m_flyEnergyDic.size) return
    for (const flying of this.m_flyEnergyDic.list) {
      flying.refresh(elapsedMs)
      if (flying.hasLanded) this.removeFlyEnergy(flying)
    }
  }

  addFlyEnergy(amount: number, x: number, y: number): void {
    const flying = BOFlyEnergy.pool.getObj()
    flying.m_gid = PveIDUtils.getIDEnergy()
    flying.start(x, y, amount)
    this.m_flyEnergyDic.add(flying.m_gid, flying)
  }

  addEnergy(amount: number): void {
    this.setEnergy(this.m_energyCurrent + amount)
  }

  /** A gain stops at the maximum; what lies above it already stays. */
  setEnergy(value: number): void {
    this.m_energyCurrent = Math.max(0, Math.min(value, Math.max(this.m_energyCurrent, MAX_ENERGY)))
  }

  /** Knows no maximum. */
  specialAddEnergy(amount: number): void {
    this.m_energyCurrent = Math.max(0, this.m_energyCurrent + amount)
  }

  getEnergy(): number {
    return this.m_energyCurrent
  }

  getMaxEnergy(): number {
    return MAX_ENERGY
  }

  getInitEnergy(): number {
    return INIT_ENERGY
  }

  private removeFlyEnergy(flying: BOFlyEnergy): void {
    this.addEnergy(flying.energy)
    this.m_flyEnergyDic.remove(flying.m_gid)
    BOFlyEnergy.pool.putObj(flying)
  }
}
