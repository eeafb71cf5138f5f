import { TEAM_SIZE } from '@/modules/battle/base/rules'
import { DAN_TASKS, LeagueRefusal, LeagueState, RankType } from '@/modules/game_king_league/leagueKinds'
import { kingsleague } from '@/modules/protocol/kingsleague'
import { Refusal } from '@/modules/protocol/Refusal'
import { KingsLeagueExchangeTableData, KingsLeagueHeroGroupTableData } from '@/staticdata/leagues'
import { ALL_STAR_ARRAY } from '../../content/leagues'
import { answering, INVALID } from '../answering'
import { give, take } from '../bag'
import { did } from '../deeds'
import type { Feature } from '../features'
import { kept } from '../kept'
import {
  beginRun,
  bestStreakOf,
  careerOf,
  dataOf,
  isAdmitted,
  leagueNow,
  medalsOf,
  ownPlace,
  resetsLeft,
  stateOf,
  tableOf,
  tellKingLeague,
  todayOf,
  winPrizes,
} from '../leagues/kingLeague'
import { wearGem } from '../legendGems'
import { tellLineUps } from '../lineUpRecords'
import { openMatchOf } from '../matches/Match'
import { claimOne } from '../prizes'
import { profileOf } from '../profiles'
import { placeOf } from '../ranks'
import { isResident, type Role, tell } from '../roles'
import { rowOf, rowsOf } from '../tables'
import { allows, counted, current, type Tally } from '../tally'
import { mapOf, mapOfOne, numberMapOf } from '../wire'

const PER_PAGE = 10
/** A resident's best streak follows from its points. */
const POINTS_PER_INVENTED_WIN = 70

const bought = kept('king league shop', (): Record<number, Tally> => ({}))

/** The league and its state as the player knows them. */
const known = new WeakMap<Role, string>()

function tellState(role: Role): void {
  const league = leagueNow()
  const state = stateOf(league)
  const isNews = known.has(role)
  if (known.get(role) === `${league?.id} ${state}`) return
  known.set(role, `${league?.id} ${state}`)
  careerOf(role)
  tell(role, kingsleague.KingsLeague_LoginData, { leagueid: league?.id, state, heroMedal: medalsOf(role) })
  tellKingLeague(role)
  if (isNews) tell(role, kingsleague.KingsLeague_SendState, { state })
}

function countsOf(role: Role) {
  const counts = Object.entries(bought(role)).map(([id, tally]) => {
    const { day, week, total } = current(tally)
    return [Number(id), { dayNum: day, weekNum: week, totalNum: total }] as const
  })
  return { data: mapOf(counts) }
}

const messages = answering(kingsleague, {
  __cs__p_kingsleague_getkingsleaguedata(_, { role }) {
    const league = leagueNow()
    if (!league) return { errrocode: LeagueRefusal.over }
    return isAdmitted(role) ? dataOf(role, league) : { errrocode: LeagueRefusal.noPlace }
  },

  __cs__p_kingsleague_gethistorydata: (_, { role }) => ({ history: numberMapOf(careerOf(role).history) }),

  __cs__p_kingsleague_getplayerrankinfo({ page: wanted, rankType }, { role }) {
    const table = tableOf(role, careerOf(role).leagueId, rankType)
    if (!table.length) return { errrocode: LeagueRefusal.empty, rankType }
    const maxPage = Math.ceil(table.length / PER_PAGE)
    const page = Math.max(1, Math.min(wanted, maxPage))
    const first = (page - 1) * PER_PAGE
    const roleVec = table.slice(first, first + PER_PAGE).map(({ roles: [each], score }) => ({
      ...profileOf(each),
      score,
      rank: placeOf(table, score),
      maxSeriesWinNum: isResident(each) ? Math.ceil(score / POINTS_PER_INVENTED_WIN) : bestStreakOf(each),
    }))
    return { rankType, roleVec, page, maxPage, myRank: table.findIndex(({ roles }) => roles[0] === role) + 1 }
  },

  __cs__p_kingsleague_receivewinprize({ winNum }, { role }) {
    const rewards = claimOne(role, winPrizes(role), winNum)
    if (typeof rewards === 'number') return { errrocode: rewards }
    tellKingLeague(role)
    return { winNum, rewards }
  },

  __cs__p_kingsleague_resetdata(_, { role }) {
    if (openMatchOf(role)) return { errrocode: Refusal.busy }
    if (!isAdmitted(role)) return { errrocode: Refusal.notAllowed }
    if (stateOf(leagueNow()) !== LeagueState.running) return { errrocode: Refusal.closed }
    if (resetsLeft(role) <= 0) return { errrocode: Refusal.limit }
    todayOf(role).resets++
    beginRun(role)
    tellKingLeague(role)
    return {}
  },

  __cs__p_kingsleague_uphero({ heroMap: { values: heroIds } }, { role }) {
    const group = rowsOf(KingsLeagueHeroGroupTableData).find(row => row.group === leagueNow()?.limitHeroGroup)
    const isWhole = heroIds.length === TEAM_SIZE && new Set(heroIds).size === TEAM_SIZE
    if (!isWhole || !heroIds.every(id => group?.limitHero.includes(id))) return { errrocode: Refusal.invalid }
    careerOf(role).heroes = [...heroIds]
    tellKingLeague(role)
    return {}
  },

  __cs__p_kingsleague_uplegendgem({ gemMap }, { role }) {
    if (!wearGem(role, ALL_STAR_ARRAY, gemMap.getObj(0)?.gemID ?? 0)) return { errrocode: Refusal.invalid }
    tellLineUps(role)
    return {}
  },

  __cs__p_kingsleague_synconexchangedata: (_, { role }) => countsOf(role),

  __cs__p_kingsleague_onexchangeprize({ exchangeID }, { role }) {
    const row = rowOf(KingsLeagueExchangeTableData, exchangeID)
    if (!row) return INVALID
    const place = ownPlace(role, careerOf(role).leagueId, RankType.world)
    const limits = { total: row.conditionTotalNum, week: row.conditionWeekNum, day: row.conditionDayNum }
    if (row.condWorldRankMax && (!place || place < row.condWorldRankMin || place > row.condWorldRankMax))
      return { errorcode: Refusal.notReached }
    if (!allows(bought(role)[exchangeID], 1, limits)) return { errorcode: Refusal.limit }
    if (!take(role, row.commonCost)) return { errorcode: Refusal.lacking }
    bought(role)[exchangeID] = counted(bought(role)[exchangeID], 1)
    give(role, row.exchangeItem)
    did(role, 'bought', { exchange: exchangeID })
    tell(role, kingsleague.KingsLeague_SyncOnExchangeData, countsOf(role))
    return { rewards: row.exchangeItem }
  },
})

export const feature: Feature = {
  messages,
  profile: role => ({ kingsLeague: mapOfOne({ heroMedal: medalsOf(role) }) }),
  welcome(role) {
    known.delete(role)
    tellState(role)
  },
  heartbeat: tellState,
  farewell: role => void known.delete(role),
  newDay(role) {
    tell(role, kingsleague.KingsLeague_SyncOnExchangeData, countsOf(role))
    if (!known.has(role)) return
    // A league that begins with the day is open as soon as its page shows it.
    tellState(role)
    tellKingLeague(role)
  },
  // A new season sets the tier back, and so the prizes for reaching tiers can be earned again.
  taskRound: (_, { showType }) => (showType === DAN_TASKS ? leagueNow()?.seasonID : undefined),
  refusesExchange: (role, { conditionKingsLeagueLevel: level }) => level > 0 && careerOf(role).level < level,
}
