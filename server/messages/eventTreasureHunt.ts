/*
 * Runs a hunt in rounds of rings, where each draw takes a new cell until the ring's signpost turns
 * up. Draws work on the first ring that isn't over, and when all are, the player may ask for the
 * next round. One kept record holds the round, its rings and the claimed round prizes. Signposts
 * are rolled when a round's rings are made and stay put until the next round replaces them.
 */
import { RING_CELLS } from '@/modules/activity_treasurehunt/rings'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { activity } from '@/modules/protocol/activity'
import { Refusal } from '@/modules/protocol/Refusal'
import { ActivityLuckDrawPoolTableData } from '@/staticdata/activityDraws'
import { ActivityLayerDrawProtectTableData, ActivityLayerDrawTableData } from '@/staticdata/activityLayers'
import { give, take } from '../bag'
import { did } from '../deeds'
import { dice } from '../dice'
import { onEvents } from '../events/course'
import { answeringIn, keptForRun, type Run, refused, rowsIn } from '../events/runs'
import type { Feature } from '../features'
import { kept } from '../kept'
import { paid, reachedBy } from '../prizes'
import { type Role, tell } from '../roles'
import { rowOf, rowsOf } from '../tables'
import { mapOf, numberedMapOf } from '../wire'

// Rings of cells, each drawn once. A ring's signpost leads to the next ring, and the last one's ends the round.

const KIND = 'LAYERDRAW'
const MOST_AT_ONCE = 5

interface Ring {
  readonly cells: number
  readonly signpost: number
  /**
   * Cells count from 1 and stand in the order they were drawn, so the last one is where the walker
   * is.
   */
  readonly taken: number[]
}

const roundsOf = (run: Run) => rowsIn(run, ActivityLayerDrawTableData)

/** No signpost lies on the first cell, where the walker enters. */
const ringsOf = ({ layerInfo }: ActivityLayerDrawTableData): Ring[] =>
  RING_CELLS.slice(-layerInfo.length).map(cells => ({ cells, signpost: dice.between(2, cells), taken: [] }))

const hunts = keptForRun(
  'treasure hunts',
  run => ({
    round: 1,
    rings: ringsOf(roundsOf(run)[0]),
    /** The rounds whose prizes are taken. */
    paid: [] as number[],
  }),
  'by its kind',
)

/** Whether the player skips the walk. It holds for later hunts too. */
const show = kept('the walk of the treasure hunt', () => ({ isSkipped: false }))

/**
 * The signpost alone ends a ring, even with other cells left.
 */
const isOver = ({ signpost, taken }: Ring): boolean => taken.includes(signpost)
const cellsOf = ({ cells }: Ring): number[] => Array.from({ length: cells }, (_, at) => at + 1)

function dataOf(role: Role, run: Run) {
  const { round, rings, paid } = hunts(role, run)
  const layers = rings.map(ring => ({
    bEnd: Number(isOver(ring)),
    prizes: numberedMapOf(
      cellsOf(ring).map(cell => ({
        bFinishPrize: cell === ring.signpost,
        bReceive: ring.taken.includes(cell),
      })),
    ),
  }))
  return {
    activityID: run.id,
    roundNum: round,
    layersDat: numberedMapOf(layers),
    roundPrizeInfo: mapOf(paid.map(one => [one, { bReceive: true }])),
    bSkipAnim: show(role).isSkipped,
  }
}

const tellHunt = (role: Role, run: Run): void =>
  tell(role, activity.Activity_LayerDraw_GetData, dataOf(role, run))

/**
 * The cell and the prize are rolled apart: where the walker lands has no bearing on what is won
 * from the pool.
 */
