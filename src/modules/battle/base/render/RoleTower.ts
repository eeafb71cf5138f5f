import { SoundId } from '@/common/sound/SoundId'
import { eases } from '@/engine/ease'
import { timer } from '@/engine/Timer'
import { UI_ViewEffectGroundGuideContainer } from '@/guicode/viewuicode/basic_component'
import { UI_ItemTowerPlate, UI_ItemTowerPositionInteractive } from '@/guicode/viewuicode/game_pve'
import type { DragData } from '@/modules/dragdrop/DragData'
import { qualityOf } from '@/modules/utils/items'
import { EventUI } from '@/uikit/EventUI'
import { ObjectPoolItemUtils } from '@/utils/ObjectPoolItemUtils'
import { Camp, TowerState } from '../kinds'
import { DURATION, HIGHEST_MERGE_LEVEL } from '../rules'
import type { ITowerRender } from '../seams/renders'
import { show } from '../seams/show'
import { EffectType } from '../skilleffect/effectTypes'
import type { BOTower } from '../tower/BOTower'
import { PveTowerMixUtils } from '../utils/PveTowerMixUtils'
import type { VOTower } from '../vos/VOTower'
import { BattleFrames } from './BattleFrames'
import { BattleScreen } from './BattleScreen'
import { BoneEffect, isLeftOut } from './BoneEffect'
import { RoleBase } from './RoleBase'
import { cover } from './squares'
import { TowerGauges } from './TowerGauges'
import { TowerHand } from './TowerHand'
import { TowerEffect } from './towerEffects'

const Layer = { behind: 40, before: 50, lock: 60 } as const
/** Above the drop areas of the squares. */
const MARKS_Z = 1000
const LOCK_HEIGHT = 30
const GUIDE_DELAY_MS = 600

/** A figure's size at the first merge level, and what each further one adds. */
const SIZE = { first: 0.86, step: 0.025 }
/** How much larger it is for a moment, and how long it takes to spring back. */
const POP = { merge: 0.5, call: 0.45, small: 0.22, ms: 380 }
/**
 * A merge grows with the stars that come of it, from 2 to 7: how large its burst is, and the sun that rises behind it; from
 * when on the field shakes, and there is a fanfare and a glory that stays.
 */
const MERGE = {
  bursts: [1, 1.1, 1.2, 1.35, 1.55, 1.8],
  suns: [0, 0, 0.45, 0.65, 0.85, 1],
  shakes: 5,
  triumphs: 6,
}
const MERGE_SHAKES = 2

/** An attack is seen for so long, even if the next ones have begun by then: at the pace of the fastest, figures only tremble. */
const SHORTEST_SWING_MS = 270
/** Whatever else happens to a hero is seen at once. */
const CAN_WAIT: ReadonlySet<number> = new Set([TowerState.attack, TowerState.afterAttack, TowerState.rest])

/** While a piece is carried: how the others look that it can't merge with, and the one that it is about to. */
const PALE = 0.45
const AWAITING = 1.18

/**
 * A hero piece. Its figure stands among the units, its plate lies on the ground, and its touch area with the merge
 * level and its gauges lie above all figures.
 */
export class RoleTower extends RoleBase<BOTower> implements ITowerRender {
  static readonly pool: ObjectPoolItemUtils<RoleTower> = new ObjectPoolItemUtils(RoleTower)

  protected readonly m_itemTowerInteractive = UI_ItemTowerPositionInteractive.createInstance()
  private readonly plate = UI_ItemTowerPlate.createInstance()
  private readonly gauges = new TowerGauges()
  private m_itemGuideGround: UI_ViewEffectGroundGuideContainer | undefined
  private m_mixEffect_down: BoneEffect | undefined
  private lockEffect: BoneEffect | undefined
  /** The carried piece that its looks answer to. */
  private answered: VOTower | undefined
  private isUnderFinger = false
  private swingLeft = 0
  private popSize = 0
  private popLeft = 0

  constructor() {
    super()
    this.plate.touchable = false
    this.m_itemTowerInteractive.displayObject.zOrder = MARKS_Z
    this.gauges.zOrder = MARKS_Z + 1
    this.m_itemTowerInteractive
      .on('mousedown', this, this.onMouseDown)
      .on(EventUI.DROP, this, this.itemTowerInteractive_dragHandler)
      .on('mouseover', this, this.setUnderFinger, [true])
      .on('mouseout', this, this.setUnderFinger, [false])
  }

