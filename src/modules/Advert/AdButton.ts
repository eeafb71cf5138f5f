import { browser, MiniGame } from '@/engine/browser'
import { UI_ButtonAd } from '@/guicode/viewuicode/basic_component'
import type { ComponentEntry } from '@/uikit/format'

/** Every button that starts a video. It looks as its host wants. */
export class AdButton extends UI_ButtonAd {
  protected override constructed(entry: ComponentEntry): void {
    super.constructed(entry)
    this.c_btn_ad.pageIf('look on Douyin', browser.miniGameType() === MiniGame.toutiao)
  }
}
