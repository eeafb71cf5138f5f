import type { Face } from './faces'
import { parseMarkup } from './markup'
import { advance, isUnseen, isWide } from './measure'

/** How a text looks and how it takes its box. */
export interface TextStyle {
  size: number
  color: string
  /** The display face for Latin letters and figures, or the plain one. */
  font?: 'plain'
  bold?: boolean
  stroke?: readonly [width: number, color: string]
  align?: 'center' | 'right'
  valign?: 'middle' | 'bottom'
  lineGap?: number
  /**
   * shrink: made smaller until it fits the box, down to 18 points; then it may break into lines. A name that would stand
   * out of it then ends in "…"; figures and sentences are made smaller still, since a part of them would mislead.
   * grow: never broken, the box takes the text's size. height: broken at the box's width, the box takes its
   * height. None: broken at the box's width, the box stays.
   */
  fit?: 'shrink' | 'grow' | 'height'
  /** With `shrink`: no larger than this, however much room there is. */
  limit?: number
  /** With `height`: what would be higher is made smaller, down to 18 points. */
  most?: number
}

export interface TextRun {
  text: string
  /** None: the field's own colour. */
  color?: string
  /** Within the line. */
  x: number
}

export interface TextLine {
  runs: TextRun[]
  /** Left end within the text, as its alignment asks. */
  x: number
  width: number
}

/** A text broken into lines. Its own box: `width` is the widest line, strokes not counted. */
export interface TextLayout {
  lines: TextLine[]
  width: number
  height: number
  /** Size of the letters, which may be smaller than the style's. */
  size: number
  /** It ends in "…", for want of room. */
  isCut?: boolean
}

/** The views' own texts are never smaller. */
export const LEAST_SIZE = 18
/** Figures and sentences that no view could foresee. */
const LEAST_OF_ALL = 10
/** Without as many letters side by side, a text is no word: an amount, a time, a level. */
const WORD = /\p{L}{3}/u
/** A text is rather made a little smaller than broken into lines; below this share of its size it breaks. */
const BREAKS_BELOW = 0.75
/** Rounding must not push a text out of a box that was measured for it. */
const SLACK = 0.01
/** Each halves what a centred line may still be too long by. */
const BALANCE_TRIES = 6

const NOT_FIRST = new Set('!%),.:;?]}~、。〉》」』】〕！％），．：；？］｝～…—·”’')
const NOT_LAST = new Set('([{〈《「『【〔（［｛“‘#$￥')

/** Distance from one line's top to the next, without the gap. */
export const lineHeight = (size: number): number => Math.round(size * 1.2)
/** From a line's top to the baseline; letters, figures and Chinese characters then stand in its middle. */
export const baseline = (size: number): number => lineHeight(size) / 2 + size * 0.36
/** Where speech pauses, and a line may end; best where a sentence does. */
const PAUSES = new Set('，；：,;')
const ENDS = new Set('。！？.!?')
/** A line that is shorter than this share of the one beside it looks lost. */
const LEAST_SHARE = 0.3
/** So do as many Chinese signs, with the full stop, on a line of their own. */
const LOST_SIGNS = 3
/** Up to so many lines are balanced, so that no word stands alone. Longer texts, such as lists of rules, fill their lines. */
const SHORT = 3

interface Glyphs {
  chars: string[]
  /** At size 1. */
  widths: number[]
  colors: (string | undefined)[]
}

type Range = readonly [start: number, end: number]

function glyphsOf(text: string, style: TextStyle, rich: boolean): Glyphs {
  const face: Face = style.font ?? 'display'
  const glyphs: Glyphs = { chars: [], widths: [], colors: [] }
  for (const span of rich ? parseMarkup(text) : [{ text, color: undefined }])
    for (const char of span.text) {
      glyphs.chars.push(char)
      glyphs.widths.push(char === '\n' ? 0 : advance(char, face, !!style.bold))
      glyphs.colors.push(span.color)
    }
  return glyphs
}

function mayBreakBetween(one: string, next: string): boolean {
  if (next === ' ' || isUnseen(next) || one === '\u200d') return false
  if (one === ' ') return true
  return (isWide(one) || isWide(next)) && !NOT_FIRST.has(next) && !NOT_LAST.has(one)
}

/** A letter of its own behind a figure, as in "8 s": apart from it, nobody would read it as a unit. */
const isUnit = (chars: readonly string[], at: number): boolean =>
  chars[at - 1] === ' ' &&
  /\d/.test(chars[at - 2]) &&
  /^[a-z]([^a-z]|$)/i.test(chars[at] + (chars[at + 1] ?? ''))

