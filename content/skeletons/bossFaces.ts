import { both, dot, line, painted, rounded } from '../art/lit'
import { moved } from '../art/strokes'
import { darker, lighter } from '../art/svg'
import type { HeroLook } from './heroes'
import { EMBER, glare, spectre } from './monsterBodies'
import { peopleFaces } from './peopleFaces'

const DARK = '#2e1a2c'
const BONE = '#fff4dc'

/** A mane of fire, blown back. */
const burning =
  'M4-38C-2-50-12-58-26-60-20-54-18-48-20-42-30-46-40-44-46-38-36-36-32-32-30-26-40-26-48-20-50-12-42-14-36-12-32-8-38-4-42 4-40 12-34 8-28 8-24 10-26 16-24 22-20 26-14 14-4 8 2-4 8-16 10-28 4-38z'

const boar = ({ skin }: HeroLook): string =>
  painted('M2-28C-4-46 4-54 14-58 22-50 24-38 20-26z', darker(skin, 0.25)) +
  painted('M7-32C4-42 8-48 13-51 17-45 18-38 16-30z', '#ff9db0') +
  painted(
    'M-22-36C-2-42 18-36 28-24 36-16 46-16 56-18L60 4C50 8 42 10 36 16 24 26 2 26-18 18-26 0-28-20-22-36z',
    skin,
  ) +
  painted('M55-21C62-23 66-18 67-8 68 2 65 7 59 7 54 6 52-18 55-21z', '#ff9db0') +
  line('M61-11V-3', 3.4, DARK) +
  line('M30 9C38 9 44 7 50 4', 2.6, DARK) +
  painted('M32 12C28-4 34-16 46-24 43-12 46 0 48 8 44 14 36 16 32 12z', BONE) +
  dot(24, -11, 5.5, EMBER) +
  dot(25, -10, 2.4, DARK) +
  line('M15-22L32-16', 4.4, darker(skin, 0.5))

/**
 * Heads of bosses, in few large strokes, as they are small on the path. Beasts look to the right, and their fur or fire hides
 * where the neck meets the body.
 */
