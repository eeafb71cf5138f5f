/** A stretch of text in one colour; none: the field's own. */
export interface Span {
  text: string
  color?: string
}

const TAG = /\[color=(#(?:[0-9a-f]{2}){3,4})\]|\[\/color\]|<br\/?>/gi

/**
 * Reads the marks of a rich field: `[color=#RRGGBB]...[/color]`, or `#RRGGBBAA`, and `<br>`. Everything else is plain text.
 * What other players wrote goes through `escapeMarkup` first.
 */
export function parseMarkup(text: string): Span[] {
  const spans: Span[] = []
  const colors: string[] = []
  let from = 0
  const take = (to: number): void => {
    if (to > from) spans.push({ text: text.slice(from, to), color: colors.at(-1) })
  }
  for (const tag of text.matchAll(TAG)) {
    take(tag.index)
    from = tag.index + tag[0].length
    if (tag[1]) colors.push(tag[1])
    else if (tag[0].startsWith('<')) spans.push({ text: '\n' })
    else colors.pop()
  }
  take(text.length)
  return spans
}
