import {
  Answer,
  ENTER_SCORE,
  EnterType,
  GuildRefusal,
  Job,
  LogType,
  MOST_WIDTH,
} from '@/modules/game_union/guildKinds'
import { Refusal } from '@/modules/protocol/Refusal'
import { type PTCL_C_Sociaty_RoleCreateSociaty, sociaty } from '@/modules/protocol/sociaty'
import { SociatyFlagTableData, SociatyJobTableData } from '@/staticdata/guild'
import { DAY_SECONDS } from '@/utils/localDay'
import { inOneLine } from '@/utils/typed'
import { laterGuilds, REMOVAL_MAIL } from '../../content/guild'
import { item } from '../../content/rows'
import { settings } from '../../content/settings'
import { allowing } from '../allowance'
import { answering, DONE, SILENCE } from '../answering'
import { take } from '../bag'
import { dice } from '../dice'
import { askFeatures, type Feature, tellFeatures } from '../features'
import {
  bars,
  hasEnterScore,
  hasRoomFor,
  hasUnlocked,
  isBlockedBy,
  isFull,
  isInvitedTo,
  isOpenTo,
  isUnwanted,
  noteRemoved,
  takesMembers,
  waitOf,
  wayIn,
  whyNoGuild,
  whyTurnedAway,
} from '../guilds/doors'
import { briefRecordOf, faultOfText, guildRecordOf, memberRecordOf } from '../guilds/guildRecords'
import {
  addLog,
  bannerOf,
  disband,
  findGuild,
  foundGuild,
  type Guild,
  guildLife,
  guildOf,
  guildsOf,
  jobOf,
  mayInGuild,
  memberOf,
  membersOf,
  presidentOf,
  tellMembership,
  worldOfGuild,
} from '../guilds/guilds'
import { keepEarned } from '../guilds/guildWar'
import { sendMail } from '../mailbox'
import { isDeceptive, isTakenName } from '../names'
import { areAtOdds, areTooMany, cardOf, circle, findAll, isAround, suggested } from '../people'
import { toldWithRests } from '../resting'
import { hears, isOnline, isResident, type Role, tell, worldOf } from '../roles'
import { rowOf } from '../tables'
import { now } from '../time'
import { int64Of, mapOf } from '../wire'
import type { World } from '../world'

// Founding, joining and leaving, and the jobs. Who may come in stands in `guilds/doors.ts`.

const RECOMMENDED = 10
const RESIDENT_APPLICANTS = 3

/** All members read of it in their chat. The officers count together, so that the president can still dismiss them. */
const mayAppoint = allowing<Role | Guild>({ aSecond: 20 / DAY_SECONDS, atOnce: 20 })
/** So long may leave whom others have made president. Friends who hand a guild back each time could else keep them in it. */
const TO_THINK_IT_OVER = 7 * DAY_SECONDS
/** Officers who fall out with the guild must not empty it before its president is back. */
const mayRemove = allowing<Guild>({ aSecond: 3 / (7 * DAY_SECONDS), atOnce: 3 })
/** A crowd that joins and leaves in turns would bury all that members say. What officers do is always told. */
const mayBeNews = allowing<Guild>({ aSecond: 0.1, atOnce: 40 })

const refused = (errorcode: number) => ({ errorcode })

/** The choice lasts until the player asks for another; who was dissolved or is full since then leaves it. */
const recommended = new WeakMap<Role, Guild[]>()
const recommendedTo = (role: Role) => ({
  sociatys: (recommended.get(role) ?? [])
    .filter(guild => guildsOf(role).includes(guild) && takesMembers(guild) && !isUnwanted(guild, role))
    .map(briefRecordOf),
})

