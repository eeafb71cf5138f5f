/*
 * Answers lookups by score, grade, season or count in the static league, guild and match tables.
 * The lookups are built once from the helpers in shapes and read the tables at the first question;
 * the classes add the rule for choosing a row. A threshold search walks its list from the end, so
 * the table rows must stand in rising order. A score leads to a grade row, and a season with that
 * grade leads on to the season's own row. The rows are shared, so callers must not change them.
 */
import { serverSeconds } from '@/common/time/serverClock'
import { ForeverResoundSeasonTableData } from '@/staticdata/guild'
import {
  RoleScoreGradeTableData,
  RoleScoreTableData,
  RoleScoreWinTableData,
  SeasonForeverScorePrizeTableData,
  SeasonGradeTableData,
  SeasonScorePrizeTableData,
  SeasonTableData,
} from '@/staticdata/leagues'
import { MatchScoreByLostNumTableData, ResetWinLostNumTableData } from '@/staticdata/matches'
import {
  firstWith,
  greatest,
  lastOf,
  lastReached,
  lastReachedOrLast,
  lastWith,
  rising,
  rowBy,
  rowsBy,
  rowsOf,
} from './shapes'

export class RoleScoreTableDataUtils {
  static readonly getAllData = rowsOf(RoleScoreTableData)

  /**
   * The id is also the lowest score of the row. With ids 0, 100 and 200, a score of 150 gets row
   * 100. A score below every id gets the last row, not the first.
   */
  static getRoleScoreDataByScore(score: number): RoleScoreTableData | undefined {
    return lastReachedOrLast(RoleScoreTableDataUtils.getAllData(), 'id', score)
  }

  static getIcon(score: number): string {
    return RoleScoreTableDataUtils.getRoleScoreDataByScore(score)?.icon ?? ''
  }
}

const winsOfLevel = rowsBy(RoleScoreWinTableData, 'scoreLevel')

export class RoleScoreWinTableDataUtils {
  /**
   * Thresholds count only within one score level; a level without rows gives undefined.
   */
  static getRoleScoreDataByScore(scoreLevel: number, wins: number): RoleScoreWinTableData | undefined {
    return lastReachedOrLast(winsOfLevel(scoreLevel), 'winNum', wins)
  }
}

export class RoleScoreGradeTableDataUtils {
  static readonly getGradeTableDataList = rowsOf(RoleScoreGradeTableData)

  /** The grade of a score as a record of its own, with the season's statue. */
  static getGradeTableDataByScore(score: number, season: number): RoleScoreGradeTableData | undefined {
    const row = RoleScoreGradeTableDataUtils.getGradeTableDateByScore(score)
    if (!row) return undefined
    const { id, grade, isDown } = row
    // Season 0 skips the season table. A season without a row for this grade falls back to the
    // statue of the general grade row.
    const ofSeason = season ? SeasonGradeTableDataUtils.getSeasonGradeData(season, grade) : undefined
    const statueID = (ofSeason ?? row).statueID
    // A new record keeps the season's statue out of the shared table row, which would otherwise
    // show it for every other season too.
    return Object.assign(new RoleScoreGradeTableData(), { id, grade, isDown, statueID })
  }

  /**
   * Hands out the shared row itself, with the general statue.
   */
  static getGradeTableDateByScore(score: number): RoleScoreGradeTableData | undefined {
    return lastReachedOrLast(RoleScoreGradeTableDataUtils.getGradeTableDataList(), 'id', score)
  }

  static getGradeTableDataByGrade(grade: number): RoleScoreGradeTableData | undefined {
    const rows = RoleScoreGradeTableDataUtils.getGradeTableDataList()
    // When several rows carry the grade, the one furthest down the table answers; an unknown grade
    // gets the last row.
    return lastWith(rows, 'grade', grade) ?? lastOf(rows)
  }

  /**
   * Reaching the greatest id is enough; the score need not exceed it.
   */
  static checkOverLargeScore(score: number): boolean {
    return score >= greatest(RoleScoreGradeTableDataUtils.getGradeTableDataList(), 'id')
  }

  static maxGrade(): number {
    return greatest(RoleScoreGradeTableDataUtils.getGradeTableDataList(), 'grade', 1)
  }
}

export class SeasonScorePrizeTableDataUtils {
  static readonly getSeasonAllPrize = rowsBy(SeasonScorePrizeTableData, 'seasonID')

  static getSeasonMinScore(season: number): number {
    const rows = SeasonScorePrizeTableDataUtils.getSeasonAllPrize(season)
    // The index holds a list only for seasons that have rows, so Math.min is not called without
    // numbers here.
    return rows ? Math.min(...rows.map(row => row.score)) : 0
  }

  static getSeasonMaxScore(season: number): number {
    // Reads the last row instead of comparing all, so the season's rows must end with the highest
    // score.
    return lastOf(SeasonScorePrizeTableDataUtils.getSeasonAllPrize(season))?.score ?? 0
  }

