import { onDemand } from '@/common/subloading/onDemand'
import { hasFree } from '@/modules/activitys/gears'
import { tellOfWaiting } from '@/modules/activitys/kit/offerMore'
import { waitsInTasks } from '@/modules/activitys/tasks'
import { VOActivityControl } from '@/modules/activitys/vos/VOActivityControl'
import type { VOActivityInfo } from '@/modules/activitys/vos/VOActivityInfo'
import { hint } from '@/modules/hint/hint'
import { leadToPrize } from '@/modules/item_datas/unclaimed'
import { VODropItemControl } from '@/modules/item_datas/VODropItemControl'
import { FunctionId } from '@/modules/newopenfunction/FunctionId'
import { NewOpenFunctionControl } from '@/modules/newopenfunction/NewOpenFunctionControl'
import { leadToMode } from '@/modules/playassemble/leadToMode'
import { holds } from '@/modules/utils/owned'
import { duelScenes } from './scenes'
import { duelRowOf, VoDuelMatchControl } from './vos/VoDuelMatchControl'

const withPage = onDemand(() => import('./DuelMatchMainControl'))
const store = VoDuelMatchControl.getInstance

/** Whether a search or a room may begin. If not, the player is told why, and led to where it can be mended. */
export function checkCanMatch(activityID: number): boolean {
  const activity = VOActivityControl.getInstance().getVOActivityInfo(activityID)
  if (!activity?.m_bBegin || !store().has(activityID)) hint('refusal_closed')
  else if (!NewOpenFunctionControl.getInstance().checkIsOpenAndShowMsg(FunctionId.duelMatch)) return false
  else if (store().checkCurrentTimeInfo(activity).state !== 'battle') hint('duel_match_over')
  else if (store().getServerData(activityID).isEnter) return checkTicket(activity)
  else {
    hint('duel_match_no_team')
    leadToMode(activity, duelScenes.main)
  }
  return false
}

function checkTicket(activity: VOActivityInfo): boolean {
  const [ticket] = duelRowOf(activity.m_atyID).cost
  if (holds(ticket)) return true
  if (waitsInTasks(activity.m_atyID, ticket.dropID) || hasFree(store().gearsOnSale(activity)))
    tellOfWaiting(ticket)
  else if (leadToPrize(ticket.dropID, ticket.dropNum)) return false
  else hint('utils_notEnough', VODropItemControl.getInstance().getVoItemByDropItem(ticket)?.getName() ?? '')
  withPage(({ DuelMatchMainControl }) => {
    DuelMatchMainControl.getInstance().offerTickets()
    leadToMode(activity, duelScenes.main)
  })
  return false
}
