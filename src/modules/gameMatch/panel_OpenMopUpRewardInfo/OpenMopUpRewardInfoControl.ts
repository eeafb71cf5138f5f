import { PanelControl } from '@/common/scene/PanelControl'
import { UI_ViewOpenMopUpRewardInfo } from '@/guicode/viewuicode/game_match'
import { fillRewards } from '@/modules/battle/public_ui/end_parts/rewardTile'
import type { ItemBoneBase } from '@/modules/bone/ItemBoneBase'
import { congratulationsId } from '@/modules/gameItems/congratulations'
import type { VOItemBase } from '@/modules/item_datas/VOItemBase'
import { single } from '@/utils/single'
import { matchScenes } from '../scenes'

/** What a mop-up has paid. */
export class OpenMopUpRewardInfoControl extends PanelControl<UI_ViewOpenMopUpRewardInfo> {
  static readonly getInstance = single(
    () => new OpenMopUpRewardInfoControl(UI_ViewOpenMopUpRewardInfo, matchScenes.mopUpReward),
  )

  private m_vecVOItemBase: VOItemBase[] = []

  openCompensateReward(items: readonly VOItemBase[]): void {
    this.m_vecVOItemBase = [...items]
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    this.view.m_btn_ensure.onClick(this, this.hideScene)
  }

  override updateOnShow(): void {
    fillRewards(this.view.m_list_reward, this.m_vecVOItemBase)
    this.banner.update(congratulationsId())
  }

  override updateOnHide(): void {
    this.banner.recover()
  }

  private get banner(): ItemBoneBase {
    return this.view.m_sk_loader as ItemBoneBase
  }
}
