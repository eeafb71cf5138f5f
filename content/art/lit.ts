import { darker, lighter } from './svg'

/** Shapes that are all lit from above: what figures and things are painted with. */

export const shaded = (id: string, colour: string, top = 0.35, bottom = 0.28): string =>
  `<linearGradient id="${id}" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="${lighter(colour, top)}"/><stop offset=".5" stop-color="${colour}"/><stop offset="1" stop-color="${darker(colour, bottom)}"/></linearGradient>`

/** A shape of its own, lit like all others. */
export const painted = (path: string, colour: string): string => {
  const id = `lit-${colour.slice(1)}`
  return `<defs>${shaded(id, colour, 0.2, 0.22)}</defs><path d="${path}" fill="url(#${id})"/>`
}

export const dot = (x: number, y: number, radius: number, colour: string): string =>
  painted(
    `M${x - radius} ${y}a${radius} ${radius} 0 0 1 ${2 * radius} 0a${radius} ${radius} 0 0 1 ${-2 * radius} 0z`,
    colour,
  )

export const line = (path: string, width: number, colour: string): string =>
  `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`

/** The path of a star around a point. */
export const spiky = (x: number, y: number, points: number, outer: number, inner: number): string => {
  const corners = Array.from({ length: points * 2 }, (_, i) => {
    const angle = (i / points) * Math.PI - Math.PI / 2
    const reach = i % 2 ? inner : outer
    return `${(x + Math.cos(angle) * reach).toFixed(1)} ${(y + Math.sin(angle) * reach).toFixed(1)}`
  })
  return `M${corners.join('L')}z`
}

/** The same with locks that all lean one way. */
export const tousled = (x: number, y: number, locks: number, outer: number, inner: number): string => {
  const at = (turns: number, reach: number) => {
    const angle = (turns / locks) * 2 * Math.PI - Math.PI / 2
    return `${(x + Math.cos(angle) * reach).toFixed(1)} ${(y + Math.sin(angle) * reach).toFixed(1)}`
  }
  const lock = (_: unknown, i: number) =>
    `Q${at(i, outer * 0.9)} ${at(i + 0.5, outer)}Q${at(i + 0.6, inner * 1.1)} ${at(i + 1, inner)}`
  return `M${at(0, inner)}${Array.from({ length: locks }, lock).join('')}z`
}

export const both = (half: string): string => `${half}<g transform="scale(-1 1)">${half}</g>`

export const ball = (id: string, colour: string): string =>
  `<radialGradient id="${id}" cx=".36" cy=".3" r=".75"><stop offset="0" stop-color="${lighter(colour, 0.45)}"/><stop offset=".55" stop-color="${colour}"/><stop offset="1" stop-color="${darker(colour, 0.28)}"/></radialGradient>`

/** A shape as round as a ball. */
export const rounded = (path: string, colour: string): string => {
  const id = `round-${colour.slice(1)}`
  return `<defs>${ball(id, colour)}</defs><path d="${path}" fill="url(#${id})"/>`
}
