/*
 * Computes a trainer's attributes in three layers, each calling the one before: the scaled entry
 * of `trainData`, then the extras of `extStorngData`, then buffs. It also holds the trainer's
 * skills, whose effects `setSkillEffectMap` adds, and one random generator for each effect type
 * that has been asked for.
 */
import { RandomSeed } from '@/utils/RandomSeed'
import type { VOStrongExtAttributeItem } from '../../battle_pve/ext_attr/VOStrongExtAttributeControl'
import { PveBuffControl } from '../buff/PveBuffControl'
import { RoleType } from '../kinds'
import { withBuffs } from '../tower/attributes'
import { PveTrainerControl } from '../trainer/PveTrainerControl'
import { VORole } from './VORole'
import type { VOSkill } from './VOSkill'

/** Shortens the refill of charges, in ten-thousandths. */
export const CHARGE_SPEED = 36

/** A camp's trainer. It stands by the player's figure, and can't be hit. */
export class VOTrainer extends VORole {
  override roleType: number = RoleType.trainer
  readonly m_voSkillActive: VOSkill[] = []
  extStorngData: readonly VOStrongExtAttributeItem[] = []
  private readonly seeds = new Map<number, RandomSeed>()

  /** `trainData`: its attributes in hundredths, by their type. */
  constructor(readonly trainData: Readonly<Record<number, number | undefined>>) {
    super()
  }

  /** Each effect type draws by itself: some are asked on one client only. */
  getRandomSeedByID(effectType: number): RandomSeed {
    // A generator starts from the role's seed plus the type, so 1000 and type 7 give 1007. It then
    // draws on until `resetRandomSeedMap`, even if `randomSeed` is replaced meanwhile.
    if (!this.seeds.has(effectType))
      this.seeds.set(effectType, new RandomSeed((this.randomSeed?.getSeed() ?? 0) + effectType))
    return this.seeds.get(effectType)!
  }

  resetRandomSeedMap(): void {
    this.seeds.clear()
  }

  override getTableDataAttributeByType(type: number): number {
    // A missing entry counts as 0. An entry of 250 reads as 2.5, but stays 250 for `CHARGE_SPEED`.
    return (this.trainData[type] ?? 0) / (type === CHARGE_SPEED ? 1 : 100)
  }

  override getBaseAttributeByType(type: number): number {
    const own = this.getTableDataAttributeByType(type)
    let value = own
    // Extras multiply `own`, not the running sum, so they don't compound: 2 with a multiplier of
    // 0.5 and 1 added gives 4.
    for (const { arrtibuteStruct: extra } of this.extStorngData)
      if (extra.paramAttribute === type) value += own * extra.paramMult + extra.paramAbs
    return value
  }

  override getCurrentAttributeByType(type: number): number {
    const buffs = PveBuffControl.getInstance()
    const trainer = PveTrainerControl.getInstance().getTrainerByCamp(this.campId)
    const base = this.getBaseAttributeByType(type)
    let value = base
    for (const buffType of buffs.getTowerBuffTypeByAttributeType(type))
      value = withBuffs(
        type,
        base,
        value,
        buffType,
        buffs.getBuffAttribute(trainer, buffType, RoleType.tower, type),
      )
    return value
  }

  override setSkillEffectMap(): void {
    super.setSkillEffectMap()
    for (const skill of this.m_voSkillActive)
      for (const id of skill.getCSVSkillData()?.skillEffectVec ?? []) this.addEffectMapByID(id)
  }
}
