import { GivenBy } from '../buff/buffTypes'
import { AuraType } from '../tower/grid'
import { AbsTowerEffect } from './AbsTowerEffect'
import { EffectType } from './effectTypes'
import { buffs, give, kinOf, neighboursOf, unitOf, unitsOf } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'

/**
 * When the hero's pieces and those of the listed jobs are both even or both odd in number, it gets the buff p1 or
 * p2. Other heroes in its row and column get the second list's for its merge level, or p3.
 */
export class PveSkillEffectTowerTypeJopNumAddBuff extends AbsTowerEffect {
  check(): void {
    const { tower, row } = this
    const kin = kinOf(tower).length
    const ofJobs = unitsOf(this.camp).filter(piece =>
      row.structIntVec.includes(piece.voRole.m_voItemHero.heroData.heroJob),
    ).length
    if (!ofJobs || ofJobs % 2 !== kin % 2) return
    for (const other of neighboursOf(tower, AuraType.rowAndColumn))
      if (other.voRole.heroID !== tower.heroID)
        give(other, [row.structIntVec_ext[tower.mixData.level - 1] ?? row.p3], tower)
    buffs().removeBuffEffect(unitOf(tower), GivenBy.unparalleled)
    give(unitOf(tower), [kin % 2 ? row.p2 : row.p1])
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerTypeJopNumAddBuff, [EffectType.unparalleled])
