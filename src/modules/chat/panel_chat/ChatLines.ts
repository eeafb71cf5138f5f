import { word } from '@/globals/word'
import type { UI_ViewChat } from '@/guicode/viewuicode/game_chat'
import { EventUI } from '@/uikit/EventUI'
import type { VOChatItem } from '../vos/VOChatItem'
import { rowOfLine, showLine } from './showLine'

/** A list of lines. It follows the newest one, unless the player reads further up: then a tip counts what is new. */
export class ChatLines {
  private lines: readonly VOChatItem[] = []
  private newest: VOChatItem | undefined
  private isFresh = true

  constructor(private readonly view: UI_ViewChat) {
    view.m_list_chat.setVirtual()
    view.m_mask_unread.onClick(this, this.toBottom)
    view.m_list_chat.on(EventUI.SCROLL_END, this, () => this.pane.isAtBottom && this.markRead())
  }

  /** The next lines are those of another channel, and are shown from their end. */
  begin(): void {
    this.isFresh = true
  }

  /** Those that are still on their way are absent. */
  show(coming: readonly VOChatItem[] | undefined): void {
    const lines = coming ?? []
    const newest = lines.at(-1)
    const follows = this.isFresh || this.pane.isAtBottom || (newest !== this.newest && newest?.self)
    Object.assign(this, { lines, newest, isFresh: false })
    this.view.m_list_chat.fillMixed(lines, rowOfLine, showLine)
    this.view.c_empty.pageIf('none', coming?.length === 0)
    if (follows) this.toBottom()
    else this.showUnreadTip()
  }

  private get pane() {
    return this.view.m_list_chat.scrollPane!
  }

  /** Lines are read from the oldest on, so the unread ones are at the end. */
  private get unread(): readonly VOChatItem[] {
    return this.lines.slice(this.lines.findLastIndex(line => line.isRead) + 1)
  }

  private toBottom(): void {
    this.pane.scrollToBottom()
    this.markRead()
  }

  private markRead(): void {
    for (const line of this.unread) line.isRead = true
    this.showUnreadTip()
  }

  private showUnreadTip(): void {
    const { length } = this.unread
    this.view.c_showUnRead.pageIf('unread', length)
    this.view.m_mask_unread.title = word('chat_unread', length)
  }
}
