import type { ChipTexture } from './ChipTexture'
import type { ChipTextures } from './ChipTextures'

/** For each pixel, so that edges are as smooth as on the screen. */
const SAMPLES = 4

/** Has the graphics chip draw on textures in place of the screen, all as large as that. */
export class Easel {
  private frame: WebGLFramebuffer | null = null
  /**
   * Is drawn on with several samples for each pixel, which go to the texture at the end. WebGL 1 can't do that, and has
   * none.
   */
  private samplesFrame: WebGLFramebuffer | null = null
  private samples: WebGLRenderbuffer | null = null
  private width = 0
  private height = 0

  constructor(
    private readonly gl: WebGLRenderingContext,
    private readonly newer: WebGL2RenderingContext | undefined,
    private readonly textures: ChipTextures,
  ) {}

  /** From now on this texture is drawn on. */
  take(target: ChipTexture): void {
    const { gl, newer, textures } = this
    textures.take(target)
    textures.putAway(target)
    this.frame ??= gl.createFramebuffer()
    gl.bindFramebuffer(gl.FRAMEBUFFER, this.frame)
    gl.framebufferTexture2D(gl.FRAMEBUFFER, gl.COLOR_ATTACHMENT0, gl.TEXTURE_2D, target.handle!, 0)
    if (newer) this.takeSamples(newer, target)
  }

  private takeSamples(gl: WebGL2RenderingContext, { width, height }: ChipTexture): void {
    this.samplesFrame ??= gl.createFramebuffer()
    this.samples ??= gl.createRenderbuffer()
    gl.bindFramebuffer(gl.FRAMEBUFFER, this.samplesFrame)
    if (width === this.width && height === this.height) return
    this.width = width
    this.height = height
    gl.bindRenderbuffer(gl.RENDERBUFFER, this.samples)
    gl.renderbufferStorageMultisample(gl.RENDERBUFFER, SAMPLES, gl.RGBA8, width, height)
    gl.framebufferRenderbuffer(gl.FRAMEBUFFER, gl.COLOR_ATTACHMENT0, gl.RENDERBUFFER, this.samples)
  }

  /** From now on the screen is drawn on again. */
  leave(): void {
    const { gl, newer, frame, width, height } = this
    if (newer) {
      newer.bindFramebuffer(newer.DRAW_FRAMEBUFFER, frame)
      newer.blitFramebuffer(0, 0, width, height, 0, 0, width, height, gl.COLOR_BUFFER_BIT, gl.NEAREST)
    }
    gl.bindFramebuffer(gl.FRAMEBUFFER, null)
  }

  /** The chip has lost all. */
  forget(): void {
    this.frame = this.samplesFrame = this.samples = null
    this.width = this.height = 0
  }
}
