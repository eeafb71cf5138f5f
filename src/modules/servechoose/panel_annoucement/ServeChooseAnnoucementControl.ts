import { LanguageContorl } from '@/common/language/LanguageContorl'
import { PanelControl } from '@/common/scene/PanelControl'
import { HttpRequest } from '@/engine/HttpRequest'
import { GameConfig } from '@/globals/GameConfig'
import { PageGlobals } from '@/globals/PageGlobals'
import { word } from '@/globals/word'
import type { WordKey } from '@/globals/words'
import { UI_ViewAnnoucement } from '@/guicode/viewuicode/game_servechoose'
import { hint } from '@/modules/hint/hint'
import { NoticeTableDataUtils } from '@/modules/utils/home'
import { single } from '@/utils/single'
import { serveScenes } from '../scenes'

/** The maker's notice: at a tap on the title screen, and in its place while the zones are closed. */
export class ServeChooseAnnoucementControl extends PanelControl<UI_ViewAnnoucement> {
  static readonly getInstance = single(
    () => new ServeChooseAnnoucementControl(UI_ViewAnnoucement, serveScenes.notice),
  )

  private readonly hr = new HttpRequest()
    .on('complete', this, this.parseXmlString)
    .on('error', this, () => this.updateData('net_http_request_timeOut'))
  /** Comes from outside, so it is the kit's markup at most. The first one stays for the run. */
  private m_notice = ''
  /** Set while the zones are closed. Nothing lies behind the panel then, so it stays. */
  private askAgain: (() => void) | undefined

  showWhileClosed(askAgain: () => void): void {
    this.askAgain = askAgain
    if (!this.isOnStage) this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    this.view.m_btn_confrim.onClick(this, this.confirm)
  }

  override updateOnShow(): void {
    const url = PageGlobals.getNoticeUrl()
    if (url && !this.m_notice) this.hr.send(LanguageContorl.getInstance().asking(url))
    this.updateData(url ? 'list_loading' : 'UI_describe_73')
  }

  override updateOnHide(): void {
    this.askAgain = undefined
  }

  private parseXmlString(reply: string): void {
    try {
      this.m_notice = String(JSON.parse(reply).message ?? '')
    } catch {
      // An answer that is no JSON holds no notice.
    }
    this.updateData('UI_describe_73')
  }

  private updateData(withoutNotice: WordKey): void {
    if (!this.isOnStage) return
    const { m_item_putong: item, m_btn_close } = this.view
    const top = word(NoticeTableDataUtils.getNoticeDataByPlatform(GameConfig.gameChannelId)?.noticeTopWord)
    m_btn_close.visible = !this.askAgain
    item.m_txt_noNotice.text = word(withoutNotice)
    item.c_state.pageIf('notice shown', this.m_notice)
    item.c_hideTop.pageIf('top line shown', this.m_notice && top)
    item.m_txt_top.text = top
    item.m_txt_bottom.text = this.m_notice
  }

  private confirm(): void {
    if (this.askAgain) hint('server_close_hint')
    else this.hideScene()
    this.askAgain?.()
  }
}
