import type { EventPage } from '@/modules/activitys/kit/EventPage'
import { PartControl } from '@/modules/panels/PartControl'
import { takesMoney } from '@/modules/recharge/refusals'
import type { Component } from '@/uikit/Component'
import { ActivityWinterRechargeControl } from './ActivityWinterRechargeControl'
import { VoActivityWinterControl } from './vos/VoActivityWinterControl'
import type { VoActivityWinterData } from './vos/VoActivityWinterData'

/** A tab of the pass page. The page opens only once the pass is known. */
export abstract class PassPart<View extends Component> extends PartControl<View> {
  constructor(
    view: View,
    protected readonly page: EventPage<Component>,
    protected readonly turnTo: (tab: 'levels' | 'tasks') => void,
  ) {
    super(view)
  }

  protected get pass(): VoActivityWinterData {
    return VoActivityWinterControl.getInstance().recordOf(this.page.activityID)!
  }

  protected offerAdvancedPass(): void {
    if (takesMoney()) ActivityWinterRechargeControl.getInstance().showScene(this.page.activity)
  }
}
