import { RoomState } from '@/modules/game_banPK/roomStates'
import { banpk } from '@/modules/protocol/banpk'
import { Refusal } from '@/modules/protocol/Refusal'
import { answering, DONE } from '../answering'
import type { Feature } from '../features'
import { banPickRoomOf } from '../leagues/BanPickRoom'

const outcome = (isDone: boolean | undefined) => (isDone ? DONE : { errorcode: Refusal.notAllowed })

const messages = answering(banpk, {
  __cs__p_banpick_client_syncdata: (_, { role }) =>
    banPickRoomOf(role)?.stateFor(role) ?? { roomState: RoomState.ended },
  __cs__p_banpick_client_reconnect: (_, { role }) =>
    banPickRoomOf(role)?.meetingOf(role) ?? { errorcode: Refusal.closed },
  __cs__p_banpick_client_ban_hero: ({ heroid }, { role }) => outcome(banPickRoomOf(role)?.ban(role, heroid)),
  __cs__p_banpick_client_pick_hero: ({ selectHeroID }, { role }) =>
    outcome(banPickRoomOf(role)?.pick(role, selectHeroID)),
})

export const feature: Feature = {
  messages,
  roleData: role => ({ bCheckBanPickRoom: !!banPickRoomOf(role) }),
}