function step(ring: Ring, { groupID, prizeIPoolD }: ActivityLayerDrawTableData['layerInfo'][number]): Drop {
  const { probability, protectNum } = rowOf(ActivityLayerDrawProtectTableData, groupID)!
  const others = cellsOf(ring).filter(cell => cell !== ring.signpost && !ring.taken.includes(cell))
  // The signpost is certain when no other cell is left, which also keeps `anyOf` from an empty
  // list, or when this draw reaches `protectNum`: with 6 there and five cells taken, the sixth
  // draw finds it.
  const isSure = !others.length || ring.taken.length + 1 >= protectNum
  // The chance is in ten-thousandths, so 500 means one draw in twenty.
  ring.taken.push(isSure || dice.between(1, 10_000) <= probability ? ring.signpost : dice.anyOf(others))
  const pool = rowsOf(ActivityLuckDrawPoolTableData).filter(row => row.pool === prizeIPoolD)
  const { dropType, dropID, dropNum } = dice.byWeight(pool)
  return { dropType, dropID, dropNum }
}

/** Several draws stop at the signpost, and only those that were made are paid. */
function draw(role: Role, run: Run, drawNum: number) {
  const { round, rings } = hunts(role, run)
  // Rounds count from 1 and the list from 0. This relies on the rows standing in the order of
  // their rounds without gaps.
  const { costItem, layerInfo } = roundsOf(run)[round - 1]
  const at = rings.findIndex(ring => !isOver(ring))
  if (at < 0 || drawNum < 1 || drawNum > MOST_AT_ONCE) return refused(Refusal.invalid)
  const rewards: Drop[] = []
  // The order of these conditions matters: `take` comes last, so nothing is paid once the signpost
  // is found. If five are asked for and the second finds it, two are paid and two rewarded. Draws
  // already made also stand when the cost runs out.
  while (rewards.length < drawNum && !isOver(rings[at]) && take(role, costItem))
    rewards.push(step(rings[at], layerInfo[at]))
  // The ring was open, so an empty list means that even the first draw couldn't be paid.
  if (!rewards.length) return refused(Refusal.lacking)
  give(role, rewards)
  did(role, 'drew', { pool: run.id, count: rewards.length })
  tellHunt(role, run)
  return { layer: at + 1, position: rings[at].taken.at(-1), rewards }
}

/** For each round that is finished. */
const roundPrizes = (role: Role, run: Run) => {
  const { round, rings, paid: taken } = hunts(role, run)
  // The current round counts once all its rings are over: in round 3 that gives 3, and until then
  // 2.
  const finished = rings.every(isOver) ? round : round - 1
  const goals = roundsOf(run).map(row => ({
    need: row.round,
    prize: row.roundPrize,
    drop: row.companionDropId,
  }))
  return reachedBy(finished, goals, taken)
}

onEvents(KIND, { reached: roundPrizes })

const messages = answeringIn(KIND, activity, {
  __cs__p_activity_layerdraw_getdata: (_, role, run) => dataOf(role, run),
  __cs__p_activity_layerdraw_luckdraw: ({ drawNum }, role, run) => draw(role, run, drawNum),
  __cs__p_activity_layerdraw_receiveroundprize: ({ round }, role, run) => ({
    round,
    ...paid(role, roundPrizes(role, run), round, () => tellHunt(role, run)),
  }),
  __cs__p_activity_layerdraw_enternextround(_, role, run) {
    const hunt = hunts(role, run)
    // The round's number, used as an index, already points at the row after it: in round 1 it
    // finds the second row. After the last round there is none.
    const next = roundsOf(run).at(hunt.round)
    if (!hunt.rings.every(isOver)) return refused(Refusal.notReached)
    if (!next) return refused(Refusal.limit)
    // The claimed list is left as it is, so a prize not yet taken can still be claimed in later
    // rounds.
    Object.assign(hunt, { round: next.round, rings: ringsOf(next) })
    tellHunt(role, run)
    return {}
  },
  __cs__p_activity_layerdraw_setskipanim({ bSkipAnim }, role, run) {
    show(role).isSkipped = bSkipAnim
    tellHunt(role, run)
    return { bSkipAnim }
  },
})

export const feature: Feature = { messages }
