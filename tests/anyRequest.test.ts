import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { format } from 'node:util'
import { afterAll, expect, test, vi } from 'vitest'
import type { Message } from '@/common/net/Message'
import { clock } from '@/engine/clock'
import { TestTime } from '@/engine/node/TestTime'
import { FIGHT_RULES } from '@/modules/battle/base/fightTypes'
import { MonsterType } from '@/modules/battle/base/monster/monsterKinds'
import { fieldsOf, int, type Structure } from '@/modules/protocol/data/struct'
import { fight } from '@/modules/protocol/fight'
import { match } from '@/modules/protocol/match'
import { ItemTableData } from '@/staticdata/items'
import { allEvents } from '../content/allEvents'
import { item } from '../content/rows'
import { attributes } from '../server/attributes'
import { give, stacksOf } from '../server/bag'
import { Dice, dice } from '../server/dice'
import { startEvent } from '../server/events/course'
import { runsOf } from '../server/events/runs'
import { leaveMatch, type Match, openMatchOf, seatOf } from '../server/matches/Match'
import { modes } from '../server/matches/Mode'
import { circle } from '../server/people'
import type { Role } from '../server/roles'
import { rowsOf } from '../server/tables'
import { runTimers } from '../server/time'
import { int64Of } from '../server/wire'
import { Forger } from './play/Forger'
import { Stranger } from './play/Stranger'
import { testServer } from './play/testServer'
import { guildWith } from './play/visitors'

// Several players say whatever can be said, plausibly and wildly. A new message is tried as soon as it is declared.
// To look further: SEED=7 REQUESTS=100000 npm test -- anyRequest

const { SEED = '1', REQUESTS = '4000' } = process.env
/** So often the same request may pay and cost nothing, as adverts do. */
const MOST_GIFTS = 40
/** More of one thing at once is no prize, but a number that a client has made up. */
const MOST_AT_ONCE = 5_000_000
/** Not even a battle against the clock has so many in 40 seconds. */
const MOST_WAVES = 20
const DAY_MS = 86_400_000
const [BEAT_MS, LATE_MS] = [200, 2000]
/** Of one battle, in bytes. */
const MOST_KEPT = 200_000
/** Longer than a battle waits for a player whose partner has given up. */
const MOST_AWAY_SECONDS = 11 * 60

const files = import.meta.glob<Record<string, object>>(['../src/modules/protocol/*.ts', '!**/*.test.ts'], {
  eager: true,
})
const messages = Object.values(files)
  .flatMap(file => Object.entries(file))
  .flatMap(([group, declared]) => (/^[a-z]/.test(group) ? Object.entries<Message>(declared as never) : []))
const requests = messages.filter(([, { request }]) => request)
/** No row has this id. */
const NOTHING = 987_654_321
const fightRequests = Object.entries<Message>(fight).filter(
  ([, { id, request }]) => request && id > fight.Fight_Role_Login.id,
)
const byId = new Map(messages.map(([, message]) => [message.id, message]))

const chance = new Dice(`requests ${SEED}`)
const time = new TestTime(new Date(2026, 11, 26, 12).getTime())
clock.random = () => chance.next()
dice.seed(SEED)

const home = mkdtempSync(join(tmpdir(), 'requests-'))
let server = await testServer(home)
afterAll(async () => {
  await server.stop()
  rmSync(home, { recursive: true })
})

/** By what went wrong: what was said when it first did. */
const faults = new Map<string, string>()
let saying = ''
const fault = (what: string): unknown => faults.has(what) || faults.set(what, saying.slice(0, 500))

const forger = new Forger(chance)
const players = [3, 3, 1].map(
  (zone, at) => new Stranger(server.game, ['Annabel', 'Benjamin', 'Cidney'][at], zone),
)
for (const who of players)
  who.listen = (id, content) => {
    if (chance.next() < 0.2) forger.learn(byId.get(id)!.reply!.decode(content))
  }

function enter(who: Stranger): void {
  saying = `${who.name} logs in`
  if (!who.player.isPresent && !who.enter()) fault('Somebody cannot log in any more')
}

function goodsOf({ player: { role } }: Stranger): Map<string, number> {
  const goods = new Map(
    Object.entries(attributes(role)).map(([index, value]) => [`attribute ${index}`, value]),
  )
  for (const { id, count } of stacksOf(role)) goods.set(`item ${id}`, (goods.get(`item ${id}`) ?? 0) + count)
  return goods
}