  override reset(bo: BOTower): this {
    super.reset(bo)
    const { m_itemTowerInteractive: area, _voRole: tower } = this
    const field = BattleScreen.getInstance().m_viewPveContainer
    field.addToBackgroundMap(this.plate.displayObject)
    field.addToRoleLayer(this)
    field.addToMarkLayer(area.displayObject)
    field.addToMarkLayer(this.gauges).reset(bo)
    this.plate.c_quality.selectedIndex = qualityOf(tower.heroID)
    this.plate.c_level.selectedIndex = tower.mixData.level - 1
    area.m_mix_level.text = area.m_mix_level1.text = `${tower.mixData.level}`
    area.c_level.selectedIndex = tower.mixData.level - 1
    area.c_isPharaoh.pageIf('pharaoh', tower.skillEffectMap.has(EffectType.keepsNoLevel))
    if (tower.mixData.level >= MERGE.triumphs && !isLeftOut(TowerEffect.glory))
      this.addBoneEffect(TowerEffect.glory, true, Layer.before, 0)
    this.setSelectTower(false)
    this.setAnubisInfo(0)
    this.setBoxingNum(0, true)
    this.answer(undefined)
    this.place()
    // Whoever wants the marker says so in the record, once the tower is built.
    timer.once(GUIDE_DELAY_MS, this, this.addGuideGround)
    return this
  }

  /** It stands on its square until it is `moved`. */
  override refresh(elapsedMs: number): void {
    this.swingLeft -= elapsedMs
    if (this.swingLeft <= 0 || !CAN_WAIT.has(this._bo.stateType)) this.followAnimation()
    const { carried } = TowerHand.getInstance()
    if (carried !== this.answered) {
      if (this.answered === this._voRole) this.pop(POP.small)
      this.answer(carried)
    }
  }

  /** It springs back to its size. */
  override move(elapsedMs: number): void {
    this.popLeft = Math.max(0, this.popLeft - elapsedMs)
    this.sizeFigure()
    if (!this.popLeft) BattleFrames.getInstance().removeMoving(this)
  }

  override resetToPool(): void {
    TowerHand.getInstance().cancelIfCarried(this._voRole)
    timer.clearAll(this)
    this.m_itemGuideGround?.dispose()
    this.m_itemTowerInteractive.t_risen.stop()
    this.m_itemTowerInteractive.displayObject.removeSelf()
    this.plate.displayObject.removeSelf()
    this.gauges.clear()
    this.m_itemGuideGround = this.m_mixEffect_down = this.lockEffect = this.answered = undefined
    this.isUnderFinger = false
    this.popLeft = this.swingLeft = 0
    super.resetToPool()
  }

  // --- what the battle tells ---

  born(): void {
    this.play(TowerEffect.bornEffectID, Layer.behind)
  }

  merged(): void {
    const { mixData, campId } = this._voRole
    // Behind the hero, who is what matters.
    this.play(TowerEffect.merged, Layer.behind).scale(MERGE.bursts[mixData.level - 2] ?? 1)
    const sun = MERGE.suns[mixData.level - 2]
    if (sun) this.play(TowerEffect.triumph, Layer.behind).scale(sun)
    this.pop(POP.merge)
    this.m_itemTowerInteractive.t_risen.play()
    if (mixData.level === HIGHEST_MERGE_LEVEL) this.play(TowerEffect.crowned)
    if (campId !== Camp.own) return
    if (mixData.level >= MERGE.shakes) BattleScreen.getInstance().shake(MERGE_SHAKES, 0)
    if (mixData.level >= MERGE.triumphs) show.sound(SoundId.promoted)
  }

  levelUp(): void {
    this.play(TowerEffect.levelUpID)
    this.pop(POP.small)
  }

  addArtilleryEffcet(): void {
    this.levelUp()
  }

  moved(): void {
    this.place()
    this.pop(POP.small)
  }

  setLocked(isLocked: boolean): void {
    this.lockEffect?.dismiss()
    this.lockEffect = undefined
    if (isLocked) {
      this.lockEffect = this.addLock(TowerEffect.lockStart, false, this.holdLock)
      this.takeBlow()
    } else {
      this.addBoneEffect(TowerEffect.lockEnd, false, Layer.lock, 0)
      this._voRole.isInvalidAnimationId = true
    }
  }

  setEnergyIsSleep(isAsleep: boolean): void {
    this.gauges.setEnergyIsSleep(isAsleep)
  }

  refresh_energy_num(percent?: number): void {
    this.gauges.refresh_energy_num(percent)
  }

  setAnubisInfo(count: number): void {
    const area = this.m_itemTowerInteractive
    area.c_show_anubis.pageIf('shown', count > 0)
    area.m_txt_anubis.text = count > 0 ? `${count}` : ''
  }

  setBoxingNum(count: number, isPlain: boolean): void {
    const area = this.m_itemTowerInteractive
    area.c_show_boxing.selectedIndex = isPlain ? Number(count > 0) : 2
    area.m_txt_boxing.text = count > 0 ? `${count}` : ''
  }

  /** The mark of the debug tools. */
  setSelectTower(isSelected: boolean): void {
    this.m_itemTowerInteractive.c_show_select.pageIf('shown', isSelected)
  }

