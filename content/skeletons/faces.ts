import { type Cutout, cutout } from '../art/cutout'
import { spread } from '../art/strokes'
import { darker, lighter } from '../art/svg'
import type { HeroLook } from './heroes'
import { both, dot, line, painted, rounded } from './limbs'

const DARK = '#3d2433'
const BEARD = '#2d2433'
const AUBURN = '#6a2c1e'
const GOLD = '#ffc445'

/** Both look the same way, so that they shine on the same side. */
const pair = (apart: number, eye: (x: number) => string): string => eye(-apart) + eye(apart)

const eyes = (apart: number, y: number, size: number): string =>
  pair(
    apart,
    x =>
      `<ellipse cx="${x}" cy="${y}" rx="${size}" ry="${size * 1.3}" fill="${DARK}"/><circle cx="${x - size * 0.25}" cy="${y - size * 0.5}" r="${size * 0.4}" fill="#fff"/>`,
  )

const wideEyes = (apart: number, y: number, size: number): string =>
  pair(apart, x => `<circle cx="${x}" cy="${y}" r="${size}" fill="#fff"/>`) +
  eyes(apart - 1, y + 0.5, size * 0.55)

const cheeks = (apart: number, y: number, size: number): string =>
  both(`<ellipse cx="${apart}" cy="${y}" rx="${size}" ry="${size * 0.7}" fill="#ff7f9c" fill-opacity=".7"/>`)

const smile = (y: number, width: number): string =>
  line(`M${-width} ${y}Q0 ${y + width} ${width} ${y}`, 2.2, DARK)

const star: Cutout = { icon: 'star', joint: [16, 28.5], size: 94 }
const dumpling: Cutout = { icon: 'dumpling', joint: [25, 25], size: 90, turn: 45 }
const mushroom: Cutout = { icon: 'mushroom', joint: [16, 30.5], size: 92 }

