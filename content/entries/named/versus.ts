import type { PackScript, SpawnScript } from '../../../src/modules/battle/base/monster/spawnScript'
import { sorts } from '../../monsters'
import { monsters } from '../../skeletons/monsters'

// The waves of a battle between two players. `npm run battle` plays them.

/** Who comes, from which second on, how many, and how many seconds apart. */
type Pack = readonly [sort: keyof typeof sorts, at: number, count?: number, every?: number]

/** Each of the first ten brings something new; the later ones mix what is hard to stop together. */
// biome-ignore format: a wave a line
const waves: readonly (readonly Pack[])[] = [
  [['mushroom', 1, 12, 2.2], ['imp', 13, 2, 0.6], ['imp', 24, 3, 0.6]],
  [['goblin', 0, 13, 2], ['imp', 7, 3, 0.5], ['skull', 14, 6, 0.3], ['ogre', 20]],
  [['mushroom', 0, 13, 2], ['beetle', 5, 4, 0.8], ['bat', 13, 4, 0.4], ['snail', 16], ['imp', 23, 3, 0.5]],
  [['goblin', 0, 13, 2], ['ghost', 5, 4, 0.8], ['skull', 11, 8, 0.3], ['invader', 17, 3, 0.7], ['ogre', 21]],
  [['mushroom', 0, 14, 1.9], ['pumpkin', 4, 4, 0.9], ['bat', 11, 5, 0.4], ['octopus', 16], ['beetle', 22, 4, 0.7]],
  [['goblin', 0, 14, 1.9], ['invader', 4, 5, 0.7], ['skull', 11, 10, 0.25], ['snail', 15], ['ghost', 22, 4, 0.7]],
  [['mushroom', 0, 14, 1.9], ['ogre', 3, 2, 9], ['imp', 8, 6, 0.4], ['pumpkin', 17, 4, 0.8], ['bat', 24, 5, 0.4]],
  [['goblin', 0, 14, 1.9], ['beetle', 3, 5, 0.7], ['ghost', 10, 5, 0.7], ['octopus', 16], ['skull', 22, 12, 0.25]],
  [['mushroom', 0, 15, 1.8], ['snail', 2, 2, 8], ['bat', 7, 8, 0.3], ['invader', 16, 6, 0.6], ['imp', 23, 6, 0.4]],
  [['goblin', 0, 15, 1.8], ['ogre', 3], ['snail', 9], ['octopus', 15], ['skull', 20, 14, 0.25]],
  [['mushroom', 0, 15, 1.8], ['imp', 3, 10, 0.4], ['bat', 11, 10, 0.3], ['ghost', 18, 8, 0.6]],
  [['goblin', 0, 15, 1.8], ['beetle', 2, 10, 0.6], ['ogre', 11, 2, 4], ['invader', 20, 6, 0.6]],
  [['mushroom', 0, 15, 1.8], ['pumpkin', 2, 8, 0.7], ['skull', 10, 20, 0.25], ['octopus', 17, 2, 4]],
  [['goblin', 0, 16, 1.7], ['snail', 1, 3, 5], ['invader', 9, 8, 0.6], ['bat', 21, 10, 0.3]],
  [['mushroom', 0, 16, 1.7], ['ghost', 2, 10, 0.6], ['octopus', 10, 2, 5], ['imp', 20, 10, 0.4]],
  [['goblin', 0, 16, 1.7], ['ogre', 2, 4, 5], ['skull', 8, 24, 0.25], ['beetle', 20, 8, 0.6]],
  [['mushroom', 0, 16, 1.7], ['bat', 2, 16, 0.3], ['pumpkin', 10, 10, 0.6], ['snail', 16, 3, 3]],
  [['goblin', 0, 17, 1.6], ['invader', 2, 12, 0.5], ['octopus', 9, 3, 4], ['ghost', 20, 10, 0.5]],
  [['mushroom', 0, 17, 1.6], ['skull', 2, 30, 0.2], ['ogre', 9, 3, 3], ['beetle', 14, 10, 0.5], ['imp', 21, 12, 0.4]],
  [['goblin', 0, 17, 1.6], ['snail', 1, 3, 4], ['ogre', 6, 3, 4], ['octopus', 12, 3, 4], ['bat', 21, 16, 0.3]],
]

/**
 * Hit points, as multiples of the monsters' rows. The first wave is weak, so that an unlucky opening is forgiven. From
 * the second on they keep up with a board's growth, so that monsters get well along the path, and in the end outgrow it.
 */
const STRENGTHS = [0.9, 4.6, 11, 19, 34, 62]
/** A boss walks the whole path anyway, and begins lower. */
const BOSS_STRENGTHS = [0.7, 1.6, 3.9, 9, 21, 46]
const LATE_GROWTH = 2.2

function grown(strengths: readonly number[], wave: number): number {
  return strengths[wave] ?? Math.round(LATE_GROWTH * grown(strengths, wave - 1))
}

/**
 * Energy, as a multiple of the monsters' rows. Every summon costs more than the last, so only a rising income lets a
 * board go on growing: it is full in the second wave, and has pieces of merge level 3 to 5 at the end.
 */
const bountyOf = (wave: number): number => Math.ceil(1 + 1.6 * wave)

const versus: SpawnScript = waves.map((packs, wave) => ({
  time: 30,
  strength: grown(STRENGTHS, wave),
  packs: packs.map(
    ([sort, at, count, every]): PackScript => ({
      id: monsters[sort].id,
      at,
      count,
      every,
      sp: sorts[sort].energy * bountyOf(wave),
      ...sorts[sort].brings,
    }),
  ),
  sent: { hp: 50, sp: 5 * bountyOf(wave) },
  boss: { strength: grown(BOSS_STRENGTHS, wave), sp: 100 * bountyOf(wave), resistSpeed: 50 },
}))

export default versus
