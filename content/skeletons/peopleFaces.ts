import { both, dot, line, painted, rounded } from '../art/lit'
import { moved } from '../art/strokes'
import { darker } from '../art/svg'
import { cheeks, DARK, eye, eyes, GOLD, gaze, JET, smile, wideEyes } from './faceParts'
import type { HeroLook } from './heroes'

const AUBURN = '#6a2c1e'
const COPPER = '#d8582a'
const CHESTNUT = '#8f5230'
export const PLAYER_SKIN = '#ffcfa6'

/** Up to where hair or a hat begins. */
const face = (skin: string): string =>
  rounded('M0-48C18-48 27-42 27-29 27-11 14-2 0-2S-27-11-27-29C-27-42-18-48 0-48z', skin)

/** Heads of people, by name, each painted upwards from the neck. */
export const peopleFaces = {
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
  general: ({ skin, colour }) =>
    painted('M-27-34C-30-66-16-72 0-72S30-66 27-34z', colour) +
    rounded('M0-54C20-54 27-42 26-28 25-10 14-2 0-2S-25-10-26-28C-27-42-20-54 0-54z', skin) +
    painted('M-28-38C-26-54 26-54 28-38 12-47-12-47-28-38z', GOLD) +
    dot(0, -52, 6, '#e2304c') +
    wideEyes(10, -30, 6) +
    both(painted('M4-36C10-42 18-45 25-44 22-38 14-36 5-33z', JET)) +
    both(painted('M0-20C8-22 18-18 24-8 16-9 8-12 0-15z', JET)) +
    painted('M-20-14C-8-10 8-10 20-14 20 2 10 22 0 36-10 22-20 2-20-14z', JET) +
    painted('M-5-12Q0-9 5-12 4-7-4-7-5-12z', '#ff9db0'),
  genie: ({ skin, colour }) =>
    both(dot(28, -26, 6, skin) + line('M29-19a4 4 0 1 0 .1 0', 2.4, GOLD)) +
    face(skin) +
    wideEyes(11, -27, 6.5) +
    both(painted('M3-34C9-42 20-43 26-36 19-38 11-36 5-31z', JET)) +
    painted(
      'M-26-20C-20-10-12-19 0-19S20-10 26-20C27-4 12 0 7 4 4 10 8 15 14 14 8 22-6 18-6 5-14 0-27-4-26-20z',
      JET,
    ) +
    painted('M-12-14Q0-10 12-14 10-3 0-3T-12-14z', '#ffffff') +
    painted('M-31-36C-42-58-22-74 0-74S42-58 31-36C12-45-12-45-31-36z', colour) +
    line('M-29-46C-10-64 14-66 24-68M-20-42C0-56 22-58 34-54', 2.4, darker(colour, 0.3)) +
    dot(0, -52, 7, GOLD) +
    dot(0, -52, 4, '#3fd0c0'),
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
  joker: ({ skin, boots }) =>
    both(dot(29, -30, 9, boots) + dot(31, -18, 7, boots)) +
    face(skin) +
    both(painted('M11-42L18-25 11-8 4-25z', '#5cc8ff')) +
    gaze(11, -25, 6.5, '#3fa648') +
    painted('M-20-14Q0-6 20-14C18 2 8 3 0 3S-18 2-20-14z', boots) +
    painted('M-14-9Q0-3 14-9L11-4Q0 1-11-4z', '#ffffff') +
    dot(0, -18, 5, boots),
  king: ({
    skin,
    mood = gaze(11, -19, 6, '#5a3420') +
      both(line('M5-28Q12-31 19-28', 2.8, JET)) +
      line('M-6-9Q3-4 9-11', 2.6, darker(skin, 0.6)),
  }) =>
    both(painted('M0-46C28-50 37-38 34-28 41-24 39-15 34-14 34-6 26-4 18-8z', JET)) +
    face(skin) +
    mood +
    painted('M-29-20C-34-56 34-56 29-20 27-30 22-35 14-37 6-30-6-30-12-37-20-36-27-31-29-20z', JET),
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
  riddler: ({ skin, cape = DARK }) =>
    rounded('M0-56C19-56 26-44 26-30 26-16 10 4 0 4S-26-16-26-30C-26-44-19-56 0-56z', skin) +
    painted(
      'M-30-36C-16-42-6-36 0-33 6-36 16-42 30-36 28-22 16-18 8-21 4-23-4-23-8-21-16-18-28-22-30-36z',
      cape,
    ) +
    wideEyes(12, -29, 6) +
    painted('M-4-24C-3-18-9-12-4-11 2-9 6-12 4-16z', darker(skin, 0.12)) +
    line('M-7-3Q2 2 9-6', 2.6, DARK),
  sage: ({ skin }) =>
    both(painted('M20-44C32-40 34-18 28-4L20-10z', '#f6f4ff')) +
    rounded('M0-56C20-56 28-44 28-28 28-10 14-2 0-2S-28-10-28-28C-28-44-20-56 0-56z', skin) +
    eyes(11, -24, 4.6) +
    both(painted('M4-33C10-37 21-35 27-27 19-30 12-30 5-29z', '#ffffff')) +
    cheeks(20, -16, 4.4) +
    painted('M-20-12C-10-16 10-16 20-12 18 4 8 18 0 30-8 18-18 4-20-12z', '#f6f4ff') +
    both(painted('M0-17C8-19 18-14 26-2 16-3 8-6 0-11z', '#dcd6ea')) +
    line('M-4-9Q0-6 4-9', 2.2, '#c4506a'),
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
  vampire: ({
    skin,
    mood = gaze(11, -24, 6.5, '#f0284c') +
      both(line('M5-30Q12-34 19-28L25-32', 2.8, JET)) +
      both(painted('M3-10H7.5L5.5-3.5z', '#ffffff')) +
      line('M-8-11Q0-7 9-13', 3.4, '#c8143c'),
  }) =>
    painted(
      'M0-56C30-56 34-34 34-20 34-4 42 4 40 14 30 18 20 12 14 4 8-4-8-4-14 4-20 12-30 18-40 14-42 4-34-4-34-20-34-34-30-56 0-56z',
      JET,
    ) +
    both(painted('M23-32L42-44 36-20 25-16z', skin)) +
    face(skin) +
    mood +
    painted('M-28-16C-35-48-20-63 2-63S35-48 28-16C27-32 18-42 4-53-6-40-25-36-28-16z', JET) +
    line('M-20-45C-14-53-8-56-1-57', 2.6, '#7a6a94'),
  warrior: ({ skin }) =>
    painted('M-29-26C-34-58-16-64 0-62S34-58 29-26L20-4H-20z', AUBURN) +
    rounded('M0-56C18-56 26-44 26-30 26-10 14-2 0-2S-26-10-26-30C-26-44-18-56 0-56z', skin) +
    wideEyes(11, -32, 7) +
    both(painted('M3-35C9-43 19-48 27-46 24-39 14-37 5-31z', AUBURN)) +
    painted('M-27-22C-18-12-10-20 0-20S18-12 27-22C28-2 14 8 0 12-14 8-28-2-27-22z', AUBURN) +
    painted('M-11-14Q0-10 11-14 9-3 0-3T-11-14z', '#8a1f3a') +
    both(painted('M4-3L7-16 11-6z', '#ffffff')),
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
