import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { UI_ViewFarmRewardGet } from '@/guicode/viewuicode/game_farm'
import { VideoAdControl, watchAd } from '@/modules/Advert/VideoAdControl'
import { VideoPlace } from '@/modules/Advert/VideoPlace'
import { showItem } from '@/modules/panels/drops'
import { ItemTableData } from '@/staticdata/items'
import { single } from '@/utils/single'
import { farmScenes } from '../scenes'
import { VOFarmControl } from '../vo/VOFarmControl'

/** A harvest that a video doubles. */
export class FarmPlantingRewardGetControl extends PanelControl<UI_ViewFarmRewardGet> {
  static readonly getInstance = single(
    () => new FarmPlantingRewardGetControl(UI_ViewFarmRewardGet, farmScenes.harvest),
  )

  private readonly store = VOFarmControl.getInstance()
  private landID = 0

  openFarmGetReward(landID: number): void {
    this.landID = landID
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    this.view.m_btn_get.onClick(this, () => this.harvest(false))
    this.view.m_btn_ad.onClick(this, () => watchAd(VideoPlace.harvest, () => this.harvest(true)))
  }

  override updateOnShow(): void {
    this.watch(this.store, 'FARM_CHANGE')
    this.watch(VideoAdControl.getInstance(), 'VIDEO_CHANGE')
  }

  protected override draw(): void {
    const prize = this.store.landOf(this.landID)?.prize[0]
    if (!prize) return
    const name = word(ItemTableData.getData(prize.dropID)?.name_word ?? '')
    this.view.m_btn_ad.visible = VideoAdControl.getInstance().isOffered
    showItem(this.view.m_item_reward, prize)
    this.view.m_txt_name.text = word('farm_get_reward_name', name, prize.dropNum)
  }

  private harvest(isExtra: boolean): void {
    const land = this.store.landOf(this.landID)
    if (land) this.store.harvest(land, isExtra)
  }
}
