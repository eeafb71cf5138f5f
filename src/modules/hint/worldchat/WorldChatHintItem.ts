import { timer } from '@/engine/Timer'
import { UI_ViewHintWorldChatContainer } from '@/guicode/viewuicode/basic_component'
import type { ShownItem } from '../HintItems'

export interface WorldNotice {
  readonly id: number
  readonly content: string
  readonly level: number
  readonly headUrl: string
  readonly headFrameUrl: string
  readonly levelUrl: string
  readonly name: string
  /** Seconds on the screen. */
  time: number
  type: number
}

/** A world notice: it runs in, stands, and runs out when its time is over. */
export class WorldChatHintItem implements ShownItem<WorldNotice> {
  static readonly ANIMATION_TIME = 2

  readonly renderSelf = UI_ViewHintWorldChatContainer.createInstance()
  declare data: WorldNotice

  constructor() {
    this.renderSelf.touchable = false
    this.renderSelf.t_play.hook('duration', () => {
      const stands = Math.max(0, this.data.time - WorldChatHintItem.ANIMATION_TIME)
      this.renderSelf.t_play.pause()
      timer.once(stands * 1000, this, this.runOut)
    })
  }

  update(notice: WorldNotice): void {
    const { renderSelf: view } = this
    this.data = notice
    view.m_itemHead.m_loader_head.url = notice.headUrl
    view.m_itemHead.m_loader_frame.url = notice.headFrameUrl
    view.m_loader_level.url = notice.levelUrl
    view.m_itemLv.m_txt_lv.text = notice.level
    view.m_txt_name.text = notice.name
    view.m_txt_content.text = notice.content
    view.t_play.play()
  }

  clear(): void {
    timer.clear(this, this.runOut)
    this.renderSelf.t_play.stop()
  }

  private runOut(): void {
    this.renderSelf.t_play.resume()
  }
}
