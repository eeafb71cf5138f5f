import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { UI_ViewDestoryAccount } from '@/guicode/viewuicode/game_setting'
import { SendIOSDestoryAccount } from '@/modules/protocol/iosdestoryaccount'
import { go } from '@/modules/utils/go'
import { DisplayUtils } from '@/utils/DisplayUtils'
import { single } from '@/utils/single'
import { settingScenes } from '../../scenes'
import { VoDestoryAccountControl } from './vos/VoDestoryAccountControl'

export const DeletionPage = { waiting: 0, first: 1, confirmation: 2 } as const
const TEXTS = ['txt_cancle_destory_account_info', 'txt_destory_day_info', 'txt_whole_destory_info'] as const
/** Only whoever waits for the deletion sees how long. */
const TIME_HEIGHT = 94

/** Asks twice before it asks the server to delete the account; while that waits, it offers to take it back. */
export class DestoryAccountControl extends PanelControl<UI_ViewDestoryAccount> {
  static readonly getInstance = single(
    () => new DestoryAccountControl(UI_ViewDestoryAccount, settingScenes.deletion),
  )

  private readonly store = VoDestoryAccountControl.getInstance()
  private m_type: number = DeletionPage.waiting

  OpenViewByType(page: number = DeletionPage.first): void {
    this.m_type = page
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    const { view } = this
    view.m_btn_cancle.onClick(this, this.hideScene)
    view.m_btn_enter.onClick(this, () => {
      this.m_type = DeletionPage.confirmation
      this.redraw()
    })
    view.m_btn_enter1.onClick(this, () => SendIOSDestoryAccount.__cs__p_role_cancelaccount({}))
    view.m_btn_return.onClick(this, () => SendIOSDestoryAccount.__cs__p_role_removecancelaccount({}))
    view.m_btn_leave.onClick(this, () => this.store.leaveGame())
  }

  override updateOnShow(): void {
    this.hear(this.store, 'ACCOUNT_KEPT', this.hideScene)
    this.countdown(this.view.m_txt_time_num, 'CD_DESTORY_ACCOUNT')
  }

  protected override draw(): void {
    const { view } = this
    view.c_state.selectedIndex = this.m_type
    view.m_txt_info.text = word(TEXTS[this.m_type])
    view.height = view.designHeight - (this.m_type === DeletionPage.waiting ? 0 : TIME_HEIGHT)
    DisplayUtils.centerGObjectByStage(view)
  }

  override updateOnHide(): void {
    go.nextPopUp()
  }
}
