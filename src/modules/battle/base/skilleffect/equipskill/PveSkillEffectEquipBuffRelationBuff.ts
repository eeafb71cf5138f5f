import { CSVPveBuffData } from '@/staticdata/skills'
import { AbsRowEffect } from '../AbsRowEffect'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { buffsOn } from '../pieces'
import { keepStacks } from './keepStacks'

/** The piece has the buff p3 as often as it has buffs of type p1 and effect type p2. */
export class PveSkillEffectEquipBuffRelationBuff extends AbsRowEffect {
  check(): unknown {
    const { source: piece, row } = this
    const related = this.data === row.p1 && this.extData === row.p2 && CSVPveBuffData.getData(row.p3)
    if (related)
      keepStacks(
        piece,
        related.id,
        buffsOn(piece, row.p1, 0, row.p2) - buffsOn(piece, related.type, 0, related.effectType),
      )
    return this.data
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectEquipBuffRelationBuff, [EffectType.equipTwinBuff])
