import { expect, test, vi } from 'vitest'
import { clock } from '@/engine/clock'
import { FightType } from '@/modules/battle/base/fightTypes'
import { Identity } from '@/modules/game_apprentice/apprenticeRules'
import { RankType } from '@/modules/game_king_league/leagueKinds'
import { EnterType, GUILD_COIN, Job } from '@/modules/game_union/guildKinds'
import { TopGrade } from '@/modules/game_union/union_battle/warKinds'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { apprenticesystem } from '@/modules/protocol/apprenticesystem'
import { championship } from '@/modules/protocol/championship'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { fight, PTCL_T_Fight_BattleReport as Report } from '@/modules/protocol/fight'
import { herocultivate } from '@/modules/protocol/herocultivate'
import { match } from '@/modules/protocol/match'
import { myfriend } from '@/modules/protocol/myfriend'
import { Refusal } from '@/modules/protocol/Refusal'
import { role as roleMessages } from '@/modules/protocol/role'
import { sociaty } from '@/modules/protocol/sociaty'
import { ForeverResoundSeasonTableData } from '@/staticdata/guild'
import { allPieces, Crate } from '../content/equipment'
import { goldLeagues } from '../content/events/leagues'
import { item } from '../content/rows'
import { settings } from '../content/settings'
import { upTo } from '../content/upTo'
import { attributes, setAttribute } from '../server/attributes'
import { countOf, give, stacksOf, take } from '../server/bag'
import { scoreRound } from '../server/championship'
import { rewardsLeft } from '../server/cooperation'
import { did } from '../server/deeds'
import { setState } from '../server/equipment'
import { startEvent } from '../server/events/course'
import { addScore, placeIn } from '../server/events/ranking'
import { runsOf } from '../server/events/runs'
import { leagueOf, scoreOfGuild } from '../server/guilds/guildLeague'
import { setGrade } from '../server/guilds/guildMedals'
import { disband, guildLife, guildsOf } from '../server/guilds/guilds'
import { frontOf, strike, warOf, warPrize } from '../server/guilds/guildWar'
import { warNumber, warPlan } from '../server/guilds/guildWarCalendar'
import { addPoints, leagueNow, ownPlace } from '../server/leagues/kingLeague'
import { mailsOf } from '../server/mailbox'
import { openMatchOf, seatOf } from '../server/matches/Match'
import { settle } from '../server/matches/settle'
import { startMatch } from '../server/matches/start'
import { answerings } from '../server/messages'
import { seasonData } from '../server/mythicPlus'
import { answers } from '../server/net/answers'
import { showIdOf } from '../server/people'
import { worldOf } from '../server/roles'
import { seasonEnd } from '../server/seasons'
import { rowsOf } from '../server/tables'
import { dayOf, mondayOf, now, runTimers, startOf, weekOf } from '../server/time'
import { int64Of, mapOf } from '../server/wire'
import { inMails } from './play/mails'
import { Stranger } from './play/Stranger'
import { guildWith, openToVisitors } from './play/visitors'

// Rules that no screen shows: what others do takes nothing from a player, and whom they have blocked stays away.

const { server, visitor } = await openToVisitors()

const idOf = ({ player }: Stranger) => int64Of(player.role.id)
const [ann, ben, eve] = ['Annabel', 'Benjamin', 'Evelyn'].map(name => visitor(name))
const guild = guildWith('Heirs', [ann.player.role, eve.player.role], [Job.member, Job.president])

test('what a player writes about themselves stands in one line', () => {
  const message = 'I teach\n\n\n\n\n\nyou'
  const asked = { identity: Identity.master, pos: 1, message }
  attributes(eve.player.role)[Attr.ROLE_ATTR_MAX_SCORE] = settings.apprentice_become_teacher_score.value
  const { base } = eve.ask(apprenticesystem.Apprentice_SetIdentity, asked)!
  expect(base.apprenticeDataInfo.message).toBe('I teach you')
})

