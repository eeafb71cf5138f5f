import { PageGlobals } from '@/globals/PageGlobals'
import type { TaskTableData } from '@/staticdata/home'

/** `type` of the tasks that want lines in the chat. */
const CHAT_TASK = 29

/** Some hosts have no chat. */
export const canBeDone = ({ type }: TaskTableData): boolean =>
  type !== CHAT_TASK || !PageGlobals.isShieldShareAndChat()
