import { Dispatcher } from '@/engine/Dispatcher'
import { perRole } from '@/modules/gamestate/perRole'
import { MeControl } from '@/modules/me_data/MeControl'
import { RoleLevelTableDataUtils } from '@/modules/utils/home'
import { RoleLevelTableData } from '@/staticdata/home'
import { single } from '@/utils/single'
import { VOItemExp } from './VOItemExp'

/** With the level that the player last saw, and the new one. */
type ExpEvent = 'LEVEL_RISEN'

/** The ladder of role levels. */
export class VOItemExpControl extends Dispatcher<ExpEvent> {
  static readonly getInstance = single(() => new VOItemExpControl())

  private readonly m_map = new Map<number, VOItemExp>()
  /** The level that the player last saw; 0 until the server has told one. */
  private readonly role = perRole(() => ({ level: 0 }))

  /** By level, lowest first. */
  get map(): ReadonlyMap<number, VOItemExp> {
    if (!this.m_map.size) this.updateAllExpData()
    return this.m_map
  }

  /** Reads the table anew. */
  updateAllExpData(): void {
    const rows = RoleLevelTableDataUtils.data
    let total = 0
    this.m_map.clear()
    for (const row of rows) {
      this.m_map.set(row.id, new VOItemExp(row, total, row === rows.at(-1)))
      total += row.maxExp
    }
  }

  getLevelData(level: number): VOItemExp | undefined {
    return this.map.get(level)
  }

  getTotalExpByLvAndExp(level: number, exp: number): number {
    const data = this.getLevelData(level)
    return data ? data.startExp + exp : 0
  }

  getLevelByExp(totalExp: number): VOItemExp | undefined {
    if (totalExp < 0) return undefined
    return this.getLevelData(RoleLevelTableDataUtils.getRoleLevelDataByExp(totalExp).id)
  }

  /** The row of the next level, unless that is the highest. */
  checkNextLevelExp(level: number): RoleLevelTableData | undefined {
    const isHighest = level + 1 === RoleLevelTableDataUtils.maxLevelData.id
    return isHighest ? undefined : RoleLevelTableData.getData(level + 1)
  }

  /** The level that a role comes with is no rise. */
  noteFirstLevel(): void {
    this.role.level ||= MeControl.getInstance().voRole.level
  }

  /** The player hasn't read of the levels above this one: a battle came between. */
  putOff(level: number): void {
    this.role.level = level
  }

  checkLevelChange(): void {
    const before = this.role.level
    const { level } = MeControl.getInstance().voRole
    this.role.level = level
    if (before && level > before) this.event('LEVEL_RISEN', before, level)
  }
}
