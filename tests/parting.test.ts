import { expect, test, vi } from 'vitest'
import { clock } from '@/engine/clock'
import { FightType } from '@/modules/battle/base/fightTypes'
import { GraduationRefusal } from '@/modules/game_apprentice/apprenticeRules'
import { Answer, EnterType, GUILD_COIN, GuildRefusal, Job } from '@/modules/game_union/guildKinds'
import { LEAGUE_RANK } from '@/modules/game_union/union_forever_resound/leagueRules'
import { summed } from '@/modules/herocultivatemain/growth'
import { activity } from '@/modules/protocol/activity'
import { apprenticesystem } from '@/modules/protocol/apprenticesystem'
import { Enum_RANKLIST_TYPE } from '@/modules/protocol/data/enum/activity'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { deedfriend } from '@/modules/protocol/deedfriend'
import { Refusal } from '@/modules/protocol/Refusal'
import { sociaty } from '@/modules/protocol/sociaty'
import { ShareRankPrizeTableData } from '@/staticdata/events'
import { DAY_SECONDS } from '@/utils/localDay'
import { RELIC_LEVELS, relics } from '../content/equipment'
import { godVsDemon } from '../content/events/godVsDemon'
import { REMOVAL_MAIL } from '../content/guild'
import { settings } from '../content/settings'
import { upTo } from '../content/upTo'
import {
  bind,
  electivesOf,
  hasGraduated,
  otherIn,
  pairOf,
  progressIn,
  setLesson,
} from '../server/apprentices'
import { setAttribute } from '../server/attributes'
import { did } from '../server/deeds'
import { endEvent, startEvent } from '../server/events/course'
import { addPoints, leagueOf, OF_PLAYERS } from '../server/guilds/guildLeague'
import { lending } from '../server/guilds/guildLending'
import { squadFighter, squadOf } from '../server/guilds/guildSquads'
import { disband, foundGuild, guildOf, guildsOf, jobOf } from '../server/guilds/guilds'
import { frontOf, strike, warOf } from '../server/guilds/guildWar'
import { warNumber, warPlan } from '../server/guilds/guildWarCalendar'
import { heroesOf } from '../server/heroes'
import { mailsOf } from '../server/mailbox'
import { settle } from '../server/matches/settle'
import { startMatch } from '../server/matches/start'
import { circle, presence, showIdOf } from '../server/people'
import { ranking } from '../server/ranks'
import { relicAttributes, totals } from '../server/relics'
import { isResident, worldOf } from '../server/roles'
import { rowsOf } from '../server/tables'
import { dayOf, now } from '../server/time'
import { int64Of, mapOf } from '../server/wire'
import { inMails } from './play/mails'
import type { Stranger } from './play/Stranger'
import { guildWith, openToVisitors } from './play/visitors'

// Whoever parts from others loses nothing that they had earned together.

const { server, visitor } = await openToVisitors()

const owed = ({ player: { role } }: Stranger) =>
  mailsOf(role).flatMap(({ letter }) => ('sources' in letter ? letter.sources : []))

test('who joins a guild asks no other one any more, and who leaves it gets what waited there', () => {
  const [ann, ben] = [visitor('Annabel'), visitor('Benjamin')]
  const charter = { name: 'Heirs', notice: '', flag: 1, enterType: EnterType.examine, enterScore: 0 }
  const heirs = foundGuild(ben.player.role, charter)
  heirs.members = [{ id: ben.player.role.id, job: Job.president, joined: 0, contribution: 0 }]
  for (const sociatyID of [heirs.id, 1001]) ann.ask(sociaty.Sociaty_RoleJoinSociaty, { sociatyID })
  expect([guildOf(ann.player.role)?.id, heirs.applications]).toEqual([1001, {}])
  const { role } = ann.player
  expect(
    ann.ask(sociaty.Sociaty_War_RoleBorrowOutHero, { heroUUID: int64Of(heroesOf(role)[0].uuid) }),
  ).toMatchObject({ errorcode: 0 })
  Object.assign(lending(role).loan!, { beginTime: now() - 3 * 3600 })
  expect(ann.ask(sociaty.Sociaty_RoleLeaveSociaty, {})).toMatchObject({ errorcode: 0 })
  expect(owed(ann)).toEqual(expect.arrayContaining(['union_sign_in', 'union_war']))
})

