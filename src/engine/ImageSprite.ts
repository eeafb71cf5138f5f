import type { PictureNode } from './canvas/PictureNode'
import { drawing } from './drawing'
import { Sprite } from './Sprite'
import type { Margins, Texture } from './Texture'

/** A picture that fills the sprite's box: stretched, nine-sliced or side by side. Without a size it takes the picture's. */
export class ImageSprite extends Sprite {
  declare readonly node: PictureNode | undefined

  private _texture: Texture | undefined
  private _grid: Margins | undefined
  private _tile = false
  private _color = '#ffffff'
  private hasOwnSize = false

  constructor(texture?: Texture) {
    super()
    if (texture) this.texture = texture
  }

  /** Hands a picture to the graphics chip before anything shows it. */
  static getReady(texture: Texture): void {
    const sprite = new ImageSprite(texture)
    sprite.getReady(() => sprite.destroy())
  }

  get texture(): Texture | undefined {
    return this._texture
  }
  set texture(value: Texture | undefined) {
    if (value === this._texture) return
    this._texture = value
    if (!this.hasOwnSize) {
      this.size(value?.width ?? 0, value?.height ?? 0)
      this.hasOwnSize = false
    }
    this.show()
  }

  /** Nine-slice margins, also as a text like "8,14,12,14"; unless set, those of the texture hold. */
  get grid(): Margins | undefined {
    return this._grid ?? this._texture?.part?.grid
  }
  set grid(value: Margins | string | undefined) {
    this._grid = typeof value === 'string' ? (value.split(',').map(Number) as unknown as Margins) : value
    this.show()
  }

  /** On: side by side instead of stretched. */
  get tile(): boolean {
    return this._tile
  }
  set tile(value: boolean) {
    this._tile = value
    this.show()
  }

  /** Colours the picture; white leaves it as it is. */
  get color(): string {
    return this._color
  }
  set color(value: string) {
    this._color = value
    this.node?.dye(value)
  }

  protected override createNode(): PictureNode | undefined {
    return drawing.renderer?.createPicture()
  }

  protected override boxChanged(): void {
    this.hasOwnSize = true
    super.boxChanged()
    this.show()
  }

  private show(): void {
    this.node?.show(this._texture, 0, 0, this.width, this.height, this._tile ? 'tile' : this.grid)
  }
}
