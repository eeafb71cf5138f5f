/*
 * Keeps what the server last sent about the hero way, and answers from it together with the static
 * tables, the tasks and the items owned. States and due rewards are worked out at each call, so
 * they also follow changes of tasks and items, for which this store raises no event.
 */
import { serverSeconds } from '@/common/time/serverClock'
import { Dispatcher } from '@/engine/Dispatcher'
import { perRole } from '@/modules/gamestate/perRole'
import { PTCL_S_Role_SynHeroLandData } from '@/modules/protocol/herowaymsg'
import { TaskState } from '@/modules/task/taskKinds'
import type { VOTask } from '@/modules/task/vo/VOTask'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { game } from '@/modules/utils/game'
import { setting } from '@/modules/utils/setting'
import { rowsOf } from '@/modules/utils/shapes'
import { HeroLandBayTableData, HeroLandStarTableData } from '@/staticdata/heroes'
import { single } from '@/utils/single'

const allDays = rowsOf(HeroLandBayTableData)
const starRewards = rowsOf(HeroLandStarTableData)

/** Its prize and its extra prize are both taken. */
export const isAllTaken = ({ state, serverData, tableData }: VOTask): boolean =>
  state === TaskState.taken && (!tableData.extraprizeID || !!serverData.extraState)

/** A newcomer's days of tasks, and the rewards for the stars that they pay. */
export class VOHeroWayControl extends Dispatcher<'HERO_WAY_CHANGE'> {
  static readonly getInstance = single(() => new VOHeroWayControl())

  private readonly role = perRole(() => ({ data: new PTCL_S_Role_SynHeroLandData() }))

  recieveHerWayMsg(data: PTCL_S_Role_SynHeroLandData): void {
    this.role.data = data
    this.event('HERO_WAY_CHANGE')
  }

  get m_openDay(): number {
    return this.role.data.openDay
  }

  /** In UTC seconds. */
  get m_endTime(): number {
    return this.role.data.endTime
  }

  get isRunning(): boolean {
    return this.m_endTime > serverSeconds()
  }

  get days(): HeroLandBayTableData[] {
    const last = setting('hero_way_max_day')
    return allDays().filter(({ day }) => day <= last)
  }

  tasksOn(day: number): VOTask[] {
    return VOTaskControl.getInstance().tasksWith(HeroLandBayTableData.getData(day)?.clientTaskID ?? [])
  }

  hasPrizeOn(day: number): boolean {
    // A task whose own prize is taken still counts here while its extra prize is left.
    return (
      day <= this.m_openDay &&
      this.tasksOn(day).some(task => task.state !== TaskState.open && !isAllTaken(task))
    )
  }

  starStateOf({ id, NeedItemid, NeedNum }: HeroLandStarTableData) {
    // Claimed is asked first, because the stars owned may still reach NeedNum after the claim.
    if (this.role.data.starRewardInfo.getObj(id)?.state) return 'claimed'
    return game.ownCount(NeedItemid, 1) >= NeedNum ? 'can be claimed' : 'not reached'
  }

  get dueStarRewards(): HeroLandStarTableData[] {
    return starRewards().filter(row => this.starStateOf(row) === 'can be claimed')
  }

  get hasStarReward(): boolean {
    return this.dueStarRewards.length > 0
  }

  /** The first group that has a reward left, or else the last one; and the stars that the groups before it need. */
  getStarListDataGroup(): { rewards: HeroLandStarTableData[]; from: number } {
    const all = starRewards()
    // Say group 1 needs 10 and 20 stars, and group 2 needs 30 and 40. With the 10 claimed, group 1
    // is shown, from 0; with the 20 claimed too, group 2, from 20. This relies on rows sorted by
    // group and NeedNum. An empty table gives no rewards and 0.
    const group = (all.find(row => this.starStateOf(row) !== 'claimed') ?? all.at(-1))?.groupid ?? 0
    return {
      rewards: all.filter(({ groupid }) => groupid === group),
      from: all.findLast(({ groupid }) => groupid < group)?.NeedNum ?? 0,
    }
  }
}
