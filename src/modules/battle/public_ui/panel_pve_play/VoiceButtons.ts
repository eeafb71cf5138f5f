import { timer } from '@/engine/Timer'
import { PageGlobals } from '@/globals/PageGlobals'
import { word } from '@/globals/word'
import type { UI_ViewPvePlay } from '@/guicode/viewuicode/game_pve'
import { VOGameMatchControl } from '@/modules/gameMatch/vos/VOGameMatchControl'
import { rivalName } from '@/modules/leagues/rivalName'
import { MuteType, RecieveFight } from '@/modules/protocol/fight'
import { Camp, NetMod, Side } from '../../base/kinds'
import { VOPveControl } from '../../base/vos/VOPveControl'
import { PvePlayChatControl } from './PvePlayChatControl'
import { OtherVoice, VoiceChatControl } from './VoiceChatControl'

/** After so long without the host's answer the buttons take taps again. */
const PATIENCE_MS = 5000

/** The buttons of the voice room, in online battles on hosts that have one. */
export class VoiceButtons {
  private readonly voice = VoiceChatControl.getInstance()

  constructor(private readonly view: UI_ViewPvePlay) {
    view.m_btn_my_receiver.onClick(this, this.__btn_my_receiver_clickHandler)
    view.m_btn_my_microphone.onClick(this, this.__btn_my_microphone_clickHandler)
    this.voice.on('VOICE_CHANGE', this, this.updateData)
    RecieveFight.handle({
      __sc__p_fight_chat_mute_config_sync: ({ muteConfig }) => {
        this.refreshOtherVoiceState(this.voice.hearPartner(muteConfig))
        // The other player has left the voice chat, and invites to it no longer.
        if (this.voice.otherVoChatType === OtherVoice.away)
          view.c_show_invitation_chat.page = 'no invitation line'
      },
    })
  }

  enter(): void {
    const battle = VOPveControl.getInstance()
    const hasPartner = battle.netMod === NetMod.online && !battle.isRoguelikeMod()
    const players = [Side.home, Side.away].map(side => battle.getRoleIDByCamp(battle.getCampByHomeAway(side)))
    if (hasPartner) this.voice.offer(players.join('_'))
    this.view.c_show_voice.pageIf('voice buttons shown', hasPartner && PageGlobals.hasVoIPChat())
    this.view.c_show_invitation_chat.page = 'no invitation line'
    this.updateData()
    this.refreshOtherVoiceState(false)
  }

  exit(): void {
    this.voice.activeExitVoIPChat()
  }

  /** With `isInviting`, the partner's call stays until the player listens. */
  refreshOtherVoiceState(isInviting: boolean): void {
    const { view, voice } = this
    const battle = VOPveControl.getInstance()
    if (!view.parent || battle.netMod === NetMod.offline || battle.isRoguelikeMod()) return
    const { nickName } = VOGameMatchControl.getInstance().getRoleAbstract(Camp.other)
    if (!voice.isCanJoinVoIPChat) voice.otherVoChatType = OtherVoice.cannotJoin
    view.m_item_invitation.m_txt_invitation.text = word(
      'voice_invitation_call',
      rivalName(nickName, battle.typeMod),
    )
    view.m_btn_other_receiver.c_isType.selectedIndex = voice.otherVoChatType
    const isHeard = !PvePlayChatControl.getInstance().muteType
    if (isInviting && isHeard && view.c_show_voice.selectedIndex)
      view.c_show_invitation_chat.page = 'invitation line shown'
  }

  /** Listening never opens the microphone. */
  private __btn_my_receiver_clickHandler(): void {
    this.setVoChatButtonType(false)
    if (this.voice.isOpenReceiver) this.voice.change(false, false, MuteType.bothOff)
    else this.voice.change(true, false, MuteType.listens)
  }

  private __btn_my_microphone_clickHandler(): void {
    const { voice } = this
    this.setVoChatButtonType(false)
    if (voice.isOpenMicrophone) voice.change(voice.isOpenReceiver, false, MuteType.microphoneOff)
    else voice.change(true, true, MuteType.speaks)
  }

  private updateData(): void {
    const { view, voice } = this
    view.m_btn_my_receiver.c_isType.pageIf('on', voice.isOpenReceiver)
    view.m_btn_my_microphone.c_isType.pageIf('on', voice.isOpenMicrophone)
    if (voice.isOpenReceiver) view.c_show_invitation_chat.page = 'no invitation line'
    this.setVoChatButtonType(true)
  }

  /** Off while a change is under way. */
  private setVoChatButtonType(isEnabled: boolean): void {
    this.view.m_btn_my_receiver.enabled = this.view.m_btn_my_microphone.enabled = isEnabled
    if (isEnabled) timer.clear(this, this.updateData)
    else timer.once(PATIENCE_MS, this, this.updateData)
  }
}
