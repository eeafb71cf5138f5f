import { SoundControl } from '@/common/sound/SoundControl'
import { stage } from '@/engine/Stage'
import { PageGlobals, tellPage } from '@/globals/PageGlobals'
import { single } from '@/utils/single'

/** The game is silent while nobody looks at it, and afterwards as loud as the player had it. */
export class PageVisibility {
  static readonly getInstance = single(() => new PageVisibility())

  private m_isBrowserVisible = true
  private m_isQQVisible = true

  watch(): void {
    stage.on('visibilitychange', this, this.onStage)
    tellPage({ updateQQVisible: this.updateQQVisible.bind(this) })
  }

  /** The host's own word on whether the game is seen. */
  updateQQVisible(isVisible: boolean): void {
    this.m_isQQVisible = isVisible
    this.update()
  }

  private onStage(): void {
    this.m_isBrowserVisible = stage.isVisible
    // The 4399 portal has a message of its own for this.
    if (!PageGlobals.is4399Game()) this.update()
  }

  private update(): void {
    const sound = SoundControl.getInstance()
    if (this.m_isBrowserVisible && this.m_isQQVisible) sound.wake()
    else sound.sleep()
  }
}
