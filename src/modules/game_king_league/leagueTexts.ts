import { word } from '@/globals/word'
import { KingsLeagueSeasonLevelTableData, type KingsLeagueTableData } from '@/staticdata/leagues'
import { TimeUtils } from '@/utils/TimeUtils'

const NUMERALS = ['', 'I', 'II', 'III', 'IV', 'V']

/** A level without a row is shown as the first. */
export const levelRow = (level: number): KingsLeagueSeasonLevelTableData =>
  KingsLeagueSeasonLevelTableData.getData(level) ?? KingsLeagueSeasonLevelTableData.getData(1)!

export function danName(level: number): string {
  const { danNameStr, danNameNum } = levelRow(level)
  return `${word(danNameStr)} ${NUMERALS[danNameNum]}`.trim()
}

export const datesOf = ({ beginTime, endTime }: KingsLeagueTableData): string =>
  word('kings_league_txt_league_time', TimeUtils.formater14(beginTime), TimeUtils.formater14(endTime))

export const hoursOf = ({ beginHour, endHour }: KingsLeagueTableData): string =>
  word('kings_league_txt_battle_time', `${beginHour}:00`, `${endHour}:00`)
