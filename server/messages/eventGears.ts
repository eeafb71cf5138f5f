import { channelDay } from '@/modules/activity_first_charge/offers'
import { activityrecharge } from '@/modules/protocol/activityrecharge'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { Refusal } from '@/modules/protocol/Refusal'
import { allActivities } from '../../content/allEvents'
import type { Gear } from '../../content/gameEvent'
import { attribute } from '../attributes'
import { buy } from '../bag'
import { onEvents } from '../events/course'
import { answeringIn, keptForRun, type Run, refused, running } from '../events/runs'
import type { Feature } from '../features'
import { mailOwed } from '../owed'
import { paid } from '../prizes'
import { type Role, tell } from '../roles'
import { now } from '../time'
import { mapOf } from '../wire'

// Shelves of packs. The till delivers those that cost money; here they are counted and limited.

/** By gear: how often it was had. */
const taken = keptForRun(
  'event gears',
  (): Record<number, number> => ({}),
  'nothing',
  ({ declared: { daily }, day }) => (daily === "the channel's" ? channelDay(now()) : daily ? day : 0),
)

function leftOf(role: Role, run: Run, { id, times = 1, showLimit = 0, bundles = [] }: Gear): number {
  const had = taken(role, run)
  const isExcluded = run.declared.gears?.some(
    other => had[other.id] && (bundles.includes(other.id) || other.bundles?.includes(id)),
  )
  return isExcluded || attribute(role, Attr.ROLE_ATTR_MAX_SCORE) < showLimit ? 0 : times - (had[id] ?? 0)
}

/** The gears whose bonus was claimed. */
const claimed = keptForRun('event gear bonuses', (): number[] => [], 'by its kind')

/** Of those that are bought. */
const bonuses = (role: Role, run: Run) => ({
  prizes: (run.declared.gears ?? []).flatMap(({ id, bonus }) =>
    bonus && taken(role, run)[id] ? { key: id, prize: bonus } : [],
  ),
  taken: claimed(role, run),
})

function dataOf(role: Role, run: Run) {
  const gears = (run.declared.gears ?? []).map(gear => {
    const rechargeNum = taken(role, run)[gear.id] ?? 0
    const isPaid = !gear.bonus || claimed(role, run).includes(gear.id)
    const isReceive = rechargeNum >= (gear.times ?? 1) && isPaid
    return [gear.id, { rechargeNum, isReceive }] as const
  })
  return { activityID: run.id, _data: { gears: mapOf(gears), deadline: run.end } }
}

const tellGears = (role: Role, run: Run): void =>
  tell(role, activityrecharge.Activity_GetRechargeData, dataOf(role, run))

function count(role: Role, run: Run, { id }: Gear): void {
  taken(role, run)[id] = (taken(role, run)[id] ?? 0) + 1
  tellGears(role, run)
}

onEvents('RECHARGE', { reached: bonuses })

/** By recharge id. */
const paidGears = new Map(
  allActivities.flatMap(({ id, gears = [] }) =>
    gears.flatMap(gear => (gear.money ? [[gear.id, { id, gear }] as const] : [])),
  ),
)

const messages = answeringIn('RECHARGE', activityrecharge, {
  __cs__p_activity_getrechargedata: (_, role, run) => dataOf(role, run),
  __cs__p_activity_rechargereceiveprize: ({ gearID }, role, run) => {
    const gear = run.declared.gears?.find(({ id }) => id === gearID)
    if (gear?.bonus) return { gearID, ...paid(role, bonuses(role, run), gearID, () => tellGears(role, run)) }
    if (!gear || gear.money) return refused(Refusal.invalid)
    if (leftOf(role, run, gear) < 1) return refused(Refusal.taken)
    if (!buy(role, gear.cost ?? [], gear.prize)) return refused(Refusal.lacking)
    count(role, run, gear)
    return { gearID, rewards: gear.prize }
  },
})

export const feature: Feature = {
  messages,
  deed(role, deed) {
    const paid = deed.name === 'recharged' && paidGears.get(deed.recharge)
    const run = paid && running(role, paid.id)
    if (run) count(role, run, paid.gear)
    // Ordered in time and paid for when it was over: there is no page any more on which its bonus could be claimed.
    else if (paid) mailOwed(role, paid.gear.name, paid.gear.bonus ?? [])
  },
  refusesRecharge(role, row, wanted) {
    const paid = paidGears.get(row.id)
    const run = paid && running(role, paid.id)
    return !!paid && (!run || leftOf(role, run, paid.gear) < wanted)
  },
}
