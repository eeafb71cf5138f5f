import { ObjectPoolItemUtils } from '@/utils/ObjectPoolItemUtils'
import type { BORoller } from '../../pathunit/units'
import { DURATION } from '../../rules'
import { BattleScreen } from '../BattleScreen'
import { RolePathUnit } from './RolePathUnit'

export class RoleRoller extends RolePathUnit<BORoller> {
  static readonly pool = new ObjectPoolItemUtils(RoleRoller)

  protected readonly popInMs = DURATION.rollerStart

  override reset(bo: BORoller): this {
    super.reset(bo)
    this.name = `RollerId_${bo.voRole.csvRollerData.id}`
    return BattleScreen.getInstance().m_viewPveContainer.addToSkillLayer(this)
  }

  override refresh(elapsedMs: number): void {
    super.refresh(elapsedMs)
    this.rotation = (this._voRole.rotation * 180) / Math.PI
    this._boneSprite.scale(this._voRole.isMirrored ? -1 : 1, 1)
  }
}
