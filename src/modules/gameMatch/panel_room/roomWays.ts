import { onDemand } from '@/common/subloading/onDemand'
import { NewOpenFunctionControl } from '@/modules/newopenfunction/NewOpenFunctionControl'

const FRIEND_BATTLES = 1001

const withMenu = onDemand(() => import('./RoomMainControl'))
const withCreate = onDemand(() => import('./CreateRoomControl'))

/** If it is too early for that, the player is told so. */
export const mayPlayWithFriends = (): boolean =>
  NewOpenFunctionControl.getInstance().checkIsOpenAndShowMsg(FRIEND_BATTLES)

/** Make a room, or join one. The show type is one of `TypeMatching`. */
export const openRoomMenu = (showType: number, speedMode = 0): void =>
  withMenu(({ RoomMainControl }) => RoomMainControl.getInstance().showScene(showType, speedMode))

export const openCreateRoom = (showType: number): void =>
  withCreate(({ CreateRoomControl }) => CreateRoomControl.getInstance().showScene(showType))
