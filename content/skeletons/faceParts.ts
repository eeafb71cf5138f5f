import { both, line } from '../art/lit'

// What painted faces are made of.

export const DARK = '#3d2433'
/** Of hair, beards and manes. */
export const JET = '#2d2433'
export const GOLD = '#ffc445'

/** Two eyes, not mirrored: the light shines on the same side of both. */
const pair = (apart: number, eye: (x: number) => string): string => eye(-apart) + eye(apart)

export const eyes = (apart: number, y: number, size: number): string =>
  pair(
    apart,
    x =>
      `<ellipse cx="${x}" cy="${y}" rx="${size}" ry="${size * 1.3}" fill="${DARK}"/><circle cx="${x - size * 0.25}" cy="${y - size * 0.5}" r="${size * 0.4}" fill="#fff"/>`,
  )

/** Drawn down, as of someone determined. */
export const brows = (apart: number, y: number): string =>
  both(line(`M${apart - 3.5} ${y}L${apart + 4.5} ${y - 2.8}`, 2.8, DARK))

export const wideEyes = (apart: number, y: number, size: number): string =>
  pair(apart, x => `<circle cx="${x}" cy="${y}" r="${size}" fill="#fff"/>`) +
  eyes(apart - 1, y + 0.5, size * 0.55)

/** Of people, whose eyes have a colour. */
export const eye = (x: number, y: number, size: number, iris: string): string =>
  `<ellipse cx="${x}" cy="${y}" rx="${size}" ry="${size * 1.15}" fill="#fff"/>` +
  `<circle cx="${x}" cy="${y + 0.5}" r="${size * 0.8}" fill="${iris}"/><circle cx="${x}" cy="${y + 0.5}" r="${size * 0.48}" fill="${DARK}"/><circle cx="${x - size * 0.3}" cy="${y - size * 0.35}" r="${size * 0.32}" fill="#fff"/>`

export const gaze = (apart: number, y: number, size: number, iris: string): string =>
  pair(apart, x => eye(x, y, size, iris))

export const cheeks = (apart: number, y: number, size: number): string =>
  both(`<ellipse cx="${apart}" cy="${y}" rx="${size}" ry="${size * 0.7}" fill="#ff7f9c" fill-opacity=".7"/>`)

export const smile = (y: number, width: number): string =>
  line(`M${-width} ${y}Q0 ${y + width} ${width} ${y}`, 2.2, DARK)
