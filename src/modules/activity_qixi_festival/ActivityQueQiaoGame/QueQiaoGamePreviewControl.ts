import { UI_ViewQiXiAwardPreView } from '@/guicode/viewuicode/activity_qixi_festival'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { itemsOf, showDrops } from '@/modules/panels/drops'
import { single } from '@/utils/single'
import { qixiScenes } from '../scenes'

const SHOWN = 3

/** The best that a wish may bring. */
export class QueQiaoGamePreviewControl extends EventPage<UI_ViewQiXiAwardPreView> {
  static readonly getInstance = single(
    () => new QueQiaoGamePreviewControl(UI_ViewQiXiAwardPreView, qixiScenes.preview),
  )

  override initOnceWhenOnShow(): void {
    this.view.m_btn_confirm.onClick(this, this.hideScene)
  }

  protected override draw(): void {
    showDrops(this.view.m_list_reward, itemsOf(this.activity.m_activityTableData.param2).slice(0, SHOWN))
  }
}
