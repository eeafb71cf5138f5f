/*
 * Swaps the looks row of a tower or monster while the buff is on it. `update` puts on the buff's
 * avatar; `undo` asks the store which buffs of this type are left and puts on the last one's, or
 * the holder's own avatar if there is none.
 */
import { CSVHeroAvataTableData } from '@/staticdata/looks'
import { CSVMonsterAvataTableData } from '@/staticdata/monsters'
import type { CSVPveBuffData } from '@/staticdata/skills'
import { DirectionUtils } from '@/utils/DirectionUtils'
import { TowerState } from '../kinds'
import type { BOMonster } from '../monster/BOMonster'
import { BOTower } from '../tower/BOTower'
import { AbsPveBuff } from './AbsPveBuff'
import { BuffType } from './buffTypes'

/** A tower or monster takes the avatar `paramInt`. Of several such buffs the latest shows. */
export class PveBuffTowerShapeshift extends AbsPveBuff<BOTower | BOMonster> {
  static readonly types = [BuffType.shapeshift]

  override update(target: BOTower | BOMonster, row: CSVPveBuffData): void {
    super.update(target, row)
    this.wear(row.paramInt)
    target.switchState(target.stateType)
  }

  protected override undo(): void {
    const { target } = this
    // This buff must be out of the store by now, or it could find itself. With avatars 7 and then
    // 9 on a holder, the end of 9 brings back 7, and the end of 7 leaves 9.
    const remaining = this.store.getTypeBuffArray(target, this.type).at(-1)?.csvPveBuffData.paramInt
    if (target instanceof BOTower) {
      const tower = target.voRole
      this.wear(remaining ?? tower.mixData.avataID)
      // Read from the row that `wear` has just set, so it has to come after it.
      tower.animationId = DirectionUtils.getRoleDirectionAnimationId(
        tower.csvHeroAvataTableData.animationIdIdle,
        tower.angle,
      )
      if (target.isCanOperate()) target.switchState(TowerState.afterAttack)
    } else if (!target.isRemove) {
      this.wear(remaining ?? target.voRole.csvMonsterData.monsterAvata)
      target.switchState(target.stateType)
    }
  }

  /**
   * An avatar without a row leaves the present looks as they are.
   */
  private wear(avatarId: number): void {
    const { target } = this
    if (target instanceof BOTower)
      target.voRole.csvHeroAvataTableData =
        CSVHeroAvataTableData.getData(avatarId) ?? target.voRole.csvHeroAvataTableData
    else
      target.voRole.csvMonsterAvataTableData =
        CSVMonsterAvataTableData.getData(avatarId) ?? target.voRole.csvMonsterAvataTableData
  }
}
