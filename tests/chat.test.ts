import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { browser } from '@/engine/browser'
import { word } from '@/globals/word'
import type { WordKey } from '@/globals/words'
import { Channel, ChatType, readRoomText, SubChannel } from '@/modules/chat/chatKinds'
import { ChatControl } from '@/modules/chat/panel_chat/ChatControl'
import { ChatCheatControl } from '@/modules/chat/vos/ChatCheatControl'
import { MOST_LINES, VOChatControl } from '@/modules/chat/vos/VOChatControl'
import { VOChatItem } from '@/modules/chat/vos/VOChatItem'
import { VOFriendControl } from '@/modules/game_social/panel_myfriend/vos/VOFriendControl'
import { HomePageControl } from '@/modules/homepage/panel_homepage/HomePageControl'
import { chat, SendChat } from '@/modules/protocol/chat'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { go } from '@/modules/utils/go'
import { ChatChannelTypeTableData } from '@/staticdata/player'
import { DAY_SECONDS } from '@/utils/localDay'
import { bubbles } from '../content/chat'
import { portraits } from '../content/looks'
import { attribute, setAttribute } from '../server/attributes'
import { tellLine } from '../server/chat'
import { circle, showIdOf } from '../server/people'
import { worldOf } from '../server/roles'
import { now } from '../server/time'
import { int64Of } from '../server/wire'
import { anotherVeteran, type OtherGame } from './play/anotherPlayer'
import { findPlayer, say } from './play/social'
import { type NodeGame, veteran } from './play/startGame'

// Two players meet, step by step: each test goes on where the last one ended.

const TRICKY = '[b]<i>%s$&'

let ann: NodeGame
let bob: OtherGame
beforeAll(async () => {
  ann = await veteran()
  bob = await anotherVeteran(ann, 'Bob%s$&')
})
afterAll(() => ann.stop())

const store = () => VOChatControl.getInstance()
const said = () =>
  store()
    .getChatList()
    .filter(line => !line.isNotice)
    .map(line => line.chatContent)

test('a public line shows as typed, on the home page and in the chat', async () => {
  await bob.taps('ViewChatEntrance')
  await say(bob, TRICKY)
  await ann.see('ViewChatEntrance', TRICKY)
  await ann.taps('ViewChatEntrance')
  expect(await ann.see('list_chat', TRICKY)).toContain('Bob%s$&')
})

test('what may not be said is refused, by the client and again by the server', async () => {
  await say(ann, 'x'.repeat(51))
  await ann.see(word('chaterrorcode16'))
  await say(ann, 'one')
  await ann.write('text_input', 'two')
  await ann.taps('btn_send')
  await ann.see(word('chat_cd'))
  const line = { channel: Channel.world, chatType: ChatType.text, chatText: 'forged' }
  SendChat.__cs__p_chat_client(line)
  await ann.wait(3000)
  for (const fields of [
    { chatText: 'x'.repeat(121) },
    { chatType: ChatType.room },
    { channel: Channel.guild },
    { chatType: ChatType.emoji, chatParam: 624003 },
  ])
    SendChat.__cs__p_chat_client({ ...line, ...fields })
  await ann.wait(500)
  ann.onServer.send(chat.Chat_DisableChat, { leftTime: 10 })
  await ann.see('txt_ban')
  await ann.seeNo('txt_ban')
  expect(said()).toEqual([TRICKY, 'one'])
})

test('a flood reaches nobody but its sender, until the stop is over', async () => {
  const [SPAM, LIMIT] = ['buy my gold now', 15]
  for (let count = 0; count < LIMIT + 2; count++) await say(ann, SPAM)
  const { VOChatControl: theirs } = await bob.load<typeof import('@/modules/chat/vos/VOChatControl')>(
    '/src/modules/chat/vos/VOChatControl.ts',
  )
  expect(said().filter(text => text === SPAM)).toHaveLength(LIMIT + 2)
  expect(
    theirs
      .getInstance()
      .getChatList()
      .filter(line => line.chatContent === SPAM),
  ).toHaveLength(LIMIT + 1)
  expect(ChatCheatControl.getInstance().checkIsCheatContent('anything')).toBe(true)
  await ann.wait(61_000)
  expect(ChatCheatControl.getInstance().checkIsCheatContent(SPAM)).toBe(false)
})

