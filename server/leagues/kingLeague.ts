import { battleWindows, isWithin } from '@/modules/game_king_league/battleWindows'
import { LeagueMode, LeagueState, RankType } from '@/modules/game_king_league/leagueKinds'
import { HeroQuality } from '@/modules/item_datas/itemKinds'
import { FunctionId } from '@/modules/newopenfunction/FunctionId'
import { kingsleague } from '@/modules/protocol/kingsleague'
import { ItemTableData } from '@/staticdata/items'
import {
  KingsLeagueGroupRankPrizeTableData,
  KingsLeagueHeroTableData,
  KingsLeagueSeasonLevelTableData,
  KingsLeagueTableData,
  KingsLeagueWinPrizeTableData,
} from '@/staticdata/leagues'
import { ALL_STAR_ARRAY, LeagueMail } from '../../content/leagues'
import { settings } from '../../content/settings'
import { summed } from '../drops'
import { holdPlace, scoresFor } from '../events/ranking'
import { isOpenFor, trophiesFor } from '../functions'
import { bonusForAll, heroesOf, type MatchHero, matchHeroesOf } from '../heroes'
import { kept, keptDaily, owesNothing, shared } from '../kept'
import { lineUpOf, lineUps } from '../lineUps'
import { sendMail } from '../mailbox'
import { reachedBy, takeAll } from '../prizes'
import { inOrder, ofRoles, type Standing } from '../ranks'
import { type Role, tell, worldOf } from '../roles'
import { rowOf, rowsOf } from '../tables'
import { dayOf, now } from '../time'
import { mapOf, numberMapOf } from '../wire'

// What the server keeps of the king league, and how one league follows the other.

const RESETS_A_DAY = 1
const ROOMS = 2n
const ZONE_GROUP = 1
const BEST_RESIDENT = 600
const MEDAL_PLACES = 3
/** Beyond the ids of the bag's stacks. */
const LENT_UUID = 900_000_000

const newRun = () => ({ wins: 0, defeats: 0, taken: [] as number[] })

const careers = kept('king league', () => ({
  leagueId: 0,
  level: 1,
  run: newRun(),
  streak: 0,
  bestStreak: 0,
  /** The all-star line-up. */
  heroes: [] as number[],
  /** By season in which it has played: the level that it has come to. */
  history: {} as Record<number, number>,
  /** By medal: its best place. */
  medals: {} as Record<number, number>,
}))

export const todayOf = keptDaily('king league today', () => ({ matches: 0, resets: 0 }), owesNothing)

/** By league and role. */
const boards = shared('king league scores', (): Record<number, Record<string, number>> => ({}))

/** The last one that has begun. */
export const leagueNow = (): KingsLeagueTableData | undefined =>
  rowsOf(KingsLeagueTableData).findLast(({ beginTime }) => beginTime <= now())

const matchesEnd = ({ endTime, settleHour }: KingsLeagueTableData): number => endTime - settleHour * 3600

export function stateOf(league: KingsLeagueTableData | undefined): number {
  if (!league) return LeagueState.none
  return now() < matchesEnd(league) ? LeagueState.running : LeagueState.over
}

export const isPlayed = (league: KingsLeagueTableData): boolean =>
  stateOf(league) === LeagueState.running && isWithin(battleWindows(league), now())

export function isAdmitted(role: Role): boolean {
  const legends = heroesOf(role).filter(({ id }) => rowOf(ItemTableData, id)!.quality >= HeroQuality.legend)
  return (
    isOpenFor(role, FunctionId.kingLeague) &&
    legends.length >= settings.kingleague_open_heros.value &&
    dayOf() - dayOf(role.created) >= settings.kingleague_open_create_role.value
  )
}

export const levelRow = (level: number): KingsLeagueSeasonLevelTableData | undefined =>
  rowsOf(KingsLeagueSeasonLevelTableData)[level - 1]

/** The role's record, brought up to the league of today: the one that it has left behind is paid first. */
export function careerOf(role: Role) {
  const career = careers(role)
  const league = leagueNow()
  if (!league || career.leagueId === league.id) return career
  const before = rowOf(KingsLeagueTableData, career.leagueId)
  career.leagueId = league.id
  career.streak = career.bestStreak = 0
  beginRun(role)
  if (before) payRanks(role, before)
  if (before && before.seasonID !== league.seasonID) career.level = levelRow(career.level)!.resetLevel
  return career
}

export const bestStreakOf = (role: Role): number =>
  careers(role).leagueId === leagueNow()?.id ? careers(role).bestStreak : 0

export const medalsOf = (role: Role) => numberMapOf(careers(role).medals, rank => ({ rank }))

// --- runs ---

export const winPrizes = (role: Role) => {
  const { wins, taken } = careers(role).run
  const goals = rowsOf(KingsLeagueWinPrizeTableData).map(({ id, prize }) => ({ need: id, prize }))
  return reachedBy(wins, goals, taken)
}

