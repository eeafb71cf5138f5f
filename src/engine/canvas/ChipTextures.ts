import { frameLoop } from '../FrameLoop'
import type { ChipTexture } from './ChipTexture'

/** What hasn't been drawn for so long gives its memory back, and is made anew when it is. */
const LONG_UNDRAWN = 60_000

/** The textures that the graphics chip has, and those that it has at hand, each in a unit of its own. */
export class ChipTextures {
  private readonly all = new Set<ChipTexture>()
  private readonly atHand: (ChipTexture | undefined)[] = []

  constructor(private readonly gl: WebGLRenderingContext) {}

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
    texture.handle = gl.createTexture()!
    texture.freed = this.drop
    this.all.add(texture)
    gl.bindTexture(gl.TEXTURE_2D, texture.handle)
    for (const side of [gl.TEXTURE_WRAP_S, gl.TEXTURE_WRAP_T])
      gl.texParameteri(gl.TEXTURE_2D, side, gl.CLAMP_TO_EDGE)
    gl.texParameteri(gl.TEXTURE_2D, gl.TEXTURE_MIN_FILTER, gl.LINEAR)
    const { width, height, picture } = texture
    if (picture) gl.texImage2D(gl.TEXTURE_2D, 0, gl.RGBA, gl.RGBA, gl.UNSIGNED_BYTE, picture())
    else gl.texImage2D(gl.TEXTURE_2D, 0, gl.RGBA, width, height, 0, gl.RGBA, gl.UNSIGNED_BYTE, null)
  }

  /** Writes a picture onto a part of a texture. */
  write(texture: ChipTexture, x: number, y: number, picture: TexImageSource): void {
    const { gl } = this
    this.take(texture)
    gl.activeTexture(gl.TEXTURE0)
    gl.texSubImage2D(gl.TEXTURE_2D, 0, x, y, gl.RGBA, gl.UNSIGNED_BYTE, picture)
  }

  /** Has it at hand no more: what is drawn on may not be read. */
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
