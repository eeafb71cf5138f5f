import { browser } from '@/engine/browser'
import { isOverseas, PageGlobals } from '@/globals/PageGlobals'
import { word } from '@/globals/word'
import type { WordKey } from '@/globals/words'
import { UI_ViewCreateRoom } from '@/guicode/viewuicode/game_match'
import { canShareToChat, shareRoom } from '@/modules/chat/shareRoom'
import { hint } from '@/modules/hint/hint'
import { ShareControl } from '@/modules/share/ShareControl'
import { single } from '@/utils/single'
import { matchScenes } from '../scenes'
import { ServiceMatchControl } from '../vos/ServiceMatchControl'
import type { VOMatchRoom } from '../vos/VOMatchRoom'
import { closeInTime } from './closeInTime'
import { linkTo } from './invitations'
import { RoomPanel } from './RoomPanel'
import { ShareButton, ShareCD } from './ShareButton'

export const canShareToFriends = (): boolean =>
  !PageGlobals.get__isForbidSharing() &&
  !PageGlobals.isQucikGame() &&
  (PageGlobals.isWeChatGame() || isOverseas() || browser.isConchApp || PageGlobals.isQQGame())

/** The host waits here. The room lasts as long as the panel is open. */
export class CreateRoomControl extends RoomPanel<UI_ViewCreateRoom> {
  static readonly getInstance = single(() => new CreateRoomControl(UI_ViewCreateRoom, matchScenes.createRoom))

  private readonly service = ServiceMatchControl.getInstance()
  private room: VOMatchRoom | undefined
  private shares: ShareButton[] = []
  private readonly closing = { text: '' }
  private farewell: WordKey = 'room_left'

  override initOnceWhenOnShow(): void {
    const { m_btn_share_chat: chat, m_btn_share_friend: friends } = this.view
    this.shares = [
      new ShareButton(this, chat, ShareCD.chat, 'share_room_fight_succeed_chat_cd', () => this.shareToChat()),
      new ShareButton(this, friends, ShareCD.friends, 'share_room_fight_succeed_wx_cd', () =>
        this.shareToFriends(),
      ),
    ]
  }

  override updateOnShow(): void {
    super.updateOnShow()
    this.room = undefined
    this.farewell = 'room_left'
    this.hear(this.service, 'ROOM_MADE', this.updateRoomData)
    this.hear(this.service, 'ROOM_REFUSED', this.refused)
    this.hear(this.service, 'ROOM_LOST', this.lost)
    closeInTime(this, this.closing, () => {
      this.farewell = 'room_nobody_came'
      this.hideScene()
    })
    this.service.requestMatch_duel_fight(this.kind.fightType, '', '', 0, false, this.mode?.createParams?.())
  }

  /** Whatever closes it gives the room up, but for the battle: nobody may be drawn into one from elsewhere. */
  override updateOnHide(): void {
    super.updateOnHide()
    this.service.leaveRoom(this.room, this.farewell)
  }

  /** The player reads why. */
  private lost(): void {
    this.room = undefined
    this.hideScene()
  }

  protected override draw(): void {
    const { view, room } = this
    view.c_state.pageIf('waiting', room)
    view.m_txt_roomID.text = room?.roomID ?? ''
    view.m_txt_info.text = word(this.kind.isHelped ? 'room_helper_comes' : 'UI_describe_62')
    view.m_btn_share_chat.visible = !!room && canShareToChat()
    view.m_btn_share_friend.visible = !!room && !!this.kind.share && canShareToFriends()
    for (const button of this.shares) button.draw()
  }

  private updateRoomData(room: VOMatchRoom): void {
    this.room = room
    this.redraw()
  }

  /** With a room, it was a knock at another one. */
  private refused(): void {
    if (!this.room) this.hideScene()
  }

  private shareToChat(): boolean {
    if (!this.room || !shareRoom(this.room)) return false
    hint('share_room_fight_succeed_chat')
    return true
  }

  private shareToFriends(): boolean {
    const { room, kind } = this
    if (room && kind.share) ShareControl.getInstance().shareMessageByID(null, ...kind.share, linkTo(room))
    return !!room
  }
}
