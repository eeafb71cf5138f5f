import { addEvent, addSharedEntrance } from '@/modules/activitys/events'
import { taskPrizes } from '@/modules/activitys/tasks'
import { EntranceId } from '@/modules/homepage/areabtn/EntranceId'
import { confirmed, rewarded } from '@/modules/panels/replies'
import { RecieveActivity, SendActivity } from '@/modules/protocol/activity'
import { RecieveRole, SendRole } from '@/modules/protocol/role'
import { taskHooks } from '@/modules/task/taskHooks'
import { TASK_FUNDS } from './taskFunds'
import { VoActivityFundGroup } from './vos/VoActivityFundGroup'
import { fundTypes, VoActivityMultipleFundsControl } from './vos/VoActivityMultipleFundsControl'

export function plugIn(): void {
  plugInTaskFunds()
  plugInLadders()
}

function plugInTaskFunds(): void {
  const store = VoActivityFundGroup.getInstance()
  for (const clientType of Object.keys(TASK_FUNDS).map(Number))
    addEvent(clientType, {
      page: async () => (await import('./GroupFundControl')).GroupFundControl,
      sync: () => SendRole.__cs__p_role_getgrowthfunddata({}),
      wanted: () => store.refreshActivityGroupFundBtn(clientType),
      prizes: ({ m_atyID }) => taskPrizes(m_atyID),
      isForMoney: true,
      isBought: () => store.isBought(clientType),
      changes: [[store, 'FUND_CHANGE']],
    })
  taskHooks.withholds.push(({ tableData }) =>
    Object.entries(TASK_FUNDS).some(
      ([clientType, { showType }]) => showType === tableData.showType && !store.isBought(Number(clientType)),
    ),
  )
  RecieveRole.handle({
    __sc__p_role_getgrowthfunddata: confirmed(),
    __sc__p_role_syngrowthfunddata: told => store.syneResponseGroupFundData(told),
  })
}

function plugInLadders(): void {
  const store = VoActivityMultipleFundsControl.getInstance()
  for (const clientType of fundTypes())
    addEvent(clientType, {
      page: async () =>
        (await import('./panel_activity_multiple_funds/ActivityMultipleFundsMainControl'))
          .ActivityMultipleFundsMainControl,
      sync: ({ m_atyID: activityID }) => SendActivity.__cs__p_activity_newgrowthfund_syncdata({ activityID }),
      wanted: ({ m_atyID }) => store.isOpen(m_atyID),
      prizes: ({ m_atyID }) => store.duePrizes(m_atyID),
      isForMoney: true,
      isBought: ({ m_atyID }) => store.fundOf(m_atyID)?.m_isRecharge,
    })
  addSharedEntrance(EntranceId.growthFund, fundTypes())
  RecieveActivity.handle({
    __sc__p_activity_newgrowthfund_syncdata: reply => store.take(reply),
    __sc__p_activity_newgrowthfund_receiveprize: rewarded(),
  })
}
