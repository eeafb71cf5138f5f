import { role as messages } from '@/modules/protocol/role'
import { answering } from '../answering'
import { dailyWinsOf, tellDailyWins } from '../dailyWin'
import type { Feature } from '../features'

export const feature: Feature = {
  messages: answering(messages, { __cs__p_role_get_dailywindata: (_, { role }) => dailyWinsOf(role) }),
  matchSettled: tellDailyWins,
}
