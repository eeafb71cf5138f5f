import { MatchRefusal, match } from '@/modules/protocol/match'
import { role as roleMessages } from '@/modules/protocol/role'
import { answering, DONE } from '../answering'
import type { Feature } from '../features'
import { leadBack } from '../matches/comeBack'
import { openMatchOf, type Wish } from '../matches/Match'
import { addMode, type Mode, modeOf, modes } from '../matches/Mode'
import { enqueue, leaveQueue } from '../matches/queue'
import { callLike, closeRoom, findRoom, openRoom, recordOf, refusalAtDoor, roomOf } from '../matches/rooms'
import { refusalOf, startMatch } from '../matches/start'
import { tallies } from '../matches/tallies'
import { type Role, tell } from '../roles'
import { numberMapOf } from '../wire'

const files = import.meta.glob<Mode | Mode[]>(['../modes/*.ts', '!**/*.test.ts'], {
  eager: true,
  import: 'default',
})
for (const mode of Object.values(files).flat()) addMode(mode)

function stopWaiting(role: Role): void {
  leaveQueue(role)
  closeRoom(role)
}

const messages = answering(match, {
  __cs__p_match_fight({ fightType, params, banPick, arrayGroup }, player) {
    const { role } = player
    const wish: Wish = { fightType, params, banPick, arrayGroup }
    const errorcode = refusalOf(role, wish) ?? (modes.get(fightType)?.hasQueue ? 0 : MatchRefusal.noMatch)
    if (errorcode) {
      leadBack(player, errorcode)
      return { errorcode }
    }
    stopWaiting(role)
    player.afterReply(() => enqueue({ role, wish }))
    return DONE
  },

  __cs__p_match_cancel(_, { role }) {
    leaveQueue(role)
    return { errorcode: openMatchOf(role) ? MatchRefusal.alreadyMatched : 0 }
  },

  /** Without an id it opens a room, or joins a call for the same; with one it joins that room. */
  __cs__p_match_duel_fight({ fightType, roomID, longRoomID, isLive, params }, player) {
    const { role } = player
    const isHost = !roomID && !longRoomID
    const room = findRoom(role, { roomID, longRoomID })
    // Two have followed each other's invitation, and the other was quicker: their battle begins.
    if (!isHost && !room && openMatchOf(role)) return { fightType }
    const hosts = room && modeOf(room.host.wish).guestParams?.(room.host.wish, params)
    const asked = { fightType, params: hosts ?? params, banPick: 0, arrayGroup: 0 }
    const entrant = { role, wish: { ...asked, room: isHost ? 'host' : 'guest' } satisfies Wish }
    const refusal = isHost ? refusalOf(role, entrant.wish) : refusalAtDoor(room, entrant)
    const errorcode = refusal ?? (modes.get(fightType)?.hasRooms ? 0 : MatchRefusal.noMatch)
    if (errorcode) {
      // An invitation may also be followed in the middle of a battle.
      if (isHost) leadBack(player, errorcode)
      return { errorcode, fightType }
    }
    stopWaiting(role)
    const joined = room ?? callLike(entrant)
    if (!joined) {
      const opened = openRoom(entrant, isLive)
      const live = { longRoomID: opened.longRoomID, activityID: Number(opened.roomID) }
      if (isLive) player.afterReply(() => tell(role, roleMessages.Role_WXGetLiveCreateRoomActivityID, live))
      return recordOf(opened)
    }
    closeRoom(joined.host.role)
    player.afterReply(() => startMatch([joined.host, entrant]))
    return { fightType }
  },

  __cs__p_match_duel_cancel({ roomID }, { role }) {
    // A panel that closes before its number has come names none.
    if (!roomID || roomOf(role)?.roomID === roomID) closeRoom(role)
    return { errorcode: openMatchOf(role) ? MatchRefusal.alreadyMatched : 0 }
  },
})

export const feature: Feature = {
  messages,
  information: role => ({ fightData: { typeData: numberMapOf(tallies(role)) } }),
  welcome: stopWaiting,
  farewell: stopWaiting,
}