/** Tells whether it has paid and cost nothing. */
function isGift(
  name: string,
  before: ReadonlyMap<string, number>,
  after: ReadonlyMap<string, number>,
): boolean {
  const changes = [...new Set([...before.keys(), ...after.keys()])].map(thing => {
    const [had, has] = [before.get(thing) ?? 0, after.get(thing) ?? 0]
    if (!(has >= 0)) fault(`${name}: ${thing} falls to ${has}`)
    const gained = thing.startsWith('item') || has < had ? has - had : 0
    if (gained > MOST_AT_ONCE) fault(`${name}: ${thing} grows by ${gained}`)
    return gained
  })
  return changes.some(gained => gained > 0) && changes.every(gained => gained >= 0)
}

function bytesOf(content: object, request: Structure): Uint8Array {
  const bytes = request.encode(content)
  // Other clients may write what ours cannot.
  if (chance.next() < 0.1) bytes.fill(chance.between(0, 255), chance.between(0, bytes.length - 1))
  return bytes
}

/** Says something, and says it again as long as that pays. */
function sayAnything(who: Stranger): void {
  const [name, { id, request }] = chance.anyOf(requests)
  const content = forger.request(request as Structure)
  const bytes = bytesOf(content, request as Structure)
  saying = `${name} ${JSON.stringify(content)} ${Buffer.from(bytes).toString('hex')}`
  for (let gifts = 0; who.player.isPresent; gifts++) {
    const before = goodsOf(who)
    try {
      who.askBytes(id, bytes)
    } catch (error) {
      fault(format(error).split('\n').slice(0, 5).join('\n'))
    }
    if (!who.player.isPresent || !isGift(name, before, goodsOf(who))) return
    if (gifts > MOST_GIFTS) {
      fault(`${name} pays again and again`)
      return
    }
  }
}

/** Without means, much would be refused before it is tried. */
function endow({ player: { role } }: Stranger): void {
  const things = chance.someOf(rowsOf(ItemTableData), 30)
  give(
    role,
    things.map(({ id, canStacking }) => item(id, canStacking ? 50 : 1)),
  )
}

/** The kinds of battle take turns. */
const kinds = chance.someOf([...modes.keys()])

/** Brings two players into one battle, of the next kind that they may play now. */
function meet(one: Stranger, other: Stranger): Match {
  const roles = [one, other].map(({ player }) => player.role)
  const params = [0, ...runsOf(roles[0]).map(({ id }) => id)]
  // Strangers who let each other down again and again would soon find no room open.
  circle(roles[0]).friends = [roles[1].id]
  // Nor does anybody meet whom they have blocked, be it by a wild request.
  for (const role of roles) circle(role).blocked = []
  kinds.push(kinds.shift()!)
  for (const wish of kinds.flatMap(fightType => params.map(id => ({ fightType, params: [id] })))) {
    for (const role of roles) if (openMatchOf(role)) leaveMatch(role, openMatchOf(role)!)
    const room = one.ask(match.Match_Duel_Fight, wish)!
    if (room.errorcode) for (const who of [one, other]) who.ask(match.Match_Fight, wish)
    else other.ask(match.Match_Duel_Fight, { ...wish, longRoomID: room.longRoomID })
    const found = openMatchOf(roles[0])
    if (found?.isTold && found === openMatchOf(roles[1])) return found
  }
  throw new Error('No battle is open to two.')
}

/** What clients say of monsters is about those that there can be. */
function learnMonsters(): void {
  const gids = [0, 1, 2].flatMap(wave =>
    [1, 2].flatMap(side => [1, 2, 3, 6].map(kind => 100_000 * wave + 10_000 * kind + 1000 * side + 1)),
  )
  forger.learn({ monsterGid: gids, monsterBlood: gids, monsterType: Object.values(MonsterType) })
}

const isPlaying = ({ player: { role } }: Stranger): boolean => !!openMatchOf(role)

/**
 * Two players meet, and their clients say on the battle's connection whatever can be said there, one thing above all. Or the
 * first one plays on, unharmed, while the second says all that.
 */
