import { CSVPveBuffData } from '@/staticdata/skills'
import { isOnline } from '../actions/acting'
import { PveBuffUtils } from '../buff/PveBuffUtils'
import { Camp } from '../kinds'
import { has } from '../tower/asking'
import { AbsTowerEffect } from './AbsTowerEffect'
import { EffectType } from './effectTypes'
import { bears, buffs, standsOnBuff, unitOf } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'

/**
 * A critical hit brings the buff p1, if the piece lacks it and bears a buff of type p2, or is a weaver on the
 * square buff p3.
 */
export class PveSkillEffectTowerCritAddBuff extends AbsTowerEffect {
  check(): void {
    const { tower, row } = this
    if (isOnline() && this.camp === Camp.other) return
    const piece = unitOf(tower)
    const holds = row.p2 ? bears(piece, row.p2) : standsOnBuff(tower, row.p3) && has(tower, EffectType.vega)
    const buff = CSVPveBuffData.getData(row.p1)
    if (holds && buff && !buffs().checkRoleBuff(buff.type, piece, buff.id))
      PveBuffUtils.addBuffsAndSync([buff.id], tower, tower)
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerCritAddBuff, [EffectType.buffAtCritical])