test('a lively talk in short words is no flood', () => {
  const throttle = ChatCheatControl.getInstance()
  const talk =
    'hey yes lol nice sure thx yep cool great haha wow good again bye ready wait okay same why now'.split(' ')
  const verdicts = [...talk, ...talk].map(text => {
    const verdict = throttle.checkIsCheatContent(text)
    throttle.addContentToList(text)
    return verdict
  })
  expect(verdicts).not.toContain(true)
})

test('who reads further up is told of a new line, and stays there', async () => {
  ChatControl.getInstance().view.m_item_chat.m_list_chat.scrollPane!.scrollToTop()
  await say(bob, 'news')
  await ann.see('mask_unread', '1')
  await ann.taps('mask_unread')
  await ann.seeNo('mask_unread')
  await ann.see('list_chat', 'news')
  for (const game of [ann, bob]) await game.taps('btn_close')
})

test('one finds the other and applies; the other accepts', async () => {
  await findPlayer(ann, bob.onServer.role)
  await ann.taps('btn_add_friend')
  await ann.see('txt_apply')
  await ann.taps('list_people > item_head')
  await ann.see('ViewCheckRoleInfo > list_action', word('UI_describe_163'))
  await ann.taps('ViewCheckRoleInfo > btn_close')
  await bob.see('entrance_friends > img_point')
  // A newcomer can't answer yet, and isn't called.
  const { role } = bob.onServer
  const before = attribute(role, Attr.ROLE_ATTR_LEVEL)
  setAttribute(role, Attr.ROLE_ATTR_LEVEL, 2)
  await bob.seeNo('entrance_friends > img_point')
  setAttribute(role, Attr.ROLE_ATTR_LEVEL, before)
  await bob.see('entrance_friends > img_point')
  await bob.taps(
    'entrance_friends',
    'tab_friends',
    'btn_friend_request',
    'btn_agree',
    'ViewFriendApply > btn_close',
  )
  await bob.see('list_people', ann.onServer.role.name)
  expect(VOFriendControl.getInstance().getGoodFriendLength()).toBe(1)
})

test('a private line waits for one who is away, with the new name, head and bubble of its sender', async () => {
  go.login()
  await ann.wait(500)
  // Who comes back to the list after some minutes sees who has left meanwhile.
  for (const game of [ann, bob]) await game.hide(600_000)
  await bob.see('list_people', word('timeUtils_minutesAgo', 10))
  await bob.taps('btn_close', 'panel_userInfo', 'btn_rename')
  await bob.write('ViewRoleRename > txt_name', 'Robert')
  await bob.taps(
    'ViewRoleRename > btn_rename',
    'ViewAlert > btn_ensure',
    'btn_head',
    `look_${portraits.fox[0]}`,
    'tab_bubble',
    `look_${bubbles[2].id}`,
  )
  await bob.taps(
    'ViewRoleHead > btn_close',
    'ViewRoleInfo > btn_close',
    'entrance_friends',
    'tab_friends',
    // All of a friend's row opens the chat, not only its button.
    'dragmask',
  )
  await say(bob, 'psst')

  await ann.taps('btn_begin')
  await ann.reachHome()
  await ann.until('the unread line', () => store().isPrivateChatList())
  await ann.taps('ViewChatEntrance')
  await ann.see('list_chat', 'psst')
  expect(store().m_privateChatList?.[0].data).toMatchObject({
    nickName: 'Robert',
    headID: portraits.fox[0],
    chatBubbleID: bubbles[2].id,
  })
  expect(store().isPrivateChatList()).toBe(false)
  await say(ann, 'hello')
  await bob.see('list_chat', 'hello')
  // Nobody reads it on a hidden page, which the device may end.
  const isVisible = vi.spyOn(browser, 'isVisible', 'get').mockReturnValue(false)
  await say(bob, 'later?')
  await ann.see('btn_chat_state > img_point')
  isVisible.mockRestore()
  browser.event('visibilitychange')
  await ann.seeNo('btn_chat_state > img_point')
  // An old line says so, or its reader would wait for somebody tonight.
  const { role } = ann.onServer
  const line = { from: bob.onServer.role.id, to: role.id, channel: Channel.private, chatType: ChatType.text }
  tellLine(role, { ...line, chatTime: now() - 3 * DAY_SECONDS - 60, chatText: 'tonight?', chatParam: 0 })
  await ann.see('list_chat', word('timeUtils_daysAgo', 3))
})

