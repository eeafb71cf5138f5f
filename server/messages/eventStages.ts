/*
 * Opens stages by comparing the items a role holds with what each stage asks for. Stages without a
 * product are claimed, some of them for a cost; the others go through `selling`. Both ways write
 * to one kept record by stage id, with a flag and a purchase count, and the client is told that
 * record for all stages of the event.
 */
import { ItemType } from '@/modules/item_datas/itemKinds'
import { activity } from '@/modules/protocol/activity'
import { Refusal } from '@/modules/protocol/Refusal'
import { ActivityStageRewardGroupTableData, ActivityStageRewardTableData } from '@/staticdata/activityStages'
import { ItemTableData } from '@/staticdata/items'
import { allActivities } from '../../content/allEvents'
import { stacksOf, take } from '../bag'
import { onEvents } from '../events/course'
import { answeringIn, keptForRun, type Run, refused, rowsIn } from '../events/runs'
import { selling } from '../events/selling'
import type { Feature } from '../features'
import { hasPrize, paid } from '../prizes'
import { type Role, tell } from '../roles'
import { rowOf, rowsOf } from '../tables'
import { mapOf } from '../wire'

// Stages that a hero's level opens. Each has a prize to claim, or a product that can be bought so many times.

type Stage = ActivityStageRewardGroupTableData

const ANY_HERO_OF_QUALITY = 2

const states = keptForRun(
  'event stages',
  (): Record<number, { isReceive: boolean; rechargeNum: number }> => ({}),
  'by its kind',
)

/**
 * The entry is made on first reading, so callers may change what they get and find it kept.
 */
function stateOf(role: Role, run: Run, { id }: Stage) {
  states(role, run)[id] ??= { isReceive: false, rechargeNum: 0 }
  return states(role, run)[id]
}

function stagesOf(run: Pick<Run, 'id'>): Stage[] {
  const rows = rowsIn(run, ActivityStageRewardTableData)
  // A stage may be named by several rows or in both lists, and the set lets it appear once. The
  // order is that of the group table.
  const ids = new Set(rows.flatMap(({ groupID, freeID }) => [...groupID, ...freeID]))
  return rowsOf(ActivityStageRewardGroupTableData).filter(({ id }) => ids.has(id))
}

function isReached(role: Role, { conditionType, conditionValue: [wanted, level] }: Stage): boolean {
  // A stage with an empty condition is open to everyone.
  if (wanted === undefined) return true
  return stacksOf(role).some(stack => {
    const { id, type, quality } = rowOf(ItemTableData, stack.id)!
    // The first value changes its meaning with the type: [4, 30] asks for any hero of quality 4 at
    // level 30 or above, or else for the item with id 4 at that level.
    const fits =
      conditionType === ANY_HERO_OF_QUALITY ? type === ItemType.hero && quality === wanted : id === wanted
    return fits && stack.level >= level
  })
}

const dataOf = (role: Role, run: Run) => ({
  activityID: run.id,
  _data: { stageRewardData: mapOf(stagesOf(run).map(stage => [stage.id, stateOf(role, run, stage)])) },
})

/**
 * `taken` answers like a list of claimed ids but works on the kept states, so the prize helpers
 * need no second list. Setting the count to 0 loses nothing, as stages with a product are filtered
 * out above.
 */
const prizesOf = (role: Role, run: Run, stages: readonly Stage[]) => ({
  prizes: stages
    .filter(stage => !stage.rechargeID && isReached(role, stage))
    .map(({ id, prize }) => ({ key: id, prize })),
  taken: {
    includes: (id: number) => !!states(role, run)[id]?.isReceive,
    push(id: number) {
      states(role, run)[id] = { rechargeNum: 0, isReceive: true }
    },
  },
})

/** One that costs something or asks for nothing was only an offer. */
onEvents('STAGEREWARD', {
  reached: (role, run) =>
    prizesOf(
      role,
      run,
      stagesOf(run).filter(({ cost, conditionValue }) => !cost.length && conditionValue.length),
    ),
})

const messages = answeringIn('STAGEREWARD', activity, {
  __cs__p_activity_getstagerewarddata: (_, role, run) => dataOf(role, run),
  __cs__p_activity_receivestagerewardprize: ({ groupID }, role, run) => {
    const stages = stagesOf(run).filter(({ id }) => id === groupID)
    const list = prizesOf(role, run, stages)
    // The cost is asked for only when there is a prize to claim, so a closed or claimed stage
    // costs nothing. It also means that `stages[0]` exists.
    if (hasPrize(list) && !take(role, stages[0].cost)) return refused(Refusal.lacking)
    const tellData = () => tell(role, activity.Activity_GetStageRewardData, dataOf(role, run))
    return { groupID, ...paid(role, list, groupID, tellData) }
  },
})

export const feature: Feature = {
  messages,
  ...selling({
    // Every declared event of this kind offers its products, running or not; `isOnSale` looks at
    // the role's own round.
    offers: () =>
      allActivities
        .filter(({ kind }) => kind === 'STAGEREWARD')
        .flatMap(({ id }) => stagesOf({ id }).map(stage => ({ ...stage, activityID: id }))),
    // A limit of 0 still allows one purchase.
    isOnSale: (role, run, stage) =>
      isReached(role, stage) && stateOf(role, run, stage).rechargeNum < (stage.rechargeNum || 1),
    bought(role, run, stage) {
      const state = stateOf(role, run, stage)
      // The flag turns true with the purchase that fills the limit: of three, the first two leave
      // it false.
      state.isReceive = ++state.rechargeNum >= stage.rechargeNum
      tell(role, activity.Activity_GetStageRewardData, dataOf(role, run))
    },
  }),
}
