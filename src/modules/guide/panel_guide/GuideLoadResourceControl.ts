import { AssetControl } from '@/common/assets/AssetControl'
import { filesOf } from '@/common/scene/filesOf'
import type { ISubloading, SubloadItem } from '@/common/subloading/ISubloading'
import { PanelSubloadingControl } from '@/common/subloading/PanelSubloadingControl'
import { UI_ViewGuideHint } from '@/guicode/viewuicode/game_guide'
import { single } from '@/utils/single'

/** The guide's views. They usually come with the configuration, right after the login. */
export class GuideLoadResourceControl implements ISubloading {
  static readonly getInstance = single(() => new GuideLoadResourceControl())

  private readonly files = filesOf(UI_ViewGuideHint)
  private isLoaded = false
  private finished: (() => void) | undefined

  /** Whether they are there. If not, they are fetched, and the first who asked is told. */
  start(finished: () => void): boolean {
    this.isLoaded ||= this.files.every(({ assetName }) => AssetControl.getInstance().has(assetName))
    if (!this.isLoaded && !this.finished) {
      this.finished = finished
      PanelSubloadingControl.getInstance().start(this)
    }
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
