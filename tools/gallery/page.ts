/** Draws views for the contact sheets; `main.ts` drives it. */

import { startScreen } from '@/engine/canvas/screen'
import { clock } from '@/engine/clock'
import { frameLoop } from '@/engine/FrameLoop'
import { loader } from '@/engine/Loader'
import { Sprite } from '@/engine/Sprite'
import { stage } from '@/engine/Stage'
import { assets } from '@/uikit/assets'
import type { Component } from '@/uikit/Component'
import type { ControllerEntry } from '@/uikit/format'
import { objectFactory } from '@/uikit/objectFactory'
import { findComponent } from '@/uikit/packages'
import { texts } from '@/uikit/texts'
import { UIPackage } from '@/uikit/UIPackage'
import { anyNumber, withNumbers } from '../../content/numbers'
import { words } from '../../content/words'
import type { PackageSamples } from '../views/samples'
import { textsIn, troublesOf } from './checks'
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
    return word ? withNumbers(texts.language ? word.en : word.ch, anyNumber) : key
  }
  await new Promise<void>(done =>
    loader.load([...packages.map(path => `${path}.fui`), ...pages], () => done()),
  )
  for (const path of packages) UIPackage.addPackage(path)

  const studio = new Studio(canvas, new Samples(samples))
  for (const view of views) studio.drawView(view)
  studio.shoot()
  return { sheets: await studio.sheets.finish(), troubles: [...studio.troubles] }
}

interface Shot {
  view: Component
  name: string
  page: string
  language: 0 | 1
  /** Of the stage, in pixels. */
  box: [x: number, y: number, width: number, height: number]
}

/** Puts views on the stage, as many as fit at a time, and copies what is seen onto the sheets. */
class Studio {
  readonly sheets = new Sheets()
  readonly troubles = new Set<string>()
  private readonly shots: Shot[] = []
  private x = 0
  private y = 0
  private line = 0

  constructor(
    private readonly canvas: HTMLCanvasElement,
    private readonly samples: Samples,
  ) {}

  /** A view's first sample on every page of its main controller, the others as they are. */
  drawView({ address, name }: Order['views'][number]): void {
    const main = mainController(findComponent(address)?.controllers)
    this.samples.of(address).forEach((sample, i) => {
      const pages = i || !main || sample.pages?.[main.name] ? [''] : main.pages
      for (const page of pages) {
        let chinese = ''
        for (const language of LANGUAGES) {
          texts.language = language
          const view = objectFactory.createByUrl(address)
          if (!view) continue
          this.samples.fill(view, {
            ...sample,
            pages: { ...sample.pages, ...(page && { [main!.name]: page }) },
          })
          const words = [...textsIn(view)].join('\n')
          if (language && words === chinese) view.dispose()
          else this.place({ view, name, page, language })
          chinese = words
        }
      }
    })
  }

  private place(shot: Omit<Shot, 'box'>): void {
    const { view } = shot
    const scale = Math.min(1, stage.height / (view.height + 2 * MARGIN))
    const height = Math.ceil((view.height + 2 * MARGIN) * scale)
    const width = Math.min(Math.ceil((view.width + 2 * MARGIN) * scale), stage.width)
    if (this.x + width > stage.width) {
      this.x = 0
      this.y += this.line
      this.line = 0
    }
    if (this.y + height > stage.height) this.shoot()
    const frame = stage.addChild(new Sprite())
    frame.pos(this.x, this.y).size(width, height)
    frame.clip = true
    const holder = frame.addChild(new Sprite())
    holder.scale(scale).pos((width - view.width * scale) / 2, MARGIN * scale)
    holder.addChild(view.displayObject)
    this.shots.push({ ...shot, box: [this.x, this.y, width, height] })
    this.x += width
    this.line = Math.max(this.line, height)
  }

  /** Draws what stands on the stage and clears it. */
  shoot(): void {
    settle()
    const seen = copyOf(this.canvas)
    for (const { view, name, page, language, box } of this.shots) {
      for (const trouble of troublesOf(view)) this.troubles.add(`${name}${page && ` (${page})`}: ${trouble}`)
      this.sheets.add(name, language ? `${page} EN` : page, seen, box)
      view.dispose()
    }
    stage.removeChildren()
    this.shots.length = this.x = this.y = this.line = 0
  }
}

/** The canvas's pixels, fetched once for all that is read from them. */
function copyOf(canvas: HTMLCanvasElement): HTMLCanvasElement {
  const copy = document.createElement('canvas')
  copy.width = canvas.width
  copy.height = canvas.height
  copy.getContext('2d', { willReadFrequently: true })!.drawImage(canvas, 0, 0)
  return copy
}

/** The controller that tells a view's states; that of being pressed only if there is no other. */
const mainController = (controllers: ControllerEntry[] = []): ControllerEntry | undefined =>
  controllers.find(one => one.name !== 'button') ?? controllers[0]

window.draw = draw
