/*
 * Takes a player skill from its setup to its release, for both camps. playPlayerAttack starts the
 * cast, and a delayed call then runs releaseSkill, which checks once more, charges the use and the
 * cooldown, reports the release and runs the effects. The inherited clock lowers the cooldown
 * through coolDown. These steps share the record's useNum, useNumMax and cdValue, which showGauge
 * brings to the screen. The other methods let the rest of the battle feed or question the skill,
 * with summons, energy, extra uses and buffs for new monsters.
 */
import { BattlePlayerSkillTableDataUtils } from '@/modules/utils/towers'
import { CSVSkillTableData } from '@/staticdata/skills'
import { LogUtils } from '@/utils/LogUtils'
import { single } from '@/utils/single'
import { actsFor } from '../actions/acting'
import type { IPveBuffable } from '../buff/IPveBuffable'
import { PveBuffControl } from '../buff/PveBuffControl'
import { PveBulletControl } from '../bullet/PveBulletControl'
import { Camp, NEEDS_TOWER, opposite } from '../kinds'
import { later } from '../later'
import { PveMapControl } from '../map/PveMapControl'
import type { BOMonster } from '../monster/BOMonster'
import { PveIDUtils } from '../PveIDUtils'
import { DURATION } from '../rules'
import { hud } from '../seams/hud'
import { show } from '../seams/show'
import { effectRecord, sendEffects } from '../skilleffect/effectRecords'
import { EffectType, type Given, type Threaded } from '../skilleffect/effectTypes'
import { effects } from '../tower/asking'
import { PveTowerControl } from '../tower/PveTowerControl'
import { FindTargetUtils } from '../utils/FindTargetUtils'
import { UNLIMITED_USES, VOPlayerSkill } from '../vos/VOPlayerSkill'
import { VOPveControl } from '../vos/VOPveControl'
import { VORandomSeedControl } from '../vos/VORandomSeedControl'
import { BOPlayerSkill } from './BOPlayerSkill'
import { CampSkills, PASS_MS } from './CampSkills'
import { isBossComing, OF_TRAINERS, wasteOf } from './timing'

/** Effects whose results travel to the other client, so that only the releasing one runs them. */
const WHERE_RELEASED = [
  EffectType.skillPicksPieces,
  EffectType.skillSummonsBoss,
  EffectType.skillSpendsEnergy,
  EffectType.skillStealsEnergy,
  EffectType.skillSummons,
  EffectType.skillBuffsByLevel,
  EffectType.skillReplacesHero,
  EffectType.skillEnergyByPieces,
] as const
/**
 * These run wherever releaseSkill runs, for either camp, and after those of WHERE_RELEASED.
 */
const ON_BOTH_CLIENTS = [
  EffectType.skillLaysTraps,
  EffectType.skillBuffsPieces,
  EffectType.skillShoots,
  EffectType.skillCleanses,
  EffectType.skillBuffsMonsters,
] as const

/** Keeps at most one player skill for each camp. */
export class PvePlayerSkillControl extends CampSkills {
  static readonly getInstance = single(() => new PvePlayerSkillControl())

  /** Camps whose figure is in the middle of its cast. */
  private readonly casting = new Set<number>()

  /** In place of the side's former one. It begins on a full cool-down. */
  addPlayerSkill(homeaway: number, playerSkillId: number): void {
    const row = BattlePlayerSkillTableDataUtils.getPlayerSkillDataByIDAndLevel(playerSkillId)
    const skill = row && CSVSkillTableData.getData(row.skillID)
    // Leaves before anything is changed, so an unknown id keeps the camp's former skill in place.
    if (!row || !skill) return void LogUtils.error(`BattlePlayerSkillTableData 查询不到${playerSkillId}`)
    const camp = VOPveControl.getInstance().getCampByHomeAway(homeaway)
    const place = PveMapControl.getInstance().getPlayerAvatar(camp)
    const record = new VOPlayerSkill(skill, row)
    Object.assign(record, {
      campId: camp,
      homeaway,
      gid: PveIDUtils.getIDRole(),
      x: place?.x ?? 0,
      y: place?.y ?? 0,
    })
    record.cdValue = record.cdMax = row.cd
    record.useNumMax = row.cdNum
    record.randomSeed = VORandomSeedControl.getInstance().getSeedObjectByID(homeaway)
    // Sheds the former skill's buffs and forgets its unfinished cast before the slot is filled
    // again.
    this.remove(camp)
    this.put(camp, new BOPlayerSkill(record))
    hud.updatePlayerSkillIcon(camp, row.icon)
    this.showGauge(camp)
  }

