import { PageGlobals } from '@/globals/PageGlobals'
import type { TaskTableData } from '@/staticdata/home'
import { TaskType } from './taskKinds'

/** Some hosts have no chat. */
export const canBeDone = ({ type }: TaskTableData): boolean =>
  type !== TaskType.chat || !PageGlobals.isShieldShareAndChat()
