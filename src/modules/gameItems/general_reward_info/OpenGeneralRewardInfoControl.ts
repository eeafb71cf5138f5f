/*
 * Shows a list of gains in a scene of its own, given either as raw drops or as finished items; the
 * drops are turned into items first, so both take the same path.
 */
import { UI_ViewOpenGeneralRewardInfo } from '@/guicode/viewuicode/game_items'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { VODropItemControl } from '@/modules/item_datas/VODropItemControl'
import type { VOItemBase } from '@/modules/item_datas/VOItemBase'
import { single } from '@/utils/single'
import { GainsControl } from '../GainsControl'
import { chestScenes } from '../scenes'

/** A plain list of gains, after which nothing goes on. */
export class OpenGeneralRewardInfoControl extends GainsControl<UI_ViewOpenGeneralRewardInfo> {
  static readonly getInstance = single(
    () => new OpenGeneralRewardInfoControl(UI_ViewOpenGeneralRewardInfo, chestScenes.general),
  )

  /**
   * As a getter it asks for the view only when the list is used.
   */
  protected get list() {
    return this.view.m_list_reward
  }

  openGeneralRewardInfo(drops: readonly Drop[]): void {
    this.showGeneralRewardInfo(VODropItemControl.getInstance().getVecVoitemBaseByVecDropItem(drops))
  }

  showGeneralRewardInfo(items: readonly VOItemBase[]): void {
    // The items are set before the scene is shown, so that it does not open on those of an earlier
    // call.
    this.items = items
    this.scene.showScene()
  }
}