test('in a class of equals, one of the friends that are suggested answers at once', () => {
  const pupils = upTo(8).map(at => visitor(`Pupil${at}`, 2))
  const residents = worldOf(pupils[0].player.role).residents.map(showIdOf)
  const suggested = () => {
    const { recommends } = pupils[0].ask(myfriend.Friend_GetApplyData, {})!
    return recommends.keys.filter(id => residents.includes(id)).length
  }
  for (const { player } of pupils) setAttribute(player.role, Attr.ROLE_ATTR_SCORE, 5000)
  // Newcomers can't answer yet.
  expect(suggested()).toBe(5)
  for (const { player } of pupils) setAttribute(player.role, Attr.ROLE_ATTR_LEVEL, 3)
  expect(suggested()).toBe(1)
})

test('a page that somebody changes all the time is told anew at once, then now and then, and at last as it is', () => {
  const reader = visitor('Bernadette')
  reader.ask(sociaty.Sociaty_RoleGetSociatyData, { sociatyID: guild.id })
  const notices: string[] = []
  reader.listen = (id, content) => {
    if (id !== sociaty.Sociaty_RoleGetSociatyData.id) return
    notices.push(sociaty.Sociaty_RoleGetSociatyData.reply.decode(content).sociatyData.sociatyNotice)
  }
  const charter = { sociatyName: guild.name, sociatyFlag: guild.flag, enterType: EnterType.free }
  const begun = clock.now()
  const time = vi.spyOn(clock, 'now')
  for (let ms = 0; ms < 12_000; ms += 100) {
    time.mockReturnValue(begun + ms)
    if (ms < 10_000)
      eve.ask(sociaty.Sociaty_RoleModifySociaty, { ...charter, sociatyNotice: `After ${ms} ms` })
    runTimers()
  }
  time.mockRestore()
  expect([notices[0], notices.at(-1)]).toEqual(['After 0 ms', 'After 9900 ms'])
  expect(notices.length).toBeLessThan(12)
})

test('when the guilds of residents are full, they found another, and no more than are needed', () => {
  const [ann, ben] = ['Outsider', 'Latecomer'].map(name => visitor(name))
  const offered = (who: Stranger) =>
    who.ask(sociaty.Sociaty_RoleGetRecommendSociaty, {})!.sociatys.map(({ sociatyID }) => sociatyID)
  const full = guildsOf(ann.player.role).filter(({ id }) => offered(ann).includes(id))
  for (const guild of full) guild.enterType = EnterType.forbid
  const [sociatyID, ...more] = offered(ann)
  expect([more, offered(ben)]).toEqual([[], [sociatyID]])
  expect(ann.ask(sociaty.Sociaty_RoleJoinSociaty, { sociatyID })?.errorcode).toBe(0)
  for (const guild of full) guild.enterType = EnterType.free
})

test.each([
  ['changes', 10, 1],
  ['no longer changes', 120, 0],
])(
  'a match of the guild league %s its places when it ends %i minutes after all others',
  async (_, minutes, changes) => {
    const { balanceTime } = rowsOf(ForeverResoundSeasonTableData)[0]
    const asked = vi.spyOn(clock, 'date').mockReturnValue((balanceTime - 60) * 1000)
    const { role } = (await openToVisitors()).visitor('Evangelina').player
    const own = guildWith('Lions', [role])
    leagueOf(worldOf(role)).signed.push(role.id)
    const wish = { fightType: FightType.foreverResound, params: [1], banPick: 0, arrayGroup: 0 }
    const found = startMatch([{ role, wish }])
    asked.mockReturnValue((balanceTime + 60 * minutes) * 1000)
    settle(found, [role], () => true)
    const score = scoreOfGuild(own)
    asked.mockRestore()
    expect(Math.sign(score)).toBe(changes)
  },
)

test('members who fell every boss of the war leave one for the others', () => {
  const front = frontOf(guild)
  const [boss] = front.bosses
  for (let level = 1; level <= 40; level++)
    strike(front, ben.player.role.id, { battle: `${level}`, ...boss, damage: boss.hp, logTime: now() })
  expect([front.kills, boss.hp > 0]).toEqual([40, true])
})

