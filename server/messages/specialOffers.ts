import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { login } from '@/modules/protocol/login'
import { mall } from '@/modules/protocol/mall'
import { Refusal } from '@/modules/protocol/Refusal'
import { CardType } from '@/modules/task/new_monthcard/cards'
import { RandRechargeGroupTableData, RandRechargeTableData } from '@/staticdata/funds'
import { OFFER_GROUP } from '../../content/mall'
import { answering, DONE } from '../answering'
import { attribute } from '../attributes'
import { dice } from '../dice'
import type { Feature } from '../features'
import { keptDaily, owesNothing } from '../kept'
import { privilegesOf } from '../monthCards'
import { type Role, tell } from '../roles'
import { rowOf, rowsOf } from '../tables'
import { dayOf, now, startOf } from '../time'
import { numberMapOf } from '../wire'

// The day's packs for money.

const NO_REFRESH_LEFT = 4

const group = () => rowOf(RandRechargeGroupTableData, OFFER_GROUP)!
const offers = () => rowsOf(RandRechargeTableData).filter(row => row.group === OFFER_GROUP)

/** `bought` holds the offers on show, by their recharge ids. */
const today = keptDaily(
  'specialOffers',
  role => ({ bought: drawn(role, {}), refreshes: 0, readyAt: 0 }),
  owesNothing,
)

const messages = answering(mall, {
  __cs__p_role_getrandrecharge(_, { role }) {
    tellOffers(role)
    return { groupID: OFFER_GROUP }
  },
  __cs__p_role_randrechargerefresh(_, { role }) {
    const state = today(role)
    const most =
      group().dayHandRefreshNum + (privilegesOf(role, CardType.luxury)?.randRechargeAddRefreshNum ?? 0)
    if (state.refreshes >= most) return { errorcode: NO_REFRESH_LEFT }
    if (now() < state.readyAt) return { errorcode: Refusal.notReached }
    state.refreshes++
    state.readyAt = now() + group().handRefreshCD
    state.bought = drawn(role, state.bought)
    tellOffers(role)
    return DONE
  },
})

export const feature: Feature = {
  messages,
  welcome: tellOffers,
  newDay: tellOffers,
  deed(role, deed) {
    if (deed.name !== 'recharged' || !(deed.recharge in today(role).bought)) return
    today(role).bought[deed.recharge]++
    tellOffers(role)
  },
  refusesRecharge(role, { id }, count) {
    const offer = offers().find(row => row.id === id)
    return !!offer && !(id in today(role).bought && today(role).bought[id] + count <= offer.buyNum)
  },
}

/** Others than those on show. */
function drawn(role: Role, shown: Record<number, number>): Record<number, number> {
  const score = attribute(role, Attr.ROLE_ATTR_MAX_SCORE)
  const fitting = offers().filter(
    row => !(row.id in shown) && score >= row.minScore && (!row.maxScore || score <= row.maxScore),
  )
  return Object.fromEntries(dice.someOf(fitting, group().refreshNum).map(({ id }) => [id, 0]))
}

function tellOffers(role: Role): void {
  const { bought, refreshes, readyAt } = today(role)
  tell(role, login.Role_SynRandRechargeData, {
    groupID: OFFER_GROUP,
    groupData: {
      groupID: OFFER_GROUP,
      nextRefreshCDTime: startOf(dayOf() + 1) - now(),
      dayHandRefreshNum: refreshes,
      nextHandRefreshCD: Math.max(0, readyAt - now()),
      units: numberMapOf(bought, buyNum => ({ buyNum })),
    },
  })
}
