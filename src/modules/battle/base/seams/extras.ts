import type { StructInitTrap } from '@/staticdata/cells'
import type { CSVSkillTableData } from '@/staticdata/skills'
import type { VORole } from '../vos/VORole'

/** Where a trap is to lie: on the map, and along the path. */
export interface TrapPlace {
  readonly x: number
  readonly y: number
  readonly distance: number
}

/**
 * Units and rules that only some battles have: traps, rollers, trainers, player skills, what a mode adds. Each puts
 * itself here; until then the battle goes on as if nobody had brought one.
 */
export const extras = {
  trapPlace: (_skill: CSVSkillTableData, _tower: VORole): TrapPlace | undefined => undefined,
  addTrap: (_trap: Readonly<StructInitTrap>, _source: VORole, _target: VORole, _distance: number): void => {},
}
