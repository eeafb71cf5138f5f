import { type Drop, ItemId } from '@/modules/item_datas/itemKinds'
import { role as messages } from '@/modules/protocol/role'
import { settings } from '../content/settings'
import { keptDaily, owesNothing } from './kept'
import { ladderToday } from './ladder'
import { type Role, tell } from './roles'

const today = keptDaily('daily wins', () => ({ doubled: 0 }), owesNothing)

/** Past the day's rewarded battles there is no gold left to double. */
export const dailyWinsOf = (role: Role) => ({
  IsCanJoin: ladderToday(role).battlesOfDay < settings.daily_battle_reward_times.value,
  WinTime: today(role).doubled,
})

export const tellDailyWins = (role: Role): void =>
  tell(role, messages.Role_Get_DailyWinData, dailyWinsOf(role))

/** Counts a won versus battle. The first few of a day pay their gold once more: that is given back, unpaid. */
export function dailyWinPrizeOf(role: Role, prize: readonly Drop[]): Drop[] {
  if (today(role).doubled >= settings.daily_win_time.value) return []
  today(role).doubled++
  tellDailyWins(role)
  return prize.filter(({ dropID }) => dropID === ItemId.gold)
}
