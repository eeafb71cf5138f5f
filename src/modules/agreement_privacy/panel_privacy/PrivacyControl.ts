import { PanelControl } from '@/common/scene/PanelControl'
import { UI_ViewPrivacy } from '@/guicode/viewuicode/agreement_privacy'
import { Launch } from '@/modules/login/Launch'
import { single } from '@/utils/single'
import { decline } from '../hosts'
import { PrivacyInfoControl } from '../panel_privacy_info/PrivacyInfoControl'
import { agreementScenes } from '../scenes'

/** The second prompt: the privacy policy. It stays until it is accepted. */
export class PrivacyControl extends PanelControl<UI_ViewPrivacy> {
  static readonly getInstance = single(() => new PrivacyControl(UI_ViewPrivacy, agreementScenes.privacy))

  override initOnceWhenOnShow(): void {
    const { view } = this
    view.m_button_agreement_info.onClick(this, () => PrivacyInfoControl.getInstance().scene.showScene())
    view.m_button_no.onClick(this, decline)
    view.m_button_yes.onClick(this, () => {
      this.hideScene()
      Launch.getInstance().agreementEnterGameLaunch()
    })
  }
}
