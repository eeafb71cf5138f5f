import Yoga, {
  Align,
  Edge,
  FlexDirection,
  Gutter,
  Justify,
  MeasureMode,
  type Node,
  PositionType,
  Wrap,
} from 'yoga-layout'
import { type Item, outOfLine } from './tree'

export type Size = [width: number, height: number]
export type Place = [x: number, y: number, width: number, height: number]

/** The size that an element has by itself within a width; nothing when it takes what it is given. */
export type NaturalSize = (item: Item, width?: number) => Size | undefined

export interface Placed {
  place: Place
  /** What each point of the component's size adds to the place. */
  follow?: Place
}

export interface Layout {
  size: Size
  placed: Map<Item, Placed>
}

/** How much larger the component is laid out to learn what follows its size. */
const STEP = 32

const config = Yoga.Config.create()
// Exact places, or the differences between two sizes would be rounded away.
config.setPointScaleFactor(0)

/** Lays a component out at its design size, and learns from a wider and a higher one how everything follows. */
export function layOut(items: Item[], natural: NaturalSize, width?: number, height?: number): Layout {
  const layers = new Layers(items, natural, undefined)
  const own = layers.measure(width, height)
  const size: Size = [width ?? Math.ceil(own[0] - 0.01), height ?? Math.ceil(own[1] - 0.01)]
  const at = (w: number, h: number) => {
    const places = new Map<Item, Place>()
    layers.place(w, h, 0, 0, places)
    return places
  }
  const designed = at(size[0], size[1])
  const wider = at(size[0] + STEP, size[1])
  const higher = at(size[0], size[1] + STEP)
  layers.free()
  const placed = new Map<Item, Placed>()
  for (const [item, place] of designed) {
    const wide = wider.get(item)!
    const high = higher.get(item)!
    const follow = place.map((value, i) => {
      const share = ((i % 2 ? high : wide)[i] - value) / STEP
      return Math.round(share * 1000) / 1000
    }) as Place
    placed.set(item, { place: toPoints(place), ...(follow.some(share => share) && { follow }) })
  }
  return { size, placed }
}

/** Whole points. What stretches is rounded by its edges, so that neighbours that touch go on touching. */
function toPoints([x, y, width, height]: Place): Place {
  const [left, top] = [Math.round(x), Math.round(y)]
  return [left, top, roundLength(left, x, width), roundLength(top, y, height)]
}

function roundLength(start: number, exactStart: number, length: number): number {
  const whole = Math.round(length)
  return Math.abs(length - whole) < 0.01 ? whole : Math.round(exactStart + length) - start
}

interface Built {
  item: Item
  /** The node in its parent; differs from `node` where something centres the element. */
  outer: Node
  node: Node
  inside: Built[]
  layers?: Layers
}

/** Elements over each other, each laid out in a cell of its own as large as the whole. */
class Layers {
  private readonly cells: { node: Node; built: Built }[]

  /** Without a stack these are the component's own elements: boxes among them take the whole component. */
  constructor(items: Item[], natural: NaturalSize, stack: Item | undefined) {
    this.cells = items.map(item => {
      const node = Yoga.Node.createWithConfig(config)
      node.setFlexDirection(FlexDirection.Column)
      node.setAlignItems(ALIGN[stack?.props.align as keyof typeof ALIGN] ?? Align.Center)
      node.setJustifyContent(JUSTIFY[stack?.props.justify as keyof typeof JUSTIFY] ?? Justify.Center)
      pad(node, stack?.props.padding)
      const built = build(item, stack, natural)
      node.insertChild(built.outer, 0)
      return { node, built }
    })
  }

  /** The size of the largest within what is available. */
  measure(width?: number, height?: number): Size {
    const size: Size = [0, 0]
    for (const { node } of this.cells) {
      node.setMaxWidth(width)
      node.setMaxHeight(height)
      node.calculateLayout(undefined, undefined)
      size[0] = Math.max(size[0], node.getComputedWidth())
      size[1] = Math.max(size[1], node.getComputedHeight())
      node.setMaxWidth(undefined)
      node.setMaxHeight(undefined)
    }
    return size
  }

  place(width: number, height: number, x: number, y: number, places: Map<Item, Place>): void {
    for (const { node, built } of this.cells) {
      node.calculateLayout(width, height)
      collect(built, x, y, places)
    }
  }

  free(): void {
    for (const { node, built } of this.cells) {
      freeLayers(built)
      node.freeRecursive()
    }
  }
}

function collect(built: Built, x: number, y: number, places: Map<Item, Place>): void {
  const { item, outer, node } = built
  const left = x + outer.getComputedLeft() + (outer === node ? 0 : node.getComputedLeft())
  const top = y + outer.getComputedTop() + (outer === node ? 0 : node.getComputedTop())
  const [width, height] = [node.getComputedWidth(), node.getComputedHeight()]
  places.set(item, [left, top, width, height])
  for (const child of built.inside) collect(child, left, top, places)
  built.layers?.place(width, height, left, top, places)
}

function freeLayers(built: Built): void {
  built.layers?.free()
  for (const child of built.inside) freeLayers(child)
}

