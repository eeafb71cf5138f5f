import { FIGHT_RULES } from '@/modules/battle/base/fightTypes'
import {
  PTCL_T_Fight_Report_Role as Deeds,
  PTCL_T_Fight_Report_RoleMonster as Kills,
  PTCL_T_Fight_BattleReport as Report,
  PTCL_T_Fight_Report_RoleSociatyWarBoss as Wound,
} from '@/modules/protocol/fight'
import { int64Of, mapOf } from '../wire'
import type { Match } from './Match'
import { mostKills } from './possible'

/** What the fight server has counted itself. */
interface Seen {
  readonly bossLoss?: number
  readonly seconds: number
}

/**
 * The one report by which all who have fought are paid, and which all of their screens show. Whose client is silent has
 * done what another one saw. `reports` are by seat.
 */
export function agreedReport(
  match: Match,
  reports: readonly (Report | undefined)[],
  { bossLoss, seconds }: Seen,
): Report | undefined {
  const { fightType, seats, wave } = match
  const told = reports.filter(report => !!report)
  if (!told.length) return undefined
  const ids = seats.map(({ fighter }) => int64Of(fighter.id))
  const deeds = ids.map((id, at) => (reports[at] ?? told[0]).fightRoleInfo.getObj(id) ?? new Deeds())
  for (const each of deeds) each.round = wave
  if (FIGHT_RULES[fightType]?.isRace) shareKills(deeds, match)
  if (bossLoss !== undefined) shareLoss(deeds, bossLoss)
  return Object.assign(new Report(), told[0], {
    fightTime: Math.max(seconds, ...told.map(({ fightTime }) => fightTime)),
    fightRoleInfo: mapOf(ids.map((id, at) => [id, deeds[at]])),
  })
}

/** They are the fight server's: a client may be a kill behind, or make some up. */
function shareKills(deeds: readonly Deeds[], { fight, wave }: Match): void {
  const entries = Object.entries(fight?.kills ?? {}).map(([type, count]) => {
    const deathNum = Math.min(count, mostKills(Number(type), wave))
    return [Number(type), Object.assign(new Kills(), { deathNum })] as const
  })
  for (const each of deeds) each.typeMonster = mapOf(entries)
}

/** What the boss has lost is divided by what each has dealt. */
function shareLoss(deeds: readonly Deeds[], loss: number): void {
  const dealt = deeds.map(({ sociatyWarBoss }) =>
    Math.max(0, sociatyWarBoss.getObj(0)?.decHP.toNumber() ?? 0),
  )
  const sum = dealt.reduce((all, one) => all + one, 0)
  let left = sum && loss
  for (const [at, each] of deeds.entries()) {
    const part = at === deeds.length - 1 ? left : Math.floor(loss * (dealt[at] / (sum || 1)))
    left -= part
    const { bossID = 0 } = each.sociatyWarBoss.getObj(0) ?? {}
    const wound = { bossID, decHP: int64Of(part), totalDecHP: int64Of(loss) }
    each.sociatyWarBoss = mapOf([[0, Object.assign(new Wound(), wound)]])
  }
}
