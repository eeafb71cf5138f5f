import { RankListPrizeTableData } from '@/staticdata/matches'
import { allActivities } from '../../content/allEvents'
import type { Kind } from '../../content/gameEvent'
import { sendMail } from '../mailbox'
import { placeOf, type Standing } from '../ranks'
import type { Role } from '../roles'
import { rowsOf } from '../tables'
import { now } from '../time'
import type { World } from '../world'
import { roundOf } from './calendar'
import { keptForRound } from './rounds'
import { type Run, runOf } from './runs'

// Events that players sign up for, and that pay by the places of their rank lists.

/** By role id, what is known of those who have entered a round. */
export const entrantsOf = <Entry>(name: string) =>
  keptForRound(name, (): Record<string, Entry | undefined> => ({}))

/** The round that runs in a zone. Without an id, that of any activity of the kind. */
export function runInZone(world: World, kind: Kind, activityID = 0): Run | undefined {
  const activity = allActivities.find(each => each.kind === kind && each.id === (activityID || each.id))
  const round = activity && roundOf(world.residents[0], activity.event)
  return round && round.begin <= now() ? runOf(activity.id, round) : undefined
}

export function mailRankPrize(role: Role, rankType: number, standings: readonly Standing[]): void {
  const score = standings.find(({ roles }) => roles.includes(role))?.score
  const place = score && placeOf(standings, score)
  const row = rowsOf(RankListPrizeTableData).find(({ type, rankid }) => type === rankType && rankid === place)
  if (row) sendMail(role, { mailID: row.mailid, values: [row.rankid], annex: row.prize })
}
