import { PanelControl } from '@/common/scene/PanelControl'
import { GameConfig } from '@/globals/GameConfig'
import { hostPicture } from '@/globals/hostPicture'
import { word } from '@/globals/word'
import { UI_ViewAlertWeChatAuthorization } from '@/guicode/viewuicode/basic_component'
import { GameState, GameStateControl } from '@/modules/gamestate/GameStateControl'
import { hint } from '@/modules/hint/hint'
import { game } from '@/modules/utils/game'
import { go } from '@/modules/utils/go'
import { hostButton } from '@/utils/hostButton'
import { single } from '@/utils/single'
import { alertScenes } from '../scenes'

const REMOVE = -1

const createRole = (): void => GameStateControl.getInstance().switchState(GameState.createRole)

/** The host's picture of the player becomes their head. */
const takeHead = (): void => game.useHostHead(hostPicture())

function openFriends(): void {
  go.homeButtons(5)
  go.friends()
}

/** Why the box opens, and what follows: for whoever agrees, and for whoever doesn't. */
const REASONS: Readonly<Record<number, { agreed: () => void; refused?: () => void }>> = {
  0: { agreed: createRole, refused: createRole },
  1: { agreed: takeHead },
  2: { agreed: openFriends, refused: () => go.homeButtons(3) },
}

/**
 * Asks for the player's name and picture in a mini-game host. Only the host's own button may do that, so it lies
 * over the box's confirm button.
 */
export class AlertWeChatAuthorizationControl extends PanelControl<UI_ViewAlertWeChatAuthorization> {
  static readonly getInstance = single(
    () => new AlertWeChatAuthorizationControl(UI_ViewAlertWeChatAuthorization, alertScenes.permission),
  )

  private m_btn_type = 0

  openAlertWeChatAuthorizationPanel(btnType: number): void {
    this.m_btn_type = btnType
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    this.view.m_btn_cancel.onClick(this, this.refused)
  }

  override updateOnShow(): void {
    this.view.m_btn_cancel.title = word('UI_describe_12')
    this.view.m_txt_auth.text = word('UI_describe_14')
  }

  /** Only now the button stands where it stays. */
  override updateOnAnimationComplete(): void {
    const { btnPoint, ...size } = hostButton(this.view.m_btn_ensure)
    GameConfig.setBtnSize({ point: { btnPoint }, btn: { ...size, btn_type: 0 } })
    GameConfig.setUserInfoBtn(() => this.agreed())
    GameConfig.setBtn_ShowOrDestroy(this.m_btn_type)
  }

  /** However the box closes, the host's button goes with it. */
  override updateOnHide(): void {
    GameConfig.setBtn_ShowOrDestroy(REMOVE)
  }

  /** The host's button is there a little longer than the box. */
  private agreed(): void {
    if (!this.isOnStage) return
    this.hideScene()
    REASONS[this.m_btn_type]?.agreed()
  }

  private refused(): void {
    this.hideScene()
    REASONS[this.m_btn_type]?.refused?.()
    hint('WeChat_Not_Authorization')
  }
}
