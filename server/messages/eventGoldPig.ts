import { activitypoundgoldpig } from '@/modules/protocol/activitypoundgoldpig'
import {
  ActivityBattleGiveDiamondRechargeGroupTableData,
  ActivityBattleGiveDiamondTableData,
} from '@/staticdata/activityRecharges'
import { onEvents } from '../events/course'
import { keptForRun, type Run, rowsIn, running, runsOf } from '../events/runs'
import { soldAs } from '../events/selling'
import type { Feature } from '../features'
import { type Role, tell } from '../roles'
import { rowsOf } from '../tables'

// Each win puts more diamonds into a pig, until it is full. Buying its present step breaks it, and the next pig comes.

const KIND = 'BATTLEGIVEDIAMOND'

const states = keptForRun(
  'event gold pig',
  () => ({ broken: 0, wins: 0 }),
  'nothing',
  ({ declared, day }) => (declared.daily ? day : 0),
)

const pigsOf = (run: Run) => rowsIn(run, ActivityBattleGiveDiamondTableData)
const steps = () => rowsOf(ActivityBattleGiveDiamondRechargeGroupTableData)

/** Its group is 0 while there is no pig to fill. */
function dataOf(role: Role, run: Run) {
  const { broken, wins } = states(role, run)
  const pigs = pigsOf(run)
  const pig = pigs.at(broken)
  const rechargeGroupID = pig && pig.days <= run.day ? pig.rechargeGroupID : 0
  return {
    activityID: run.id,
    days: run.day,
    rechargeGroupID,
    battleCount: wins,
    maxBattleCount: steps().findLast(step => step.rechargeGroupID === rechargeGroupID)?.battleCount ?? 0,
  }
}

const tellPig = (role: Role, run: Run): void =>
  tell(role, activitypoundgoldpig.Activity_SyncBattleGiveDiamond, dataOf(role, run))

function tellPigs(role: Role): void {
  for (const run of runsOf(role, KIND)) tellPig(role, run)
}

function fill(role: Role, run: Run): void {
  const { battleCount, maxBattleCount } = dataOf(role, run)
  if (battleCount >= maxBattleCount) return
  states(role, run).wins++
  tellPig(role, run)
}

onEvents(KIND, { began: tellPig })

export const feature: Feature = {
  welcome: tellPigs,
  newDay: tellPigs,
  deed(role, deed) {
    if (deed.name === 'won') for (const run of runsOf(role, KIND)) fill(role, run)
    const step = deed.name === 'recharged' && soldAs(steps(), deed.recharge)
    const run = step && running(role, step.activityID)
    if (!run) return
    const { rechargeGroupID, battleCount } = dataOf(role, run)
    // Paid for after midnight, yesterday's pig leaves the new one whole.
    if (step.rechargeGroupID !== rechargeGroupID || step.battleCount > battleCount) return
    const state = states(role, run)
    Object.assign(state, { broken: state.broken + 1, wins: 0 })
    tellPig(role, run)
  },
  refusesRecharge(role, { id }, count) {
    const step = soldAs(steps(), id)
    const run = step && running(role, step.activityID)
    if (!run) return !!step
    const { rechargeGroupID, battleCount } = dataOf(role, run)
    return count > 1 || step.rechargeGroupID !== rechargeGroupID || step.battleCount !== battleCount
  },
}
