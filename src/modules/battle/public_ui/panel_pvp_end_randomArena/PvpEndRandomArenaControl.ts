import { UI_ViewPvpEndRandomArena } from '@/guicode/viewuicode/game_pve'
import { VODropItemControl } from '@/modules/item_datas/VODropItemControl'
import { comeBackToMode } from '@/modules/playassemble/addMode'
import { EntryGroup } from '@/modules/playassemble/entryGroups'
import { StringUtils } from '@/utils/StringUtils'
import { single } from '@/utils/single'
import { FightType } from '../../base/fightTypes'
import { Camp } from '../../base/kinds'
import { leaveBattle, reportOpponent } from '../end_parts/endScreen'
import { checkGoldPig } from '../end_parts/goldPig'
import { RivalsEndPage } from '../end_parts/RivalsEndPage'
import { showDeck, showGem, showMedals, showRole } from '../end_parts/resultPanel'
import { fillRewards } from '../end_parts/rewardTile'
import { endScenes } from '../end_parts/scenes'

/** The fight types that end here, each with its group in the hub. */
export const ARENAS: Readonly<Record<number, number>> = {
  [FightType.randomArena]: EntryGroup.randomArena,
  [FightType.copyArena]: EntryGroup.copyArena,
  [FightType.limitChallenge]: EntryGroup.limitChallenge,
  [FightType.winStreak]: EntryGroup.winStreak,
}
export class PvpEndRandomArenaControl extends RivalsEndPage<UI_ViewPvpEndRandomArena> {
  static readonly getInstance = single(
    () => new PvpEndRandomArenaControl(UI_ViewPvpEndRandomArena, endScenes.arena),
  )

  /** No task pays for a share here. */
  protected readonly shareTask = -1

  override initOnceWhenOnShow(): void {
    super.initOnceWhenOnShow()
    this.view.m_btn_report.setClick(this, () => reportOpponent(FightType.randomArena))
  }

  override updateOnShow(): void {
    super.updateOnShow()
    const { view, record } = this
    const { bWin: won } = this.balance
    const rewards = record.updateRewardTotalList(this.prize())
    view.m_group_reward.visible = rewards.length > 0
    fillRewards(view.m_list_reward, rewards)
    if (won) checkGoldPig(view.c_show_pig)
  }

  protected leave(): void {
    this.record.queueRewards(this.prize())
    this.record.updateRewardThemeBoxExp()
    comeBackToMode(ARENAS[this.balance.type])
    leaveBattle(this)
  }

  private prize() {
    return VODropItemControl.getInstance().getVOItemArrayByRewardItem(
      this.balance.battle.getObj(0)?.winner.prize ?? [],
    )
  }

  protected showSide(camp: number, won: boolean): void {
    const panel = camp === Camp.own ? this.view.m_result_me : this.view.m_result_other
    const role = this.roleOf(camp)
    const tally = this.balance.randomArena.getObj(role.roleID)
    panel.m_txt_rate.text = tally
      ? StringUtils.formatRate(tally.winNum, tally.winNum + tally.LostNum)
      : '100%'
    panel.m_txt_score.text = role.score
    showRole(panel.m_item_role, role)
    showDeck(panel, role, false)
    showMedals(panel, camp, won)
    showGem(panel, camp)
    this.emblems.show(panel.m_itemResult, won)
  }
}
