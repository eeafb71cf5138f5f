import { duelSpirit } from '../../duelSpirit'
import type { Skeletons } from '../all'
import { hero } from '../hero'

export default { duelSpirit: () => hero(duelSpirit) } satisfies Skeletons