const messages = answering(sociaty, {
  __cs__p_sociaty_rolegetrecommendsociaty(_, { role }) {
    const errorcode = waitOf(role)
    if (!whyNoGuild(role)) keepDoorsOpen(role)
    const fitting = guildsOf(role).filter(guild => isOpenTo(guild, role))
    const chosen = errorcode
      ? []
      : suggested(dice.someOf(fitting, fitting.length), RECOMMENDED, isLedByResident)
    recommended.set(
      role,
      chosen.sort((a, b) => a.id - b.id),
    )
    return { errorcode, ...recommendedTo(role) }
  },

  __cs__p_sociaty_rolegetsociatydata({ sociatyID }, { role }) {
    const guild = findGuild(role, sociatyID)
    if (!guild) return refused(GuildRefusal.notFound)
    const canWarPrizeReceive = askFeatures('hasWarPrize', role).includes(true)
    const record = guildRecordOf(guild)
    const sociatyData = isUnwanted(guild, role) ? { ...record, sociatyNotice: '' } : record
    return { ...DONE, sociatyData, canWarPrizeReceive }
  },

  __cs__p_sociaty_rolecreatesociaty(asked, { role }) {
    const errorcode = whyNoGuild(role) || faultOfCharter(role, asked)
    if (errorcode) return { errorcode }
    const [, id, count] = settings.sociaty_create_cost.value.split(',').map(Number)
    if (!take(role, [item(id, count)])) return refused(Refusal.lacking)
    const guild = foundGuild(role, charterOf(asked))
    admit(guild, role, Job.president)
    attractResidents(guild)
    return { ...DONE, sociatyData: guildRecordOf(guild) }
  },

  __cs__p_sociaty_rolemodifysociaty(asked, { role }) {
    const guild = guildOf(role)
    if (!guild || !mayInGuild(role, 'modifySociaty')) return refused(GuildRefusal.noRight)
    const errorcode = faultOfCharter(role, asked, guild)
    if (errorcode) return { errorcode }
    if (charterOf(asked).name !== guild.name) {
      // Another guild could take the name that an officer has given up while the president is away.
      if (jobOf(role) !== Job.president) return refused(GuildRefusal.noRight)
      if (now() < guild.renamed + settings.sociaty_modify_cd_time.value) return refused(Refusal.notReached)
      guild.renamed = now()
    }
    Object.assign(guild, charterOf(asked))
    for (const member of membersOf(guild)) tellOfGuild(member)
    return { ...DONE, sociatyData: guildRecordOf(guild) }
  },

  __cs__p_sociaty_rolejoinsociaty({ sociatyID }, { role }) {
    const guild = findGuild(role, sociatyID)
    if (!guild) return refused(GuildRefusal.noGuild)
    const errorcode = whyTurnedAway(guild, role)
    if (errorcode) return { errorcode }
    const enterType = wayIn(guild, role)
    const reply = { ...DONE, sociatyID, enterType }
    if (enterType === EnterType.free) {
      admit(guild, role)
      return { ...reply, sociatyData: guildRecordOf(guild) }
    }
    const isKnown = role.id in guild.applications
    if (!isKnown && areTooMany(guild.applications, role)) return refused(GuildRefusal.closed)
    guild.applications[role.id] = now()
    tellMembership(role)
    if (!isKnown) tellOfficers(guild)
    return reply
  },

  __cs__p_sociaty_rolegetsociatyapplydata: (_, { role }) => applicationsFor(role),

  __cs__p_sociaty_roledispossapplylist(asked, { role }) {
    const guild = guildOf(role)
    if (!guild || !mayInGuild(role, 'dispossApplyList')) return refused(GuildRefusal.noRightToAdmit)
    const applicant = worldOf(role).find(asked.applyRoleID)
    const before = countOfApplications(guild)
    const errorcode = answerApplication(guild, applicant, asked.dispossType)
    const isAdmitted = !errorcode && asked.dispossType === Answer.accept
    // Who answers knows what is left, unless others have waited to be shown.
    if (countOfApplications(guild) < before) tellOfficers(guild, before > MOST_SHOWN ? undefined : role)
    return { ...asked, errorcode, applyPlayer: isAdmitted ? memberRecordOf(guild, applicant!) : undefined }
  },

  __cs__p_sociaty_roleinvite({ inviteRoleID }, { role }) {
    const guild = guildOf(role)
    const guest = worldOf(role).find(inviteRoleID)
    if (!guild || !mayInGuild(role, 'invitePlayer')) return refused(GuildRefusal.noRight)
    if (!guest) return refused(GuildRefusal.noInvitee)
    if (areAtOdds(role, guest) || isBlockedBy(guild, guest)) return refused(GuildRefusal.blocked)
    if (guildOf(guest)) return refused(GuildRefusal.inviteeHasGuild)
    if (!hasUnlocked(guest)) return refused(GuildRefusal.locked)
    if (isFull(guild)) return refused(GuildRefusal.full)
    if (isResident(guest) || guild.applications[guest.id]) admit(guild, guest)
    else {
      const isKnown = isInvitedTo(guild, guest)
      invite(guest, guild, role)
      if (!isKnown) tellOfInvitations(guest)
    }
    return DONE
  },

  __cs__p_sociaty_rolegetinvitedata: (_, { role }) => invitationsFor(role),

  __cs__p_sociaty_roledispossinvitelist: (asked, { role }) => ({
    ...asked,
    errorcode: answerInvitation(role, asked.inviteSociatyID, asked.dispossType),
  }),

  __cs__p_sociaty_roleleavesociaty(_, { role }) {
    const guild = guildOf(role)
    if (!guild) return refused(GuildRefusal.noGuild)
    const { job, appointed = 0 } = memberOf(guild, role)!
    const mustStay = job === Job.president && now() > appointed + TO_THINK_IT_OVER
    if (mustStay && guild.members.length > 1) return refused(GuildRefusal.presidentStays)
    const reasons = askFeatures('keepsInGuild', role, guild)
    if (reasons.includes('war')) return refused(GuildRefusal.atWar)
    if (reasons.includes('feast')) return refused(GuildRefusal.leaveAtFeast)
    dismiss(guild, role)
    return DONE
  },

  __cs__p_sociaty_rolekickplayer({ kickPlayerID }, { role }) {
    const guild = guildOf(role)
    const member = worldOf(role).find(kickPlayerID)
    if (!guild || !mayInGuild(role, 'kickPlayer')) return refused(GuildRefusal.noRight)
    if (!member || !memberOf(guild, member)) return refused(GuildRefusal.noMember)
    if (jobOf(member) >= jobOf(role)) return refused(GuildRefusal.outranked)
    // The war keeps nobody in whom the others want to be rid of: what they have earned there comes by mail.
    if (askFeatures('keepsInGuild', member, guild).includes('feast'))
      return { errorcode: GuildRefusal.kickAtFeast, kickPlayerID }
    // Who no longer comes can always be removed.
    if (jobOf(role) !== Job.president && isAround(member) && !mayRemove(guild)) return refused(Refusal.limit)
    dismiss(guild, member, role)
    return { ...DONE, kickPlayerID }
  },

  __cs__p_sociaty_rolechangejob(asked, { role }) {
    const { changeRoleID, newJob } = asked
    const guild = guildOf(role)
    const member = worldOf(role).find(changeRoleID)
    const row = rowOf(SociatyJobTableData, newJob)
    const isHandOver = newJob === Job.president && jobOf(role) === Job.president
    if (!guild || !mayInGuild(role, 'changeJob')) return refused(GuildRefusal.noRight)
    if (!member || !memberOf(guild, member)) return refused(GuildRefusal.noMember)
    if (!row || newJob === jobOf(member)) return refused(Refusal.invalid)
    if (jobOf(member) >= jobOf(role) || (newJob >= jobOf(role) && !isHandOver))
      return refused(GuildRefusal.outranked)
    if (!isHandOver && guild.members.filter(({ job }) => job === newJob).length >= row.maxNum)
      return refused(GuildRefusal.jobFilled)
    if (!mayAppoint(jobOf(role) === Job.president ? role : guild)) return refused(Refusal.limit)
    if (isHandOver) appoint(guild, role, Job.member)
    appoint(guild, member, newJob)
    return { ...DONE, ...asked }
  },
})

