import { expect, test, vi } from 'vitest'
import type { Message } from '@/common/net/Message'
import { clock } from '@/engine/clock'
import { TestTime } from '@/engine/node/TestTime'
import { Job } from '@/modules/game_union/guildKinds'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { fieldsOf, type Structure } from '@/modules/protocol/data/struct'
import { role as roleMessages } from '@/modules/protocol/role'
import { roleemail } from '@/modules/protocol/roleemail'
import { RechargeTableData } from '@/staticdata/shop'
import { allActivities, allEvents } from '../content/allEvents'
import { goods } from '../content/allGoods'
import { item } from '../content/rows'
import { SEASON_DAYS } from '../content/seasons'
import { attribute, setAttribute } from '../server/attributes'
import { give, stacksOf } from '../server/bag'
import { dice } from '../server/dice'
import { arranged } from '../server/events/calendar'
import { followEvents } from '../server/events/course'
import { addScore } from '../server/events/ranking'
import { runsOf } from '../server/events/runs'
import { guildsOf } from '../server/guilds/guilds'
import { frontOf } from '../server/guilds/guildWar'
import { skipCompetitions } from '../server/messages/competitions'
import { type Role, worldOf } from '../server/roles'
import { rowsOf } from '../server/tables'
import { advance, taskRules } from '../server/tasks'
import { deliver, maySell } from '../server/till'
import { dayOf, runTimers, startOf } from '../server/time'
import { advanceAll } from './play/advanceAll'
import { Forger } from './play/Forger'
import type { Stranger } from './play/Stranger'
import { openToVisitors } from './play/visitors'

// On one evening a day, a week, a month, a season and all events end. Who takes a prize before that has no more in the
// end than who lets it lie. Claims are found by trying: a new one is in it as soon as its message is declared.

const DAY_MS = 86_400_000
/** A Monday. The season that begins here ends with the month, on a Sunday. */
const time = new TestTime(new Date(2027, 0, 4, 20).getTime())
/** Whoever draws has the same luck. */
clock.random = () => 0.4
const ZONE = 1
const MOST_REQUESTS = 400

const { visitor } = await openToVisitors()

type Request = Message & { request: Structure }
const files = import.meta.glob<Record<string, object>>(['../src/modules/protocol/*.ts', '!**/*.test.ts'], {
  eager: true,
})
const requests = Object.values(files)
  .flatMap(file => Object.entries(file))
  .flatMap(([group, declared]) => (/^[a-z]/.test(group) ? Object.entries<Request>(declared as never) : []))
  .filter(([, { request }]) => request)
const promising = requests.filter(
  ([name]) =>
    /rec[ei]+ve|take|get|prize|reward|sign|draw/i.test(name) && !/^(Login|Fight|Match)_|Mail/.test(name),
)

interface Claim {
  readonly message: Request
  readonly bytes: Uint8Array
}

let people = 0
const visit = (name = `Person${++people}`): Stranger => visitor(name, ZONE)

type Goods = ReadonlyMap<string | number, number>

function goodsOf({ player: { role } }: Stranger): Goods {
  const all = new Map<string | number, number>()
  for (const { id, count } of stacksOf(role)) all.set(id, (all.get(id) ?? 0) + count)
  return all.set('trophies', attribute(role, Attr.ROLE_ATTR_SCORE))
}

const gains = (before: Goods, after: Goods) =>
  [...new Set([...before.keys(), ...after.keys()])]
    .map(thing => [thing, (after.get(thing) ?? 0) - (before.get(thing) ?? 0)] as const)
    .filter(([, gained]) => gained)

const isGift = (gained: ReturnType<typeof gains>): boolean =>
  gained.length > 0 && gained.every(([, much]) => much > 0)

/** Of each promising message: all requests that have paid and cost nothing. */
function findClaims(who: Stranger): Map<string, Claim[]> {
  const { role } = who.player
  const saved = structuredClone(role.kept)
  const forger = new Forger(dice)
  const found = new Map<string, Claim[]>()
  let isPaid = false
  who.listen = id => {
    if (id === roleMessages.Role_SynItemData.id) isPaid = true
  }
  for (const [name, message] of promising) {
    role.kept = structuredClone(saved)
    let before = goodsOf(who)
    for (const asked of forger.all(message.request, MOST_REQUESTS)) {
      // What a video doubles is no claim.
      if (asked.isExtra) continue
      const bytes = message.request.encode(asked)
      isPaid = false
      who.askBytes(message.id, bytes)
      if (!isPaid) continue
      const after = goodsOf(who)
      if (isGift(gains(before, after))) found.set(name, [...(found.get(name) ?? []), { message, bytes }])
      before = after
    }
  }
  role.kept = saved
  return found
}

