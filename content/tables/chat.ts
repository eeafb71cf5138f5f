import { Channel } from '../../src/modules/chat/chatKinds'
import { ItemClientChatBubble } from '../../src/staticdata/fashion'
import {
  ChatChannelTypeTableData,
  ChatCheatTableData,
  ChatCheatTimeTableData,
} from '../../src/staticdata/player'
import { bubbles, channelIcon, subChannels } from '../chat'
import { rows } from '../rows'

/** Only the first takes words: the others list rooms. */
export const channels = rows(
  ChatChannelTypeTableData,
  Object.entries(subChannels).map(([name, { id, fightType }]) => ({
    id,
    channel: Channel.world,
    fightType: [...fightType],
    iconUrl: channelIcon(id),
    desc: `chat_channel_${name as keyof typeof subChannels}` as const,
    hideSend: fightType.length > 0,
  })),
)

/** Short words are much alike: with fewer, a lively talk would pass for a flood, and its lines would reach nobody. */
export const repeatLimits = rows(ChatCheatTableData, [{ id: 1, level: 1, maxRepeatTimes: 15 }])

export const stops = rows(ChatCheatTimeTableData, [
  { count: 1, time: 60 },
  { count: 2, time: 300 },
  { count: 3, time: 1800 },
])

export const bubbleLooks = rows(
  ItemClientChatBubble,
  bubbles.map(({ id }, controller) => ({ id, controller })),
)
