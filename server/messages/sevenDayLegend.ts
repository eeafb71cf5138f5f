import { Refusal } from '@/modules/protocol/Refusal'
import { role as roleMessages } from '@/modules/protocol/role'
import { SevenDayLegendTableData } from '@/staticdata/funds'
import { SEVEN_DAYS } from '../../content/events/legendOffers'
import { item } from '../../content/rows'
import { answering } from '../answering'
import { give } from '../bag'
import { dice } from '../dice'
import { roll } from '../drops'
import { refused } from '../events/runs'
import { selling } from '../events/selling'
import type { Feature } from '../features'
import { kept } from '../kept'
import { isHeroOf, isUnlocked } from '../legends'
import { marked, paid } from '../prizes'
import { type Role, tell } from '../roles'
import { rowOf, rowsOf } from '../tables'
import { dayOf, now } from '../time'

// One purchase a day, each with a prize by chance. Enough of them earn the chosen hero; the next turn begins a day later.

const FRESH = { buyCount: 0, selectedItem: 0, received: false }

const legend = kept('seven-day legend', () => ({ turn: 1, lastBuyTime: 0, totalbuyCount: 0, ...FRESH }))

const turnOf = (role: Role) => rowOf(SevenDayLegendTableData, legend(role).turn)!

const tellData = (role: Role): void =>
  tell(role, roleMessages.Role_SevenDayLegendSync, { sevenDayLegend: legend(role) })

const messages = answering(roleMessages, {
  __cs__p_role_sevendaylegendsync: (_, { role }) => ({ sevenDayLegend: legend(role) }),
  __cs__p_role_sevendaylegendselectprize({ selectedItem: id }, { role }) {
    const { choosePool, exclude, itemQuality } = turnOf(role)
    const isOffered =
      choosePool.some(({ dropID }) => dropID === id) || (isHeroOf(itemQuality, id) && !exclude.includes(id))
    if (!isOffered) return refused(Refusal.invalid)
    if (!isUnlocked(role, id)) return refused(Refusal.locked)
    if (legend(role).received) return refused(Refusal.taken)
    legend(role).selectedItem = id
    tellData(role)
    return {}
  },
  __cs__p_role_sevendaylegendgetprize(_, { role }) {
    const state = legend(role)
    const isEarned = state.buyCount >= turnOf(role).guaranteedTimes
    const prizes = isEarned ? [{ key: 1, prize: [item(state.selectedItem)] }] : []
    return paid(role, { prizes, taken: marked(state, 'received') }, 1, () => tellData(role))
  },
})

export const feature: Feature = {
  messages,
  newDay(role) {
    const state = legend(role)
    if (state.received)
      Object.assign(state, FRESH, { turn: (state.turn % rowsOf(SevenDayLegendTableData).length) + 1 })
  },
  ...selling({
    offers: () =>
      rowsOf(SevenDayLegendTableData).flatMap(({ id: turn, rechargeIds, dropIds }) =>
        rechargeIds.map((rechargeID, at) => ({
          activityID: SEVEN_DAYS,
          turn,
          rechargeID,
          dropID: dropIds[at],
        })),
      ),
    isOnSale(role, _, offer) {
      const { turn, selectedItem, buyCount, lastBuyTime } = legend(role)
      return (
        turn === offer.turn &&
        !!selectedItem &&
        buyCount < turnOf(role).guaranteedTimes &&
        dayOf(lastBuyTime) < dayOf()
      )
    },
    bought(role, _, { dropID }) {
      const state = legend(role)
      const { companionDropId, companionDropWeight: percent } = turnOf(role)
      const prize = [...roll(dropID), ...(dice.between(1, 100) <= percent ? roll(companionDropId) : [])]
      state.buyCount++
      state.totalbuyCount++
      state.lastBuyTime = now()
      give(role, prize)
      tellData(role)
      tell(role, roleMessages.Role_SevenDayLegendGetRechargePrize, { prize })
    },
  }),
}
