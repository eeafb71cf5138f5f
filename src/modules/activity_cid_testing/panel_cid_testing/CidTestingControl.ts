import { PanelControl } from '@/common/scene/PanelControl'
import { ServerTimeControl } from '@/common/time/ServerTimeControl'
import { GameConfig } from '@/globals/GameConfig'
import { UI_ViewCidTesting } from '@/guicode/viewuicode/activity_cid_testing'
import { hint } from '@/modules/hint/hint'
import { SendRole } from '@/modules/protocol/role'
import { single } from '@/utils/single'
import { birthOf, isIdentityNumber, isRealName } from '../identity'
import { LimitText } from '../LimitText'
import { cidScenes } from '../scenes'
import { limitText, VOCidTesting } from '../vos/VOCidTesting'

/** Asks for the player's name and identity number. The server's answer closes it. */
export class CidTestingControl extends PanelControl<UI_ViewCidTesting> {
  static readonly getInstance = single(() => new CidTestingControl(UI_ViewCidTesting, cidScenes.realName))

  private m_isClose = false

  openScene(mayClose: boolean): void {
    this.m_isClose = mayClose
    if (this.isOnStage) this.redraw()
    else this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    this.view.m_btn_testing.onClick(this, this.submit)
    this.view.m_btn_close.onClick(this, () => {
      hint('no_cid_certification')
      this.hideScene()
    })
  }

  override updateOnHide(): void {
    this.view.m_txt_input_name.text = this.view.m_txt_input_cid.text = ''
  }

  protected override draw(): void {
    this.view.c_isClose.pageIf('may be closed', this.m_isClose)
  }

  private submit(): void {
    const cardname = this.view.m_txt_input_name.text
    const cardid = this.view.m_txt_input_cid.text
    if (!isRealName(cardname)) hint(limitText(LimitText.badName))
    else if (!this.testingCid(cardid)) hint(limitText(LimitText.badNumber))
    else SendRole.__cs__p_role_updaterolecarddata({ cardid, cardname })
  }

  /** Reviewers make their numbers up. */
  private testingCid(number: string): boolean {
    const isPossible = !!birthOf(number, ServerTimeControl.getInstance().serverUtcTime)
    const isReviewer = !isPossible && GameConfig.isBanshu && isIdentityNumber(number)
    VOCidTesting.getInstance().role.is_bs = isReviewer
    return isPossible || isReviewer
  }
}
