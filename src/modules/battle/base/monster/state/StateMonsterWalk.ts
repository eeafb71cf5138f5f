import { ConfigIntTableDataUtils } from '@/modules/utils/ConfigIntTableDataUtils'
import { fromTables } from '@/staticdata/fromTables'
import { MonsterState } from '../../kinds'
import { AbsStateMonster } from './AbsStateMonster'

const speedLimit = fromTables(() => ConfigIntTableDataUtils.getBattleNumberMonsterLimit())

export class StateMonsterWalk extends AbsStateMonster {
  /** The corner of its path after which it was last turned. */
  private shownCorner = 0

  override enter(): void {
    this.face()
  }

  override refresh(elapsedMs: number): void {
    const monster = this.voRole
    if (monster.isStatic && !monster.csvMonsterData.isAnitStun) return
    const speed = Math.min(this._bo.pace, speedLimit())
    if (speed > 0) this._bo.setMoveDistance(monster.curMoveDistance + (speed * elapsedMs) / 1000)
    if (monster.curMoveDistance >= monster.path.length) this._bo.switchState(MonsterState.pass)
    else if (monster.movePointIndex !== this.shownCorner) this.face()
  }

  private face(): void {
    this.shownCorner = this.voRole.movePointIndex
    this.play(this.voRole.csvMonsterAvataTableData.animationIdMove)
  }
}
