import { PanelControl } from '@/common/scene/PanelControl'
import { UI_ViewImpactGoldPig } from '@/guicode/viewuicode/activity_impact_pig'
import { eventNews } from '@/modules/activitys/events'
import { single } from '@/utils/single'
import { goldPigScenes } from './scenes'
import { showPig } from './showPig'
import { VoImpactGoldPigControl } from './vos/VoImpactGoldPigControl'

/** The pig over the end of a battle. It closes when it is broken, and the rewards tell what it held. */
export class ImpactGoldPigControl extends PanelControl<UI_ViewImpactGoldPig> {
  static readonly getInstance = single(
    () => new ImpactGoldPigControl(UI_ViewImpactGoldPig, goldPigScenes.popUp),
  )

  private readonly store = VoImpactGoldPigControl.getInstance()
  private activityID = 0
  private group = 0
  declare private closed: (isDone: boolean) => void

  /** `closed` hears whether the pig is gone. */
  openScene(activityID: number, closed: (isDone: boolean) => void): void {
    this.activityID = activityID
    this.group = this.store.pigOf(activityID)?.rechargeGroup ?? 0
    this.closed = closed
    this.scene.showScene()
  }

  private get pig() {
    const pig = this.store.pigOf(this.activityID)
    const runs = this.store.refreshActivityGoldPigShowOrHide() === this.activityID
    return runs && pig?.rechargeGroup === this.group ? pig : undefined
  }

  override updateOnShow(): void {
    this.watch(eventNews, 'EVENT_NEWS')
  }

  override updateOnHide(): void {
    this.closed(!this.pig)
  }

  protected override draw(): void {
    const { pig } = this
    if (pig) showPig(this, this.view.m_item_pig, pig)
    else this.hideScene()
  }
}