export const bossFaces = {
  ironBoar: look =>
    boar(look) +
    painted(
      'M-14-46L2-40-2-30 10-24 0-16 10-8 0-2 8 8-4 10-2 22-14 20-24 24C-34 0-32-28-14-46z',
      darker(look.skin, 0.25),
    ),
  /** With its tusks ahead, and a neck on fire. */
  furiousBoar: look =>
    moved(
      boar(look) + moved(painted(burning, '#ff6a1f'), 2, 0) + moved(painted(burning, EMBER), -3, -3, 0.62),
      0,
      0,
      1,
      18,
    ),
  troll: ({ skin }) =>
    both(painted('M20-40C28-50 38-56 49-57 48-44 40-30 26-22z', darker(skin, 0.15))) +
    painted('M-9-52L-20-68-6-63 0-76 8-63 21-68 10-52z', '#5a2f6e') +
    rounded(
      'M0-60C18-60 25-48 26-36 38-28 40-6 26 2 12 9-12 9-26 2-40-6-38-28-26-36-25-48-18-60 0-60z',
      skin,
    ) +
    both(dot(13, -31, 6.4, EMBER) + dot(11.5, -30, 2.8, DARK)) +
    painted('M-30-38C-20-46-8-44 0-38 8-44 20-46 30-38 24-32 10-34 0-31-10-34-24-32-30-38z', '#5a2f6e') +
    rounded('M0-32C6-30 12-20 11-15 8-9-8-9-11-15-12-20-6-30 0-32z', lighter(skin, 0.25)) +
    painted('M-25-5C-12-11 12-11 25-5 18 3-18 3-25-5z', DARK) +
    both(painted('M11 0L15-19 23-3z', BONE)),
  demonLord: ({ skin }) =>
    rounded(
      'M0-62C18-62 30-52 30-36 30-22 24-10 14-2 6 5-6 5-14-2-24-10-30-22-30-36-30-52-18-62 0-62z',
      skin,
    ) +
    both(painted('M0-31C10-34 20-42 33-49 30-38 20-34 4-27z', DARK)) +
    painted('M-14-60L0-40 14-60C6-64-6-64-14-60z', DARK) +
    both(painted('M5-29C11-36 20-39 27-39 26-28 14-22 5-29z', EMBER) + dot(15, -31, 2.6, DARK)) +
    painted('M-20-18C-8-13 8-13 20-18 17-3-17-3-20-18z', DARK) +
    both(painted('M7-15L15-16.500 12-6z', BONE)) +
    painted('M-8-2L0 16 8-2C3 1-3 1-8-2z', DARK),
  ghostCaptain: () => moved(spectre(), 0, 8),
  moonWolf: ({ skin }) =>
    painted('M-2-30L0-60 16-36z', darker(skin, 0.35)) +
    painted(
      'M-22-22C-14-36-6-38 0-38L-8-60 14-42C24-40 30-32 36-27L58-22C64-20 63-12 57-11L34-8 26-4 48 2C50 8 44 11 38 11L18 12 12 24 2 18-6 30-14 18-26 22-24 10-36 8-27-2-38-10-26-13-32-25-20-24z',
      skin,
    ) +
    painted('M57-11L34-8 26-4 48 2C50 8 44 11 38 11L18 12 12 24 4 12C8-2 18-12 34-15z', lighter(skin, 0.65)) +
    painted('M34-8L26-4 48 2 44-10z', '#8a1f3a') +
    painted('M38-9L42 0 45-10zM50-11L52-3 55-11zM34-2L37-8 40 0z', BONE) +
    dot(59, -20, 5, DARK) +
    painted('M14-26C19-32 25-30 30-24 24-21 18-21 14-26z', EMBER),
  /** With wild hair, under a tiny hat. */
  madJester: ({ skin, colour, boots }) =>
    both(painted('M8-48C12-58 24-62 37-60 33-56 35-51 45-49 39-45 39-40 45-35 37-33 33-28 26-20z', colour)) +
    painted('M-11-53L2-76 13-53z', boots) +
    dot(2, -76, 5, EMBER) +
    rounded('M0-56C18-56 28-44 28-28 28-10 14 2 0 2S-28-10-28-28C-28-44-18-56 0-56z', skin) +
    both(painted('M12-44L18-27 12-10 6-27z', boots)) +
    glare(11, -27, 8) +
    dot(0, -19, 4.5, '#e2304c') +
    painted('M-22-17Q0-4 22-17C20 2 8 4 0 4S-20 2-22-17z', DARK) +
    painted('M-17-12Q0-2 17-12L14-4Q0 1-14-4z', BONE),
  /** A cliff with a fire in it. */
  golem: ({ skin }) =>
    painted('M-26 0L-33-26-27-56-14-69 11-71 27-58 33-26 26 0 12 8-12 8z', lighter(skin, 0.2)) +
    painted('M11-71L27-58 33-26 26 0 12 8 16-20 22-46z', darker(skin, 0.12)) +
    painted('M-28-54L-14-70 11-72 5-62-4-65-10-56-19-59z', '#7fb84a') +
    both(
      painted('M4-36L25-43 24-29 8-26z', DARK) + dot(14.5, -34, 6, '#ff7a1f') + dot(14.5, -34, 3, '#fff2a8'),
    ) +
    painted('M0-34L-9-44-32-42-30-55-12-53 0-46 12-53 30-55 32-42 9-44z', darker(skin, 0.45)) +
    painted('M-4-35H4L9-19H-9z', lighter(skin, 0.35)) +
    painted('M-21-12L-11-15 0-12 11-15 21-12 16 2 7-2 0 2-7-2-16 2z', DARK) +
    painted('M-15-9L-10-11 0-8 10-11 15-9 12-3 7-6 0-2-7-6-12-3z', '#ff7a1f'),
  jailer: ({ skin, colour }) =>
    both(dot(28, -21, 6, skin)) +
    rounded('M0-48C20-48 29-36 29-24 29-6 18 4 0 4S-29-6-29-24C-29-36-20-48 0-48z', skin) +
    glare(11, -25, 8) +
    both(painted('M0-15C9-21 19-17 31-19 30-6 15 0 0-7z', '#4a2c1c')) +
    dot(0, -16, 5.5, darker(skin, 0.12)) +
    painted('M-29-40C-46-58-24-70 0-70S46-58 29-40z', colour) +
    painted('M-30-44Q0-54 30-44C32-36 26-34 22-34Q0-42-22-34C-26-34-32-36-30-44z', DARK) +
    dot(0, -58, 6.5, EMBER),
  broodQueen: look =>
    peopleFaces.vampire({
      ...look,
      mood:
        glare(11, -26, 9) +
        painted('M-13-13Q0-8 13-13 12-2 0-2T-13-13z', '#8a1f3a') +
        both(painted('M4-11.5H10L7-2z', BONE)),
    }),
  /** With a nose that has been stirred with. */
  swampHag: ({ skin }) =>
    painted('M0-58C34-58 40-30 36-8L44 12 30 8 24 20H-24L-30 8-44 12-36-8C-40-30-34-58 0-58z', '#4a2f5e') +
    rounded('M0-50C20-50 28-40 27-26 26-10 14 2 0 8-14 2-26-10-27-26-28-40-20-50 0-50z', skin) +
    glare(12, -28, 8.5) +
    painted(
      'M-27-44C-10-46-6-40-4-32-14-38-22-34-28-22zM27-44C12-46 8-42 6-36 16-38 24-34 28-22z',
      '#4a2f5e',
    ) +
    line('M-12-4Q0-9 13-5', 3, DARK) +
    painted('M6-6H11L9 0z', BONE) +
    painted('M-4-28C4-30 8-20 6-14 2-6-10-4-17-2-15-10-8-12-6-18z', darker(skin, 0.2)) +
    dot(-9, -8, 2.4, '#c8e05a'),
  /** Green all over, behind a black mask. */
  starThief: () =>
    both(line('M8-52Q14-66 24-68', 4, '#3d9a4a') + dot(25, -69, 5, EMBER)) +
    rounded('M0-60C24-60 38-48 36-32 34-14 16 2 0 2S-34-14-36-32C-38-48-24-60 0-60z', '#6fd45a') +
    painted('M-36-36C-20-44 20-44 36-36L40-46 44-30 36-24C24-12 8-14 0-20-8-14-24-12-36-24z', DARK) +
    glare(14, -28, 9) +
    line('M-8-5Q2 0 10-8', 3, DARK),
} satisfies Record<string, (look: HeroLook) => string>
