import { filesOf } from '@/common/scene/filesOf'
import type { ISubloading, SubloadItem } from '@/common/subloading/ISubloading'
import { PanelSubloadingControl } from '@/common/subloading/PanelSubloadingControl'
import { UI_ViewGuideHint } from '@/guicode/viewuicode/game_guide'
import { single } from '@/utils/single'

/** The guide's views. They usually come while the story plays. */
export class GuideLoadResourceControl implements ISubloading {
  static readonly getInstance = single(() => new GuideLoadResourceControl())

  private readonly files = filesOf(UI_ViewGuideHint)
  private isLoaded = false
  private finished: (() => void) | undefined

  /** Whether they are there. If not, they are fetched, and the last who asked is told; one that failed may ask again. */
  start(finished: () => void): boolean {
    // Whoever asks when all files have come needs no telling.
    this.finished = undefined
    if (!this.isLoaded) PanelSubloadingControl.getInstance().start(this)
    this.finished = finished
    return this.isLoaded
  }

  getSubloadlist(): readonly SubloadItem[] {
    return this.files
  }

  onloadComplete(): void {
    this.isLoaded = true
    this.finished?.()
  }
}
