import { afterAll, expect, test } from 'vitest'
import { MessageManager } from '@/common/net/MessageManager'
import { SocketType } from '@/common/net/SocketClient'
import { callPage, tellPage } from '@/globals/PageGlobals'
import type * as Competition from '@/modules/activity_player_completition/vos/VoGroupMatchControl'
import { VoGroupMatchControl } from '@/modules/activity_player_completition/vos/VoGroupMatchControl'
import { OtherVoice } from '@/modules/battle/public_ui/panel_pve_play/VoiceChatControl'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { words } from '../content/words'
import { setAttribute } from '../server/attributes'
import { ladderOf } from '../server/ladder'
import { openMatchOf } from '../server/matches/Match'
import { now } from '../server/time'
import { anotherPlayer, reload } from './play/anotherPlayer'
import { Duelist } from './play/Duelist'
import { boardsOf, meet, summon } from './play/meeting'
import type { Player } from './play/Player'
import { newPlayer } from './play/startGame'

// Two whole clients fight each other. Each test goes on where the last one ended.

const ann = await newPlayer('Ann')
let ben = await anotherPlayer(ann, 'Ben')
afterAll(() => ann.stop())
// On a busy machine this takes longer than a test may.
await ben.load('/src/modules/battle/battleScript.ts')

// No new level comes between the battles. Ben is far ahead.
for (const [game, level] of [
  [ann, 20],
  [ben, 25],
] as const) {
  setAttribute(game.onServer.role, Attr.ROLE_ATTR_LEVEL, level)
  await new Duelist(game).confirm('ViewLevelChange', 'btn_confirm')
}

// Ann's host has a voice room, and so has Ben's until he loads his page anew.
const voiceRoom = (call: typeof callPage) => ({
  __activeJoinVoIPChat: () => call('calljoinVoIPChatComplete', true),
  __setVoIPChatMuteConfig: () => call('callVoIPChatMuteConfigComplete'),
})
const bensPage = await ben.load<typeof import('@/globals/PageGlobals')>('/src/globals/PageGlobals.ts')
tellPage(voiceRoom(callPage))
bensPage.tellPage(voiceRoom(bensPage.callPage))

async function annsBars() {
  const { PvePlayControl } = await import('@/modules/battle/public_ui/panel_pve_play/PvePlayControl')
  return PvePlayControl.getInstance().view
}

async function bensVoiceAtAnn(): Promise<number> {
  await ann.wait(300)
  return (await annsBars()).m_btn_other_receiver.c_isType.selectedIndex
}

const breaks: number[] = []
for (const type of Object.values(SocketType)) {
  const client = MessageManager.getInstance().getSocketByType(type)
  client.on('EVENT_BROKEN', client, () => breaks.push(type))
}

const tallies = () =>
  [ann, ben].map(game => ladderOf(game.onServer.role).tally).map(t => [t.winNum, t.lostNum])
const isPlayedByRobot = (by: Player) =>
  by.inBattle(({ VOPveControl }) => VOPveControl.getInstance().m_playerInfoOther.isTrusteeship)

async function expectSameBoards(): Promise<void> {
  await ann.wait(300)
  expect(await boardsOf(ben)).toEqual(await boardsOf(ann))
}

async function bothGoHome(): Promise<void> {
  for (const game of [ann, ben]) await game.see('ViewPvpEnd')
  for (const game of [ann, ben]) await new Duelist(game).goHome()
}

test('a quick match brings two people together, and each sees what the other builds', async () => {
  await meet(ann, ben)
  await ann.see('text_name_other', 'Ben')
  await summon(ann, 2)
  await summon(ben, 3)
  await expectSameBoards()
  expect((await boardsOf(ann)).map(({ pieces }) => pieces.length).sort()).toEqual([2, 3])
})

async function say(what: string): Promise<void> {
  await ann.tap('btn_expression')
  await ann.tap(what)
  await ann.wait(400)
}

test('emotes and quick words show on both sides, until the other one is muted', async () => {
  await say(words.fight_phrase_luck.ch)
  await ann.see('panel_chatWord_me', words.fight_phrase_luck.ch)
  await ben.see('panel_chatWord_other', words.fight_phrase_luck.ch)
  await say('list_expression > loader_icon')
  await ben.see('panel_expressShow_other')
  await ben.seeNo('panel_expressShow_other')
  await ben.tap('btn_expression')
  await ben.tap('panel_expressionList > btn_mute')
  await ben.tap([320, 300])
  await say('list_expression > loader_icon')
  expect([await ann.sees('panel_expressShow_me'), await ben.sees('panel_expressShow_other')]).toEqual([
    true,
    false,
  ])
})

