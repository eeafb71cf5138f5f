import { CSVPveBuffData } from '@/staticdata/skills'
import { Camp } from '../../kinds'
import { AbsRowEffect } from '../AbsRowEffect'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { buffsOn, playerOfCamp } from '../pieces'
import { keepStacks } from './keepStacks'

/** The piece has the buff p2 once for every p1 energy in hand, up to p3 times. */
export class PveSkillEffectEquipSpNumAddBuff extends AbsRowEffect {
  check(): void {
    const { p1, p2, p3 } = this.row
    const buff = CSVPveBuffData.getData(p2)
    if (!buff || !p1) return
    const stacks = Math.min(Math.floor(playerOfCamp(Camp.own).sp / p1), p3)
    keepStacks(this.source, p2, stacks - buffsOn(this.source, buff.type, p2))
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectEquipSpNumAddBuff, [EffectType.equipBuffByEnergy])