test('a guild that climbs by its medals and by the war to the same top takes no prizes from the next war', () => {
  const { role } = ben.player
  const climbers = guildWith('Climbers', [role])
  const first = warPlan(warNumber())
  const next = warPlan(warNumber() + 1)
  const asked = vi.spyOn(clock, 'date')
  for (const { fight, end } of [first, next]) {
    asked.mockReturnValue(fight * 1000)
    if (fight === first.fight) setGrade(climbers, TopGrade.star)
    const blow = { battle: '', bossID: 0, bossLevel: 0, damage: 1e6, logTime: now() }
    strike(frontOf(climbers), role.id, blow)
    setGrade(climbers, TopGrade.king)
    asked.mockReturnValue(end * 1000)
    warOf(worldOf(role))
  }
  asked.mockRestore()
  disband(climbers)
  expect(warPrize(role).result?.warGrade).toBe(TopGrade.king)
})

test('a full bag takes no equipment out of a crate', () => {
  const { role } = ben.player
  const piece = allPieces[0].id
  give(role, [item(Crate.plain, 1), item(piece, settings.bag_capacity.value)])
  const itemUUID = int64Of(stacksOf(role).find(({ id }) => id === Crate.plain)!.uuid)
  const open = () => ben.ask(roleMessages.Role_OpenChooseBox, { itemUUID })?.errorcode
  expect(open()).toBe(Refusal.full)
  take(role, [item(piece, settings.bag_capacity.value)])
  expect(open()).toBe(0)
})

test('a full bag takes back no pieces that were forged', () => {
  const { role } = ben.player
  const forged = allPieces.find(({ quality }) => quality >= 4)!.id
  give(role, [item(forged, 1), item(allPieces[0].id, settings.bag_capacity.value)])
  const piece = stacksOf(role).findLast(({ id }) => id === forged)!
  setState(role, piece, { star: 1 })
  const reset = () => ben.ask(herocultivate.Role_Equip_Reset, { equipUUID: int64Of(piece.uuid) })?.errCode
  expect(reset()).toBe(Refusal.full)
  take(role, [item(allPieces[0].id, settings.bag_capacity.value)])
  const before = countOf(role, forged)
  expect([reset(), countOf(role, forged) > before]).toEqual([0, true])
})

test('whoever follows an invitation plays the key to which they were invited, or none', () => {
  const [host, guest] = ['Augustina', 'Bernadette'].map(name => visitor(name))
  seasonData(host.player.role).level = 5
  const { key } = seasonData(host.player.role)
  const asked = { fightType: FightType.mythicPlus, params: [0, 0, key, 5] }
  const { longRoomID } = host.ask(match.Match_Duel_Fight, asked)!
  const follow = (level: number) => {
    guest.ask(match.Match_Duel_Fight, { ...asked, longRoomID, params: [0, 0, key, level] })
    return !!openMatchOf(guest.player.role)
  }
  expect([follow(1), follow(5)]).toEqual([false, true])
  for (const one of [host, guest]) one.vanish()
})

test('whom a player has blocked becomes their partner in no room and no search, but may be their rival', () => {
  const [host, pest] = ['Georgina', 'Harriet'].map(name => visitor(name))
  host.ask(myfriend.Friend_AddBlackList, { showID: showIdOf(pest.player.role) })
  const { longRoomID } = host.ask(match.Match_Duel_Fight, { fightType: FightType.cooperation })!
  pest.ask(match.Match_Duel_Fight, { fightType: FightType.cooperation, longRoomID })
  expect(openMatchOf(pest.player.role)).toBeUndefined()
  for (const [fightType, meet] of [
    [FightType.cooperation, false],
    [FightType.ladder, true],
  ] as const) {
    for (const one of [host, pest]) one.ask(match.Match_Fight, { fightType })
    expect(!!openMatchOf(pest.player.role)).toBe(meet)
    if (!meet) for (const one of [host, pest]) one.ask(match.Match_Cancel, {})
  }
  for (const one of [host, pest]) one.vanish()
})

