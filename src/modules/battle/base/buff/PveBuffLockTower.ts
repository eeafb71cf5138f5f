/*
 * Keeps a tower in the locked state while it holds at least one buff of this type.
 */
import type { CSVPveBuffData } from '@/staticdata/skills'
import { RoleType, TowerState } from '../kinds'
import type { BOTower } from '../tower/BOTower'
import { AbsPveBuff } from './AbsPveBuff'
import { BuffType } from './buffTypes'

/** Locks a tower, until the last of its locks has left. */
export class PveBuffLockTower extends AbsPveBuff<BOTower> {
  static readonly types = [BuffType.lock]
  static override readonly holder = RoleType.tower

  override update(tower: BOTower, row: CSVPveBuffData): void {
    super.update(tower, row)
    if (tower.stateType !== TowerState.locked) tower.switchState(TowerState.locked)
  }

  protected override undo(): void {
    const tower = this.target
    // Relies on the store taking a buff off the tower's list before pooling it; otherwise this one
    // would find itself and the tower stay locked.
    if (this.store.checkRoleBuff(this.type, tower)) return
    if (tower.stateType === TowerState.locked) tower.switchState(TowerState.rest)
  }
}
