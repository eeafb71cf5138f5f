import { expect, test, vi } from 'vitest'
import { clock } from '@/engine/clock'
import { EventType } from '@/modules/activitys/EventType'
import { FightType } from '@/modules/battle/base/fightTypes'
import { Channel, ChatRefusal, ChatType } from '@/modules/chat/chatKinds'
import { ApplyRefusal, Identity } from '@/modules/game_apprentice/apprenticeRules'
import { Renewal } from '@/modules/game_hunting_match/huntRules'
import { RankType } from '@/modules/game_king_league/leagueKinds'
import { Answer, EnterType, GUILD_COIN, GuildRefusal, Job } from '@/modules/game_union/guildKinds'
import { TopGrade } from '@/modules/game_union/union_battle/warKinds'
import { FeastRefusal } from '@/modules/game_union/union_feast/feastRules'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { activity } from '@/modules/protocol/activity'
import { apprenticesystem } from '@/modules/protocol/apprenticesystem'
import { championship } from '@/modules/protocol/championship'
import { chat } from '@/modules/protocol/chat'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { deedfriend } from '@/modules/protocol/deedfriend'
import { fight, PTCL_T_Fight_BattleReport as Report } from '@/modules/protocol/fight'
import { groupmatch } from '@/modules/protocol/groupmatch'
import { herocultivate } from '@/modules/protocol/herocultivate'
import { login } from '@/modules/protocol/login'
import { match } from '@/modules/protocol/match'
import { myfriend } from '@/modules/protocol/myfriend'
import { Refusal } from '@/modules/protocol/Refusal'
import { role as roleMessages } from '@/modules/protocol/role'
import { sociaty } from '@/modules/protocol/sociaty'
import { ItemExpressionTableData } from '@/staticdata/fashion'
import { ForeverResoundSeasonTableData, SociatyBoxTableData } from '@/staticdata/guild'
import { DAY_SECONDS } from '@/utils/localDay'
import { allPieces, Crate } from '../content/equipment'
import { goldLeagues } from '../content/events/leagues'
import { MATCH_GUESS } from '../content/events/matchGuess'
import { hunt } from '../content/events/partnerModes'
import { Chest } from '../content/prizes'
import { item } from '../content/rows'
import { settings } from '../content/settings'
import { WorldNotice } from '../content/worldNotices'
import { enrolment } from '../server/apprentices'
import { attributes, setAttribute } from '../server/attributes'
import { countOf, give, stacksOf, take } from '../server/bag'
import { scoreRound } from '../server/championship'
import { announceStreak, passOn } from '../server/chat'
import { rewardsLeft } from '../server/cooperation'
import { did } from '../server/deeds'
import { setState } from '../server/equipment'
import { startEvent } from '../server/events/course'
import { addScore, placeIn } from '../server/events/ranking'
import { runsOf } from '../server/events/runs'
import { leagueOf, pointsFor, scoreOfGuild } from '../server/guilds/guildLeague'
import { setGrade } from '../server/guilds/guildMedals'
import { disband, foundGuild, guildLife, guildOf, guildsOf, levelRowOf } from '../server/guilds/guilds'
import { entryOf, frontOf, strike, warOf, warPrize } from '../server/guilds/guildWar'
import { warNumber, warPlan } from '../server/guilds/guildWarCalendar'
import { noteHome } from '../server/homes'
import { addPoints, leagueNow, ownPlace } from '../server/leagues/kingLeague'
import { mailsOf } from '../server/mailbox'
import { fightOf } from '../server/matches/Fight'
import { leaveMatch, openMatchOf, seatOf } from '../server/matches/Match'
import { settle } from '../server/matches/settle'
import { startMatch } from '../server/matches/start'
import { answerings } from '../server/messages'
import { seasonData } from '../server/mythicPlus'
import { answers } from '../server/net/answers'
import { callerAt } from '../server/net/callers'
import { circle, presence, showIdOf } from '../server/people'
import { profileOf } from '../server/profiles'
import { type Role, placeIn as settleIn, worldOf } from '../server/roles'
import { seasonEnd } from '../server/seasons'
import { rowOf, rowsOf } from '../server/tables'
import { dayOf, mondayOf, now, runTimers, startOf, weekOf } from '../server/time'
import { int64Of, mapOf } from '../server/wire'
import { inMails } from './play/mails'
import { Stranger } from './play/Stranger'
import { guildWith, openToVisitors } from './play/visitors'

// Strangers who mean no good take nothing from others, and don't pester them.

const { server, visitor } = await openToVisitors()

/** Their client asks for no data, and so costs little. */
function passerBy(name: string): Stranger {
  const one = new Stranger(server.game, name)
  one.ask(login.Login_Validate, { accountname: name, password: name, platformID: 1, zone: 3 })
  one.ask(login.Login_ChooseRole, { roleId: one.ask(login.Login_CreateRole, { name })!.roleId })
  return one
}

const idOf = ({ player }: Stranger) => int64Of(player.role.id)
const [ann, ben, eve] = ['Annabel', 'Benjamin', 'Evelyn'].map(name => visitor(name))
const guild = guildWith('Heirs', [ann.player.role, eve.player.role], [Job.member, Job.president])

test.each(['Anna\ufe0fbel', 'ANNA\u034fBEL\u200d', '\u0410nnabeI'])('%j passes for nobody else', name => {
  const twin = new Stranger(server.game, `twin ${name}`)
  twin.ask(login.Login_Validate, { accountname: 'twin', password: name, platformID: 1, zone: 3 })
  expect(twin.ask(login.Login_CreateRole, { name })?.result).toBe(-1)
})

test('however many write to a player, the talks in which they have answered stay', () => {
  const say = (from: Stranger, to: Stranger) =>
    from.ask(chat.Chat_Client, {
      channel: Channel.private,
      chatType: ChatType.text,
      chatText: 'Hello',
      receiveRoleID: idOf(to),
    })
  for (const [from, to] of [
    [ben, ann],
    [ann, ben],
  ])
    say(from, to)
  for (let count = 0; count < 45; count++) say(passerBy(`Pest${count}`), ann)
  const linesWith = (one: Stranger) => ann.ask(chat.Chat_GetPrivateChatData, { roleID: idOf(one) })!.chats
  expect(linesWith(ben)).toHaveLength(2)
})

test('a crowd whose members write to each other without end fills no disk', () => {
  const writer = visitor('Graphomana')
  const crowd = Array.from({ length: 30 }, (_, at) => passerBy(`Reader${at}`))
  const begun = clock.now()
  const time = vi.spyOn(clock, 'now')
  let count = 0
  for (const reader of crowd)
    for (let line = 0; line < 20; line++)
      for (const [from, to] of [
        [writer, reader],
        [reader, writer],
      ]) {
        time.mockReturnValue(begun + ++count * 5000)
        const text = {
          channel: Channel.private,
          chatType: ChatType.text,
          chatText: `!${'\u0001'.repeat(100)}`,
        }
        expect(from.ask(chat.Chat_Client, { ...text, receiveRoleID: idOf(to) })?.errorcode).toBe(0)
      }
  time.mockRestore()
  expect(JSON.stringify(writer.player.role.kept.conversations).length).toBeLessThan(60_000)
})

