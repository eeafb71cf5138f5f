import type { TiledObject } from '@/common/tiledmap/data/TiledObject'
import { CSVBoneTableData, CSVLiveItemTableData, CSVMapSkinTableData } from '@/staticdata/looks'
import { single } from '@/utils/single'
import type { ITick } from '../ITick'
import { Camp, LiveItemState } from '../kinds'
import { PveMapControl } from '../map/PveMapControl'
import { PveIDUtils } from '../PveIDUtils'
import { PveStateControl } from '../state/PveStateControl'
import { Units } from '../Units'
import { VOPveControl } from '../vos/VOPveControl'
import { VORoleLiveItem } from '../vos/VORoleLiveItem'
import { BOLiveItem } from './BOLiveItem'

/** The animated decorations that the map or the players' map skins bring, and that can be tapped. */
export class PveLiveItemControl implements ITick {
  static readonly getInstance = single(() => new PveLiveItemControl())

  private readonly _boLiveItemDic = new Units<BOLiveItem>()

  get items(): readonly BOLiveItem[] {
    return this._boLiveItemDic.list
  }

  /** Builds those of a new battle, whose players and map are known. */
  reset(): void {
    this.destroy()
    for (const object of PveMapControl.getInstance().getAllByTiledTileCustomKey('createKey', 'live_item'))
      this.buildLiveItem(object)
  }

  getLiveItemByGid(gid: number): BOLiveItem | undefined {
    return this._boLiveItemDic.get(gid)
  }

  /** The player has tapped it. */
  touch(gid: number): void {
    const item = this.getLiveItemByGid(gid)
    if (item?.canBeTouched && PveStateControl.getInstance().isPlay()) item.switchState(LiveItemState.touched)
  }

  refresh(elapsedMs: number): void {
    const { items } = this
    for (let i = 0; i < items.length; i++) items[i].refresh(elapsedMs)
  }

  setAllLiveItemIdle(): void {
    for (const item of this.items) item.switchState(LiveItemState.idle)
  }

  /** All of that row. */
  removeLiveItemByType(id: number): void {
    for (const { voRole } of this.items) if (voRole.csvLiveItemData.id === id) this.removeLiveItem(voRole.gid)
  }

  removeLiveItem(gid: number): void {
    this.getLiveItemByGid(gid)?.resetToPool()
    this._boLiveItemDic.remove(gid)
  }

  destroy(): void {
    for (const { voRole } of this.items) this.removeLiveItem(voRole.gid)
  }

  private buildLiveItem(object: TiledObject): void {
    const row = CSVLiveItemTableData.getData(rowIdOf(object) ?? 0)
    if (!row || !isForThisBattle(row) || !CSVBoneTableData.getData(row.boneID)) return
    const item = new BOLiveItem()
    item.voRole = new VORoleLiveItem(row, object)
    item.voRole.gid = PveIDUtils.getIDRole()
    this._boLiveItemDic.add(item.voRole.gid, item)
    item.switchState(LiveItemState.idle)
  }
}

function rowIdOf({ properties }: TiledObject): number | undefined {
  const skinOf = (camp: number) =>
    CSVMapSkinTableData.getData(VOPveControl.getInstance().getPlayerInfoByCamp(camp).mapSkinID)
  const type = properties.get('liveType')
  if (type === 'skin_up') return skinOf(Camp.other)?.liveitem_up
  return type === 'skin_down' ? skinOf(Camp.own)?.liveitem_down : Number(properties.get('id'))
}

/** A row may be for one side only, and for a range of a camp's best score. */
function isForThisBattle({ addType, campId, minScore, maxScore }: CSVLiveItemTableData): boolean {
  const { homeaway, players } = VOPveControl.getInstance().setup
  if (addType && addType !== homeaway) return false
  const player = maxScore > 0 ? players[campId - 1] : undefined
  if (!player) return true
  const score = player.aiid ? player.score : (player.maxScore ?? player.score)
  return score >= minScore && score <= maxScore
}
