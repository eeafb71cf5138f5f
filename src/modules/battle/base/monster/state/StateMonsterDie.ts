import { countDeath } from '../../actions/kills'
import { PveBuffControl } from '../../buff/PveBuffControl'
import { Camp } from '../../kinds'
import { DURATION } from '../../rules'
import { hud } from '../../seams/hud'
import { show } from '../../seams/show'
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
    if (row.deadsound && monster.isEqualCamp(Camp.own)) show.sound(row.deadsound, { climbs: true })
    PveBuffControl.getInstance().onMonsterDead(this._bo)
    PveMonsterControl.getInstance().addMonsterBySummmon(monster.campId, row)
    countDeath({ gid: monster.gid, camp: monster.campId, type: row.type }, () => rewardKill(monster))
    hud.monsterGone(monster, true)
  }

  override refresh(elapsedMs: number): void {
    this.left -= elapsedMs
    if (this.left <= 0) this._bo.isRemove = true
  }
}
