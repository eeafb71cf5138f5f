import { cutout } from '../art/cutout'
import { both, dot, line, painted, rounded } from '../art/lit'
import { moved, at as on, spread } from '../art/strokes'
import { darker, lighter } from '../art/svg'
import { cheeks, DARK, eyes, GOLD, JET, smile, wideEyes } from './faceParts'
import type { HeroLook } from './heroes'
import { pixels } from './pixels'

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

/** Heads of beasts, spirits and living things, by name, each painted upwards from the neck. */
export const creatureFaces = {
  /** Peeled, and pleased with itself. */
  banana: () =>
    rounded('M-3-68C12-72 21-58 22-40 23-20 20-4 14 2H-14C-20-4-23-20-21-40-20-56-14-66-3-68z', '#fff0b8') +
    painted('M-17-38C-22-38-25-40-25-44H25C25-40 22-38 17-38z', DARK) +
    both(painted('M2-44H24C26-32 20-27 14-27 7-27 3-32 2-44z', '#33294a')) +
    both(line('M8-40L12-33', 2.4, '#8f86b8')) +
    line('M-7-20Q4-14 10-22', 2.6, DARK) +
    both(painted('M2-12C14-16 26-22 36-16 46-10 47 0 42 10 36 2 26 2 16 6L2 8z', '#ffc82e')) +
    painted('M-15-11C-6-6 6-6 15-11 14 2 8 12 0 18-8 12-14 2-15-11z', '#ffd84a'),
  /** The hands of the clock are its moustache. */
  clock: () =>
    dot(0, -29, 29, '#e0a02e') +
    dot(0, -29, 24.5, '#fffaf0') +
    moved(spread(12, angle => line(`M${on(angle, 19)}L${on(angle, 22)}`, 2, '#8a6a4a')).join(''), 0, -29) +
    eyes(8.5, -31, 4) +
    `<circle cx="9" cy="-31" r="8.5" fill="none" stroke="${GOLD}" stroke-width="2.6"/>` +
    both(painted('M0-21.5C6-20 9-16 12-17L13-21 21-12 10-10 11-13.5C7-13 3-15 0-17.5z', DARK)) +
    line('M-3-10Q0-8 3-10', 2.2, '#c4506a'),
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
  dumpling: () =>
    cutout({ icon: 'dumpling', joint: [25, 25], size: 90, turn: 45 }) +
    eyes(11, -33, 4) +
    cheeks(19, -25, 4.4) +
    smile(-26, 5),
  egg: ({ skin }) =>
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
  horse: () =>
    painted('M2-62C-26-68-40-48-36-30-33-16-38-6-44 0-30 6-14 4-6-8z', JET) +
    pony('#9a5b3f', '#d9a587') +
    painted('M0-50C5-50 5-36 2-26H-2C-5-36-5-50 0-50z', '#fff2dc') +
    both(line('M6-43L20-44', 3, JET)) +
    painted('M0-62C14-66 24-58 22-46 14-52 8-54 2-46-4-54-12-54-18-46-22-58-12-64 0-62z', JET),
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
  lich: ({ skin }) =>
    rounded('M0-55C20-55 28-44 28-28 28-10 14-2 0-2S-28-10-28-28C-28-44-20-55 0-55z', lighter(skin, 0.35)) +
    both(painted('M5-28C6-37 19-39 21-29 20-21 8-20 5-28z', '#28407c') + dot(13, -28, 4.2, '#5cf0ff')) +
    both(painted('M4-36C10-43 20-45 26-41 21-39 12-37 6-32z', '#f2fdff')) +
    painted(
      'M-28-24L-20-18C-8-22 8-22 20-18L28-24 25-6 19-10 15 8 8 0 0 22-8 0-15 8-19-10-25-6z',
      '#f2fdff',
    ) +
    line('M-6-13Q1-10 7-14', 2.4, '#28407c'),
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
  pixel: () => pixels(INVADER, 7, '#b58bff'),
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
  weaver: () =>
    cutout({ icon: 'star', joint: [16, 28.5], size: 94 }) +
    eyes(10, -41, 4.4) +
    cheeks(19, -33, 4.4) +
    smile(-32, 6),
} satisfies Record<string, (look: HeroLook) => string>
