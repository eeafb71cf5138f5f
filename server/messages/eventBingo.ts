/*
 * Runs a bingo card on which paid draws uncover random cells, each with a prize. Progress keeps
 * the current card, the total of draws and the claimed milestones, while draws per day are counted
 * apart. Completed lines and reached milestones are both described as claimable prizes, which the
 * event hooks and the claim handlers share. Once enough lines are complete the player may move to
 * a new card, which replaces the old one but leaves the total and its milestones alone.
 */
import type { Drop } from '@/modules/item_datas/itemKinds'
import { activity } from '@/modules/protocol/activity'
import { Refusal } from '@/modules/protocol/Refusal'
import {
  ActivityBingoLuckDrawBingoPositionTableData,
  ActivityBingoLuckDrawBingoPrizeTableData,
  ActivityBingoLuckDrawCommonPrizeTableData,
  ActivityBingoLuckDrawTableData,
  ActivityBingoLuckDrawTotalNumPrizeTableData,
} from '@/staticdata/activityDraws'
import { give, take } from '../bag'
import { did } from '../deeds'
import { dice } from '../dice'
import { summed } from '../drops'
import { onEvents } from '../events/course'
import { answeringIn, keptForRun, type Run, refused, rowsIn } from '../events/runs'
import type { Feature } from '../features'
import { kept } from '../kept'
import { paid, reachedBy, takeAll } from '../prizes'
import { type Role, tell } from '../roles'
import { rowOf } from '../tables'
import { mapOf, numberMapOf } from '../wire'

// A draw uncovers a cell by chance and gives it one of the prizes that are left. Complete lines have prizes of their own.

interface Card {
  /**
   * Starts at 1 and selects which prize rows apply to this card.
   */
  readonly round: number
  /** Prize ids: by uncovered cell, and by line. */
  readonly cells: Record<number, number>
  /**
   * Chosen when the card is made, so a line's prize is known before the line is complete.
   */
  readonly lines: Record<number, number>
  readonly takenLines: number[]
}

/** A round that has no rows has those of the last one listed. */
function ofRound<Row extends { round: number }>(rows: readonly Row[], round: number): Row[] {
  // With rows for rounds 1 to 3, round 5 uses those of round 3, so cards can go on without end.
  // With no rows at all the result is empty.
  const listed = rows.some(row => row.round === round) ? round : rows.at(-1)?.round
  return rows.filter(row => row.round === listed)
}

const rulesOf = ({ id }: Run) => rowOf(ActivityBingoLuckDrawTableData, id)!
const linesOf = (run: Run) => rowsIn(run, ActivityBingoLuckDrawBingoPositionTableData)
const linePrizesOf = (run: Run, round: number) =>
  ofRound(rowsIn(run, ActivityBingoLuckDrawBingoPrizeTableData), round)
const stepsOf = (run: Run) =>
  rowsIn(run, ActivityBingoLuckDrawTotalNumPrizeTableData).map(row => ({
    id: row.prizeID,
    need: row.condTotalDrawNum,
    prize: row.prizes,
  }))

function newCard(run: Run, round: number): Card {
  const prizes = dice.someOf(linePrizesOf(run, round))
  // Pairs lines and prizes by index, so the round must offer at least as many prizes as there are
  // lines; a missing one would throw here.
  const lines = Object.fromEntries(linesOf(run).map(({ postionID }, at) => [postionID, prizes[at].prizeID]))
  return { round, cells: {}, lines, takenLines: [] }
}

const progress = keptForRun(
  'bingo',
  run => ({
    card: newCard(run, 1),
    total: 0,
    taken: [] as number[],
  }),
  'by its kind',
)
/** Whether the player skips the show of a draw. It holds for later rounds too. */
const show = kept('the show of bingo', () => ({ isSkipped: false }))
const today = keptForRun(
  'bingo draws',
  () => ({ draws: 0 }),
  'nothing',
  run => run.day,
)

/**
 * A cell counts as uncovered when it holds a prize id, which must therefore not be 0. A line over
 * cells 1, 2 and 3 is complete once all three have one.
 */
const completeLines = (run: Run, { cells }: Card): number[] =>
  linesOf(run).flatMap(line => (line.receivePositions.every(cell => cells[cell]) ? line.postionID : []))

/**
 * The prize must be sought among the rows of the card's own round, as that is where newCard took
 * the id from.
 */
const prizeOfLine = (run: Run, card: Card, line: number): readonly Drop[] =>
  linePrizesOf(run, card.round).find(({ prizeID }) => prizeID === card.lines[line])!.prizes

/**
 * Taken is the card's own array and not a copy, so a claim added to it is kept with the card.
 */
