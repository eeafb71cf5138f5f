import { MeControl } from '@/modules/me_data/MeControl'
import { RoleScoreTableDataUtils } from '@/modules/utils/scores'
import { single } from '@/utils/single'
import { VOItemRoleScore } from './VOItemRoleScore'

/** The trophy ladder, as it stands for the player when somebody asks. */
export class VOItemRoleScoreControl {
  static readonly getInstance = single(() => new VOItemRoleScoreControl())

  getAllRoleScoreData(): VOItemRoleScore[] {
    const { score } = MeControl.getInstance().voRole
    return RoleScoreTableDataUtils.getAllData().map((row, at, rows) => {
      const step = new VOItemRoleScore()
      step.tableData = row
      step.showValue = row.id
      step.nextMax = (rows[at + 1] ?? row).id - row.id
      step.isFinish = row.id <= score
      step.isTop = step.isFinish && !step.nextMax
      step.nextValue = step.isFinish && !step.isTop ? score - row.id : 0
      step.isCurrent = step.isTop || (step.isFinish && step.nextValue < step.nextMax)
      return step
    })
  }

  /** The step on which the player stands; an empty one while their trophies are not known. */
  getNextRoleScore(): VOItemRoleScore {
    return this.getAllRoleScoreData().findLast(step => step.isCurrent) ?? new VOItemRoleScore()
  }
}
