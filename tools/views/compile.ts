import { theme } from '../../content/theme'
import type {
  ChildEntry,
  ComponentEntry,
  ControllerEntry,
  GroupEntry,
  LineEntry,
  StepEntry,
  TransitionEntry,
} from '../../src/uikit/format'
import { childEntry } from './children'
import type { Findings } from './findings'
import { address } from './ids'
import { type Placed, type Size, sides } from './layout'
import type { Pictures } from './pictures'
import { type LaidOut, layoutOf } from './sizes'
import { homeOf } from './sources'
import { bothTexts, fitsBox, styleOf } from './texts'
import { type Item, outOfLine } from './tree'
import type { AutoTransition, ComponentSource, Label, Step } from './vocabulary'

/** Sounds of a click, for buttons that name none. */
const SOUNDS = {
  common: 'gui/basic_component_a98mhgw9f.mp3',
  check: 'gui/basic_component_a98mhgw9f.mp3',
  radio: 'gui/basic_component_ofgc1f.mp3',
}

/** Every button answers the finger: one that has no look of its own for it shrinks so far. */
const PRESSED = 0.96

const showsPress = ({ props, children }: Item): boolean =>
  !!props.on?.button || !!props.show?.button || children.some(showsPress)

export const addressOfSource = (source: ComponentSource): string | undefined => {
  const home = homeOf(source)
  return home && address(home.packageName, home.name)
}

/** Turns the source of one component into its entry in the package file. */
export class Compiler {
  readonly controllers: ControllerEntry[]
  private readonly children: ChildEntry[] = []
  private readonly lines: LineEntry[] = []
  private readonly layout: LaidOut

  constructor(
    private readonly source: ComponentSource,
    readonly pictures: Pictures,
    private readonly findings: Findings,
    /** Keys of the word table that the package shows. */
    private readonly words: Set<string>,
  ) {
    this.layout = layoutOf(source)
    this.controllers = this.controllersOf(source)
  }

  compile(name: string): ComponentEntry {
    const { type, options } = this.source
    const { size, items } = this.layout
    for (const item of items) this.add(item)
    const entry: ComponentEntry = { name, type, size, children: this.children }
    if (this.controllers.length) entry.controllers = this.controllers
    const transitions = this.transitions()
    if (transitions.length) entry.transitions = transitions
    if (this.lines.length) entry.lines = this.lines
    if (options.passThrough) entry.passThrough = true
    if (options.clip) entry.clip = true
    if (options.scroll) entry.scroll = options.scroll
    if (options.direction) entry.direction = options.direction
    if (type === 'button') this.button(entry)
    return entry
  }

  private button(entry: ComponentEntry): void {
    const { mode = 'common', sound = SOUNDS[mode] } = this.source.options
    const { press = mode === 'common' && !this.layout.items.some(showsPress) ? PRESSED : undefined } =
      this.source.options
    entry.button = { mode, ...(press && { press }), ...(sound && { sound }) }
    const [width, height] = entry.size
    if (Math.min(width, height) < theme.touch.least)
      this.findings.warn(`takes taps on ${width} x ${height} only; a finger needs ${theme.touch.least}`)
  }

  // --- children ---

  /** Adds what an element draws; of a box only its children, unless the box itself is named or looks. */
  private add(item: Item): number[] {
    const placed = this.layout.placed.get(item)!
    if (!item.box) {
      this.check(item, placed)
      return [this.push(item, placed)]
    }
    const group = isGroup(item) ? this.push(item, placed) : -1
    const indexes = item.children.map(child => this.add(child))
    if (item.props.live) this.addLine(item, placed, indexes, group)
    const members = indexes.flat()
    if (group < 0) return members
    ;(this.children[group] as GroupEntry).members = members
    return [group]
  }

  private push(item: Item, placed: Placed): number {
    const { name } = item.props
    if (name && this.children.some(child => child.name === name))
      this.findings.error('another child has the same name', item)
    return this.children.push(childEntry(item, placed, this)) - 1
  }

  private addLine(item: Item, { place, follow }: Placed, indexes: number[][], box: number): void {
    const { gap = 0, justify = 'start', padding = 0 } = item.props
    if (item.box === 'stack' || justify === 'between' || justify === 'around')
      this.findings.error('a live line is a row or column that keeps its children together', item)
    const axis = item.box === 'row' ? 0 : 1
    const [top, right, bottom, left] = sides(padding)
    const [before, after] = axis ? [top, bottom] : [left, right]
    this.lines.push({
      direction: axis ? 'column' : 'row',
      children: indexes.filter((_, i) => !outOfLine(item.children[i])).flat(),
      gap,
      align: item.props.hugs && item.atStart ? 'start' : justify,
      span: [place[axis] + before, place[axis + 2] - before - after],
      ...((follow?.[axis] || follow?.[axis + 2]) && { follow: [follow[axis], follow[axis + 2]] }),
      ...(item.props.hugs && {
        hug: {
          box,
          grounds: indexes.filter((_, i) => item.children[i].props.fill).flat(),
          sides: [before, after],
          isPlaced: item.liveIn === 'row',
        },
      }),
    })
  }

  // --- checks ---

