/*
 * Runs the screen of a ban-pick match from the entry check to the start of the battle. The store
 * holds the room and the own pick, and its change event leads to followStep, which redraws and, on
 * a new step, resets what belongs to the old one. Taps on heroes either change the pick in the
 * store or mark a rival's hero here. Bans and picks are sent by button or by timers that each
 * drawing sets from the state's end time. After the show, endShow hands over to the matching
 * control.
 */
import { AssetControl } from '@/common/assets/AssetControl'
import { PanelControl } from '@/common/scene/PanelControl'
import { SceneControl } from '@/common/scene/SceneControl'
import { SceneId } from '@/common/scene/sceneKinds'
import { DUEL } from '@/common/subloading/GameSubloadingView'
import { secondsUntil } from '@/common/time/serverClock'
import { timer } from '@/engine/Timer'
import { word } from '@/globals/word'
import type { UI_ItemHeroIcon } from '@/guicode/viewuicode/basic_component'
import { type UI_ItemBanPKRoleInfo, UI_ViewBanPKMain } from '@/guicode/viewuicode/game_banPK'
import { Camp } from '@/modules/battle/base/kinds'
import { TEAM_SIZE } from '@/modules/battle/base/rules'
import { showQualityTabs } from '@/modules/common_choose_hero/TeamPicker'
import { MatchingControl } from '@/modules/gameMatch/panel_matching/MatchingControl'
import { VOGameMatchControl } from '@/modules/gameMatch/vos/VOGameMatchControl'
import { hint } from '@/modules/hint/hint'
import { ItemType } from '@/modules/item_datas/itemKinds'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { VOItemFactory } from '@/modules/item_datas/VOItemFactory'
import { showHeroCard } from '@/modules/items/showHeroCard'
import { showRival } from '@/modules/leagues/showRival'
import { banpk, SendBanPK } from '@/modules/protocol/banpk'
import { qualityOf } from '@/modules/utils/items'
import { setting } from '@/modules/utils/setting'
import { single } from '@/utils/single'
import { RoomState } from '../roomStates'
import { banPickScenes } from '../scenes'
import { VOBanPKControl } from '../vos/VOBanPKControl'

type Step = 'ban' | 'pick' | 'show'

/**
 * States without an entry, such as the meeting and the end, keep the step that is already on
 * screen.
 */
const STEPS: Readonly<Record<number, Step | undefined>> = {
  [RoomState.firstBan]: 'ban',
  [RoomState.secondBan]: 'ban',
  [RoomState.pick]: 'pick',
  [RoomState.show]: 'show',
}
const SHOW_MS = 2500
/** A hero that is marked, but not banned yet, is banned so long before the time is up. */
const BAN_CUT_SECONDS = 1

/**
 * Cuts or pads the list to the given length, with 0 for an empty slot: [7, 9] with length 3
 * becomes [7, 9, 0].
 */
const slotsOf = (heroIds: readonly number[], length: number): number[] =>
  Array.from({ length }, (_, at) => heroIds[at] ?? 0)

/** The screen of a ban-pick room. It shows the step that the server's state names. */
export class BanPKMainControl extends PanelControl<UI_ViewBanPKMain> {
  static readonly getInstance = single(() => new BanPKMainControl(UI_ViewBanPKMain, banPickScenes.main))

  private readonly store = VOBanPKControl.getInstance()
  private m_currentStep: Step | undefined
  private m_currentHeroType = 0
  /**
   * The rival's hero marked for the ban, 0 for none. The mark lives only here until sendBan.
   */
  private toBan = 0
  /** The lock by the clock is tried once: were it refused, it would be sent without end. */
  private wasLockedByClock = false

  /** The way into a ban-pick match. */
  sendBanMatch(showType = 0, banPick = 0, id = 0, onCancel?: () => void): void {
    if (this.store.isRoomOpen) return void this.scene.showScene()
    const matching = MatchingControl.getInstance()
    // The rule has to be set before it is read below. A league without a ban-pick rule ends the
    // attempt without a word.
    this.store.updateBanPickTableData(matching.getFightTypeByMatchType(showType), [id])
    const rule = this.store.m_banPickTableData
    if (!rule) return
    // Bans of both players hold for both, so in the worst case all of them hit own heroes: 5 picks
    // and 2 bans each need 5 + 2 * 2 = 9 heroes.
    const needed = rule.pickCount + 2 * rule.banCount
    if (VOItemControl.getInstance().getItemsByType(ItemType.hero).length < needed)
      hint('banPK_hero_min_hint', needed)
    else {
      AssetControl.getInstance().fetchAhead(this.scene.getSubloadlist())
      matching.showScene(showType, banPick, 0, onCancel)
    }
  }

