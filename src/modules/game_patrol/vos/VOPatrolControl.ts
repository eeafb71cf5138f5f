import { secondsUntil } from '@/common/time/serverClock'
import { Dispatcher } from '@/engine/Dispatcher'
import { word } from '@/globals/word'
import { perRole } from '@/modules/gamestate/perRole'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { PTCL_T_Role_PatrolData } from '@/modules/protocol/role'
import { holds } from '@/modules/utils/owned'
import { PatrolTableDataUtils } from '@/modules/utils/pve'
import { PatrolScorePrizeTableData } from '@/staticdata/minigames'
import { single } from '@/utils/single'
import { TimeUtils } from '@/utils/TimeUtils'

/** What the patrol has found, and how far the player is with its score prizes. */
export class VOPatrolControl extends Dispatcher<'PATROL_CHANGE'> {
  static readonly getInstance = single(() => new VOPatrolControl())

  private readonly role = perRole(() => ({ patrolData: new PTCL_T_Role_PatrolData() }))

  receiveSyncPatrolData({ patrolData }: { patrolData: PTCL_T_Role_PatrolData }): void {
    this.role.patrolData = patrolData
    this.event('PATROL_CHANGE')
  }

  get patrolData(): Readonly<PTCL_T_Role_PatrolData> {
    return this.role.patrolData
  }

  /** UTC seconds. */
  get m_endTime(): number {
    return this.patrolData.patrolCommonBeginTime + this.patrolData.patrolCommonLastTime
  }

  get isAtMaximum(): boolean {
    return !secondsUntil(this.m_endTime)
  }

  /** How long it has lasted, when so many seconds are left. */
  timeText(secondsLeft: number): string {
    const walked = TimeUtils.formater3(Math.max(0, this.patrolData.patrolCommonLastTime - secondsLeft))
    return word('patrol_text_info_left_time') + (secondsLeft > 0 ? walked : word('patrol_text_info_max_time'))
  }

  /** The score prize that is next; after the last one the first comes again. */
  get tabledata(): PatrolScorePrizeTableData | undefined {
    const next = PatrolScorePrizeTableData.getData(this.patrolData.patrolScorePrizeID)?.nextID
    return (next && PatrolScorePrizeTableData.getData(next)) || PatrolTableDataUtils.firstPrizeScoreItem
  }

  checkReceiveScorePrize(): boolean {
    const cost = this.tabledata?.cost[0]
    return !!cost && holds(cost)
  }

  /** What has been found, and the score prize once it is reached. */
  get duePrizes(): Drop[] {
    return [
      ...this.patrolData.patrolCommonPrize,
      ...(this.checkReceiveScorePrize() ? this.tabledata!.prizes : []),
    ]
  }
}
