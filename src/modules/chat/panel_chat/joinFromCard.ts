import { joinSharedRoom } from '@/modules/gameMatch/panel_room/invitations'
import { carriesNumbers } from '../sharedRooms'
import type { VOChatItem } from '../vos/VOChatItem'

export function joinFromCard({ fightType, chatContent, data }: VOChatItem): void {
  const extra = carriesNumbers(fightType) ? `${data.chatParam},${data.chatParam2}` : data.extend
  joinSharedRoom({ fightType, longRoomID: chatContent, extra })
}
