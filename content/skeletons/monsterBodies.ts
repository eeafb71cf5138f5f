import { both, dot, line, painted, rounded, spiky } from '../art/lit'
import { moved } from '../art/strokes'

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
const frown = (y: number): string => line(`M-4 ${y + 3}Q0 ${y - 1} 4 ${y + 3}`, 2.2, DARK)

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
  /** Sulks in the shadow of its cap. */
  mushroom: () =>
    both(line('M10-14C17-15 20-12 21-7.5', 5.5, '#e3b79c') + dot(21, -6.5, 4.5, '#f3d3b8')) +
    rounded('M-11-27C-10-17-16-11-15-3.5-11 1.5 11 1.5 15-3.5 16-11 10-17 11-27z', '#f7dcc0') +
    frown(-11) +
    painted('M-24-29C-18-13 18-13 24-29z', '#4a2038') +
    glare(7, -24, 5.5) +
    rounded(
      'M-28-26C-30-39-17-42-11-50-6.5-56 1.5-60 12-57 7.5-53 10-48 16-43 26-38 30-34 28-26 15-34-15-34-28-26z',
      '#e2344a',
    ) +
    dot(-15, -36, 4, '#fff2dc') +
    dot(1, -45, 5, '#fff2dc') +
    dot(17, -35, 4, '#fff2dc'),
  /** Stoops over its spear. */
  goblin: () =>
    painted('M-18-26C-25-12-21-2-14 1H14C19-4 20-16 14-28z', '#6a4a3a') +
    painted('M-19-9L18-9 17-4H-18z', '#ffc445') +
    moved(both(painted('M12-41C20-50 29-53 39-51 37-38 28-28 16-27z', '#c01c48')), 3, 0) +
    rounded('M3-55C18-55 25-46 24-36 23-26 13-19 3-19S-17-26-18-36C-19-46-12-55 3-55z', '#e2405c') +
    painted('M-8-52C-10-60-4-68 4-72 2-66 8-66 14-68 10-62 14-58 13-52 6-56-2-56-8-52z', '#3d2433') +
    moved(glare(8, -39, 7), 3, 0) +
    line('M-9-26Q-1-20 10-22', 2.4, DARK) +
    painted('M-6-25L-4-31 0-24z', '#fff8e8') +
    painted('M2-35C12-38 25-33 33-26 22-25 10-25 3-28z', '#f2708a') +
    line('M-27-1L27-20', 4.5, '#8a5a35') +
    painted('M23-27L43-26 28-12z', '#dfe3f2') +
    dot(-16, -5, 6, '#e2405c') +
    dot(16, -16, 6, '#e2405c'),
  /** Runs with its horns and tail behind it. */
  imp: () =>
    line('M-5-7C-15 0-26-5-27-15', 4, '#5b2a9c') +
    painted('M-30-29L-21-14-28-15-36-12z', '#5b2a9c') +
    painted('M-3.5-39C-10-46-15-45-20-48-26-50-29-54-29-60-36-46-27-32-10-31z', '#5b2a9c') +
    line('M-5-17L-16-13', 4, '#1a8f80') +
    painted('M-8-20C-11-10-9-2.5-6 1H7C11-4 13-12 12-22z', '#1a8f80') +
    line('M10-15L21-12', 4, '#22b39a') +
    rounded('M6-44C19-44 25-37 24-28 23-19 14-14 6-14S-11-19-12-28C-13-37-7-44 6-44z', '#22b39a') +
    painted('M12-42C7-51 0-51-6-54-12-56-14-60-14-66-22-53-15-39 0-37z', '#7a48cc') +
    moved(glare(7, -31, 6) + maw(9, -24, 4), 7, 0),
  /** No chain holds it. */
  ghost: () =>
    both(
      painted('M16-30C26-32 31-40 33-50 41-40 37-20 18-16z', '#7fc4ee') +
        line('M29-33L38-29', 4.5, '#5a6484') +
        line('M36-26a3 4 0 1 0 .1 0M37-18a3 4 0 1 0 .1 0', 2.2, '#5a6484'),
    ) + spectre(),
  bat: () =>
    both(painted('M2-10L8-30 18-12z', '#5a2fa8') + line('M5 26V33M5 30L9 32M5 30L1 32', 2.4, DARK)) +
    painted('M0 6C13 6 15 18 10 28L5 24 0 31-5 24-10 28C-15 18-13 6 0 6z', '#5a2fa8') +
    rounded('M0-17C12-17 19-9 19 1 19 12 10 19 0 19S-19 12-19 1C-19-9-12-17 0-17z', '#7a48cc') +
    glare(7.5, -1, 6.5) +
    maw(8, 7, 4),
  /** A scarecrow that hops on its pole. */
  pumpkin: () =>
    line('M0-14V-1', 6, '#8a5a35') +
    both(painted('M20-33L34-40 32-34 39-32 33-28 36-21 20-25z', '#ffd23e')) +
    painted('M-25-35H25L23-22 13-22 17-6 9-10 4-4-3-10-9-4-17-8-13-22-23-22z', '#4d5a9c') +
    painted('M0-66C16-66 25-57 25-45S16-25 0-25-25-33-25-45-16-66 0-66z', '#f08a24') +
    painted('M-9-63C-6-67-10-73-18-76L-5-82C3-75 6-70 9-63z', '#4f8a3a') +
    glare(10, -49, 8) +
    `<path d="M-17-39L-9-35-4-39 0-35 4-39 9-35 17-39C15-29 8-27 5-28L2-32-2-28C-8-27-15-29-17-39z" fill="${EMBER}" stroke="${DARK}" stroke-width="2.4" stroke-linejoin="round"/>`,
  skull: () =>
    painted('M-22 0C-18-18-30-44 0-58 30-44 18-18 22 0L14-5 7 1 0-5-7 1-14-5z', '#4d3a7a') +
    both(line('M6-15C18-12 25-18 26-29M26-29L21-35M26-29L28-37M26-29L33-33', 3.8, '#e9e0f5')) +
    painted('M-11-22H11L8-4H-8z', '#2d2048') +
    line('M0-20V-5M-9-16H9M-7-10H7', 3.2, '#e9e0f5') +
    rounded(
      'M0-52C14-52 20-44 20-36 20-30 16-28 14-26L12-18H-12L-14-26C-16-28-20-30-20-36-20-44-14-52 0-52z',
      '#f6f0ff',
    ) +
    both(painted('M3-36C6-42 15-41 16-35 15-28 5-28 3-36z', DARK) + dot(9.3, -35, 3.4, EMBER)) +
    painted('M0-31L3-26H-3z', DARK) +
    line('M-5-22V-19M0-22V-19M5-22V-19', 1.8, DARK),
  /** All shoulders and fists. */
  ogre: () =>
    both(
      line('M27-42C42-38 44-24 38-12', 14, '#6a2f94') +
        line('M33-22L47-20', 5, '#5a6484') +
        dot(37, -9, 10.5, '#8a44b8'),
    ) +
    rounded('M0-58C26-60 40-48 34-34 30-20 22-8 18-3H-18C-22-8-30-20-34-34-40-48-26-60 0-58z', '#8a44b8') +
    painted('M-23-13H23L18-3 7-3 0 2-7-3-18-3z', '#8a5a35') +
    dot(0, -9, 4.5, '#ffc445') +
    both(painted('M12-50C24-50 36-58 32-76 48-64 44-42 18-38z', '#f4c46a')) +
    rounded('M0-62C13-62 18-54 18-45 19-30 12-22 0-22S-19-30-18-45C-18-54-13-62 0-62z', '#a45ad0') +
    glare(8, -44, 6.5) +
    painted('M-13-34C-6-37 6-37 13-34 12-26 7-24 0-24S-12-26-13-34z', '#5a2478') +
    both(painted('M5-28L11-30 10-37z', '#fff8e8')),
  /** Nothing gets through its shell. */
  snail: () =>
    painted(spiky(-13, -31, 9, 33, 22), '#b8c2d8') +
    painted('M-36 0C-34-9-24-10-10-10H10C8-22 12-33 24-33 37-33 41-22 39-11 37-3 32 0 24 0z', '#f0b468') +
    line('M22-28L18-44M30-28L36-44', 5, '#e8a860') +
    rounded('M-12-55C6-55 12-41 11-28 9-13-1-7-13-7S-37-15-37-30C-37-45-28-55-12-55z', '#a04a5c') +
    line('M-4-15C-22-13-28-25-25-34-21-45-6-45-3-34-2-25-12-22-15-29', 4.5, '#6e2c44') +
    moved(glare(9, -46, 7.5), 27, 0) +
    moved(frown(-18), 27, 0),
  /** Wears steel over its wings. */
  beetle: () =>
    moved(
      line('M-20-8L-30 1M-6-6L-10 2M8-6L11 2M22-8L31 1', 4.5, DARK) +
        painted('M14-26C24-29 32-38 32-52L38-61 41-52 49-56C50-40 44-26 32-18z', DARK) +
        rounded('M-3-48C15-48 24-34 22-18 21-8 14-4 4-4H-26C-36-6-36-22-30-32-24-42-14-48-3-48z', '#3fa650') +
        painted('M-14-47C-8-49 0-49 5-47-2-34-4-18-2-4H-14C-18-18-18-34-14-47z', '#b8c2d8') +
        dot(-7, -38, 2, '#6a7590') +
        dot(-9, -11, 2, '#6a7590') +
        rounded('M20-31C32-31 37-24 36-16 35-7 28-2 19-2S4-8 4-17 10-31 20-31z', '#5a4278') +
        moved(glare(7.5, -17, 6), 20, 0),
      -6,
      0,
    ),
  /** Dressed for the cold. */
  octopus: () =>
    both(
      line('M13-15C17-3 27 1 34-4 39-10 33-17 28-12', 8, '#2c4fc0') +
        line('M5-12C4-2 8 4 14 3 20 1 18-6 13-4', 8, '#4f7cf0'),
    ) +
    rounded(
      'M0-60C18-60 28-48 28-34 28-23 22-14 15-10 6-5-6-5-15-10-22-14-28-23-28-34-28-48-18-60 0-60z',
      '#4f7cf0',
    ) +
    dot(-12, -51, 3.6, '#a9c4ff') +
    dot(-2, -54, 2.4, '#a9c4ff') +
    painted('M-18-17L-38-26-34-17-42-12-20-8z', '#b8243e') +
    painted('M-25-21C-10-11 10-11 25-21L24-11C10-1-10-1-24-11z', '#e2344a') +
    glare(10.5, -31, 8.5) +
    frown(-20),
  /** Off with the gold. */
  moneybag: () =>
    [-12, 0, 12].map(x => dot(x, -50 - (x ? 0 : 5), 8, '#ffd23e')).join('') +
    both(line('M20-26C28-28 31-34 29-41', 5.5, '#a86a34') + dot(28, -42, 5.5, '#c98a4f')) +
    rounded(
      'M-16-50C-8-46 8-46 16-50 12-44 12-40 14-38 26-28 30-8 22-1 14 3-14 3-22-1-30-8-26-28-14-38-12-40-12-44-16-50z',
      '#c98a4f',
    ) +
    line('M-12-39Q0-35 12-39', 4, '#e2304c') +
    painted(
      'M-25-25C-10-34 10-34 25-25 26-17 22-13 16-13 8-13 5-17 0-17S-8-13-16-13C-22-13-26-17-25-25z',
      DARK,
    ) +
    glare(9, -22, 6) +
    line('M-7-8Q2-3 9-10', 2.4, DARK),
  /** A crab from the stars, behind a shield. */
  invader: () =>
    both(
      line('M8-7L12 1M17-10L23 1', 5, '#8f2470') +
        line('M21-24C29-24 31-30 30-36', 5.5, '#b8307f') +
        painted('M29-34C20-40 22-51 29-55L30-46 37-53C40-44 37-37 29-34z', '#e0439a') +
        line('M7-42C8-49 10-53 13-56', 3.2, '#8f2470') +
        dot(13, -58, 4.2, '#7fe8ff'),
    ) +
    rounded('M0-49C17-49 26-39 26-26 26-12 16-5 0-5S-26-12-26-26C-26-39-17-49 0-49z', '#e0439a') +
    glare(9.5, -34, 7) +
    moved(maw(9, -25, 4), -4, 0) +
    dot(17, -13, 14.5, '#b8c2d8') +
    dot(17, -13, 10, '#4a5fc0') +
    painted(spiky(17, -13, 4, 8, 3), '#7fe8ff'),
}