  static getSeasonDataByPrizeID(season: number, prizeId: number): SeasonScorePrizeTableData | undefined {
    return firstWith(SeasonScorePrizeTableDataUtils.getSeasonAllPrize(season), 'prizeID', prizeId)
  }

  static getSeasonDataByStatueID(season: number, statue: number): SeasonScorePrizeTableData | undefined {
    // Statue 0 is answered without a search, so it cannot match a row whose statueID is 0.
    return statue
      ? firstWith(SeasonScorePrizeTableDataUtils.getSeasonAllPrize(season), 'statueID', statue)
      : undefined
  }

  static getSeasonDataByScore(season: number, score: number): SeasonScorePrizeTableData | undefined {
    // There is no fallback here: with prizes at 1000 and 1200, a score of 1100 gets the first and
    // 900 gets undefined.
    return lastReached(SeasonScorePrizeTableDataUtils.getSeasonAllPrize(season), 'score', score)
  }
}

export class SeasonForeverScorePrizeTableDataUtils {
  static readonly getAllData = rowsOf(SeasonForeverScorePrizeTableData)

  /**
   * Only an exactly equal score matches; one between two rows gives undefined.
   */
  static getDataByScore(score: number): SeasonForeverScorePrizeTableData | undefined {
    return firstWith(SeasonForeverScorePrizeTableDataUtils.getAllData(), 'score', score)
  }

  static getDataByStatueID(statue: number): SeasonForeverScorePrizeTableData | undefined {
    return statue
      ? firstWith(SeasonForeverScorePrizeTableDataUtils.getAllData(), 'statueID', statue)
      : undefined
  }
}

export class SeasonGradeTableDataUtils {
  static readonly getSeasonAllGradeData = rowsBy(SeasonGradeTableData, 'seasonID')

  static getSeasonGradeData(season: number, grade: number): SeasonGradeTableData | undefined {
    return firstWith(SeasonGradeTableDataUtils.getSeasonAllGradeData(season), 'grade', grade)
  }

  /** The season's grades from that of its lowest to that of its highest score. */
  static getSeasonGradeArray(season: number): SeasonGradeTableData[] {
    const scores = SeasonTableData.getData(season)
    // The test is against undefined, so a score of 0 still counts as a real bound.
    const [lowest, highest] = [scores?.minScore, scores?.maxScore].map(score =>
      score === undefined ? undefined : RoleScoreGradeTableDataUtils.getGradeTableDateByScore(score)?.grade,
    )
    if (lowest === undefined || highest === undefined) return []
    const rows = SeasonGradeTableDataUtils.getSeasonAllGradeData(season) ?? []
    // Both ends belong to the range: bounds 3 and 6 keep grades 3, 4, 5 and 6. The filter makes a
    // new list, but the rows in it are shared.
    return rows.filter(({ grade }) => grade >= lowest && grade <= highest)
  }
}

const foreverSeasons = rising(ForeverResoundSeasonTableData, 'id')
const foreverSeason = rowBy(ForeverResoundSeasonTableData, 'id')

export class ForeverResoundSeasonTableDataUtils {
  static readonly getForeverSeason = foreverSeason

  /** The season that is running; 0 between seasons. */
  static getForeverSeasonID(): number {
    const now = serverSeconds()
    // The end is exclusive, so in a second where one season ends and the next begins, the next one
    // counts. If spans overlap, the smaller id wins.
    return foreverSeasons().find(({ beginTime, endTime }) => beginTime <= now && now < endTime)?.id ?? 0
  }

  /** The row of the season after this one. */
  static getForeverNextSeasonID(season: number): ForeverResoundSeasonTableData | undefined {
    // Relies on season ids without gaps. For the 0 that getForeverSeasonID gives between seasons,
    // this asks for row 1.
    return foreverSeason(season + 1)
  }
}

const resetsOf = rowsBy(ResetWinLostNumTableData, 'fightType')

export class ResetWinLostNumTableDataUtils {
  static getResetWinLostNumTableData(
    fightType: number,
    resets: number,
  ): ResetWinLostNumTableData | undefined {
    // With rows for 0, 1 and 3 resets, 2 resets get row 1, and 5 get row 3.
    return lastReachedOrLast(resetsOf(fightType), 'resetNum', resets)
  }
}

const lossesOf = rowsBy(MatchScoreByLostNumTableData, 'matchType')

export class MatchScoreByLostNumTableDataUtils {
  /** The row for so many losses; more than the table knows count as its last row. */
  static getMatchTableDataByID(matchType: number, losses: number): MatchScoreByLostNumTableData | undefined {
    const rows = lossesOf(matchType)
    const last = lastOf(rows)
    // Up to the last row the number must match exactly. With rows 1, 2 and 4, 3 losses give
    // undefined and 5 give row 4, so the last row must hold the largest lostNum.
    return last && losses > last.lostNum ? last : firstWith(rows, 'lostNum', losses)
  }
}
