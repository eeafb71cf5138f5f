import { Side } from '../src/modules/battle/base/kinds'
import type { PackScript, SpawnScript, WaveScript } from '../src/modules/battle/base/monster/spawnScript'
import { bossSorts, sorts } from './monsters'
import { bosses } from './skeletons/bosses'
import { monsters } from './skeletons/monsters'

// The waves that two partners face. Each ends when its last monster has fallen.

export const LAST_WAVE = 80
export const BOSS_EVERY = 5
const WAVE_SECONDS = 9
/** What both partners get for a boss wave, and how many kills it counts for heroes who grow by them. */
export const BOSS_BONUS = { addSp: 50, addKillNum: 5 }

/** In one of these waves come three moneybags, which nobody expects; which wave it is differs from battle to battle. */
const TREASURE_WAVES = { first: 4, last: 19 }
const treasure: Pack = ['moneybag', 2, 3, 2.2]

/** Who comes on each side, from which second on, how many, and how many seconds apart. */
type Pack = readonly [sort: keyof typeof sorts, at: number, count: number, every: number]

// biome-ignore format: a wave a line
const themes: readonly (readonly Pack[])[] = [
  [['mushroom', 0, 6, 1.5]],
  [['goblin', 0, 5, 1.6], ['imp', 6, 2, 0.8]],
  [['mushroom', 0, 4, 1.8], ['skull', 4, 7, 0.5]],
  [['beetle', 0, 4, 1.6], ['ogre', 3, 1, 1]],
  [['goblin', 0, 4, 1.8], ['bat', 4, 5, 0.7]],
  [['ghost', 0, 5, 1.4], ['snail', 2, 1, 1]],
  [['pumpkin', 0, 4, 1.6], ['invader', 4, 4, 1]],
  [['imp', 0, 6, 0.9], ['octopus', 2, 1, 1]],
]

/** In the order in which they come: those who strike at the boards come late. */
const BOSSES: readonly (keyof typeof bossSorts)[] = [
  'trollChief',
  'stoneGiant',
  'broodQueen',
  'boneKing',
  'ghostCaptain',
  'moonWolf',
  'jailer',
  'swampHag',
  'madJester',
  'demonLord',
]

export const WAVE_BOSSES = BOSSES.map(name => bosses[name].id)

/** Boards grow fast at first, and ever more slowly; the monsters never slow down. So a battle is over within eight minutes. */
const strengthOf = (wave: number): number => 0.5 + 0.6 * (wave - 1) + 1.2 * (1.21 ** (wave - 1) - 1)
/** What it is worth to have come so far. Later waves add more, so a good pair earns much more than somebody who only watches. */
export const worthOfWave = (wave: number): number => Math.ceil(wave ** 2 / 20)

/** Both partners are paid for every kill. */
const bountyOf = (wave: number): number => 0.5 + 0.13 * wave
const BOSS_SHARE = 0.3

function packsOf(wave: number): PackScript[] {
  const isBossWave = wave % BOSS_EVERY === 0
  const theme = themes[isBossWave ? 0 : (wave - 1 - Math.floor(wave / BOSS_EVERY)) % themes.length]
  const hasTreasure = !isBossWave && wave >= TREASURE_WAVES.first && wave <= TREASURE_WAVES.last
  const packs = [...theme, ...(hasTreasure ? [treasure] : [])].flatMap(([sort, at, count, every]) =>
    // The sides take turns, or two monsters would hide each other where the ways meet.
    [Side.home, Side.away].map((side, turn) => ({
      hidden: sort === 'moneybag',
      id: monsters[sort].id,
      side,
      at: at + (turn * every) / 2,
      count,
      every,
      speed: sorts[sort].speed,
      sp: Math.ceil(sorts[sort].energy * bountyOf(wave)),
      ...sorts[sort].brings,
    })),
  )
  if (!isBossWave) return packs
  const name = BOSSES[(wave / BOSS_EVERY - 1) % BOSSES.length]
  const { id } = bosses[name]
  const { speed } = bossSorts[name]
  const boss = { id, hp: 2600 * BOSS_SHARE, speed, sp: Math.ceil(100 * bountyOf(wave)), resistSpeed: 50 }
  return [...packs, { ...boss, side: Side.home, at: 2 }, { ...boss, side: Side.away, at: 4 }]
}

/** Wave 0 is empty, so that a wave's number is its round. `hardness` multiplies all hit points. */
export const coopWaves = (hardness = 1): SpawnScript => [
  { time: 0, packs: [] },
  ...Array.from({ length: LAST_WAVE }, (_, before) => ({
    time: WAVE_SECONDS,
    strength: hardness * strengthOf(before + 1),
    packs: packsOf(before + 1),
    ...((before + 1) % BOSS_EVERY === 0 && BOSS_BONUS),
  })),
]

/** The same monsters in a part of the time. Those that bring a speed walk so many times faster. */
export const quickened = (script: SpawnScript, part = 0.6, faster = 1): SpawnScript =>
  script.map(
    (wave): WaveScript => ({
      ...wave,
      time: Math.round(wave.time * part),
      packs: wave.packs.map(pack => ({
        ...pack,
        at: pack.at * part,
        every: (pack.every ?? 1) * part,
        ...(pack.speed && { speed: pack.speed * faster }),
      })),
    }),
  )

/**
 * Partners wait for the last monster of each wave, so it must fall sooner too. Two robots come to the same wave in a quarter
 * less time, and get as far as usual.
 */
export const quickCoopWaves = (): SpawnScript => quickened(coopWaves(0.52), 0.35, 1.15)
