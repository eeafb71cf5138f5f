import { renders } from '../../seams/renders'
import { RoleRoller } from './RoleRoller'
import { RoleTrap } from './RoleTrap'

export function plugIn(): void {
  renders.trap = trap => RoleTrap.pool.getObj().reset(trap)
  renders.roller = roller => RoleRoller.pool.getObj().reset(roller)
}
