import { LayerControl } from '@/common/layers/LayerControl'
import { PanelControl } from '@/common/scene/PanelControl'
import { sceneHooks } from '@/common/scene/sceneHooks'
import { Point } from '@/engine/Point'
import type { Sprite } from '@/engine/Sprite'
import { VersionInit } from '@/globals/VersionInit'
import {
  type UI_ItemPVPMyDiceInfo,
  type UI_ItemPVPOtherDiceInfo,
  UI_ViewPvePlay,
} from '@/guicode/viewuicode/game_pve'
import { BoneId } from '@/modules/bone/BoneId'
import type { ItemBoneBase } from '@/modules/bone/ItemBoneBase'
import { VOGameMatchControl } from '@/modules/gameMatch/vos/VOGameMatchControl'
import { hint } from '@/modules/hint/hint'
import { rivalName } from '@/modules/leagues/rivalName'
import { showUnknownHead } from '@/modules/panels/showHead'
import { game } from '@/modules/utils/game'
import { setting } from '@/modules/utils/setting'
import type { Component } from '@/uikit/Component'
import { UIObject } from '@/uikit/UIObject'
import { DisplayUtils } from '@/utils/DisplayUtils'
import { ItemUtils } from '@/utils/ItemUtils'
import { single } from '@/utils/single'
import { hidesRival } from '../../base/fightTypes'
import { Camp, NetMod } from '../../base/kinds'
import { PveMapControl } from '../../base/map/PveMapControl'
import { PlayerActions } from '../../base/record/PlayerActions'
import { HIGHEST_MERGE_LEVEL } from '../../base/rules'
import { VOPveSceneBuffControl } from '../../base/scene_buff/VOPveSceneBuffControl'
import { extras } from '../../base/seams/extras'
import { EffectType } from '../../base/skilleffect/effectTypes'
import { effects } from '../../base/tower/asking'
import type { DeckBar } from '../../base/vos/BattleHeroSkillRefresher'
import type { VOBattleHero } from '../../base/vos/VOBattleHero'
import type { VOBattlePlayer } from '../../base/vos/VOBattlePlayer'
import { VOPveControl } from '../../base/vos/VOPveControl'
import type { VOTower } from '../../base/vos/VOTower'
import { GameBattleSceneBuffControl } from '../panel_pve_scene_buff/GameBattleSceneBuffControl'
import { showBadge } from './badges'
import { callForMerge } from './callForMerge'
import { fillCard, fillOtherCard, isAtMax, refreshCard } from './deckCards'
import { fillExtAttributeBox } from './extAttributeBox'
import { sound } from './hudSounds'
import { levelUpLines, watchAttack } from './levelUpLines'
import { PveTowerLevelUpTipsControl } from './PveTowerLevelUpTipsControl'
import { addLevelUpWord } from './popWords'
import { hudScenes } from './scenes'
import { VoiceButtons } from './VoiceButtons'

const playerOf = (camp: number): VOBattlePlayer => VOPveControl.getInstance().getPlayerInfoByCamp(camp)

/**
 * The bars around every battle: the other player above; energy, summon and deck below. It decides nothing: taps go to
 * `PlayerActions`, and it shows what has come of them. While it is not shown, its operations do nothing.
 */
export class PvePlayControl extends PanelControl<UI_ViewPvePlay> {
  static readonly getInstance = single(() => new PvePlayControl(UI_ViewPvePlay, hudScenes.play))

  /** The panel of the battle's mode puts its top layer here while it is shown. */
  topLayer: Component | undefined
  /** A boss's energy that still flies: it can be spent already, and is counted as it arrives. */
  energyUnderWay = 0
  /** Absent before the first opening. */
  voiceButtons: VoiceButtons | undefined

  override initOnceWhenOnShow(): void {
    const { view } = this
    view.m_list_dice_me.m_listItemRender = (_, card: UI_ItemPVPMyDiceInfo, hero: VOBattleHero) =>
      this.__list_dice_me_listItemRender(card, hero)
    view.m_list_dice_other.m_listItemRender = (_, card: UI_ItemPVPOtherDiceInfo, hero: VOBattleHero) =>
      fillOtherCard(card, hero)
    view.m_random_dice_me.onClick(this, () => this.__btn_random_dice_clickHandler(Camp.own))
    view.m_random_dice_other.onClick(this, () => this.__btn_random_dice_clickHandler(Camp.other))
    view.m_btn_autoLevelUp.onClick(this, this.switchAutoLevelUp)
    view.m_btn_extAttribute.onClick(this, () =>
      this.updataShowAttribute(1 - view.c_showAttribute.selectedIndex),
    )
    view.m_btn_sceneBuff.onClick(this, () => GameBattleSceneBuffControl.getInstance().scene.showScene())
    this.voiceButtons = new VoiceButtons(view)
  }

