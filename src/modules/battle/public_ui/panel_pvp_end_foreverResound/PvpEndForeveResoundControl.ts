import { SoundControl } from '@/common/sound/SoundControl'
import { type UI_ItemPvpEndResult, UI_ViewPvpEndForeverResound } from '@/guicode/viewuicode/game_pve'
import { AlertControl } from '@/modules/alert/panel_normal_alert/AlertControl'
import { single } from '@/utils/single'
import { FightType } from '../../base/fightTypes'
import { Camp } from '../../base/kinds'
import { EndSound, leaveBattle, reportOpponent } from '../end_parts/endScreen'
import { RivalsEndPage } from '../end_parts/RivalsEndPage'
import { showResult } from '../end_parts/resultPanel'
import { passRewards, showRewardTile } from '../end_parts/rewardTile'
import { endScenes } from '../end_parts/scenes'

/** The end of a fight in the guilds' forever resound. The first confirm shows its rewards, the second leaves. */
export class PvpEndForeveResoundControl extends RivalsEndPage<UI_ViewPvpEndForeverResound> {
  static readonly getInstance = single(
    () => new PvpEndForeveResoundControl(UI_ViewPvpEndForeverResound, endScenes.foreverResound),
  )

  protected readonly shareTask = -1

  override initOnceWhenOnShow(): void {
    super.initOnceWhenOnShow()
    this.view.m_btn_report.setClick(this, () => reportOpponent(FightType.ladder))
  }

  override updateOnShow(): void {
    const { view, record } = this
    AlertControl.getInstance().hideUI()
    super.updateOnShow()
    view.c_page.page = 'results'
    record.updateForeveResoundRewardData(this.balance.bWin)
    view.m_list_reward.fill(record.updateRewardTotalList(record.m_reward_all_list), showRewardTile)
  }

  protected override brag(): undefined {}

  protected leave(): void {
    const { view, record } = this
    if (view.c_page.page === 'results' && view.m_list_reward.dataSource?.length) {
      view.c_page.page = 'rewards'
      view.t_show.play()
      passRewards(view.m_list_reward)
      SoundControl.getInstance().playSoundById(EndSound.rewards)
    } else if (!view.t_show.playing) {
      record.queueRewards(record.m_reward_all_list)
      record.updateRewardThemeBoxExp()
      leaveBattle(this)
    }
  }

  protected showSide(camp: number, won: boolean): void {
    const panel: UI_ItemPvpEndResult = camp === Camp.own ? this.view.m_result_me : this.view.m_result_other
    const side = this.balance.foreverResound.getObj(0)?.[won ? 'winner' : 'loser']
    showResult(panel, camp, won, FightType.foreverResound)
    panel.m_txt_union_name.text = this.roleOf(camp).sociatyName
    panel.m_txt_foreveResound_sorce.text = side ? String(side.score) : ''
    panel.m_txt_foreveResound_addSorce.text = side && side.addScore > 0 ? `+${side.addScore}` : ''
    this.emblems.show(panel.m_itemResult, won)
  }
}
