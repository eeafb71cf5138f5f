import { ImageProxy } from '@/common/render/ImageProxy'
import type { TiledMap } from '@/common/tiledmap/data/TiledMap'
import { TiledMapRender } from '@/common/tiledmap/render/TiledMapRender'
import type { Vibratable } from '@/common/vibrate/IVibrate'
import { Sprite } from '@/engine/Sprite'
import { tweens } from '@/engine/Tweens'

const NIGHT = { colour: '#0d1433', alpha: 0.66 }
const SUNSHINE = { colour: '#ffe28a', alpha: 0.72 }
const FALLS_MS = 120

/**
 * The field. Whatever is added to a layer is placed in map points, as the units' records are, and drawn by its
 * `zOrder`. It is as large as the map, and shakes in front of a backdrop that stands still.
 */
export class ViewPveContainer extends Sprite implements Vibratable {
  private readonly backdrop = this.addChild(new ImageProxy())
  private readonly shaken = this.addChild(new Sprite())
  private readonly map = this.shaken.addChild(new TiledMapRender())
  private readonly backgroundMap = this.layer('backgroundMap')
  readonly roleLayer = this.layer('roleLayer')
  private readonly monsterLayer = this.layer('monsterLayer')
  private readonly markLayer = this.layer('markLayer')
  private readonly skillLayer = this.layer('skillLayer')
  private readonly topLayer = this.layer('topLayer')
  private readonly finalLayer = this.layer('finalLayer')

  constructor() {
    super()
    this.name = 'ViewPveContainer'
    // Nothing there takes a finger, so a move of the pointer needn't search them.
    this.monsterLayer.touchable = this.skillLayer.touchable = false
  }

  get vibrateX(): number {
    return this.shaken.x
  }
  set vibrateX(x: number) {
    this.shaken.x = x
  }

  get vibrateY(): number {
    return this.shaken.y
  }
  set vibrateY(y: number) {
    this.shaken.y = y
  }

  /** Its pictures have to be loaded. */
  drawMap(map: TiledMap, backdrop: string): void {
    this.size(map.width * map.tileWidth, map.height * map.tileHeight)
    this.backdrop.reset(backdrop)
    this.map.resetTiledMap(map)
  }

  /** The battle is decided: all else darkens behind what is still to be seen, or shines after a victory. */
  spotlight(shown: Sprite, isVictory = false): void {
    const { finalLayer, width, height } = this
    if (!finalLayer.numChildren) {
      const { colour, alpha } = isVictory ? SUNSHINE : NIGHT
      const night = finalLayer.addChild(new Sprite())
      // A shaking field must not show its edge.
      night.graphics.rect(-width, -height, 3 * width, 3 * height, { color: colour })
      night.alpha = 0
      tweens.to(night, { alpha }, FALLS_MS)
    }
    finalLayer.addChild(shown)
  }

  clearMap(): void {
    const night = this.finalLayer.getChildAt(0)
    if (night) tweens.clearAll(night)
    night?.destroy()
    this.map.clearAllLayers()
    this.backdrop.reset('')
    this.shaken.pos(0, 0)
  }

  /** On the ground, under all units. */
  addToBackgroundMap<T extends Sprite>(shown: T): T {
    return this.backgroundMap.addChild(shown)
  }

  /** Towers, and what stands among them. */
  addToRoleLayer<T extends Sprite>(shown: T): T {
    return this.roleLayer.addChild(shown)
  }

  addToMonsterLayer<T extends Sprite>(shown: T): T {
    return this.monsterLayer.addChild(shown)
  }

  /** Touch areas, merge levels and bars: no figure covers them. */
  addToMarkLayer<T extends Sprite>(shown: T): T {
    return this.markLayer.addChild(shown)
  }

  /** Bullets and other things that skills bring. */
  addToSkillLayer<T extends Sprite>(shown: T): T {
    return this.skillLayer.addChild(shown)
  }

  addToTopLayer<T extends Sprite>(shown: T): T {
    return this.topLayer.addChild(shown)
  }

  private layer(name: string): Sprite {
    const layer = this.shaken.addChild(new Sprite())
    layer.name = name
    return layer
  }
}
