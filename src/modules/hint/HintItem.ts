import { timer } from '@/engine/Timer'
import { UI_ViewHintItem } from '@/guicode/viewuicode/basic_component'
import { root } from '@/uikit/root'
import { surround } from '@/utils/surround'
import { HintControl } from './HintControl'
import type { ShownItem } from './HintItems'

export interface Hint {
  readonly content: string
  /** The view gives the text its colour; this one is not shown yet. */
  readonly color: number
}

/** A higher text has a second line, which takes longer to read. */
const ONE_LINE = 50
const SECOND_LINE_MS = 1800

/** One floating text. It lives as long as its view fades. */
export class HintItem implements ShownItem<Hint> {
  hintID = 0
  /** 0 is the highest. */
  line = 0
  readonly renderSelf = UI_ViewHintItem.createInstance()

  constructor() {
    this.renderSelf.touchable = false
    this.renderSelf.t_fade_out.hook('risen', () => {
      if (this.renderSelf.m_txt_content.textHeight <= ONE_LINE) return
      this.renderSelf.t_fade_out.pause()
      timer.once(SECOND_LINE_MS, this, this.goOn)
    })
  }

  get contentText(): string {
    return this.renderSelf.m_txt_content.text
  }

  update({ content }: Hint): void {
    const { m_txt_content: text, m_img_pill: pill } = this.renderSelf
    this.renderSelf.setSize(root.width, root.height)
    text.text = content
    surround(text, pill, [32, 14])
    this.renderSelf.t_fade_out.play(() => HintControl.getInstance().clearItem(this))
  }

  clear(): void {
    timer.clear(this, this.goOn)
    this.renderSelf.t_fade_out.stop()
  }

  private goOn(): void {
    this.renderSelf.t_fade_out.resume()
  }
}
