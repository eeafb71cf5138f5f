import { afterAll, expect, test } from 'vitest'
import { word } from '@/globals/word'
import { joinSharedRoom, linkTo, paramsOf } from '@/modules/gameMatch/panel_room/invitations'
import { VOMatchRoom } from '@/modules/gameMatch/vos/VOMatchRoom'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { myfriend } from '@/modules/protocol/myfriend'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { christmasTasks } from '../content/events/christmas'
import { settings } from '../content/settings'
import { setAttribute } from '../server/attributes'
import { bestWave, coopToday } from '../server/cooperation'
import { tellInformation } from '../server/information'
import { openMatchOf } from '../server/matches/Match'
import { roomOf } from '../server/matches/rooms'
import { circle } from '../server/people'
import { tell } from '../server/roles'
import { now } from '../server/time'
import { mapOf } from '../server/wire'
import { anotherVeteran, openAnother, reload } from './play/anotherPlayer'
import { Mode, ModePlayer } from './play/ModePlayer'
import { boardsOf, summon } from './play/meeting'
import { Partner } from './play/Partner'
import type { Player } from './play/Player'
import { veteran } from './play/startGame'

const ann = await veteran()
let ben = await anotherVeteran(ann)
afterAll(() => ann.stop())

const [, winTwice] = christmasTasks

const confirm = (game: Player, dialog: string, button?: string) => new Partner(game).confirm(dialog, button)

async function openRoom(game: Player, entrance: string, choice: string): Promise<void> {
  await new Partner(game).open(entrance, 'btn_friend')
  await game.tap('btn_friend')
  await confirm(game, 'ViewRoomMain', choice)
}

async function makeRoom(entrance: string) {
  await openRoom(ann, entrance, 'btn_create')
  await ann.until('a room', () => roomOf(ann.onServer.role))
  const room = roomOf(ann.onServer.role)!
  await ann.see(room.roomID)
  return room
}

async function join(number: string): Promise<void> {
  await ben.write('txt_roomID', number)
  await ben.tap('btn_join')
}

async function meetOnField(...games: Player[]): Promise<void> {
  for (const game of games) {
    await game.see('random_dice_me')
    await game.seeNo('ViewGameSubloading')
  }
}

/** Ann gives it up. */
async function endDuel(): Promise<void> {
  await ann.tap('btn_giveup')
  await confirm(ann, 'ViewAlert')
  for (const game of [ann, ben]) {
    await game.tap('ViewPvpEndDuel > btn_ensure')
    await game.reachHome()
  }
}

/** The client hears that it has so many friends. */
function tellFriends(count: number): void {
  const friends = mapOf(Array.from({ length: count }, (_, at) => [`${at}`, { showID: `${at}` }] as const))
  tell(ann.onServer.role, myfriend.Friend_GetGoodFriend, { friends })
}

test('friends meet by number, hold the same boards, and both come to the co-op end', async () => {
  // Ann's week card is to double her reward, but not that of a battle which ends long before her best.
  setAttribute(ann.onServer.role, Attr.ROLE_ATTR_PRIVILEGE_WEEKCARDTIME, now())
  coopToday(ann.onServer.role).isDoubling = true
  bestWave(ann.onServer.role).wave = 60
  tellInformation(ann.onServer.role)
  const { roomID } = await makeRoom('ButtonHomeCooperate')
  await openRoom(ben, 'ButtonHomeCooperate', 'btn_join')
  await join('123456789')
  await ben.see(word('room_match_roomID_max'))
  await join('1')
  await ben.see(word('room_refused_none'))
  await join(roomID)
  await meetOnField(ann, ben)
  expect(await ann.see('rewardPreview')).toBe(await ben.see('rewardPreview'))
  for (const game of [ann, ben]) await summon(game, 3)
  await ann.wait(30_000)
  const [own, other] = [await boardsOf(ann), await boardsOf(ben)]
  expect(own.map(({ pieces }) => pieces)).toEqual(other.map(({ pieces }) => pieces))
  await new Partner(ben).giveUp()
  await ann.see(word('fight_other_away'))
  await new Partner(ann).giveUp()

  tellFriends(settings.friend_max_friend_list_num.value)
  await ann.tap('btn_addFriend')
  await ann.see(word('friend_add_people_list'))
  tellFriends(0)
  const mayAsk = circle(ben.onServer.role)
  mayAsk.isOpen = false
  await ann.tap('btn_addFriend')
  await ann.see(word('friend_apply_closed'))
  mayAsk.isOpen = true
  await ann.tap('btn_addFriend')
  await ann.see('ViewPvpEndCoopration', '已发送好友申请')

  for (const game of [ann, ben]) await new Partner(game).goHome()
  const [hers, his] = [ann, ben].map(game => coopToday(game.onServer.role))
  expect(hers).toEqual(his)
  expect([hers.rewards, hers.bestWave > 1]).toEqual([1, true])
})

