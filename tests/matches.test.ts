import { afterAll, beforeEach, expect, test, vi } from 'vitest'
import { FightType } from '@/modules/battle/base/fightTypes'
import { NetMod } from '@/modules/battle/base/kinds'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { MatchRefusal, match } from '@/modules/protocol/match'
import { goldLeagues } from '../content/events/leagues'
import { attribute, setAttribute } from '../server/attributes'
import { fightToRestore } from '../server/matches/comeBack'
import { leaveMatch, openMatchOf } from '../server/matches/Match'
import { settle } from '../server/matches/settle'
import { tallyOf } from '../server/matches/tallies'
import { answerings } from '../server/messages'
import { worldOf } from '../server/roles'
import { now } from '../server/time'
import { anotherPlayer } from './play/anotherPlayer'
import { GoldForm, startGoldLeague } from './play/leagues'
import type { Player } from './play/Player'
import { newPlayer } from './play/startGame'

// Queues and rooms, as the server answers. The clients stay at home: they are told nothing.

const ann = await newPlayer('Ann')
const ben = await anotherPlayer(ann, 'Ben')
afterAll(() => ann.stop())

const matchOf = (game: Player) => openMatchOf(game.onServer.role)

beforeEach(() => {
  for (const game of [ann, ben]) {
    game.onServer.send = () => {}
    if (matchOf(game)) leaveMatch(game.onServer.role, matchOf(game)!)
  }
})

function ask(game: Player, message: (typeof match)[keyof typeof match], content: object = {}): any {
  const { request } = answerings.get(message.id)!.message
  const sequels: (() => void)[] = []
  const player = Object.assign(Object.create(game.onServer), { afterReply: sequels.push.bind(sequels) })
  const reply = answerings.get(message.id)!.answer(request!.decode(request!.encode(content)), player)
  for (const sequel of sequels) sequel()
  return reply
}

const search = (game: Player) => ask(game, match.Match_Fight, { fightType: FightType.ladder })
const room = (game: Player, ids = {}) =>
  ask(game, match.Match_Duel_Fight, { fightType: FightType.roomDuel, ...ids })

test('two who search meet on the fight server, and neither can back out or search again', () => {
  search(ann)
  expect(matchOf(ann)).toBeUndefined()
  search(ben)
  expect(matchOf(ann)).toBe(matchOf(ben))
  expect(matchOf(ann)).toMatchObject({ netMod: NetMod.online, seats: [{ fighter: { nickName: 'Ann' } }, {}] })
  expect([ask(ann, match.Match_Cancel), search(ben)]).toEqual([
    { errorcode: MatchRefusal.alreadyMatched },
    { errorcode: MatchRefusal.fightNotOver },
  ])
})

test('who waits in vain gets a robot, and who has cancelled gets nothing', async () => {
  search(ben)
  ask(ben, match.Match_Cancel)
  search(ann)
  await ann.wait(5200)
  expect([matchOf(ann)?.netMod, matchOf(ben)]).toEqual([NetMod.robot, undefined])
})

test.each([
  ['the ladder', { fightType: FightType.ladder }],
  ['the gold league', { fightType: FightType.goldLeague, params: [goldLeagues[0].id] }],
])('in %s a newcomer meets a robot, and not who has played for months', async (_, wish) => {
  const roles = [ann, ben].map(({ onServer }) => onServer.role)
  const scores = roles.map(role => attribute(role, Attr.ROLE_ATTR_SCORE))
  startGoldLeague(ann, GoldForm.plain)
  for (const [at, score] of [720, 2400].entries()) setAttribute(roles[at], Attr.ROLE_ATTR_SCORE, score)
  for (const game of [ann, ben]) ask(game, match.Match_Fight, wish)
  await ann.wait(5200)
  for (const [at, role] of roles.entries()) setAttribute(role, Attr.ROLE_ATTR_SCORE, scores[at])
  expect([matchOf(ann)?.netMod, matchOf(ben)?.netMod]).toEqual([NetMod.robot, NetMod.robot])
})

test('no battle begins for who has gone away during the search, until they are back', async () => {
  const isThere = vi.spyOn(ann.onServer, 'isConnected', 'get').mockReturnValue(false)
  search(ann)
  await ann.wait(5200)
  search(ben)
  expect([matchOf(ann), matchOf(ben)]).toEqual([undefined, undefined])
  isThere.mockRestore()
  await ann.wait(5200)
  expect([matchOf(ann)?.netMod, matchOf(ben)?.netMod]).toEqual([NetMod.robot, NetMod.robot])
})