const charterOf = (asked: PTCL_C_Sociaty_RoleCreateSociaty) => ({
  name: inOneLine(asked.sociatyName),
  notice: asked.sociatyNotice.trim(),
  flag: asked.sociatyFlag,
  enterType: asked.enterType,
  enterScore: asked.enterScore,
})

function faultOfCharter(role: Role, asked: PTCL_C_Sociaty_RoleCreateSociaty, own?: Guild): number {
  const { name, notice, flag, enterType, enterScore } = charterOf(asked)
  const inName = faultOfText(name, MOST_WIDTH.name)
  const inNotice = faultOfText(notice, MOST_WIDTH.notice)
  if (inName) return inName === 'length' ? GuildRefusal.nameLength : GuildRefusal.nameWords
  if (inNotice) return inNotice === 'length' ? GuildRefusal.noticeLength : GuildRefusal.noticeWords
  if (name !== own?.name && isDeceptive(name)) return GuildRefusal.nameWords
  const others = guildsOf(role).filter(guild => guild !== own)
  if (isTakenName(name, others, own?.name)) return Refusal.taken
  const isKnown = rowOf(SociatyFlagTableData, flag) && Object.values<number>(EnterType).includes(enterType)
  const least = Math.min(own?.enterScore ?? ENTER_SCORE.least, ENTER_SCORE.least)
  return isKnown && enterScore >= least && enterScore <= ENTER_SCORE.most ? 0 : Refusal.invalid
}

