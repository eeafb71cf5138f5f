import { expect, test } from 'vitest'
import { TestTime } from '@/engine/node/TestTime'
import { EventType } from '@/modules/activitys/EventType'
import { FightType } from '@/modules/battle/base/fightTypes'
import { GUILD_COIN, Job } from '@/modules/game_union/guildKinds'
import { HERO_WAY_STAR, HERO_WAY_TASKS } from '@/modules/hero_ways/heroWay'
import { type Drop, ItemId } from '@/modules/item_datas/itemKinds'
import { activity } from '@/modules/protocol/activity'
import { Enum_RANKLIST_TYPE } from '@/modules/protocol/data/enum/activity'
import { Enum_ErrorCode_Recharge_Client as Code } from '@/modules/protocol/data/enum/errors'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { PTCL_T_SceneInfo } from '@/modules/protocol/fight'
import { login } from '@/modules/protocol/login'
import { role as roleMessages } from '@/modules/protocol/role'
import { sociaty } from '@/modules/protocol/sociaty'
import { TaskTableData } from '@/staticdata/home'
import { RechargeTableData } from '@/staticdata/shop'
import { BLESSING_TOKEN } from '../content/events/benediction'
import { Chain } from '../content/events/packChains'
import { coopEvent } from '../content/events/partnerModes'
import { compasses } from '../content/events/treasureHunt'
import { item } from '../content/rows'
import { SEASON_DAYS } from '../content/seasons'
import { settings } from '../content/settings'
import { upTo } from '../content/upTo'
import type { WordKey } from '../content/words'
import { attribute, setAttribute } from '../server/attributes'
import { countOf, give } from '../server/bag'
import { catchUp } from '../server/days'
import { did } from '../server/deeds'
import { roll } from '../server/drops'
import { endEvent, startEvent } from '../server/events/course'
import { addScore, holdPlace, scoreIn, scoresFor } from '../server/events/ranking'
import { running, runsOf } from '../server/events/runs'
import { addGuildExp, guildsOf, levelRowOf } from '../server/guilds/guilds'
import { FirstWin, todayOf } from '../server/leagues/goldLeague'
import { annexOf, mailsOf, sendMail } from '../server/mailbox'
import { fightOf } from '../server/matches/Fight'
import { openMatchOf } from '../server/matches/Match'
import { keepScene } from '../server/matches/scenes'
import { settle } from '../server/matches/settle'
import { startMatch } from '../server/matches/start'
import { mythicSeason, seasonData, weekData } from '../server/mythicPlus'
import { takeAll } from '../server/prizes'
import { rankPage } from '../server/ranks'
import { type Role, worldOf } from '../server/roles'
import { rowOf, rowsOf } from '../server/tables'
import { advance, taskPrizes, taskRules } from '../server/tasks'
import { themeBoxOf } from '../server/themeBox'
import { maySell, purchasesOf } from '../server/till'
import { asAt, dayOf, mondayOf, now, runTimers, weekOf } from '../server/time'
import { int64Of, mapOf } from '../server/wire'
import { inMails } from './play/mails'
import type { Stranger } from './play/Stranger'
import { openToVisitors } from './play/visitors'

// What players have earned or paid for, and not taken when its time ended. Nobody needs a client for that.

const DAY_MS = 86_400_000
/** A Monday. */
const time = new TestTime(new Date(2026, 11, 7, 12).getTime())
const { visitor } = await openToVisitors()

let people = 0
function newcomer(): [who: Stranger, role: Role] {
  const who = visitor(`Nobody${++people}`)
  return [who, who.player.role]
}

/** The player leaves, and comes back after so many days. */
function stayAway(who: Stranger, days: number): Stranger {
  who.player.leave()
  time.skip(days * DAY_MS)
  runTimers()
  return visitor(who.name)
}

const owed = (role: Role, source: WordKey) =>
  mailsOf(role).filter(({ letter }) => 'sources' in letter && letter.sources.includes(source))

function watchVideos(role: Role): void {
  for (const _ of [1, 2, 3]) did(role, 'watchedAd', { advert: 0 })
}

