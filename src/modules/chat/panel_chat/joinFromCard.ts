import { joinSharedRoom } from '@/modules/gameMatch/panel_room/invitations'
import { chatHooks } from '../chatHooks'
import { carriesNumbers } from '../sharedRooms'
import type { VOChatItem } from '../vos/VOChatItem'

export function joinFromCard(line: VOChatItem): void {
  const { fightType, chatContent, data } = line
  const ownWay = chatHooks.joinRoom[fightType]
  const extra = carriesNumbers(fightType) ? `${data.chatParam},${data.chatParam2}` : data.extend
  if (ownWay) ownWay(line)
  else joinSharedRoom({ fightType, longRoomID: chatContent, extra })
}
