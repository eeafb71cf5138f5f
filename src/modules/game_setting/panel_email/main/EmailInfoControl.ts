import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { UI_ViewEmailInfo } from '@/guicode/viewuicode/game_setting'
import { ask } from '@/modules/alert/ask'
import { showDrops } from '@/modules/panels/drops'
import { fitToText } from '@/modules/panels/fitToText'
import { SendRoleEMail } from '@/modules/protocol/roleemail'
import { Int64 } from '@/utils/Int64'
import { single } from '@/utils/single'
import { emailScenes } from '../scenes'
import { VoEmailControl } from '../vos/VoEmailControl'
import type { VoRoleSingleMailEmail } from '../vos/VoRoleSingleMailEmail'

/** One mail. The panel keeps only its id, and closes when the mail is claimed or gone. */
export class EmailInfoControl extends PanelControl<UI_ViewEmailInfo> {
  static readonly getInstance = single(() => new EmailInfoControl(UI_ViewEmailInfo, emailScenes.info))

  private readonly store = VoEmailControl.getInstance()
  private mailUUID = new Int64()

  openEmailInfo({ mailUUID, m_isRead }: VoRoleSingleMailEmail): void {
    this.mailUUID = mailUUID
    if (!m_isRead) SendRoleEMail.__cs__p_role_readmail({ mailUUID })
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    const { m_btn_get, m_btn_delete } = this.view
    m_btn_get.onClick(this, () => SendRoleEMail.__cs__p_role_receivemailannex({ mailUUID: this.mailUUID }))
    m_btn_delete.onClick(this, this.delete)
  }

  override updateOnShow(): void {
    this.watch(this.store, 'MAIL_CHANGE')
    this.hear(this.store, 'MAIL_CLAIMED', this.hideScene)
    this.view.m_item_text.scrollPane?.scrollToTop()
  }

  /** A code that is written nowhere else doesn't go with one tap. */
  private delete(): void {
    const { mailUUID } = this
    const send = (): void => SendRoleEMail.__cs__p_role_deletereadmail({ mailUUID })
    if (!this.store.getMail(mailUUID)?.isKeepsake) send()
    else ask(word('mail_ask_keepsake'), 'delete', send)
  }

  protected override draw(): void {
    const { view } = this
    const mail = this.store.getMail(this.mailUUID)
    if (!mail) return void this.hideScene()
    view.m_txt_title.text = mail.title
    view.m_txt_from.text = mail.fromName
    view.m_item_text.m_txt_content.text = mail.msg
    view.c_annex.pageIf('attachment', mail.annex.length)
    showDrops(view.m_list_annex, mail.annex)
    fitToText(view, view.m_item_text.m_txt_content, view.m_item_text)
  }
}
