import type { IBOPveRole } from './IBOPveRole'
import { RoleType } from './kinds'
import { PveMonsterControl } from './monster/PveMonsterControl'
import { extras } from './seams/extras'
import { PveTowerControl } from './tower/PveTowerControl'

/** For who has a record of any kind. */
export class PveRoleUtils {
  /** Nothing once it has left the battle. */
  static getIBORole(roleType: number, gid: number): IBOPveRole | undefined {
    if (roleType === RoleType.tower) return PveTowerControl.getInstance().getTowerByGid(gid)
    if (roleType === RoleType.monster) return PveMonsterControl.getInstance().getMonsterByGid(gid)
    return extras.getIBORole(roleType, gid)
  }
}
