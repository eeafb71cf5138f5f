/*
 * Gives a rune's skills a role to act through: what `runeSkillVec` holds when `setSkillEffectMap`
 * runs decides which effects are added.
 */
import { CSVSkillTableData } from '@/staticdata/skills'
import { ObjectPoolItemUtils } from '@/utils/ObjectPoolItemUtils'
import { VORole } from './VORole'

/** Carries the skills of a rune through a battle. It stands nowhere. */
export class VORune extends VORole {
  static readonly pool = new ObjectPoolItemUtils(VORune)

  runeSkillVec: readonly number[] = []

  override setSkillEffectMap(): void {
    super.setSkillEffectMap()
    for (const skillId of this.runeSkillVec)
      for (const effectId of CSVSkillTableData.getData(skillId)?.skillEffectVec ?? [])
        this.addEffectMapByID(effectId)
  }

  override resetToPool(): void {
    // The list is replaced, since a readonly array can't be emptied in place.
    this.runeSkillVec = []
    super.resetToPool()
  }
}
