import type { Picture } from '#views'

/** The few strokes that all our own pictures are drawn with. One light falls from above. */

export type Grid = Picture['grid']

export function picture(key: string, width: number, height: number, body: string, grid?: Grid): Picture {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${body}</svg>`
  return { key, width, height, svg, grid }
}

export interface Box {
  x: number
  y: number
  width: number
  height: number
  radius: number
}

export function inset(box: Box, by: number): Box {
  return {
    x: box.x + by,
    y: box.y + by,
    width: box.width - 2 * by,
    height: box.height - 2 * by,
    radius: Math.max(0, box.radius - by),
  }
}

export const rect = ({ x, y, width, height, radius }: Box, fill: string, opacity = 1) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}" fill-opacity="${opacity}"/>`

/** Colours from top to bottom, under an id that `url(#id)` names. */
export function gradient(id: string, ...colours: readonly string[]): string {
  const stops = colours.map(
    (colour, i) => `<stop offset="${i / (colours.length - 1)}" stop-color="${colour}"/>`,
  )
  return `<linearGradient id="${id}" x1="0" y1="0" x2="0" y2="1">${stops.join('')}</linearGradient>`
}

/** Drawings name their gradients alike; in one picture each needs names of its own. */
export const apart = (svg: string, prefix: string): string =>
  svg.replace(/\bid="|url\(#|href="#/g, `$&${prefix.replace(/[^\w-]/g, '_')}-`)

/** A picture inside a larger one. */
export const inside = ({ key, svg }: Picture, x: number, y: number, scale = 1): string =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${apart(svg, `${key}-${x}-${y}`)}</g>`

/** White that thins out downwards: the gloss on what looks raised. */
export const sheen = (id: string, from: number, to: number) =>
  `<linearGradient id="${id}" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#fff" stop-opacity="${from}"/><stop offset="1" stop-color="#fff" stop-opacity="${to}"/></linearGradient>`

/** The outline of beams of light around a point; they are as wide as the gaps between them. */
export function beamPath(x: number, y: number, reach: number, count: number): string {
  const at = (step: number): string => {
    const angle = (step * 2 * Math.PI) / count
    return `${(x + Math.cos(angle) * reach).toFixed(1)} ${(y + Math.sin(angle) * reach).toFixed(1)}`
  }
  return Array.from({ length: count }, (_, i) => `M${x} ${y}L${at(i - 0.25)}L${at(i + 0.25)}z`).join('')
}

/** Beams inside a larger picture, which have faded when they end. */
export const beamsOfLight = (x: number, y: number, reach: number, opacity = 0.2): string =>
  `<defs><radialGradient id="beams" gradientUnits="userSpaceOnUse" cx="${x}" cy="${y}" r="${reach}"><stop stop-color="#fff" stop-opacity="${opacity}"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient></defs><path d="${beamPath(x, y, reach, 12)}" fill="url(#beams)"/>`

/** A colour on the way to another one: 0 the first, 1 the second. */
export function mix(from: string, to: string, share: number): string {
  const channel = (at: number) => {
    const [a, b] = [from, to].map(colour => Number.parseInt(colour.slice(at, at + 2), 16)) as [number, number]
    return Math.round(a + (b - a) * share)
      .toString(16)
      .padStart(2, '0')
  }
  return `#${channel(1)}${channel(3)}${channel(5)}`
}

export const lighter = (colour: string, share: number) => mix(colour, '#ffffff', share)
export const darker = (colour: string, share: number) => mix(colour, '#000000', share)
