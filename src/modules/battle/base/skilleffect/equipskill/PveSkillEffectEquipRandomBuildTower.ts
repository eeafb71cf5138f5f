import type { CSVSkillEffectTableData } from '@/staticdata/skills'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { summonPieces } from '../pieces'
import { AbsAfterMerge } from './AbsAfterMerge'

/** Free summons after a merge. */
export class PveSkillEffectEquipRandomBuildTower extends AbsAfterMerge {
  protected act(camp: number, row: CSVSkillEffectTableData): void {
    summonPieces(camp, row)
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectEquipRandomBuildTower, [EffectType.equipSummonsAtMerge])
