import { dot, line, painted, rounded, spiky } from './lit'
import { moved } from './strokes'
import { lighter } from './svg'

const bean = (colour: string): string =>
  rounded('M-17 3C-18-13 16-14 17 3 17 14 6 14 3 8 1 5-1 5-3 8-6 14-17 14-17 3z', colour) +
  '<path d="M-11 0C-10-5-6-6-2-6" fill="none" stroke="#fff" stroke-opacity=".7" stroke-width="3.5" stroke-linecap="round"/>'

const stone = (colour: string): string =>
  rounded('M-16-24L6-29 24-17 29 6 17 25-9 28-27 14-28-9z', colour) +
  '<path d="M-16-24L6-29 24-17 8-11-12-13zM-28-9L-16-24-12-13-18 5z" fill="#fff" fill-opacity=".25"/>'

const gem = (colour: string, sign: string): string =>
  painted('M-13-29H13L29-13V13L13 29H-13L-29 13V-13z', colour) +
  painted('M-10-22H10L22-10V10L10 22H-10L-22 10V-10z', lighter(colour, 0.25)) +
  painted(sign, lighter(colour, 0.8))

const coin = (colour: string, sign: string): string =>
  dot(0, 0, 31, '#ffc445') + dot(0, 0, 25.5, colour) + painted(sign, lighter(colour, 0.75))

const mask =
  'M0-8C12-12 22-14 32-12 33 8 26 24 13 24 6 24 4 15 0 15S-6 24-13 24C-26 24-33 8-32-12-22-14-12-12 0-8z'

/** What no icon shows: each around its middle, 64 wide and high. */
export const ownDrawings: Readonly<Record<string, () => string>> = {
  'gold-mask': () =>
    painted('M-6-6C-24-12-30-22-28-30-14-30-4-20 0-8z', '#a45cf0') +
    painted('M6-6C24-12 30-22 28-30 14-30 4-20 0-8z', '#a45cf0') +
    painted('M0-4C-11-16-8-26 0-32 8-26 11-16 0-4z', '#ff5f9e') +
    painted(mask, '#fff4c4') +
    moved(painted(mask, '#ffb92e'), 0, 0.3, 0.88) +
    painted('M5 6C9-4 20-6 26-3 24 9 11 13 5 6zM-5 6C-9-4-20-6-26-3-24 9-11 13-5 6z', '#3d2433') +
    dot(0, -5, 4.5, '#f0284c'),
  'rainbow-beans': () =>
    moved(bean('#a45cf0'), -12, -15, 1, -50) +
    moved(bean('#ff5f9e'), 14, -13, 1.05, 35) +
    moved(bean('#2fc4b0'), 17, 14, 1, 75) +
    moved(bean('#ff9a2e'), -9, 14, 1.15, -15),
  'evolution-stone': () => stone('#27b8a8') + line('M-11 4L0-8 11 4M-11 17L0 5 11 17', 6, '#f2ffd0'),
  'chaos-stone': () =>
    stone('#6a3fc0') + line('M1 1C-3-4 6-9 10-2 14 8 2 15-6 10-17 3-13-13 0-15', 5.5, '#ff9ae0'),
  'ember-gem': () =>
    gem('#f0501e', 'M0 16C-12 16-14 4-7-3-6 1-4 1-4 0-5-6-1-12 3-16 2-7 12-3 11 7 11 13 6 16 0 16z'),
  'time-gem': () =>
    gem('#2f6fe8', 'M-11-15H11C11-6 4-4 2 0 4 4 11 6 11 15H-11C-11 6-4 4-2 0-4-4-11-6-11-15z'),
  'guild-coin': () => coin('#2fb868', 'M0-17L15-12C15 4 10 12 0 18-10 12-15 4-15-12z'),
  'league-coin': () => coin('#3f86f5', 'M-15 12L-18-10-8-2 0-15 8-2 18-10 15 12z'),
  'mythic-coin': () => coin('#8f4ae0', 'M4-17A17 17 0 1 0 17 7 14 14 0 0 1 4-17z'),
  'lucky-coin': () => coin('#14a5b4', spiky(0, 2, 5, 20, 9)),
  'wishing-coin': () => coin('#ee5a9a', 'M0-19C7-8 13-2 13 6A13 13 0 0 1-13 6C-13-2-7-8 0-19z'),
  'live-coin': () => coin('#f0455a', 'M-16-8H-4L-10-17-7-19 0-9 7-19 10-17 4-8H16V14H-16zM-12-4V10H7V-4z'),
}
