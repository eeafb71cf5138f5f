/*
 * Creates traps on the path and finds places where they can lie. Places are distances along a
 * camp's path. `getTrapInfo` draws some and pairs each with its map point, and `addTrap` puts a
 * trap at one such distance. The inherited `units` holds the traps by `gid`.
 */
import { CSVTrapDataUtils } from '@/modules/utils/battle'
import type { StructInitTrap } from '@/staticdata/cells'
import { CSVTrapAvataTableData, CSVTrapData } from '@/staticdata/monsters'
import type { CSVSkillTableData } from '@/staticdata/skills'
import { LogUtils } from '@/utils/LogUtils'
import { single } from '@/utils/single'
import { TrapState } from '../kinds'
import type { MapPoint } from '../map/MonsterPath'
import { PveMapControl } from '../map/PveMapControl'
import { AbsPathUnitControl } from '../pathunit/AbsPathUnitControl'
import { renders } from '../seams/renders'
import { drawSome } from '../utils/drawSome'
import { VOPveControl } from '../vos/VOPveControl'
import type { VORole } from '../vos/VORole'
import type { VOTower } from '../vos/VOTower'
import { VOTrap } from '../vos/VOTrap'
import { BOTrap } from './BOTrap'

export interface VOTrapInfo {
  readonly trapPoint: MapPoint
  readonly distance: number
}

export class PveTrapControl extends AbsPathUnitControl<BOTrap> {
  static readonly getInstance = single(() => new PveTrapControl())

  /**
   * Without a table row or an avatar the error is logged and nothing is created, so callers must
   * expect undefined.
   */
  addTrap(owner: VOTower, trapId: number, homeaway: number, distance: number): BOTrap | undefined {
    const row = CSVTrapData.getData(trapId)
    const avatar = row && CSVTrapAvataTableData.getData(row.avataID)
    if (!row || !avatar) return void LogUtils.error(`trapId:${trapId}   CSVTrapData is not found!!`)
    // The trap gets a clone made by `cloneTower`, not the owner's own record.
    const record = new VOTrap(row, avatar, owner.cloneTower())
    record.homeaway = homeaway
    // The camp follows from the `homeaway` passed in and is not read from the owner.
    record.campId = VOPveControl.getInstance().getCampByHomeAway(homeaway)
    record.animationId = avatar.animationIdIdle.right
    record.putAt(distance)
    const trap = new BOTrap(record)
    this.units.add(record.gid, trap)
    trap.switchState(TrapState.born)
    // The render is assigned only after the switch to `born`, so the trap has already been given
    // its first state when it is drawn.
    trap.render = renders.trap(trap)
    return trap
  }

  getTrapInfo(skill: CSVSkillTableData, role: VORole, count: number): VOTrapInfo[] {
    return this.getTrapInfoByTrapData(skill.trapsInitBoom, role, count)
  }

  /** Different places, drawn by the role's own generator so that both clients find the same. */
  getTrapInfoByTrapData(trap: Readonly<StructInitTrap>, role: VORole, count: number): VOTrapInfo[] {
    const map = PveMapControl.getInstance()
    // The candidates depend on the trap's id and on the length of the path of the role's camp, so
    // the distances drawn suit that path.
    const places = CSVTrapDataUtils.getTrapDistanceVectorByID(trap.id, map.getMaxDistanceByCamp(role.campId))
    return drawSome(places, count, role.randomSeed).map(distance => ({
      distance,
      trapPoint: map.getPointByDistance(role.campId, distance),
    }))
  }
}
