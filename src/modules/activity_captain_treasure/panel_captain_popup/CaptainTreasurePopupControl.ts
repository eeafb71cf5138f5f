import { LayerControl } from '@/common/layers/LayerControl'
import { filesOf } from '@/common/scene/filesOf'
import type { ISubloading } from '@/common/subloading/ISubloading'
import { PanelSubloadingControl } from '@/common/subloading/PanelSubloadingControl'
import { UI_ViewCaptainTreasurePopup } from '@/guicode/viewuicode/activity_captain_treasure'
import { VOActivityControl } from '@/modules/activitys/vos/VOActivityControl'
import { PopUpWindowControl } from '@/modules/game_ad_popupwindow/PopUpWindowControl'
import { root } from '@/uikit/root'
import { single } from '@/utils/single'
import { showProgress } from '../showProgress'
import { VOCaptainTreasureControl } from '../vos/VOCaptainTreasureControl'

/** In the middle stands what was just bought. */
const ABOVE_GOODS = 40

/** Floats over whatever is open, takes no taps, and leaves by itself. */
export class CaptainTreasurePopupControl implements ISubloading {
  static readonly getInstance = single(() => new CaptainTreasurePopupControl())

  readonly isUnasked = true
  private view: UI_ViewCaptainTreasurePopup | undefined
  private activityID = 0

  play(activityID: number): void {
    this.activityID = activityID
    PanelSubloadingControl.getInstance().start(this)
  }

  readonly getSubloadlist = single(() => filesOf(UI_ViewCaptainTreasurePopup))

  onloadComplete(): void {
    const record = VOCaptainTreasureControl.getInstance().recordOf(this.activityID)
    if (!record || !VOActivityControl.getInstance().getVOActivityInfo(this.activityID)?.m_bBegin) return
    this.view ??= UI_ViewCaptainTreasurePopup.createInstance()
    const { view } = this
    view.touchable = false
    view.m_list_progress.fill(record.getPrizeNeedMoney(), showProgress)
    view.setXY((root.width - view.width) / 2, ABOVE_GOODS)
    LayerControl.getInstance().addToHintLayer(view)
    PopUpWindowControl.getInstance().makeRoom(view.t_Popup.duration)
    view.t_Popup.play(() => view.removeFromParent())
  }
}
