/*
 * Opens the chat panel, either on a part of the public channel or on a conversation with one
 * partner. The panel's module is imported on demand, so callers here don't wait for it: a return
 * value speaks only of the checks made before. Private chats first pass a chain of refusals, and
 * the shared store must list the conversation before the panel is asked to select it.
 */
import { onDemand } from '@/common/subloading/onDemand'
import { PageGlobals } from '@/globals/PageGlobals'
import { hint } from '@/modules/hint/hint'
import { MeControl } from '@/modules/me_data/MeControl'
import { FunctionId } from '@/modules/newopenfunction/FunctionId'
import { NewOpenFunctionControl } from '@/modules/newopenfunction/NewOpenFunctionControl'
import { setting, settingText } from '@/modules/utils/setting'
import { VOChatControl } from './vos/VOChatControl'
import type { Partner } from './vos/VOChatPrivateChatSimData'

const withPanel = onDemand(() => import('./panel_chat/ChatControl'))

/** So many trophies it takes to write. */
export const trophiesToChat = (): number =>
  Number(
    settingText(
      PageGlobals.isQQGame()
        ? 'chat_send_txt_and_expression_private_QQ'
        : 'chat_send_txt_and_expression_private',
    ),
  )

/**
 * Strictly fewer: with a threshold of 500, a score of 499 lacks trophies and 500 doesn't.
 */
export const lacksTrophiesToChat = (): boolean => MeControl.getInstance().voRole.score < trophiesToChat()

export function openChat(childChannel?: number): void {
  if (NewOpenFunctionControl.getInstance().checkIsOpenAndShowMsg(FunctionId.chat))
    withPanel(({ ChatControl }) => ChatControl.getInstance().triggerOpenPanel(undefined, childChannel))
}

/** Whether a conversation with the partner is listed now. If not, the player is told why. */
export function preparePrivateChat(partner: Partner): boolean {
  const store = VOChatControl.getInstance()
  const isFull = store.conversations.length > setting('chat_private_role_num')
  // Only the first reason that applies is hinted. A full list stops new partners alone; one who
  // already has a conversation goes on to the later checks.
  if (PageGlobals.isShieldShareAndChat()) hint('txt_share_chat_shield')
  else if (isFull && !store.conversationWith(partner.roleID)) hint('chat_private_list_max')
  else if (lacksTrophiesToChat()) hint('chat_limit_cup_count', trophiesToChat())
  else if (MeControl.getInstance().isMe(partner.roleID)) hint('friend_ privatechat_oneself')
  else return !!store.beginConversation(partner)
  return false
}

export function openPrivateChat(partner: Partner): boolean {
  // The panel looks the partner up among the listed conversations, so a refused one must not get
  // that far.
  if (!preparePrivateChat(partner)) return false
  withPanel(({ ChatControl }) => ChatControl.getInstance().triggerOpenPanel(partner.roleID))
  return true
}
