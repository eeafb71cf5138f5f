import { BossSkill } from './monsters'
import { bosses } from './skeletons/bosses'

/** Three for each war; the wars take turns. */
export const warBosses = [
  { ...bosses.boneKing, skill: BossSkill.curse },
  { ...bosses.swampHag, skill: BossSkill.hex },
  { ...bosses.jailer, skill: BossSkill.jail },
  { ...bosses.moonWolf, skill: BossSkill.howl },
  { ...bosses.madJester, skill: BossSkill.juggle },
  { ...bosses.starThief, skill: BossSkill.swap },
]

export const warBossPicture = (id: number, look: 'life' | 'death' | 'sleep'): string =>
  `ui/guild/boss_${id}_${look}.png`

/** Guilds in one war room, at most. */
export const ROOM_SIZE = 6

/** The partner that a battle against a boss may bring. */
export const PARTNER_DROP = 857_101

/** The pictures beside the paragraphs of the rules. */
export const ruleSigns = {
  war: ['alarm-clock', 'crossed-swords', 'crown', 'wrapped-gift'],
  league: ['stadium', 'crossed-swords', 'trophy'],
} as const