function admit(guild: Guild, role: Role, job: number = Job.member): void {
  guild.members.push({ id: role.id, job, joined: now(), contribution: 0 })
  guildLife(role).invitations = {}
  withdraw(role)
  tellMembership(role)
  if (mayBeNews(guild)) addLog(guild, LogType.joined, role)
}

/** The last one to leave ends the guild, as `closeRanks` sees. */
function dismiss(guild: Guild, role: Role, kicker?: Role): void {
  const wait = kicker ? settings.sociaty_passive_leave_time : settings.sociaty_active_leave_time
  tellFeatures(isResident(role) ? 'residentLeaves' : 'leavesGuild', role, guild)
  if (kicker && !isResident(role) && !hears(role))
    sendMail(role, { mailID: REMOVAL_MAIL, values: [guild.name], annex: [] })
  guild.members = guild.members.filter(({ id }) => id !== role.id)
  guildLife(role).wait = { until: now() + wait.value, wasKicked: !!kicker }
  tellMembership(role)
  if (kicker) {
    noteRemoved(guild, role)
    // Residents come back as often as they are invited.
    if (!isResident(role) || mayBeNews(guild)) addLog(guild, LogType.kicked, role, kicker.name)
  } else if (mayBeNews(guild)) addLog(guild, LogType.left, role)
  closeRanks(guild)
}

/** Whoever has applied or was invited need not wait for an answer, or give one. */
function dissolve(guild: Guild): void {
  const { players } = worldOfGuild(guild)
  keepEarned(guild)
  disband(guild)
  for (const role of players) {
    if (guild.applications[role.id]) tellMembership(role)
    if (!guildLife(role).invitations[guild.id]) continue
    delete guildLife(role).invitations[guild.id]
    tellOfInvitations(role)
  }
}

/** A resident to whom the guild was handed over leads no players who were in it by then, and still come. */
function isLeaderless(guild: Guild): boolean {
  const president = presidentOf(guild)
  if (!president) return true
  const { appointed = 0 } = memberOf(guild, president)!
  const isLeft = (role: Role): boolean =>
    !isResident(role) && isAround(role) && memberOf(guild, role)!.joined < appointed
  return isResident(president) && membersOf(guild).some(isLeft)
}

/** A guild of players ends with the last of them: residents would keep it for ever, whatever it is called. */
function isAbandoned(guild: Guild): boolean {
  const president = presidentOf(guild)
  const isResidents = president && memberOf(guild, president)!.appointed === undefined
  return !isResidents && membersOf(guild).every(isResident)
}

/** Members whose roles are deleted have left. Without a president, the next in rank of the players who still come leads. */
function closeRanks(guild: Guild): void {
  const members = membersOf(guild)
  guild.members = members.map(role => memberOf(guild, role)!)
  if (isAbandoned(guild)) {
    dissolve(guild)
    return
  }
  if (!isLeaderless(guild)) return
  const rankOf = (role: Role): number => {
    const { job, contribution } = memberOf(guild, role)!
    return (isResident(role) ? 0 : isAround(role) ? 2e12 : 1e12) + job * 1e9 + contribution
  }
  const former = presidentOf(guild)
  if (former) appoint(guild, former, Job.member)
  appoint(guild, members.toSorted((a, b) => rankOf(b) - rankOf(a))[0], Job.president)
}

