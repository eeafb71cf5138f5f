import { onDemand } from '@/common/subloading/onDemand'
import { LIKELY } from '@/engine/Loader'
import { FunctionId } from '@/modules/newopenfunction/FunctionId'
import { NewOpenFunctionControl } from '@/modules/newopenfunction/NewOpenFunctionControl'

const withMenu = onDemand(() => import('./RoomMainControl'))
const withCreate = onDemand(() => import('./CreateRoomControl'))

/** If it is too early for that, the player is told so. */
export const mayPlayWithFriends = (): boolean =>
  NewOpenFunctionControl.getInstance().checkIsOpenAndShowMsg(FunctionId.friendBattles)

/** Make a room, or join one. The show type is one of `TypeMatching`. */
export const openRoomMenu = (showType: number, speedMode = 0): void =>
  withMenu(({ RoomMainControl }) => RoomMainControl.getInstance().showScene(showType, speedMode))

/** For what closes as the menu opens: else the page below would flash up between them. */
export const fetchRoomMenu = (): void =>
  withMenu.whenIdle(({ RoomMainControl }) => RoomMainControl.getInstance(), LIKELY)

export const openCreateRoom = (showType: number): void =>
  withCreate(({ CreateRoomControl }) => CreateRoomControl.getInstance().showScene(showType))
