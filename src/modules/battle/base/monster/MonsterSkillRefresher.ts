import type { CSVSkillTableData } from '@/staticdata/skills'
import { BuffType } from '../buff/buffTypes'
import { PveBuffControl } from '../buff/PveBuffControl'
import { PveBuffUtils } from '../buff/PveBuffUtils'
import type { ITick } from '../ITick'
import { Camp, MonsterState } from '../kinds'
import { show } from '../seams/show'
import { isSpared } from '../skilleffect/boss/protection'
import { EffectType } from '../skilleffect/effectTypes'
import { PveSkillEffectControl } from '../skilleffect/PveSkillEffectControl'
import { PveStateControl } from '../state/PveStateControl'
import { PveTowerControl } from '../tower/PveTowerControl'
import { SkillParamStructUtils } from '../utils/SkillParamStructUtils'
import type { VOTower } from '../vos/VOTower'
import type { BOMonster } from './BOMonster'
import { PveMonsterControl } from './PveMonsterControl'

/** Only these fire at a release: the same skill may have rows for thresholds of hit points, and for death. */
const BOSS_EFFECTS = [
  EffectType.bossLocks,
  EffectType.bossTransforms,
  EffectType.bossSummons,
  EffectType.bossLowersLevels,
  EffectType.bossPetrifies,
  EffectType.bossHeals,
  EffectType.bossDestroys,
  EffectType.bossSummonsAtDeath,
  EffectType.bossShufflesLevels,
] as const

/** The `receiverType` of buffs that go to a skill's target. */
const TO_TARGET = 2

/**
 * The clock of one skill of a monster; without a `cdTime` it waits for `activeSkill`. Of `buffsInitSkillStart`, those
 * for a target go to `hitCount` heroes of the board that it strikes, unless a shield or their nature spares them;
 * `aurasInitSkillStart` go to all monsters on its path.
 */
export class MonsterSkillRefresher implements ITick {
  private readonly cd: number
  private passed: number
  private isDue = false
  /** Time until the release, once the skill is begun. */
  private delay: number | undefined

  constructor(
    private readonly bo: BOMonster,
    private readonly skill: CSVSkillTableData,
  ) {
    const { cdTime, cdTimeInit } = skill
    this.cd = SkillParamStructUtils.getCurrentAttributeByType(cdTime, bo.voRole)
    this.passed = SkillParamStructUtils.getCurrentAttributeByType(cdTimeInit, bo.voRole)
  }

  getSkillData(): CSVSkillTableData {
    return this.skill
  }

  getSkillCurrentCDValue(): number {
    return this.passed
  }

  setSkillCDPass(ms: number): void {
    this.passed = ms
  }

  activeSkill(): void {
    this.isDue = true
  }

  refresh(elapsedMs: number): void {
    if (this.delay !== undefined) {
      this.delay -= elapsedMs
      if (this.delay <= 0) this.release()
    } else if (PveStateControl.getInstance().isPlay()) {
      this.passed += elapsedMs
      if ((this.isDue || (this.cd > 0 && this.passed >= this.cd)) && this.isFree()) this.begin()
    }
  }

  private isFree(): boolean {
    const { stateType } = this.bo
    if (stateType !== MonsterState.walk && stateType !== MonsterState.idle) return false
    return !PveBuffControl.getInstance().checkRoleBuff(BuffType.silenced, this.bo)
  }

  private begin(): void {
    this.passed = 0
    this.isDue = false
    this.delay = this.skill.releaseSkillDelay
    if (this.skill.isAction) this.bo.switchState(MonsterState.sing)
    // What warns the players before the skill strikes.
    if (this.skill.effectInitSkillStart.id)
      show.boneEffect(this.bo.voRole, this.skill.effectInitSkillStart.id)
  }

  private release(): void {
    const { skill, bo } = this
    const monster = bo.voRole
    this.delay = undefined
    if (skill.isAction) bo.switchState(MonsterState.skill)
    monster.chooseBoard()
    if (skill.soundId && monster.struckCamp === Camp.own) show.sound(skill.soundId)
    this.addBuffs()
    for (const type of BOSS_EFFECTS)
      PveSkillEffectControl.getInstance().check(monster, monster, skill, type, false)
  }

  private addBuffs(): void {
    const { buffsInitSkillStart, aurasInitSkillStart, hitCount } = this.skill
    const monster = this.bo.voRole
    const own = buffsInitSkillStart.filter(buff => buff.receiverType !== TO_TARGET)
    const aimed = buffsInitSkillStart.filter(buff => buff.receiverType === TO_TARGET)
    PveBuffUtils.addBuffs(own, this.bo, monster, monster)
    if (aimed.length)
      for (const tower of this.drawTowers(hitCount || 1))
        if (!isSpared(tower, EffectType.bossLocks)) PveBuffUtils.addBuffs(aimed, this.bo, monster, tower)
    for (const { id } of aurasInitSkillStart)
      for (const other of PveMonsterControl.getInstance().getMonsterNumVector(monster.campId).slice())
        PveBuffControl.getInstance().addBuff(id, other, other.voRole, monster)
  }

  /** By their squares and the monster's own generator, so that both clients take the same ones. */
  private drawTowers(count: number): VOTower[] {
    const { struckCamp, randomSeed } = this.bo.voRole
    const towers = PveTowerControl.getInstance()
      .getTowerArrayByCamp(struckCamp)
      .map(tower => tower.voRole)
      .sort((a, b) => a.m_voTowerPosition.index - b.m_voTowerPosition.index)
    const drawn: VOTower[] = []
    while (drawn.length < count && towers.length)
      drawn.push(...towers.splice(randomSeed?.randomMinMaxInt(0, towers.length - 1) ?? 0, 1))
    return drawn
  }
}
