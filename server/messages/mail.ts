import { roleemail } from '@/modules/protocol/roleemail'
import type { Int64 } from '@/utils/Int64'
import { answering, DONE, REFUSED } from '../answering'
import { give } from '../bag'
import { summed } from '../drops'
import type { Feature, RoleData } from '../features'
import {
  annexOf,
  deleteMails,
  isKeepsake,
  type Mail,
  mailsOf,
  recordOf,
  renewMails,
  tellChanged,
} from '../mailbox'
import type { Role } from '../roles'
import { mapOf } from '../wire'

function roleData(role: Role): RoleData {
  renewMails(role)
  const records = mailsOf(role).map(recordOf)
  return { roleMail: { mails: mapOf(records.map(record => [record.mailUUID, record])) } }
}

const messages = answering(roleemail, {
  __cs__p_role_readmail({ mailUUID }, { role }) {
    const mail = find(role, mailUUID)
    if (!mail) return REFUSED
    mail.isRead = true
    tellChanged(role, [mail])
    return DONE
  },
  __cs__p_role_deletereadmail({ mailUUID }, { role }) {
    const mail = find(role, mailUUID)
    if (!mail || !isFinished(mail)) return REFUSED
    deleteMails(role, [mail])
    return DONE
  },
  __cs__p_role_deleteallreadmail(_, { role }) {
    deleteMails(
      role,
      mailsOf(role).filter(mail => isFinished(mail) && !isKeepsake(mail)),
    )
    return DONE
  },
  __cs__p_role_receivemailannex({ mailUUID }, { role }) {
    const mail = find(role, mailUUID)
    return mail ? claim(role, [mail]) : REFUSED
  },
  __cs__p_role_receiveallmailannex: (_, { role }) => claim(role, mailsOf(role)),
})

export const feature: Feature = { messages, roleData }

const find = (role: Role, id: Int64): Mail | undefined =>
  mailsOf(role).find(mail => mail.id === id.toNumber())

/** No mail is deleted with a gift still in it. */
const isFinished = (mail: Mail): boolean => mail.isRead && !annexOf(mail).length

function claim(role: Role, mails: readonly Mail[]) {
  const withGifts = mails.filter(mail => annexOf(mail).length)
  const rewards = summed(withGifts.flatMap(annexOf))
  for (const mail of withGifts) mail.isRead = mail.isClaimed = true
  give(role, rewards)
  tellChanged(role, withGifts)
  return { ...DONE, rewards }
}
