import { word } from '@/globals/word'
import { AlertButtons, AlertControl } from '@/modules/alert/panel_normal_alert/AlertControl'
import { single } from '@/utils/single'
import { WaitOverlay } from './WaitOverlay'

/** Covers the screen while a web request is under way. */
export class GameSubloadingHttpControl extends WaitOverlay {
  static readonly getInstance = single(() => new GameSubloadingHttpControl())

  protected readonly patience = 2000

  protected timedOut(): void {
    const text = word('net_http_request_timeOut')
    AlertControl.getInstance().alertOnlyText(text, AlertButtons.confirm)
  }
}
