import { ServerTimeControl } from '@/common/time/ServerTimeControl'
import { escapeMarkup } from '@/engine/escapeMarkup'
import { word } from '@/globals/word'
import type { PTCL_T_Reward } from '@/modules/protocol/records'
import { MailParam, MailState, type PTCL_T_Role_MailData } from '@/modules/protocol/roleemail'
import { setting } from '@/modules/utils/setting'
import { MailTableData } from '@/staticdata/player'
import type { Int64 } from '@/utils/Int64'

/** One mail as the player reads it. It never changes: a changed mail is a new one. */
export class VoRoleSingleMailEmail {
  readonly mailUUID: Int64
  /** UTC seconds. */
  readonly createTime: number
  /** One of `MailState`. */
  readonly state: number
  /** What waits in it to be claimed. */
  readonly annex: readonly PTCL_T_Reward[]
  readonly title: string
  readonly fromName: string
  /** With markup. */
  readonly msg: string
  readonly isKeepsake: boolean

  constructor(mail: PTCL_T_Role_MailData) {
    const texts = mail.mailID > 0 ? fromTemplate(mail) : mail
    this.mailUUID = mail.mailUUID
    this.createTime = mail.createTime
    this.state = mail.state
    this.annex = mail.annex.annex
    this.title = texts.title
    this.fromName = texts.fromName
    this.msg = texts.msg
    this.isKeepsake = !!MailTableData.getData(mail.mailID)?.isKeepsake
  }

  /** The days that a mail is kept. */
  static get maxDays(): number {
    return Math.trunc(setting('role_mail_max_day'))
  }

  get m_isRead(): boolean {
    return this.state === MailState.read
  }

  /** The days that are left to it. An old one is still there until its player logs in again. */
  get m_overdue(): number {
    const age = ServerTimeControl.getInstance().getPassDaysByZero(this.createTime)
    return Math.max(0, VoRoleSingleMailEmail.maxDays - age)
  }
}

/** The texts among its parameters may be other players' own, so they mark nothing. */
function fromTemplate({ mailID, param }: PTCL_T_Role_MailData) {
  const row = MailTableData.getData(mailID)
  const values = param.map(({ type, paramInt, paramString }) => {
    if (type === MailParam.number) return paramInt
    return type === MailParam.words ? listed(paramString) : escapeMarkup(paramString)
  })
  return {
    title: word(row?.title, ...values),
    fromName: word(row?.fromName),
    msg: word(row?.msg, ...values),
  }
}

const listed = (keys: string): string =>
  keys
    .split(',')
    .map(key => word(key))
    .join(word('list_comma'))
