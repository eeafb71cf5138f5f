import { type Cutout, cutout } from '../art/cutout'
import { moved, at as on, spread } from '../art/strokes'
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
  hen: ({ skin, colour, boots }) =>
    painted(
      'M-14-12C-38-14-56-32-62-60-52-58-47-54-43-48-46-62-43-74-36-82-29-76-27-66-26-56-20-62-14-62-9-60L0-30z',
      colour,
    ) +
    dot(7, -66, 7, '#e2304c') +
    dot(27, -65, 6, '#e2304c') +
    dot(17, -71, 8.5, '#e2304c') +
    rounded(
      'M16-67C29-67 36-59 36-49 36-40 42-34 42-20 42-4 26 6 4 6S-34-4-34-22C-34-36-24-42-13-42-5-42-2-45-2-51-2-60 5-67 16-67z',
      skin,
    ) +
    painted('M-27-25C-16-39 10-38 18-26 18-12 4-5-11-7-9-11-22-14-27-25z', lighter(boots, 0.45)) +
    painted('M25-40C33-40 36-28 31-24 25-23 22-31 25-40z', '#e2304c') +
    painted('M25-50C32-56 43-51 48-41 40-37 32-37 26-40 23-43 23-48 25-50z', boots) +
    moved(eyes(7.5, -51, 3.6), 14, 0),
  penguin: ({ skin, colour, boots, cape = '#ffffff' }) =>
    both(painted('M3 4C3-4 10-7 17-6 26-4 30 2 28 5z', boots)) +
    painted('M-18-48C-30-50-42-58-50-70-58-56-48-34-22-28z', darker(skin, 0.15)) +
    painted('M22-36C33-37 44-32 50-21 42-14 32-14 24-20z', darker(skin, 0.15)) +
    rounded(
      'M2-76C19-76 26-66 25-54 24-46 31-34 31-18 31-4 18 1 0 1S-31-4-31-18C-31-34-24-46-22-54-22-66-14-76 2-76z',
      skin,
    ) +
    rounded('M3-40C18-40 25-28 25-17 25-5 14-1 3-1S-20-5-20-17C-20-28-11-40 3-40z', '#f8f6ff') +
    painted('M6-62C12-70 23-67 23-55 23-45 14-40 5-40S-11-45-11-55C-11-67 0-70 6-62z', '#f8f6ff') +
    painted('M15-57C23-63 35-57 40-47 32-42 21-43 15-46 12-49 12-54 15-57z', boots) +
    moved(eyes(7.5, -56, 3.4), 3, 0) +
    painted('M8-36L20-35 22-15 11-13z', darker(colour, 0.15)) +
    line('M13-19L20-21', 3, cape) +
    painted('M-26-44Q2-34 27-44L28-36Q2-25-27-35z', colour),
  hamster: ({ skin }) =>
    both(dot(20, -46, 9, darker(skin, 0.3)) + dot(20, -46, 5, '#ffb0b8')) +
    rounded(
      'M0-53C15-53 24-46 27-36 36-30 39-21 36-12 31-2 15 2 0 2S-31-2-36-12C-39-21-36-30-27-36-24-46-15-53 0-53z',
      darker(skin, 0.12),
    ) +
    painted(
      'M0-42C4-42 5-32 8-28 19-31 32-27 33-17 32-6 15 0 0 0S-32-6-33-17C-32-27-19-31-8-28-5-32-4-42 0-42z',
      '#fff2dc',
    ) +
    eyes(12.4, -31.5, 4.1) +
    cheeks(24.1, -14.9, 5.4) +
    painted('M-4-23C-2-25 2-25 4-23 3-19-3-19-4-23z', '#e2508c') +
    painted('M-3-13H3V-7H-3z', '#ffffff') +
    line('M0-20V-16M-8-16Q-4-12 0-15 4-12 8-16', 2, DARK),
  sage: ({ skin }) =>
    both(painted('M20-44C32-40 34-18 28-4L20-10z', '#f6f4ff')) +
    rounded('M0-56C20-56 28-44 28-28 28-10 14-2 0-2S-28-10-28-28C-28-44-20-56 0-56z', skin) +
    eyes(11, -24, 4.6) +
    both(painted('M4-33C10-37 21-35 27-27 19-30 12-30 5-29z', '#ffffff')) +
    cheeks(20, -16, 4.4) +
    painted('M-20-12C-10-16 10-16 20-12 18 4 8 18 0 30-8 18-18 4-20-12z', '#f6f4ff') +
    both(painted('M0-17C8-19 18-14 26-2 16-3 8-6 0-11z', '#dcd6ea')) +
    line('M-4-9Q0-6 4-9', 2.2, '#c4506a'),
  pixiu: ({ skin, colour }) =>
    both(painted('M0-61C18-63 33-54 35-38L42-28 35-21 37-8 26-6C18 3 8 4 0 4z', colour)) +
    painted('M-12-46C-16-66-5-82 24-89 16-77 14-62 13-46z', '#fff2dc') +
    line('M-11-57L12-60M-8-68L14-73', 3, '#e0a04a') +
    rounded('M0-54C20-54 29-42 28-26 27-8 14-1 0-1S-27-8-28-26C-29-42-20-54 0-54z', skin) +
    wideEyes(12, -33, 7.5) +
    both(painted('M4-44C10-51 20-50 26-43 19-45 12-44 6-40z', colour)) +
    rounded('M0-26C12-28 20-22 20-14S10-4 0-4-20-6-20-14-12-28 0-26z', lighter(skin, 0.55)) +
    painted('M-7-25C-3-28 3-28 7-25 6-20-6-20-7-25z', darker(colour, 0.3)) +
    smile(-15, 9) +
    both(painted('M6-13H12L9-5z', '#ffffff')),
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
  /** The hands of the clock are its moustache. */
  clock: () =>
    dot(0, -29, 29, '#e0a02e') +
    dot(0, -29, 24.5, '#fffaf0') +
    moved(spread(12, angle => line(`M${on(angle, 19)}L${on(angle, 22)}`, 2, '#8a6a4a')).join(''), 0, -29) +
    eyes(8.5, -31, 4) +
    `<circle cx="9" cy="-31" r="8.5" fill="none" stroke="${GOLD}" stroke-width="2.6"/>` +
    both(painted('M0-21.5C6-20 9-16 12-17L13-21 21-12 10-10 11-13.5C7-13 3-15 0-17.5z', DARK)) +
    line('M-3-10Q0-8 3-10', 2.2, '#c4506a'),
  /** Peeled, and pleased with itself. */
  banana: () =>
    rounded('M-3-68C12-72 21-58 22-40 23-20 20-4 14 2H-14C-20-4-23-20-21-40-20-56-14-66-3-68z', '#fff0b8') +
    painted('M-17-38C-22-38-25-40-25-44H25C25-40 22-38 17-38z', DARK) +
    both(painted('M2-44H24C26-32 20-27 14-27 7-27 3-32 2-44z', '#33294a')) +
    both(line('M8-40L12-33', 2.4, '#8f86b8')) +
    line('M-7-20Q4-14 10-22', 2.6, DARK) +
    both(painted('M2-12C14-16 26-22 36-16 46-10 47 0 42 10 36 2 26 2 16 6L2 8z', '#ffc82e')) +
    painted('M-15-11C-6-6 6-6 15-11 14 2 8 12 0 18-8 12-14 2-15-11z', '#ffd84a'),
  monk: ({ skin, colour }) =>
    both(rounded('M24-32C31-34 33-26 32-18 31-8 25-8 24-14z', skin)) +
    rounded('M0-56C20-56 27-44 27-29 27-10 14-2 0-2S-27-10-27-29C-27-44-20-56 0-56z', skin) +
    both(line('M6-25Q11-20.5 17-25', 2.6, DARK) + line('M6-33Q12-36 18-33', 2, DARK)) +
    cheeks(19, -17, 4.4) +
    line('M-5-12Q0-8 5-12', 2.4, '#c4506a') +
    [-22, 22, -11.5, 11.5, 0]
      .map(x => {
        const petal = 'M0 0C-8-3-9-14 0-25 9-14 8-3 0 0z'
        const leans = moved(painted(petal, GOLD) + moved(painted(petal, colour), 0, -3, 0.68), 0, 0, 1, x)
        return moved(leans, x, -40 - (22 - Math.abs(x)) / 5)
      })
      .join('') +
    painted('M-28-36Q0-50 28-36L27-42Q0-56-27-42z', GOLD),
  hunter: ({ skin, colour }) =>
    both(painted('M16-48C32-46 36-26 33 2L26-4 22 4 16-8z', '#dfe3f2')) +
    rounded('M0-56C18-56 25-44 25-30 25-12 12-1 0-1S-25-12-25-30C-25-44-18-56 0-56z', skin) +
    both(painted('M4-26C8-33 16-35 21-32 20-24 9-22 4-26z', '#ffffff') + dot(11.5, -28, 3.4, '#e2304c')) +
    both(painted('M2-29C9-36 17-39 24-36L23-32C16-35 9-32 3-26z', '#8b90a6')) +
    line('M-17-38L-13-19', 2, '#c4506a') +
    painted('M-26-21C-10-15 10-15 26-21 27-6 16 4 0 6-16 4-27-6-26-21z', '#c4283e') +
    line('M-19-12C-8-8 8-8 19-12', 1.8, '#8a1f3a') +
    painted('M-25-44C-26-66-14-76 0-69 14-76 26-66 25-44z', '#6a4230') +
    painted('M-25-53C-8-49 8-49 25-53V-44C8-40-8-40-25-44z', colour),
  riddler: ({ skin, cape = DARK }) =>
    rounded('M0-56C19-56 26-44 26-30 26-16 10 4 0 4S-26-16-26-30C-26-44-19-56 0-56z', skin) +
    painted(
      'M-30-36C-16-42-6-36 0-33 6-36 16-42 30-36 28-22 16-18 8-21 4-23-4-23-8-21-16-18-28-22-30-36z',
      cape,
    ) +
    wideEyes(12, -29, 6) +
    painted('M-4-24C-3-18-9-12-4-11 2-9 6-12 4-16z', darker(skin, 0.12)) +
    line('M-7-3Q2 2 9-6', 2.6, DARK),
  professor: ({ skin }) =>
    both(
      painted(
        'M14-50C24-62 34-58 33-52 44-54 48-44 41-40 52-36 48-24 41-25 46-14 34-6 24-12L18-30z',
        '#f6f4ff',
      ),
    ) +
    rounded('M0-56C19-56 26-44 26-29 26-10 14-2 0-2S-26-10-26-29C-26-44-19-56 0-56z', skin) +
    both(dot(11, -29, 10.5, '#5b3a2e') + dot(11, -29, 8.2, '#f2fbff')) +
    eyes(10, -28.5, 3.8) +
    both(painted('M3-40C9-46 18-46 23-41 17-41 10-40 4-36z', '#f6f4ff')) +
    rounded('M0-25C5-25 7-20 6-17 4-13-4-13-6-17-7-20-5-25 0-25z', darker(skin, 0.1)) +
    both(painted('M0-15C8-18 18-14 21-5 14-6 6-5 0-8z', '#f6f4ff')) +
    line('M-4-6Q0-3 4-6', 2.2, '#c4506a'),
} satisfies Record<string, (look: HeroLook) => string>