test('a text that was begun for a friend is not offered to all, and waits', async () => {
  const channel = word(ChatChannelTypeTableData.getData(SubChannel.all)!.desc as WordKey)
  await ann.write('text_input', 'for you only')
  await ann.taps('btn_chat_state', `list_channel > ${channel}`)
  expect(await ann.see('text_input')).not.toContain('for you only')
  await ann.taps('btn_chat_state', 'list_channel > Robert')
  await ann.see('text_input', 'for you only')
})

test('blocking ends the friendship and all lines, until it is undone', async () => {
  const { showID } = store().m_saveChoosePrivateObj!.partner
  const heard = () =>
    store()
      .getChatList()
      .filter(({ data }) => data.showID === showID).length
  expect(heard()).toBeGreaterThan(0)
  await ann.taps('list_chat > item_head#0', word('role_btn_blacklist'), 'ViewAlert > btn_ensure')
  expect(heard()).toBe(0)
  await say(bob, 'why')
  await bob.see(word('chat_blocked'))
  await bob.see('text_input', 'why')
  await bob.taps('btn_chat_state', 'btn_delete', 'btn_chat_state')
  await say(bob, 'in public')
  await bob.see('list_chat', 'in public')
  expect(said()).not.toContain('in public')
  expect(circle(bob.onServer.role).friends).toEqual([])
  await ann.taps(word('role_btn_release'), 'ViewCheckRoleInfo > btn_close', 'btn_close')
  expect(circle(ann.onServer.role).blocked).toEqual([])
})

test('two who ask each other are friends', async () => {
  const theirs = await bob.load<typeof import('@/modules/game_social/panel_myfriend/vos/VOFriendControl')>(
    '/src/modules/game_social/panel_myfriend/vos/VOFriendControl.ts',
  )
  const stores = [VOFriendControl.getInstance(), theirs.VOFriendControl.getInstance()]
  for (const [at, other] of [bob, ann].entries()) {
    stores[at].requestC_Friend_ApplyFriend(showIdOf(other.onServer.role))
    await ann.wait(300)
  }
  expect(stores.map(store => [store.getGoodFriendLength(), store.applyFriendNum])).toEqual([
    [1, 0],
    [1, 0],
  ])
})

test('whoever logs in here next finds nothing of what was begun', async () => {
  await ann.taps('ViewChatEntrance')
  await ann.write('text_input', 'my secret')
  await ann.taps('btn_close')
  go.login()
  await ann.taps('btn_begin')
  await ann.reachHome()
  await ann.taps('ViewChatEntrance')
  expect(await ann.see('text_input')).not.toContain('my secret')
  await ann.taps('btn_close')
})

test('among many conversations, the one that waits to be read is in sight', async () => {
  const { role } = ann.onServer
  const line = {
    to: role.id,
    channel: Channel.private,
    chatType: ChatType.text,
    chatTime: now(),
    chatParam: 0,
  }
  await ann.taps('ViewChatEntrance')
  for (const { id } of worldOf(role).residents.slice(0, 8))
    tellLine(role, { ...line, from: id, chatText: 'Hi' })
  await ann.see('btn_chat_state > img_point')
  for (const talk of store().conversations.slice(0, -1)) talk.noReadNum = 0
  await ann.taps('btn_chat_state')
  const { m_list_channel } = ChatControl.getInstance().view.m_item_channels
  expect(m_list_channel.scrollPane!.isAtBottom).toBe(true)
  for (const talk of store().conversations) store().closeConversation(talk)
  await ann.taps('btn_close')
})

