import { UI_ViewBlindBoxInner } from '@/guicode/viewuicode/activity_blind_box'
import { showGears } from '@/modules/activitys/kit/gearShelf'
import type { VOActivityInfo } from '@/modules/activitys/vos/VOActivityInfo'
import { single } from '@/utils/single'
import { BoxBoard } from './BoxBoard'
import { blindBoxScenes } from './scenes'

/** The boxes of the first series inside the hub, where their packs have their icon. Both take turns on this page. */
export class BlindBoxInnerControl extends BoxBoard<UI_ViewBlindBoxInner> {
  static readonly getInstance = single(
    () => new BlindBoxInnerControl(UI_ViewBlindBoxInner, blindBoxScenes.inner),
  )

  protected override get board(): VOActivityInfo {
    return this.boxes.getAllActivityByClientType()[0] ?? this.activity
  }

  override initOnceWhenOnShow(): void {
    super.initOnceWhenOnShow()
    this.view.m_btn_boxes.onClick(this, () => this.turnTo('boxes'))
  }

  override updateOnShow(): void {
    this.view.c_shown.page = 'boxes'
  }

  protected override draw(): void {
    super.draw()
    showGears(this.view.m_list_gear, this.gears())
  }

  protected override openShop(): void {
    this.turnTo('packs')
  }

  private turnTo(page: 'boxes' | 'packs'): void {
    this.view.c_shown.page = page
  }
}
