import { FightType } from '@/modules/battle/base/fightTypes'
import { GUILD_COIN, GuildRefusal, LogType } from '@/modules/game_union/guildKinds'
import { Refusal } from '@/modules/protocol/Refusal'
import { sociaty } from '@/modules/protocol/sociaty'
import {
  SociatyDonateNumTableData,
  SociatyDonateTableData,
  SociatyLevelTableData,
  SociatySignInPrizeTableData,
  SociatySignInSeriesNumTableData,
} from '@/staticdata/guild'
import { sumOf } from '@/utils/sumOf'
import { COOP_BATTLES } from '../../content/goals'
import { MedalWay } from '../../content/guild'
import { item } from '../../content/rows'
import { answering, DONE } from '../answering'
import { give, take } from '../bag'
import { onItsDay } from '../days'
import { did } from '../deeds'
import type { Feature } from '../features'
import { earnMedals, keepMedals } from '../guilds/guildMedals'
import { guildRecordOf } from '../guilds/guildRecords'
import {
  addGuildExp,
  addLog,
  type Guild,
  guildDay,
  guildLife,
  guildOf,
  guildsOf,
  keptByGuildDaily,
  memberOf,
  membersOf,
  seriesOf,
  tellMembership,
  worldOfGuild,
} from '../guilds/guilds'
import { cardOf, isAround } from '../people'
import { mailAll, paid } from '../prizes'
import { isResident, type Role } from '../roles'
import { rowOf, rowsOf } from '../tables'
import { dayOf } from '../time'

// What a member does for the guild every day: signing in, donating, earning medals.

/** The battles that the game calls versus. */
const VERSUS: readonly number[] = [FightType.ladder, FightType.foreverResound]

const NO_GUILD = { errorcode: GuildRefusal.noGuild }

interface SignIns {
  /** With which the guild has begun the day. */
  readonly level: number
  /** Of the day's box. Chosen when a member first looks. */
  boxLevel?: number
  /** By role id. */
  readonly series: Record<string, number>
}

const signIns = keptByGuildDaily(
  'signIns',
  ({ level }): SignIns => ({ level, series: {} }),
  (guild, day, number) => {
    // Whoever could have signed in and didn't costs the others nothing: they get the best box that they have filled.
    day.boxLevel = Math.min(day.boxLevel ?? day.level, boxLevelFor(guild, day, isResident))
    const removed = Object.keys(day.series).flatMap(id => worldOfGuild(guild).find(id) ?? [])
    for (const role of [...membersOf(guild), ...removed.filter(one => !guildOf(one))])
      mailBox(role, guild, number, day)
  },
)

/** To whoever has played on that day. */
function mailBox(role: Role, guild: Guild, number: number, day = signIns(guild)): void {
  const held = guildDay.of(role, number)
  if (held) mailAll(role, 'union_sign_in', () => [signInBox(role, boxOf(guild, day), held)])
}

/**
 * For all members, once enough of them have signed in. It counts as opened also when it comes by mail: others who never sign
 * in may have kept it shut all day.
 */
const signInBox = (role: Role, { isReached, box }: ReturnType<typeof boxOf>, today = guildDay(role)) => ({
  prizes: isReached ? [{ key: 1, prize: box.prize }] : [],
  taken: {
    includes: () => today.hasSignInPrize,
    push() {
      today.hasSignInPrize = true
      onItsDay(role, () => did(role, 'openedChest', { item: 0 }))
    },
  },
})

/**
 * Gives how much of the experience counts. The medals come first: a guild that rises by it needs more of them for its star.
 */
function serve(guild: Guild, role: Role, way: number, exp: number): number {
  earnMedals(role, way)
  return addGuildExp(guild, role, exp)
}

const messages = answering(sociaty, {
  __cs__p_sociaty_rolegetsociatysignindata(_, { role }) {
    const guild = guildOf(role)
    return guild ? { ...DONE, signinData: signInRecordOf(guild) } : NO_GUILD
  },

  __cs__p_sociaty_rolesignin(_, { role }) {
    const guild = guildOf(role)
    if (!guild) return NO_GUILD
    if (guildDay(role).signedInAt) return { errorcode: Refusal.taken }
    const series = seriesOf(role) + 1
    guildLife(role).signIn = { day: dayOf(), series }
    guildDay(role).signedInAt = guild.id
    signIns(guild).series[role.id] = series
    serve(guild, role, MedalWay.signIn, seriesRow(series).addSociatyExp)
    tellMembership(role)
    return { ...DONE, signinData: signInRecordOf(guild) }
  },

  __cs__p_sociaty_rolereceivesigninprize(_, { role }) {
    const guild = guildOf(role)
    if (!guild) return NO_GUILD
    return paid(role, signInBox(role, boxOf(guild)), 1, () => tellMembership(role))
  },

  __cs__p_sociaty_roledonate({ donateType }, { role }) {
    const guild = guildOf(role)
    const kind = rowOf(SociatyDonateTableData, donateType)
    const { donations } = guildDay(role)
    const count = (donations[donateType] ?? 0) + 1
    if (!guild || !kind) return NO_GUILD
    if (count > kind.maxDayNum) return { errorcode: Refusal.limit }
    if (!take(role, kind.cost)) return { errorcode: Refusal.lacking }
    const yields = rowsOf(SociatyDonateNumTableData).filter(row => row.donateType === donateType)
    const { prize, addContribution, addSociatyExp: exp } = yields.findLast(row => row.donateNum <= count)!
    const addSociatyExp = serve(guild, role, MedalWay.donation, exp)
    donations[donateType] = count
    memberOf(guild, role)!.contribution += addContribution
    give(role, prize)
    did(role, 'donated', { donateType })
    tellMembership(role)
    addLog(guild, LogType.donated, role, addSociatyExp)
    return { ...DONE, prize, addSociatyExp, sociatyData: guildRecordOf(guild) }
  },
})

