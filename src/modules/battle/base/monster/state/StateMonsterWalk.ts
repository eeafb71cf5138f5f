import { ConfigIntTableDataUtils } from '@/modules/utils/ConfigIntTableDataUtils'
import { fromTables } from '@/staticdata/fromTables'
import { MonsterState } from '../../kinds'
import { MonsterAttribute } from '../monsterKinds'
import { AbsStateMonster } from './AbsStateMonster'

const speedLimit = fromTables(() => ConfigIntTableDataUtils.getBattleNumberMonsterLimit())

export class StateMonsterWalk extends AbsStateMonster {
  private shownAngle = 0

  override enter(): void {
    this.face()
  }

  override refresh(elapsedMs: number): void {
    const monster = this.voRole
    if (monster.isStatic && !monster.csvMonsterData.isAnitStun) return
    const speed = Math.min(monster.getCurrentAttributeByType(MonsterAttribute.speed), speedLimit())
    if (speed > 0) this._bo.setMoveDistance(monster.curMoveDistance + (speed * elapsedMs) / 1000)
    if (monster.curMoveDistance >= monster.totalMoveDistance) this._bo.switchState(MonsterState.pass)
    else if (monster.angle !== this.shownAngle) this.face()
  }

  private face(): void {
    this.shownAngle = this.voRole.angle
    this.play(this.voRole.csvMonsterAvataTableData.animationIdMove)
  }
}
