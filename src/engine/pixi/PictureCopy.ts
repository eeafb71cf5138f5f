import type { TextureSource } from 'pixi.js'
import { drawing } from '../drawing'
import type { Texture, UploadedPicture } from '../Texture'
import { PictureSource } from './PictureSource'
import { drawings, LONG_UNSEEN, type Sheet, sheets } from './Sheet'

/** Where the graphics chip finds a texture: on which of its own, and the edges in shares of that. */
export interface Drawable {
  readonly source: TextureSource
  readonly left: number
  readonly top: number
  readonly right: number
  readonly bottom: number
}

/** A part of a picture, as long as the whole lies there. */
interface DrawablePart extends Drawable {
  readonly whole: Drawable
}

/** Where a texture is to be drawn from; none while its picture is being fetched. */
export function drawableOf(texture: Texture): Drawable | undefined {
  const { whole, part } = texture
  whole.uploaded ??= new PictureCopy(whole)
  const home = (whole.uploaded as PictureCopy).find()
  if (!home || !part) return home
  const known = texture.drawable as DrawablePart | undefined
  if (known?.whole === home) return known
  const { source, left, top, right, bottom } = home
  const width = (right - left) / whole.pixelWidth
  const height = (bottom - top) / whole.pixelHeight
  const drawable: DrawablePart = {
    source,
    left: left + part.x * width,
    top: top + part.y * height,
    right: left + (part.x + part.width) * width,
    bottom: top + (part.y + part.height) * height,
    whole: home,
  }
  texture.drawable = drawable
  return drawable
}

/** The graphics chip's copy of a whole picture: on a sheet with others if it is small, else alone. */
export class PictureCopy implements UploadedPicture {
  /** When it was shown last. */
  drawnAt = 0
  private home: Drawable | undefined
  private isAlone = false
  /** When it last asked for a place on the sheet. */
  private askedAt = 0
  private readonly sheet: Sheet

  constructor(readonly texture: Texture) {
    this.sheet = texture.url ? sheets.pictures : sheets.texts
  }

  find(): Drawable | undefined {
    const { now, areAllNew, movedAt } = drawings
    this.drawnAt = now
    const mayMove = this.isAlone && areAllNew && now !== movedAt
    const asksAgain = mayMove && now - this.askedAt > LONG_UNSEEN
    if ((!this.home || asksAgain) && this.texture.isReady) this.settle()
    return this.home
  }

  private settle(): void {
    this.askedAt = drawings.now
    const place = this.sheet.take(this)
    if (this.home) {
      if (!place) return
      this.home.source.destroy()
      drawings.movedAt = drawings.now
    }
    this.home = place ?? alone(this.texture)
    this.isAlone = !place
  }

  free(): void {
    // Only a text that looks different now frees its picture, but those of files go at any time.
    if (this.texture.url) drawings.areStale = true
    if (!this.sheet.giveBack(this)) this.home?.source.destroy()
    this.home = undefined
    this.isAlone = false
  }

  /** The next drawing takes it anew. */
  changed(): void {
    this.free()
    drawing.changed = drawings.areStale = true
  }
}

const alone = (texture: Texture): Drawable => ({
  source: new PictureSource(texture),
  left: 0,
  top: 0,
  right: 1,
  bottom: 1,
})
