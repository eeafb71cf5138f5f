// Colours as vertices have them: blue, green, red.
export const WHITE = 0xffffff

/** What blushes changes its colour in many frames, which makes nothing anew. */
const known = new Map<string, number>()

/** Of "#rrggbb". */
export function colorOf(text: string): number {
  let color = known.get(text)
  if (color === undefined) {
    const rgb = Number.parseInt(text.slice(1), 16)
    color = ((rgb & 0xff) << 16) | (rgb & 0xff00) | (rgb >> 16)
    known.set(text, color)
  }
  return color
}

export function multiply(one: number, other: number): number {
  if (one === WHITE) return other
  if (other === WHITE) return one
  const blue = (((one >> 16) & 0xff) * ((other >> 16) & 0xff)) / 255
  const green = (((one >> 8) & 0xff) * ((other >> 8) & 0xff)) / 255
  const red = ((one & 0xff) * (other & 0xff)) / 255
  return (blue << 16) | (green << 8) | red
}
