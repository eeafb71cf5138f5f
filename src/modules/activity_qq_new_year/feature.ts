/*
 * Connects the red packet event to the event list, the home page button, the prize display and the
 * server's replies. One store serves both client types, and its CASH_CHANGE tells the event list
 * to look again. The panels are imported when first needed, so plugging in does not load them.
 */
import { onDemand } from '@/common/subloading/onDemand'
import { addEvent, eventNews, openEvent } from '@/modules/activitys/events'
import { withRewardPopUp } from '@/modules/gameItems/showRewards'
import { AreaButtonsControl } from '@/modules/homepage/areabtn/AreaButtonsControl'
import { EntranceId } from '@/modules/homepage/areabtn/EntranceId'
import { confirmed } from '@/modules/panels/replies'
import { RecieveActivity } from '@/modules/protocol/activity'
import { taskHooks } from '@/modules/task/taskHooks'
import { canShowOff } from './showOff'
import { CASH_EVENTS, isCashHost, VoQQNewYearControl } from './VoQQNewYearControl'

const withPacket = onDemand(() => import('./panel_get_red_packet/GetRedPacketControl'))
const withWithdrawal = onDemand(() => import('./panel_withdraw/WithdrawMoneyControl'))

export function plugIn(): void {
  const store = VoQQNewYearControl.getInstance()
  for (const clientType of CASH_EVENTS)
    addEvent(clientType, {
      page: async () => (await import('./panel_exhibition/QQNewYearAlertControl')).QQNewYearAlertControl,
      sync: activity => store.requestQQNewYearCashInfo(activity),
      wanted: isCashHost,
      changes: [[store, 'CASH_CHANGE']],
    })
  // The button opens whichever of the two events the store finds first, and is wanted only while
  // there is one.
  AreaButtonsControl.getInstance().add(EntranceId.newYearCash, {
    open: () => openEvent(store.activity?.clientType ?? 0),
    wanted: () => !!store.activity,
    redPoint: () => store.checkRedPoint(),
    changes: [[eventNews, 'EVENT_NEWS']],
  })
  // Only the first drop is looked at. If it is the event's money, its count is the sum in
  // hundredths, so 250 opens the packet with "2.50"; other prizes get false and are not handled
  // here.
  taskHooks.showsPrize.push(([{ dropID, dropNum }]) => {
    if (dropID !== store.moneyID) return false
    withPacket(({ GetRedPacketControl }) => GetRedPacketControl.getInstance().openScene(dropNum))
    return true
  })
  RecieveActivity.handle({
    __sc__p_activity_syncqqnewyearcashinfo: info => store.receiveCashInfo(info),
    __sc__p_activity_qqnewyearcashout: confirmed(({ rewards }) => {
      // The sum comes from the first withdrawal in the stored info, not from this reply, and is 0
      // where there is none.
      const amount = store.role.newYearCashInfo?.cashOutData.data[0]?.amt ?? 0
      const tell = (): void =>
        withWithdrawal(({ WithdrawMoneyControl }) => WithdrawMoneyControl.getInstance().openScene(amount))
      withRewardPopUp(popUp =>
        popUp.openCompensateRewardForT_Reward(rewards, 0, true, canShowOff() ? tell : undefined),
      )
    }),
  })
}
