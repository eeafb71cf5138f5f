import { frameLoop } from '../FrameLoop'
import type { ChipTexture } from './ChipTexture'

/** What hasn't been drawn for so long gives its memory back, and is made anew when it is. */
const LONG_UNDRAWN = 60_000
/** How often a texture is halved. In still smaller copies, pictures would flow into their neighbours. */
const MOST_HALVINGS = 1

/** With the empty room around its picture. */
interface Part {
  readonly x: number
  readonly y: number
  readonly width: number
  readonly height: number
  /** Asked for only when it is written: texts are all painted on one canvas. */
  readonly picture: () => TexImageSource
}

/** The textures that the graphics chip has, and those that it has at hand, each in a unit of its own. */
export class ChipTextures {
  private readonly all = new Set<ChipTexture>()
  private readonly atHand: (ChipTexture | undefined)[] = []

  /** On: pictures shown far below their size would have saw-toothed edges. Small pixels hide those, and save the memory. */
  hasLargePixels = false

  constructor(
    private readonly gl: WebGLRenderingContext,
    private readonly newer: WebGL2RenderingContext | undefined,
  ) {}

  /** Has a texture at hand in a unit. */
  take(texture: ChipTexture, unit = 0): void {
    const { gl, atHand } = this
    texture.drawnAt = frameLoop.now
    if (atHand[unit] === texture) return
    atHand[unit] = texture
    gl.activeTexture(gl.TEXTURE0 + unit)
    if (texture.handle) gl.bindTexture(gl.TEXTURE_2D, texture.handle)
    else this.make(texture)
  }

  private make(texture: ChipTexture): void {
    const { gl } = this
    texture.handle = gl.createTexture()
    texture.freed = this.drop
    this.all.add(texture)
    gl.bindTexture(gl.TEXTURE_2D, texture.handle)
    for (const side of [gl.TEXTURE_WRAP_S, gl.TEXTURE_WRAP_T])
      gl.texParameteri(gl.TEXTURE_2D, side, gl.CLAMP_TO_EDGE)
    gl.texParameteri(gl.TEXTURE_2D, gl.TEXTURE_MIN_FILTER, gl.LINEAR)
    const { width, height, picture } = texture
    if (picture) gl.texImage2D(gl.TEXTURE_2D, 0, gl.RGBA, gl.RGBA, gl.UNSIGNED_BYTE, picture())
    else gl.texImage2D(gl.TEXTURE_2D, 0, gl.RGBA, width, height, 0, gl.RGBA, gl.UNSIGNED_BYTE, null)
    this.halve(texture)
  }

  /** Gives the texture that was taken last smaller copies of itself, if it needs them. WebGL 1 has none of most sizes. */
  private halve({ mayShrink }: ChipTexture): void {
    const { newer: gl, hasLargePixels } = this
    if (!gl || !hasLargePixels || !mayShrink) return
    gl.texParameteri(gl.TEXTURE_2D, gl.TEXTURE_MAX_LEVEL, MOST_HALVINGS)
    gl.texParameteri(gl.TEXTURE_2D, gl.TEXTURE_MIN_FILTER, gl.LINEAR_MIPMAP_LINEAR)
    gl.generateMipmap(gl.TEXTURE_2D)
  }

  /** Writes pictures onto parts of a texture, in place of what was there. */
  write(texture: ChipTexture, parts: readonly Part[]): void {
    const { gl, hasLargePixels } = this
    this.take(texture)
    gl.activeTexture(gl.TEXTURE0)
    const put = (x: number, y: number, picture: TexImageSource): void =>
      gl.texSubImage2D(gl.TEXTURE_2D, 0, x, y, gl.RGBA, gl.UNSIGNED_BYTE, picture)
    for (const { x, y, width, height, picture } of parts) {
      // The room around the picture is emptied, too: in smaller copies its pixels flow into the picture's edges.
      if (hasLargePixels && texture.mayShrink) put(x, y, new ImageData(width, height))
      put(x, y, picture())
    }
    this.halve(texture)
  }

  /** Takes it out of its unit: a texture that is drawn on may not be read meanwhile. */
  putAway(texture: ChipTexture): void {
    const { gl, atHand } = this
    for (let unit = 0; unit < atHand.length; unit++) {
      if (atHand[unit] !== texture) continue
      atHand[unit] = undefined
      gl.activeTexture(gl.TEXTURE0 + unit)
      gl.bindTexture(gl.TEXTURE_2D, null)
    }
  }

  /** Frees its memory. */
  readonly drop = (texture: ChipTexture): void => {
    if (!texture.handle) return
    this.putAway(texture)
    this.gl.deleteTexture(texture.handle)
    texture.handle = undefined
    this.all.delete(texture)
  }

  /** Those without a picture can't be made anew. */
  dropUndrawn(): void {
    for (const texture of this.all)
      if (texture.picture && frameLoop.now - texture.drawnAt > LONG_UNDRAWN) this.drop(texture)
  }

  /** The chip has lost all. */
  forget(): void {
    for (const texture of this.all) texture.handle = undefined
    this.all.clear()
    this.atHand.length = 0
  }
}
