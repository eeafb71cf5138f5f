import { CSVRollerAvataTableData, CSVRollerData } from '@/staticdata/monsters'
import { LogUtils } from '@/utils/LogUtils'
import { single } from '@/utils/single'
import { RoleType, RollerState } from '../kinds'
import { PveMapControl } from '../map/PveMapControl'
import { PveRoleUtils } from '../PveRoleUtils'
import { AbsPathUnitControl } from '../pathunit/AbsPathUnitControl'
import { renders } from '../seams/renders'
import { has } from '../tower/asking'
import { VOPveControl } from '../vos/VOPveControl'
import { VORandomSeedControl } from '../vos/VORandomSeedControl'
import type { VORole } from '../vos/VORole'
import { VORoller } from '../vos/VORoller'
import { BORoller } from './BORoller'

/** Carried by heroes whose buffs don't count for their rollers. */
const WITHOUT_BUFFS = 1578

export class PveRollerControl extends AbsPathUnitControl<BORoller> {
  static readonly getInstance = single(() => new PveRollerControl())

  /** From the end of the launcher's own path. */
  send(launcher: VORole, rollerId: number): BORoller | undefined {
    const end = PveMapControl.getInstance().getMaxDistanceByCamp(launcher.campId)
    return this.addRoller(launcher, rollerId, launcher.homeaway, end)
  }

  /** Only heroes and trainers launch one. */
  addRoller(
    launcher: VORole | undefined,
    rollerId: number,
    homeaway: number,
    distance: number,
  ): BORoller | undefined {
    const row = CSVRollerData.getData(rollerId)
    if (!row) return void LogUtils.error(`rollerId:${rollerId}   CSVRollerData is not found!!`)
    const avatar = CSVRollerAvataTableData.getData(row.avataID)
    if (!avatar)
      return void LogUtils.error(`rollerAvata:${row.avataID}  CSVRollerAvataTableData is not found!!`)
    const attacker = attackerFor(launcher)
    if (!attacker) return undefined
    const record = new VORoller(row, avatar, attacker)
    record.homeaway = homeaway
    record.campId = VOPveControl.getInstance().getCampByHomeAway(homeaway)
    record.randomSeed = VORandomSeedControl.getInstance().getSeedObjectByID(rollerId)
    record.animationId = avatar.animationIdIBorn.right
    record.putAt(distance)
    const roller = new BORoller(record)
    this.units.add(record.gid, roller)
    roller.switchState(RollerState.start)
    roller.render = renders.roller(roller)
    return roller
  }

  getRollerByGid(gid: number): BORoller | undefined {
    return this.units.get(gid)
  }
}

/** A trainer stays for the whole battle, so only a hero is copied. */
function attackerFor(launcher: VORole | undefined): VORole | undefined {
  if (!PveRoleUtils.isTower(launcher)) return launcher?.roleType === RoleType.trainer ? launcher : undefined
  const copy = launcher.cloneTower()
  copy.gid = has(launcher, WITHOUT_BUFFS) ? 0 : launcher.gid
  return copy
}
