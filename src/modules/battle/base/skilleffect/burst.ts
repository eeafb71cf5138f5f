import type { CSVSkillEffectTableData } from '@/staticdata/skills'
import { GivenBy } from '../buff/buffTypes'
import { run } from '../tower/asking'
import type { BOTower } from '../tower/BOTower'
import { EffectType } from './effectTypes'
import { buffs, give, strip, switchSkills } from './families'

// A berserker's row names the buffs of its burst as p1 to p3, the skills that it has then, and its usual ones.

/** What becomes of a berserker's burst: the `extData` of its effect `berserkerWhenBuilt`. */
export const Burst = { ends: false, begins: true, goesOn: 'goes on' } as const

/** Answers how long it lasts: not at all for a piece that has left, and a moment for one that refuses the buff. */
export function burst(piece: BOTower | undefined, row: CSVSkillEffectTableData): number {
  if (!piece) return 0
  switchSkills(piece, row.structIntVec, row.structIntVec_ext)
  const lifetime = buffs().addBuff(row.p1, piece, piece.voRole, piece.voRole)?.lifetime ?? 0
  give(piece, [row.p2, row.p3])
  if (lifetime) run(piece.voRole, [EffectType.buffAtBurst])
  return Math.max(lifetime, 1)
}

/** A restored berserker has the skills and buffs of its burst again. This ends them in time. */
export function goOnRaging(piece: BOTower): void {
  run(piece.voRole, [EffectType.berserkerWhenBuilt], false, Burst.goesOn)
}

export const burstLeft = (piece: BOTower | undefined, row: CSVSkillEffectTableData): number =>
  buffs()
    .getAllBuffByTarget(piece)
    .find(buff => buff.buffId === row.p1)?.lifetime ?? 0

export function calm(piece: BOTower | undefined, row: CSVSkillEffectTableData): void {
  switchSkills(piece, row.structIntVec_ext, row.structIntVec)
  strip(piece, GivenBy.berserkerBurst)
}
