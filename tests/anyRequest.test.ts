import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { format } from 'node:util'
import { afterAll, expect, test, vi } from 'vitest'
import type { Message } from '@/common/net/Message'
import { clock } from '@/engine/clock'
import { TestTime } from '@/engine/node/TestTime'
import { Job } from '@/modules/game_union/guildKinds'
import type { Structure } from '@/modules/protocol/data/struct'
import { ItemTableData } from '@/staticdata/items'
import { item } from '../content/rows'
import { attributes } from '../server/attributes'
import { give, stacksOf } from '../server/bag'
import { Dice, dice } from '../server/dice'
import { foundGuild } from '../server/guilds'
import { rowsOf } from '../server/tables'
import { runTimers } from '../server/time'
import { Forger } from './play/Forger'
import { Stranger } from './play/Stranger'
import { testServer } from './play/testServer'

// Several players say whatever can be said, plausibly and wildly. A new message is tried as soon as it is declared.
// To look further: SEED=7 REQUESTS=100000 npm test -- anyRequest

const { SEED = '1', REQUESTS = '4000' } = process.env
/** So often the same request may pay and cost nothing, as adverts do. */
const MOST_GIFTS = 40
/** More of one thing at once is no prize, but a number that a client has made up. */
const MOST_AT_ONCE = 5_000_000
const DAY_MS = 86_400_000

const files = import.meta.glob<Record<string, object>>(['../src/modules/protocol/*.ts', '!**/*.test.ts'], {
  eager: true,
})
const messages = Object.values(files)
  .flatMap(file => Object.entries(file))
  .flatMap(([group, declared]) => (/^[a-z]/.test(group) ? Object.entries<Message>(declared as never) : []))
const requests = messages.filter(([, { request }]) => request)
const byId = new Map(messages.map(([, message]) => [message.id, message]))

const chance = new Dice(`requests ${SEED}`)
const time = new TestTime(new Date(2026, 11, 26, 12).getTime())
clock.random = () => chance.next()
dice.seed(SEED)

const home = mkdtempSync(join(tmpdir(), 'requests-'))
const server = await testServer(home)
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

function letTimePass(): void {
  saying = 'time passes'
  if (chance.next() < 0.05) time.skip(chance.next() < 0.02 ? DAY_MS : 3000)
  runTimers()
}

test(`no request harms the server or others (seed ${SEED})`, () => {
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
  const guild = foundGuild(ann, { name: 'Us', notice: '', flag: 1, enterType: 1, enterScore: 0 })
  for (const [{ id }, job] of [
    [ann, Job.president],
    [ben, Job.member],
  ] as const)
    guild.members.push({ id, job, joined: 0, contribution: 0 })
  for (let count = 1; count <= Number(REQUESTS); count++) {
    const who = chance.anyOf(players)
    enter(who)
    sayAnything(who)
    if (who.player.isPresent && chance.next() < 0.01) endow(who)
    letTimePass()
    if (count % 1000 === 0) enter(new Stranger(server.game, `Bystander${count}`, chance.anyOf([1, 3])))
  }
  vi.restoreAllMocks()
  expect([...faults].map(([what, said]) => `${what}\n  after: ${said}`).join('\n\n')).toBe('')
})
