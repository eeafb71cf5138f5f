import fontUrl from '@fontsource/lilita-one/files/lilita-one-latin-400-normal.woff2?url'
import { browser } from '../browser'
import { drawing } from '../drawing'
import { frameLoop } from '../FrameLoop'
import { report } from '../report'
import { stage } from '../Stage'
import { measuring } from '../text/measure'
import { canvasFont } from '../text/PaintedText'
import { Chip } from './Chip'
import { Painter } from './Painter'
import { PlainNode } from './PlainNode'
import { listenToPointer } from './pointerInput'
import { renderer as makers } from './renderer'
import { uploads } from './Uploads'

// From here on every new sprite has something that draws it, also those that other modules make while they load.
drawing.renderer = makers
const root = new PlainNode()
root.isRoot = true
stage.drawOn(root)

/** Begins to draw the stage on a canvas that fills the page. */
export async function startScreen(canvas: HTMLCanvasElement): Promise<void> {
  measureInBrowser()

  const font = loadFont()
  // Making the shader keeps the page busy: whoever calls this asks for the game's files before, and meanwhile they come.
  await Promise.resolve()
  const chip = new Chip(canvas)
  const painter = new Painter(chip)
  uploads.textures = chip.textures
  await font
  const resize = (): void => {
    chip.resize(browser.clientWidth, browser.clientHeight, browser.pixelRatio)
    // The canvas is empty, and texts have other sizes in pixels now.
    drawing.repaintAll()
  }
  resize()
  stage.on('resize', canvas, resize)
  listenToPointer(canvas)
  frameLoop.draw = () => {
    // A window that is moved to a screen of another density keeps its size, so nothing tells.
    if (browser.pixelRatio !== chip.resolution) stage.fit()
    drawing.redraw()
    // What hasn't changed stays on the canvas.
    if (!drawing.changed) return
    drawing.changed = false
    painter.paint(root, stage.pageScale)
    chip.draw(painter)
  }
}

/**
 * The one weight of the display face stands for all, so that the browser thickens nothing by itself. Letters stand as far
 * apart as the table of advances says: Safari learns that only from the face. Curly quotes stand in Chinese texts, and come
 * from the device.
 */
async function loadFont(): Promise<void> {
  const unicodeRange = 'U+0-201B, U+201E-10FFFF'
  const looks = { weight: '100 900', featureSettings: '"kern" 0, "liga" 0', unicodeRange }
  try {
    // Fetched by hand: a browser that fetches a face itself lets all other files go first, and every drawing waits for it.
    const face = await (await fetch(fontUrl)).arrayBuffer()
    document.fonts.add(await new FontFace('Lilita One', face, looks).load())
  } catch (error) {
    report.error('font', error)
  }
}

/** Letters that the table of advances lacks are measured as the device draws them. */
function measureInBrowser(): void {
  const context = document.createElement('canvas').getContext('2d')!
  measuring.other = (char, face, bold) => {
    context.font = canvasFont(100, face, bold)
    return context.measureText(char).width / 100
  }
}
