import type { Movement } from '../../tools/skeletons/source'
import type { Style } from './weapons'

/** Breathes: the chest first, then the head, the hands last. */
export const idle: Movement = {
  length: 1600,
  sways: {
    body: { scaleY: [1, 1.06], scaleX: [1, 0.98] },
    head: { turn: [-1.5, 1.5, 0.12], y: [0, 0.8, 0.1] },
    handBack: { y: [1.5, -1.5, 0.2], x: [0.5, -0.5, 0.2] },
    hand: { y: [1.5, -1.5, 0.25], turn: [-3, 3, 0.25] },
    cape: { scaleX: [0.97, 1.04, 0.3], turn: [-1.5, 1.5, 0.2] },
    tail: { turn: [-9, 9, 0.15] },
    shadow: { scaleX: [1, 0.98] },
  },
}

/** Something else that goes on while it breathes. */
const idleWith = (sways: Movement['sways']): Movement => ({ ...idle, sways: { ...idle.sways, ...sways } })

export const idles = {
  calm: idle,
  heavy: idleWith({
    body: { scaleY: [1, 1.035], scaleX: [1, 1.02] },
    handBack: { y: [1, -1, 0.2] },
    hand: { y: [1, -1, 0.25], turn: [-1.5, 1.5, 0.25] },
  }),
  /** Wings beat twice with each breath. */
  hover: idleWith({
    body: { ...idle.sways!.body, y: [2, -6] },
    shadow: { scaleX: [1.04, 0.86], scaleY: [1.04, 0.86] },
    cape: { scaleX: [0.84, 1.06, 0.1, 2] },
  }),
  hop: idleWith({ figure: { y: [0, -4, 0, 2] }, shadow: { scaleX: [1, 0.92, 0, 2] } }),
}

export type IdleName = keyof typeof idles

/** Pops out of the ground, lands and cheers. */
export const born: Movement = {
  length: 700,
  steps: {
    0: {
      figure: { scaleX: 0.1, scaleY: 0.1, y: 0 },
      shadow: { scaleX: 0.2, scaleY: 0.2 },
    },
    170: {
      ease: 'quadOut',
      figure: { scaleX: 0.86, scaleY: 1.22, y: -26 },
      hand: { y: 8 },
      handBack: { y: 8 },
    },
    310: {
      ease: 'quadIn',
      figure: { scaleX: 1.18, scaleY: 0.78, y: 0 },
      shadow: { scaleX: 1.1, scaleY: 1.1 },
      hand: { y: -4 },
      handBack: { y: -4 },
    },
    440: {
      figure: { scaleX: 0.96, scaleY: 1.06 },
      hand: { y: -22, turn: -20 },
      handBack: { y: -22 },
      head: { turn: -5 },
    },
    560: {
      figure: { scaleX: 1.02, scaleY: 0.98 },
      hand: { y: -19, turn: -12 },
      handBack: { y: -19 },
      head: { turn: 4 },
    },
  },
}

/** Gathers light, leaps, and comes down with all its weight. */
export const skill: Movement = {
  length: 950,
  steps: {
    260: {
      glow: { alpha: 0.9, scaleX: 1.1, scaleY: 1.1 },
      figure: { scaleX: 1.12, scaleY: 0.84 },
      hand: { y: 6, x: 3, turn: 6 },
      handBack: { y: 6, x: 6 },
      head: { turn: 5 },
    },
    440: {
      ease: 'quadOut',
      figure: { scaleX: 0.9, scaleY: 1.16, y: -30 },
      shadow: { scaleX: 0.7, scaleY: 0.7 },
      hand: { y: -34, x: 2, turn: -16 },
      handBack: { y: -30, x: 4 },
      head: { turn: -8 },
    },
    540: {
      glow: { alpha: 1, scaleX: 1.4, scaleY: 1.4 },
      figure: { scaleX: 0.94, scaleY: 1.08, y: -33 },
      hand: { y: -36, turn: -22 },
    },
    640: {
      ease: 'quadIn',
      figure: { scaleX: 1.2, scaleY: 0.78, y: 0 },
      shadow: { scaleX: 1.15, scaleY: 1.15 },
      hand: { y: 4, x: 12, turn: 62 },
      handBack: { y: 2, x: -6 },
      head: { turn: 9 },
    },
    760: {
      glow: { alpha: 0, scaleX: 1.7, scaleY: 1.7 },
      figure: { scaleX: 0.97, scaleY: 1.05 },
      hand: { y: 2, x: 8, turn: 40 },
    },
  },
}

