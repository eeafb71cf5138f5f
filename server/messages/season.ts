import { beansFor, dropsOfPrize, scoreAfterReset } from '@/modules/homepage/season/seasonRules'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { Refusal } from '@/modules/protocol/Refusal'
import { type PTCL_C_Role_SeasonReceiveScorePrize, role as roleMessages } from '@/modules/protocol/role'
import {
  RoleScoreGradeTableData,
  SeasonForeverScorePrizeTableData,
  SeasonScorePrizeTableData,
} from '@/staticdata/leagues'
import { item } from '../../content/rows'
import { SEASON_MAIL } from '../../content/seasons'
import { settings } from '../../content/settings'
import { answering } from '../answering'
import { attribute, setAttribute } from '../attributes'
import { give } from '../bag'
import { summed } from '../drops'
import { type Feature, tellFeatures } from '../features'
import { sendMail } from '../mailbox'
import { kept, type Role, tell } from '../roles'
import { seasonEnd, seasonNumber, seasonOf, seasonRow } from '../seasons'
import { rowOf, rowsOf } from '../tables'
import { mapOf, numberMapOf } from '../wire'

/** By prize id. */
type Claims = Record<number, { isPrize: boolean; isExtra: boolean }>

/** `number` is the season that the role is in: the zone's, from its first day there on. */
const road = kept('season', role => ({
  number: seasonNumber(role),
  claims: {} as Claims,
  forever: {} as Claims,
}))

const prizesOf = (season: number) => rowsOf(SeasonScorePrizeTableData).filter(row => row.seasonID === season)
const bestOf = (role: Role): number => attribute(role, Attr.ROLE_ATTR_MAX_SEASON_SCORE)

function recordsOf(role: Role) {
  const { number, claims, forever } = road(role)
  const recordOf = (of: number) => ({ seasonID: seasonRow(of).id, seasonEndTime: seasonEnd(role, of) })
  const current = {
    ...recordOf(number),
    scorePrize: numberMapOf(claims),
    foreverScorePrize: numberMapOf(forever),
    seasonCooperationBuff: mapOf(seasonRow(number).buffID.map(id => [id, 1])),
  }
  const last = number > 1 ? [recordOf(number - 1)] : []
  return {
    entity: mapOf([[current.seasonID, current]]),
    last: mapOf(last.map(record => [record.seasonID, record])),
  }
}

/** For whoever stood among the legends in the season that has ended. */
const markOfLegends = item(settings.item_id_legendary_mark.value)
const legendScore = (): number => Math.max(...rowsOf(RoleScoreGradeTableData).map(({ id }) => id))

const tellSeason = (role: Role): void => tell(role, roleMessages.Role_SynSeasonData, recordsOf(role))

function claim(
  role: Role,
  claims: Claims,
  row: SeasonScorePrizeTableData | SeasonForeverScorePrizeTableData | undefined,
  { prizeID, isExtra, isPrize }: PTCL_C_Role_SeasonReceiveScorePrize,
) {
  const had = claims[prizeID] ?? { isPrize: false, isExtra: false }
  const isPossible = isExtra ? row?.prizeExtra.length && (isPrize || had.isPrize) : isPrize
  if (!row || !isPossible) return { errorcode: Refusal.invalid }
  if (bestOf(role) < row.score) return { errorcode: Refusal.notReached }
  if ((isPrize && had.isPrize) || (isExtra && had.isExtra)) return { errorcode: Refusal.taken }
  claims[prizeID] = { isPrize: true, isExtra }
  give(role, dropsOfPrize(row, isExtra, isPrize))
  return { errorcode: 0, prizeID, isExtra }
}

// The records follow the reply, so that the client can tell from them which part of a prize the reply is about.
const messages = answering(roleMessages, {
  __cs__p_role_seasonreceivescoreprize(asked, player) {
    const { role } = player
    const row = prizesOf(seasonOf(role).id).find(({ prizeID }) => prizeID === asked.prizeID)
    player.afterReply(() => tellSeason(role))
    return claim(role, road(role).claims, row, asked)
  },
  __cs__p_role_seasonreceiveforeverscoreprize(asked, player) {
    const { role } = player
    player.afterReply(() => tellSeason(role))
    return claim(role, road(role).forever, rowOf(SeasonForeverScorePrizeTableData, asked.prizeID), asked)
  },
})

/** What waits on the lasting road beyond these trophies: with the season its player's best is forgotten. */
function takeBeyond(role: Role, score: number): Drop[] {
  const { forever } = road(role)
  const waiting = rowsOf(SeasonForeverScorePrizeTableData).filter(
    row => row.score > score && row.score <= bestOf(role) && !forever[row.id],
  )
  for (const { id } of waiting) forever[id] = { isPrize: true, isExtra: false }
  return waiting.flatMap(({ prize }) => prize)
}

/** A player who has been away for several seasons is reset once. */
function endSeason(role: Role): void {
  const state = road(role)
  const ended = seasonRow(state.number)
  const score = attribute(role, Attr.ROLE_ATTR_SCORE)
  const left = scoreAfterReset(ended, score)
  const beans = Math.floor(beansFor(score - left, name => settings[name].value))
  const waiting = prizesOf(ended.id).filter(row => row.score <= bestOf(role) && !state.claims[row.prizeID])
  const marks = bestOf(role) >= legendScore() ? [markOfLegends] : []
  const annex = summed([
    ...[item(ItemId.rainbow, beans), ...marks, ...takeBeyond(role, left)],
    ...waiting.flatMap(row => row.prize),
  ])
  Object.assign(state, { number: seasonNumber(role), claims: {} })
  setAttribute(role, Attr.ROLE_ATTR_SCORE, left)
  setAttribute(role, Attr.ROLE_ATTR_MAX_SEASON_SCORE, left)
  sendMail(role, { mailID: SEASON_MAIL, values: [score, left], annex })
  tellFeatures('newSeason', role, ended)
  tellSeason(role)
}

export const feature: Feature = {
  messages,
  roleData: role => ({ season: recordsOf(role) }),
  veteran: role => give(role, [markOfLegends]),
  dawn(role) {
    if (road(role).number !== seasonNumber(role)) endSeason(role)
  },
}
