import type { SpawnScript } from '../../../src/modules/battle/base/monster/spawnScript'
import { fodder, rivalsDoom, rivalsFodder, sentInLessons } from '../../guideWaves'

const boss = { strength: 0.35, sp: 100 }

/** The rival has one life left when the boss comes. Should they beat it, the second wave takes that. */
export default [
  {
    time: 30,
    packs: [fodder('goblin', 1, 14, 1.8), rivalsFodder(10), rivalsDoom(3, 2)],
    sent: sentInLessons,
    boss,
  },
  { time: 30, packs: [fodder('mushroom', 1, 10), rivalsDoom(0, 3)], sent: sentInLessons, boss },
] satisfies SpawnScript
