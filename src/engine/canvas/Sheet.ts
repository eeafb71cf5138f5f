import { frameLoop } from '../FrameLoop'
import { ChipTexture } from './ChipTexture'
import type { ChipTextures } from './ChipTextures'
import { Drawable } from './Drawable'
import type { PictureCopy } from './PictureCopy'
import { Rows, type Spot } from './Rows'

/** What is wider or higher has a texture of its own. */
const MOST_SIDE = 512

/** Empty pixels behind and below each picture that may be shown far below its size. */
const GAP = 2

/**
 * Milliseconds after which a picture makes room for another one. Rows that a list has just scrolled away come back, so
 * their pictures stay; what finds no room is alone meanwhile.
 */
export const LONG_UNSEEN = 8000

/** With the size that was taken: a text may have another one by the time it gives its spot back. */
interface TakenSpot extends Spot {
  readonly width: number
  readonly height: number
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

  /** `mayShrink`: its pictures may be shown far below their size. */
  constructor(
    private readonly size: number,
    mayShrink: boolean,
  ) {
    this.texture = new ChipTexture(size, size, undefined, mayShrink)
    this.rows = new Rows(size)
  }

  /** Gives a picture a spot; none: it is too large, or nothing here is long unseen. */
  take(copy: PictureCopy): Drawable | undefined {
    const { size, texture } = this
    const { pixelWidth, pixelHeight } = copy.texture
    if (Math.max(pixelWidth, pixelHeight) > MOST_SIDE) return undefined
    const gap = texture.mayShrink ? GAP : 0
    const width = pixelWidth + gap
    const height = pixelHeight + gap
    const spot = this.rows.take(width, height) ?? this.makeRoom(width, height)
    if (!spot) return undefined
    this.spots.set(copy, { ...spot, width, height })
    this.waiting.add(copy)
    const { x, y } = spot
    return new Drawable(texture, x / size, y / size, (x + pixelWidth) / size, (y + pixelHeight) / size)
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
    const parts = [...this.waiting].map(copy => ({
      ...this.spots.get(copy)!,
      picture: () => copy.texture.picture as TexImageSource,
    }))
    textures.write(this.texture, parts)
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
export const sheets = { texts: new Sheet(1024, false), pictures: new Sheet(2048, true) }

export function sendSheets(textures: ChipTextures): void {
  sheets.texts.send(textures)
  sheets.pictures.send(textures)
}

/** The graphics chip has lost all. */
export function forgetSheets(): void {
  sheets.texts.forget()
  sheets.pictures.forget()
}
