import { VOActivityControl } from '@/modules/activitys/vos/VOActivityControl'
import { VOMythicPlusControl } from '@/modules/game_mythic_plus/vos/VOMythicPlusControl'
import { EntryGroup } from '@/modules/playassemble/entryGroups'
import { Enum_ACTIVITY_TYPE as Kind } from '@/modules/protocol/data/enum/activity'
import { all } from '@/modules/utils/shapes'
import { ChatChannelTypeTableData } from '@/staticdata/player'
import type { ForEach } from '@/utils/ForEach'
import { SubChannel } from './chatKinds'
import { VOChatControl } from './vos/VOChatControl'
import type { VOChatItem } from './vos/VOChatItem'

/** The parts of the public channel that are there only while their mode is. */
const IS_OPEN: ForEach<Omit<typeof SubChannel, 'all'>, (() => boolean) | undefined> = {
  [SubChannel.bounty]: () => !!VOActivityControl.getInstance().running(EntryGroup.bounty),
  [SubChannel.hunting]: () => VOActivityControl.getInstance().isOn(Kind.ACTIVITY_TYPE_HUNTINGMATCH),
  [SubChannel.duel]: () => VOActivityControl.getInstance().isOn(Kind.ACTIVITY_TYPE_DUEL_MATCH),
  [SubChannel.mythicPlus]: () => VOMythicPlusControl.getInstance().checkCanEnter(),
}

const isOpen = (id: number): boolean => IS_OPEN[id]?.() ?? true

export const openChannels = (): ChatChannelTypeTableData[] =>
  all(ChatChannelTypeTableData).filter(({ id }) => isOpen(id))

/** The newest public line that the player could read now. A closed room invites nobody any more. */
export const newestLine = (): VOChatItem | undefined =>
  VOChatControl.getInstance()
    .getChatList()
    .findLast(({ childChannel, fightRoomState }) => !fightRoomState && isOpen(childChannel))
