import { ConfigIntTableDataUtils } from '@/modules/utils/ConfigIntTableDataUtils'
import { game } from '@/modules/utils/game'
import { ItemHeroLevelTableDataUtils } from '@/modules/utils/heroes'
import { CSVBattleBoneSkinTableDataUtils } from '@/modules/utils/towers'
import type { StructAttribute, StructSkillParam } from '@/staticdata/cells'
import type { CSVHeroAvataTableData } from '@/staticdata/looks'
import type { CSVSkillTableData } from '@/staticdata/skills'
import type { BattleLevelupTableData, BattleMixTableData } from '@/staticdata/towers'
import { LogUtils } from '@/utils/LogUtils'
import { PveBuffControl } from '../buff/PveBuffControl'
import type { VOExtAttributeItem } from '../ext_attribute/VOExtAttributeItem'
import { Camp, NetMod, RoleType } from '../kinds'
import { extras } from '../seams/extras'
import { EffectType } from '../skilleffect/effectTypes'
import { PveSkillEffectControl } from '../skilleffect/PveSkillEffectControl'
import {
  LAST_ATTRIBUTE,
  raisedAttack,
  raisedAttackSpeed,
  TowerAttribute,
  withBuffs,
} from '../tower/attributes'
import { PveTowerControl } from '../tower/PveTowerControl'
import { VOAttackTarget } from './VOAttackTarget'
import type { VOBattleHero } from './VOBattleHero'
import { VOPveControl } from './VOPveControl'
import { VORole } from './VORole'
import { VOSkill } from './VOSkill'
import type { VOTowerPosition } from './VOTowerPosition'

/** As the rate of an extra attribute: it counts once for each merge level. */
const RATE_BY_MIX_LEVEL = -1

export const HitKind = { single: 1, range: 2 } as const

/**
 * A hero piece. Unlike other records it is never reused: buffs and effects outlast the tower that gave them, and go
 * on reading its hero and attributes.
 */
export class VOTower extends VORole {
  /** It has been taken off the board, and its effects no longer act. Never true of a copy. */
  hasLeft = false
  m_showGuideGroundEffect = false
  m_guideColorIndex = 0
  /** A shapeshift swaps it. */
  csvHeroAvataTableData!: CSVHeroAvataTableData
  m_voTowerPosition!: VOTowerPosition
  /** `skillEnergy` has changed; the render clears this. */
  m_isInvalidSkillEnergy = true
  m_voItemHero!: VOBattleHero['voItemHero']
  trainData: VOBattleHero['trainData']
  levelUpData!: BattleLevelupTableData
  mixData!: BattleMixTableData
  m_damage = 0
  m_killNum = 0
  /** The next building state leaves its facing as it is. */
  isKeepAngle = false
  m_attack_num = 0
  /** Hits; an area attack counts as one. */
  m_energy_num = 0
  m_summonNum = 0
  /** It may be recycled. */
  canRecover = false
  markersNum = 0
  m_skinGroupID = 1
  /** How often it was merged into. */
  m_beMixNum = 0
  m_heroUpLevel = 0
  m_summonGourdNum = 0
  readonly m_voSkillActive: VOSkill[] = []
  readonly extData: VOExtAttributeItem[] = []
  /** What the strength limits of a mode add. */
  readonly extStorngData: { readonly arrtibuteStruct: Readonly<StructSkillParam> }[] = []
  /** By `HitKind`. */
  readonly m_attack_target: (VOAttackTarget | undefined)[] = []

  private m__skillEnergy = 0
  /** What the tables give, in hundredths by attribute type; made anew when one of the two rows is another. */
  private sums: number[] = []
  private summedLevelUp: BattleLevelupTableData | undefined
  private summedMix: BattleMixTableData | undefined
  private critPercent = 0

  get heroID(): number {
    return this.m_voItemHero.id
  }

  /** How many skills it has released. */
  get skillEnergy(): number {
    return this.m__skillEnergy
  }
  set skillEnergy(value: number) {
    if (value !== this.m__skillEnergy) this.m_isInvalidSkillEnergy = true
    this.m__skillEnergy = value
  }

