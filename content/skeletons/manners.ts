import type { Stance } from '../../tools/skeletons/source'
import { at, type Beat, inTime, type Move, pass, shaped, sized } from './moves'

/**
 * How heroes come, leap when a skill is due, and take a blow. It follows from their build, unless their look names another
 * manner.
 */

/** They appear, are up, land, spring back, and settle. */
const BORN: readonly Beat[] = [
  [0, 'smooth'],
  [200, 'quadOut'],
  [360, 'quadIn'],
  [470, 'quadOut'],
  [580, 'smooth'],
]
/** They gather their strength, rise, are up, come down, and settle. */
const SKILL: readonly Beat[] = [
  [240, 'smooth'],
  [420, 'quadOut'],
  [540, 'smooth'],
  [650, 'quadIn'],
  [780, 'smooth'],
]
/** They are struck, and swing back. */
const HIT: readonly Beat[] = [
  [70, 'quadOut'],
  [190, 'smooth'],
]

interface Manner {
  born: Move
  skill: Move
  hit: Move
}

/** What all do, where their manner says nothing else. */
const usual: Manner = {
  born: {
    shadow: [sized(0.2), sized(0.6), sized(1.1), sized(1)],
    hand: [pass, { y: 8 }, { y: -2 }, at(0, -20, -6), at(0, -17, -2)],
    handBack: [pass, { y: 8 }, { y: -2 }, { y: -20 }, { y: -17 }],
  },
  skill: {
    glow: [sized(1.1, { alpha: 0.9 }), pass, sized(1.4, { alpha: 1 }), pass, sized(1.7, { alpha: 0 })],
    shadow: [pass, sized(0.7), sized(0.7), sized(1.15), sized(1)],
    hand: [at(0, 6, 4), at(2, -30, -4), at(2, -32, -4), at(-6, 2, 22), at(-3, 2, 12)],
    handBack: [at(4, 6), at(2, -28), at(2, -30), at(-4, 2), pass],
  },
  hit: {
    hand: [at(2, -10), pass],
    handBack: [at(-5, -10), pass],
    head: [at(0, 2, -12), { turn: 5 }],
  },
}

/** The whole figure, as far as it is drawn. */
const seen = (...alphas: readonly number[]): Move => {
  const stances: Stance[] = alphas.map(alpha => ({ alpha }))
  return {
    head: stances,
    body: stances,
    cape: stances,
    handBack: stances,
    palm: stances,
    weapon: stances,
  }
}

