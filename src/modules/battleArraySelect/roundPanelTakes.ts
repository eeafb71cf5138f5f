import { AlertControl } from '@/modules/alert/panel_normal_alert/AlertControl'
import { PvpEndBattleArrayGroupControl } from '@/modules/battle/public_ui/panel_pvp_end_battleArrayGroup/PvpEndBattleArrayGroupControl'
import type { PTCL_S_Role_FightBalance } from '@/modules/protocol/fight'
import { BattleArrayGroupSelectMainControl } from './panel_battleArray_select/BattleArrayGroupSelectMainControl'

/** True in a match of several rounds, whose own panel asks for the end screen when the player confirms it. */
export function roundPanelTakes(balance: PTCL_S_Role_FightBalance): boolean {
  const choice = BattleArrayGroupSelectMainControl.getInstance()
  if (choice.isOnStage) AlertControl.getInstance().hideUI()
  choice.hideScene()
  return PvpEndBattleArrayGroupControl.getInstance().showEnsureBtn(balance)
}
