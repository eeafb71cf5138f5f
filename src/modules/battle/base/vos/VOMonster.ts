import type { CSVMonsterAvataTableData, CSVMonsterData } from '@/staticdata/monsters'
import { ObjectPoolItemUtils } from '@/utils/ObjectPoolItemUtils'
import { MONSTER_BUFF_TYPE } from '../buff/buffTypes'
import { PveBuffControl } from '../buff/PveBuffControl'
import { opposite, RoleType } from '../kinds'
import { type MapPoint, MonsterPath, NO_PATH } from '../map/MonsterPath'
import { copyResistances, type Resistances } from '../monster/MonsterSpawn'
import { PveMonsterControl } from '../monster/PveMonsterControl'
import { PveActionControl } from '../PveActionControl'
import { VORole } from './VORole'
import type { VOSkill } from './VOSkill'
import type { VOTower } from './VOTower'

/** The field that answers for an attribute's number. */
const FIELDS: Readonly<Record<number, keyof Resistances | OwnField | undefined>> = {
  1: 'speed',
  2: 'physicalReduce',
  3: 'magicReduce',
  4: 'hp',
  10: 'finalReduce',
  11: 'resistDamageChange',
  12: 'resistCritrate',
  13: 'resistCritDamage',
  14: 'resistElementFire',
  15: 'resistElementIce',
  16: 'resistElementEarth',
  17: 'resistElementLight',
  18: 'resistElementDark',
  19: 'resistSpeed',
  25: 'shieldReduce',
}
type OwnField = 'speed' | 'physicalReduce' | 'magicReduce' | 'hp' | 'finalReduce'

/** Largest first. Hit points are written in one once they are ten of it. */
const SHORT_UNITS = [
  { size: 1e9, letter: 'B' },
  { size: 1e6, letter: 'M' },
  { size: 1e3, letter: 'K' },
]

/** One monster on a path. */
export class VOMonster extends VORole implements Resistances {
  static readonly pool = new ObjectPoolItemUtils(VOMonster)

  /** Both rows stay while it is in the pool: a bullet that is still under way may ask. */
  csvMonsterData!: CSVMonsterData
  csvMonsterAvataTableData!: CSVMonsterAvataTableData
  /** Shared with the map. */
  path = NO_PATH
  /** Of the point that it walks away from. */
  movePointIndex = 0
  curMoveDistance = 0
  hp = 0
  hp_max = 0
  /** Takes whole hits as long as it is above 0. */
  shield = 0
  shield_max = 0
  /** It has been hit, so its hit points show. */
  isHurtShowHp = false
  killVORole: VORole | undefined
  /** Both camps fight it, whichever path it is on. */
  isCampEnemy = false
  /** A buff holds it. */
  isStatic = false
  /** The energy that it is worth. */
  sp = 0
  /** That energy was raised, which shows when it dies. */
  isShowAddSP = false
  isReverseAddSP = false
  speed = 0
  physicalReduce = 0
  magicReduce = 0
  finalReduce = 0
  resistDamageChange = 0
  resistCritrate = 0
  resistCritDamage = 0
  resistElementFire = 0
  resistElementIce = 0
  resistElementEarth = 0
  resistElementLight = 0
  resistElementDark = 0
  resistSpeed = 0
  shieldReduce = 0
  /** The traps that it has walked into. */
  trapNum = 0
  /** The merge level that its skills pull heroes towards. */
  attackLv = 0
  hitNums = 0
  trophy = 0
  rageValue = 0
  /** Ids of the skills that it releases only once, and has. */
  readonly releasedSkill: number[] = []
  m_voSkillActive: VOSkill[] = []

  get movePoints(): readonly MapPoint[] {
    return this.path.points
  }

  get totalMoveDistance(): number {
    return this.path.length
  }

  /** The camp whose board its skills strike: the one beside its path. */
  get struckCamp(): number {
    return this.campId
  }

  /** Before each release. */
  chooseBoard(): void {}

