import { answerList } from '../theme/guild'

import { ItemApplyToJoinUnion } from './ItemApplyToJoinUnion'

/** The guild's applications. */
export const ViewApplyToJoinUnion = answerList(['入会申请', 'Applications'], ItemApplyToJoinUnion, [
  '暂无申请',
  'No applications',
])
