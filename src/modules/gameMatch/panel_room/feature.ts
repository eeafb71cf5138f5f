import { MessageManager } from '@/common/net/MessageManager'
import type { WordKey } from '@/globals/words'
import { isRefused } from '@/modules/panels/replies'
import { MatchRefusal, RecieveMatch } from '@/modules/protocol/match'
import { reportmsg, SendReportMsg } from '@/modules/protocol/reportmsg'
import { game } from '@/modules/utils/game'
import { go } from '@/modules/utils/go'
import { ServiceMatchControl } from '../vos/ServiceMatchControl'
import { VOMatchRoom } from '../vos/VOMatchRoom'
import { invitationOfPage, joinSharedRoom, readLinkOfPage } from './invitations'
import { roomHooks } from './roomHooks'

const REFUSALS: Record<number, WordKey> = {
  [MatchRefusal.fightNotOver]: 'refusal_busy',
  [MatchRefusal.noMatch]: 'room_refused_match',
  [MatchRefusal.noRoom]: 'room_refused_none',
  [MatchRefusal.ownRoom]: 'room_refused_own',
  [MatchRefusal.otherMode]: 'room_refused_mode',
}

/**
 * Whoever comes by a link may be at home before the server has answered all that stores ask at the login; an event would
 * then seem closed. The server answers in order. So one more question is asked, and its reply comes after all of them.
 */
function onceAnswered(then: () => void): void {
  MessageManager.getInstance().settled.once(String(reportmsg.Role_ReportData.id), onceAnswered, then)
  SendReportMsg.__cs__p_role_reportdata({})
}

export function plugIn(): void {
  const service = ServiceMatchControl.getInstance()
  readLinkOfPage()
  go.sharedRoom = () => {
    const isGuided = game.guide.forced && !game.guide.allDone
    const invitation = invitationOfPage()
    if (!isGuided) onceAnswered(() => joinSharedRoom(invitation))
  }

  RecieveMatch.handle({
    __sc__p_match_duel_fight(reply) {
      if (isRefused(reply, { ...REFUSALS, ...roomHooks.modes[reply.fightType]?.refusals }))
        service.event('ROOM_REFUSED')
      else if (reply.roomID) {
        const room = new VOMatchRoom()
        room.updateData(reply.fightType, reply.roomID, reply.longRoomID, reply.team)
        service.event('ROOM_MADE', room)
      }
    },
    // A player who is too late gets their match.
    __sc__p_match_duel_cancel({ errorcode }) {
      if (!errorcode) service.tellLeft()
    },
    // The room's helper was to come, but the battle may no longer begin.
    __sc__p_match_fight({ errorcode }) {
      if (errorcode) service.event('ROOM_LOST')
    },
  })
}