const lines = (role: Role, run: Run) => {
  const { card } = progress(role, run)
  return {
    prizes: completeLines(run, card).map(key => ({ key, prize: prizeOfLine(run, card, key) })),
    taken: card.takenLines,
  }
}

/**
 * Milestones go by the total over all cards, and taken records the draws needed, not prize ids.
 */
const steps = (role: Role, run: Run) => {
  const { total, taken } = progress(role, run)
  return reachedBy(total, stepsOf(run), taken)
}

function dataOf(role: Role, run: Run) {
  const { card, total, taken } = progress(role, run)
  const complete = completeLines(run, card)
  const positions = linesOf(run).map(({ postionID: id }) => {
    const line = {
      prizeID: card.lines[id],
      bActivate: complete.includes(id),
      bReceive: card.takenLines.includes(id),
    }
    return [id, line] as const
  })
  // The milestone map is keyed by prize id for the client, but each step is looked up in taken by
  // its need.
  const _data = {
    round: card.round,
    dayLuckDrawNum: today(role, run).draws,
    totalLuckDrawNum: total,
    skipAnimation: show(role).isSkipped,
    commonPrizes: numberMapOf(card.cells, prizeID => ({ prizeID })),
    bingoPrizes: mapOf(positions),
    totalLuckDrawNumPrizes: mapOf(
      stepsOf(run).map(({ id, need }) => [id, { bReceive: taken.includes(need) }]),
    ),
  }
  return { activityID: run.id, _data }
}

const tellData = (role: Role, run: Run): void =>
  tell(role, activity.Activity_BingoLuckDraw_GetLuckDrawData, dataOf(role, run))

function draw(role: Role, run: Run) {
  const mine = progress(role, run)
  const { cells, round } = mine.card
  const { dayCommonNum, commonCost } = rulesOf(run)
  const covered = [...new Set(linesOf(run).flatMap(line => line.receivePositions))].filter(id => !cells[id])
  // The highest milestone also limits the draws of the whole run. Without any milestones this is
  // minus infinity, and every draw is refused.
  const most = Math.max(...stepsOf(run).map(({ need }) => need))
  if (!covered.length || today(role, run).draws >= dayCommonNum || mine.total >= most)
    return refused(Refusal.limit)
  // Comes after the limits, so a refused draw costs nothing.
  if (!take(role, commonCost)) return refused(Refusal.lacking)
  const all = ofRound(rowsIn(run, ActivityBingoLuckDrawCommonPrizeTableData), round)
  // Prizes already on the card are left out, so a round needs at least as many of them as cells.
  // Prize and cell are drawn independently.
  const { prizeID, prizes } = dice.anyOf(all.filter(row => !Object.values(cells).includes(row.prizeID)))
  const positionID = dice.anyOf(covered)
  cells[positionID] = prizeID
  mine.total++
  today(role, run).draws++
  give(role, prizes)
  did(role, 'drew', { pool: run.id })
  // Sent after card and counters are updated, so the client sees the result of this draw.
  tellData(role, run)
  return { positionID, prizes }
}

for (const reached of [lines, steps]) onEvents('BINGOLUCKDRAW', { reached })

const messages = answeringIn('BINGOLUCKDRAW', activity, {
  __cs__p_activity_bingoluckdraw_getluckdrawdata: (_, role, run) => dataOf(role, run),
  __cs__p_activity_bingoluckdraw_luckdrawcommonprize: (_, role, run) => draw(role, run),
  __cs__p_activity_bingoluckdraw_receivebingoprize: ({ positionID }, role, run) => ({
    positionID,
    ...paid(role, lines(role, run), positionID, () => tellData(role, run)),
  }),
  __cs__p_activity_bingoluckdraw_receivetotalluckdrawnumprize({ prizeID }, role, run) {
    // The client names a prize id, but claims are keyed by the draws needed; an unknown id turns
    // into 0.
    const need = stepsOf(run).find(({ id }) => id === prizeID)?.need ?? 0
    return paid(role, steps(role, run), need, () => tellData(role, run))
  },
  __cs__p_activity_bingoluckdraw_refreshluckdraw(_, role, run) {
    const mine = progress(role, run)
    // Completed lines count whether or not their prizes were claimed.
    if (completeLines(run, mine.card).length < rulesOf(run).limitBingoPrizeNum)
      return refused(Refusal.notReached)
    // Collects what is still unclaimed on the old card. This must precede the replacement, because
    // the new card starts with no cells and no claims.
    const prizes = summed(takeAll(lines(role, run)))
    mine.card = newCard(run, mine.card.round + 1)
    give(role, prizes)
    tellData(role, run)
    return { prizes }
  },
  __cs__p_activity_bingoluckdraw_setskipanimation({ skipAnimation }, role, run) {
    show(role).isSkipped = skipAnimation
    tellData(role, run)
    return {}
  },
})

export const feature: Feature = { messages }
