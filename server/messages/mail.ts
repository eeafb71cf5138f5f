import { roleemail } from '@/modules/protocol/roleemail'
import type { Int64 } from '@/utils/Int64'
import { answering } from '../answering'
import { give } from '../bag'
import { annexOf, deleteMails, dropExpired, type Mail, mailsOf, recordOf, tellChanged } from '../mailbox'
import type { RoleData } from '../messages'
import type { Player } from '../player'
import { mapOf } from '../wire'

const DONE = { errorcode: 0 }
const REFUSED = { errorcode: 1 }

export function roleData({ role }: Player): RoleData {
  dropExpired(role)
  const records = mailsOf(role).map(recordOf)
  return { roleMail: { mails: mapOf(records.map(record => [record.mailUUID, record])) } }
}

export const messages = answering(roleemail, {
  __cs__p_role_readmail({ mailUUID }, player) {
    const mail = find(player, mailUUID)
    if (!mail) return REFUSED
    mail.isRead = true
    tellChanged(player, [mail])
    return DONE
  },
  __cs__p_role_deletereadmail({ mailUUID }, player) {
    const mail = find(player, mailUUID)
    if (!mail || !isFinished(mail)) return REFUSED
    deleteMails(player, [mail])
    return DONE
  },
  __cs__p_role_deleteallreadmail(_, player) {
    deleteMails(player, mailsOf(player.role).filter(isFinished))
    return DONE
  },
  __cs__p_role_receivemailannex({ mailUUID }, player) {
    const mail = find(player, mailUUID)
    return mail ? claim(player, [mail]) : REFUSED
  },
  __cs__p_role_receiveallmailannex: (_, player) => claim(player, mailsOf(player.role)),
})

const find = ({ role }: Player, id: Int64): Mail | undefined =>
  mailsOf(role).find(mail => mail.id === id.toNumber())

/** No mail is deleted with a gift still in it. */
const isFinished = (mail: Mail): boolean => mail.isRead && !annexOf(mail).length

function claim(player: Player, mails: readonly Mail[]) {
  const withGifts = mails.filter(mail => annexOf(mail).length)
  const rewards = withGifts.flatMap(annexOf)
  give(player, rewards)
  for (const mail of withGifts) mail.isRead = mail.isClaimed = true
  tellChanged(player, withGifts)
  return { ...DONE, rewards }
}
