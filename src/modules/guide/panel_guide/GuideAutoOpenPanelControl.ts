import { SoundControl } from '@/common/sound/SoundControl'
import { timer } from '@/engine/Timer'
import {
  UI_ViewAutoPanel0,
  UI_ViewAutoPanel1,
  UI_ViewAutoPanel2,
  UI_ViewAutoPanel3,
} from '@/guicode/viewuicode/game_guide'
import { CSVGuideAutoOpenTableData } from '@/staticdata/guide'
import type { Component } from '@/uikit/Component'
import { root } from '@/uikit/root'
import { single } from '@/utils/single'
import type { VOGuide } from '../vos/VOGuide'

/** By panel id, from 1. */
const PANELS = [UI_ViewAutoPanel0, UI_ViewAutoPanel1, UI_ViewAutoPanel2, UI_ViewAutoPanel3].map(view =>
  single((): Component => view.createInstance()),
)

/** The short illustrated panels. */
export class GuideAutoOpenPanelControl {
  static readonly getInstance = single(() => new GuideAutoOpenPanelControl())

  private shown: { readonly panel: Component; readonly movement: string; finished(): void } | undefined

  /** False if the step has no panel. */
  update({ guideTableData: { guidePanelId } }: VOGuide, finished: () => void): boolean {
    const row = CSVGuideAutoOpenTableData.getData(guidePanelId)
    const panel = row && PANELS[guidePanelId - 1]?.()
    const movement = row && panel?.getTransition(row.mov_name)
    if (!row || !panel || !movement) return false
    this.shown = { panel, movement: row.mov_name, finished }
    if (row.isCenter === 1) panel.setXY((root.width - panel.width) / 2, (root.height - panel.height) / 2)
    else panel.setXY(row.x_pos, row.y_pos)
    root.addChild(panel)
    movement.play(() => (row.isClickToClose ? panel.onClick(this, this.clicked) : this.removePanel()))
    if (row.sound.length <= 1) return true
    if (row.soundDelay > 0) timer.once(row.soundDelay, this, this.playSound, [row.sound])
    else this.playSound(row.sound)
    return true
  }

  removePanel(): void {
    const { shown } = this
    if (!shown) return
    this.shown = undefined
    timer.clearAll(this)
    shown.panel.getTransition(shown.movement)?.stop()
    shown.panel.offClick(this, this.clicked).removeFromParent()
    shown.finished()
  }

  private clicked(): void {
    this.shown?.finished()
  }

  private playSound(file: string): void {
    SoundControl.getInstance().playMusic(file)
  }
}
