import { frameLoop } from '../FrameLoop'
import { ChipTexture } from './ChipTexture'
import type { ChipTextures } from './ChipTextures'
import { Drawable } from './Drawable'
import type { PictureCopy } from './PictureCopy'
import { Rows, type Spot } from './Rows'

/** What is wider or higher has a texture of its own. */
const MOST_SIDE = 512

/**
 * Milliseconds after which a picture makes room for another one. Rows that a list has just scrolled away come back, so
 * their pictures stay; what finds no room is alone meanwhile.
 */
export const LONG_UNSEEN = 8000

/** Texts may have another size by the time they go. */
interface TakenSpot extends Spot {
  readonly width: number
}

/**
 * A texture of the graphics chip that small pictures share, so that a drawing needs few textures. A picture comes when it
 * is first drawn. It goes when it is freed, or when another one needs the room and it is long unseen.
 */
export class Sheet {
  private readonly texture: ChipTexture
  private readonly rows: Rows
  private readonly spots = new Map<PictureCopy, TakenSpot>()
  /** Those whose pixels the chip doesn't have yet. */
  private readonly waiting = new Set<PictureCopy>()

  constructor(private readonly size: number) {
    this.texture = new ChipTexture(size, size)
    this.rows = new Rows(size)
  }

  /** Gives a picture a spot; none: it is too large, or nothing here is long unseen. */
  take(copy: PictureCopy): Drawable | undefined {
    const { pixelWidth: width, pixelHeight: height } = copy.texture
    if (Math.max(width, height) > MOST_SIDE) return undefined
    const spot = this.rows.take(width, height) ?? this.makeRoom(width, height)
    if (!spot) return undefined
    this.spots.set(copy, { ...spot, width })
    this.waiting.add(copy)
    const { size, texture } = this
    const { x, y } = spot
    return new Drawable(texture, x / size, y / size, (x + width) / size, (y + height) / size)
  }

  /** Tells whether the picture was here. */
  giveBack(copy: PictureCopy): boolean {
    const spot = this.spots.get(copy)
    if (!spot) return false
    this.rows.giveBack(spot, spot.width)
    this.spots.delete(copy)
    this.waiting.delete(copy)
    return true
  }

  /** The graphics chip has lost all. */
  forget(): void {
    for (const copy of this.spots.keys()) this.waiting.add(copy)
  }

  /** Hands new pictures to the graphics chip. */
  send(textures: ChipTextures): void {
    if (!this.waiting.size) return
    for (const copy of this.waiting) {
      const { x, y } = this.spots.get(copy)!
      textures.write(this.texture, x, y, copy.texture.picture as TexImageSource)
    }
    this.waiting.clear()
  }

  /** Frees what hasn't been shown for long, the oldest first, until there is room. */
  private makeRoom(width: number, height: number): Spot | undefined {
    const unseen = [...this.spots.keys()].filter(({ drawnAt }) => frameLoop.now - drawnAt > LONG_UNSEEN)
    for (const copy of unseen.sort((one, other) => one.drawnAt - other.drawnAt)) {
      copy.free()
      const spot = this.rows.take(width, height)
      if (spot) return spot
    }
    return undefined
  }
}

/** Texts change often, and some devices copy a whole texture when a part of it changes. */
export const sheets = { texts: new Sheet(1024), pictures: new Sheet(2048) }

export function sendSheets(textures: ChipTextures): void {
  sheets.texts.send(textures)
  sheets.pictures.send(textures)
}

/** The graphics chip has lost all. */
export function forgetSheets(): void {
  sheets.texts.forget()
  sheets.pictures.forget()
}
