import { zoneOfId } from '@/utils/zoneOfId'
import { beginWorldDay, catchUp } from '../../days'
import { hallOfFame, rankPage } from '../../ranks'
import { isOnline, type Role, worldOf } from '../../roles'
import { isOpen } from '../../zones'
import type { Answer, Call } from '../answers'

const SERVICE = '/gmsys/weblogic/webc/'
const UNKNOWN = { error: 1 }

/** Rank lists are open to all, so the role that asks needs no proof. */
const forRole =
  (answer: (role: Role, query: URLSearchParams) => unknown): Answer =>
  ({ query, accounts }: Call) => {
    const id = query.get('roleid') ?? ''
    const role = isOpen(zoneOfId(id)) ? accounts.world(zoneOfId(id)).find(id) : undefined
    if (role) beginWorldDay(worldOf(role))
    if (role && isOnline(role)) catchUp(role)
    return role ? answer(role, query) : UNKNOWN
  }

export const answers: Record<string, Answer> = {
  [`${SERVICE}ranklistgetranklist.php`]: forRole((role, query) => {
    const [rankType, page, activityID, value] = ['rankType', 'page', 'activityID', 'value'].map(
      name => Math.trunc(Number(query.get(name))) || 0,
    )
    return rankPage(role, { rankType, activityID, value }, page)
  }),
  [`${SERVICE}ranklistgethalloffame.php`]: forRole(role => ({ halls: hallOfFame(role) })),
}