test.each<[what: string, WordKey, days: number, earn: (role: Role) => void]>([
  ['a finished task of the day', 'entrance_tasks', 1, role => did(role, 'fought', { fightType: 1 })],
  // Whoever comes has finished it.
  ["a finished task of an event's day", 'event_10162', 1, () => {}],
  ['the box for watched videos', 'entrance_adBox', 3, watchVideos],
  ["last week's treasures", 'mythic_name', 7, role => void weekData(role)],
  [
    'treasures of a week after which nobody came',
    'mythic_name',
    15,
    role => Object.assign(weekData(role), { levels: { 1: 4, 2: 4, 3: 4, 4: 4, 5: 4 } }),
  ],
  [
    'a bought track of the season',
    'themebox_title',
    28,
    role => Object.assign(themeBoxOf(role), { boxLevel: 5, isRecharge: true }),
  ],
  ['the mythic pass', 'mythic_name', 28, role => void seasonData(role).tracks.push(1)],
  // A veteran begins as one who has come back.
  ['the gifts for coming back', 'event_51007', 8, () => {}],
  [
    "the gold league's first win of the day",
    'event_26001',
    1,
    role => {
      startEvent(role, 26001)
      todayOf(role, running(role, 826001)!).firstWin = FirstWin.earned
    },
  ],
  [
    'the free packs behind one that was bought',
    'event_10156',
    8,
    role => {
      startEvent(role, EventType.giftTrail)
      did(role, 'recharged', { recharge: Chain.trail + 3, count: 600 })
    },
  ],
])('%s comes by mail when its time is over, once', (_, source, days, earn) => {
  const [who, role] = newcomer()
  earn(role)
  stayAway(who, days)
  const mails = owed(role, source)
  expect(mails).toHaveLength(1)
  expect(annexOf(mails[0]).length).toBeGreaterThan(0)
})

const SMALL_PACK = 823401

/** The packs that must be taken before the first one that is sold. */
function openTrail(who: Stranger): void {
  for (const place of [1, 2])
    who.ask(activity.Activity_CoinRecharge_ReceivePrize, {
      activityID: Chain.trail,
      positionID: Chain.trail + place,
    })
}

/** Orders the first of these during an event, and pays for it when that is over: what this adds to a count. */
function gainOfLatePay(
  event: number,
  bought: readonly number[],
  countIn: (role: Role) => number,
  isCalledOff = false,
): number {
  const [who, role] = newcomer()
  startEvent(role, event)
  openTrail(who)
  const product = { rechargeID: bought[0], rechargeNum: 1 }
  const orderuuid = who.ask(login.Recharge_Role_Recharge, product)!.rechargeValue
  for (const recharge of bought.slice(1)) did(role, 'recharged', { recharge, count: 600 })
  if (isCalledOff) {
    time.skip(60_000)
    endEvent(role, event)
  }
  const back = stayAway(who, 7)
  const before = countIn(role)
  back.ask(login.Recharge_Role_WeiXinGameMidasPay, { orderuuid })
  return countIn(role) - before
}

test.each<[what: string, event: number, bought: number[], brings: Drop]>([
  ['the free packs behind a pack', EventType.giftTrail, [Chain.trail + 3], item(ItemId.diamond, 30)],
  ['the milestones of its points', EventType.sproutPacks, [852602], item(ItemId.gold, 3000)],
  [
    "the final prize of a week's gifts",
    EventType.sweetWeek,
    upTo(5).map(day => 851110 + day),
    item(ItemId.diamond, 100),
  ],
  ["a day's rebate", EventType.dailyRebate, [SMALL_PACK], item(ItemId.gold, 1000)],
  [
    'a rebate on all that was spent',
    EventType.totalRebate,
    upTo(5).map(() => SMALL_PACK),
    item(ItemId.diamond, 60),
  ],
  ['a tier of the ranking', EventType.chargeRanks, [SMALL_PACK], item(ItemId.gold, 3000)],
  ['the prize of a task', EventType.treasureHunt, upTo(5).map(() => SMALL_PACK), compasses(10)],
])(
  'what is ordered in an event and paid for when that is over or called off still brings %s',
  (_, event, bought, brings) => {
    const inAll = (role: Role): number => inMails(role, brings.dropID)
    const gains = [false, true].map(isCalledOff => gainOfLatePay(event, bought, inAll, isCalledOff))
    expect(gains).toEqual([brings.dropNum, brings.dropNum])
  },
)

test('it takes nobody a place in a ranking that has ended, while its player is still on the evening before', () => {
  const [who, role] = newcomer()
  startEvent(role, EventType.chargeRanks)
  const [run] = runsOf(role, 'ACCUMULATERECHARGERANKLIST')
  const pay = () => did(role, 'recharged', { recharge: SMALL_PACK, count: 600 })
  pay()
  stayAway(who, 7)
  asAt(run.end - 1, pay)
  expect(scoreIn(role, run)).toBe(600)
})