function appoint(guild: Guild, role: Role, job: number): void {
  Object.assign(memberOf(guild, role)!, { job, appointed: now() })
  for (const member of membersOf(guild)) {
    tell(member, sociaty.Sociaty_SynRoleJobChange, { roleID: int64Of(role.id), roleJob: job })
    tellMembership(member)
  }
  tellOfApplicants(role)
  addLog(guild, LogType.job, role, job)
}

// Applications.

const countOfApplications = ({ applications }: Guild): number => Object.keys(applications).length

function answerApplication(guild: Guild, applicant: Role | undefined, answer: number): number {
  if (answer === Answer.refuseAll) {
    const refused = Object.keys(guild.applications)
    guild.applications = {}
    for (const role of findAll(presidentOf(guild)!, refused)) tellMembership(role)
    return 0
  }
  if (answer !== Answer.accept && answer !== Answer.refuse) return Refusal.invalid
  if (!applicant || !guild.applications[applicant.id]) return GuildRefusal.notApplied
  if (answer === Answer.accept && isFull(guild)) return GuildRefusal.full
  delete guild.applications[applicant.id]
  if (answer === Answer.refuse) {
    tellMembership(applicant)
    return 0
  }
  if (guildOf(applicant)) return GuildRefusal.applicantHasGuild
  if (bars(guild, applicant)) return GuildRefusal.notApplied
  admit(guild, applicant)
  return 0
}

/** Of those who wait for an answer: all of a crowd would be too much for a phone's line, and for the server. */
const MOST_SHOWN = 100

/** Those who have waited longest. A player who may not answer them sees none. */
function applicationsFor(role: Role) {
  const applications = mayInGuild(role, 'dispossApplyList') ? guildOf(role)!.applications : {}
  const applicants = findAll(role, Object.keys(applications).slice(0, MOST_SHOWN))
  const records = applicants.map(each => ({ ...cardOf(each), applyTime: applications[each.id] }))
  return { ...DONE, applyData: mapOf(records.map(record => [record.roleID, record] as const)) }
}

/** No guild is asked any more to let the role in. */
function withdraw(role: Role): void {
  for (const guild of guildsOf(role).filter(({ applications }) => applications[role.id])) {
    delete guild.applications[role.id]
    tellOfficers(guild)
  }
}

const tellApplications = (role: Role): void =>
  tell(role, sociaty.Sociaty_RoleGetSociatyApplyData, applicationsFor(role))

function tellOfficers(guild: Guild, but?: Role): void {
  for (const role of membersOf(guild))
    if (role !== but && isOnline(role) && mayInGuild(role, 'dispossApplyList')) tellOfApplicants(role)
}

const tellOfApplicants = toldWithRests(tellApplications)
const tellOfInvitations = toldWithRests(role => tellInvitations(role))
/** An officer may change its flag as often as they like. */
const tellOfGuild = toldWithRests(tellMembership)

const freeResidents = ({ residents }: World): Role[] =>
  residents.filter(role => !guildOf(role) && !waitOf(role))

/** So that nobody leads a guild alone. */
function attractResidents(guild: Guild, free = freeResidents(worldOfGuild(guild))): void {
  const president = presidentOf(guild)
  if (!president || isResident(president) || !takesMembers(guild)) return
  const fitting = free.filter(role => hasEnterScore(guild, role))
  const wanted = RESIDENT_APPLICANTS - countOfApplications(guild)
  for (const { id } of dice.someOf(fitting, Math.max(0, wanted))) guild.applications[id] = now()
  tellOfficers(guild)
}

function isLedByResident(guild: Guild): boolean {
  const president = presidentOf(guild)
  return !!president && isResident(president)
}

/** A free resident, or one who leaves a guild that another leads. */
function founderAmong(world: World): Role | undefined {
  const members = guildsOf(world).filter(isLedByResident).flatMap(membersOf)
  const [free] = freeResidents(world)
  return free ?? members.findLast(role => isResident(role) && jobOf(role) !== Job.president)
}

/**
 * After the last of their names come the same ones with a number. Beyond the first ones it is any: a crowd may have taken
 * thousands in a row, and each is compared with all guilds.
 */
