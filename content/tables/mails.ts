import { MailTableData } from '../../src/staticdata/player'
import { rows } from '../rows'

/** The server names one of these and sends only what fills its text. */
export const mails = rows(MailTableData, [
  { id: 1, title: 'mail_welcome_title', fromName: 'mail_from_keeper', msg: 'mail_welcome_msg' },
  { id: 2, title: 'mail_supplies_title', fromName: 'mail_from_merchant', msg: 'mail_supplies_msg' },
  { id: 3, title: 'mail_tips_title', fromName: 'mail_from_keeper', msg: 'mail_tips_msg' },
])
