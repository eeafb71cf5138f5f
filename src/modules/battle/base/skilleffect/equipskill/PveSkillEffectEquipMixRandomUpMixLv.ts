import type { CSVSkillEffectTableData } from '@/staticdata/skills'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { raisePieces } from '../pieces'
import { AbsAfterMerge } from './AbsAfterMerge'

/** p1 pieces rise by p2 merge levels. */
export class PveSkillEffectEquipMixRandomUpMixLv extends AbsAfterMerge {
  protected act(camp: number, row: CSVSkillEffectTableData): void {
    raisePieces(camp, row)
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectEquipMixRandomUpMixLv, [EffectType.equipLevelUpAtMerge])
