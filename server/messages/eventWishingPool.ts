/*
 * Draws prizes by weight from a round's pool, each slot once, and adds the player's chosen prize
 * to the last. The kept record holds the round, the slots won and the choice. A wish needs a valid
 * choice first, and the one that empties the pool moves the record on to the next round, where a
 * new choice is due.
 */
import { Refusal } from '@/modules/protocol/Refusal'
import { wishingpool } from '@/modules/protocol/wishingpool'
import { ActivityWishingPoolTableData } from '@/staticdata/activityDraws'
import { give, take } from '../bag'
import { did } from '../deeds'
import { dice } from '../dice'
import { answeringIn, keptForRun, type Run, refused, rowsIn } from '../events/runs'
import type { Feature } from '../features'
import { type Role, tell } from '../roles'
import { mapOf } from '../wire'

// Each wish wins one of the round's prizes that are left. With the last one comes the prize that the player has chosen.

const progress = keptForRun(
  'wishing pool',
  () => ({ round: 1, won: [] as number[], finalReward: 0 }),
  'nothing',
)

/** The last row serves all later rounds. */
const roundOf = (role: Role, run: Run) =>
  rowsIn(run, ActivityWishingPoolTableData).findLast(({ roundNum }) => roundNum <= progress(role, run).round)!

function dataOf(role: Role, run: Run) {
  const { round, won, finalReward } = progress(role, run)
  return { activityID: run.id, rounds: round, prizeInfo: mapOf(won.map(slot => [slot, 1])), finalReward }
}

const messages = answeringIn('WISHINGPOOL', wishingpool, {
  __cs__p_activity_syncactivitywishingpooldata: (_, role, run) => dataOf(role, run),
  __cs__p_activity_chooseactivitywishingpoolfinalreward({ finalReward }, role, run) {
    if (!roundOf(role, run).choosePool.some(({ dropID }) => dropID === finalReward))
      return refused(Refusal.invalid)
    // The choice may change until the last wish, and the one standing then is given.
    progress(role, run).finalReward = finalReward
    tell(role, wishingpool.Activity_SyncActivityWishingPoolData, dataOf(role, run))
    return { finalReward }
  },
  __cs__p_activity_activitywishingpoolinput(_, role, run) {
    const mine = progress(role, run)
    const { prize, costItem, choosePool } = roundOf(role, run)
    // Looked up before payment, so that a wish without a choice costs nothing.
    const final = choosePool.find(({ dropID }) => dropID === mine.finalReward)
    if (!final) return refused(Refusal.locked)
    if (!take(role, costItem)) return refused(Refusal.lacking)
    // The slot is noted before won prizes drop out, so numbers stay those of the table: with 0 and
    // 2 won out of four, slots 1 and 3 remain.
    const left = prize.flatMap((each, slot) => (mine.won.includes(slot) ? [] : { ...each, slot }))
    const { slot, dropType, dropID, dropNum } = dice.byWeight(left)
    const isLast = left.length === 1
    const rewards = [{ dropType, dropID, dropNum }, ...(isLast ? [final] : [])]
    mine.won.push(slot)
    // Must follow the push, or the new round would begin with the old slot already won.
    if (isLast) Object.assign(mine, { round: mine.round + 1, won: [], finalReward: 0 })
    give(role, rewards)
    did(role, 'drew', { pool: run.id })
    tell(role, wishingpool.Activity_SyncActivityWishingPoolData, dataOf(role, run))
    return { prizeIndex: slot, rewards }
  },
})

export const feature: Feature = { messages }
