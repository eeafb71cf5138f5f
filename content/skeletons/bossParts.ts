import { type Cutout, cutout } from '../art/cutout'
import { both, dot, line, painted, spiky } from '../art/lit'
import { moved } from '../art/strokes'
import { darker, lighter } from '../art/svg'
import type { Build } from './builds'
import type { Extra } from './extras'
import type { Mount } from './mounts'
import type { Weapon } from './weapons'

/**
 * What only bosses are made of. Heroes are a large head on a small body. With bosses it is the other way round, and each
 * carries what he does to the board: so nobody takes one for the other, even as a shadow.
 */

const GOLD = '#ffc445'
const BONE = '#efeaf6'
const IRON = '#5a6078'
const EMBER = '#ffd23e'

export const bossBuilds = {
  /** All shoulders and fists, the head pushed out before them. */
  hulk: {
    outline:
      'M-24-50C-46-56-56-40-50-24-42-8-24-8-18 3-10 9 10 9 18 3 24-8 42-8 50-24 56-40 46-56 24-50 10-56-10-56-24-50z',
    dress: ({ colour, skin, boots }) =>
      painted('M-60-60H60V10H-60z', skin) +
      both(painted('M60-70H22L14-40 24-26 16-16 26-6 20 10H60z', colour)) +
      line('M-11-15Q0-11 11-15M0-12V-4', 2.6, darker(skin, 0.3)) +
      `<path d="M-30-6Q0 4 30-6V20H-30z" fill="${boots}"/><path d="M-30-8Q0 2 30-8V-2Q0 8-30-2z" fill="${GOLD}"/>`,
    over: ({ skin, boots }) =>
      both(
        painted('M30-52C52-56 64-42 59-28 64-20 62-8 56 0H40C37-10 38-18 42-24 38-30 28-36 30-52z', skin) +
          line('M43-25Q51-21 58-28', 2.6, darker(skin, 0.3)) +
          line('M40-45L50-47M42-38L54-40', 3.6, '#f2efe0') +
          painted('M38-12Q50-6 62-13L60-3Q50 4 39-2z', boots),
      ),
    idle: 'heavy',
    hips: 13,
    neck: 25,
    reach: 50,
    grip: -3,
    stance: 14,
    head: 0.98,
    hand: 1.9,
    foot: 1.6,
  },
  /** A broad chest over a narrow waist, on shaggy legs. */
  fiend: {
    outline:
      'M-14-40C-34-46-44-34-38-22-32-12-18-10-14-2-26 2-28 12-20 18H-6L0 10 6 18H20C28 12 26 2 14-2 18-10 32-12 38-22 44-34 34-46 14-40 8-43-8-43-14-40z',
    dress: ({ skin, boots }) =>
      `<path d="M-14-18Q0-12 14-18M0-16V-4M-7-9H7" fill="none" stroke="${darker(skin, 0.35)}" stroke-width="2.6"/><path d="M-30-3L-20 3-14-1-7 5 0 0 7 5 14-1 20 3 30-3V24H-30z" fill="${boots}"/>`,
    over: ({ skin, colour }) =>
      painted('M-28-42C-46-44-54-28-50-14L-54-2H-42L-38-16C-38-26-28-28-28-42z', skin) +
      painted('M28-42C42-46 50-36 52-26L66-30 68-18 50-10C38-10 38-26 28-34z', skin) +
      both(painted('M24-32C24-46 36-48 56-50 56-38 52-28 46-24 38-22 28-24 24-32z', colour)),
    fur: true,
    idle: 'heavy',
    hips: 17,
    neck: 23,
    reach: 49,
    grip: 2,
    stance: 14,
    hand: 1.4,
    foot: 1.4,
  },
  /** Broken out of a cliff, with grass still on it. */
  boulder: {
    outline:
      'M-18-52L18-54 38-60 56-44 58-10 40-8 36-26 25-18 27 10H5L0 0-5 10H-27L-25-18-36-26-40-8-58-10-56-42-36-58z',
    dress: ({ colour }) =>
      `<path d="M-70-80H-20L-30-40-14-16-24 12H-70z" fill="${lighter(colour, 0.2)}"/><path d="M38-60 30-34 14-14 24 12H70V-70z" fill="${darker(colour, 0.25)}"/>${line('M-16-18L-8-10 2-14 10-6 18-16M-34-44L-27-36-30-28', 4, '#ff7a1f')}${line('M-16-18L-8-10 2-14 10-6 18-16M-34-44L-27-36-30-28', 1.6, '#fff2a8')}`,
    over: () => painted('M-56-42L-36-58-18-52-24-46-32-50-40-42-46-44z', '#7fb84a'),
    idle: 'heavy',
    hips: 10,
    neck: 36,
    reach: 49,
    grip: 1,
    head: 0.86,
  },
  /** As pale as sand, so that it is dark between its ribs. */
  bones: {
    outline: 'M-14-5C-24-6-24 7-11 8L0 4 11 8C24 7 24-6 14-5L0-1z',
    dress: () => '',
    over: ({ skin, boots }) =>
      painted('M0-43C20-46 31-32 29-18 25-5 12 3 0 3S-25-5-29-18C-31-32-20-46 0-43z', darker(boots, 0.3)) +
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
    neck: 16,
    reach: 25,
    grip: 8,
    ahead: 26,
    head: 0.86,
    handless: true,
  },
  /** At full speed, its legs flung out. */
  rampage: {
    outline:
      'M34-40C46-32 46-14 36-6L30 12H13L12-2C0 2-14 0-24-4L-42 4-54 10-64 4-50-10C-56-30-44-52-22-56 0-60 20-52 34-40z',
    dress: ({ boots }) => `<path d="M0 5H60V20H0zM-50-2L-42 10-60 20-72 6z" fill="${boots}"/>`,
    over: ({ colour }) =>
      painted('M22-10L38-8 44 2 58 4 56 12 40 12 30 4zM-40-16L-20-12-24 0-34 12-46 8-36-2z', colour) +
      line('M-34-34L-24-26-28-16M-12-42L-4-32-12-24-8-14', 3, '#ffb02e'),
    fur: true,
    idle: 'heavy',
    hips: 12,
    neck: 20,
    reach: 25,
    grip: 8,
    ahead: 26,
    head: 0.86,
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
    head: 0.82,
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
  /** In the sockets of a skull. */
  emberEyes: { head: () => both(dot(9, -25, 4.5, EMBER)) },
  demonHorns: {
    behind: () =>
      both(
        painted('M10-56C24-56 32-64 30-84 48-72 50-46 25-36z', '#3d2433') +
          line('M26-55L35-47M33-65L43-60', 3, '#a0584a'),
      ),
  },
  fireMane: {
    back: () => {
      const tongues =
        'M30 4C36-14 26-26 14-30 16-42 6-52-8-54-4-46-6-40-12-38-16-50-30-58-46-56-38-50-36-42-40-36-50-44-62-42-70-34-62-32-58-26-60-20-68-20-75-14-78-4-70-6-62-2-56 4z'
      return painted(tongues, '#ff5a1f') + moved(painted(tongues, EMBER), -8, 2, 0.68)
    },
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
  fullMoon: {
    back: () =>
      dot(-44, -46, 23, '#ffffff') +
      dot(-44, -46, 20, '#ffee96') +
      [
        [-51, -52, 5],
        [-38, -40, 6],
        [-36, -56, 3],
      ]
        .map(([x, y, radius]) => `<circle cx="${x}" cy="${y}" r="${radius}" fill="#f0cf6a"/>`)
        .join(''),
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
    lift: 49,
    svg: () =>
      line('M-14-24L16-28-16-33 16-37-16-42 16-46-12-50', 9, '#3d4258') +
      line('M-14-24L16-28-16-33 16-37-16-42 16-46-12-50', 5, '#dfe6f5') +
      painted('M-36-22H36L32 2H-32z', '#e2304c') +
      painted('M-40-26H40V-18H-40zM-40-26L-62-38-58-44-36-31z', GOLD) +
      painted(spiky(0, -8, 5, 9, 4), GOLD),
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
  boulders: { ...held(drawn({ icon: 'rock', joint: [16, 18], size: 42 })), paired: true },
  doomFire: held(drawn({ icon: 'fire', joint: [16, 33], size: 56 }), { hold: [20, -24] }),
  greatKey: held(drawn({ icon: 'old-key', joint: [23, 9], size: 74, turn: 148 })),
  stolenStar: held(drawn({ icon: 'glowing-star', joint: [16, 34], size: 44 }), { hold: [22, -16] }),
} satisfies Record<string, Weapon>