  override inSkin(animationId: number): number {
    const { m_voItemHero: hero, m_skinGroupID: skin } = this
    return CSVBattleBoneSkinTableDataUtils.getBoneBySkinAndBone(hero.id, skin, animationId)
  }

  isBossTower(): boolean {
    return this.m_voTowerPosition.towerType > 0
  }

  // --- attributes: they are read at every hit ---

  override getTableDataAttributeByType(type: number): number {
    if (!(type >= 1 && type <= LAST_ATTRIBUTE)) {
      LogUtils.error(`error:attributeType 超出范围 ${type}`)
      return 0
    }
    if (this.summedLevelUp !== this.levelUpData || this.summedMix !== this.mixData) this.sumTables()
    const sum = this.sums[type]
    if (type === TowerAttribute.attack)
      return (PveSkillEffectControl.getInstance().checkByVORole(this, this, EffectType.kings, sum) || 0) / 100
    return type === TowerAttribute.critDamage ? sum / 100 + this.critPercent : sum / 100
  }

  override getBaseAttributeByType(type: number): number {
    let value = this.getTableDataAttributeByType(type)
    if (type === TowerAttribute.attack)
      value = raisedAttack(value, this.getBaseAttributeByType(TowerAttribute.attackPercent))
    else if (type === TowerAttribute.attackSpeed)
      value = raisedAttackSpeed(value, this.getBaseAttributeByType(TowerAttribute.attackSpeedPercent))
    return value + this.getExtAttribute(type) + this.getStrongExtAttribute(type)
  }

  override getCurrentAttributeByType(type: number): number {
    const base = this.getBaseAttributeByType(type)
    const buffs = PveBuffControl.getInstance()
    const buffTypes = buffs.getTowerBuffTypeByAttributeType(type)
    const tower = buffTypes.length ? PveTowerControl.getInstance().getTowerByGid(this.gid) : undefined
    if (!tower) return base
    let value = base
    for (let i = 0; i < buffTypes.length; i++) {
      const sum = buffs.getBuffAttribute(tower, buffTypes[i], RoleType.tower, type)
      value = withBuffs(type, base, value, buffTypes[i], sum)
    }
    return value
  }

  getExtAttribute(type: number): number {
    let sum = 0
    for (let i = 0; i < this.extData.length; i++) {
      const { arrtibuteStruct, rate } = this.extData[i]
      if (arrtibuteStruct.paramAttribute === type)
        sum += this.amountOf(arrtibuteStruct) * (rate === RATE_BY_MIX_LEVEL ? this.mixData.level : rate)
    }
    return sum
  }

  getStrongExtAttribute(type: number): number {
    let sum = 0
    for (let i = 0; i < this.extStorngData.length; i++) {
      const { arrtibuteStruct } = this.extStorngData[i]
      if (arrtibuteStruct.paramAttribute === type) sum += this.amountOf(arrtibuteStruct)
    }
    return sum
  }

  /** 0 when a field is not a number. */
  private amountOf({ paramAttribute, paramMult, paramAbs }: Readonly<StructSkillParam>): number {
    return this.getTableDataAttributeByType(paramAttribute) * paramMult + paramAbs || 0
  }

  private sumTables(): void {
    this.summedLevelUp = this.levelUpData
    this.summedMix = this.mixData
    this.critPercent = 100 * ConfigIntTableDataUtils.getBattleInitCritValue()
    this.sums = new Array<number>(LAST_ATTRIBUTE + 1).fill(0)
    for (const { type, value } of [...this.heroAttributes(), ...this.levelUpData.attr, ...this.mixData.attr])
      if (type >= 1 && type <= LAST_ATTRIBUTE) this.sums[type] += value
  }