/** Breaks at line ends and where a line grows wider than the limit (at size 1); tells whether a word had to be cut. */
function breakLines({ chars, widths }: Glyphs, limit: number): { lines: Range[]; cut: boolean } {
  const lines: Range[] = []
  let cut = false
  let start = 0
  let breakAt = 0
  let width = 0
  for (let at = 0; at < chars.length; at++) {
    if (chars[at] === '\n') {
      lines.push([start, at])
      start = breakAt = at + 1
      width = 0
      continue
    }
    if (at > start && mayBreakBetween(chars[at - 1], chars[at]) && !isUnit(chars, at)) breakAt = at
    width += widths[at]
    if (width <= limit || at === start || chars[at] === ' ' || isUnseen(chars[at])) continue
    if (breakAt <= start) {
      breakAt = at
      cut = true
    }
    lines.push([start, breakAt])
    start = at = breakAt
    width = widths[at]
  }
  lines.push([start, chars.length])
  return { lines, cut }
}

function widthOf({ chars, widths }: Glyphs, [start, end]: Range): number {
  let last = end
  while (last > start && chars[last - 1] === ' ') last--
  let width = 0
  for (let at = start; at < last; at++) width += widths[at]
  return width
}

/** The beginning of a text, with "…" at its end. */
function cutOff({ chars, widths, colors }: Glyphs, limit: number, dots: number): Glyphs {
  let end = 0
  for (let width = dots; end < chars.length && width + widths[end] <= limit; end++) width += widths[end]
  while (chars[end - 1] === ' ') end--
  return {
    chars: [...chars.slice(0, end), '…'],
    widths: [...widths.slice(0, end), dots],
    colors: [...colors.slice(0, end), colors[end - 1]],
  }
}

const heightOf = (lines: number, size: number, gap: number): number => lines * (lineHeight(size) + gap) - gap

interface Fitted {
  size: number
  lines: Range[]
  /** In place of the whole text. */
  beginning?: Glyphs
}

/** Size and lines of a text that shrinks into its box. */
function shrink(glyphs: Glyphs, style: TextStyle, width: number, height: number): Fitted {
  const gap = style.lineGap ?? 0
  const largest = Math.min(style.size, style.limit ?? style.size)
  const asWritten = breakLines(glyphs, Number.POSITIVE_INFINITY).lines
  const widest = Math.max(...asWritten.map(line => widthOf(glyphs, line)))
  const fits = (lines: number, size: number): boolean => heightOf(lines, size, gap) <= height + SLACK
  const unbroken = (from: number, least: number) => {
    for (let size = from; size >= least; size--)
      if (widest * size <= width + SLACK && fits(asWritten.length, size)) return { size, lines: asWritten }
    return undefined
  }
  const whole = unbroken(largest, Math.max(LEAST_SIZE, style.size * BREAKS_BELOW))
  if (whole) return whole
  const least = Math.min(style.size, LEAST_SIZE)
  for (let size = largest; size >= least; size--) {
    const { lines, cut } = breakLines(glyphs, (width + SLACK) / size)
    if (!cut && fits(lines.length, size)) return { size, lines }
  }
  const isOneLine = !fits(2, least) || breakLines(glyphs, (width + SLACK) / least).cut
  if (isOneLine && asWritten.length === 1 && WORD.test(glyphs.chars.join(''))) {
    const dots = advance('…', style.font ?? 'display', !!style.bold)
    const beginning = cutOff(glyphs, (width + SLACK) / least, dots)
    return { size: least, lines: [[0, beginning.chars.length]], beginning }
  }
  const small = unbroken(least, LEAST_OF_ALL)
  if (small) return small
  const cutAt = (size: number) => ({ size, lines: breakLines(glyphs, (width + SLACK) / size).lines })
  for (let size = least; size >= LEAST_OF_ALL; size--)
    if (fits(cutAt(size).lines.length, size)) return cutAt(size)
  return cutAt(least)
}

/** Size and lines of a text that keeps its size, unless it grows too high. */
function wrap(glyphs: Glyphs, style: TextStyle, width: number): Fitted {
  const { fit, most = Number.POSITIVE_INFINITY, lineGap = 0 } = style
  const limit = fit === 'grow' ? Number.POSITIVE_INFINITY : width + SLACK
  for (let { size } = style; ; size--) {
    const { lines } = breakLines(glyphs, limit / size)
    if (size <= LEAST_SIZE || heightOf(lines.length, size, lineGap) <= most) return { size, lines }
  }
}