test('the first co-op battle, which comes once, is still to come for who has left it', () => {
  const begin = () => ask(ann, match.Match_Fight, { fightType: FightType.cooperationGuide })
  begin()
  expect([matchOf(ann)?.isTold, fightToRestore(ann.onServer.role), matchOf(ann)]).toEqual([
    true,
    { ret: 1 },
    undefined,
  ])
  begin()
  expect(matchOf(ann)?.isTold).toBe(true)
})

test.each(['roomID', 'longRoomID'])('a room is joined by its %s, once, and not by its host', key => {
  const ids = { [key]: room(ann)[key] }
  expect(room(ann, ids).errorcode).toBe(MatchRefusal.ownRoom)
  expect(room(ben, { ...ids, fightType: FightType.ladder }).errorcode).toBe(MatchRefusal.otherMode)
  room(ben, ids)
  const battle = matchOf(ben)
  expect(battle?.seats.map(({ wish }) => wish.room)).toEqual(['host', 'guest'])
  // They may have followed each other's invitation.
  expect(room(ben, ids).errorcode).toBeUndefined()
  expect(matchOf(ben)).toBe(battle)
})

test('a battle that nobody plays for an hour is lost, but not while the server was gone', async () => {
  const { role } = ann.onServer
  const { pause } = worldOf(role)
  const hadPause = { ...pause }
  search(ann)
  await ann.wait(5200)
  matchOf(ann)!.seen = now() - 3600
  Object.assign(pause, { since: now() - 3590, until: now() - 10 })
  expect(fightToRestore(role)).toMatchObject({ fightType: FightType.ladder })
  Object.assign(pause, hadPause)
  expect([fightToRestore(role), matchOf(ann)]).toEqual([{ ret: 1 }, undefined])

  // Nor is one lost that the server has broken off, whenever its player comes back.
  const { lostNum } = tallyOf(role, FightType.ladder)
  search(ann)
  await ann.wait(5200)
  matchOf(ann)!.seen = now() - 3600
  Object.assign(pause, { since: now() - 3590, until: now() - 3530 })
  expect([fightToRestore(role), matchOf(ann)]).toEqual([{ ret: 1 }, undefined])
  Object.assign(pause, hadPause)

  // Of two rivals, whoever came back first would win.
  search(ann)
  search(ben)
  matchOf(ann)!.seen = now() - 3600
  Object.assign(pause, { since: now() - 3590, until: now() - 10 })
  for (const { onServer } of [ann, ben]) expect(fightToRestore(onServer.role)).toEqual({ ret: 1 })
  expect([matchOf(ben), tallyOf(role, FightType.ladder).lostNum]).toEqual([undefined, lostNum])

  // But a victory that only wasn't paid yet stays one.
  search(ann)
  search(ben)
  const won = matchOf(ann)!
  won.seen = now() - 3600
  for (const seat of won.seats) seat.isWon = seat.fighter.id === role.id
  const { winNum } = tallyOf(role, FightType.ladder)
  expect(fightToRestore(role)).toEqual({ ret: 1 })
  expect([matchOf(ben), tallyOf(role, FightType.ladder).winNum]).toEqual([undefined, winNum + 1])
  Object.assign(pause, hadPause)
})

test('a room that is given up is gone, but only its host can give it up', () => {
  const { roomID } = room(ann)
  ask(ben, match.Match_Duel_Cancel, { roomID })
  expect(room(ann, { roomID }).errorcode).toBe(MatchRefusal.ownRoom)
  ask(ann, match.Match_Duel_Cancel, { roomID })
  expect(room(ben, { roomID }).errorcode).toBe(MatchRefusal.noRoom)
})

test("at its end a battle starts from the trophies that the season's end has left", () => {
  search(ann)
  search(ben)
  const found = matchOf(ann)!
  const roles = [ann, ben].map(({ onServer }) => onServer.role)
  for (const [at, role] of roles.entries()) setAttribute(role, Attr.ROLE_ATTR_SCORE, 100 * (at + 1))
  settle(found, roles, role => role === roles[0])
  expect(found.seats.map(({ fighter }) => fighter.score)).toEqual([100, 200])
})
