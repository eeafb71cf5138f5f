import { serverSeconds } from '@/common/time/serverClock'
import { outOf, withCommas } from '@/engine/text/withCommas'
import { word } from '@/globals/word'
import type { UI_ProgressNum } from '@/guicode/viewuicode/basic_component'
import type {
  UI_ItemCheckUnion,
  UI_ItemUnionFlagLv,
  UI_ItemUnionInfo,
  UI_ItemUnionMember,
} from '@/guicode/viewuicode/game_union'
import { openProfile } from '@/modules/gameRole/profileWays'
import { showPlayer } from '@/modules/panels/players'
import {
  SociatyFlagTableData,
  SociatyGradeTableData,
  SociatyJobTableData,
  SociatyLevelTableData,
} from '@/staticdata/guild'
import { TimeUtils } from '@/utils/TimeUtils'
import { Purpose, UnionRequestControl } from './UnionRequestControl'
import type { VOSociatyData, VOSociatyPlayer } from './vo/VOSociatyData'
import { jobName } from './vo/VOUnionChat'
import { VOUnionControl } from './vo/VOUnionControl'

// What the guild's screens show alike.

const MOST_DAYS_AWAY = 7

/** A flag without a row is shown as the first one. */
export function showFlag(
  view: UI_ItemUnionFlagLv,
  guild: { sociatyFlag: number; sociatyLevel: number },
): void {
  view.m_loader_union.url =
    (SociatyFlagTableData.getData(guild.sociatyFlag) ?? SociatyFlagTableData.getData(1))?.url ?? ''
  view.m_loader_union_lv.url = SociatyLevelTableData.getData(guild.sociatyLevel)?.unionLvIcon ?? ''
  view.m_txt_unionlevel.text = guild.sociatyLevel
}

export function showBar(bar: UI_ProgressNum, value: number, max: number, text = outOf(value, max)): void {
  bar.max = max
  bar.value = Math.min(value, max)
  bar.m_txt_num.text = text
}

const seats = (count: number, guild: VOSociatyData): string => `${count}/${guild.levelRow?.maxPlayerNum ?? 0}`

/** What a guild asks of newcomers, so that it isn't taken for its own trophies. */
export const trophiesNeeded = ({ enterScore }: VOSociatyData): string => `${withCommas(enterScore)}+`

/** A row of a list; a tap tells all about the guild. */
export function showGuildRow(row: UI_ItemCheckUnion, guild: VOSociatyData): void {
  showFlag(row.m_item_loder_union, guild)
  row.m_txt_name.text = guild.sociatyName
  row.m_txt_people.text = seats(guild.currPlayerNum, guild)
  row.m_txt_score.text = trophiesNeeded(guild)
  row.c_state.pageIf('applied', VOUnionControl.getInstance().hasAppliedTo(guild.sociatyID))
  row.setClick(row, () =>
    UnionRequestControl.getInstance().request_C_Sociaty_RoleGetSociatyData(guild.sociatyID, Purpose.show),
  )
}

/** A notice of more lines than its card has room for runs on in one. */
const MOST_LINES = 4

export function showGuildCard(card: UI_ItemUnionInfo, guild: VOSociatyData): void {
  const maxExp = guild.levelRow?.maxExp ?? 0
  showFlag(card.m_item_loder_union, guild)
  card.m_txt_union_name.text = guild.sociatyName
  const lines = guild.sociatyNotice.split('\n')
  card.m_txt_union_manifesto.text = lines.join(lines.length > MOST_LINES ? ' ' : '\n')
  card.m_txt_serial_number.text = word('union_serial_number', String(guild.sociatyID))
  card.m_txt_people.text = word('sociaty_info_people', seats(guild.members.length, guild))
  card.m_loader_dan.url = SociatyGradeTableData.getData(guild.sociatyGrade)?.dan_icon ?? ''
  if (maxExp) showBar(card.m_pro_union_lv, guild.sociatyExp, maxExp)
  else showBar(card.m_pro_union_lv, 1, 1, word('UI_describe_115'))
}

export const secondsAway = ({ logoutTime }: VOSociatyPlayer): number =>
  Math.floor(serverSeconds()) - logoutTime

/** `figure` stands beside the job. */
export function showMember(
  row: UI_ItemUnionMember,
  member: VOSociatyPlayer,
  at: number,
  figure?: string,
): void {
  showPlayer(row, member)
  row.m_txt_num.text = at + 1
  row.m_txt_cup_of_number.text = member.score
  row.m_loader_job.url = SociatyJobTableData.getData(member.job)?.jobUrl ?? ''
  row.m_txt_job.text = jobName(member.job)
  row.m_txt_contribution.text = figure ?? word('union_contribution', member.contribution)
  row.c_online.pageIf('online', member.isOnline)
  row.m_txt_offline_time.text = TimeUtils.formater13(secondsAway(member), MOST_DAYS_AWAY)
  row.m_click.setClick(row, () => openProfile(member))
}

const ENTER_TYPES = ['union_enter_type_free', 'union_enter_type_examine', 'union_enter_type_forbid'] as const

export const enterTypeName = (enterType: number): string => word(ENTER_TYPES[enterType - 1] ?? ENTER_TYPES[0])