  override updateOnShow(): void {
    const { view } = this
    view.m_item_hunting_race.visible = VOPveControl.getInstance().isHuntingRace()
    this.updateRecoverState(0)
    view.c_chat.pageIf('at the edge', VOPveControl.getInstance().isMythicPlus())
    this.voiceButtons?.enter()
    // Above the buttons of chat and the mode's panel.
    LayerControl.getInstance().addToTopUILayer(view.m_towerLevelUp_tip_container)
    this.showLevelUpTips(true)
    this.updateData()
  }

  override updateOnHide(): void {
    const { view } = this
    this.voiceButtons?.exit()
    view.m_towerLevelUp_tip_container.removeFromParent()
    DisplayUtils.removeAllChildren(view.m_bottomLayer_container.displayObject)
  }

  /** Draws all. Every round has new players, and needs this. */
  updateData(): void {
    if (!this.isOnStage) return
    const { view } = this
    const battle = VOPveControl.getInstance()
    const own = playerOf(Camp.own)
    const { nickName, headID, headUrl, headFrameID } = VOGameMatchControl.getInstance().getRoleAbstract(
      Camp.other,
    )
    view.c_outcome.page = 'open'
    view.c_other.pageIf('nobody', VOGameMatchControl.getInstance().isAlone)
    const isUnknown = hidesRival(battle.typeMod)
    view.m_text_name_other.text = rivalName(nickName, battle.typeMod)
    view.m_itemHead_other.m_loader_head.url = ItemUtils.getHeadPicture(headID, headUrl)
    view.m_itemHead_other.m_loader_frame.url = game.headFrameIcon(headFrameID, headID)
    if (isUnknown) showUnknownHead(view.m_itemHead_other)
    view.c_show_kills.pageIf('kills counted', battle.isRecordKillValue())
    view.m_btn_sceneBuff.visible = VOPveSceneBuffControl.getInstance().getSkillSceneBuff().length > 0
    view.m_list_dice_me.dataSource = own.m_heroList
    this.updateOtherPresence()
    this.updateOtherHeros()
    this.updataSuperExtAttribute()
    this.updataShowAttribute(0)
    this.setSpUI()
  }

  /** Their picture is grey for as long as a robot plays for them. */
  updateOtherPresence(): void {
    if (this.isOnStage) this.view.m_itemHead_other.grayed = playerOf(Camp.other).isTrusteeship
  }

  // --- energy ---

  setSpUI(): void {
    if (!this.isOnStage) return
    const { view } = this
    const own = playerOf(Camp.own)
    const other = playerOf(Camp.other)
    const seen = Math.max(0, own.sp - this.energyUnderWay)
    if (seen > view.m_text_sp.text) view.t_spGain.play()
    view.m_text_sp.text = seen
    view.m_text_sp_other.text = other.sp < 1e5 ? other.sp : `${Math.floor(other.sp / 1000)}K`
    view.m_random_dice_other.m_sp.text = other.random_sp
    view.m_text_kill_num.text = own.killValue
    // It does nothing while the hero who levels up is off the board.
    view.m_btn_autoLevelUp.visible = !!effects().getBoTowerFormSkillType(EffectType.autoLevelUp, Camp.own)
    view.m_btn_autoLevelUp.selected = !own.autoLevelUp
    this.refreshSummon(own)
    for (let at = 0; at < own.m_heroList.length; at++) {
      const card = this.getLevelUpItem(at)
      if (card) refreshCard(card, own.m_heroList[at], own.sp)
    }
    sceneHooks.guide.start()
  }

  /** At the energy's counter, on the stage. The caller gives the point back to its pool. */
  getGoldPosition(): Point {
    return this.isOnStage ? stagePoint(this.view.m_img_sp, 0.5) : Point.create()
  }

  // --- summoning ---

