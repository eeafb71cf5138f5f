import { LanguageContorl } from '@/common/language/LanguageContorl'
import { PanelControl } from '@/common/scene/PanelControl'
import { SoundControl } from '@/common/sound/SoundControl'
import { browser } from '@/engine/browser'
import { storage } from '@/engine/Storage'
import { PageGlobals, tellPage } from '@/globals/PageGlobals'
import { word } from '@/globals/word'
import { UI_ViewSetting } from '@/guicode/viewuicode/game_setting'
import { isQQ } from '@/modules/agreement_privacy/hosts'
import { ask } from '@/modules/alert/ask'
import { MeControl } from '@/modules/me_data/MeControl'
import { PlatformSdkControl } from '@/modules/platform_sdk/PlatformSdkControl'
import { settingText } from '@/modules/utils/setting'
import { rowsOf } from '@/modules/utils/shapes'
import { SettingClinetInfo } from '@/staticdata/home'
import type { ForEach } from '@/utils/ForEach'
import { single } from '@/utils/single'
import { SettingExchangeControl } from '../panel_exchange/SettingExchangeControl'
import { settingScenes } from '../scenes'
import { SettingType } from '../vos/SettingType'
import { VoSettingControl } from '../vos/VoSettingControl'
import { DeletionPage, DestoryAccountControl } from './panel_destory_account/DestoryAccountControl'
import { VoDestoryAccountControl } from './panel_destory_account/vos/VoDestoryAccountControl'
import { VoAssistBattleControl } from './vos/VoAssistBattleControl'

const sound = SoundControl.getInstance
const shown = VoSettingControl.getInstance
const assistant = VoAssistBattleControl.getInstance
const deletion = VoDestoryAccountControl.getInstance
const switchRows = rowsOf(SettingClinetInfo)

interface Switch {
  isOn(): boolean
  set(isOn: boolean): void
}

const SWITCHES: ForEach<typeof SettingType, Switch> = {
  [SettingType.music]: { isOn: () => !sound().musicMuted, set: isOn => sound().chooseMusic(isOn) },
  [SettingType.sound]: { isOn: () => !sound().soundMuted, set: isOn => sound().chooseSound(isOn) },
  [SettingType.assist]: {
    isOn: () => assistant().assitBattleOpenState,
    set: isOn => assistant().choose(isOn),
  },
  [SettingType.damage]: {
    isOn: () => !shown().damageType,
    set(isOn) {
      shown().damageType = Number(!isOn)
    },
  },
  [SettingType.weaken]: {
    isOn: () => !!shown().weakenEffect,
    set(isOn) {
      shown().weakenEffect = Number(isOn)
    },
  },
}

const SOUNDS: readonly number[] = [SettingType.music, SettingType.sound]

/** Switches, the language, and the ways to gift codes and out of the account. */
export class SettingControl extends PanelControl<UI_ViewSetting> {
  static readonly getInstance = single(() => new SettingControl(UI_ViewSetting, settingScenes.setting))

  override initOnceWhenOnShow(): void {
    const { view } = this
    view.m_btn_language.onClick(this, askLanguage)
    view.m_btn_exchange.onClick(this, () => SettingExchangeControl.getInstance().scene.showScene())
    view.m_btn_guest.onClick(this, () => PlatformSdkControl.getInstance().accountToInformal())
    tellPage({ accountFormalSuccess: () => this.redraw() })
    view.m_btn_change_account.onClick(this, () => deletion().leaveGame())
    view.m_btn_destory_account.onClick(this, () =>
      DestoryAccountControl.getInstance().OpenViewByType(
        deletion().popCondition() ? DeletionPage.waiting : DeletionPage.first,
      ),
    )
  }

  protected override draw(): void {
    const { view } = this
    const { GMOpenCDKEY, strId } = MeControl.getInstance().voRole
    const rows = switchRows().filter(row => !isShielded(row))
    // Where the device keeps nothing, the reload would forget the new language, and perhaps the guest's account.
    view.m_btn_language.visible = storage.lasts(LanguageContorl.getInstance().LANGUAGE_STORAGE_KEY)
    view.m_btn_exchange.visible = GMOpenCDKEY
    view.m_btn_guest.visible = browser.isConchApp && PageGlobals.isGuest()
    view.m_txt_role_id.text = word('setting_role_id', strId)
    view.m_txt_phone.text = servicePhone()
    view.m_list_switch.fill(
      rows.sort((a, b) => a.order - b.order),
      (row, { id, name }) => {
        const { isOn, set } = SWITCHES[id]
        row.name = name
        row.title = word(name)
        row.c_state.pageIf('on', isOn())
        row.setClick(row, () => {
          set(!isOn())
          this.redraw()
        })
      },
    )
  }
}

const isShielded = (row: SettingClinetInfo): boolean =>
  !!(isQQ() ? row.QQMini_shielding : PageGlobals.isWeChatGame() && row.WXMini_Shielding) ||
  (SOUNDS.includes(row.id) && !sound().isSound)

/** In hosts whose players can write to nobody else. */
function servicePhone(): string {
  const phone = settingText('customer_service_phone')
  return phone && (isQQ() || browser.isQucikGame()) ? word('setting_service_phone', phone) : ''
}

function askLanguage(): void {
  const language = LanguageContorl.getInstance()
  ask(word('setting_language_ask'), 'change', () => language.SetLanguageType(language.LanguageType ? 0 : 1))
}
