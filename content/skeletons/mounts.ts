import { cutout } from '../art/cutout'
import { both, dot, line, painted } from '../art/lit'
import { moved } from '../art/strokes'
import { bossMounts } from './bossParts'

export interface Mount {
  /** How much higher its owner is. */
  lift: number
  /** On the ground, before the body. */
  svg: () => string
}

const GOLD = '#ffc445'

/** What some heroes ride, sit in or stand on, in place of feet. */
export const mounts = {
  lamp: {
    lift: 14,
    svg: () =>
      line('M-26-16C-46-28-54-8-26-6', 4, GOLD) +
      painted('M-28-18H18C30-18 36-26 56-30 50-14 34-4 16-3L20 2H-16L-12-3C-24-5-30-10-28-18z', '#7a3fb8') +
      painted('M-22-18C-14-26 6-26 12-18z', GOLD) +
      line('M-27-17H18C32-17 38-25 54-29M-15 1H19', 2.6, GOLD),
  },
  tracks: {
    lift: 12,
    svg: () =>
      painted('M-34-20H34C48-20 50 2 36 2H-36C-50 2-48-20-34-20z', '#3d3a52') +
      [-30, -10, 10, 30].map(x => dot(x, -9, 7, '#a9a6c0')).join(''),
  },
  plinth: {
    lift: 10,
    svg: () => painted('M-30-14H30V-7H38V2H-38V-7H-30z', '#a49c90') + line('M-30-7H30', 1.6, '#6f685e'),
  },
  lotus: {
    lift: 6,
    svg: () =>
      painted('M-26-12C-44-24-60-18-60-12-54-2-34 4 0 4S54-2 60-12C60-18 44-24 26-12z', '#ff9fc6') +
      painted('M-20-8C-14-24 14-24 20-8 14 4-14 4-20-8z', '#ffc2dc') +
      both(painted('M12-6C20-22 38-22 42-12 38 2 22 5 12-6z', '#ffb0d0')),
  },
  cloud: {
    lift: 14,
    svg: () =>
      [
        [-40, -10, 11],
        [40, -9, 11],
        [-22, -14, 14],
        [22, -13, 14],
        [0, -12, 15],
        [-10, -4, 11],
        [14, -4, 11],
      ]
        .map(([x, y, radius]) => dot(x, y - 3, radius, '#b9a2f8'))
        .join(''),
  },
  floe: {
    lift: 19,
    svg: () =>
      painted('M-44-15L-28-20H30L46-14 56 1 30 4-10 2-34 5-56 0z', '#7fd0f8') +
      painted('M-14-10L-10 2-34 5-40-12zM22-10L46-14 56 1 30 4z', '#5cb8ec') +
      painted('M-44-15L-28-20H30L46-14 22-9-14-10-40-12z', '#f2fcff'),
  },
  saucer: {
    lift: 12,
    svg: () =>
      painted('M-60-12C-44-24 44-24 60-12 48 0 24 4 0 4S-48 0-60-12z', '#b9c4d8') +
      painted('M-30-17C-14-21 14-21 30-17 14-13-14-13-30-17z', '#3fa9f5') +
      [-40, -14, 14, 40].map(x => dot(x, -7 + Math.abs(x) / -20, 3.4, GOLD)).join(''),
  },
  basket: {
    lift: 8,
    svg: () =>
      painted('M-44-18H44L41 3H-41z', '#d9a05a') +
      painted('M-48-21H48V-13H-48z', '#f0c07a') +
      line('M-42-5H42', 2.6, '#a8702a'),
  },
  nest: {
    lift: 1,
    svg: () =>
      moved(cutout({ icon: 'hatching-chick', joint: [16, 30], size: 34 }), -22, -4) +
      painted(
        'M-44-20L-58-26-50-16-60-14-48-8C-34 6 34 6 48-8L60-14 50-16 58-26 44-20C28-10-28-10-44-20z',
        '#a8702a',
      ) +
      line('M-42-12C-20-2 10-2 40-12M-34-4C-10 2 14 2 32-5', 1.8, '#6f4718'),
  },
  drum: {
    lift: 4,
    svg: () =>
      painted('M-32-28H32L28 0C14 5-14 5-28 0z', '#e2304c') +
      line('M-30-24L-18 0-6-24 6 1 18-24 28-2', 2, GOLD) +
      painted('M-34-28C-34-38 34-38 34-28S-34-18-34-28z', '#fff2dc'),
  },
  anvil: {
    lift: 16,
    svg: () =>
      painted(
        'M-28-22H26C34-22 44-20 56-20 48-10 34-9 20-8L14-5C14-2 22-2 24 3H-24C-22-2-14-2-14-5L-22-10C-32-10-40-14-44-20L-28-18z',
        '#5f6880',
      ) + line('M-26-20.5H24', 2, '#c6cfe0'),
  },
  ...bossMounts,
} satisfies Record<string, Mount>

export type MountName = keyof typeof mounts