test('a crowd that writes to a player from one address is heard now and then, all others at once', () => {
  const [target, known] = ['Seraphina', 'Theodosia'].map(name => visitor(name))
  const heard: string[] = []
  target.listen = (id, content) => {
    if (id === chat.Chat_Client.id) heard.push(chat.Chat_Client.reply.decode(content).chat.chatText)
  }
  const write = (from: Stranger, to: Stranger, chatText: string) =>
    from.ask(chat.Chat_Client, {
      channel: Channel.private,
      chatType: ChatType.text,
      chatText,
      receiveRoleID: idOf(to),
    })
  write(target, known, 'Hello')
  const crowd = Array.from({ length: 30 }, (_, at) => passerBy(`Scribbler${at}`))
  for (const { player } of crowd) Object.assign(player, { caller: crowd[0].player.caller })
  let time = clock.now()
  const ticking = vi.spyOn(clock, 'now').mockImplementation(() => time)
  for (let count = 0; count < 60; count++) {
    time += 250
    write(crowd[count % crowd.length], target, 'Noise')
  }
  write(known, target, 'Answer')
  write(passerBy('Questioner'), target, 'Question')
  ticking.mockRestore()
  expect(heard.filter(text => text === 'Noise').length).toBeLessThan(25)
  expect(heard.slice(-2)).toEqual(['Answer', 'Question'])
})

test('who always writes a little early writes no more than others', () => {
  let time = clock.now() + 10_000
  const ticking = vi.spyOn(clock, 'now').mockImplementation(() => time)
  const codes = Array.from({ length: 12 }, () => {
    time += 310
    return eve.ask(chat.Chat_Client, {
      channel: Channel.private,
      chatType: ChatType.text,
      chatText: 'Hello',
      receiveRoleID: idOf(ann),
    })?.errorcode
  })
  ticking.mockRestore()
  expect(codes.filter(code => code === 0)).toHaveLength(5)
})

test('a crowd that talks all at once is heard as fast as anybody can read, its latest lines last, and friends at once', () => {
  const heard: string[] = []
  const reader = visitor('Listener')
  const { role } = reader.player
  reader.listen = (id, content) => {
    if (id === chat.Chat_Client.id) heard.push(chat.Chat_Client.reply.decode(content).chat.chatText)
  }
  const say = ({ player }: Stranger, chatText: string) =>
    passOn(role, {
      from: player.role.id,
      channel: Channel.world,
      chatType: ChatType.text,
      chatTime: 0,
      chatParam: 0,
      chatText,
    })
  for (let count = 1; count <= 90; count++) say(eve, `${count}`)
  circle(role).friends.push(ben.player.role.id)
  say(ben, 'Hello')
  expect(heard.splice(0)).toEqual([...Array.from({ length: 20 }, (_, at) => `${at + 1}`), 'Hello'])
  const later = vi.spyOn(clock, 'now').mockReturnValue(clock.now() + 5000)
  runTimers()
  later.mockRestore()
  expect(heard).toEqual(Array.from({ length: 10 }, (_, at) => `${at + 81}`))
})

test('a line that many hear is written once: else a crowd that talks would keep the server from all others', () => {
  const writing = vi.spyOn(chat.Chat_Client.reply, 'encode')
  const line = { channel: Channel.world, chatType: ChatType.text, chatText: 'Good evening' }
  visitor('Isabella').ask(chat.Chat_Client, line)
  const written = writing.mock.calls.filter(([{ chat: said }]) => said?.chatText === line.chatText)
  writing.mockRestore()
  // For its speaker, and for Annabel and all others.
  expect(written).toHaveLength(2)
})

test('however many ask to be friends, somebody else can ask too', () => {
  const askAnn = (one: Stranger) =>
    one.ask(myfriend.Friend_ApplyFriend, { showID: showIdOf(ann.player.role) })?.errorcode
  for (let count = 0; count < 55; count++) askAnn(passerBy(`Suitor${count}`))
  expect(askAnn(ben)).toBe(0)
})

test('once the data file is full, newcomers take the places of those who have only looked in; who has paid keeps theirs for a week', () => {
  const names = ['Glance', 'Regular', 'Buyer']
  const letPass = (role: Role, seconds: number): void => {
    role.created -= seconds
    role.entered! -= seconds
    presence(role).left -= seconds
  }
  const [glance, regular, buyer] = names.map(name => {
    const { player } = visitor(name)
    player.leave()
    letPass(player.chosen!, 7200)
    return player.chosen!
  })
  presence(regular).left += 3600
  setAttribute(buyer, Attr.ROLE_ATTR_RECHARGENUM, 600)
  const isFull = vi.spyOn(server.game.accounts, 'isFull', 'get').mockReturnValue(true)
  const begins = (name: string): boolean => new Stranger(server.game, name).enter()
  const areThere = () => [glance, regular, buyer].map(role => worldOf(regular).players.includes(role))
  expect([begins('Newcomer'), begins('Latecomer')]).toEqual([true, false])
  expect(areThere()).toEqual([false, true, true])
  letPass(buyer, 7 * DAY_SECONDS)
  expect([begins('Straggler'), ...areThere()]).toEqual([true, false, true, false])
  // An hour's play.
  letPass(regular, 40 * DAY_SECONDS)
  expect(begins('Laggard')).toBe(false)
  letPass(regular, 3 * DAY_SECONDS)
  expect([begins('Laggard'), ...areThere()]).toEqual([true, false, false, false])
  isFull.mockRestore()
  // Their account begins anew.
  expect(visitor('Glance').player.role.id).not.toBe(glance.id)
})

test('a member who calls the guild all the time, or gives out jobs, buries nothing that others have said', () => {
  const heard: number[] = []
  ann.listen = id => void heard.push(id)
  const say = (from: Stranger, chatType: number, chatText: string) =>
    from.ask(chat.Chat_Client, { channel: Channel.guild, chatType, chatText })?.errorcode
  say(eve, ChatType.text, 'Welcome')
  for (let count = 0; count < 60; count++) {
    const room = eve.ask(match.Match_Duel_Fight, { fightType: FightType.cooperation })!
    expect(say(eve, ChatType.room, room.longRoomID)).toBe(count < 5 ? 0 : ChatRefusal.tooFast)
    const newJob = count % 2 ? Job.member : Job.steward
    eve.ask(sociaty.Sociaty_RoleChangeJob, { changeRoleID: idOf(ann), newJob })
  }
  const { chats } = ann.ask(sociaty.Sociaty_RoleGetChatData, {})!
  expect(chats.map(({ chatText }) => chatText)).toContain('Welcome')
  const lines = [chat.Chat_Client.id, sociaty.Sociaty_SociatyAddLog.id]
  expect(lines.map(line => heard.filter(id => id === line).length)).toEqual([6, 20])
})

test("two members who fight each other all the time bury nobody else's battles", () => {
  const heard: number[] = []
  ann.listen = id => void heard.push(id)
  const mates = ['Gwendolyn', 'Rosalinda'].map(name => visitor(name))
  const roles = mates.map(({ player }) => player.role)
  for (const { id } of roles) guild.members.push({ id, job: Job.member, joined: 0, contribution: 0 })
  for (let count = 0; count < 20; count++) {
    const asked = { fightType: FightType.roomDuel }
    const { longRoomID } = mates[0].ask(match.Match_Duel_Fight, asked)!
    mates[1].ask(match.Match_Duel_Fight, { ...asked, longRoomID })
    settle(openMatchOf(roles[0])!, roles, () => true)
  }
  expect(heard.filter(id => id === sociaty.Sociaty_SendFightLog.id)).toHaveLength(5)
})

