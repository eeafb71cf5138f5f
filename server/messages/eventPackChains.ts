import { PositionType } from '@/modules/activty_make_money/PositionType'
import { activity } from '@/modules/protocol/activity'
import { Refusal } from '@/modules/protocol/Refusal'
import { ActivityCoinRechargeTableData } from '@/staticdata/activityRecharges'
import { buy } from '../bag'
import { onEvents } from '../events/course'
import { countingPurchases } from '../events/purchases'
import { answeringIn, keptForRun, type Run, refused, rowsIn, running } from '../events/runs'
import type { Feature } from '../features'
import { type Role, tell } from '../roles'
import { rowsOf } from '../tables'
import { mapOf } from '../wire'

// Packs of which one may have to be sold out before the next one opens.

type Position = ActivityCoinRechargeTableData

const counts = keptForRun('event pack chains', (): Record<number, number> => ({}), 'by its kind')

const positionsOf = (run: Run) => rowsIn(run, ActivityCoinRechargeTableData)
const paidPack = (rechargeID: number) =>
  rowsOf(ActivityCoinRechargeTableData).find(
    ({ positionID, type }) => positionID === rechargeID && type === PositionType.money,
  )

const isFree = ({ type, cost }: Position): boolean => type === PositionType.items && !cost.length

const boughtOf = (role: Role, run: Run, { positionID }: Position): number =>
  counts(role, run)[positionID] ?? 0
const leftOf = (role: Role, run: Run, row: Position): number => row.canBuyNum - boughtOf(role, run, row)
const isLocked = (role: Role, run: Run, { positionID }: Position): boolean =>
  positionsOf(run).some(before => before.nextPositionID === positionID && leftOf(role, run, before) > 0)

/** Some pack before it in its chain costs money. */
function isBehindSale(run: Run, { positionID }: Position): boolean {
  const before = positionsOf(run).find(({ nextPositionID }) => nextPositionID === positionID)
  return !!before && (before.type === PositionType.money || isBehindSale(run, before))
}

/** The free packs that a purchase has opened are part of it. Those before it were only an offer. */
const opened = (role: Role, run: Run) => ({
  prizes: positionsOf(run)
    .filter(row => isFree(row) && isBehindSale(run, row) && !isLocked(role, run, row))
    .map(({ positionID, prize }) => ({ key: positionID, prize })),
  taken: {
    includes: (id: number) =>
      positionsOf(run).every(row => row.positionID !== id || leftOf(role, run, row) < 1),
    push(id: number) {
      counts(role, run)[id] = (counts(role, run)[id] ?? 0) + 1
    },
  },
})

onEvents('ACTIVITYCOIN', { reached: opened })

const dataOf = (role: Role, run: Run) => ({
  activityID: run.id,
  positions: mapOf(
    positionsOf(run).map(row => [
      row.positionID,
      {
        coinFinishNum: boughtOf(role, run, row),
        isSaleOut: leftOf(role, run, row) < 1,
        islock: Number(isLocked(role, run, row)),
      },
    ]),
  ),
})

function count(role: Role, run: Run, row: Position): void {
  counts(role, run)[row.positionID] = boughtOf(role, run, row) + 1
  tell(role, activity.Activity_CoinRecharge_SyncData, dataOf(role, run))
}

const messages = answeringIn('ACTIVITYCOIN', activity, {
  __cs__p_activity_coinrecharge_syncdata: (_, role, run) => dataOf(role, run),
  __cs__p_activity_coinrecharge_receiveprize: ({ positionID }, role, run) => {
    const row = positionsOf(run).find(one => one.positionID === positionID)
    if (!row || row.type === PositionType.money) return refused(Refusal.invalid)
    if (isLocked(role, run, row)) return refused(Refusal.locked)
    if (leftOf(role, run, row) < 1) return refused(Refusal.taken)
    if (!buy(role, row.cost, row.prize)) return refused(Refusal.lacking)
    count(role, run, row)
    return { positionID, rewards: row.prize }
  },
})

export const feature: Feature = {
  messages,
  deed: countingPurchases('ACTIVITYCOIN', opened, (role, run, { recharge }) => {
    const row = paidPack(recharge)
    if (row?.activityID === run.id) count(role, run, row)
  }),
  refusesRecharge(role, { id }, wanted) {
    const row = paidPack(id)
    const run = row && running(role, row.activityID)
    return !!row && (!run || isLocked(role, run, row) || leftOf(role, run, row) < wanted)
  },
}
