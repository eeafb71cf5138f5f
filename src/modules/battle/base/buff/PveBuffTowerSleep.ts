import type { CSVPveBuffData } from '@/staticdata/skills'
import { RoleType } from '../kinds'
import type { BOTower } from '../tower/BOTower'
import { AbsPveBuff } from './AbsPveBuff'
import { BuffType } from './buffTypes'

/** A tower does nothing until the last of these has left, and wakes without energy. Its bar shows the sleep. */
export class PveBuffTowerSleep extends AbsPveBuff<BOTower> {
  static readonly types = [BuffType.sleep]
  static override readonly holder = RoleType.tower

  override update(tower: BOTower, row: CSVPveBuffData): void {
    super.update(tower, row)
    tower.setAllSkillEnable(false)
    tower.render?.setEnergyIsSleep(true)
  }

  override refresh(elapsedMs: number): void {
    const { workPeriod, passedInPeriod } = this
    if (workPeriod) this.target.render?.refresh_energy_num(((workPeriod - passedInPeriod) / workPeriod) * 100)
    super.refresh(elapsedMs)
  }

  /** A new sleep begins with a full bar. */
  override takeOverBeat(): void {}

  protected override undo(): void {
    const tower = this.target
    if (this.store.checkRoleBuff(this.type, tower)) return
    tower.setAllSkillEnable(true)
    tower.voRole.m_energy_num = 0
    tower.render?.refresh_energy_num()
    tower.render?.setEnergyIsSleep(false)
  }
}
