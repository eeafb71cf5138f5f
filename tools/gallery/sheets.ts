const WIDTH = 1280
const MOST_HEIGHT = 1600
const GAP = 16
const LABEL = 22
const TITLE = 34
/** Panels and screens are shown at this scale, everything smaller as it is. */
const SCREEN_SCALE = 0.6
const SCREEN_HEIGHT = 400

/** Contact sheets: pictures side by side under the name of their view, as many sheets as it takes. */
export class Sheets {
  private readonly done: HTMLCanvasElement[] = []
  private sheet!: HTMLCanvasElement
  private context!: CanvasRenderingContext2D
  private x = GAP
  private y = GAP
  private line = 0
  private view = ''
  /** Still to be written beside the view's first picture. */
  private title = ''
  /** The present view's pictures: what looks the same in English or on another page is shown once. */
  private readonly looks = new Set<number>()

  constructor() {
    this.next()
  }

  /** Copies a part of a picture, under the name of the view that it shows. */
  add(view: string, label: string, from: HTMLCanvasElement, [x, y, width, height]: readonly number[]): void {
    if (view !== this.view) {
      this.view = this.title = view
      this.looks.clear()
    }
    const piece = document.createElement('canvas')
    const scale = height > SCREEN_HEIGHT ? SCREEN_SCALE : 1
    piece.width = Math.ceil(width * scale)
    piece.height = Math.ceil(height * scale)
    const context = piece.getContext('2d', { willReadFrequently: true })!
    context.drawImage(from, x, y, width, height, 0, 0, piece.width, piece.height)
    const look = lookOf(context.getImageData(0, 0, piece.width, piece.height))
    if (this.looks.has(look)) return
    this.looks.add(look)
    this.place(piece, label)
  }

  async finish(): Promise<string[]> {
    this.close()
    const all = this.done.map(async sheet => {
      const blob = await new Promise<Blob>(done => sheet.toBlob(data => done(data!)))
      const reader = new FileReader()
      return new Promise<string>(done => {
        reader.onload = () => done((reader.result as string).split(',')[1])
        reader.readAsDataURL(blob)
      })
    })
    return Promise.all(all)
  }

  private place(piece: HTMLCanvasElement, label: string): void {
    const { context } = this
    context.font = '600 20px sans-serif'
    const titled = this.title
    const width = Math.max(piece.width, titled ? context.measureText(titled).width : 0, 60)
    if (this.x + width + GAP > WIDTH) {
      this.x = GAP
      this.y += this.line + GAP
      this.line = 0
    }
    const height = TITLE + piece.height + LABEL
    if (this.y + height + GAP > MOST_HEIGHT && this.y > GAP) {
      this.close()
      this.next()
      this.place(piece, label)
      return
    }
    this.context.fillStyle = '#13203f'
    this.context.font = '600 20px sans-serif'
    this.context.fillText(titled, this.x, this.y + 20)
    this.context.fillStyle = '#8492b4'
    this.context.fillRect(this.x, this.y + TITLE, piece.width, piece.height)
    this.context.drawImage(piece, this.x, this.y + TITLE)
    this.context.fillStyle = '#4a5a80'
    this.context.font = '15px sans-serif'
    this.context.fillText(label, this.x, this.y + TITLE + piece.height + 16, width)
    this.title = ''
    this.x += width + GAP
    this.line = Math.max(this.line, height)
  }

  private next(): void {
    this.sheet = document.createElement('canvas')
    this.sheet.width = WIDTH
    this.sheet.height = MOST_HEIGHT
    this.context = this.sheet.getContext('2d')!
    this.context.fillStyle = '#dfe6f5'
    this.context.fillRect(0, 0, WIDTH, MOST_HEIGHT)
    this.x = this.y = GAP
    this.line = 0
  }

  /** Keeps the sheet, cut to what it holds. */
  private close(): void {
    const height = this.y + this.line + GAP
    const cut = document.createElement('canvas')
    cut.width = WIDTH
    cut.height = Math.min(height, MOST_HEIGHT)
    cut.getContext('2d')!.drawImage(this.sheet, 0, 0)
    this.done.push(cut)
  }
}

/** A number that two pictures share only if they look the same. */
function lookOf({ data, width }: ImageData): number {
  let look = width
  for (const pixel of new Uint32Array(data.buffer)) look = (Math.imul(look, 31) + pixel) | 0
  return look
}
