/*
 * Runs the screen on which a new player picks a sex and a name. It puts a random name into the
 * field and remembers it there as the suggestion. As long as the text still equals that
 * suggestion, a change of sex or a refusal by the server replaces it; a name the player typed is
 * left alone. Creating checks the name here first and then sends it to the server.
 */
import { AssetControl } from '@/common/assets/AssetControl'
import { pictureFiles } from '@/common/assets/pictureFiles'
import { XMLFirstControl } from '@/common/configs/XMLFirstControl'
import { LanguageContorl } from '@/common/language/LanguageContorl'
import { PanelControl } from '@/common/scene/PanelControl'
import { ConfigConsts } from '@/globals/ConfigConsts'
import { PageGlobals } from '@/globals/PageGlobals'
import { UI_ViewCreateRole } from '@/guicode/viewuicode/create_role'
import { hint } from '@/modules/hint/hint'
import { LoginControl } from '@/modules/login/LoginControl'
import { login, SendLogin } from '@/modules/protocol/login'
import { go } from '@/modules/utils/go'
import { EventUI } from '@/uikit/EventUI'
import { RandomUtils } from '@/utils/RandomUtils'
import { single } from '@/utils/single'
import { faultOfName, type RandomNames } from './roleName'
import { createRoleScenes } from './scenes'

const PICTURE = '__dynamics/kesvo_loading.jpg'

/**
 * The upper bound is the last index, so the list must not be empty.
 */
const anyOf = (words: readonly string[]): string => words[RandomUtils.randomMinMaxInt(0, words.length - 1)]

/** A new player says who they are. A name is suggested, so that one tap is enough. */
export class CreateRoleControl extends PanelControl<UI_ViewCreateRole> {
  static readonly getInstance = single(() => new CreateRoleControl(UI_ViewCreateRole, createRoleScenes.main))

  /** Fetches the screen's files ahead, so that it stands complete as soon as it is needed. */
  prefetch(): void {
    // The background is set by its address when the screen is first shown, so it is added to the
    // scene's own list by hand.
    AssetControl.getInstance().fetchAhead([...this.scene.getSubloadlist(), ...pictureFiles([PICTURE])])
  }

  override initOnceWhenOnShow(): void {
    const { view } = this
    view.m_loader_bg.url = PICTURE
    view.m_btn_back.onClick(this, () => go.login())
    view.m_btn_random.onClick(this, () => this.suggest())
    view.m_btn_create.onClick(this, this.create)
    // What the player wrote themselves stays.
    view.c_sex.on(EventUI.STATE_CHANGED, this, () => this.isSuggested && this.suggest())
  }

  override updateOnShow(): void {
    // The server may refuse a name that passed the check here, for instance because it is taken.
    this.hear(LoginControl.getInstance(), 'EVENT_NAME_REFUSED', this.suggestAnother)
    this.suggest()
  }

  /** A number behind it makes a name that is hardly taken. */
  private suggest(number: number | '' = ''): void {
    const names: RandomNames = XMLFirstControl.getInstance().getResXMLObj(ConfigConsts.xml_random_name)
    const { first, second } = names[LanguageContorl.getInstance().getLanguageWordKey()]
    // The selected index picks the second part: 0 from the men's list, 1 from the women's. The
    // same index is sent as the role's sex.
    const name = anyOf(first) + anyOf(second[this.view.c_sex.selectedIndex])
    const field = this.view.m_txt_name
    // The number is dropped if it makes the name too wide: 13 Latin letters with 999 behind them
    // come to 16, over a width of 14.
    field.suggestion = faultOfName(name + number) ? name : name + number
    // Text and suggestion must be equal here, or isSuggested would take the name for the player's
    // own.
    field.text = field.suggestion
  }

  private get isSuggested(): boolean {
    const { text, suggestion } = this.view.m_txt_name
    return text === suggestion
  }

  private create(): void {
    const name = this.view.m_txt_name.text.trim()
    const fault = faultOfName(name)
    // Leaves before anything is sent or locked, so the player can mend the name and try again.
    if (fault) {
      hint(fault)
      return
    }
    const shareRoleID = PageGlobals.getShareDeedFriendMasterID()
    SendLogin.__cs__p_login_createrole({ name, sex: this.view.c_sex.selectedIndex, shareRoleID })
    this.lockUntil(login.Login_CreateRole)
  }

  /** In place of a suggested name that was refused. */
  private suggestAnother(): void {
    if (this.isSuggested) this.suggest(RandomUtils.randomMinMaxInt(2, 999))
  }
}
