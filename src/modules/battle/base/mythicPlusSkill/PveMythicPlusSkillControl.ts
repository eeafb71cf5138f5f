import { setting } from '@/modules/utils/setting'
import { CSVSkillEffectTableData, CSVSkillTableData } from '@/staticdata/skills'
import { LogUtils } from '@/utils/LogUtils'
import { single } from '@/utils/single'
import { mythicHud } from '../../battle_mythic_plus/vos/mythicHud'
import { VOPveMythicPlusKeyControl } from '../../battle_mythic_plus/vos/VOPveMythicPlusKeyControl'
import { actsFor } from '../actions/acting'
import { PveBuffControl } from '../buff/PveBuffControl'
import { CAMPS, Camp, Side } from '../kinds'
import type { BOMonster } from '../monster/BOMonster'
import { PveIDUtils } from '../PveIDUtils'
import { BOPlayerSkill } from '../playerskill/BOPlayerSkill'
import { CampSkills, PASS_MS } from '../playerskill/CampSkills'
import { show } from '../seams/show'
import { effectRecord, sendEffects } from '../skilleffect/effectRecords'
import { EffectType } from '../skilleffect/effectTypes'
import { walkersOn } from '../skilleffect/monsters'
import { effects } from '../tower/asking'
import { PveTowerControl } from '../tower/PveTowerControl'
import { VOPlayerSkill } from '../vos/VOPlayerSkill'
import { VOPveControl } from '../vos/VOPveControl'
import { VORandomSeedControl } from '../vos/VORandomSeedControl'

const NO_LIMIT = 999_999
const OF_THE_PLAYER = [
  EffectType.spareMythic1,
  EffectType.spareMythic2,
  EffectType.skillShoots,
  EffectType.spareScene1,
] as const
/** Of a scene skill, where it is released; and on both clients. */
const WHERE_RELEASED = [EffectType.spareScene1, EffectType.spareScene2] as const

export interface VOMythicSceneSkill {
  readonly sceneSkillID: number
  /** In seconds of the battle. */
  readonly releaseTime: number
  /** 0: waiting, 1: released. */
  releaseStat: number
}

/** Mythic plus: each camp's skill with the effect that its player has chosen, and the skills that come by the clock. */
export class PveMythicPlusSkillControl extends CampSkills {
  static readonly getInstance = single(() => new PveMythicPlusSkillControl())

  private sceneSkillDatas: VOMythicSceneSkill[] = []

  resetData(): void {
    this.destroy()
    const skillId = setting('pve_mythic_plus_player_skill')
    for (const side of [Side.home, Side.away]) this.addMythicPlusSkill(side, skillId)
    this.sceneSkillDatas = VOPveMythicPlusKeyControl.getInstance()
      .getMythicPlusSceneSkills()
      .map(({ skillID, time }) => ({ sceneSkillID: skillID, releaseTime: time, releaseStat: 0 }))
  }

  getAllSceneSkills(): readonly VOMythicSceneSkill[] {
    return this.sceneSkillDatas
  }

  // --- the players' skills ---

  /** An effect that the skill doesn't have stands for its first. */
  choose(camp: number, index: number): void {
    const record = this.recordOf(camp)
    if (record) record.useSkillIndex = record.csvSkillTable.skillEffectVec[index] ? index : 0
    mythicHud.updateSkill()
  }

  /** As the player wishes. It must last when they are away, or come back. */
  chooseAndTell(camp: number, index: number): void {
    this.choose(camp, index)
    const record = this.recordOf(camp)
    if (record) sendEffects(camp, effectRecord('mythicChoice', record.homeaway, record.useSkillIndex))
  }

  releaseIfReady(camp: number): void {
    const refusal = this.refusalOf(camp)
    if (!refusal) this.releaseSkill(camp)
    else if (camp === Camp.own) show.hint(refusal)
  }

  /** Its effects are fired by a hero at monsters, so there must be both. Who is still being born can't be hit. */
  private refusalOf(camp: number): string | undefined {
    if (this.recordOf(camp)?.cdValue) return 'player_skill_cd_hit'
    if (!PveTowerControl.getInstance().getTowerArrayByCamp(camp).length) return 'player_skill_cd_no_tower'
    return walkersOn(camp).length ? undefined : 'player_skill_no_monster'
  }

