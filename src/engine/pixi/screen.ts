import 'pixi.js/unsafe-eval'
import fontUrl from '@fontsource/lilita-one/files/lilita-one-latin-400-normal.woff2?url'
import { DOMAdapter, extensions, GraphicsContextSystem, Ticker, WebGLRenderer } from 'pixi.js'
import { browser } from '../browser'
import { drawing } from '../drawing'
import { frameLoop } from '../FrameLoop'
import { report } from '../report'
import { stage } from '../Stage'
import { measuring } from '../text/measure'
import { canvasFont } from '../text/PaintedText'
import { Chip } from './Chip'
import { addLooks } from './looks'
import { Painter } from './Painter'
import { PlainNode } from './PlainNode'
import { listenToPointer } from './pointerInput'
import { renderer as makers } from './renderer'
import { drawings } from './Sheet'
import { uploads } from './Uploads'

extensions.add(GraphicsContextSystem)

/**
 * What hasn't changed stays on the canvas and is not drawn again, but for once in this many milliseconds: the
 * renderer frees the textures that it has long not drawn.
 */
const LONGEST_STILL = 1000

// From here on every new sprite has something that draws it, also those that other modules make while they load.
drawing.renderer = makers
const root = new PlainNode()
root.isRoot = true
stage.drawOn(root)

/** Begins to draw the stage on a canvas that fills the page. */
export async function startScreen(canvas: HTMLCanvasElement): Promise<void> {
  measureInBrowser()

  const renderer = new WebGLRenderer()
  const options = {
    canvas,
    width: browser.clientWidth,
    height: browser.clientHeight,
    resolution: browser.pixelRatio,
    antialias: true,
    autoDensity: true,
    preserveDrawingBuffer: true,
    backgroundAlpha: 0,
  }
  // The renderer would run frames of its own for its upkeep, which is done when it draws.
  Ticker.system.autoStart = false
  const device = DOMAdapter.get()
  DOMAdapter.set({ ...device, createCanvas: noCanvas })
  await Promise.all([renderer.init({ ...options, skipExtensionImports: true }), loadFont()])
  DOMAdapter.set(device)
  uploads.renderer = renderer
  addLooks(renderer)
  const chip = new Chip(renderer)
  const painter = new Painter(chip)
  // It notes at each picture when it was drawn last. Whole milliseconds take no memory there.
  renderer.runners.prerender.add({
    prerender() {
      renderer.gc.now = frameLoop.now
    },
  })

  const resize = (): void => {
    renderer.resize(browser.clientWidth, browser.clientHeight, browser.pixelRatio)
    // The canvas is empty, and texts have other sizes in pixels now.
    drawing.changed = drawings.areStale = true
  }
  resize()
  stage.on('resize', canvas, resize)
  listenToPointer(canvas)
  let drawnAt = Number.NEGATIVE_INFINITY
  frameLoop.draw = () => {
    drawing.redraw()
    const { now } = frameLoop
    if (!drawing.changed && now - drawnAt < LONGEST_STILL) return
    drawing.changed = false
    drawnAt = now
    painter.paint(root, stage.pageScale)
    chip.draw(painter)
  }
}

/**
 * While the renderer is made it would try on a second screen how exactly the device computes, which takes as long
 * as the first one. Without an answer it uses what every device has.
 */
const noCanvas = () => ({ getContext: () => null }) as unknown as HTMLCanvasElement

/**
 * The one weight of the display face stands for all, so that the browser thickens nothing by itself. Letters stand as far apart
 * as the table of advances says: Safari learns that only from the face.
 */
async function loadFont(): Promise<void> {
  const looks = { weight: '100 900', featureSettings: '"kern" 0, "liga" 0' }
  try {
    document.fonts.add(await new FontFace('Lilita One', `url(${fontUrl})`, looks).load())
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
