import { fromTables } from '@/staticdata/fromTables'
import { SociatyBoxTableData } from '@/staticdata/guild'
import { mapOfRows, rowBy, rowsOf } from './shapes'

/** An entry of the guild's box ladder: a row, 1 where a level begins, and its span of medals. */
const boxEntry = (m_tableData: SociatyBoxTableData, levelStart: 0 | 1, from: number, to: number) =>
  ({ m_tableData, levelStart, from, to }) as const
export type BoxEntry = ReturnType<typeof boxEntry>

const boxes = rowsOf(SociatyBoxTableData)
const ladder = fromTables(buildLadder)

/** The guild's boxes, which open with courage medals. */
export class SociatyBoxTableDataUtils {
  static readonly getSociatyBoxTableData = rowBy(
    SociatyBoxTableData,
    'id',
    'condGrade',
    'condGradeSub',
    'condMedal',
  )
  /** From grade to its rows. */
  static readonly getAllUnionBoxTableData = mapOfRows(SociatyBoxTableData, 'condGrade')

  static parseAll(): void {
    boxes()
  }

  /** The rows of each grade, the highest first in both. */
  static getAllUnionBoxTableDataByVec(): SociatyBoxTableData[][] {
    const { keys, values } = SociatyBoxTableDataUtils.getAllUnionBoxTableData()
    const byGrade = keys.map((grade, i) => ({ grade, rows: values[i].toReversed() }))
    return byGrade.sort((a, b) => b.grade - a.grade).map(({ rows }) => rows)
  }

  /** The ladder of boxes, the one for most medals first. */
  static getUnionBoxTableDataByVec(): readonly BoxEntry[] {
    return ladder()
  }
}

/** Each row spans the medals up to the next one; where a guild level begins, the new one takes half of them. */
function buildLadder(): BoxEntry[] {
  const rows = boxes()
  if (!rows.length) return []
  const entries = [boxEntry(rows[0], 1, 0, rows[0].condMedal)]
  rows.forEach((row, i) => {
    const next = rows[i + 1]
    if (!next) {
      entries.push(boxEntry(row, 0, rows[i - 1]?.condMedal ?? 0, row.condMedal))
    } else if (next.condLevel <= row.condLevel) {
      entries.push(boxEntry(row, 0, row.condMedal, next.condMedal))
    } else {
      const middle = row.condMedal + (next.condMedal - row.condMedal) / 2
      entries.push(boxEntry(row, 0, row.condMedal, middle), boxEntry(next, 1, middle, next.condMedal))
    }
  })
  return entries.reverse()
}
