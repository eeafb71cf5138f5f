import { drawing } from '../drawing'
import { type Picture, Texture } from '../Texture'
import { type Face, faces } from './faces'
import { baseline, lineHeight, type TextLayout, type TextStyle } from './layout'

const inUse = new Map<string, PaintedText>()

/** The colour of a text of which only the outline is painted. */
export const HOLLOW = '#00000000'
/** So far an outline reaches below the letter that will lie on it: without that, light shows between them. */
const OVERLAP = 0.75
/**
 * So much larger are letters set than painted: some browsers (WebKit on Linux) put each on a whole pixel of its set size.
 */
const FINE = 8
/** A line that would have more pixels is painted more coarsely: most graphics chips have no wider textures. */
const MOST_WIDTH = 4000

/**
 * A text as a texture at the device's resolution. It is painted when it is first drawn, and again when the
 * renderer has dropped it meanwhile or the resolution has changed; between times nothing but the texture is
 * kept. Equal texts share one.
 */
export class PaintedText extends Texture {
  /** Room around the letters for strokes and overhanging marks, in points. */
  readonly margin: number
  /** Its pixels for each point. */
  private scale = 1
  private users = 0

  /** Takes the texture of a text; to be given back with `release`. */
  static take(style: TextStyle, layout: TextLayout): PaintedText {
    const key = keyOf(style, layout)
    const painted = inUse.get(key) ?? new PaintedText(key, style, layout)
    inUse.set(key, painted)
    painted.users++
    return painted
  }

  /** The resolution has changed: all are painted anew. */
  static rescale(): void {
    for (const painted of inUse.values()) {
      painted.measure()
      painted.uploaded?.changed()
    }
  }

  private constructor(
    private readonly key: string,
    private readonly style: TextStyle,
    private readonly layout: TextLayout,
  ) {
    super({ width: 1, height: 1 })
    this.margin = Math.ceil((style.stroke?.[0] ?? 0) / 2 + layout.size * 0.12)
    this.measure()
  }

  release(): void {
    if (--this.users) return
    inUse.delete(this.key)
    this.uploaded?.free()
  }

  /** As many whole pixels as the text needs. */
  private measure(): void {
    const width = this.layout.width + 2 * this.margin
    const height = this.layout.height + 2 * this.margin
    const scale = Math.min(drawing.scale, MOST_WIDTH / width)
    this.scale = scale
    this.width = Math.ceil(width * scale) / scale
    this.height = Math.ceil(height * scale) / scale
  }

  override get pixelWidth(): number {
    return Math.round(this.width * this.scale)
  }
  override get pixelHeight(): number {
    return Math.round(this.height * this.scale)
  }

  override get isReady(): boolean {
    return true
  }

  override get picture(): Picture {
    const { scale } = this
    const context = drawing.renderer!.canvas(this.pixelWidth, this.pixelHeight)
    context.setTransform(scale, 0, 0, scale, this.margin * scale, this.margin * scale)
    paintText(context, this.layout, this.style)
    return context.canvas
  }
}

/** The same for texts that look the same. */
function keyOf(
  { color, font, bold, stroke, align, lineGap }: TextStyle,
  { size, width, lines }: TextLayout,
): string {
  const look = [size, width, color, font, bold, stroke, align, lineGap].join()
  return lines.reduce(
    (key, { runs }) => runs.reduce((all, run) => `${all}\t${run.color}\t${run.text}`, `${key}\n`),
    look,
  )
}

/** Paints the strokes of the whole text, then the letters, so that no stroke covers a neighbour. */
function paintText(context: CanvasRenderingContext2D, layout: TextLayout, style: TextStyle): void {
  const { size, lines } = layout
  context.scale(1 / FINE, 1 / FINE)
  context.font = canvasFont(size * FINE, style.font ?? 'display', style.bold)
  context.fontKerning = 'none'
  context.textRendering = 'optimizeSpeed'
  context.lineJoin = 'round'
  const [strokeWidth, strokeColor] = style.stroke ?? [0, '']
  const step = lineHeight(size) + (style.lineGap ?? 0)
  const eachRun = (paint: (text: string, x: number, y: number, color?: string) => void): void => {
    lines.forEach((line, at) => {
      const y = at * step + baseline(size)
      for (const run of line.runs) paint(run.text, (line.x + run.x) * FINE, y * FINE, run.color)
    })
  }
  if (strokeWidth) {
    context.lineWidth = strokeWidth * FINE
    context.strokeStyle = strokeColor
    eachRun((text, x, y) => context.strokeText(text, x, y))
  }
  if (style.color === HOLLOW) {
    // Else the outline would darken the letter while both fade.
    context.globalCompositeOperation = 'destination-out'
    eachRun((text, x, y) => context.fillText(text, x, y))
    context.globalCompositeOperation = 'source-over'
    context.lineWidth = 2 * OVERLAP * FINE
    eachRun((text, x, y) => context.strokeText(text, x, y))
    return
  }
  eachRun((text, x, y, color = style.color) => {
    context.fillStyle = color
    context.fillText(text, x, y)
  })
}

/** The display face is heavy throughout; the plain one only where the style says bold. */
export const canvasFont = (size: number, face: Face, bold?: boolean): string =>
  `${face === 'display' || bold ? 'bold' : 'normal'} ${size}px ${faces[face]}`