test('a room that is shown to the world again and again takes one place among the others', () => {
  const hosts = ['Ophelia', 'Philippa'].map(name => visitor(name))
  const call = (one: Stranger) => {
    const { longRoomID } = one.ask(match.Match_Duel_Fight, { fightType: FightType.cooperation })!
    const line = { channel: Channel.world, chatType: ChatType.room, chatText: longRoomID }
    expect(one.ask(chat.Chat_Client, line)?.errorcode).toBe(0)
    return longRoomID
  }
  const ticking = vi.spyOn(clock, 'now')
  const first = call(hosts[0])
  for (let count = 0; count < 60; count++) {
    ticking.mockReturnValue(clock.now() + 3000)
    call(hosts[1])
  }
  ticking.mockRestore()
  const shown: string[] = []
  const late = new Stranger(server.game, 'Latecomer')
  late.listen = (id, content) => {
    if (id === chat.Chat_Client.id) shown.push(chat.Chat_Client.reply.decode(content).chat.chatText)
  }
  late.enter()
  expect(shown).toContain(first)
})

test('a member who writes all the time buries nothing that the others of the guild have said', () => {
  const [talker, pest] = ['Henrietta', 'Leopoldina'].map(name => visitor(name))
  const rules = { enterType: EnterType.free, enterScore: 600 }
  const own = foundGuild(talker.player.role, { ...rules, name: 'Talkers', notice: '', flag: 1 })
  for (const { player } of [talker, pest])
    own.members.push({ id: player.role.id, job: Job.member, joined: 0, contribution: 0 })
  const say = (one: Stranger, chatText: string) =>
    one.ask(chat.Chat_Client, { channel: Channel.guild, chatType: ChatType.text, chatText })
  const ticking = vi.spyOn(clock, 'now')
  say(talker, 'We meet at eight')
  for (let count = 0; count < 60; count++) {
    ticking.mockReturnValue(clock.now() + 3000)
    say(pest, 'Noise')
  }
  ticking.mockRestore()
  const { chats } = talker.ask(sociaty.Sociaty_RoleGetChatData, {})!
  expect([chats.length, chats[0].chatText]).toEqual([50, 'We meet at eight'])
})

test('an officer who falls out with a guild leaves it no ugly name', () => {
  const [head, vice] = ['Wilhelmina', 'Theodora'].map(name => visitor(name))
  const rules = { enterType: EnterType.free, enterScore: 600 }
  const own = foundGuild(head.player.role, { ...rules, name: 'Friends', notice: '', flag: 1 })
  for (const [{ player }, job] of [
    [head, Job.president],
    [vice, Job.vice],
  ] as const)
    own.members.push({ id: player.role.id, job, joined: 0, contribution: 0 })
  const call = (one: Stranger, sociatyName: string) =>
    one.ask(sociaty.Sociaty_RoleModifySociaty, {
      ...rules,
      sociatyName,
      sociatyNotice: 'Hello',
      sociatyFlag: 1,
    })?.errorcode
  expect([call(vice, 'Fools'), call(vice, 'Friends')]).toEqual([GuildRefusal.noRight, 0])
  expect([call(head, 'Family'), call(head, 'Friends')]).toEqual([0, Refusal.notReached])
  disband(own)
})

test('who goes from table to table of the feast can be removed from the guild until dinner is served', () => {
  const [head, host, guest] = ['Walburga', 'Notburga', 'Ortrud'].map(name => visitor(name))
  const own = guildWith(
    'Gluttons',
    [head, host, guest].map(({ player }) => player.role),
  )
  vi.spyOn(clock, 'date').mockReturnValue((startOf(dayOf()) + 13 * 3600) * 1000)
  const { table } = host.ask(sociaty.Sociaty_Dinner_Table_Create, { tableId: 1 })!
  guest.ask(sociaty.Sociaty_Dinner_Table_Join, { tableId: table!.baseInfo.tableUID })
  const remove = (one: Stranger) =>
    head.ask(sociaty.Sociaty_RoleKickPlayer, { kickPlayerID: idOf(one) })?.errorcode
  const removed = [guest, host].map(remove)
  const { tables } = head.ask(sociaty.Sociaty_Dinner_Table_List, {})!
  vi.restoreAllMocks()
  disband(own)
  expect(removed).toEqual([0, GuildRefusal.kickAtFeast])
  expect(tables[0].members).toHaveLength(1)
})

test('however few dine alone at all tables of the feast, the next one opens another', () => {
  const crowd = ['Adelina', 'Bertina', 'Clotilda', 'Dorothea', 'Eleonora', 'Felicity'].map(name =>
    visitor(name),
  )
  const own = guildWith(
    'Diners',
    crowd.map(({ player }) => player.role),
  )
  vi.spyOn(clock, 'date').mockReturnValue((startOf(dayOf()) + 13 * 3600) * 1000)
  const open = (one: Stranger) => one.ask(sociaty.Sociaty_Dinner_Table_Create, { tableId: 1 })?.errCode
  expect(crowd.map(open)).toEqual([0, 0, 0, 0, 0, FeastRefusal.allTaken])
  vi.spyOn(clock, 'date').mockReturnValue((startOf(dayOf()) + 13 * 3600 + 40) * 1000)
  expect(open(crowd[5])).toBe(0)
  vi.restoreAllMocks()
  disband(own)
})

test('what a player writes about themselves covers no other player in a list', () => {
  const message = 'I teach\n\n\n\n\n\nyou'
  const asked = { identity: Identity.master, pos: 1, message }
  attributes(eve.player.role)[Attr.ROLE_ATTR_MAX_SCORE] = settings.apprentice_become_teacher_score.value
  const { base } = eve.ask(apprenticesystem.Apprentice_SetIdentity, asked)!
  expect(base.apprenticeDataInfo.message).toBe('I teach you')
})

const { apprentice, master } = Identity
Object.assign(enrolment(eve.player.role), { identity: master })
Object.assign(enrolment(ben.player.role), { identity: apprentice })
attributes(ben.player.role)[Attr.ROLE_ATTR_MAX_SCORE] = settings.apprentice_become_student_score.value

test.each<[string, number, () => unknown]>([
  [
    'asks to be a friend',
    myfriend.Friend_BeApplyFriend.id,
    () => eve.ask(myfriend.Friend_ApplyFriend, { showID: showIdOf(ben.player.role) }),
  ],
  [
    'ends the friendship',
    myfriend.Friend_BeDelFriend.id,
    () => eve.ask(myfriend.Friend_DelFriend, { showID: showIdOf(ben.player.role) }),
  ],
  [
    'asks to be their master',
    apprenticesystem.Apprentice_BeApplyApprentice.id,
    () =>
      eve.ask(apprenticesystem.Apprentice_ApplyApprentice, { applyRoleShowID: showIdOf(ben.player.role) }),
  ],
  [
    'invites to a guild',
    sociaty.Sociaty_RoleGetInviteData.id,
    () => eve.ask(sociaty.Sociaty_RoleInvite, { inviteRoleID: idOf(ben) }),
  ],
])('who %s again and again is heard once', (_, news, say) => {
  const heard: number[] = []
  ben.listen = id => void heard.push(id)
  for (let count = 0; count < 5; count++) say()
  expect(heard.filter(id => id === news)).toHaveLength(1)
})

test('who asks to be a friend, takes it back and asks again is soon heard no more', () => {
  const [pest, target] = ['Penelope', 'Thomasina'].map(name => visitor(name))
  const heard: number[] = []
  target.listen = id => void heard.push(id)
  const showID = showIdOf(target.player.role)
  for (let count = 0; count < 100; count++)
    for (const message of [myfriend.Friend_ApplyFriend, myfriend.Friend_DelFriend])
      pest.ask(message, { showID })
  expect(heard.filter(id => id === myfriend.Friend_BeApplyFriend.id)).toHaveLength(50)
})