  /** Offline, a tap also summons for the other camp. */
  __btn_random_dice_clickHandler(camp: number): void {
    const { view } = this
    const player = playerOf(camp)
    this.updataShowAttribute(0)
    if (camp !== Camp.own && VOPveControl.getInstance().netMod !== NetMod.offline) return
    if (player.sp < player.random_sp_real) {
      if (camp === Camp.own) view.t_spLack.play()
      return
    }
    sound('summon')
    const isFull = !hasRoom(camp)
    if (isFull) hint('pve_fight_board_full')
    else if (camp === Camp.own) view.m_random_dice_me.t_summon.play()
    PlayerActions.getInstance().act({ type: 'summon', camp, ...testMergeLevel() })
    this.setSpUI()
    extras.resetHelper()
    if (isFull && camp === Camp.own) callForMerge()
  }

  /** One more hero would help now, if there is room and energy for one. */
  callForSummon(): void {
    if (!this.isOnStage) return
    const button = this.view.m_random_dice_me
    if (!button.c_isGray.selectedIndex && !button.grayed) button.t_call.play()
  }

  /** The battle is over: nothing here invites a finger any more. */
  fade(): void {
    if (this.isOnStage) this.view.c_outcome.page = 'decided'
  }

  /** A piece that is dropped below this point of the stage is recycled. The caller gives it back to its pool. */
  getRecoverPos(): Point {
    if (!this.isOnStage) return Point.create().set(0, Number.POSITIVE_INFINITY)
    const { x, y } = this.view.m_random_dice_me
    return this.view.displayObject.localToGlobal(Point.create().set(x, y))
  }

  /** 1 while an own piece is carried. Only what can be recycled turns the bar, all of which takes it, into its bin. */
  updateRecoverState(state: number, tower?: VOTower): void {
    if (!this.isOnStage) return
    const { view } = this
    view.c_recover.selectedIndex = view.m_random_dice_me.c_recover.selectedIndex = tower?.canRecover
      ? state
      : 0
  }

  private refreshSummon({ sp, random_sp_real: cost }: VOBattlePlayer): void {
    const button = this.view.m_random_dice_me
    const isGray = Number(sp < cost)
    if (isGray < button.c_isGray.selectedIndex) button.t_ready.play()
    button.c_isGray.selectedIndex = isGray
    button.grayed = !hasRoom(Camp.own)
    button.m_sp.text = cost
    button.m_progress.max = cost
    button.m_progress.value = sp
  }

  // --- the deck ---

  __btn_dice_levelup_me_clickHandler(card: UI_ItemPVPMyDiceInfo): void {
    const hero: VOBattleHero = card.data
    const { level } = hero
    const attackGain = watchAttack(hero)
    this.updataShowAttribute(0)
    PlayerActions.getInstance().act({ type: 'levelUp', camp: Camp.own, heroId: hero.heroID })
    if (hero.level > level) this.celebrate(card, hero, attackGain())
    else {
      sound('refusal')
      card.t_refuse.play()
      if (playerOf(Camp.own).sp < hero.sp_cost) this.view.t_spLack.play()
    }
    extras.resetHelper()
  }

  /** The card at a place of the own deck. */
  getLevelUpItem(index: number): UI_ItemPVPMyDiceInfo | undefined {
    return this.isOnStage ? (this.view.m_list_dice_me.getChildAt(index) as UI_ItemPVPMyDiceInfo) : undefined
  }

  /** The first card on which a tap would level its hero up. */
  getCanLevelUpItem(): UI_ItemPVPMyDiceInfo | undefined {
    const { m_heroList, sp } = playerOf(Camp.own)
    const isOnBoard = (at: number) => this.getLevelUpItem(at)?.c_onBoard.selectedIndex
    return this.getLevelUpItem(
      m_heroList.findIndex((hero, at) => isOnBoard(at) && !isAtMax(hero) && sp >= hero.sp_cost),
    )
  }

  updateOtherHeros(): void {
    if (this.isOnStage) this.view.m_list_dice_other.dataSource = playerOf(Camp.other).m_heroList
  }

  updateHeroIconFunctionData(camp: number, heroId: number, value: number): void {
    const card = camp === Camp.own ? this.cardOf(heroId) : undefined
    if (card) showBadge(card.m_iconFunction, { value, hero: card.data, player: playerOf(camp) })
  }

  updateDeckBar(heroId: number, bar: DeckBar, passedMs: number, fullMs: number): void {
    const card = this.cardOf(heroId)
    if (!card) return
    const gauge = bar === 'gundam' ? card.m_item_gundam : card.m_item_mixLevel
    gauge.visible = true
    gauge.m_progress_skill.max = fullMs
    gauge.m_progress_skill.value = passedMs
  }

