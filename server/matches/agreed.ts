import { FIGHT_RULES } from '@/modules/battle/base/fightTypes'
import {
  PTCL_T_Fight_Report_Role as Deeds,
  PTCL_T_Fight_Report_RoleMonster as Kills,
  PTCL_T_Fight_BattleReport as Report,
  PTCL_T_Fight_Report_RoleSociatyWarBoss as Wound,
} from '@/modules/protocol/fight'
import { sumOf } from '@/utils/sumOf'
import { int64Of, mapOf } from '../wire'
import type { Match } from './Match'

/** What the server has counted itself. */
interface Seen {
  /** By seat: what the great boss has lost by its heroes. */
  readonly harm?: readonly number[]
  readonly seconds: number
}

/**
 * The one report by which all who have fought are paid, and which all of their screens show. Whose client is silent has
 * done what another one saw. `reports` are by seat.
 */
export function agreedReport(
  match: Match,
  reports: readonly (Report | undefined)[],
  { harm, seconds }: Seen,
): Report | undefined {
  const { fightType, seats, wave } = match
  const told = reports.filter(report => !!report)
  if (!told.length) return undefined
  const isRace = FIGHT_RULES[fightType]?.isRace
  const deeds = seats.map(({ fighter }, at) => {
    const own = (reports[at] ?? told[0]).fightRoleInfo.getObj(int64Of(fighter.id)) ?? new Deeds()
    return Object.assign(own, { round: wave })
  })
  if (isRace && match.fight) shareKills(deeds, match.fight.kills ?? {})
  if (harm) holdHarm(deeds, harm)
  return Object.assign(new Report(), told[0], {
    // Where arrivals cost time, the clients add them: no more than both have seen.
    fightTime: isRace ? Math.max(seconds, Math.min(...told.map(({ fightTime }) => fightTime))) : seconds,
    fightRoleInfo: mapOf(seats.map(({ fighter }, at) => [int64Of(fighter.id), deeds[at]])),
  })
}

/** Of two players they are the fight server's: a client may be a kill behind. */
function shareKills(deeds: readonly Deeds[], kills: Readonly<Record<number, number>>): void {
  const rows = Object.entries(kills).map(
    ([type, deathNum]) => [Number(type), Object.assign(new Kills(), { deathNum })] as const,
  )
  for (const each of deeds) each.typeMonster = mapOf(rows)
}

function holdHarm(deeds: readonly Deeds[], harm: readonly number[]): void {
  const totalDecHP = int64Of(sumOf(harm))
  for (const [at, each] of deeds.entries()) {
    const { bossID = 0 } = each.sociatyWarBoss.getObj(0) ?? {}
    const wound = { bossID, decHP: int64Of(harm[at]), totalDecHP }
    each.sociatyWarBoss = mapOf([[0, Object.assign(new Wound(), wound)]])
  }
}
