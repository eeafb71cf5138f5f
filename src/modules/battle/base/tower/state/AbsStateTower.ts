import type { StructRoleDirection } from '@/staticdata/cells'
import { DirectionUtils } from '@/utils/DirectionUtils'
import { AbsState } from '../../AbsState'
import type { BOTower } from '../BOTower'

export class AbsStateTower extends AbsState<BOTower> {
  /** Battle time until `finish`. A state that never sets it lasts until it is switched. */
  protected timeLeft = Number.POSITIVE_INFINITY

  override refresh(elapsedMs: number): void {
    this.timeLeft -= elapsedMs
    if (this.timeLeft <= 0) this.finish()
  }

  protected finish(): void {}

  /** Of an avatar's animations for all directions, the one in which the tower faces. */
  protected play(animations: Readonly<StructRoleDirection>): void {
    this.voRole.animationId = DirectionUtils.getRoleDirectionAnimationId(animations, this.voRole.angle)
  }
}
