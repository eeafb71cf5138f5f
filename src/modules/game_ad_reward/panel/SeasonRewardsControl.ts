import { PanelControl } from '@/common/scene/PanelControl'
import { type Done, tell } from '@/engine/Callback'
import { UI_ViewSeasonRewards } from '@/guicode/viewuicode/game_ad_reward'
import { watchAd } from '@/modules/Advert/VideoAdControl'
import { VideoPlace } from '@/modules/Advert/VideoPlace'
import { showItem } from '@/modules/panels/drops'
import { SendRole } from '@/modules/protocol/role'
import { single } from '@/utils/single'
import type { SeasonPrize } from '../openSeasonRewards'
import { adRewardScenes } from '../scenes'

/** Offers a season's prize plainly, or with its extra prize for a video. */
export class SeasonRewardsControl extends PanelControl<UI_ViewSeasonRewards> {
  static readonly getInstance = single(
    () => new SeasonRewardsControl(UI_ViewSeasonRewards, adRewardScenes.season),
  )

  private m_item!: SeasonPrize
  private m_handler: Done | undefined

  showScene(prize: SeasonPrize, claim: Done): void {
    this.m_item = prize
    this.m_handler = claim
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    const { view } = this
    view.m_button_get.onClick(this, this.claim)
    for (const button of [view.m_button_double, view.m_button_else]) button.onClick(this, this.claimForVideo)
  }

  protected override draw(): void {
    this.view.c_first_get.pageIf('base prize taken', this.isOnlyExtraLeft)
    showItem(this.view.m_item_reawrd, this.m_item.prize[0])
  }

  private get isOnlyExtraLeft(): boolean {
    return this.m_item.isPrize && !this.m_item.isExtra
  }

  private claim(): void {
    this.hideScene()
    tell('season prize', this.m_handler)
  }

  private claimForVideo(): void {
    const { seasonID, prizeID } = this.m_item
    const request = { prizeID, isExtra: true, isPrize: !this.isOnlyExtraLeft }
    watchAd(VideoPlace.seasonPrize, () => {
      this.hideScene()
      if (seasonID) SendRole.__cs__p_role_seasonreceivescoreprize(request)
      else SendRole.__cs__p_role_seasonreceiveforeverscoreprize(request)
    })
  }
}
