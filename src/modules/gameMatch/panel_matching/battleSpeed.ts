import { word } from '@/globals/word'
import type { UI_ItemBattleSpeed } from '@/guicode/viewuicode/basic_component'
import { openMonthCards } from '@/modules/mall/mallWays'
import { MeControl } from '@/modules/me_data/MeControl'
import { FunctionId } from '@/modules/newopenfunction/FunctionId'
import { NewOpenFunctionControl } from '@/modules/newopenfunction/NewOpenFunctionControl'
import { explain } from '@/modules/panels/explain'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { role } from '@/modules/protocol/role'
import { game } from '@/modules/utils/game'

/**
 * The switch of faster versus battles, for whoever has its card or can buy it, where there are battles to speed up. Draw it
 * again at the role's "RESORCE_CHANGE".
 */
export function showBattleSpeed(item: UI_ItemBattleSpeed, hasUse = true): void {
  const { lifeTimeCard, battleSpeedup } = MeControl.getInstance().voRole
  const { m_checkbox_coop: box, m_btn_detail: detail } = item
  const isOffered =
    game.mayRecharge() &&
    NewOpenFunctionControl.getInstance().checkIsOpenBuildingOpenState(FunctionId.monthCard)
  item.c_is_has_battleSpeed.pageIf('shown', hasUse && (lifeTimeCard || isOffered))
  item.c_is_open_battleSpeed.pageIf('card owned', lifeTimeCard)
  box.selected = battleSpeedup === 1
  const speed = battleSpeedup ? 0 : 1
  box.setClick(item, () =>
    MeControl.getInstance().choose(role.Role_SetFightSpeed, { speed }, Attr.ROLE_ATTR_FIGHTSPEED, speed),
  )
  item.m_btn_buy.setClick(item, openMonthCards)
  detail.setClick(item, () => explain(detail, word('battle_speed_open_tip')))
}
