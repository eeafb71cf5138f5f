import { GameCDControl } from '@/common/cdmgr/GameCDControl'
import type { Inner, ViewControl } from '@/common/scene/ViewControl'
import { timer } from '@/engine/Timer'
import { word } from '@/globals/word'
import type { WordKey } from '@/globals/words'
import { SECONDS_TO_MEET } from '@/modules/gameMatch/panel_room/closeInTime'
import { ServiceMatchControl } from '@/modules/gameMatch/vos/ServiceMatchControl'
import { VOGameMatchControl } from '@/modules/gameMatch/vos/VOGameMatchControl'
import type { VOMatchRoom } from '@/modules/gameMatch/vos/VOMatchRoom'
import type { Component } from '@/uikit/Component'
import { UnionRequestControl } from './UnionRequestControl'

interface Wait {
  /** The name of its countdown, and how long it lasts. */
  readonly cd: string
  readonly seconds: number
  readonly clock: { text: string }
  readonly clockWord?: WordKey
  /** For whoever closes the panel meanwhile. */
  readonly farewell: WordKey
  readonly showsTeam?: boolean
}

/** A room in which the player waits for a guild mate, who reads of it in the guild's chat. It closes with its panel. */
export class MateCall implements Inner {
  private readonly service = ServiceMatchControl.getInstance()
  /** "asked" until the server has made it. */
  private room: VOMatchRoom | 'asked' | undefined

  constructor(
    private readonly host: ViewControl<Component>,
    private readonly wait: Wait,
  ) {
    this.service.on('ROOM_MADE', this, this.tellMates)
    this.service.on('ROOM_REFUSED', this, this.refused)
    this.service.on('ROOM_LOST', this, this.giveUp)
  }

  /** Also while the room is being made. */
  get isOpen(): boolean {
    return !!this.room
  }

  /** The room is there, and no battle has begun. */
  get isWaiting(): boolean {
    return typeof this.room === 'object' && !VOGameMatchControl.getInstance().getMatchData()
  }

  begin(fightType: number, params: number[]): void {
    this.room = 'asked'
    this.service.requestMatch_duel_fight(fightType, '', '', 0, false, params)
    this.host.redraw()
  }

  giveUp(): void {
    this.leave()
  }

  onShown(): void {
    const { clock, clockWord, cd } = this.wait
    this.host.countdown(clock, this.isWaiting ? cd : undefined, {
      word: clockWord,
      format: seconds => word('timeUtils_seconds', seconds),
      // The host may have been away until now.
      ended: () => timer.once(1000 * SECONDS_TO_MEET, this, this.nobodyCame),
    })
  }

  onClosed(): void {
    this.leave(this.wait.farewell)
  }

  private tellMates(room: VOMatchRoom): void {
    if (this.room !== 'asked') return
    const { cd, seconds, showsTeam } = this.wait
    const { fightType, longRoomID, team } = room
    this.room = room
    GameCDControl.getInstance().update(cd, seconds)
    const requests = UnionRequestControl.getInstance()
    if (requests.requestUnionChatRoomFight(fightType, longRoomID, showsTeam ? team : undefined))
      this.host.redraw()
    else this.giveUp()
  }

  private refused(): void {
    if (this.room === 'asked') this.room = undefined
  }

  private nobodyCame(): void {
    this.leave('room_nobody_came')
  }

  private leave(farewell?: WordKey): void {
    const { room } = this
    this.room = undefined
    timer.clear(this, this.nobodyCame)
    if (room) this.service.leaveRoom(typeof room === 'object' ? room : undefined, farewell)
    this.host.redraw()
  }
}
