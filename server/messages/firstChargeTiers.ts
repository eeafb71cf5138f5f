import { activity } from '@/modules/protocol/activity'
import { NewFirstRechargeGroupTableData, NewFirstRechargeTableData } from '@/staticdata/funds'
import { answeringIn, keptForRun, type Run, rowsIn } from '../events/runs'
import { selling } from '../events/selling'
import type { Feature } from '../features'
import { paid } from '../prizes'
import { type Role, tell } from '../roles'
import { rowsOf } from '../tables'
import { dayOf } from '../time'
import { mapOf } from '../wire'

// Each tier that is bought releases its rewards day by day.

const tiers = keptForRun(
  'first charge tiers',
  () => ({
    /** By tier: the day of its purchase. */
    bought: {} as Record<number, number>,
    taken: [] as number[],
  }),
  'it lasts',
)

const releasedOf = (role: Role, run: Run, tier: number) =>
  rowsIn(run, NewFirstRechargeTableData).filter(
    ({ groupID, condRechargeTime }) =>
      groupID === tier && (tiers(role, run).bought[tier] ?? Infinity) + condRechargeTime <= dayOf(),
  )

/** A row is named from the day on which it is released. */
function dataOf(role: Role, run: Run) {
  const { bought, taken } = tiers(role, run)
  const gears = Object.keys(bought)
    .map(Number)
    .map(tier => {
      const prizes = releasedOf(role, run, tier).map(
        ({ index }) => [index, { isReceive: taken.includes(index) }] as const,
      )
      return [tier, { rechargeNum: 1, prizes: mapOf(prizes) }] as const
    })
  return { activityID: run.id, gears: mapOf(gears) }
}

const tellData = (role: Role, run: Run): void =>
  tell(role, activity.Activity_NewFirstRecharge_GetData, dataOf(role, run))

const messages = answeringIn('NEWFIRSTRECHARGE', activity, {
  __cs__p_activity_newfirstrecharge_getdata: (_, role, run) => dataOf(role, run),
  __cs__p_activity_newfirstrecharge_receiveprize({ gearID, index }, role, run) {
    const prizes = releasedOf(role, run, gearID).map(row => ({ key: row.index, prize: row.prize }))
    const list = { prizes, taken: tiers(role, run).taken }
    return { gearID, index, ...paid(role, list, index, () => tellData(role, run)) }
  },
})

export const feature: Feature = {
  messages,
  ...selling({
    offers: () => rowsOf(NewFirstRechargeGroupTableData),
    isOnSale: (role, run, { groupID }) => !groupID.some(tier => tier in tiers(role, run).bought),
    bought(role, run, { groupID }) {
      for (const tier of groupID) tiers(role, run).bought[tier] = dayOf()
      tellData(role, run)
    },
  }),
}
