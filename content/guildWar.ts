import { BossSkill, bossSorts } from './monsters'
import { bosses } from './skeletons/bosses'
import type { WordKey } from './words'

/** They strike as they do elsewhere. The text that says how is `info`. */
const striking = (name: keyof typeof bosses, skills: readonly number[] = bossSorts[name].skills) => ({
  ...bosses[name],
  skills,
  info: `boss_info_${bosses[name].id}` as WordKey,
})

/** Three for each war; the wars take turns. Who fights alone has no other board to rob. */
export const warBosses = [
  striking('boneKing'),
  striking('swampHag'),
  striking('jailer'),
  striking('moonWolf'),
  striking('madJester'),
  { ...striking('starThief', [BossSkill.swapOwn]), info: 'union_war_thief' as const },
]

/** How it stands in the field. */
export const warMonster = (boss: number): number => 857000 + boss

export const warBossPicture = (id: number, look: 'life' | 'death' | 'sleep'): string =>
  `ui/guild/boss_${id}_${look}.png`

/** Guilds in one war room, at most. */
export const ROOM_SIZE = 6

/** The partner that a battle against a boss may bring. */
export const PARTNER_DROP = 857101

/** The pictures beside the paragraphs of the rules. */
export const ruleSigns = {
  war: ['alarm-clock', 'crossed-swords', 'crown', 'wrapped-gift'],
  league: ['stadium', 'crossed-swords', 'trophy'],
} as const