async function fightAnyhow(isAttack: boolean, ...pair: [Stranger, Stranger]): Promise<void> {
  saying = 'two players meet'
  const found = meet(...pair)
  const battle = `a battle of kind ${found.fightType}`
  learnMonsters()
  const before = pair.map(goodsOf)
  const ends = pair.map(({ name, listen, player: { role, zone } }) => {
    const end = new Stranger(server.game, `${name} in battle`, zone, '/fight')
    end.listen = listen
    end.ask(fight.Fight_Role_Login, { fightToken: seatOf(found, role).token, roleID: int64Of(role.id) })
    end.ask(fight.Fight_Loading_Ready, {})
    return end
  })
  forger.present = pair.map(({ player }) => int64Of(player.role.id))
  const favourite = chance.anyOf(fightRequests)
  for (let beat = 0; beat < 200; beat++) {
    const [name, { id, request }] = chance.next() < 0.7 ? favourite : chance.anyOf(fightRequests)
    const content = forger.request(request as Structure)
    saying = `${name} ${JSON.stringify(content)} in ${battle}`
    if (id !== fight.Fight_Give_Up.id || chance.next() < 0.1)
      (isAttack ? ends[1] : chance.anyOf(ends)).askBytes(id, bytesOf(content, request as Structure))
    // Whose pulse stops is no longer heard. A phone begins late.
    for (const [at, end] of ends.entries())
      if (!isAttack || at || beat * BEAT_MS > LATE_MS) end.ask(fight.Fight_Monster_Blood_SYNC, {})
    time.skip(BEAT_MS)
    runTimers()
  }
  forger.present = []
  if (found.wave > MOST_WAVES) fault(`In 40 seconds, ${battle} comes to wave ${found.wave}`)
  if (JSON.stringify(found).length > MOST_KEPT) fault(`The server keeps too much of ${battle}`)
  if (isAttack) seeUnharmed(pair[0].player.role, found, battle)
  for (const { player } of ends) player.leave()
  for (let second = 0; second < MOST_AWAY_SECONDS && pair.some(isPlaying); second++) {
    time.skip(1000)
    runTimers()
  }
  for (const [at, who] of pair.entries()) {
    if (isPlaying(who)) fault(`Somebody does not get out of ${battle}`)
    isGift(battle, before[at], goodsOf(who))
  }
}

/** Partners may spoil each other's battle, rivals not even that. */
function seeUnharmed(victim: Role, found: Match, battle: string): void {
  const seat = seatOf(found, victim)
  const isRival = FIGHT_RULES[found.fightType]?.mode === 'versus'
  const hasLost = seat.isWon === false || found.fight?.lives[found.seats.indexOf(seat)] != null
  if (isRival && (hasLost || found.wave)) fault(`A client harms its rival in ${battle}`)
}

function letTimePass(): void {
  saying = 'time passes'
  if (chance.next() < 0.05) time.skip(chance.next() < 0.02 ? DAY_MS : 3000)
  runTimers()
}

test(`no request harms the server or others (seed ${SEED})`, async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {})
  vi.spyOn(console, 'error').mockImplementation((...values) => {
    fault(
      format(...values)
        .split('\n')
        .slice(0, 5)
        .join('\n'),
    )
  })
  for (const who of players) enter(who)
  const [ann, ben] = players.map(({ player }) => player.role)
  guildWith('Us', [ann, ben])
  for (let count = 1; count <= Number(REQUESTS); count++) {
    const who = chance.anyOf(players)
    enter(who)
    sayAnything(who)
    if (who.player.isPresent && chance.next() < 0.01) endow(who)
    letTimePass()
    if (count % 50 === 0) startEvent(ann, chance.anyOf(allEvents).clientType)
    if (count % 200 === 0) {
      for (const each of players) enter(each)
      await fightAnyhow(count % 400 !== 0, players[0], players[1])
    }
    if (count % 1000 === 0) enter(new Stranger(server.game, `Bystander${count}`, chance.anyOf([1, 3])))
  }
  saying = 'the server begins anew'
  await server.stop()
  server = await testServer(home)
  for (const { name, zone } of players) enter(new Stranger(server.game, name, zone))
  vi.restoreAllMocks()
  expect([...faults].map(([what, said]) => `${what}\n  after: ${said}`).join('\n\n')).toBe('')
})

test('whoever names what does not exist leaves nothing of it behind', () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {})
  const who = new Stranger(server.game, 'Dorothea')
  for (const [, { id, request }] of requests) {
    const numbers = fieldsOf(request as Structure).filter(({ of, rows }) => of === int && !rows)
    enter(who)
    who.askBytes(id, request!.encode(Object.fromEntries(numbers.map(({ name }) => [name, NOTHING]))))
  }
  // The client's own numbers have any keys, but not many.
  const { clientInts: _, ...kept } = who.player.role.kept
  expect(JSON.stringify(kept)).not.toContain(`"${NOTHING}":`)
})
