import { single } from '@/utils/single'
import { VOPveReportControl } from '../../base/vos/VOPveReportControl'
import { VOPveMythicPlusKeyControl } from './VOPveMythicPlusKeyControl'

export interface VOMythicPlusKeyTask {
  readonly taskName: string
  /** From 1. */
  readonly taskIndex: number
  readonly taskValue: number
  readonly taskMaxValue: number
}

/** The kills that a key asks for. They are read from the report, so a restored battle has them too. */
export class VOMythicPlusKeyTaskControl {
  static readonly getInstance = single(() => new VOMythicPlusKeyTaskControl())

  get t_mythicKeyTask(): VOMythicPlusKeyTask[] {
    return VOPveMythicPlusKeyControl.getInstance()
      .getMythicPlusKeyTasks()
      .map(({ taskName, num, monsterType }, at) => ({
        taskName,
        taskIndex: at + 1,
        taskValue: Math.min(VOPveReportControl.getInstance().getMonsterDeathNumByType(monsterType), num),
        taskMaxValue: num,
      }))
  }

  isAllTasksOver(): boolean {
    return this.t_mythicKeyTask.every(({ taskValue, taskMaxValue }) => taskValue >= taskMaxValue)
  }
}
