import type { ResourceType } from '@/engine/Loader'
import { ObjectPoolItemUtils } from '@/utils/ObjectPoolItemUtils'
import { AssetControl } from '../../AssetControl'
import { AbsLoadMsg } from './AbsLoadMsg'

/** A request for bytes. They are in the cache under their name before anybody is told. */
export class LoadMsgByteArray extends AbsLoadMsg {
  static readonly pool = new ObjectPoolItemUtils(LoadMsgByteArray)

  override resType: ResourceType = 'arraybuffer'

  override complete(data?: ArrayBuffer): boolean {
    if (data) AssetControl.getInstance().addArrayBuffer(this.assetName, data)
    return super.complete(data)
  }

  override clear(): void {
    super.clear()
    LoadMsgByteArray.pool.putObj(this)
  }
}
