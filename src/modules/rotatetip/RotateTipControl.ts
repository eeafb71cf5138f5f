import { browser } from '@/engine/browser'
import { stage } from '@/engine/Stage'
import { timer } from '@/engine/Timer'
import { GameConfig } from '@/globals/GameConfig'
import { word } from '@/globals/word'
import { UI_ViewRotateTip } from '@/guicode/viewuicode/basic_component'
import { single } from '@/utils/single'

const CHECK_MS = 100

/** Covers the stage with a notice for as long as the device is held the wrong way. */
export class RotateTipControl {
  static readonly getInstance = single(() => new RotateTipControl())

  private m_viewRender: UI_ViewRotateTip | undefined
  /** The page's width when it was last seen upright. */
  private uprightWidth = 0

  /** Watches how the device is held, where the page wants that. */
  addRotateListener(): void {
    if (!GameConfig.isShowRotateTip) return
    timer.clearAll(this)
    timer.loop(CHECK_MS, this, this.check)
  }

  show(): void {
    this.m_viewRender ??= UI_ViewRotateTip.createInstance()
    const { displayObject, m_txt_notice } = this.m_viewRender
    m_txt_notice.text = word('UI_describe_139')
    this.m_viewRender.setSize(stage.width, stage.height)
    if (!displayObject.parent) stage.addChild(displayObject)
  }

  hide(): void {
    this.m_viewRender?.displayObject.removeSelf()
  }

  /**
   * A keyboard, or another app beside the game, makes the page lower than it is wide, but only a turn changes its width.
   * How the device is held says less: an unfolded phone is wide, though the half that the game has is upright.
   */
  private check(): void {
    const { clientWidth: width, clientHeight: height } = browser
    if (width < height) this.uprightWidth = width
    const isUpright = width < height || width === this.uprightWidth || browser.isUpright
    const held = isUpright ? 'vertical' : 'horizontal'
    if (held === stage.screenMode) this.hide()
    else this.show()
  }
}