  /** Whatever the cooldown says. */
  releaseSkill(camp: number, index = -1): void {
    const record = this.recordOf(camp)
    if (!record) return
    if (index !== -1) this.choose(camp, index)
    const row = CSVSkillEffectTableData.getData(record.csvSkillTable.skillEffectVec[record.useSkillIndex])
    for (const type of camp === Camp.own
      ? ([EffectType.mythicSpendsEnergy, ...OF_THE_PLAYER] as const)
      : OF_THE_PLAYER)
      if (row) effects().checkBySkillEffect(record, record, row, type, false)
    if (camp === Camp.own)
      sendEffects(camp, effectRecord('mythicSkill', record.homeaway, record.useSkillIndex))
    record.cdValue = record.cdMax
    show.playerCasts(camp)
    mythicHud.updateSkill()
  }

  protected override coolDown(record: VOPlayerSkill): void {
    if (record.cdValue > 0) {
      record.cdValue = Math.max(0, record.cdValue - PASS_MS)
      if (record.campId === Camp.own) mythicHud.updateSkill()
    } else if (record.campId === Camp.other && actsFor(Camp.other)) this.releaseIfReady(Camp.other)
  }

  checkPlayerBuffMonsterAddBuff(monster: BOMonster, buffType: number): void {
    const { voRole } = monster
    PveBuffControl.getInstance().addBuff(this.handedOn(voRole.campId, buffType), monster, voRole, voRole)
  }

  // --- scene skills ---

  releaseDue(second: number): void {
    for (const entry of this.sceneSkillDatas)
      if (!entry.releaseStat && entry.releaseTime <= second) this.releaseSceneSkill(entry)
  }

  /** The home side's client decides, or the only one that is there. */
  releaseSceneSkill(entry: VOMythicSceneSkill): void {
    if (VOPveControl.getInstance().getHomeAway() !== Side.home && !actsFor(Camp.other)) return
    if (this.trigger(entry, WHERE_RELEASED))
      sendEffects(Camp.own, effectRecord('sceneSkill', entry.sceneSkillID, entry.releaseTime))
  }

  noticeReleaseSceneSkill(sceneSkillID: number, releaseTime: number): void {
    const entry = this.sceneSkillDatas.find(
      each => each.sceneSkillID === sceneSkillID && each.releaseTime === releaseTime,
    )
    if (entry && !entry.releaseStat) this.trigger(entry, [])
  }

  override destroy(): void {
    super.destroy()
    this.sceneSkillDatas = []
  }

  /** It begins on a full cooldown. */
  private addMythicPlusSkill(homeaway: number, skillId: number): void {
    const row = CSVSkillTableData.getData(skillId)
    if (!row) return void LogUtils.error('没有大秘境技能')
    const campId = VOPveControl.getInstance().getCampByHomeAway(homeaway)
    const record = Object.assign(new VOPlayerSkill(row), {
      campId,
      homeaway,
      gid: PveIDUtils.getIDRole(),
      useNumMax: NO_LIMIT,
    })
    record.cdValue = record.cdMax = row.cdTime.paramAbs
    record.randomSeed = VORandomSeedControl.getInstance().getSeedObjectByID(homeaway)
    this.put(campId, new BOPlayerSkill(record))
  }

  /** False, and the entry goes on waiting, without the rows or players that it needs. */
  private trigger(entry: VOMythicSceneSkill, more: readonly (typeof WHERE_RELEASED)[number][]): boolean {
    const [own, other] = CAMPS.map(camp => this.recordOf(camp))
    const skill = CSVSkillTableData.getData(entry.sceneSkillID)
    if (!own || !other || !skill) return false
    entry.releaseStat = 1
    mythicHud.sceneSkillReleased(entry.sceneSkillID)
    for (const record of [own, other]) effects().check(record, record, skill, EffectType.skillShoots, false)
    for (const type of [...more, EffectType.duelBuffsMonsters] as const)
      effects().check(own, own, skill, type, false)
    return true
  }

  private recordOf(camp: number): VOPlayerSkill | undefined {
    return this.getBOPlayerSkillByCamp(camp)?.voRole
  }
}
