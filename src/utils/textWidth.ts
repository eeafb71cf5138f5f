/** Latin letters and half-width kana take one unit; every other sign takes two. */
const unitsOf = (sign: string): number => {
  const code = sign.codePointAt(0)!
  return (code >= 1 && code <= 126) || (code >= 65376 && code <= 65439) ? 1 : 2
}

export const strlen = (text: string): number => [...text].reduce((width, sign) => width + unitsOf(sign), 0)

/** Whole signs from the text's beginning, up to the one with which it becomes so wide. */
export function cutToWidth(text: string, limit: number): string {
  let cut = ''
  for (const sign of text) {
    if (strlen(cut) >= limit) break
    cut += sign
  }
  return cut
}

/** As a field that is cut to this width takes it: the last sign may stand half outside. */
export const fitsWidth = (text: string, limit: number): boolean => cutToWidth(text, limit) === text
