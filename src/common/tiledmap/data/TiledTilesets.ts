import type { TiledTile } from './TiledTile'
import type { TiledTileset } from './TiledTileset'

/** The tilesets of a map, in its order. */
export class TiledTilesets {
  private readonly byName: ReadonlyMap<string, TiledTileset>

  constructor(private readonly tilesets: readonly TiledTileset[]) {
    this.byName = new Map(tilesets.map(tileset => [tileset.name, tileset]))
  }

  get size(): number {
    return this.tilesets.length
  }

  getTileset(index: number): TiledTileset | undefined {
    return this.tilesets[index]
  }

  /** The last one of this name. */
  getTilesetByName(name: string): TiledTileset | undefined {
    return this.byName.get(name)
  }

  /** The tile that a number of the whole map stands for. */
  getTiledTileByGid(gid: number): TiledTile | undefined {
    for (const tileset of this.tilesets) {
      const tile = tileset.getTiledTile(gid - tileset.firstGid)
      if (tile) return tile
    }
    return undefined
  }

  getTiledTileByCustomKey(name: string, value: string): TiledTile | undefined {
    for (const tileset of this.tilesets) {
      const tile = tileset.getTiledTileByCustomKey(name, value)
      if (tile) return tile
    }
    return undefined
  }

  toString(): string {
    return `${this.size} tilesets`
  }
}
