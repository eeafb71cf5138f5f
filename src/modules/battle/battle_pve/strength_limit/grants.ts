import { game } from '@/modules/utils/game'
import { CSVStrengthLimitTableData } from '@/staticdata/skills'
import { fits } from '../../base/utils/fits'
import { isTower } from '../../base/vos/roleKinds'
import type { VORole } from '../../base/vos/VORole'

/** A strength limit as one side has it. */
export interface Grant {
  readonly sourceModule: number
  readonly tableData: CSVStrengthLimitTableData
  readonly homeaway: number
}

/** Nothing, and an error hint, for an id without a row. */
export function grantOf(sourceModule: number, id: number, homeaway: number): Grant | undefined {
  const tableData = CSVStrengthLimitTableData.getData(id)
  if (!tableData) game.hintError(`CSVStrengthLimitTableData:${id}`)
  return tableData && { sourceModule, tableData, homeaway }
}

/** Trainers have neither hero nor job, so those limits don't count for them. */
export function reaches({ tableData: row, homeaway }: Grant, role: VORole): boolean {
  if (!fits(row.roleTypeLimit, role.roleType) || !fits(homeaway, role.homeaway)) return false
  if (!isTower(role)) return true
  return fits(row.heroLimit, role.heroID) && fits(row.jobLimit, role.m_voItemHero.heroData.heroJob)
}