/** Centred lines are about equally long: no single word stays behind on the last one. */
function balance(glyphs: Glyphs, lines: Range[]): Range[] {
  let widest = Math.max(...lines.map(line => widthOf(glyphs, line)))
  let narrow = widest / 2
  let balanced = lines
  for (let tries = 0; tries < BALANCE_TRIES; tries++) {
    const limit = (narrow + widest) / 2
    const tried = breakLines(glyphs, limit)
    if (tried.cut || tried.lines.length > lines.length) narrow = limit
    else {
      widest = limit
      balanced = tried.lines
    }
  }
  return balanced
}

/** Lines of a part of a text, if it needs no more than so many; about equally long, or each as full as it gets. */
function linesOfPart(
  glyphs: Glyphs,
  [start, end]: Range,
  limit: number,
  most: number,
  isEven = true,
): Range[] | undefined {
  const { chars, widths, colors } = glyphs
  const part = {
    chars: chars.slice(start, end),
    widths: widths.slice(start, end),
    colors: colors.slice(start, end),
  }
  const { lines } = breakLines(part, limit)
  if (lines.length > most) return
  return (isEven && lines.length > 1 ? balance(part, lines) : lines).map(([from, to]) => [
    start + from,
    start + to,
  ])
}

/** How well speech rests before a sign: 2 at the end of a sentence, 0 in the midst of one. */
function restBefore(chars: readonly string[], at: number): number {
  const last = chars[at - 1] === ' ' ? chars[at - 2] : chars[at - 1]
  return ENDS.has(last) ? 2 : Number(PAUSES.has(last))
}

/**
 * Moves breaks to where speech rests: all those of a text of two lines, else only those that cut a Chinese word in two, since
 * Chinese has no spaces.
 */
function breakAtPauses(glyphs: Glyphs, lines: readonly Range[], limit: number): Range[] {
  const { chars } = glyphs
  const moved = [...lines]
  for (let i = 1; i < moved.length; i++) {
    const [[start, from], [at]] = [moved[i - 1], moved[i]]
    let rest = restBefore(chars, at)
    const isInWord = isWide(chars[at - 1]) && isWide(chars[at]) && !rest
    if (from !== at || !(isInWord || lines.length === 2)) continue
    let last = i
    while (moved[last + 1]?.[0] === moved[last][1]) last++
    const end = moved[last][1]
    let best: Range[] | undefined
    for (let to = start + 1; to < end; to++) {
      const here = restBefore(chars, to)
      if (here < Math.max(rest, 1) || !mayBreakBetween(chars[to - 1], chars[to])) continue
      const isNearer = !!best && Math.abs(to - at) < Math.abs(best[0][1] - at)
      if (here === rest && !isNearer) continue
      const others = linesOfPart(glyphs, [to, end], limit, last - i + 1)
      if (!others) continue
      const [one, other] = [widthOf(glyphs, [start, to]), widthOf(glyphs, others[0])]
      const isEven = Math.min(one, other) >= Math.max(one, other) * LEAST_SHARE
      if (one > limit || !isEven) continue
      best = [[start, to], ...others]
      rest = here
    }
    if (best) moved.splice(i - 1, last - i + 2, ...best)
  }
  return moved
}

/** As the sign behind the figure in "3次". */
const isCounted = (chars: readonly string[], at: number): boolean =>
  /\d/.test(chars[at - 1]) && isWide(chars[at])

let knowsWords: Intl.Segmenter | undefined

/** Where words begin in a part of a text, a figure with what it counts being one. Some older browsers don't know. */
function wordStarts(chars: readonly string[], [start, end]: Range): Set<number> | undefined {
  if (typeof Intl === 'undefined' || !Intl.Segmenter) return
  knowsWords ??= new Intl.Segmenter('zh', { granularity: 'word' })
  const starts = new Set<number>()
  let at = start
  for (const { segment } of knowsWords.segment(chars.slice(start, end).join(''))) {
    if (!isCounted(chars, at)) starts.add(at)
    at += [...segment].length
  }
  return starts
}

/**
 * A break within a Chinese word moves to its beginning or end. Where the next line is too full for that, all that follows is
 * broken anew, if it needs no more lines.
 */
