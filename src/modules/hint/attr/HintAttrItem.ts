import { UI_ViewAttrHint } from '@/guicode/viewuicode/basic_component'
import type { ShownItem } from '../HintItems'
import { HintAttrControl } from './HintAttrControl'

export interface AttrHint {
  readonly content: string
  /** A loss instead of a gain. */
  readonly reduce: boolean
  /** Of the room that it has, if that is less than usual. */
  readonly width?: number
}

/** One floating gain or loss. */
export class HintAttrItem implements ShownItem<AttrHint> {
  readonly renderSelf = UI_ViewAttrHint.createInstance()

  constructor() {
    this.renderSelf.touchable = false
  }

  update(hint: AttrHint): void {
    const { renderSelf: view } = this
    view.data = hint
    view.width = hint.width ?? view.designWidth
    view.m_txt_arrt.text = hint.content
    view.c_reduce.pageIf('decrease', hint.reduce)
    view.t_play.play(() => HintAttrControl.getInstance().clearItem(this))
  }

  clear(): void {
    this.renderSelf.t_play.stop()
  }
}
