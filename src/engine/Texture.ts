/** What a texture is made of: an image, a canvas, or only its size where nothing draws. */
export type Picture = TexImageSource | { readonly width: number; readonly height: number }

/** Space at the edges: top, right, bottom, left. */
export type Margins = readonly [top: number, right: number, bottom: number, left: number]

/** Where a part of a larger picture stands, in pixels of that picture. */
export interface TexturePart {
  x: number
  y: number
  width: number
  height: number
  /** The untrimmed picture, and where the part stands in it; none: nothing was trimmed. */
  frame?: { x: number; y: number; width: number; height: number }
  /** Pixels for each point; 1 unless given. */
  scale?: number
  /** Nine-slice margins in points: what lies between them stretches. */
  grid?: Margins
}

/** The renderer's copy of a whole picture, as far as its texture needs to know it. */
export interface UploadedPicture {
  /** When the picture was shown last, by the frame loop's clock. */
  readonly drawnAt: number
  /** Frees the copy; a later use asks the texture for its picture again. */
  free(): void
  /** The picture came back. */
  changed(): void
}

/** A picture to draw, or a part of one. `width` and `height` are the points that it measures unscaled. */
export class Texture {
  /** Brings the picture of a freed texture back, by `restore`. The loader puts its own here; others may wrap it. */
  static reload: (texture: Texture) => void = () => {}

  width: number
  height: number
  /** The texture of the whole picture; itself unless it is a part. */
  whole: Texture = this
  part: TexturePart | undefined
  /** Locked textures outlive every clean-up. */
  lock = false
  /** Put here by the renderer when it first draws the texture. */
  uploaded: UploadedPicture | undefined
  /** The renderer's own form of the texture or part. */
  drawable: unknown

  private _picture: Picture | undefined
  private reloading = false

  constructor(
    picture: Picture,
    /** Where it came from; a texture without one cannot be reloaded. */
    readonly url = '',
  ) {
    this._picture = picture
    this.width = (picture as { width: number }).width
    this.height = (picture as { height: number }).height
  }

  /** One whose picture hasn't come yet: it is fetched when it is drawn, as if it had been freed. */
  static missing(url: string): Texture {
    const texture = new Texture({ width: 0, height: 0 }, url)
    texture._picture = undefined
    return texture
  }

  /** A texture of a part of this one's picture. It lives as long as the whole. */
  cut(part: TexturePart): Texture {
    const { width, height } = part.frame ?? part
    const scale = part.scale ?? 1
    const texture = new Texture({ width: width / scale, height: height / scale }, this.url)
    texture.whole = this.whole
    texture.part = part
    return texture
  }

  /** Size of the whole picture in pixels. */
  get pixelWidth(): number {
    return this.whole.width
  }
  get pixelHeight(): number {
    return this.whole.height
  }

  /** Whether there is a picture to draw; if not, it is fetched. */
  get isReady(): boolean {
    return this.picture !== undefined
  }

  /** True while the picture is freed. */
  get destroyed(): boolean {
    return !this.whole._picture
  }

  /** The picture; a freed one is fetched again, until when there is none. */
  get picture(): Picture | undefined {
    const { whole } = this
    if (!whole._picture && whole.url && !whole.reloading) {
      whole.reloading = true
      Texture.reload(whole)
    }
    return whole._picture
  }

  /** Frees the picture's memory. At its next use the texture reloads by itself. A part frees nothing. */
  destroy(): void {
    if (this.whole !== this || !this._picture) return
    const picture = this._picture
    this._picture = undefined
    this.uploaded?.free()
    if ('close' in picture) picture.close()
  }

  /** Gives a freed texture its picture back; none: the reload failed, the next use tries again. */
  restore(picture: Picture | undefined): void {
    this.reloading = false
    if (picture) {
      this._picture = picture
      this.width ||= (picture as { width: number }).width
      this.height ||= (picture as { height: number }).height
    }
    // Without a picture, too: what stands still uses its texture only when all is drawn anew.
    this.uploaded?.changed()
  }
}
