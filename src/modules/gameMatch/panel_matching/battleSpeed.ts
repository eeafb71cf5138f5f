import { Point } from '@/engine/Point'
import { word } from '@/globals/word'
import { type UI_ItemBattleSpeed, UI_ItemBattleSpeedTip } from '@/guicode/viewuicode/basic_component'
import { openMonthCards } from '@/modules/mall/mallWays'
import { MeControl } from '@/modules/me_data/MeControl'
import { SendRole } from '@/modules/protocol/role'
import { root } from '@/uikit/root'
import type { UIObject } from '@/uikit/UIObject'
import { single } from '@/utils/single'

const tip = single(() => UI_ItemBattleSpeedTip.createInstance())

/** The switch of faster versus battles. Draw it again at the role's "RESORCE_CHANGE". */
export function showBattleSpeed(item: UI_ItemBattleSpeed): void {
  const { lifeTimeCard, battleSpeedup } = MeControl.getInstance().voRole
  const { m_checkbox_coop: box, m_btn_detail: detail } = item
  item.c_is_open_battleSpeed.pageIf('card owned', lifeTimeCard)
  box.selected = battleSpeedup === 1
  box.setClick(item, () => SendRole.__cs__p_role_setfightspeed({ speed: battleSpeedup ? 0 : 1 }))
  item.m_btn_buy.setClick(item, openMonthCards)
  detail.setClick(item, () => explain(detail, word('battle_speed_open_tip')))
}

/** A bubble above a button. */
export function explain(button: UIObject, text: string): void {
  const bubble = tip()
  const { x, y } = root.displayObject.globalToLocal(button.displayObject.localToGlobal(new Point()))
  bubble.m_txt_info.text = text
  root.showPopup(bubble, Math.max(0, x - bubble.width / 2), y - bubble.height - 20)
}
