import { MeControl } from '@/modules/me_data/MeControl'
import type { RoleLevelTableData } from '@/staticdata/home'

/** One level of the ladder. How far the player is in it follows their role by itself. */
export class VOItemExp {
  readonly level: number
  /** The experience that passes this level. */
  readonly maxExp: number
  /** The functions that this level opens. */
  readonly unlockFuncID: readonly number[]

  constructor(
    row: RoleLevelTableData,
    /** The experience of all lower levels together. */
    readonly startExp: number,
    readonly isMax: boolean,
  ) {
    this.level = row.id
    this.maxExp = row.maxExp
    this.unlockFuncID = row.funcId
  }

  get allExp(): number {
    return this.startExp
  }

  get isCurrent(): boolean {
    return MeControl.getInstance().voRole.level === this.level
  }

  get currentExp(): number {
    const { level, exp } = MeControl.getInstance().voRole
    if (level === this.level) return exp
    return level > this.level ? this.maxExp : 0
  }
}
