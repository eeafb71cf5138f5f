import { TypeMatching } from '@/consts/TypeMatching'
import { UI_ViewDuelMatch } from '@/guicode/viewuicode/activity_duel_match'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { dress } from '@/modules/game_role_closet/dress'
import { VORoleClosetControl } from '@/modules/game_role_closet/vos/VORoleClosetControl'
import { mayPlayWithFriends, openRoomMenu } from '@/modules/gameMatch/panel_room/roomWays'
import { searchMatch } from '@/modules/playassemble/addMode'
import { showTeam, showTeamGem } from '@/modules/playassemble/kit/showTeam'
import { single } from '@/utils/single'
import { checkCanMatch } from '../checkCanMatch'
import { DuelMatchMainControl } from '../DuelMatchMainControl'
import { duelScenes } from '../scenes'
import { VoDuelMatchControl } from '../vos/VoDuelMatchControl'

/** Before a duel: the team, the position, and with whom. */
export class DuelMatchControl extends EventPage<UI_ViewDuelMatch> {
  static readonly getInstance = single(() => new DuelMatchControl(UI_ViewDuelMatch, duelScenes.match))

  private readonly store = VoDuelMatchControl.getInstance()

  override initOnceWhenOnShow(): void {
    this.view.m_btn_friend.onClick(this, () => mayPlayWithFriends() && this.leaveFor(openRoomMenu))
    this.view.m_btn_quick.onClick(this, () => this.leaveFor(searchMatch))
  }

  protected override draw(): void {
    const { view, activityID } = this
    dress(view.m_item_role, VORoleClosetControl.getInstance().curShowEquipment)
    showTeam(view.m_list_hero, this.store.teamOf(activityID).heroes)
    showTeamGem(view.m_item_gem, this.store.getServerData(activityID).gemMap.values, true, () => {
      this.hideScene()
      DuelMatchMainControl.getInstance().chooseTeam()
    })
    view.m_itemFightValue.m_txt_fighting.text = this.store.fightValue(activityID)
  }

  private leaveFor(way: (showType: number) => void): void {
    this.store.position = this.view.c_type.selectedIndex
    this.hideScene()
    // The duels may have ended meanwhile.
    if (checkCanMatch(this.activityID)) way(TypeMatching.MATCH_TYPE_DUEL_MATCH)
  }
}
