import { setting } from '@/modules/utils/setting'
import { BattleLevelupTableDataUtils } from '@/modules/utils/towers'
import { LogUtils } from '@/utils/LogUtils'
import { single } from '@/utils/single'
import { BuffType, GivenBy } from '../buff/buffTypes'
import { PveBuffControl } from '../buff/PveBuffControl'
import { PvePositionBuffControl } from '../buff/PvePositionBuffControl'
import { PveBulletControl } from '../bullet/PveBulletControl'
import type { ITick } from '../ITick'
import { Camp, TowerState } from '../kinds'
import { PveActionControl } from '../PveActionControl'
import { extras } from '../seams/extras'
import { hud } from '../seams/hud'
import { renders } from '../seams/renders'
import { EffectType } from '../skilleffect/effectTypes'
import { VORandomSeedControl } from '../vos/VORandomSeedControl'
import type { VORandomTowerData } from '../vos/VORandomTowerData'
import { VOSkill } from '../vos/VOSkill'
import type { VOTower } from '../vos/VOTower'
import type { VOTowerPosition } from '../vos/VOTowerPosition'
import { effects, has, run, runOnce } from './asking'
import { BOTower } from './BOTower'
import { Board } from './Board'
import { makeTower, planTower, putOnSquare, type TowerPlan } from './building'
import { keptCount, restoreCount } from './counters'
import { drawSummon, type SummonWish } from './drawing'
import { afterBuild, afterRemoval, afterSwap } from './hooks'

/** Their buffs end when the piece that gave them leaves. */
const BOUND_TO_GIVER = [
  GivenBy.aura,
  GivenBy.clock,
  GivenBy.linkGodToNeighbour,
  GivenBy.linkGodToGroup,
  GivenBy.linkGodBuff,
]

export interface BuildOptions {
  readonly initialState?: number
  /** It is restored, not new: what happens once in a tower's life doesn't happen again. */
  readonly skipOnceHooks?: boolean
  /** The reason of the build, for effects that ask. */
  readonly hookParam?: number
  readonly extraSkillIds?: readonly number[]
}

interface HeroItem {
  readonly id: number
}

/** Changes the board on this client, and tells nobody: what a camp does goes through `PveActionControl`. */
export class PveTowerControl extends Board implements ITick {
  static readonly getInstance = single(() => new PveTowerControl())

  refresh(elapsedMs: number): void {
    const towers = this.getTowerDic().list
    for (let i = 0; i < towers.length; i++) towers[i].refresh(elapsedMs)
  }

  getVOSkill(skillId: number): VOSkill | undefined {
    return VOSkill.of(skillId)
  }

  getTowerArrayByCampNoShield(camp: number): BOTower[] {
    const buffs = PveBuffControl.getInstance()
    return this.getTowerArrayByCamp(camp).filter(tower => !buffs.checkRoleBuff(BuffType.shield, tower))
  }

  // --- building ---

  randomBuildData(camp: number, wish: SummonWish = {}): VORandomTowerData | undefined {
    return drawSummon(camp, wish)
  }

  /** Nothing is marked or made when a row is missing, or the square is taken. */
  buildTower(
    hero: HeroItem,
    square: VOTowerPosition,
    levelUpLevel: number,
    mixLevel: number,
    seed: number,
    options?: BuildOptions,
  ): BOTower | undefined {
    const plan = planTower(square.camp, hero.id, square.index, levelUpLevel, mixLevel)
    return plan && this.build(plan, seed, options)
  }

  /** Deploys a hero of the deck on a square of the player's choice. */
  addTower(hero: HeroItem, square: VOTowerPosition): BOTower | undefined {
    const data = drawSummon(square.camp, { square, heroId: hero.id })
    return data && this.buildTower(hero, square, data.levelUpLevel, data.mixLevel, data.seed)
  }

  build(plan: TowerPlan, seed: number, options: BuildOptions = {}): BOTower | undefined {
    if (plan.square.isHaveTower) {
      LogUtils.error(`TowerPosition:camp_${plan.square.camp} index_${plan.square.index}  is taken!!`)
      return undefined
    }
    plan.square.isHaveTower = true
    const record = makeTower(plan, seed, options.extraSkillIds)
    const tower = new BOTower(record)
    this.add(tower)
    extras.setStrongSkills(tower)
    tower.render = renders.tower(tower)
    tower.switchState(options.initialState ?? TowerState.building)
    this.checkSkillEffect(record, options.skipOnceHooks, options.hookParam)
    // An effect may have replaced it already.
    if (tower.isRemove) return tower
    PvePositionBuffControl.getInstance().addTowerBuff(record)
    extras.addBuffsToNewTower(record)
    return tower
  }

  checkSkillEffect(tower: VOTower, skipOnceHooks = false, hookParam = 0): void {
    this.refreshTowerAura(tower.campId)
    afterBuild(tower, !skipOnceHooks, hookParam)
  }

  // --- changing ---

  /** Takes back what the camp's auras gave, and gives it to those who stand in them now. */
  refreshTowerAura(camp: number): void {
    const givers = this.getTowersHasAura(camp)
    for (const giver of givers) PveBuffControl.getInstance().removeBuffEffect(giver, GivenBy.aura)
    for (const clock of givers.flatMap(giver => giver.getskillRefresher()))
      if (clock.getSkillData().aurasInitSkillStart.length) clock.releaseAuraSkill()
  }

