import type { Children, Element } from './vocabulary'

export type BoxKind = 'row' | 'column' | 'stack'

/** An element with fragments and gaps dissolved: a box that lays out its children, or something drawn. */
export interface Item {
  type: Exclude<Element['type'], 'fragment'>
  props: Record<string, any>
  at?: string
  box?: BoxKind
  children: Item[]
  /** Stands in a live line: that closes up around what is visible. */
  liveIn?: 'row' | 'column'
  /** What is around it keeps its children at the left. */
  atStart?: boolean
  /** Its box stands in the middle of what is around it, and so does what it says. */
  centred?: boolean
  /** Stands in a box that taps go through. */
  letsTapsThrough?: boolean
}

export function itemsOf(children: Children): Item[] {
  if (!children) return []
  if (Array.isArray(children)) return children.flatMap(itemsOf)
  const element = children as Element
  if (element.type === 'fragment') return itemsOf(element.props.children)
  const { type, props, at } = element
  const box = boxKind(type, props)
  const item: Item = { type, props, at, box, children: box ? itemsOf(props.children) : [] }
  if (props.live && (box === 'row' || box === 'column'))
    for (const child of item.children) if (!outOfLine(child)) child.liveIn = box
  for (const child of item.children) {
    child.centred = isCentred(child, item)
    child.atStart = box === 'column' && props.align === 'start'
  }
  if (props.touchable === false) letTapsThrough(item.children)
  return [item]
}

function letTapsThrough(items: readonly Item[]): void {
  for (const item of items) {
    item.letsTapsThrough = true
    letTapsThrough(item.children)
  }
}

/** Only without a width: then its box is as wide as in the longer language, and the other one would stand aside. */
function isCentred(item: Item, { box, props: around }: Item): boolean {
  const { width, center, alignSelf } = item.props
  if (width !== undefined) return false
  if (outOfLine(item)) return center === true || center === 'x'
  return box !== 'row' && (alignSelf ?? around.align ?? (box === 'stack' ? 'center' : undefined)) === 'center'
}

/** Whether an element takes no room in its parent's line. */
export const outOfLine = ({ props }: Item): boolean =>
  !!props.fill ||
  !!props.center ||
  [props.left, props.right, props.top, props.bottom].some(edge => edge !== undefined)

function boxKind(type: Element['type'], props: Record<string, any>): BoxKind | undefined {
  if (type === 'row' || type === 'column' || type === 'stack') return type
  if (type === 'group') return props.row ? 'row' : 'column'
  return undefined
}

/** How messages call an element: `<text btn_ok>`. */
export function nameOf({ type, props }: Item): string {
  const kind = typeof type === 'string' ? type : type.type
  return `<${kind}${props.name ? ` ${props.name}` : ''}>`
}