test.each([
  ['a rival', 1],
  ['a rival whom the player has blocked', 0],
])('of the emotes of %s, so many are heard in a battle: %i', (_, heard) => {
  const pair = ['Mimi', 'Mocker'].map(name => visitor(`${name}${heard}`))
  const [player, rival] = pair
  if (!heard) player.ask(myfriend.Friend_AddBlackList, { showID: showIdOf(rival.player.role) })
  for (const one of pair) one.ask(match.Match_Fight, { fightType: FightType.ladder })
  const found = openMatchOf(player.player.role)!
  const clients = pair.map(one => {
    const client = new Stranger(server.game, `${one.name} in battle`, 3, '/fight')
    const { token } = seatOf(found, one.player.role)
    client.ask(fight.Fight_Role_Login, { fightToken: token, roleID: idOf(one) })
    return client
  })
  for (const client of clients) client.ask(fight.Fight_Loading_Ready, {})
  const told: number[] = []
  clients[0].listen = id => void told.push(id)
  clients[1].ask(fight.Fight_Expression, { type: 0, contentId: 40001 })
  expect(told.filter(id => id === fight.Fight_Expression.id)).toHaveLength(heard)
  for (const one of pair) one.vanish()
})

test.each([
  [2, 1, 0],
  [30, 3, 40],
])('a battle with a partner that ends at wave %i takes %i rewards and %i diamonds', (wave, rewards, cost) => {
  const pair = [`Host${wave}`, `Idler${wave}`].map(name => visitor(name))
  const [host, idler] = pair.map(({ player }) => player.role)
  setAttribute(host, Attr.ROLE_ATTR_LUXURY_MONTN_CARD_NUM, 1)
  setAttribute(host, Attr.ROLE_ATTR_PRIVILEGE_LUXURYMONTHCARDTIME, now())
  give(host, [item(ItemId.diamond, 1000)])
  const { longRoomID } = pair[0].ask(match.Match_Duel_Fight, {
    fightType: FightType.cooperation,
    params: [0, 3],
  })!
  pair[1].ask(match.Match_Duel_Fight, { fightType: FightType.cooperation, longRoomID })
  const found = openMatchOf(host)!
  const [before, left] = [countOf(host, ItemId.diamond), rewardsLeft(host)]
  found.wave = wave
  settle(found, [host, idler], () => false)
  expect([left - rewardsLeft(host), before - countOf(host, ItemId.diamond)]).toEqual([rewards, cost])
})

test('who looks at the rankings before anybody plays on Monday takes from nobody the prize of their week', async () => {
  const early = await openToVisitors()
  const { player } = early.visitor('Isabella')
  did(player.role, 'reachedWave', { fightType: FightType.cooperation, count: 77 })
  player.leave()
  const asked = vi.spyOn(clock, 'date').mockReturnValue(startOf(mondayOf(weekOf() + 1)) * 1000)
  answers.get('/gmsys/weblogic/webc/ranklistgetranklist.php')!({
    query: new URLSearchParams({ roleid: player.role.id, rankType: '2' }),
    ...{ accounts: early.server.game.accounts, host: '', cookies: '', setCookie() {} },
  })
  early.visitor('Isabella')
  asked.mockRestore()
  expect(mailsOf(player.role).map(({ letter }) => 'mailID' in letter && letter.mailID)).toContain(823012)
})

test('a battle that ends by itself on Monday, when nobody is there, takes from nobody the prize of their week', async () => {
  const early = await openToVisitors()
  const pair = ['Josephine', 'Theodora'].map(name => early.visitor(name))
  const roles = pair.map(({ player }) => player.role)
  did(roles[0], 'reachedWave', { fightType: FightType.cooperation, count: 77 })
  for (const one of pair) one.ask(match.Match_Fight, { fightType: FightType.cooperation })
  const found = openMatchOf(roles[0])!
  for (const one of pair) one.vanish()
  const asked = vi.spyOn(clock, 'date').mockReturnValue(startOf(mondayOf(weekOf() + 1)) * 1000)
  const deeds = mapOf(roles.map(({ id }) => [int64Of(id), { round: 3 }]))
  settle(found, roles, () => false, Report.decode(Report.encode({ fightRoleInfo: deeds })))
  early.visitor('Josephine')
  asked.mockRestore()
  expect(mailsOf(roles[0]).map(({ letter }) => 'mailID' in letter && letter.mailID)).toContain(823012)
})