  /** The server's sums where there is a server; else the tables', and for the own camp what the player has added. */
  private heroAttributes(): readonly Readonly<StructAttribute>[] {
    const battle = VOPveControl.getInstance()
    if (this.trainData && battle.netMod !== NetMod.offline) return this.trainData.attr
    const { id, heroData, serverData } = this.m_voItemHero
    if (this.campId !== Camp.own) return heroData.baseAttr
    const { heroes, critValue = this.critPercent } = battle.getPlayerInfoByCamp(Camp.own).roleInfo
    return [
      ...heroData.baseAttr,
      ...(ItemHeroLevelTableDataUtils.getHeroLevelDataByIDAndLevel(id, serverData.level)?.attr ?? []),
      { type: TowerAttribute.critDamage, value: 100 * (critValue - this.critPercent) },
      ...(heroes.find(hero => hero.heroID === id)?.equipAttr ?? []),
    ]
  }

  // --- skills and attacks ---

  skillRows(): CSVSkillTableData[] {
    return this.m_voSkillActive.flatMap(skill => skill.getCSVSkillData() ?? [])
  }

  /** The first skill for which it turns and moves. */
  getNormalSkillTableData(): CSVSkillTableData | undefined {
    return this.skillRows().find(row => row.isAction)
  }

  getVOSkillByID(skillId: number): VOSkill | undefined {
    const found = this.m_voSkillActive.find(skill => skill.skillId === skillId)
    if (!found) game.hintError(`此角色${this.m_voItemHero.id}没有此技能：${skillId}`)
    return found
  }

  override setSkillEffectMap(): void {
    super.setSkillEffectMap()
    for (const row of this.skillRows()) for (const id of row.skillEffectVec) this.addEffectMapByID(id)
    extras.addStrongSkillEffects(this)
  }

  /** Counts for its hero too, whose sum outlasts it. Whole points, since a reload keeps no others. */
  addDamage(amount: number): void {
    const damage = Math.floor(amount)
    this.m_damage += damage
    const hero = VOPveControl.getInstance().getVOBattleHero(this.campId, this.m_voItemHero.id)
    if (hero) (hero.bringer ?? hero).damageTotal += damage
  }

  addAttack_num(): void {
    this.m_attack_num++
    PveSkillEffectControl.getInstance().checkByVORole(this, this, EffectType.equipBuffPerAttack, false)
  }

  /** Another target, or the first hit of a kind, begins the counts of both kinds anew. */
  recordAttackTarget(target: VORole, kind: number): void {
    const records = this.m_attack_target
    records[kind] ??= new VOAttackTarget()
    if (records[kind].gid === target.gid) {
      records[kind].attackNum++
      return
    }
    for (let i = 0; i < records.length; i++) {
      const record = records[i]
      if (!record) continue
      record.gid = target.gid
      record.attackNum = 0
    }
  }

  /** A copy that stands on no board and bears no buffs. It draws from this one's generator. */
  cloneTower(): VOTower {
    const copy = new VOTower()
    copy.csvHeroAvataTableData = this.csvHeroAvataTableData
    copy.m_voTowerPosition = this.m_voTowerPosition
    copy.m_voItemHero = this.m_voItemHero
    copy.trainData = this.trainData
    copy.levelUpData = this.levelUpData
    copy.mixData = this.mixData
    copy.m_skinGroupID = this.m_skinGroupID
    copy.m_summonNum = this.m_summonNum
    copy.m_summonGourdNum = this.m_summonGourdNum
    copy.canRecover = this.canRecover
    for (const skill of this.m_voSkillActive) copy.addSkill(skill.skillId)
    for (const item of this.extData) copy.extData.push(item.clone())
    this.clone(copy)
    return copy
  }

  /** A copy that fights in this one's name, and as strongly. This one's buffs count for it as long as this one stands. */
  cloneFighter(): VOTower {
    const copy = Object.assign(this.cloneTower(), { gid: this.gid })
    copy.extStorngData.push(...this.extStorngData)
    return copy
  }

  /** Nothing for an id without a row. Its effects count from the next `setSkillEffectMap`. */
  addSkill(skillId: number): CSVSkillTableData | undefined {
    const skill = VOSkill.of(skillId)
    if (skill) this.m_voSkillActive.push(skill)
    return skill?.getCSVSkillData()
  }
}
