import { FightType } from '@/modules/battle/base/fightTypes'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { Refusal } from '@/modules/protocol/Refusal'
import { DAY_SECONDS } from '@/utils/localDay'
import { DEFEATS_COST } from '../../content/leagues'
import { settings } from '../../content/settings'
import { WorldNotice } from '../../content/worldNotices'
import { attribute } from '../attributes'
import { announceStreak } from '../chat'
import { summed } from '../drops'
import { endLate } from '../events/course'
import { addScore, scoreIn } from '../events/ranking'
import { type FoughtIn, type Run, runOfMatch, runsOf } from '../events/runs'
import {
  type Form,
  fighterIn,
  formOf,
  formRefusal,
  heroIdsIn,
  payMatch,
  playedByForm,
  pointsOfWin,
} from '../leagues/forms'
import {
  FirstWin,
  limitsOf,
  Stage,
  stageOf,
  standingOf,
  tellGoldLeague,
  todayOf,
} from '../leagues/goldLeague'
import type { Wish } from '../matches/Match'
import type { Mode } from '../matches/Mode'
import type { Role } from '../roles'
import { now } from '../time'
import { mapOfOne } from '../wire'

interface Entry extends FoughtIn {
  readonly form: Form
}

function goOn(role: Role, note: Entry): void {
  const run = endLate(role, note)
  if (run) tellGoldLeague(role, run)
}

const runFor = (role: Role, { params }: Wish): Run | undefined =>
  runsOf(role, 'GOLDENLEAGUE').find(({ id }) => id === params[0])

function isOpen(run: Run): boolean {
  const hour = new Date(now() * 1000).getHours()
  return stageOf(run) === Stage.playing && hour >= run.row.param4 && hour < run.row.param5
}

function countWin(role: Role, run: Run): void {
  const standing = standingOf(role, run)
  standing.wins++
  standing.defeats = 0
  addScore(role, run, pointsOfWin(++standing.streak))
  announceStreak(role, WorldNotice.goldStreak, standing.streak)
  todayOf(role, run).firstWin ||= FirstWin.earned
}

function countDefeat(role: Role, run: Run): void {
  const standing = standingOf(role, run)
  standing.streak = 0
  // The last of such a row still stands on the page; the next defeat begins another.
  const { continuoueFailNum: costly } = limitsOf(run)
  standing.defeats = (standing.defeats % costly) + 1
  if (standing.defeats === costly) addScore(role, run, -Math.min(DEFEATS_COST, scoreIn(role, run)))
  todayOf(role, run).defeats++
}

export default {
  fightType: FightType.goldLeague,
  hasQueue: true,
  ...playedByForm,

  refusal(role, wish) {
    const run = runFor(role, wish)
    if (!run || !isOpen(run)) return Refusal.closed
    const isYoung =
      now() - role.created < settings.golden_league_create_role_time_distance_day.value * DAY_SECONDS
    if (isYoung || attribute(role, Attr.ROLE_ATTR_MAX_SCORE) < run.row.param1) return Refusal.notReached
    const { matches, defeats } = todayOf(role, run)
    if (matches >= limitsOf(run).dayMaxMatchNum || defeats >= limitsOf(run).dayMaxFailNum)
      return Refusal.limit
    const hasForbidden = heroIdsIn(role, run.row).some(id => run.row.paramVec1.includes(id))
    return hasForbidden ? Refusal.notAllowed : formRefusal(role, wish, run.row)
  },

  fighter: (role, wish) => fighterIn(role, wish, runFor(role, wish)!.row),

  enter(role, wish) {
    const { id: activityID, begin, end, row } = runFor(role, wish)!
    return { activityID, begin, end, made: now(), form: formOf(row) }
  },
  refund: (role, { note }) => goOn(role, note),

  settle(role, verdict) {
    const { note } = verdict.own
    const run = runOfMatch(note)
    payMatch(role, verdict)
    todayOf(role, run).matches++
    if (verdict.isWon) countWin(role, run)
    else countDefeat(role, run)
    const kingsLeagueScore = scoreIn(role, run)
    goOn(role, note)
    return {
      kingsLeague: mapOfOne({ prize: summed(verdict.prizes) }),
      extraData: mapOfOne({ kingsLeagueScore }),
    }
  },
} satisfies Mode<Entry>