/** `parent` is nothing for the component's own elements. */
function build(item: Item, parent: Item | undefined, natural: NaturalSize): Built {
  const node = Yoga.Node.createWithConfig(config)
  const { props } = item
  node.setWidth(props.width)
  node.setHeight(props.height)
  node.setMinHeight(props.minHeight)
  const built: Built = { item, outer: node, node, inside: [] }
  if (item.box === 'stack') {
    const layers = new Layers(item.children, natural, item)
    built.layers = layers
    node.setMeasureFunc((width, widthMode, height, heightMode) => {
      const [w, h] = layers.measure(known(width, widthMode), known(height, heightMode))
      return { width: w, height: h }
    })
  } else if (item.box) {
    line(node, item)
    built.inside = item.children.map(child => build(child, item, natural))
    for (const child of built.inside) node.insertChild(child.outer, node.getChildCount())
  } else if (natural(item)) {
    node.setMeasureFunc((width, mode) => {
      const [w, h] = natural(item, known(width, mode))!
      return { width: w, height: h }
    })
  }
  if (!pin(built)) inLine(node, item, parent, !!natural(item))
  margins(built.outer, props.margin)
  return built
}

const known = (value: number, mode: MeasureMode) => (mode === MeasureMode.Undefined ? undefined : value)

const ALIGN = {
  start: Align.FlexStart,
  center: Align.Center,
  end: Align.FlexEnd,
  stretch: Align.Stretch,
}

const JUSTIFY = {
  start: Justify.FlexStart,
  center: Justify.Center,
  end: Justify.FlexEnd,
  between: Justify.SpaceBetween,
  around: Justify.SpaceAround,
}

/** How a row or column arranges what it holds. */
function line(node: Node, { box, props }: Item): void {
  node.setFlexDirection(box === 'row' ? FlexDirection.Row : FlexDirection.Column)
  if (props.align) node.setAlignItems(ALIGN[props.align as keyof typeof ALIGN])
  if (props.justify) node.setJustifyContent(JUSTIFY[props.justify as keyof typeof JUSTIFY])
  if (props.gap) node.setGap(Gutter.All, props.gap)
  if (props.wrap) node.setFlexWrap(Wrap.Wrap)
  pad(node, props.padding)
}

/** An element that stands in its parent's line. */
function inLine(node: Node, item: Item, parent: Item | undefined, sized: boolean): void {
  const { props, box, type } = item
  const layered = !parent || parent.box === 'stack'
  // What has no size of its own takes what there is; so do the component's own boxes.
  const fills = layered && (box ? !parent : !sized)
  if (props.alignSelf) node.setAlignSelf(ALIGN[props.alignSelf as keyof typeof ALIGN])
  else if (fills) node.setAlignSelf(props.width === undefined ? Align.Stretch : Align.Center)
  else if (!layered && !parent.props.align) node.setAlignSelf(acrossLine(item, parent, sized))
  const grow = props.grow ?? (fills && props.height === undefined ? 1 : 0)
  node.setFlexGrow(grow)
  // In a row that is too long texts and boxes give way, unless they have a width; pictures and components don't.
  const mayGiveWay = box ? props.width === undefined : type === 'text' || type === 'richtext'
  const givesWay = parent?.box === 'row' && mayGiveWay
  node.setFlexShrink(props.shrink ?? (grow || givesWay ? 1 : 0))
}

/** Rows keep everything in the middle. Columns spread boxes and texts; pictures and components stay in the middle. */
function acrossLine({ box, type, props }: Item, parent: Item, sized: boolean): Align {
  if (parent.box === 'row') return sized || box || props.height !== undefined ? Align.Center : Align.Stretch
  const spreads = box || !sized || type === 'text' || type === 'richtext' || type === 'input'
  return spreads ? Align.Stretch : Align.Center
}

/** Takes an element out of the line when it covers its parent, is pinned to its edges or centred in it. */
function pin(built: Built): boolean {
  const { fill, center, width, height } = built.item.props
  let { left, right, top, bottom } = built.item.props
  if (!outOfLine(built.item)) return false
  const middleX = center === true || center === 'x'
  const middleY = center === true || center === 'y'
  if (fill || middleX) [left, right] = [left ?? 0, right ?? 0]
  if (fill || middleY) [top, bottom] = [top ?? 0, bottom ?? 0]
  if (center) built.outer = centred(built.node, middleX, middleY)
  const { outer } = built
  outer.setPositionType(PositionType.Absolute)
  outer.setPosition(Edge.Left, left ?? (right === undefined ? 0 : undefined))
  outer.setPosition(Edge.Right, right)
  outer.setPosition(Edge.Top, top ?? (bottom === undefined ? 0 : undefined))
  outer.setPosition(Edge.Bottom, bottom)
  // Between two edges an element is as large as they leave it, whatever its own size.
  if (center && !middleX && left !== undefined && right !== undefined && width === undefined)
    built.node.setAlignSelf(Align.Stretch)
  if (center && !middleY && top !== undefined && bottom !== undefined && height === undefined) {
    built.node.setFlexBasis(0)
    built.node.setFlexGrow(1)
  }
  return true
}

/** A frame around a node that keeps it in the middle along one or both axes. */
function centred(node: Node, x: boolean, y: boolean): Node {
  const frame = Yoga.Node.createWithConfig(config)
  frame.setFlexDirection(FlexDirection.Column)
  frame.setAlignItems(x ? Align.Center : Align.FlexStart)
  frame.setJustifyContent(y ? Justify.Center : Justify.FlexStart)
  frame.insertChild(node, 0)
  return frame
}

const EDGES = [Edge.Top, Edge.Right, Edge.Bottom, Edge.Left]

/** One number for all sides, or top, right, bottom, left. */
export const sides = (value: number | number[]): number[] =>
  typeof value === 'number' ? [value, value, value, value] : value

function pad(node: Node, padding?: number | number[]): void {
  if (padding) sides(padding).forEach((value, i) => void node.setPadding(EDGES[i], value))
}

function margins(node: Node, margin?: number | number[]): void {
  if (margin) sides(margin).forEach((value, i) => void node.setMargin(EDGES[i], value))
}
