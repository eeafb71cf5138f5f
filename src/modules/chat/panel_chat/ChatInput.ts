import { GameCDControl } from '@/common/cdmgr/GameCDControl'
import type { ViewControl } from '@/common/scene/ViewControl'
import { clock } from '@/engine/clock'
import { word } from '@/globals/word'
import type { UI_ItemChatInput } from '@/guicode/viewuicode/game_chat'
import { VOExpressionControl } from '@/modules/game_expression/vos/VOExpressionControl'
import { GameStateControl } from '@/modules/gamestate/GameStateControl'
import { ItemTableData } from '@/staticdata/items'
import type { Component } from '@/uikit/Component'
import type { TextInput } from '@/uikit/TextInput'
import { ChatType } from '../chatKinds'
import { VOChatControl } from '../vos/VOChatControl'
import { sendFrom } from './mayWrite'

const DOUBLE_TAP_MS = 400

export interface Speaker {
  /** Asked before anything is said. A hook that says no also tells the player why. */
  maySpeak(): boolean
  /** Whether it has left. */
  say(chatType: number, text: string, param: number): boolean
  /** After every change that the player makes. */
  typed?(field: TextInput): void
}

/** The field with its send button, and the emotes above it. */
export class ChatInput {
  private drafts = new WeakMap<object, string>()
  private reader: object | undefined
  private sentAt = Number.NEGATIVE_INFINITY

  constructor(
    private readonly host: ViewControl<Component>,
    private readonly view: UI_ItemChatInput,
    private readonly speaker: Speaker,
  ) {
    view.m_btn_send.onClick(this, this.send)
    view.m_text_input.on('enter', this, this.send)
    view.m_text_input.on('focus', this, this.showEmotes, [false])
    view.m_text_input.on('input', speaker, () => speaker.typed?.(view.m_text_input))
    view.m_btn_test_phiz.onClick(this, () =>
      this.showEmotes(view.c_show_phiz.page === 'shut' && speaker.maySpeak()),
    )
    GameStateControl.getInstance().on('EVENT_WHEN_RELOGIN', this, this.forget)
  }

  /** What one player has begun is nothing for the next who logs in here. */
  private forget(): void {
    this.drafts = new WeakMap()
    this.reader = undefined
    this.view.m_text_input.text = ''
  }

  /** While the named countdown runs, the button shows it. */
  draw(countdown?: string): void {
    const { view } = this
    const isBanned = VOChatControl.getInstance().getIsDisable()
    const isWaiting = !isBanned && !!countdown && GameCDControl.getInstance().getLeftSecond(countdown) > 0
    const ended = (): void => this.host.redraw()
    view.c_state.page = isBanned ? 'banned' : isWaiting ? 'waiting' : 'ready'
    view.m_btn_send.title = isWaiting ? '' : word('UI_describe_28')
    this.host.countdown(view.m_txt_wait, isWaiting ? countdown : undefined, { format: String, ended })
    this.host.countdown(view.m_txt_ban, isBanned ? 'CD_DISABLE_CHAT' : undefined, {
      word: 'chat_ban_left',
      ended,
    })
  }

  /** For a field that serves several channels: a text begun for one of them waits there, and never goes to another. */
  turnTo(reader: object): void {
    if (reader === this.reader) return
    const field = this.view.m_text_input
    if (this.reader) this.drafts.set(this.reader, field.text)
    this.reader = reader
    field.text = this.drafts.get(reader) ?? ''
  }

  showEmotes(isOpen: boolean): void {
    this.view.c_show_phiz.pageIf('open', isOpen)
    if (!isOpen) return
    this.view.m_list_phiz.fill(VOExpressionControl.getInstance().expressionIds, (cell, id) => {
      cell.icon = ItemTableData.getData(id)?.icon ?? ''
      cell.setClick(cell, () => this.showEmotes(!this.speaker.say(ChatType.emoji, '', id)))
    })
  }

  private send(): void {
    const field = this.view.m_text_input
    // The second half of a double tap finds the field emptied.
    if (!field.text && clock.now() - this.sentAt < DOUBLE_TAP_MS) return
    if (this.speaker.maySpeak()) sendFrom(field, text => this.sayText(text))
    else field.text = ''
  }

  private sayText(text: string): boolean {
    const { reader } = this
    const hasLeft = this.speaker.say(ChatType.text, text, 0)
    if (!hasLeft) return false
    this.sentAt = clock.now()
    VOChatControl.getInstance().takeBack = () => this.takeBack(text, reader)
    return true
  }

  /** The server has refused it: it waits where it was written, unless something new is there already. */
  private takeBack(text: string, reader: object | undefined): void {
    const field = this.view.m_text_input
    if (reader === this.reader) field.text ||= text
    else if (reader && !this.drafts.get(reader)) this.drafts.set(reader, text)
  }
}