test('it also brings a token, which is of use when the event comes again', () => {
  expect(gainOfLatePay(EventType.benediction, [SMALL_PACK], role => countOf(role, BLESSING_TOKEN))).toBe(1)
})

test('an extra prize that was not taken comes by mail too', () => {
  const [who, role] = newcomer()
  const task = 825113
  advance(role, taskRules.find(({ id }) => id === task)!, 10_000)
  takeAll(taskPrizes(role, [task]))
  const [extra] = roll(rowOf(TaskTableData, task)!.extraprizeID)
  stayAway(who, settings.hero_way_last_days.value)
  expect(inMails(role, extra.dropID)).toBeGreaterThanOrEqual(extra.dropNum)
})

test('a gift for coming back that comes by mail also finishes its task', () => {
  const [, role] = newcomer()
  endEvent(role, EventType.comeback)
  const [mail] = owed(role, 'event_51007')
  expect(annexOf(mail).find(({ dropID }) => dropID === ItemId.diamond)?.dropNum).toBe(100 + 10)
})

test('tasks that a newcomer finished ahead of their days are paid, though they stay away until the end', () => {
  const [who, role] = newcomer()
  for (const rule of taskRules) if (rule.showType === HERO_WAY_TASKS) advance(role, rule, 10_000)
  stayAway(who, settings.hero_way_last_days.value)
  expect(countOf(role, HERO_WAY_STAR)).toBe(56)
})

test('who stays away over the end of a season is ranked by the trophies that it leaves them', () => {
  const [who, role] = newcomer()
  const listed = () =>
    rankPage(role, { rankType: Enum_RANKLIST_TYPE.RANKLIST_TYPE_BATTLE }, 1).playerdata!.score
  const before = listed()
  who.player.leave()
  time.skip(SEASON_DAYS * DAY_MS)
  const after = listed()
  expect(after).toBeLessThan(before)
  visitor(who.name)
  expect([attribute(role, Attr.ROLE_ATTR_SCORE), listed()]).toEqual([after, after])
})

test('a battle that is settled while its player is away takes nothing from the tasks that were finished before', () => {
  const both = [newcomer(), newcomer()]
  for (const [, role] of both) did(role, 'won', { fightType: FightType.ladder, count: 3 })
  const [[, left]] = both
  const wish = { fightType: FightType.ladder, params: [], banPick: 0, arrayGroup: 0 }
  const match = startMatch([{ role: left, wish }])
  for (const [who] of both) who.player.leave()
  time.skip(DAY_MS)
  // A victory would bring goods of its own.
  settle(match, [left], () => false)
  for (const [who] of both) visitor(who.name)
  const [own, others] = both.map(([, role]) => inMails(role, ItemId.diamond))
  expect(own).toBe(others)
})

test('a duel whose page was closed while it loaded has cost no trophies', () => {
  const [who, role] = newcomer()
  setAttribute(role, Attr.ROLE_ATTR_SCORE, 250)
  startMatch([{ role, wish: { fightType: FightType.ladder, params: [], banPick: 0, arrayGroup: 0 } }])
  stayAway(who, 1)
  expect([attribute(role, Attr.ROLE_ATTR_SCORE), openMatchOf(role)]).toEqual([250, undefined])
})

test('battles that players have left are settled when the next one comes', () => {
  const left = upTo(5).map(newcomer)
  for (const [who, role] of left) {
    startMatch([{ role, wish: { fightType: FightType.ladder, params: [], banPick: 0, arrayGroup: 0 } }])
    who.player.leave()
  }
  time.skip(DAY_MS / 24)
  runTimers()
  newcomer()
  expect(left.filter(([, role]) => openMatchOf(role))).toEqual([])
})

test('who had to leave a co-op battle for several rewards is paid for one, and keeps their diamonds', () => {
  const [who, role] = newcomer()
  setAttribute(role, Attr.ROLE_ATTR_PRIVILEGE_LUXURYMONTHCARDTIME, now())
  setAttribute(role, Attr.ROLE_ATTR_LUXURY_MONTN_CARD_NUM, 1)
  const match = startMatch([
    { role, wish: { fightType: FightType.cooperation, params: [0, 3], banPick: 0, arrayGroup: 0 } },
  ])
  const fightRoleInfo = mapOf([[int64Of(role.id), { round: 5 }]])
  keepScene(
    worldOf(role),
    match,
    PTCL_T_SceneInfo.decode(PTCL_T_SceneInfo.encode({ reportData: { fightRoleInfo } })),
  )
  match.seen += 600
  const diamonds = countOf(role, ItemId.diamond)
  stayAway(who, 1)
  expect([match.wave, countOf(role, ItemId.diamond)]).toEqual([5, diamonds])
})

