import type { VOTower } from '../vos/VOTower'

/** A merge's result as far as a hero's rule fixes it. */
export interface FixedResult {
  /** -1: drawn as usual. */
  readonly heroid: number
  /** The merge level; 0: the next one. */
  readonly herolv: number
}

const AS_USUAL: FixedResult = { heroid: -1, herolv: 0 }

/**
 * What a merge asks that no effect type answers, always with the dragged tower first. A hero family with such a rule
 * puts its answer here.
 */
export const mergeQuestions = {
  /** Whether the dragged hero stays what it is, transformed. */
  checkMonKeyTower: (_source: VOTower, _target: VOTower): boolean => false,
  checkGhostTower: (_source: VOTower, _target: VOTower): FixedResult => AS_USUAL,
  checkDifferentLvMixTower: (_source: VOTower, _target: VOTower, soFar: FixedResult): FixedResult => soFar,
  /** Whether the Tang monk is fed by this merge. */
  checkTangMonkMixupFood: (_source: VOTower, _target: VOTower): boolean => false,
  /** The kind of pill that is fed, 1 or 2; 0 for none. */
  checkMagicPillMixupFood: (_source: VOTower, _target: VOTower): number => 0,
}
