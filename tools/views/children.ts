import type { ChildEntry, LookEntry } from '../../src/uikit/format'
import type { Compiler } from './compile'
import { type Placed, sides } from './layout'
import { labelEntry, styleOf } from './texts'
import type { Item } from './tree'
import type { ComponentSource, Elements, PageLook } from './vocabulary'

type Drawn = Exclude<keyof Elements, 'row' | 'column' | 'stack' | 'group'>
type Maker = (props: Record<string, any>, item: Item, compiler: Compiler) => Record<string, unknown>

/** What the package says of each kind of element beyond what all have in common. */
const makers: Record<Drawn, Maker> = {
  text: ({ text }, item) => ({ style: styleOf(item), text: text && labelEntry(text) }),
  richtext: ({ text }, item) => ({ style: styleOf(item), text: text && labelEntry(text) }),
  input: ({ prompt, several }, item) => ({
    style: styleOf(item),
    prompt: prompt && labelEntry(prompt),
    lines: several && 'several',
  }),
  image: ({ src, color, tile }, _, { pictures }) => ({
    src: pictures.address(src),
    color,
    tile: tile || undefined,
  }),
  loader: ({ src, mode = 'fit' }, _, { pictures }) => ({ src: src && pictures.address(src), fill: mode }),
  graph: ({ shape = 'rect', color, opacity, radius, line }) => ({
    ...((color || line) && { shape, color, opacity, radius, line }),
  }),
  movieclip: ({ frames, ms, still }, _, { pictures }) => ({
    frames: frames.map((frame: any) => pictures.address(frame)),
    ms,
    still: still || undefined,
  }),
  list: ({ of, layout = 'column', gap = 0, padding, ...props }, item, compiler) => ({
    of: of && compiler.addressOf(of, item),
    layout,
    gap: typeof gap === 'number' ? [gap, gap] : gap,
    align: props.align,
    stretch: props.stretch || undefined,
    scroll:
      props.scroll === false ? undefined : (props.scroll ?? (layout === 'row' ? 'horizontal' : 'vertical')),
    selection: props.selection,
    padding: padding ? sides(padding) : undefined,
    passThrough: props.passThrough || undefined,
  }),
}

function instance({ title, icon, pages, tab }: Record<string, any>, item: Item, compiler: Compiler) {
  const source = item.type as ComponentSource
  return {
    of: compiler.addressOf(source, item),
    title: title && labelEntry(title),
    icon: icon && compiler.pictures.address(icon),
    pages:
      pages &&
      Object.fromEntries(
        Object.entries<string>(pages).map(([name, page]) => [
          name,
          compiler.pageOf(compiler.controllersOf(source), name, page, item),
        ]),
      ),
    tab: tab && { controller: tab[0], page: compiler.pageOf(compiler.controllers, tab[0], tab[1], item) },
  }
}

export function childEntry(item: Item, { place, follow }: Placed, compiler: Compiler): ChildEntry {
  const { type, props } = item
  const common = {
    name: props.name,
    place,
    follow,
    alpha: props.alpha,
    rotation: props.rotation,
    scale: props.scale,
    visible: props.hidden ? false : undefined,
    touchable:
      props.touchable ?? (item.letsTapsThrough || props.src?.soft || props.src?.isMark ? false : undefined),
    grayed: props.grayed || undefined,
    data: props.data,
    forMoney: props.forMoney || undefined,
    show: props.show && shownOn(item, compiler),
    looks: props.on && looksOf(item, place, compiler),
  }
  if (item.box) return clean({ kind: 'group', ...common, members: [] })
  if (typeof type !== 'string')
    return clean({ kind: 'component', ...common, ...instance(props, item, compiler) })
  return clean({ kind: type, ...common, ...makers[type as Drawn](props, item, compiler) })
}

function shownOn(item: Item, compiler: Compiler): Record<string, number[]> {
  return Object.fromEntries(
    Object.entries<string | string[]>(item.props.show).map(([name, pages]) => [
      name,
      [pages].flat().flatMap(page => compiler.pagesOf(compiler.controllers, name, page, item)),
    ]),
  )
}

function looksOf(item: Item, [x, y, width, height]: number[], compiler: Compiler) {
  return Object.entries<Record<string, PageLook>>(item.props.on).flatMap(([controller, pages]) =>
    Object.entries(pages).flatMap(([name, { move, extend, text, src, ...rest }]) => {
      const look = clean<LookEntry>({
        ...rest,
        ...(move && { x: x + move[0], y: y + move[1] }),
        ...(extend && { width: width + extend[0], height: height + extend[1] }),
        text: text && labelEntry(text),
        src: src && compiler.pictures.address(src),
      })
      return compiler
        .pagesOf(compiler.controllers, controller, name, item)
        .map(page => ({ controller, page, look }))
    }),
  )
}

/** Without members that say nothing. */
function clean<T>(entry: Record<string, unknown>): T {
  return Object.fromEntries(Object.entries(entry).filter(([, value]) => value !== undefined)) as T
}
