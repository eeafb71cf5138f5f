import { browser } from '../browser'
import { drawing } from '../drawing'
import { timer } from '../Timer'
import type { ChipTexture } from './ChipTexture'
import { ChipTextures } from './ChipTextures'
import { Easel } from './Easel'
import type { Canvas, Layer, Painter } from './Painter'
import { type Batch, OPAQUE, QUAD, VERTEX } from './Quads'
import { forgetSheets, sendSheets } from './Sheet'
import { makeProgram, VERTEX_FIELDS } from './shader'

/** The corners of a quad's two triangles. */
const TRIANGLES = [0, 1, 2, 0, 2, 3]
const BYTES = { FLOAT: 4, UNSIGNED_SHORT: 2, UNSIGNED_BYTE: 1 }
/** Whatever has WebGL 2 can do as many. More would only make the shader longer. */
const MOST_PICTURES = 16
/** So many frames, in which the page is seen, a new context may take. */
const PATIENCE_FRAMES = 300
/** What was drawn stays, since nothing is drawn while nothing changes. */
const OPTIONS = { antialias: true, depth: false, preserveDrawingBuffer: true }

/** Hands what has been painted to the graphics chip, by WebGL 2 or 1. */
export class Chip implements Canvas {
  readonly screen = { width: 0, height: 0 }
  resolution = 1
  readonly mostPictures: number
  readonly textures: ChipTextures
  private readonly gl: WebGLRenderingContext
  private readonly easel: Easel
  private readonly blendings: Record<NonNullable<Batch['blending']>, readonly [number, number]>
  private uniforms!: Record<'pixels' | 'resolution' | 'up' | 'fading', WebGLUniformLocation | null>
  /** How many quads have their corners numbered. */
  private numbered = 0

  constructor(private readonly canvas: HTMLCanvasElement) {
    const newer = (canvas.getContext('webgl2', OPTIONS) as WebGL2RenderingContext | null) ?? undefined
    const gl = newer ?? (canvas.getContext('webgl', OPTIONS) as WebGLRenderingContext | null)
    if (!gl) throw new Error('no WebGL')
    this.gl = gl
    this.mostPictures = Math.min(MOST_PICTURES, gl.getParameter(gl.MAX_TEXTURE_IMAGE_UNITS))
    this.textures = new ChipTextures(gl, newer)
    this.easel = new Easel(gl, newer, this.textures)
    this.blendings = {
      normal: [gl.ONE, gl.ONE_MINUS_SRC_ALPHA],
      add: [gl.ONE, gl.ONE],
      erase: [gl.ZERO, gl.ONE_MINUS_SRC_ALPHA],
    }
    // A page that doesn't accept the loss gets a new context.
    canvas.addEventListener('webglcontextlost', event => {
      event.preventDefault()
      timer.frameOnce(PATIENCE_FRAMES, this, this.beginAnew)
    })
    canvas.addEventListener('webglcontextrestored', () => {
      timer.clear(this, this.beginAnew)
      this.textures.forget()
      this.easel.forget()
      forgetSheets()
      this.begin()
      drawing.repaintAll()
    })
    this.begin()
  }

  /** Some phones give none any more after a long sleep: the page would stay empty. */
  private beginAnew(): void {
    if (this.gl.isContextLost()) browser.reload()
  }

  /** Tells a new context all that holds for every drawing. */
  private begin(): void {
    const { gl, mostPictures } = this
    const program = makeProgram(gl, mostPictures)
    const uniform = (name: string) => gl.getUniformLocation(program, name)
    gl.useProgram(program)
    gl.uniform1iv(
      uniform('pictures'),
      Array.from({ length: mostPictures }, (_, unit) => unit),
    )
    this.uniforms = {
      pixels: uniform('pixels'),
      resolution: uniform('resolution'),
      up: uniform('up'),
      fading: uniform('fading'),
    }
    gl.bindBuffer(gl.ARRAY_BUFFER, gl.createBuffer())
    gl.bindBuffer(gl.ELEMENT_ARRAY_BUFFER, gl.createBuffer())
    this.numbered = 0
    let from = 0
    VERTEX_FIELDS.forEach(([, count, type, areShares], at) => {
      gl.enableVertexAttribArray(at)
      gl.vertexAttribPointer(at, count, gl[type], areShares, VERTEX * 4, from)
      from += count * BYTES[type]
    })
    // WebGL 1 counts corners with sixteen bits unless it is asked.
    gl.getExtension('OES_element_index_uint')
    gl.enable(gl.BLEND)
    gl.pixelStorei(gl.UNPACK_PREMULTIPLY_ALPHA_WEBGL, true)
  }