test.each<[what: string, fightType: number, params: number[], holding: (role: Role) => number]>([
  ['key', FightType.mythicPlus, [0, 0, 1, 5], role => seasonData(role).level],
  ['diamonds', FightType.cooperation, [0, 3], role => countOf(role, ItemId.diamond)],
])('a host who never got beyond the loading screen keeps their %s', async (_, fightType, params, holding) => {
  const entrants = (['host', 'guest'] as const).map(room => {
    const [, role] = newcomer()
    setAttribute(role, Attr.ROLE_ATTR_PRIVILEGE_LUXURYMONTHCARDTIME, now())
    setAttribute(role, Attr.ROLE_ATTR_LUXURY_MONTN_CARD_NUM, 1)
    Object.assign(seasonData(role), { key: 1, level: 5 })
    return { role, wish: { fightType, params, banPick: 0, arrayGroup: 0, room } }
  })
  const [{ role }] = entrants
  const before = holding(role)
  const match = startMatch(entrants)
  const running = fightOf(worldOf(role), match)
  running.ready(running.postOf(match.seats[1]))
  const pass = (seconds: number): Promise<void> => {
    time.skip(1000 * seconds)
    runTimers()
    return new Promise(setImmediate)
  }
  await pass(31)
  match.wave = 5
  running.ending.end([])
  await pass(6)
  expect([openMatchOf(role), holding(role)]).toEqual([undefined, before])
})

test('whose link brought a friend on Sunday has the rest of its time on Monday', () => {
  time.skip((mondayOf(weekOf() + 1) - 1 - dayOf()) * DAY_MS)
  const host = visitor('Host', 1)
  const { role } = host.player
  setAttribute(role, Attr.ROLE_ATTR_LEVEL, 3)
  const help = (name: string) => visitor(name, 1).ask(roleMessages.Role_ShareEnter, { shareRoleID: role.id })
  help('First')
  host.player.leave()
  time.skip(DAY_MS)
  const again = visitor('Host', 1)
  for (const name of ['Second', 'Third']) help(name)
  expect(again.ask(roleMessages.Role_CondShareReceivePrize, { condShareID: 1 })?.prize).toHaveLength(2)
})

test("a guild's chests are for the days on which a member came, whatever happens in the guild on others", () => {
  const [[who, role], [, mate]] = [newcomer(), newcomer()]
  const [guild] = guildsOf(role)
  for (const { id } of [role, mate])
    guild.members.push({ id, job: Job.member, joined: now(), contribution: 0 })
  who.ask(sociaty.Sociaty_RoleSignIn, {})
  who.player.leave()
  const [first, second] = [1, 2].map(() => {
    time.skip(DAY_MS)
    catchUp(mate)
    guild.exp = levelRowOf(guild).maxExp - 1
    addGuildExp(guild, mate, 1)
    return inMails(role, GUILD_COIN)
  })
  expect([first > 0, second]).toEqual([true, first])
})

test('a mail that came while its player was away keeps all its days', () => {
  const [who, role] = newcomer()
  who.player.leave()
  sendMail(role, { mailID: 3 })
  const [mail] = mailsOf(role).slice(-1)
  const days = Number(settings.role_mail_max_day.value)
  const isKept = () => mailsOf(role).includes(mail)
  stayAway(who, days + 10)
  expect(isKept()).toBe(true)
  stayAway(who, days)
  expect(isKept()).toBe(true)
  stayAway(who, 1)
  expect(isKept()).toBe(false)
})

test("a mail's gift whose last day has passed while its player was away is there on the day of their return", () => {
  const [who, role] = newcomer()
  sendMail(role, { mailID: 3, annex: [item(ItemId.diamond, 7)] })
  const [mail] = mailsOf(role).slice(-1)
  const isThereAfter = (days: number) => {
    stayAway(who, days)
    return mailsOf(role).includes(mail)
  }
  expect([isThereAfter(50), isThereAfter(1)]).toEqual([true, false])
})

test('what ends on one day comes in one mail, which names all of it', () => {
  const [who, role] = newcomer()
  did(role, 'fought', { fightType: 1 })
  watchVideos(role)
  stayAway(who, 1)
  expect(owed(role, 'entrance_tasks')).toEqual(owed(role, 'entrance_adBox'))
})

