/*
 * Ties a trap's two table rows to its tower, which the base class also receives, and starts the
 * time left from the row's `lifeTime`.
 */
import type { CSVTrapAvataTableData, CSVTrapData } from '@/staticdata/monsters'
import { RoleType } from '../kinds'
import { VOPathUnit } from './VOPathUnit'
import type { VOTower } from './VOTower'

export class VOTrap extends VOPathUnit {
  override roleType: number = RoleType.trap
  /** Milliseconds that it has left. */
  lifeTime: number

  constructor(
    readonly csvTrapData: CSVTrapData,
    readonly csvTrapAvataTableData: CSVTrapAvataTableData,
    readonly voTower: VOTower,
  ) {
    super(csvTrapData, voTower)
    this.lifeTime = csvTrapData.lifeTime
  }
}
