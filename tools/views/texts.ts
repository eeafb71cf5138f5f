import { anyNumber, withNumbers } from '../../content/numbers'
import { theme } from '../../content/theme'
import { LEAST_SIZE, layoutText, type TextStyle } from '../../src/engine/text/layout'
import type { LabelEntry } from '../../src/uikit/format'
import type { Size } from './layout'
import type { Item } from './tree'
import type { Label } from './vocabulary'
import { words } from './words'

/** Both texts of a label; nothing for a key that the word table lacks. */
export function bothTexts(label: Label): readonly [string, string] | undefined {
  if (typeof label !== 'string') return label
  const word = words[label]
  return word && [withNumbers(word.ch, anyNumber), withNumbers(word.en, anyNumber)]
}

export const labelEntry = (label: Label): LabelEntry =>
  typeof label === 'string' ? { word: label } : [label[0], label[1]]

/** In a live line a text is as long as what it says. */
const LIVE_FIT = { row: 'grow', column: 'height' } as const

/** White text has a dark stroke unless its source says otherwise; every text shrinks into its box. */
export function styleOf({ type, props, liveIn, centred }: Item): TextStyle {
  const size = props.size ?? theme.text.body
  const color = props.color ?? theme.colours.ink
  const style: TextStyle = { size, color }
  if (props.font) style.font = props.font
  if (props.bold) style.bold = true
  const stroke = props.stroke ?? (isWhite(color) && [strokeOf(size), theme.colours.ink])
  if (stroke) style.stroke = stroke
  const align = 'align' in props ? props.align : centred && 'center'
  if (align) style.align = align
  if (props.valign) style.valign = props.valign
  if (props.lineGap) style.lineGap = props.lineGap
  const fit = props.fit ?? (type === 'input' ? undefined : liveIn ? LIVE_FIT[liveIn] : 'shrink')
  if (fit) style.fit = fit
  if (props.most) style.most = props.most
  return style
}

const isWhite = (color: string): boolean => /^#fff(fff)?$/i.test(color)
const strokeOf = (size: number): number => Math.round((size / theme.text.button) * theme.text.stroke)

/** All texts that a view itself gives an element, in both languages: its own and those of its pages. */
function textsOf({ props }: Item): string[] {
  const looks = Object.values(props.on ?? {}).flatMap(pages => Object.values(pages as Record<string, any>))
  const labels: Label[] = [props.text, props.prompt, ...looks.map(look => look.text)].filter(Boolean)
  return [...labels, props.sample ?? []].flatMap(label => bothTexts(label) ?? label)
}

/** The size of the largest text that an element is known to show. */
export function textSize(item: Item, style: TextStyle, width?: number): Size {
  const size: Size = [0, 0]
  const open: TextStyle = { ...style, fit: style.fit === 'height' ? 'height' : 'grow' }
  for (const text of ['', ...textsOf(item)]) {
    const box = layoutText(text, open, width, 0, item.type === 'richtext')
    size[0] = Math.max(size[0], Math.ceil(box.width))
    size[1] = Math.max(size[1], Math.ceil(box.height))
  }
  return size
}

/** Whether a text stands in a box as its style asks, without being cut off. */
export function fitsBox(
  text: string,
  style: TextStyle,
  width: number,
  height: number,
  rich = false,
): boolean {
  if (style.fit === 'grow') return true
  const box = layoutText(text, style, width, height, rich)
  if (box.isCut || box.size < Math.min(style.size, LEAST_SIZE)) return false
  return box.width <= width + 0.5 && (style.fit === 'height' || box.height <= height + 0.5)
}
