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
import { inOneLine } from '@/utils/typed'
import { laterGuilds, REMOVAL_MAIL } from '../../content/guild'
import { item } from '../../content/rows'
import { settings } from '../../content/settings'
import { answering, DONE, SILENCE } from '../answering'
import { take } from '../bag'
import { dice } from '../dice'
import { askFeatures, type Feature, tellFeatures } from '../features'
import {
  bars,
  hasEnterScore,
  hasUnlocked,
  isBlockedBy,
  isFull,
  isOpenTo,
  isUnwanted,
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
import { isTakenName } from '../names'
import { areAtOdds, cardOf, findAll, isAround } from '../people'
import { hears, isOnline, isResident, type Role, tell, worldOf } from '../roles'
import { rowOf } from '../tables'
import { now } from '../time'
import { int64Of, mapOf } from '../wire'
import type { World } from '../world'

// Founding, joining and leaving, and the jobs. Who may come in stands in `guilds/doors.ts`.

const RECOMMENDED = 10
const RESIDENT_APPLICANTS = 3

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
    const chosen = errorcode ? [] : dice.someOf(fitting, RECOMMENDED)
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
      if (now() < guild.renamed + settings.sociaty_modify_cd_time.value) return refused(Refusal.notReached)
      guild.renamed = now()
    }
    Object.assign(guild, charterOf(asked))
    for (const member of membersOf(guild)) tellMembership(member)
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
    guild.applications[role.id] = now()
    tellMembership(role)
    tellOfficers(guild)
    return reply
  },

  __cs__p_sociaty_rolegetsociatyapplydata: (_, { role }) => applicationsFor(role),

  __cs__p_sociaty_roledispossapplylist(asked, { role }) {
    const guild = guildOf(role)
    if (!guild || !mayInGuild(role, 'dispossApplyList')) return refused(GuildRefusal.noRightToAdmit)
    const applicant = worldOf(role).find(asked.applyRoleID)
    const errorcode = answerApplication(guild, applicant, asked.dispossType)
    const isAdmitted = !errorcode && asked.dispossType === Answer.accept
    // Who answers knows what is left.
    tellOfficers(guild, role)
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
      guildLife(guest).invitations[guild.id] = { from: role.id, time: now() }
      tellInvitations(guest)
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
    if (jobOf(role) === Job.president && guild.members.length > 1) return refused(GuildRefusal.presidentStays)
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
  const others = guildsOf(role).filter(guild => guild !== own)
  if (isTakenName(name, others)) return Refusal.taken
  const isKnown = rowOf(SociatyFlagTableData, flag) && Object.values<number>(EnterType).includes(enterType)
  const least = Math.min(own?.enterScore ?? ENTER_SCORE.least, ENTER_SCORE.least)
  return isKnown && enterScore >= least && enterScore <= ENTER_SCORE.most ? 0 : Refusal.invalid
}

function admit(guild: Guild, role: Role, job: number = Job.member): void {
  guild.members.push({ id: role.id, job, joined: now(), contribution: 0 })
  guildLife(role).invitations = {}
  withdraw(role)
  tellMembership(role)
  addLog(guild, LogType.joined, role)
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
  if (kicker) addLog(guild, LogType.kicked, role, kicker.name)
  else addLog(guild, LogType.left, role)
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
    tellInvitations(role)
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

/** A guild of players ends with the last of them. */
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
  tellApplications(role)
  addLog(guild, LogType.job, role, job)
}

// Applications.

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

/** A player who may not answer them sees none. */
function applicationsFor(role: Role) {
  const applications = mayInGuild(role, 'dispossApplyList') ? guildOf(role)!.applications : {}
  const applicants = findAll(role, Object.keys(applications))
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
    if (role !== but && isOnline(role) && mayInGuild(role, 'dispossApplyList')) tellApplications(role)
}

const freeResidents = ({ residents }: World): Role[] =>
  residents.filter(role => !guildOf(role) && !waitOf(role))

/** So that nobody leads a guild alone. */
function attractResidents(guild: Guild, free = freeResidents(worldOfGuild(guild))): void {
  const president = presidentOf(guild)
  if (!president || isResident(president) || !takesMembers(guild)) return
  const fitting = free.filter(role => hasEnterScore(guild, role))
  const wanted = RESIDENT_APPLICANTS - Object.keys(guild.applications).length
  for (const { id } of dice.someOf(fitting, Math.max(0, wanted))) guild.applications[id] = now()
  tellOfficers(guild)
}

/** Thirty newcomers fill the guilds that residents lead: then another resident founds the next. */
function keepDoorsOpen(role: Role): void {
  const guilds = guildsOf(role)
  const charter = laterGuilds.find(({ name }) => !isTakenName(name, guilds))
  const [founder] = freeResidents(worldOf(role))
  const isOpen = guilds.some(guild => isOpenTo(guild, role) && isResident(presidentOf(guild)!))
  if (isOpen || !charter || !founder) return
  admit(foundGuild(founder, { ...charter, enterType: EnterType.free, enterScore: 0 }), founder, Job.president)
}

// Invitations.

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
