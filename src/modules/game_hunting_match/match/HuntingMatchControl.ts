/*
 * Lets the player pick a side and then look for a partner, through a room with friends or a quick
 * search. Both ways run through leaveFor, which puts the side into the shared store before
 * matching starts, since the room and match parameters are read from there. The heroes and the gem
 * are shown from the player's record.
 */
import { TypeMatching } from '@/consts/TypeMatching'
import { UI_ViewHuntingMatch } from '@/guicode/viewuicode/game_hunting_match'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { mayPlayWithFriends, openRoomMenu } from '@/modules/gameMatch/panel_room/roomWays'
import { searchMatch } from '@/modules/playassemble/addMode'
import { heroAt, showTeam, showTeamGem } from '@/modules/playassemble/kit/showTeam'
import { single } from '@/utils/single'
import { HuntingMatchMainControl } from '../HuntingMatchMainControl'
import { Position } from '../huntRules'
import { huntScenes } from '../scenes'
import { VoHuntingMatchControl } from '../VoHuntingMatchControl'

export class HuntingMatchControl extends EventPage<UI_ViewHuntingMatch> {
  static readonly getInstance = single(() => new HuntingMatchControl(UI_ViewHuntingMatch, huntScenes.match))

  private readonly store = VoHuntingMatchControl.getInstance()

  override initOnceWhenOnShow(): void {
    this.view.m_btn_friend.onClick(this, () => mayPlayWithFriends() && this.leaveFor(openRoomMenu))
    this.view.m_btn_quick.onClick(this, () => this.leaveFor(searchMatch))
  }

  override updateOnShow(): void {
    // Each opening starts again from no preference. The controller's pages must keep the order of
    // Position, as the index is stored as it is.
    this.view.c_pos.selectedIndex = Position.either
  }

  protected override draw(): void {
    const { heroMap, gemMap } = this.store.getData(this.activityID)
    showTeam(this.view.m_list_hero, heroMap.values.map(heroAt))
    // The team is changed on the main page, so this panel hides first. The two page modules import
    // each other, so the instance is fetched on the tap and not while loading.
    showTeamGem(this.view.m_item_gem, gemMap.values, true, () => {
      this.hideScene()
      HuntingMatchMainControl.getInstance().chooseTeam()
    })
  }

  private leaveFor(way: (showType: number) => void): void {
    // Must come before the way is started, or the parameters would carry the side of an earlier
    // visit.
    this.store.position = this.view.c_pos.selectedIndex
    this.hideScene()
    way(TypeMatching.MATCH_TYPE_HUNTING)
  }
}
