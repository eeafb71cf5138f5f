import { type Drop, ItemId } from '@/modules/item_datas/itemKinds'
import { role as messages } from '@/modules/protocol/role'
import { settings } from '../content/settings'
import { keptDaily, owesNothing, type Role, tell } from './roles'

const today = keptDaily('daily wins', () => ({ doubled: 0 }), owesNothing)

export const dailyWinsOf = (role: Role) => ({ IsCanJoin: true, WinTime: today(role).doubled })

/** Counts a won versus battle. The first few of a day pay their gold once more: that is given back, unpaid. */
export function dailyWinPrizeOf(role: Role, prize: readonly Drop[]): Drop[] {
  if (today(role).doubled >= settings.daily_win_time.value) return []
  today(role).doubled++
  tell(role, messages.Role_Get_DailyWinData, dailyWinsOf(role))
  return prize.filter(({ dropID }) => dropID === ItemId.gold)
}
