import { openRoomMenu } from '@/modules/gameMatch/panel_room/roomWays'
import { NewOpenFunctionControl } from '@/modules/newopenfunction/NewOpenFunctionControl'

const FRIEND_ROOMS = 1001

export function inviteFriend(showType: number): void {
  if (NewOpenFunctionControl.getInstance().checkIsOpenAndShowMsg(FRIEND_ROOMS)) openRoomMenu(showType)
}
