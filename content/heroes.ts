import { heroes as figures } from './skeletons/heroes'

// What the tables of the collection and those of the battle both say of each hero.

export const Job = { warrior: 1, mage: 2, archer: 3, support: 4 } as const
export const jobIcon = (job: number): string => `ui/icon/job/${job}.png`
export const Attribute = { attack: 1, interval: 2, critRate: 3, aura: 5, attackPercent: 11 } as const

export type HeroName = keyof typeof figures

/** `attack` is that of level 1, `interval` the seconds between two attacks. */
const heroes = {
  wizard: { quality: 2, job: Job.mage, attack: 34, interval: 1.1 },
  ninja: { quality: 3, job: Job.warrior, attack: 26, interval: 0.5 },
  elf: { quality: 1, job: Job.archer, attack: 44, interval: 0.8 },
  vampire: { quality: 3, job: Job.mage, attack: 32, interval: 0.9 },
  genie: { quality: 4, job: Job.mage, attack: 46, interval: 1.1 },
  king: { quality: 4, job: Job.support, attack: 36, interval: 1 },
  princess: { quality: 2, job: Job.support, attack: 24, interval: 1 },
  tiger: { quality: 1, job: Job.warrior, attack: 30, interval: 0.6 },
  fox: { quality: 1, job: Job.archer, attack: 30, interval: 1 },
  panda: { quality: 2, job: Job.warrior, attack: 62, interval: 1.6 },
  lion: { quality: 4, job: Job.warrior, attack: 78, interval: 1.2 },
  frog: { quality: 1, job: Job.archer, attack: 16, interval: 0.3 },
  rabbit: { quality: 3, job: Job.mage, attack: 34, interval: 1 },
  robot: { quality: 3, job: Job.archer, attack: 56, interval: 1.5 },
  dragon: { quality: 4, job: Job.mage, attack: 44, interval: 1 },
  penguin: { quality: 2, job: Job.support, attack: 26, interval: 0.9 },
} satisfies Record<HeroName, object>

export const allHeroes = Object.entries(heroes).map(([name, hero]) => ({
  name: name as HeroName,
  id: figures[name as HeroName].id,
  ...hero,
}))

/** Tables hold attributes in hundredths. */
export const attribute = (type: number, value: number) => ({ type, value: Math.round(value * 100) })

/** A piece's attack at each merge level, as a multiple of the hero's. */
export const MERGED = [1, 1.9, 3.7, 7.3, 14.5, 28.9, 57.7]