  /** A guild's boss has more than its bar shows. */
  get hp_really(): number {
    return this.hp
  }
  get hp_max_really(): number {
    return this.hp_max
  }

  /** Before it is filled for a new monster. A guild's boss takes a path of its own here. */
  reset(path: MonsterPath): void {
    this.path = path
    this.roleType = RoleType.monster
  }

  isEqualCamp(camp: number): boolean {
    return this.campId === camp || this.isCampEnemy
  }

  getFirstPoint(): MapPoint {
    return this.movePoints[0]
  }

  /** Who gets its energy: the camp on whose path it walks, unless its row says the opposite. */
  getSPCamp(): number {
    return this.isReverseAddSP ? opposite(this.campId) : this.campId
  }

  /** Nothing heals it beyond its maximum. `isInit`: no hit is behind the change. */
  setHp(hp: number, hpMax: number, isInit = false, shield = this.shield, shieldMax = this.shield_max): void {
    if (!isInit) this.isHurtShowHp = true
    this.hp = Math.min(hp, hpMax)
    this.hp_max = hpMax
    this.shield = Math.min(shield, shieldMax)
    this.shield_max = shieldMax
  }

  /** `camp` is credited with it. A negative amount heals. */
  reduceHp(damage: number, camp: number, attacker?: VOTower): void {
    PveActionControl.getInstance().monsterHpChange(this, camp, damage, attacker)
  }

  /** At most four digits and a letter. */
  getShowHp(hp = this.hp): string {
    for (let i = 0; i < SHORT_UNITS.length; i++) {
      const { size, letter } = SHORT_UNITS[i]
      if (hp >= 10 * size) return `${Math.floor(hp / size)}${letter}`
    }
    return `${Math.max(Math.ceil(hp), 0)}`
  }

  pushReleasedSkill(skillId: number): void {
    if (!this.releasedSkill.includes(skillId)) this.releasedSkill.push(skillId)
  }

  override getTableDataAttributeByType(type: number): number {
    const field = FIELDS[type]
    return field ? this[field] : super.getTableDataAttributeByType(type)
  }

  override getCurrentAttributeByType(type: number): number {
    const base = this.getBaseAttributeByType(type)
    const bo = MONSTER_BUFF_TYPE[type] && PveMonsterControl.getInstance().getMonsterByGid(this.gid)
    return bo ? base + PveBuffControl.getInstance().getMonsterBuffAttribute(bo, type) : base
  }

  override setSkillEffectMap(): void {
    super.setSkillEffectMap()
    for (const skill of this.m_voSkillActive)
      for (const id of skill.getCSVSkillData()?.skillEffectVec ?? []) this.addEffectMapByID(id)
  }

  /** Where it is and what it looks like, for what must outlive it. */
  cloneMonster(): VOMonster {
    const copy = VOMonster.pool.getObj()
    copy.csvMonsterData = this.csvMonsterData
    copy.csvMonsterAvataTableData = this.csvMonsterAvataTableData
    copy.movePointIndex = this.movePointIndex
    copy.gid = this.gid
    copy.path = new MonsterPath(this.movePoints.slice())
    copy.curMoveDistance = this.curMoveDistance
    copy.isHurtShowHp = this.isHurtShowHp
    this.clone(copy)
    return copy
  }

  override resetToPool(): void {
    this.killVORole = undefined
    this.path = NO_PATH
    this.movePointIndex = this.curMoveDistance = 0
    this.hp = this.hp_max = this.shield = this.shield_max = this.sp = this.speed = 0
    this.physicalReduce = this.magicReduce = this.finalReduce = 0
    this.isHurtShowHp = this.isCampEnemy = this.isStatic = this.isShowAddSP = this.isReverseAddSP = false
    this.trapNum = this.attackLv = this.hitNums = this.trophy = this.rageValue = 0
    this.releasedSkill.length = this.m_voSkillActive.length = 0
    copyResistances({}, this)
    super.resetToPool()
  }
}