test('a borrowed hero brings the relics of its owner', () => {
  const [owner, mate] = [visitor('Owner'), visitor('Mate')]
  const [from, to] = [owner.player.role, mate.player.role]
  const hero = heroesOf(from).find(({ id }) => relics.some(({ heroId }) => heroId === id))!
  totals(from)[hero.id] = RELIC_LEVELS
  for (const one of [mate, owner]) one.ask(sociaty.Sociaty_RoleJoinSociaty, { sociatyID: 1001 })
  owner.ask(sociaty.Sociaty_War_RoleBorrowOutHero, { heroUUID: int64Of(hero.uuid) })
  const [borrowHeroID, borrowPlayerID] = [int64Of(hero.uuid), int64Of(from.id)]
  expect(
    mate.ask(sociaty.Sociaty_War_RoleBorrowHeroFromSociaty, { borrowHeroID, borrowPlayerID }),
  ).toMatchObject({ errorcode: 0 })
  const slot = (heroID: number, bOwn = true) => ({ bOwn, heroData: { heroID } })
  const bonusIn = (squad: number) => squadOf(to, squad).find(({ heroID }) => heroID === hero.id)!.hero.bonus
  mate.ask(sociaty.Sociaty_War_RoleSetBattleArray, {
    iddata: mapOf([
      [10, { indexdata: mapOf([[0, slot(hero.id, false)]]) }],
      [11, { indexdata: mapOf([[0, slot(hero.id)]]) }],
    ]),
  })
  expect(bonusIn(10)).toEqual(summed(bonusIn(11), relicAttributes(hero.id, RELIC_LEVELS)))
  const isArmed = (squad: number) => !!squadFighter(to, squad).gear?.weapons[hero.id]
  expect([isArmed(10), isArmed(11)]).toEqual([true, false])
})

test('who is removed from a guild while away is told by mail', () => {
  const [officer, member] = [visitor('Officer'), visitor('Member')]
  const { role } = member.player
  guildWith('Strict', [officer.player.role, role])
  member.vanish()
  const kickPlayerID = int64Of(role.id)
  expect(officer.ask(sociaty.Sociaty_RoleKickPlayer, { kickPlayerID })).toMatchObject({ errorcode: 0 })
  // However late they come, its days are counted from then on.
  expect(mailsOf(role).at(-1)).toMatchObject({
    created: 0,
    letter: { mailID: REMOVAL_MAIL, values: ['Strict'] },
  })
})

test('no officer lets in whom the president has blocked', () => {
  const [head, vice, pest] = ['Aurelia', 'Bernadette', 'Clementine'].map(name => visitor(name))
  const own = guildWith(
    'Steadfast',
    [head, vice].map(({ player }) => player.role),
    [Job.president, Job.vice],
  )
  own.enterType = EnterType.examine
  pest.ask(sociaty.Sociaty_RoleJoinSociaty, { sociatyID: own.id })
  circle(head.player.role).blocked.push(pest.player.role.id)
  const [applyRoleID, dispossType] = [int64Of(pest.player.role.id), Answer.accept]
  expect([
    vice.ask(sociaty.Sociaty_RoleInvite, { inviteRoleID: applyRoleID })?.errorcode,
    vice.ask(sociaty.Sociaty_RoleDispossApplyList, { applyRoleID, dispossType })?.errorcode,
  ]).toEqual([GuildRefusal.blocked, GuildRefusal.notApplied])
  disband(own)
})

