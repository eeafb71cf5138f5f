/*
 * Shows how a battle ended: the points of both sides, the player's rewards, and a total that
 * counts up. All figures come from the balance through sideOf, which picks the winner's or the
 * loser's part. The rewards shown at the start are taken again from the same part when the player
 * leaves, and are then queued for showing outside the battle.
 */
import { timer } from '@/engine/Timer'
import { withCommas } from '@/engine/text/withCommas'
import { word } from '@/globals/word'
import { UI_ViewPvpEndGodAndDevil } from '@/guicode/viewuicode/game_pve'
import { Camp } from '@/modules/battle/base/kinds'
import { countScore, leaveBattle } from '@/modules/battle/public_ui/end_parts/endScreen'
import { checkGoldPig } from '@/modules/battle/public_ui/end_parts/goldPig'
import { RivalsEndPage } from '@/modules/battle/public_ui/end_parts/RivalsEndPage'
import { showDeck, showGem, showMedals, showRole } from '@/modules/battle/public_ui/end_parts/resultPanel'
import { fillRewards } from '@/modules/battle/public_ui/end_parts/rewardTile'
import { withRewardPopUp } from '@/modules/gameItems/showRewards'
import { ItemType } from '@/modules/item_datas/itemKinds'
import { VODropItemControl } from '@/modules/item_datas/VODropItemControl'
import { comeBackToMode } from '@/modules/playassemble/addMode'
import { EntryGroup } from '@/modules/playassemble/entryGroups'
import { PTCL_T_FightBalance_GodDemonSide } from '@/modules/protocol/fight'
import { ItemTableData } from '@/staticdata/items'
import { single } from '@/utils/single'
import { TeamType } from '../godRules'
import { godScenes } from '../scenes'

/**
 * The old total stands still for this long before it starts to count.
 */
const BEGINS_MS = 1000

export class GodVsDemonResultControl extends RivalsEndPage<UI_ViewPvpEndGodAndDevil> {
  static readonly getInstance = single(
    () => new GodVsDemonResultControl(UI_ViewPvpEndGodAndDevil, godScenes.result),
  )

  /** No task pays for a share here. */
  protected readonly shareTask = -1

  override updateOnShow(): void {
    super.updateOnShow()
    const { view } = this
    const { bWin: won } = this.balance
    const { score, addScore, totalScore } = this.sideOf(won)
    const rewards = this.record.updateRewardTotalList(this.prize())
    view.m_group_reward.visible = rewards.length > 0
    fillRewards(view.m_list_reward, rewards)
    const { m_txt_total: total } = view.m_result_me
    // Undoes this battle's gain: with a total of 1000, 30 points and 15 extra, the count runs from
    // 955 to 1000. The extra points are not contained in score, so both are taken off.
    const before = totalScore - score - addScore
    total.text = before
    timer.once(BEGINS_MS, this, countScore, [total, before, totalScore])
    if (won) checkGoldPig(view.c_show_pig)
    this.offerToShowPartner()
  }

  override updateOnHide(): void {
    super.updateOnHide()
    // Whoever leaves within the first second would otherwise start the count on a hidden page. The
    // timer is found by the same object and function that it was set with.
    timer.clear(this, countScore)
  }

  /**
   * Replaces the base class's version and yields nothing.
   */
  protected override brag(): undefined {}

  /**
   * Leaving the battle comes last, since the steps before it still read its record and its
   * balance.
   */
  protected leave(): void {
    this.record.queueRewards(this.prize())
    this.record.updateRewardThemeBoxExp()
    comeBackToMode(EntryGroup.godVsDemon)
    leaveBattle(this)
  }

  /**
   * camp chooses the panel and the role, won chooses the figures. The two must belong together, or
   * a panel shows the other side's points.
   */
  protected showSide(camp: number, won: boolean): void {
    const panel = camp === Camp.own ? this.view.m_result_me : this.view.m_result_other
    const { score, addType, addScore, totalScore } = this.sideOf(won)
    showRole(panel.m_item_role, this.roleOf(camp))
    showDeck(panel, this.roleOf(camp))
    showGem(panel, camp)
    showMedals(panel, camp, won)
    panel.m_txt_score.text = `+${withCommas(score)}`
    panel.m_txt_win_info.text = word(`god_vs_demon_text_battle_end_${won ? 'win' : 'lose'}`)
    // Both a type and points are needed: if either is 0, the extra part stays off.
    panel.c_extra.pageIf('extra points', addType && addScore)
    // Every type other than god reads as demon.
    panel.m_txt_extra_info.text = word(
      `god_vs_demon_text_battle_end_${addType === TeamType.god ? 'god' : 'demon'}_extra`,
    )
    panel.m_txt_sore_extra.text = `+${withCommas(addScore)}`
    panel.m_txt_total.text = totalScore
  }

  /** A player who shows off the next rewards also tells of the partner that this battle has brought. */
  private offerToShowPartner(): void {
    // The first partner in the prize is taken. Drops that the item table does not know are passed
    // over.
    const partner = this.sideOf(this.balance.bWin).prize.find(
      ({ dropID }) => ItemTableData.getData(dropID)?.type === ItemType.partner,
    )
    if (!partner) return
    withRewardPopUp(popUp => {
      popUp.shareObj = [partner]
    })
  }

  /**
   * won is the result of the side asked for, not of the player. Where the balance has no such
   * part, an empty one is returned, so callers need no checks.
   */
  private sideOf(won: boolean): PTCL_T_FightBalance_GodDemonSide {
    return (
      this.balance.godDemon.getObj(0)?.[won ? 'winner' : 'loser'] ?? new PTCL_T_FightBalance_GodDemonSide()
    )
  }

  /**
   * Takes the part that matches the player's own result, so the loser's prize is shown after a
   * defeat.
   */
  private prize() {
    return VODropItemControl.getInstance().getVOItemArrayByRewardItem(this.sideOf(this.balance.bWin).prize)
  }
}
