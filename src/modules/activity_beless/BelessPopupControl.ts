import { LayerControl } from '@/common/layers/LayerControl'
import { UI_ViewAwardInfo } from '@/guicode/viewuicode/basic_component'
import type { PTCL_S_Activity_SyncBenedictionData } from '@/modules/protocol/activity'
import { ActivityBenedictionRechargeTableDataUtils } from '@/modules/utils/matches'
import { DisplayUtils } from '@/utils/DisplayUtils'
import { single } from '@/utils/single'

/** Floats over whatever is open after a recharge: how many of the day's tokens are earned. */
export class BelessPopupControl {
  static readonly getInstance = single(() => new BelessPopupControl())

  private readonly view = UI_ViewAwardInfo.createInstance()

  play({ activityID, dayGetNum }: PTCL_S_Activity_SyncBenedictionData): void {
    const { view } = this
    const row = ActivityBenedictionRechargeTableDataUtils.getDataByActivityId(activityID)
    if (!row) return
    view.touchable = false
    view.m_progress_bar.max = row.dayMaxNum
    view.m_progress_bar.value = dayGetNum
    LayerControl.getInstance().addToHintLayer(view)
    DisplayUtils.centerGObjectByStage(view)
    view.t_popAni.play(() => view.removeFromParent())
  }
}
