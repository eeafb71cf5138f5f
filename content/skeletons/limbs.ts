import { ball, shaded } from '../art/lit'
import { lighter } from '../art/svg'

/** The figures' own limbs, each around its joint. */

/** From the hips up. What is `worn` ends where the body does. */
export const torso = (colour: string, outline: string, worn: string): string =>
  `<defs>${shaded('torso', colour)}<clipPath id="in"><path d="${outline}"/></clipPath><radialGradient id="lit" cx=".3" cy=".25" r=".6"><stop offset="0" stop-color="#fff" stop-opacity=".35"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient></defs><path d="${outline}" fill="url(#torso)"/><g clip-path="url(#in)">${worn}</g><path d="${outline}" fill="url(#lit)"/>`

export const hand = (colour: string): string =>
  `<defs>${ball('hand', colour)}</defs><circle r="7" fill="url(#hand)"/>`

/** The toe points to the right. The shaft can be higher. */
export const boot = (colour: string, shaft = 0): string =>
  `<defs>${shaded('boot', colour)}</defs><path d="M-6 ${-5.5 - shaft}C-6 ${-9 - shaft} 3 ${-9 - shaft} 3.5 ${-6 - shaft}V-6C9.5-5.5 11-2.5 10.5 0 10.3 1.6 9 2 7.5 2H-5C-7 2-7.8.8-7.6-1z" fill="url(#boot)"/>`

/** Hangs from the neck, behind everything. */
export const cape = (colour: string): string =>
  `<defs>${shaded('cape', colour, 0.1, 0.45)}</defs><path d="M-13-2C-20 10-27 24-29 33-18 37-10 31-3 35 6 38 14 31 24 34 25 22 19 8 13-2z" fill="url(#cape)"/>`

export const shadow = (width: number): string =>
  `<ellipse rx="${width / 2}" ry="${width / 7}" fill="#0d1533" fill-opacity=".3"/>`

/** Light around a figure that gathers its strength. */
export const glow = (colour: string): string =>
  `<defs><radialGradient id="glow"><stop offset="0" stop-color="#fff" stop-opacity=".95"/><stop offset=".4" stop-color="${lighter(colour, 0.45)}" stop-opacity=".75"/><stop offset="1" stop-color="${lighter(colour, 0.2)}" stop-opacity="0"/></radialGradient></defs><circle r="62" fill="url(#glow)"/>`

/** An arrow that flies to the right; the hand holds its end. */
export const arrow = (): string =>
  `<path d="M0-1.6H44V1.6H0z" fill="#c98a4f"/><path d="M42-6 56 0 42 6z" fill="#dcd6ea"/><path d="M-6-6H4L9 0 4 6H-6L-1 0z" fill="#7a5be0"/>`

/** Smoke in which something appears or vanishes. */
export const puff = (): string =>
  `<defs><radialGradient id="puff" cx=".4" cy=".35"><stop offset="0" stop-color="#fff"/><stop offset=".7" stop-color="#eef2fb"/><stop offset="1" stop-color="#c3cfe6"/></radialGradient></defs>${[
    [-17, 4, 13],
    [16, 6, 14],
    [-8, -13, 14],
    [13, -11, 12],
    [0, 10, 13],
    [0, -1, 15],
  ]
    .map(([x, y, r]) => `<circle cx="${x}" cy="${y}" r="${r}" fill="url(#puff)"/>`)
    .join('')}`
