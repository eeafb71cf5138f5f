/**
 * A texture of the graphics chip. It is made when it is first drawn; only then it asks for its picture, so that texts are
 * painted no sooner. Without a picture it is empty, and others write or draw on it.
 */
export class ChipTexture {
  /** There while the chip has it. */
  handle: WebGLTexture | undefined
  /** When it was drawn last. */
  drawnAt = 0
  isFree = false
  /** Put here by whoever made the handle. */
  freed: ((texture: ChipTexture) => void) | undefined

  constructor(
    public width: number,
    public height: number,
    readonly picture?: () => TexImageSource,
    /** On: it may be shown far below its size. */
    readonly mayShrink = false,
  ) {}

  free(): void {
    this.isFree = true
    this.freed?.(this)
  }
}
