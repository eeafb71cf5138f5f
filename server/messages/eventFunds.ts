import { ChapterState } from '@/modules/game_breaktrough/trialRules'
import { activity } from '@/modules/protocol/activity'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { NewGrowthFundGroupTableData, NewGrowthFundTableData } from '@/staticdata/funds'
import { COOP_BATTLES } from '../../content/goals'
import { attribute } from '../attributes'
import { trialState } from '../braveTrials'
import { bestWave } from '../cooperation'
import { onEvents } from '../events/course'
import { answeringIn, type Run, rowsIn, running, runsOf } from '../events/runs'
import { soldAs } from '../events/selling'
import type { Feature } from '../features'
import { kept } from '../kept'
import { paidAll } from '../prizes'
import { type Role, tell } from '../roles'
import { rowsOf } from '../tables'
import { purchasesOf } from '../till'
import { mapOf } from '../wire'

// A ladder of tiers with lines of prizes. A line that has a product pays only those who have bought it.

type Line = NewGrowthFundGroupTableData
type Tier = NewGrowthFundTableData

const KIND = 'NEWGROWTHFUND'

/** Like the purchase, what was claimed holds for a role's life. */
const claimed = kept('fund tiers', (): string[] => [])
const nameOf = ({ activityID, groupID, index }: Tier): string => `${activityID} ${groupID} ${index}`

/** The furthest wave of all battles that players know as co-op; `bestWave` is that of the usual ones. */
const coopWave = kept('fund co-op wave', () => ({ best: 0 }))

const linesOf = (run: Run) => rowsIn(run, NewGrowthFundGroupTableData)
const isBought = (role: Role, { rechargeID }: Line): boolean => purchasesOf(role, rechargeID).total > 0

const reached = (role: Role, { activityID, groupID }: Line): Tier[] =>
  rowsOf(NewGrowthFundTableData).filter(
    tier =>
      tier.activityID === activityID &&
      tier.groupID === groupID &&
      tier.condLevel <= attribute(role, Attr.ROLE_ATTR_LEVEL) &&
      tier.condScore <= attribute(role, Attr.ROLE_ATTR_MAX_SCORE) &&
      tier.condRound <= Math.max(bestWave(role).wave, coopWave(role).best) &&
      (!tier.condRoguelikeID || trialState(role, tier.condRoguelikeID) === ChapterState.cleared),
  )

const prizesOf = (role: Role, run: Run) => ({
  prizes: linesOf(run)
    .flatMap(line => (line.rechargeID && !isBought(role, line) ? [] : reached(role, line)))
    .map(tier => ({ key: nameOf(tier), prize: tier.prize })),
  taken: claimed(role),
})

/** Each line lists the tiers that are reached. */
function dataOf(role: Role, run: Run) {
  const lines = linesOf(run).map(line => {
    const prizes = reached(role, line).map(
      tier => [tier.index, { isReceive: claimed(role).includes(nameOf(tier)) }] as const,
    )
    return [line.groupID, { isRecharge: isBought(role, line), prizes: mapOf(prizes) }] as const
  })
  return { activityID: run.id, lines: mapOf(lines) }
}

function tellFunds(role: Role): void {
  for (const run of runsOf(role, KIND))
    tell(role, activity.Activity_NewGrowthFund_SyncData, dataOf(role, run))
}

onEvents(KIND, { reached: prizesOf })

const messages = answeringIn(KIND, activity, {
  __cs__p_activity_newgrowthfund_syncdata: (_, role, run) => dataOf(role, run),
  __cs__p_activity_newgrowthfund_receiveprize: (_, role, run) =>
    paidAll(role, [prizesOf(role, run)], () => tellFunds(role)),
})

export const feature: Feature = {
  messages,
  deed(role, deed) {
    if (deed.name === 'reachedWave' && COOP_BATTLES.includes(deed.fightType))
      coopWave(role).best = Math.max(coopWave(role).best, deed.count)
    const hasRisen = ['reachedLevel', 'reachedScore', 'clearedTrial'].includes(deed.name)
    if (hasRisen || (deed.name === 'recharged' && soldAs(rowsOf(NewGrowthFundGroupTableData), deed.recharge)))
      tellFunds(role)
  },
  matchSettled: tellFunds,
  refusesRecharge(role, { id }) {
    const line = soldAs(rowsOf(NewGrowthFundGroupTableData), id)
    return !!line && !running(role, line.activityID)
  },
}
