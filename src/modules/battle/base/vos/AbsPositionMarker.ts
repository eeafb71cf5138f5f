import type { IPoolObject } from '@/common/pool/IPoolObject'
import { Camp } from '../kinds'
import { PveMapControl } from '../map/PveMapControl'
import { type IMarkerRender, renders } from '../seams/renders'
import type { BOTower } from '../tower/BOTower'

/** A square that a hero family has marked. It shows from `resetEffect` until `remove`. */
export abstract class AbsPositionMarker implements IPoolObject {
  position = 0
  camp: number = Camp.own
  boneID = 1
  positionTower: BOTower | undefined

  protected positionEffect: IMarkerRender | undefined

  /** Gives it back to its pool. */
  abstract remove(): void

  resetToPool(): void {
    this.positionEffect?.release()
    this.positionEffect = this.positionTower = undefined
    this.position = 0
    this.camp = Camp.own
    this.boneID = 1
  }

  protected show(isOnTop: boolean): void {
    const square = PveMapControl.getInstance().getVOTowerPosition(this.position, this.camp)
    this.positionEffect?.release()
    this.positionEffect = square && renders.marker(square, this.boneID, isOnTop)
  }
}
