import { Dispatcher } from '@/engine/Dispatcher'
import { VOKingLeagueControl } from '@/modules/game_king_league/vos/VOKingLeagueControl'
import { perRole } from '@/modules/gamestate/perRole'
import { VOGoldLeagueControl } from '@/modules/goldLeague/vos/VOGoldLeagueControl'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { MeControl } from '@/modules/me_data/MeControl'
import { FunctionId } from '@/modules/newopenfunction/FunctionId'
import { NewOpenFunctionControl } from '@/modules/newopenfunction/NewOpenFunctionControl'
import type { PTCL_S_Role_SynSeasonData, PTCL_T_Role_Season } from '@/modules/protocol/role'
import { ClientSlot } from '@/modules/utils/ClientSlot'
import { game } from '@/modules/utils/game'
import {
  RoleScoreGradeTableDataUtils,
  SeasonForeverScorePrizeTableDataUtils,
  SeasonScorePrizeTableDataUtils,
} from '@/modules/utils/scores'
import { setting } from '@/modules/utils/setting'
import {
  SeasonForeverScorePrizeTableData,
  type SeasonScorePrizeTableData,
  SeasonTableData,
} from '@/staticdata/leagues'
import { single } from '@/utils/single'
import { beansFor, dropsOfPrize, scoreAfterReset } from '../season/seasonRules'
import { ALL_MYTH_HEROES, ScoreReward, VOItemSeasonPrize } from './VOItemSeasonPrize'

/** What opens them. */
export const League = { gold: FunctionId.goldLeague, king: FunctionId.kingLeague } as const

type PrizeRow = SeasonScorePrizeTableData | SeasonForeverScorePrizeTableData

const me = MeControl.getInstance

export const unlockedHeroes = (row: SeasonForeverScorePrizeTableData | undefined): number[] => [
  ...(row?.hasMythHero ? [ALL_MYTH_HEROES] : []),
  ...(row?.pirzeUnlockHeroID ?? []),
]

/** The season, and the road of prizes that the player's trophies climb. */
export class VOSeasonControl extends Dispatcher<'SEASON_CHANGE'> {
  static readonly getInstance = single(() => new VOSeasonControl())

  private readonly role = perRole(() => ({
    current: undefined as PTCL_T_Role_Season | undefined,
    /** The season before. Not every message names it, so the last one that did holds. */
    last: undefined as PTCL_T_Role_Season | undefined,
    road: [] as VOItemSeasonPrize[],
  }))

  updateServerData(message: Pick<PTCL_S_Role_SynSeasonData, 'entity' | 'last'> | undefined): void {
    const { role } = this
    role.current = message?.entity.values[0]
    role.last = message?.last.values[0] ?? role.last
    this.updateAllVOItemSeasonPrize()
    this.event('SEASON_CHANGE')
  }

  /** A new role is not welcomed to the season in which it begins, but to the next one. */
  skipFirstWelcome(): void {
    if (me().isRegister && !game.clientData(ClientSlot.seasonWelcomed))
      game.setClientData(ClientSlot.seasonWelcomed, this.endOfSeason)
  }

  /** Lays the road out anew, from the role's trophies as they are now. */
  updateAllVOItemSeasonPrize(): void {
    const id = this.getCurSeasonID()
    const ofSeason = (id && SeasonScorePrizeTableDataUtils.getSeasonAllPrize(id)) || []
    const seasonFrom = ofSeason[0]?.score ?? Number.POSITIVE_INFINITY
    const forever = SeasonForeverScorePrizeTableDataUtils.getAllData().filter(row => row.score < seasonFrom)
    const rows = [...forever, ...ofSeason]
    this.role.road = rows.map((row, at) =>
      Object.assign(this.itemOf(row, rows[at + 1]), { showTips: this.leagueAhead(row, rows) }),
    )
  }

  // --- the season ---

  /** Absent while none runs. */
  get m_currentSeasonData(): PTCL_T_Role_Season | undefined {
    return this.role.current
  }

  getCurSeasonID(): number {
    return this.role.current?.seasonID ?? 0
  }

  /** In UTC seconds; 0 while none runs. */
  get endOfSeason(): number {
    return this.role.current?.seasonEndTime ?? 0
  }

  getLastSeasonID(): number {
    return this.role.last?.seasonID ?? 0
  }

  /** The player's trophies after that season's end. */
  resetScore(seasonID: number): number {
    const season = SeasonTableData.getData(seasonID)
    return season ? scoreAfterReset(season, me().voRole.score) : me().voRole.score
  }

  resetRainbow(seasonID: number): number {
    return beansFor(me().voRole.score - this.resetScore(seasonID), setting)
  }

  isGuideOver(): boolean {
    return !game.guide.forced || game.guide.allDone
  }

  // --- the road ---

  /** The lowest first. */
  get m_voItemSeasonPrizeList(): readonly VOItemSeasonPrize[] {
    return this.role.road
  }

