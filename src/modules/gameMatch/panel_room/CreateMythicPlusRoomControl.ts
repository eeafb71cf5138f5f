import { word } from '@/globals/word'
import type { WordKey } from '@/globals/words'
import { UI_ViewCreateMythicPlusRoom } from '@/guicode/viewuicode/game_match'
import { FightType } from '@/modules/battle/base/fightTypes'
import { expectBattle } from '@/modules/battle/enterBattle'
import { liftChat } from '@/modules/chat/liftChat'
import { canShareToChat, shareRoom } from '@/modules/chat/shareRoom'
import { MythicPanel } from '@/modules/game_mythic_plus/MythicPanel'
import { showKey } from '@/modules/game_mythic_plus/parts'
import { mythicScenes } from '@/modules/game_mythic_plus/scenes'
import { demands } from '@/modules/game_mythic_plus/vos/VOMythicPlusControl'
import { UnionRequestControl } from '@/modules/game_union/UnionRequestControl'
import { VOUnionControl } from '@/modules/game_union/vo/VOUnionControl'
import { hint } from '@/modules/hint/hint'
import { showLegendGem } from '@/modules/items/showLegendGem'
import { showTeam } from '@/modules/playassemble/kit/showTeam'
import { match } from '@/modules/protocol/match'
import { hasShareScreen, ShareControl } from '@/modules/share/ShareControl'
import { MythicPlusUtils } from '@/modules/utils/pve'
import { single } from '@/utils/single'
import { ServiceMatchControl } from '../vos/ServiceMatchControl'
import type { VOMatchRoom } from '../vos/VOMatchRoom'
import { canShareToFriends } from './CreateRoomControl'
import { closeInTime } from './closeInTime'
import { linkTo } from './invitations'
import { ShareButton, ShareCD } from './ShareButton'

const SHARE_KIND = 27

/** The host of a key says what a partner must bring, and waits here. The room lasts as long as the panel is open. */
export class CreateMythicPlusRoomControl extends MythicPanel<UI_ViewCreateMythicPlusRoom> {
  static readonly getInstance = single(
    () => new CreateMythicPlusRoomControl(UI_ViewCreateMythicPlusRoom, mythicScenes.createRoom),
  )

  private readonly service = ServiceMatchControl.getInstance()
  private room: VOMatchRoom | undefined
  private shares: ShareButton[] = []
  private readonly closing = { text: '' }
  private farewell: WordKey = 'room_left'
  /** Among the fight values that can be asked for. */
  private position = 0

  get fightValue(): number {
    return demands()[this.position] ?? 0
  }

  override initOnceWhenOnShow(): void {
    const { view } = this
    this.shares = [
      new ShareButton(this, view.m_btn_chat, ShareCD.chat, 'share_room_fight_succeed_chat_cd', () =>
        this.shareToChat(),
      ),
      new ShareButton(
        this,
        view.m_btn_union_chat,
        ShareCD.chat,
        'share_room_fight_succeed_unionchat_cd',
        () => this.shareToGuild(),
      ),
      new ShareButton(this, view.m_btn_share, ShareCD.friends, 'share_room_fight_succeed_wx_cd', () =>
        this.shareToFriends(),
      ),
    ]
    view.m_btn_left.onClick(this, () => this.step(-1))
    view.m_btn_right.onClick(this, () => this.step(1))
    view.m_btn_create.onClick(this, this.create)
  }

  override updateOnShow(): void {
    super.updateOnShow()
    this.room = undefined
    this.farewell = 'room_left'
    this.hear(this.service, 'ROOM_MADE', (room: VOMatchRoom) => {
      this.room = room
      // However late it was made, it waits as long as any other.
      this.closeInTime()
      this.redraw()
    })
    this.hear(this.service, 'ROOM_REFUSED', () => {
      if (!this.room) this.store.role.room = undefined
    })
    this.hear(this.service, 'ROOM_LOST', () => {
      this.room = undefined
      this.hideScene()
    })
    this.closeInTime()
    liftChat(this, true)
  }

  private closeInTime(): void {
    closeInTime(this, this.closing, () => {
      this.farewell = 'room_nobody_came'
      this.hideScene()
    })
  }

  /** Whatever closes it gives the room up, but for the battle. */
  override updateOnHide(): void {
    const { role } = this.store
    liftChat(this, false)
    if (!role.room) return
    role.room = undefined
    this.position = 0
    this.service.leaveRoom(this.room, this.farewell)
  }

  protected override draw(): void {
    const { view, room, data } = this
    if (data.isResting && !room) return void this.hideScene()
    this.redrawAt(data.restsAt)
    const team = this.store.teamOf(data.currKey)
    showKey(view.m_item_key, data.currKey, data.keyLevel)
    view.m_list_hero.c_is_gem.pageIf('gem', team.gem)
    showTeam(view.m_list_hero.m_list_hero, team.heroes)
    showLegendGem(view.m_list_hero.m_item_gem, team.gem)
    view.c_lock.pageIf('room made', room)
    view.m_txt_roomID.text = room?.roomID ?? ''
    view.m_txt_fight_value.text = this.fightValue
      ? word('chat_mythic_fight_value', this.fightValue)
      : word('chat_mythic_all_fight')
    view.m_btn_left.grayed = this.position === 0
    view.m_btn_right.grayed = this.position >= demands().length - 1
    view.m_btn_create.grayed = this.asksTooMuch
    view.m_btn_chat.visible = canShareToChat()
    view.m_btn_union_chat.visible = canShareToChat() && VOUnionControl.getInstance().isMember
    view.m_btn_share.visible = !!room && canShareToFriends()
    for (const button of this.shares) button.draw()
  }

  private step(by: number): void {
    this.position = Math.max(0, Math.min(this.position + by, demands().length - 1))
    this.redraw()
  }

  private get asksTooMuch(): boolean {
    return this.store.getFightValue(this.data.currKey) < this.fightValue
  }

  private create(): void {
    const { store, fightValue: power } = this
    const { currKey: key, keyLevel: level } = this.data
    if (this.asksTooMuch) return void hint('mythic_plus_join_room_error_2202')
    store.role.room = { pos: 0, power, key, level }
    this.service.requestMatch_duel_fight(FightType.mythicPlus, '', '', 0, false, [0, power, key, level])
    this.lockUntil(match.Match_Duel_Fight)
    expectBattle()
  }

  private shareToChat(): boolean {
    if (!this.room || !shareRoom(this.room)) return false
    hint('share_room_fight_succeed_chat')
    return true
  }

  private shareToGuild(): boolean {
    const { room } = this
    if (!VOUnionControl.getInstance().isMember) hint('mythic_shard_room_to_chat_no_union')
    else if (
      room &&
      UnionRequestControl.getInstance().requestUnionChatRoomFight(room.fightType, room.longRoomID, room.team)
    ) {
      hint('share_room_fight_succeed_unionchat')
      return true
    }
    return false
  }

  private shareToFriends(): boolean {
    const { room } = this
    const { currKey, keyLevel } = this.data
    const row = MythicPlusUtils.getKeyTableData(currKey)
    if (!room || !row) return false
    const done = hasShareScreen() ? () => hint('share_room_fight_succeed_wx') : undefined
    ShareControl.getInstance().shareMessage(
      done,
      word(row.share_title, keyLevel),
      row.share_icon[keyLevel - 1],
      0,
      SHARE_KIND,
      linkTo(room),
    )
    return true
  }
}