test('who applies to a guild again and again is heard once, and rooms that nobody was shown close in silence', () => {
  const carl = visitor('Carlotta')
  const heard: number[] = []
  eve.listen = id => void heard.push(id)
  guild.enterType = EnterType.examine
  for (let count = 0; count < 5; count++) {
    carl.ask(sociaty.Sociaty_RoleJoinSociaty, { sociatyID: guild.id })
    carl.ask(match.Match_Duel_Fight, { fightType: FightType.cooperation })
  }
  const news = [sociaty.Sociaty_RoleGetSociatyApplyData.id, chat.Chat_CloseShareRoomFight.id]
  expect(heard.filter(id => news.includes(id))).toEqual([sociaty.Sociaty_RoleGetSociatyApplyData.id])
})

test('only who was invited to a room hears that it closes', () => {
  const [host, friend, other] = ['Ludmilla', 'Mathilda', 'Natascha'].map(name => visitor(name))
  const heard: string[] = []
  for (const one of [friend, other])
    one.listen = id => void (id === chat.Chat_CloseShareRoomFight.id && heard.push(one.name))
  const fightType = FightType.cooperation
  const { longRoomID: chatText } = host.ask(match.Match_Duel_Fight, { fightType })!
  const line = { channel: Channel.private, chatType: ChatType.room, receiveRoleID: idOf(friend), chatText }
  expect(host.ask(chat.Chat_Client, line)?.errorcode).toBe(0)
  host.ask(match.Match_Duel_Cancel, {})
  expect(heard).toEqual(['Mathilda'])
})

let waited = 0
/** Until the next time that a list is told which a crowd has changed. */
function waitForLists(): void {
  waited += 3000
  const later = vi.spyOn(clock, 'now').mockReturnValue(clock.now() + waited)
  runTimers()
  later.mockRestore()
}

test('officers hear at once of a crowd that applies or goes elsewhere, and then now and then, not of each', () => {
  guild.enterType = EnterType.examine
  waitForLists()
  const heard: number[] = []
  eve.listen = id => void heard.push(id)
  const crowd = Array.from({ length: 10 }, (_, at) => passerBy(`Applicant${at}`))
  for (const sociatyID of [guild.id, guildsOf(eve.player.role)[3].id]) {
    for (const one of crowd) one.ask(sociaty.Sociaty_RoleJoinSociaty, { sociatyID })
    waitForLists()
    waitForLists()
    expect(heard.splice(0).filter(id => id === sociaty.Sociaty_RoleGetSociatyApplyData.id)).toHaveLength(2)
  }
})

test("a president who turns one of a crowd away again and again, and changes the flag, fills no officer's line", () => {
  const [officer, head] = ['Officiosa', 'Praesidentia'].map(name => visitor(name))
  const own = guildWith(
    'Besieged',
    [officer, head].map(({ player }) => player.role),
    [Job.steward, Job.president],
  )
  own.enterType = EnterType.examine
  const [pest] = Array.from({ length: 200 }, (_, at) => {
    const one = passerBy(`Persistent${at}`)
    const { role } = one.player
    setAttribute(role, Attr.ROLE_ATTR_ISURLHEAD, 1)
    presence(role).headUrl = `https://a.qlogo.cn/${'a'.repeat(240)}`
    own.applications[role.id] = now()
    return one
  })
  let [bytes, longest] = [0, 0]
  officer.listen = (_, content) => {
    bytes += content.length
    longest = Math.max(longest, content.length)
  }
  const begun = clock.now()
  const time = vi.spyOn(clock, 'now')
  for (let ms = 0; ms < 60_000; ms += 100) {
    time.mockReturnValue(begun + ms)
    pest.ask(sociaty.Sociaty_RoleJoinSociaty, { sociatyID: own.id })
    head.ask(sociaty.Sociaty_RoleDispossApplyList, { applyRoleID: idOf(pest), dispossType: Answer.refuse })
    const charter = { sociatyName: own.name, sociatyNotice: 'Hello', enterType: EnterType.examine }
    head.ask(sociaty.Sociaty_RoleModifySociaty, { ...charter, sociatyFlag: 1 + ((ms / 100) % 2) })
    runTimers()
  }
  time.mockRestore()
  expect(longest).toBeGreaterThan(25_000)
  // A tenth of what a phone's line carries.
  expect(bytes / 60).toBeLessThan(25_000)
})

test('however many ask a player at once, their line stays free, and the list has all; no list grows without end', async () => {
  const { server, visitor } = await openToVisitors()
  const [target, late] = ['Popularia', 'Tardiva'].map(name => visitor(name))
  const { role } = target.player
  const showID = showIdOf(role)
  let heard = 0
  target.listen = id => void (id === myfriend.Friend_BeApplyFriend.id && heard++)
  const crowd = Array.from({ length: 60 }, (_, at) => visitor(`Admirer${at}`))
  const time = vi.spyOn(clock, 'now').mockReturnValue(clock.now())
  for (const one of crowd) one.ask(myfriend.Friend_ApplyFriend, { showID })
  time.mockRestore()
  expect([heard, target.ask(myfriend.Friend_GetApplyData, {})!.applys.keys.length]).toEqual([50, 60])
  const others = Array.from({ length: 500 }, (_, at) => {
    const other: Role = { ...role, id: `${role.id}${at}`, kept: {} }
    server.game.accounts.addRole({ name: other.id, token: '', created: 0 }, other)
    settleIn(worldOf(role), other)
    return other
  })
  const strangers = Object.fromEntries(others.map(({ id }) => [id, now()]))
  const own = guildWith('Beloved', [role])
  own.enterType = EnterType.examine
  own.applications = { ...strangers }
  expect(late.ask(sociaty.Sociaty_RoleJoinSociaty, { sociatyID: own.id })?.errorcode).toBe(
    GuildRefusal.closed,
  )
  enrolment(role).identity = Identity.master
  enrolment(role).applications = { ...strangers }
  setAttribute(role, Attr.ROLE_ATTR_MAX_SCORE, 2000)
  setAttribute(late.player.role, Attr.ROLE_ATTR_MAX_SCORE, 700)
  enrolment(late.player.role).identity = Identity.apprentice
  const asked = { applyRoleShowID: showID }
  expect(late.ask(apprenticesystem.Apprentice_ApplyApprentice, asked)?.errorcode).toBe(ApplyRefusal.closed)
  // One of them has been away for a week.
  others[7].created = others[7].entered = now() - 8 * DAY_SECONDS
  expect(late.ask(apprenticesystem.Apprentice_ApplyApprentice, asked)?.errorcode).toBe(0)
})

test('a president who removes a resident and invites them again, all day, is news now and then', () => {
  const [head, member] = ['Capricia', 'Patientia'].map(name => visitor(name))
  const { role } = member.player
  guildWith('Revolving', [head.player.role, role])
  const resident = int64Of(worldOf(role).residents.find(one => !guildOf(one))!.id)
  let heard = 0
  member.listen = id => void (id === sociaty.Sociaty_SociatyAddLog.id && heard++)
  const codes = Array.from({ length: 60 }, () => [
    head.ask(sociaty.Sociaty_RoleInvite, { inviteRoleID: resident })?.errorcode,
    head.ask(sociaty.Sociaty_RoleKickPlayer, { kickPlayerID: resident })?.errorcode,
  ])
  expect(codes.flat().every(code => code === 0)).toBe(true)
  expect(heard).toBeLessThan(45)
})

