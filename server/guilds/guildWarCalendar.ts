import { WarStep } from '@/modules/game_union/union_battle/warKinds'
import { SociatyWarTableData } from '@/staticdata/guild'
import { onDay } from '@/utils/localDay'
import { rowsOf } from '../tables'
import { mondayOf, now, startOf, weekOf } from '../time'

// A war has the number of the week in which it begins. The rows of its table take turns.

/** Of a time of the week, such as "1 12:00" on Monday. */
function timeIn(week: number, text: string): number {
  const [weekday, hour, minute] = text.split(/\D+/).map(Number)
  return onDay(startOf(mondayOf(week)) * 1000, weekday - 1, hour, minute) / 1000
}

export function warPlan(number: number) {
  const all = rowsOf(SociatyWarTableData)
  const row = all[number % all.length]
  const begin = timeIn(number, row.beginTime)
  const next = (text: string): number => timeIn(timeIn(number, text) > begin ? number : number + 1, text)
  return { row, begin, fight: next(row.fightTime), count: next(row.balanceTime), end: next(row.endTime) }
}

export const warNumber = (): number => weekOf() - Number(now() < warPlan(weekOf()).begin)

export function warStep(): number {
  const { fight, count, end } = warPlan(warNumber())
  return WarStep.gather + [fight, count, end].filter(time => time <= now()).length
}
