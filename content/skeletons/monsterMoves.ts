import type { Movement } from '../../tools/skeletons/source'
import type { Gait } from './monsters'

/** One round of the way that a monster gets along. Weight sinks onto each step, and rises between them. */
export const gaits: Record<Gait, Movement> = {
  walk: {
    length: 640,
    steps: {
      0: {
        foot: { x: 8, y: 0, turn: 0 },
        footBack: { x: -8, y: 0, turn: 0 },
        body: { y: 2, turn: 0, scaleX: 1.06, scaleY: 0.92 },
      },
      160: {
        foot: { x: 0 },
        footBack: { x: 1, y: -9, turn: 18 },
        body: { y: -4, turn: 7, scaleX: 0.98, scaleY: 1.04 },
      },
      320: {
        foot: { x: -8, y: 0, turn: 0 },
        footBack: { x: 8, y: 0, turn: 0 },
        body: { y: 2, turn: 0, scaleX: 1.06, scaleY: 0.92 },
      },
      480: {
        foot: { x: 1, y: -9, turn: 18 },
        footBack: { x: 0 },
        body: { y: -4, turn: -7, scaleX: 0.98, scaleY: 1.04 },
      },
      640: {
        foot: { x: 8, y: 0, turn: 0 },
        footBack: { x: -8, y: 0, turn: 0 },
        body: { y: 2, turn: 0, scaleX: 1.06, scaleY: 0.92 },
      },
    },
  },
  /** Head first, with both feet off the ground between two steps. */
  run: {
    length: 400,
    steps: {
      0: {
        foot: { x: 12, y: -3, turn: -20 },
        footBack: { x: -10, y: -7, turn: 40 },
        body: { x: 3, y: -6, turn: 12, scaleX: 1.05, scaleY: 0.97 },
      },
      100: { foot: { x: 2, y: 0, turn: 0 }, footBack: { x: 0, y: -8, turn: 20 }, body: { y: 1, turn: 15 } },
      200: {
        foot: { x: -10, y: -7, turn: 40 },
        footBack: { x: 12, y: -3, turn: -20 },
        body: { x: 3, y: -6, turn: 12, scaleX: 1.05, scaleY: 0.97 },
      },
      300: { foot: { x: 0, y: -8, turn: 20 }, footBack: { x: 2, y: 0, turn: 0 }, body: { y: 1, turn: 15 } },
      400: {
        foot: { x: 12, y: -3, turn: -20 },
        footBack: { x: -10, y: -7, turn: 40 },
        body: { x: 3, y: -6, turn: 12, scaleX: 1.05, scaleY: 0.97 },
      },
    },
  },
  /** Lifts one foot high, and lets its whole weight fall on it. */
  stamp: {
    length: 1000,
    steps: {
      0: { foot: { x: 4, y: 0 }, footBack: { x: -4, y: 0 }, body: { y: 3, scaleX: 1.08, scaleY: 0.9 } },
      300: { ease: 'quadOut', footBack: { x: 2, y: -13 }, body: { x: 5, y: -5, turn: 10, scaleY: 1.03 } },
      440: { ease: 'quadIn', footBack: { x: 4, y: 0 }, body: { x: 0, y: 1, turn: 2 } },
      500: { foot: { x: -4, y: 0 }, body: { y: 3, turn: 0, scaleX: 1.08, scaleY: 0.9 } },
      800: { ease: 'quadOut', foot: { x: 2, y: -13 }, body: { x: -5, y: -5, turn: -10, scaleY: 1.03 } },
      940: { ease: 'quadIn', foot: { x: 4, y: 0 }, body: { x: 0, y: 1, turn: -2 } },
      1000: { footBack: { x: -4, y: 0 }, body: { y: 3, turn: 0, scaleX: 1.08, scaleY: 0.9 } },
    },
  },
  hop: {
    length: 620,
    steps: {
      0: { body: { y: 0, scaleX: 1.14, scaleY: 0.84 }, shadow: { scaleX: 1.1 } },
      120: { body: { y: -3, scaleX: 0.9, scaleY: 1.14, turn: 5 } },
      290: {
        ease: 'quadOut',
        body: { y: -22, scaleX: 0.98, scaleY: 1.03, turn: 0 },
        shadow: { scaleX: 0.72 },
      },
      450: { ease: 'quadIn', body: { y: 0, scaleX: 0.94, scaleY: 1.08, turn: -4 }, shadow: { scaleX: 1.05 } },
      520: { ease: 'quadOut', body: { y: 0, scaleX: 1.2, scaleY: 0.76, turn: 0 }, shadow: { scaleX: 1.14 } },
      620: { body: { y: 0, scaleX: 1.14, scaleY: 0.84 }, shadow: { scaleX: 1.1 } },
    },
  },
  crawl: {
    length: 1000,
    sways: {
      body: { scaleX: [0.92, 1.12], scaleY: [1.05, 0.94], x: [-2, 3, 0.1], turn: [1, -2, 0.2] },
      shadow: { scaleX: [0.94, 1.12] },
    },
  },
  scuttle: {
    length: 440,
    sways: {
      body: { turn: [-7, 7], y: [0, -4, 0, 2], scaleY: [0.96, 1.04, 0, 2], x: [-1.5, 1.5] },
      shadow: { scaleX: [1, 0.93, 0, 2] },
    },
  },
  float: {
    length: 1300,
    sways: {
      body: { y: [3, -5], turn: [-5, 5, 0.3], scaleX: [1.05, 0.96, 0.1], scaleY: [0.96, 1.05, 0.1] },
      shadow: { scaleX: [1, 0.82], scaleY: [1, 0.82] },
    },
  },
  fly: {
    length: 840,
    sways: {
      body: { y: [4, -5, 0.05, 3], turn: [-4, 4] },
      wing: { turn: [-32, 34, 0, 3], scaleX: [1.05, 0.85, 0, 3] },
      wingBack: { turn: [32, -34, 0, 3], scaleX: [1.05, 0.85, 0, 3] },
      shadow: { scaleX: [0.75, 0.65, 0, 3], scaleY: [0.75, 0.65, 0, 3] },
    },
  },
}

