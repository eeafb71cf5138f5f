import { role as messages } from '@/modules/protocol/role'
import { askFeatures } from './features'
import { isOnline, type Role, tell } from './roles'
import { merged } from './wire'

/** The role's counters, of which each feature has some: its `information`. */
export const informationOf = (role: Role) => merged(askFeatures('information', role))

/** The client takes them only all at once. */
export function tellInformation(role: Role): void {
  if (isOnline(role)) tell(role, messages.Role_SynInformationData, { information: informationOf(role) })
}
