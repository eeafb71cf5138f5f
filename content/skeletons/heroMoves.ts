import type { Movement } from '../../tools/skeletons/source'

type Sways = NonNullable<Movement['sways']>

/** The chest first, then the head, the hands last. */
const breath: Sways = {
  body: { scaleY: [1, 1.06], scaleX: [1, 0.98] },
  head: { turn: [-1.5, 1.5, 0.12], y: [0, 0.8, 0.1] },
  handBack: { y: [1.5, -1.5, 0.2], x: [0.5, -0.5, 0.2] },
  hand: { y: [1.5, -1.5, 0.25], turn: [-3, 3, 0.25] },
  cape: { scaleX: [0.97, 1.04, 0.3], turn: [-1.5, 1.5, 0.2] },
  tail: { turn: [-9, 9, 0.15] },
  shadow: { scaleX: [1, 0.98] },
}

/** What else goes on while somebody breathes. */
const habits = {
  calm: {},
  heavy: {
    body: { scaleY: [1, 1.035], scaleX: [1, 1.02] },
    handBack: { y: [1, -1, 0.2] },
    hand: { y: [1, -1, 0.25], turn: [-1.5, 1.5, 0.25] },
  },
  /** Wings beat twice with each breath. */
  hover: {
    body: { y: [2, -6] },
    shadow: { scaleX: [1.04, 0.86], scaleY: [1.04, 0.86] },
    cape: { scaleX: [0.84, 1.06, 0.1, 2] },
  },
  hop: { figure: { y: [0, -4, 0, 2] }, shadow: { scaleX: [1, 0.92, 0, 2] } },
  /** Of what floats over a hand. */
  floating: { weapon: { y: [3, -4, 0.3], turn: [-7, 7, 0.1] } },
  whirling: { weapon: { scaleX: [0.8, 1.1, 0, 3], turn: [-9, 9, 0, 2] } },
  /** On its toes. */
  spar: {
    figure: { y: [0, -4, 0, 3], x: [-2, 2] },
    hand: { y: [3, -4, 0, 3] },
    handBack: { y: [-4, 3, 0, 3] },
  },
  /** To music that only it hears. */
  swing: { figure: { turn: [-5, 5] }, head: { turn: [6, -6, 0.08] }, hand: { y: [2, -5, 0, 2] } },
  waddle: { figure: { turn: [-6, 6] }, head: { turn: [2, -2] } },
  lookout: { head: { turn: [-7, 7], x: [-3, 3] } },
  doze: { head: { turn: [0, 11], y: [0, 4] } },
  peck: { body: { turn: [0, 9, 0, 2] } },
  tick: { head: { turn: [-7, 7, 0, 2] } },
  wag: { tail: { turn: [-18, 18, 0, 4] }, head: { y: [0, 2, 0, 4] } },
  fume: {
    body: { scaleY: [1, 1.07, 0, 2], scaleX: [1, 1.03, 0, 2] },
    head: { y: [0, 2.5, 0.1, 2], turn: [0, 4] },
  },
  chuckle: { body: { scaleY: [0.98, 1.05, 0, 4] }, head: { turn: [-7, -2], y: [0, 1.5, 0, 4] } },
  /** An engine runs. */
  hum: { body: { y: [0, -1.5, 0, 6] }, head: { turn: [-4, 4] } },
} satisfies Record<string, Sways>

export type HabitName = keyof typeof habits

/** Stands about, with all these habits. */
export function idle(names: readonly HabitName[]): Movement {
  const sways = { ...breath }
  for (const name of names)
    for (const [part, own] of Object.entries<Sways[string]>(habits[name]))
      sways[part] = { ...sways[part], ...own }
  return { length: 1600, sways }
}
