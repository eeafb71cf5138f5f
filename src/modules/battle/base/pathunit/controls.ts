/*
 * Creates, refreshes and removes traps and rollers, which are placed by their distance along a
 * camp's path. A new unit begins as a record with attacker, camp, picture and place; it is then
 * wrapped, registered by its gid, put into its first state and handed to the renderer last. The
 * shared base class refreshes the registered units and takes away the marked ones. Choosing places
 * for traps is separate from adding them and creates nothing. A missing table row is logged and
 * answered with undefined, so callers must expect that.
 */
import { CSVTrapDataUtils } from '@/modules/utils/battle'
import type { StructInitTrap } from '@/staticdata/cells'
import {
  CSVRollerAvataTableData,
  CSVRollerData,
  CSVTrapAvataTableData,
  CSVTrapData,
} from '@/staticdata/monsters'
import type { CSVSkillTableData } from '@/staticdata/skills'
import { LogUtils } from '@/utils/LogUtils'
import { single } from '@/utils/single'
import { PveBuffControl } from '../buff/PveBuffControl'
import type { IBOPveRole } from '../IBOPveRole'
import type { ITick } from '../ITick'
import { RoleType, RollerState, TrapState } from '../kinds'
import type { MapPoint } from '../map/MonsterPath'
import { PveMapControl } from '../map/PveMapControl'
import { renders } from '../seams/renders'
import { EffectType } from '../skilleffect/effectTypes'
import { standingBoss } from '../skilleffect/monsters'
import { has } from '../tower/asking'
import { Units } from '../Units'
import { drawSome } from '../utils/drawSome'
import { isTower } from '../vos/roleKinds'
import { VOPveControl } from '../vos/VOPveControl'
import { VORandomSeedControl } from '../vos/VORandomSeedControl'
import type { VORole } from '../vos/VORole'
import type { VOTower } from '../vos/VOTower'
import { VORoller, VOTrap } from './records'
import { BORoller, BOTrap } from './units'

// Base class and subclasses share a file, because in files of their own they would import each other in a circle.

/** Keeps the traps, or the rollers, of a battle. */
export abstract class AbsPathUnitControl<BO extends IBOPveRole & { resetToPool(): void }> implements ITick {
  protected readonly units = new Units<BO>()

  get list(): readonly BO[] {
    return this.units.list
  }

  refresh(elapsedMs: number): void {
    const { list } = this
    for (let i = 0; i < list.length; i++) {
      // The mark is looked at before the refresh, so a unit that marks itself while it is
      // refreshed stays registered until a later call.
      if (list[i].isRemove) this.remove(list[i])
      else list[i].refresh(elapsedMs)
    }
  }

  destroy(): void {
    for (const unit of this.list) this.remove(unit)
  }

  /**
   * Buffs go while the unit is still whole, and the gid is read before resetToPool. The mark comes
   * last, so it holds whatever the reset does, and later calls of switchState on a unit that
   * someone still keeps have no effect.
   */
  private remove(unit: BO): void {
    PveBuffControl.getInstance().removeAllBuff(unit)
    this.units.remove(unit.voRole.gid)
    unit.resetToPool()
    unit.isRemove = true
  }
}

export interface VOTrapInfo {
  readonly trapPoint: MapPoint
  readonly distance: number
}

export class PveTrapControl extends AbsPathUnitControl<BOTrap> {
  static readonly getInstance = single(() => new PveTrapControl())

  addTrap(owner: VOTower, trapId: number, homeaway: number, distance: number): BOTrap | undefined {
    const row = CSVTrapData.getData(trapId)
    const avatar = row && CSVTrapAvataTableData.getData(row.avataID)
    if (!row || !avatar) return void LogUtils.error(`trapId:${trapId}   CSVTrapData is not found!!`)
    // The trap keeps a clone and not the tower itself, so it doesn't depend on that tower staying
    // on the board.
    const record = new VOTrap(row, avatar, owner.cloneTower())
    record.homeaway = homeaway
    record.campId = VOPveControl.getInstance().getCampByHomeAway(homeaway)
    record.animationId = avatar.animationIdIdle.right
    record.putAt(distance)
    const boss = standingBoss()
    // getTrapInfoByTrapData gives the boss's own distance for traps at its feet. Such a trap takes
    // the boss's exact point in place of the one that putAt found on the path.
    if (boss?.curMoveDistance === distance) Object.assign(record, { x: boss.x, y: boss.y })
    const trap = new BOTrap(record)
    this.units.add(record.gid, trap)
    trap.switchState(TrapState.born)
    trap.render = renders.trap(trap)
    return trap
  }

  getTrapInfo(skill: CSVSkillTableData, role: VORole, count: number): VOTrapInfo[] {
    return this.getTrapInfoByTrapData(skill.trapsInitBoom, role, count)
  }

  /**
   * Different places, drawn by the role's own generator so that both clients find the same. Against a boss that stands
   * still, all are at its feet.
   */
  getTrapInfoByTrapData(trap: Readonly<StructInitTrap>, role: VORole, count: number): VOTrapInfo[] {
    const map = PveMapControl.getInstance()
    const places = CSVTrapDataUtils.getTrapDistanceVectorByID(trap.id, map.getMaxDistanceByCamp(role.campId))
    const boss = standingBoss()
    // The draw is made even against a standing boss, where the drawn distances are not used. The
    // role's generator is thus asked in the same way in both cases.
    return drawSome(places, count, role.randomSeed).map(distance =>
      boss
        ? { distance: boss.curMoveDistance, trapPoint: { x: boss.x, y: boss.y } }
        : { distance, trapPoint: map.getPointByDistance(role.campId, distance) },
    )
  }
}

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
    // Nothing is logged here: a launcher that is neither tower nor trainer simply sends no roller.
    if (!attacker) return undefined
    const record = new VORoller(row, avatar, attacker)
    record.homeaway = homeaway
    record.campId = VOPveControl.getInstance().getCampByHomeAway(homeaway)
    // The generator belongs to the roller's table id and not to its launcher.
    record.randomSeed = VORandomSeedControl.getInstance().getSeedObjectByID(rollerId)
    record.animationId = avatar.animationIdIBorn.right
    record.putAt(distance)
    // The point one unit nearer the start of the path gives the direction. With the roller at (50,
    // 20) and that point at (50, 19), turnTo gets (0, 1).
    const next = PveMapControl.getInstance().getPointByDistance(record.campId, distance - 1)
    record.turnTo(record.x - next.x, record.y - next.y)
    const roller = new BORoller(record)
    this.units.add(record.gid, roller)
    // The first state is entered before the renderer is asked for, so that it is handed a roller
    // that has already started.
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
  // The trainer itself is the attacker, so its later changes reach the roller. A tower is cloned
  // below at the moment of launch, and rollerWithoutBuffs decides which kind of clone it is.
  if (!isTower(launcher)) return launcher?.roleType === RoleType.trainer ? launcher : undefined
  return has(launcher, EffectType.rollerWithoutBuffs) ? launcher.cloneTower() : launcher.cloneFighter()
}
