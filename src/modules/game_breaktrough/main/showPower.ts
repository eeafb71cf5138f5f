import type { ViewControl } from '@/common/scene/ViewControl'
import type { UI_ItemRoguelikePower } from '@/guicode/viewuicode/basic_component'
import type { UI_ButtonRun } from '@/guicode/viewuicode/game_breaktrough'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { MeControl } from '@/modules/me_data/MeControl'
import type { Component } from '@/uikit/Component'
import { TimeUtils } from '@/utils/TimeUtils'
import { hasPower, powerItem, secondsToNextPower } from '../power'
import { BuyPowerControl } from './BuyPowerControl'

const openBuyPower = (): void => BuyPowerControl.getInstance().scene.showScene()

/** Below the limit it counts down to the next point, which the server then brings. */
export function showPower(host: ViewControl<Component>, view: UI_ItemRoguelikePower, limit: number): void {
  const power = MeControl.getInstance().voRole.roguelikePower
  view.m_loader_icon.url = powerItem().getIcon()
  view.m_txt_power.text = `${power}/${limit}`
  view.m_btn_add.grayed = !BuyPowerControl.getInstance().hasStock
  view.setClick(view, openBuyPower)
  host.countdown(view.m_txt_time, power < limit ? secondsToNextPower : undefined, {
    format: seconds => `+1  ${TimeUtils.formater(seconds, 'mm:ss')}`,
  })
}

/** On the button that starts a run. */
export function showRunCost(button: UI_ButtonRun, cost: Drop | undefined): void {
  button.icon = cost ? powerItem().getIcon() : ''
  button.m_txt_cost.text = cost ? `-${cost.dropNum}` : ''
}

/** Whoever has too little and has earned none is offered more, as long as the day has some. */
export const mayRun = (cost: Drop | undefined): boolean =>
  hasPower(cost, true, () => BuyPowerControl.getInstance().hasStock && openBuyPower())
