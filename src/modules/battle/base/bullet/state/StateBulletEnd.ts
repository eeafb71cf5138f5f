import { AbsStateBullet } from './AbsStateBullet'

/** It has done its work or lost its target, and leaves. */
export class StateBulletEnd extends AbsStateBullet {
  override enter(): void {
    this._bo.isRemove = true
  }
}
