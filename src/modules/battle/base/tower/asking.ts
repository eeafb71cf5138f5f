// The ways in which the board asks skill effects.

import type { EffectType, MomentType } from '../skilleffect/effectTypes'
import { PveSkillEffectControl } from '../skilleffect/PveSkillEffectControl'
import type { VOTower } from '../vos/VOTower'

/** The types that are told of a moment. `gathersEnergy` also changes damage, and is told with false. */
export type Told = MomentType | typeof EffectType.gathersEnergy

export const effects = (): PveSkillEffectControl => PveSkillEffectControl.getInstance()

/** Whether it carries an effect of one of these types. */
export const has = (tower: VOTower, ...types: number[]): boolean =>
  types.some(type => effects().isExistByVORole(tower, type))

/** Runs the tower's own effects of these types on itself, in this order, until one of them has it replaced. */
export function run(tower: VOTower, types: readonly Told[], value: unknown = false, ext?: unknown): void {
  for (const type of types) if (!tower.hasLeft) effects().checkByVORole(tower, tower, type, value, ext)
}

/** The same with only the first row of one type. */
export function runOnce(tower: VOTower, type: MomentType, value: unknown = false): void {
  if (!tower.hasLeft) effects().checkOnceByVORole(tower, tower, type, value)
}
