import { both, dot, line, painted, spiky, tousled } from '../art/lit'
import { moved, spread } from '../art/strokes'
import { darker, lighter } from '../art/svg'
import { bossExtras } from './bossParts'
import { creatureFaces } from './creatureFaces'
import type { HeroLook } from './heroes'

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

const bicorne: Draw = ({ colour }) =>
  painted(
    'M-54-30C-50-48-30-52-22-62-12-76 12-76 22-62 30-52 50-48 54-30 40-38 20-42 0-42S-40-38-54-30z',
    colour,
  ) +
  line('M-51-32C-38-40-20-44 0-44S38-40 51-32', 3, GOLD) +
  dot(0, -57, 6, GOLD)

/** What makes an outline one hero's own: it stands out from head and body, with air between. */
export const extras = {
  // Hats.
  tallHat: {
    head: ({ colour }) =>
      moved(
        painted('M-29-38C-19-54-10-70 2-82 10-90 24-88 32-76 22-78 16-74 17-66 18-56 22-48 29-38z', colour) +
          painted('M-46-32C-34-44-16-42 0-42S34-44 46-32C34-27 16-34 0-34S-34-27-46-32z', colour) +
          painted('M-22-38C-8-34 8-34 22-38L21-46C8-50-8-50-20-46z', GOLD),
        0,
        5,
      ),
  },
  tallCrown: {
    head: () =>
      moved(
        painted('M-25-40C-40-88 40-88 25-40z', '#c4283e') +
          painted('M-24-36L-36-70-17-56 0-82 17-56 36-70 24-36C9-42-9-42-24-36z', GOLD) +
          dot(-36, -71, 4.5, '#e2304c') +
          dot(0, -83, 5, '#3fa9f5') +
          dot(36, -71, 4.5, '#e2304c') +
          line('M-23-42C-9-47 9-47 23-42', 3, '#c9860f'),
        0,
        9,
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
  bicorne: { head: bicorne },
  /** Above higher eyes. */
  highBicorne: { head: look => moved(bicorne(look), 0, -19, 0.94) },
  bowler: {
    head: ({ colour }) =>
      painted('M-22-48C-24-84 24-84 22-48z', darker(colour, 0.45)) +
      painted('M-40-50C-24-46 24-46 40-50 36-40 20-39 0-39S-36-40-40-50z', darker(colour, 0.45)) +
      painted('M-22-54C-8-51 8-51 22-54V-48C8-45-8-45-22-48z', '#a77af0'),
  },
  wideBrim: {
    head: () => painted('M-62-50C-44-42-30-47 0-47S44-42 62-50C54-34 30-33 0-33S-54-34-62-50z', '#6a4230'),
  },
  /** Of an official in old China. */
  wingedHat: {
    head: () =>
      both(painted('M20-49C30-47 34-55 46-57 58-58 60-43 49-41 38-40 30-44 20-43z', '#33294a')) +
      painted('M-25-46C-32-86 32-86 25-46z', '#33294a') +
      painted('M-29-38C-30-64 30-64 29-38 12-45-12-45-29-38z', '#4a3d68') +
      line('M-28-40C-12-47 12-47 28-40', 3.4, GOLD) +
      dot(0, -52, 6, '#3fd08a'),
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
    head: ({ skin }) =>
      both(
        painted('M20-12C17-18 18-26 22-28 28-29 34-32 40-37 39-26 31-15 20-12z', skin) +
          painted('M22-17C21-20 22-23 25-24 29-25 32-27 36-30 34-24 29-18 22-17z', '#f08a3c'),
      ),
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
      both(painted('M4-40C6-76 32-98 60-82 62-79 60-76 56-76 34-86 14-70 11-40z', '#e2304c')) +
      both(line('M8-46C12-74 34-88 54-80', 1.6, GOLD)),
    head: () => painted('M-21-42Q0-53 21-42L20-35Q0-45-20-35z', GOLD) + dot(0, -45, 4.5, '#e2304c'),
  },
  crest: {
    behind: () =>
      painted('M-10-54C-18-72-6-88 14-88 36-88 50-72 50-46 44-58 36-64 26-62 18-60 12-58 8-54z', '#e2304c') +
      line('M0-62C4-74 14-80 28-76', 2.4, '#ff8a9c'),
    head: ({ colour }) =>
      painted('M-21-7C-10-2 8-2 19-7L21 1C8 7-10 7-23 1z', lighter(colour, 0.7)) +
      line('M-22 1C-10 7 8 7 20 1', 2.4, GOLD),
  },
  stalk: {
    head: () =>
      painted('M-8-50C-6-66-16-74-30-74-28-86-2-88 8-50z', '#4f8a3a') +
      line('M4-54C16-70 34-74 38-62 40-54 30-52 30-60', 3.4, '#4f8a3a'),
  },
  icicles: {
    behind: () => painted('M-30-28L-46-60-25-52-28-80-9-62 0-94 9-62 28-80 25-52 46-60 30-28z', '#8fdcff'),
    back: () => both(painted('M4 8L24-14 44-24 40-10 56-8 44 6 50 18 26 20z', '#8fdcff')),
  },

  headcloth: {
    behind: ({ colour }) =>
      both(
        painted('M0-58C22-60 34-46 36-24 38-8 44 2 46 10 34 12 24 8 18 0L0-10z', colour) +
          line('M26-48L18-44M34-32L22-28M37-16L24-14M42-2L26 0', 4, GOLD),
      ),
  },
  ownWing: {
    head: ({ skin }) =>
      painted('M-10-32C2-38 20-32 36-18 22-8 0-8-10-18-13-23-13-29-10-32z', darker(skin, 0.14)),
  },

  // Around a face and on it.
  mane: {
    behind: () => painted(tousled(0, -28, 13, 52, 36), '#8a5548'),
  },
  rays: {
    behind: () => painted(spiky(0, -28, 11, 58, 30), '#ff8a2a'),
  },
  nimbus: {
    behind: () => dot(0, -35, 39, '#fff6dc') + line('M0-74a39 39 0 1 0 .1 0', 5, GOLD),
  },
  moustache: {
    head: () =>
      both(painted('M0-16C7-21 14-17 20-14 28-11 34-15 33-22 42-16 38-4 27-4 17-4 8-6 0-10z', '#4a3328')),
  },

  // On the back.
  highCape: {
    back: ({ cape = '#e2304c', colour }) =>
      both(
        painted(
          'M0-6L32-42C35-28 33-16 28-8 42 0 54 18 60 40 51 35 43 37 37 42 26 36 12 37 0 41z',
          darker(colour, 0.35),
        ) + painted('M0-2L28-33C30-22 27-12 21-5 34 4 45 18 51 34 43 31 38 33 34 36 24 31 12 32 0 35z', cape),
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
          `<rect x="-5" y="-59" width="10" height="11" rx="3" fill="#b8692a" transform="translate(0 -28) rotate(${((angle * 180) / Math.PI).toFixed(0)})"/>`,
      )
      return `${teeth.join('')}<circle cy="-28" r="50" fill="none" stroke="#e8a04a" stroke-width="5"/>`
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
  dragonWings: {
    back: ({ cape = '#e2508c' }) => moved(batWings(cape), 0, 4, 0.92),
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
  impWings: {
    back: ({ skin }) =>
      both(
        painted(
          'M4 2C14-16 30-28 46-28 42-22 42-16 46-10 38-10 34-6 32 0 24-4 14 0 10 8z',
          darker(skin, 0.35),
        ),
      ),
  },
  hatchlingWings: {
    back: ({ skin }) =>
      both(painted('M24-30C32-44 46-52 58-50 62-42 56-38 54-36 56-28 50-26 46-25 44-18 34-18 24-22z', skin)),
  },
  luckyWings: {
    back: ({ skin, colour }) => {
      const wing =
        'M4 12C20 10 34-4 39-22 42-40 50-52 64-60 69-48 67-40 63-34 69-26 66-16 60-12 63-3 55 4 48 5 40 16 22 22 6 18z'
      return both(painted(wing, colour) + moved(painted(wing, lighter(skin, 0.6)), 8, -1, 0.8))
    },
  },
  owlWing: {
    back: () =>
      painted(
        'M-12-22C-26-40-42-54-56-58-64-56-64-46-58-43-66-38-64-29-57-27-63-21-60-13-52-12-56-4-50 2-42 1-40 8-30 10-24 4-18 0-14-6-12-14z',
        '#7a5236',
      ) + line('M-56-45C-46-43-38-38-30-30M-55-28C-46-28-38-24-30-19M-49-12C-42-13-34-12-28-9', 2, '#54361f'),
  },
  twin: { back: () => moved(creatureFaces.pixel(), -42, -58, 0.45) },
  sporeling: {
    back: ({ skin, colour }) =>
      painted('M-46 0C-44-8-44-12-46-18H-34C-36-12-36-8-34 0z', skin) +
      painted('M-58-14C-58-36-22-36-22-14-30-10-50-10-58-14z', colour),
  },
  ...bossExtras,
} satisfies Record<string, Extra>

export type ExtraName = keyof typeof extras

/** All that the look wears in one of the places. */
export const worn = (look: HeroLook, where: keyof Extra): string =>
  (look.extras ?? []).map(name => (extras[name] as Extra)[where]?.(look) ?? '').join('')
