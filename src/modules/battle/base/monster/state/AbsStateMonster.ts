import type { StructRoleDirection } from '@/staticdata/cells'
import { DirectionUtils } from '@/utils/DirectionUtils'
import { AbsState } from '../../AbsState'
import type { BOMonster } from '../BOMonster'

export class AbsStateMonster extends AbsState<BOMonster> {
  /** On the side to which it looks. */
  protected play(animation: Readonly<StructRoleDirection>): void {
    this.voRole.animationId = DirectionUtils.getRoleDirectionAnimationId(animation, this.voRole.angle)
  }
}
