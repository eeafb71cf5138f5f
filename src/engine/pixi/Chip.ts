import {
  BatchGeometry,
  Container,
  DefaultShader,
  type GraphicsContext,
  State,
  Texture,
  Ticker,
  type WebGLRenderer,
} from 'pixi.js'
import { drawing } from '../drawing'
import type { Canvas, Layer, Painter } from './Painter'
import { type Batch, QUAD } from './Quads'
import { drawings, sendSheets, sheets } from './Sheet'

/** The corners of a quad's two triangles. */
const TRIANGLES = [0, 1, 2, 0, 2, 3]
/** Vertices that sixteen bits can count. */
const SHORT = 0x10000

const NOTHING = new Container()

/** Hands what has been painted to the graphics chip. */
export class Chip implements Canvas {
  /** How many pictures a batch can have. */
  readonly mostPictures: number
  private readonly geometry = new BatchGeometry()
  private readonly shader: DefaultShader
  private readonly state = State.for2d()
  private knowsShader = false

  constructor(private readonly renderer: WebGLRenderer) {
    this.mostPictures = renderer.limits.maxBatchableTextures
    this.shader = new DefaultShader(this.mostPictures)
    renderer.runners.contextChange.add(this)
  }

  get screen(): { readonly width: number; readonly height: number } {
    return this.renderer.screen
  }

  get resolution(): number {
    return this.renderer.resolution
  }

  trianglesOf(shapes: GraphicsContext) {
    shapes._gcLastUsed = this.renderer.gc.now
    return this.renderer.graphicsContext.updateGpuContext(shapes).batches
  }

  /** It has lost all. */
  contextChange(): void {
    this.knowsShader = false
    sheets.texts.forget()
    sheets.pictures.forget()
    // The renderer forgets what it has bound, but for units beyond the sixteenth, whose pictures would stay black.
    const { limits, texture } = this.renderer
    for (let unit = 16; unit < limits.maxTextures; unit++) texture.bind(Texture.EMPTY, unit)
    drawing.changed = drawings.areStale = true
  }

  draw({ quads, layers }: Painter): void {
    const { renderer, geometry } = this
    // The library clears the canvas and does its upkeep, which isn't needed each time.
    if (quads.areAllNew) {
      renderer.render(NOTHING)
      Ticker.system.update()
    } else renderer.gl.clear(renderer.gl.COLOR_BUFFER_BIT)
    sendSheets(renderer)
    this.countTo(quads.floats.length / QUAD)
    geometry.buffers[0].setDataWithSize(quads.floats, quads.count * QUAD, false)
    for (const layer of layers) this.drawLayer(layer)
    this.drawBatches(quads.batches)
  }

  /** Numbers the corners of so many quads. */
  private countTo(quads: number): void {
    const { indexBuffer } = this.geometry
    if (indexBuffer.data.length >= quads * 6) return
    const indices = new (quads * 4 > SHORT ? Uint32Array : Uint16Array)(quads * 6)
    for (let at = 0; at < indices.length; at++) indices[at] = Math.floor(at / 6) * 4 + TRIANGLES[at % 6]
    indexBuffer.data = indices
  }

  private drawLayer({ target, batches }: Layer): void {
    const { renderTarget, globalUniforms, screen, resolution } = this.renderer
    target.resize(screen.width, screen.height, resolution)
    renderTarget.push({ target, clear: true, clearColor: [0, 0, 0, 0] })
    globalUniforms.push({})
    this.drawBatches(batches, true)
    renderTarget.finishRenderPass()
    renderTarget.pop()
    globalUniforms.pop()
  }

  /** The screen counts pixels from below, layers from above. */
  private drawBatches(batches: readonly Batch[], isLayer = false): void {
    const { renderer, geometry, shader, state } = this
    const { gl, texture, canvas } = renderer
    renderer.shader.bind(shader, this.knowsShader)
    this.knowsShader = true
    renderer.shader.updateUniformGroup(renderer.globalUniforms.uniformGroup)
    renderer.geometry.bind(geometry, shader.glProgram)
    for (let at = 0; at < batches.length; at++) {
      const { blending, clip, pictures, count, first } = batches[at]
      if (clip) {
        const { left, top, right, bottom } = clip
        gl.enable(gl.SCISSOR_TEST)
        const from = isLayer ? top : canvas.height - bottom
        gl.scissor(left, from, Math.max(0, right - left), Math.max(0, bottom - top))
      } else gl.disable(gl.SCISSOR_TEST)
      state.blendMode = blending!
      renderer.state.set(state)
      for (let unit = 0; unit < pictures.length; unit++)
        if (!pictures[unit].destroyed) texture.bind(pictures[unit], unit)
      renderer.geometry.draw('triangle-list', count * 6, first * 6)
    }
    gl.disable(gl.SCISSOR_TEST)
  }
}
