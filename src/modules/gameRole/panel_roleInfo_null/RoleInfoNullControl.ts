import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { UI_ViewNullRoleInfo } from '@/guicode/viewuicode/game_role'
import { VOFriendControl } from '@/modules/game_social/panel_myfriend/vos/VOFriendControl'
import { guildActions } from '@/modules/game_union/guildActions'
import type { KnownPlayer } from '@/modules/gameRole/profileWays'
import { showPlayer } from '@/modules/panels/players'
import { single } from '@/utils/single'
import { removeFriend, showActions } from '../profileActions'
import { roleScenes } from '../scenes'
import { idText } from '../showRoleCard'

/** Stands in for the profile of a role that the server doesn't know any more. */
export class RoleInfoNullControl extends PanelControl<UI_ViewNullRoleInfo> {
  static readonly getInstance = single(() => new RoleInfoNullControl(UI_ViewNullRoleInfo, roleScenes.gone))

  private readonly friends = VOFriendControl.getInstance()
  declare private m_roleInfo: KnownPlayer
  private showID = ''

  openScene(player: KnownPlayer, showID: string): void {
    this.m_roleInfo = player
    this.showID = showID
    this.scene.showScene()
  }

  override updateOnShow(): void {
    this.watch(this.friends, 'FRIEND_CHANGE')
  }

  protected override draw(): void {
    const { view, m_roleInfo: player, showID } = this
    // There is no profile to open by a tap on the head.
    showPlayer(view, { ...player, roleID: undefined })
    view.m_txt_ID.text = idText(showID)
    showActions(view.m_list_action, [
      ...(this.friends.getGoodFriendByID(showID) ? [removeFriend(showID, player.nickName)] : []),
      ...guildActions(player, true),
      { title: word('common_ensure'), isMain: true, run: () => this.hideScene() },
    ])
  }
}
