import { ServerTimeControl } from '@/common/time/ServerTimeControl'
import type { SignState } from '@/modules/activitys/kit/signDay'
import { duePrizes, type Milestone, milestonesOf } from '@/modules/activitys/milestones'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { MeControl } from '@/modules/me_data/MeControl'
import type { PTCL_S_Role_MonthSignSync } from '@/modules/protocol/activitymonthsignin'
import { MonthSignInTableDataUtils as tables } from '@/modules/utils/signIn'
import type { MonthSignPrizeTableData } from '@/staticdata/funds'
import { DropTableData } from '@/staticdata/items'
import { dateAt } from '@/utils/localDay'
import { sumOf } from '@/utils/sumOf'
import { firstDayFor, SignKind } from '../signKinds'

/** What comes with a day's prize. */
export const extraOf = ({ extDrop }: MonthSignPrizeTableData): Drop | undefined =>
  DropTableData.getData(extDrop)?.showDropItemList[0]

/** A month as the server has last told it, seen from today. */
export class VoMonthSignBaseData {
  constructor(private readonly record: PTCL_S_Role_MonthSignSync) {}

  get m_monthNum(): number {
    return this.record.month
  }

  get picture(): string {
    return tables.getSignSumPrizeTabList(this.m_monthNum)?.[0].bgUrl ?? ''
  }

  get today(): number {
    return ServerTimeControl.getInstance().getData()
  }

  get isDue(): boolean {
    return this.stateOf(this.today) === 'today'
  }

  get m_daySignData(): MonthSignPrizeTableData[] {
    const time = ServerTimeControl.getInstance()
    const length = new Date(time.getYear(), this.m_monthNum, 0).getDate()
    const { roleCreatTime } = MeControl.getInstance().voRole
    const first = firstDayFor(dateAt(roleCreatTime * 1000), dateAt(time.serverUtcTime))
    const rows = tables.getSignPrizeTabList(this.record.turn) ?? []
    return rows.filter(({ day }) => day >= first && day <= length)
  }

  get m_signSumProTimes(): number {
    return Math.min(this.record.signDays.size, this.m_daySignData.length)
  }

  /** Without those for more days than the role's first month has left. */
  get m_signSumPrizeData(): Milestone[] {
    const most = this.m_daySignData.length
    const rows = tables.getSignSumPrizeTabList(this.m_monthNum) ?? []
    return milestonesOf(
      this.m_signSumProTimes,
      rows
        .filter(({ sum }) => sum <= most)
        .map(({ sum, prize }) => ({ need: sum, prize, isTaken: this.record.sumPrize.getObj(sum) })),
    )
  }

  /** Those of today's sign-in, if it is still to come, and of the sums that are reached. */
  get duePrizes(): Drop[] {
    const today = this.isDue ? this.m_daySignData.find(({ day }) => day === this.today) : undefined
    const gifts = today ? [...today.prize, extraOf(today) ?? []].flat() : []
    return [...gifts, ...duePrizes(this.m_signSumPrizeData)]
  }

  /** The missed days that can be made up for. */
  get m_repairtDays(): number[] {
    if (!tables.getIsRepair(this.record.turn, this.record.repairCount)) return []
    return this.m_daySignData.flatMap(({ day, allowRepair }) =>
      allowRepair && this.stateOf(day) === 'missed' ? day : [],
    )
  }

  stateOf(day: number): SignState {
    const kind = this.record.signDays.getObj(day)
    if (kind) return kind === SignKind.repaired ? 'repaired' : 'signed'
    return day < this.today ? 'missed' : day === this.today ? 'today' : 'ahead'
  }

  /** What the next so many repairs cost together. */
  repairCost(days: number): Drop {
    const { turn, repairCount: used } = this.record
    const prices = Array.from(
      { length: days },
      (_, at) => tables.getRepairDropItem(turn, used, used + at + 1)!,
    )
    return { ...prices[0], dropNum: sumOf(prices, ({ dropNum }) => dropNum) }
  }
}