  /** Two towers of one camp change places. They keep their generators. */
  swapTower(acting: VOTower, other: VOTower): void {
    const pair = [acting, other].flatMap(record => this.getTowerByGid(record.gid) ?? [])
    if (pair.length < 2 || acting === other || acting.campId !== other.campId) return
    const buffs = PveBuffControl.getInstance()
    const squareBuffs = PvePositionBuffControl.getInstance()
    for (const tower of pair) squareBuffs.removeTowerBuff(tower.voRole)
    const left = acting.m_voTowerPosition
    putOnSquare(acting, other.m_voTowerPosition)
    putOnSquare(other, left)
    for (const tower of pair) tower.render?.moved()
    if (acting.campId === Camp.own) extras.resetMixHelper()
    for (const tower of pair) buffs.removeBuffEffect(tower, GivenBy.aura)
    for (const tower of pair) buffs.removeAllBuffFormEffectType(tower, GivenBy.aura)
    this.refreshTowerAura(acting.campId)
    afterSwap(acting, other)
    for (const tower of pair) if (!tower.isRemove) squareBuffs.addTowerBuff(tower.voRole)
  }

  /** The hero's towers take the level's row. All towers of the camp work out their cool-downs anew. */
  levelUpTower(level: number, hero: HeroItem, camp: number): boolean {
    const row = BattleLevelupTableDataUtils.getTowerLevelupDataByTypeAndLevel(hero.id, level)
    if (!row) return false
    const isShown = level <= setting('battle_levelup_max_init')
    for (const tower of this.getTowerArrayByIDAndCamp(camp, hero.id)) {
      tower.voRole.levelUpData = row
      if (isShown) tower.render?.levelUp()
    }
    for (const tower of this.getTowerArrayByCamp(camp)) tower.resetSkillCD()
    if (camp === Camp.other) hud.updateOtherHeros()
    return true
  }

  /** No lock outlasts its wave. */
  clearTowerLock(): void {
    const buffs = PveBuffControl.getInstance()
    for (const tower of this.getTowerDic().list) {
      for (const { gid } of buffs.getTypeBuffArray(tower, BuffType.lock))
        buffs.removeBuff(tower, BuffType.lock, gid)
      if (tower.stateType === TowerState.locked) tower.switchState(TowerState.rest)
    }
  }

  /** Every tower draws from the start of its square's seed again. */
  resetTowerSeed(): void {
    const seeds = VORandomSeedControl.getInstance()
    for (const { voRole } of this.getTowerDic().list)
      voRole.randomSeed = seeds.getSeedObjectByID(seeds.getSeedIDByIndex(voRole.m_voTowerPosition.index))
  }

  /** The count that the server keeps for a tower while its player is away. */
  getCollectParamInt(tower: VOTower): number {
    return keptCount(tower)
  }

  setCollectParamInt(tower: BOTower, count: number): void {
    restoreCount(tower.voRole, count)
  }

  /**
   * Whether a restored tower's skills are switched on and off as they were saved. A sniper's rests while he aims, and he
   * aims anew.
   */
  isCollectSkillEnable(tower: BOTower): boolean {
    return !has(tower.voRole, EffectType.snipe)
  }

  // --- removing ---

  /** The player gives a tower up for what its effects return. */
  recoverTower(record: VOTower | undefined): void {
    const tower = record?.canRecover && this.getTowerByGid(record.gid)
    if (!tower) return
    const camp = record.campId
    const isOwnShape = !PveBuffControl.getInstance().checkRoleBuff(BuffType.shapeshift, tower)
    const copy = record.cloneTower()
    run(record, [EffectType.recycled, EffectType.guanYuReturns])
    if (!tower.isRemove)
      PveActionControl.getInstance().removeTower(camp, [record.m_voTowerPosition.index], Camp.own)
    run(copy, [EffectType.loveAtRecycling], isOwnShape)
    if (has(copy, EffectType.tangMonk)) this.refreshTowerAura(camp)
    // Guan Yu comes back when he is recycled: nothing was given up, so no energy is paid.
    if (!has(copy, EffectType.guanYuReturns)) runOnce(copy, EffectType.equipEnergyAtRecycling)
  }

  removeTower(gid: number, skipMergeLevelCheck = false): void {
    const tower = this.getTowerByGid(gid)
    if (!tower) return
    const record = tower.voRole
    if (record.campId === Camp.own) {
      extras.resetHelper()
      // There is room for a summon again.
      hud.setSpUI()
    }
    this.takeOff(tower)
    afterRemoval(record, !skipMergeLevelCheck, () => {
      if (this.getTowersIsHasAura(record)) this.refreshTowerAura(record.campId)
    })
  }

  removeAllTower(): void {
    for (const tower of this.getTowerDic().list) this.removeTower(tower.voRole.gid, true)
  }

  /** The battle is over, so no effect hears of it. */
  destroy(): void {
    for (const tower of this.getTowerDic().list) this.takeOff(tower)
  }

  private takeOff(tower: BOTower): void {
    const record = tower.voRole
    const buffs = PveBuffControl.getInstance()
    // First, so that buffs which undo themselves don't switch it any more.
    tower.isRemove = record.hasLeft = true
    PveBulletControl.getInstance().removeBulletByAttack(record)
    record.m_voTowerPosition.isHaveTower = false
    for (const effectType of BOUND_TO_GIVER) buffs.removeBuffEffect(tower, effectType)
    buffs.removeAllBuff(tower)
    effects().removeSkillEffectByVORole(record)
    PvePositionBuffControl.getInstance().removeTowerBuff(record)
    this.remove(record)
    tower.destroy()
  }
}