  /** Statues, and prizes of which only the extra is left, don't wait. */
  getToRecieveSeasonPrizeList(): VOItemSeasonPrize[] {
    return this.role.road.filter(
      item =>
        item.scoreReward === ScoreReward.claimable && !item.statueID && !item.isPrize && item.prize.length,
    )
  }

  /** The stops with a prize that was never taken, also those of statues. */
  get untaken(): VOItemSeasonPrize[] {
    return this.role.road.filter(item => item.scoreReward === ScoreReward.claimable && !item.isPrize)
  }

  /** Where the player is led first: to a statue only if nothing else waits. */
  get firstUntaken(): VOItemSeasonPrize | undefined {
    return this.getToRecieveSeasonPrizeList()[0] ?? this.untaken[0]
  }

  getVoItemSeason(seasonID: number, prizeID: number): VOItemSeasonPrize | undefined {
    return this.role.road.find(item => item.seasonID === seasonID && item.prizeID === prizeID)
  }

  getCurrentStageDataByGrade(grade: number): VOItemSeasonPrize[] {
    return this.role.road.filter(({ score }) => gradeAt(score) === grade)
  }

  /** The prizes of the player's grade and the first of the next one, without statues. */
  getCurrentStageData(): VOItemSeasonPrize[] {
    const grade = gradeAt(me().voRole.score)
    const items = this.getCurrentStageDataByGrade(grade)
    const next = this.getCurrentStageDataByGrade(grade + 1).find(item => !item.statueID)
    return [...items, ...(items.length && next ? [next] : [])].filter(item => !item.statueID)
  }

  getCurrentRewardSectionData(score: number): VOItemSeasonPrize | undefined {
    return this.role.road.findLast(item => item.score <= score)
  }

  getSeasonAllRewards(seasonID: number, prizeID: number, isExtra = false, isBase = true): Drop[] {
    const row = seasonID
      ? SeasonScorePrizeTableDataUtils.getSeasonDataByPrizeID(seasonID, prizeID)
      : SeasonForeverScorePrizeTableData.getData(prizeID)
    return row ? dropsOfPrize(row, isExtra, isBase) : []
  }

  /** The trophies at which one of `League` opens, if it is there at all. */
  openingScoreOf(league: number): number | undefined {
    if (league === League.gold) return VOGoldLeagueControl.getInstance().openingScore
    if (!VOKingLeagueControl.getInstance().tabledata) return undefined
    return NewOpenFunctionControl.getInstance().getConfigTable(League.king)?.maxScore
  }

  /** The league that opens between this statue and the next, unless it has: what is open stays so for who loses trophies. */
  private leagueAhead({ statueID, score }: PrizeRow, rows: readonly PrizeRow[]): number {
    const next = rows.find(row => row.statueID && row.score > score)?.score ?? Number.POSITIVE_INFINITY
    const opensHere = (league: number): boolean => {
      const at = this.openingScoreOf(league) ?? 0
      if (at < score || at >= next) return false
      return league === League.king
        ? !VOKingLeagueControl.getInstance().isAdmitted
        : me().voRole.maxScore < at
    }
    return (statueID && Object.values(League).find(opensHere)) || 0
  }

  private itemOf(row: PrizeRow, next: PrizeRow | undefined): VOItemSeasonPrize {
    const { score: now, maxSeasonScore: best } = me().voRole
    const { score, statueID, tileMapID, decorateID, prize, prizeExtra } = row
    const copied = { score, statueID, tileMapID, decorateID, prize, prizeExtra }
    const item = Object.assign(new VOItemSeasonPrize(), copied)
    if ('seasonID' in row) Object.assign(item, { seasonID: row.seasonID, prizeID: row.prizeID })
    else Object.assign(item, { prizeID: row.id, prizeUnlockHeroList: unlockedHeroes(row) })

    item.isFinish = score <= now
    item.isTop = item.isFinish && !next
    item.nextMax = next ? next.score - score : 0
    item.nextValue = item.isTop ? 0 : now - score
    item.nextValueBest = best - score
    item.isCurrent = item.isTop || (item.isFinish && item.nextValue < item.nextMax)
    item.isHistory = (item.isTop && !item.seasonID) || (score <= best && item.nextValueBest < item.nextMax)

    const claim = this.role.current?.[item.seasonID ? 'scorePrize' : 'foreverScorePrize'].getObj(item.prizeID)
    item.isPrize = !!claim?.isPrize
    item.isExtra = item.isPrize && (!!claim?.isExtra || !prizeExtra.length || !!statueID)
    if (item.isExtra) item.scoreReward = ScoreReward.claimed
    else if (score <= best) item.scoreReward = ScoreReward.claimable
    return item
  }
}

const gradeAt = (score: number): number =>
  RoleScoreGradeTableDataUtils.getGradeTableDateByScore(Math.max(0, score))?.grade ?? 0
