import { MessageManager } from '@/common/net/MessageManager'
import { PanelSubloadingControl } from '@/common/subloading/PanelSubloadingControl'
import { Dispatcher } from '@/engine/Dispatcher'
import type { WordKey } from '@/globals/words'
import { VOBanPKControl } from '@/modules/game_banPK/vos/VOBanPKControl'
import { hint } from '@/modules/hint/hint'
import { isComing } from '@/modules/panels/replies'
import { match, SendMatch } from '@/modules/protocol/match'
import { single } from '@/utils/single'
import { VOGameMatchControl } from './VOGameMatchControl'
import type { VOMatchRoom } from './VOMatchRoom'

/** The `joinType` of whoever was called, and has typed no number. */
export const BY_INVITATION = 1

/** Asks for matches. Every result goes to the matching screen's control, whether the screen is open or not. */
export class ServiceMatchControl extends Dispatcher<'ROOM_MADE' | 'ROOM_REFUSED' | 'ROOM_LOST'> {
  static readonly getInstance = single(() => new ServiceMatchControl())

  /** What the player reads once the room is closed. */
  private farewell: WordKey | undefined

  requestMatch_fight(fightType: number, params: number[] = [], banPick = 0, arrayGroup = 0): void {
    SendMatch.__cs__p_match_fight({ fightType, params, banPick, arrayGroup })
    VOBanPKControl.getInstance().updateBanPickTableData(fightType, params)
  }

  /** Without ids it makes a room, and "ROOM_MADE" brings its record. */
  requestMatch_duel_fight(
    fightType: number,
    roomID = '',
    longRoomID = '',
    joinType = 0,
    isLive = false,
    params: number[] = [],
  ): void {
    SendMatch.__cs__p_match_duel_fight({ fightType, roomID, longRoomID, joinType, isLive, params })
    this.showWait()
  }

  /** Rooms are also entered from where no panel could show it, such as a line of the chat. */
  private showWait(): void {
    if (!isComing(match.Match_Duel_Fight)) return
    PanelSubloadingControl.getInstance().begin(this)
    MessageManager.getInstance().onceSettled(match.Match_Duel_Fight, this, this.endWait)
  }

  private endWait(): void {
    PanelSubloadingControl.getInstance().end(this)
  }

  request_match_duel_cancel(roomID: string, longRoomID: string): void {
    SendMatch.__cs__p_match_duel_cancel({ roomID, longRoomID })
  }

  /** The host gives their room up, unless it has led to a battle; without a record it is still being made. */
  leaveRoom(room?: VOMatchRoom, farewell?: WordKey): void {
    if (VOGameMatchControl.getInstance().getMatchData()) return
    this.farewell = room && farewell
    this.request_match_duel_cancel(room?.roomID ?? '', room?.longRoomID ?? '')
  }

  /** Only the server knows whether somebody came while the host was away. */
  tellLeft(): void {
    if (this.farewell) hint(this.farewell)
    this.farewell = undefined
  }

  /** The answer to a second one would end the next search. */
  requestMatch_cancel(): void {
    if (!isComing(match.Match_Cancel)) SendMatch.__cs__p_match_cancel({})
  }
}
