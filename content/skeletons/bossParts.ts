import { type Cutout, cutout } from '../art/cutout'
import { moved } from '../art/strokes'
import { darker, lighter } from '../art/svg'
import type { Build } from './builds'
import type { Extra } from './extras'
import { both, dot, line, painted, spiky } from './limbs'
import type { Mount } from './mounts'
import type { Weapon } from './weapons'

/**
 * What only bosses are made of. Heroes are a large head on a small body. With bosses it is the other way round, and each
 * carries what he does to the board: so nobody takes one for the other, even as a shadow.
 */

const GOLD = '#ffc445'
const BONE = '#efeaf6'
const IRON = '#5a6078'

export const bossBuilds = {
  /** All shoulders and fists, the head sunk between them. */
  hulk: {
    outline:
      'M-24-50C-46-56-56-40-50-24-42-8-24-8-18 3-10 9 10 9 18 3 24-8 42-8 50-24 56-40 46-56 24-50 10-56-10-56-24-50z',
    dress: ({ colour, boots }) =>
      `<path d="M-30-60 24 2 34-8-14-64z" fill="${darker(colour, 0.35)}"/><path d="M-30-8Q0 2 30-8V20H-30z" fill="${boots}"/><path d="M-30-10Q0 0 30-10V-5Q0 5-30-5z" fill="${GOLD}"/>`,
    over: ({ skin }) =>
      both(
        painted('M30-50C50-54 62-36 58-14 56-2 42-2 40-14 39-24 26-34 30-50z', skin) +
          painted('M34-48C44-50 52-42 53-32 46-38 38-40 34-48z', lighter(skin, 0.3)),
      ),
    idle: 'heavy',
    hips: 13,
    neck: 36,
    reach: 49,
    grip: -1,
    stance: 14,
    head: 0.72,
    hand: 2,
    foot: 1.6,
  },
  /** Broken out of a cliff, with grass still on it. */
  boulder: {
    outline:
      'M-18-52L18-54 38-60 56-44 58-10 40-8 36-26 25-18 27 10H5L0 0-5 10H-27L-25-18-36-26-40-8-58-10-56-42-36-58z',
    dress: ({ colour }) =>
      `<path d="M-70-80H-20L-30-40-14-16-24 12H-70z" fill="${lighter(colour, 0.2)}"/><path d="M38-60 30-34 14-14 24 12H70V-70z" fill="${darker(colour, 0.25)}"/><path d="M-14-16 2-6 14-14M-30-40-22-34" fill="none" stroke="${darker(colour, 0.5)}" stroke-width="2.5"/>`,
    over: () => painted('M-56-42L-36-58-18-52-24-46-32-50-40-42-46-44z', '#7fb84a'),
    idle: 'heavy',
    hips: 10,
    neck: 36,
    reach: 49,
    grip: 1,
    head: 0.86,
  },
  /** One sees through its ribs. */
  bones: {
    outline: 'M-14-5C-24-6-24 7-11 8L0 4 11 8C24 7 24-6 14-5L0-1z',
    dress: () => '',
    over: ({ skin }) =>
      line('M0 2V-42', 6, darker(skin, 0.15)) +
      both(
        line('M0-41C16-48 30-46 40-38', 8, skin) +
          line('M2-31C18-38 36-30 26-18M2-20C16-26 28-19 20-9M2-10C10-14 18-10 14-4', 5, skin),
      ),
    hips: 16,
    neck: 40,
    reach: 42,
    grip: 16,
    stance: 13,
    shaft: 10,
    head: 0.84,
    hand: 1.5,
    foot: 1.1,
  },
  /** Creeps on four legs, with hair on end. */
  prowler: {
    outline:
      'M26-44C40-40 40-20 32-8L34 15H20L16-6C4-2-10-4-20-6L-22 15H-36L-38-10C-50-26-42-40-30-42L-26-52-16-44-10-56 0-47 8-58 14-48z',
    dress: ({ boots }) => `<path d="M-60 9H60V24H-60z" fill="${boots}"/>`,
    over: ({ skin, boots }) =>
      painted('M-34-36C-58-36-62-12-72 2-56 8-44-6-34-20z', darker(skin, 0.1)) +
      painted('M6-10L18-8 16 4 20 15H6L2 2zM-44-14L-28-10-34 2-46 12-56 6-46-2z', darker(skin, 0.18)) +
      painted('M5 9H18L20 15H6z', boots),
    fur: true,
    idle: 'heavy',
    hips: 15,
    neck: 28,
    reach: 25,
    grip: 8,
    ahead: 24,
    head: 0.92,
    handless: true,
  },
  /** A wall of muscle behind its tusks, in spiked plates. */
  charger: {
    outline:
      'M30-46C46-38 44-12 34-4L36 12H18L16 0C4 4-14 4-24 0L-26 12H-44L-46-8C-58-26-48-46-28-50-8-56 14-54 30-46z',
    dress: ({ colour, boots }) =>
      `<path d="M-70-70H4C-4-50-4-30 2-14-20-8-50-12-70-16z" fill="${colour}"/><path d="M4-70C-4-50-4-30 2-14" fill="none" stroke="${GOLD}" stroke-width="4"/><path d="M-60 6H60V24H-60z" fill="${boots}"/>`,
    over: ({ colour }) =>
      [
        [-45, -38, -50],
        [-26, -49, -26],
        [-4, -53, -4],
      ]
        .map(([x, y, turn]) => moved(painted('M-9 4L0-24 9 4z', lighter(colour, 0.4)), x, y, 1, turn))
        .join(''),
    fur: true,
    idle: 'heavy',
    hips: 12,
    neck: 10,
    reach: 25,
    grip: 8,
    ahead: 28,
    head: 1,
    handless: true,
  },
  /** Looks out over what it sits in. */
  sunk: {
    outline: 'M-9-15C-14-11-15-5-14 0-13 5 13 5 14 0 15-5 14-11 9-15 5-18-5-18-9-15z',
    dress: ({ boots }) => `<path d="M-20-6Q0 1 20-6V9H-20z" fill="${boots}"/>`,
    hips: 4,
    neck: 14,
    reach: 25,
    grip: 9,
    head: 0.86,
  },
  /** His belly is a cage. */
  cage: {
    outline: 'M-34-1H34L31 8H-31z',
    dress: () => '',
    over: ({ colour }) =>
      painted('M-40-46C-34-62 34-62 40-46L36-42H-36z', colour) +
      line(
        'M-35-42C-42-28-40-12-32 0M-17-42C-21-28-20-12-16 0M17-42C21-28 20-12 16 0M35-42C42-28 40-12 32 0M0-42V0',
        4.6,
        IRON,
      ) +
      line('M-39-23H39', 4, IRON),
    idle: 'heavy',
    hips: 14,
    neck: 50,
    reach: 50,
    grip: 22,
    stance: 20,
    head: 0.66,
    hand: 1.7,
    foot: 1.6,
  },
} satisfies Record<string, Build>

