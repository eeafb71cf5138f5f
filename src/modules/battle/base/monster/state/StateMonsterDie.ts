import { recordKillValue } from '../../actions/kills'
import { PveBuffControl } from '../../buff/PveBuffControl'
import { CAMPS, Camp } from '../../kinds'
import { PveActionControl } from '../../PveActionControl'
import { DURATION } from '../../rules'
import { extras } from '../../seams/extras'
import { hud } from '../../seams/hud'
import { show } from '../../seams/show'
import { VOPveControl } from '../../vos/VOPveControl'
import { VOPveReportControl } from '../../vos/VOPveReportControl'
import { PveMonsterControl } from '../PveMonsterControl'
import { rewardKill } from '../rewards'
import { AbsStateMonster } from './AbsStateMonster'

/** The kill counts at once; the monster leaves when it has fallen. */
export class StateMonsterDie extends AbsStateMonster {
  private left = 0

  override enter(): void {
    const monster = this.voRole
    const row = monster.csvMonsterData
    this.left = DURATION.monsterDie
    this.play(monster.csvMonsterAvataTableData.animationIdDie)
    if (row.deadsound && monster.isEqualCamp(Camp.own)) show.sound(row.deadsound)
    PveBuffControl.getInstance().onMonsterDead(this._bo)
    PveMonsterControl.getInstance().addMonsterBySummmon(monster.campId, row)
    const report = VOPveReportControl.getInstance()
    report.updateMonster(monster.campId, row.type)
    for (const camp of CAMPS)
      if (report.countsKill(camp, monster.campId)) PveActionControl.getInstance().checkMagicPillHero(camp)
    rewardKill(monster)
    recordKillValue(monster)
    extras.addMythicKill()
    const { artilleryExp } = VOPveControl.getInstance().getPlayerInfoByCamp(monster.campId)
    artilleryExp.addArtilleryExpByMonsterType(row.type)
    extras.feedDuelSpirit(row.type)
    hud.monsterGone(monster, true)
  }

  override refresh(elapsedMs: number): void {
    this.left -= elapsedMs
    if (this.left <= 0) this._bo.isRemove = true
  }
}
