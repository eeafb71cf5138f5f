/*
 * Keeps the list of buffs that lie on squares and matches them with the towers there. A buff
 * reaches a tower in two ways: it is laid under one that already stands there, or the tower
 * arrives later. What was given is remembered by the buff itself, which undoes it when the tower
 * leaves or the buff is lifted. For a reconnect the list is written out with home and away in
 * place of camps, and read back the same way.
 */
import { PTCL_T_Reconnect_Buff_Struct, type PTCL_T_Scene_PositionBuff } from '@/modules/protocol/fight'
import { rowBy } from '@/modules/utils/shapes'
import { BattlePositionBuffTableData } from '@/staticdata/towers'
import { LogUtils } from '@/utils/LogUtils'
import { single } from '@/utils/single'
import { show } from '../seams/show'
import type { BOTower } from '../tower/BOTower'
import { PveTowerControl } from '../tower/PveTowerControl'
import { VOPveControl } from '../vos/VOPveControl'
import type { VOTower } from '../vos/VOTower'
import { VOPositionBuff } from './VOPositionBuff'

const rowOf = rowBy(BattlePositionBuffTableData, 'id')

/** Buffs that lie on a square, for whichever tower stands there. */
export class PvePositionBuffControl {
  static readonly getInstance = single(() => new PvePositionBuffControl())

  /** Replaced, never changed. */
  private laid: readonly VOPositionBuff[] = []

  /** A square holds each of them once from each camp. False if nothing was laid. */
  addPositionBuff(
    camp: number,
    positionIndex: number,
    positionBuffId: number,
    _extra?: undefined,
    sourceCamp = camp,
    source?: BOTower,
  ): boolean {
    const row = rowOf(positionBuffId)
    if (!row) {
      LogUtils.error(`position buff ${positionBuffId} has no row`)
      return false
    }
    if (this.find(camp, positionIndex, positionBuffId, sourceCamp)) return false
    const buff = new VOPositionBuff(camp, positionIndex, row, sourceCamp, source?.voRole)
    this.laid = [...this.laid, buff]
    show.positionBuff(buff, true)
    // A tower that already stands here won't take its square again, so it gets the buff now.
    const tower = PveTowerControl.getInstance()
      .getTowerArrayByCamp(camp)
      .find(one => buff.isUnder(one.voRole))
    if (tower) buff.giveTo(tower)
    return true
  }

  /** False if none lay there. */
  removePositionBuff(
    camp: number,
    positionIndex: number,
    positionBuffId: number,
    sourceCamp = camp,
  ): boolean {
    const buff = this.find(camp, positionIndex, positionBuffId, sourceCamp)
    if (buff) this.lift(buff)
    return !!buff
  }

  isExistPositionBuff(camp: number, positionIndex: number, positionBuffId: number): VOPositionBuff[] {
    return this.getVoPositionBuffVectorByCamp(camp, positionBuffId).filter(
      buff => buff.positionIndex === positionIndex,
    )
  }

  getVoPositionBuffVectorByCamp(camp: number, positionBuffId: number): VOPositionBuff[] {
    return this.laid.filter(buff => buff.camp === camp && buff.row.id === positionBuffId)
  }

  /** The tower has taken its square. */
  addTowerBuff(record: VOTower): void {
    const tower = PveTowerControl.getInstance().getTowerByGid(record.gid)
    // `giveTo` skips the tower that it already serves, so a second call adds nothing. A former
    // tower must have gone through `removeTowerBuff` first: `giveTo` overwrites `positionTower`,
    // and the former one would no longer be found by it.
    if (tower) for (const buff of this.laid) if (buff.isUnder(record)) buff.giveTo(tower)
  }

  /** The tower leaves its square. */
  removeTowerBuff(record: VOTower): void {
    // Goes by the tower that was served and not by the square, so it also works once the record's
    // position has changed.
    for (const buff of this.laid) if (buff.positionTower === record) buff.takeBack()
  }

  getReconnectData(): PTCL_T_Scene_PositionBuff[] {
    const battle = VOPveControl.getInstance()
    // One entry for each buff and not for each square: two buffs on square 5 make two entries with
    // `posIndex` 5.
    return this.laid.map(({ camp, positionIndex: posIndex, row, sourceCamp }) => {
      const buff = Object.assign(new PTCL_T_Reconnect_Buff_Struct(), { buffID: row.id })
      buff.towerData.roleIdentity = battle.getHomeAwayByCamp(sourceCamp)
      return { roleIdentity: battle.getHomeAwayByCamp(camp), posIndex, buffVector: [buff] }
    })
  }

  /** In place of all that lie now. In an entry, `towerData.roleIdentity` is the side that laid it. */
  setReconnectData(squares: readonly PTCL_T_Scene_PositionBuff[]): void {
    const battle = VOPveControl.getInstance()
    // `lift` puts a new array in place of `laid`, so this loop still walks the old one and skips
    // none.
    for (const buff of this.laid) this.lift(buff)
    for (const { roleIdentity, posIndex, buffVector } of squares)
      for (const { buffID, towerData } of buffVector) {
        // Without a side of its own, or with 0, the entry counts as laid by the side whose square
        // it is.
        const sourceCamp = battle.getCampByHomeAway(towerData.roleIdentity || roleIdentity)
        // The tower that laid it isn't passed on, so the buffs it gives will have the tower on the
        // square as their source.
        this.addPositionBuff(battle.getCampByHomeAway(roleIdentity), posIndex, buffID, undefined, sourceCamp)
      }
  }

  /**
   * Takes the buffs off the display and empties the list, but undoes nothing on the towers.
   */
  destroy(): void {
    for (const buff of this.laid) show.positionBuff(buff, false)
    this.laid = []
  }

  private find(
    camp: number,
    positionIndex: number,
    id: number,
    sourceCamp: number,
  ): VOPositionBuff | undefined {
    return this.isExistPositionBuff(camp, positionIndex, id).find(buff => buff.sourceCamp === sourceCamp)
  }

  /**
   * Out of the list first, so that whatever the undoing calls no longer finds this buff laid.
   */
  private lift(buff: VOPositionBuff): void {
    this.laid = this.laid.filter(one => one !== buff)
    buff.takeBack()
    show.positionBuff(buff, false)
  }
}