export const bossExtras = {
  ironCrown: {
    head: () =>
      painted('M-26-42L-36-66-20-56-14-74-2-59 6-78 14-59 26-72 27-55 40-64 26-42C9-49-9-49-26-42z', GOLD) +
      dot(0, -52, 4.2, '#e2304c'),
  },
  scowl: {
    head: () =>
      both(line('M4-29L17-35', 4.6, '#4a2c1c')) +
      both(painted('M0-15C8-21 18-19 24-11 16-9 8-9 0-11z', '#4a2c1c')),
  },
  demonHorns: {
    behind: () =>
      both(
        painted('M10-44C36-40 50-56 40-92 70-70 72-24 30-22 18-22 10-30 10-44z', '#3d2433') +
          line('M28-40L33-27M41-47L50-36M47-60L59-54', 3, '#8a4a3c'),
      ),
  },
  blades: {
    back: ({ colour }) =>
      both(painted('M20-6L44-44 42-16 66-34 56-4 74-10 54 14 22 14z', darker(colour, 0.35))),
  },
  nightWings: {
    back: ({ cape = '#3a2460' }) =>
      both(
        painted(
          'M2 10C10-22 22-52 54-72 51-60 53-54 59-44 54-36 55-22 59-6 50-12 43-8 39 6 31-2 22 2 14 18z',
          cape,
        ) +
          line(
            'M8 6C20-28 34-52 52-70M10 8C26-18 40-34 58-43M12 12C28-6 42-12 58-7',
            2.2,
            lighter(cape, 0.3),
          ),
      ),
  },
  batEars: {
    behind: ({ cape = '#3a2460' }) => both(painted('M6-44C12-68 26-84 42-94 44-70 40-50 28-34z', cape)),
  },
  crescent: {
    back: () => painted('M-10-70A50 50 0 1 0 14 26 60 60 0 0 1-10-70z', '#ffe9a0'),
  },
  witchHat: {
    head: ({ cape = '#54306e' }) =>
      painted('M-26-44C-20-60-14-74-2-82 8-90 26-90 40-76 28-78 22-74 20-66 20-58 24-50 28-44z', cape) +
      painted('M-56-40C-36-52 36-56 56-46 44-34-40-32-56-40z', darker(cape, 0.2)) +
      painted('M-25-49C-10-54 14-55 27-50L26-44C10-49-10-48-25-43z', GOLD),
  },
  juggled: {
    behind: () =>
      [-92, -46, 46, 92]
        .map((degrees, i) => {
          const angle = ((degrees - 90) * Math.PI) / 180
          const star = spiky(56 * Math.cos(angle), 60 * Math.sin(angle) - 20, 5, 14, 7)
          return painted(star, ['#5cc8ff', GOLD, '#7fe06a', '#ff8a2a'][i])
        })
        .join(''),
  },
  sail: {
    back: () =>
      line('M-6 34V-78', 5, '#5b4636') +
      painted('M-10-72C-30-58-58-52-62-14L-50-18-44-6-34-16-24-6-10-14z', '#a9cfe0') +
      painted('M-4-80L26-74-4-64z', '#23405c'),
  },
} satisfies Record<string, Extra>

