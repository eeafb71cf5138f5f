import { TextureSource, type WebGLRenderer } from 'pixi.js'
import type { Drawable, PictureCopy } from './PictureCopy'
import { type Place, Rows } from './Rows'

/** What is wider or higher has a texture of its own. */
const MOST_SIDE = 512
/** Empty pixels around each picture, so that none shows an edge of its neighbour. */
const EDGE = 1
const EMPTY = new Uint8Array((MOST_SIDE + 2 * EDGE) * 4)

/**
 * Milliseconds after which a picture makes room for another one. Rows that a list has just scrolled away come back, so
 * their pictures stay; what finds no room is alone meanwhile.
 */
export const LONG_UNSEEN = 8000

/** A picture with its edges. */
interface Spot extends Place {
  readonly width: number
  readonly height: number
}

/**
 * A texture of the graphics chip that small pictures share, so that a drawing needs few textures. A picture comes when it
 * is first drawn. It goes when it is freed, or when another one needs the room and it is long unseen.
 */
export class Sheet {
  private readonly source: TextureSource
  private readonly rows: Rows
  private readonly spots = new Map<PictureCopy, Spot>()
  /** Those whose pixels the chip doesn't have yet. */
  private readonly waiting = new Set<PictureCopy>()

  constructor(private readonly size: number) {
    this.source = new TextureSource({ width: size, height: size, autoGarbageCollect: false })
    this.rows = new Rows(size)
  }

  /** Gives a picture a place; none: it is too large, or nothing here is long unseen. */
  take(copy: PictureCopy): Drawable | undefined {
    const { pixelWidth, pixelHeight } = copy.texture
    if (Math.max(pixelWidth, pixelHeight) > MOST_SIDE) return undefined
    const width = pixelWidth + 2 * EDGE
    const height = pixelHeight + 2 * EDGE
    const place = this.rows.take(width, height) ?? this.makeRoom(width, height)
    if (!place) return undefined
    this.spots.set(copy, { ...place, width, height })
    this.waiting.add(copy)
    const { size, source } = this
    const left = (place.x + EDGE) / size
    const top = (place.y + EDGE) / size
    return { source, left, top, right: left + pixelWidth / size, bottom: top + pixelHeight / size }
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
  send({ gl, texture }: WebGLRenderer): void {
    if (!this.waiting.size) return
    // Pixels go to what was bound last, and a texture that is bound already isn't bound again.
    texture.unbind(this.source)
    texture.bind(this.source, 0)
    const put = (x: number, y: number, width: number, height: number): void =>
      gl.texSubImage2D(gl.TEXTURE_2D, 0, x, y, width, height, gl.RGBA, gl.UNSIGNED_BYTE, EMPTY)
    // Firefox complains of bytes that are to be multiplied by their alpha, as pictures are.
    gl.pixelStorei(gl.UNPACK_PREMULTIPLY_ALPHA_WEBGL, false)
    for (const copy of this.waiting) {
      const { x, y, width, height } = this.spots.get(copy)!
      put(x, y, width, EDGE)
      put(x, y + height - EDGE, width, EDGE)
      put(x, y, EDGE, height)
      put(x + width - EDGE, y, EDGE, height)
    }
    gl.pixelStorei(gl.UNPACK_PREMULTIPLY_ALPHA_WEBGL, true)
    for (const copy of this.waiting) {
      const { x, y } = this.spots.get(copy)!
      const picture = copy.texture.picture as TexImageSource
      gl.texSubImage2D(gl.TEXTURE_2D, 0, x + EDGE, y + EDGE, gl.RGBA, gl.UNSIGNED_BYTE, picture)
    }
    this.waiting.clear()
  }

  /** Frees what hasn't been shown for long, the oldest first, until there is room. */
  private makeRoom(width: number, height: number): Place | undefined {
    const unseen = [...this.spots.keys()].filter(({ drawnAt }) => drawings.now - drawnAt > LONG_UNSEEN)
    for (const copy of unseen.sort((one, other) => one.drawnAt - other.drawnAt)) {
      copy.free()
      const place = this.rows.take(width, height)
      if (place) return place
    }
    return undefined
  }
}

/** What pictures know of the drawings of the screen. */
export const drawings = {
  /** When the last one began. */
  now: 0,
  /** On: in this one all nodes ask for their pictures, also those that haven't changed. */
  areAllNew: false,
  /** On: the next one can't take over anything, as pictures have gone or come back. */
  areStale: true,
  /** When a picture last moved to a sheet: one in a drawing is enough. */
  movedAt: 0,
}

/** Texts change often, and some devices copy a whole texture when a part of it changes. */
export const sheets = { texts: new Sheet(1024), pictures: new Sheet(2048) }

export function sendSheets(renderer: WebGLRenderer): void {
  sheets.texts.send(renderer)
  sheets.pictures.send(renderer)
}
