import { AbsState } from '../../AbsState'
import { RollerState } from '../../kinds'
import type { BORoller } from '../../pathunit/units'

/** The `rotationType` of a roller's row. */
const Turning = { toHeading: 1, mirrored: 2 } as const

/** It rolls against the monsters, to where they come from. */
export class StateRollerMove extends AbsState<BORoller> {
  override enter(): void {
    this.voRole.animationId = this.voRole.csvRollerAvataTableData.animationIdIdle.right
  }

  override refresh(elapsedMs: number): void {
    const roller = this.voRole
    const { x, y, csvRollerData: row } = roller
    roller.putAt(Math.max(0, roller.curDistance - (row.moveSpeed * elapsedMs) / 1000))
    if (row.rotationType === Turning.toHeading)
      roller.rotation = Math.atan2(y - roller.y, x - roller.x) - Math.PI / 2
    roller.isMirrored = row.rotationType === Turning.mirrored && roller.x > x && roller.y === y
    if (roller.curDistance === 0) this._bo.switchState(RollerState.end)
  }
}