export const bossMounts = {
  /** The bow is on the right. */
  ship: {
    lift: 17,
    svg: () =>
      painted('M-56-34L-40-30-38-24H34C48-24 56-32 66-38 62-16 48 2 28 2H-34C-48 2-56-14-56-34z', '#4a7f9c') +
      line('M-48-14C-20-8 20-8 54-18', 2.5, '#23405c') +
      [-24, 0, 24].map(x => dot(x, -4, 4, '#23405c')).join(''),
  },
  cauldron: {
    lift: 29,
    svg: () =>
      line('M-30-2L-36 3M30-2L36 3', 7, '#23262f') +
      painted('M-44-36C-58-16-44 2 0 2S58-16 44-36z', '#3d4258') +
      painted('M-50-40C-50-48 50-48 50-40S-50-32-50-40z', '#5f6880') +
      painted('M-42-41C-42-46 42-46 42-41S-42-36-42-41z', '#7fe04a') +
      dot(-34, -44, 6, '#9cf06a') +
      dot(-24, -49, 4, '#9cf06a') +
      dot(33, -46, 7, '#9cf06a') +
      cutout({ icon: 'frog', joint: [16, 28], size: 26 }),
  },
  /** From which he springs. */
  box: {
    lift: 40,
    svg: () =>
      line('M-12-30L12-34-12-38 12-42-12-46 12-50', 4, '#b9c4d8') +
      painted('M-36-30H36L32 2H-32z', '#e2304c') +
      painted('M-40-34H40V-26H-40zM-40-34L-62-44-58-50-36-38z', GOLD) +
      painted(spiky(0, -12, 5, 11, 5), GOLD),
  },
  /** A saucer on long legs. */
  tripod: {
    lift: 46,
    svg: () =>
      line('M-22-46L-50-30-44 0M22-46L50-30 44 0M0-46L6-24-2 2', 5.5, '#6f7f98') +
      [-50, 50].map(x => dot(x, -30, 5, '#b9c4d8')).join('') +
      painted('M-54-54C-40-66 40-66 54-54 44-42 24-38 0-38S-44-42-54-54z', '#b9c4d8') +
      [-34, -12, 12, 34].map(x => dot(x, -50 + Math.abs(x) / -16, 3.4, '#5cf0c0')).join(''),
  },
} satisfies Record<string, Mount>

const held = (svg: () => string, more?: Partial<Weapon>): Weapon => ({
  style: 'cast',
  tip: [0, -40],
  svg,
  ...more,
})
const drawn = (look: Cutout) => () => cutout(look)

export const bossWeapons = {
  bareHands: held(() => ''),
  juggling: held(() => '', { hold: [10, -26], otherHand: [-10, -26] }),
  skullStaff: held(
    () =>
      painted('M-3-44H3V32H-3z', '#7a6a92') +
      both(painted('M6-60C16-64 22-72 20-82 32-72 28-52 8-48z', BONE)) +
      moved(cutout({ icon: 'skull', joint: [16, 29], size: 34 }), 0, -42),
    { hold: [8, 0] },
  ),
  spikedClub: held(
    () =>
      `<g transform="rotate(12)">${
        both([-30, -46, -62].map(y => painted(`M10 ${y - 6}L25 ${y - 4} 12 ${y + 6}z`, BONE)).join('')) +
        painted('M-4 14L-15-66C-12-80 12-80 15-66L4 14z', '#7a4a2c')
      }</g>`,
    { hold: [2, -20] },
  ),
  boulders: { ...held(drawn({ icon: 'rock', joint: [16, 18], size: 42 })), style: 'punch' },
  doomFire: held(drawn({ icon: 'fire', joint: [16, 34], size: 62 }), { hold: [6, -26] }),
  greatKey: held(drawn({ icon: 'old-key', joint: [23, 9], size: 74, turn: 148 })),
  stolenStar: held(drawn({ icon: 'glowing-star', joint: [16, 34], size: 44 }), { hold: [22, -16] }),
} satisfies Record<string, Weapon>
