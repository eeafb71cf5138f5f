import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { type UI_ItemEmail, UI_ViewEmail } from '@/guicode/viewuicode/game_setting'
import { hint } from '@/modules/hint/hint'
import { fitToList } from '@/modules/panels/fitToList'
import { fillPage } from '@/modules/panels/pages'
import { SendRoleEMail } from '@/modules/protocol/roleemail'
import { DateUtils } from '@/utils/DateUtils'
import { single } from '@/utils/single'
import { ZeroTimeRefreshControl } from '@/utils/ZeroTimeRefreshControl'
import { emailScenes } from '../scenes'
import { VoEmailControl } from '../vos/VoEmailControl'
import type { VoRoleSingleMailEmail } from '../vos/VoRoleSingleMailEmail'
import { EmailInfoControl } from './EmailInfoControl'

/** The mailbox. It shows the store and sends what the player asks for; it changes nothing itself. */
export class EmailControl extends PanelControl<UI_ViewEmail> {
  static readonly getInstance = single(() => new EmailControl(UI_ViewEmail, emailScenes.main))

  private readonly store = VoEmailControl.getInstance()

  override initOnceWhenOnShow(): void {
    this.view.m_btn_one_key_get.onClick(this, () => SendRoleEMail.__cs__p_role_receiveallmailannex({}))
    this.view.m_btn_one_key_delete.onClick(this, this.deleteRead)
  }

  override updateOnShow(): void {
    this.watch(this.store, 'MAIL_CHANGE')
    this.watch(ZeroTimeRefreshControl.getInstance(), 'ZERO_TIME_REFRESH')
    this.store.m_curPage = 1
  }

  protected override draw(): void {
    const { view, store } = this
    const paging = { page: store.m_curPage, pages: store.m_totalPage, turnTo: this.turnTo }
    fillPage(view.m_list_email, store.vecEmail, paging, showMail)
    view.c_is_email.pageIf('mails', store.m_totalPage)
    view.m_btn_one_key_get.grayed = !store.checkCanPullAttachment()
    view.m_btn_one_key_delete.grayed = !store.checkCanDelete()
    fitToList(view, view.m_list_email)
  }

  private readonly turnTo = (page: number): void => {
    this.store.m_curPage = page
    this.redraw()
  }

  /** The server would report success also when it has deleted nothing. */
  private deleteRead(): void {
    if (this.store.checkCanDelete()) SendRoleEMail.__cs__p_role_deleteallreadmail({})
    else hint('mail_nothing_to_delete')
  }
}

function showMail(row: UI_ItemEmail, mail: VoRoleSingleMailEmail): void {
  row.m_txt_title.text = mail.title
  row.m_txt_from.text = mail.fromName
  row.m_txt_date.text = DateUtils.formater(mail.createTime * 1000, DateUtils.DATE_FORMAT_6)
  row.m_txt_time.text = word('mail_expires_in_some_days', mail.m_overdue)
  row.c_annex.pageIf('attachment', mail.annex.length)
  row.c_read.pageIf('read', mail.m_isRead)
  row.setClick(row, () => EmailInfoControl.getInstance().openEmailInfo(mail))
}
