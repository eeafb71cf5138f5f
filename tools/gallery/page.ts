/** Draws views for the contact sheets; `main.ts` drives it. */
import { clock } from '@/engine/clock'
import { frameLoop } from '@/engine/FrameLoop'
import { loader } from '@/engine/Loader'
import { startScreen } from '@/engine/pixi/screen'
import { Sprite } from '@/engine/Sprite'
import { stage } from '@/engine/Stage'
import { assets } from '@/uikit/assets'
import type { ControllerEntry } from '@/uikit/format'
import { objectFactory } from '@/uikit/objectFactory'
import { findComponent } from '@/uikit/packages'
import { texts } from '@/uikit/texts'
import { UIPackage } from '@/uikit/UIPackage'
import { words } from '../../content/words'
import type { PackageSamples } from '../views/samples'
import type { Sample } from '../views/vocabulary'
import { troublesOf } from './checks'
import { Samples } from './samples'
import { Sheets } from './sheets'

export interface Order {
  /** Addresses of the components to draw, with what to write beside them. */
  views: { address: string; name: string }[]
  /** Files to load first: packages without extension, and all atlas pages. */
  packages: string[]
  pages: string[]
  samples: PackageSamples['components']
}

export interface Result {
  /** PNG files in base64. */
  sheets: string[]
  troubles: string[]
}

declare global {
  interface Window {
    draw(order: Order): Promise<Result>
  }
}

/** Room around a view for what sticks out of it. */
const MARGIN = 20
const LANGUAGES = [0, 1] as const

let now = 0
clock.now = () => now

/** Lets everything that moves by itself come to where it is seen best; only the last frame is drawn. */
function settle(): void {
  const { draw } = frameLoop
  for (const last of [false, false, true]) {
    now += 700
    frameLoop.draw = last ? draw : undefined
    frameLoop.step()
  }
}

async function draw({ views, packages, pages, samples }: Order): Promise<Result> {
  const canvas = document.querySelector('canvas')!
  await startScreen(canvas)
  assets.provider = { ...assets.provider, getRes: url => loader.getRes(url) }
  texts.word = key => {
    const word = words[key as keyof typeof words]
    return word ? (texts.language ? word.en : word.ch) : key
  }
  await new Promise<void>(done =>
    loader.load([...packages.map(path => `${path}.fui`), ...pages], () => done()),
  )
  for (const path of packages) UIPackage.addPackage(path)

  const studio = new Studio(canvas, new Samples(samples))
  for (const view of views) studio.drawView(view)
  return { sheets: await studio.sheets.finish(), troubles: [...studio.troubles] }
}

/** Shows one view after the other on the stage and copies what is seen onto the sheets. */
class Studio {
  readonly sheets: Sheets
  readonly troubles = new Set<string>()
  private readonly holder = stage.addChild(new Sprite())

  constructor(
    canvas: HTMLCanvasElement,
    private readonly samples: Samples,
  ) {
    this.sheets = new Sheets(canvas)
  }

  /** A view's first sample on every page of its main controller, the others as they are. */
  drawView({ address, name }: Order['views'][number]): void {
    this.sheets.start(name)
    const main = mainController(findComponent(address)?.controllers)
    this.samples.of(address).forEach((sample, i) => {
      const pages = i || !main || sample.pages?.[main.name] ? [undefined] : main.pages
      for (const page of pages)
        for (const language of LANGUAGES) {
          texts.language = language
          this.draw(address, name, sample, page ? { [main!.name]: page } : undefined)
        }
    })
  }

  private draw(address: string, name: string, sample: Sample, pages?: Record<string, string>): void {
    const view = objectFactory.createByUrl(address)
    if (!view) return
    this.samples.fill(view, { ...sample, pages: { ...sample.pages, ...pages } })
    this.holder.addChild(view.displayObject)
    const scale = Math.min(1, stage.height / (view.height + 2 * MARGIN))
    const left = Math.max(0, Math.min(MARGIN, (stage.width - view.width * scale) / 2))
    this.holder.scale(scale).pos(left, MARGIN * scale)
    settle()
    const title = Object.values(pages ?? {}).join()
    for (const trouble of troublesOf(view)) this.troubles.add(`${name}${title && ` (${title})`}: ${trouble}`)
    this.sheets.add(title, left * 2 + view.width * scale, (view.height + 2 * MARGIN) * scale, texts.language)
    view.dispose()
  }
}

/** The controller that tells a view's states; that of being pressed only if there is no other. */
const mainController = (controllers: ControllerEntry[] = []): ControllerEntry | undefined =>
  controllers.find(one => one.name !== 'button') ?? controllers[0]

window.draw = draw
