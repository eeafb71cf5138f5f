import type { MonsterValues } from '../src/modules/battle/base/monster/MonsterSpawn'
import { MonsterType } from '../src/modules/battle/base/monster/monsterKinds'
import type { bosses as bossFigures } from './skeletons/bosses'
import type { monsters as monsterFigures } from './skeletons/monsters'

// What monsters are before a wave strengthens them. A monster, its row and its figure have the same id.

export interface Sort {
  hp: number
  /** Points a second; the way is about 1,130 long. */
  speed: number
  energy: number
  type?: number
  /** Shares of the damage that it doesn't feel: from skills without an element, and from those with one. */
  armour?: number
  ward?: number
  /** Heroes that look for the greatest threat take it first. */
  threat?: number
  /** Its death sends another of its sort to the rival. */
  isSentOn?: true
  cannotBeStunned?: true
  /** What no row can say, so that the waves bring it along. */
  brings?: MonsterValues
}

const elite = { type: MonsterType.elite, threat: 2 }

export const sorts: Record<keyof typeof monsterFigures, Sort> = {
  mushroom: { hp: 70, speed: 70, energy: 10, isSentOn: true },
  goblin: { hp: 90, speed: 80, energy: 10, isSentOn: true },
  // Fast and frail.
  imp: { hp: 45, speed: 125, energy: 10, threat: 1 },
  bat: { hp: 35, speed: 150, energy: 8, threat: 1, brings: { resistSpeed: 50 } },
  // In swarms.
  skull: { hp: 32, speed: 90, energy: 4 },
  // Proof against one kind of damage.
  beetle: { hp: 75, speed: 75, energy: 12, armour: 0.5 },
  ghost: { hp: 65, speed: 85, energy: 12, ward: 0.5, cannotBeStunned: true },
  pumpkin: { hp: 100, speed: 75, energy: 12, brings: { resistElementFire: 60, resistElementDark: 30 } },
  // Shielded.
  invader: { hp: 45, speed: 95, energy: 14, brings: { shield: 45 } },
  snail: { ...elite, hp: 200, speed: 42, energy: 40, brings: { shield: 200, shieldReduce: 25 } },
  // Tough.
  ogre: { ...elite, hp: 420, speed: 50, energy: 50, armour: 0.15, brings: { resistCritDamage: 40 } },
  octopus: {
    ...elite,
    hp: 330,
    speed: 60,
    energy: 50,
    brings: { resistElementIce: 60, resistCritrate: 20, resistSpeed: 70 },
  },
  // Whoever catches it is well paid.
  moneybag: { ...elite, hp: 150, speed: 75, energy: 40 },
}

export const BossSkill = {
  curse: 3001,
  warCry: 3002,
  stoneSkin: 3003,
  brood: 3004,
  crew: 3005,
  doom: 3006,
  howl: 3007,
  hex: 3008,
  juggle: 3009,
  stubborn: 3010,
  mend: 3011,
  mendAgain: 3012,
  jail: 3013,
  swap: 3014,
  shackle: 3015,
  defy: 3016,
  frighten: 3017,
  swapOwn: 3018,
} as const

/** A young board can't spare heroes: those who strike at it come in later waves, counted from 1. */
export const bossSorts: Record<keyof typeof bossFigures, Sort & { skills: number[]; fromWave: number }> = {
  boneKing: { hp: 2800, speed: 42, energy: 100, ward: 0.15, skills: [BossSkill.curse], fromWave: 2 },
  trollChief: { hp: 3000, speed: 40, energy: 100, skills: [BossSkill.warCry], fromWave: 1 },
  stoneGiant: {
    hp: 3000,
    speed: 34,
    energy: 100,
    armour: 0.15,
    cannotBeStunned: true,
    skills: [BossSkill.stoneSkin],
    fromWave: 1,
  },
  broodQueen: { hp: 2400, speed: 42, energy: 100, skills: [BossSkill.brood], fromWave: 2 },
  ghostCaptain: {
    hp: 2500,
    speed: 42,
    ward: 0.15,
    energy: 100,
    skills: [BossSkill.crew, BossSkill.frighten],
    fromWave: 2,
  },
  demonLord: { hp: 2600, speed: 40, energy: 100, skills: [BossSkill.doom], fromWave: 3 },
  moonWolf: { hp: 2500, speed: 46, energy: 100, skills: [BossSkill.howl], fromWave: 3 },
  swampHag: { hp: 2700, speed: 40, energy: 100, skills: [BossSkill.hex], fromWave: 3 },
  madJester: { hp: 2800, speed: 44, energy: 100, skills: [BossSkill.juggle], fromWave: 3 },
  jailer: { hp: 2700, speed: 40, energy: 100, skills: [BossSkill.jail, BossSkill.shackle], fromWave: 3 },
  starThief: { hp: 2700, speed: 42, energy: 100, skills: [BossSkill.swap], fromWave: 3 },
  ironBoar: {
    hp: 2400,
    speed: 40,
    armour: 0.1,
    energy: 100,
    skills: [BossSkill.stubborn, BossSkill.mend, BossSkill.mendAgain, BossSkill.defy],
    fromWave: 2,
  },
}

export const bossIcon = (id: number): string => `ui/icon/boss/${id}.png`
export const bossName = (id: number): string => `__wordDynamics/boss/${id}.png`
