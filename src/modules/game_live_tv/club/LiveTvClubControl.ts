/*
 * Draws the club tab: the state of the official channel, the button to reserve its stream, and the
 * list of featured streamers. The streamers come from the server by way of the store, the
 * channel's state straight from the host, so the two can arrive in either order. Until the host
 * answers, the channel counts as off air.
 */
import { serverSeconds } from '@/common/time/serverClock'
import { PageGlobals } from '@/globals/PageGlobals'
import { word } from '@/globals/word'
import type { UI_ViewLiveTvClub } from '@/guicode/viewuicode/game_live_tv'
import { BROADCASTING, liveHost } from '@/modules/live/liveHost'
import { PartControl } from '@/modules/panels/PartControl'
import { isComing } from '@/modules/panels/replies'
import { showHead } from '@/modules/panels/showHead'
import { standBelow } from '@/modules/panels/standBelow'
import { role, SendRole } from '@/modules/protocol/role'
import { setting, settingText } from '@/modules/utils/setting'
import { VoLiveTvActivityControl } from '../VoLiveTvActivityControl'

/**
 * Titles 0 to 2 select the tag with that number; any other title falls back to tag 0.
 */
const TAGS = 3

/**
 * With a limit of 6, "Streamer" becomes "Strea...": five letters and the dots. Spreading the name
 * splits it by code point, so a surrogate pair isn't cut in half.
 */
function shortName(name: string): string {
  const most = setting('live_author_name_max_show_char')
  const letters = [...name]
  return letters.length > most ? `${letters.slice(0, most - 1).join('')}...` : name
}

/** The official channel and the featured streamers. */
export class LiveTvClubControl extends PartControl<UI_ViewLiveTvClub> {
  private readonly store = VoLiveTvActivityControl.getInstance()
  private m_mainChannelState = false

  override initOnceWhenOnShow(): void {
    const { view } = this
    const seconds = Math.floor(serverSeconds()) % 60
    // The second, 0 to 59, makes the address differ, so a picture cached under another second
    // isn't taken.
    view.m_loader_main_tv.url = `${settingText('live_tv_club_cdn_url')}?${seconds}`
    // The state is read at the tap: on air opens the channel, otherwise the streamers' streams.
    for (const one of [view.m_loader_main_tv, view.m_btn_watch])
      one.onClick(this, () => (this.m_mainChannelState ? liveHost.openChannelsLive() : this.watchStreamers()))
    view.m_btn_focus.onClick(this, () => PageGlobals.reserveChannelsLive())
  }

  override updateOnShow(): void {
    this.watch(this.store, 'ANCHORS_CHANGE')
    this.keepFresh(this.ask)
  }

  private ask(): void {
    SendRole.__cs__p_role_weixingetanchordata({})
    liveHost.getChannelsLiveInfo(info => {
      // An answer without info counts as off air too.
      this.m_mainChannelState = info?.status === BROADCASTING
      this.redraw()
    })
  }

  protected override draw(): void {
    const { view, m_mainChannelState: isOn } = this
    const { noticeId, reservable, state } = PageGlobals.getChannelsLiveNoticeInfoObject()
    view.c_state.pageIf('on air', isOn)
    view.m_txt_state.text = word(isOn ? 'live_tv_text11' : 'live_tv_text12')
    // Without a notice ID there is nothing to reserve. A notice that is reservable and has no
    // state yet can be reserved; the rest show as reserved.
    view.c_focus.page = !noticeId ? 'none' : reservable && !state ? 'open' : 'reserved'
    // The host doesn't tell when the player has reserved, so look again each second.
    if (view.c_focus.page === 'open') this.redrawAt(serverSeconds() + 1)
    // The streamers page is also kept while the answer is still on its way, so the empty notice
    // doesn't show too early.
    view.c_nothing.pageIf(
      'streamers',
      this.store.anchorInfoList.length || isComing(role.Role_WeiXinGetAnchorData),
    )
    view.m_list_players.fill(this.store.anchorInfoList, (row, { headUrl, title, name }) => {
      showHead(row.m_item_head, { headID: 0, headUrl })
      row.c_tag.selectedIndex = title >= 0 && title < TAGS ? title : 0
      row.m_txt_name.text = shortName(name)
      row.setClick(this, this.watchStreamers)
    })
    standBelow(view.m_host, this.store.anchorInfoList.length ? view.m_list_players : view.m_card_channel)
  }

  private watchStreamers(): void {
    liveHost.openChannelsLiveCollection(this.store.openIDList)
  }
}