  /** The figure casts, and then the skill is released. */
  playPlayerAttack(camp: number): void {
    // The running cast is asked about first, so a second tap during it brings neither a hint nor
    // another cast.
    if (this.casting.has(camp) || !this.releasable(camp)) return
    this.casting.add(camp)
    show.playerCasts(camp)
    this.releaseIn(DURATION.playerCast, camp)
  }

  /** What is cast while a boss enters strikes once that stands: before, it would be wasted. */
  private releaseIn(ms: number, camp: number): void {
    later.call(ms, () => {
      // The camp stays in casting while it waits, so no second cast can begin. If remove has taken
      // it out in the meantime, delete returns false and nothing is released.
      if (this.casting.has(camp) && isBossComing(camp)) this.releaseIn(0, camp)
      else if (this.casting.delete(camp)) this.releaseSkill(camp)
    })
  }

  /** The other client tells the `cooldown` with its release. */
  releaseSkill(camp: number, cooldown = 0): void {
    // Asked again after the cast, since the board may have changed during it. Nothing has been
    // charged up to here, so a refusal costs no use.
    const record = this.releasable(camp)
    if (!record) return
    const skill = record.csvSkillTable
    record.useNum++
    if (record.csvPlayerSkillData) hud.playerSkillReleased(camp, record.csvPlayerSkillData)
    const target = FindTargetUtils.getMonsterByType(skill.typeFindEnemy, record, skill)?.voRole
    // Without a target the bullet is left out, but the use and the cooldown are still spent and
    // the effects still run.
    if (target && skill.isBullet) {
      record.hurtTarget = target
      PveBulletControl.getInstance().addBullet(skill.id, record, target)
    }
    // A cooldown other than 0 is taken as it is. With 0, the skill's own effects work it out from
    // cdMax.
    record.cdValue =
      cooldown || effects().check(record, record, skill, EffectType.skillCoolDown, record.cdMax)
    sendEffects(camp, effectRecord('playerSkill', record.homeaway, record.cdValue))
    this.showGauge(camp)
    // On a client that does not act for the camp these are skipped, or their results would count
    // twice.
    if (actsFor(camp)) for (const type of WHERE_RELEASED) effects().check(record, record, skill, type, false)
    for (const type of ON_BOTH_CLIENTS) effects().check(record, record, skill, type, false)
    for (const type of OF_TRAINERS) effects().checkByVOTrainerAndCamp(camp, type, false)
  }

  isCanReleaseSkill(camp: number, releaseType: number | undefined): boolean {
    // Only NEEDS_TOWER sets a condition; other types, and undefined, pass.
    return releaseType !== NEEDS_TOWER || PveTowerControl.getInstance().getTowerArrayByCamp(camp).length > 0
  }

  /**
   * Asks without showing a hint. Unlike releasable, it heeds the cooldown of either camp and does
   * not ask whether the use would be wasted.
   */
  isReady(camp: number): boolean {
    const record = this.getBOPlayerSkillByCamp(camp)?.voRole
    if (!record || record.isSpent || record.cdValue > 0) return false
    return this.isCanReleaseSkill(camp, record.csvPlayerSkillData?.releaseType)
  }

  /** False without a skill. */
  addUses(camp: number, added: number): boolean {
    const record = this.getBOPlayerSkillByCamp(camp)?.voRole
    // UNLIMITED_USES is both the mark and the ceiling: 3 uses plus 2 make 5, while a sum beyond
    // the ceiling makes the skill unlimited.
    if (record && record.useNumMax < UNLIMITED_USES)
      record.useNumMax = Math.min(record.useNumMax + added, UNLIMITED_USES)
    this.showGauge(camp)
    // Also true for an unlimited skill, which gained nothing.
    return !!record
  }

  /** The camp's hits grow by this energy from now on. */
  charge(
    camp: number,
    spAttack: number,
    buffId: number,
    skill: IPveBuffable | undefined = this.getBOPlayerSkillByCamp(camp),
  ): void {
    // Belongs to the player and not to the skill, so it replaces the energy of an earlier use.
    VOPveControl.getInstance().getPlayerInfoByCamp(camp).spAttack = spAttack
    PveBuffControl.getInstance().addBuff(buffId, skill, skill?.voRole, skill?.voRole)
  }

