import { type Drop, ItemId } from '@/modules/item_datas/itemKinds'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { Refusal } from '@/modules/protocol/Refusal'
import { role as roleMessages } from '@/modules/protocol/role'
import { PatrolCommonPrizeTableData, PatrolScorePrizeTableData } from '@/staticdata/minigames'
import { GOLD_GROWS_EVERY } from '../../content/growingGold'
import { PATROL_ROUND, PATROL_VIP, patrolBoxes } from '../../content/patrol'
import { item } from '../../content/rows'
import { settings } from '../../content/settings'
import { answering, DONE } from '../answering'
import { attribute } from '../attributes'
import { give, take } from '../bag'
import { summed } from '../drops'
import type { Feature } from '../features'
import { kept } from '../kept'
import { type Role, tell } from '../roles'
import { rowOf, rowsOf } from '../tables'
import { now } from '../time'

const PERIOD = settings.patrol_common_last_time.value

/** `rounds` are those that have been paid, ever: so a rare find comes also to whoever collects often. */
const patrol = kept('patrol', () => ({ begin: now(), rounds: 0, scorePrize: 0, isVip: false }))
/** How many rounds the player has been told of. */
const told = new WeakMap<Role, number>()

const roundsWalked = (role: Role): number =>
  Math.floor(Math.min(now() - patrol(role).begin, PERIOD) / PATROL_ROUND)

function findsOf(role: Role): Drop[] {
  const { rounds, isVip } = patrol(role)
  const goldTimes = 1 + Math.floor(attribute(role, Attr.ROLE_ATTR_SCORE) / GOLD_GROWS_EVERY)
  const finds = Array.from({ length: roundsWalked(role) }, (_, at) =>
    rowsOf(PatrolCommonPrizeTableData).flatMap(row => ((rounds + at + 1) % row.prizeNum ? [] : row.prizes)),
  ).flat()
  const grown = finds.map(find =>
    find.dropID === ItemId.gold ? { ...find, dropNum: goldTimes * find.dropNum } : find,
  )
  return summed(isVip ? [...grown, ...grown] : grown)
}

function recordOf(role: Role) {
  const { begin, scorePrize, isVip } = patrol(role)
  told.set(role, roundsWalked(role))
  return {
    patrolData: {
      patrolCommonBeginTime: begin,
      patrolCommonLastTime: PERIOD,
      patrolScorePrizeID: scorePrize,
      patrolVip: isVip,
      patrolCommonPrize: findsOf(role),
    },
  }
}

const tellPatrol = (role: Role): void => tell(role, roleMessages.Role_SynPatrolData, recordOf(role))

const messages = answering(roleMessages, {
  __cs__p_role_patrolcommonreceiveprize(_, { role }) {
    const state = patrol(role)
    const [prizes, rounds] = [findsOf(role), roundsWalked(role)]
    if (!prizes.length) return { errorcode: 2 }
    // The round under way goes on, unless the patrol had come to its end.
    state.begin = now() - state.begin < PERIOD ? state.begin + rounds * PATROL_ROUND : now()
    state.rounds += rounds
    give(role, prizes)
    tellPatrol(role)
    return { ...DONE, prizes }
  },
  __cs__p_role_patrolscorereceiveprize(_, { role }) {
    const next = rowOf(PatrolScorePrizeTableData, patrol(role).scorePrize)?.nextID ?? 0
    const target = rowOf(PatrolScorePrizeTableData, next) ?? rowsOf(PatrolScorePrizeTableData)[0]
    if (!take(role, target.cost)) return { errorcode: Refusal.lacking }
    patrol(role).scorePrize = target.id
    give(role, target.prizes)
    tellPatrol(role)
    return { ...DONE, prizes: target.prizes }
  },
})

export const feature: Feature = {
  messages,
  roleData: recordOf,
  heartbeat(role) {
    if (told.get(role) !== roundsWalked(role)) tellPatrol(role)
  },
  deed(role, deed) {
    if (deed.name !== 'recharged' || deed.recharge !== PATROL_VIP) return
    patrol(role).isVip = true
    tellPatrol(role)
  },
  veteran(role) {
    patrol(role).begin -= PERIOD / 4
    give(
      role,
      patrolBoxes.map(({ id }, at) => item(id, [12, 4, 1][at])),
    )
  },
  refusesRecharge: (role, { id }, count) => id === PATROL_VIP && (count > 1 || patrol(role).isVip),
}