function makeRich(who: Stranger): void {
  const { role } = who.player
  setAttribute(role, Attr.ROLE_ATTR_LEVEL, 30)
  setAttribute(role, Attr.ROLE_ATTR_SCORE, 8000)
  // Places are no claims.
  setAttribute(role, Attr.ROLE_ATTR_SCORE, 0)
  skipCompetitions(role)
  followEvents(role)
  give(
    role,
    goods.filter(({ canStacking }) => canStacking).map(({ id }) => item(id, 500)),
  )
  for (const _ of [1, 2, 3])
    for (const row of rowsOf(RechargeTableData)) if (maySell(role, row, 1)) deliver(role, row, 1)
  for (const rule of taskRules) advance(role, rule, rule.finishCount)
  for (const run of runsOf(role)) addScore(role, run, 100_000)
  const [guild] = guildsOf(role)
  guild.members.push({ id: role.id, job: Job.member, joined: 0, contribution: 0 })
  frontOf(guild).kills = 99
  // An event keeps nothing of a role that has not looked at it.
  const looks = requests.filter(
    ([, { request }]) =>
      fieldsOf(request)
        .map(({ name }) => name)
        .join() === 'activityID',
  )
  for (const { id: activityID } of runsOf(role))
    for (const [, { id, request }] of looks) who.askBytes(id, request.encode({ activityID }))
  advanceAll(role.kept)
}

/** The zone knows the twin in all places where it knows the first. */
function addTwin(data: unknown, id: string, twin: string): void {
  if (!data || typeof data !== 'object') return
  if (Array.isArray(data)) {
    const own = data.find(each => each === id || each?.id === id)
    if (own) data.push(own === id ? twin : { ...structuredClone(own), id: twin })
  } else if (id in data) Object.assign(data, { [twin]: structuredClone(data[id as never]) })
  for (const part of Object.values(data)) addTwin(part, id, twin)
}

/** Another player who has all that this one has. */
function twinOf(role: Role): string {
  const { name, player } = visit()
  const twin = player.role
  player.leave()
  twin.kept = JSON.parse(JSON.stringify(role.kept).replaceAll(role.id, twin.id))
  addTwin(worldOf(role).kept, role.id, twin.id)
  return name
}

test('a prize that waits at the end of its time comes by mail, also after weeks', {
  timeout: 600_000,
}, () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {})
  const founder = visit()
  founder.player.leave()
  time.skip((SEASON_DAYS - 1) * DAY_MS)
  const today = dayOf()
  const round = { begin: startOf(today - 6), end: startOf(today + 1), until: startOf(today + 2) }
  for (const { id, when } of allEvents)
    if (when.kind !== 'role' || when.days < 100) arranged(founder.player.role)[id] = round

  const rich = visit()
  makeRich(rich)
  dice.seed(1)
  const claims = findClaims(rich)
  dice.seed()
  rich.player.leave()
  const { role } = rich.player

  // What anybody can have who comes that day was only an offer.
  const guest = visit()
  const visitor = guest.player.role
  const most = (column: 'summonerLv' | 'condMaxScore') =>
    Math.max(...allActivities.map(each => each[column] ?? 0))
  setAttribute(visitor, Attr.ROLE_ATTR_LEVEL, most('summonerLv'))
  setAttribute(visitor, Attr.ROLE_ATTR_MAX_SCORE, most('condMaxScore'))
  followEvents(visitor)
  const isOffer = ({ message, bytes }: Claim): boolean => {
    const before = goodsOf(guest)
    guest.askBytes(message.id, bytes)
    return gains(before, goodsOf(guest)).length > 0
  }
  const earned = [...claims].flatMap(([name, all]) => {
    const own = all.filter(claim => !isOffer(claim))
    return own.length ? [{ name, own }] : []
  })
  expect(earned.length).toBeGreaterThan(30)

  const takeAll = (who: Stranger, own: readonly Claim[]): void => {
    for (const { message, bytes } of own) who.askBytes(message.id, bytes)
  }
  const [nextDay, weeksLater] = [1, 22].map(days => ({
    days,
    patient: twinOf(role),
    takers: earned.map(({ name, own }) => {
      const twin = twinOf(role)
      const who = visit(twin)
      takeAll(who, own)
      who.player.leave()
      return { name, own, twin }
    }),
  }))
  const lost: string[] = []
  let passed = 0
  for (const { days, patient, takers } of [nextDay, weeksLater]) {
    time.skip((days - passed) * DAY_MS)
    passed = days
    runTimers()
    const waited = visit(patient)
    waited.ask(roleemail.Role_ReceiveAllMailAnnex, {})
    const kept = structuredClone(waited.player.role.kept)
    for (const { name, own, twin } of takers) {
      const who = visit(twin)
      who.ask(roleemail.Role_ReceiveAllMailAnnex, {})
      // Some claims outlast the evening.
      takeAll(who, own)
      waited.player.role.kept = structuredClone(kept)
      takeAll(waited, own)
      const less = gains(goodsOf(waited), goodsOf(who)).filter(([, much]) => much > 0)
      if (less.length) lost.push(`${name}, after ${days} days: ${less.join(' ')}`)
      who.player.leave()
    }
    waited.player.leave()
  }
  expect([...lost]).toEqual([])
})