const seriesRow = (series: number) =>
  rowsOf(SociatySignInSeriesNumTableData).findLast(({ id }) => id <= series)!

/** Residents have signed in every day since they joined. */
const seriesOfResident = (guild: Guild, role: Role): number =>
  dayOf() - dayOf(memberOf(guild, role)!.joined) + 1

const signInExp = (series: number): number => seriesRow(series).addSignInExp

/** Whoever has signed in for another guild today can't do it for this one. */
const maySignIn = (role: Role): boolean => isAround(role) && !guildDay.of(role, dayOf())?.signedInAt

/** The guild's level, unless its members can't fill that box: two friends would lose theirs as soon as the guild rises. */
function boxLevelFor(guild: Guild, { level, series }: SignIns, comes = maySignIn): number {
  const others = membersOf(guild)
    .filter(role => !series[role.id] && comes(role))
    .map(role => (isResident(role) ? seriesOfResident(guild, role) : seriesOf(role) + 1))
  const most = sumOf([...Object.values(series), ...others], signInExp)
  const fitting = rowsOf(SociatyLevelTableData).filter(row => row.id <= level && row.maxSignInExp <= most)
  return fitting.at(-1)?.id ?? 1
}

/** The day's box, and how far it is filled: also by those who have left the guild since they signed in. */
function boxOf(guild: Guild, day = signIns(guild)) {
  const { series } = day
  day.boxLevel ??= boxLevelFor(guild, day)
  const level = day.boxLevel
  const residents = membersOf(guild).filter(role => isResident(role) && !series[role.id])
  const ofResidents = residents.map(role => seriesOfResident(guild, role))
  const filled = sumOf([...Object.values(series), ...ofResidents], signInExp)
  return {
    level,
    filled,
    isReached: filled >= rowOf(SociatyLevelTableData, level)!.maxSignInExp,
    box: rowsOf(SociatySignInPrizeTableData).find(row => row.sociatyLevel === level)!,
  }
}

function signInRecordOf(guild: Guild) {
  const { series } = signIns(guild)
  const { level, filled, isReached, box } = boxOf(guild)
  const members = membersOf(guild)
  const players = Object.keys(series).flatMap(id => members.find(role => role.id === id) ?? [])
  const residents = members.filter(role => isResident(role) && !series[role.id])
  const signinPlayer = [...players, ...residents].map(role => ({
    ...cardOf(role),
    seriesSignInNum: series[role.id] ?? seriesOfResident(guild, role),
  }))
  return {
    isReached,
    currLevel: level - 1,
    currSignInExp: filled,
    currPrizeID: box.id,
    currPrizeNum: box.prizeNum,
    signinPlayer,
  }
}

export const feature: Feature = {
  messages,
  sharedReplies: [{ message: sociaty.Sociaty_RoleGetSociatySignInData }],
  worldDay(world) {
    for (const guild of guildsOf(world)) {
      // Closes the day before. The new day's box is that of the guild's level now, before anybody brings experience.
      signIns(guild)
      for (const role of membersOf(guild).filter(isResident))
        addGuildExp(guild, role, seriesRow(seriesOfResident(guild, role)).addSociatyExp)
    }
  },
  deed(role, deed) {
    if (deed.name === 'won' && VERSUS.includes(deed.fightType)) earnMedals(role, MedalWay.victory)
    if (deed.name === 'fought' && COOP_BATTLES.includes(deed.fightType))
      earnMedals(role, MedalWay.cooperation)
  },
  veteran: role => give(role, [item(GUILD_COIN, 2000)]),
  leavesGuild(role, guild) {
    const day = signIns(guild)
    mailBox(role, guild, dayOf())
    // The others may not be able to fill it alone.
    const staysAndComes = (other: Role): boolean => other !== role && maySignIn(other)
    if (day.boxLevel) day.boxLevel = Math.min(day.boxLevel, boxLevelFor(guild, day, staysAndComes))
  },
  residentLeaves(role, guild) {
    signIns(guild).series[role.id] ??= seriesOfResident(guild, role)
    keepMedals(guild, role)
  },
}
