/*
 * Brings the number of buffs p1 on a piece in line with its `markersNum`. It has to run after the
 * markers have changed, as it only compares the two counts.
 */
import { CSVPveBuffData } from '@/staticdata/skills'
import type { VOTower } from '../../vos/VOTower'
import { AbsRowEffect } from '../AbsRowEffect'
import { EffectType } from '../effectTypes'
import { keepStacks } from '../equipskill/keepStacks'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { buffsOn } from '../pieces'

/** The piece has the buff p1 once for each of its markers. */
export class PveSkillEffectMarkersAddBuff extends AbsRowEffect<unknown, VOTower> {
  check(): void {
    const { source: piece } = this
    const buff = CSVPveBuffData.getData(this.row.p1)
    // The difference is passed on, not the total: 5 markers and 3 buffs give 2, 2 markers and 4
    // buffs give -2.
    if (buff) keepStacks(piece, buff.id, piece.markersNum - buffsOn(piece, buff.type, buff.id))
  }
}

export const plugIn = () => PveSkillEffectControl.register(PveSkillEffectMarkersAddBuff, [EffectType.markers])
