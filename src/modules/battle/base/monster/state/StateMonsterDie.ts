import { recordKillValue } from '../../actions/kills'
import { PveBuffControl } from '../../buff/PveBuffControl'
import { SpReason } from '../../kinds'
import { PveActionControl } from '../../PveActionControl'
import { DURATION } from '../../rules'
import { hud } from '../../seams/hud'
import { show } from '../../seams/show'
import { VOPveReportControl } from '../../vos/VOPveReportControl'
import { creditEnergy } from '../creditEnergy'
import { PveMonsterControl } from '../PveMonsterControl'
import { AbsStateMonster } from './AbsStateMonster'

/** The kill counts at once; the monster leaves when it has fallen. */
export class StateMonsterDie extends AbsStateMonster {
  private left = 0

  override enter(): void {
    const monster = this.voRole
    const row = monster.csvMonsterData
    this.left = DURATION.monsterDie
    this.play(monster.csvMonsterAvataTableData.animationIdDie)
    if (row.deadsound) show.sound(row.deadsound)
    PveBuffControl.getInstance().onMonsterDead(this._bo)
    creditEnergy(monster, SpReason.monsterDrop)
    if (monster.isShowAddSP) show.addSpAdd(monster, monster.sp)
    PveMonsterControl.getInstance().addMonsterBySummmon(monster.campId, row)
    VOPveReportControl.getInstance().updateMonster(monster.campId, row.type)
    PveActionControl.getInstance().checkMagicPillHero(monster.campId)
    recordKillValue(monster)
    hud.monsterGone(monster, true)
  }

  override refresh(elapsedMs: number): void {
    this.left -= elapsedMs
    if (this.left <= 0) this._bo.isRemove = true
  }
}
