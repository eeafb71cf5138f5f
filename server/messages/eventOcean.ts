import { activity } from '@/modules/protocol/activity'
import { Refusal } from '@/modules/protocol/Refusal'
import {
  ActivityLuckyTroupePrizeTableData,
  ActivityLuckyTroupeRoundTableData,
  ActivityLuckyTroupeSpecialPrizeTableData,
  ActivityLuckyTroupeStagePrizeTableData,
  ActivityLuckyTroupeTableData,
} from '@/staticdata/activityLayers'
import { give, take } from '../bag'
import { did } from '../deeds'
import { dice } from '../dice'
import { roll } from '../drops'
import { onEvents } from '../events/course'
import { answeringIn, keptForRun, type Run, refused, rowsIn } from '../events/runs'
import type { Feature } from '../features'
import { paid, reachedBy } from '../prizes'
import { type Role, tell } from '../roles'
import { rowOf, rowsOf } from '../tables'
import { mapOf, numberedMapOf, numberMapOf } from '../wire'

// A pyramid of prizes. One on each layer leads up, and the wish on top ends the round.

const KIND = 'LUCKYTROUPE'

const rowFor = (run: Run) => rowsIn(run, ActivityLuckyTroupeTableData)[0]

const stagesOf = (run: Run) =>
  rowsIn(run, ActivityLuckyTroupeStagePrizeTableData).map(row => ({
    id: row.prizeid,
    need: row.count,
    prize: row.prize,
  }))

/** The prizes of each layer in a new order; on top a cell that waits for its wish. */
function newPyramid(run: Run) {
  const below = Array.from({ length: rowFor(run).specialPrizeIndex - 1 }, (_, at) =>
    dice.someOf(
      rowsOf(ActivityLuckyTroupePrizeTableData).flatMap(({ id, group }) => (group === at + 1 ? id : [])),
    ),
  )
  return { layer: 1, cells: [...below, [0]].map(ids => ids.map(prizeID => ({ prizeID, isReceive: 0 }))) }
}

const oceans = keptForRun(
  'ocean pyramids',
  run => ({
    ...newPyramid(run),
    round: 1,
    /** The coins spent, and the stages taken for them. */
    total: 0,
    taken: [] as number[],
    /** By wish: how often it was won. */
    granted: {} as Record<number, number>,
  }),
  'by its kind',
)

function dataOf(role: Role, run: Run) {
  const { round, layer, cells, total, taken, granted } = oceans(role, run)
  const claimed = stagesOf(run).filter(({ need }) => taken.includes(need))
  return {
    activityID: run.id,
    currRound: round,
    realRound: round,
    currIndex: layer,
    costNum: total,
    specialPrize: numberMapOf(granted, finishNum => ({ finishNum })),
    indexData: numberedMapOf(cells.map(row => ({ positionData: numberedMapOf(row) }))),
    prizeData: mapOf(claimed.map(({ id }) => [id, { isFinish: true }])),
  }
}

const tellOcean = (role: Role, run: Run): void =>
  tell(role, activity.Activity_LuckyTroupe_GetData, dataOf(role, run))

function draw(role: Role, run: Run, drawIndex: number) {
  const ocean = oceans(role, run)
  const { layer, cells, granted } = ocean
  const { cost } = rowsOf(ActivityLuckyTroupeRoundTableData).find(
    ({ roundGroup, indexID }) => roundGroup === rowFor(run).roundGroup && indexID === layer,
  )!
  if (drawIndex !== layer) return refused(Refusal.invalid)
  if (!cells.at(-1)![0].prizeID) return refused(Refusal.locked)
  if (!take(role, cost)) return refused(Refusal.lacking)
  const open = cells[layer - 1].flatMap((cell, at) =>
    cell.isReceive ? [] : { ...rowOf(ActivityLuckyTroupePrizeTableData, cell.prizeID)!, cell, posID: at + 1 },
  )
  const { id, cell, posID, dropID, finish } = dice.byWeight(open)
  const prizes = roll(dropID)
  cell.isReceive = 1
  ocean.total += cost[0].dropNum
  if (layer === cells.length) {
    granted[id] = (granted[id] ?? 0) + 1
    Object.assign(ocean, newPyramid(run), { round: ocean.round + 1 })
  } else if (finish) ocean.layer++
  give(role, prizes)
  did(role, 'drew', { pool: run.id })
  tellOcean(role, run)
  return { posID, prizes }
}

const reached = (role: Role, run: Run) => {
  const { total, taken } = oceans(role, run)
  return reachedBy(total, stagesOf(run), taken)
}

onEvents(KIND, { reached })

const messages = answeringIn(KIND, activity, {
  __cs__p_activity_luckytroupe_getdata: (_, role, run) => dataOf(role, run),
  __cs__p_activity_luckytroupe_drawprize: ({ drawIndex }, role, run) => draw(role, run, drawIndex),
  __cs__p_activity_luckytroupe_receiveprize({ prizeID }, role, run) {
    const need = stagesOf(run).find(({ id }) => id === prizeID)?.need ?? 0
    return paid(role, reached(role, run), need, () => tellOcean(role, run))
  },
  __cs__p_activity_luckytroupe_setspecialprize({ specialPrizeID }, role, run) {
    const { cells, round, granted } = oceans(role, run)
    const wish = rowOf(ActivityLuckyTroupeSpecialPrizeTableData, specialPrizeID)
    if (wish?.activityid !== run.id) return refused(Refusal.invalid)
    if (round < wish.condRound) return refused(Refusal.notReached)
    if (wish.num && granted[wish.id] >= wish.num) return refused(Refusal.limit)
    cells.at(-1)![0].prizeID = wish.id
    tellOcean(role, run)
    return {}
  },
})

export const feature: Feature = { messages }
