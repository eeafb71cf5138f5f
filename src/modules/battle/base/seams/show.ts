import type { VOPositionBuff } from '../buff/VOPositionBuff'
import type { VOMonster } from '../vos/VOMonster'
import type { VORole } from '../vos/VORole'
import type { VOTowerPosition } from '../vos/VOTowerPosition'
import type { Accent } from './accents'

/**
 * What the player sees and hears on the field besides the units: numbers, effects, sounds. Whoever shows the battle
 * puts itself here. Nothing gives an answer, so the battle is the same with and without a display.
 */
export const show = {
  sound: (_soundId: number, _accent?: Accent): void => {},
  /** A shot or an impact of the own camp, of which only a special skill's are heard for certain; -1: any usual impact. */
  attackSound: (_soundId: number, _isSpecial?: boolean): void => {},
  hint: (_wordKey: string): void => {},
  /** A skeleton effect on a unit, of which only a few show at a time. */
  limitedEffect: (_target: VORole, _boneId: number, _source: VORole): void => {},
  /** A skeleton effect that plays once on a unit, in the skin of the unit that caused it. */
  boneEffect: (_target: VORole, _boneId: number, _source?: VORole): void => {},
  /** The looping skeleton that now stands for a unit's buffs of one type and group; 0: none. It may be told again. */
  buffStack: (_holder: VORole, _type: number, _groupId: number, _boneId: number, _zOrder: number): void => {},
  /** It loops on a monster for good: layer 50, z order 1000 + id % 1000, named "buff_one_time". */
  oneTimeEffect: (_monster: VORole, _boneId: number): void => {},
  /** A buff is laid on a square, or lifted; its row names skeleton and z order. */
  positionBuff: (_buff: VOPositionBuff, _isLaid: boolean): void => {},
  /** `style` is a `HitStyle`. */
  addHurtNumber: (_monster: VOMonster, _damage: number, _style: number): void => {},
  /** A monster has reached the camp's player. */
  playerHit: (_camp: number): void => {},
  /** The camp has lost a life, and its other monsters stand still for `HALT_MS`. */
  monstersHalt: (_camp: number): void => {},
  playerCasts: (_camp: number): void => {},
  /** The skill of the camp's player strikes, or strengthens, this unit. */
  skillReaches: (_camp: number, _unit: VORole): void => {},
  shake: (_count: number, _delayMs: number): void => {},
  /** The battle is over: layers, avatars and overlays go. */
  clearMap: (): void => {},
  /** Energy that floats up from a unit. */
  addSpAdd: (_over: VORole, _amount: number): void => {},
  /** The same from a point of the stage; the amount may be a loss. */
  addSpAddByPosition: (_x: number, _y: number, _amount: number): void => {},
  /** A boss has fallen, which brings the own player so much energy. */
  bossPays: (_boss: VOMonster, _amount: number): void => {},
  /** A boss has been healed. */
  addHpAddBoss: (_boss: VOMonster, _amount: number): void => {},
  boneAtSquare: (_square: VOTowerPosition, _boneId: number): void => {},
  boneOnPath: (_camp: number, _distance: number, _boneId: number): void => {},
  /** If the player is dragging this tower, it drops from their hand. */
  cancelDrag: (_tower: VORole): void => {},
  /** The word that a hero's hit may call out over the monster. */
  addHurtWord: (_monster: VORole, _heroId: number): void => {},
}
