/*
 * Shows the sum from a packet, with a sound, and names the next withdrawal. The sum is handed in
 * through openScene, while the threshold is read from the store at each draw.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { UI_ViewGetRedPacket } from '@/guicode/viewuicode/activity_qq_new_year'
import { playDrawSound } from '@/modules/activitys/kit/drawSounds'
import { single } from '@/utils/single'
import { yuan } from '../cash'
import { newYearScenes } from '../scenes'
import { VoQQNewYearControl } from '../VoQQNewYearControl'

/** What a packet has held. */
export class GetRedPacketControl extends PanelControl<UI_ViewGetRedPacket> {
  static readonly getInstance = single(
    () => new GetRedPacketControl(UI_ViewGetRedPacket, newYearScenes.packet),
  )

  /** Hundredths. */
  private m_money_num = 0

  /**
   * The sum is kept before the scene is shown, because draw reads it from the field.
   */
  openScene(hundredths: number): void {
    this.m_money_num = hundredths
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    this.view.m_btn_get.onClick(this, this.hideScene)
  }

  override updateOnShow(): void {
    playDrawSound('win')
  }

  protected override draw(): void {
    const { threshold } = VoQQNewYearControl.getInstance()
    this.view.m_txt_money_num.text = yuan(this.m_money_num)
    // Once all withdrawals are made there is no threshold, and the line stays empty.
    this.view.m_txt_withdraw.text = threshold ? word('txt_qq_new_year_withdraw', yuan(threshold)) : ''
  }
}