export const manners = {
  /** Pops out of the ground and cheers. */
  hearty: {
    born: {
      figure: [
        sized(0.1),
        shaped(0.86, 1.22, { y: -26 }),
        shaped(1.18, 0.78, { y: 0 }),
        shaped(0.96, 1.06),
        shaped(1.02, 0.98),
      ],
      head: [pass, pass, pass, { turn: -5 }, { turn: 4 }],
    },
    skill: {
      figure: [
        shaped(1.12, 0.84),
        shaped(0.9, 1.16, { y: -30 }),
        shaped(0.94, 1.08, { y: -33 }),
        shaped(1.2, 0.78, { y: 0 }),
        shaped(0.97, 1.05),
      ],
      head: [{ turn: 5 }, { turn: -8 }, pass, { turn: 9 }, pass],
    },
    hit: { figure: [shaped(1.08, 0.9, at(-7, 0, -9)), shaped(0.98, 1.03, at(2, 0, 3))] },
  },
  /** Falls from the sky with a thud, and hardly minds a blow. */
  heavy: {
    born: {
      figure: [
        sized(0.4, { y: -66 }),
        shaped(0.92, 1.12, { y: -50 }),
        shaped(1.34, 0.64, { y: 0 }),
        shaped(0.94, 1.08),
        shaped(1.05, 0.95),
      ],
      hand: [{ y: -10 }, { y: -16 }, { y: 10 }, { y: 2 }, pass],
      handBack: [{ y: -10 }, { y: -16 }, { y: 10 }, { y: 2 }, pass],
    },
    skill: {
      figure: [
        shaped(1.08, 0.9),
        shaped(0.95, 1.1, { y: -20 }),
        { y: -22 },
        shaped(1.24, 0.7, { y: 0 }),
        shaped(0.95, 1.07),
      ],
    },
    hit: {
      figure: [shaped(1.05, 0.94, at(-2, 0, -3)), at(1, 0, 1)],
      head: [at(-3, 0, -9), { turn: 9 }],
    },
  },
  /** Leaps in from the side, and out of the way. */
  nimble: {
    born: {
      figure: [
        sized(0.3, at(-46, -8, -30)),
        shaped(0.94, 1.08, at(-14, -46, 12)),
        shaped(1.2, 0.72, at(6, 0, 6)),
        shaped(0.94, 1.1, at(0, 0)),
        sized(1),
      ],
      foot: [pass, at(6, -8), at(4, 0), pass],
      footBack: [pass, at(-8, -2), at(-4, 0), pass],
    },
    skill: {
      figure: [
        shaped(1.14, 0.78),
        shaped(-0.95, 1.1, { y: -34 }),
        shaped(0.95, 1.05, { y: -37 }),
        shaped(1.16, 0.8, { y: 0 }),
        shaped(0.97, 1.05),
      ],
      foot: [pass, { y: -8 }, { y: -8 }, at(5, 0), pass],
      footBack: [pass, { y: -8 }, { y: -8 }, at(-5, 0), pass],
    },
    hit: { figure: [at(-14, -14, -12), at(-6, 0, 5)] },
  },
  /** Swoops down. */
  winged: {
    born: {
      figure: [
        sized(0.4, at(-38, -70, 30)),
        sized(0.95, at(-16, -34, 24)),
        sized(1, at(8, -4, -14)),
        at(2, -12, -5),
        at(0, -2),
      ],
      cape: [{ scaleX: 0.6 }, { scaleX: 1.25 }, { scaleX: 0.7 }, { scaleX: 1.2 }, { scaleX: 0.85 }],
      hand: [pass, at(4, 0), at(4, 0), at(6, -6), at(4, -4)],
    },
    skill: {
      figure: [shaped(1.08, 0.88, at(-4, 3, -6)), at(-8, -34, -16), at(2, -36, 4), at(10, -2, 18), at(2, -6)],
      cape: [{ scaleX: 0.65 }, { scaleX: 1.15 }, { scaleX: 0.75 }, { scaleX: 1.1 }, { scaleX: 0.8 }],
    },
    hit: { figure: [at(-10, -8, -22), at(-3, 3, 9)], cape: [{ scaleX: 0.6 }, { scaleX: 1.2 }] },
  },
  /** Comes down like a feather, and rises without a leap. */
  floating: {
    born: {
      figure: [
        sized(0.4, at(0, -64, -12)),
        sized(0.95, at(-9, -42, 10)),
        sized(1, at(7, -20, -9)),
        at(-3, -8, 5),
        at(0, -1),
      ],
      hand: [at(4, -14), at(4, -14), at(4, -12), at(2, -6)],
      handBack: [at(-4, -14), at(-4, -14), at(-4, -12), at(-2, -6)],
    },
    skill: {
      figure: [{ y: 2 }, sized(1.06, { y: -26 }), sized(1.1, { y: -32 }), sized(1.06, { y: -26 }), { y: -8 }],
      shadow: [pass, sized(0.7), pass, sized(0.7), sized(0.9)],
      hand: [at(0, 5), at(6, -16), at(8, -22), at(6, -14), at(2, -4)],
      handBack: [at(0, 5), at(-6, -16), at(-8, -22), at(-6, -14), at(-2, -4)],
    },
    hit: { figure: [at(-13, -4, -14), at(5, 0, 8)] },
  },
  /** Fades in and out. */
  ghostly: {
    born: {
      ...seen(0, 0.35, 0.7, 1),
      figure: [shaped(0.5, 1.5), shaped(0.8, 1.2, at(-8, -12)), at(8, -6), at(-4, -2)],
    },
    skill: {
      ...seen(0.7, 0.3, 0.3, 1, 1),
      figure: [sized(0.92), sized(0.75, { y: -6 }), pass, sized(1.26, { y: 0 }), sized(1.1)],
    },
    hit: { ...seen(0.25, 0.9), figure: [at(-8, 0, -6), at(5, 0, 3)] },
  },
  /** Unfolds out of a box, one part after the other. */
  machine: {
    born: {
      figure: [shaped(0.6, 0.12), shaped(1.2, 0.3), shaped(0.95, 1.12), sized(1)],
      head: [{ y: 26 }, { y: 26 }, { y: 22 }, at(0, -8), at(0, 3)],
      hand: [at(-24, 0), at(-24, 0), at(-20, 0), at(4, 0), at(-2, 0)],
      handBack: [at(24, 0), at(24, 0), at(20, 0), at(-4, 0), at(2, 0)],
    },
    skill: {
      figure: [
        shaped(1.1, 0.74),
        shaped(0.95, 1.1, { y: -34 }),
        { y: -34 },
        shaped(1.12, 0.84, { y: 0 }),
        at(0, 0),
      ],
      head: [{ y: 6 }, at(0, -6, -14), at(0, -6, 14), at(0, 6), at(0, -3)],
    },
    hit: { figure: [at(-5, 0, -5), at(5, 0, 5)], head: [at(0, -4, -22), at(0, 0, 18)] },
  },
  /** Bounces like a ball. */
  springy: {
    born: {
      figure: [
        sized(0.4, { y: -72 }),
        shaped(0.92, 1.12, { y: -52 }),
        shaped(1.34, 0.6, { y: 0 }),
        shaped(0.86, 1.18, { y: -24 }),
        shaped(1.14, 0.84, { y: 0 }),
      ],
    },
    skill: {
      figure: [
        shaped(1.32, 0.6),
        shaped(0.82, 1.24, { y: -30 }),
        shaped(1, 1, { y: -36 }),
        shaped(1.28, 0.62, { y: 0 }),
        shaped(0.88, 1.16, { y: -10 }),
      ],
    },
    hit: { figure: [shaped(1.3, 0.62), shaped(0.86, 1.18)] },
  },
  /** Bounds in, rears and shakes itself. */
  wild: {
    born: {
      figure: [
        sized(0.4, at(-48, 0, 14)),
        sized(0.95, at(-22, -26, -18)),
        shaped(1.14, 0.84, at(10, 0, 12)),
        sized(1, at(0, 0, -13)),
        at(0, 0, 4),
      ],
      head: [pass, pass, { turn: 8 }, sized(1.14, { turn: -8 }), sized(1, { turn: 8 })],
      tail: [pass, { turn: 24 }, { turn: -24 }, { turn: 20 }, { turn: -10 }],
    },
    skill: {
      figure: [
        at(-8, 0, -20),
        at(-4, -24, -16),
        at(4, -24, 8),
        shaped(1.12, 0.84, at(10, 0, 12)),
        sized(1, at(2, 0, -4)),
      ],
      head: [{ turn: 8 }, sized(1.14, { turn: -6 }), pass, sized(1, { turn: 8 })],
      tail: [{ turn: 20 }, { turn: -24 }, pass, { turn: 24 }, { turn: -10 }],
    },
    hit: { figure: [at(-7, 0, -7), at(2, 0, 4)], head: [{ turn: -18 }, { turn: 18 }], tail: [{ turn: 30 }] },
  },
  /** Whirls out of nothing, as on a stage. */
  showy: {
    born: {
      figure: [
        shaped(-0.2, 0.2),
        shaped(-0.95, 1.05, { y: -20 }),
        shaped(1.12, 0.86, { y: 0 }),
        shaped(0.97, 1.05),
        sized(1),
      ],
      hand: [pass, pass, at(4, -10), at(6, -18), at(6, -18)],
      handBack: [pass, pass, at(-4, -10), at(-6, -18), at(-6, -18)],
    },
    skill: {
      figure: [
        shaped(1.1, 0.88),
        shaped(-1, 1.06, { y: -26 }),
        { y: -28 },
        shaped(1.1, 0.88, { y: 0 }),
        shaped(0.98, 1.04),
      ],
    },
    hit: { figure: [shaped(-1, 1, { x: -7 }), { scaleX: 1, x: 0 }] },
  },
} satisfies Record<string, Manner>

export type MannerName = keyof typeof manners

/** The animations that follow from a manner. */
export const inManner = (name: MannerName) => {
  const { born, skill, hit }: Manner = manners[name]
  return {
    tower_building: inTime(700, BORN, [usual.born, born]),
    tower_skill: inTime(950, SKILL, [usual.skill, skill]),
    tower_hit: inTime(360, HIT, [usual.hit, hit]),
  }
}