test('who is removed in the last minute has the best sign-in box that is filled, and their place in the league', () => {
  const [head, best, ...idle] = ['Adelaide', 'Brunhilde', 'Cordula', 'Dorothea', 'Eleonora'].map(name =>
    visitor(name),
  )
  const { role } = best.player
  const own = guildWith(
    'Last Minute',
    [head, best, ...idle].map(({ player }) => player.role),
  )
  own.level = 3
  for (const one of [head, best]) one.ask(sociaty.Sociaty_RoleSignIn, {})
  leagueOf(worldOf(role)).signed.push(role.id)
  addPoints(own, role, 9999)
  head.ask(sociaty.Sociaty_RoleKickPlayer, { kickPlayerID: int64Of(role.id) })
  // That day is over.
  for (const { kept } of [own, role])
    for (const held of Object.values(kept) as { period?: number }[])
      if (held.period === dayOf()) held.period--
  head.ask(sociaty.Sociaty_RoleGetSociatySignInData, {})
  expect(owed(best)).toContain('union_sign_in')
  const [first] = ranking(worldOf(role), { rankType: LEAGUE_RANK, activityID: OF_PLAYERS })
  expect(first.roles).toEqual([role])
  disband(own)
})

test.each([
  ['goes on', 3],
  ['is dissolved', 2],
])("who is removed in mid-war has the war's prize at its end, once, when the guild %s", (_, count) => {
  const members = ['Hildegund', 'Irmgard', 'Jolanthe'].slice(0, count).map(name => visitor(name))
  const [head, fighter] = members
  const { role } = fighter.player
  const own = guildWith(
    'Ungrateful',
    members.map(({ player }) => player.role),
  )
  // Each has a war of its own.
  const { fight, end } = warPlan(warNumber() + count)
  const asked = vi.spyOn(clock, 'date').mockReturnValue(fight * 1000)
  strike(frontOf(own), role.id, { battle: '', bossID: 0, bossLevel: 0, damage: 1e5, logTime: fight })
  const leave = (one: Stranger) => one.ask(sociaty.Sociaty_RoleLeaveSociaty, {})?.errorcode
  const remove = () => head.ask(sociaty.Sociaty_RoleKickPlayer, { kickPlayerID: int64Of(role.id) })?.errorcode
  expect([leave(fighter), remove()]).toEqual([GuildRefusal.atWar, 0])
  expect(leave(head)).toBe(count > 2 ? GuildRefusal.presidentStays : 0)
  const before = inMails(role, GUILD_COIN)
  const [first, second] = [end, end + 60].map(time => {
    asked.mockReturnValue(time * 1000)
    warOf(worldOf(role))
    return inMails(role, GUILD_COIN)
  })
  asked.mockRestore()
  if (count > 2) disband(own)
  expect([first > before, second]).toEqual([true, first])
})

test('a guild that is founded, looks at the war and is dissolved leaves nothing in it', () => {
  const { role } = visitor('Ephemera').player
  const own = guildWith('Mayflies', [role])
  const { fronts } = warOf(worldOf(role))
  frontOf(own)
  expect(own.id in fronts).toBe(true)
  visitor('Ephemera').ask(sociaty.Sociaty_RoleLeaveSociaty, {})
  expect([guildOf(role), own.id in fronts]).toEqual([undefined, false])
})

test("who comes late to an event's end has the place of their guild, whomever it has lost since then", () => {
  const [head, late, mate] = ['Kriemhild', 'Liutgard', 'Mechthild'].map(name => visitor(name))
  const { role } = head.player
  const [newcomer, ...residents] = worldOf(role).residents.filter(one => !guildOf(one))
  const own = guildWith('Pantheon', [role, late.player.role, mate.player.role, ...residents])
  Object.assign(own, { created: 1 })
  startEvent(role, godVsDemon.clientType!)
  const wish = { fightType: FightType.godVsDemon, params: [godVsDemon.id, 1], banPick: 0, arrayGroup: 0 }
  for (const one of [late, mate]) {
    one.ask(activity.Activity_GodVsDemon_SignUp, { activityID: godVsDemon.id })
    settle(startMatch([{ role: one.player.role, wish }]), [one.player.role], () => true)
  }
  const guilds = () =>
    ranking(worldOf(role), { rankType: Enum_RANKLIST_TYPE.RANKLIST_TYPE_ACTIVITY_GOD_DEMON_SOCIATY })
  // Who is invited in the last minute brings nothing.
  const others = guildsOf(role)[0]
  others.members.push({ id: newcomer.id, job: Job.member, joined: now() + 1, contribution: 0 })
  expect(guilds().some(({ roles }) => roles.includes(newcomer))).toBe(false)
  const at = guilds().findIndex(({ sociaty }) => sociaty?.sociatyid === own.id)
  const { score } = guilds()[at]
  server.game.accounts.deleteAt(mate.player.account!, 1)
  server.game.accounts.login('another', 'one')
  expect([worldOf(role).named('Mechthild'), guilds()[at].score]).toEqual([undefined, score])
  late.player.leave()
  endEvent(role, godVsDemon.clientType)
  for (const { id } of residents) head.ask(sociaty.Sociaty_RoleKickPlayer, { kickPlayerID: int64Of(id) })
  const places = mailsOf(visitor('Liutgard').player.role).flatMap(({ letter }) =>
    'values' in letter && letter.mailID === 855003 ? letter.values : [],
  )
  disband(own)
  expect(places).toEqual([at + 1])
})

