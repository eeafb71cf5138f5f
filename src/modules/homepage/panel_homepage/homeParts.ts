import type { ViewClass } from '@/common/scene/AbsScene'
import { showRedPoint } from '@/common/scene/showRedPoint'
import { guarded } from '@/engine/report'
import type { Changes } from '@/modules/home/changes'
import type { Component } from '@/uikit/Component'
import { HomeTurn, homeTurns } from './homeTurns'

const GAP = 7
/** Between few, if a line has room for it. */
const WIDE_GAP = 28
const LINE_GAP = 4
const LINE_WIDTH = 624

/**
 * The rows of the home page into which features put views, from the top: `counters`, which tell how far the player
 * is, above the line-up; `modes` beside the versus button, then `boxes` and `chat`. What is put into `developer` is never
 * made in a release.
 */
export type HomePlace = 'developer' | 'counters' | 'modes' | 'boxes' | 'chat'

/** A feature's view on the home page. Its package must be among those that load with home. */
export interface HomePart<View extends Component = Component> {
  readonly view: ViewClass<View>
  /** From the left; 0 unless given. */
  readonly order?: number
  /** Always, unless given. */
  wanted?(): boolean
  /** The view was made, when it was first wanted: bind its buttons. */
  init?(view: View): void
  /** At every refresh of the page while it is wanted. */
  update?(view: View): void
  /** Whether something can be claimed behind it. It has a red point for that when its turn has come (`homeTurns`). */
  hasPrize?(): boolean
  readonly changes?: Changes
}

/**
 * The parts of one place, side by side in as many lines as they need. The place is as high as they are, and gone without
 * any.
 */
export class PartRow {
  private readonly parts: HomePart[] = []
  private readonly views = new Map<HomePart, Component>()
  /** Of a row in which something can be claimed. */
  private isMyTurn: (() => boolean) | undefined

  add(part: HomePart): void {
    this.parts.push(part)
    this.parts.sort((a, b) => (a.order ?? 0) - (b.order ?? 0))
    if (part.hasPrize) this.isMyTurn ??= homeTurns.add(HomeTurn.counters, () => this.calling)
  }

  update(place: Component): void {
    for (const part of this.parts) guarded(part.view.name, this.updatePart, this, [part, place])
    guarded('red points', this.updateRedPoints, this, [])
    const shown = this.parts.flatMap(part => this.views.get(part) ?? []).filter(view => view.visible)
    const lines = inLines(shown)
    const height = lines.reduce((sum, line) => sum + LINE_GAP + heightOf(line), -LINE_GAP)
    const [, , leastWidth, leastHeight] = place.entry!.place
    place.setSize(Math.max(leastWidth, ...lines.map(line => widthOf(line))), Math.max(leastHeight, height))
    place.visible = shown.length > 0
    let bottom = place.height - height
    for (const line of lines) {
      bottom += heightOf(line)
      const gap = widthOf(line, WIDE_GAP) <= place.width ? WIDE_GAP : GAP
      let x = (place.width - widthOf(line, gap)) / 2
      for (const view of line) {
        view.setXY(x, bottom - view.height)
        x += view.width + gap
      }
      bottom += LINE_GAP
    }
  }

  private get calling(): HomePart | undefined {
    return this.parts.find(part => this.views.has(part) && isWanted(part) && part.hasPrize?.())
  }

  private updateRedPoints(): void {
    if (!this.isMyTurn) return
    const calling = this.isMyTurn() ? this.calling : undefined
    for (const [part, view] of this.views) if (part.hasPrize) showRedPoint(view, part === calling)
    homeTurns.passOn()
  }

  private updatePart(part: HomePart, place: Component): void {
    const isShown = isWanted(part)
    let view = this.views.get(part)
    if (isShown && !view) {
      view = place.addChild(part.view.createInstance())
      this.views.set(part, view)
      part.init?.(view)
    }
    if (view) view.visible = isShown
    if (view && isShown) part.update?.(view)
  }
}

const isWanted = (part: HomePart): boolean => part.wanted?.() ?? true
const widthOf = (line: readonly Component[], gap = GAP): number =>
  line.reduce((sum, view) => sum + gap + view.width, -gap)
const heightOf = (line: readonly Component[]): number => Math.max(...line.map(view => view.height))

/** Lines of nearly the same length, so that none holds a single view below a full one. */
function inLines(views: readonly Component[]): Component[][] {
  const perLine = Math.ceil(views.length / filled(views, views.length).length)
  return filled(views, perLine)
}

function filled(views: readonly Component[], perLine: number): Component[][] {
  const lines: Component[][] = []
  for (const view of views) {
    const line = lines.at(-1)
    if (line && line.length < perLine && widthOf([...line, view]) <= LINE_WIDTH) line.push(view)
    else lines.push([view])
  }
  return lines
}
