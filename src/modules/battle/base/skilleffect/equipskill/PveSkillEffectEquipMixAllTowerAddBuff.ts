import type { CSVSkillEffectTableData } from '@/staticdata/skills'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { allPieces, giveBuffs } from '../pieces'
import { AbsAfterMerge } from './AbsAfterMerge'

/** Every piece of both camps gets the listed buffs p1 times. */
export class PveSkillEffectEquipMixAllTowerAddBuff extends AbsAfterMerge {
  protected act(_camp: number, { p1, structIntVec }: CSVSkillEffectTableData): void {
    for (const piece of allPieces()) for (let i = 0; i < p1; i++) giveBuffs(piece, structIntVec)
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectEquipMixAllTowerAddBuff, [EffectType.equipBuffAllAtMerge])
