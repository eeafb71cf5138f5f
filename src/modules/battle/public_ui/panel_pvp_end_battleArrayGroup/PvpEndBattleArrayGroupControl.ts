import { PanelControl } from '@/common/scene/PanelControl'
import { serverSeconds } from '@/common/time/serverClock'
import { word } from '@/globals/word'
import { UI_ViewPvpEndBattleArryGroup } from '@/guicode/viewuicode/game_pve'
import { AlertControl } from '@/modules/alert/panel_normal_alert/AlertControl'
import { roundScenes } from '@/modules/battleArraySelect/scenes'
import { showRoundMarks } from '@/modules/battleArraySelect/showRoundMarks'
import { VOBattleArraySelectControl } from '@/modules/battleArraySelect/vos/VOBattleArraySelectControl'
import { MeControl } from '@/modules/me_data/MeControl'
import type { PTCL_S_Fight_FightSingleEnd, PTCL_S_Role_FightBalance } from '@/modules/protocol/fight'
import { setting } from '@/modules/utils/setting'
import { single } from '@/utils/single'
import { BattleState, Camp } from '../../base/kinds'
import { PveControl } from '../../base/PveControl'
import { PveStateControl } from '../../base/state/PveStateControl'
import { ResultEmblems } from '../end_parts/ResultEmblems'

/** The end of one round. It counts down to the next choice; after the last round it leads to the end screen. */
export class PvpEndBattleArrayGroupControl extends PanelControl<UI_ViewPvpEndBattleArryGroup> {
  static readonly getInstance = single(
    () => new PvpEndBattleArrayGroupControl(UI_ViewPvpEndBattleArryGroup, roundScenes.roundEnd),
  )

  private readonly emblems = new ResultEmblems()
  private m_isWin = false
  private m_round = 0
  private balance: PTCL_S_Role_FightBalance | undefined

  showPvpEndShow({ roleIDWin, round }: PTCL_S_Fight_FightSingleEnd): void {
    AlertControl.getInstance().hideUI()
    this.m_isWin = MeControl.getInstance().isMe(roleIDWin)
    this.m_round = round
    this.balance = undefined
    this.scene.showScene()
  }

  /** The match is over. False if this panel isn't there to lead on: somebody has given up. */
  showEnsureBtn(balance: PTCL_S_Role_FightBalance): boolean {
    if (!this.isOnStage) return false
    this.balance = balance
    this.view.c_state_allEnd.page = 'over'
    this.countdown(this.view.m_txt_countdown, undefined)
    return true
  }

  override initOnceWhenOnShow(): void {
    this.view.m_btn_ensure.onClick(this, () => {
      this.hideScene()
      if (this.balance) PveControl.getInstance().showPveEnd(this.balance)
    })
  }

  override updateOnShow(): void {
    const { view, m_isWin: won, m_round: round } = this
    const seconds = setting('battle_single_end_time')
    view.c_state_allEnd.page = 'goes on'
    view.m_txt_round.text = word('arrayGroup_round', round)
    view.m_item_banner.c_result.pageIf('won', won)
    view.m_item_banner.t_show.play()
    this.emblems.show(view.m_item_banner.m_itemResult, won)
    showRoundMarks(view.m_list_result, VOBattleArraySelectControl.getInstance().resultsOf(Camp.own), round)
    this.countdown(view.m_txt_countdown, Math.ceil(serverSeconds()) + seconds, {
      format: String,
      ended: () => PveStateControl.getInstance().switchState(BattleState.selectArray),
    })
  }

  override updateOnHide(): void {
    this.emblems.clear()
  }
}
