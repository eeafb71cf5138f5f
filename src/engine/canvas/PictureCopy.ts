import { drawing } from '../drawing'
import { frameLoop } from '../FrameLoop'
import type { Texture, UploadedPicture } from '../Texture'
import { ChipTexture } from './ChipTexture'
import { Drawable } from './Drawable'
import { LONG_UNSEEN, type Sheet, sheets } from './Sheet'

/** A part of a picture, as long as the whole lies there. */
interface KnownPart {
  readonly whole: Drawable
  readonly part: Drawable
}

/** Where a texture is to be drawn from; none while its picture is being fetched. */
export function drawableOf(texture: Texture): Drawable | undefined {
  const { whole, part } = texture
  whole.uploaded ??= new PictureCopy(whole)
  const home = (whole.uploaded as PictureCopy).find()
  if (!home || !part) return home
  const known = texture.drawable as KnownPart | undefined
  if (known?.whole === home) return known.part
  const { left, top, right, bottom } = home
  const width = (right - left) / whole.pixelWidth
  const height = (bottom - top) / whole.pixelHeight
  const drawable = new Drawable(
    home.texture,
    left + part.x * width,
    top + part.y * height,
    left + (part.x + part.width) * width,
    top + (part.y + part.height) * height,
  )
  texture.drawable = { whole: home, part: drawable } satisfies KnownPart
  return drawable
}

/** When a picture last moved to a sheet. At most one does so in each drawing, since it takes time. */
let movedAt = 0

/** The graphics chip's copy of a whole picture: on a sheet with others if it is small, else alone. */
export class PictureCopy implements UploadedPicture {
  drawnAt = 0
  private home: Drawable | undefined
  private isAlone = false
  /** When it last asked for a spot on the sheet. */
  private askedAt = 0
  private readonly sheet: Sheet

  constructor(readonly texture: Texture) {
    this.sheet = texture.url ? sheets.pictures : sheets.texts
  }

  find(): Drawable | undefined {
    const { now } = frameLoop
    this.drawnAt = now
    const mayMove = this.isAlone && drawing.isWhole && now !== movedAt
    const asksAgain = mayMove && now - this.askedAt > LONG_UNSEEN
    if ((!this.home || asksAgain) && this.texture.isReady) this.settle()
    return this.home
  }

  private settle(): void {
    const { texture } = this
    this.askedAt = frameLoop.now
    const onSheet = this.sheet.take(this)
    if (this.home) {
      if (!onSheet) return
      this.home.texture.free()
      movedAt = frameLoop.now
    }
    this.home = onSheet ?? alone(texture)
    this.isAlone = !onSheet
  }

  free(): void {
    // A file's picture can go while nodes that show it are unchanged, so the last drawing can't be used again. A text's
    // picture goes only when the text itself changes, and that is drawn anyway.
    if (this.texture.url) drawing.isStale = true
    if (!this.sheet.giveBack(this)) this.home?.texture.free()
    this.home = undefined
    this.isAlone = false
  }

  /** The picture looks different: the next drawing fetches it again. It counts as just drawn, since it is about to show. */
  changed(): void {
    this.free()
    this.drawnAt = frameLoop.now
    drawing.repaintAll()
  }
}

function alone(texture: Texture): Drawable {
  const picture = () => texture.picture as TexImageSource
  return new Drawable(new ChipTexture(texture.pixelWidth, texture.pixelHeight, picture, !!texture.url))
}
