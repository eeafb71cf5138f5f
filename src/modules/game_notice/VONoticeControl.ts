import { LanguageContorl } from '@/common/language/LanguageContorl'
import { browser } from '@/engine/browser'
import { Dispatcher } from '@/engine/Dispatcher'
import { HttpRequest } from '@/engine/HttpRequest'
import { PageGlobals } from '@/globals/PageGlobals'
import { perRole } from '@/modules/gamestate/perRole'
import { ClientSlot } from '@/modules/utils/ClientSlot'
import { game } from '@/modules/utils/game'
import { UpdateLogTableDataUtils } from '@/modules/utils/home'
import { single } from '@/utils/single'

/** The client data that hold a version: of the notice that is put away or was opened, of the log and the heroes seen. */
const MARKS = {
  forbidden: ClientSlot.forbiddenRead,
  log: ClientSlot.updateLogRead,
  notice: ClientSlot.noticeRead,
  heroes: ClientSlot.newHeroesSeen,
} as const
type Mark = keyof typeof MARKS

/** The announcement, and what of the notice board the player has seen. */
export class VONoticeControl extends Dispatcher<'NOTICE_CHANGE'> {
  static readonly getInstance = single(() => new VONoticeControl())

  m_notice = ''
  m_version = 0

  private readonly request = new HttpRequest()
  private readonly role = perRole(() => ({ readVersion: 0 }))

  constructor() {
    super()
    this.request.on('complete', this, this.take)
  }

  updateUrlObject(): void {
    const url = PageGlobals.getNoticeUrl()
    if (url) this.request.send(LanguageContorl.getInstance().asking(url))
  }

  /** Some hosts fetch it themselves. */
  takeFromPage(): void {
    if (PageGlobals.isWeChatGame() || PageGlobals.is4399Game() || browser.onAlipayMiniGame)
      this.take(PageGlobals.getNoticeData())
  }

  checkUpdateLogVersionChange(): boolean {
    return !this.hasMark('log')
  }

  /** Until the player ticks that it isn't to be shown again, an announcement calls for them once a login. */
  get isUnread(): boolean {
    return !!this.m_notice && this.role.readVersion !== this.m_version && !this.hasMark('forbidden')
  }

  get hasNews(): boolean {
    return this.isUnread || this.checkUpdateLogVersionChange()
  }

  read(): void {
    if (!this.isUnread) return
    this.role.readVersion = this.m_version
    this.event('NOTICE_CHANGE')
  }

  hasMark(mark: Mark): boolean {
    return game.clientData(MARKS[mark]) === this.versionOf(mark)
  }

  markSeen(mark: Mark, isSeen = true): void {
    if (this.hasMark(mark) === isSeen) return
    game.setClientData(MARKS[mark], isSeen ? this.versionOf(mark) : 0)
    this.event('NOTICE_CHANGE')
  }

  private versionOf(mark: Mark): number {
    return mark === 'log' ? UpdateLogTableDataUtils.getUpdateLogVersion() : this.m_version
  }

  private take(data: string | object): void {
    try {
      const { message, version } = typeof data === 'string' ? JSON.parse(data) : data
      this.m_notice = String(message ?? '')
      // A notice that names no version is the first one.
      this.m_version = Math.trunc(Number(version)) || 1
    } catch {
      // The notice stays as it was.
      return
    }
    this.event('NOTICE_CHANGE')
  }
}
