import { Dispatcher } from '@/engine/Dispatcher'
import { perRole } from '@/modules/gamestate/perRole'
import type { Drop } from '@/modules/item_datas/itemKinds'
import type { PTCL_T_Role_MailBox } from '@/modules/protocol/login'
import type { PTCL_S_Role_SynMailData, PTCL_T_Role_MailData } from '@/modules/protocol/roleemail'
import { HashMap } from '@/utils/HashMap'
import type { Int64 } from '@/utils/Int64'
import { LogUtils } from '@/utils/LogUtils'
import { single } from '@/utils/single'
import { VoRoleSingleMailEmail } from './VoRoleSingleMailEmail'

const PER_PAGE = 20

/** The role's mailbox. It changes only when the server says so, which also tells that a mail was claimed. */
export class VoEmailControl extends Dispatcher<'MAIL_CHANGE' | 'MAIL_CLAIMED'> {
  static readonly getInstance = single(() => new VoEmailControl())

  private readonly role = perRole(() => ({ mails: new HashMap<Int64, VoRoleSingleMailEmail>(), page: 1 }))

  // --- what the server tells ---

  /** The whole mailbox. */
  set synchronousEmail({ mails }: PTCL_T_Role_MailBox) {
    this.role.mails.clear()
    this.put(mails.values)
    this.event('MAIL_CHANGE')
  }

  /** What has changed in it. */
  set syncEmailData({ changeMail, deleteMail }: PTCL_S_Role_SynMailData) {
    this.put(changeMail)
    for (const id of deleteMail) this.removeMailByID(id)
    this.event('MAIL_CHANGE')
  }

  private put(mails: readonly PTCL_T_Role_MailData[]): void {
    for (const mail of mails) this.role.mails.putObj(mail.mailUUID, new VoRoleSingleMailEmail(mail))
  }

  private removeMailByID(id: Int64): void {
    if (this.getMail(id)) this.role.mails.removeAt(id)
    else LogUtils.error(`Error：没找到 此邮件 ${id}`)
  }

  // --- what screens ask ---

  getMail(id: Int64): VoRoleSingleMailEmail | undefined {
    return this.role.mails.getObj(id)
  }

  checkHasUnread(): boolean {
    return this.role.mails.values.some(mail => !mail.m_isRead)
  }

  checkCanDelete(): boolean {
    return this.role.mails.values.some(
      ({ m_isRead, annex, isKeepsake }) => m_isRead && !annex.length && !isKeepsake,
    )
  }

  checkCanPullAttachment(): boolean {
    return this.annexes.length > 0
  }

  /** What all mails together still hold. */
  get annexes(): Drop[] {
    return this.role.mails.values.flatMap(mail => mail.annex)
  }

  get m_totalPage(): number {
    return Math.ceil(this.role.mails.size / PER_PAGE)
  }

  /** From 1. When its mails are gone, the last page takes its place. */
  get m_curPage(): number {
    return Math.max(1, Math.min(this.role.page, this.m_totalPage))
  }
  set m_curPage(page: number) {
    this.role.page = page
  }

  /** The mails of the current page: unread before read, each newest first. */
  get vecEmail(): VoRoleSingleMailEmail[] {
    const first = (this.m_curPage - 1) * PER_PAGE
    return this.role.mails.values
      .toSorted((a, b) => a.state - b.state || b.createTime - a.createTime)
      .slice(first, first + PER_PAGE)
  }
}