function keepWords(glyphs: Glyphs, lines: readonly Range[], limit: number, isCentred: boolean): Range[] {
  const { chars } = glyphs
  const kept = [...lines]
  let starts: Set<number> | undefined
  for (let i = 1; i < kept.length; i++) {
    const [[start], [at, end]] = [kept[i - 1], kept[i]]
    const isInWord = isWide(chars[at - 1]) && isWide(chars[at]) && !restBefore(chars, at)
    if (!isInWord && !isCounted(chars, at)) continue
    starts ??= wordStarts(chars, [lines[0][0], lines.at(-1)![1]])
    if (!starts || starts.has(at)) continue
    const mayEnd = (to: number): boolean =>
      to > start &&
      to < end &&
      !!starts?.has(to) &&
      mayBreakBetween(chars[to - 1], chars[to]) &&
      widthOf(glyphs, [start, to]) <= limit
    const places = [at - 1, at + 1, at - 2, at + 2, at - 3].filter(mayEnd)
    const to = places.find(place => widthOf(glyphs, [place, end]) <= limit)
    if (to) {
      kept.splice(i - 1, 2, [start, to], [to, end])
      continue
    }
    if (!places.length) continue
    const rest = linesOfPart(glyphs, [places[0], kept.at(-1)![1]], limit, kept.length - i, isCentred)
    if (rest) kept.splice(i - 1, kept.length, [start, places[0]], ...rest)
  }
  return kept
}

function paragraphsOf(lines: readonly Range[]): Range[][] {
  const paragraphs: Range[][] = []
  let end = -1
  for (const line of lines) {
    if (line[0] === end) paragraphs.at(-1)!.push(line)
    else paragraphs.push([line])
    end = line[1]
  }
  return paragraphs
}

/** A paragraph's last line of a sign or two begins at the pause before them. */
function joinLostSigns(glyphs: Glyphs, lines: readonly Range[], limit: number): Range[] {
  const [before, last] = lines.slice(-2)
  const isLost = last[1] - last[0] <= LOST_SIGNS
  return [...lines.slice(0, -2), ...(isLost ? breakAtPauses(glyphs, [before, last], limit) : [before, last])]
}

/** Breaks a paragraph's lines where they read best. `isShort`: the whole text has few lines. */
function spread(
  glyphs: Glyphs,
  lines: Range[],
  limit: number,
  isCentred: boolean,
  isShort: boolean,
): Range[] {
  if (lines.length === 1) return lines
  const last = lines.at(-1)!
  const widest = Math.max(...lines.map(line => widthOf(glyphs, line)))
  const isLost = !isWide(glyphs.chars[last[0]]) && widthOf(glyphs, last) < widest * LEAST_SHARE
  const isEven = isCentred || (isLost && isShort)
  const even = isEven ? linesOfPart(glyphs, [lines[0][0], last[1]], limit, lines.length)! : lines
  if (isCentred || (isShort && lines.length === 2))
    return keepWords(glyphs, breakAtPauses(glyphs, even, limit), limit, isCentred)
  return joinLostSigns(glyphs, keepWords(glyphs, even, limit, isCentred), limit)
}

function lineOf(glyphs: Glyphs, range: Range, size: number): TextLine {
  const runs: TextRun[] = []
  let x = 0
  for (let at = range[0]; at < range[1]; at++) {
    const color = glyphs.colors[at]
    const last = runs.at(-1)
    if (last && last.color === color) last.text += glyphs.chars[at]
    else runs.push({ text: glyphs.chars[at], color, x })
    x += glyphs.widths[at] * size
  }
  return { runs, x: 0, width: widthOf(glyphs, range) * size }
}

/**
 * Breaks a text into lines, within a box if one is given; 0 leaves a side open. The same text in the same
 * style and box comes out alike in the game, in tests and in the tool that lays out views.
 */
export function layoutText(text: string, style: TextStyle, width = 0, height = 0, rich = false): TextLayout {
  const whole = glyphsOf(text, style, rich)
  const [maxWidth, maxHeight] = [width || Number.POSITIVE_INFINITY, height || Number.POSITIVE_INFINITY]
  const {
    size,
    lines: ranges,
    beginning,
  } = style.fit === 'shrink' ? shrink(whole, style, maxWidth, maxHeight) : wrap(whole, style, maxWidth)
  const glyphs = beginning ?? whole
  const limit = (maxWidth + SLACK) / size
  const lines = paragraphsOf(ranges)
    .flatMap(paragraph => spread(glyphs, paragraph, limit, style.align === 'center', ranges.length <= SHORT))
    .map(range => lineOf(glyphs, range, size))
  const widest = Math.max(...lines.map(line => line.width))
  const share = alignShare(style.align)
  for (const line of lines) line.x = (widest - line.width) * share
  return {
    lines,
    width: widest,
    height: heightOf(lines.length, size, style.lineGap ?? 0),
    size,
    isCut: !!beginning,
  }
}

/** Which share of the free room stands before a text. */
export function alignShare(align: TextStyle['align'] | TextStyle['valign']): number {
  if (align === 'center' || align === 'middle') return 0.5
  return align ? 1 : 0
}
