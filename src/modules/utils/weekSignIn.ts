import { TotalSignInTableData } from '@/staticdata/funds'
import { rowBy, rowsBy, rowsOf } from './shapes'

const weekDays = rowsOf(TotalSignInTableData)

export class TotalSignInTableDataUtils {
  static readonly getThisWeeksSignInData = rowsBy(TotalSignInTableData, 'index')
  static readonly getThisWeeksSignInDataByIndexAndDay = rowBy(TotalSignInTableData, 'index', 'day')

  static InitializeTheTableData(): void {
    weekDays()
  }
}
