import { both, dot, line, painted, spiky } from '../art/lit'
import { darker, lighter } from '../art/svg'
import { bossBuilds } from './bossParts'
import type { HeroLook } from './heroes'
import type { HabitName } from './heroMoves'
import type { MannerName } from './manners'

/** What one knows a hero by from afar. All have the same joints, so that a build is only where things sit and how large they are. */
export interface Build {
  /** Of the body, around the hips. */
  outline: string
  /** Drawn on the body, and cut off where it ends. */
  dress: (look: HeroLook) => string
  /** What stands out from it. */
  over?: (look: HeroLook) => string
  /** The body is of the colour of the hands. */
  fur?: boolean
  /** Above the ground. */
  hips: number
  /** Above the hips. */
  neck: number
  /** From the middle to a hand. */
  reach: number
  /** Of the hands above the hips. */
  grip: number
  /** From the middle to a foot. Without it there are none. */
  stance?: number
  /** How much higher its boots are. */
  shaft?: number
  /** Sizes, as multiples of the usual one. */
  head?: number
  hand?: number
  foot?: number
  /** How it stands about; calmly unless it says otherwise. */
  idle?: HabitName
  /** How it comes, leaps and takes a blow; heartily unless it says otherwise. */
  manner?: MannerName
  /** How far before the hips the neck is, and the tail behind them. */
  ahead?: number
  /** What it holds hovers before it. */
  handless?: boolean
}

const belt = (y: number, half = 5): string =>
  `<path d="M-30 ${y - 3.5}Q0 ${y + 2} 30 ${y - 3.5}V${y + 3}Q0 ${y + 8} -30 ${y + 3}z" fill="#5b3a2e"/><rect x="${-half}" y="${y - 2.8}" width="${2 * half}" height="9" rx="2.4" fill="#ffc445"/><rect x="-2.2" y="${y}" width="4.4" height="3.4" rx="1" fill="#b9770f"/>`

/** Bare arms, big fists and boots. */
const sturdy: Build = {
  outline:
    'M-15-30C-21-31-23-26-21-18-20-9-16-6-16-1-15 5-10 6 0 6S15 5 16-1C16-6 20-9 21-18 23-26 21-31 15-30 8-34-8-34-15-30z',
  dress: ({ colour }) => `<path d="M-13-34 16 0 22-6-6-38z" fill="${darker(colour, 0.3)}"/>${belt(-2)}`,
  over: ({ skin }) =>
    both(
      `<path d="M17-30C27-32 33-25 32-15 30-8 22-8 20-14 19-20 16-24 17-30z" fill="${skin}"/><path d="M20-29C27-30 31-25 30-19 27-25 24-27 20-29z" fill="#fff" fill-opacity=".4"/>`,
    ),
  hips: 11,
  neck: 27,
  reach: 32,
  grip: 7,
  stance: 11,
  head: 0.88,
  hand: 1.4,
  foot: 1.3,
}

