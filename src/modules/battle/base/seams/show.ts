import type { VORole } from '../vos/VORole'

/**
 * What the player sees and hears on the field besides the units: numbers, effects, sounds. Whoever shows the battle
 * puts itself here. Nothing gives an answer, so the battle is the same with and without a display.
 */
export const show = {
  sound: (_soundId: number): void => {},
  /** The impact of an own bullet; -1: any of the usual ones. */
  hitSound: (_soundId: number): void => {},
  hint: (_wordKey: string): void => {},
  /** A skeleton effect on a unit, of which only a few show at a time. */
  limitedEffect: (_camp: number, _target: VORole, _boneId: number, _source: VORole): void => {},
}