test('a ranking stays until all who stand in it are paid, however many rounds have followed', () => {
  const [who, role] = newcomer()
  startEvent(role, EventType.duelMatch)
  const run = () => running(role, 855001)!
  addScore(role, run(), 900_000)
  const mails = mailsOf(role).length
  who.player.leave()
  const [, other] = newcomer()
  for (let round = 0; round < 4; round++) {
    endEvent(other, EventType.duelMatch)
    time.skip(DAY_MS)
    startEvent(other, EventType.duelMatch)
    addScore(other, run(), 10)
  }
  visitor(who.name)
  expect(mailsOf(role).length).toBeGreaterThan(mails)
})

test('who comes back when an event has already begun anew is paid for its last round', () => {
  const [who, role] = newcomer()
  const [, other] = newcomer()
  const { clientType: event, id: activityID } = coopEvent
  startEvent(role, event)
  who.ask(activity.Activity_GetCooperationData, { activityID })
  const records = role.kept['co-op event'] as Record<number, { data: { maxRound: number } }>
  records[activityID].data.maxRound = 5
  who.player.leave()
  endEvent(other, event)
  time.skip(60_000)
  startEvent(other, event)
  visitor(who.name)
  expect(owed(role, 'event_24').flatMap(annexOf)).toContainEqual(item(ItemId.diamond, 10))
})

test('what was ordered in time is delivered after the end of its offer; two orders of it are one', () => {
  const [who, role] = newcomer()
  const fund = { rechargeID: 852840, rechargeNum: 1 }
  const ticket = settings.recharge_ticket_id.value
  startEvent(role, EventType.loginFund)
  const orders = [1, 2].map(() => who.ask(login.Recharge_Role_Recharge, fund)!.rechargeValue)
  expect(orders[0]).toBe(orders[1])
  endEvent(role, EventType.loginFund)
  const before = countOf(role, ticket)
  for (const orderuuid of orders) who.ask(login.Recharge_Role_WeiXinGameMidasPay, { orderuuid })
  const [mail, ...more] = mailsOf(role).filter(each => annexOf(each).some(({ dropID }) => dropID === ticket))
  expect([annexOf(mail).find(({ dropID }) => dropID === ticket)?.dropNum, more.length]).toEqual([12, 0])
  expect(countOf(role, ticket)).toBe(before)
})

test('what is sold once is had once: an order that is paid after the same was bought by tickets comes back', () => {
  const [who, role] = newcomer()
  const ticket = settings.recharge_ticket_id.value
  const row = rowsOf(RechargeTableData).find(
    each => each.limitMaxNum === 1 && each.prize.length && maySell(role, each, 1),
  )!
  const goods = { rechargeID: row.id, rechargeNum: 1 }
  give(role, [item(ticket, row.ticketNum)])
  const orderuuid = who.ask(login.Recharge_Role_Recharge, goods)!.rechargeValue
  who.ask(login.Recharge_Role_Recharge, { ...goods, isTicket: true })
  const outcomes: number[] = []
  who.listen = (id, content) => {
    if (id === login.Recharge_Role_Recharge.id)
      outcomes.push(login.Recharge_Role_Recharge.reply!.decode(content).errorcode)
  }
  who.ask(login.Recharge_Role_WeiXinGameMidasPay, { orderuuid })
  // A success would show the goods.
  expect(outcomes).toEqual([Code.ErrorCode_Recharge_Client_AgainOrder])
  expect(purchasesOf(role, row.id).total).toBe(1)
  expect(mailsOf(role).flatMap(annexOf)).toContainEqual(item(ticket, row.ticketNum))
})

test.each([settings.themeboxbuyvip_rechargeID.value, mythicSeason().recharge1])(
  "a season's pass %i that is paid when the season is over opens no other, and the money comes back",
  rechargeID => {
    const [who, role] = newcomer()
    const order = who.ask(login.Recharge_Role_Recharge, { rechargeID, rechargeNum: 1 })!
    const back = stayAway(who, SEASON_DAYS)
    back.ask(login.Recharge_Role_WeiXinGameMidasPay, { orderuuid: order.rechargeValue })
    expect([themeBoxOf(role).isRecharge, seasonData(role).tracks]).toEqual([false, []])
    expect(inMails(role, settings.recharge_ticket_id.value)).toBeGreaterThan(0)
  },
)

test('the places of a round stay as they were at its end, also when later rounds have begun', () => {
  const [, role] = newcomer()
  const rounds = [2000, 1000].map(ago => ({ id: 1, begin: now() - ago, end: now() - ago + 500 }))
  for (const round of rounds) holdPlace(role, round, round.begin)
  const scores = rounds.map(round => scoresFor(worldOf(role), round, () => 0)(role))
  expect(scores).toEqual(rounds.map(({ begin }) => begin))
})
