import { role as roleMessages } from '@/modules/protocol/role'
import { GIFT_MAIL, giftCodes } from '../../content/giftCodes'
import { answering } from '../answering'
import { give } from '../bag'
import type { Feature } from '../features'
import { kept } from '../kept'
import { sendMail } from '../mailbox'
import type { Role } from '../roles'

const Code = { unknown: -2, had: 5 } as const

const redeemed = kept('giftCodes', (): string[] => [])

function redeem(role: Role, typed: string, byMail = false) {
  const code = typed.trim().toUpperCase()
  const prize = giftCodes.get(code)
  if (!prize) return { errorcode: Code.unknown }
  if (redeemed(role).includes(code)) return { errorcode: Code.had }
  redeemed(role).push(code)
  if (byMail) sendMail(role, { mailID: GIFT_MAIL, annex: prize })
  else give(role, prize)
  return { errorcode: 0, prize }
}

const messages = answering(roleMessages, {
  __cs__p_role_getcdkreward: ({ cdkstr }, { role }) => redeem(role, cdkstr),
  /** The player has left the host's feed: a real server counts that. */
  __cs__p_role_douyinzhiwanrepormessage() {},
  __cs__p_role_douyingiftreceive(context, { role }) {
    const { errorcode, prize } = redeem(role, context.giftId, context.useMail)
    return { errCode: errorcode, prize, context }
  },
})

export const feature: Feature = { messages }
