import { taskFundOf } from '@/modules/activity_groupfund/taskFunds'
import { role as roleMessages } from '@/modules/protocol/role'
import { taskFunds } from '../../content/events/funds'
import { answering } from '../answering'
import { running } from '../events/runs'
import type { Feature } from '../features'
import { type Role, tell } from '../roles'
import { purchasesOf } from '../till'
import { mapOf } from '../wire'

// The tasks of a fund count for everybody, and pay those who have bought it.

const funds = taskFunds.map(({ id, clientType, param1 = 0 }) => ({
  id,
  key: taskFundOf(clientType).key,
  rechargeID: param1,
}))

const isBought = (role: Role, { rechargeID }: (typeof funds)[number]): boolean =>
  purchasesOf(role, rechargeID).total > 0

const tellFunds = (role: Role): void =>
  tell(role, roleMessages.Role_SynGrowthFundData, {
    datas: mapOf(funds.map(fund => [fund.key, { isOpen: isBought(role, fund) }])),
  })

const messages = answering(roleMessages, {
  __cs__p_role_getgrowthfunddata(_, { role }) {
    tellFunds(role)
    return {}
  },
})

export const feature: Feature = {
  messages,
  deed(role, deed) {
    if (deed.name === 'recharged' && funds.some(({ rechargeID }) => rechargeID === deed.recharge))
      tellFunds(role)
  },
  withholdsPrize: (role, { takeConGrowthFundID }) =>
    funds.some(fund => fund.key === takeConGrowthFundID && !isBought(role, fund)),
  refusesRecharge: (role, row) =>
    funds.some(({ id, rechargeID }) => rechargeID === row.id && !running(role, id)),
}