test('whom a player blocks in the middle of the battle is silent from then on, until they are released', async () => {
  async function annHearsBen(): Promise<boolean> {
    await ben.tap('btn_expression')
    await ben.tap('list_expression > loader_icon')
    await ann.wait(400)
    return ann.sees('panel_expressShow_other')
  }
  await ben.tap('btn_chat')
  await ben.tap('ViewPvpChatMain > txt_word#0')
  await ben.tap('ViewPvpChatMain > btn_close')
  await ann.taps(
    'btn_chat',
    'ViewPvpChatMain > item_head',
    words.role_btn_blacklist.ch,
    'ViewAlert > btn_ensure',
  )
  expect(await annHearsBen()).toBe(false)
  await ann.taps(words.role_btn_release.ch, 'ViewCheckRoleInfo > btn_close', 'ViewPvpChatMain > btn_close')
  expect(await annHearsBen()).toBe(true)
})

test('who enters the voice room calls the other, who sees whether they speak', async () => {
  expect([await bensVoiceAtAnn(), await ann.sees('item_invitation')]).toEqual([OtherVoice.away, false])
  await ben.tap('btn_my_microphone')
  await ann.see('item_invitation')
  expect(await bensVoiceAtAnn()).toBe(OtherVoice.speaks)
  await ann.tap('btn_my_receiver')
  await ben.tap('btn_my_microphone')
  expect(await bensVoiceAtAnn()).toBe(OtherVoice.listens)
  expect([await ann.sees('item_invitation'), await ben.sees('item_invitation')]).toEqual([false, false])
})

test('no sound line is taken for a dead one', async () => {
  await ann.wait(6000)
  expect(breaks).toEqual([])
})

test('a short break loses nothing', async () => {
  ann.cutLine()
  await summon(ann, 1)
  await ann.wait(1000)
  await expectSameBoards()
  expect(await isPlayedByRobot(ben)).toBe(false)
})

test('a dead connection that nobody closes is noticed in the fight, and loses nothing', async () => {
  ann.hushLine()
  await summon(ann, 1)
  await ann.see(words.fight_line_slow.ch)
  await ann.until('the same boards', async () => {
    const [anns, bens] = await Promise.all([ann, ben].map(boardsOf))
    return anns[0].pieces.length && JSON.stringify(anns) === JSON.stringify(bens)
  })
})

test('a robot plays for a hidden page, which then finds the battle as it stands', async () => {
  ben.isFrozen = true
  await ann.see(words.fight_other_away.ch)
  await ann.wait(4000)
  ben.isFrozen = false
  await ann.see(words.fight_other_back.ch)
  await expectSameBoards()
})

test('who leaves again at once is not spoken of a second time, but their picture is grey', async () => {
  const toBe = (away: boolean) =>
    ann.until('their picture', async () => (await annsBars()).m_itemHead_other.grayed === away)
  ben.isFrozen = true
  await toBe(true)
  expect(await ann.sees(words.fight_other_away.ch)).toBe(false)
  ben.isFrozen = false
  await toBe(false)
})

test('a page that is loaded anew is back in the same fight within 5 s, and plays on', async () => {
  const match = openMatchOf(ann.onServer.role)
  await ben.tap('btn_chat')
  await ben.tap('ViewPvpChatMain > txt_word#0')
  await ben.see('ViewPvpChatMain > list_chat', words.fight_phrase_hello.ch)
  ben = await reload(ann, ben)
  const reloaded = ann.date
  await ben.see('random_dice_me')
  expect([ann.date - reloaded < 5000, openMatchOf(ben.onServer.role)]).toEqual([true, match])
  await expectSameBoards()
  expect([await isPlayedByRobot(ann), await bensVoiceAtAnn()]).toEqual([false, OtherVoice.cannotJoin])
  await say('list_expression > loader_icon')
  expect(await ben.sees('panel_expressShow_other'), 'whom Ben has muted stays so').toBe(false)
  await ben.tap('btn_chat')
  await ben.see('ViewPvpChatMain > list_chat', words.fight_phrase_hello.ch)
  await ben.tap('ViewPvpChatMain > btn_close')
})

test('a server that has forgotten its connections finds both in the fight again', async () => {
  ann.server.game.players.clear()
  for (const game of [ann, ben]) game.cutLine()
  await ann.wait(3000)
  await expectSameBoards()
  expect([await isPlayedByRobot(ann), await isPlayedByRobot(ben)]).toEqual([false, false])
})

test('a server that crashes finds the fight in its data file when it starts again, and both play on', async () => {
  const piecesOn = async (game: Player) => (await boardsOf(game)).map(({ pieces }) => pieces)
  const [before, match] = [await piecesOn(ann), openMatchOf(ann.onServer.role)!]
  await ann.restartServer(2000)
  await ann.wait(2000)
  const restored = openMatchOf(ann.onServer.role)!
  expect([restored === match, restored.seeds]).toEqual([false, match.seeds])
  expect([await isPlayedByRobot(ann), await isPlayedByRobot(ben)]).toEqual([false, false])
  for (const [side, pieces] of (await piecesOn(ann)).entries())
    expect(pieces).toEqual(expect.arrayContaining(before[side]))
  // They have the energy that they had when the scene was kept.
  await ann.wait(5000)
  await summon(ben, 1)
  await expectSameBoards()
})

