import { PanelControl } from '@/common/scene/PanelControl'
import { UI_ItemPageButton } from '@/guicode/viewuicode/basic_component'
import { UI_ItemEmail, UI_ViewEmail } from '@/guicode/viewuicode/game_setting'
import { HintControl } from '@/modules/hint/HintControl'
import { SendRoleEMail } from '@/modules/protocol/roleemail'
import { UIPageButton } from '@/uikit/uikit_extension_core/UIPageButton'
import { DateUtils } from '@/utils/DateUtils'
import { StringUtils } from '@/utils/StringUtils'
import { single } from '@/utils/single'
import { emailScenes } from '../scenes'
import { VoEmailControl } from '../vos/VoEmailControl'
import type { VoRoleSingleMailEmail } from '../vos/VoRoleSingleMailEmail'
import { EmailInfoControl } from './EmailInfoControl'

/** The last row, when there is more than one page. */
const PAGER = 'pager'
type Row = VoRoleSingleMailEmail | typeof PAGER

/** The mailbox. It shows the store and sends what the player asks for; it changes nothing itself. */
export class EmailControl extends PanelControl<UI_ViewEmail> {
  static readonly getInstance = single(() => new EmailControl(UI_ViewEmail, emailScenes.main))

  private readonly store = VoEmailControl.getInstance()

  override initOnceWhenOnShow(): void {
    const { m_list_email: list, m_btn_close, m_btn_one_key_get, m_btn_one_key_delete } = this.view
    m_btn_close.onClick(this, this.hideScene)
    m_btn_one_key_get.onClick(this, () => SendRoleEMail.__cs__p_role_receiveallmailannex({}))
    m_btn_one_key_delete.onClick(this, this.deleteRead)
    list.setVirtual()
    list.m_listItemProvider = (_, row: Row) => (row === PAGER ? UI_ItemPageButton.url : UI_ItemEmail.url)
    list.m_listItemRender = (_, view, row: Row) =>
      row === PAGER ? this.showPager(view) : this.showMail(view, row)
  }

  override updateOnShow(): void {
    this.store.on(VoEmailControl.MAIL_CHANGE, this, this.updata)
    this.turnTo(1)
  }

  override updateOnHide(): void {
    this.store.offAllCaller(this)
  }

  updata(): void {
    if (!this.isOnStage) return
    const { view, store } = this
    const mails = store.vecEmail
    view.c_is_email.selectedIndex = mails.length ? 1 : 0
    view.m_list_email.dataSource = store.m_totalPage > 1 ? [...mails, PAGER] : mails
    view.m_btn_one_key_get.grayed = !store.checkCanPullAttachment()
    view.m_btn_one_key_delete.grayed = !store.checkCanDelete()
  }

  /** The server would report success also when it has deleted nothing. */
  private deleteRead(): void {
    if (this.store.checkCanDelete()) SendRoleEMail.__cs__p_role_deleteallreadmail({})
    else HintControl.getInstance().hint('mail_nothing_to_delete')
  }

  private turnTo(page: number): void {
    this.store.m_curPage = page
    this.updata()
    this.view.m_list_email.scrollPane?.scrollToTop()
  }

  private showMail(row: UI_ItemEmail, mail: VoRoleSingleMailEmail): void {
    row.m_txt_title.text = mail.title
    row.m_txt_from.text = mail.fromName
    row.m_txt_date.text = DateUtils.formater(mail.createTime * 1000, DateUtils.DATE_FORMAT_6)
    row.m_txt_time.text = StringUtils.formatWordAnd('mail_expires_in_some_days', mail.m_overdue)
    row.c_annex.selectedIndex = mail.annex.length ? 1 : 0
    row.c_read.selectedIndex = mail.m_isRead ? 1 : 0
    // Rows are used again: the same function replaces the last mail's listener, a new closure would add one.
    row.onClick(this, this.openMail, [mail])
  }

  private openMail(mail: VoRoleSingleMailEmail): void {
    EmailInfoControl.getInstance().openEmailInfo(mail)
  }

  private showPager(row: UI_ItemPageButton): void {
    const pager = row.needComponentPlug(UIPageButton)
    // It would also tell of the pages that are set here.
    pager.changePageHandler = undefined
    pager.pageTotal = this.store.m_totalPage
    pager.pageCurrent = this.store.m_curPage
    pager.changePageHandler = (index: number) => this.turnTo(index + 1)
  }
}
