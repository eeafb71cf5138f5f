import 'pixi.js/graphics'
import 'pixi.js/unsafe-eval'
import fontUrl from '@fontsource/lilita-one/files/lilita-one-latin-400-normal.woff2?url'
import { Container, DOMAdapter, extensions, type RenderGroup, Texture, Ticker, WebGLRenderer } from 'pixi.js'
import { browser } from '../browser'
import { clock } from '../clock'
import { drawing } from '../drawing'
import { frameLoop } from '../FrameLoop'
import { report } from '../report'
import { stage } from '../Stage'
import { measuring } from '../text/measure'
import { canvasFont } from '../text/PaintedText'
import { ClipPipe, GrayPipe } from './effects'
import { addLooks } from './looks'
import { PicturePipe } from './PictureNode'
import { placeUnturnedFaster } from './placeUnturned'
import { listenToPointer } from './pointerInput'
import { cachedNodes, renderer as makers } from './renderer'
import { uploads } from './Uploads'

extensions.add(PicturePipe, ClipPipe, GrayPipe)

/**
 * What hasn't changed stays on the canvas and is not drawn again, but for once in this many milliseconds: the
 * renderer frees the textures that it has long not drawn.
 */
const LONGEST_STILL = 1000

// From here on every new sprite has something that draws it, also those that other modules make while they load.
drawing.renderer = makers
placeUnturnedFaster()
/** Scales the stage's points to the page. */
const root = new Container()
stage.drawOn(root.addChild(new Container()))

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
  drawCachedOutsideClips(renderer)
  // It notes at each picture when it was drawn last. Whole milliseconds take no memory there.
  renderer.runners.prerender.add({
    prerender() {
      renderer.gc.now = clock.now()
    },
  })

  // A browser may take the graphics context away and give a new one. The renderer then forgets what it has bound, but for
  // units beyond the sixteenth, whose pictures would stay black.
  renderer.runners.contextChange.add({
    contextChange() {
      for (let unit = 16; unit < renderer.limits.maxTextures; unit++)
        renderer.texture.bind(Texture.EMPTY, unit)
      drawing.changed = true
    },
  })

  const resize = (): void => {
    renderer.resize(browser.clientWidth, browser.clientHeight, browser.pixelRatio)
    root.scale.set(stage.pageScale)
    // The canvas is empty, and texts have other sizes in pixels now.
    drawing.changed = true
    if (root.renderGroup) root.renderGroup.structureDidChange = true
  }
  resize()
  stage.on('resize', canvas, resize)
  listenToPointer(canvas)
  let drawnAt = Number.NEGATIVE_INFINITY
  frameLoop.draw = () => {
    drawing.redraw()
    if (cachedNodes.size)
      for (const node of cachedNodes)
        if (drawing.changed || hasChanged(node.renderGroup)) node.updateCacheTexture()
    const now = clock.now()
    if (!drawing.changed && !hasChanged(root.renderGroup) && now - drawnAt < LONGEST_STILL) return
    drawing.changed = false
    drawnAt = now
    renderer.render(root)
    Ticker.system.update()
  }
}

/**
 * While the renderer is made it would try on a second screen how exactly the device computes, which takes as long
 * as the first one. Without an answer it uses what every device has.
 */
const noCanvas = () => ({ getContext: () => null }) as unknown as HTMLCanvasElement

/** The one weight of the display face stands for all, so that the browser thickens nothing by itself. */
async function loadFont(): Promise<void> {
  try {
    document.fonts.add(await new FontFace('Lilita One', `url(${fontUrl})`, { weight: '100 900' }).load())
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

/** Whether there is anything new to draw. Runs every frame, so it makes nothing. */
function hasChanged(group: RenderGroup | null): boolean {
  if (!group || group.structureDidChange || group.childrenRenderablesToUpdate.index) return true
  // Depths follow each other; the group's own node, at depth 0, may never have changed.
  const { childrenToUpdate: changed, renderGroupChildren: inner } = group
  for (let depth = 0; !depth || changed[depth]; depth++) if (changed[depth]?.index) return true
  for (let at = 0; at < inner.length; at++) if (hasChanged(inner[at])) return true
  return false
}

/** A picture of its own is drawn whole, whatever box its place on the screen is cut off at. */
function drawCachedOutsideClips({ renderPipes }: WebGLRenderer): void {
  const pipe = renderPipes.renderGroup
  const clips = (renderPipes as unknown as { clip: ClipPipe }).clip
  const execute = pipe.execute.bind(pipe)
  pipe.execute = group => {
    if (group.isCachedAsTexture && group.textureNeedsUpdate) clips.suspend(() => execute(group))
    else execute(group)
  }
}
