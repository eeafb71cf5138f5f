import { browser, MiniGame } from '@/engine/browser'
import { UI_ViewPrivacyInfo } from '@/guicode/viewuicode/agreement_privacy'
import { Launch } from '@/modules/login/Launch'
import { single } from '@/utils/single'
import { Wording, wording } from '../hosts'
import { agreementScenes } from '../scenes'
import { TextPanelControl } from '../TextPanelControl'

/** The whole privacy policy. */
export class PrivacyInfoControl extends TextPanelControl<UI_ViewPrivacyInfo> {
  static readonly getInstance = single(
    () => new PrivacyInfoControl(UI_ViewPrivacyInfo, agreementScenes.privacyText),
  )

  protected wording(): number {
    return browser.miniGameType() === MiniGame.oppo ? Wording.oppo : wording()
  }

  protected goOn(): void {
    Launch.getInstance().agreementEnterGameLaunch()
  }
}
