/*
 * Counts what a role pays during a round as its ranking score and rewards it in two ways: prize
 * tiers to claim, and a mail by final place when the round ends. Purchases come in through the
 * feature's deed, which raises the score or, once the round is over, a separate late sum that the
 * tiers also read. The deed, the data request and a claim send the client the same shape of data.
 */
import { prizePlace } from '@/modules/activity_anni_recharge_rank/prizePlace'
import { EventType } from '@/modules/activitys/EventType'
import { activity } from '@/modules/protocol/activity'
import { ActivityAccumulateRechargeRankListPrizeTableData } from '@/staticdata/activityRecharges'
import { RankListPrizeTableData } from '@/staticdata/matches'
import { settings } from '../../content/settings'
import { onEvents } from '../events/course'
import { countingPurchases } from '../events/purchases'
import { addScore, placeIn, scoreIn } from '../events/ranking'
import { answeringIn, keptForRun, type Run, rowsIn } from '../events/runs'
import type { Feature } from '../features'
import { sendMail } from '../mailbox'
import { paid } from '../prizes'
import { type Role, tell } from '../roles'
import { rowsOf } from '../tables'
import { paidBefore } from '../till'
import { present } from '../time'
import { mapOf } from '../wire'

// What a role spends in a round is its score, and opens tiers of prizes.

const KIND = 'ACCUMULATERECHARGERANKLIST'

const claimed = keptForRun('event recharge tiers', (): number[] => [], 'by its kind')

/** It opens tiers, but takes nobody's place any more, though its player may still be on the last evening. */
const paidLate = keptForRun('event recharges paid late', () => ({ money: 0 }), 'by its kind')

/**
 * Both sums count: a score of 600 and 80 paid late open a tier at 680, since equality is enough.
 */
const tiers = (role: Role, run: Run) => ({
  prizes: rowsIn(run, ActivityAccumulateRechargeRankListPrizeTableData)
    .filter(({ rechargeNum }) => rechargeNum <= scoreIn(role, run) + paidLate(role, run).money)
    .map(({ prizeID, prize }) => ({ key: prizeID, prize })),
  taken: claimed(role, run),
})

/**
 * The amount told is the score alone, without money paid late.
 */
const dataOf = (role: Role, run: Run) => ({
  activityID: run.id,
  rechargeNum: scoreIn(role, run),
  prize: mapOf(claimed(role, run).map(id => [id, { isReceive: 1 }])),
})

const tellData = (role: Role, run: Run): void =>
  tell(role, activity.Acticity_AccumulateRechargeRankList_SyncRechargeData, dataOf(role, run))

function mailRankPrize(role: Role, run: Run): void {
  const place = placeIn(role, run)
  // The setting is multiplied by 100 before it meets the score, so a value of 50 asks for 5000.
  // Other client types ask for 0.
  const least =
    run.declared.clientType === EventType.chargeRanks
      ? Number(settings.anni_recharge_total_condition.value)
      : 0
  const paidAs = prizePlace(place, scoreIn(role, run) >= 100 * least)
  const row = rowsOf(RankListPrizeTableData).find(
    ({ type, rankid }) => type === run.row.param2 && rankid === paidAs,
  )
  // The mail names the real place, though its prize comes from the row of `paidAs`, which may
  // differ. A role without a place, or without a row, gets no mail.
  if (place && row) sendMail(role, { mailID: row.mailid, values: [place], annex: row.prize })
}

onEvents(KIND, {
  began(role, run) {
    const before = paidBefore(role, run.begin)
    // Zero is skipped, so a role that has paid nothing gets no score from this step.
    if (before) addScore(role, run, before)
  },
  reached: tiers,
  ended: mailRankPrize,
})

const messages = answeringIn(KIND, activity, {
  __cs__p_acticity_accumulaterechargeranklist_syncrechargedata: (_, role, run) => dataOf(role, run),
  __cs__p_acticity_accumulaterechargeranklist_receiverechargereward: ({ prizeID }, role, run) =>
    paid(role, tiers(role, run), prizeID, () => tellData(role, run)),
})

export const feature: Feature = {
  messages,
  deed: countingPurchases(KIND, tiers, (role, run, { count }) => {
    // A purchase at the very moment of the end already counts as late.
    if (run.end > present()) addScore(role, run, count)
    else paidLate(role, run).money += count
    tellData(role, run)
  }),
}
