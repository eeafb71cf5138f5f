import { Side } from '../src/modules/battle/base/kinds'
import type { PackScript, SpawnScript } from '../src/modules/battle/base/monster/spawnScript'
import { type Chapter, chapters } from './braveTrials'
import { sorts } from './monsters'
import { bosses } from './skeletons/bosses'
import { monsters } from './skeletons/monsters'

// A trial is one long wave that never waits: stretch follows stretch, each stronger than the last.

const STRETCH_SECONDS = 12
const BOSS_EVERY = 5
const BOSS_HP = 900
const TROPHIES = { plain: 1, elite: 4, boss: 12 }

/** Its first minute is much the same for all. */
const strengthOf = ({ growth }: Chapter, stretch: number): number =>
  0.6 + 0.75 * stretch + 5 * ((1 + growth) ** stretch - 1)
const bountyOf = (stretch: number): number => 1.2 + 0.3 * stretch

function stretchOf(chapter: Chapter, stretch: number): PackScript[] {
  const [first, second, swift, elite] = chapter.sorts
  const strength = strengthOf(chapter, stretch)
  const common = (at: number, hp: number, energy: number) => ({
    side: Side.home,
    at: stretch * STRETCH_SECONDS + at,
    hp: Math.round(hp * strength),
    sp: Math.ceil(energy * bountyOf(stretch)),
  })
  const pack = (sort: keyof typeof sorts, at: number, count: number, every: number): PackScript => {
    const { hp, energy, type, brings } = sorts[sort]
    const shield = brings?.shield && { shield: Math.round(brings.shield * strength) }
    const trophy = type ? TROPHIES.elite : TROPHIES.plain
    return { id: monsters[sort].id, count, every, trophy, ...common(at, hp, energy), ...brings, ...shield }
  }
  const packs = [pack(stretch % 2 ? second : first, 0, 7, 1.6), pack(swift, 6, Math.min(1 + stretch, 5), 0.5)]
  if (stretch % BOSS_EVERY === 2) packs.push(pack(elite, 3, 1, 1))
  if (stretch % BOSS_EVERY !== BOSS_EVERY - 2) return packs
  const { id } = bosses[chapter.bosses[Math.floor(stretch / BOSS_EVERY) % chapter.bosses.length]]
  return [...packs, { id, trophy: TROPHIES.boss, resistSpeed: 50, ...common(2, BOSS_HP, 100) }]
}

export function trialWaves(id: number): SpawnScript {
  const chapter = chapters[id - 1]
  const time = 60 * chapter.minutes
  const stretches = Array.from({ length: time / STRETCH_SECONDS }, (_, at) => stretchOf(chapter, at))
  return [{ time, packs: stretches.flat() }]
}

const bossIds = Object.values<{ id: number }>(bosses).map(({ id }) => id)

/** For the gates of the expedition that announce no boss. */
export const plainWaves = (id: number): SpawnScript =>
  trialWaves(id).map(wave => ({ ...wave, packs: wave.packs.filter(pack => !bossIds.includes(pack.id)) }))
