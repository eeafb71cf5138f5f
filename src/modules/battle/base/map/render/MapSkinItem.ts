import { AssetControl } from '@/common/assets/AssetControl'
import type { IPoolObject } from '@/common/pool/IPoolObject'
import { restoreSprite } from '@/common/pool/restoreSprite'
import type { TiledObject } from '@/common/tiledmap/data/TiledObject'
import type { TiledTile } from '@/common/tiledmap/data/TiledTile'
import { Sprite } from '@/engine/Sprite'
import { ObjectPoolItemUtils } from '@/utils/ObjectPoolItemUtils'
import { PveMapSkinControl } from '../PveMapSkinControl'

/** A half of the map in its player's skin. */
export class MapSkinItem extends Sprite implements IPoolObject {
  static readonly pool = new ObjectPoolItemUtils(MapSkinItem)

  static createSkinHandler({ image }: TiledTile, { properties }: TiledObject): MapSkinItem {
    const item = MapSkinItem.pool.getObj()
    item.updateSkin(
      PveMapSkinControl.getSkinPath(Number(properties.get('skinType'))),
      image.width,
      image.height,
    )
    return item
  }

  /** The picture fills its tile, however finely it is drawn. */
  updateSkin(path: string, width: number, height: number): void {
    const texture = AssetControl.getInstance().getTexture(path)
    if (texture) this.graphics.texture(texture, 0, 0, width, height)
    this.size(width, height)
  }

  resetToPool(): void {
    restoreSprite(this)
    this.graphics.clear()
  }
}