  private check(item: Item, { place: [, , width, height] }: Placed): void {
    const { props, type, liveIn } = item
    // A text in a live line gets its width from what it will say.
    const isLiveText = liveIn && (type === 'text' || type === 'richtext')
    if (!isLiveText && ((width < 1 && props.width !== 0) || (height < 1 && props.height !== 0)))
      this.findings.error(`has no room (${width} x ${height}): give it a size, or let it grow or fill`, item)
    if (props.size < theme.text.least)
      this.findings.error(`${props.size} points are too small to read: take ${theme.text.least}`, item)
    if (typeof type !== 'string') {
      this.checkTitle(item, type, [width, height])
      this.checkPrice(item, type)
    } else if (type === 'text' || type === 'richtext') {
      const looks = Object.values(props.on ?? {}).flatMap(pages =>
        Object.values(pages as Record<string, any>),
      )
      for (const text of [props.text, ...looks.map(look => look.text)])
        if (text) this.checkText(text, item, item, [width, height])
    } else if (props.prompt) this.checkText(props.prompt, item, item, [width, height])
  }

  /** A text must be known, and fit its box in both languages. */
  private checkText(label: Label, item: Item, field: Item, [width, height]: Size): void {
    const texts = bothTexts(label)
    if (typeof label === 'string') this.words.add(label)
    if (!texts) {
      this.findings.error(`no word "${label}" in content/words.json`, item)
      return
    }
    for (const text of texts)
      if (!fitsBox(text, styleOf(field), width, height, field.type === 'richtext'))
        this.findings.error(`"${text}" does not fit ${width} x ${height}`, item)
  }

  /** The title given to a component is shown by its child of that name, at the size that the component has here. */
  private checkTitle(item: Item, source: ComponentSource, [width, height]: Size): void {
    if (!item.props.title) return
    const inside = layoutOf(source)
    const title = find(inside.items, 'title')
    if (!title) {
      this.findings.error('has no child "title" to show the title', item)
      return
    }
    const { place, follow = [0, 0, 0, 0] } = inside.placed.get(title)!
    const box: Size = [
      place[2] + follow[2] * (width - inside.size[0]),
      place[3] + follow[3] * (height - inside.size[1]),
    ]
    this.checkText(item.props.title, item, title, box)
  }

  /** Where nothing is sold, no button shows a price in money. */
  private checkPrice(item: Item, source: ComponentSource): void {
    const { props } = item
    const title = props.sample?.title ?? props.title ?? find(layoutOf(source).items, 'title')?.props.sample
    if (source.type === 'button' && !props.forMoney && JSON.stringify(title)?.includes('¥'))
      this.findings.error('sells for money: say that it is `forMoney`', item)
  }

  // --- addresses and pages ---

  addressOf(source: ComponentSource, item: Item): string {
    const found = addressOfSource(source)
    if (!found) this.findings.error('shows a component that no file of its own exports under its name', item)
    return found ?? ''
  }

  /** The controllers of a component, with those that its kind has by itself. */
  controllersOf({ type, options }: ComponentSource): ControllerEntry[] {
    const list = Object.entries(options.controllers ?? {}).map(([name, pages]) => ({
      name,
      pages: [...pages],
    }))
    if (type === 'button' && !options.controllers?.button)
      list.push({
        name: 'button',
        pages: (options.mode ?? 'common') === 'common' ? ['up', 'down'] : ['off', 'on'],
      })
    return list
  }

  /** The pages of that name: those that look the same may share one. */
  pagesOf(controllers: ControllerEntry[], name: string, page: string, item?: Item): number[] {
    const controller = controllers.find(one => one.name === name)
    const found = controller?.pages.flatMap((one, index) => (one === page ? [index] : [])) ?? []
    if (!controller) this.findings.error(`unknown controller "${name}"`, item)
    else if (!found.length)
      this.findings.error(
        `controller "${name}" has no page "${page}", only ${controller.pages.join(', ')}`,
        item,
      )
    return found
  }

  pageOf(controllers: ControllerEntry[], name: string, page: string, item?: Item): number {
    return this.pagesOf(controllers, name, page, item)[0] ?? 0
  }

  // --- transitions ---

  private transitions(): TransitionEntry[] {
    return Object.entries(this.source.options.transitions ?? {}).map(([name, transition]) => {
      const { steps, auto, page } =
        'steps' in transition ? transition : ({ steps: transition } as AutoTransition)
      if (!steps.some(step => (step.at ?? 0) + step.ms > 0))
        this.findings.error(`transition "${name}" has no length: whoever waits for its end needs one`)
      return {
        name,
        steps: steps.map(step => this.step(step, name)),
        ...(auto && { auto }),
        ...(page && { page: { controller: page[0], page: this.pageOf(this.controllers, page[0], page[1]) } }),
      }
    })
  }

  private step({ child, at = 0, ...step }: Step, transition: string): StepEntry {
    if (child === undefined) return { at, ...step }
    const index = this.children.findIndex(one => one.name === child)
    if (index < 0) this.findings.error(`transition "${transition}" moves "${child}", which is no child`)
    return { child: index, at, ...step }
  }
}

const OWN_LOOKS = ['name', 'hidden', 'forMoney', 'show', 'on', 'alpha', 'grayed', 'data'] as const

/** Boxes leave no trace in the package, unless they are known or seen as a whole. */
function isGroup(item: Item): boolean {
  return (
    item.type === 'group' ||
    !!item.liveIn ||
    !!item.props.hugs ||
    OWN_LOOKS.some(look => item.props[look] !== undefined)
  )
}

/** The element of that name, however deep in boxes. */
function find(items: readonly Item[], name: string): Item | undefined {
  for (const item of items) {
    const found = item.props.name === name ? item : find(item.children, name)
    if (found) return found
  }
  return undefined
}
