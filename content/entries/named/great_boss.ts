import type { SpawnScript } from '../../../src/modules/battle/base/monster/spawnScript'
import { monsters } from '../../skeletons/monsters'

/** One wave that outlasts the battle. Its monsters are there to pay energy: they are weak, and cost no lives. */
export default [
  {
    time: 0,
    packs: [monsters.mushroom, monsters.goblin, monsters.beetle, monsters.pumpkin].map(({ id }, part) => ({
      id,
      at: 2 + 48 * part,
      count: 16,
      every: 3,
      hp: 40 * (part + 1),
      sp: 20 + 15 * part,
    })),
  },
] satisfies SpawnScript
