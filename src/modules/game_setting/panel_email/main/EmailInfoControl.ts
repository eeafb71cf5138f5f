import { PanelControl } from '@/common/scene/PanelControl'
import type { UI_ItemGridRender } from '@/guicode/viewuicode/game_items'
import { UI_ViewEmailInfo } from '@/guicode/viewuicode/game_setting'
import { ItemGoodsControl } from '@/modules/items/ItemGoodsControl'
import type { PTCL_T_Reward } from '@/modules/protocol/records'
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
    const { m_btn_close, m_btn_get, m_btn_delete, m_list_annex } = this.view
    m_btn_close.onClick(this, this.hideScene)
    m_btn_get.onClick(this, () => SendRoleEMail.__cs__p_role_receivemailannex({ mailUUID: this.mailUUID }))
    m_btn_delete.onClick(this, () => SendRoleEMail.__cs__p_role_deletereadmail({ mailUUID: this.mailUUID }))
    m_list_annex.m_listItemRender = (_, slot: UI_ItemGridRender, reward: PTCL_T_Reward) =>
      ItemGoodsControl.getInstance().createItemGoods(emailScenes.info.id, reward, slot, true)
  }

  override updateOnShow(): void {
    this.store.on(VoEmailControl.MAIL_CHANGE, this, this.updata)
    this.store.on(VoEmailControl.MAIL_CLAIMED, this, this.hideScene)
    this.updata()
    this.view.m_item_text.scrollPane?.scrollToTop()
  }

  override updateOnHide(): void {
    this.store.offAllCaller(this)
  }

  updata(): void {
    if (!this.isOnStage) return
    const { view } = this
    const mail = this.store.getMail(this.mailUUID)
    if (!mail) return void this.hideScene()
    view.m_txt_title.text = mail.title
    view.m_txt_from.text = mail.fromName
    view.m_item_text.m_txt_content.text = mail.msg
    view.c_annex.selectedIndex = mail.annex.length ? 1 : 0
    view.m_list_annex.dataSource = mail.annex
  }
}