function nextCharter(guilds: readonly Guild[], round = 1): (typeof laterGuilds)[number] {
  const charters = laterGuilds.map(each => (round > 1 ? { ...each, name: `${each.name} ${round}` } : each))
  return (
    charters.find(({ name }) => !isTakenName(name, guilds)) ??
    nextCharter(guilds, round < 3 ? round + 1 : dice.between(4, 9999))
  )
}

/**
 * Once those that residents lead are full, one of the residents founds another. Else a crowd could keep a player out of all
 * guilds but its own.
 */
function keepDoorsOpen(role: Role): void {
  const guilds = guildsOf(role)
  // Whom the player has blocked doesn't matter: else one who blocks all presidents would take the residents out of all guilds.
  if (guilds.some(guild => hasRoomFor(guild, role) && isLedByResident(guild))) return
  const founder = founderAmong(worldOf(role))
  if (!founder) return
  const former = guildOf(founder)
  if (former) dismiss(former, founder)
  const charter = { ...nextCharter(guilds), enterType: EnterType.free, enterScore: 0 }
  admit(foundGuild(founder, charter), founder, Job.president)
}

// Invitations.

/** One who founds guilds without end must not fill a player's line with them. The oldest gives way, and those of friends last. */
const MOST_INVITATIONS = 100

function invite(guest: Role, { id }: Guild, host: Role): void {
  const { invitations } = guildLife(guest)
  invitations[id] = { from: host.id, time: now() }
  const isFriends = ({ from }: { from: string }): number => Number(circle(guest).friends.includes(from))
  const all = Object.entries(invitations).sort(
    ([, a], [, b]) => isFriends(b) - isFriends(a) || b.time - a.time,
  )
  for (const [oldest] of all.slice(MOST_INVITATIONS)) delete invitations[Number(oldest)]
}

/** An invitation spares the guest the guild's conditions. */
function answerInvitation(role: Role, id: number, answer: number): number {
  const life = guildLife(role)
  const guild = findGuild(role, id)
  if (answer === Answer.refuseAll) life.invitations = {}
  else if (answer === Answer.refuse) delete life.invitations[id]
  else if (!guild) return GuildRefusal.noGuild
  else if (answer !== Answer.accept || !life.invitations[id]) return Refusal.invalid
  else if (bars(guild, role)) return bars(guild, role)
  else admit(guild, role)
  return 0
}

function invitationsFor(role: Role) {
  const records = Object.entries(guildLife(role).invitations).flatMap(([id, { from, time }]) => {
    const [guild, host] = [findGuild(role, Number(id)), worldOf(role).find(from)]
    return guild && host ? { ...cardOf(host), ...bannerOf(guild), inviteTime: time } : []
  })
  return { ...DONE, inviteData: mapOf(records.map(record => [record.sociatyID, record] as const)) }
}

const tellInvitations = (role: Role): void =>
  tell(role, sociaty.Sociaty_RoleGetInviteData, invitationsFor(role))

export const feature: Feature = {
  messages,
  sharedReplies: [
    { message: sociaty.Sociaty_RoleGetRecommendSociaty, again: ({ role }) => recommendedTo(role) },
    {
      message: sociaty.Sociaty_RoleGetSociatyData,
      tellsRefusal: true,
      again({ role }, { sociatyID }) {
        // Members hear of their own guild's changes by themselves.
        if (guildOf(role)?.id === sociatyID) return SILENCE
        // It says which one is gone, or it would pass for the answer to what the client has just asked.
        return findGuild(role, sociatyID)
          ? undefined
          : { ...refused(GuildRefusal.notFound), sociatyData: { sociatyID } }
      },
    },
  ],
  profile(role) {
    const guild = guildOf(role)
    return guild ? { sociatyID: guild.id, sociatyName: guild.name, sociatyFlag: guild.flag } : {}
  },
  welcome(role) {
    tellMembership(role)
    if (guildOf(role)) tellApplications(role)
    else tellInvitations(role)
  },
  deleted(role) {
    const guild = guildOf(role)
    withdraw(role)
    if (!guild) return
    addLog(guild, LogType.left, role)
    closeRanks(guild)
  },
  newDay: tellMembership,
  worldDay(world) {
    const free = freeResidents(world)
    for (const guild of [...guildsOf(world)]) {
      closeRanks(guild)
      attractResidents(guild, free)
    }
  },
}
