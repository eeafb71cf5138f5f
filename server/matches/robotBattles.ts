import { FIGHT_RULES } from '@/modules/battle/base/fightTypes'
import { NetMod } from '@/modules/battle/base/kinds'
import { fight, type PTCL_T_Fight_BattleReport } from '@/modules/protocol/fight'
import { sumOf } from '@/utils/sumOf'
import { announceDeeds } from '../battleEnd'
import { type Role, tell, worldOf } from '../roles'
import { now } from '../time'
import { int64Of } from '../wire'
import { agreedReport } from './agreed'
import { type Match, openMatchOf, otherOf, seatOf, secondsOf } from './Match'
import { modeOf } from './Mode'
import { Rounds } from './Rounds'
import { keptScene } from './scenes'
import { settle } from './settle'
import { lastWave } from './Waves'

// Battles that one client computes alone. Its report is believed as far as it can be true.

const rounds = new WeakMap<Match, Rounds>()

export function robotMatchOf(role: Role): Match | undefined {
  const match = openMatchOf(role)
  return match?.isTold && match.netMod === NetMod.robot ? match : undefined
}

/** Nothing for a match of one round. Its messages go on the game connection. */
export function robotRoundsOf(role: Role, match: Match): Rounds | undefined {
  if (!match.seats[0].teams) return undefined
  if (!rounds.has(match)) {
    const start = () => {
      match.begun = now()
      tell(role, fight.Fight_FightStart, {})
    }
    rounds.set(match, new Rounds(match, (message, content) => tell(role, message, content), start))
  }
  return rounds.get(match)
}

const isShared = ({ fightType }: Match): boolean => FIGHT_RULES[fightType]?.mode === 'cooperation'

/** The great boss of a guild or a bounty. */
function hasKilledBoss(match: Match, report: PTCL_T_Fight_BattleReport): boolean {
  const hp = modeOf(match).end?.bossHp?.(match)
  const harms = report.fightRoleInfo.values.map(each => each.sociatyWarBoss.getObj(0)?.decHP.toNumber() ?? 0)
  return !!hp && sumOf(harms) >= hp
}

/** False if it is not about the role's open match: every robot has an id of its own, by which a report names it. */
export function takeReport(role: Role, report: PTCL_T_Fight_BattleReport): boolean {
  const match = robotMatchOf(role)
  if (!match?.seats.every(({ fighter }) => report.fightRoleInfo.containsKey(int64Of(fighter.id))))
    return false
  const { fightType } = match
  const own = seatOf(match, role)
  const elapsed = secondsOf(match)
  // A mode with a clock of its own tells its time.
  const seconds = report.fightTime > 0 ? Math.min(report.fightTime, elapsed) : elapsed
  own.hasGivenUp = !!report.giveupVsRobot
  // Partners fall together, but their client calls it a victory if the robot was the one who let a monster through.
  const hasWon = isShared(match) ? hasKilledBoss(match, report) : report.isWin
  const isWon = hasWon && !own.hasGivenUp
  const series = own.hasGivenUp ? undefined : robotRoundsOf(role, match)
  if (series && !series.isFighting) return true
  if (series && !series.endRound(isWon ? own : otherOf(match, own)!)) {
    announceDeeds(role, fightType, agreedReport(match, reportsOf(match, role, report), { seconds }))
    return true
  }
  endByReport(role, match, isWon, report, seconds)
  return true
}

/** The player has stayed away for good. A duel is lost; partners are paid for what they had done by the last scene. */
export function endLeftMatch(role: Role, match: Match): void {
  const { begun = 0, hasScene, seen } = match
  seatOf(match, role).hasLeft = true
  if (isShared(match) && match.netMod === NetMod.robot && hasScene)
    endByReport(role, match, false, keptScene(worldOf(role), match).reportData, Math.max(0, seen - begun))
  else endRobotMatch(role, match, false)
}

function endByReport(
  role: Role,
  match: Match,
  isWon: boolean,
  report: PTCL_T_Fight_BattleReport,
  seconds: number,
): void {
  const round = report.fightRoleInfo.getObj(int64Of(role.id))?.round ?? 0
  match.wave = Math.min(Math.max(round, 0), lastWave(match.fightType))
  endRobotMatch(role, match, isWon, agreedReport(match, reportsOf(match, role, report), { seconds }))
}

/** By seat. */
const reportsOf = (match: Match, role: Role, report: PTCL_T_Fight_BattleReport) =>
  match.seats.map(seat => (seat === seatOf(match, role) ? report : undefined))

export function endRobotMatch(
  role: Role,
  match: Match,
  isWon: boolean,
  report?: PTCL_T_Fight_BattleReport,
): void {
  rounds.get(match)?.stop()
  settle(match, [role], () => isWon, report)
}
