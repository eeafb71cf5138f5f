import { game } from '@/modules/utils/game'
import { CSVPveBuffData, CSVPveBuffGroup } from '@/staticdata/skills'
import { LogUtils } from '@/utils/LogUtils'
import { ObjectPoolItemUtils } from '@/utils/ObjectPoolItemUtils'
import { single } from '@/utils/single'
import { PveBulletControl } from '../bullet/PveBulletControl'
import type { ITick } from '../ITick'
import { RoleType } from '../kinds'
import type { BOMonster } from '../monster/BOMonster'
import { PveIDUtils } from '../PveIDUtils'
import { SLOWEST } from '../rules'
import { show } from '../seams/show'
import { EffectType } from '../skilleffect/effectTypes'
import { PveSkillEffectControl } from '../skilleffect/PveSkillEffectControl'
import { TowerAttribute } from '../tower/attributes'
import { isMonster, isTower } from '../vos/roleKinds'
import type { VORole } from '../vos/VORole'
import type { AbsPveBuff } from './AbsPveBuff'
import { buffClasses } from './buffClasses'
import { attackSpeedProduct, boundedSum, leavingOf } from './buffSums'
import { BuffType, GivenBy, MONSTER_BUFF_TYPE, TOWER_BUFF_TYPES } from './buffTypes'
import type { IPveBuffable } from './IPveBuffable'

type Buffs = readonly AbsPveBuff[]
type Holder = IPveBuffable | undefined

/** The buffs of one type. */
interface Section {
  readonly type: number
  readonly pool: ObjectPoolItemUtils<AbsPveBuff>
  readonly holder: number | undefined
  /**
   * In the order in which the holders came; none has an empty list. Each has its lists itself, too, to be asked for them.
   */
  readonly holders: Map<IPveBuffable, Buffs>
}

const NONE: readonly never[] = []

/**
 * All buffs of the battle, by type and holder. A holder's list is replaced, never changed: whoever has got one may
 * add and remove buffs while walking it. A buff that has left meanwhile has another `gid`.
 */
export class PveBuffControl implements ITick {
  static readonly getInstance = single(() => new PveBuffControl())

  /** By type. */
  private readonly buffTypeDic: (Section | undefined)[]
  /** By rising type. */
  private readonly sections: readonly Section[]
  /** Monsters that may still be the giver of a buff on another unit: their records are reused. */
  private readonly givers = new Set<VORole>()
  private readonly m_checkRoleBuffVec: AbsPveBuff[] = []
  private m_all: Buffs | undefined
  private m_lastGid = 0

  private constructor() {
    const byType: Section[] = []
    for (const buffClass of buffClasses()) {
      const pool = new ObjectPoolItemUtils<AbsPveBuff>(buffClass)
      for (const type of buffClass.types)
        byType[type] = { type, pool, holder: buffClass.holder, holders: new Map() }
    }
    // Without holes, so that asking is a plain index.
    this.buffTypeDic = Array.from(byType)
    this.sections = this.buffTypeDic.filter(section => !!section)
  }

  /** Nothing, if it was refused or had to leave a full group at once. */
  addBuff(
    buffId: number,
    target: Holder,
    data: VORole | undefined,
    source: VORole | undefined,
    isRecovery = false,
  ): AbsPveBuff | undefined {
    if (!buffId || !target || target.isRemove) return undefined
    const row = CSVPveBuffData.getData(buffId)
    const section = row && this.buffTypeDic[row.type]
    if (!section) {
      LogUtils.error(row ? `buff ${buffId} is of an unknown type` : `CSVPveBuffData没找到buffID:${buffId}`)
      return undefined
    }
    const holder = target.voRole
    if (section.holder && section.holder !== holder.roleType) return undefined
    // These are given anew whenever the board changes, so one that is refused would be lost for good.
    const isGivenAnew = (row.effectType === GivenBy.aura || row.effectType === GivenBy.pace) && !row.isDebuff
    if ((!isGivenAnew && this.isDebuff(target, source, row)) || (row.oneTime && !takesOnce(holder, buffId)))
      return undefined

    const buff = section.pool.getObj()
    const gid = PveIDUtils.getIDPveBuffId()
    this.m_lastGid = buff.gid = gid
    buff.store = this
    buff.data = data
    buff.source = source
    if (source !== holder && isMonster(source)) this.givers.add(source)
    buff.isRecovery = isRecovery
    this.setList(section, target, this.getTypeBuffArray(target, row.type).concat(buff))
    buff.update(target, row)
    // A fixed value is kept from its first reading on. That must not be left to the display, which may read it any time.
    if (row.propertySourceFix) buff.getSourceAttribute()

    // One that leaves the group has its look updated already.
    if (!this.keepLimit(buff)) this.updateEffect(target, row.type, row.groupID)
    // Whatever came of a restored buff is restored too.
    if (isRecovery) return buff.gid === gid ? buff : undefined
    const effects = PveSkillEffectControl.getInstance()
    effects.checkOnceByVORole(holder, holder, EffectType.equipBuffAtBuffCount, row.type, row.effectType)
    effects.checkByVORole(holder, holder, EffectType.equipTwinBuff, row.type, row.effectType)
    return buff.gid === gid ? buff : undefined
  }

