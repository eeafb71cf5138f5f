import { moved } from '../art/strokes'
import { both, dot, line, painted, rounded } from './limbs'

/** Burning eyes under dark brows tell nearly all enemies from heroes. */

export const DARK = '#3d2433'
export const EMBER = '#ffdb3a'

/** Two eyes, each so far from the middle. */
export function glare(apart: number, y: number, size: number): string {
  const at = (across: number, down: number) => `${apart + across * size} ${y + down * size}`
  const eye = `<path d="M${at(-0.95, -0.3)}L${at(0.6, -0.8)}A${size} ${size} 0 1 1 ${at(-0.95, -0.3)}z" fill="${EMBER}" stroke="${DARK}" stroke-width="1.6"/>`
  const brow = line(`M${at(-1, -0.45)}L${at(1, -1.15)}`, size * 0.5, DARK)
  return both(eye + dot(apart - size * 0.15, y + size * 0.15, size * 0.42, DARK) + brow)
}

/** A small mouth, turned down. */
export const frown = (y: number): string => line(`M-4 ${y + 3}Q0 ${y - 1} 4 ${y + 3}`, 2.2, DARK)

/** Wide open, with two fangs. */
const maw = (width: number, y: number, depth: number): string =>
  painted(`M${-width} ${y}Q0 ${y + depth} ${width} ${y}Q0 ${y + 4 * depth} ${-width} ${y}z`, DARK) +
  both(painted(`M${width * 0.25} ${y + depth * 0.4}h${width * 0.4}l${width * -0.2} ${depth}z`, '#fff8e8'))

/** Hangs over 0, 0, as a ghost and its captain do. */
export const spectre = (): string =>
  rounded('M0-58C17-58 25-46 25-30L28 2 18-7 10 4 0-6-10 4-18-7-28 2-25-30C-25-46-17-58 0-58z', '#8fd0f5') +
  glare(9.5, -33, 8) +
  painted('M0-23C7-23 9-17 8-12 6-6-6-6-8-12-9-17-7-23 0-23z', DARK)

/** Each stands on 0, 0 or hangs over it. */
export const bodies = {
  imp: () =>
    rounded('M0-44C16-44 25-34 25-21 25-7 14 1 0 1S-25-7-25-21C-25-34-16-44 0-44z', '#22b39a') +
    glare(9.5, -23, 7.5) +
    maw(12, -13, 5),
  ghost: () => both(painted('M16-30C26-32 32-38 36-44 40-34 34-20 18-16z', '#7fc4ee')) + spectre(),
  bat: () =>
    both(painted('M2-10L8-30 18-12z', '#5a2fa8')) +
    rounded('M0-17C12-17 19-9 19 1 19 12 10 19 0 19S-19 12-19 1C-19-9-12-17 0-17z', '#7a48cc') +
    glare(7.5, -1, 6.5) +
    maw(8, 7, 4),
  pumpkin: () =>
    painted('M0-46C15-46 23-36 23-23S15 1 0 1-23-10-23-23-15-46 0-46z', '#f08a24') +
    glare(9.5, -26, 8) +
    `<path d="M-17-15L-9-11-4-15 0-11 4-15 9-11 17-15C15-4 8-2 5-3L2-7-2-3C-8-1-15-4-17-15z" fill="${EMBER}" stroke="${DARK}" stroke-width="2.4" stroke-linejoin="round"/>`,
  snail: () =>
    moved(both(line('M5-40L9-56', 4, '#e8a860')), 21, 0) +
    painted('M-36 0C-34-9-24-10-10-10H8C6-24 6-46 22-46 38-46 40-28 37-12 36-3 32 0 24 0z', '#f0b468') +
    rounded('M-10-54C8-54 14-40 12-26 10-12 0-6-12-6S-36-14-36-29C-36-44-26-54-10-54z', '#a04a5c') +
    line('M-4-14C-22-12-28-24-25-33-21-44-6-44-3-33-2-24-12-21-15-28', 4.5, '#6e2c44') +
    moved(glare(8, -31, 7) + frown(-19), 23, 0),
  beetle: () =>
    both(line('M20-8L32-10 34 0M16-14L30-22 36-18', 4, DARK)) +
    rounded('M0-46C20-46 29-32 29-16 29-4 18 1 0 1S-29-4-29-16C-29-32-20-46 0-46z', '#3fa650') +
    line('M0-45V-20', 2.6, '#1f5a34') +
    painted('M-6-20C-4-36 2-46 13-54 9-42 8-32 8-20z', DARK) +
    painted('M0-27C13-27 20-19 20-10 20-2 12 2 0 2S-20-2-20-10C-20-19-13-27 0-27z', '#4a3560') +
    glare(8.5, -12, 6.5),
  invader: () =>
    painted(
      'M-21-42h6v6h30v-6h6v12h6v30h-6v-12h-6v6h-6v-6h-6v6h-6v-6h-6v6h-6v-6h-6v12h-6v-30h6z',
      '#e0439a',
    ) +
    both(
      `${painted('M3-27h6v-6h9v12H3z', EMBER)}<path d="M6-27h6v6H6zM1-33h7v-6h11v5h-7v6H1z" fill="${DARK}"/>`,
    ),
}
