import battleEffects from './effects/battleEffects'
import firstBursts from './effects/firstBursts'
import hits from './effects/hits'
import shots from './effects/shots'
import things from './effects/things'

/** The films of a sheet by their names, each with the id of its row. */
const numbered = <Name extends string>({ effects }: { effects: Record<Name, unknown> }, first: number) =>
  Object.fromEntries(Object.keys(effects).map((name, i) => [name, first + i])) as Record<Name, number>

export const FirstBurst = numbered(firstBursts, 1)
export const LaterBurst = numbered(battleEffects, 11)
export const Burst = { ...FirstBurst, ...LaterBurst }
export const Hit = numbered(hits, 101)
export const Shot = numbered(shots, 201)
export const Thing = numbered(things, 301)
