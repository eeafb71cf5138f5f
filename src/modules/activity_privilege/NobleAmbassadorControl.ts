import { PanelControl } from '@/common/scene/PanelControl'
import { PageGlobals } from '@/globals/PageGlobals'
import { word } from '@/globals/word'
import { UI_ViewNobleAmbassador } from '@/guicode/viewuicode/activity_noble_ambassador'
import { MeControl } from '@/modules/me_data/MeControl'
import { priceText } from '@/modules/recharge/priceText'
import { settingText } from '@/modules/utils/setting'
import { single } from '@/utils/single'
import { privilegeScenes } from './scenes'

/** Thanks those who have spent most, and shows the way to personal support where there is one. */
export class NobleAmbassadorControl extends PanelControl<UI_ViewNobleAmbassador> {
  static readonly getInstance = single(
    () => new NobleAmbassadorControl(UI_ViewNobleAmbassador, privilegeScenes.ambassador),
  )

  protected override draw(): void {
    const { view } = this
    const cents = MeControl.getInstance().voRole.rechargeNum
    const code = settingText('noble_ambassador_code_url')
    view.m_txt_charge.text = PageGlobals.isTikTokIOS()
      ? priceText(cents)
      : word('captainTreasurePopupText2', cents / 100)
    view.m_txt_tips.text = word(code ? 'txt_noble_ambassador_tips' : 'noble_ambassador_thanks')
    view.m_txt_planar_code.visible = !!code
    if (code) view.m_loader_planar_code.url = code
  }
}
