import type { UI_panel_pvpendCamp, UI_ViewPvpEndCoopration } from '@/guicode/viewuicode/game_pve'
import { VOFriendControl } from '@/modules/game_social/panel_myfriend/vos/VOFriendControl'
import { VOGameMatchControl } from '@/modules/gameMatch/vos/VOGameMatchControl'
import type { VOItemBase } from '@/modules/item_datas/VOItemBase'
import { SHARE_TASKS } from '@/modules/platform_sdk/shareScreens'
import { VoThemeBoxControl } from '@/modules/themebox/vos/VoThemeBoxControl'
import { FIGHT_RULES, FightType } from '../../base/fightTypes'
import { Camp, Side } from '../../base/kinds'
import { EndPage, type EndView } from '../end_parts/EndPage'
import { leaveBattle } from '../end_parts/endScreen'
import { bestHeroOf } from '../end_parts/heroEntry'
import { holdsMedals, withCard } from '../end_parts/prizeMedals'
import { showDeck, showFigure, showGem, showMedals, showRole } from '../end_parts/resultPanel'
import { PvpHurtSummaryControl, SummaryMode } from '../panel_pve_hurtSummary/PvpHurtSummaryControl'

const WITH_EQUIPMENT: readonly number[] = [
  FightType.cooperation,
  FightType.cooperationActivity,
  FightType.huntingRace,
  FightType.duelMatch,
]

const match = VOGameMatchControl.getInstance
const friends = VOFriendControl.getInstance

type Members =
  | 'm_panel_camp_me'
  | 'm_panel_camp_other'
  | 'm_loader_best_me'
  | 'm_loader_best_other'
  | 'm_btn_addFriend'
  | 'c_add_friend'

/** An end screen that shows two partners with their shares of the damage. */
export abstract class PartnersEndPage<
  View extends EndView & Pick<UI_ViewPvpEndCoopration, Members>,
> extends EndPage<View> {
  protected readonly shareTask = SHARE_TASKS.cooperationEnd
  protected m_totalHram = 0
  /** The home player's share of the damage, in whole percent. */
  private m_hostHram = 0

  override initOnceWhenOnShow(): void {
    super.initOnceWhenOnShow()
    this.view.m_btn_addFriend.onClick(this, () =>
      friends().requestC_Friend_ApplyFriend(this.roleOf(Camp.other).showID),
    )
  }

  /** What flies to the resource bar at home. */
  protected abstract prize(): VOItemBase[]

  override updateOnShow(): void {
    super.updateOnShow()
    const { view } = this
    const harmOf = (side: number) =>
      this.record.getRoleInfo(match().getCampByHomeAway(side)).totalHarm.toNumber()
    this.m_totalHram = harmOf(Side.home) + harmOf(Side.away)
    this.m_hostHram = this.m_totalHram && Math.trunc((100 * harmOf(Side.home)) / this.m_totalHram)
    this.updatePlayerInfo(view.m_panel_camp_me, Camp.own)
    this.updatePlayerInfo(view.m_panel_camp_other, Camp.other)
    view.m_loader_best_me.url = bestHeroOf(this.record.getRoleInfo(Camp.own))
    view.m_loader_best_other.url = bestHeroOf(this.record.getRoleInfo(Camp.other))
    view.m_btn_report.visible = view.m_panel_camp_other.visible
    this.showFriendRequest()
    for (const change of ['FRIEND_CHANGE', 'FRIEND_RECOMMENDED_LIST'] as const)
      this.hear(friends(), change, this.showFriendRequest)
  }

  /** Only the server knows whether the partner can be asked. */
  private showFriendRequest(): void {
    const partner = this.roleOf(Camp.other)
    const { showID } = partner
    const { isFull } = friends()
    const isPerson = !!partner.nickName && !match().getRoleAbstract(Camp.other).bRobot
    const isBoss = FIGHT_RULES[this.balance.type]?.isUnionBoss
    // Not to a friend, nor to who has too few trophies. Where the list has no room, the offer is grey, and a tap tells why.
    const mayAsk = !friends().getGoodFriendByID(showID) && (isFull || !friends().refusalOf(showID))
    const isOffered = isPerson && !isBoss && mayAsk
    const page = friends().SendFriendApply.has(showID) ? 'request sent' : 'friend request offered'
    this.view.c_add_friend.page = isOffered ? page : 'hidden'
    this.view.m_btn_addFriend.grayed = isFull
  }

  protected openHurtSummary(): void {
    const [own, other] = [this.roleOf(Camp.own), this.roleOf(Camp.other)]
    const summary = PvpHurtSummaryControl.getInstance()
    summary.openPvpHurtSummaryView(
      own,
      other,
      true,
      this.m_hostHram,
      match().getHomeAway(),
      SummaryMode.cooperation,
    )
  }

  protected leave(): void {
    this.record.queueRewards(this.prize())
    this.record.updateRewardThemeBoxExp()
    leaveBattle(this)
  }

  private updatePlayerInfo(panel: UI_panel_pvpendCamp, camp: number): void {
    const { type, bWin } = this.balance
    const role = this.roleOf(camp)
    const isHost = match().getHomeAwayByCamp(camp) === Side.home
    const share = this.m_totalHram && (isHost ? this.m_hostHram : 100 - this.m_hostHram)
    panel.visible = !!role.nickName
    showRole(panel.m_item_role, role)
    showDeck(panel, role, WITH_EQUIPMENT.includes(type))
    panel.m_progress_harm.max = 100
    panel.m_progress_harm.value = share
    panel.m_progress_harm.title = `${share}%`
    const inPrize = holdsMedals(type)
      ? VoThemeBoxControl.getInstance().getThemeMedalNumToFight(!bWin, this.balance)
      : undefined
    showMedals(panel, camp, !bWin, inPrize && withCard(inPrize))
    showGem(panel, camp)
    showFigure(panel, role)
  }
}
