import 'pixi.js/graphics'
import 'pixi.js/unsafe-eval'
import fontUrl from '@fontsource/lilita-one/files/lilita-one-latin-400-normal.woff2?url'
import { Container, extensions, type RenderGroup, WebGLRenderer } from 'pixi.js'
import { browser } from '../browser'
import { drawing } from '../drawing'
import { frameLoop } from '../FrameLoop'
import { report } from '../report'
import { stage } from '../Stage'
import { measuring } from '../text/measure'
import { canvasFont } from '../text/PaintedText'
import { ClipPipe, GrayPipe } from './effects'
import { addLooks } from './looks'
import { PicturePipe } from './PictureNode'
import { listenToPointer } from './pointerInput'
import { cachedNodes, renderer as makers } from './renderer'

extensions.add(PicturePipe, ClipPipe, GrayPipe)

// From here on every new sprite has something that draws it, also those that other modules make while they load.
drawing.renderer = makers
const root = new Container()
stage.drawOn(root)

/** Begins to draw the stage on a canvas that fills the page. */
export async function startScreen(canvas: HTMLCanvasElement): Promise<void> {
  measureInBrowser()

  const renderer = new WebGLRenderer()
  const options = {
    canvas,
    antialias: true,
    autoDensity: true,
    preserveDrawingBuffer: true,
    backgroundAlpha: 0,
  }
  await Promise.all([renderer.init({ ...options, skipExtensionImports: true }), loadFont()])
  addLooks(renderer.limits.maxBatchableTextures)
  drawCachedOutsideClips(renderer)

  const resize = (): void => {
    renderer.resize(browser.clientWidth, browser.clientHeight, browser.pixelRatio)
    root.scale.set(stage.pageScale)
    // Texts have other sizes in pixels now.
    if (root.renderGroup) root.renderGroup.structureDidChange = true
  }
  resize()
  stage.on('resize', canvas, resize)
  listenToPointer(canvas)
  frameLoop.draw = () => {
    drawing.redraw()
    for (const node of cachedNodes)
      if (node.renderGroup && hasChanged(node.renderGroup)) node.updateCacheTexture()
    renderer.render(root)
  }
}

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

function hasChanged(group: RenderGroup): boolean {
  if (group.structureDidChange || group.childrenRenderablesToUpdate.index) return true
  for (const depth in group.childrenToUpdate) if (group.childrenToUpdate[depth].index) return true
  return group.renderGroupChildren.some(hasChanged)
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