/** Knocked back, and cross about it. */
export const hit: Movement = {
  length: 360,
  steps: {
    70: {
      ease: 'quadOut',
      figure: { x: -7, turn: -9, scaleX: 1.08, scaleY: 0.9 },
      head: { turn: -12, y: 2 },
      hand: { x: 4, y: -10 },
      handBack: { x: -5, y: -10 },
    },
    190: {
      figure: { x: 2, turn: 3, scaleX: 0.98, scaleY: 1.03 },
      head: { turn: 5 },
    },
  },
}

const struck = (at: number): Movement['labels'] => [{ at, name: 'event_pve_attack' }]

/** Each draws back first, strikes, and swings on past the target. */
export const attacks: Record<Style, Movement> = {
  swing: {
    length: 560,
    steps: {
      180: {
        figure: { turn: -7, x: -3, scaleY: 0.95 },
        head: { turn: 3 },
        hand: { x: 0, y: -40, turn: -26 },
        handBack: { x: 8, y: -2 },
      },
      255: {
        ease: 'quadIn',
        figure: { turn: 10, x: 7 },
        head: { turn: -4 },
        hand: { x: 9, y: -2, turn: 74 },
        handBack: { x: -6, y: -4 },
        cape: { turn: 8 },
      },
      350: {
        ease: 'quadOut',
        figure: { turn: 8, x: 7, scaleX: 1.04, scaleY: 0.95 },
        hand: { x: 5, y: 6, turn: 98 },
        cape: { turn: 12 },
      },
    },
    labels: struck(250),
  },
  cast: {
    length: 600,
    steps: {
      200: {
        figure: { scaleX: 1.05, scaleY: 0.92 },
        head: { turn: -5 },
        hand: { x: -5, y: 3, turn: -16 },
        weapon: { scaleX: 1.25, scaleY: 1.25 },
        handBack: { x: 6, y: 5 },
      },
      290: {
        ease: 'quadIn',
        figure: { x: 4, turn: 5, scaleX: 0.96, scaleY: 1.08 },
        head: { turn: 5 },
        hand: { x: 9, y: -20, turn: 18 },
        weapon: { scaleX: 1.1, scaleY: 1.1 },
        handBack: { x: -6, y: -8 },
      },
      400: {
        ease: 'quadOut',
        figure: { x: 4, turn: 4 },
        hand: { x: 8, y: -16, turn: 10 },
      },
    },
    labels: struck(290),
  },
  shoot: {
    length: 480,
    steps: {
      150: {
        figure: { x: 1, turn: 2 },
        hand: { x: 3, y: -8, turn: -4 },
        handBack: { x: 16, y: -5 },
        head: { turn: 3, x: 1 },
      },
      200: {
        ease: 'quadOut',
        figure: { x: -6, turn: -7, scaleX: 1.04, scaleY: 0.95 },
        hand: { x: -8, y: -13, turn: -26 },
        head: { turn: -6 },
      },
      330: {
        figure: { x: 1, turn: 1 },
        hand: { x: 1, y: -7, turn: -3 },
        handBack: { x: 8, y: -3 },
      },
    },
    labels: struck(160),
  },
  draw: {
    length: 600,
    steps: {
      110: {
        hand: { x: 5, y: -8 },
        handBack: { x: 36, y: -8 },
        arrow: { alpha: 1 },
      },
      310: {
        figure: { turn: -4 },
        hand: { x: 8, y: -9 },
        handBack: { x: 4, y: -9 },
        head: { turn: 3 },
        arrow: { alpha: 1 },
      },
      335: {
        ease: 'linear',
        figure: { turn: 3, x: 2 },
        handBack: { x: 0, y: -9 },
        arrow: { alpha: 0, x: 34 },
      },
      430: {
        ease: 'quadOut',
        hand: { x: 9, y: -8, turn: 10 },
        handBack: { x: -5, y: -8 },
        arrow: { x: 0 },
      },
    },
    labels: struck(325),
  },
  punch: {
    length: 560,
    steps: {
      130: {
        figure: { turn: -5, x: -2 },
        hand: { x: -14, y: -2, turn: -12 },
        handBack: { x: 8, y: -6 },
      },
      200: {
        ease: 'quadIn',
        figure: { turn: 8, x: 6 },
        hand: { x: 24, y: -9, turn: 70, scaleX: 1.2, scaleY: 1.2 },
        handBack: { x: -4, y: -5 },
        head: { turn: -3 },
      },
      330: {
        ease: 'quadIn',
        figure: { turn: 10, x: 9 },
        hand: { x: -6, y: -6, turn: 0, scaleX: 1, scaleY: 1 },
        handBack: { x: 66, y: -10, turn: 62, scaleX: 1.2, scaleY: 1.2 },
      },
      420: {
        figure: { turn: 3, x: 3 },
        hand: { x: 0, y: -8 },
        handBack: { x: 4, y: -8, turn: 0, scaleX: 1, scaleY: 1 },
      },
    },
    labels: struck(200),
  },
  throw: {
    length: 640,
    steps: {
      190: {
        figure: { turn: -8, x: -3 },
        hand: { x: 0, y: -36, turn: -30 },
        handBack: { x: 10, y: -6 },
        head: { turn: 4 },
      },
      260: {
        ease: 'quadIn',
        figure: { turn: 9, x: 6 },
        hand: { x: 12, y: -8, turn: 40 },
        weapon: { alpha: 1, x: 0, turn: 0 },
        handBack: { x: -6, y: 0 },
      },
      330: {
        ease: 'linear',
        weapon: { alpha: 0, x: 50, turn: 300 },
        hand: { x: 8, y: 0, turn: 60 },
      },
      480: {
        figure: { turn: 0, x: 0 },
        hand: { x: 4, y: -6, turn: 0 },
        weapon: { alpha: 0, x: 0, turn: 360, scaleX: 0.4, scaleY: 0.4 },
      },
      590: {
        weapon: { alpha: 1, turn: 360, scaleX: 1.2, scaleY: 1.2 },
      },
      640: {
        weapon: { turn: 360 },
      },
    },
    labels: struck(262),
  },
  breathe: {
    length: 640,
    steps: {
      200: {
        figure: { turn: -6, scaleY: 0.96 },
        head: { turn: -16, x: -3, scaleX: 1.06, scaleY: 1.06 },
        hand: { x: -4, y: 4 },
        handBack: { y: 4 },
        flame: { alpha: 0 },
      },
      270: {
        ease: 'quadIn',
        figure: { turn: 7, x: 4 },
        head: { turn: 8, x: 4, scaleX: 1, scaleY: 1 },
        hand: { x: 2, y: -6 },
        handBack: { x: -5, y: -6 },
        flame: { alpha: 1, scaleX: 0.5, scaleY: 0.4 },
      },
      350: {
        ease: 'quadOut',
        flame: { alpha: 1, scaleX: 1.25, scaleY: 1.1 },
        head: { turn: 5 },
      },
      430: {
        flame: { alpha: 0.9, scaleX: 1.4, scaleY: 0.9, x: 8 },
        head: { turn: 8 },
      },
      500: {
        figure: { turn: 2 },
        flame: { alpha: 0, scaleX: 1.5, scaleY: 0.5, x: 14 },
      },
    },
    labels: struck(300),
  },
}
