import type { IPoolObject } from '@/common/pool/IPoolObject'
import type { CSVSkillTableData } from '@/staticdata/skills'
import { ObjectPoolItemUtils } from '@/utils/ObjectPoolItemUtils'
import { PveBuffUtils } from '../buff/PveBuffUtils'
import { PveBulletControl } from '../bullet/PveBulletControl'
import type { ITick } from '../ITick'
import { Camp, TowerState } from '../kinds'
import { PveMonsterControl } from '../monster/PveMonsterControl'
import { DURATION } from '../rules'
import { extras, type TrapPlace } from '../seams/extras'
import { show } from '../seams/show'
import { EffectType } from '../skilleffect/effectTypes'
import { PveSkillEffectControl } from '../skilleffect/PveSkillEffectControl'
import { PveStateControl } from '../state/PveStateControl'
import { FindTargetUtils } from '../utils/FindTargetUtils'
import { SkillParamStructUtils } from '../utils/SkillParamStructUtils'
import { VOPveControl } from '../vos/VOPveControl'
import type { VORole } from '../vos/VORole'
import type { VOTower } from '../vos/VOTower'
import type { BOTower } from './BOTower'
import { AT_ONCE, isSpecialSkill, RARE_CD } from './isSpecialSkill'

/** The `attackType` of skills that lay traps. */
const TRAP = 3
const FIND_RANDOM = 3
const SHORTEST_CD = 50

/** Effects of the skill itself that follow its release, in order. */
const RELEASE_HOOKS = [
  EffectType.throwsAtRelease,
  EffectType.turnsIntoHero,
  EffectType.splitShot,
  EffectType.spareRelease1,
  EffectType.snipe,
  EffectType.takesTurns,
  EffectType.spareRelease2,
  EffectType.loveArrows,
  EffectType.growsUpWithOdds,
  EffectType.gourd,
  EffectType.vampireSkill,
  EffectType.summonsInTime,
  EffectType.growsHigher,
  EffectType.growsUp,
  EffectType.eats,
] as const

/** This hero's pieces take turns: with `takesTurns` each square waits so much longer than the one before. */
const IN_TURNS = { heroId: 140027, ms: 100 } as const

const isStanding = (target: VORole | undefined): boolean =>
  !!target && !!PveMonsterControl.getInstance().getMonsterByGid(target.gid)?.isCanBeAttacked

/** The clock of one skill of a tower: it counts the cooldown, aims, waits for the swing, and releases. */
export class TowerSkillRefresher implements ITick, IPoolObject {
  static readonly pool = new ObjectPoolItemUtils(TowerSkillRefresher)

  enable = true
  /** The cooldown in force, as a share of the one without buffs. */
  cdRate = 0

  private _bo: BOTower | undefined
  private _voTower!: VOTower
  private _csvSkillTable!: CSVSkillTableData
  private _cdTimePass = 0
  private _cdBaseTime = 0
  private _cdSkillTowerTime = 0
  private _releaseSkillDelay = 0
  /** True while the cooldown counts; false from its end until the release. */
  private _isReleaseSkill = true
  private trapInfo: TrapPlace | undefined

  reset(tower: VOTower, bo: BOTower, skill: CSVSkillTableData): void {
    this._voTower = tower
    this._bo = bo
    this._csvSkillTable = skill
    this._cdBaseTime = SkillParamStructUtils.getBaseAttributeByType(skill.cdTime, tower)
    this.resetSkillCD()
    this._cdTimePass = SkillParamStructUtils.getCurrentAttributeByType(skill.cdTimeInit, tower)
    this._isReleaseSkill = skill.skillType !== AT_ONCE
    this._releaseSkillDelay = 0
    this.initSkillEnable()
  }

  getSkillData(): CSVSkillTableData {
    return this._csvSkillTable
  }

  /** The cooldown in force. */
  get cd(): number {
    return this._cdSkillTowerTime
  }

  getSkillCurrentCDValue(): number {
    return this._cdTimePass
  }

  /** How much of the cooldown a scene tells: all of it during the swing, so that a restored tower strikes at once. */
  get keptCD(): number {
    return this._isReleaseSkill ? this._cdTimePass : this._cdSkillTowerTime
  }

  /** It counts towards something rare, such as growing up. */
  get isRare(): boolean {
    return isSpecialSkill(this._csvSkillTable, this.cd)
  }

  getRemainTime(): number {
    return Math.max(0, this._cdSkillTowerTime - this._cdTimePass)
  }

  /** Restores the clock. A skill that had its first time at once doesn't have it again. */
  setTowerCDSkillPass(passMs: number): void {
    this._cdTimePass = passMs
    this._isReleaseSkill = true
  }

  clearCDTimePass(): void {
    this._cdTimePass = 0
  }

  /** Makes the skill due at once. */
  activeSkill(): void {
    this._isReleaseSkill = true
    this._cdTimePass = this._cdSkillTowerTime
  }

  /** A skill that feeds on a vampire rests while the deck has none. */
  initSkillEnable(): void {
    this.enable =
      !this.has(EffectType.vampireSkill) ||
      VOPveControl.getInstance().getPlayerInfoByCamp(this._voTower.campId).getIsHavaVampire()
  }

  /** Works the cooldown out again, or takes the given one. What has been counted of it stays. */
  resetSkillCD(cd = -1): void {
    const { cdTime, cdTimeMax } = this._csvSkillTable
    const wanted = cd >= 0 ? cd : SkillParamStructUtils.getCurrentAttributeByType(cdTime, this._voTower)
    this._cdSkillTowerTime = Math.max(wanted + this.getCDEffectValue(), cdTimeMax, SHORTEST_CD)
    this.cdRate = this._cdBaseTime > 0 ? this._cdSkillTowerTime / this._cdBaseTime : 1
    this.skillPercent()
  }