export const builds = {
  sturdy,
  /** The same with its arms up, which come with its gloves. */
  champion: {
    ...sturdy,
    dress: ({ colour }) =>
      `<path d="M-30-4H30V20H-30z" fill="${colour}"/><path d="M-30-12Q0-6 30-12V-3Q0 3-30-3z" fill="#e2304c"/>`,
    over: () => dot(0, -5, 9, '#ffc445') + painted(spiky(0, -5, 5, 6, 3), '#fff6d8'),
    fur: true,
  },
  /** On long legs. */
  slim: {
    outline:
      'M-8-23C-13-21-13-15-10.5-10-9.5-7-12-1-11.5 3-7 6 7 6 11.5 3 12-1 9.5-7 10.5-10 13-15 13-21 8-23 4-26-4-26-8-23z',
    dress: () => belt(-4, 4),
    over: ({ colour }) =>
      both(painted('M8-22C15-21 20-16 22-9 20-4 15-4 13-8 12-12 10-14 8-14z', lighter(colour, 0.1))),
    manner: 'nimble',
    hips: 20,
    neck: 21,
    reach: 22,
    grip: 5,
    stance: 6.5,
    shaft: 13,
    head: 0.88,
    hand: 0.85,
    foot: 0.85,
  },
  /** A ball of a belly on short legs. */
  round: {
    outline: 'M0-33C17-33 29-24 29-11S17 9 0 9-29 2-29-11-17-33 0-33z',
    dress: ({ colour }) =>
      `<path d="M0-34V10" stroke="${darker(colour, 0.3)}" stroke-width="2"/><circle cy="-17" r="2.2" fill="#ffc445"/>${belt(-6, 6)}`,
    idle: 'heavy',
    manner: 'heavy',
    hips: 13,
    neck: 28,
    reach: 31,
    grip: 15,
    stance: 11,
    head: 0.86,
  },
  /** A gown down to the floor. */
  robed: {
    outline:
      'M-8-31C-14-24-12-12-19 0-22 6-28 8-27 12-12 16 12 16 27 12 28 8 22 6 19 0 12-12 14-24 8-31 4-34-4-34-8-31z',
    dress: ({ colour, boots }) =>
      `<path d="M-4-40H4L9 20H-9z" fill="${lighter(colour, 0.2)}"/><path d="M-30 4Q0 12 30 4V20H-30z" fill="${boots}"/><path d="M-20-14Q0-9 20-14V-9Q0-4-20-9z" fill="#ffc445"/>`,
    over: ({ colour, boots }) =>
      both(
        `<path d="M8-29C18-27 25-18 29-5 24 0 18 0 13-4z" fill="${lighter(colour, 0.12)}"/><path d="M29-5C24 0 18 0 13-4L12.5-8C18-4 23-4 27.5-9z" fill="${boots}"/>`,
      ),
    manner: 'showy',
    hips: 10,
    neck: 29,
    reach: 24,
    grip: 9,
    head: 0.9,
  },
  /** Low, under a large head. */
  small: {
    outline: 'M-9-17C-14-13-15-5-14 0-13 5 13 5 14 0 15-5 14-13 9-17 5-20-5-20-9-17z',
    dress: ({ boots }) => `<path d="M-20-8Q0-1 20-8V9H-20z" fill="${boots}"/>`,
    idle: 'hop',
    manner: 'springy',
    hips: 9,
    neck: 17,
    reach: 20,
    grip: 9,
    stance: 7,
    hand: 0.85,
    foot: 0.9,
  },
  /** In plates, with guards on the shoulders. */
  armoured: {
    outline:
      'M-14-29C-19-24-18-14-15-8-18-4-21 2-20 5-10 9 10 9 20 5 21 2 18-4 15-8 18-14 19-24 14-29 6-33-6-33-14-29z',
    dress: ({ colour }) =>
      `<path d="M0-40V-8" stroke="${lighter(colour, 0.6)}" stroke-width="2.5"/><path d="M-30-9H30V20H-30z" fill="${darker(colour, 0.3)}"/><path d="M-7-8V20M7-8V20" stroke="${darker(colour, 0.55)}" stroke-width="2"/><path d="M-30-10H30V-5.5H-30z" fill="#ffc445"/>`,
    over: ({ colour }) =>
      both(
        `<path d="M11-20C10-33 20-39 29-36 38-33 39-22 36-13 29-17 19-19 11-15z" fill="#ffc445"/><path d="M11-20C10-33 20-39 29-36 37-33 39-25 37-18 29-22 19-24 11-20z" fill="${lighter(colour, 0.25)}"/><path d="M18-32C23-36 30-34 33-29 28-31 23-32 18-32z" fill="#fff" fill-opacity=".6"/>`,
      ),
    idle: 'heavy',
    manner: 'heavy',
    hips: 11,
    neck: 28,
    reach: 28,
    grip: 7,
    stance: 10,
    head: 0.86,
    hand: 1.15,
    foot: 1.25,
  },
  /** Sits up, with a long neck. */
  upright: {
    outline:
      'M-7-44C-13-34-12-26-19-16-28-8-32 2-27 9-12 12 12 12 27 9 32 2 28-8 19-18 13-26 14-34 9-44 4-48-3-48-7-44z',
    dress: ({ skin, colour }) =>
      `<path d="M-2-46H12C10-30 16-20 15-4 12 8-10 10-12-2-12-18-4-30-2-46z" fill="${lighter(colour, 0.6)}"/><path d="M-20-34H24M-20-25H24M-20-16H24M-20-7H24M-20 2H24" stroke="${skin}" stroke-width="1.6"/>`,
    over: ({ skin }) => both(`<ellipse cx="19" cy="5.5" rx="11" ry="6.5" fill="${darker(skin, 0.12)}"/>`),
    fur: true,
    manner: 'wild',
    hips: 10,
    neck: 41,
    reach: 21,
    grip: 16,
    head: 0.82,
    hand: 0.9,
  },
  /** Sits on its haunches, with fur and paws. */
  beast: {
    outline:
      'M-11-27C-17-25-18-20-19-16L-24-15-21-11C-28-8-32 2-27 9-12 12 12 12 27 9 32 2 28-8 21-11L24-15 19-16C18-20 17-25 11-27 6-30-6-30-11-27z',
    dress: ({ skin, colour }) =>
      `<ellipse cy="-1" rx="12" ry="13" fill="${lighter(skin, 0.6)}"/><path d="M-30-32H30V-15Q0-5-30-15z" fill="${colour}"/>`,
    over: ({ skin }) =>
      both(
        `<ellipse cx="17" cy="5.5" rx="10" ry="6.5" fill="${darker(skin, 0.12)}"/><path d="M13 1v4M17 0v4M21 1v4" stroke="${darker(skin, 0.45)}" stroke-width="1.6" stroke-linecap="round"/>`,
      ),
    fur: true,
    manner: 'wild',
    hips: 10,
    neck: 24,
    reach: 25,
    grip: 11,
  },
  /** Floats on a wisp of itself. */
  spirit: {
    outline:
      'M-12-28C-21-24-21-12-15-5-9 3-9 10-2 14 5 18 13 15 16 9 11 11 7 9 9 5 11 0 14-2 16-6 21-13 20-24 12-28 6-32-6-32-12-28z',
    dress: ({ skin }) =>
      `<path d="M-30-4Q0 4 30-4V30H-30z" fill="${skin}"/><path d="M-30-8Q0 0 30-8V-3Q0 5-30-3z" fill="#ffc445"/>`,
    over: ({ skin }) => both(painted('M14-27C24-28 31-22 31-14 28-8 22-9 21-14 20-18 17-20 14-20z', skin)),
    idle: 'hover',
    manner: 'floating',
    hips: 19,
    neck: 25,
    reach: 27,
    grip: 12,
    head: 0.9,
    hand: 1.2,
  },
  /** Small above a skirt as wide as a bell. */
  gown: {
    outline:
      'M-7-34C-12-28-9-20-8-17-22-14-36 0-40 12-20 18 20 18 40 12 36 0 22-14 8-17 9-20 12-28 7-34 3-37-3-37-7-34z',
    dress: ({ colour, boots }) =>
      `<path d="M-50 2Q-37 12-25 4-12 14 0 5 12 14 25 4 37 12 50 2V22H-50z" fill="${boots}"/><path d="M-9-20H9V-15H-9z" fill="#ffc445"/><path d="M-6-15C-14-6-18 6-18 18M6-15C14-6 18 6 18 18" fill="none" stroke="${lighter(colour, 0.4)}" stroke-width="2.5"/>`,
    over: ({ colour }) => both(painted('M8-34C18-36 24-28 20-20 14-16 8-20 7-26z', lighter(colour, 0.2))),
    manner: 'showy',
    hips: 10,
    neck: 33,
    reach: 27,
    grip: 18,
    head: 0.8,
    hand: 0.85,
  },
  /** Of boxes, on pistons. */
  machine: {
    outline: 'M-20-36H20C23-36 23-10 20-10H9V2H-9V-10H-20C-23-10-23-36-20-36z',
    dress: ({ colour }) =>
      `<path d="M-30-10H30V10H-30z" fill="${darker(colour, 0.5)}"/><rect x="-13" y="-31" width="26" height="15" rx="3" fill="#33405c"/><path d="M-9-20V-24M-3-20V-28M3-20V-23M9-20V-27" stroke="#5cf0c0" stroke-width="3"/>`,
    over: ({ boots }) => both(line('M20-30C27-29 28-22 27-16', 6, darker(boots, 0.1))),
    idle: 'heavy',
    manner: 'machine',
    hips: 18,
    neck: 34,
    reach: 27,
    grip: 12,
    stance: 13,
    shaft: 12,
    head: 0.8,
    hand: 1.2,
    foot: 1.2,
  },
  /** Squats with its knees up. */
  squat: {
    outline: 'M-10-19C-15-14-15-4-12 4-6 8 6 8 12 4 15-4 15-14 10-19 5-22-5-22-10-19z',
    dress: ({ skin }) => `<ellipse cy="0" rx="9" ry="9" fill="${lighter(skin, 0.6)}"/>`,
    over: ({ skin }) =>
      both(
        painted('M8 4C12-6 24-18 34-14 42-10 36 2 24 6 38 4 48 6 50 11 40 14 16 12 8 10z', skin) +
          painted('M12 3C18-6 26-12 32-10 34-6 28 0 20 4z', lighter(skin, 0.3)),
      ),
    fur: true,
    idle: 'hop',
    manner: 'springy',
    hips: 11,
    neck: 20,
    reach: 30,
    grip: 13,
    hand: 0.9,
  },
  /** Flies, and lets its legs dangle. */
  flying: {
    outline:
      'M-8-22C-16-18-16-6-12 1L-14 14C-12 18-6 18-5 14L-1 5 3 6 8 19C10 22 16 20 15 16L12 1C16-6 16-18 8-22 4-25-4-25-8-22z',
    dress: ({ skin, boots }) =>
      `<path d="M-20 6H20V30H-20z" fill="${skin}"/><path d="M-20 12L20 15V30H-20z" fill="${boots}"/><path d="M-20-7Q0-2 20-7V-3Q0 2-20-3z" fill="#ffc445"/>`,
    over: ({ skin }) => both(painted('M9-20C16-20 23-17 24-9 21-4 16-5 14-9 13-12 11-13 9-13z', skin)),
    idle: 'hover',
    manner: 'winged',
    hips: 24,
    neck: 20,
    reach: 24,
    grip: 8,
    head: 0.84,
    hand: 0.85,
  },
  /** The head is the whole figure, and stands on the ground. */
  whole: {
    outline: 'M-1-34H1V-32H-1z',
    dress: () => '',
    manner: 'springy',
    hips: 4,
    neck: 0,
    idle: 'hop',
    reach: 31,
    grip: 18,
    handless: true,
  },
  /** The same with little hands. */
  handy: {
    outline: 'M-1-34H1V-32H-1z',
    dress: () => '',
    manner: 'springy',
    hips: 4,
    neck: 0,
    idle: 'hop',
    reach: 34,
    grip: 22,
    hand: 0.9,
  },
  /** The same, but in the air. */
  ghostly: {
    outline: 'M-1-34H1V-32H-1z',
    dress: () => '',
    idle: 'hover',
    manner: 'ghostly',
    hips: 14,
    neck: 0,
    reach: 34,
    grip: 18,
    handless: true,
  },
  /** On four legs, with hooves. */
  pony: {
    outline:
      'M14-34C22-34 24-24 22-14L21 13H12L11-6C4-3-10-3-16-5L-18 13H-27L-28-8C-38-20-34-30-22-29-10-28 2-28 14-34z',
    dress: ({ boots }) => `<path d="M-40 8H40V20H-40z" fill="${boots}"/>`,
    over: ({ skin, boots }) =>
      painted('M0-14L10-14 11 2 16 12H7L3 2zM-30-12L-18-10-23 0-34 10-42 5-34-4z', darker(skin, 0.1)) +
      painted('M7 12H16L14 7H5zM-42 5L-34 10-31 7-39 1z', boots),
    fur: true,
    manner: 'wild',
    hips: 13,
    neck: 28,
    reach: 25,
    grip: 8,
    ahead: 12,
    head: 0.8,
    handless: true,
  },
  /** With crossed legs. */
  seated: {
    outline:
      'M-9-32C-18-28-17-14-16-8-34-10-44-2-40 6-24 12 24 12 40 6 44-2 34-10 16-8 17-14 18-28 9-32 4-35-4-35-9-32z',
    dress: ({ boots }) =>
      `<path d="M-14-40 18-4 26-10-2-42z" fill="${boots}"/><path d="M-36 6C-14-2 14-6 34-4M36 6C14-2-14-6-34-4" fill="none" stroke="#000" stroke-opacity=".22" stroke-width="2"/>`,
    manner: 'floating',
    hips: 10,
    neck: 30,
    reach: 30,
    grip: 10,
    head: 0.82,
  },
  ...bossBuilds,
} satisfies Record<string, Build>

export type BuildName = keyof typeof builds
