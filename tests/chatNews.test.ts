/*
 * Checks the chat lines that nobody types: news of winning streaks, invitations to a room and a
 * robot's answer, and what becomes of invitations after a new login or once their host is gone.
 * The tests run in order on one game. The second brings in another player whose room and shared
 * line the later ones look for, and the last closes that player's page.
 */
import { afterAll, expect, test } from 'vitest'
import { word } from '@/globals/word'
import { ChatType } from '@/modules/chat/chatKinds'
import { newestLine } from '@/modules/chat/openChannels'
import { VOChatControl } from '@/modules/chat/vos/VOChatControl'
import { ReconnectControl } from '@/modules/login/ReconnectControl'
import { WorldNotice } from '../content/worldNotices'
import { announceStreak } from '../server/chat'
import { worldOf } from '../server/roles'
import { anotherVeteran, type OtherGame } from './play/anotherPlayer'
import { Mode, ModePlayer } from './play/ModePlayer'
import { veteran } from './play/startGame'

const game = await veteran()
const { role } = game.onServer
const [resident] = worldOf(role).residents
const store = VOChatControl.getInstance()
afterAll(() => game.stop())

test('every fifth win in a row runs across the chat', async () => {
  await game.taps('ViewChatEntrance')
  // Of the streaks 4, 5 and 6 only the 5 may leave a line, so the list must hold exactly one.
  for (const streak of [4, 5, 6]) announceStreak(resident, WorldNotice.kingStreak, streak)
  await game.see('ViewHintWorldChatContainer', resident.name)
  const news = store.getChatList().filter(({ type }) => type === ChatType.marquee)
  expect(news.map(line => line.chatContent)).toEqual([word('chat_notice_king_streak', `${resident.name} x5`)])
  await game.taps('btn_close')
})

/**
 * Filled by the next test and used by the last two, which can't run without it.
 */
let other: OtherGame

test('home shows the invitation to a bounty, and leads to it in a channel of its own', async () => {
  other = await anotherVeteran(game)
  await new ModePlayer(other).enter(Mode.bounty)
  await other.taps('btn_match', 'tab_easy', 'btn_enter', 'btn_share_chat')
  await game.taps('ViewChatEntrance')
  await game.see('item_room > btn_join')
  expect(store.getChatList().at(-1)!.bossID).toBeGreaterThan(0)
  await game.taps('btn_close')
})

test('a robot answers a quick word of the battle window', async () => {
  await game.taps('ButtonHomeCooperate')
  // This text isn't there every time, so it is tapped only if it shows.
  if (await game.sees('text_close')) await game.taps('text_close')
  await game.taps('btn_quick')
  await game.wait(12_000)
  await game.see('btn_chat')
  await game.seeNo('ViewGameSubloading')
  await game.wait(4000)
  await game.taps('btn_chat', 'ViewPvpChatMain > txt_word#0')
  await game.wait(1500)
  // The match also fixes the length: the player's own word, then one answer, and nothing more.
  expect(store.m_cooperationChatList).toMatchObject([
    { self: true, chatContent: word('fight_phrase_hello') },
    { self: false, type: ChatType.emoji },
  ])
})

test('a login in the middle of the battle tells no public line twice', async () => {
  const rooms = () => store.getChatList().filter(line => line.room)
  // Kept to compare by identity. The wait ends when a different line object appears, which proves
  // that the login has delivered the lines anew; a list that merely grew would then hold two.
  const [before] = rooms()
  ReconnectControl.getInstance().logInAgain()
  await game.until('the lines of the login', () => rooms().some(line => line !== before))
  expect(rooms()).toHaveLength(1)
})

test('home shows no invitation whose room has closed', async () => {
  // Without this check the wait below could end at once, with no invitation ever shown.
  expect(newestLine()?.room).toBeDefined()
  await other.taps('ViewCreateRoom > btn_close')
  await game.until('another line', () => !newestLine()?.room)
})

test('nor one whose host has closed the page', async () => {
  await other.wait(30_000)
  await other.taps('btn_enter', 'btn_share_chat')
  await game.until('the invitation', () => newestLine()?.room)
  // The page goes without leaving the room first, unlike the button in the test before, so the
  // server has to notice by itself.
  other.close()
  await game.until('another line', () => !newestLine()?.room)
})