  /** A swing that would outlast the cooldown is made faster. A rare further attack doesn't slow the usual one's down. */
  skillPercent(): void {
    const { _csvSkillTable: skill, _voTower: tower, _cdSkillTowerTime: cd } = this
    if (!skill.isAction || !this.enable) return
    if (cd >= RARE_CD && tower.getNormalSkillTableData() !== skill) return
    tower.skillSpeedPercent = Math.max(1, DURATION.towerAttack / cd)
  }

  refresh(elapsedMs: number): void {
    if (!this._bo || !this.enable) return
    const state = this._bo.stateType
    if (state === TowerState.halted || state === TowerState.building) return
    if (state === TowerState.locked && !this._csvSkillTable.ignoreLock) return
    if (this._isReleaseSkill && PveStateControl.getInstance().isPlay()) {
      this._cdTimePass += elapsedMs
      if (this._cdTimePass >= this._cdSkillTowerTime && state !== TowerState.waiting) this.aim(this._bo)
    }
    if (this._isReleaseSkill) return
    this._releaseSkillDelay -= elapsedMs
    if (this._releaseSkillDelay <= 0) this.releaseSkill(this._bo)
  }

  releaseAuraSkill(): void {
    const tower = this._voTower
    const { aurasInitSkillStart } = this._csvSkillTable
    const auras = PveSkillEffectControl.getInstance().checkByVORole(
      tower,
      tower,
      EffectType.auras,
      aurasInitSkillStart,
    )
    PveBuffUtils.addAura(auras, tower)
  }

  resetToPool(): void {
    this._bo = this.trapInfo = undefined
    this.enable = true
  }

  /** Whether its skill carries such an effect. */
  has(effectType: number): boolean {
    return PveSkillEffectControl.getInstance().isExistBySkillData(this._csvSkillTable, effectType)
  }

  private getCDEffectValue(): number {
    const { m_voItemHero, m_voTowerPosition } = this._voTower
    return m_voItemHero.id === IN_TURNS.heroId && this.has(EffectType.takesTurns)
      ? IN_TURNS.ms * m_voTowerPosition.index
      : 0
  }

  /** The cooldown is over. One that waits for a monster and finds none counts it all again. */
  private aim(bo: BOTower): void {
    const { _csvSkillTable: skill, _voTower: tower } = this
    this._cdTimePass = 0
    let target: VORole | undefined
    if (skill.attackType === TRAP) {
      this.trapInfo = skill.trapsInitBoom?.id ? extras.trapPlace(skill, tower) : undefined
    } else if (skill.isWaitMonster) {
      const isRandom = PveSkillEffectControl.getInstance().isExistByVORole(tower, EffectType.equipBuffTarget)
      target = FindTargetUtils.getMonsterByType(
        isRandom ? FIND_RANDOM : skill.typeFindEnemy,
        tower,
        skill,
      )?.voRole
      if (!target) return
    }
    if (skill.isAction) this.setTowerAction(bo, target)
    // Any other skill goes where its hero last aimed, or where it can strike if nobody is left there.
    else if (target && !isStanding(tower.hurtTarget)) tower.hurtTarget = target
    this._isReleaseSkill = false
    this._releaseSkillDelay = skill.releaseSkillDelay / tower.skillSpeedPercent
  }

  private setTowerAction(bo: BOTower, target: VORole | undefined): void {
    const tower = this._voTower
    const place = target ?? this.trapInfo
    if (place) tower.angle = Math.atan2(place.y - tower.y, place.x - tower.x)
    if (target) tower.hurtTarget = target
    // The movement of a skill costs no attack: the shot flies while it lasts.
    if (bo.stateType !== TowerState.locked && bo.stateType !== TowerState.skill)
      bo.switchState(TowerState.attack)
  }

  private releaseSkill(bo: BOTower): void {
    const { _csvSkillTable: skill, _voTower: tower } = this
    this._isReleaseSkill = true
    tower.skillEnergy++
    if (skill.attackType === TRAP) this.releaseTrapSkill()
    else if (skill.isBullet) this.releaseBullet()
    // An effect may take the tower off the board.
    if (bo.isRemove) return
    PveBuffUtils.addBuffs(skill.buffsInitSkillStart, undefined, tower, tower.hurtTarget)
    const effect = skill.effectInitSkillStart
    if (effect?.id)
      bo.render?.addBoneEffect(tower.inSkin(effect.id), effect.isLoop !== 0, effect.layerIndex, effect.zOrder)
    if (tower.campId === Camp.own) show.attackSound(skill.soundId, this.isRare)
    if (skill.skillEffectVec.length)
      for (let i = 0; i < RELEASE_HOOKS.length && !bo.isRemove; i++)
        PveSkillEffectControl.getInstance().check(tower, tower.hurtTarget, skill, RELEASE_HOOKS[i], false)
    if (this.isRare) bo.towerSkill()
  }

  private releaseBullet(): void {
    const { _csvSkillTable: skill, _voTower: tower } = this
    const target = tower.hurtTarget
    // An effect may take the bullet's place.
    if (
      !target ||
      PveSkillEffectControl.getInstance().check(tower, target, skill, EffectType.triggerSkill, false)
    )
      return
    PveBulletControl.getInstance().addBullet(skill.id, tower, target)
    if (skill.skillType !== AT_ONCE) tower.addAttack_num()
  }

  private releaseTrapSkill(): void {
    const { _csvSkillTable: skill, _voTower: tower, trapInfo: place } = this
    if (!place) return
    this.trapInfo = undefined
    PveBulletControl.getInstance().addBulletByAssginPoint(skill.id, tower, place.x, place.y, place.distance)
    tower.addAttack_num()
  }
}
