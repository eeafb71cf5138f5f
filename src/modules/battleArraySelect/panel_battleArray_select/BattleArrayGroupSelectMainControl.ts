import { PanelControl } from '@/common/scene/PanelControl'
import { DUEL } from '@/common/subloading/GameSubloadingView'
import { secondsUntil } from '@/common/time/serverClock'
import { timer } from '@/engine/Timer'
import { word } from '@/globals/word'
import {
  type UI_ItemBattleArrayHero,
  type UI_ItemBattleArraySelect,
  UI_ViewBattleArraySelect,
} from '@/guicode/viewuicode/game_battleArrayGroup_select'
import { ask } from '@/modules/alert/ask'
import { AlertControl } from '@/modules/alert/panel_normal_alert/AlertControl'
import { Camp } from '@/modules/battle/base/kinds'
import { priceOfGivingUp } from '@/modules/battle/public_ui/panel_pve_play/priceOfGivingUp'
import { ServiceBattleControl } from '@/modules/battle/service/ServiceBattleControl'
import { VOGameMatchControl } from '@/modules/gameMatch/vos/VOGameMatchControl'
import { hint } from '@/modules/hint/hint'
import { VOItemFactory } from '@/modules/item_datas/VOItemFactory'
import { showRival } from '@/modules/leagues/showRival'
import { fight, SendFight } from '@/modules/protocol/fight'
import { setting } from '@/modules/utils/setting'
import type { UIList } from '@/uikit/uikit_extension_core/UIList'
import { single } from '@/utils/single'
import { roundScenes } from '../scenes'
import { showRoundMarks } from '../showRoundMarks'
import { RoundResult, type Team, VOBattleArraySelectControl } from '../vos/VOBattleArraySelectControl'

/** No longer than a round's opening: the first monsters must be seen. */
const VERSUS_MS = 1300

const fightType = (): number => VOGameMatchControl.getInstance().getMatchData()?.fightType ?? 0

/** Before each round: the choice of a team, and then the two teams that meet. */
export class BattleArrayGroupSelectMainControl extends PanelControl<UI_ViewBattleArraySelect> {
  static readonly getInstance = single(
    () => new BattleArrayGroupSelectMainControl(UI_ViewBattleArraySelect, roundScenes.select),
  )

  private readonly store = VOBattleArraySelectControl.getInstance()
  /** 0 until the player has tapped one. */
  private m_currentArraySelect = 0
  private isSent = false
  /** The marks of the last round have popped up. */
  private isNewsShown = false

  /** The team that a confirm sends: the first that hasn't fought, unless another one was tapped. */
  private get chosen(): number {
    return this.m_currentArraySelect || (this.store.getNoSelectBattleArrayID(Camp.own)?.arrayID ?? 0)
  }

  /** The round has begun behind it. */
  showPanelVS(): void {
    if (!this.isOnStage) return
    AlertControl.getInstance().hideUI()
    this.view.c_state.page = 'versus'
    this.view.m_loader_duel.url = DUEL
    this.view.t_versus.play()
    timer.once(VERSUS_MS, this, this.hideScene)
  }

  /** The server has opened the choice, perhaps anew: one that was sent may have been refused, or lost with the line. */
  reopen(): void {
    this.isSent = false
  }

  override initOnceWhenOnShow(): void {
    this.view.m_btn_comfirm.onClick(this, this.confirm)
    this.view.m_btn_quit.onClick(this, () =>
      ask(
        [...priceOfGivingUp(fightType()), 'arrayGroup_select_giveUp' as const]
          .map(key => word(key))
          .join('<br>'),
        'giveUp',
        () => {
          SendFight.__cs__p_fight_give_up({ type: 0 })
          this.lockUntil(fight.Fight_FightEnd)
        },
      ),
    )
  }

  override updateOnShow(): void {
    this.m_currentArraySelect = 0
    this.isSent = this.isNewsShown = false
    this.view.c_state.page = 'selection'
    timer.clear(this, this.hideScene)
    this.watch(this.store, 'ROUNDS_CHANGE')
  }

  protected override draw(): void {
    const { view, store } = this
    const match = VOGameMatchControl.getInstance()
    view.m_txt_round.text = view.m_txt_round_vs.text = word('arrayGroup_round', store.m_round)
    view.c_lock.pageIf('locked', store.lockedOf(Camp.own))
    view.c_otherLock.pageIf('locked', store.lockedOf(Camp.other))
    for (const [camp, side] of [
      [Camp.own, 'me'],
      [Camp.other, 'other'],
    ] as const) {
      const card = view[`m_roleInfo_${side}`]
      showRival(card, match.getRoleAbstract(camp), fightType())
      showRoundMarks(card.m_list_result, store.resultsOf(camp), this.isNewsShown ? 0 : store.m_round - 1)
      view[`m_list_array_${side}`].fill(store.teamsOf(camp), (row, team) => this.drawTeam(row, team, camp))
      showHeroes(view[`m_list_select_${side}`], store.lockedOf(camp), camp, false)
    }
    this.isNewsShown = true
    this.drawTime()
  }

  /** Of the rival's teams only those that have fought are known. */
  private drawTeam(row: UI_ItemBattleArraySelect, team: Team, camp: number): void {
    const { arrayID, arrayIndex, result, lock } = team
    const isOwn = camp === Camp.own
    const isUnused = result === RoundResult.notFought
    const isOpen = isOwn && isUnused && !this.store.lockedOf(camp)
    row.name = `${isOwn ? 'team' : 'rival_team'}_${arrayIndex + 1}`
    row.m_txt_index.text = arrayIndex + 1
    if (!isUnused) row.c_state.page = result === RoundResult.won ? 'won' : 'lost'
    else if (isOwn && lock) row.c_state.page = 'locked'
    else row.c_state.page = isOpen && arrayID === this.chosen ? 'chosen' : 'free'
    row.m_list_hero.grayed = !isUnused
    showHeroes(row.m_list_hero, team, camp, !isOwn && isUnused)
    row.setClick(this, () => {
      if (isOpen && !this.isSent) this.m_currentArraySelect = arrayID
      this.redraw()
    })
  }

  /** The own time ends early, so that the team that is marked by then still reaches the server. */
  private drawTime(): void {
    const { m_endTime: endTime } = this.store
    const cut = setting('arrayGroup_select_cut_time')
    const deadline = endTime ? Math.floor(endTime / 1000) - cut : undefined
    this.countdown(this.view.m_txt_countdown, deadline, { format: String, ended: () => this.confirm() })
    if (deadline && secondsUntil(deadline) <= 0) this.confirm()
  }

  private confirm(): void {
    if (this.isSent || !this.store.m_endTime || this.store.lockedOf(Camp.own)) return
    if (!this.chosen) return void hint('arrayGroup_select_null')
    this.isSent = true
    ServiceBattleControl.getInstance().requestBattle_SelectCurrentGroup(this.chosen)
  }
}

function showHeroes(
  list: UIList<UI_ItemBattleArrayHero>,
  team: Team | undefined,
  camp: number,
  isMasked: boolean,
): void {
  list.fill(team?.battArray.heros.values ?? [], (cell, { heroID, heroLevel }) => {
    const hero = isMasked ? undefined : VOItemFactory.createHero(heroID, heroLevel)
    cell.c_mask.pageIf('shown', hero)
    cell.c_quality.selectedIndex = hero?.baseData.quality ?? 0
    cell.m_loader_icon.url = hero?.getHeroIcon() ?? ''
    cell.m_txt_lv.text = camp === Camp.own ? word('common_level', heroLevel) : ''
    if (hero) VOItemFactory.voItemToPool(hero)
  })
}