  /** Has the canvas cover so many points of the page, by whole pixels of the device. */
  resize(width: number, height: number, resolution: number): void {
    const { canvas, screen } = this
    this.resolution = resolution
    this.textures.hasLargePixels = resolution < 2
    canvas.width = Math.round(width * resolution)
    canvas.height = Math.round(height * resolution)
    screen.width = canvas.width / resolution
    screen.height = canvas.height / resolution
    canvas.style.width = `${screen.width}px`
    canvas.style.height = `${screen.height}px`
  }

  draw({ quads, layers }: Painter): void {
    const { gl, textures } = this
    if (gl.isContextLost()) return
    sendSheets(textures)
    this.number(quads.floats.length / QUAD)
    gl.bufferData(gl.ARRAY_BUFFER, quads.floats.subarray(0, quads.count * QUAD), gl.DYNAMIC_DRAW)
    for (const layer of layers) this.drawLayer(layer)
    this.drawBatches(quads.batches)
    if (quads.areAllNew) textures.dropUndrawn()
  }

  /** Numbers the corners of so many quads. */
  private number(quads: number): void {
    if (this.numbered >= quads) return
    this.numbered = quads
    const corners = new Uint32Array(quads * 6)
    for (let at = 0; at < corners.length; at++) corners[at] = Math.floor(at / 6) * 4 + TRIANGLES[at % 6]
    this.gl.bufferData(this.gl.ELEMENT_ARRAY_BUFFER, corners, this.gl.STATIC_DRAW)
  }

  private drawLayer({ drawable, batches }: Layer): void {
    this.easel.take(drawable.texture)
    this.drawBatches(batches, drawable.texture)
    this.easel.leave()
  }

  /**
   * The screen counts pixels from below, layers from above. A layer may have the pictures of a batch with it, but can't show
   * itself.
   */
  private drawBatches(batches: readonly Batch[], layer?: ChipTexture): void {
    const { gl, canvas, resolution, uniforms, textures } = this
    gl.viewport(0, 0, canvas.width, canvas.height)
    gl.uniform2f(uniforms.pixels, canvas.width, canvas.height)
    gl.uniform1f(uniforms.resolution, resolution)
    gl.uniform1f(uniforms.up, layer ? 1 : -1)
    gl.clear(gl.COLOR_BUFFER_BIT)
    let shown = OPAQUE
    gl.uniform4fv(uniforms.fading, shown)
    for (let at = 0; at < batches.length; at++) {
      const { blending, clip, units, count, first } = batches[at]
      if (clip) {
        const { left, top, right, bottom } = clip
        gl.enable(gl.SCISSOR_TEST)
        const from = layer ? top : canvas.height - bottom
        gl.scissor(left, from, Math.max(0, right - left), Math.max(0, bottom - top))
      } else gl.disable(gl.SCISSOR_TEST)
      const fading = clip?.fading ?? OPAQUE
      if (fading !== shown) gl.uniform4fv(uniforms.fading, fading)
      shown = fading
      const [ofNew, ofOld] = this.blendings[blending!]
      gl.blendFunc(ofNew, ofOld)
      for (let unit = 0; unit < units.length; unit++)
        if (!units[unit].isFree && units[unit] !== layer) textures.take(units[unit], unit)
      gl.drawElements(gl.TRIANGLES, count * 6, gl.UNSIGNED_INT, first * 24)
    }
    gl.disable(gl.SCISSOR_TEST)
  }
}
