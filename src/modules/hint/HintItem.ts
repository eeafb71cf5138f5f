import { UI_ViewHintItem } from '@/guicode/viewuicode/basic_component'
import { HintControl } from './HintControl'

export interface Hint {
  readonly content: string
  readonly color: number
}

/** One floating text. It lives as long as its view fades. */
export class HintItem {
  hintID = 0
  readonly renderSelf = UI_ViewHintItem.createInstance()

  constructor() {
    this.renderSelf.touchable = false
  }

  get contentText(): string {
    return this.renderSelf.m_txt_content.text
  }

  /** The view gives the text its colour. */
  update({ content }: Hint): void {
    this.renderSelf.m_txt_content.text = content
    this.renderSelf.t_fade_out.play(() => HintControl.getInstance().clearItem(this))
  }

  clear(): void {
    this.renderSelf.t_fade_out.stop()
  }
}
