import { GameCDControl } from '@/common/cdmgr/GameCDControl'
import type { ViewControl } from '@/common/scene/ViewControl'
import { isOverseas } from '@/globals/PageGlobals'
import { Channel, MOST_WIDTH } from '@/modules/chat/chatKinds'
import type { Speaker } from '@/modules/chat/panel_chat/ChatInput'
import { ChatTimeLimitControl } from '@/modules/chat/vos/ChatTimeLimitControl'
import { VOChatControl } from '@/modules/chat/vos/VOChatControl'
import { LiveControl } from '@/modules/live/LiveControl'
import type { Component } from '@/uikit/Component'
import { limitWidth } from './limitWidth'

export const SEND_CD = 'CD_UNION_CHAT_REFRESH'

/** For a `ChatInput` that writes to the guild. `said`: the line must come into view now. */
export const guildSpeaker = (host: ViewControl<Component>, said?: () => void): Speaker => ({
  maySpeak: () => true,
  say(chatType, text, param) {
    const isLive = Number(LiveControl.getInstance().getIsLiveing())
    if (!VOChatControl.getInstance().requestChat(Channel.guild, chatType, text, param, null, null, isLive))
      return false
    GameCDControl.getInstance().update(SEND_CD, ChatTimeLimitControl.getInstance().intervalOf(Channel.guild))
    said?.()
    host.redraw()
    return true
  },
  typed(field) {
    if (isOverseas()) limitWidth(field, MOST_WIDTH)
  },
})