test('who leaves when the season has just ended takes from no guild mate the boxes of that season', async () => {
  const late = await openToVisitors()
  const first = late.visitor('Wilhelmina')
  const asked = vi.spyOn(clock, 'date').mockReturnValue(1000 * (seasonEnd(first.player.role) - 60))
  const [mate, leaver] = ['Wilhelmina', 'Bernadette'].map(name => late.visitor(name))
  const { role } = mate.player
  guildsOf(role)[0].members.push({ id: role.id, job: Job.member, joined: 0, contribution: 0 })
  mate.ask(sociaty.Sociaty_RoleSignIn, {})
  mate.ask(sociaty.Sociaty_RoleGetSociatyBoxData, {})
  // Until then all open pages are up to date.
  const passed = vi.spyOn(clock, 'now').mockReturnValue(clock.now() + 10_000)
  runTimers()
  asked.mockReturnValue(1000 * seasonEnd(role))
  leaver.vanish()
  passed.mockRestore()
  late.visitor('Wilhelmina')
  asked.mockRestore()
  const sources = mailsOf(role).flatMap(({ letter }) => ('sources' in letter ? letter.sources : []))
  expect(sources).toContain('union_boxes')
})

test('who fights on when a league is over takes nobody their place, and loses none', () => {
  const pair = ['Veronika', 'Wendelin'].map(name => visitor(name).player.role)
  startEvent(pair[0], goldLeagues[0].clientType!)
  const run = runsOf(pair[0], 'GOLDENLEAGUE')[0]
  const over = { ...run, end: now() }
  const { id, endTime, settleHour } = leagueNow()!
  for (const [at, role] of pair.entries()) {
    addScore(role, run, 5000 - at)
    addPoints(role, id, 5000 - at)
  }
  addScore(pair[1], over, 20)
  const asked = vi.spyOn(clock, 'date').mockReturnValue(1000 * (endTime - 3600 * settleHour))
  addPoints(pair[1], id, 20)
  asked.mockRestore()
  expect(pair.map(role => placeIn(role, over))).toEqual([1, 1])
  expect(pair.map(role => ownPlace(role, id, RankType.world))).toEqual([1, 1])
})

test('who fights on when a championship is over takes nobody their place, and loses none', async () => {
  const late = await openToVisitors()
  const pair = ['Veronika', 'Wendelin'].map(name => late.visitor(name))
  const thursday = startOf(mondayOf(weekOf() + 1) + 3)
  const asked = vi.spyOn(clock, 'date').mockReturnValue(thursday * 1000)
  for (const [at, { player }] of pair.entries()) scoreRound(player.role, 100 - at)
  const { stateEndTime } = pair[0].ask(championship.Role_GetChampionshipData, {})!
  asked.mockReturnValue(stateEndTime * 1000)
  scoreRound(pair[1].player.role, 101, thursday)
  const places = pair.map(one => {
    const { rankVec } = one.ask(championship.Role_GetChampionshipData, {})!
    return rankVec.find(({ roleid }) => roleid.equal(idOf(one)))?.rank
  })
  asked.mockRestore()
  expect(places).toEqual([1, 1])
})

test('a president whose account is deleted takes from no member the chest of their last day', async () => {
  const early = await openToVisitors()
  const { accounts } = early.server.game
  const [head, mate] = ['Jacqueline', 'Katharina'].map(name => early.visitor(name).player)
  guildWith('Us', [head.role, mate.role])
  guildLife(mate.role).signIn = { day: dayOf() - 1, series: 7 }
  answerings.get(sociaty.Sociaty_RoleSignIn.id)!.answer({}, mate)
  accounts.deleteAt(head.account!, now() + 1)
  for (const player of [head, mate]) player.leave()
  const asked = vi.spyOn(clock, 'date').mockReturnValue(startOf(dayOf() + 1) * 1000)
  early.visitor('Katharina')
  asked.mockRestore()
  expect(inMails(mate.role, GUILD_COIN)).toBe(30)
})