  private __list_dice_me_listItemRender(card: UI_ItemPVPMyDiceInfo, hero: VOBattleHero): void {
    fillCard(card, hero)
    showBadge(card.m_iconFunction, { value: hero.badgeValue, hero, player: playerOf(Camp.own) })
    card.onClick(this, this.__btn_dice_levelup_me_clickHandler, [card])
  }

  private cardOf(heroId: number): UI_ItemPVPMyDiceInfo | undefined {
    return this.getLevelUpItem(playerOf(Camp.own).getHeroIndexByID(heroId))
  }

  private celebrate(card: UI_ItemPVPMyDiceInfo, hero: VOBattleHero, attackPercent: number): void {
    const point = this.view.m_towerLevelUp_tip_container.displayObject.globalToLocal(
      stagePoint(card.m_levelUPTip),
    )
    sound('levelUp')
    card.t_levelUp.play()
    PveTowerLevelUpTipsControl.getInstance().showTips(point, levelUpLines(hero, attackPercent))
    point.recover()
    addLevelUpWord(hero)
  }

  private switchAutoLevelUp(): void {
    PlayerActions.getInstance().act({
      type: 'autoLevelUp',
      camp: Camp.own,
      isOn: !playerOf(Camp.own).autoLevelUp,
    })
  }

  // --- what else it shows ---

  updataSuperExtAttribute(): void {
    if (this.isOnStage) fillExtAttributeBox(this.view)
  }

  /** 1 opens the box of gathered attributes, 0 closes it. */
  updataShowAttribute(page: number): void {
    if (!this.isOnStage) return
    if (page) this.updataSuperExtAttribute()
    this.view.c_showAttribute.selectedIndex = page
  }

  updatePveDamageAnimation(): void {
    if (this.isOnStage) this.view.t_pveDamage.play()
  }

  /** Without a maximum the last one stays. */
  updateHuntingRaceCD(remaining: number, max = -1): void {
    if (!this.isOnStage) return
    const {
      m_progressCD: bar,
      m_item_overAction: over,
      m_item_loopAction: loop,
    } = this.view.m_item_hunting_race
    if (max >= 0) bar.max = max
    bar.value = remaining
    bar.title = remaining > 0 ? remaining : ''
    if (remaining > 0) loop.visible = false
    else (over as ItemBoneBase).update(BoneId.countdownEnds, true, () => this.__loop_animation_end())
  }

  private __loop_animation_end(): void {
    const { m_item_overAction: over, m_item_loopAction: loop } = this.view.m_item_hunting_race
    // It has to be taken off, or it would not play a second time.
    ;(over as ItemBoneBase).recover()
    loop.visible = true
  }

  // --- layers, all as large as the screen ---

  addToUITop(object: UIObject | Sprite): void {
    if (this.isOnStage) addTo(this.topLayer, object)
  }

  /** Above the field, under the bars. */
  addToUIBottom(object: UIObject | Sprite): void {
    if (this.isOnStage) addTo(this.view.m_bottomLayer_container, object)
  }

  addUIToTowerLevelTipsLayer(object: UIObject): void {
    if (this.isOnStage) this.view.m_towerLevelUp_tip_container.addChild(object)
  }

  /** They lie above all panels, also above one that halts the battle. */
  showLevelUpTips(isShown: boolean): void {
    if (this.isOnStage) this.view.m_towerLevelUp_tip_container.visible = isShown
  }
}

const hasRoom = (camp: number): boolean =>
  PveMapControl.getInstance()
    .getAllTowerPosition(camp)
    .some(square => square.isFree)

function addTo(layer: Component | undefined, object: UIObject | Sprite): void {
  layer?.displayObject.addChild(object instanceof UIObject ? object.displayObject : object)
}

const stagePoint = (object: UIObject, share = 0): Point =>
  object.displayObject.localToGlobal(Point.create().set(object.width * share, object.height * share))

/** Test builds may summon merged heroes, once the tutorial is over. */
function testMergeLevel(): { mixLevel: number } | undefined {
  if (VersionInit.isVersionRelease || !game.guide.allDone) return undefined
  const level = setting('battle_tower_mix_level_init_for_test')
  return level > 1 ? { mixLevel: Math.min(level, HIGHEST_MERGE_LEVEL) } : undefined
}
