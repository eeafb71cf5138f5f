import { UI_ViewJoinRoom } from '@/guicode/viewuicode/game_match'
import { hint } from '@/modules/hint/hint'
import { match } from '@/modules/protocol/match'
import { single } from '@/utils/single'
import { codeOf } from '@/utils/typed'
import { matchScenes } from '../scenes'
import { ServiceMatchControl } from '../vos/ServiceMatchControl'
import { RoomPanel } from './RoomPanel'
import { joinWarned } from './roomHooks'

const LONGEST_NUMBER = 8

/** Joins a room by its number. It stays open until the battle begins. */
export class JoinRoomControl extends RoomPanel<UI_ViewJoinRoom> {
  static readonly getInstance = single(() => new JoinRoomControl(UI_ViewJoinRoom, matchScenes.joinRoom))

  override initOnceWhenOnShow(): void {
    this.view.m_btn_join.onClick(this, this.join)
  }

  override updateOnShow(): void {
    super.updateOnShow()
    this.view.m_txt_roomID.text = ''
  }

  private join(): void {
    const roomID = codeOf(this.view.m_txt_roomID.text)
    if (!roomID) hint('room_match_roomID_null')
    else if (roomID.length > LONGEST_NUMBER) hint('room_match_roomID_max')
    else {
      const { fightType } = this.kind
      const params = this.mode?.joinParams?.() ?? []
      joinWarned(fightType, params, () => {
        ServiceMatchControl.getInstance().requestMatch_duel_fight(fightType, roomID, '', 0, false, params)
        this.lockUntil(match.Match_Duel_Fight)
      })
    }
  }
}