/** Heads that no icon has, each painted upwards from the neck. They look at the player. */
export const faces = {
  star: () => cutout(star) + eyes(10, -41, 4.4) + cheeks(19, -33, 4.4) + smile(-32, 6),
  dumpling: () => cutout(dumpling) + eyes(11, -33, 4) + cheeks(19, -25, 4.4) + smile(-26, 5),
  mushroom: () => cutout(mushroom) + eyes(5.5, -17, 2.7) + cheeks(10, -11, 2.4) + smile(-11, 3),
  octopus: ({ skin }) =>
    both(
      line('M12-26C16-8 28 4 38-2 45-8 38-16 33-11M17-30C28-20 38-18 46-28', 9, darker(skin, 0.12)) +
        line('M5-22C4-8 8 0 16-1 22-3 20-10 15-8', 9, skin),
    ) +
    rounded(
      'M0-80C20-80 32-66 32-49 32-36 27-27 20-21 8-14-8-14-20-21-27-27-32-36-32-49-32-66-20-80 0-80z',
      skin,
    ) +
    wideEyes(12, -42, 9.5) +
    cheeks(22, -31, 4.4) +
    smile(-28, 6),
  hen: ({ skin }) =>
    painted(
      'M-20-4C-44-8-58-24-58-44-50-42-46-40-42-38-46-50-42-58-36-60-32-48-24-38-14-34z',
      darker(skin, 0.1),
    ) +
    dot(-9, -81, 6.5, '#e2304c') +
    dot(9, -81, 6.5, '#e2304c') +
    dot(0, -85, 8, '#e2304c') +
    rounded(
      'M0-84C13-84 20-74 20-62 20-46 36-42 39-22 41-2 26 6 0 6S-41-2-39-22C-36-42-20-46-20-62-20-74-13-84 0-84z',
      skin,
    ) +
    both(painted('M26-36C40-34 46-18 40-2 30-3 22-10 20-20z', darker(skin, 0.12))) +
    both(painted('M0-54C7-56 8-46 4-43 1-42 0-46 0-48z', '#e2304c')) +
    painted('M-8-60C-3-67 3-67 8-60L0-50z', '#ffa62e') +
    eyes(10, -67, 3.4) +
    cheeks(14, -57, 3.4),
  pixiu: ({ skin, colour }) =>
    spread(9, angle => dot(29 * Math.cos(angle), -28 + 27 * Math.sin(angle), 11, colour)).join('') +
    painted('M-6-50C-7-62-3-74 8-82 10-72 10-60 7-50z', '#fff2dc') +
    line('M-5-58L8-60M-4-66L9-68', 2, '#e0b878') +
    rounded('M0-54C20-54 29-42 28-26 27-8 14-1 0-1S-27-8-28-26C-29-42-20-54 0-54z', skin) +
    wideEyes(12, -33, 7.5) +
    both(painted('M4-44C10-51 20-50 26-43 19-45 12-44 6-40z', colour)) +
    rounded('M0-26C12-28 20-22 20-14S10-4 0-4-20-6-20-14-12-28 0-26z', lighter(skin, 0.55)) +
    painted('M-7-25C-3-28 3-28 7-25 6-20-6-20-7-25z', darker(colour, 0.3)) +
    dot(0, -8, 10, GOLD) +
    `<circle cy="-8" r="7.5" fill="none" stroke="#c9860f" stroke-width="1.6"/><path d="M-3-11h6v6h-6z" fill="#c9860f"/>` +
    both(painted('M8-18H14L11-10z', '#ffffff')),
  general: ({ skin, colour }) =>
    painted('M-27-34C-30-66-16-72 0-72S30-66 27-34z', colour) +
    rounded('M0-54C20-54 27-42 26-28 25-10 14-2 0-2S-25-10-26-28C-27-42-20-54 0-54z', skin) +
    painted('M-28-38C-26-54 26-54 28-38 12-47-12-47-28-38z', GOLD) +
    dot(0, -52, 6, '#e2304c') +
    wideEyes(10, -30, 6) +
    both(painted('M4-36C10-42 18-45 25-44 22-38 14-36 5-33z', BEARD)) +
    both(painted('M0-20C8-22 18-18 24-8 16-9 8-12 0-15z', BEARD)) +
    painted('M-20-14C-8-10 8-10 20-14 20 2 10 22 0 36-10 22-20 2-20-14z', BEARD) +
    painted('M-5-12Q0-9 5-12 4-7-4-7-5-12z', '#ff9db0'),
  warrior: ({ skin }) =>
    painted('M-29-26C-34-58-16-64 0-62S34-58 29-26L20-4H-20z', AUBURN) +
    rounded('M0-56C18-56 26-44 26-30 26-10 14-2 0-2S-26-10-26-30C-26-44-18-56 0-56z', skin) +
    wideEyes(11, -32, 7) +
    both(painted('M3-35C9-43 19-48 27-46 24-39 14-37 5-31z', AUBURN)) +
    painted('M-27-22C-18-12-10-20 0-20S18-12 27-22C28-2 14 8 0 12-14 8-28-2-27-22z', AUBURN) +
    painted('M-11-14Q0-10 11-14 9-3 0-3T-11-14z', '#8a1f3a') +
    both(painted('M4-3L7-16 11-6z', '#ffffff')),
  lich: ({ skin }) =>
    rounded('M0-55C20-55 28-44 28-28 28-10 14-2 0-2S-28-10-28-28C-28-44-20-55 0-55z', lighter(skin, 0.35)) +
    both(painted('M5-28C6-37 19-39 21-29 20-21 8-20 5-28z', '#28407c') + dot(13, -28, 4.2, '#5cf0ff')) +
    both(painted('M4-36C10-43 20-45 26-41 21-39 12-37 6-32z', '#f2fdff')) +
    painted(
      'M-28-24L-20-18C-8-22 8-22 20-18L28-24 25-6 19-10 15 8 8 0 0 22-8 0-15 8-19-10-25-6z',
      '#f2fdff',
    ) +
    line('M-6-13Q1-10 7-14', 2.4, '#28407c'),
  hatching: ({ skin }) =>
    both(painted('M10-80C12-88 17-94 25-97 26-88 25-80 20-73z', GOLD)) +
    rounded('M0-64C18-64 28-54 28-42S18-20 0-20-28-30-28-42-18-64 0-64z', skin) +
    wideEyes(11, -44, 8) +
    both(`<circle cx="3" cy="-32" r="1.3" fill="${DARK}"/>`) +
    rounded('M-33-30L-22-37-11-27 0-35 11-27 22-37 33-30C33-8 18 4 0 4S-33-8-33-30z', '#ffdf9e') +
    rounded('M-29-58L-20-51-10-59 0-52 10-59 20-51 29-58C25-76 13-88 0-88S-25-76-29-58z', '#ffdf9e') +
    [
      [-15, -14, 5],
      [13, -10, 6.5],
      [-1, -20, 3],
      [-8, -72, 4.5],
      [11, -66, 3],
    ]
      .map(([x, y, radius]) => dot(x, y, radius, lighter(skin, 0.2)))
      .join(''),
} satisfies Record<string, (look: HeroLook) => string>
