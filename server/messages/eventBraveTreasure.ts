/*
 * Runs a draw event with a daily free allowance, paid draws of fixed sizes, and guaranteed groups.
 * A request is paid for first, then drawOnce is repeated for its size, updating the total and the
 * luck counters as it goes. The prizes are given together, grand ones are announced in a list
 * shared between players, and the new state is sent. Totals also unlock milestone prizes, claimed
 * by the number of draws they need.
 */
import type { Drop } from '@/modules/item_datas/itemKinds'
import { activity } from '@/modules/protocol/activity'
import { Refusal } from '@/modules/protocol/Refusal'
import {
  ActivityBraveTreasureDrawNumPrizeTableData,
  ActivityBraveTreasurePoolTableData,
  ActivityBraveTreasureTableData,
  ActivityLuckDrawGroupTableData,
  ActivityLuckDrawPoolTableData,
} from '@/staticdata/activityDraws'
import { ItemTableData } from '@/staticdata/items'
import { give, take } from '../bag'
import { did } from '../deeds'
import { dice } from '../dice'
import { onEvents } from '../events/course'
import { answeringIn, keptForRun, type Run, refused, rowsIn } from '../events/runs'
import type { Feature } from '../features'
import { shared } from '../kept'
import { paid, reachedBy } from '../prizes'
import { type Role, tell } from '../roles'
import { rowOf, rowsOf } from '../tables'
import { mapOf, numberMapOf } from '../wire'

// A draw picks a group by its odds, and then one of its prizes. `content/groupDraws.ts` makes the rows.

const MOST_NOTICES = 10

const progress = keptForRun(
  'group draws',
  () => ({
    total: 0,
    taken: [] as number[],
    /** By group: the draws since it came last. */
    luck: {} as Record<number, number>,
  }),
  'by its kind',
)
const today = keptForRun(
  'free group draws',
  () => ({ free: 0 }),
  'nothing',
  run => run.day,
)
/** By activity: who has won grand prizes lately, in the round that began then. */
const notices = shared('grand prize notices', (): Record<number, { begin: number; all: string[] }> => ({}))

const stepsOf = (run: Run) =>
  rowsIn(run, ActivityBraveTreasureDrawNumPrizeTableData).map(({ drawNum, prize }) => ({
    need: drawNum,
    prize,
  }))

/**
 * The milestone map names only claimed prizes, since taken already holds their needs.
 */
function dataOf(role: Role, run: Run) {
  const { total, taken, luck } = progress(role, run)
  return {
    activityID: run.id,
    freeTimes: today(role, run).free,
    totalTimes: total,
    protectList: numberMapOf(luck),
    drawNumPrize: mapOf(taken.map(need => [need, { isReceive: true }])),
  }
}

const tellData = (role: Role, run: Run): void =>
  tell(role, activity.Activity_BraveTreasure_SyncData, dataOf(role, run))

/** Gives the refusal, if there is one. */
function pay(role: Role, run: Run, drawNum: number): number | undefined {
  // A drawNum of 0 asks for a free draw, which uses up the daily allowance and no items.
  if (!drawNum) {
    if (today(role, run).free >= run.row.param1) return Refusal.limit
    today(role, run).free++
    return undefined
  }
  // Only listed sizes can be bought, and each has its own price, so the size also limits how often
  // drawOnce runs.
  const price = rowsIn(run, ActivityBraveTreasureTableData).find(row => row.drawNum === drawNum)
  if (!price) return Refusal.invalid
  return take(role, price.cost) ? undefined : Refusal.lacking
}

function drawOnce(role: Role, run: Run): { group: number; prize: Drop } {
  const mine = progress(role, run)
  const groups = rowsIn(run, ActivityLuckDrawGroupTableData)
  // A protectNum of 0 means that the group has no guarantee and needs no counter.
  const counted = groups.filter(({ protectNum }) => protectNum)
  mine.total++
  // Counters rise before the pick. With a protectNum of 10, nine draws without the group leave 9,
  // and the tenth raises it to 10 and forces the group.
  for (const { group } of counted) mine.luck[group] = (mine.luck[group] ?? 0) + 1
  const { group, pool, protectNum } =
    counted.find(row => mine.luck[row.group] >= row.protectNum) ??
    dice.byWeight(groups.map(row => ({ ...row, weight: row.probability })))
  // The counter restarts when the group comes, whether it was forced or came by its odds.
  if (protectNum) mine.luck[group] = 0
  const prizes = rowsOf(ActivityLuckDrawPoolTableData).filter(row => row.pool === pool)
  const { dropType, dropID, dropNum } = dice.byWeight(prizes)
  return { group, prize: { dropType, dropID, dropNum } }
}

const noticesOf = (role: Role, { id, begin }: Run): string[] => {
  const told = notices(role)[id]
  // Notices of an earlier round count as none, because their begin differs from that of the
  // current run.
  return told?.begin === begin ? told.all : []
}

function announce(role: Role, run: Run, group: number, { dropID }: Drop): void {
  const groups = rowsOf(ActivityBraveTreasurePoolTableData)
  // Only groups marked as grand in this activity's own rows are announced.
  if (!groups.some(row => row.activityId === run.id && row.groupId === group && row.isGrand)) return
  const notice = `${role.name},${rowOf(ItemTableData, dropID)?.name_word}`
  // The newest notice goes first and the oldest beyond the limit fall off. Storing the run's begin
  // replaces whatever an earlier round left.
  const all = [notice, ...noticesOf(role, run)].slice(0, MOST_NOTICES)
  notices(role)[run.id] = { begin: run.begin, all }
}

const reached = (role: Role, run: Run) => {
  const { total, taken } = progress(role, run)
  return reachedBy(total, stepsOf(run), taken)
}

onEvents('BRAVE_TREASURE', { reached })

const messages = answeringIn('BRAVE_TREASURE', activity, {
  __cs__p_activity_bravetreasure_syncdata: (_, role, run) => dataOf(role, run),
  __cs__p_activity_bravetreasure_getnoticelist: (_, role, run) => ({
    notices: noticesOf(role, run),
  }),
  __cs__p_activity_bravetreasure_luckdraw({ drawNum }, role, run) {
    const refusal = pay(role, run, drawNum)
    if (refusal) return refused(refusal)
    // A free draw has a drawNum of 0 but still yields one prize.
    const won = Array.from({ length: drawNum || 1 }, () => drawOnce(role, run))
    const rewards = won.map(({ prize }) => prize)
    give(role, rewards)
    // Uses the number of prizes won, so a free draw is recorded as 1 and not as 0.
    did(role, 'drew', { pool: run.id, count: won.length })
    for (const { group, prize } of won) announce(role, run, group, prize)
    tellData(role, run)
    return { groupIds: won.map(({ group }) => group), rewards }
  },
  __cs__p_activity_bravetreasure_receivedrawnumprize: ({ drawNum }, role, run) => ({
    drawNum,
    ...paid(role, reached(role, run), drawNum, () => tellData(role, run)),
  }),
})

export const feature: Feature = { messages }
