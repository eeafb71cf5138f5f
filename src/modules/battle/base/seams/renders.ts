import type { BOBullet } from '../bullet/BOBullet'
import type { BOMonster } from '../monster/BOMonster'
import type { BORoller, BOTrap } from '../pathunit/units'
import type { BOTower } from '../tower/BOTower'
import type { VOTowerPosition } from '../vos/VOTowerPosition'

/**
 * What shows a unit. It reads place, animation and hit points from the record whenever it draws; only what leaves no
 * trace there is told to it. It never changes the battle, and the battle never asks it anything.
 */
export interface IRoleRender {
  /** The unit has left the battle. */
  release(): void
}

export interface ITowerRender extends IRoleRender {
  born(): void
  /** It has just come of a merge. */
  merged(): void
  levelUp(): void
  setLocked(isLocked: boolean): void
  /** It has changed places with another one. */
  moved(): void
  setEnergyIsSleep(isAsleep: boolean): void
  /** Fills its energy bar to so many percent; without a value, as the record says. */
  refresh_energy_num(percent?: number): void
  /** The counts that some heroes wear; 0 shows none. A boxer who is no longer plain has all that he needs. */
  setAnubisInfo(count: number): void
  setBoxingNum(count: number, isPlain: boolean): void
  /** The artillery of its camp has gained a level. */
  addArtilleryEffcet(): void
  /** A skeleton effect on one of its layers. */
  addBoneEffect(boneId: number, isLoop: boolean, layerIndex: number, zOrder: number): void
}

export interface IMonsterRender extends IRoleRender {
  onHurt(): void
}

export interface IMarkerRender extends IRoleRender {
  /** Begins anew with another skeleton. */
  resetID(boneId: number): void
}

/** Whoever shows the battle puts its makers here. Until then units have no render. */
export const renders = {
  tower: (_tower: BOTower): ITowerRender | undefined => undefined,
  monster: (_monster: BOMonster): IMonsterRender | undefined => undefined,
  marker: (_square: VOTowerPosition, _boneId: number, _isOnTop: boolean): IMarkerRender | undefined =>
    undefined,
  trap: (_trap: BOTrap): IRoleRender | undefined => undefined,
  roller: (_roller: BORoller): IRoleRender | undefined => undefined,
  bullet: (_bullet: BOBullet): IRoleRender | undefined => undefined,
}
