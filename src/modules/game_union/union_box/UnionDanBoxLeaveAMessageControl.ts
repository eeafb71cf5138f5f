import { UI_ViewUnionDanBoxLeaveAMessage } from '@/guicode/viewuicode/game_union'
import { hint } from '@/modules/hint/hint'
import { SendSociaty } from '@/modules/protocol/sociaty'
import { setting } from '@/modules/utils/setting'
import { single } from '@/utils/single'
import { GuildPanel } from '../GuildPanel'
import { limitWidth } from '../limitWidth'
import { guildScenes } from '../scenes'
import { VOUnionBoxControl } from '../vo/VOUnionBoxControl'

/** A few words on a box that the player has taken. */
export class UnionDanBoxLeaveAMessageControl extends GuildPanel<UI_ViewUnionDanBoxLeaveAMessage> {
  static readonly getInstance = single(
    () => new UnionDanBoxLeaveAMessageControl(UI_ViewUnionDanBoxLeaveAMessage, guildScenes.boxMessage),
  )

  private boxID = 0

  openScene(boxID: number): void {
    this.boxID = boxID
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    const { view } = this
    view.m_txt_content.on('input', this, this.draw)
    view.m_btn_cancel.onClick(this, this.hideScene)
    view.m_btn_ensure.onClick(this, () => {
      const msg = view.m_txt_content.text.trim()
      if (msg) SendSociaty.__cs__p_sociaty_roleaddsociatymsg({ boxID: this.boxID, msg })
      else hint('union_dan_box_input_leave_a_message')
    })
  }

  override updateOnShow(): void {
    super.updateOnShow()
    this.view.m_txt_content.text = ''
    this.hear(VOUnionBoxControl.getInstance(), 'MESSAGE_LEFT', this.hideScene)
  }

  protected override draw(): void {
    limitWidth(
      this.view.m_txt_content,
      setting('union_dan_box_message_max_width'),
      this.view.m_txt_input_words,
    )
  }
}
