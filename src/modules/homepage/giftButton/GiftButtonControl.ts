import { PanelControl } from '@/common/scene/PanelControl'
import { type UI_ItemAreaButton, UI_ViewGiftButton } from '@/guicode/viewuicode/game_homepage'
import type { ButtonAreaTableData } from '@/staticdata/home'
import { single } from '@/utils/single'
import { AreaButtonsControl } from '../areabtn/AreaButtonsControl'
import { homeScenes } from '../scenes'
import { VoGiftButtonControl } from './vos/VoGiftButtonControl'

const PER_LINE = 5
const MOST_LINES = 6
const LINE_HEIGHT = 116

/** The gift panel: entrances for which the home page has no room. */
export class GiftButtonControl extends PanelControl<UI_ViewGiftButton> {
  static readonly getInstance = single(() => new GiftButtonControl(UI_ViewGiftButton, homeScenes.gifts))

  private isDrawn = false

  override initOnceWhenOnShow(): void {
    const areas = AreaButtonsControl.getIntance()
    this.view.m_list_btn.m_listItemRender = (_, item: UI_ItemAreaButton, { id }: ButtonAreaTableData) =>
      areas.renderButton(item.m_btn, areas.getVOButtonArea(id), () => this.hideScene())
    areas.on(AreaButtonsControl.SECOND_CHANGE, this, this.updateData)
  }

  override updateOnShow(): void {
    this.isDrawn = false
    this.updateData()
  }

  updateData(): void {
    if (!this.isOnStage) return
    const rows = VoGiftButtonControl.getInstance().getSecondBtnData()
    const { m_list_btn: list } = this.view
    const before: readonly ButtonAreaTableData[] = list.dataSource ?? []
    if (!rows.length) this.hideScene()
    // Rows stay as they are if they can: a finger may be on one.
    if (this.isDrawn && rows.length === before.length && rows.every((row, at) => row === before[at])) return
    this.isDrawn = true
    this.makeRoom(rows.length)
    list.dataSource = rows
  }

  /** The panel is made for two lines, and grows around its middle. */
  private makeRoom(entrances: number): void {
    const { view } = this
    const lines = Math.min(Math.max(Math.ceil(entrances / PER_LINE), 2), MOST_LINES)
    const height = view.designHeight + (lines - 2) * LINE_HEIGHT
    view.y -= (height - view.height) / 2
    view.height = height
  }
}