export const idle: Movement = {
  length: 1400,
  sways: {
    body: { scaleX: [1, 0.97], scaleY: [1, 1.06], turn: [-2, 2, 0.2] },
  },
}

/** Tumbles out of a cloud. */
export const born: Movement = {
  length: 560,
  steps: {
    0: {
      figure: { scaleX: 0.1, scaleY: 0.1, turn: -40 },
      puff: { alpha: 1, scaleX: 0.3, scaleY: 0.3 },
      shadow: { scaleX: 0.1, scaleY: 0.1 },
    },
    160: { ease: 'quadOut', puff: { alpha: 1, scaleX: 1.1, scaleY: 1.1 } },
    260: {
      ease: 'quadOut',
      figure: { scaleX: 0.94, scaleY: 1.16, turn: 8, y: -12 },
      shadow: { scaleX: 0.9, scaleY: 0.9 },
    },
    370: {
      ease: 'quadIn',
      figure: { scaleX: 1.16, scaleY: 0.82, turn: 0, y: 0 },
      puff: { alpha: 0, scaleX: 1.5, scaleY: 1.4, y: -12 },
    },
    470: { figure: { scaleX: 0.97, scaleY: 1.05 } },
  },
}

/** Bounces off, turns over and is gone in smoke. */
export const die: Movement = {
  length: 620,
  steps: {
    80: { ease: 'quadOut', figure: { scaleX: 1.22, scaleY: 0.74 } },
    280: {
      ease: 'quadOut',
      figure: { scaleX: 0.96, scaleY: 1.06, x: -8, y: -26, turn: -70 },
      shadow: { scaleX: 0.7, scaleY: 0.7 },
      puff: { alpha: 0, scaleX: 0.4, scaleY: 0.4, y: -6 },
    },
    400: {
      ease: 'quadIn',
      figure: { scaleX: 0.1, scaleY: 0.1, x: -6, y: -24, turn: -190 },
      shadow: { scaleX: 0.1, scaleY: 0.1 },
      puff: { alpha: 1, scaleX: 1, scaleY: 1, y: -10 },
    },
    620: {
      ease: 'quadOut',
      figure: { scaleX: 0, scaleY: 0, turn: -190 },
      shadow: { scaleX: 0, scaleY: 0 },
      puff: { alpha: 0, scaleX: 1.45, scaleY: 1.45, y: -22 },
    },
  },
}

