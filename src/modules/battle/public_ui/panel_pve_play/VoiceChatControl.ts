import { Dispatcher } from '@/engine/Dispatcher'
import { callPage, PageGlobals, tellPage } from '@/globals/PageGlobals'
import { PlatformSdkControl } from '@/modules/platform_sdk/PlatformSdkControl'
import { MuteType, SendFight } from '@/modules/protocol/fight'
import { single } from '@/utils/single'

/** The partner's state. */
export const OtherVoice = { away: 0, listens: 1, speaks: 2, cannotJoin: 3 } as const

const VOICE_OF: Readonly<Record<number, number>> = {
  [MuteType.listens]: OtherVoice.listens,
  [MuteType.microphoneOff]: OtherVoice.listens,
  [MuteType.speaks]: OtherVoice.speaks,
}

/** The voice room of an online battle, which the host runs. It fires "VOICE_CHANGE" when the host has answered. */
export class VoiceChatControl extends Dispatcher<'VOICE_CHANGE'> {
  static readonly getInstance = single(() => new VoiceChatControl())

  isOpenReceiver = false
  isOpenMicrophone = false
  /** Of the last change. */
  alertMuteType: number = MuteType.bothOff
  /** These two are as the partner's client has told. */
  otherVoChatType: number = OtherVoice.away
  isCanJoinVoIPChat = true

  /** The same for both players; "" outside a room. */
  private roomId = ''

  constructor() {
    super()
    tellPage({
      calljoinVoIPChatComplete: (isJoined: boolean) => (isJoined ? this.sendMuteConfig() : this.fallSilent()),
      callVoIPChatMuteConfigComplete: () => this.announce(),
      callVoIPChatInterrupted: () => this.fallSilent(),
    })
  }

  /** A battle offers its room, which this player is not in yet. The partner learns whether they can come at all. */
  offer(roomId: string): void {
    const hasRoom = PageGlobals.hasVoIPChat()
    this.roomId = hasRoom ? roomId : ''
    this.otherVoChatType = OtherVoice.away
    this.isCanJoinVoIPChat = true
    tellPartner(hasRoom ? MuteType.bothOff : MuteType.cannotJoin)
  }

  /** True if the partner has just come into the room, and this player is not there. */
  hearPartner(muteType: number): boolean {
    const wasAway = this.otherVoChatType === OtherVoice.away
    this.isCanJoinVoIPChat = muteType !== MuteType.cannotJoin
    this.otherVoChatType = VOICE_OF[muteType] ?? OtherVoice.away
    return wasAway && muteType in VOICE_OF && !this.isOpenReceiver
  }

  /** Whoever opens something outside the room joins it, with no more open than they asked for. */
  change(isOpenReceiver: boolean, isOpenMicrophone: boolean, muteType: number): void {
    this.isOpenReceiver = isOpenReceiver
    this.isOpenMicrophone = isOpenMicrophone
    this.alertMuteType = muteType
    if (PlatformSdkControl.getInstance().isIntoVoIPChat() || !isOpenReceiver) this.sendMuteConfig()
    else callPage('__activeJoinVoIPChat', { groupId: this.roomId, muteConfig: this.muteConfig })
  }

  activeExitVoIPChat(): void {
    // A join may still be under way.
    if (PageGlobals.isIntoVoIPChat() || this.isOpenReceiver) callPage('__activeExitVoIPChat')
    this.roomId = ''
    this.fallSilent()
  }

  private get muteConfig() {
    return { muteEarphone: !this.isOpenReceiver, muteMicrophone: !this.isOpenMicrophone }
  }

  private sendMuteConfig(): void {
    if (this.roomId) callPage('__setVoIPChatMuteConfig', this.muteConfig)
    // The host has let the player in after the battle's end.
    else callPage('__activeExitVoIPChat')
  }

  private fallSilent(): void {
    this.isOpenReceiver = this.isOpenMicrophone = false
    this.alertMuteType = MuteType.bothOff
    this.announce()
  }

  private announce(): void {
    if (this.roomId) tellPartner(this.alertMuteType)
    this.event('VOICE_CHANGE')
  }
}

function tellPartner(muteConfig: number): void {
  SendFight.__cs__p_fight_chat_mute_config_sync({ muteConfig })
}
