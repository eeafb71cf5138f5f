import { eases } from '@/engine/ease'
import type { IBOPveRole } from '../../IBOPveRole'
import type { VOPathUnit } from '../../pathunit/records'
import { BattleFrames } from '../BattleFrames'
import { RoleBase } from '../RoleBase'

/** A trap or a roller. It pops up to its size, and those farther along the path lie on top. */
export abstract class RolePathUnit<BO extends IBOPveRole & { voRole: VOPathUnit }> extends RoleBase<BO> {
  protected abstract readonly popInMs: number
  private age = 0

  override reset(bo: BO): this {
    this.age = 0
    this.scale(0)
    BattleFrames.getInstance().addMoving(this)
    return super.reset(bo)
  }

  override move(elapsedMs: number): void {
    super.move(elapsedMs)
    this.age += elapsedMs
    this.scale(eases.backOut(Math.min(this.age / this.popInMs, 1)))
  }

  protected override updateRoleZOrder(): void {
    if (!this._voRole.zOrderFix) this.zOrder = Math.round(this._voRole.curDistance)
  }
}