/** How monsters of these gaits die, in place of `die`, and in the same time. */
export const ends: Partial<Record<Gait, Movement>> = {
  /** Reels, and falls on its back like a tree. */
  stamp: {
    length: 620,
    steps: {
      110: { ease: 'quadOut', figure: { turn: 12, scaleY: 0.94 } },
      330: {
        ease: 'quadIn',
        figure: { turn: -84, x: 14, y: -14 },
        puff: { alpha: 0, scaleX: 0.5, scaleY: 0.3 },
      },
      380: {
        figure: { turn: -84, x: 14, y: -10, scaleX: 0.8, scaleY: 1.08 },
        puff: { alpha: 1, scaleX: 1.1, scaleY: 0.6, y: 14 },
      },
      470: {
        figure: { turn: -84, x: 14, y: -12, scaleX: 0, scaleY: 0 },
        shadow: { scaleX: 0.1, scaleY: 0.1 },
      },
      620: {
        ease: 'quadOut',
        figure: { turn: -84, x: 14, scaleX: 0, scaleY: 0 },
        shadow: { scaleX: 0, scaleY: 0 },
        puff: { alpha: 0, scaleX: 1.7, scaleY: 1, y: 6 },
      },
    },
  },
  /** Is squashed, and bursts. */
  hop: {
    length: 620,
    steps: {
      110: {
        ease: 'quadOut',
        figure: { scaleX: 1.45, scaleY: 0.4 },
        puff: { alpha: 0, scaleX: 0.4, scaleY: 0.4 },
      },
      200: { figure: { scaleX: 1.35, scaleY: 0.5 } },
      290: {
        ease: 'quadIn',
        figure: { scaleX: 1.3, scaleY: 1.35 },
        puff: { alpha: 1, scaleX: 1, scaleY: 1 },
      },
      350: { figure: { scaleX: 0, scaleY: 0, y: -24 }, shadow: { scaleX: 0.1, scaleY: 0.1 } },
      620: {
        ease: 'quadOut',
        figure: { scaleX: 0, scaleY: 0, y: -24 },
        shadow: { scaleX: 0, scaleY: 0 },
        puff: { alpha: 0, scaleX: 1.6, scaleY: 1.6 },
      },
    },
  },
  /** Slips away upwards. */
  float: {
    length: 620,
    steps: {
      100: { ease: 'quadOut', figure: { scaleX: 1.2, scaleY: 0.75 } },
      420: {
        ease: 'quadIn',
        figure: { scaleX: 0.3, scaleY: 1.5, y: -46 },
        shadow: { scaleX: 0.2, scaleY: 0.2 },
        puff: { alpha: 0, scaleX: 0.3, scaleY: 0.3, y: -50 },
      },
      480: {
        figure: { scaleX: 0, scaleY: 0.8, y: -80 },
        puff: { alpha: 0.9, scaleX: 0.6, scaleY: 0.6, y: -56 },
      },
      620: {
        ease: 'quadOut',
        figure: { scaleX: 0, scaleY: 0, y: -80 },
        shadow: { scaleX: 0, scaleY: 0 },
        puff: { alpha: 0, scaleX: 0.9, scaleY: 0.9, y: -66 },
      },
    },
  },
  /** Spins down to the ground. */
  fly: {
    length: 620,
    steps: {
      80: { ease: 'quadOut', body: { y: -8, turn: -20 } },
      360: {
        ease: 'quadIn',
        figure: { scaleX: 1, scaleY: 1 },
        body: { y: 28, turn: 340, scaleX: 0.8, scaleY: 0.8 },
        puff: { alpha: 0, scaleX: 0.4, scaleY: 0.3, y: 26 },
      },
      430: { figure: { scaleX: 0, scaleY: 0 }, puff: { alpha: 1, scaleX: 0.9, scaleY: 0.7, y: 24 } },
      620: {
        ease: 'quadOut',
        figure: { scaleX: 0, scaleY: 0 },
        shadow: { scaleX: 0, scaleY: 0 },
        puff: { alpha: 0, scaleX: 1.3, scaleY: 1, y: 16 },
      },
    },
  },
}

