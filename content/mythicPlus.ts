import type { PackScript, SpawnScript } from '../src/modules/battle/base/monster/spawnScript'
import { EffectType } from '../src/modules/battle/base/skilleffect/effectTypes'
import type { Landscape } from './art/landscapes'
import { GearBuff, Helper } from './gear/buffs'
import { sorts } from './monsters'
import { fixed } from './roster/phrases'
import { bosses } from './skeletons/bosses'
import { monsters } from './skeletons/monsters'
import type { Effect } from './skills'

// Mythic plus: five keys of ten levels, and the skills that act in their battles.

export const KEY_LEVELS = 10
export const MYTHIC_COIN = 658001
export const KEY_SHARD = 658002

export const mythicIcon = (drawing: string): string => `ui/icon/mythic/${drawing}.png`
/** A key's look changes with its level. */
export const KEY_TIERS = ['#c98a4b', '#b9c8e6', '#ffc933'] as const
export const tierOf = (level: number): number => (level < 4 ? 0 : level < 8 ? 1 : 2)
export const keyIcon = (key: number, tier: number): string => mythicIcon(`key_${key}_${tier}`)
export const keyGround = (key: number): string => `__dynamics/mythic_${key}.png`

/** The fight value that a level is made for. The monsters' hit points rise in step with it. */
export const valueOfLevel = (level: number): number => 100 * Math.round(30 * 1.3 ** (level - 1))

export const MythicBuff = { hardened: 858901, stampede: 858902 } as const
export const MythicShot = { hail: 858911, bolt: 858912 } as const

/** A skill or one of its effects. Its words are `mythic_skill_<id>` and `mythic_skill_info_<id>`. */
interface MythicEffect {
  readonly id: number
  readonly drawing: string
  readonly effect: Effect
}

const AT_THE_LEADER = 1
const AT_ALL = 2
const strike = (p1: number, p2: number, p3: number): Effect => ({
  type: EffectType.skillShoots,
  p1,
  p2,
  p3,
})
const onMonsters = (p1: number): Effect => ({ type: EffectType.duelBuffsMonsters, p1 })

/** Of these each player chooses one for their skill. */
export const playerEffects: readonly MythicEffect[] = [
  { id: 858921, drawing: 'comet', effect: strike(AT_ALL, Helper.meteor, GearBuff.daze) },
  { id: 858922, drawing: 'snowflake', effect: strike(AT_ALL, MythicShot.hail, GearBuff.chill) },
  {
    id: 858923,
    drawing: 'cloud-with-lightning',
    effect: strike(AT_THE_LEADER, MythicShot.bolt, GearBuff.exposed),
  },
]

/** Skills of the scene, which come by the clock. */
export const sceneSkills = {
  stampede: { id: 858931, drawing: 'dashing-away', effect: onMonsters(MythicBuff.stampede) },
  hardening: { id: 858932, drawing: 'shield', effect: onMonsters(MythicBuff.hardened) },
  starfall: { id: 858933, drawing: 'shooting-star', effect: strike(AT_ALL, Helper.meteor, GearBuff.daze) },
  stillness: { id: 858934, drawing: 'ice', effect: onMonsters(GearBuff.stun) },
} satisfies Record<string, MythicEffect>

type Sort = keyof typeof sorts
type SceneSkill = keyof typeof sceneSkills

export interface Key extends Landscape {
  /** Its name is the word `mythic_key_<id>`. */
  readonly id: number
  /** Two plain sorts, and the elite. */
  readonly sorts: readonly [Sort, Sort, Sort]
  readonly boss: keyof typeof bosses
  /** Higher levels have more of them. */
  readonly skills: readonly [SceneSkill, SceneSkill, SceneSkill, SceneSkill]
}

// biome-ignore format: a key in two lines
export const keys: readonly Key[] = [
  { id: 1, colour: '#dc5a2c', drawings: ['volcano', 'fire', 'rock'], sorts: ['goblin', 'imp', 'ogre'], boss: 'trollChief',
    skills: ['stampede', 'starfall', 'hardening', 'stampede'] },
  { id: 2, colour: '#3f8cff', drawings: ['snow-capped-mountain', 'ice', 'snowflake'], sorts: ['mushroom', 'invader', 'snail'], boss: 'stoneGiant',
    skills: ['hardening', 'stillness', 'hardening', 'stampede'] },
  { id: 3, colour: '#7a4bd0', drawings: ['castle', 'headstone', 'candle'], sorts: ['pumpkin', 'skull', 'ogre'], boss: 'boneKing',
    skills: ['stampede', 'stillness', 'stampede', 'hardening'] },
  { id: 4, colour: '#17a398', drawings: ['desert-island', 'coral', 'spiral-shell'], sorts: ['ghost', 'bat', 'octopus'], boss: 'ghostCaptain',
    skills: ['hardening', 'starfall', 'stampede', 'hardening'] },
  { id: 5, colour: '#c9479c', drawings: ['classical-building', 'moai', 'crystal-ball'], sorts: ['beetle', 'invader', 'snail'], boss: 'moonWolf',
    skills: ['stampede', 'starfall', 'hardening', 'hardening'] },
]

/** For all heroes, in percent. Their words are those of a skill. */
export const weekBuffs = [
  { id: 858941, drawing: 'flexed-biceps', attribute: fixed(20, 11) },
  { id: 858942, drawing: 'high-voltage', attribute: fixed(-15, 12) },
  { id: 858943, drawing: 'bullseye', attribute: fixed(15, 3) },
]

/** By monster type, from 1. */
export const KILL_DRAWINGS = ['goblin', 'ogre', 'dragon-face']
export const MYTHIC_RULE_DRAWINGS = ['old-key', 'hourglass-not-done', 'busts-in-silhouette', 'wrapped-gift']

const WAVES = 30
const BOSS_EVERY = 9
export const MYTHIC_BOSS_HP = 700

/** The waves come on time, about one in ten seconds, whether the last one has fallen or not. */
export const strengthOfWave = (wave: number): number =>
  1.8 + 1.8 * (wave - 1) + 5.4 * (1.12 ** (wave - 1) - 1)

function packsOf(key: Key, wave: number): PackScript[] {
  const [slow, swift, elite] = key.sorts
  const bounty = 0.6 + 0.13 * wave
  const pack = (sort: Sort, at: number, count: number, every: number) => ({
    id: monsters[sort].id,
    at,
    count,
    every,
    sp: Math.ceil(sorts[sort].energy * bounty),
    ...sorts[sort].brings,
  })
  const boss = {
    id: bosses[key.boss].id,
    at: 1,
    hp: MYTHIC_BOSS_HP,
    sp: Math.ceil(100 * bounty),
    resistSpeed: 50,
  }
  return [
    pack(slow, 0, 3, 2),
    pack(swift, 7, 2, 1),
    ...(wave % BOSS_EVERY === 0 ? [boss] : wave % 2 === 0 ? [pack(elite, 3, 1, 1)] : []),
  ]
}

/** At level 1. Wave 0 is empty, as in all battles of partners. */
export const mythicWaves = (key: number): SpawnScript => [
  { time: 0, packs: [] },
  ...Array.from({ length: WAVES }, (_, before) => ({
    time: 9,
    strength: strengthOfWave(before + 1),
    packs: packsOf(keys[key - 1], before + 1),
  })),
]