/** What the last run has earned and not taken comes by mail. */
export function beginRun(role: Role): void {
  const annex = summed(takeAll(winPrizes(role)))
  careers(role).run = newRun()
  if (annex.length) sendMail(role, { mailID: LeagueMail.left, annex })
}

export const resetsLeft = (role: Role): number => RESETS_A_DAY - todayOf(role).resets

// --- scores and places ---

export const scoreOf = (role: Role, leagueId: number): number => boards(role)[leagueId]?.[role.id] ?? 0

const roundOf = (league: KingsLeagueTableData) => ({
  id: league.id,
  begin: league.beginTime,
  end: matchesEnd(league),
})

export function addPoints(role: Role, leagueId: number, points: number): void {
  holdPlace(role, roundOf(rowOf(KingsLeagueTableData, leagueId)!), scoreOf(role, leagueId))
  boards(role)[leagueId] = { ...boards(role)[leagueId], [role.id]: scoreOf(role, leagueId) + points }
}

const roomOf = (role: Role): number => Number(BigInt(role.id) % ROOMS) + 1

/** Of the world or of the role's room, in order. */
export function tableOf(role: Role, leagueId: number, rankType: number): Standing[] {
  const league = rowOf(KingsLeagueTableData, leagueId)!
  const scores = scoresFor(role, roundOf(league), each => scoreOf(each, leagueId))
  const all = ofRoles(worldOf(role), scores, {
    best: BEST_RESIDENT,
    unit: settings.kingsleague_fight_win_base_score.value,
    seed: `kings ${leagueId}`,
    during: { begin: league.beginTime, end: matchesEnd(league) },
    trophies: trophiesFor(FunctionId.kingLeague),
  })
  const isSeen = (other: Role) => rankType === RankType.world || roomOf(other) === roomOf(role)
  return inOrder(
    all.filter(({ roles }) => isSeen(roles[0])),
    role,
  )
}

export const ownPlace = (role: Role, leagueId: number, rankType: number): number =>
  tableOf(role, leagueId, rankType).findIndex(({ roles }) => roles[0] === role) + 1

function payRanks(role: Role, { id, heroMedalID }: KingsLeagueTableData): void {
  const { medals } = careers(role)
  for (const type of Object.values(RankType)) {
    const place = ownPlace(role, id, type)
    const earned = rowsOf(KingsLeagueGroupRankPrizeTableData).find(
      row => row.type === type && row.rankID >= place,
    )
    if (!place || !earned || scoreOf(role, id) < earned.limitScore) continue
    sendMail(role, { mailID: earned.mailID, values: [place], annex: earned.prize })
    if (type === RankType.world && place <= MEDAL_PLACES)
      medals[heroMedalID] = Math.min(place, medals[heroMedalID] ?? place)
  }
}

// --- what the player is told ---

/** The league lends heroes, and its level to weaker ones of the role's own: a hero that is won makes nobody's team worse. */
export const allStarsOf = (role: Role): MatchHero[] =>
  careers(role).heroes.flatMap(id => {
    const [own] = matchHeroesOf(role, [id], ALL_STAR_ARRAY)
    const lent = rowsOf(KingsLeagueHeroTableData).find(({ heroid }) => heroid === id)
    if (!lent) return own ?? []
    return own
      ? { ...own, level: Math.max(own.level, lent.level) }
      : {
          id,
          uuid: LENT_UUID + id,
          level: lent.level,
          skinGroup: lent.heroSkinGroupID,
          bonus: bonusForAll(role, ALL_STAR_ARRAY),
        }
  })

export function dataOf(role: Role, league: KingsLeagueTableData) {
  const { level, run, streak, bestStreak } = careerOf(role)
  const { chosen } = lineUps(role)
  const heroes =
    league.mode === LeagueMode.allStars
      ? allStarsOf(role)
      : matchHeroesOf(role, lineUpOf(role, chosen), chosen)
  return {
    leagueID: league.id,
    seasonLevel: level,
    roomID: roomOf(role),
    roomGroup: ZONE_GROUP,
    winNum: run.wins,
    failNum: run.defeats,
    matchNum: league.matchNum - todayOf(role).matches,
    resetNum: resetsLeft(role),
    leagueScore: scoreOf(role, league.id),
    seriesWinNum: streak,
    maxSeriesWinNum: bestStreak,
    prize: mapOf(run.taken.map(wins => [wins, 1])),
    heroMap: mapOf(
      heroes.map(({ id, level, skinGroup }, at) => [
        at + 1,
        { heroID: id, heroLevel: level, heroSkinGroupID: skinGroup },
      ]),
    ),
  }
}

export function tellKingLeague(role: Role): void {
  const league = leagueNow()
  if (league && isAdmitted(role)) tell(role, kingsleague.KingsLeague_GetKingsLeagueData, dataOf(role, league))
}
