import { NetCommon } from '@/common/net/NetCommon'
import { PanelControl } from '@/common/scene/PanelControl'
import { GameSubloadingControl } from '@/common/subloading/GameSubloadingControl'
import { stage } from '@/engine/Stage'
import type { UI_ItemListScrollNumber } from '@/guicode/viewuicode/basic_component'
import { UI_ViewGameLogin } from '@/guicode/viewuicode/game_login'
import { hint } from '@/modules/hint/hint'
import { SubloadingConfig } from '@/modules/home/control/SubloadingConfig'
import { SubloadingHome } from '@/modules/home/control/SubloadingHome'
import { LoginControl } from '@/modules/login/LoginControl'
import { VOServeControl } from '@/modules/servechoose/vos/VOServeControl'
import { go } from '@/modules/utils/go'
import type { Label } from '@/uikit/Label'
import { UIListScrollNumber } from '@/uikit/uikit_extension_core/UIListScrollNumber'
import { VOListScrollNumber } from '@/uikit/uikit_extension_core/vos_core/VOListScrollNumber'
import { LogUtils } from '@/utils/LogUtils'
import { single } from '@/utils/single'
import { stateScenes } from '../scenes'

const DIGITS = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9]
/** Turns, milliseconds and last digit of the three drums. */
const ROLLS = [
  [6, 4000, 8],
  [5, 3000, 4],
  [4, 2000, 6],
] as const

/** The login of builds that are no release: by a name and a password, not through a host. */
export class StateGameLogin extends PanelControl<UI_ViewGameLogin> {
  static readonly getInstance = single(() => new StateGameLogin(UI_ViewGameLogin, stateScenes.developerLogin))

  override initOnceWhenOnShow(): void {
    const { view } = this
    for (const drum of this.drums) {
      const list = drum.m_list_scroll_number
      drum.createComponentPlug(UIListScrollNumber)
      list.setVirtualAndLoop()
      list.m_listItemRender = (_, row: Label, digit: number) => {
        row.title = digit
      }
      list.dataSource = DIGITS
    }
    view.m_txt_password.displayObject.secret = true
    view.m_button_login.onClick(this, this.button_login_clickHandler)
    view.m_btn_offline.onClick(this, this.enterWithoutServer)
    view.m_btn_close.onClick(this, () => go.login())
  }

  override updateOnShow(): void {
    const { view } = this
    const serve = VOServeControl.getInstance().getLastSelectServe()
    if (serve?.username) view.m_txt_name.text = serve.username
    if (serve?.password) view.m_txt_password.text = serve.password
    view.m_txt_platform.text = '1'
    stage.on('click', this, this.roll)
  }

  override updateOnHide(): void {
    stage.off('click', this, this.roll)
  }

  private get drums(): UI_ItemListScrollNumber[] {
    return [this.view.m_item_list1, this.view.m_item_list2, this.view.m_item_list3]
  }

  private roll(): void {
    for (const [i, drum] of this.drums.entries()) {
      const [turns, ms, digit] = ROLLS[i]
      drum.getComponentPlug(UIListScrollNumber).dataSource = new VOListScrollNumber().reset(turns, ms, digit)
    }
  }

  /** To look at home and its panels. Nobody has a role there, and no request is sent. */
  private enterWithoutServer(): void {
    NetCommon.noServer = true
    GameSubloadingControl.getInstance().start(new SubloadingConfig(SubloadingHome.show))
  }

  private button_login_clickHandler(): void {
    const { m_txt_name, m_txt_password, m_txt_platform } = this.view
    const [name, password] = [m_txt_name.text, m_txt_password.text]
    LogUtils.log('A developer logs in:', name)
    if (!name) {
      hint('stateGameLogin_input_name')
      return
    }
    const serves = VOServeControl.getInstance()
    const serve = serves.getLastSelectServe()
    LoginControl.getInstance().connectServer(name, password, Number.parseInt(m_txt_platform.text, 10) || 0)
    if (serve) serves.setLocalServerData(serve, name, password)
  }
}
