/*
 * Draws a chat line into a row of a list that mixes several kinds of rows. `rowOfLine` names the
 * kind and `showLine` fills it, so both must agree on what a notice is. A spoken line gets its
 * sender, its age and one of three bodies, and the drawn body decides the row's height. What a
 * line lacks is set to an empty value, so that nothing of an earlier line stays behind.
 */
import { serverSeconds } from '@/common/time/serverClock'
import { word } from '@/globals/word'
import {
  UI_ItemChatMain,
  UI_ItemChatMainNotice,
  UI_ItemChatMainSelf,
  type UI_ItemChatMainShareFightRoom,
} from '@/guicode/viewuicode/game_chat'
import { hasBattleFor } from '@/modules/gameMatch/panel_room/roomHooks'
import type { RealItem } from '@/modules/item_datas/VOItemBase'
import { showPlayer } from '@/modules/panels/players'
import { ItemClientChatBubble } from '@/staticdata/fashion'
import { ItemTableData } from '@/staticdata/items'
import type { Component } from '@/uikit/Component'
import { HOUR_SECONDS } from '@/utils/localDay'
import { TimeUtils } from '@/utils/TimeUtils'
import { ChatType } from '../chatKinds'
import { textOf } from '../lineText'
import type { VOChatItem } from '../vos/VOChatItem'
import { joinFromCard } from './joinFromCard'

/** Between a bubble's edge and its text; and below the bubble. */
const PAD = { x: 22, y: 14, below: 10 }
const LEAST_BUBBLE = 72
/** A line that is younger, in seconds, shows no age. */
const FRESH = HOUR_SECONDS

type LineRow = UI_ItemChatMain | UI_ItemChatMainSelf

export const rowOfLine = (line: VOChatItem): string =>
  (line.isNotice ? UI_ItemChatMainNotice : line.self ? UI_ItemChatMainSelf : UI_ItemChatMain).url

/** For any list of lines: `list.fillMixed(lines, rowOfLine, showLine)`. */
export function showLine(row: Component, line: VOChatItem): void {
  if (row instanceof UI_ItemChatMainNotice) row.m_txt_content.text = line.chatContent
  else showSpeech(row as LineRow, line)
}

function showSpeech(row: LineRow, line: VOChatItem): void {
  showPlayer(row, line.data)
  row.m_loader_level.url = line.scoreRow?.icon ?? ''
  row.m_txt_age.text = ageOf(line)
  // A line has `room` only if its invitation could be read. What is neither a room nor an emoji is
  // drawn as text.
  row.c_kind.page = line.room ? 'room' : line.type === ChatType.emoji ? 'emoji' : 'text'
  // The page doubles as the key of the drawing function, so the names must match. Each function
  // returns the component it has filled.
  const body = { room: showRoom, emoji: showEmoji, text: showText }[row.c_kind.page](row, line)
  row.height = body.y + body.height + PAD.below
}

/** Else a call for tonight would be taken for today's, days later. Lines of a robot battle have no time. */
function ageOf({ data: { chatTime } }: VOChatItem): string {
  // In seconds: after 3,599 the line still shows no age, from 3,600 on it does.
  const age = serverSeconds() - chatTime
  return chatTime && age >= FRESH ? TimeUtils.formater9(age) : ''
}

function showText(row: LineRow, line: VOChatItem) {
  const { m_txt_content: text, m_item_bubble: bubble } = row
  text.text = line.chatContent
  bubble.c_ID.selectedIndex = ItemClientChatBubble.getData(line.data.chatBubbleID)?.controller ?? 0
  // Measured after the text is set. A text of 20 by 24 needs 20 + 44 = 64 in width, which is
  // raised to 72, and 24 + 28 = 52 in height.
  bubble.setSize(Math.max(LEAST_BUBBLE, text.textWidth + 2 * PAD.x), text.textHeight + 2 * PAD.y)
  if (line.self) {
    // Own bubbles end where the room card ends, so their place depends on the width just set. With
    // a card from 100 to 500, a bubble of 120 starts at 380 and its text at 402.
    bubble.x = row.m_item_room.x + row.m_item_room.width - bubble.width
    text.x = bubble.x + PAD.x
  }
  return bubble
}

function showEmoji(row: LineRow, line: VOChatItem) {
  row.m_loader_expression.url = ItemTableData.getData(line.m_expressionId)?.icon ?? ''
  return row.m_loader_expression
}

function showRoom({ m_item_room: card }: LineRow, line: VOChatItem) {
  card.m_txt_title.text = textOf(line)
  // Closed comes first, so the sender too sees that their room is gone.
  card.c_state.page = line.fightRoomState ? 'closed' : line.self ? 'own' : 'open'
  showGem(card, line.gemData)
  card.m_btn_join.grayed = !hasBattleFor(line.fightType)
  card.m_btn_join.setClick(card, () => joinFromCard(line))
  card.m_list_hero.fill(line.teamList, (cell, id) => {
    const hero = ItemTableData.getData(id)
    cell.c_quality.selectedIndex = hero?.quality ?? 0
    cell.m_loader_icon.url = hero?.icon ?? ''
  })
  return card
}

function showGem(card: UI_ItemChatMainShareFightRoom, gem: RealItem | undefined): void {
  card.c_gem.pageIf('gem', gem)
  card.m_loader_gem.url = gem?.getIcon() ?? ''
  card.m_txt_gem.text = gem ? word('common_level', gem.serverData.level) : ''
}