test('a partner who leaves at once costs the other no battle of the day', async () => {
  const usedBy = () => [ann, ben].map(game => coopToday(game.onServer.role).used)
  const before = usedBy()
  const { roomID } = await makeRoom('ButtonHomeCooperate')
  await openRoom(ben, 'ButtonHomeCooperate', 'btn_join')
  await join(roomID)
  await meetOnField(ann, ben)
  await new Partner(ben).giveUp()
  await new Partner(ben).goHome()
  await ann.see(word('fight_let_down'))
  await ann.reachHome()
  expect(usedBy().map((used, at) => used - before[at])).toEqual([0, 1])
})

test('friends who part early meet again, however often they do: in the search and by number', async () => {
  const part = async () => {
    await meetOnField(ann, ben)
    expect(openMatchOf(ann.onServer.role)).toBe(openMatchOf(ben.onServer.role))
    await new Partner(ben).giveUp()
    await new Partner(ben).goHome()
    await ann.see(word('fight_let_down'))
    await ann.reachHome()
    coopToday(ben.onServer.role).used = 0
  }
  for (let time = 0; time < 4; time++) {
    for (const game of [ann, ben]) await new Partner(game).search()
    await part()
  }
  const { roomID } = await makeRoom('ButtonHomeCooperate')
  await openRoom(ben, 'ButtonHomeCooperate', 'btn_join')
  await join(roomID)
  await part()
})

test('a co-op battle with a robot outlasts a reload, at its wave', async () => {
  await new Partner(ben).findBattle()
  await summon(ben, 3)
  await ben.wait(30_000)
  ben = await reload(ann, ben)
  await meetOnField(ben)
  expect(await ben.see('text_wave')).not.toBe(word('pve_battle_wave', 1))
  expect((await boardsOf(ben))[0].pieces).toHaveLength(3)
  await new Partner(ben).giveUp()
  await new Partner(ben).goHome()
  expect(coopToday(ben.onServer.role).rewards).toBe(2)
})

test('a co-op battle with a robot that was left for good is paid for the wave that it had come to', async () => {
  const { used, rewards } = coopToday(ben.onServer.role)
  await new Partner(ben).findBattle()
  await ben.wait(30_000)
  const match = openMatchOf(ben.onServer.role)!
  const seen = match.seen - 3600
  match.begun! -= 3600
  // Whatever scenes still come.
  Object.defineProperty(match, 'seen', { get: () => seen, set() {} })
  ben = await reload(ann, ben)
  await ben.until('the end', () => match.wave)
  await ben.see(word('match_battle_wave', match.wave))
  expect(coopToday(ben.onServer.role)).toMatchObject({ used: used + 1, rewards: rewards + 1 })
})

test('a closed panel gives its room up, and says so', async () => {
  await makeRoom('pvpModerl')
  await confirm(ann, 'ViewCreateRoom', 'btn_close')
  await ann.see(word('room_left'))
  expect(roomOf(ann.onServer.role)).toBeUndefined()
})

test('a room to which nobody comes closes in time, and says so', async () => {
  await makeRoom('pvpModerl')
  await ann.wait(1000 * settings.createRoom_auto_close_time.value)
  await ann.see(word('room_nobody_came'))
  await ann.seeNo('ViewCreateRoom')
})

