import type { SkeletonSource } from '../../tools/skeletons/source'
import { merged } from '../merged'
import { boss } from './boss'
import { bosses, bossForms } from './bosses'
import { effects } from './effects'
import { heroes, secondForms } from './heroes'
import { keep, keepFalls, sharedKeep, sharedKeepFalls } from './keep'
import { marks } from './marks'
import { matching } from './matching'
import { monster } from './monster'
import { monsters } from './monsters'
import { piece } from './piece'

const eachOf = <Look>(looks: Record<string, Look>, draw: (look: Look) => SkeletonSource) =>
  Object.entries(looks).map(([name, look]) => [name, () => draw(look)] as const)

/** By the names of their files. They are drawn when they are asked for. */
export type Skeletons = Record<string, () => SkeletonSource>

const common: Skeletons = Object.fromEntries([
  ...eachOf(heroes, piece),
  ...eachOf(secondForms, piece),
  ...eachOf(monsters, monster),
  ...eachOf({ ...bosses, ...bossForms }, boss),
  ...eachOf({ ownKeep: 'blue', otherKeep: 'red' } as const, keep),
  ...eachOf({ ownKeepFalls: 'blue', otherKeepFalls: 'red' } as const, keepFalls),
  ...eachOf({ castle: 'castle', camp: 'camping' }, sharedKeep),
  ...eachOf({ castleFalls: 'castle', campFalls: 'camping' }, sharedKeepFalls),
  ...Object.entries(effects),
  ...Object.entries(matching),
  ...Object.entries(marks),
])

/** A feature's own are the default export of `features/<feature>.ts`. */
export const skeletons: Skeletons = merged({
  'all.ts': common,
  ...import.meta.glob<Skeletons>('./features/*.ts', { eager: true, import: 'default' }),
})