test('who gives up has lost, the other is told so, and each is paid once', async () => {
  // With her card a victory brings five trophies more.
  setAttribute(ann.onServer.role, Attr.ROLE_ATTR_MONTH_CARD_NUM, 1)
  setAttribute(ann.onServer.role, Attr.ROLE_ATTR_PRIVILEGE_MONTHCARDTIME, now())
  await ben.tap('btn_giveup')
  await new Duelist(ben).confirm('ViewAlert')
  for (const game of [ann, ben]) await game.see('ViewPvpEnd', '\n35\n')
  await bothGoHome()
  await ann.wait(6000)
  await ann.see('txt_cup', '35')
  expect(tallies()).toEqual([
    [1, 0],
    [0, 1],
  ])
})

test('who builds nothing loses, even if their page stands still again and again', async () => {
  await meet(ann, ben)
  await summon(ben, 4)
  for (let seconds = 0; openMatchOf(ben.onServer.role) && seconds < 300; seconds += 4) {
    ann.isFrozen = true
    await ben.wait(3500)
    ann.isFrozen = false
    await ben.wait(500)
  }
  await bothGoHome()
  expect(tallies()).toEqual([
    [1, 1],
    [1, 1],
  ])
})

test('a battle against a robot outlasts reloads and a lost session, and then ends as any other', async () => {
  await new Duelist(ben).findBattle()
  for (const pieces of [3, 1]) {
    await summon(ben, pieces)
    await ben.wait(6000)
    const [own] = await boardsOf(ben)
    ben = await reload(ann, ben)
    await ben.see('random_dice_me')
    expect((await boardsOf(ben))[0]).toEqual({ ...own, energy: expect.any(Number) })
  }
  ben.onServer.game.players.delete(ben.onServer.session)
  ben.cutLine()
  await ben.wait(2000)
  await new Duelist(ben).giveUp()
  await new Duelist(ben).goHome()
  expect(tallies()[1]).toEqual([1, 2])
})

test.each([
  ['fight_unreachable', { fightModule: 2, fightServerIp: '127.0.0.1', fightServerPort: 1 }],
  ['fight_unknown_mode', { fightType: 99 }],
] as const)('a match that leads nowhere ends at home with %s', async (why, result) => {
  const { match } = await import('@/modules/protocol/match')
  await new Duelist(ann).search()
  await ann.see('ViewMatching')
  ann.onServer.send(match.Match_Result, { fightType: 1, ...result })
  await ann.see(words[why].ch)
  await ann.reachHome()
  expect([await ann.sees('ViewMatching'), await ann.sees('pvpModerl')]).toEqual([false, true])
})

test('whose client has gone home by mistake is led back to the duel by the next search', async () => {
  const { FightEndReason, fight } = await import('@/modules/protocol/fight')
  await meet(ann, ben)
  ann.onServer.send(fight.Fight_FightEnd, { reason: FightEndReason.calledOff })
  await ann.reachHome()
  await ann.wait(10_000)
  await new Duelist(ann).search()
  await ann.see('random_dice_me')
  await new Duelist(ben).giveUp()
  for (const game of [ann, ben]) await new Duelist(game).goHome()
})

test.each([
  ['breaks', () => ann.cutLine()],
  ['dies unnoticed', () => ann.hushLine()],
])('whose line %s as a match is found comes to its battle all the same', async (_, end) => {
  for (const game of [ann, ben]) await new Duelist(game).search()
  await ann.until('a match', () => openMatchOf(ann.onServer.role))
  ann.isOffline = true
  end()
  await ann.wait(3500)
  ann.isOffline = false
  for (const game of [ann, ben]) await game.see('random_dice_me')
  await new Duelist(ann).giveUp()
  for (const game of [ann, ben]) await new Duelist(game).goHome()
})

test('whose page is thrown away in the background reads at the next login how the battle ended', async () => {
  await meet(ann, ben)
  ben.isFrozen = true
  await new Duelist(ann).giveUp()
  await ann.wait(3000)
  ben = await reload(ann, ben)
  await ben.see(words.match_battle_won.ch)
  for (const game of [ann, ben]) await new Duelist(game).goHome()
})

test('two who are far apart begin a competition in different rooms, where each has a chance', async () => {
  const path = '/src/modules/activity_player_completition/vos/VoGroupMatchControl.ts'
  const bens = await ben.load<typeof Competition>(path)
  const rooms = [VoGroupMatchControl, bens.VoGroupMatchControl].map(
    store => store.getInstance().match?.roomID,
  )
  expect(rooms).toEqual([1, 2])
})
