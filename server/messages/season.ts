import { beansFor, scoreAfterReset } from '@/modules/homepage/season/seasonRules'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { type PTCL_C_Role_SeasonReceiveScorePrize, role as roleMessages } from '@/modules/protocol/role'
import {
  RoleScoreGradeTableData,
  SeasonForeverScorePrizeTableData,
  SeasonScorePrizeTableData,
} from '@/staticdata/leagues'
import { DAY_SECONDS } from '@/utils/localDay'
import { item } from '../../content/rows'
import { SEASON_DAYS, SEASON_MAIL } from '../../content/seasons'
import { settings } from '../../content/settings'
import { answering, INVALID } from '../answering'
import { attribute, attributes, setAttribute } from '../attributes'
import { give } from '../bag'
import { summed } from '../drops'
import { type Feature, tellFeatures } from '../features'
import { sendMail } from '../mailbox'
import { claimOne, takeAll } from '../prizes'
import { type Role, tell } from '../roles'
import { roadOf, type SeasonRoad, seasonEnd, seasonNumber, seasonOf, seasonRow } from '../seasons'
import { rowsOf } from '../tables'
import { now } from '../time'
import { mapOf, numberMapOf } from '../wire'
import type { World } from '../world'

/** By prize id. */
type Claims = SeasonRoad['claims']

const prizesOf = (season: number) => rowsOf(SeasonScorePrizeTableData).filter(row => row.seasonID === season)
const lastingPrizes = () => rowsOf(SeasonForeverScorePrizeTableData).map(row => ({ ...row, prizeID: row.id }))
const bestOf = (role: Role): number => attribute(role, Attr.ROLE_ATTR_MAX_SEASON_SCORE)

function recordsOf(role: Role) {
  const { number, claims, forever } = roadOf(role)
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

type Row = Pick<SeasonScorePrizeTableData, 'prizeID' | 'score' | 'prize' | 'prizeExtra'>

/** The extra part of a prize is for whoever has taken the first. */
const partsOf = (role: Role, rows: readonly Row[], claims: Claims, part: keyof Claims[number]) => ({
  prizes: rows
    .filter(({ score, prizeID }) => score <= bestOf(role) && (part === 'isPrize' || claims[prizeID]?.isPrize))
    .map(row => ({ key: row.prizeID, prize: part === 'isPrize' ? row.prize : row.prizeExtra }))
    .filter(({ prize }) => prize.length),
  taken: {
    includes: (id: number) => !!claims[id]?.[part],
    push(id: number) {
      claims[id] = { ...(claims[id] ?? { isPrize: false, isExtra: false }), [part]: true }
    },
  },
})

function claim(
  role: Role,
  claims: Claims,
  rows: readonly Row[],
  { prizeID, isExtra, isPrize }: PTCL_C_Role_SeasonReceiveScorePrize,
) {
  if (!isPrize && !isExtra) return INVALID
  for (const part of [isPrize && 'isPrize', isExtra && 'isExtra'] as const) {
    const rewards = part && claimOne(role, partsOf(role, rows, claims, part), prizeID)
    if (typeof rewards === 'number') return { errorcode: rewards }
  }
  return { errorcode: 0, prizeID, isExtra }
}

// The records follow the reply, so that the client can tell from them which part of a prize the reply is about.
const messages = answering(roleMessages, {
  __cs__p_role_seasonreceivescoreprize(asked, player) {
    const { role } = player
    player.afterReply(() => tellSeason(role))
    return claim(role, roadOf(role).claims, prizesOf(seasonOf(role).id), asked)
  },
  __cs__p_role_seasonreceiveforeverscoreprize(asked, player) {
    const { role } = player
    player.afterReply(() => tellSeason(role))
    return claim(role, roadOf(role).forever, lastingPrizes(), asked)
  },
})

/** Residents lose trophies with all others, and have won them back by the season's end. */
function playResidents(world: World): void {
  if (seasonNumber(world) === 1) return
  const toCome = (seasonEnd(world) - now()) / (SEASON_DAYS * DAY_SECONDS)
  for (const resident of world.residents) {
    const best = attribute(resident, Attr.ROLE_ATTR_MAX_SCORE)
    const lost = best - scoreAfterReset(seasonOf(world), best)
    attributes(resident)[Attr.ROLE_ATTR_SCORE] = best - Math.round(lost * toCome)
  }
}

/** A player who has been away for several seasons is reset once. */
function endSeason(role: Role): void {
  const state = roadOf(role)
  const ended = seasonRow(state.number)
  const score = attribute(role, Attr.ROLE_ATTR_SCORE)
  const left = scoreAfterReset(ended, score)
  const beans = Math.floor(beansFor(score - left, name => settings[name].value))
  // With the season its player's best is forgotten, and so the lasting road locks what lies beyond the trophies that are
  // left.
  const locked = lastingPrizes().filter(row => row.score > left)
  const waiting = [
    ...takeAll(partsOf(role, prizesOf(ended.id), state.claims, 'isPrize')),
    ...takeAll(partsOf(role, locked, state.forever, 'isPrize')),
  ]
  const marks = bestOf(role) >= legendScore() ? [markOfLegends] : []
  const annex = summed([item(ItemId.rainbow, beans), ...marks, ...waiting])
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
  dawn(role) {
    if (roadOf(role).number !== seasonNumber(role)) endSeason(role)
  },
  worldDay: playResidents,
  veteran: role => give(role, [markOfLegends]),
}
