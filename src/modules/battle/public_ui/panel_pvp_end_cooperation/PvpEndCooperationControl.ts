import { SoundControl } from '@/common/sound/SoundControl'
import { word } from '@/globals/word'
import { type UI_panel_pvpendCamp, UI_ViewPvpEndCoopration } from '@/guicode/viewuicode/game_pve'
import { VOGameMatchControl } from '@/modules/gameMatch/vos/VOGameMatchControl'
import { VODropItemControl } from '@/modules/item_datas/VODropItemControl'
import type { VOItemBase } from '@/modules/item_datas/VOItemBase'
import { MeControl } from '@/modules/me_data/MeControl'
import { SHARE_TASKS } from '@/modules/platform_sdk/shareScreens'
import { ItemEffectTableDataUtils } from '@/modules/utils/items'
import { single } from '@/utils/single'
import { FIGHT_RULES, FightType } from '../../base/fightTypes'
import { Camp, Side } from '../../base/kinds'
import { EndPage } from '../end_parts/EndPage'
import { EndSound, leaveBattle } from '../end_parts/endScreen'
import { checkGoldPig } from '../end_parts/goldPig'
import { showDeck, showFigure, showGem, showMedals, showRole } from '../end_parts/resultPanel'
import { showRewardTile } from '../end_parts/rewardTile'
import { endScenes } from '../end_parts/scenes'
import { endHooks } from '../endHooks'
import { PvpHurtSummaryControl, SummaryMode } from '../panel_pve_hurtSummary/PvpHurtSummaryControl'
import { coopEndHooks } from './coopEndHooks'

export const PARTNERS_EMBLEM = 16001003
const WITH_EQUIPMENT: readonly number[] = [FightType.cooperation, FightType.cooperationActivity]
const WITH_OWN_MEDALS: readonly number[] = [FightType.unionWarBoss, FightType.bountyBoss]

const match = VOGameMatchControl.getInstance

/** The end of every battle that partners fight side by side. */
export class PvpEndCooperationControl extends EndPage<UI_ViewPvpEndCoopration> {
  static readonly getInstance = single(
    () => new PvpEndCooperationControl(UI_ViewPvpEndCoopration, endScenes.cooperation),
  )

  protected readonly shareTask = SHARE_TASKS.cooperationEnd
  private m_totalHram = 0
  /** The home player's share of the damage, in whole percent. */
  private m_hostHram = 0

  override initOnceWhenOnShow(): void {
    super.initOnceWhenOnShow()
    this.view.m_btn_addFriend.onClick(this, () => {
      if (coopEndHooks.addFriend?.(this.roleOf(Camp.other))) this.view.c_add_friend.page = 'request sent'
    })
  }

  override updateOnShow(): void {
    super.updateOnShow()
    const { view, balance } = this
    const ending = coopEndHooks.endings[balance.type]
    const harmOf = (side: number) =>
      this.record.getRoleInfo(match().getCampByHomeAway(side)).totalHarm.toNumber()
    const best = MeControl.getInstance().getFightData(balance.type)?.maxRound
    this.m_totalHram = harmOf(Side.home) + harmOf(Side.away)
    this.m_hostHram = this.m_totalHram && Math.trunc((100 * harmOf(Side.home)) / this.m_totalHram)
    this.emblems.play(view.m_itemResult, ending?.emblem?.(balance) ?? PARTNERS_EMBLEM)
    view.m_txt_round.text = word('pve_battle_wave', balance.round)
    view.c_record.pageIf('best so far', best && balance.round >= best)
    this.updatePlayerInfo(view.m_panel_camp_me, Camp.own)
    this.updatePlayerInfo(view.m_panel_camp_other, Camp.other)
    this.updateUnionView()
    this.showRewards()
    SoundControl.getInstance().playSoundById(EndSound.won)
    checkGoldPig(view.c_show_pig)
    ending?.opened?.(balance)
  }

  protected brag() {
    return { shareID: 7, type: 3, pvp_end_coop_round: this.balance.round }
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
    showMedals(panel, camp, !bWin)
    if (type === FightType.mythicPlus) panel.c_show_theme.page = 'no medals'
    if (camp === Camp.own && WITH_OWN_MEDALS.includes(type)) {
      const medals = endHooks.themeBox?.getThemeMedalNumToFight(!bWin, this.balance) ?? 0
      panel.m_txt_boss.text = String(medals * (ItemEffectTableDataUtils.getItemDataByTimeLimit() ? 2 : 1))
    }
    showGem(panel, camp)
    showFigure(panel, role)
  }

  private updateUnionView(): void {
    const { view, balance } = this
    const isAlone = !view.m_panel_camp_other.visible
    const isBoss = FIGHT_RULES[balance.type]?.isUnionBoss
    const isPerson = !isAlone && !match().getRoleAbstract(Camp.other).bRobot
    view.c_isUnionBoss.page = !isBoss
      ? 'ordinary'
      : isAlone
        ? 'guild boss alone'
        : 'guild boss with a partner'
    view.m_text_damage.text = String(coopEndHooks.endings[balance.type]?.bossDamage?.() ?? this.m_totalHram)
    view.c_add_friend.page =
      coopEndHooks.addFriend && isPerson && !isBoss ? 'friend request offered' : 'hidden'
    view.m_btn_report.visible = !isAlone
  }

  private prize(): VOItemBase[] {
    const { coopration, sociatyWar, bossRewardOrder } = this.balance
    const entry = coopration.values[0] ?? sociatyWar.values[0] ?? bossRewardOrder.values[0]
    return VODropItemControl.getInstance().getVOItemArrayByRewardItem(entry?.prize ?? [])
  }

  private showRewards(): void {
    const { view, balance } = this
    const items = this.record.updateRewardTotalList(this.prize())
    const isExplained = !items.length && balance.type === FightType.cooperation
    view.c_rewards.page = !isExplained ? 'rewards' : balance.round ? 'none left today' : 'round too low'
    view.m_list_reward.fill(items, showRewardTile)
  }
}