  /** The server has told the room's state. Whoever comes only for the show goes straight to the battle. */
  followRoom(): void {
    const state = this.store.m_roomState
    // hasLeft compares states, so a screen closed in the first ban comes back with the second one.
    const isComing = state < RoomState.show && !this.isOnStage && !this.store.hasLeft
    if (isComing) return void this.scene.showScene()
    MatchingControl.getInstance().hideScene()
    // During the show an ended room leaves the screen open, since endShow has yet to start the
    // battle.
    if (state === RoomState.ended && !this.store.isShowing) this.hideScene()
  }

  override initOnceWhenOnShow(): void {
    this.view.m_btn_close.onClick(this, () => {
      hint('banPK_goes_on')
      // Closing doesn't end the room. The state is noted so that further news of the same state
      // doesn't bring the screen back.
      this.store.leave()
      this.hideScene()
    })
    this.view.m_btn_disable.onClick(this, this.ban)
    this.view.m_btn_lockHero.onClick(this, () =>
      this.store.getSelectHeroListByCamp(Camp.own).length < TEAM_SIZE
        ? hint('hero_picker_incomplete')
        : this.lock(),
    )
  }

  override updateOnShow(): void {
    // Until now it has shown the opponent: else the page before would flash up.
    MatchingControl.getInstance().hideScene()
    SceneControl.getInstance()
      .scenes()
      .find(({ sceneId }) => sceneId === SceneId.chat)
      ?.hideScene()
    // Makes followStep take the step as new even if it is the one shown last time, so the page,
    // the marks and the animation are set up again.
    this.m_currentStep = undefined
    this.view.m_loader_duel.url = DUEL
    this.hear(this.store, 'BAN_PICK_CHANGE', this.followStep)
    this.followStep()
  }

  override updateOnHide(): void {
    // A hidden screen must not keep the battle waiting for a show that nobody sees.
    this.store.isShowing = false
    timer.clear(this, this.endShow)
  }

  /** At once, not at the next drawing: the match comes right behind the state of the show. */
  private followStep(): void {
    const step = STEPS[this.store.m_roomState] ?? this.m_currentStep ?? 'ban'
    // Comes before the early return because bans and picks also change the picture within a step.
    this.redraw()
    if (step === this.m_currentStep) return
    this.m_currentStep = step
    this.toBan = 0
    // The clock of a match whose picks were locked early may have run out since.
    this.wasLockedByClock = false
    this.chooseQuality(0)
    this.view.c_step.page = step
    this.view[step === 'show' ? 't_show' : 't_step'].play()
    this.store.isShowing = step === 'show'
    if (step === 'show') timer.once(SHOW_MS, this, this.endShow)
  }

  private endShow(): void {
    this.store.isShowing = false
    // Without match data only the flag falls, and nothing is started from here.
    if (VOGameMatchControl.getInstance().getMatchData()) MatchingControl.getInstance().enterGame()
  }

  protected override draw(): void {
    const { view, store } = this
    const picked = store.getSelectHeroListByCamp(Camp.own)
    const isPicking = this.m_currentStep === 'pick'
    const banWord = store.isOwnTurnToBan ? 'banPK_turn_own' : 'banPK_turn_other'
    view.m_txt_step.text = word(isPicking ? 'banPK_pick' : banWord)
    view.c_lockFinish.pageIf('locked', store.isLocked(Camp.own))
    view.c_otherLockFinish.pageIf('locked', store.isLocked(Camp.other))
    view.m_btn_disable.grayed = !store.isOwnTurnToBan || !this.toBan
    view.m_btn_lockHero.grayed = picked.length < TEAM_SIZE
    this.drawPlayer(view.m_roleInfo_me, Camp.own)
    this.drawPlayer(view.m_roleInfo_other, Camp.other)
    view.m_list_select_me.fill(slotsOf(picked, TEAM_SIZE), (card, id, at) => {
      card.name = `slot_${at + 1}`
      this.drawHero(card, Camp.own, id)
      // An empty slot has id 0 and ignores the tap. A filled one takes its hero out of the pick.
      card.setClick(this, () => id && store.toggle(id))
    })
    view.m_list_select_other.fill(store.getSelectHeroListByCamp(Camp.other), (card, id) =>
      this.drawHero(card, Camp.other, id),
    )
    // The show has neither a hero list nor a clock, so no further timers are set from here.
    if (this.m_currentStep === 'show') return
    // The ban steps list the rival's heroes even while the rival is the one to ban. A mark of 0
    // matches no hero.
    this.drawChoice(isPicking ? Camp.own : Camp.other, isPicking ? picked : [this.toBan])
    this.drawTime(isPicking)
  }

  private drawPlayer(card: UI_ItemBanPKRoleInfo, camp: number): void {
    const { store } = this
    const bans = slotsOf(store.getDisableHeroListByCamp(camp), store.m_banPickTableData?.banCount ?? 0)
    showRival(card, store.getRoleInfo(camp), store.fightType)
    card.m_list_disable.fill(bans, (cell, id) => {
      // A player's bans come from the other side's heroes, so level and skin are looked up there.
      this.drawHero(cell, camp === Camp.own ? Camp.other : Camp.own, id)
      cell.c_select.page = 'not allowed'
    })
  }

