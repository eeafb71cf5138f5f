/*
 * Shows the packet that is due and asks the server for it once the video calls back. The panel
 * keeps no packet of its own: each draw asks the store again, and hides the panel when nothing is
 * due any more.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import { UI_ViewRedPacket } from '@/guicode/viewuicode/activity_red_packet'
import { watchAd } from '@/modules/Advert/VideoAdControl'
import { VideoPlace } from '@/modules/Advert/VideoPlace'
import { eventNews } from '@/modules/activitys/events'
import { showDrops, showItem } from '@/modules/panels/drops'
import { SendActivityRedPacket } from '@/modules/protocol/activityredpacket'
import { single } from '@/utils/single'
import { redPacketScenes } from './scenes'
import { VoActivityRedPacketControl } from './vos/VoActivityRedPacketControl'

/** What the packet holds, for a video. It closes when the packet is taken. */
export class PanelRedPacketControl extends PanelControl<UI_ViewRedPacket> {
  static readonly getInstance = single(
    () => new PanelRedPacketControl(UI_ViewRedPacket, redPacketScenes.main),
  )

  private readonly store = VoActivityRedPacketControl.getInstance()

  override initOnceWhenOnShow(): void {
    this.scene.closesAtMask = true
  }

  /**
   * Whether a packet is due depends on the stored packet and on its activity still running, so
   * both sources are watched.
   */
  override updateOnShow(): void {
    this.watch(this.store, 'PACKET_CHANGE')
    this.watch(eventNews, 'EVENT_NEWS')
  }

  protected override draw(): void {
    const { view } = this
    const packet = this.store.duePacket
    if (!packet) return void this.hideScene()
    const { activityID, prize } = packet
    // The first prize is the main one, and stands by itself.
    showItem(view.m_item_first, prize[0])
    showDrops(view.m_list_reward, prize.slice(1))
    // The click is set at each draw, because it carries the id of the packet drawn just now.
    view.m_btn_open.setClick(this, () =>
      watchAd(VideoPlace.redPacket, () =>
        SendActivityRedPacket.__cs__p_activity_receivedayredpacket({ activityID }),
      ),
    )
  }
}