  removeBuff(target: IPveBuffable, type: number, gid: number): void {
    const buff = this.getTypeBuffArray(target, type).find(one => one.gid === gid)
    if (buff) this.remove(buff)
  }

  removeBuffByID(target: Holder, buffId: number, onlyOne = false): void {
    const buffs = this.ofId(target, buffId)
    this.removeEach(onlyOne ? buffs.slice(0, 1) : buffs)
  }

  removeBuffByIDAndSource(target: Holder, buffId: number, monsterGid: number): void {
    this.removeEach(this.ofId(target, buffId).filter(buff => isFrom(buff, RoleType.monster, monsterGid)))
  }

  /** What this tower gave of the effect type, to whomever. */
  removeBuffEffect(tower: Holder, effectType: number): void {
    if (tower?.voRole.roleType !== RoleType.tower) return
    const { gid } = tower.voRole
    this.removeEach(
      this.all.filter(
        buff => buff.csvPveBuffData.effectType === effectType && isFrom(buff, RoleType.tower, gid),
      ),
    )
  }

  removeAllBuffFormEffectType(target: Holder, effectType: number): void {
    this.removeEach(
      this.getAllBuffByTarget(target).filter(buff => buff.csvPveBuffData.effectType === effectType),
    )
  }

  removeAllDeBuff(target: Holder): void {
    this.removeEach(this.getAllBuffByTarget(target).filter(buff => buff.csvPveBuffData.isDebuff))
  }

  onMonsterDead(monster: IPveBuffable): void {
    for (const buff of this.getAllBuffByTarget(monster)) buff.executeWorkCondition()
  }

  /** The unit leaves the battle; call it while its record is whole. What a monster gave to others goes on with a copy. */
  removeAllBuff(target: IPveBuffable): void {
    const role = target.voRole
    this.removeEach(this.getAllBuffByTarget(target))
    if (!isMonster(role) || !this.givers.delete(role)) return
    let copy: VORole | undefined
    for (const buff of this.all) {
      if (buff.source !== role) continue
      copy ??= role.cloneMonster()
      buff.source = copy
    }
  }

  /** Whether the target refuses the buff: an immune one refuses all, harmful or not. */
  isDebuff(target: IPveBuffable, source: VORole | undefined, row: CSVPveBuffData): boolean {
    const immunity = this.checkRoleBuff(BuffType.immune, target)?.[0]
    if (!immunity) return false
    const boneId = immunity.csvPveBuffData.paramInt
    const heroId = isTower(source) ? source.heroID : -1
    if (boneId && !row.invalidHeros.includes(heroId)) show.boneEffect(target.voRole, boneId)
    return true
  }

  /** Nothing when none fits; 0 fits every id and effect type. The next call may overwrite the list. */
  checkRoleBuff(type: number, target: Holder, buffId = 0, effectType = 0): Buffs | undefined {
    const buffs = target?.heldBuffs?.get(type)
    if (!buffs || !(buffId || effectType)) return buffs
    const found = this.m_checkRoleBuffVec
    found.length = 0
    for (const buff of buffs)
      if (
        (!buffId || buff.buffId === buffId) &&
        (!effectType || buff.csvPveBuffData.effectType === effectType)
      )
        found.push(buff)
    return found.length ? found : undefined
  }

  getTypeBuffArray(target: Holder, type: number): Buffs {
    return this.checkRoleBuff(type, target) ?? NONE
  }

  getGroupBuffArray(target: Holder, type: number, groupId: number): Buffs {
    return this.getTypeBuffArray(target, type).filter(buff => buff.csvPveBuffData.groupID === groupId)
  }

  getAllBuffByTarget(target: Holder): Buffs {
    const held = target?.heldBuffs
    if (!held?.size) return NONE
    return [...held.keys()].sort((a, b) => a - b).flatMap(type => held.get(type)!)
  }

  /** A tower's attack speed as a factor; everything else as a sum. */
  getBuffAttribute(target: Holder, type: number, roleKind: number, attributeType: number): number {
    const buffs = this.checkRoleBuff(type, target)
    if (roleKind === RoleType.tower && attributeType === TowerAttribute.attackSpeed)
      return buffs ? attackSpeedProduct(buffs) : 1
    return buffs ? boundedSum(buffs) : 0
  }

  getTowerBuffTypeByAttributeType(attributeType: number): readonly number[] {
    return TOWER_BUFF_TYPES[attributeType] ?? NONE
  }

  /** What its buffs add to a monster's base attribute. */
  getMonsterBuffAttribute(monster: BOMonster, attributeType: number): number {
    const type = MONSTER_BUFF_TYPE[attributeType]
    const sum = type ? this.getBuffAttribute(monster, type, RoleType.monster, attributeType) : 0
    return type === BuffType.monsterSpeed ? Math.max(sum, (SLOWEST - 1) * monster.voRole.speed) : sum
  }

