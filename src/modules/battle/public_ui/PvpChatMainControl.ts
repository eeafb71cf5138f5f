import { PanelControl } from '@/common/scene/PanelControl'
import { showRedPoint } from '@/common/scene/showRedPoint'
import { timer } from '@/engine/Timer'
import { word } from '@/globals/word'
import { UI_ViewPvpChatMain } from '@/guicode/viewuicode/game_chat'
import { Channel, ChatType } from '@/modules/chat/chatKinds'
import { ChatInput } from '@/modules/chat/panel_chat/ChatInput'
import { ChatLines } from '@/modules/chat/panel_chat/ChatLines'
import { chatScenes } from '@/modules/chat/scenes'
import { VOChatControl } from '@/modules/chat/vos/VOChatControl'
import type { VOChatItem } from '@/modules/chat/vos/VOChatItem'
import { VOGameMatchControl } from '@/modules/gameMatch/vos/VOGameMatchControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { PTCL_T_Chat_Record } from '@/modules/protocol/chat'
import type { Button } from '@/uikit/Button'
import { single } from '@/utils/single'
import { Camp } from '../base/kinds'
import { PvePlayChatControl } from './panel_pve_play/PvePlayChatControl'
import { quickWords, robotsEmote } from './panel_pve_play/quickTalk'
import { RobotMoment } from './panel_pve_play/robotMoments'

type Sender = Pick<PTCL_T_Chat_Record, 'roleID' | 'nickName' | 'headID' | 'headFrameID' | 'score' | 'sex'> & {
  chatBubbleID?: number
}

const roleOf = (camp: number) => VOGameMatchControl.getInstance().getRoleAbstract(camp)
const isMuted = (): boolean => PvePlayChatControl.getInstance().muteType > 0

/** The window in which two players write to each other during a battle. */
export class PvpChatMainControl extends PanelControl<UI_ViewPvpChatMain> {
  static readonly getInstance = single(() => new PvpChatMainControl(UI_ViewPvpChatMain, chatScenes.battle))

  private readonly store = VOChatControl.getInstance()
  private button: Button | undefined
  declare private lines: ChatLines
  declare private input: ChatInput

  /** A battle begins with an empty list. On a page that was loaded anew, its lines are there already. */
  begin(button: Button, isOffered: boolean): void {
    const lines = this.store.m_cooperationChatList
    const { isReconnectBattle } = VOGameMatchControl.getInstance()
    this.button = button
    timer.clear(this, this.answerAsRobot)
    lines.splice(0, lines.length, ...lines.filter(({ self }) => isReconnectBattle && (self || !isMuted())))
    this.store.on('BATTLE_LINE', this, this.heardLine)
    button.visible = isOffered
    button.title = word('chat_title')
    button.onClick(this, this.open)
    showRedPoint(button, lines.at(-1)?.self === false)
  }

  override initOnceWhenOnShow(): void {
    this.lines = new ChatLines(this.view.m_item_chat)
    this.input = new ChatInput(this, this.view.m_group_send, { maySpeak: () => true, say: this.say })
    this.view.m_mask.onClick(this, this.hideScene)
  }

  override updateOnShow(): void {
    this.lines.begin()
    this.input.showEmotes(false)
    this.view.m_list_word.fill(quickWords(), (cell, { id, text_word }) => {
      cell.m_txt_word.text = word(text_word)
      cell.setClick(cell, () => this.sayWord(id, word(text_word)))
    })
    showRedPoint(this.button!, false)
  }

  protected override draw(): void {
    this.lines.show(this.store.m_cooperationChatList)
    // What was begun for one partner isn't offered to the next.
    this.input.turnTo(VOGameMatchControl.getInstance().getMatchData() ?? this)
    this.input.draw('CD_TIME_PVP_CHAT')
  }

  private open(): void {
    this.scene.showScene()
  }

  /** What a muted player writes is dropped. */
  private heardLine({ self }: VOChatItem): void {
    if (!self && isMuted()) this.store.m_cooperationChatList.pop()
    else if (this.isOnStage) this.redraw()
    else showRedPoint(this.button!, !self)
  }

  /** What is said to a robot never leaves the client. */
  private readonly say = (chatType: number, chatText: string, chatParam: number): boolean => {
    const { bRobot, roleID } = roleOf(Camp.other)
    if (!bRobot) return this.store.requestChat(Channel.battle, chatType, chatText, chatParam, null, roleID)
    const { chatBubbleID } = MeControl.getInstance().voRole
    this.addLocalChatItem({ ...roleOf(Camp.own), chatBubbleID }, chatType, chatText, chatParam)
    if (chatType === ChatType.emoji) this.awaitRobot()
    return true
  }

  /** With its number, by which the other one reads it in their own language. */
  private sayWord(id: number, text: string): void {
    if (this.say(ChatType.text, text, id)) this.awaitRobot()
  }

  private awaitRobot(): void {
    const other = roleOf(Camp.other)
    if (!other.bRobot) return
    const { emote, ms } = robotsEmote(RobotMoment.spokenTo)
    timer.once(ms, this, this.answerAsRobot, [other, emote])
  }

  private answerAsRobot(robot: Sender, emote: number): void {
    this.addLocalChatItem(robot, ChatType.emoji, '', emote)
  }

  private addLocalChatItem(sender: Sender, chatType: number, chatText: string, chatParam: number): void {
    const { roleID, nickName, headID, headFrameID, score, sex, chatBubbleID = 0 } = sender
    const looks = { roleID, nickName, headID, headFrameID, score, sex, chatBubbleID }
    const said = { channel: Channel.battle, chatType, chatText, chatParam }
    this.store.addChatItem(Object.assign(new PTCL_T_Chat_Record(), looks, said))
  }
}