export const hit: Movement = {
  length: 260,
  steps: {
    50: { ease: 'quadOut', body: { x: -5, turn: -12, scaleX: 1.14, scaleY: 0.86 } },
    150: { body: { x: 1, turn: 5, scaleX: 0.96, scaleY: 1.05 } },
  },
}

/** Shivers in a block of ice. */
export const freeze: Movement = {
  length: 900,
  steps: { 0: { ice: { alpha: 0.7 } }, 900: { ice: { alpha: 0.7 } } },
  sways: { figure: { x: [-0.8, 0.8, 0, 9] } },
}

/** Takes a run, and rams the gate with its head. */
export const ram: Movement = {
  length: 400,
  steps: {
    100: { ease: 'quadOut', figure: { x: -8, y: -6, turn: -14, scaleX: 0.9, scaleY: 1.08 } },
    180: { ease: 'quadIn', figure: { x: 9, y: 12, turn: 26, scaleX: 1.16, scaleY: 0.86 } },
    220: { figure: { x: 9, y: 12, turn: 26, scaleX: 1.16, scaleY: 0.86 } },
    320: { ease: 'quadOut', figure: { x: 1, y: -4, turn: 6, scaleX: 0.97, scaleY: 1.04 } },
  },
}

/** Rises, and dives at it. */
const swoop: Movement = {
  length: 400,
  steps: {
    120: {
      ease: 'quadOut',
      figure: { x: -8, y: -24, turn: -20, scaleX: 0.94, scaleY: 1.08 },
      shadow: { scaleX: 0.7, scaleY: 0.7 },
    },
    190: { ease: 'quadIn', figure: { x: 9, y: 20, turn: 28, scaleX: 1.12, scaleY: 0.92 } },
    230: { figure: { x: 9, y: 20, turn: 28, scaleX: 1.12, scaleY: 0.92 } },
    320: { ease: 'quadOut', figure: { x: 1, y: -6, turn: 4 } },
  },
}

/** How monsters of these gaits strike at the gate, in place of `ram`. */
export const strikes: Partial<Record<Gait, Movement>> = {
  /** Rears up, and brings down both fists. */
  stamp: {
    length: 400,
    steps: {
      120: { ease: 'quadOut', figure: { y: -12, scaleX: 0.88, scaleY: 1.2 }, shadow: { scaleX: 0.85 } },
      190: { ease: 'quadIn', figure: { y: 8, scaleX: 1.26, scaleY: 0.68 }, shadow: { scaleX: 1.2 } },
      230: { figure: { y: 8, scaleX: 1.24, scaleY: 0.7 } },
      320: { ease: 'quadOut', figure: { y: -3, scaleX: 0.97, scaleY: 1.05 } },
    },
  },
  /** Leaps, and comes down on it with its whole weight. */
  hop: {
    length: 400,
    steps: {
      40: { figure: { scaleX: 1.2, scaleY: 0.74 } },
      140: {
        ease: 'quadOut',
        figure: { x: 2, y: -40, scaleX: 0.9, scaleY: 1.14 },
        shadow: { scaleX: 0.6, scaleY: 0.6 },
      },
      200: { ease: 'quadIn', figure: { x: 4, y: 12, scaleX: 1.34, scaleY: 0.62 }, shadow: { scaleX: 1.2 } },
      320: { ease: 'quadOut', figure: { x: 1, y: -6, scaleX: 0.95, scaleY: 1.08 } },
    },
  },
  float: swoop,
  fly: swoop,
}

/** Murmurs a spell until something ends it. */
export const sing: Movement = {
  length: 1000,
  sways: {
    body: { y: [0, -5, 0, 2], turn: [-6, 6], scaleY: [0.97, 1.04, 0, 2] },
    glow: { alpha: [0.35, 0.8], scaleX: [0.85, 1.05], scaleY: [0.85, 1.05] },
  },
}
