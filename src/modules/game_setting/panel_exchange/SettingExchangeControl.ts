/*
 * Reads a typed gift code and sends it by one of two requests, depending on the button. Both
 * buttons share `redeem`, so an empty code is turned away in one place. No reply is awaited here:
 * the plug-in of this feature handles the replies and closes the settings.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import { browser } from '@/engine/browser'
import { UI_ViewSettingExchange } from '@/guicode/viewuicode/game_setting'
import { hint } from '@/modules/hint/hint'
import { SendRole } from '@/modules/protocol/role'
import { single } from '@/utils/single'
import { codeOf } from '@/utils/typed'
import { settingScenes } from '../scenes'

const LONGEST_CODE = 20

/** Takes a gift code. */
export class SettingExchangeControl extends PanelControl<UI_ViewSettingExchange> {
  static readonly getInstance = single(
    () => new SettingExchangeControl(UI_ViewSettingExchange, settingScenes.exchange),
  )

  override initOnceWhenOnShow(): void {
    const { m_txt_input: input, m_btn_exchange, m_btn_douyin } = this.view
    // The hint comes from the 21st character on, and again at each further input while the text is
    // that long.
    input.on('input', this, () => input.text.length > LONGEST_CODE && hint('GiftChange_inputNum'))
    m_btn_exchange.onClick(this, () => this.redeem(cdkstr => SendRole.__cs__p_role_getcdkreward({ cdkstr })))
    m_btn_douyin.onClick(this, () =>
      this.redeem(giftId => SendRole.__cs__p_role_douyingiftreceive({ giftId })),
    )
  }

  protected override draw(): void {
    this.view.c_platform.pageIf('Douyin', browser.onTTMiniGame)
  }

  override updateOnHide(): void {
    this.view.m_txt_input.text = ''
  }

  private redeem(send: (code: string) => void): void {
    // What counts as blank is decided by the result of `codeOf`, not by the raw text.
    const code = codeOf(this.view.m_txt_input.text)
    if (code) send(code)
    else hint('GiftChange_blankNum')
  }
}
