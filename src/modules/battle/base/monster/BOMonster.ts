import type { ForEach } from '@/utils/ForEach'
import { ObjectPoolItemUtils } from '@/utils/ObjectPoolItemUtils'
import { AbsBORole, type State } from '../AbsBORole'
import { PveBuffControl } from '../buff/PveBuffControl'
import { chance } from '../chance'
import { MonsterState } from '../kinds'
import type { IMonsterRender } from '../seams/renders'
import type { VOMonster } from '../vos/VOMonster'
import { MonsterSkillRefresher } from './MonsterSkillRefresher'
import { MonsterAttribute } from './monsterKinds'
import { StateMonsterBorn } from './state/StateMonsterBorn'
import { StateMonsterDie } from './state/StateMonsterDie'
import { StateMonsterIdle } from './state/StateMonsterIdle'
import { StateMonsterPass } from './state/StateMonsterPass'
import { StateMonsterSing } from './state/StateMonsterSing'
import { StateMonsterSkill } from './state/StateMonsterSkill'
import { StateMonsterWalk } from './state/StateMonsterWalk'

const HIGHEST_ATTACK_LEVEL = 7
const NONE: readonly never[] = []

/** A monster in the battle: it walks, and runs the clocks of its skills. */
export class BOMonster extends AbsBORole<VOMonster, IMonsterRender> {
  static readonly pool = new ObjectPoolItemUtils(BOMonster)

  protected readonly states: ForEach<typeof MonsterState, State> = {
    [MonsterState.walk]: new StateMonsterWalk(this),
    [MonsterState.die]: new StateMonsterDie(this),
    [MonsterState.idle]: new StateMonsterIdle(this),
    [MonsterState.pass]: new StateMonsterPass(this),
    [MonsterState.sing]: new StateMonsterSing(this),
    [MonsterState.skill]: new StateMonsterSkill(this),
    [MonsterState.born]: new StateMonsterBorn(this),
  }

  private clocks: readonly MonsterSkillRefresher[] = NONE

  /** It has neither died nor arrived. */
  get isAlive(): boolean {
    return !this.isRemove && this.stateType !== MonsterState.die
  }

  get isCanBeAttacked(): boolean {
    return this.isAlive && this.stateType !== MonsterState.born
  }

  /** Points a second, with its buffs. */
  get pace(): number {
    const buffs = PveBuffControl.getInstance()
    return this.voRole.speed + buffs.getMonsterBuffAttribute(this, MonsterAttribute.speed)
  }

  /** Takes the record, with its path and skills filled in. */
  reset(monster: VOMonster): void {
    this.voRole = monster
    this.isRemove = false
    // Most have none, and share one empty list.
    if (monster.m_voSkillActive.length)
      this.clocks = monster.m_voSkillActive.flatMap(skill => {
        const row = skill.getCSVSkillData()
        return row ? new MonsterSkillRefresher(this, row) : []
      })
    this.turnTo(0)
  }

  /** Death and arrival are final, so neither counts twice. */
  override switchState(type: number): void {
    if (this.isAlive) super.switchState(type)
  }

  /** After its birth or a skill. */
  goOn(): void {
    this.switchState(this.voRole.speed > 0 ? MonsterState.walk : MonsterState.idle)
  }

  override refresh(elapsedMs: number): void {
    super.refresh(elapsedMs)
    for (let i = 0; i < this.clocks.length && this.isCanBeAttacked; i++) this.clocks[i].refresh(elapsedMs)
  }

  override onHurt(): void {
    this.render?.onHurt()
  }

  /** Puts it so far along its path, at most at its end. */
  setMoveDistance(wanted: number): void {
    const monster = this.voRole
    const { path } = monster
    const distance = Math.min(Math.max(wanted, 0), path.length)
    const index = path.indexAt(distance)
    monster.curMoveDistance = distance
    path.place(monster.spot, distance)
    if (index !== monster.movePointIndex) this.turnTo(index)
  }

  backToBirth(): void {
    if (this.isAlive) this.setMoveDistance(0)
  }

  randomAttacklv(): void {
    this.voRole.attackLv = chance.randomMinMaxInt(1, HIGHEST_ATTACK_LEVEL)
  }

  getskillRefresher(): readonly MonsterSkillRefresher[] {
    return this.clocks
  }

  /** Makes the skill due at once. */
  activeSkill(skillId: number): void {
    this.clocks.find(clock => clock.getSkillData().id === skillId)?.activeSkill()
  }

  /** For whoever still holds it, it stays gone until it serves the next monster. */
  override resetToPool(): void {
    super.resetToPool()
    this.isRemove = true
    this.clocks = NONE
  }

  /** Looks from this point of the path to the next. */
  private turnTo(index: number): void {
    const monster = this.voRole
    const from = monster.movePoints[index]
    const to = monster.movePoints[index + 1] ?? from
    monster.movePointIndex = index
    // A hair short of straight down, so that a figure with two sides doesn't turn its back on the last stretch.
    monster.angle = Math.atan2(to.y - from.y, to.x - from.x + 1e-6)
  }
}
