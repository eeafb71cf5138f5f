import { PanelControl } from '@/common/scene/PanelControl'
import { secondsUntil } from '@/common/time/serverClock'
import { word } from '@/globals/word'
import { UI_ViewFarmSpeedUp } from '@/guicode/viewuicode/game_farm'
import { watchAd } from '@/modules/Advert/VideoAdControl'
import { VideoPlace } from '@/modules/Advert/VideoPlace'
import { PlatformSdkControl, ShareAction } from '@/modules/platform_sdk/PlatformSdkControl'
import { SendFarm } from '@/modules/protocol/farm'
import { ShareControl } from '@/modules/share/ShareControl'
import { setting } from '@/modules/utils/setting'
import { FarmCropTableData } from '@/staticdata/minigames'
import { HOUR_SECONDS } from '@/utils/localDay'
import { single } from '@/utils/single'
import { farmScenes } from '../scenes'
import { VOFarmControl, type VOFarmLandData } from '../vo/VOFarmControl'

const SHARE = 14

/** Shortens a crop's wait for a video, or ends it for a share. It closes when nothing grows any more. */
export class FarmSpeedUpControl extends PanelControl<UI_ViewFarmSpeedUp> {
  static readonly getInstance = single(() => new FarmSpeedUpControl(UI_ViewFarmSpeedUp, farmScenes.speedUp))

  private land!: VOFarmLandData
  private state: 'video' | 'share' = 'video'

  openFarmSpeedUpAD(land: VOFarmLandData, state: 'video' | 'share'): void {
    this.land = land
    this.state = state
    this.scene.showScene()
    this.report(ShareAction.offered)
  }

  override initOnceWhenOnShow(): void {
    this.view.m_btn_ad.onClick(this, () => {
      const { farmlandID } = this.land
      watchAd(VideoPlace.farmSpeedUp, () => SendFarm.__cs__p_role_farmfastbyad({ farmlandID }))
    })
    this.view.m_btn_share.onClick(this, this.share)
  }

  override updateOnShow(): void {
    this.watch(VOFarmControl.getInstance(), 'FARM_CHANGE')
  }

  override updateOnHide(): void {
    this.report(ShareAction.declined)
  }

  protected override draw(): void {
    const { view } = this
    const land = VOFarmControl.getInstance().landOf(this.land.farmlandID)
    // A share only ends a wait that is almost over, not that for the next prize.
    const isTooLate = this.state === 'share' && land?.prizeNum !== this.land.prizeNum
    if (!land?.nextPrizeAt || isTooLate) return void this.hideScene()
    const most = setting('farm_fast_ad_maxnum')
    view.c_state.page = this.state
    view.m_txt_title_1.text = word(
      'farm_speed_up_1',
      (FarmCropTableData.getData(this.land.itemID)?.fastTime ?? 0) / HOUR_SECONDS,
    )
    view.m_txt_title_2.text = word('farm_speed_up_2', most)
  }

  private share(): void {
    const { farmlandID, nextPrizeAt } = this.land
    ShareControl.getInstance().shareMessageByID(() => {
      this.hideScene()
      // It may have ripened while the player was away to share.
      if (secondsUntil(nextPrizeAt) > 0) SendFarm.__cs__p_role_farmfastprize({ farmlandID, isFree: true })
    }, SHARE)
  }

  private report(action: number): void {
    if (this.state === 'share') PlatformSdkControl.getInstance().reportShareBehavior(action, SHARE)
  }
}
