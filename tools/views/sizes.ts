import { type Layout, layOut, type NaturalSize, type Size } from './layout'
import { styleOf, textSize } from './texts'
import { type Item, itemsOf } from './tree'
import type { ComponentSource, Picture } from './vocabulary'

export interface LaidOut extends Layout {
  items: Item[]
}

const layouts = new WeakMap<ComponentSource, LaidOut>()

/** The layout of a component, worked out once however many views it stands in. */
export function layoutOf(source: ComponentSource): LaidOut {
  let layout = layouts.get(source)
  if (!layout) {
    const items = itemsOf(source.tree)
    layout = { items, ...layOut(items, naturalSize, source.options.width, source.options.height) }
    layouts.set(source, layout)
  }
  return layout
}

function componentSize(source: ComponentSource): Size {
  const { width, height } = source.options
  return width !== undefined && height !== undefined ? [width, height] : layoutOf(source).size
}

const pictureSize = (picture?: Picture): Size | undefined => picture && [picture.width, picture.height]

const naturalSize: NaturalSize = (item, width) => {
  const { type, props } = item
  if (typeof type !== 'string') return componentSize(type)
  if (type === 'text' || type === 'richtext') return textSize(item, styleOf(item), width)
  if (type === 'input') return [0, textSize(item, styleOf(item))[1]]
  if (type === 'image' || type === 'loader') return pictureSize(props.src)
  if (type === 'movieclip') return pictureSize(props.frames[0])
  return undefined
}