  /** A summon that skills with a counter are told of. */
  countSummon(camp: number): void {
    if (!this.isExistBySkillData(camp, EffectType.skillCountsSummons)) return
    // Kept with the player, so a change of skill does not reset it. Summons made while the skill
    // has no counter are not added later.
    const count = ++VOPveControl.getInstance().getPlayerInfoByCamp(camp).summonNum
    // Sends the new total, not the step of one.
    sendEffects(camp, effectRecord('summonsForSkill', count))
    this.checkPlayerSkillEffectByCamp(camp, EffectType.skillCountsSummons, false)
    this.showGauge(camp)
  }

  protected override coolDown(record: VOPlayerSkill): void {
    // A value above cdMax stands still here, and so does 0 while uses are left. Otherwise 250 goes
    // to 150, 50 and 0, and then rests.
    if (record.cdValue > record.cdMax || !(record.cdValue || record.isSpent)) return
    // A spent skill is put back to cdMax at each step, so its gauge never runs down to ready.
    record.cdValue = record.isSpent ? record.cdMax : Math.max(0, record.cdValue - PASS_MS)
    hud.updatePlayerSkillCD(record.campId, record.cdValue, record.cdMax)
  }

  /** Where both camps face the same monsters, the other camp's skill counts if the own one has no such buff. */
  checkPlayerBuffMonsterAddBuff(monster: BOMonster, buffType: number): void {
    const battle = VOPveControl.getInstance()
    const { voRole } = monster
    // handedOn gives 0 for a missing skill or buff, which is what lets the other camp's be asked.
    const buffId =
      this.handedOn(voRole.campId, buffType) ||
      (battle.isRace() || voRole.isCampEnemy ? this.handedOn(opposite(voRole.campId), buffType) : 0)
    PveBuffControl.getInstance().addBuff(buffId, monster, voRole, voRole)
  }

  /**
   * Passes the value through the skill's effects of this type and returns what comes out, so
   * callers must go on with the result.
   */
  checkPlayerSkillEffectByCamp<Type extends EffectType>(
    camp: number,
    type: Type,
    value: Given<Type>,
  ): Threaded<Type> {
    const record = this.getBOPlayerSkillByCamp(camp)?.voRole
    return effects().check(record, record, record?.csvSkillTable, type, value)
  }

  isExistBySkillData(camp: number, type: number): boolean {
    return effects().isExistBySkillData(this.getBOPlayerSkillByCamp(camp)?.voRole.csvSkillTable, type)
  }

  isShowSummonNum(camp: number): boolean {
    return camp === Camp.own && this.isExistBySkillData(camp, EffectType.skillCountsSummons)
  }

  showGauge(camp: number): void {
    const record = this.getBOPlayerSkillByCamp(camp)?.voRole
    if (!record) return
    hud.updatePlayerSkillCD(camp, record.cdValue, record.cdMax)
    // A limit of 0 tells the display that the uses are unlimited.
    hud.updatePlayerSkillNum(camp, record.useNum, record.useNumMax < UNLIMITED_USES ? record.useNumMax : 0)
    if (this.isShowSummonNum(camp))
      hud.updatePlayerSkillSummonNum(`${VOPveControl.getInstance().m_playerInfoMe.summonNum}`)
  }

  /**
   * The inherited destroy comes through here for each camp as well, so casts still under way end
   * with the battle.
   */
  protected override remove(camp: number): void {
    super.remove(camp)
    this.casting.delete(camp)
  }

  /** The own player is told why not. The other's cool-down is kept by its own client. */
  private releasable(camp: number): VOPlayerSkill | undefined {
    // The order decides which hint is shown: uses first, then cooldown, tower and waste. For the
    // other camp only spent uses and a missing tower refuse, and they do so without a hint.
    const record = this.getBOPlayerSkillByCamp(camp)?.voRole
    if (!record) return void LogUtils.log('没有角色技能')
    let refusal: string | undefined
    if (record.isSpent) refusal = 'player_skill_cd_num_hit'
    else if (record.cdValue > 0 && camp === Camp.own) refusal = 'player_skill_cd_hit'
    else if (!this.isCanReleaseSkill(camp, record.csvPlayerSkillData?.releaseType))
      refusal = 'player_skill_cd_no_tower'
    else if (camp === Camp.own) refusal = wasteOf(camp, record.csvSkillTable)
    if (refusal && camp === Camp.own) show.hint(refusal)
    return refusal ? undefined : record
  }
}
