import { role as roleMessages } from '@/modules/protocol/role'
import { answering } from '../answering'
import { dailyWinsOf, tellDailyWins } from '../dailyWin'
import type { Feature } from '../features'

const messages = answering(roleMessages, {
  __cs__p_role_get_dailywindata: (_, { role }) => dailyWinsOf(role),
})

export const feature: Feature = {
  messages,
  matchSettled: tellDailyWins,
}
