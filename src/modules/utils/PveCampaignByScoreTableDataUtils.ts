/*
 * Chooses the table row whose campaignID starts a battle. The current match first narrows the rows
 * to the fitting ones, which are then sorted by score, and a reference score taken from the two
 * players picks one of them. The pick stays in a module variable, so getCampaignTableData depends
 * on an earlier getCampaignID call, while the lookup by score and type works without a match and
 * leaves that variable alone.
 */
import { PveCampaignByScoreTableData } from '@/staticdata/monsters'
import { LogUtils } from '@/utils/LogUtils'
import { type CurrentMatch, game } from './game'
import { firstAbove, lastOf, rowsOf } from './shapes'

/** Fight types whose rows differ by the kind of connection, or by the boss that was chosen. */
const BY_CONNECTION = [12, 14]
const BY_BOSS = 15
const LOWER_SCORE = 1
const HIGHER_SCORE = 2
const NONE_FITS = 'Error:PveCampaignByScoreTableData 没有符合条件的配置 '

let chosen: PveCampaignByScoreTableData | undefined

/** Chooses the monster script of a battle by its match. */
export class PveCampaignByScoreTableDataUtils {
  static readonly getMap = rowsOf(PveCampaignByScoreTableData)

  /** The script for the current match; 0 when there is none. */
  static getCampaignID(): number {
    // Cleared before the early return, so that a call without a match does not leave the previous
    // battle's row behind.
    chosen = undefined
    const match = game.match()
    if (!match) return 0
    // Both results of candidates come from filter, so sorting in place leaves the shared table
    // list alone. After it, rows[0] has the lowest score, and its scoreType decides for the whole
    // set.
    const rows = candidates(match).sort((a, b) => a.score - b.score)
    chosen = firstAbove(rows, 'score', referenceScore(match, rows[0]))
    if (!chosen) LogUtils.error(NONE_FITS)
    // A player who stands above every row still gets a battle: the hardest one.
    chosen ??= lastOf(rows)
    LogUtils.info('出怪脚本：', chosen?.campaignID)
    return chosen?.campaignID ?? 0
  }

  /** The row of the last choice. */
  static getCampaignTableData(): PveCampaignByScoreTableData | undefined {
    if (!chosen) LogUtils.error(NONE_FITS)
    return chosen
  }

  static getCampaignByScoreAndType(score: number, type: number): PveCampaignByScoreTableData | undefined {
    // Only the type narrows the rows here, and a score above them all gives no row instead of the
    // hardest one.
    const rows = PveCampaignByScoreTableDataUtils.getMap().filter(row => row.typeVec.includes(type))
    const found = firstAbove(rows, 'score', score)
    if (!found) LogUtils.error(`PveCampaignByScoreTableData配置错误：score:${score} type:${type}`)
    return found
  }

  static getCampaignScore(one: number, other: number): number {
    return Math.min(one, other)
  }

  /** Whether a row's further condition holds for the current match. */
  static extConditionByType(row: PveCampaignByScoreTableData): boolean {
    if (!row.paramIntVec.length) return true
    const match = game.match()
    const fightType = match?.getMatchData().fightType ?? 0
    const [wanted] = row.paramIntVec
    // A wanted value other than 1 or 2 fails even if netMod equals it, and so does a missing
    // battle.
    if (BY_CONNECTION.includes(fightType)) return [1, 2].includes(wanted) && wanted === game.battle()?.netMod
    // Under any other fight type, a row with parameters does not fit.
    return fightType === BY_BOSS && wanted === match?.getRewardBossData()?.scriptID
  }
}

function candidates(match: CurrentMatch): PveCampaignByScoreTableData[] {
  const { fightType, fightPattern, banpick } = match.getMatchData()
  // Any positive group counts as 1, so a match with group 3 fits rows with arrayGroup 1.
  const arrayGroup = match.getMatchData().arrayGroup > 0 ? 1 : 0
  const isQuicken = match.getBattleFightIsQuicken()
  const activity = match.getActivityID()
  const rows = PveCampaignByScoreTableDataUtils.getMap().filter(row => row.mode === fightPattern)
  const fitting = rows.filter(
    row =>
      row.typeVec.includes(fightType) &&
      row.banpick === banpick &&
      row.arrayGroup === arrayGroup &&
      row.isQuicken === isQuicken &&
      (!activity || !row.activityID || row.activityID === activity) &&
      PveCampaignByScoreTableDataUtils.extConditionByType(row),
  )
  if (fitting.length) return fitting
  LogUtils.info(
    `PveCampaignByScoreTableData 没找到符合条件的关卡 mode:${fightPattern} type:${fightType} banpick:${banpick} arrayGroup:${arrayGroup}`,
  )
  LogUtils.info('PveCampaignByScoreTableData 取默认配置')
  // The default rows keep the mode but ignore speed, activity and the further condition; the list
  // may be empty.
  return rows.filter(row => row.typeVec.includes(0) && !row.banpick && !row.arrayGroup)
}

function referenceScore(match: CurrentMatch, first: PveCampaignByScoreTableData | undefined): number {
  const scores = [match.getRoleAbstract(1).score, match.getRoleAbstract(2).score]
  if (first?.scoreType === HIGHER_SCORE) return Math.max(...scores)
  // An unknown scoreType is logged and then treated as the lower score: 1200 and 1500 give 1200.
  if (first && first.scoreType !== LOWER_SCORE)
    LogUtils.error('Error:PveCampaignByScoreTableData 没有配置大小杯 ', first.scoreType)
  return Math.min(...scores)
}