test('a friend whose role is deleted leaves what they had brought', () => {
  const [host, guest] = [visitor('Host'), visitor('Guest')]
  const masterID = showIdOf(host.player.role)
  expect(guest.ask(deedfriend.Role_ShareBindMaster, { masterID })).toMatchObject({ errorcode: 0 })
  const { account } = guest.player
  server.game.accounts.deleteAt(account!, 1)
  // Whoever logs in next sets it off.
  server.game.accounts.login('next', 'one')
  expect(owed(host)).toContain('entrance_deedFriend')
})

test('friends who come by a link first, and do not play, keep no later one from bringing prizes', () => {
  const host = visitor('Popular', 1)
  const masterID = showIdOf(host.player.role)
  const come = (name: string) => {
    const guest = visitor(name, 1)
    guest.ask(deedfriend.Role_ShareBindMaster, { masterID })
    return guest.player.role
  }
  for (const at of upTo(settings.share_max_player_rank_num.value)) come(`Visitor${at}`)
  const friend = come('Friend')
  setAttribute(friend, Attr.ROLE_ATTR_MAX_SCORE, 900)
  const shareRoleID = int64Of(friend.id)
  const [, { id: prizeID, prize }] = rowsOf(ShareRankPrizeTableData)
  expect(host.ask(deedfriend.Role_ShareReceiveRankPrize, { shareRoleID, prizeID })).toMatchObject({ prize })
})

test('a player has places for so many friends who come by their link, and who is deleted leaves theirs to the next', () => {
  const host = visitor('Inviter', 1)
  const masterID = showIdOf(host.player.role)
  const invite = (name: string) => {
    const guest = visitor(name, 1)
    return { guest, ...guest.ask(deedfriend.Role_ShareBindMaster, { masterID }) }
  }
  const [first] = upTo(settings.share_max_player_num.value).map(at => invite(`Guest${at}`))
  expect(invite('Late').errorcode).toBe(Refusal.full)
  server.game.accounts.deleteAt(first.guest.player.account!, 1)
  server.game.accounts.login('next', 'one')
  expect(invite('Later').errorcode).toBe(0)
})

test.each(['master', 'pupil'])(
  'who loses a %s that is deleted loses nothing else: a master has the graduation, a pupil is taught on',
  goes => {
    const pair = [visitor(`Old${goes}`), visitor(`Young${goes}`)]
    const [master, pupil] = pair.map(({ player }) => player.role)
    bind(master, pupil)
    // The required lessons are finished, and not handed in.
    did(pupil, 'fought', { fightType: 1, count: 10 })
    did(pupil, 'raisedHero', { hero: 101, level: 2, count: 3 })
    did(pupil, 'openedChest', { item: 1, count: 3 })
    // Who stays is on a long journey.
    const [gone, stays] = goes === 'pupil' ? pair.toReversed() : pair
    stays.player.leave()
    presence(stays.player.role).left = stays.player.role.entered = now() - 9 * DAY_SECONDS
    server.game.accounts.deleteAt(gone.player.account!, 1)
    server.game.accounts.login(`after a ${goes}`, 'that')
    const diplomas = mailsOf(master).filter(({ letter }) => 'mailID' in letter && letter.mailID === 824001)
    const taught = pairOf(pupil)
    expect([diplomas.length, hasGraduated(pupil), !!taught && isResident(otherIn(taught, pupil)!)]).toEqual(
      goes === 'pupil' ? [1, true, false] : [0, false, true],
    )
  },
)

