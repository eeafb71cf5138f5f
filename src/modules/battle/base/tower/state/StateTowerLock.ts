import { AbsStateTower } from './AbsStateTower'

/** It lasts until whatever locked the tower switches it back. */
export class StateTowerLock extends AbsStateTower {
  override enter(): void {
    this.play(this.voRole.csvHeroAvataTableData.animationIdIdle)
    this._bo.render?.setLocked(true)
  }

  override exit(): void {
    this._bo.render?.setLocked(false)
  }
}
