import { PanelControl } from '@/common/scene/PanelControl'
import { showRedPoint } from '@/common/scene/showRedPoint'
import { stage } from '@/engine/Stage'
import { word } from '@/globals/word'
import { UI_ViewSettingMain } from '@/guicode/viewuicode/game_setting'
import { HomePageControl } from '@/modules/homepage/panel_homepage/HomePageControl'
import { PlatformSdkControl } from '@/modules/platform_sdk/PlatformSdkControl'
import { VORedPointClientControl } from '@/modules/redpoint/VORedPointClientControl'
import { hostButton } from '@/utils/hostButton'
import { single } from '@/utils/single'
import { VoEveryDaySignInControl } from '../panel_everydaysignin/vo/VoEveryDaySignInControl'
import { settingScenes } from '../scenes'
import { isOnWeChat, type MenuEntry, menu } from './menu'

/** As the view is drawn. */
const GRID = { columns: 3, rows: 4, rowHeight: 150, height: 744 }

const host = PlatformSdkControl.getInstance

/** The menu behind the top bar's button. */
export class SettingMainControl extends PanelControl<UI_ViewSettingMain> {
  static readonly getInstance = single(() => new SettingMainControl(UI_ViewSettingMain, settingScenes.menu))

  override updateOnShow(): void {
    this.watch(VORedPointClientControl.getInstance(), 'SETTING_NEWS')
    this.watch(VoEveryDaySignInControl.getInstance(), 'SIGN_IN_CHANGE')
    if (!isOnWeChat()) return
    host().destroyGameClubButton()
    host().setGameClubButton({ btnArea: 0, btnSun: 0, btnRatio: 0, stageArea: stage.width * stage.height })
  }

  /** Only now the button stands where it stays. */
  override updateOnAnimationComplete(): void {
    const service = this.view.m_list_menu.getChild('btn_tt_service')
    if (!service) return
    host().setTTContactButton(hostButton(service))
    host().showTTContactButton()
  }

  protected override draw(): void {
    const { view } = this
    const entries = Object.entries<MenuEntry>(menu).filter(([, { wanted }]) => !wanted || wanted())
    const height = GRID.height + (Math.ceil(entries.length / GRID.columns) - GRID.rows) * GRID.rowHeight
    view.y -= (height - view.height) / 2
    view.height = height
    view.m_list_menu.fill(entries, (button, [name, { open, redPoint, stays }]) => {
      button.name = `btn_${name}`
      button.title = word(`setting_menu_${name as keyof typeof menu}`)
      button.icon = `ui/icon/menu/${name}.png`
      showRedPoint(button, redPoint?.())
      button.setClick(button, () => {
        if (!stays) this.hideScene()
        open()
      })
    })
  }

  override updateOnHide(): void {
    host().destroyGameClubButton()
    host().hideTTContactButton()
    host().destroyTTContactButton()
    HomePageControl.getInstance().updateData()
  }
}
