import { CSVMythicPlusSummonBossInfoUtils } from '@/modules/utils/pve'
import { single } from '@/utils/single'
import { actsFor } from '../../base/actions/acting'
import { CAMPS, Camp } from '../../base/kinds'
import { MonsterKind } from '../../base/monster/monsterKinds'
import { PveActionControl } from '../../base/PveActionControl'
import { effectRecord, sendEffects } from '../../base/skilleffect/effectRecords'
import { VOPveControl } from '../../base/vos/VOPveControl'
import { mythicHud } from './mythicHud'
import { VOPveMythicPlusKeyControl } from './VOPveMythicPlusKeyControl'

const SummonState = { open: 0, reached: 1, summoned: 2 } as const
/** While so many bosses wait to be summoned, kills count for no further one. */
const MOST_WAITING = 2

export interface SummonTask {
  /** From 1. */
  readonly taskIndex: number
  readonly taskMinValue: number
  readonly taskMaxValue: number
  taskState: number
}

const playerOf = (camp: number) => VOPveControl.getInstance().getPlayerInfoByCamp(camp)

/** Kills earn each camp the right to summon the key's boss. */
export class VOMythicPlusTaskControl {
  static readonly getInstance = single(() => new VOMythicPlusTaskControl())

  /** By camp. */
  private tasks: SummonTask[][] = []

  reset(): void {
    const rows = VOPveMythicPlusKeyControl.getInstance().getMythicPlusSceneTasks()
    for (const camp of CAMPS)
      this.tasks[camp] = rows.map(({ num }, at) => ({
        taskIndex: at + 1,
        taskMinValue: rows[at - 1]?.num ?? 0,
        taskMaxValue: num,
        taskState: SummonState.open,
      }))
  }

  tasksOf(camp: number): readonly SummonTask[] {
    return this.tasks[camp] ?? []
  }

  /** Which kills still count depends on when its player summons, so each client tells its own number. */
  addBattleMythicKillNum(): void {
    for (const camp of CAMPS.filter(actsFor)) {
      if (this.inState(camp, SummonState.reached).length >= MOST_WAITING) continue
      const { homeaway, mythicKillNum } = playerOf(camp)
      this.setKills(camp, mythicKillNum + 1)
      sendEffects(camp, effectRecord('mythicKills', homeaway, mythicKillNum + 1))
    }
  }

  setKills(camp: number, kills: number): void {
    playerOf(camp).mythicKillNum = kills
    for (const task of this.inState(camp, SummonState.open))
      if (task.taskMaxValue <= kills) task.taskState = SummonState.reached
  }

  getSummonIndexMin(camp: number): SummonTask | undefined {
    return this.inState(camp, SummonState.reached)[0]
  }

  /** The one whose progress is shown. */
  getNowTaskIndex(camp: number): SummonTask | undefined {
    const reached = this.inState(camp, SummonState.reached)
    if (reached.length >= MOST_WAITING) return reached.at(-1)
    return this.inState(camp, SummonState.open)[0] ?? this.tasksOf(camp).at(-1)
  }

  isAllGetTask(camp: number): boolean {
    return this.tasksOf(camp).every(({ taskState }) => taskState === SummonState.summoned)
  }

  getNowMythicTaskOkNum(camp: number): number {
    return this.inState(camp, SummonState.reached).length
  }

  updataTaskState(camp: number, taskIndex: number, state: number): void {
    const task = this.tasksOf(camp)[taskIndex - 1]
    if (task) task.taskState = state
  }

  /**
   * The own camp's first boss that waits. It walks the own path: partners shoot only at what is on theirs. The other client
   * gets the monster as it gets any that is added. A robot calls none: beside it, one's own and those of the waves are
   * enough for all tasks.
   */
  summonBoss(): void {
    const { row } = VOPveMythicPlusKeyControl.getInstance()
    const task = this.getSummonIndexMin(Camp.own)
    const boss =
      row &&
      task &&
      CSVMythicPlusSummonBossInfoUtils.getSummonBossByLvAndIndex(row.key, row.keyLevel, task.taskIndex)
    if (!row || !task || !boss) return
    const { maxHP: hp, ...values } = boss
    const id = row.summonBoss
    PveActionControl.getInstance().addMonsterBySeaBoss({
      ...values,
      id,
      homeaway: VOPveControl.getInstance().getHomeAway(),
      kind: MonsterKind.mythicSummon,
      hp,
      sp: -1,
    })
    task.taskState = SummonState.summoned
    mythicHud.updateTasks()
    sendEffects(
      Camp.own,
      effectRecord('mythicBoss', task.taskIndex, task.taskState, playerOf(Camp.own).mythicKillNum, id),
    )
  }

  private inState(camp: number, state: number): SummonTask[] {
    return this.tasksOf(camp).filter(({ taskState }) => taskState === state)
  }
}
