import { PanelControl } from '@/common/scene/PanelControl'
import { UI_ViewOpenSpecialCards } from '@/guicode/viewuicode/game_items'
import { perRole } from '@/modules/gamestate/perRole'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { single } from '@/utils/single'
import { endsAwayFromHome } from './endsAwayFromHome'
import { heroesAmong } from './OpenBoxShowControl'
import { OpenChestInfoControl } from './panel_openChestInfo/OpenChestInfoControl'
import { RewardCells } from './RewardCells'
import { chestScenes } from './scenes'

/** The cards of ten co-op chests fall into place one by one; then all that the chests have brought shows. */
export class OpenSpecialCardsControl extends PanelControl<UI_ViewOpenSpecialCards> {
  static readonly getInstance = single(
    () => new OpenSpecialCardsControl(UI_ViewOpenSpecialCards, chestScenes.specialCards),
  )

  private readonly role = perRole(() => ({ boxID: 0, prize: [] as readonly Drop[] }))
  declare private cells: RewardCells

  showSpecialCards(boxID: number, prize: readonly Drop[]): void {
    Object.assign(this.role, { boxID, prize })
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    const { view } = this
    this.cells = new RewardCells(view.m_list_card)
    for (const way of [view.m_btn_confirm, view.m_btn_skip, view.m_mask]) way.onClick(this, this.showAll)
    endsAwayFromHome(this)
  }

  override updateOnShow(): void {
    const { view } = this
    view.c_state.page = 'turning'
    view.t_show.play()
    this.cells.show(heroesAmong(this.role.prize), () => (view.c_state.page = 'all turned'))
  }

  override updateOnHide(): void {
    this.cells.clear()
  }

  private showAll(): void {
    this.hideScene()
    OpenChestInfoControl.getInstance().showRewardInfo(this.role.prize, this.role.boxID)
  }
}
