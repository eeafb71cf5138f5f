import { answerList } from '../theme/guild'

import { ItemUnionMyBeInvited } from './ItemUnionMyBeInvited'

/** The player's invitations. */
export const ViewUnionMyBeInvited = answerList(['公会邀请', 'Invitations'], ItemUnionMyBeInvited, [
  '暂无邀请',
  'No invitations',
])
