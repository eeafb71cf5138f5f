import { type Cutout, cutout } from '../art/cutout'
import { both, dot, line, painted, rounded } from '../art/lit'
import { moved, at as on, spread } from '../art/strokes'
import { darker, lighter } from '../art/svg'
import type { HeroLook } from './heroes'
import { pixels } from './pixels'

const DARK = '#3d2433'
const BEARD = '#2d2433'
const AUBURN = '#6a2c1e'
const COPPER = '#d8582a'
const CHESTNUT = '#8f5230'
const GOLD = '#ffc445'
export const PLAYER_SKIN = '#ffcfa6'

/** Both look the same way, so that they shine on the same side. */
const pair = (apart: number, eye: (x: number) => string): string => eye(-apart) + eye(apart)

export const eyes = (apart: number, y: number, size: number): string =>
  pair(
    apart,
    x =>
      `<ellipse cx="${x}" cy="${y}" rx="${size}" ry="${size * 1.3}" fill="${DARK}"/><circle cx="${x - size * 0.25}" cy="${y - size * 0.5}" r="${size * 0.4}" fill="#fff"/>`,
  )

/** Of someone who means it. */
export const brows = (apart: number, y: number): string =>
  both(line(`M${apart - 3.5} ${y}L${apart + 4.5} ${y - 2.8}`, 2.8, DARK))

export const wideEyes = (apart: number, y: number, size: number): string =>
  pair(apart, x => `<circle cx="${x}" cy="${y}" r="${size}" fill="#fff"/>`) +
  eyes(apart - 1, y + 0.5, size * 0.55)

/** Of people, whose eyes have a colour. */
export const eye = (x: number, y: number, size: number, iris: string): string =>
  `<ellipse cx="${x}" cy="${y}" rx="${size}" ry="${size * 1.15}" fill="#fff"/>` +
  `<circle cx="${x}" cy="${y + 0.5}" r="${size * 0.8}" fill="${iris}"/><circle cx="${x}" cy="${y + 0.5}" r="${size * 0.48}" fill="${DARK}"/><circle cx="${x - size * 0.3}" cy="${y - size * 0.35}" r="${size * 0.32}" fill="#fff"/>`

const gaze = (apart: number, y: number, size: number, iris: string): string =>
  pair(apart, x => eye(x, y, size, iris))

const cheeks = (apart: number, y: number, size: number): string =>
  both(`<ellipse cx="${apart}" cy="${y}" rx="${size}" ry="${size * 0.7}" fill="#ff7f9c" fill-opacity=".7"/>`)

const smile = (y: number, width: number): string =>
  line(`M${-width} ${y}Q0 ${y + width} ${width} ${y}`, 2.2, DARK)

/** Of people, up to where hair or a hat begins. */
const face = (skin: string): string =>
  rounded('M0-48C18-48 27-42 27-29 27-11 14-2 0-2S-27-11-27-29C-27-42-18-48 0-48z', skin)

const star: Cutout = { icon: 'star', joint: [16, 28.5], size: 94 }
const dumpling: Cutout = { icon: 'dumpling', joint: [25, 25], size: 90, turn: 45 }

const pony = (skin: string, muzzle: string): string =>
  both(painted('M9-52L18-70 25-48z', skin)) +
  rounded('M0-58C18-58 27-47 26-33 25-15 15-2 0-2S-25-15-26-33C-27-47-18-58 0-58z', skin) +
  rounded('M0-24C15-24 22-18 21-10 20-2 11 2 0 2S-20-2-21-10C-22-18-15-24 0-24z', muzzle) +
  both(dot(7, -14, 1.8, darker(muzzle, 0.4))) +
  smile(-7, 4.5) +
  eyes(13, -33, 5)

const INVADER = [
  '  #     #  ',
  '   #   #   ',
  '  #######  ',
  ' ##oo#oo## ',
  '###ox#ox###',
  '###########',
  '# #x###x# #',
  '# ##xxx## #',
  '  #######  ',
  '  ##   ##  ',
]