  /** A looping one that the skill asks for at every release shows once. */
  addBoneEffect(boneId: number, isLoop: boolean, layerIndex: number, zOrder: number): void {
    const name = isLoop ? `skill_${boneId}` : ''
    if (name && this.getChildByName(name)) return
    this.addBoneEffectToLayer(BoneEffect.pool.getObj().resetEffect(boneId, isLoop), layerIndex, zOrder, name)
  }

  protected override loadBoneComplete(): void {
    super.loadBoneComplete()
    this.swingLeft = this._bo.stateType === TowerState.attack ? SHORTEST_SWING_MS : 0
  }

  protected override animationTime(): number {
    const state = this._bo.stateType
    if (state === TowerState.attack)
      return Math.max(SHORTEST_SWING_MS, DURATION.towerAttack / this._voRole.skillSpeedPercent)
    if (state === TowerState.building) return DURATION.towerBuilding
    return state === TowerState.skill ? DURATION.towerSkill : 0
  }

  // --- the finger ---

  private onMouseDown(): void {
    TowerHand.getInstance().press(this._voRole)
  }

  private itemTowerInteractive_dragHandler(dragged: DragData | undefined): void {
    TowerHand.getInstance().dropOnTower(dragged, this._voRole)
  }

  private setUnderFinger(isUnder: boolean): void {
    this.isUnderFinger = isUnder
    if (this.m_mixEffect_down) this.sizeFigure()
  }

  /** The carried piece leaves its square; of the others of its camp those light up that it can merge with. */
  private answer(carried: VOTower | undefined): void {
    const tower = this._voRole
    const isAsked = carried?.campId === tower.campId
    const canMix = isAsked && PveTowerMixUtils.isCanMix(carried, tower).isCanMix
    this.answered = carried
    this.visible = this.gauges.visible = carried !== tower
    this.alpha = this.plate.alpha = this.m_itemTowerInteractive.alpha = isAsked && !canMix ? PALE : 1
    this.setCanMix(canMix)
  }

  private setCanMix(canMix: boolean): void {
    this.plate.c_light.pageIf('lit', canMix)
    this.m_mixEffect_down?.dismiss()
    this.m_mixEffect_down = undefined
    if (canMix) {
      const effect = BoneEffect.pool.getObj().resetEffect(TowerEffect.mixEffectID_down, true)
      this.m_mixEffect_down = this.addBoneEffectToLayer(effect, Layer.behind, 0, 'mixEffect')
    }
    this.sizeFigure()
  }

  hop(): void {
    this.pop(POP.call)
  }

  // --- its looks ---

  /** The tutorial finds the player's pieces by the names of their touch areas. */
  private place(): void {
    const { m_voTowerPosition: square, campId, x, y } = this._voRole
    cover(this.m_itemTowerInteractive, square).name =
      `${campId === Camp.own ? 'Item' : 'Other'}Tower_${square.index}`
    cover(this.plate, square)
    this.name = `piece_${campId}_${square.index}`
    this.gauges.name = `gauges_${campId}_${square.index}`
    this.gauges.pos(x, y)
    this.jump()
    this.updateRoleZOrder()
  }

  private sizeFigure(): void {
    const pop = 1 + this.popSize * (1 - eases.backOut(1 - this.popLeft / POP.ms))
    const size = SIZE.first + SIZE.step * (this._voRole.mixData.level - 1)
    this._boneSprite.scale(size * pop * (this.m_mixEffect_down && this.isUnderFinger ? AWAITING : 1))
  }

  private pop(size: number): void {
    this.popSize = size
    this.popLeft = POP.ms
    BattleFrames.getInstance().addMoving(this)
  }

  private play(boneId: number, layer: number = Layer.before): BoneEffect {
    return this.addBoneEffectToLayer(BoneEffect.pool.getObj().resetEffect(boneId), layer)
  }

  /** Then it stands still until it moves by its record again. */
  private takeBlow(): void {
    this.followAnimation()
    this._boneSprite.play('tower_hit', false)
  }

  private addLock(boneId: number, loop: boolean, ended?: () => void): BoneEffect {
    const effect = BoneEffect.pool.getObj().resetEffect(boneId, loop, ended)
    return this.addBoneEffectToLayer(effect, Layer.lock, 0, loop ? 'lock' : '', 0, -LOCK_HEIGHT)
  }

  private readonly holdLock = (): void => {
    this.lockEffect = this.addLock(TowerEffect.lockLoop, true)
  }

  private addGuideGround(): void {
    if (!this._voRole.m_showGuideGroundEffect) return
    const marker = UI_ViewEffectGroundGuideContainer.createInstance()
    marker.m_item.c_color.selectedIndex = this._voRole.m_guideColorIndex
    this.addChildAt(marker.setXY(-marker.width / 2, -marker.height / 2).displayObject, 0)
    this.m_itemGuideGround = marker
  }
}
