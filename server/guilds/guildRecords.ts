import { fitsWidth } from '@/utils/textWidth'
import { isPresentable } from '@/utils/typed'
import { cardOf } from '../people'
import type { Role } from '../roles'
import { seasonEnd, seasonOf } from '../seasons'
import { now } from '../time'
import { int64Of, mapOf } from '../wire'
import { medalsOf, medalsOfGuild } from './guildMedals'
import { bannerOf, expToday, type Guild, memberOf, membersOf, worldOfGuild } from './guilds'

// A guild as messages carry it.

export function memberRecordOf(guild: Guild, role: Role) {
  const { job, contribution } = memberOf(guild, role)!
  const { day, season } = medalsOf(guild, role)
  const card = cardOf(role)
  const logoutTime = now() - card.offlineTime
  return { ...card, job, contribution, logoutTime, sociatyDayMedal: day, sociatySeasonMedal: season }
}

/** Without its members. */
export function briefRecordOf(guild: Guild) {
  const world = worldOfGuild(guild)
  const { day, season } = medalsOfGuild(guild)
  return {
    ...bannerOf(guild),
    modifyTime: guild.renamed,
    sociatyNotice: guild.notice,
    enterType: guild.enterType,
    enterScore: guild.enterScore,
    sociatyExp: guild.exp,
    sociatyDayExp: expToday(guild).gained,
    currPlayerNum: guild.members.length,
    sociatyGrade: guild.grade,
    sociatyGradeSub: guild.gradeSub,
    sociatyGradeExp: guild.gradeExp,
    sociatyMedal: season,
    sociatyDayMedal: day,
    sociatySeasonID: seasonOf(world).id,
    sociatySeasonLeftTime: seasonEnd(world) - now(),
  }
}

export const guildRecordOf = (guild: Guild) => ({
  ...briefRecordOf(guild),
  sociatyplayers: mapOf(
    membersOf(guild).map(role => [int64Of(role.id), memberRecordOf(guild, role)] as const),
  ),
})

/** What is wrong with a text that other players will read. */
export function faultOfText(text: string, mostWidth: number): 'length' | 'words' | undefined {
  if (!text.trim() || !fitsWidth(text, mostWidth)) return 'length'
  return isPresentable(text) ? undefined : 'words'
}
