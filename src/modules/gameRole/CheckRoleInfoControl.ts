import { PanelControl } from '@/common/scene/PanelControl'
import { escapeMarkup } from '@/engine/escapeMarkup'
import { PageGlobals } from '@/globals/PageGlobals'
import { word } from '@/globals/word'
import { UI_ViewCheckRoleInfo } from '@/guicode/viewuicode/game_role'
import { ask } from '@/modules/alert/ask'
import { lacksTrophiesToChat, openPrivateChat } from '@/modules/chat/chatWays'
import { VoApprenticePageControl } from '@/modules/game_apprentice/vos/VoApprenticePageControl'
import { VOFriendControl } from '@/modules/game_social/panel_myfriend/vos/VOFriendControl'
import { guildActions } from '@/modules/game_union/guildActions'
import { VOUnionControl } from '@/modules/game_union/vo/VOUnionControl'
import { VOItemFactory } from '@/modules/item_datas/VOItemFactory'
import { showHeroCard } from '@/modules/items/showHeroCard'
import { MeControl } from '@/modules/me_data/MeControl'
import { showPlayer } from '@/modules/panels/players'
import { SendMyFriend } from '@/modules/protocol/myfriend'
import { PTCL_T_Role_Abstract } from '@/modules/protocol/records'
import { DisplayUtils } from '@/utils/DisplayUtils'
import { single } from '@/utils/single'
import { honoursOf, showHonours } from './honours'
import type { ProfileAction } from './ProfileAction'
import { removeFriend, showActions } from './profileActions'
import { roleScenes } from './scenes'
import { copyId, idText, showRecord } from './showRoleCard'
import { VoHonourPrivilegeControl } from './vos/VoHonourPrivilegeControl'

/** Of buttons. */
const COLUMNS = 3
const MOST_LINES = 3
const LINE_HEIGHT = 76

/** Another player's profile, and what can be done about them. */
export class CheckRoleInfoControl extends PanelControl<UI_ViewCheckRoleInfo> {
  static readonly getInstance = single(() => new CheckRoleInfoControl(UI_ViewCheckRoleInfo, roleScenes.check))

  private readonly friends = VOFriendControl.getInstance()
  private readonly apprentices = VoApprenticePageControl.getInstance()
  private m_data = new PTCL_T_Role_Abstract()
  private m_hide_firstLine_btn = false

  openScene(player: PTCL_T_Role_Abstract, hidesFriendButtons: boolean): void {
    this.m_data = player
    this.m_hide_firstLine_btn = hidesFriendButtons
    VoHonourPrivilegeControl.getInstance().requestC_Role_GetCountryProvinceRankInfo(player.showID)
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    this.view.m_btn_copy.onClick(this, () => copyId(this.m_data.showID))
  }

  override updateOnShow(): void {
    this.watch(this.friends, 'FRIEND_CHANGE', 'FRIEND_BLACK_LIST_CHANGE', 'FRIEND_RECOMMENDED_LIST')
    this.watch(this.apprentices, 'MENTORSHIP_PAGE_CHANGE')
    this.watch(VoHonourPrivilegeControl.getInstance(), 'HONOUR_CHANGE')
    this.watch(VOUnionControl.getInstance(), 'CHANGE_UNION_DATA')
  }

  protected override draw(): void {
    const { view, m_data: player, actions } = this
    // Without the id, so that a tap on the head doesn't open this same page again.
    showPlayer(view, { ...player, roleID: undefined })
    view.m_txt_ID.text = idText(player.showID)
    showRecord(view.m_item_record, player, player.fightData)
    showHonours(view.m_list_honour, honoursOf(player))
    view.m_list_hero.fill(player.heros.values, (card, { heroID, heroLevel, heroSkinGroupID }) =>
      showHeroCard(card, VOItemFactory.createHero(heroID, heroLevel, heroSkinGroupID)),
    )
    const severe = actions.filter(({ isSevere }) => isSevere)
    const usual = actions.filter(({ isSevere }) => !isSevere)
    // Four buttons stand in two rows of two, not as three and one.
    view.m_list_action.columnCount = usual.length === 4 ? 2 : COLUMNS
    showActions(view.m_list_action, usual)
    showActions(view.m_list_severe, severe)
    view.m_list_severe.visible = severe.length > 0
    const lines = Math.ceil(usual.length / COLUMNS) + Number(severe.length > 0)
    view.c_lines.selectedIndex = lines
    view.height = view.designHeight - (MOST_LINES - lines) * LINE_HEIGHT
    DisplayUtils.centerGObjectByStage(view)
  }

  private get actions(): ProfileAction[] {
    const { m_data: player, friends } = this
    const { showID } = player
    if (MeControl.getInstance().isMe(player.roleID)) return [...guildActions(player)]
    if (!this.m_hide_firstLine_btn && friends.isBlocked(showID))
      return [
        {
          title: word('role_btn_release'),
          isMain: true,
          run: () => SendMyFriend.__cs__p_friend_delblacklist({ showID }),
        },
      ]
    return [
      ...(this.m_hide_firstLine_btn ? [] : this.friendActions),
      ...this.apprenticeActions,
      ...guildActions(player),
    ]
  }

  private get friendActions(): ProfileAction[] {
    const { m_data: player, friends } = this
    const { showID, nickName } = player
    const isFriend = !!friends.getGoodFriendByID(showID)
    const hasApplied = friends.SendFriendApply.has(showID)
    // Asking once more does no harm, should the answer have been lost.
    const add = {
      title: word(hasApplied ? 'UI_describe_163' : 'role_btn_add_friend'),
      isMain: !hasApplied,
      isBarred: hasApplied || !!friends.refusalOf(showID),
      run: () => friends.requestC_Friend_ApplyFriend(showID),
    }
    const chat = {
      title: word('role_btn_private_chat'),
      isMain: isFriend,
      isBarred: lacksTrophiesToChat(),
      run: () => this.chat(),
    }
    const block = (): void =>
      ask(word('friend_add_blacklist_confirm', escapeMarkup(nickName)), 'block', () =>
        friends.requestC_Friend_AddBlackList(showID),
      )
    return [
      { title: word('role_btn_blacklist'), isSevere: true, run: block },
      isFriend ? removeFriend(showID, nickName) : add,
      ...(PageGlobals.isShieldShareAndChat() ? [] : [chat]),
    ]
  }

  private get apprenticeActions(): ProfileAction[] {
    const { m_data: player, apprentices } = this
    const type = apprentices.applyTypeFor(player)
    if (!type) return []
    const hasApplied = apprentices.role.applied.get(player.showID)
    return [
      {
        title: word(hasApplied ? 'UI_describe_163' : `apprentice_apply_${type}`),
        isBarred: hasApplied || apprentices.leaveLockLeft > 0,
        run: () => apprentices.applyTo(player.showID),
      },
    ]
  }

  private chat(): void {
    if (openPrivateChat(this.m_data)) this.hideScene()
  }
}