test.each([
  [22, '{"key":1,"level":2,"power":3}', true],
  [22, '{"key":"1","level":2,"power":3}', false],
  [22, 'null', false],
  [9, '{"activityID":1.5,"teamGroup":0}', false],
  [9, '{', false],
  [2, '{', true],
])('a room of type %i with the text %s is listed: %s', (fightType, extend, isListed) => {
  expect(!!readRoomText(fightType, extend)).toBe(isListed)
})

test('a shared room is joined from its card, which closes; the partners write in the battle', async () => {
  await ann.taps('ButtonHomeCooperate')
  if (await ann.sees('text_close')) await ann.taps('text_close')
  await ann.taps('btn_friend', 'btn_create')
  await ann.wait(600)
  // The room has taken the menu's place, and the chat's line still lies above it.
  const { view: home } = HomePageControl.getInstance()
  expect(home.m_place_chat.parent).not.toBe(home)
  await ann.taps('btn_share_chat')
  await bob.taps('item_room > btn_join')
  for (const game of [ann, bob]) {
    await game.see('btn_chat')
    await game.seeNo('ViewGameSubloading')
  }
  expect(store().getChatList().at(-1)).toMatchObject({ fightType: 2, fightRoomState: 1 })
  await ann.wait(4000)
  await ann.taps('btn_chat')
  await say(ann, 'left side')
  await bob.taps('btn_chat')
  await bob.see('list_chat', 'left side')
  const quickWord = await bob.see('ViewPvpChatMain > txt_word#1')
  await bob.taps('ViewPvpChatMain > txt_word#1')
  await ann.see('list_chat', quickWord)
  // Nobody reads what is written to a robot, so it stays in the field.
  bob.isOffline = true
  bob.cutLine()
  await say(ann, 'still there?')
  await ann.see(word('fight_other_away'))
  expect(await ann.see('ViewPvpChatMain > text_input')).toContain('still there?')
  bob.isOffline = false
})

test('a room tells the gem of its team; the oldest line goes when the list is full; one of a sender who is gone is not told', async () => {
  const before = store().getChatList().length
  const line = { channel: 2, chatType: 1, chatTime: 0, chatText: '?', chatParam: 0 }
  tellLine(ann.onServer.role, { ...line, from: String(int64Of(5).toBigInt()) })
  // Data files of before may hold lines that no message can carry.
  tellLine(ann.onServer.role, { ...line, from: bob.onServer.role.id, chatParam: 2 ** 54 })
  await ann.wait(100)
  expect(store().getChatList()).toHaveLength(before)
  tellLine(ann.onServer.role, {
    from: bob.onServer.role.id,
    channel: 2,
    chatType: 3,
    chatTime: 0,
    chatText: '7',
    chatParam: 2,
    room: {
      ...{ fightType: 2, chatParam2: 0, extend: '', power: 0, heroes: [101] },
      gem: { gemID: 625701, gemLevel: 3, GemStar: 2 },
    },
  })
  await ann.wait(100)
  expect(store().getChatList().at(-1)?.gemData).toMatchObject({
    id: 625701,
    serverData: { level: 3, star: 2 },
  })
  vi.spyOn(store(), 'event').mockReturnValue(false as never)
  for (let count = 0; count <= MOST_LINES; count++)
    store().addPublic(VOChatItem.notice(ChatType.notice, String(count)))
  for (const lines of [store().getChatList(), store().getChatList(2001)])
    expect([lines.length, lines[0].chatContent]).toEqual([MOST_LINES, '1'])
})