  /** The rival's heroes to ban, or the own ones to pick. */
  private drawChoice(camp: number, chosen: readonly number[]): void {
    const { view, store, m_currentHeroType: quality } = this
    // The filter makes a new array, so sorting leaves the stored order alone. Quality 0 lets every
    // hero through. The best quality comes first, then the highest level, then the lowest id.
    const heroIds = store
      .getRoleInfo(camp)
      .heros.values.filter(({ heroID }) => !quality || qualityOf(heroID) === quality)
      .sort(
        (a, b) =>
          qualityOf(b.heroID) - qualityOf(a.heroID) || b.heroLevel - a.heroLevel || a.heroID - b.heroID,
      )
      .map(({ heroID }) => heroID)
    showQualityTabs(view.m_list_quality, quality, other => this.chooseQuality(other))
    view.m_list_hero.fill(heroIds, (card, id) => {
      card.name = `hero_${id}`
      this.drawHero(card, camp, id)
      // A ban outranks a mark: a chosen hero that gets banned shows as not allowed.
      card.c_select.page = store.isBanned(id) ? 'not allowed' : chosen.includes(id) ? 'chosen' : 'free'
      card.setClick(this, () => (camp === Camp.own ? store.toggle(id) : this.chooseToBan(id)))
    })
  }

  private drawHero(card: UI_ItemHeroIcon, owner: number, heroId: number): void {
    const told = this.store.getRoleInfo(owner).heros.values.find(({ heroID }) => heroID === heroId)
    const hero = heroId ? VOItemFactory.createHero(heroId, told?.heroLevel, told?.heroSkinGroupID) : undefined
    showHeroCard(card, hero)
    // The hero goes back to the pool as soon as the card is filled, so it must not be used after
    // this.
    if (hero) VOItemFactory.voItemToPool(hero)
  }

  /**
   * The own time to pick ends early, so that what is in the slots by then still reaches the server: also from a closed
   * screen.
   */
  private drawTime(isPicking: boolean): void {
    // If the state ended at 1000 and the cut were 5, the pick would be locked at 995. Bans have no
    // such cut: their clock runs to 1000, and a marked hero is sent at 999.
    const cut = isPicking ? setting('banpick_pick_cut_time') : 0
    const deadline = this.store.m_stateEndTime - cut
    this.countdown(this.view.m_txt_countdown, deadline, { format: String, ended: () => this.redraw() })
    if (isPicking && !this.wasLockedByClock) timer.once(1000 * secondsUntil(deadline), this, this.lockByClock)
    if (this.store.isOwnTurnToBan)
      timer.once(1000 * secondsUntil(deadline - BAN_CUT_SECONDS), this, this.banByClock)
  }

  private lockByClock(): void {
    // Set before lock(), whose change event leads to another drawing: with the flag still off,
    // that would set the timer again.
    this.wasLockedByClock = true
    // The room may have moved on since the timer was set. Unlike the button, this also sends a
    // pick with slots still empty.
    if (this.store.m_roomState === RoomState.pick) this.lock()
  }

  private banByClock(): void {
    // Checked anew when the time comes, as the turn may be over, the mark gone or the hero banned
    // by then.
    if (this.store.isOwnTurnToBan && this.toBan && !this.store.isBanned(this.toBan)) this.sendBan()
  }

  private chooseQuality(quality: number): void {
    this.m_currentHeroType = quality
    this.view.m_list_hero.scrollPane?.scrollToTop()
    this.redraw()
  }

  private chooseToBan(heroId: number): void {
    // A tap on a banned hero leaves the earlier mark in place.
    if (!this.store.isBanned(heroId)) this.toBan = heroId
    this.redraw()
  }

  private ban(): void {
    if (!this.store.isOwnTurnToBan) hint('banPK_turn_other')
    else if (!this.toBan || this.store.isBanned(this.toBan)) hint('banPK_choose_first')
    else {
      this.lockUntil(banpk.BanPick_Client_Ban_Hero)
      this.sendBan()
    }
  }

  private sendBan(): void {
    const heroid = this.toBan
    // Cleared before sending, so that the clock finds no mark and doesn't send the same ban again.
    // After a refusal the player has to mark a hero anew.
    this.toBan = 0
    SendBanPK.__cs__p_banpick_client_ban_hero({ heroid })
  }

  private lock(): void {
    const { store } = this
    if (store.isLocked(Camp.own)) return
    // From here on isLocked is true for the own side, which blocks further changes and a second
    // sending until a refusal clears the flag.
    store.isPickSent = true
    // The message gets a copy, because toggle changes the stored array in place.
    SendBanPK.__cs__p_banpick_client_pick_hero({ selectHeroID: [...store.getSelectHeroListByCamp(Camp.own)] })
  }
}
