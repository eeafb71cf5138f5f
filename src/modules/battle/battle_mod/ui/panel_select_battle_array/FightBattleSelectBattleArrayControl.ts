import { PanelControl } from '@/common/scene/PanelControl'
import { UI_ViewGameBattleSelectBattleArray } from '@/guicode/viewuicode/game_pve'
import { VOGameMatchControl } from '@/modules/gameMatch/vos/VOGameMatchControl'
import { single } from '@/utils/single'
import { Camp } from '../../../base/kinds'
import { transport } from '../../../base/seams/transport'
import { hudScenes } from '../../../public_ui/panel_pve_play/scenes'
import { ServiceBattleControl } from '../../../service/ServiceBattleControl'

/** The plain choice of the next round's team. It serves until a screen of its own fills `outside.showArraySelect`. */
export class FightBattleSelectBattleArrayControl extends PanelControl<UI_ViewGameBattleSelectBattleArray> {
  static readonly getInstance = single(
    () => new FightBattleSelectBattleArrayControl(UI_ViewGameBattleSelectBattleArray, hudScenes.arrayChoice),
  )

  override initOnceWhenOnShow(): void {
    const { view } = this
    for (const [at, button] of [view.m_btn_1, view.m_btn_2, view.m_btn_3].entries())
      button.onClick(this, () => this.__btn_select_group__clickHandler(at))
    view.m_btn_giveup.onClick(this, () => transport.requestFight_give_up(0))
  }

  __btn_select_group__clickHandler(at: number): void {
    const arrayID = VOGameMatchControl.getInstance().getRoleAbstract(Camp.own).battleArray.keys[at]
    if (arrayID !== undefined) ServiceBattleControl.getInstance().requestBattle_SelectCurrentGroup(arrayID)
  }
}
