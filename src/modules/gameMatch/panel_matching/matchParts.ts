import type { ViewControl } from '@/common/scene/ViewControl'
import { word } from '@/globals/word'
import type { UI_ItemHeroList } from '@/guicode/viewuicode/basic_component'
import type { UI_PanelFirstWin, UI_PanelSpeedUp } from '@/guicode/viewuicode/game_match'
import { EventType } from '@/modules/activitys/EventType'
import { hint } from '@/modules/hint/hint'
import type { RealItem } from '@/modules/item_datas/VOItemBase'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import { showHeroCard } from '@/modules/items/showHeroCard'
import { showLegendGem } from '@/modules/items/showLegendGem'
import { MeControl } from '@/modules/me_data/MeControl'
import { itemsOf, showItem } from '@/modules/panels/drops'
import { explain } from '@/modules/panels/explain'
import { SendCooperation } from '@/modules/protocol/cooperation'
import { TaskState } from '@/modules/task/taskKinds'
import { ServiceTask } from '@/modules/task/vo/ServiceTask'
import { game } from '@/modules/utils/game'
import { setting } from '@/modules/utils/setting'
import type { Component } from '@/uikit/Component'
import { bestRound } from '../cooperation/coopDay'
import { firstWinTasks, isLimitChallengeDue, limitChallengeTasks } from '../cooperation/coopTasks'
import { whyNoSweep } from '../cooperation/mayCooperate'
import { CoopRechargeControl } from '../panel_coop_recharge/CoopRechargeControl'
import { MopUpControl } from '../panel_mop_up/MopUpControl'

// What the panels before a versus and a co-op battle both have.

export interface Team {
  readonly heroes: readonly VOItemHero[]
  readonly gem?: RealItem
}

const lineUp = (): Team => {
  const bag = VOItemControl.getInstance()
  return { heroes: bag.getDefaultHeros(), gem: bag.currentBattleArrayGem }
}

export function showTeam(view: UI_ItemHeroList, { heroes, gem }: Team = lineUp()): void {
  view.m_list_hero.fill(heroes, showHeroCard)
  view.c_is_gem.pageIf('gem', gem)
  showLegendGem(view.m_item_gem, gem)
}

/** The day's first wins; once they are taken, the limit challenge while it runs. */
export function showRoundRewards(host: ViewControl<Component>, view: UI_PanelFirstWin): void {
  const isChallenge = isLimitChallengeDue()
  const tasks = isChallenge ? limitChallengeTasks() : firstWinTasks()
  view.m_txt_title.text = word(isChallenge ? 'coop_limit_challenge' : 'txt_battle_reward_1')
  host.countdown(view.m_txt_info, isChallenge ? `CD_ACTIVITY_CLIENT_${EventType.coopChallenge}` : undefined, {
    word: 'coop_ends_in',
  })
  if (!isChallenge) view.m_txt_info.text = word('txt_battle_reward_2')
  view.m_list_reward.fill(tasks, (cell, { id, state, tableData }) => {
    const isDue = state === TaskState.finished
    showItem(cell, itemsOf(tableData.prizeID)[0], !isDue)
    cell.m_txt_num.text = ''
    cell.m_txt_info.text = word(tableData.info2, tableData.info3)
    cell.c_state.selectedIndex = state
    cell.setClick(cell, () => isDue && ServiceTask.getInstance().requestC_Role_TakeTask(id))
  })
}

/** Only for whoever has come far, and has it or can buy it. */
export function showSpeedUp(view: UI_PanelSpeedUp): void {
  const { coopRecharge, speedup } = MeControl.getInstance().voRole
  const box = view.m_check_speedup
  const hasComeFar = bestRound() >= setting('cooperation_vip_limit_maxround')
  view.visible = hasComeFar && (!!coopRecharge || game.mayRecharge())
  view.c_state.pageIf('privilege owned', coopRecharge)
  box.selected = coopRecharge && speedup
  view.m_btn_detail.setClick(view, () => explain(view.m_btn_detail, word('coop_speed_tip')))
  box.setClick(view, () => {
    box.selected = coopRecharge && speedup
    if (coopRecharge) SendCooperation.__cs__p_role_setcooperationvip({ isUse: !speedup })
    else CoopRechargeControl.getInstance().scene.showScene()
  })
}

export function openMopUp(): void {
  const refusal = whyNoSweep()
  if (refusal) hint(refusal, setting('cooperation_today_max_round'))
  else MopUpControl.getInstance().scene.showScene()
}