/** Heads of their own, each painted upwards from the neck. They look at the player. */
export const faces = {
  star: () => cutout(star) + eyes(10, -41, 4.4) + cheeks(19, -33, 4.4) + smile(-32, 6),
  dumpling: () => cutout(dumpling) + eyes(11, -33, 4) + cheeks(19, -25, 4.4) + smile(-26, 5),
  mushroom: ({ skin, colour }) =>
    rounded('M-19-38C-18-24-29-12-26-3-18 5 18 5 26-3 29-12 18-24 19-38z', skin) +
    eyes(10.5, -18, 4.2) +
    cheeks(18, -9.5, 3.8) +
    smile(-10, 5) +
    painted('M-38-37C-28-26 28-26 38-37z', darker(skin, 0.25)) +
    rounded('M-43-39C-47-64-24-84 0-84S47-64 43-39C30-30-30-30-43-39z', colour) +
    [
      [-19, -62, 8.5],
      [10, -69, 6.5],
      [26, -50, 7],
      [-3, -47, 5.5],
      [-33, -46, 4.5],
    ]
      .map(([x, y, radius]) => dot(x, y, radius, '#fff6dc'))
      .join(''),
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
  duckling: ({ skin, boots }) =>
    both(painted('M4 4C4-4 10-7 17-6 25-4 28 1 27 5z', boots)) +
    painted('M-20-18C-34-18-44-26-50-36-54-24-46-4-22-2z', darker(skin, 0.12)) +
    rounded(
      'M4-78C24-78 33-65 32-52 31-42 33-34 34-24 35-6 20 2 2 2S-33-6-33-22C-32-34-22-38-20-48-20-66-12-78 4-78z',
      skin,
    ) +
    moved(eyes(10, -57, 5), 11, 0) +
    dot(-5, -44, 4, '#ff9a5c') +
    painted('M4-46C10-54 28-55 47-45 48-39 38-35 22-35 8-36 1-41 4-46z', boots) +
    line('M8-43Q24-38 42-42', 1.8, darker(boots, 0.35)),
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
    face(skin) +
    gaze(10.5, -23, 6, '#7a4a2c') +
    both(line('M5-32Q11-36 17-33', 2, DARK)) +
    cheeks(19, -13, 4.4) +
    line('M-5-10Q0-6 5-10', 2.4, '#c4506a') +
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
  wizard: ({ skin }) =>
    face(skin) +
    gaze(10.5, -19, 6, '#f0701e') +
    both(painted('M3-24C9-32 20-34 31-28 23-27 12-26 5-21z', '#ffffff')) +
    painted(
      'M-27-18C-18-7-10-10 0-10S18-7 27-18C32 2 14 14 4 32-2 28-12 16-18 8-26 0-29-8-27-18z',
      '#f6f4ff',
    ) +
    both(painted('M0-11C8-15 18-10 25 1 16 1 7-1 0-6z', '#dcd6ea')) +
    rounded('M0-19C5-19 7-14 6-11 4-7-4-7-6-11-7-14-5-19 0-19z', darker(skin, 0.08)),
  ninja: ({
    colour,
    mood = gaze(11, -25, 6, '#8a4a2c') +
      both(painted('M3-28C10-34 20-39 27-37L27-32C19-33 11-29 4-24z', DARK)),
  }) =>
    rounded('M0-62C22-62 32-48 31-30 30-10 16 0 0 0S-30-10-31-30C-32-48-22-62 0-62z', colour) +
    painted('M-27-33C-16-38 16-38 27-33 29-24 25-17 20-15 8-19-8-19-20-15-25-17-29-24-27-33z', '#e8a878') +
    mood +
    painted('M-31-42C-12-49 12-49 31-42L31-34C12-41-12-41-31-34z', '#e2304c') +
    painted('M-11-49H11V-37H-11z', '#dfe3f2'),
  elf: ({
    skin,
    colour,
    mood = gaze(11, -25, 6.5, '#3fa648') +
      both(line('M5-36Q12-40 19-36', 2.4, darker(COPPER, 0.35))) +
      cheeks(19, -14, 4.4) +
      line('M-6-11Q2-5 8-13', 2.4, '#a8324a'),
  }) =>
    painted('M-6-56C-26-70-46-60-46-40-46-24-52-14-60-9-46-2-30-8-26-26z', COPPER) +
    painted(
      'M0-50C30-50 32-30 31-18 30-6 34 0 28 6 14 10 10 0 0 0S-14 10-28 6C-34 0-30-6-31-18-32-30-30-50 0-50z',
      darker(COPPER, 0.25),
    ) +
    face(skin) +
    mood +
    painted(
      'M-29-22C-34-52-16-65 4-64 24-63 33-46 29-22 26-34 20-42 12-47 2-38-14-36-22-36-26-33-28-28-29-22z',
      COPPER,
    ) +
    painted('M-30-41Q0-55 30-41L29-36Q0-49-29-36z', colour) +
    painted('M0-58C6-52 6-46 0-39-6-46-6-52 0-58z', '#5ce0ff'),
  vampire: ({
    skin,
    mood = gaze(11, -24, 6.5, '#f0284c') +
      both(line('M5-30Q12-34 19-28L25-32', 2.8, BEARD)) +
      both(painted('M3-10H7.5L5.5-3.5z', '#ffffff')) +
      line('M-8-11Q0-7 9-13', 3.4, '#c8143c'),
  }) =>
    painted(
      'M0-56C30-56 34-34 34-20 34-4 42 4 40 14 30 18 20 12 14 4 8-4-8-4-14 4-20 12-30 18-40 14-42 4-34-4-34-20-34-34-30-56 0-56z',
      BEARD,
    ) +
    both(painted('M23-32L42-44 36-20 25-16z', skin)) +
    face(skin) +
    mood +
    painted('M-28-16C-35-48-20-63 2-63S35-48 28-16C27-32 18-42 4-53-6-40-25-36-28-16z', BEARD) +
    line('M-20-45C-14-53-8-56-1-57', 2.6, '#7a6a94'),
  genie: ({ skin, colour }) =>
    both(dot(28, -26, 6, skin) + line('M29-19a4 4 0 1 0 .1 0', 2.4, GOLD)) +
    face(skin) +
    wideEyes(11, -27, 6.5) +
    both(painted('M3-34C9-42 20-43 26-36 19-38 11-36 5-31z', BEARD)) +
    painted(
      'M-26-20C-20-10-12-19 0-19S20-10 26-20C27-4 12 0 7 4 4 10 8 15 14 14 8 22-6 18-6 5-14 0-27-4-26-20z',
      BEARD,
    ) +
    painted('M-12-14Q0-10 12-14 10-3 0-3T-12-14z', '#ffffff') +
    painted('M-31-36C-42-58-22-74 0-74S42-58 31-36C12-45-12-45-31-36z', colour) +
    line('M-29-46C-10-64 14-66 24-68M-20-42C0-56 22-58 34-54', 2.4, darker(colour, 0.3)) +
    dot(0, -52, 7, GOLD) +
    dot(0, -52, 4, '#3fd0c0'),
  king: ({
    skin,
    mood = gaze(11, -19, 6, '#5a3420') +
      both(line('M5-28Q12-31 19-28', 2.8, BEARD)) +
      line('M-6-9Q3-4 9-11', 2.6, darker(skin, 0.6)),
  }) =>
    both(painted('M0-46C28-50 37-38 34-28 41-24 39-15 34-14 34-6 26-4 18-8z', BEARD)) +
    face(skin) +
    mood +
    painted('M-29-20C-34-56 34-56 29-20 27-30 22-35 14-37 6-30-6-30-12-37-20-36-27-31-29-20z', BEARD),
  princess: ({
    skin,
    mood = gaze(11, -25, 7, '#3f8cff') +
      both(line('M6-33Q13-36 19-29L23-32', 2.6, DARK)) +
      cheeks(19, -13, 5) +
      line('M-6-11Q0-5 6-11', 2.6, '#d8345c'),
  }) =>
    painted(
      'M0-56C30-58 35-44 35-28 35-12 44-8 42 4 36 12 24 10 16 0H-16C-24 10-36 12-42 4-44-8-35-12-35-28-35-44-30-58 0-56z',
      '#ffb03a',
    ) +
    face(skin) +
    mood +
    painted('M-30-20C-34-50-18-63 0-63S34-50 30-20C27-36 14-40 6-52-4-40-26-36-30-20z', '#ffc95a') +
    painted('M-20-54L-25-73-11-65 0-80 11-65 25-73 20-54C8-59-8-59-20-54z', GOLD) +
    dot(0, -64, 4.5, '#ff4d8c'),
  /** One eye is shut, to take aim. */
  cupid: ({
    skin,
    mood = eye(-11, -23, 6.5, '#3f8cff') +
      line('M6-21Q11-27 17-21', 2.8, DARK) +
      cheeks(19, -13, 5) +
      smile(-12, 6),
  }) =>
    face(skin) +
    mood +
    painted(
      'M-28-22C-38-30-34-42-28-44-30-56-16-62-8-58-4-70 14-68 14-59 26-62 34-50 29-43 36-38 36-28 28-22 27-32 20-31 17-37 10-30 2-33 1-40-6-32-15-33-17-39-24-36-27-32-28-22z',
      '#9a5428',
    ) +
    line('M0-76a19 5.5 0 1 0 .1 0', 4, '#5cc8ff'),
  santa: ({
    skin,
    mood = gaze(10, -27, 5.5, '#4a7ac8') +
      both(painted('M3-34C9-41 19-41 25-35 18-35 11-34 5-30z', '#ffffff')) +
      cheeks(20, -18, 5.5),
  }) =>
    face(skin) +
    mood +
    painted(
      'M-29-26C-20-14-10-18 0-18S20-14 29-26C36-14 34-4 27 2 26 10 16 15 10 13 4 20-4 20-10 13-16 15-26 10-27 2-34-4-36-14-29-26z',
      '#f6f4ff',
    ) +
    both(painted('M0-19C9-23 20-18 25-8 16-7 7-9 0-13z', '#ffffff')) +
    line('M-4-8Q0-4 4-8', 2.4, '#c4506a') +
    dot(0, -20, 5.5, '#f0806a') +
    painted('M-29-38C-32-50 32-50 29-38 12-43-12-43-29-38z', '#ffffff'),
  joker: ({ skin, boots }) =>
    both(dot(29, -30, 9, boots) + dot(31, -18, 7, boots)) +
    face(skin) +
    both(painted('M11-42L18-25 11-8 4-25z', '#5cc8ff')) +
    gaze(11, -25, 6.5, '#3fa648') +
    painted('M-20-14Q0-6 20-14C18 2 8 3 0 3S-18 2-20-14z', boots) +
    painted('M-14-9Q0-3 14-9L11-4Q0 1-11-4z', '#ffffff') +
    dot(0, -18, 5, boots),
  riddler: ({ skin, cape = DARK }) =>
    rounded('M0-56C19-56 26-44 26-30 26-16 10 4 0 4S-26-16-26-30C-26-44-19-56 0-56z', skin) +
    painted(
      'M-30-36C-16-42-6-36 0-33 6-36 16-42 30-36 28-22 16-18 8-21 4-23-4-23-8-21-16-18-28-22-30-36z',
      cape,
    ) +
    wideEyes(12, -29, 6) +
    painted('M-4-24C-3-18-9-12-4-11 2-9 6-12 4-16z', darker(skin, 0.12)) +
    line('M-7-3Q2 2 9-6', 2.6, DARK),
  /** Whoever looks for long sees it look back. */
  statue: ({ skin }) =>
    both(painted('M24-56L34-50 34-20 25-14z', darker(skin, 0.18))) +
    painted('M-27 2C-31-20-31-48-27-68-14-78 14-78 27-68 31-48 31-20 27 2z', skin) +
    painted('M-31-56C-12-65 12-65 31-56L28-43C12-48-12-48-28-43z', lighter(skin, 0.3)) +
    both(
      painted('M6-44L25-42 22-30 8-31z', '#33294a') +
        dot(15, -37, 5.4, '#1fc8e8') +
        dot(14, -38, 2.4, '#e9ffff'),
    ) +
    painted('M-5-50H5L11-20C6-15-6-15-11-20z', lighter(skin, 0.2)) +
    painted('M-16-9C-6-13 6-13 16-9L14-3C6-6-6-6-14-3z', '#5a5068') +
    line('M20-70L15-63 19-58M-24-14L-18-18-20-24', 1.8, darker(skin, 0.4)) +
    painted('M-29-64C-24-76-10-76-2-75-4-68-9-70-11-64-15-60-18-66-21-58-25-54-28-58-29-64z', '#6fae4a'),
  unicorn: ({ skin, colour, boots }) =>
    painted('M0-60C-26-66-40-48-36-30-33-16-42-6-50-4-38 8-16 6-6-8z', boots) +
    painted('M-2-58C-20-60-31-46-27-30-24-18-31-8-36-5-24 2-10-2-4-14z', colour) +
    pony(skin, '#ffc9e6') +
    cheeks(21, -24, 4) +
    painted('M-7-54L1-88 8-55z', GOLD) +
    line('M-4-62L6-65M-2-70L5-73', 2, '#d08a1a') +
    painted('M-2-60C10-68 27-60 28-44 20-50 12-52 7-46 0-54-12-54-20-42-26-54-14-64-2-60z', '#5cc8ff'),
  horse: () =>
    painted('M2-62C-26-68-40-48-36-30-33-16-38-6-44 0-30 6-14 4-6-8z', BEARD) +
    pony('#9a5b3f', '#d9a587') +
    painted('M0-50C5-50 5-36 2-26H-2C-5-36-5-50 0-50z', '#fff2dc') +
    both(line('M6-43L20-44', 3, BEARD)) +
    painted('M0-62C14-66 24-58 22-46 14-52 8-54 2-46-4-54-12-54-18-46-22-58-12-64 0-62z', BEARD),
  /** It has just thought of something. */
  imp: ({ skin }) =>
    both(
      painted('M9-46C15-52 17-62 12-74 29-68 34-50 25-36z', '#ffd98a') +
        painted('M22-34L46-47 38-24 24-16z', darker(skin, 0.15)),
    ) +
    rounded('M0-56C20-56 30-44 29-28 28-10 14-1 0-1S-28-10-29-28C-30-44-20-56 0-56z', skin) +
    wideEyes(11, -30, 8.5) +
    both(painted('M3-36C10-44 20-47 27-44 20-41 12-39 6-32z', DARK)) +
    painted('M-17-17C-5-12 8-12 19-20 17-5 5-1-4-3-11-5-16-10-17-17z', DARK) +
    both(painted('M4-13.5L12-15 9-8z', '#ffffff')),
  pixel: () => pixels(INVADER, 7, '#b58bff'),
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
  /** The players' own. Eyes stay free of hair, for glasses. */
  man: () =>
    both(dot(27, -23, 6, PLAYER_SKIN)) +
    face(PLAYER_SKIN) +
    gaze(11.5, -24, 6.5, '#3f8cff') +
    both(line('M6-34Q12-38 18-35', 2.6, AUBURN)) +
    cheeks(19, -12, 4.6) +
    smile(-11, 6) +
    painted(
      'M-29-24C-37-50-22-63-4-62 6-70 20-66 22-58 34-52 34-38 29-24 27-32 24-38 19-41 10-36-4-38-10-45-14-38-24-38-29-24z',
      CHESTNUT,
    ),
  woman: () =>
    both(
      painted('M26-34C40-44 52-32 50-16 49-6 46 0 40 2 39-6 30-8 28-20z', CHESTNUT) +
        dot(29, -33, 5, '#ff5f8c'),
    ) +
    face(PLAYER_SKIN) +
    gaze(11.5, -24, 7, '#3fa648') +
    both(line('M6-33Q13-37 19-30L23-33', 2.4, DARK)) +
    cheeks(19, -12, 5) +
    smile(-11, 6) +
    painted('M-29-24C-36-50-20-63 0-63S36-50 29-24C27-36 16-42 6-50-4-40-24-38-29-24z', CHESTNUT),
} satisfies Record<string, (look: HeroLook) => string>
