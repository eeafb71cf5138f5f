import { SceneControl } from '@/common/scene/SceneControl'
import { onDemand } from '@/common/subloading/onDemand'
import { ownedOf } from '@/modules/activitys/kit/showCost'
import { VOActivityControl } from '@/modules/activitys/vos/VOActivityControl'
import type { VOActivityInfo } from '@/modules/activitys/vos/VOActivityInfo'
import { chatScenes } from '@/modules/chat/scenes'
import { hint } from '@/modules/hint/hint'
import { VODropItemControl } from '@/modules/item_datas/VODropItemControl'
import { NewOpenFunctionControl } from '@/modules/newopenfunction/NewOpenFunctionControl'
import { VOPlayAssemble } from '@/modules/playassemble/VOPlayAssemble'
import { DUEL_FUNCTION } from './duelRules'
import { duelScenes } from './scenes'
import { duelRowOf, VoDuelMatchControl } from './vos/VoDuelMatchControl'

const withPage = onDemand(() => import('./DuelMatchMainControl'))
const store = VoDuelMatchControl.getInstance

/** Whether a search or a room may begin. If not, the player is told why, and led to where it can be mended. */
export function checkCanMatch(activityID: number): boolean {
  const activity = VOActivityControl.getInstance().getVOActivityInfo(activityID)
  if (!activity?.m_bBegin || !store().has(activityID)) hint('refusal_closed')
  else if (!NewOpenFunctionControl.getInstance().checkIsOpenAndShowMsg(DUEL_FUNCTION)) return false
  else if (store().checkCurrentTimeInfo(activity).state !== 'battle') hint('duel_match_over')
  else if (store().getServerData(activityID).isEnter) return checkTicket(activity)
  else {
    hint('duel_match_no_team')
    leadToPage(activity)
  }
  return false
}

function checkTicket(activity: VOActivityInfo): boolean {
  const [ticket] = duelRowOf(activity.m_atyID).cost
  if (ownedOf(ticket) >= ticket.dropNum) return true
  hint('utils_notEnough', VODropItemControl.getInstance().getVoItemByDropItem(ticket)?.getName() ?? '')
  withPage(({ DuelMatchMainControl }) => {
    DuelMatchMainControl.getInstance().offerTickets()
    leadToPage(activity)
  })
  return false
}

function leadToPage(activity: VOActivityInfo): void {
  const scenes = SceneControl.getInstance()
  scenes.popSceneByID(chatScenes.main.id)
  if (!scenes.scenes().some(({ sceneId }) => sceneId === duelScenes.main.id))
    VOPlayAssemble.getInstance().leadInto(activity)
}
