import { tweens } from '@/engine/Tweens'
import { PageGlobals } from '@/globals/PageGlobals'
import type { UI_ButtonHomeTab, UI_PanelButtons } from '@/guicode/viewuicode/game_home'
import { NewOpenFunctionControl } from '@/modules/newopenfunction/NewOpenFunctionControl'
import { HomeTab, tabFunctions } from '../homeTabs'

const SLIDE_MS = 160

export function isTabUnlocked(tab: number): boolean {
  const functionId = tabFunctions[tab]
  return !functionId || NewOpenFunctionControl.getInstance().checkIsOpenBuildingOpenState(functionId)
}

/** The look of home's bottom bar. */
export class TabBar {
  private readonly buttons: readonly UI_ButtonHomeTab[]

  constructor(
    private readonly view: UI_PanelButtons,
    tapped: (tab: number) => void,
  ) {
    const { m_btn_shop, m_btn_heros, m_btn_pvp, m_btn_activity, m_btn_team, m_btn_union } = view
    this.buttons = [m_btn_shop, m_btn_heros, m_btn_pvp, m_btn_activity, m_btn_team, m_btn_union]
    for (const [at, button] of this.buttons.entries()) button.onClick(this, () => tapped(at + 1))
    view.m_btn_null_activity.onClick(this, () => tapped(HomeTab.activities))
    view.m_btn_null_farm.onClick(this, () => tapped(HomeTab.patrol))
    view.m_btn_null_union.onClick(this, () => tapped(HomeTab.guild))
  }

  get chosen(): number {
    return this.view.c_control_main_btn.selectedIndex
  }

  /** The chosen tab takes the room that the others leave. */
  choose(tab: number): void {
    const { view, buttons } = this
    const isFirst = !this.chosen
    view.c_control_main_btn.selectedIndex = tab
    for (const [at, button] of buttons.entries()) {
      const { designWidth } = button
      const width = at + 1 === tab ? view.width - (buttons.length - 1) * designWidth : designWidth
      tweens.clearAll(button)
      if (isFirst) button.width = width
      else if (button.width !== width) tweens.to(button, { width }, SLIDE_MS, 'quadOut')
    }
  }

  button(tab: number): UI_ButtonHomeTab | undefined {
    return this.buttons[tab - 1]
  }

  showLocks(): void {
    const { view } = this
    view.m_btn_shop.c_ios.pageIf('recharge hidden on iOS', PageGlobals.getIOSShieldingRecharge())
    view.c_unopen_activity.pageIf('locked', !isTabUnlocked(HomeTab.activities))
    view.c_unopen_farm.pageIf('locked', !isTabUnlocked(HomeTab.patrol))
    view.c_union_open.pageIf('open', isTabUnlocked(HomeTab.guild))
  }
}
