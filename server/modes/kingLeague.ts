import { FightType } from '@/modules/battle/base/fightTypes'
import { LeagueMode } from '@/modules/game_king_league/leagueKinds'
import { Refusal } from '@/modules/protocol/Refusal'
import { KingsLeagueTableData } from '@/staticdata/leagues'
import { ALL_STAR_ARRAY } from '../../content/leagues'
import { WorldNotice } from '../../content/worldNotices'
import { announceStreak } from '../chat'
import { did } from '../deeds'
import { roll, summed } from '../drops'
import { fighterOf } from '../fighters'
import {
  type Form,
  fighterIn,
  formOf,
  formRefusal,
  payMatch,
  playedByForm,
  pointsOfWin,
} from '../leagues/forms'
import {
  addPoints,
  allStarsOf,
  careerOf,
  isAdmitted,
  isPlayed,
  leagueNow,
  levelRow,
  scoreOf,
  tellKingLeague,
  todayOf,
} from '../leagues/kingLeague'
import type { Wish } from '../matches/Match'
import type { Mode } from '../matches/Mode'
import { tallyOf } from '../matches/tallies'
import type { Role } from '../roles'
import { rowOf } from '../tables'
import { dayOf } from '../time'
import { withFightSpeed } from '../versus'
import { int64Of, mapOf, mapOfOne } from '../wire'

const PLAIN: Form = { banpick: 0, battleArrayGroup: 0 }

/** An all-star league is played with its own line-up, also where its row offers another form beside that. */
const isWithAllStars = ({ mode }: KingsLeagueTableData, { banPick, arrayGroup }: Wish): boolean =>
  mode === LeagueMode.allStars && !banPick && !arrayGroup

const formFor = (league: KingsLeagueTableData, wish: Wish): Form =>
  isWithAllStars(league, wish) ? PLAIN : formOf(league)

/** A win is a star, where the points allow it. */
function countWin(role: Role): void {
  const career = careerOf(role)
  const next = levelRow(career.level + 1)
  career.run.wins++
  career.bestStreak = Math.max(career.bestStreak, ++career.streak)
  addPoints(role, career.leagueId, pointsOfWin(career.streak))
  announceStreak(role, WorldNotice.kingStreak, career.streak)
  if (next && scoreOf(role, career.leagueId) >= next.limitScore) career.level++
  did(role, 'reachedDan', { count: career.level })
}

function countDefeat(role: Role): void {
  const career = careerOf(role)
  career.run.defeats++
  career.streak = 0
  if (!levelRow(career.level)!.protect) career.level--
}

export default {
  fightType: FightType.kingsLeague,
  hasQueue: true,
  ...playedByForm,

  refusal(role, wish) {
    const league = leagueNow()
    if (!league || league.id !== wish.params[0] || !isPlayed(league)) return Refusal.closed
    if (!isAdmitted(role)) return Refusal.notReached
    const isRunOver = league.failNum && careerOf(role).run.defeats >= league.failNum
    return isRunOver || todayOf(role).matches >= league.matchNum
      ? Refusal.limit
      : formRefusal(role, wish, formFor(league, wish))
  },

  fighter(role, wish) {
    const league = leagueNow()!
    if (!isWithAllStars(league, wish)) return fighterIn(role, wish, league)
    const own = fighterOf(role, tallyOf(role, wish.fightType), ALL_STAR_ARRAY, careerOf(role).heroes)
    return { ...own, heroes: allStarsOf(role) }
  },

  enter: (role, wish) => ({
    streak: careerOf(role).streak,
    form: formFor(leagueNow()!, wish),
    fightspeed: wish.banPick || wish.arrayGroup ? 0 : withFightSpeed.enter(role),
    day: dayOf(),
  }),
  extra: ({ note: { fightspeed } }) => ({ duleData: mapOfOne({ fightspeed }) }),

  /** A match that ends after its league brings its coins, and counts for no other league. */
  settle(role, verdict) {
    const { isWon, own, other } = verdict
    const [leagueId] = own.wish.params
    const career = careerOf(role)
    const partnerDrop = isWon && rowOf(KingsLeagueTableData, leagueId)?.companionDrop
    const prizes = summed([...(partnerDrop ? roll(partnerDrop) : []), ...verdict.prizes])
    payMatch(role, { ...verdict, prizes })
    if (career.leagueId === leagueId) {
      // One that outlasts midnight was one of the day before.
      if (own.note.day === dayOf()) todayOf(role).matches++
      if (isWon) countWin(role)
      else countDefeat(role)
      career.history[leagueNow()!.seasonID] = career.level
    }
    tellKingLeague(role)
    const seriesWinNum = mapOf([
      [int64Of(role.id), career.streak],
      [int64Of(other!.fighter.id), other!.token ? other!.note.streak : 0],
    ])
    return {
      kingsLeague: mapOfOne({ seriesWinNum, prize: prizes }),
      extraData: mapOfOne({ kingsLeagueScore: scoreOf(role, leagueId) }),
    }
  },
} satisfies Mode<{ streak: number; fightspeed: number; form: Form; day: number }>
