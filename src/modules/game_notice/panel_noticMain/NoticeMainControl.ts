/*
 * Runs the notice board, with tabs for the announcement, the update log, the heroes and, while its
 * entrance is open, the broadcast. What has been seen is kept in `VONoticeControl`: opening a tab
 * marks it there, and the resulting `NOTICE_CHANGE` is what this panel watches while shown. Each
 * showing also asks for the announcement anew, so the text can change after the first draw.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import { serverSeconds } from '@/common/time/serverClock'
import { GameConfig } from '@/globals/GameConfig'
import { isOverseas, PageGlobals } from '@/globals/PageGlobals'
import { word } from '@/globals/word'
import { type UI_ItemNoticeHero, UI_ViewNoticeMain } from '@/guicode/viewuicode/game_notice'
import { showUpdateLog } from '@/modules/game_setting/panel_updateLog/showUpdateLog'
import { BROADCASTING, liveHost } from '@/modules/live/liveHost'
import { Tabs } from '@/modules/panels/Tabs'
import { PlatformSdkControl } from '@/modules/platform_sdk/PlatformSdkControl'
import { NoticeHeroTableDataUtils, NoticeTableDataUtils } from '@/modules/utils/home'
import { settingText } from '@/modules/utils/setting'
import type { NoticeHeroTableData } from '@/staticdata/home'
import { single } from '@/utils/single'
import { noticeScenes } from '../scenes'
import { VONoticeControl } from '../VONoticeControl'
import { ServiceNoticeMainControl } from './ServiceNoticeMainControl'

const isLive = (): boolean => ServiceNoticeMainControl.getInstance().showLive

/** The notice board. A new announcement is what it opens on once; after that, the broadcast or the heroes. */
export class NoticeMainControl extends PanelControl<UI_ViewNoticeMain> {
  static readonly getInstance = single(() => new NoticeMainControl(UI_ViewNoticeMain, noticeScenes.main))

  private readonly store = VONoticeControl.getInstance()
  declare private tabs: Tabs<'notice' | 'log' | 'heroes' | 'live'>

  override initOnceWhenOnShow(): void {
    const { view } = this
    // A mark holds a version, so the red point returns when that version moves on. The log has a
    // version of its own, but the heroes go by the announcement's: from 4 to 5, their point comes
    // back too.
    const marked = (mark: 'log' | 'heroes') => ({
      redPoint: () => !this.store.hasMark(mark),
      opened: () => this.store.markSeen(mark),
    })
    this.tabs = new Tabs(
      this,
      {
        notice: {
          title: 'UI_describe_150',
          redPoint: () => this.store.isUnread,
          opened: () => this.store.read(),
        },
        log: { title: 'UI_describe_151', ...marked('log') },
        heroes: { title: 'UI_describe_notice_hero', ...marked('heroes') },
        live: { title: 'UI_describe_169', wanted: isLive, opened: () => this.showLive() },
      },
      { list: view.m_list_tab, pages: view.c_state, fillsWidth: true },
    )
    view.m_btn_confrim.onClick(this, this.hideScene)
    // Ticking stores the current version and unticking stores 0. A later announcement has another
    // version, so the tick doesn't carry over to it.
    view.m_forbid_checkBox.onClick(this, () =>
      this.store.markSeen('forbidden', !this.store.hasMark('forbidden')),
    )
    for (const one of [view.m_loader_pic, view.m_btn_watch])
      one.onClick(this, () => liveHost.openChannelsLive())
    for (const [button, name] of [
      [view.m_btn_fb, 'notice_community_url'],
      [view.m_btn_news, 'notice_news_url'],
    ] as const) {
      const url = settingText(name)
      // Needs all three: an overseas build, an address in the settings and a page that can open
      // links.
      button.visible = isOverseas() && !!url && PageGlobals.opensLinks()
      button.onClick(this, () => PlatformSdkControl.getInstance().__jumpToURL(url))
    }
  }

  override updateOnShow(): void {
    this.store.updateUrlObject()
    // Comes before the tab is chosen, because on hosts that supply the notice themselves it can
    // change the version that the `notice` mark is compared with.
    this.store.takeFromPage()
    this.watch(this.store, 'NOTICE_CHANGE')
    // The mark has to be read before the next line sets it; the other way round, the board would
    // never open on a new announcement.
    this.tabs.open(!this.store.hasMark('notice') ? 'notice' : isLive() ? 'live' : 'heroes')
    this.store.markSeen('notice')
  }

  protected override draw(): void {
    const { view } = this
    // Also one that was put away: its tab is where players look for it.
    const notice = this.store.m_notice
    // A platform without a row, or with no top word, simply gets no line above the announcement.
    const top = NoticeTableDataUtils.getNoticeDataByPlatform(GameConfig.gameChannelId)?.noticeTopWord
    view.m_forbid_checkBox.selected = this.store.hasMark('forbidden')
    view.c_null_state.pageIf('notice', notice)
    // With a top word there are two rows, without one there is one, and with an empty announcement
    // none, even if a top word exists.
    view.m_list_notice.fill(notice ? [...(top ? [word(top)] : []), notice] : [], (row, text) => {
      row.m_txt_content.text = text
      // Read after the text is set, since the row takes its height from the text that it now
      // holds.
      row.height = row.m_txt_content.height
    })
    showUpdateLog(view.m_list_log)
    view.m_list_heros.fill(NoticeHeroTableDataUtils.getAllData(), showHero)
  }

  private showLive(): void {
    const { m_loader_pic: picture, m_txt_state: state } = this.view
    // From 0 to 59, and used only in the WeChat game: server second 125 makes the address end in
    // "?5".
    const second = Math.floor(serverSeconds()) % 60
    // The host would keep an old picture under the same address.
    picture.url ||= settingText('home_notice_live_cdn_url') + (PageGlobals.isWeChatGame() ? `?${second}` : '')
    // The state text changes only when the host answers. An answer without info counts as not
    // broadcasting.
    liveHost.getChannelsLiveInfo(info => {
      state.text = word(info?.status === BROADCASTING ? 'live_tv_text11' : 'live_tv_text12')
    })
  }
}

/**
 * The texts in a hero's row are word keys, translated here. The condition is translated in two
 * parts first, which 'panel_named' then joins into one line.
 */
function showHero(row: UI_ItemNoticeHero, hero: NoticeHeroTableData): void {
  row.m_loader_hero.url = hero.url
  row.m_txt_title.text = word(hero.title)
  row.m_txt_title1.text = word(hero.title1)
  row.m_txt_content.text = word(hero.desc)
  row.m_txt_condition.text = word('panel_named', word(hero.condition_title), word(hero.condition))
}