  /** One skeleton stands for a group's whole stack, and changes with its size. A unit that leaves takes it along. */
  updateEffect(target: IPveBuffable, type: number, groupId: number): void {
    if (target.isRemove || (type === BuffType.stun && walksOn(target.voRole))) return
    const looks = CSVPveBuffGroup.getData(groupId)?.animationIdVec
    if (!looks?.length) return
    const buffs = this.getTypeBuffArray(target, type)
    let first: AbsPveBuff | undefined
    let count = 0
    for (let i = 0; i < buffs.length; i++) {
      if (buffs[i].csvPveBuffData.groupID !== groupId) continue
      first ??= buffs[i]
      count++
    }
    const look = looks[Math.min(count, looks.length) - 1]
    show.buffStack(
      target.voRole,
      type,
      groupId,
      first && look ? first.inGiversSkin(look.id) : 0,
      look?.zOrder ?? 0,
    )
  }

  /** A buff whose time has run out ends in the pass after that; one added during a pass begins with the next. */
  refresh(elapsedMs: number): void {
    const { all, m_lastGid: lastGid } = this
    for (let i = 0; i < all.length; i++) {
      const buff = all[i]
      if (!buff.gid || buff.gid > lastGid) continue
      if (buff.lifetime > 0) buff.refresh(elapsedMs)
      else this.runOut(buff)
    }
  }

  /** The battle is over, and its units with it: nothing is set off or given back any more. */
  destory(): void {
    for (const buff of this.all) {
      buff.target.heldBuffs?.clear()
      buff.clear()
      this.buffTypeDic[buff.type]?.pool.classList.push(buff)
    }
    for (const { holders } of this.sections) holders.clear()
    this.givers.clear()
    this.m_all = undefined
    this.m_lastGid = 0
  }

  /** By type, holder and age. A new list only when buffs have come or gone. */
  get all(): Buffs {
    if (this.m_all) return this.m_all
    const all: AbsPveBuff[] = []
    for (const { holders } of this.sections)
      if (holders.size)
        for (const buffs of holders.values()) for (let i = 0; i < buffs.length; i++) all.push(buffs[i])
    this.m_all = all
    return all
  }

  private setList(section: Section, target: IPveBuffable, buffs: Buffs): void {
    const { type } = section
    target.heldBuffs ??= new Map()
    if (buffs.length) {
      section.holders.set(target, buffs)
      target.heldBuffs.set(type, buffs)
    } else {
      section.holders.delete(target)
      target.heldBuffs.delete(type)
    }
    this.m_all = undefined
  }

  /** Whether one had to leave. */
  private keepLimit(added: AbsPveBuff): boolean {
    const { target, type, csvPveBuffGroupData: group } = added
    const leaving = group && leavingOf(this.getTypeBuffArray(target, type), group)
    if (!leaving) return false
    added.takeOverBeat(leaving)
    this.remove(leaving)
    return true
  }

  private runOut(buff: AbsPveBuff): void {
    const { gid, source, target, csvPveBuffData: row } = buff
    if (source)
      for (const skillId of row.skillVecbuffEnd)
        PveBulletControl.getInstance().addBullet(skillId, source, target.voRole)
    PveSkillEffectControl.getInstance().checkByIDs(source, target.voRole, row.effectVecbuffEnd)
    if (buff.gid === gid) this.remove(buff)
  }

  private ofId(target: Holder, buffId: number): Buffs {
    const row = CSVPveBuffData.getData(buffId)
    if (!row) game.hintError(`没找到次buffID:${buffId}`)
    return row ? this.getTypeBuffArray(target, row.type).filter(buff => buff.buffId === buffId) : NONE
  }

  /** The leaving of one may take others of the list with it, and their objects may be in use again. */
  private removeEach(buffs: Buffs): void {
    const lastGid = this.m_lastGid
    for (const buff of buffs) if (buff.gid && buff.gid <= lastGid) this.remove(buff)
  }

  private remove(buff: AbsPveBuff): void {
    const { target, type, csvPveBuffData: row } = buff
    const section = this.buffTypeDic[type]!
    this.setList(
      section,
      target,
      this.getTypeBuffArray(target, type).filter(one => one !== buff),
    )
    section.pool.putObj(buff)
    this.updateEffect(target, type, row.groupID)
    PveSkillEffectControl.getInstance().checkOnceByVORole(
      target.voRole,
      target.voRole,
      EffectType.equipTwinBuff,
      type,
      row.effectType,
    )
  }
}

/** It can't be stunned, so it must not look as if it were. */
const walksOn = (role: VORole): boolean => isMonster(role) && role.csvMonsterData.isAnitStun

function takesOnce(holder: VORole, buffId: number): boolean {
  if (holder.buffOneTimeVec.includes(buffId)) return false
  holder.buffOneTimeVec.push(buffId)
  return true
}

function isFrom(buff: AbsPveBuff, roleType: number, gid: number): boolean {
  return buff.source?.gid === gid && buff.source.roleType === roleType
}
