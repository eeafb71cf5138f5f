import type { TiledObject } from '@/common/tiledmap/data/TiledObject'
import type { CSVLiveItemTableData } from '@/staticdata/looks'
import { RoleType } from '../kinds'
import { VORole } from './VORole'

/** A decoration of the map. It belongs to no camp, and stands at the middle of its object's foot. */
export class VORoleLiveItem extends VORole {
  override roleType: number = RoleType.liveItem

  constructor(
    readonly csvLiveItemData: CSVLiveItemTableData,
    readonly object: TiledObject,
  ) {
    super()
    this.x = object.x + object.width / 2
    this.y = object.y
  }
}
