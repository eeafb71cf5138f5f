import { TiledMapRender } from '@/common/tiledmap/render/TiledMapRender'
import { MapSkinItem } from './MapSkinItem'

export function plugIn(): void {
  TiledMapRender.setTiledObjectCreateHandler('tileSkin', MapSkinItem.createSkinHandler)
  TiledMapRender.setTiledObjectCreateHandler('tileSkin_destroy', item =>
    MapSkinItem.pool.putObj(item as MapSkinItem),
  )
}
