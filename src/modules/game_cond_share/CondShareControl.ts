/*
 * Shows the newest friend share of the store: its prize, the time left and a place for each friend
 * that is needed. Buttons are bound once and look up `last` when tapped, while each
 * `COND_SHARE_DATE` concerns what `draw` shows. The panel closes itself when there is no share or
 * its time runs out.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import { UI_ViewCondShare } from '@/guicode/viewuicode/game_cond_share'
import { showDrops } from '@/modules/panels/drops'
import { SendRole } from '@/modules/protocol/role'
import { INVITATION, ShareControl } from '@/modules/share/ShareControl'
import { ItemUtils } from '@/utils/ItemUtils'
import { single } from '@/utils/single'
import { condShareScenes } from './scenes'
import { VoCondShareControl } from './vo/VoCondShareControl'

/** Shows which friends have come, invites more, and takes the prize. */
export class CondShareControl extends PanelControl<UI_ViewCondShare> {
  static readonly getInstance = single(() => new CondShareControl(UI_ViewCondShare, condShareScenes.main))

  private readonly store = VoCondShareControl.getInstance()

  override initOnceWhenOnShow(): void {
    this.view.m_btn_share.onClick(this, () =>
      ShareControl.getInstance().shareMessageByID(undefined, INVITATION),
    )
    // `last` is read inside the callback, so the request names the share that is current at the
    // tap, not the one from the first showing.
    this.view.m_btn_get.onClick(this, () =>
      SendRole.__cs__p_role_condsharereceiveprize({ condShareID: this.store.last?.row.id }),
    )
    this.redPoint(this.view.m_btn_get, () => this.store.last?.isGetReward)
  }

  override updateOnShow(): void {
    this.watch(this.store, 'COND_SHARE_DATE')
  }

  protected override draw(): void {
    const { view } = this
    const share = this.store.last
    if (!share) {
      this.hideScene()
      return
    }
    // The claimed state is asked first, because `isGetReward` depends on the friends alone and
    // stays true after the prize is taken.
    view.c_state.page = share.bReceive ? 'claimed' : share.isGetReward ? 'to claim' : 'friends missing'
    if (share.row.icon_reward) view.m_loader_reward.url = share.row.icon_reward
    showDrops(view.m_list_reward, share.row.prize)
    this.countdown(view.m_txt_time, share.endTime, { ended: () => this.hideScene() })
    // `friend` is undefined for a place that is still free; its picture is then emptied.
    view.m_list_player.fill(share.players, (place, friend) => {
      place.c_isHaveFriend.pageIf('friend', friend)
      place.m_loader_head.url = friend ? ItemUtils.getHeadPicture(friend.headID, friend.headUrl) : ''
    })
  }
}
