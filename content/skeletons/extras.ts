import { cutout } from '../art/cutout'
import { moved, spread } from '../art/strokes'
import { darker, lighter } from '../art/svg'
import { bossExtras } from './bossParts'
import type { HeroLook } from './heroes'
import { both, dot, line, painted, spiky } from './limbs'

type Draw = (look: HeroLook) => string

/** Each is drawn around the neck: the face reaches up to -56 and 28 to each side, the ground lies at about 38. */
export interface Extra {
  /** On the head, and moves with it. */
  head?: Draw
  /** The same, but behind it. */
  behind?: Draw
  /** On the back: wings, capes, burdens. */
  back?: Draw
}

const GOLD = '#ffc445'
const WHITE = '#f6f4ff'

const batWing = 'M4 4C12-20 32-40 60-46 54-32 56-18 60-2 50-8 42-6 38 6 30-2 20 0 12 12z'
const batWings = (colour: string): string =>
  both(
    painted(batWing, colour) +
      line('M8 4C20-14 38-30 58-44M12 4C26-8 42-12 58-4M12 6C20 0 28-2 37 4', 2, darker(colour, 0.35)),
  )

/** What makes an outline one hero's own: it stands out from head and body, with air between. */
export const extras = {
  // Hats.
  tallHat: {
    head: ({ dye = '#2f8df5' }) =>
      moved(
        painted(
          'M-23-32C-17-52-10-70 2-82 10-90 24-88 32-76 22-78 16-74 17-66 18-54 21-44 23-32 8-38-8-38-23-32z',
          dye,
        ) + painted('M-23-32C-8-38 8-38 23-32L22-40C8-45-8-45-21-40z', GOLD),
        0,
        5,
      ),
  },
  tallCrown: {
    head: () =>
      moved(
        painted('M-24-36L-36-70-17-56 0-82 17-56 36-70 24-36C9-42-9-42-24-36z', GOLD) +
          dot(-36, -71, 4.5, '#e2304c') +
          dot(0, -83, 5, '#3fa9f5') +
          dot(36, -71, 4.5, '#e2304c') +
          line('M-23-42C-9-47 9-47 23-42', 3, '#c9860f'),
        0,
        14,
      ),
  },
  coneHat: {
    head: () =>
      painted('M0-86C10-72 34-54 60-44 38-34-38-34-60-44-34-54-10-72 0-86z', '#e8b45a') +
      line('M0-84L-26-41M0-84L26-41M0-84V-38', 1.6, '#a8702a'),
  },
  foolsCap: {
    head: ({ colour }) =>
      moved(
        painted('M-24-40C-24-58-38-68-54-52-54-76-24-84-2-58z', colour) +
          painted('M24-40C24-58 38-68 54-52 54-76 24-84 2-58z', '#ffcf3e') +
          painted('M-24-40C-20-58-8-70 3-90 12-70 22-58 24-40 10-46-10-46-24-40z', '#e2304c') +
          dot(-54, -50, 6, GOLD) +
          dot(54, -50, 6, GOLD) +
          dot(3, -92, 6, GOLD),
        0,
        4,
        1,
      ),
  },
  bicorne: {
    head: () =>
      painted(
        'M-54-30C-50-48-30-52-22-62-12-76 12-76 22-62 30-52 50-48 54-30 40-38 20-42 0-42S-40-38-54-30z',
        '#28407c',
      ) +
      line('M-51-32C-38-40-20-44 0-44S38-40 51-32', 3, GOLD) +
      dot(0, -57, 6, GOLD),
  },
  bowler: {
    head: ({ colour }) =>
      painted('M-22-48C-24-84 24-84 22-48z', darker(colour, 0.45)) +
      painted('M-40-50C-24-46 24-46 40-50 36-40 20-39 0-39S-36-40-40-50z', darker(colour, 0.45)) +
      painted('M-22-54C-8-51 8-51 22-54V-48C8-45-8-45-22-48z', '#a77af0'),
  },
  wideBrim: {
    head: () => painted('M-62-50C-44-42-30-47 0-47S44-42 62-50C54-34 30-33 0-33S-54-34-62-50z', '#6a4230'),
  },
  ingot: {
    head: () =>
      painted('M-19-62C-20-88 20-88 19-62z', lighter(GOLD, 0.3)) +
      painted('M-46-74C-34-60-22-60 0-60S34-60 46-74C44-50 26-42 0-42S-44-50-46-74z', GOLD) +
      line('M-38-62C-24-54 24-54 38-62', 2.4, '#c9860f'),
  },
  nightcap: {
    head: () =>
      painted(
        'M-20-44C-18-66 2-78 24-74 40-70 48-56 46-42L38-42C36-52 28-56 20-52 22-48 23-46 22-42 8-50-8-50-20-44z',
        '#e2304c',
      ) + dot(42, -38, 8, WHITE),
  },
  hood: {
    behind: ({ colour }) =>
      painted(
        'M-30-90C6-86 38-62 40-26 40-8 30 4 0 6-30 4-40-8-38-28-37-46-30-56-18-66-14-74-20-84-30-90z',
        colour,
      ),
  },
  headband: {
    behind: () =>
      painted('M-18-36C-30-46-42-38-58-50-56-40-52-36-46-34-34-28-26-30-18-30z', '#e2304c') +
      painted('M-18-34C-28-30-36-20-50-20-46-14-40-12-34-14-26-16-20-24-16-28z', '#e2304c'),
  },
  aerials: {
    behind: () =>
      line('M-4-46L-30-78M4-46L34-74', 3.8, '#8b93a8') +
      dot(-31, -80, 5.5, '#e2304c') +
      dot(35, -75, 5.5, '#e2304c'),
  },

  // Ears, horns and what else grows on a head.
  longEars: {
    behind: ({ skin }) => both(painted('M16-36C28-44 42-52 58-52 50-36 36-22 16-18z', skin)),
  },
  hareEars: {
    head: () =>
      painted('M-4-46C-2-66-6-92-16-100-26-96-26-70-19-44z', '#e6e2ee') +
      painted('M-9-52C-8-68-11-84-16-90-21-84-20-66-16-50z', '#ff9db0') +
      painted('M4-46C2-64 6-82 18-88 32-90 44-78 46-62 36-68 30-72 24-70 18-66 18-54 19-44z', '#e6e2ee') +
      painted('M9-52C9-66 12-76 20-79 28-80 34-76 38-72 30-76 24-76 20-72 15-66 15-58 15-50z', '#ff9db0'),
  },
  roundEars: {
    behind: ({ skin }) => both(dot(29, -45, 21, skin) + dot(30, -44, 14, '#ffb0b8')),
  },
  woollyEars: {
    behind: ({ skin }) => {
      const wool = spread(7, angle => dot(32 + 12 * Math.cos(angle), -42 + 12 * Math.sin(angle), 10, skin))
      return both(wool.join('') + dot(32, -42, 13, lighter(skin, 0.6)))
    },
  },
  jackalEars: {
    head: ({ skin }) =>
      both(
        painted('M8-44C12-62 20-78 30-90 36-72 36-52 30-34z', skin) +
          painted('M15-46C18-60 23-70 29-79 32-66 32-54 27-42z', darker(skin, 0.45)),
      ),
  },
  hangingEars: {
    behind: () => both(painted('M18-50C34-56 48-44 50-24 50-10 40-10 35-20 30-28 24-32 18-36z', '#7a4a35')),
  },
  earTufts: {
    behind: () => both(painted('M10-58C18-66 24-78 34-90 40-76 38-58 30-44z', '#7a5236')),
  },
  bullHorns: {
    behind: () => both(painted('M14-40C30-40 42-50 38-76 58-66 60-30 32-24 24-23 18-26 14-30z', '#f4e4c0')),
  },
  warHorns: {
    behind: () => both(painted('M14-46C26-52 30-62 26-84 44-74 48-44 24-32z', '#f4e4c0')),
  },
  feathers: {
    behind: () =>
      line('M-6-40C-8-74-32-94-56-80M6-40C8-74 32-94 56-80', 6, '#e2304c') +
      line('M-7-48C-10-74-32-90-54-80M7-48C10-74 32-90 54-80', 1.6, GOLD),
  },
  crest: {
    behind: () =>
      painted('M4-54C0-86-44-90-56-58-62-40-54-24-60-10-48-12-40-20-36-30-30-42-20-44-8-40z', '#e2304c'),
  },
  stalk: {
    head: () =>
      painted('M-8-50C-6-66-16-74-30-74-28-86-2-88 8-50z', '#4f8a3a') +
      line('M4-54C16-70 34-74 38-62 40-54 30-52 30-60', 3.4, '#4f8a3a'),
  },
  icicles: {
    behind: () => painted('M-30-28L-46-60-25-52-28-80-9-62 0-94 9-62 28-80 25-52 46-60 30-28z', '#8fdcff'),
    back: () => painted('M-4 14L-24-10-40-24-38-8-60-12-48 6-62 16-36 22z', '#8fdcff'),
  },

  // Around a face and on it.
  mane: {
    behind: () => painted(spiky(0, -28, 13, 50, 36), '#8a5548'),
  },
  rays: {
    behind: () => painted(spiky(0, -28, 11, 58, 30), '#ff8a2a'),
  },
  star: {
    behind: () => painted(spiky(0, -28, 5, 62, 31), GOLD),
  },
  nimbus: {
    behind: () => line('M0-68a40 40 0 1 0 .1 0', 5, GOLD),
  },
  moustache: {
    head: () =>
      both(painted('M0-20C8-26 18-24 26-19 36-13 42-18 40-28 52-20 46-4 32-5 20-6 8-6 0-13z', '#4a3328')),
  },
  longBeard: {
    head: () => painted('M-16-14C-20 4-8 24 0 36 8 24 20 4 16-14 8-8-8-8-16-14z', '#2d2433'),
  },
  smile: {
    head: () =>
      both(
        '<ellipse cx="5.5" cy="-17" rx="2.6" ry="3.6" fill="#3d2433"/><circle cx="6.3" cy="-18.4" r="1" fill="#fff"/><circle cx="10" cy="-11" r="2.2" fill="#ff8fa8"/>',
      ) + line('M-3-11C-1-8 1-8 3-11', 1.8, '#3d2433'),
  },
  hatching: {
    head: () =>
      painted(
        'M-25-40L-16-32-8-42 0-32 9-43 17-33 25-41 24-28 16-22 8-31 0-21-8-30-16-21-25-28z',
        '#3a2c3c',
      ) + both('<ellipse cx="8" cy="-29" rx="3" ry="4" fill="#ffe27a"/>'),
    behind: () => both(painted('M12-70C14-80 22-90 34-92 34-80 32-68 24-58z', GOLD)),
    back: () => moved(batWings('#35b597'), 0, -30, 0.84),
  },

  // On the back.
  collar: {
    back: ({ cape = '#e2304c' }) => both(painted('M0 8L46-42C48-20 40 0 20 12z', cape)),
  },
  batCape: {
    back: ({ cape = '#e2304c' }) =>
      painted(
        'M0-4C26 0 44 10 60 34 48 28 38 30 34 40 24 32 10 32 0 38-10 32-24 32-34 40-38 30-48 28-60 34-44 10-26 0 0-4z',
        cape,
      ),
  },
  mantle: {
    back: ({ cape = '#d8344a' }) =>
      painted('M-12-4C-34 4-50 18-58 32-40 43 40 43 58 32 50 18 34 4 12-4z', WHITE) +
      painted('M-12-4C-32 4-46 16-52 28-36 36 36 36 52 28 46 16 32 4 12-4z', cape),
  },
  windCape: {
    back: ({ cape = '#33294a' }) =>
      painted('M10-2C-12-6-34 6-62-6-54 6-60 14-56 26-44 22-36 32-24 30-10 28 4 34 10 30z', cape),
  },
  banners: {
    back: () =>
      line('M6 14L-22-74M6 14L-46-44', 3, '#8a5a35') +
      painted('M-21-78L-58-72-48-62-54-50-15-56z', '#e2304c') +
      painted('M-46-46L-66-28-54-22-54-8-33-28z', '#ffcf3e'),
  },
  sack: {
    back: () =>
      painted('M-4 6C-14-8-20-20-26-30L-38-40-24-38-28-50-14-38C-10-20-2-8 4 0z', '#8a5a35') +
      painted('M-6-8C-22-34-62-26-62 6-62 30-40 36-16 34z', '#b07a48'),
  },
  wheel: {
    back: () => {
      const teeth = spread(
        10,
        angle =>
          `<rect x="-6" y="-58" width="12" height="14" rx="3" fill="#a9a6c0" transform="translate(0 -20) rotate(${((angle * 180) / Math.PI).toFixed(0)})"/>`,
      )
      return `${teeth.join('')}<circle cy="-20" r="46" fill="none" stroke="#c6c4d8" stroke-width="8"/>`
    },
  },
  chain: {
    back: () =>
      [
        [-28, -14],
        [-36, -7],
        [-42, -16],
      ]
        .map(([x, y]) => line(`M${x - 4} ${y}a4 3 0 1 0 8 0a4 3 0 1 0-8 0`, 2.6, '#8b90a6'))
        .join('') + dot(-52, -11, 13, '#5a5f78'),
  },
  batWings: {
    back: ({ skin }) => moved(batWings(darker(skin, 0.35)), 0, -4, 0.86),
  },
  dragonWings: {
    back: () => moved(batWings('#e2508c'), 0, 4, 0.98),
  },
  featherWings: {
    back: () =>
      both(
        painted(
          'M2 10C10-18 30-40 62-42 62-32 58-26 52-22 58-20 56-10 46-8 50-4 46 4 36 4 38 10 28 16 16 14z',
          WHITE,
        ) + line('M20 0C30-14 40-20 52-22M22 4C30-4 38-7 46-8', 1.8, '#c6c0e0'),
      ),
  },
  owlWing: {
    back: () =>
      moved(
        painted(
          'M-14-40C-30-60-48-74-62-76-58-70-60-66-62-62-56-60-58-54-60-50-54-48-56-42-56-38-50-36-50-30-50-26-42-26-38-20-34-12-26-8-20-14-16-24z',
          '#7a5236',
        ) +
          line(
            'M-62-62C-50-62-40-56-32-48M-60-50C-50-50-42-44-34-38M-56-38C-48-38-42-34-34-28',
            1.8,
            '#54361f',
          ),
        2,
        18,
      ),
  },
  flippers: {
    back: () => both(painted('M18-58C32-52 44-40 52-18 40-20 30-30 22-40z', '#4a2a8c')),
  },
  tailFeathers: {
    back: () =>
      painted(
        'M-10 28C-26 26-40 18-44 6-56 4-62-8-60-18-54-14-50-14-47-14-52-26-46-38-38-42-36-34-32-30-29-28-28-36-22-42-16-42-16-20-6 0 0 10z',
        '#f4f4f8',
      ),
  },
  twin: {
    back: () => moved(cutout({ icon: 'alien-monster', joint: [16, 16], size: 44 }), -42, -74),
  },
  sporeling: {
    back: () =>
      painted('M-46 0C-44-8-44-12-46-18H-34C-36-12-36-8-34 0z', '#ffd9cc') +
      painted('M-58-14C-58-36-22-36-22-14-30-10-50-10-58-14z', '#f0405c'),
  },
  ...bossExtras,
} satisfies Record<string, Extra>

export type ExtraName = keyof typeof extras

/** All that the look wears in one of the places. */
export const worn = (look: HeroLook, where: keyof Extra): string =>
  (look.extras ?? []).map(name => (extras[name] as Extra)[where]?.(look) ?? '').join('')
