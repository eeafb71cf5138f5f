import type { TiledLayer } from './TiledLayer'
import { TiledObjectLayer } from './TiledObjectLayer'
import { TiledTileLayer } from './TiledTileLayer'

/** The layers of a map, the lowest first. */
export class TiledLayers {
  private readonly layers: TiledLayer[] = []

  get length(): number {
    return this.layers.length
  }

  addLayer(layer: TiledLayer): void {
    this.layers.push(layer)
  }

  getAllLayers(): TiledLayer[] {
    return [...this.layers]
  }

  getVisibleLayers(): TiledLayer[] {
    return this.layers.filter(layer => layer.visible)
  }

  getTileLayers(): TiledTileLayer[] {
    return this.layers.filter(layer => layer instanceof TiledTileLayer)
  }

  getObjectLayers(): TiledObjectLayer[] {
    return this.layers.filter(layer => layer instanceof TiledObjectLayer)
  }

  toString(): string {
    return `${this.length} layers`
  }
}
