import { annexOf, mailsOf } from '../../server/mailbox'
import type { Role } from '../../server/roles'

/** How many of an item wait in a role's mails. */
export const inMails = (role: Role, id: number): number =>
  mailsOf(role)
    .flatMap(annexOf)
    .reduce((sum, { dropID, dropNum }) => sum + (dropID === id ? dropNum : 0), 0)
