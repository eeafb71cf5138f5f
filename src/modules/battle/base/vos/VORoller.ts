import type { CSVRollerAvataTableData, CSVRollerData } from '@/staticdata/monsters'
import { RoleType } from '../kinds'
import { VOPathUnit } from './VOPathUnit'
import type { VORole } from './VORole'

export class VORoller extends VOPathUnit {
  override roleType: number = RoleType.roller
  /** How many it has damaged, for effects that grow with it. */
  monsterNum = 0
  /** Those that it has shot at; each only once. */
  readonly monsterIdVec: number[] = []
  /** It looks to the right in its file, and is shown the other way round. */
  isMirrored = false

  constructor(
    readonly csvRollerData: CSVRollerData,
    readonly csvRollerAvataTableData: CSVRollerAvataTableData,
    attackRole: VORole,
  ) {
    super(csvRollerData, attackRole)
  }
}