test('whom a crowd of guilds invites hears of it at once, and then now and then, not of each', () => {
  const guest = visitor('Dorothea')
  const heard: number[] = []
  guest.listen = id => void heard.push(id)
  const charter = { notice: '', flag: 1, enterType: EnterType.forbid, enterScore: 0 }
  const guilds = Array.from({ length: 20 }, (_, at) => {
    const host = passerBy(`Host${at}`)
    const { role } = host.player
    const own = foundGuild(role, { ...charter, name: `Crew ${at}` })
    own.members.push({ id: role.id, job: Job.president, joined: 0, contribution: 0 })
    host.ask(sociaty.Sociaty_RoleInvite, { inviteRoleID: idOf(guest) })
    return own
  })
  guilds.forEach(disband)
  waitForLists()
  expect(heard.filter(id => id === sociaty.Sociaty_RoleGetInviteData.id)).toHaveLength(2)
})

test('whose link a crowd has come by hears of its battles at once, and then now and then, not of each', () => {
  const host = visitor('Hospitalia')
  const guest = visitor('Guesthilda')
  guest.ask(deedfriend.Role_ShareBindMaster, { masterID: showIdOf(host.player.role) })
  waitForLists()
  const heard: number[] = []
  host.listen = id => void heard.push(id)
  for (let count = 0; count < 50; count++) did(guest.player.role, 'reachedScore', {})
  waitForLists()
  expect(heard.filter(id => id === deedfriend.Role_SynShareData.id)).toHaveLength(2)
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
  waitForLists()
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

test('a crowd that fills the guilds of residents keeps nobody out: another is founded, and no more than are needed', () => {
  const [ann, ben] = ['Outsider', 'Latecomer'].map(name => visitor(name))
  const offered = (who: Stranger) =>
    who.ask(sociaty.Sociaty_RoleGetRecommendSociaty, {})!.sociatys.map(({ sociatyID }) => sociatyID)
  const full = guildsOf(ann.player.role).filter(({ id }) => offered(ann).includes(id))
  for (const guild of full) guild.enterType = EnterType.forbid
  const [sociatyID, ...more] = offered(ann)
  expect([more, offered(ben)]).toEqual([[], [sociatyID]])
  expect(ann.ask(sociaty.Sociaty_RoleJoinSociaty, { sociatyID })?.errorcode).toBe(0)
  for (const guild of full) guild.enterType = EnterType.free

  // For whoever has blocked all presidents, no other is founded.
  const { role } = ben.player
  const count = guildsOf(role).length
  circle(role).blocked = guildsOf(role).flatMap(({ members }) => members.map(({ id }) => id))
  offered(ben)
  expect(guildsOf(role)).toHaveLength(count)
  circle(role).blocked = []
})

test('who passes through a guild keeps none of its heroes from being borrowed', () => {
  const member = visitor('Philippa')
  const home = guildsOf(member.player.role)[2]
  const join = (one: Stranger) => one.ask(sociaty.Sociaty_RoleJoinSociaty, { sociatyID: home.id })
  join(member)
  const offers = () => member.ask(sociaty.Sociaty_War_RoleGetSociatyBorrowHero, {})!.borrowHeroData.players
  const [owner] = offers().keys
  const hero = offers().getObj(owner)!.heros.values[0]
  const borrow = (one: Stranger) =>
    one.ask(sociaty.Sociaty_War_RoleBorrowHeroFromSociaty, {
      borrowPlayerID: owner,
      borrowHeroID: hero.heroData.heroUUID,
    })?.errorcode
  for (let count = 0; count <= hero.borrowMaxNum; count++) {
    const one = passerBy(`Borrower${count}`)
    join(one)
    expect(borrow(one)).toBe(0)
    expect(one.ask(roleMessages.Role_ModifyRoleName, { name: `Renamed${count}` })?.errorcode).toBe(0)
    one.ask(sociaty.Sociaty_RoleLeaveSociaty, {})
  }
  expect(offers().getObj(owner)!.heros.values[0].borrowNum).toBe(0)
  expect(borrow(member)).toBe(0)
})

test('who passes through a guild fills none of the lists that its members read', () => {
  const member = visitor('Josephine')
  const [home] = guildsOf(member.player.role)
  const [{ id: boxID }] = rowsOf(SociatyBoxTableData)
  const crowd = [member, ...Array.from({ length: 3 }, (_, at) => passerBy(`Passer-by${at}`))]
  for (const one of crowd) {
    one.ask(sociaty.Sociaty_RoleJoinSociaty, { sociatyID: home.id })
    one.ask(sociaty.Sociaty_RoleSignIn, {})
    expect(one.ask(sociaty.Sociaty_RoleReceiveSociatyBoxPrize, { boxID })?.errorcode).toBe(0)
  }
  const filled = () => member.ask(sociaty.Sociaty_RoleGetSociatySignInData, {})!.signinData
  const before = filled().currSignInExp
  for (const one of crowd.slice(1)) one.ask(sociaty.Sociaty_RoleLeaveSociaty, {})
  const { boxData } = member.ask(sociaty.Sociaty_RoleGetSociatyBoxData, {})!
  expect(boxData.values.flatMap(({ players }) => players.values.map(({ nickName }) => nickName))).toEqual([
    'Josephine',
  ])
  expect(filled().signinPlayer).toHaveLength(home.members.length)
  expect(filled().currSignInExp).toBe(before)
})

test('a crowd that joins a guild and leaves it buries nothing that its members say', () => {
  const head = visitor('Antoinette')
  const charter = { notice: '', flag: 1, enterType: EnterType.free, enterScore: 0 }
  const own = foundGuild(head.player.role, { ...charter, name: 'Quiet' })
  own.members.push({ id: head.player.role.id, job: Job.president, joined: 0, contribution: 0 })
  const heard: number[] = []
  head.listen = id => void heard.push(id)
  for (let count = 0; count < 30; count++) {
    const pest = passerBy(`Fickle${count}`)
    pest.ask(sociaty.Sociaty_RoleJoinSociaty, { sociatyID: own.id })
    pest.ask(sociaty.Sociaty_RoleLeaveSociaty, {})
  }
  expect(heard.filter(id => id === sociaty.Sociaty_SociatyAddLog.id)).toHaveLength(40)
})

test('who takes the name that another guild gives up takes none of its league points', async () => {
  const season = rowsOf(ForeverResoundSeasonTableData)[0]
  const time = season.fightTime + 3600 * season.matchBeginTime + 60
  const asked = vi.spyOn(clock, 'date').mockReturnValue(time * 1000)
  const { role } = (await openToVisitors()).visitor('Evangelina').player
  const charter = { notice: '', flag: 1, enterType: EnterType.free, enterScore: 0 }
  const [own, thief] = ['Lions', 'Wolves'].map(name => foundGuild(role, { ...charter, name }))
  own.members.push({ id: role.id, job: Job.president, joined: 0, contribution: 0 })
  leagueOf(worldOf(role)).signed.push(role.id)
  startMatch([
    { role, wish: { fightType: FightType.foreverResound, params: [1], banPick: 0, arrayGroup: 0 } },
  ])
  Object.assign(own, { name: 'Tigers' })
  Object.assign(thief, { name: 'Lions' })
  settle(openMatchOf(role)!, [role], () => true)
  expect([scoreOfGuild(own), scoreOfGuild(thief)]).toEqual([pointsFor(season, true), 0])
  asked.mockRestore()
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

test('a crowd with its streaks runs over the screens of the others now and then', () => {
  const heard: number[] = []
  eve.listen = id => void heard.push(id)
  for (let count = 0; count < 20; count++)
    announceStreak(passerBy(`Winner${count}`).player.role, WorldNotice.goldStreak, 5)
  expect(heard.filter(id => id === chat.Chat_Notice.id)).toHaveLength(5)
})

test('a crowd of guilds ends its war in a moment', () => {
  const charter = { notice: '', flag: 1, enterType: EnterType.forbid, enterScore: 0 }
  const found = (_: unknown, at: number) => foundGuild(ann.player.role, { ...charter, name: `Horde ${at}` })
  const guilds = Array.from({ length: 100 }, found)
  frontOf(guild)
  const asked = vi.spyOn(clock, 'date').mockReturnValue(warPlan(warNumber()).end * 1000)
  frontOf(guild)
  // Each look at a guild's part in the war asks for the time.
  const looks = asked.mock.calls.length / guilds.length
  asked.mockRestore()
  guilds.forEach(disband)
  expect(looks).toBeLessThan(1000)
})

test('of hundreds of guilds, a page of their ranking in the war writes out only those that it shows', () => {
  let written = 0
  const charter = { notice: '', flag: 1, enterType: EnterType.forbid, enterScore: 0 }
  const guilds = Array.from({ length: 60 }, (_, at) =>
    foundGuild(ann.player.role, { ...charter, name: `${at}` }),
  )
  for (const each of guilds) Object.defineProperty(each, 'name', { get: () => `Legion ${++written}` })
  const ranking = eve.ask(sociaty.Sociaty_War_RoleGetGradeSociatyRank, { grade: 1, page: 2 })!
  expect([ranking.sociatys.length, ranking.maxPage > 2]).toEqual([20, true])
  guilds.forEach(disband)
  expect(written).toBeLessThanOrEqual(20)
})

test('members who fell every boss of the war leave one for the others', () => {
  const front = frontOf(guild)
  const [boss] = front.bosses
  for (let level = 1; level <= 40; level++)
    strike(front, ben.player.role.id, { battle: `${level}`, ...boss, damage: boss.hp, logTime: now() })
  expect([front.kills, boss.hp > 0]).toEqual([40, true])
})

test('a guild that sends away one fighter after the other scores with no more than it has seats for', () => {
  const legion = guildWith('Legion', [ann.player.role])
  for (let count = 0; count < 50; count++)
    strike(frontOf(legion), `fighter ${count}`, {
      battle: `${count}`,
      bossID: 0,
      bossLevel: 0,
      damage: 1000,
      logTime: 0,
    })
  const { warScore } = entryOf(legion)
  disband(legion)
  expect(warScore).toBe(levelRowOf(legion).maxPlayerNum)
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

test('who has thousands of chests opens ten at once, and keeps nobody waiting', () => {
  const { role } = eve.player
  give(role, [item(Chest.wooden, 5000)])
  const itemUUID = int64Of(stacksOf(role).find(({ id }) => id === Chest.wooden)!.uuid)
  const open = (num: number) => eve.ask(roleMessages.Role_OpenBox, { itemUUID, num })?.errorcode
  const before = countOf(role, Chest.wooden)
  expect([open(5000), open(10)]).toEqual([Refusal.invalid, 0])
  expect(before - countOf(role, Chest.wooden)).toBe(10)
})

test('who buys equipment without end fills their bag, and not the disk', () => {
  const { role } = ben.player
  const piece = allPieces[0].id
  give(role, [item(Crate.plain, 1), item(piece, settings.bag_capacity.value)])
  const itemUUID = int64Of(stacksOf(role).find(({ id }) => id === Crate.plain)!.uuid)
  const open = () => ben.ask(roleMessages.Role_OpenChooseBox, { itemUUID })?.errorcode
  expect(open()).toBe(Refusal.full)
  take(role, [item(piece, settings.bag_capacity.value)])
  expect(open()).toBe(0)
})

test('who forges without end has no more pieces than the bag holds', () => {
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

test('nothing is kept of what is written beside an emote', () => {
  const mime = visitor('Marceau')
  const chatParam = stacksOf(mime.player.role).find(({ id }) => rowOf(ItemExpressionTableData, id))!.id
  const line = { channel: Channel.private, chatType: ChatType.emoji, chatParam, receiveRoleID: idOf(ben) }
  expect(mime.ask(chat.Chat_Client, { ...line, chatText: '\u0001'.repeat(100) })?.errorcode).toBe(0)
  const { chats } = ben.ask(chat.Chat_GetPrivateChatData, { roleID: idOf(mime) })!
  expect(chats).toMatchObject([{ chatParam, chatText: '' }])
})

test('who knows all that the server does knows no winner of a knockout before the match', async () => {
  vi.spyOn(clock, 'date').mockReturnValue(clock.date())
  const twin = await openToVisitors()
  // Of several rounds: one has only eight first matches, which may end alike by chance.
  const resultsFor = (one: Stranger) =>
    [144, 143, 142, 141].flatMap(hours => {
      startEvent(one.player.role, EventType.matchGuess, { inSeconds: -hours * 3600 })
      const { posData } = one.ask(activity.Activity_MatchGuessing_SyncData, { activityID: MATCH_GUESS })!
      return posData.values.slice(0, 16).map(({ status }) => status)
    })
  const results = [visitor('Frederica'), twin.visitor('Frederica')].map(resultsFor)
  vi.mocked(clock.date).mockRestore()
  expect(results[0]).toHaveLength(64)
  expect(results[0]).not.toEqual(results[1])
})

test('all who follow a knockout hear of its results at once, which takes no profile of its players', () => {
  const fan = visitor('Isidora')
  const { role } = fan.player
  startEvent(role, EventType.matchGuess)
  const ask = () => fan.ask(activity.Activity_MatchGuessing_SyncData, { activityID: MATCH_GUESS })!
  const { posData } = ask()
  const players = posData.values.map(({ roleID }) => worldOf(role).find(roleID)!)
  const timeOf = (work: () => unknown): number => {
    const begun = performance.now()
    for (let times = 0; times < 20; times++) work()
    return performance.now() - begun
  }
  expect(timeOf(ask)).toBeLessThan(timeOf(() => players.map(profileOf)) / 2)
})

test('a stranger who calls off the battles of a room again and again finds it no more, but a friend does', () => {
  const [host, pest] = ['Ludmilla', 'Mathilda'].map(name => visitor(name))
  const [role, other] = [host, pest].map(({ player }) => player.role)
  const comeAndLeave = (): boolean => {
    const { longRoomID } = host.ask(match.Match_Duel_Fight, { fightType: FightType.cooperation })!
    pest.ask(match.Match_Duel_Fight, { fightType: FightType.cooperation, longRoomID })
    const begun = openMatchOf(role)
    if (!begun) return false
    const fight = fightOf(worldOf(role), begun)
    fight.giveUp(fight.postOf(seatOf(begun, other)))
    return true
  }
  expect([1, 2, 3].map(comeAndLeave)).toEqual([true, true, false])
  circle(role).friends.push(other.id)
  expect(comeAndLeave()).toBe(true)
})

test('a stranger who loads slowly finds a room open again and again; who never comes soon finds it no more', () => {
  const meet = (host: Stranger, comes: boolean): boolean => {
    const [role, other] = [host, eve].map(({ player }) => player.role)
    const { longRoomID } = host.ask(match.Match_Duel_Fight, { fightType: FightType.cooperation })!
    eve.ask(match.Match_Duel_Fight, { fightType: FightType.cooperation, longRoomID })
    const begun = openMatchOf(role)
    if (!begun) return false
    const running = fightOf(worldOf(role), begun)
    const [post, late] = [role, other].map(each => running.postOf(seatOf(begun, each)))
    running.ready(post)
    const later = vi.spyOn(clock, 'now').mockReturnValue(clock.now() + 31_000)
    runTimers()
    later.mockRestore()
    if (comes) running.attendance.play(late)
    running.giveUp(post)
    for (const each of [role, other]) if (openMatchOf(each)) leaveMatch(each, begun)
    return true
  }
  expect([1, 2, 3].map(() => meet(ann, true))).toEqual([true, true, true])
  expect([1, 2, 3].map(() => meet(ben, false))).toEqual([true, true, false])
})

test('nobody is lured to another key than the one to which they were invited', () => {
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
  ['who leaves others before their battles begin soon finds nobody whom to leave', true, 3],
  ['whom others leave in turns soon has a battle without them', false, 2],
])('%s', (_, isLeaverTheSame, most) => {
  const same = visitor(isLeaverTheSame ? 'Leaver' : 'Left')
  let left = 0
  for (; left < 10; left++) {
    const other = visitor(`${same.name}${left}`)
    const [leaver, stayer] = isLeaverTheSame ? [same, other] : [other, same]
    for (const one of [leaver, stayer]) one.ask(match.Match_Fight, { fightType: FightType.ladder })
    const found = openMatchOf(leaver.player.role)
    if (!found || found !== openMatchOf(stayer.player.role)) {
      other.vanish()
      break
    }
    const end = new Stranger(server.game, `${leaver.name} in battle`, 3, '/fight')
    const { token } = seatOf(found, leaver.player.role)
    end.ask(fight.Fight_Role_Login, { fightToken: token, roleID: idOf(leaver) })
    end.ask(fight.Fight_Give_Up, {})
  }
  expect(left).toBe(most)
})

test('a crowd of one address that takes turns to leave a player before battles soon meets them no more', () => {
  const player = visitor('Patience')
  const begun = clock.date()
  const time = vi.spyOn(clock, 'date')
  let met = 0
  const meet = (name: string, address: string): boolean => {
    // After each pause from being let down.
    time.mockReturnValue(begun + ++met * 130_000)
    const other = visitor(name)
    noteHome(other.player.role, callerAt(address))
    for (const one of [player, other]) one.ask(match.Match_Fight, { fightType: FightType.ladder })
    const found = openMatchOf(other.player.role)
    if (found) {
      const running = fightOf(worldOf(other.player.role), found)
      running.giveUp(running.postOf(seatOf(found, other.player.role)))
    }
    for (const one of [player, other]) one.ask(match.Match_Cancel, {})
    other.vanish()
    return !!found
  }
  const crowd = ['PestOne', 'PestTwo', 'PestThree', 'PestFour'].map(name => meet(name, '203.0.113.7'))
  expect([crowd, meet('Passerby', '203.0.113.8')]).toEqual([[true, true, true, false], true])
  time.mockRestore()
  player.vanish()
})

test('whose partners only watch soon plays without such ones', () => {
  const player = visitor('Diligence')
  const meet = (name: string): boolean => {
    const pair = [player, visitor(name)]
    const roles = pair.map(one => one.player.role)
    for (const one of pair) one.ask(match.Match_Fight, { fightType: FightType.cooperation })
    const found = openMatchOf(roles[0])!
    const haveMet = found === openMatchOf(roles[1])
    seatOf(found, roles[0]).summons = 20
    found.begun! -= 100
    if (haveMet) fightOf(worldOf(roles[0]), found).ending.end([])
    settle(found, roles.slice(0, haveMet ? 2 : 1), () => false)
    pair[1].vanish()
    return haveMet
  }
  expect(['Idleness', 'Laziness', 'Slothful'].map(meet)).toEqual([true, true, false])
})

test('who lets rivals wait and never comes to the battle soon keeps nobody waiting', () => {
  const pair = ['Seraphina', 'Theodosia'].map(name => visitor(name))
  const roles = pair.map(({ player }) => player.role)
  const duel = (): boolean => {
    for (const one of pair) one.ask(match.Match_Fight, { fightType: FightType.ladder })
    const [found, other] = roles.map(role => openMatchOf(role)!)
    if (found !== other) return false
    const client = new Stranger(server.game, 'Seraphina in battle', 3, '/fight')
    const { token } = seatOf(found, roles[0])
    client.ask(fight.Fight_Role_Login, { fightToken: token, roleID: idOf(pair[0]) })
    client.ask(fight.Fight_Loading_Ready, {})
    const running = fightOf(worldOf(roles[0]), found)
    const passed = vi.spyOn(clock, 'now').mockReturnValue(clock.now() + 31_000)
    runTimers()
    running.giveUp(running.postOf(seatOf(found, roles[1])))
    passed.mockRestore()
    settle(found, roles, role => role === roles[0])
    return !!found.fight
  }
  expect([1, 2, 3].map(duel)).toEqual([true, true, false])
})

test('who soon loses each race for their partner meets nobody for a while, whatever they make up', () => {
  const pair = ['Ophelia', 'Philippa'].map(name => visitor(name))
  const heroMap = mapOf([101, 102, 103, 116, 113].map((id, at) => [at + 1, id]))
  for (const { player } of pair) startEvent(player.role, EventType.hunt)
  for (const one of pair) one.ask(activity.Activity_UpHuntingMatchHero, { activityID: hunt.id, heroMap })
  const race = (losersKills: number): boolean => {
    for (const one of pair) {
      // For diamonds, once the day's are used up.
      one.ask(activity.Activity_UpHuntingMatchRenew, { activityID: hunt.id, type: Renewal.item })
      one.ask(match.Match_Fight, { fightType: FightType.huntingRace, params: [hunt.id] })
    }
    const [found, other] = pair.map(({ player }) => openMatchOf(player.role)!)
    if (found !== other) return false
    const clients = pair.map(one => {
      const client = new Stranger(server.game, `${one.name} hunts`, 3, '/fight')
      const { token } = seatOf(found, one.player.role)
      client.ask(fight.Fight_Role_Login, { fightToken: token, roleID: idOf(one) })
      return client
    })
    for (const client of clients) client.ask(fight.Fight_Loading_Ready, {})
    found.begun! -= 70
    for (const seat of found.seats) seat.summons = 20
    for (const [at, client] of clients.entries()) {
      const kills = Array.from({ length: at ? losersKills : 9 }, (_, number) => 21_002 + 1000 * at + number)
      const drops = mapOf(kills.map(gid => [gid, { dropBlood: 1, maxBlood: 1, monsterType: 1 }]))
      const hits = { monsterBlood: mapOf([[idOf(pair[at]), { monsterBlood: drops }]]) }
      client.ask(fight.Fight_Monster_Blood_SYNC, { monsterBlood: mapOf([[idOf(pair[at]), hits]]) })
    }
    const playerBlood = mapOf([[idOf(pair[1]), { dropBlood: 10, maxBlood: 10 }]])
    for (const client of clients)
      client.ask(fight.Fight_Player_Blood_SYNC, { playerBlood, monsterGid: 22_001 })
    settle(
      found,
      pair.map(({ player }) => player.role),
      () => false,
    )
    return found.seats.every(({ isWon }) => isWon === false)
  }
  // Honest ones lose as soon on a poor line.
  expect([8, 8, 4, 4, 4].map(race)).toEqual([true, true, true, true, false])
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

test('of a championship with a crowd, a player is told only of the first and of those around them', async () => {
  const crowd = await openToVisitors()
  const last = crowd.visitor('Ottilie')
  const { role } = last.player
  // Co-op has its championship from Thursday on.
  const asked = vi.spyOn(clock, 'date').mockReturnValue(startOf(mondayOf(weekOf() + 1) + 3) * 1000)
  const players = worldOf(role).players as Role[]
  for (let wave = 31; wave < 131; wave++) {
    const other: Role = { ...role, id: `${role.id}${wave}`, kept: structuredClone(role.kept) }
    settleIn(worldOf(role), other)
    players.push(other)
    scoreRound(other, wave)
  }
  scoreRound(role, 30)
  const rows = last.ask(championship.Role_GetChampionshipData, {})!.rankVec
  asked.mockRestore()
  expect(rows.length).toBeLessThan(80)
  expect(rows.find(({ roleid }) => roleid.equal(idOf(last)))?.rank).toBeGreaterThan(100)
})

test('however many competitions end at one midnight, nobody waits for all of them, and each ends once', async () => {
  const crowd = await openToVisitors()
  const players = Array.from({ length: 12 }, (_, at) => crowd.visitor(`Crowd${at}`))
  const heard: string[] = []
  for (const one of players)
    one.listen = id => void (id === groupmatch.GroupMatch_GroupMatchEnd.id && heard.push(one.name))
  const asked = vi.spyOn(clock, 'date').mockReturnValue(startOf(dayOf() + 3) * 1000)
  players[0].ask(groupmatch.GroupMatch_GetRoomInfo, {})
  // A room has eleven of them.
  expect(heard).toHaveLength(11)
  const later = vi.spyOn(clock, 'now').mockReturnValue(clock.now() + 10_000)
  runTimers()
  for (const each of [later, asked]) each.mockRestore()
  expect(heard.toSorted()).toEqual(players.map(({ name }) => name).toSorted())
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

/** Makes a role, and comes from that address. */
function beginAt(address: string, name: string): Stranger {
  const one = new Stranger(server.game, name, 1)
  Object.assign(one.player, { caller: callerAt(address) })
  one.choose()
  return one
}

test('whoever makes roles without end keeps no newcomer at their address out, and takes nobody who has played', () => {
  const come = (name: string): Stranger => {
    const one = new Stranger(server.game, name, 1)
    Object.assign(one.player, { caller: callerAt('203.0.113.7') })
    return one
  }
  const begin = (name: string): Stranger => beginAt('203.0.113.7', name)
  const [playing, left] = ['Philomena', 'Rosamunde'].map(begin)
  // Their line is slow: the role is made, and not yet chosen.
  const arriving = come('Theodora')
  arriving.ask(login.Login_Validate, {
    accountname: 'Theodora',
    password: 'Theodora',
    platformID: 1,
    zone: 1,
  })
  arriving.ask(login.Login_CreateRole, { name: 'Theodora' })
  const world = worldOf(left.player.role)
  left.player.role.created -= 60
  left.vanish()
  for (let count = 0; count < 300; count++) begin(`Sham${count}`).vanish()
  expect(begin('Sieglinde').player.isPresent).toBe(true)
  const names = [playing, left, arriving].map(({ name }) => name)
  expect(names.filter(name => world.named(name))).toEqual(names)
})

test('roles that are refused take no place from neighbours', () => {
  const twins = ['one', 'other'].map(password => {
    const twin = new Stranger(server.game, password, 1)
    Object.assign(twin.player, { caller: callerAt('203.0.113.9') })
    twin.ask(login.Login_Validate, { accountname: 'Twin', password, platformID: 1, zone: 1 })
    return twin
  })
  for (const twin of twins)
    for (let count = 0; count < 300; count++) twin.ask(login.Login_CreateRole, { name: `Twin${count}` })
  expect(beginAt('203.0.113.9', 'Ottilie').player.chosen).toBeDefined()
})

test('who loads the page anew in their first minute loses no role to a crowd that stays at their address', () => {
  const [newcomer, ...crowd] = Array.from({ length: 301 }, (_, at) => beginAt('203.0.113.8', `Gisela${at}`))
  const { role } = newcomer.player
  role.created -= 30
  newcomer.vanish()
  expect(beginAt('203.0.113.8', 'Isabella').player.chosen).toBeUndefined()
  expect(worldOf(role).find(role.id)).toBe(role)
  for (const one of crowd) one.vanish()
})

test('a home with a quarter of all roles begins no more, and keeps nobody else out', () => {
  const { accounts } = server.game
  const { mostWritten } = accounts as unknown as { mostWritten: number }
  const isFull = vi.spyOn(accounts, 'isFull', 'get').mockReturnValue(false)
  // Room for forty.
  Object.assign(accounts, { mostWritten: 40 * (90 << 10) })
  const began = Array.from({ length: 12 }, (_, at) => beginAt('203.0.113.20', `Idler${at}`).player.chosen)
  expect(began.filter(Boolean).length).toBe(10)
  expect(beginAt('203.0.113.21', 'Leopoldine').player.chosen).toBeDefined()
  Object.assign(accounts, { mostWritten })
  isFull.mockRestore()
})

test('no order keeps all others waiting while it is delivered', () => {
  const buyer = visitor('Crassus')
  let heard = 0
  buyer.listen = () => heard++
  const order = buyer.ask(login.Recharge_Role_Recharge, { rechargeID: 3, rechargeNum: 99 })!
  buyer.ask(login.Recharge_Role_WeiXinGameMidasPay, { orderuuid: order.rechargeValue })
  expect(heard).toBeLessThan(100)
})

test('however many speak to all from one address, those from elsewhere are heard', () => {
  const say = (one: Stranger) =>
    one.ask(chat.Chat_Client, { channel: Channel.world, chatType: ChatType.text, chatText: 'Hello' })
      ?.errorcode
  const crowd = Array.from({ length: 70 }, (_, at) => passerBy(`Chatterbox${at}`))
  for (const { player } of crowd) Object.assign(player, { caller: crowd[0].player.caller })
  // What is no line takes nobody's turn.
  for (let count = 0; count < 70; count++)
    crowd[0].ask(chat.Chat_Client, { channel: Channel.world, chatType: ChatType.emoji, chatParam: 1 })
  const heard = crowd.filter(one => say(one) === 0).length
  expect([heard > 55, heard < 65]).toEqual([true, true])
  expect(say(passerBy('Neighbour'))).toBe(0)
})

test('however many guilds a crowd fills, a newcomer finds one with room', () => {
  const newcomer = visitor('Straggler')
  const guilds = guildsOf(newcomer.player.role)
  for (const guild of guilds) guild.enterType = EnterType.forbid
  // More than there are free residents, and names for their guilds.
  for (let count = 0; count < 20; count++) {
    const { sociatys } = newcomer.ask(sociaty.Sociaty_RoleGetRecommendSociaty, {})!
    expect(sociatys).toHaveLength(1)
    guilds.at(-1)!.enterType = EnterType.forbid
  }
})

test('hundreds of names and guilds of one stranger leave a newcomer a friend and a guild that answer', () => {
  for (let count = 0; count < 10; count++) passerBy(`Nobody${count}`)
  const newcomer = visitor('Beginner')
  const { role } = newcomer.player
  const rules = { notice: '', flag: 1, enterType: EnterType.free, enterScore: 0 }
  const shams = Array.from({ length: 300 }, (_, at) =>
    foundGuild(eve.player.role, { ...rules, name: `Sham${at}` }),
  )
  for (const sham of shams)
    sham.members.push({ id: eve.player.role.id, job: Job.president, joined: 0, contribution: 0 })
  const { recommends } = newcomer.ask(myfriend.Friend_GetApplyData, {})!
  const { sociatys } = newcomer.ask(sociaty.Sociaty_RoleGetRecommendSociaty, {})!
  const residents = worldOf(role).residents.map(showIdOf)
  expect(recommends.keys.some(id => residents.includes(id))).toBe(true)
  expect(sociatys.some(({ sociatyName }) => !sociatyName.startsWith('Sham'))).toBe(true)
  for (const sham of shams) disband(sham)
})
