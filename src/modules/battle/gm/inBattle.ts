import { stage } from '@/engine/Stage'
import { UI_ViewGM } from '@/guicode/viewuicode/basic_component'
import { StateGameLaunch } from '@/modules/gamestate/state/StateGameLaunch'
import { Camp, NetMod } from '../base/kinds'
import { PveActionControl } from '../base/PveActionControl'
import { VOPveControl } from '../base/vos/VOPveControl'

/** Below the top bar. */
const TOP = 96

/** The developers' button, if the page asks for it. */
let view: UI_ViewGM | undefined

export function plugIn(): void {
  if (!StateGameLaunch.m_show_gm) return
  view = UI_ViewGM.createInstance()
  view.y = TOP
  view.m_btn_pass_pve.onClick(view, win)
}

/** Only a battle that this client decides can be won by it. */
export function enter(): void {
  if (view && VOPveControl.getInstance().netMod === NetMod.robot) stage.addChild(view.displayObject)
}

export function exit(): void {
  view?.displayObject.removeSelf()
}

function win(): void {
  exit()
  PveActionControl.getInstance().playerBloodChange(
    Camp.other,
    VOPveControl.getInstance().m_playerInfoOther.hp,
  )
}
