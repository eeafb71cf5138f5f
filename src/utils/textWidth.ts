/** Latin letters and half-width kana take one unit; every other sign takes two. */
const unitsOf = (code: number): number =>
  (code >= 1 && code <= 126) || (code >= 65376 && code <= 65439) ? 1 : 2

export function strlen(text: string): number {
  let width = 0
  for (let at = 0; at < text.length; at++) width += unitsOf(text.charCodeAt(at))
  return width
}

/** The index of the sign at which the text becomes so wide; -1 if it never does. */
export function lenPos(text: string, limit: number): number {
  let width = 0
  for (let at = 0; at < text.length; at++) {
    width += unitsOf(text.charCodeAt(at))
    if (width >= limit) return at
  }
  return -1
}