test('a friend who comes while the host is in another app finds them in the battle, not a closed room', async () => {
  const { roomID } = await makeRoom('pvpModerl')
  ann.isOffline = true
  ann.cutLine()
  await ann.wait(100)
  ann.isFrozen = true
  await ben.wait(1000 * settings.createRoom_auto_close_time.value - 10_000)
  await openRoom(ben, 'pvpModerl', 'btn_join')
  await join(roomID)
  await ben.wait(15_000)
  ann.isOffline = ann.isFrozen = false
  await ann.wait(500)
  expect(await ann.sees(word('room_nobody_came'))).toBe(false)
  await meetOnField(ann, ben)
  await endDuel()
})

test('a link leads into a duel, and only once; its victory counts for the tasks that ask for versus wins', async () => {
  const { longRoomID } = await makeRoom('pvpModerl')
  const guest = await openAnother(
    ann,
    `?${linkTo(Object.assign(new VOMatchRoom(), { fightType: 3, longRoomID }))}`,
  )
  await guest.logInAsVeteran()
  await meetOnField(ann, guest)
  await guest.tap('btn_giveup')
  await confirm(guest, 'ViewAlert')
  await guest.tap('ViewPvpEndDuel > btn_again')
  await guest.see(word('继续对战'))
  for (const game of [ann, guest]) {
    await game.tap('ViewPvpEndDuel > btn_ensure')
    await game.see('pvpModerl')
  }
  expect(VOTaskControl.getInstance().getVOTaskById(winTwice.id)!.fenzi).toBe(1)
  await guest.wait(500)
  expect(await guest.sees(word('room_refused_none'))).toBe(false)
  const { browser } = await guest.load<typeof import('@/engine/browser')>('/src/engine/browser.ts')
  expect(browser.address).not.toContain('intoGameType')
})

test("two who follow each other's invitation at once meet, and neither reads of a closed room", async () => {
  for (const game of [ann, ben]) {
    await openRoom(game, 'pvpModerl', 'btn_create')
    await game.until('a room', () => roomOf(game.onServer.role))
  }
  const [hers, his] = [ann, ben].map(game => roomOf(game.onServer.role)!)
  const { joinSharedRoom: joinAsBen } = await ben.load<
    typeof import('@/modules/gameMatch/panel_room/invitations')
  >('/src/modules/gameMatch/panel_room/invitations.ts')
  joinSharedRoom({ fightType: 3, longRoomID: his.longRoomID })
  joinAsBen({ fightType: 3, longRoomID: hers.longRoomID })
  await ann.wait(300)
  for (const game of [ann, ben]) expect(await game.sees(word('room_refused_none'))).toBe(false)
  await meetOnField(ann, ben)
  await endDuel()
})

test("a link to an event's room waits on a slow line until the event is known", async () => {
  await new ModePlayer(ann).enter(Mode.coop)
  await ann.taps('btn_friend', 'ViewRoomMain > btn_create')
  await ann.until('a room', () => roomOf(ann.onServer.role))
  const { longRoomID } = roomOf(ann.onServer.role)!
  ben = await reload(ann, ben, `?${linkTo(Object.assign(new VOMatchRoom(), { fightType: 9, longRoomID }))}`)
  ben.lagMs = 500
  await meetOnField(ann, ben)
})

test.each([
  [2, '', [0, 1]],
  [9, '{"activityID":7,"teamGroup":0}', [7, 1, 0]],
  [9, '{"activityID":7,"teamGroup":1}', [7, 0, 0]],
  [17, '501,2', [501, 0]],
  [22, '{"key":3,"level":4}', [0, 0, 3, 4]],
  [9, '{broken', undefined],
  [22, 'null', undefined],
  [22, '{"key":"3"}', undefined],
  [20, '1.5', undefined],
  [6, '', undefined],
])('an invitation of fight type %i with %s joins with %j', (fightType, extra, params) => {
  expect(paramsOf({ fightType, longRoomID: 'a', extra })).toEqual(params)
})