test.each([false, true])(
  'who has outgrown all masters and is left by theirs learns on (deleted: %s)',
  isDeleted => {
    const pair = ['Fickle', 'Grown'].map(name => visitor(`${name}${isDeleted}`))
    const [master, pupil] = pair.map(({ player }) => player.role)
    bind(master, pupil)
    Object.assign(pairOf(pupil)!, { since: 1 })
    setAttribute(pupil, Attr.ROLE_ATTR_MAX_SCORE, settings.apprentice_become_teacher_score.value)
    did(pupil, 'fought', { fightType: 1, count: 10 })
    if (isDeleted) {
      server.game.accounts.deleteAt(pair[0].player.account!, 1)
      server.game.accounts.login('one', 'more')
    } else {
      const asked = { apprenticeRoleShowID: showIdOf(pupil) }
      expect(pair[0].ask(apprenticesystem.Apprentice_DelApprentice, asked)?.errorcode).toBe(0)
      expect(pairOf(master)).toBeUndefined()
    }
    const next = otherIn(pairOf(pupil)!, pupil)!
    expect(isResident(next)).toBe(true)
    expect(progressIn(pairOf(pupil)!, pupil, next).score).toBe(30)
  },
)

test.each([
  ['a master', 0, 0, 5, GraduationRefusal.tooEarly],
  ['a master', 0, 3, 1, GraduationRefusal.tooEarly],
  ['a master', 0, 3, 2, 0],
  ['an apprentice', 1, 0, 0, 0],
])('%s (%i) settles for less than a perfect graduation, %i electives %i days ago: %i', (...given) => {
  const [, at, electives, days, errorcode] = given
  const pair = ['Teacher', 'Learner'].map(name => visitor(`${name}${electives}${days}`))
  const [master, pupil] = pair.map(({ player }) => player.role)
  bind(master, pupil)
  const bound = pairOf(pupil)!
  for (const lesson of Object.values(bound.lessons)) lesson.isDone = true
  for (const id of electivesOf(bound).all.slice(0, electives)) setLesson(bound, pupil, id)
  for (const lesson of Object.values(bound.lessons)) lesson.day -= days
  const asked = { apprenticeRoleShowID: showIdOf(pair[1 - at].player.role), graduationType: 1 }
  expect(pair[at].ask(apprenticesystem.Apprentice_ApprenticeGraduation, asked)).toMatchObject({ errorcode })
})

test('a guild that its president hands to a resident, and leaves, is led by the next of the players', () => {
  const players = ['Walburga', 'Xaveria', 'Yolanda'].map(name => visitor(name))
  const [head, , next] = players
  const roles = players.map(({ player }) => player.role)
  const own = guildWith('Orphans', roles, [Job.president, Job.member, Job.vice])
  const robot = worldOf(roles[0]).residents.find(role => !guildOf(role))!
  own.members.push({ id: robot.id, job: Job.member, joined: 0, contribution: 0 })
  const handOver = (by: Stranger) =>
    by.ask(sociaty.Sociaty_RoleChangeJob, { changeRoleID: int64Of(robot.id), newJob: Job.president })
  handOver(head)
  expect(jobOf(robot)).toBe(Job.president)
  expect(head.ask(sociaty.Sociaty_RoleLeaveSociaty, {})?.errorcode).toBe(0)
  expect(jobOf(next.player.role)).toBe(Job.president)

  // Once it is the residents' alone, nobody could change its name any more.
  for (const one of [players[1], next]) {
    handOver(one)
    one.ask(sociaty.Sociaty_RoleLeaveSociaty, {})
  }
  expect([guildsOf(roles[0]).includes(own), guildOf(robot)]).toEqual([false, undefined])
})
